import { afterEach, expect, test, vi } from 'vitest';
import { DAY } from '../../../common/time.ts';
import { convertSeconds, convertTimer, everyMinute } from './time.ts';

afterEach(() => vi.useRealTimers());

test.each([
  [59, '12:00<em>am</em>'],
  ['19680', '5:28<em>am</em>'],
  [43_199, '11:59<em>am</em>'],
  [43_200, '12:00<em>pm</em>'],
  [86_400, '12:00<em>am</em>'],
  [108_000, '6:00<em>am</em>'],
])('%s seconds read %s', (seconds, markup) => expect(convertSeconds(seconds)).toBe(markup));

test('every minute of the day comes back from its text', () => {
  const minutes = Array.from({ length: DAY / 60 }, (_, minute) => minute * 60);
  const back = minutes.map(seconds => convertTimer(seconds < DAY / 2 ? 'am' : 'pm', convertSeconds(seconds)));
  expect(back).toEqual(minutes);
});

test('what depends on the time is redone when the minute turns and when the app comes back', () => {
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
