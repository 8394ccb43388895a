import { DAY, secondsOfDay } from '../../../../common/time.ts';
import type { EngineRule } from '../../../libs/rulesEngine/rule.ts';
import { daysOf, isEnabled, runOf } from './rules.ts';

export interface Start {
  /** Sunday is 0. */
  day: number;
  /** Seconds after midnight. */
  start: number;
  /** 0 is today, and 7 is today in a week. */
  daysAhead: number;
}

/** The soonest of these weekly starts. One in the present minute counts, unless it `isOver`. */
export function soonest(
  starts: readonly Omit<Start, 'daysAhead'>[],
  now: Date,
  { isOver = false } = {},
): Start | undefined {
  const minute = secondsOfDay(now) - now.getSeconds();
  const ahead = starts.map(({ day, start }) => {
    const isPast = isOver ? start <= minute : start < minute;
    return { day, start, daysAhead: (day - now.getDay() + 7) % 7 || (isPast ? 7 : 0) };
  });
  const when = ({ daysAhead, start }: Start) => daysAhead * DAY + start;
  return ahead.sort((one, other) => when(one) - when(other))[0];
}

/** The soonest start of the rules that are switched on. */
export function nextRun(
  rules: readonly EngineRule[],
  now: Date,
  options?: { isOver: boolean },
): Start | undefined {
  const startsOf = (rule: EngineRule) => daysOf(rule).map(day => ({ day, start: runOf(rule).start }));
  return soonest(rules.filter(isEnabled).flatMap(startsOf), now, options);
}

/** The text that names its day. Weeks end with Saturday, and a day of the next one goes by its name. */
export function dayKey({ day, daysAhead }: Start, now: Date): string {
  if (daysAhead === 0) return 'date.today';
  return day === now.getDay() + 1 ? 'date.tomorrow' : `date.scheduleDays.${day}`;
}
