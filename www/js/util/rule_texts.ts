/** Times, days and actions of rules in the person's language and on the person's clock. */

import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { DAILY_VAL } from '../common/constants/rules.ts';
import { plugins } from '../common/constants/services.ts';
import { whole } from '../common/numbers.ts';
import type { RuleRecord } from '../rulebook/model/record.ts';
import { timeSpan } from '../rulebook/model/times.ts';
import { ruleSession } from '../rulebook/store/storage.ts';
import { reportError } from './log.ts';
import { userPreferences } from './session.ts';

type Code = number | string;

const label = (code: Code, labels: Record<number, string>): string | undefined => labels[whole(code)];

export const returnSwitchStatus = (action: Code) =>
  label(action, [items.SwitchActionTurnOff, items.SwitchActionTurnOn, items.SwitchActionNothing]);

/** Nothing in the app needs it. */
export const returnSwitchVal = (action: Code) =>
  label(action, [items.StaysOff, items.StaysOn, items.SwitchActionNothing]);

export const returnSensorStrength = (sensitivity: Code) =>
  label(sensitivity, { 100: items.VeryHigh, 75: items.High, 50: items.Medium, 25: items.Low });

/** Nothing in the app needs it. */
export const returnTime = (start: Code, duration: Code): string =>
  timeSpan(start, duration, userPreferences.getTimeFormat());

/** Asks the phone whether it shows 24 hours, for this page and those after it. */
export const setTimeFormat = (): Promise<void> =>
  ask(plugins.NATIVE_UTIL, actions.USER_PREF_TIME_FORMAT_IS24).then(
    is24 => userPreferences.setTimeFormat(is24 === true),
    reportError,
  );

/**
 * The days of the rule under edit, in short. A rule that has none yet gets all.
 * Nothing in the app needs it.
 */
export function convertSelectedDayOrRangeToString(rule: RuleRecord): string {
  if (rule.SelectedDayOrRange === undefined || rule.SelectedDayOrRange === null) {
    rule.SelectedDayOrRange = DAILY_VAL;
    ruleSession.RULE_NEW.set(rule);
    return items.Daily;
  }
  return shortDays(rule.SelectedDayOrRange);
}

export function shortDays(days: string): string {
  if (['Weekday', 'Weekdays', items.WeekdaysDetails].includes(days)) return items.WeekdaysNoDetails;
  if (['Weekend', 'Weekends', items.WeekendsDetails].includes(days)) return items.WeekendsNoDetails;
  if (['Daily', items.DailyDetails].includes(days)) return items.Daily;
  const names = new Map([
    ['Mon', items.MondayShort],
    ['Tue', items.TuesdayShort],
    ['Wed', items.WednesdayShort],
    ['Thu', items.ThursdayShort],
    ['Fri', items.FridayShort],
    ['Sat', items.SaturdayShort],
    ['Sun', items.SundayShort],
  ]);
  return days
    .split('-')
    .map(token => names.get(token) ?? '')
    .join(', ');
}
