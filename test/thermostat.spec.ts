/*
 * Exercises a thermostat's row and drawer in the device list: what a press shows at once, when it
 * is sent, and what happens when the answer is a refusal, late or missing. Most tests begin with
 * open(), which leaves the page's clock stopped, so that delays pass only through runFor().
 * home.pull() and home.patchDevice() change the thermostat from outside, and sent() shows which
 * messages the page has made of the presses. The simulated thermostat starts with a target of 70.
 */
import type { Page } from '@playwright/test';
import { fingerOn } from './finger.ts';
import { expect, test } from './fixtures.ts';
import { itemOf, sent, tapFar } from './lookups.ts';

const UDN = 'uuid:NestThermostat-1_0-221430T0100109';

const item = (page: Page) => itemOf(page, UDN);
const target = (page: Page) => item(page).locator('.target-temp');
const button = (page: Page, control: string, name: 'Warmer' | 'Cooler') =>
  item(page).getByRole('group', { name: control }).getByRole('button', { name });

/** With the drawer open, and time standing still. */
async function open(page: Page) {
  await page.clock.install();
  await page.goto('/devices.html');
  await tapFar(item(page).getByText('Ground floor (Maple)'));
  // A trial tap checks that the button could be tapped without tapping it. It waits for the drawer
  // to be open and at rest, which has to happen before the clock stops.
  await item(page).getByRole('radio', { name: 'Off' }).tap({ trial: true });
  await page.clock.pauseAt(Date.now() + 60_000);
}

test('a run of presses survives a record and goes out as one, and the room follows', async ({
  page,
  home,
}) => {
  await open(page);
  await expect(item(page).locator('.status')).toHaveText('Heating');
  for (let press = 0; press < 3; press++) await button(page, 'Target Temp', 'Warmer').tap();
  await home.patch({ partialRecords: false });
  // The record arrives while the three presses are still waiting to be sent. The 73 on the screen
  // must outlast it, though the thermostat itself is still at 70.
  await home.pull(UDN, 'humidity', 52);
  await expect(item(page).locator('.temp-info b')).toHaveText('Temp: 68° | Humidity: 52%');
  // The presses go out six seconds after the last one: nothing yet at 5.9 seconds, and one message
  // with the final value 100 ms later.
  await page.clock.runFor(5_900);
  await expect(target(page)).toHaveText('73');
  expect(await sent(home)).toEqual([]);
  await page.clock.runFor(100);
  await expect.poll(() => sent(home)).toEqual([{ targetTemperatureF: 73 }]);

  // Lets an hour pass per attempt until the room has warmed to 73. The short timeout keeps a
  // failed attempt from using up the time for the next.
  await expect(async () => {
    await home.advance(3600);
    await expect(item(page).locator('.row-tile .ambient')).toHaveText('73', { timeout: 1_000 });
  }).toPass();
  await expect(item(page).locator('.status')).toHaveText('');
});

test('mode, range and presence each go out by themselves, in Celsius and away from home', async ({
  page,
  home,
}) => {
  await home.patch({ network: 'Remote_Mobile' });
  await home.patchDevice(UDN, { attributes: { temperatureScale: 'C', targetTemperatureHighC: '20.5' } });
  await open(page);
  await button(page, 'Target Temp', 'Warmer').tap();
  // Half degrees are set as a superscript 5, so the text of 19.5 reads "195" further down.
  await expect(target(page).locator('sup')).toHaveText('5');
  await page.getByRole('radio', { name: 'Heat / Cool' }).tap();
  await button(page, 'Heat Temp', 'Warmer').tap();
  // One press moves the lower bound from 19 to 19.5, and the upper one from 20.5 to 21 with it,
  // which keeps them 1.5 degrees apart.
  await expect(item(page).locator('.target-range')).toHaveText('195 • 21');
  await item(page).getByRole('button', { name: 'Home', exact: true }).tap();
  await expect(page.getByText('set your Nest Thermostat to Home')).toBeVisible();
  await expect(item(page).locator('.target-range')).toHaveText('');
  // The clock has stood still since open(), so none of this waited out the six seconds: changing
  // the mode or the presence sends the presses before it first, and the order is kept.
  await expect
    .poll(() => sent(home))
    .toEqual([
      { targetTemperatureC: 21.5 },
      { hvac: 'heat-cool' },
      { targetTemperatureLowC: 19.5, targetTemperatureHighC: 21 },
      { awayState: 'away' },
    ]);
});

test('a bound that nobody has moved goes out as another phone has set it meanwhile', async ({
  page,
  home,
}) => {
  await home.patchDevice(UDN, { attributes: { hvac: 'heat-cool' } });
  await open(page);
  await button(page, 'Heat Temp', 'Warmer').tap();
  await home.patchDevice(UDN, { attributes: { targetTemperatureHighF: '80' } });
  await expect(item(page).locator('.target-range')).toHaveText('67 • 80');
  await page.clock.runFor(6_000);
  // The moved bound is a number worked out by the page. The other is passed on as the record has
  // it, the string '80', so the page doesn't overwrite the other phone's change with an old value.
  await expect.poll(() => sent(home)).toEqual([{ targetTemperatureLowF: 67, targetTemperatureHighF: '80' }]);
});

test('a held button repeats, until the touch is cancelled, the app pauses or the drawer closes', async ({
  page,
  home,
}) => {
  await open(page);
  const warmer = button(page, 'Target Temp', 'Warmer');
  let degrees = 70;
  // Three ways to end a hold without lifting the finger. Missing one would leave the button
  // repeating by itself.
  for (const end of [
    () => warmer.dispatchEvent('pointercancel'),
    () => page.evaluate(() => document.dispatchEvent(new Event('pause'))),
    async () => {
      await item(page).locator('h1').dispatchEvent('click');
      await expect(warmer).toBeHidden();
    },
  ]) {
    await warmer.dispatchEvent('pointerdown');
    await page.clock.runFor(600);
    await end();
    await page.clock.runFor(2_000);
    // The press counts one step and the 600 ms add one repeat. The two seconds after the end must
    // add none, so the rounds give 72, 74 and 76.
    degrees += 2;
    await expect(target(page)).toHaveText(`${degrees}`);
  }
  // Together with the two seconds of the last round this makes six. Just the last message is
  // compared, as earlier ones may have gone out on the way.
  await page.clock.runFor(4_000);
  await expect.poll(async () => (await sent(home)).at(-1)).toEqual({ targetTemperatureF: 76 });
});

test('a finger steps only while it rests on the button, and not when it scrolls', async ({ page, home }) => {
  await open(page);
  const warmer = button(page, 'Target Temp', 'Warmer');
  // Waits until the button is at rest, so that the position measured next still holds when the
  // finger comes down.
  await warmer.tap({ trial: true });
  const { x, y } = (await warmer.boundingBox())!;
  const finger = await fingerOn(page);
  await finger.press({ x: x + 24, y: y + 24 });
  await page.clock.runFor(600);
  // The finger is now 50 pixels above the button but still down. The 600 ms on it gave two steps,
  // 70 to 72, and neither the two seconds off it nor the scroll may add to them.
  await finger.move({ x: x + 24, y: y - 50 });
  await page.clock.runFor(2_000);
  await finger.lift();
  await finger.scrollFrom(warmer);
  await page.clock.runFor(6_000);
  await expect.poll(() => sent(home)).toEqual([{ targetTemperatureF: 72 }]);
});

test("the service's refusal is explained once, and the thermostat shows as it is", async ({ page, home }) => {
  await home.pull(UDN, 'canCool', false);
  await open(page);
  // The thermostat can't cool, so the tap is forced past Playwright's checks. It must have no
  // effect: the messages at the end contain no change of mode.
  await page.getByRole('radio', { name: 'Cool', exact: true }).tap({ force: true });
  for (const [trouble, heading] of [
    ['lock-enabled', 'Unable to Adjust Remotely'],
    ['blocked', 'Nest Needs a Rest'],
    ['unknown', 'Sorry'],
  ] as const) {
    await home.pull(UDN, 'trouble', trouble);
    await button(page, 'Target Temp', 'Cooler').tap();
    await page.clock.runFor(6_000);
    await expect(page.getByRole('alertdialog')).toContainText(heading);
    // The refused 69 goes back to 70, so each round starts from the same value and sends the same
    // message.
    await expect(target(page)).toHaveText('70');
    await page.getByRole('button', { name: 'Ok', exact: true }).tap();
    // Outlasts the wait for an answer: a refusal must not be followed by a second dialog about a
    // missing one.
    await page.clock.runFor(16_000);
    await expect(page.getByRole('alertdialog')).toHaveCount(0);
  }
  await expect(item(page)).not.toContainText('Not Detected');
  expect(await sent(home)).toEqual(Array(3).fill({ targetTemperatureF: 69 }));
});

test('of two thermostats, the one that refuses goes back, and the one that obeys stays', async ({
  page,
  home,
}) => {
  const { devices } = await home.addDevice({
    kind: 'NestThermostat',
    serial: '221430T0100110',
    name: 'Attic',
  });
  const locked = devices.at(-1)!.information.udn;
  await home.pull(locked, 'trouble', 'lock-enabled');
  // This one obeys, but late, so its change is still open when the other's refusal arrives. The
  // refusal must take back the locked row alone.
  await home.patchDevice(UDN, { fault: { late: 1 } });
  await page.clock.install();
  await page.goto('/devices.html');
  const rows = [UDN, locked].map(udn => itemOf(page, udn).locator('.row-tile'));
  for (const row of rows) await row.locator('.awayState').dispatchEvent('click');
  await expect(page.getByRole('alertdialog')).toContainText('Unable to Adjust Remotely');
  await expect(rows[1]!).toHaveAttribute('data-awaystate', 'home');
  await expect(rows[0]!).toHaveAttribute('data-awaystate', 'away');

  await page.getByRole('button', { name: 'Ok', exact: true }).tap();
  await page.clock.runFor(16_000);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(page.locator('.unavailable-banner.show')).toHaveCount(0);
});

test('a thermostat that is silent or offline is out of reach, until it is online again', async ({
  page,
  home,
}) => {
  await open(page);
  const banner = item(page).getByText('currently unavailable');
  await home.patch({ latency: 0 });
  await home.patchDevice(UDN, { fault: 'silent' });
  await page.getByRole('radio', { name: 'Off' }).tap();
  await expect(target(page)).toHaveText('');
  await page.clock.runFor(15_000);
  // With no answer in 15 seconds the thermostat counts as out of reach, and the target, blank
  // while Off was shown, returns to 70.
  await expect(banner).toBeVisible();
  await expect(target(page)).toHaveText('70');

  // The page's time has flown: the call may still be on its way, and a thermostat that hears again would obey.
  await expect.poll(() => home.calls('SmartDevicePlugin', 'setDeviceState')).toHaveLength(1);
  await home.patchDevice(UDN, { fault: null });
  // Coming online clears the banner left by the silence, going offline brings it back, and the
  // last round clears it again.
  for (const isOnline of [true, false, true]) {
    await home.pull(UDN, 'online', isOnline);
    await expect(banner).toBeVisible({ visible: !isOnline });
  }
  // The value is shown letter by letter, so a tag in a record appears as text and isn't read as
  // markup.
  await home.patchDevice(UDN, { attributes: { targetTemperatureF: '71<i>' } });
  await expect(target(page)).toHaveText('71<i>');
});

test('presses that lose the network on their way are not shown as taken', async ({ page, home }) => {
  await open(page);
  await button(page, 'Target Temp', 'Warmer').tap();
  await home.patch({ network: 'No_Network' });
  await page.clock.runFor(6_000);
  // The message counts as sent although the network is gone. Since no answer can come, the 71 is
  // taken back after the wait.
  await expect.poll(() => sent(home)).toEqual([{ targetTemperatureF: 71 }]);
  await page.clock.runFor(15_000);
  await expect(target(page)).toHaveText('70');
});
