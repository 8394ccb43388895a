import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getMotionSenseTimeMsg } from './sensed.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2025, 2, 1, 20, 30), toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

test.each([
  [new Date(2025, 2, 1, 19, 5), 'Motion sensed: 7:05 PM'],
  [new Date(2025, 1, 28, 0, 5), 'Motion sensed: 12:05 AM yesterday'],
  [new Date(2025, 1, 27, 12, 0), 'Last motion Feb 27, 2025 12:00 PM'],
])('motion at %s', (date, words) => {
  expect(getMotionSenseTimeMsg(date)).toBe(words);
});
