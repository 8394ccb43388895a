/*
 * Drives light bulbs through the page's touch controls and checks each act twice, in what the page
 * shows and in the calls or records of the simulated home. The helpers open a bulb's drawer or
 * drag its slider with a held finger, which the tests then lift or cancel at a moment they choose.
 * The home can also change a bulb by itself, refuse or stay silent, so the tests can set news from
 * the bulb against a gesture that is still going on. Tests that depend on waiting install the
 * page's clock before the first page is opened, because timers set earlier would escape it.
 */
import type { Page } from '@playwright/test';
import { fingerOn } from './finger.ts';
import { expect, type Levers, test } from './fixtures.ts';
import { button, itemOf, power, recordOf, sent } from './lookups.ts';
import { turnWheels } from './wheels.ts';

/**
 * Tile names with the ids under which the home keeps the bulbs. The Name type is taken from the
 * keys, so a misspelled bulb fails the type check.
 */
const bulbs = {
  Bedside: '94103EF6BF428603',
  Desk: '94103EF6BF428604',
  'Dining table': '94103EF6BF428605',
};
type Name = keyof typeof bulbs;

const item = (page: Page, name: Name) => itemOf(page, bulbs[name]);
/**
 * Looks through the whole page, not one tile. Role lookups skip hidden elements and Playwright
 * objects to several matches, so the tests count on one visible slider at a time.
 */
const slider = (page: Page) => page.getByRole('slider', { name: 'Brightness' });

/**
 * Reads the home's record rather than the page. The values there are strings, such as '1' for
 * onOff and '128:0' for levelControl.
 */
const state = async (home: Levers, name: Name) => (await recordOf(home, bulbs[name])).deviceCapabilities;

/** What has just moved takes no taps. */
const sliderIsThere = (page: Page) => slider(page).tap({ trial: true });

/**
 * Loads the page anew each time, so a second call also shows what survives a reload. It returns
 * once the slider has come to rest and can be touched.
 */
async function openDrawer(page: Page, name: Name): Promise<void> {
  await page.goto('/devices.html');
  await item(page, name).locator('.description').tap();
  await expect(item(page, name).locator('.smart-drawer-parent')).toHaveClass(/open/);
  await sliderIsThere(page);
}

/** A real finger, from the slider's end to a part of its width. */
async function dragSlider(page: Page, part: number) {
  await sliderIsThere(page);
  // The box is measured once, so it has to come after the wait above. A slider still on its way
  // would leave the finger beside it.
  const { x, y, width } = (await slider(page).boundingBox())!;
  // Turns a part of the width into a point on the page: with x 10 and width 200, 0.5 gives x 110.
  // The height stays 20 pixels below the slider's upper edge.
  const at = (place: number) => ({ x: x + width * place, y: y + 20 });
  const finger = await fingerOn(page);
  await finger.press(at(0.95));
  // Goes there in steps, as a finger does, and ends at the wanted part. The finger is still down
  // on return, and the caller has to lift or cancel it.
  for (const place of [0.85, 0.7, 0.6, part]) await finger.move(at(place));
  return finger;
}

for (const network of ['Home', 'Remote_Mobile'] as const)
  test(`switching on shows the slider for a while, and a drag is one call (${network})`, async ({
    page,
    home,
  }) => {
    await home.patch({ network });
    await page.clock.install();
    await page.goto('/devices.html');
    await power(page, 'Desk').tap();
    await expect(power(page, 'Desk')).toBeChecked();
    await expect(item(page, 'Desk').locator('.smart-drawer-parent')).toHaveClass(/open/);
    // The peek after switching on has the slider without the rest of the drawer.
    await expect(button(page, 'Go to sleep')).toBeHidden();

    const finger = await dragSlider(page, 0.5);
    // Half the width may round to either neighbour, so the exact percent is read from the slider
    // and used below.
    await expect(item(page, 'Desk').locator('.status')).toHaveText(/^5[01]%$/);
    const percent = await slider(page).inputValue();
    // The bulb tells of 10% while the finger is down. The slider must keep the finger's value, or
    // it would jump away under it.
    await home.pull(bulbs.Desk, 'brightness', 10);
    await expect(slider(page)).toHaveValue(percent);
    await finger.lift();
    // The percent is scaled to 255 and rounded: 50% is 127.5 and gives 128, 51% is 130.05 and
    // gives 130.
    const levelControl = percent === '50' ? '128:0' : '130:0';
    await expect.poll(() => state(home, 'Desk')).toMatchObject({ onOff: '1', levelControl });
    // Two calls in all: the switching on at full level, then a single one for the drag, however
    // many moves it had.
    expect(await sent(home)).toEqual([{ onOff: 1, levelControl: '255:0' }, { levelControl }]);

    await page.clock.fastForward(4_000);
    await expect(slider(page)).toBeHidden();
  });

test('the peek goes with the light, and the full drawer stays', async ({ page, home }) => {
  await page.clock.install();
  await page.goto('/devices.html');
  const toggle = async (checked: boolean) => {
    // Leaves time between two taps on the same switch, which otherwise might not count as separate
    // ones.
    await page.clock.fastForward(600);
    await power(page, 'Desk').tap();
    await expect(power(page, 'Desk')).toBeChecked({ checked });
  };
  await toggle(true);
  await toggle(false);
  // The short limit matters: it is less than the 4 seconds after which the first test finds the
  // peek gone by itself, so here the light must have taken it away.
  await expect(slider(page)).toBeHidden({ timeout: 2_000 });
  await toggle(true);
  await expect(item(page, 'Desk').locator('.smart-drawer-parent')).toHaveClass(/open/);
  // A tap on the tile while the peek is showing turns it into the full drawer, which neither the
  // switching off nor the 5 seconds may close.
  await item(page, 'Desk').locator('.description').tap();
  await toggle(false);
  await page.clock.fastForward(5_000);
  // Force skips the wait for an enabled button, so the tap really lands on a disabled one. The
  // count below then shows that it sent nothing: the four calls are the four toggles.
  await button(page, 'Go to sleep').tap({ force: true });
  await expect(button(page, 'Go to sleep')).toBeDisabled();
  await expect(button(page, /Color/)).toBeHidden();
  expect(await sent(home)).toHaveLength(4);
});

test('a finger may rest on the peek for as long as it likes', async ({ page, home }) => {
  await page.clock.install();
  await page.goto('/devices.html');
  await power(page, 'Desk').tap();
  await expect(power(page, 'Desk')).toBeChecked();
  const finger = await dragSlider(page, 0.5);
  // Far longer than the peek lasts when left alone. runFor fires the timers on the way, so one
  // that would close the peek under the finger gets its chance.
  await page.clock.runFor(9_000);
  await finger.lift();
  // Accepts 120 to 139, which is around half of 255, since the exact percent is of no interest
  // here.
  await expect
    .poll(async () => (await sent(home)).at(-1))
    .toMatchObject({ levelControl: expect.stringMatching(/^1[23]\d:0$/) });
  // The peek's time counts from the lifting of the finger, so it is gone a few seconds later.
  await page.clock.runFor(4_500);
  await expect(slider(page)).toBeHidden();
});

test('a drag that the phone cancels changes nothing', async ({ page, home }) => {
  await openDrawer(page, 'Bedside');
  const finger = await dragSlider(page, 0.2);
  // Bedside starts at 68%. Without this check the return to 68 below would also pass if the drag
  // had never moved the slider.
  await expect(slider(page)).not.toHaveValue('68');
  await finger.cancel();
  await expect(slider(page)).toHaveValue('68');
  await expect(item(page, 'Bedside').locator('.status')).toHaveText('68%');
  expect(await sent(home)).toEqual([]);
});

test('a touch on the slider that only stops a rolling list is no choice, and a tap is one', async ({
  page,
  home,
}) => {
  await openDrawer(page, 'Bedside');
  const { x, y } = (await slider(page).boundingBox())!;
  const finger = await fingerOn(page);
  // The press alone already moves the value, before any lifting.
  await finger.press({ x: x + 60, y: y + 20 });
  await expect(slider(page)).not.toHaveValue('68');
  // So the browser tells of such a touch.
  await slider(page).dispatchEvent('touchstart', { cancelable: false });
  // After a touchstart that can't be cancelled, lifting must put the old value back instead of
  // sending the new one.
  await finger.lift();
  await expect(slider(page)).toHaveValue('68');
  expect(await sent(home)).toEqual([]);
  // The same press at the same place, now without that event, is sent. This shows that the place
  // was not the reason for the silence before.
  await finger.press({ x: x + 60, y: y + 20 });
  await finger.lift();
  await expect.poll(() => sent(home)).toHaveLength(1);
});

test('a scroll that begins on the slider is no choice, in the peek or the drawer', async ({ page, home }) => {
  // A fader is running before the scroll, so that the check of the timer below can show that the
  // scroll didn't stop it.
  await home.pull(bulbs.Bedside, 'fader', 30);
  await openDrawer(page, 'Bedside');
  const finger = await fingerOn(page);
  const place = async () => (await slider(page).boundingBox())!.y;
  const before = await place();
  await finger.scrollFrom(slider(page));
  // The slider moves up with the list, so its upper edge gets a smaller y. Polling allows for a
  // list that rolls on after the finger.
  await expect.poll(place, 'the list scrolls').toBeLessThan(before - 50);
  await expect(slider(page)).toHaveValue('68');
  await expect(page.getByRole('timer')).toContainText('Remaining');
  // Switching on Desk brings up its peek, and the page-wide lookup now finds that slider, at 100.
  await power(page, 'Desk').tap();
  await expect(slider(page)).toHaveValue('100');
  await finger.scrollFrom(slider(page));
  await expect(slider(page)).toHaveValue('100');
  await expect.poll(() => sent(home)).toEqual([{ onOff: 1, levelControl: '255:0' }]);
});

test('a fader counts down and turns the bulb off, and the slider turns it on again', async ({
  page,
  home,
}) => {
  await openDrawer(page, 'Bedside');
  await button(page, 'Custom Enter').tap();
  await turnWheels(page, '15');
  await button(page, 'Set').tap();
  await expect(button(page, 'Custom 15 M')).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'Go to sleep').tap();
  // A few seconds may pass between the tap and the look, hence 14:5x as well as 15:00.
  await expect(page.getByRole('timer')).toHaveText(/^(15:00|14:5\d) Remaining$/);
  // The fader is kept in tenths of a second: 15 minutes are 900 seconds, thus 9000.
  await expect.poll(async () => (await state(home, 'Bedside')).sleepFader).toMatch(/^9000:\d{10}$/);
  // Leaves at most a minute, where the text changes from minutes to seconds. The next 61 seconds
  // pass the end for certain.
  await home.advance(14 * 60);
  await expect(page.getByRole('timer')).toHaveText(/^\d\ds Remaining$/);
  await home.advance(61);
  await expect(power(page, 'Bedside')).not.toBeChecked();
  await expect(page.getByRole('timer')).toHaveText('Off');

  // 1% of 255 is 2.55, which rounds to 3. The same call has to turn the bulb on, because the fader
  // has just turned it off.
  await slider(page).fill('1');
  await expect.poll(() => state(home, 'Bedside')).toMatchObject({ onOff: '1', levelControl: '3:0' });
  // A fresh page still offers the custom time that was set before.
  await openDrawer(page, 'Bedside');
  await expect(button(page, 'Custom 15 M')).toHaveAttribute('aria-pressed', 'true');
});

test('what happens at the bulb shows in tile and drawer', async ({ page, home }) => {
  await openDrawer(page, 'Bedside');
  const swatch = item(page, 'Bedside').locator('.swatch');
  await home.pull(bulbs.Bedside, 'brightness', 25);
  await expect(item(page, 'Bedside').locator('.status')).toHaveText('25%');
  await expect(slider(page)).toHaveValue('25');
  await home.pull(bulbs.Bedside, 'white', 3850);
  await expect(swatch).toHaveCSS('background-color', 'rgb(255, 255, 235)');
  await home.pull(bulbs.Bedside, 'colour', 'Red');
  await expect(swatch).toHaveCSS('background-color', 'rgb(255, 0, 0)');
  await home.pull(bulbs.Bedside, 'fader', 30);
  await expect(button(page, '30m')).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByRole('timer')).toContainText('Remaining');
  // One and a half minutes match no preset, and the custom button drops the fraction.
  await home.pull(bulbs.Bedside, 'fader', 1.5);
  await expect(button(page, 'Custom 1 M')).toHaveAttribute('aria-pressed', 'true');
  await home.pull(bulbs.Bedside, 'power', false);
  await expect(power(page, 'Bedside')).not.toBeChecked();
});

test('a bulb that refuses goes back, and is not detected until it answers', async ({ page, home }) => {
  // Three ways to command the bulb, each of which must be taken back when it is refused.
  for (const act of [
    () => slider(page).fill('20'),
    () => button(page, 'Go to sleep').tap(),
    () => power(page, 'Bedside').tap(),
  ]) {
    await openDrawer(page, 'Bedside');
    // Gives the sleep button a time to start with.
    await button(page, '10m').tap();
    await home.patchDevice(bulbs.Bedside, { fault: 'refuse' });
    await act();
    await expect(item(page, 'Bedside')).toContainText('Not Detected');
    await home.patchDevice(bulbs.Bedside, { fault: null });
    // The new page reads the bulb again, now that it answers: brightness, timer and switch are as
    // before the refused act.
    await openDrawer(page, 'Bedside');
    await expect(slider(page)).toHaveValue('68');
    await expect(page.getByRole('timer')).toHaveText('Off');
    await expect(power(page, 'Bedside')).toBeChecked();
  }
  // The same two taps without a fault do go through, with 10 × 60 × 10 = 6000.
  await button(page, '10m').tap();
  await button(page, 'Go to sleep').tap();
  await expect.poll(async () => (await state(home, 'Bedside')).sleepFader).toMatch(/^6000:/);
});

test('a pick lights the bulb, and the wheels open on what was picked last', async ({ page, home }) => {
  // The bulb is off, so that the first pick has to light it as well.
  await home.pull(bulbs.Bedside, 'power', false);
  await openDrawer(page, 'Bedside');
  await button(page, 'Color/Temperature').tap();
  await button(page, '#ffb400').tap();
  await button(page, 'Temperature').tap();
  await button(page, '4100K').tap();
  // The colour and the switching on travel in one call. The second pick finds the bulb lit and
  // sends the temperature alone: 1,000,000 / 4100 is 243.9, rounded to 244.
  await expect
    .poll(() => sent(home))
    .toEqual([{ onOff: '1', colorControl: '30530:31091:0' }, { colorTemperature: '244:0' }]);
  // Looks at the colour wheel without picking there. Opening again must go by the last pick, the
  // temperature, and not by the last tab.
  await button(page, 'Color').tap();
  await home.event('backbutton');
  await expect(item(page, 'Bedside').locator('.swatch')).toHaveCSS('background-color', 'rgb(253, 255, 255)');
  await expect(page.locator('.smart-overlay')).toHaveCount(0);
  await button(page, 'Color/Temperature').tap();
  await expect(page.locator('temperature-picker output')).toHaveText('4100K');
});

test('a drag on the colour wheel outlives a colour that the bulb tells meanwhile', async ({ page, home }) => {
  await openDrawer(page, 'Bedside');
  await button(page, 'Color/Temperature').tap();
  const disc = page.locator('color-picker .disc');
  await disc.tap({ trial: true });
  const { x, y } = (await disc.boundingBox())!;
  const finger = await fingerOn(page);
  // Leaves the finger down, so that the bulb's news can arrive in the middle of the drag.
  const drag = async () => {
    await finger.press({ x: x + 125, y: y + 60 });
    await finger.move({ x: x + 125, y: y + 80 });
  };
  /** The wheels lie over the drawer, and the tile tells when the news have come. */
  const recolour = async (colour: string, brightness: number) => {
    await home.pull(bulbs.Bedside, 'colour', colour);
    await home.pull(bulbs.Bedside, 'brightness', brightness);
    await expect(item(page, 'Bedside').locator('.status')).toHaveText(`${brightness}%`);
  };
  await drag();
  await recolour('Red', 40);
  await finger.cancel();
  // A cancelled drag gives way to the colour that the bulb told meanwhile, not to the one under
  // the finger.
  await expect(page.locator('color-picker .preview')).toHaveCSS('background-color', 'rgb(255, 0, 0)');
  expect(await sent(home)).toEqual([]);

  await drag();
  await recolour('Blue', 50);
  // Lifting, in contrast, still sends the finger's choice, although Blue has come in between.
  await finger.lift();
  await expect.poll(() => sent(home)).toHaveLength(1);
});

for (const fault of ['refuse', 'silent'] as const)
  test(`the wheel goes away when the bulb doesn't take the light: ${fault}`, async ({ page, home }) => {
    await page.clock.install();
    await openDrawer(page, 'Dining table');
    await button(page, 'Color Temperature').tap();
    await home.patchDevice(bulbs['Dining table'], { fault });
    await button(page, '2700K').tap();
    // The call has to be out before the clock jumps, or the jump would not count towards the wait
    // for its answer. That wait matters for the silent bulb.
    await expect.poll(() => sent(home)).toHaveLength(1);
    await page.clock.fastForward(15_000);
    await expect(item(page, 'Dining table').getByText('Not Detected')).toBeInViewport();
  });

test('bulbs are not detected while their bridge is away, until they tell of themselves', async ({
  page,
  home,
}) => {
  await openDrawer(page, 'Desk');
  const bridge = (await home.state()).devices.find(
    ({ information }) => information.productType === 'Bridge',
  )!;
  // Marks the bridge alone as away. The bulb's own record is untouched, yet its tile must follow.
  await home.patchDevice(bridge.information.udn, { properties: { isDiscovered: false } });
  await expect(item(page, 'Desk')).toContainText('Not Detected');
  await expect(slider(page)).toBeHidden();
  // A word from the bulb itself is enough to bring it back, though the bridge is still marked as
  // away.
  await home.pull(bulbs.Desk, 'power', true);
  await expect(power(page, 'Desk')).toBeChecked();
});

test('a bulb can be checked from its editor, and again when that has failed', async ({ page, home }) => {
  await page.clock.install();
  await page.goto('/devices.html');
  await expect(power(page, 'Desk')).toBeAttached();
  await button(page, 'Edit').tap();
  await button(page, 'Desk').tap();
  await button(page, 'Check Bulb').tap();
  await expect
    .poll(() => home.calls('SmartDevicePlugin', 'findBulb'))
    .toMatchObject([{ args: [{ udn: bulbs.Desk }] }]);

  for (const fault of ['refuse', 'silent'] as const) {
    // Each check has to release the button again, whether the one before succeeded or failed.
    await expect(button(page, 'Check Bulb')).toBeEnabled();
    await home.patchDevice(bulbs.Desk, { fault });
    await page.clock.fastForward(500);
    await button(page, 'Check Bulb').tap();
    // A refusal ends the check by itself, while silence ends it only when the waiting time is
    // over.
    if (fault === 'silent') await page.clock.fastForward(15_000);
  }
  await expect(button(page, 'Check Bulb')).toBeEnabled();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // The first check and one for each fault.
  expect(await home.calls('SmartDevicePlugin', 'findBulb')).toHaveLength(3);
});
