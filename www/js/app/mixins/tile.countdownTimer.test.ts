/*
 * Runs `updateCountDown` on a plain object with just the members it uses, and reads the label and
 * the number of pending timers. `createTile` makes the first call, and the interval makes the
 * later ones as the fake clock moves.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DaluDeviceModel } from '../extensions/models/devicemodel.ts';
import { type CountDownTile, updateCountDown } from './tile.countdownTimer.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: 1_000_000_000_000 });
});
afterEach(() => {
  vi.useRealTimers();
});

/** A tile whose device turns itself off in so many seconds. */
function createTile(seconds: number | string) {
  // The fake clock starts at 1,000,000,000 seconds. For 7203 the end is 1,000,007,203, and three
  // seconds less leave 7200: "2h".
  const ruleAutoOffTime = typeof seconds === 'number' ? 1_000_000_000 + seconds : seconds;
  const tile = {
    model: new DaluDeviceModel({ ruleAutoOffTime }),
    sandbox: { stopped: false },
    i18n: () => 'off in',
  };
  updateCountDown.call(tile as unknown as CountDownTile);
  return tile;
}

// The app is done three seconds before the device.
test.each([
  [7203, 'off in 2h'],
  [3600 + 59 + 3, 'off in 1h'],
  [3600 + 330 + 3, 'off in 1h 5m'],
  [90_060 + 3, 'off in 25h 1m'],
  [119 + 3, 'off in 1m'],
  [59 + 3, 'off in 59s'],
  [3, undefined],
  [-60, undefined],
  ['0', undefined],
  ['', undefined],
])('%s seconds before the end a tile shows %s', (seconds, label) => {
  const tile = createTile(seconds);
  expect(tile.model.get('countDownLabel')).toBe(label);
  expect(vi.getTimerCount()).toBe(label ? 1 : 0);
});

test('it counts down, and ends for good with the time or with the tile', () => {
  const tile = createTile(13);
  vi.advanceTimersByTime(9_000);
  expect(tile.model.get('countDownLabel')).toBe('off in 1s');
  // Preserved while the label reads "off in 1s", so an `undo` that restored labels would bring
  // that text back.
  tile.model.preserveState();
  vi.advanceTimersByTime(1_000);
  tile.model.undo();
  expect([tile.model.get('countDownLabel'), vi.getTimerCount()]).toEqual(['', 0]);

  const removed = createTile(500);
  // The next tick sees the flag and clears the interval, though 496 seconds are left.
  removed.sandbox.stopped = true;
  vi.advanceTimersByTime(1_000);
  expect(vi.getTimerCount()).toBe(0);
});
