/*
 * Works the controls in an open drawer, the plus and minus buttons and the wheels in a dialog, and
 * checks the text on the display, the model and the calls to the native bridge. Each test opens
 * the drawer of a single tile first, and fakes the timers only after that, because the opening
 * waits for real movements. From then on the test itself decides when a held button repeats and
 * when a value is sent.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { appEvents } from '../../imra/ext/mediator.ts';
import { BackButtonController } from '../../libs/backButtonController.ts';
import { pointer } from '../../test/pointer.ts';
import { answerSlowly, showTiles } from '../../test/tiles.ts';
import type { TileAndDrawerView } from '../views/tileanddrawer.ts';
import '../../../../css/dalu.css';
import '../../test/tiles.css';

const find = (selector: string) => document.querySelector<HTMLElement>(selector)!;
/**
 * Such an event doesn't bubble, and no click follows it, unlike with a real finger.
 */
const send = (selector: string, type: string) => find(selector).dispatchEvent(new PointerEvent(type));
const shown = () => find('.tempDisplay').textContent;

async function openDrawer(name = 'Heater') {
  const { started } = await showTiles([{ name, widget: 'controls' }]);
  const { accordion, model } = (started[0]!.view as TileAndDrawerView).tileView!;
  await accordion!.open();
  // For a moment more it takes no taps.
  await expect.poll(() => getComputedStyle(find('.minusBtn')).pointerEvents).toBe('auto');
  // The spy comes after the opening, so calls made on the way there aren't counted.
  return { model, accordion: accordion!, exec: vi.spyOn(window.nativeBridge!, 'exec') };
}

/** Opens a row's wheels, and works one of them by keys. */
async function turn(row: string, wheel: number, keys: string): Promise<void> {
  find(row).click();
  // The wheels are counted from 0 in document order, and the keys go to the one that has the
  // focus.
  document.querySelectorAll<HTMLElement>('dialog .wheel-drum')[wheel]!.focus();
  await userEvent.keyboard(keys);
}
const closed = () => expect.poll(() => find('dialog')).toBeNull();

beforeEach(() => answerSlowly(0));
afterEach(() => vi.useRealTimers());

test('a held button repeats, goes round the range, and saves the last value in the appliance’s unit', async () => {
  const { model, exec } = await openDrawer();
  model.set('lastTemperature', 26);
  vi.useFakeTimers();
  send('.plusBtn', 'pointerdown');
  // Plus goes past the top of the range and on from its bottom: 27, 28, 29, 16, 17.
  await vi.advanceTimersByTimeAsync(1000);
  send('.plusBtn', 'pointerup');
  // Nothing has gone out 1499 ms after the release. Within the next 100 ms a single call carries
  // the result of all the steps.
  await vi.advanceTimersByTimeAsync(1499);
  expect([shown(), exec.mock.calls]).toEqual(['17°', []]);
  await vi.advanceTimersByTimeAsync(100);
  expect(exec).toHaveBeenCalledOnce();
  // 17 °C are 62.6 °F, rounded to 63. The level may be a number or a string.
  expect(JSON.stringify(exec.mock.calls[0]![4])).toMatch(/"level":"?63/);
  expect(shown()).toBe('17°');
});

// With unit 1 a stored 90 shows as 85, and minus counts from what is shown. With unit 0, minus on
// 16 goes round to 29.
test.each([
  [1, 90, '85°', '84°'],
  [0, 16, '16°', '29°'],
  [2, 90, '90°', '89°'],
])(
  'with the unit %i, %i shows as %s, and one real tap on minus makes it %s',
  async (unit, stored, before, after) => {
    const { model } = await openDrawer();
    model.set({ localTempUnit: unit, lastTemperature: stored });
    expect(shown()).toBe(before);
    const finger = pointer('touch', find('.minusBtn'));
    const clicked = new Promise(resolve => find('.minusBtn').addEventListener('click', resolve));
    vi.useFakeTimers();
    await finger.down();
    await finger.up();
    // The finger has already made its step on going down. The click that the browser sends
    // afterwards must not make a second one, so the test waits for it before it looks.
    await clicked;
    expect(shown()).toBe(after);
  },
);

test('a scroll that begins on a button takes its step back, and saves nothing', async () => {
  const { exec } = await openDrawer();
  const finger = pointer('touch', find('.plusBtn'));
  vi.useFakeTimers();
  await finger.down();
  expect(shown()).toBe('22°');
  for (const way of [10, 30, 60]) await finger.move(0, -way);
  await finger.up(0, -60);
  // This is longer than the 1500 ms or so after which a step would be sent.
  await vi.advanceTimersByTimeAsync(2000);
  expect([shown(), exec.mock.calls]).toEqual(['21°', []]);
});

test('a touch that only stops a rolling list is no step', async () => {
  const { exec } = await openDrawer();
  vi.useFakeTimers();
  // Browsers send pointerdown before touchstart, so the press has begun before the button can
  // learn what kind of touch it is.
  send('.plusBtn', 'pointerdown');
  // So the browser tells of such a touch.
  find('.plusBtn').dispatchEvent(new TouchEvent('touchstart', { cancelable: false }));
  send('.plusBtn', 'pointerup');
  await vi.advanceTimersByTimeAsync(2000);
  expect([shown(), exec.mock.calls]).toEqual(['21°', []]);
});

test('a refused set point is taken back', async () => {
  await openDrawer('Never says no');
  vi.useFakeTimers();
  // A click without a pointer event before it, as a key press makes, counts as a step too.
  find('.plusBtn').click();
  expect(shown()).toBe('22°');
  await vi.advanceTimersByTimeAsync(2000);
  expect(shown()).toBe('21°');
});

// The start is kept in seconds of the day: 17 * 3600 + 29 * 60 = 62,940 for 5:29pm, and 43,200
// less for the same time in the morning. The second round sets it again, and the counter of days
// stays at 1.
test('a start can’t be set to the end, and counts its day once', async () => {
  const { model } = await openDrawer();
  for (const [keys, text, start] of [
    ['{ArrowDown}', '5:29pm', 62_940],
    ['{ArrowUp}', '5:29am', 19_740],
  ]) {
    await turn('.timeON', 2, `${keys}{Enter}`);
    await closed();
    expect([find('.timeON').textContent, model.get('start'), model.get('selectedDaysCounter')]).toEqual([
      text,
      start,
      1,
    ]);
  }
});

test('timers store minutes; Cancel clears a custom time, but the back button, a lost network and a closing drawer don’t', async () => {
  new BackButtonController();
  const { model, accordion } = await openDrawer();
  await turn('.time', 0, '{End}{Enter}');
  // The last entry of the wheel is 23 hours and 45 minutes, so 23 * 60 + 45.
  await expect.poll(() => model.get('time')).toBe(1425);
  await turn('.custom', 0, '{ArrowDown}{Enter}');
  await closed();
  for (const leave of [
    () => document.dispatchEvent(new Event('backbutton')),
    () => appEvents.emit('closePopups'),
    () => accordion.close(),
  ]) {
    // The wheel is moved but not confirmed with Enter, so the 21 from before has to survive each
    // way of leaving.
    await turn('.custom', 0, '{ArrowDown}');
    // Checked on each round: the back button and the lost network close the wheels, but leave the
    // drawer open.
    expect(find('.smart-drawer-parent').hidden).toBe(false);
    await leave();
    await closed();
    expect(model.get('customOption')).toBe(21);
  }
  // The drawer is hidden by now, but a click made by a script still reaches the row.
  find('.custom').click();
  await page.getByText('Cancel').click();
  await expect.poll(() => model.get('customOption')).toBe('');
});
