import type { EngineRule } from '../../../libs/rulesEngine/rule.ts';
import { DAY, secondsOfDay } from '../time.ts';
import { daysOf, isEnabled, runOf } from './rules.ts';

export interface Start {
  /** Sunday is 0. */
  day: number;
  /** Seconds after midnight. */
  start: number;
  /** 0 is today, and 7 is today in a week. */
  daysAhead: number;
}

/** The soonest start of the rules that are switched on. One in the present minute counts, unless it `isOver`. */
export function nextRun(rules: readonly EngineRule[], now: Date, { isOver = false } = {}): Start | undefined {
  const minute = secondsOfDay(now) - now.getSeconds();
  const starts = rules.filter(isEnabled).flatMap(rule => {
    const { start } = runOf(rule);
    const isPast = isOver ? start <= minute : start < minute;
    return daysOf(rule).map(day => ({
      day,
      start,
      daysAhead: (day - now.getDay() + 7) % 7 || (isPast ? 7 : 0),
    }));
  });
  const when = ({ daysAhead, start }: Start) => daysAhead * DAY + start;
  return starts.sort((one, other) => when(one) - when(other))[0];
}

/** The text that names its day. Weeks end with Saturday, and a day of the next one goes by its name. */
export function dayKey({ day, daysAhead }: Start, now: Date): string {
  if (daysAhead === 0) return 'app:date.today';
  return day === now.getDay() + 1 ? 'app:date.tomorrow' : `app:date.scheduleDays.${day}`;
}
