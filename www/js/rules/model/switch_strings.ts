/** A switch's day: "2|28800,1|72000,0#latitude,longitude$offset,offset". */
import { ruleAction, ruleKinds, timeTag } from '../../common/constants/rules.ts';
import { scheduleDays } from './days.ts';
import { isSchedule } from './kinds.ts';
import { endOf, type Position, type RunningRow, runningRows, type StoredRule } from './rows.ts';
import { sunOf } from './times.ts';
import { entryList, notZero, positionPart, type SunTimes, timeOn, type Week, weekOf } from './week.ts';

/**
 * Each row gives up to two switchings, its start and its end, and each carries its own offset. One
 * whose action is NOTHING is dropped, so a row that only switches on yields a single entry.
 */
function switchings({ rule, row }: RunningRow) {
  const tag = rule.Type === ruleKinds.AWAY_MODE ? timeTag.AWAY : 0;
  return [
    { time: row.StartTime, action: row.StartAction, offset: row.OnModeOffset, tag },
    { time: endOf(row), action: row.EndAction, offset: row.OffModeOffset, tag },
  ].filter(({ action }) => action !== ruleAction.NOTHING);
}

export function switchWeek(
  rules: readonly StoredRule[],
  udn: string,
  position: Position,
  sunTimes: SunTimes,
): Week {
  const rows = runningRows(rules, udn).filter(({ rule }) => isSchedule(rule.Type));
  return weekOf(udn, day => {
    // A row counts on every day that its `DayID` covers, so one row can appear in several days'
    // strings.
    const today = rows.filter(({ row }) => scheduleDays(row.DayID).includes(day)).flatMap(switchings);
    // A day has room for two offsets from the sun: one for switching on, and one for switching off.
    const offsets = [ruleAction.ON, ruleAction.OFF].map(
      wanted => today.find(({ time, action }) => action === wanted && sunOf(time))?.offset ?? 0,
    );
    // The tag is added after a sun time has become a time of this day. It is 0 except for away
    // rules.
    const entries = entryList(
      today.map(({ time, action, tag }) => [notZero(timeOn(day, time, sunTimes) + tag), action]),
    );
    // Switching on by the sun with offset 900 and off by the clock ends the string in "$900,0".
    return `${entries}${positionPart(position)}$${offsets.join()}`;
  });
}
