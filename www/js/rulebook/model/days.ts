/**
 * The three ways to name days: the day id of a row (Sunday is 1), the token of a rule under edit ("Mon"),
 * and the schedule day of a device's week (Monday is 1).
 */

import { DAILY_VAL, dayId } from '../../common/constants/rules.ts';
import { whole } from '../../common/numbers.ts';

/** By day id. */
const tokens = ['Daily', 'Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Weekday', 'Weekends'];

const ids = new Map<string, number>([
  ...tokens.map((token, id) => [token, id] as const),
  [DAILY_VAL, dayId.DAILY],
  ['Weekdays', dayId.WEEKDAYS],
  ['Mon-Tue-Wed-Thu-Fri', dayId.WEEKDAYS],
  ['Weekend', dayId.WEEKENDS],
  ['Sat-Sun', dayId.WEEKENDS],
]);

export const returnDay = (id: number | string): string | undefined => tokens[whole(id)];

export const deCodeDays = (token: string): number | undefined => ids.get(token);

/** The schedule days, Monday to Sunday. */
export const WEEK: readonly number[] = [1, 2, 3, 4, 5, 6, 7];

/** The schedule day of a day id. Ids of several days stay as they are. */
export const returnDayforSchStr = (id: number): number | undefined => [0, 7, 1, 2, 3, 4, 5, 6, 8, 9][id];

export const WEEKDAYS: readonly number[] = [1, 2, 3, 4, 5];
export const WEEKEND: readonly number[] = [6, 7];

const ranges: Record<number, readonly number[]> = {
  [dayId.DAILY]: WEEK,
  [dayId.WEEKDAYS]: WEEKDAYS,
  [dayId.WEEKENDS]: WEEKEND,
};

/** All schedule days that a day id stands for: none for a condition row. */
export function scheduleDays(id: number): readonly number[] {
  const day = returnDayforSchStr(id);
  return day === undefined ? [] : (ranges[day] ?? [day]);
}

/** Of tokens that are joined by "-". One that is no day's gives NaN, which no rule is saved with. */
export const dayIdsOf = (days = ''): number[] =>
  days.split('-').map(token => deCodeDays(token) ?? Number.NaN);

/** The schedule days of such tokens, Monday first. */
export function daysOf(days: string): number[] {
  const covered = dayIdsOf(days).flatMap(scheduleDays);
  return WEEK.filter(day => covered.includes(day));
}

/** And back. */
export const joinDays = (days: readonly number[]): string =>
  DAILY_VAL.split('-')
    .filter((_, at) => days.includes(at + 1))
    .join('-');

/** Nothing in the app needs it. */
export const nextDay = (day: number): number => (day % 7) + 1;
