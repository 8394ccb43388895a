/** Makes day strings of the rules file, as the shell does, and as newer firmware does by itself. */
import { ledCapabilities } from '../../www/js/common/constants/bridge_devices.ts';
import { codeType, dayId, ruleAction, ruleKinds, timeTag } from '../../www/js/common/constants/rules.ts';
import type { Week } from './calendar.ts';
import type { Row, Rule, RulesFile } from './file.ts';
import { keyOf } from './ids.ts';
import { dayNames, MIDNIGHT, readTime, weekdaysOf } from './times.ts';

type Entry = [time: number, value: string | number, offset: number];

/** Seconds that motion must last, by the sensitivity. */
const motionDelays: Record<number, number> = { 25: 30, 50: 10, 75: 2 };

const endOf = (row: Row): number => row.StartTime + row.RuleDuration;
const fadeOf = (value: string): number => Math.trunc(Number(value.split(':')[1] ?? 0) / 10);

function switchEntries(row: Row): Entry[] {
  const start: Entry = [row.StartTime, row.StartAction, row.OnModeOffset];
  const entries = row.RuleDuration > 0 ? [start, [endOf(row), row.EndAction, row.OffModeOffset]] : [start];
  return (entries as Entry[]).filter(([, action]) => action === ruleAction.ON || action === ruleAction.OFF);
}

/** A bulb has two rows, and that for dimming says all. Its entries are those that the app would write. */
function bulbEntries(row: Row): Entry[] {
  const { StartTime: time, OnModeOffset: offset, ZBCapabilityStart: start, ZBCapabilityEnd: end } = row;
  if (!start.startsWith(ledCapabilities.DIMMING)) return [];
  const [on, off] = [`${ledCapabilities.ONOFF}=1`, `${ledCapabilities.ONOFF}=0`];
  const fade = fadeOf(start);
  const bySun = Boolean(readTime(time).sun);
  if (row.StartAction === ruleAction.OFF)
    return [
      [bySun ? time - fade : time, off, offset],
      [time, start, offset + fade],
    ];

  const rising: Entry = [time, start, offset - fade];
  if (!end) return [[bySun ? time + fade : time, on, offset - fade], rising];
  // The row's start is early by the fade, but not its end. What is written for the sun only stands in for it.
  const endsBySun = Boolean(readTime(endOf(row)).sun);
  const until = endOf(row) + (endsBySun ? 0 : fade);
  return [
    [time, on, offset - fade],
    rising,
    [until, end, row.OffModeOffset],
    [bySun || endsBySun ? until : until + fadeOf(end), off, row.OffModeOffset + fadeOf(end)],
  ];
}

const awayEntries = (row: Row): Entry[] => [
  [row.StartTime + timeTag.AWAY, row.StartAction, row.OnModeOffset],
  [endOf(row) + timeTag.AWAY, row.EndAction, row.OffModeOffset],
];

function watchEntries(trigger: Row, targets: Row[], senses: number): Entry[] {
  const listed = targets.map(row =>
    [row.DeviceID, row.StartAction, row.SensorDuration, row.EndAction].join(),
  );
  const bracket = [listed.length, motionDelays[trigger.Value] ?? 0, trigger.Value, ...listed].join(';');
  return [
    [trigger.StartTime, `${senses},[${bracket}]`, trigger.OnModeOffset],
    [endOf(trigger), 0, trigger.OffModeOffset],
  ];
}

/** Auto-off, thermostat and notification rules have no entries: devices take them from their file. */
function entriesOf({ kind, rows }: Rule, key: string, weekday: number): Entry[] {
  const isOwn = (row: Row) => keyOf(row.DeviceID) === key;
  const today = rows.filter(row => weekdaysOf(row.DayID).includes(weekday));
  switch (kind) {
    case ruleKinds.SIMPLE_SWITCH:
    case ruleKinds.TIME_INTERVAL:
    case ruleKinds.AWAY_MODE:
      return today.filter(isOwn).flatMap(row => {
        if (row.ZBCapabilityStart) return bulbEntries(row);
        return kind === ruleKinds.AWAY_MODE ? awayEntries(row) : switchEntries(row);
      });
    case ruleKinds.MOTION_CONTROLLED:
    case ruleKinds.VANTOR_MOTION_CONTROLLED: {
      const isTrigger = (row: Row) => row.DayID === dayId.CONDITION || row.Type === codeType.E_SENSOR;
      const trigger = rows.find(row => isOwn(row) && isTrigger(row));
      const targets = today.filter(row => !isTrigger(row));
      if (!trigger || !targets.length) return [];
      return watchEntries(trigger, targets, kind === ruleKinds.MOTION_CONTROLLED ? 1 : trigger.StartAction);
    }
    default:
      return [];
  }
}

export function weekOf({ enabled, place }: RulesFile, id: string): Week {
  return dayNames.map((_, weekday) => {
    const entries = enabled.flatMap(rule => entriesOf(rule, keyOf(id), weekday));
    if (!entries.length) return '0';
    const offsets = entries.map(([time, , offset]) => (readTime(time).sun ? offset : 0));
    // Just two would be read as one for on and one for off.
    const isOfBulb = entries.some(([, value]) => `${value}`.includes('='));
    if (offsets.length === 2 && offsets[0] !== offsets[1] && !isOfBulb) offsets.push(0);
    const list = entries.map(([time, value]) => `|${time > 0 ? time : MIDNIGHT},${value}`).join('');
    return `${entries.length}${list}#${place?.latitude ?? 0},${place?.longitude ?? 0}$${offsets}`;
  });
}

/** All that share an Away rule with that device, itself included. */
export const awayWith = ({ enabled }: RulesFile, id: string): string[] => [
  ...new Set(
    enabled
      .filter(({ kind }) => kind === ruleKinds.AWAY_MODE)
      .map(({ rows }) => rows.map(row => row.DeviceID))
      .filter(ids => ids.map(keyOf).includes(keyOf(id)))
      .flat(),
  ),
];
