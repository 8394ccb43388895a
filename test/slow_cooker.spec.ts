/*
 * Drives a slow cooker's row and its timer screen in the page, against a simulated home. Two
 * clocks matter: home.advance() moves the cooker's time and takes seconds, while page.clock moves
 * the page's own timers in milliseconds, such as the delay before taps are sent and the wait for
 * an answer. openWith() brings the cooker into a starting state and openTimer() opens the editing
 * screen. The tests then compare what the page shows with what sent() lists as gone out and what
 * has() reads back.
 */
import type { Page } from '@playwright/test';
import { type Appliance, answer, button, openWith, popup, screen } from './appliances.ts';
import { expect, test } from './fixtures.ts';
import { sent } from './lookups.ts';
import { turnWheels } from './wheels.ts';

const timer = (page: Page) => screen(page).locator('.timer');
/**
 * Attributes are strings, while sent messages carry numbers. Mode 52 is High, 51 Low, 50 Warm and
 * 0 Off; time is in minutes still to run, so 90 shows as "Remaining: 1h 30m".
 */
const cooking = { mode: '52', time: '90', cookedTime: '30' };

/**
 * The option's name depends on the cooker: "Set Timer" when no timer runs, "Modify" when one does.
 * Waiting for the time to be visible keeps later taps from hitting a screen that isn't there yet.
 */
async function openTimer(page: Page, cooker: Appliance, name: string) {
  await cooker.openDrawer();
  await cooker.option(name).tap();
  await expect(timer(page)).toBeVisible();
}

test('the button steps through the heat settings, and Off ends the count', async ({ page, home }) => {
  await page.clock.install();
  const { power, status, has, item } = await openWith(page, home, 'rodododo');
  // A step is finished when the home has the new mode, the text has changed and no fade is left.
  // The 500 ms then let the page's timers run out before the next tap, so that each tap goes out
  // as a step of its own.
  const step = async (mode: string, text: string) => {
    await power.tap();
    await expect.poll(() => has('mode')).toBe(mode);
    await expect(status).toHaveText(text);
    await expect(item.locator('.fadeIn')).toHaveCount(0);
    await page.clock.runFor(500);
  };
  await step('52', 'On High');
  await step('51', 'On Low');
  // 125 minutes in seconds, shown as 2h 5m. The next step, to Warm, must keep that count; the step
  // to Off sets it back to 0.
  await home.advance(125 * 60);
  await expect(status).toHaveText('On for 2h 5m');
  await step('50', 'On for 2h 5m');
  await step('0', 'Off');
  expect(await has('cookedTime')).toBe('0');
});

test('with a timer, taps go out as one, and stepping past Off keeps the timer', async ({ page, home }) => {
  await page.clock.install();
  const { power, status } = await openWith(page, home, 'rodododo', cooking);
  // From here the page's time moves only through runFor(), so a slow test run can't let the
  // sending delay expire between two taps. The minute ahead makes sure that the clock is not asked
  // to go backwards.
  await page.clock.pauseAt(Date.now() + 60_000);
  // Starting from 52, the five taps lead to 51, 50, 0, 52 and 51. High and Low share the same
  // text, which is why the last two lines are equal; the message below tells them apart.
  for (const text of [
    'Remaining: 1h 30m',
    'Warm time left: 1h 30m',
    'Off',
    'Remaining: 1h 30m',
    'Remaining: 1h 30m',
  ]) {
    // A dispatched click skips the checks that tap() makes before it acts, while the page's clock
    // stands still.
    await power.dispatchEvent('click');
    await expect(status).toHaveText(text);
    await page.clock.runFor(600);
  }
  // With the 600 ms of the last round, 2.1 seconds have passed since the last tap, enough for the
  // message to leave. It carries time and cookedTime along, since passing through Off must not
  // lose the timer.
  await page.clock.runFor(1500);
  await expect.poll(() => sent(home)).toEqual([{ mode: 51, time: 90, cookedTime: 30 }]);
});

test('taps that get no answer are taken back, with one warning about the food', async ({ page, home }) => {
  await page.clock.install();
  const { power, status, udn } = await openWith(page, home, 'rodododo', cooking);
  await home.patchDevice(udn, { fault: 'silent' });
  // The first two taps, 600 ms apart, step from 52 to 50 and go out together during the 2,100 ms.
  // The third comes while that message is unanswered and doesn't step on to Off, so the status
  // still shows the warm time.
  for (const wait of [600, 2100, 600]) {
    await power.tap();
    await page.clock.runFor(wait);
  }
  await expect(status).toHaveText('Warm time left: 1h 30m');
  // Long enough for the wait for an answer to end. The button then returns to 52, the mode before
  // the first tap, and the single message shows that nothing was sent again.
  await page.clock.runFor(16_000);
  await expect(popup(page)).toContainText('your food might not be safe to eat');
  await answer(page, 'OK');
  await expect(power).toHaveClass(/powerState-52/);
  expect(await sent(home)).toHaveLength(1);
});

test('a meal is timed, cooks down, is kept warm, and its timer is reset', async ({ page, home }) => {
  const cooker = await openWith(page, home, 'rodododo');
  const { status, item } = cooker;
  await openTimer(page, cooker, 'Set Timer');
  // An idle cooker starts with 10 hours on the screen; choosing High replaces them with 6.
  await expect(timer(page)).toHaveText('10h 0m');
  await button(page, 'High').tap();
  await expect(timer(page)).toHaveText('6h 0m');
  await timer(page).tap();
  await turnWheels(page, '2', '15');
  await page.getByRole('button', { name: 'Set', exact: true }).tap();
  await button(page, 'Start').tap();
  await expect(screen(page)).toBeHidden();
  // 2 hours and 15 minutes on the wheels are 135 minutes. The meal is ready at 12:15 pm because
  // the simulated day stands at 10:00 am when cooking starts.
  expect(await sent(home)).toEqual([{ mode: 52, time: 135 }]);
  await expect(item.locator('.mealSet')).toHaveText('Meal ready at:12:15 pm');
  await expect(item.locator('.cookedTime')).toHaveText('a fewseconds');

  // After 65 of the 135 minutes, 70 remain, while the time at which the meal is ready stays put.
  await home.advance(65 * 60);
  await expect(status).toHaveText('Remaining: 1h 10m');
  await expect(item.locator('.cookedTime')).toHaveText('1h 5m');
  await expect(item.locator('.actualTime')).toHaveText('12:15 pm');

  // Now 195 minutes have passed: the 135 of cooking and 60 of keeping warm. Five hours left means
  // that the warm phase lasts six.
  await home.advance(130 * 60);
  await expect(status).toHaveText('Warm time left: 5h 0m');
  await expect(item.locator('.mealSet')).toBeHidden();
  await cooker.option('Reset Timer').tap();
  await expect(cooker.option('Set Timer')).toBeVisible();
  await expect.poll(() => cooker.has('time')).toBe('0');
  // Without a timer the row falls back to the time the cooker has been on, and the reset doesn't
  // restart it: 65 + 130 minutes are 3h 15m.
  await expect(status).toHaveText('On for 3h 15m');
});

test("news don't touch what is being edited, and a lost network leaves an idle cooker idle", async ({
  page,
  home,
}) => {
  const cooker = await openWith(page, home, 'rodododo', { mode: '50' });
  await openTimer(page, cooker, 'Set Timer');
  await button(page, 'High').tap();
  // News from the cooker updates the row behind the screen, but the High and 6h 0m chosen on it
  // must stay. Losing the network closes the screen and drops the choice, with nothing sent.
  await home.advance(120);
  await expect(cooker.status).toHaveText('On for 2m');
  await expect(timer(page)).toHaveText('6h 0m');
  await expect(button(page, 'High')).toHaveAttribute('aria-pressed', 'true');
  await home.patch({ network: 'No_Network' });
  await expect(screen(page)).toBeHidden();
  await expect(cooker.status).toHaveText('On for 2m');
  expect(await sent(home)).toEqual([]);
});

test('a running timer is cancelled after a question, and runs on when the cooker refuses', async ({
  page,
  home,
}) => {
  await page.clock.install();
  const cooker = await openWith(page, home, 'rodododo', cooking);
  // Answers the question by the given button and waits until it is gone, so that the next round
  // can't find the old one. It needs an installed clock, because it first gives the page's timers
  // 500 ms to settle.
  const cancel = async (name: string) => {
    await page.clock.runFor(500);
    await button(page, 'Cancel Timer').tap();
    await popup(page).getByRole('button', { name }).tap();
    await expect(page.getByText('Cancel the timer?')).toBeHidden();
  };
  await openTimer(page, cooker, 'Modify');
  await cancel('No');
  await home.patchDevice(cooker.udn, { fault: 'refuse' });
  await cancel('Yes');
  // A list with one pattern also demands that there is exactly one popup. After the refusal the
  // screen stays open, since the last cancel('Yes') taps the same button again.
  await expect(popup(page)).toHaveText([/Lost Connection/]);
  await answer(page, 'OK');
  await expect(cooker.status).toHaveText('Remaining: 1h 30m');

  await home.patchDevice(cooker.udn, { fault: null });
  await cancel('Yes');
  await expect(screen(page)).toBeHidden();
  await expect(cooker.status).toHaveText('Off');
  expect(await cooker.has('mode')).toBe('0');
});

test("a change that is lost is told of, though the cooker's timer runs on", async ({ page, home }) => {
  await page.clock.install();
  const cooker = await openWith(page, home, 'rodododo', { ...cooking, time: '360' });
  await openTimer(page, cooker, 'Modify');
  await timer(page).tap();
  await turnWheels(page, '1', '00');
  await page.getByRole('button', { name: 'Set', exact: true }).tap();
  await home.patchDevice(cooker.udn, { fault: 'silent' });
  await button(page, 'Modify').tap();
  // The message must have left before the page's clock jumps, or the wait for an answer would not
  // have begun.
  await expect.poll(() => sent(home)).toEqual([{ mode: 52, time: 60 }]);
  await home.advance(60);
  await page.clock.runFor(16_000);
  await expect(popup(page)).toContainText('your food might not be safe to eat');
  // The edited hour stays on the screen, but the row shows the cooker's own timer, which never
  // heard of the change: 360 minutes less the one advanced are 5h 59m.
  await expect(timer(page)).toHaveText('1h 0m');
  await answer(page, 'OK');
  await expect(cooker.status).toHaveText('Remaining: 5h 59m');
});

test('the question goes with the back button or the network, and the timer runs on', async ({
  page,
  home,
}) => {
  await page.clock.install();
  const cooker = await openWith(page, home, 'rodododo', cooking);
  await openTimer(page, cooker, 'Modify');
  // The back button takes away the question alone, so the second round still finds the screen
  // open. Losing the network takes away both.
  for (const leave of [() => home.event('backbutton'), () => home.patch({ network: 'No_Network' })]) {
    await page.clock.runFor(500);
    await button(page, 'Cancel Timer').tap();
    await expect(popup(page)).toContainText('Cancel the timer?');
    await leave();
    await expect(popup(page)).toBeHidden();
  }
  await expect(screen(page)).toBeHidden();
  expect(await sent(home)).toEqual([]);
});

test('a cooker that somebody else has started is asked about and switched off', async ({ page, home }) => {
  const cooker = await openWith(page, home, 'rodododo');
  await openTimer(page, cooker, 'Set Timer');
  await button(page, 'High').tap();
  await home.patchDevice(cooker.udn, { attributes: { mode: '51', time: '120' } });
  await expect(button(page, 'Modify')).toBeVisible();
  // The time follows the timer that was started elsewhere, 120 minutes, while the High tapped here
  // stays pressed although the cooker is on Low.
  await expect(timer(page)).toHaveText('2h 0m');
  await expect(button(page, 'High')).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'Cancel Timer').tap();
  await answer(page, 'Yes');
  await expect(screen(page)).toBeHidden();
  expect(await cooker.has('mode')).toBe('0');
});

test('after a start that was refused, Cancel leaves the cooker on', async ({ page, home }) => {
  const cooker = await openWith(page, home, 'rodododo', { mode: '51' });
  await openTimer(page, cooker, 'Set Timer');
  await home.patchDevice(cooker.udn, { fault: 'refuse' });
  await button(page, 'Start').tap();
  await answer(page, 'OK');
  await home.patchDevice(cooker.udn, { fault: null });
  // The refused start left no timer to cancel, so the screen closes without a question and the
  // cooker stays on Low, as it was before.
  await button(page, 'Cancel Timer').tap();
  await expect(screen(page)).toBeHidden();
  await expect(popup(page)).toBeHidden();
  expect(await cooker.has('mode')).toBe('51');
});

test('a start that arrives after its time-out can be cancelled', async ({ page, home }) => {
  await page.clock.install();
  const cooker = await openWith(page, home, 'rodododo');
  await openTimer(page, cooker, 'Set Timer');
  await home.patchDevice(cooker.udn, { fault: { late: 3 } });
  await button(page, 'Start').tap();
  await expect.poll(() => sent(home)).toHaveLength(1);
  // The page gives up waiting and says so, yet the cooker still takes up the start afterwards. The
  // button must then read Modify, and cancelling has to switch off a timer the page had already
  // reported as failed.
  await page.clock.runFor(15_000);
  await answer(page, 'OK');
  await home.patchDevice(cooker.udn, { fault: null });
  await expect(button(page, 'Modify')).toBeVisible();
  await button(page, 'Cancel Timer').tap();
  await answer(page, 'Yes');
  await expect(screen(page)).toBeHidden();
  expect((await sent(home))[1]).toEqual({ mode: 0, time: 0 });
});

test('after hours in a pocket a timer is changed as it runs by then, and none is started anew', async ({
  page,
  home,
}) => {
  const cooker = await openWith(page, home, 'rodododo', { ...cooking, time: '150' });
  // Time passes for the cooker while the app is paused, so the page knows of it only after resume.
  // An enabled Cancel Timer button shows that the screen can be used again.
  const sleep = async (minutes: number) => {
    await home.event('pause');
    await home.advance(minutes * 60);
    await home.event('resume');
    await expect(button(page, 'Cancel Timer')).toBeEnabled();
  };
  await openTimer(page, cooker, 'Modify');
  await button(page, 'Low').tap();
  // Of 150 minutes 60 have gone by, so Modify sends 90 with the new mode, not the 150 that were
  // there when the screen opened.
  await sleep(60);
  await button(page, 'Modify').tap();
  await expect(screen(page)).toBeHidden();
  expect(await sent(home)).toEqual([{ mode: 51, time: 90 }]);

  await cooker.option('Modify').tap();
  await button(page, 'High').tap();
  // The 90 minutes ran out 5 minutes ago, so the cooker is keeping warm with 5h 55m of its six
  // hours left, and the High chosen before the pause gives way to Warm.
  await sleep(95);
  await expect(button(page, 'Warm')).toHaveAttribute('aria-pressed', 'true');
  await expect(timer(page)).toHaveText('5h 55m');
  // 360 minutes outlast the 355 that were left, so the cooker is off. The screen offers a new
  // Start, but closing it must not start anything.
  await sleep(360);
  await expect(button(page, 'Start')).toBeVisible();
  await button(page, 'Cancel Timer').tap();
  await expect(screen(page)).toBeHidden();
  expect(await cooker.has('mode')).toBe('0');
});
