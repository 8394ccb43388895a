/** The rows of each kind of rule. What a record lacks comes out as NaN: see `toStored`. */

import { ledCapabilities } from '../../common/constants/bridge_devices.ts';
import {
  codeType,
  codeValue,
  DEVICE_DEFAULT_ALLOWED_VAL,
  dayId,
  ruleAction,
  ruleKinds,
} from '../../common/constants/rules.ts';
import { getVantorSensorUDN, getVantorSwithUDN, isVantorDevice } from '../../common/vantor.ts';
import { dayIdsOf } from './days.ts';
import { type DeviceEntry, isBulb, numberOf, type RuleRecord, sensorsOf, spanOf, spanOn } from './record.ts';
import { type DeviceRow, messageAsStored, type StoredRule } from './rows.ts';

export type Rows = Pick<StoredRule, 'rows' | 'pairs' | 'powerMessage' | 'sensorMessage'>;

const { ON, OFF, NONE } = ruleAction;

/** A row with the rule's window, that says nothing else yet. */
function conditionRow({ When }: RuleRecord, DeviceID: string, columns: Partial<DeviceRow>): DeviceRow {
  // Spread into the row as its start and duration. Without an `EndTime` their sum stands in, which
  // can lie beyond 86400. `columns` comes last, so a caller can replace any of this.
  const span = spanOf(When);
  return {
    DeviceID,
    GroupID: 0,
    DayID: dayId.CONDITION,
    ...span,
    StartAction: NONE,
    EndAction: NONE,
    SensorDuration: -1,
    Type: codeType.E_TARGET,
    Value: -1,
    Level: -1,
    ZBCapabilityStart: '',
    ZBCapabilityEnd: '',
    OnModeOffset: numberOf(When.OnModeOffset ?? 0),
    OffModeOffset: numberOf(When.OffModeOffset ?? 0),
    CountdownTime: -1,
    EndTime: numberOf(When.EndTime ?? span.StartTime + span.RuleDuration),
    ProductName: '',
    ...columns,
  };
}

/**
 * One row for each day id. The order of the spreads matters: the times of that day replace the
 * record's general ones, and the caller's columns replace both.
 */
const dayRows = (record: RuleRecord, DeviceID: string, columns: Partial<DeviceRow>): DeviceRow[] =>
  dayIdsOf(record.SelectedDayOrRange).map(DayID =>
    conditionRow(record, DeviceID, { DayID, ...spanOn(record, DayID), ...columns }),
  );

const actionsOf = ({ StartAction, EndAction }: DeviceEntry) => ({
  StartAction: numberOf(StartAction),
  EndAction: numberOf(EndAction),
});

function targetRowsOf(record: RuleRecord, key: string, entry: DeviceEntry, columns: Partial<DeviceRow> = {}) {
  // A bulb is addressed as its bridge and its own key, joined by a colon. Without a bridge there
  // is no such address, so it gets no rows.
  if (isBulb(entry) && !entry.bridgeUDN) return [];
  const own = isVantorDevice(key) ? getVantorSwithUDN(key) : key;
  return dayRows(record, isBulb(entry) ? `${entry.bridgeUDN}:${key}` : own, {
    ...actionsOf(entry),
    SensorDuration: numberOf(entry.SensorDuration),
    ...columns,
  });
}

const targetRows = (record: RuleRecord, columns?: Partial<DeviceRow>): DeviceRow[] =>
  Object.entries(record.Devices).flatMap(([key, entry]) => targetRowsOf(record, key, entry, columns));

/** A row that switches and one that dims. A bulb that goes on starts early by its fade; none goes off and then on. */
function bulbRows({ When, RuleType, SelectedSensorsValue }: RuleRecord, entry: DeviceEntry, row: DeviceRow) {
  // NaN equals nothing, so a bulb whose actions are missing matches none of the cases below and
  // ends up without rows.
  const does = (start: number, end: number) => row.StartAction === start && row.EndAction === end;
  // An away rule leaves the bulb as one row without capabilities, and its start isn't moved for a
  // fade.
  if (does(ON, OFF) && RuleType === ruleKinds.AWAY_MODE)
    return [{ ...row, ZBCapabilityStart: null, ZBCapabilityEnd: null }];

  const { ONOFF, DIMMING } = ledCapabilities;
  const [fadeIn, fadeOut] = [numberOf(entry.FadeIn ?? 0), numberOf(entry.FadeOut ?? 0)];
  // A missing brightness counts as 100, which gives `DEVICE_DEFAULT_ALLOWED_VAL` itself.
  const level = Math.round((numberOf(entry.Brightness ?? 100) * DEVICE_DEFAULT_ALLOWED_VAL) / 100);
  const on = [`${ONOFF}=${ON}`, `${DIMMING}=${level}:${fadeIn}`];
  const off = [`${ONOFF}=${OFF}`, `${DIMMING}=0:${fadeOut}`];
  // Start and end strings are matched by position, so both lists must have switching first and
  // dimming second. An empty `ends` leaves the end of both rows blank.
  const pair = (starts: string[], ends: string[], columns: Partial<DeviceRow>) =>
    starts.map((ZBCapabilityStart, at) => ({
      ...row,
      Value: numberOf(SelectedSensorsValue),
      ZBCapabilityStart,
      ZBCapabilityEnd: ends[at] ?? '',
      ...columns,
    }));

  // Fades are in tenths of a second, offsets in seconds: a fade-in of 300 gives -30, a fade-out of
  // 600 gives 60. Subtracting from 0 keeps a missing fade at 0, where a minus sign would make it
  // -0.
  const [early, late] = [0 - fadeIn / 10, fadeOut / 10];
  const StartTime = row.StartTime + early;
  // Stays undefined for a start on the clock, so that `??` below falls back to the fade. An offset
  // of 0 from the sun is kept.
  const sunOffset = When.StartSRSS && numberOf(When.StartSRSSoffset ?? row.OnModeOffset);
  // Comes before the check of the level, because going off needs no brightness. The start isn't
  // moved here.
  if (does(OFF, OFF)) return pair(off, [], { OnModeOffset: sunOffset ?? late });
  if (Number.isNaN(level)) return [];
  if (does(ON, ON)) return pair(on, [], { StartTime, OnModeOffset: sunOffset ?? early });
  if (!does(ON, OFF)) return [];
  // From 28800 with fades of 300 and 600, the start becomes 28770 and the offsets -30 and 60. An
  // end that follows the sun keeps the offset it has in the record. Duration and `EndTime` stay as
  // they were.
  return pair(on, off, {
    StartTime,
    OnModeOffset: When.StartSRSS ? row.OnModeOffset : early,
    OffModeOffset: When.EndSRSS ? row.OffModeOffset : late,
  });
}

/**
 * Only here do bulbs go through `bulbRows`, which makes two rows of each day's row when it
 * switches and dims. The other kinds use the target rows as they are.
 */
export const scheduleRows = (record: RuleRecord): Rows => ({
  rows: Object.entries(record.Devices).flatMap(([key, entry]) =>
    targetRowsOf(record, key, entry).flatMap(row => (isBulb(entry) ? bulbRows(record, entry, row) : row)),
  ),
});

export const autoOffRows = (record: RuleRecord): Rows => ({
  rows: targetRows(record, { CountdownTime: numberOf(record.CountdownTime) }),
});

const trigger = { Type: codeType.E_SENSOR, Level: 0 };

/**
 * Triggers are written once, under the condition's day id, while targets are repeated for each
 * day: two sensors and one device on two day ids make four rows.
 */
export function motionRows(record: RuleRecord): Rows {
  const Value = numberOf(record.SelectedSensorsValue);
  const triggers = sensorsOf(record).map(id => conditionRow(record, id, { ...trigger, Value }));
  return { rows: [...triggers, ...targetRows(record)] };
}

/**
 * Here the awaited state is in `StartAction`, and `Value` stays -1; a motion rule has it the other
 * way round.
 */
export function moduleRows(record: RuleRecord): Rows {
  const triggers = Object.entries(record.Sensors ?? {}).map(([udn, { state }]) =>
    conditionRow(record, getVantorSensorUDN(udn), { ...trigger, StartAction: numberOf(state) }),
  );
  return { rows: [...triggers, ...targetRows(record)] };
}

export function thermostatRows(record: RuleRecord): Rows {
  const conditions = Object.entries(record.nests ?? {}).map(([id, { awayState }]) =>
    conditionRow(record, id, {
      SensorDuration: 1,
      Type: codeType.E_THERMOSTAT,
      Value: 0,
      Level: 2,
      ZBCapabilityStart: awayState,
      ZBCapabilityEnd: null,
      CountdownTime: null,
    }),
  );
  // Targets repeat the away state of the last thermostat, so with several of them the order of
  // `nests` decides. Without any it is the empty text.
  const ZBCapabilityStart = conditions.at(-1)?.ZBCapabilityStart ?? '';
  return { rows: [...conditions, ...targetRows(record, { ZBCapabilityStart, CountdownTime: 0 })] };
}

/**
 * Hands over the keys as they are: a caller that needs another form of the id has to convert it.
 */
const eachDevice = (record: RuleRecord, rowsOf: (udn: string, entry: DeviceEntry) => DeviceRow[]) =>
  Object.entries(record.Devices).flatMap(([udn, entry]) => rowsOf(udn, entry));

/**
 * Each device is its own sensor. The groups tell its two roles apart: in `notifyPowerRows`, group
 * 1 has the condition and group 0 the day rows.
 */
const pairsOf = ({ Devices }: RuleRecord) =>
  Object.keys(Devices).map(id => ({ SensorID: id, SensorGroupID: 1, DeviceID: id, DeviceGroupID: 0 }));

/**
 * A notification rule keeps the id of its message in `SensorDuration`; it isn't a length of time
 * here.
 */
const sensorMessageOf = ({ SensorDuration, NotifyMessage = '', NotificationDuration }: RuleRecord) => ({
  NotifyRuleID: numberOf(SensorDuration),
  NotificationMessage: messageAsStored(NotifyMessage),
  NotificationDuration: String(Math.trunc(numberOf(NotificationDuration))),
});

export const notifyPowerRows = (record: RuleRecord): Rows => ({
  rows: eachDevice(record, (udn, entry) => {
    // A level equal to ON or OFF is a state to be matched exactly. Any other number, such as 1800,
    // is a duration that has to be exceeded.
    const Level = numberOf(entry.Level);
    const isState = Level === ON || Level === OFF;
    return [
      ...dayRows(record, udn, { ...actionsOf(entry), SensorDuration: numberOf(record.SensorDuration) }),
      conditionRow(record, udn, {
        GroupID: 1,
        StartTime: -1,
        RuleDuration: -1,
        Type: isState ? codeType.E_STATE : codeType.E_ON_DURATION,
        Value: isState ? codeValue.E_EQUAL : codeValue.E_LARGER,
        Level,
      }),
    ];
  }),
  pairs: pairsOf(record),
  powerMessage: {
    NotifyRuleID: String(record.SensorDuration),
    Message: messageAsStored(record.NotifyMessage ?? ''),
    Frequency: Math.trunc(numberOf(record.Frequency)),
  },
});

export const notifySensorRows = (record: RuleRecord): Rows => ({
  rows: eachDevice(record, (udn, entry) =>
    dayRows(record, udn, {
      ...actionsOf(entry),
      Type: codeType.E_SENSOR,
      Level: numberOf(entry.Level),
      ProductName: entry.ProductName ?? '',
    }),
  ),
  pairs: pairsOf(record),
  sensorMessage: sensorMessageOf(record),
});

/** Rules of doors and key fobs are stored without a message. */
export const notifyEventRows = (record: RuleRecord): Rows =>
  notifySensorRows({ ...record, NotifyMessage: '', NotificationDuration: -1 });

/**
 * The level goes into both columns and the end action stays NONE. Unlike the other notifications,
 * these come without pairs.
 */
export const notifyModuleRows = (record: RuleRecord): Rows => ({
  rows: eachDevice(record, (udn, { Level }) =>
    dayRows(record, getVantorSensorUDN(udn), { StartAction: numberOf(Level), Value: numberOf(Level) }),
  ),
  sensorMessage: sensorMessageOf(record),
});
