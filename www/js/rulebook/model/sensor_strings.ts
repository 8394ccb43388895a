/**
 * A motion sensor's day: windows in which motion switches the devices in the brackets,
 * "2|28800,1,[1;10;50;udn,1,300,0]|72000,0".
 */
import { codeType, ruleAction, ruleKinds, timestamp } from '../../common/constants/rules.ts';
import { nextDay, scheduleDays, WEEK } from './days.ts';
import { type DeviceRow, endOf, type Position, runningRows, type StoredRule } from './rows.ts';
import { sunOf } from './times.ts';
import {
  type Entry,
  entryList,
  notZero,
  positionPart,
  type SunTimes,
  sunTags,
  timeOn,
  type Week,
  weekOf,
} from './week.ts';

type Target = Record<'StartAction' | 'SensorDuration' | 'EndAction', number | string>;

/** What is written before each sensitivity. */
const SensorDelay: Record<string, number> = { 25: 30, 50: 10, 75: 2 };

function opening(sensitivity: number | string, targets: [id: string, Target][]): string {
  const devices = targets.map(([id, does]) =>
    [id, does.StartAction, does.SensorDuration, does.EndAction].join(),
  );
  return `1,[${[targets.length, SensorDelay[sensitivity] ?? 0, sensitivity, ...devices].join(';')}]`;
}

const targetsOn = (day: number, rows: DeviceRow[]): [string, Target][] => {
  const today = rows.filter(row => row.Type === codeType.E_TARGET && scheduleDays(row.DayID).includes(day));
  // A bulb has two rows a day.
  return [...new Map(today.map(row => [row.DeviceID, row]))];
};

/**
 * One window for each of its motion rules, on the days on which that rule has something to switch. On purpose, its
 * times stay as they are stored, and without a rule the days are empty.
 */
export function sensorWeek(rules: readonly StoredRule[], udn: string): Week {
  const triggers = runningRows(rules, udn).filter(({ rule }) => rule.Type === ruleKinds.MOTION_CONTROLLED);
  if (!triggers.length) return weekOf(udn, () => '');
  return weekOf(udn, day => {
    const today = triggers.filter(({ row }) => row.DayID < 0 || scheduleDays(row.DayID).includes(day));
    return entryList(
      today.flatMap(({ rule, row }): Entry[] => {
        const targets = targetsOn(day, rule.rows);
        if (!targets.length) return [];
        return [
          [row.StartTime, opening(row.Value, targets)],
          [endOf(row), ruleAction.OFF],
        ];
      }),
    );
  });
}

/** A motion rule that isn't stored. */
export interface MotionRule {
  When: { StartTime: number | string; RuleDuration: number | string };
  Devices: Record<string, Target>;
  SelectedSensorsValue: number | string;
}

const LAST_MINUTE = timestamp.MAX_HOUR - 60;

/** The week of that one rule, with the sun's times put in. On purpose, only plugs are named. */
export function sensorWeekBySun(
  udn: string,
  rule: MotionRule,
  position: Position,
  sunTimes: SunTimes,
  dayIds: readonly number[],
): Week {
  const start = Math.trunc(Number(rule.When.StartTime));
  const end = start + Math.trunc(Number(rule.When.RuleDuration));
  const [startSun, endSun] = [sunOf(start), sunOf(end)];
  const plugs = Object.entries(rule.Devices).filter(([id]) => id.includes('Socket'));
  const closes = plugs.some(([, { EndAction }]) => Number(EndAction) !== ruleAction.NOTHING);

  const days = new Map(WEEK.map(day => [day, [] as Entry[]]));
  const open = (day: number, from: number, until: number) => {
    days.get(day)!.push([notZero(from), opening(rule.SelectedSensorsValue, plugs)]);
    if (closes) days.get(day)!.push([notZero(until), ruleAction.OFF]);
  };
  for (const covered of dayIds.map(scheduleDays))
    for (const day of covered) {
      const [from, until] = [timeOn(day, start, sunTimes), timeOn(day, end, sunTimes)];
      const sun = sunTimes.get(day);
      // Far north the sun may set after midnight.
      if (covered.length === 1 && startSun && endSun && sun && sun.sunset < sun.sunrise) {
        open(day, from, LAST_MINUTE + sunTags[endSun]);
        open(nextDay(day), sunTags[startSun], until % timestamp.MAX_HOUR);
      } else open(day, from, until);
    }
  return weekOf(udn, day => entryList(days.get(day)!) + positionPart(position));
}
