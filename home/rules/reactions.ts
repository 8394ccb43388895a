/** The rules that wait for something to happen, rather than for a time. */
import { tamaruModelCodes } from '../../www/js/common/constants/bridge_devices.ts';
import { codeType, dayId, moduleNotifyLevel, ruleKinds } from '../../www/js/common/constants/rules.ts';
import type { Device, Values } from '../devices/device.ts';
import type { Row, Rule } from './file.ts';
import { keyOf, named, sensorKeyOf } from './ids.ts';
import type { Keeper } from './keeper.ts';
import type { Rules } from './rules.ts';
import { isOn, obey, orderOf, senses, type Target } from './switching.ts';
import { daysAround, isWithin, readTime, type Span, weekdayOf, weekdaysOf } from './times.ts';

export const spanOf = (row: Row): Span => ({
  from: readTime(row.StartTime, row.OnModeOffset),
  to: readTime(row.StartTime + row.RuleDuration, row.OffModeOffset),
});

/** The rules in a device's own copy that hold now, each with the row that says so. */
function inForce({ copy, device }: Keeper, key: string): { rule: Rule; row: Row }[] {
  const now = device.clock.now();
  const holds = (row: Row) =>
    keyOf(row.DeviceID) === key &&
    daysAround(now).some(
      day =>
        weekdaysOf(row.DayID).includes(weekdayOf(day)) && isWithin(now, spanOf(row), day, copy?.file.place),
    );
  return (copy?.file.enabled ?? []).flatMap(rule => {
    const row = rule.rows.find(holds);
    return row ? [{ rule, row }] : [];
  });
}

/** The targets that a sensor or thermostat has switched, and owes their end. */
class Owed {
  targets: Target[] = [];
}

/** Its state has changed: the time begins to run for what it switched before, and these are switched now. */
function setOff({ devices }: Rules, trigger: Device, targets: Target[]): void {
  const order = (id: string, action: number) => {
    for (const device of named(devices, id)) obey(device, orderOf(action));
  };
  const owed = trigger.part(Owed);
  for (const { id, seconds, end } of owed.targets.splice(0))
    trigger.after(`end ${id}`, Math.max(0, seconds), () => trigger.hasPower && order(id, end));
  owed.targets = targets.filter(({ start, end }) => end !== start);
  for (const { id, start } of targets) {
    trigger.cancel(`end ${id}`);
    order(id, start);
  }
}

function watch(rules: Rules, sensor: Device): void {
  const calendar = rules.keeperOf(sensor).calendars.get(sensorKeyOf(sensor));
  const targets = (calendar?.watchesAt(sensor.clock.now()) ?? [])
    .filter(watch => watch.senses === senses(sensor.values))
    .flatMap(watch => watch.targets);
  setOff(rules, sensor, targets);
}

const isAway = ({ awayState }: Values): boolean => awayState !== 'home';

/** Each device looks into its own copy for what to do when the thermostat says home or away. */
function followThermostat(rules: Rules, thermostat: Device): void {
  const isMet = (row: Row) =>
    row.Type === codeType.E_THERMOSTAT &&
    row.DeviceID === thermostat.udn &&
    isAway({ awayState: row.ZBCapabilityStart }) === isAway(thermostat.values);
  const targets = rules.devices.all
    .flatMap(device => inForce(rules.keeperOf(device), device.udn))
    .filter(({ rule }) => rule.kind === ruleKinds.EVENT_CONTROLLED && rule.rows.some(isMet))
    .map(({ row }) => ({ id: row.DeviceID, start: row.StartAction, seconds: 0, end: row.EndAction }));
  setOff(rules, thermostat, targets);
}

function autoOff(keeper: Keeper, device: Device): void {
  const { values, clock } = device;
  if (!isOn(values)) {
    device.cancel('auto-off');
    if (Number(values.ruleAutoOffTime)) device.act({ ruleAutoOffTime: '0' });
    return;
  }
  const found = inForce(keeper, device.udn).find(({ rule }) => rule.kind === ruleKinds.COUNTDOWN_TIMER);
  const seconds = found?.row.CountdownTime ?? 0;
  if (seconds <= 0) return;
  device.after('auto-off', seconds, () => obey(device, { isOn: false }));
  if ('ruleAutoOffTime' in values)
    device.act({ ruleAutoOffTime: String(Math.ceil(clock.now() / 1000 + seconds)) });
}

/** For rules that have no text of their own: what is said when the sensor stops, and when it senses. */
const events: Record<string, [string, string]> = {
  [tamaruModelCodes.KEYFOB]: ['Has left.', 'Has come home.'],
  [tamaruModelCodes.DOORWINDOWS]: ['Was closed.', 'Was opened.'],
};

export type Cause = 'senses' | 'rests' | 'changes' | { onFor: number };

/** What a notification rule tells of. */
export function causeOf({ kind, rows }: Rule, row: Row): Cause {
  const { Type, Level } =
    rows.find(one => one.DayID === dayId.CONDITION && one.DeviceID === row.DeviceID) ?? row;
  if (Type === codeType.E_ON_DURATION) return { onFor: Level };
  if (kind === ruleKinds.NOTIFY_VANTOR_MOTION_RULE_TYPE)
    return row.Value === moduleNotifyLevel.TRIGGERED ? 'senses' : 'rests';
  return (['rests', 'senses'] as const)[Level] ?? 'changes';
}

function notify(keeper: Keeper, device: Device): void {
  const key = sensorKeyOf(device);
  // A contact is on while it is closed, and what it has to tell of is being opened.
  const isSensing = senses(device.values) !== (device.kind.modelCode === tamaruModelCodes.DOORWINDOWS);
  const otherwise = events[device.kind.modelCode]?.[Number(isSensing)] ?? 'Something happened.';
  const send = (isDue: (cause: Cause) => boolean) => {
    for (const { rule, row } of inForce(keeper, key))
      if (rule.message && isDue(causeOf(rule, row))) keeper.notify(device, rule.message.id, otherwise);
  };
  send(cause => cause === 'changes' || cause === (isSensing ? 'senses' : 'rests'));

  const durations = (keeper.copy?.file.enabled ?? [])
    .flatMap(({ rows }) => rows)
    .filter(row => row.Type === codeType.E_ON_DURATION && row.DeviceID === key);
  for (const { Level: seconds } of durations) {
    const isDue = (cause: Cause) => typeof cause === 'object' && cause.onFor === seconds && device.hasPower;
    if (isSensing) device.after(`on for ${seconds}`, seconds, () => send(isDue));
    else device.cancel(`on for ${seconds}`);
  }
}

export function react(rules: Rules, device: Device, before: Values): void {
  const keeper = rules.keeperOf(device);
  if (!device.hasPower || !keeper.device.hasPower) return;
  const hasChanged = (read: (values: Values) => boolean) => read(before) !== read(device.values);
  if (hasChanged(isAway)) followThermostat(rules, device);
  if (hasChanged(senses)) {
    watch(rules, device);
    notify(keeper, device);
  }
  if (hasChanged(isOn)) autoOff(keeper, device);
}
