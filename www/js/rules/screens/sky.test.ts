/*
 * Runs `findSunTimes` and `sunToday` against a made-up sky whose map of sun times is swapped
 * halfway. The steps build on each other, because the module under test remembers the times once
 * it has them: first the sky has none, then a week that lacks one day, and at last `sunToday`
 * reads what that week left behind. Moving a step changes what the later ones see.
 */
import { expect, test, vi } from 'vitest';
import { items } from '../../../lang/lang.ts';
import { recordOf, sunTimes } from '../../rulebook/model/test_records.ts';
import { at } from '../../rulebook/model/test_rules.ts';
import { findSunTimes, sunToday } from './sky.ts';

/**
 * Hoisted, since `vi.mock` calls are moved above the imports and their factories need these
 * objects. The map starts out empty, which makes the search for sun times throw.
 */
const sky = vi.hoisted(() => ({ sunTimes: new Map<number, object>() }));
const tell = vi.hoisted(() => vi.fn());
vi.mock('../../page/stored_location.ts', () => ({ storedLocation: async () => ({}) }));
vi.mock('../../page/location.ts', () => ({ askForLocation: async () => undefined }));
vi.mock('../../rulebook/delivery/schedules.ts', () => ({ askSky: async () => sky }));
vi.mock('../../util/alert.ts', () => ({ showAlertMsg: tell }));

test('where the sun stays up, a rule that follows it can be changed, and no other begins to', async () => {
  const untilSunset = recordOf('schedule', { start: at(8), end: { sun: 'sunset', offset: 600 } });
  const times = await findSunTimes(untilSunset, ['sunset']);
  expect(times?.get(6)).toEqual({ sunset: at(18, 1) });
  expect(tell).not.toHaveBeenCalled();
  // The rule knows a sunset of its own but no sunrise, and one missing time is enough to refuse
  // and to tell the person.
  expect(await findSunTimes(untilSunset, ['sunrise', 'sunset'])).toBeUndefined();
  expect(tell).toHaveBeenCalledExactlyOnceWith(items.NoSunTimes);

  const week = sunTimes();
  week.delete(6);
  sky.sunTimes = week;
  // Day 6 is filled with the first day of the map, here day 1.
  expect(await findSunTimes(untilSunset, ['sunrise'])).toEqual(new Map([...week, [6, week.get(1)]]));

  // From Friday, the ninth, to Sunday.
  const shown = [];
  // Saturday stays undefined, as `sunToday` reads the week without the filled gap. Sunday is 0 for
  // `getDay` but 7 in the map.
  for (const date of [9, 10, 11]) {
    vi.setSystemTime(new Date(2026, 0, date));
    shown.push(await sunToday('sunrise'));
  }
  vi.useRealTimers();
  expect(shown).toEqual([week.get(5)!.sunrise, undefined, week.get(7)!.sunrise]);
});
