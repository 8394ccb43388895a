/** A switch's day: "2|28800,1|72000,0#latitude,longitude$offset,offset". */
import { ruleAction, ruleKinds } from '../../common/constants/rules.ts';
import { scheduleDays, WEEK } from './days.ts';
import { endOf, type Position, type RunningRow, runningRows, type StoredRule } from './rows.ts';
import { isSchedule } from './rule_types.ts';
import { sunOf } from './times.ts';
import { entryList, notZero, positionPart, type SunTimes, timeOn, type Week, weekOf } from './week.ts';

const switchings = ({ row }: RunningRow) =>
  [
    { time: row.StartTime, action: row.StartAction, offset: row.OnModeOffset },
    { time: endOf(row), action: row.EndAction, offset: row.OffModeOffset },
  ].filter(({ action }) => action !== ruleAction.NOTHING);

type Switching = ReturnType<typeof switchings>[number];

const switchingsOn = (day: number, rules: readonly StoredRule[], udn: string): Switching[] =>
  runningRows(rules, udn)
    .filter(({ rule, row }) => isSchedule(rule.Type) && scheduleDays(row.DayID).includes(day))
    .flatMap(switchings);

/** The offsets from the sun at which a day switches on, and those at which it switches off. */
const offsetsOf = (today: Switching[]): number[][] =>
  [ruleAction.ON, ruleAction.OFF].map(wanted =>
    today.filter(({ time, action }) => action === wanted && sunOf(time)).map(({ offset }) => offset ?? 0),
  );

/**
 * A day is written with two offsets from the sun: one for switching on, and one for switching off. Nothing in it
 * says that its times are those of Away mode.
 */
export const fitsSwitchWeek = (rules: readonly StoredRule[], udn: string): boolean =>
  !runningRows(rules, udn).some(({ rule }) => rule.Type === ruleKinds.AWAY_MODE) &&
  WEEK.flatMap(day => offsetsOf(switchingsOn(day, rules, udn))).every(offsets => new Set(offsets).size <= 1);

export function switchWeek(
  rules: readonly StoredRule[],
  udn: string,
  position: Position,
  sunTimes: SunTimes,
): Week {
  return weekOf(udn, day => {
    const today = switchingsOn(day, rules, udn);
    const offsets = offsetsOf(today).map(([first = 0]) => first);
    const entries = entryList(
      today.map(({ time, action }) => [notZero(timeOn(day, time, sunTimes)), action]),
    );
    return `${entries}${positionPart(position)}$${offsets.join()}`;
  });
}
