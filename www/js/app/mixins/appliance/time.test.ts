/*
 * Checks that a time of day survives the trip to text and back, and that the minute callback
 * follows the clock and `resume` until it is stopped.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY } from '../../../common/time.ts';
import { convertSeconds } from '../pickerArrays.ts';
import { convertTimer, everyMinute } from './time.ts';

afterEach(() => vi.useRealTimers());

test('every minute of the day comes back from its text', () => {
  const minutes = Array.from({ length: DAY / 60 }, (_, minute) => minute * 60);
  // The text still holds markup, as in "5:28<em>am</em>". The conversion copes because
  // `parseFloat` stops reading at the "<".
  const back = minutes.map(seconds => convertTimer(seconds < DAY / 2 ? 'am' : 'pm', convertSeconds(seconds)));
  expect(back).toEqual(minutes);
});

test('what depends on the time is redone when the minute turns and when the app comes back', () => {
  // Two seconds before midnight, so the turn of the minute also turns the 7th into the 8th.
  vi.useFakeTimers({ now: new Date(2026, 0, 7, 23, 59, 58) });
  const days: number[] = [];
  const stop = everyMinute(() => days.push(new Date().getDate()));
  vi.advanceTimersByTime(2000);
  document.dispatchEvent(new Event('resume'));
  stop();
  vi.advanceTimersByTime(120_000);
  document.dispatchEvent(new Event('resume'));
  expect(days).toEqual([8, 8]);
});
