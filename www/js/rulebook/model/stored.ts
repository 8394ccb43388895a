/** A rule under edit becomes a stored one, and back. */
import { ledCapabilities } from '../../common/constants/bridge_devices.ts';
import {
  codeType,
  DELIMITER_COMMA,
  DEVICE_DEFAULT_ALLOWED_VAL,
  dayId,
  ruleAction,
  ruleKinds,
  ruleState,
  timestamp,
} from '../../common/constants/rules.ts';
import { getOriginalVantorUDN, isVantorDevice } from '../../common/vantor.ts';
import { returnDay } from './days.ts';
import { hostOf, isBehindBridge, partOf } from './device_ids.ts';
import { kindOf, kinds, sensorProducts } from './kind_table.ts';
import { type DeviceEntry, type Kind, type RuleRecord, sunDays, type When } from './record.ts';
import { type DeviceRow, notificationOf, type StoredRule, shownName, storedName } from './rows.ts';
import { isNotification, isSchedule } from './rule_types.ts';
import { sunOf } from './times.ts';
import { sunWords } from './window.ts';

/** Of the values that a row can't do without, none may be missing. */
const isSound = (row?: object): boolean =>
  !Object.values(row ?? {}).some(value => Number.isNaN(value) || value === 'NaN');

const isDayRow = ({ DayID }: DeviceRow): boolean => DayID !== dayId.CONDITION;

/** Nothing when the record lacks something, or one of its devices would get no row. */
export function toStored(record: RuleRecord, RuleID: string): StoredRule | undefined {
  const ProductName = sensorProducts[record.kind];
  const { rows: all, ...others } = kinds[record.kind].rows(record);
  const rows = ProductName ? all.map(row => ({ ...row, ProductName })) : all;
  const devices = new Set(rows.filter(isDayRow).map(({ DeviceID }) => DeviceID));
  const isComplete =
    devices.size === Object.keys(record.Devices).length &&
    [...rows, others.powerMessage, others.sensorMessage].every(isSound);
  if (!isComplete) return undefined;
  const Type = ProductName ? ruleKinds.NOTIFY_ME : record.RuleType;
  return { RuleID, Name: storedName(record.RuleName ?? ''), Type, State: `${record.State}`, rows, ...others };
}

/** What a record calls the device of a row. A sensor behind a bridge keeps its whole id. */
export function keyOf({ DeviceID, Type }: Pick<DeviceRow, 'DeviceID' | 'Type'>): string {
  if (isVantorDevice(DeviceID)) return getOriginalVantorUDN(DeviceID);
  return Type === codeType.E_TARGET && isBehindBridge(DeviceID) ? partOf(DeviceID) : DeviceID;
}

/** The level and the fade of "10008=191:300". */
const dimming = (value: string | null): number[] | undefined =>
  value?.startsWith(`${ledCapabilities.DIMMING}=`) ? value.split(/[=:]/).slice(1).map(Number) : undefined;

/** What other apps have stored without a start holds all day. */
const withTimes = (row: DeviceRow): DeviceRow =>
  row.StartTime === null ? { ...row, StartTime: 0, RuleDuration: timestamp.MAX_HOUR, EndTime: null } : row;

/** One row for each device and day id, with the times that the person chose: a bulb's start is early by its fade. */
export function plainRows({ rows }: StoredRule): DeviceRow[] {
  const found = new Map<string, DeviceRow>();
  for (const row of rows.filter(isDayRow).map(withTimes)) {
    const place = `${row.DayID} ${row.DeviceID}`;
    const dims = dimming(row.ZBCapabilityStart);
    const early = row.StartAction === ruleAction.ON ? (dims?.[1] ?? 0) / 10 : 0;
    if (!found.has(place) || dims)
      found.set(place, early ? { ...row, StartTime: row.StartTime + early } : row);
  }
  return [...found.values()];
}

export const conditionsOf = ({ rows }: StoredRule): DeviceRow[] => rows.filter(row => !isDayRow(row));

/** The event that a notification's row tells of. Each kind keeps it elsewhere. */
export function levelOf(rule: StoredRule, row: DeviceRow): number {
  if (isVantorDevice(row.DeviceID)) return row.StartAction;
  return (conditionsOf(rule).find(({ DeviceID }) => DeviceID === row.DeviceID) ?? row).Level;
}

function bulbEntry({ DeviceID, StartAction, ZBCapabilityStart, ZBCapabilityEnd }: DeviceRow): DeviceEntry {
  const [start, end] = [dimming(ZBCapabilityStart), dimming(ZBCapabilityEnd)];
  const [up, down] = StartAction === ruleAction.ON ? [start, end] : [end, start];
  const [level = DEVICE_DEFAULT_ALLOWED_VAL, FadeIn = 0] = up ?? [];
  return {
    SelectedLedValue: 1,
    bridgeUDN: hostOf(DeviceID),
    Brightness: `${Math.round((level * 100) / DEVICE_DEFAULT_ALLOWED_VAL)}%`,
    FadeIn,
    FadeOut: down?.[1] ?? 0,
  };
}

function entryOf(rule: StoredRule, kind: Kind, row: DeviceRow): DeviceEntry {
  const { StartAction, EndAction, SensorDuration, ProductName } = row;
  if (!isNotification(rule.Type))
    return {
      StartAction,
      EndAction,
      SensorDuration: SensorDuration ?? -1,
      ...(isBehindBridge(row.DeviceID) && bulbEntry(row)),
    };
  const actions = kind === 'notifyModule' ? {} : { StartAction: `${StartAction}`, EndAction: `${EndAction}` };
  return { ...kinds[kind].entry, ...actions, Level: `${levelOf(rule, row)}`, ProductName: ProductName ?? '' };
}

/** The offsets of a row count only beside the sun: a bulb's hold its fades otherwise. */
function whenOf({ StartTime, RuleDuration, EndTime, OnModeOffset, OffModeOffset }: DeviceRow): When {
  const end = StartTime + RuleDuration;
  const [startSun, endSun] = [sunOf(StartTime), RuleDuration > 0 ? sunOf(end) : undefined];
  const [startOffset, endOffset] = [(startSun && OnModeOffset) ?? 0, (endSun && OffModeOffset) ?? 0];
  return {
    StartTime,
    RuleDuration,
    EndTime: EndTime ?? (end % timestamp.MAX_HOUR || timestamp.MIDNIGHT_END_TIME),
    OnModeOffset: startOffset,
    OffModeOffset: endOffset,
    ...(startSun && { StartSRSS: sunWords[startSun], StartSRSSoffset: startOffset }),
    ...(endSun && { EndSRSS: sunWords[endSun] }),
  };
}

function timesOf(rows: DeviceRow[]): Pick<RuleRecord, 'When' | 'SelectedDayOrRange' | 'SRSSSelectedDays'> {
  const When = whenOf(rows[0]!);
  const days = rows.filter((row, at) => rows.findIndex(({ DayID }) => DayID === row.DayID) === at);
  const SRSSSelectedDays = sunDays(
    When,
    days.map(row => [row.DayID, row]),
  );
  const names = days.map(({ DayID }) => (DayID === dayId.WEEKDAYS ? 'Weekdays' : returnDay(DayID)));
  return {
    When,
    SelectedDayOrRange: names.join('-'),
    ...(SRSSSelectedDays && { SRSSSelectedDays }),
  };
}

function ownFields(rule: StoredRule, kind: Kind): Partial<RuleRecord> {
  const conditions = conditionsOf(rule);
  const byCondition = <Entry>(read: (row: DeviceRow) => Entry) =>
    Object.fromEntries(conditions.map(row => [keyOf(row), read(row)]));

  if (isSchedule(rule.Type))
    return { SelectedSensorsValue: rule.rows.find(row => row.ZBCapabilityStart)?.Value ?? -1 };
  if (kind === 'autoOff') return { CountdownTime: rule.rows[0]?.CountdownTime ?? undefined };
  if (kind === 'module') return { Sensors: byCondition(row => ({ state: row.StartAction })) };
  if (kind === 'thermostat')
    return { nests: byCondition(row => ({ awayState: row.ZBCapabilityStart ?? '' })) };
  if (kind === 'motion')
    return {
      SelectedSensors: conditions.map(({ DeviceID }) => DeviceID).join(DELIMITER_COMMA),
      SelectedSensorsValue: conditions[0]?.Value,
    };
  const notification = notificationOf(rule);
  if (!notification) return {};
  const seconds = Number(notification.seconds);
  return {
    SensorDuration: Number(notification.NotifyRuleID),
    NotifyMessage: notification.message,
    ...(seconds > 0 && (kind === 'notifyPower' ? { Frequency: seconds } : { NotificationDuration: seconds })),
  };
}

/** Without the devices' names, which the file doesn't hold. Nothing for a rule that has no editor. */
export function toRecord(rule: StoredRule): RuleRecord | undefined {
  const kind = kindOf(rule);
  const rows = plainRows(rule);
  if (!kind || !rows.length) return undefined;
  return {
    ...structuredClone(kinds[kind].fresh),
    kind,
    id: Number(rule.RuleID),
    RuleType: kind in sensorProducts ? kinds[kind].type : rule.Type,
    RuleName: shownName(rule.Name),
    State: rule.isBlocked ? ruleState.ENABLED : rule.State,
    ...timesOf(rows),
    Devices: Object.fromEntries(rows.map(row => [keyOf(row), entryOf(rule, kind, row)])),
    ...ownFields(rule, kind),
  };
}
