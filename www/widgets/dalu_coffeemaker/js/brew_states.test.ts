/*
 * Checks what the coffee maker's tile shows after a read of the rules, as time passes, and after a
 * brew has been dismissed. The moves are pure functions that get the time as an argument, so the
 * tests need neither clock nor timers and can stand exactly on each limit.
 */
import { expect, test } from 'vitest';
import {
  afterBrew,
  afterMode,
  afterRead,
  afterSecond,
  atStart,
  type Brewer,
  dismiss,
  modes,
} from './brew_states.ts';

const NOW = 1_000_000;
const { ready, brewing, brewed, cleaning, cleaned, refill, noCarafe } = modes;
/**
 * With `brewed` left at 0, the last brew lies far more than 7200 seconds before NOW and counts as
 * old.
 */
const brewer = (values: Partial<Brewer>): Brewer => ({
  mode: ready,
  timeRemaining: 0,
  brewed: 0,
  lastCleaned: 0,
  ...values,
});

// Neighbouring rows hold both sides of a limit: 7199 seconds is fresh and 7200 isn't; 1980 seconds
// from a cleaning is a rinse and 1981 isn't.
test.each<[string, Partial<Brewer> & { tapped?: number }, number]>([
  ['nothing new', { mode: noCarafe }, noCarafe],
  ['fresh coffee, though it is ready again', { brewed: NOW - 7199 }, brewed],
  ['coffee of two hours ago', { brewed: NOW - 7200 }, ready],
  ['old coffee that nobody took', { mode: brewed, brewed: NOW - 7200 }, refill],
  ['dismissed coffee', { brewed: NOW, tapped: NOW }, ready],
  ['dismissed coffee that nobody took', { mode: brewed, brewed: NOW, tapped: NOW }, refill],
  ['coffee after a dismissed one', { mode: brewed, brewed: NOW, tapped: NOW - 600 }, brewed],
  ['another brew', { mode: brewing, brewed: NOW }, brewing],
  ['a rinse', { mode: brewed, brewed: NOW, lastCleaned: NOW - 1980 }, refill],
  ['coffee after a rinse', { mode: brewed, brewed: NOW, lastCleaned: NOW - 1981 }, brewed],
  ['a cleaning', { mode: cleaning, timeRemaining: 12 }, cleaning],
  ['the end of a cleaning', { mode: brewed, timeRemaining: 12 }, cleaned],
])('the first read finds %s', (_, { tapped = 0, ...values }, shown) => {
  expect(afterRead({ ...atStart, tapped }, brewer(values), NOW).modeClone).toBe(shown);
});

test.each([
  ['Done cleaning', brewer({ mode: brewed, timeRemaining: 12 }), 60, [cleaned, refill]],
  ['Brewed', brewer({ brewed: NOW - 200 }), 7000, [brewed, ready]],
])('%s ends by itself, and no sooner', (_, state, lasts, shown) => {
  const display = afterRead(atStart, state, NOW);
  // A brew 200 seconds old has 7000 of its 7200 left: it still shows after 6999 and is gone after
  // 7000.
  expect([lasts - 1, lasts].map(wait => afterSecond(display, state, NOW + wait).modeClone)).toEqual(shown);
});

test('a dismissed brew stays away at the next read, and the next brew shows again', () => {
  const done = brewer({ mode: brewed, brewed: NOW });
  let display = afterRead(dismiss(afterRead(atStart, done, NOW), done, NOW), done, NOW);
  expect(display.modeClone).toBe(refill);
  expect(afterBrew(display, { ...done, brewed: NOW + 600 }, NOW + 600).modeClone).toBe(brewed);
  // Passing through `brewed` sets `tapped` back to 0. That is why the read below shows coffee
  // again, though its time is still the dismissed NOW.
  for (const mode of [brewing, brewed, ready]) display = afterMode(display, { ...done, mode }, NOW);
  expect(afterRead(display, { ...done, mode: ready }, NOW).modeClone).toBe(brewed);
});
