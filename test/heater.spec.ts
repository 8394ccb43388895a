/*
 * Plays a heater through its page and checks three sides of it: what the page shows, what state
 * the heater is in, and which rules are stored for it. Taps go from the page to the simulated
 * home, while home.pull changes the heater behind the page's back. Two clocks are at work: moveTo
 * and home.advance move the home's time, on which schedules run, and page.clock moves the timers
 * of the page. A schedule must be saved before the home's clock is moved into its run.
 */
import type { Page } from '@playwright/test';
import { type Appliance, answer, button, moveTo, openWith, popup, schedule, screen } from './appliances.ts';
import { expect, test } from './fixtures.ts';
import { sent } from './lookups.ts';

/**
 * The rules that must outlive each change to the schedule. The schedule itself is the rule named
 * heat, which comes before them in the lists compared below.
 */
const warnings = ['heater-90', 'heater-disabled', 'heater-off'];
/**
 * Modes as the tests below meet them: 0 is powered off, 1 frost protection, 2 what the first tap
 * on the power button brings, 3 Low and 4 Eco.
 */
const heating = { mode: '2' };
const setPoint = ({ item }: Appliance) => item.locator('.tempDisplay');
const panel = ({ item }: Appliance) => item.locator('.heaterOff span');

/**
 * Leaves a Low schedule behind, with the drawer open and the editor closed. Its start at 5:28 in
 * the morning is why tests that move the home to six o'clock expect the run to be under way.
 */
async function storeSchedule(page: Page, heater: Appliance) {
  await heater.openDrawer();
  await heater.openSchedule();
  await button(page, 'Low').tap();
  await schedule(page).save();
  await expect(heater.row).toContainText('05:28am');
}

/**
 * The same cold room in both units: 55 °F is 12.8 °C, so 13, and the frost set point of 40 °F is
 * 4.4 °C, so 4.
 */
const fahrenheit = { tempUnit: '1', temperature: '55', setTemperature: '40' };
const celsius = { tempUnit: '0', temperature: '13', setTemperature: '4' };

// Each from a first start, where the phone's language decides the app's unit. The set points are the top one,
// three steps below it, and the lowest.
for (const { locale, attributes, room, frost, shown, gets } of [
  { locale: 'en-US', attributes: fahrenheit, room: 55, frost: 40, shown: [85, 82, 60], gets: [85, 82, 60] },
  { locale: 'en-US', attributes: celsius, room: 55, frost: 40, shown: [85, 82, 61], gets: [29, 28, 16] },
  { locale: 'en-GB', attributes: fahrenheit, room: 13, frost: 4, shown: [29, 26, 16], gets: [85, 79, 61] },
  { locale: 'en-GB', attributes: celsius, room: 13, frost: 4, shown: [29, 26, 16], gets: [29, 26, 16] },
])
  test.describe(`a phone in ${locale} and a heater in °${attributes === celsius ? 'C' : 'F'}`, () => {
    test.use({ locale });

    test('it heats, is set, and runs a schedule past midnight until that is switched off', async ({
      page,
      home,
    }) => {
      const heater = await openWith(page, home, 'HeaterA', attributes);
      // Both values are read as strings, so the expected numbers are turned into strings as well.
      const state = async () => [await heater.has('mode'), await heater.has('setTemperature')];
      await expect(heater.status).toHaveText(`Room ${room}°, Frost Protect`);
      await heater.openDrawer();
      await expect(heater.item.locator('.frostProtectActive b')).toHaveText(`${frost}°`);
      await expect(heater.option('Eco')).toBeDisabled();

      await heater.power.tap();
      await expect(setPoint(heater)).toHaveText(`${shown[0]}°`);
      // The heater is told in its own unit, whatever the phone shows: 85 °F reaches a Celsius
      // heater as 29. The ends of the range map onto each other, so 29 °C reaches a Fahrenheit
      // heater as its top of 85, although it works out at 84.2.
      await expect.poll(state).toEqual(['2', `${gets[0]}`]);
      for (let step = 0; step < 3; step++) await heater.option('Cooler').tap();
      // Steps are counted in the unit of the phone and converted afterwards: three below 85 °F is
      // 82, which is 27.8 °C and is sent as 28. Three below 29 °C is 26, which is 78.8 °F and is
      // sent as 79.
      await expect.poll(state).toEqual(['2', `${gets[1]}`]);
      await expect(setPoint(heater)).toHaveText(`${shown[1]}°`);

      await heater.openSchedule();
      await schedule(page).setTimes('10 00 pm', '6 00 am');
      await button(page, 'Eco').tap();
      await button(page, 'Warmer').tap();
      await schedule(page).save();
      await expect(heater.row).toContainText('10:00pm');
      expect(await heater.rules()).toEqual(['heat', ...warnings]);
      // Times are stored as seconds since midnight: ten in the evening is 22 × 3600 = 79200.
      expect(JSON.stringify((await home.state()).calls)).toContain(
        '<when-days>monday,tuesday,wednesday,thursday,friday,saturday,sunday</when-days><when-time>79200<',
      );

      // After a reload the editor can show only what it reads back, not what the page still
      // remembers.
      await page.reload();
      await heater.openDrawer();
      await heater.openSchedule();
      await expect(schedule(page).times).toHaveText(['10:00pm', '6:00am']);
      await expect(button(page, 'Eco')).toHaveAttribute('aria-pressed', 'true');
      await expect(screen(page).locator('.tempDisplay')).toHaveText(`${shown[2]}°`);
      // Five in the morning belongs to the run that began at ten the evening before, so the end
      // has to be carried over midnight. An hour later the heater must be back in frost protection
      // with the set point it had at first.
      await moveTo(home, 4, 5);
      expect(await state()).toEqual(['4', `${gets[2]}`]);
      await moveTo(home, 4, 6);
      expect(await state()).toEqual(['1', attributes.setTemperature]);

      await screen(page).getByRole('switch').tap();
      await schedule(page).save();
      await expect(heater.row.getByText('Off')).toBeVisible();
      // An hour past the stored start, when a schedule that was still on would be heating.
      await moveTo(home, 4, 23);
      expect(await heater.has('mode')).toBe('1');
    });
  });

test('in frost protection and without any rule, the first schedule heats as it shows', async ({
  page,
  home,
}) => {
  const heater = await openWith(page, home, 'HeaterA', fahrenheit);
  await home.pull(heater.udn, 'loseDefaultRules');
  await heater.openDrawer();
  await heater.openSchedule();
  // The heater itself stands at 40° for frost protection, so the editor offers the lowest heating
  // set point instead, and the run has to use that 60 and not the 40.
  await expect(screen(page).locator('.tempDisplay')).toHaveText('60°');
  await button(page, 'Low').tap();
  await schedule(page).save();
  await moveTo(home, 4, 6);
  expect([await heater.has('mode'), await heater.has('setTemperature')]).toEqual(['3', '60']);
});

test("a schedule follows the heater's unit, runs as it shows, and ends also when no app has seen the change", async ({
  page,
  home,
}) => {
  const heater = await openWith(page, home, 'HeaterA', heating);
  await heater.openDrawer();
  await heater.openSchedule();
  await button(page, 'Low').tap();
  // Three steps down from the top, 85 to 82, which a Celsius heater must get as 28.
  for (let step = 0; step < 3; step++) await button(page, 'Cooler').tap();
  await schedule(page).save();
  // The unit changes after the schedule was stored in Fahrenheit. The phone goes on showing 82°,
  // but the run has to set 28.
  await home.pull(heater.udn, 'unit', '0');
  await heater.openSchedule();
  await expect(screen(page).locator('.tempDisplay')).toHaveText('82°');
  await moveTo(home, 4, 6);
  expect([await heater.has('mode'), await heater.has('setTemperature')]).toEqual(['3', '28']);

  // With the page gone, no app can adapt the schedule when the unit changes back. The end of the
  // run must still leave the frost set point of 40 °F, not the 4 that fits Celsius.
  await page.goto('about:blank');
  await home.pull(heater.udn, 'unit', '1');
  await moveTo(home, 4, 18);
  expect([await heater.has('mode'), await heater.has('setTemperature')]).toEqual(['1', '40']);
});

test('it comes back from frost protection as it was, with a peek, and warms the room', async ({
  page,
  home,
}) => {
  await page.clock.install();
  const heater = await openWith(page, home, 'HeaterA', { mode: '3' });
  // The order matters: 72 comes last and is the set point that the reload further down expects to
  // find again.
  for (const degrees of [
    // Lower than the thermostat goes.
    50, 72,
  ]) {
    await home.pull(heater.udn, 'setTemperature', degrees);
    await heater.power.tap();
    await expect(heater.power).toHaveClass(/powerState-0/);
    await page.clock.runFor(500);
    await heater.power.tap();
    await expect(setPoint(heater)).toBeVisible();
    // This is the peek: the set point can be seen while the schedule row stays hidden, as nobody
    // has opened the drawer.
    await expect(heater.row).toBeHidden();
    // The set point is the last of the three calls, so waiting for it makes sure that the list
    // read next is complete.
    await expect.poll(() => heater.has('setTemperature')).toBe(`${degrees}`);
    expect((await sent(home)).slice(-3)).toEqual([{ mode: 1 }, { mode: 3 }, { setTemperature: degrees }]);
  }
  await page.clock.runFor(500);
  await heater.power.tap();
  await expect(heater.power).toHaveClass(/powerState-0/);
  await page.clock.runFor(500);
  await heater.power.tap();
  // Reloading right after the tap takes away the page that took it, and the remembered 72 must
  // reach the heater all the same.
  await page.reload();
  await expect.poll(() => heater.has('setTemperature')).toBe('72');
  await home.advance(3600);
  await expect(heater.status).toHaveText('Room 72°, Low');
  // The time left is given in minutes, 125 being 2h 5m, whereas home.advance counts seconds.
  await home.pull(heater.udn, 'autoOff', 125);
  await expect(heater.status).toHaveText('Room 72°, OFF in 2h 5m');
  await home.advance(125 * 60);
  await expect(panel(heater)).toHaveText('Power Off');
});

test('the set point of a tap is dropped when the tap fails, or the next one follows', async ({
  page,
  home,
}) => {
  await page.clock.install();
  // Fresh from its box, where the shell tells its set point as a number.
  const heater = await openWith(page, home, 'HeaterA', {}, { typedValues: true });
  // From here the page's timers move only with runFor, so the time between two taps is exact.
  await page.clock.pauseAt(Date.now() + 60_000);
  // Looks at the button 150 ms after the tap and lets 400 ms more go by, so that the next tap
  // comes 550 ms after this one. The event is dispatched directly, without the checks that
  // Playwright makes before a real tap.
  const tap = async (look: RegExp) => {
    await heater.power.dispatchEvent('click');
    await page.clock.runFor(150);
    await expect(heater.power).toHaveClass(look);
    await page.clock.runFor(400);
  };
  await tap(/powerState-1/);
  await tap(/powerState-0/);
  await home.patchDevice(heater.udn, { fault: 'refuse' });
  await tap(/powerState-0/);
  await page.clock.runFor(3000);
  await expect(heater.item).toContainText('Not Detected');
  // Refused calls are listed too, hence the third entry. No set point is among them: the second
  // tap came before that of the first was sent, and the third tap failed.
  expect(await sent(home)).toEqual([{ mode: 2 }, { mode: 1 }, { mode: 2 }]);

  // One that is only slow gets it.
  await home.patchDevice(heater.udn, { fault: 'silent' });
  await page.clock.runFor(3000);
  await tap(/powerState-2/);
  // Brings the time since the tap to 950 ms. By then the set point has followed, which it had not
  // done 550 ms after the first tap.
  await page.clock.runFor(400);
  await expect.poll(async () => (await sent(home)).slice(3)).toEqual([{ mode: 2 }, { setTemperature: 70 }]);
});

test('a refused set point goes back, and the top run mode shows greyed', async ({ page, home }) => {
  const heater = await openWith(page, home, 'HeaterA', heating);
  await heater.openDrawer();
  await home.patchDevice(heater.udn, { fault: 'refuse' });
  await heater.option('Warmer').tap();
  await heater.option('Warmer').tap();
  // Both steps show at once, 70 to 72, before the refusal is known. It then has to undo the two
  // together.
  await expect(setPoint(heater)).toHaveText('72°');
  await expect(heater.item).toContainText('Not Detected');
  await home.patchDevice(heater.udn, { fault: null });
  await heater.openDrawer();
  await expect(setPoint(heater)).toHaveText('70°');

  // In this run mode the picker shows the top of 85° greyed, not the stored 70. A step down starts
  // from what is shown, so it gives 84 and not 69.
  await home.patchDevice(heater.udn, { attributes: { runMode: '1' } });
  await expect(heater.item.locator('.tempPicker.disable')).toHaveText('85°');
  await heater.option('Cooler').tap();
  await expect(heater.item.locator('.tempPicker:not(.disable)')).toHaveText('84°');
  await expect.poll(() => heater.has('setTemperature')).toBe('84');
});

test('a long press switches it off, and then neither a tap nor the schedule, only a hand, switches it on', async ({
  page,
  home,
}) => {
  const heater = await openWith(page, home, 'HeaterA', heating);
  await storeSchedule(page, heater);
  // A press of one second still counts as a tap and leads to frost protection. The one of 3.3
  // seconds asks first and then cuts the power, which is mode 0 and not 1.
  await heater.power.click({ delay: 1000 });
  await expect(heater.status).toContainText('Frost Protect');
  await heater.power.click({ delay: 3300 });
  await answer(page, 'Continue');
  await expect(panel(heater)).toHaveText('Power Off');
  await expect(heater.power).toBeHidden();
  await expect(heater.row).toBeHidden();
  expect(await sent(home)).toEqual([{ mode: 1 }, { mode: 0 }]);
  // The stored run would have begun at 5:28, but a heater that is powered off must stay off.
  await moveTo(home, 4, 6);
  expect(await heater.has('mode')).toBe('0');
  expect(JSON.stringify((await home.state()).notifications)).toContain('Your Ours has been powered off.');
  // Stands for a hand on the heater itself, since the mode changes without the page.
  await home.pull(heater.udn, 'mode', '4');
  await expect(heater.status).toBeVisible();
  await expect(panel(heater)).toBeHidden();
});

test('a lock-out shows in every mode, and takes the schedule but not the warnings', async ({
  page,
  home,
}) => {
  const heater = await openWith(page, home, 'HeaterB', heating);
  await storeSchedule(page, heater);
  await page.reload();
  await expect(heater.power).toBeVisible();
  await home.pull(heater.udn, 'lockOut', true);
  // The heat rule has gone and the three warnings are left.
  await expect.poll(heater.rules).toEqual(warnings);
  await expect.poll(async () => (await home.state()).overlays).toEqual([]);
  // Mode 0 comes last on purpose: when the lock-out ends, the panel must fall back to Power Off.
  for (const mode of ['3', '0']) {
    await home.pull(heater.udn, 'mode', mode);
    await expect(panel(heater)).toHaveText('Dalu Disabled');
  }
  await home.pull(heater.udn, 'lockOut', false);
  await expect(panel(heater)).toHaveText('Power Off');
});

test('a lock-out ends the editing of a schedule, which could be saved after it', async ({ page, home }) => {
  const heater = await openWith(page, home, 'HeaterA', heating);
  await storeSchedule(page, heater);
  // The editor has to be open when the lock-out arrives. If it stayed open, a save could put back
  // the rule that the lock-out has just removed.
  await heater.openSchedule();
  await home.pull(heater.udn, 'lockOut', true);
  await expect(screen(page)).toBeHidden();
  await expect(panel(heater)).toHaveText('Dalu Disabled');
  await expect.poll(heater.rules).toEqual(warnings);
  await expect.poll(async () => (await home.state()).overlays).toEqual([]);
});

test('a lock-out takes the schedule also when that cannot be read', async ({ page, home }) => {
  const heater = await openWith(page, home, 'HeaterA', heating);
  await storeSchedule(page, heater);
  // The rules can no longer be fetched, so the removal must not depend on reading the schedule
  // first.
  await heater.trouble('error', 'GetRules');
  await page.reload();
  await expect(heater.power).toBeVisible();
  await home.pull(heater.udn, 'lockOut', true);
  await expect.poll(heater.rules).toEqual(warnings);
});

test('neither an unread schedule nor a refused save loses the stored one', async ({ page, home }) => {
  await page.clock.install();
  const heater = await openWith(page, home, 'HeaterA');
  await storeSchedule(page, heater);
  await heater.trouble('garbled', 'GetRules');
  await heater.openSchedule();
  // Saving what was never read would overwrite the stored schedule with defaults, so Save stays
  // disabled until a read succeeds.
  await expect(button(page, 'Save')).toBeDisabled();
  // This takes the place of the garbled reads: the next try loads the schedule, and now it is the
  // save that fails.
  await heater.trouble('refuse', 'SetRules');
  await button(page, 'Try again').tap();
  await expect(button(page, 'Low')).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'Eco').tap();
  await button(page, 'Save').tap();
  await expect(popup(page)).toContainText('Schedule cannot be saved');
  await answer(page, 'Continue');
  await moveTo(home, 4, 6);
  // Mode 3 is the stored Low. The refused Eco has left no trace in the home.
  expect(await heater.has('mode')).toBe('3');

  await heater.trouble('none');
  await page.clock.runFor(500);
  // The editor has kept the choice of Eco, so saving again is enough, and the next morning runs in
  // mode 4.
  await schedule(page).save();
  await moveTo(home, 5, 6);
  expect(await heater.has('mode')).toBe('4');
  // A single heat rule shows that the second save replaced the first one and did not add to it.
  expect(await heater.rules()).toEqual(['heat', ...warnings]);
});
