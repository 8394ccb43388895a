/**
 * A bulb's day, as its bridge runs it: "2|64740,10006=1|64740,10008=191:300#latitude,longitude$0,0".
 *
 * A time that follows the sun stays as it is stored, and the position and one offset for each entry go with it. A
 * row's start is early by its fade already, and its length counts from the start that the person chose.
 */
import { ledCapabilities } from '../../common/constants/bridge_devices.ts';
import { ruleAction, ruleKinds, timeTag } from '../../common/constants/rules.ts';
import { scheduleDays } from './days.ts';
import { isBehindBridge, partOf } from './device_ids.ts';
import {
  type DeviceRow,
  endOf,
  followsSun,
  type Position,
  type RunningRow,
  runningRows,
  type StoredRule,
} from './rows.ts';
import { isSchedule } from './rule_types.ts';
import { sunOf } from './times.ts';
import { entryList, positionPart, type Week, weekOf } from './week.ts';

/** Where the home is: "unknown" when the phone has no idea, nothing when it couldn't be asked. */
export type Whereabouts = Position | 'unknown' | undefined;

type Step = [time: number, value: string | number, offset: number];

const { ON, OFF } = ruleAction;
const { trunc } = Math;

/** The fade of "10008=191:300" is given in tenths of a second. */
const fadeSeconds = (dimming: string): number => (Number(dimming.split(':')[1]) || 0) / 10;

const isDimming = (row: DeviceRow): boolean =>
  `${row.ZBCapabilityStart}${row.ZBCapabilityEnd}`.includes(`${ledCapabilities.DIMMING}=`);

/** A bulb is switched by two rows, which differ in their capability only. */
function pairSteps(power: DeviceRow, dimming: DeviceRow): Step[] {
  const start = power.StartTime;
  const bySun = Boolean(sunOf(start));
  const [onOffset, offOffset] = [power.OnModeOffset ?? 0, power.OffModeOffset ?? 0];
  const step = (time: number, value: string, offset: number): Step => [time, value, bySun ? offset : 0];
  const does = (first: number, last: number) => power.StartAction === first && power.EndAction === last;

  const [on, up] = [power.ZBCapabilityStart ?? '', dimming.ZBCapabilityStart ?? ''];
  const [off, down] = [power.ZBCapabilityEnd || on, dimming.ZBCapabilityEnd || up];
  const [fadeIn, fadeOut] = [trunc(fadeSeconds(up)), fadeSeconds(down)];
  const early = bySun ? start : trunc(start);
  const earlyOffset = trunc(onOffset) - fadeIn;

  // By the sun, the times of a single action's two steps are a fade apart, on purpose.
  if (does(ON, ON))
    return [step(bySun ? trunc(start) + fadeIn : start, on, earlyOffset), step(early, up, earlyOffset)];
  if (does(OFF, OFF))
    return [
      step(bySun ? trunc(start) - trunc(fadeOut) : start, off, onOffset),
      step(start, down, trunc(onOffset) + trunc(fadeOut)),
    ];
  if (!does(ON, OFF)) return [];
  const chosen = endOf({ ...power, StartTime: start + fadeSeconds(up) });
  // What is written for the sun only stands in for it.
  const end = sunOf(chosen) ? endOf(power) : chosen;
  const ends: Step[] =
    bySun || sunOf(chosen)
      ? [
          [end, down, offOffset],
          [end, off, trunc(offOffset) + trunc(fadeOut)],
        ]
      : [
          [end, down, 0],
          [end + fadeOut, off, 0],
        ];
  return [step(early, on, earlyOffset), step(early, up, earlyOffset), ...ends];
}

/** In Away mode too, "an hour before sunset" would be sunset itself without its offset. */
function startAndEnd(row: DeviceRow, tag = 0, startValue: string | number = row.StartAction): Step[] {
  const step = (time: number, value: string | number, offset: number | null): Step => [
    time + tag,
    value,
    (sunOf(time) && offset) ?? 0,
  ];
  return [
    step(trunc(row.StartTime), startValue, row.OnModeOffset),
    step(endOf(row), row.EndAction, row.OffModeOffset),
  ];
}

function steps({ rule, row }: RunningRow): Step[] {
  const isBulb = isBehindBridge(row.DeviceID);
  // The bracket begins with 5;0;0 on purpose, whatever the rule's sensitivity.
  if (rule.Type === ruleKinds.MOTION_CONTROLLED)
    return startAndEnd(row, 0, `${row.StartAction},[5;0;0;${row.DeviceID},0,${row.SensorDuration},0]`);
  if (rule.Type === ruleKinds.AWAY_MODE) return isBulb ? startAndEnd(row, timeTag.AWAY) : [];
  if (!isSchedule(rule.Type)) return [];
  if (!isBulb) return startAndEnd(row);
  const dimming = rule.rows.find(
    other => other.DeviceID === row.DeviceID && other.DayID === row.DayID && isDimming(other),
  );
  return dimming && !isDimming(row) ? pairSteps(row, dimming) : [];
}

function locationPart(rows: RunningRow[], offsets: number[], where: Whereabouts): string {
  const last = rows.at(-1);
  if (!last || !where || !isBehindBridge(last.row.DeviceID)) return '';
  // Beside rules of other kinds it is left out, unless a schedule would lose the sun with it.
  const schedules = rows.filter(({ rule }) => isSchedule(rule.Type));
  if (schedules.length < rows.length && !schedules.some(({ row }) => followsSun(row))) return '';
  const position = where === 'unknown' ? { latitude: '0', longitude: '0' } : where;
  // On purpose, a 0 is no position when the day's last rule is one for Away mode.
  if (last.rule.Type === ruleKinds.AWAY_MODE) {
    if (where === 'unknown') return '';
    if (!Number(position.latitude) || !Number(position.longitude)) return `$${offsets.join()}`;
  }
  return `${positionPart(position)}$${offsets.join()}`;
}

/** The string of one schedule day for a bulb or group, which is named as its rows name it. */
export function generateLedRulesSchdStr(
  rules: readonly StoredRule[],
  deviceId: string,
  day: number,
  where: Whereabouts,
): string {
  const today = runningRows(rules, deviceId).filter(({ row }) =>
    scheduleDays(Math.max(0, row.DayID)).includes(day),
  );
  const rows = [...new Map(today.map(each => [JSON.stringify([each.rule.RuleID, each.row]), each])).values()];
  const all = rows.flatMap(steps);
  if (!all.length) return '0';
  // No time is written below 0. The last digit still has to say what the time stands for.
  const entries = entryList(all.map(([time, value]) => [time < 0 ? ((time % 10) + 10) % 10 : time, value]));
  const offsets = all.map(([, , offset]) => offset);
  return entries + locationPart(rows, offsets, where);
}

export const bulbWeek = (rules: readonly StoredRule[], deviceId: string, where: Whereabouts): Week =>
  weekOf(partOf(deviceId), day => generateLedRulesSchdStr(rules, deviceId, day, where));
