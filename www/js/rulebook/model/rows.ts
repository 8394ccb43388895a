/** What the rules file holds, by the names of its columns. docs/rules.md tells what they mean. */
import { md5 } from 'js-md5';
import { codeType, ruleState } from '../../common/constants/rules.ts';
import { whole } from '../../common/numbers.ts';
import { isRecord } from '../../common/shapes.ts';
import { sunOf } from './times.ts';

/** A row of RULEDEVICES: what one device does on one day id, or a condition. */
export interface DeviceRow {
  DeviceID: string;
  GroupID: number;
  DayID: number;
  StartTime: number;
  RuleDuration: number;
  StartAction: number;
  EndAction: number;
  SensorDuration: number;
  Type: number;
  Value: number;
  Level: number;
  ZBCapabilityStart: string | null;
  ZBCapabilityEnd: string | null;
  OnModeOffset: number | null;
  OffModeOffset: number | null;
  CountdownTime: number | null;
  EndTime: number | null;
  ProductName: string | null;
}

/** A row of DEVICECOMBINATION. */
export interface PairRow {
  SensorID: string;
  SensorGroupID: number;
  DeviceID: string;
  DeviceGroupID: number;
}

/** A row of RULESNOTIFYMESSAGE, for energy switches. */
export interface PowerMessageRow {
  NotifyRuleID: string;
  Message: string;
  Frequency: number;
}

/** A row of SENSORNOTIFICATION. */
export interface SensorMessageRow {
  NotifyRuleID: number;
  NotificationMessage: string;
  NotificationDuration: string;
}

/** A row of RULES, with all that the other tables hold of that rule. */
export interface StoredRule {
  RuleID: string;
  /** In its stored form: see `storedName`. */
  Name: string;
  Type: string;
  State: string;
  rows: DeviceRow[];
  pairs?: PairRow[];
  powerMessage?: PowerMessageRow;
  sensorMessage?: SensorMessageRow;
  /** It waits, disabled, for newer firmware. */
  isBlocked?: boolean;
}

export interface Position {
  latitude: string;
  longitude: string;
}

/** A row of LOCATIONINFO. */
export interface HomeLocation extends Position {
  cityName: string;
  countryName: string;
  countryCode: string;
  region: string;
}

export interface RulesFile {
  /** In the order of their ids. */
  rules: StoredRule[];
  location?: HomeLocation;
  /** The highest id that any rule has ever had, as far as the phone has seen. */
  lastId?: number;
}

const inOrder = (_name: string, value: unknown): unknown =>
  isRecord(value) ? Object.fromEntries(Object.entries(value).sort()) : value;

/** Whatever the order of their fields. */
export const isEqual = (one: unknown, other: unknown): boolean =>
  JSON.stringify(one, inOrder) === JSON.stringify(other, inOrder);

/** A short text that tells one file from another. */
export const markOf = ({ rules, location }: RulesFile): string =>
  md5(JSON.stringify([rules, location], inOrder));

/** Whatever they are called, and whether they run. */
export const doesTheSame = (...rules: [StoredRule, StoredRule]): boolean => {
  const [one, other] = rules.map(
    ({ RuleID: _, Name: _name, State: _state, isBlocked: _blocked, ...does }) => does,
  );
  return isEqual(one, other);
};

/** One line of `RULES_DATA`: a rule, one of its devices, one of its day ids. */
export type ListedRow = Pick<StoredRule, 'RuleID' | 'Name' | 'Type' | 'State' | 'isBlocked'> &
  Omit<DeviceRow, 'GroupID' | 'Type' | 'EndTime'>;

export const isEnabled = ({ State }: StoredRule): boolean => State === ruleState.ENABLED;

export const endOf = (row: Pick<DeviceRow, 'StartTime' | 'RuleDuration'>): number =>
  Math.trunc(row.StartTime) + Math.trunc(row.RuleDuration);

export const followsSun = (row: DeviceRow): boolean =>
  row.RuleDuration >= 0 && Boolean(sunOf(row.StartTime) ?? sunOf(endOf(row)));

export const highestId = ({ rules, lastId = 0 }: RulesFile): number =>
  Math.max(lastId, ...rules.map(({ RuleID }) => whole(RuleID) || 0));

/** No id is given again: a phone that was away may still know the old rule by it. */
export const nextRuleId = (file: RulesFile): string => String(highestId(file) + 1);

export const storedName = (typed: string): string => typed.replaceAll('"', '&quot;');
export const shownName = (stored: string): string => stored.replaceAll('&quot;', '"');
export const messageAsStored = (typed: string): string => typed.replaceAll("'", "''");
export const messageAsSent = (stored: string): string => stored.replaceAll("''", "'");

/** What the devices of a notification rule must know besides their week. */
export interface Notification {
  NotifyRuleID: string | number;
  message: string;
  /** The least time between two of them. */
  seconds: string | number;
}

export function notificationOf({ powerMessage, sensorMessage }: StoredRule): Notification | undefined {
  if (powerMessage) {
    const { NotifyRuleID, Message, Frequency } = powerMessage;
    return { NotifyRuleID, message: messageAsSent(Message), seconds: Frequency };
  }
  if (!sensorMessage) return undefined;
  const { NotifyRuleID, NotificationMessage, NotificationDuration } = sensorMessage;
  return { NotifyRuleID, message: messageAsSent(NotificationMessage ?? ''), seconds: NotificationDuration };
}

export interface RunningRow {
  rule: StoredRule;
  row: DeviceRow;
}

/** The rows that a device has in enabled rules, the earliest first. */
export const runningRows = (rules: readonly StoredRule[], deviceId: string): RunningRow[] =>
  rules
    .filter(isEnabled)
    .flatMap(rule => rule.rows.filter(row => row.DeviceID === deviceId).map(row => ({ rule, row })))
    .sort((one, other) => one.row.StartTime - other.row.StartTime);

/** What the rule lists show of the file: its rows but the conditions, each once. */
export function listedRows({ rules }: RulesFile): ListedRow[] {
  const lines = rules.flatMap(({ RuleID, Name, Type, State, isBlocked, rows }) =>
    rows
      .filter(({ DayID }) => DayID !== -1)
      .map(({ GroupID, Type: _, EndTime, ...row }) => ({
        RuleID,
        Name,
        Type,
        State,
        ...(isBlocked && { isBlocked }),
        ...row,
        ProductName: '',
      })),
  );
  return [...new Map(lines.map(line => [JSON.stringify(line), line])).values()];
}

/** The rules of those lines, as far as the lines tell: enough to show them, and too little to edit them. */
export function listedRules(lines: readonly ListedRow[]): StoredRule[] {
  const rules = new Map<string, StoredRule>();
  for (const { RuleID, Name, Type, State, isBlocked, ...row } of lines) {
    if (!rules.has(RuleID)) rules.set(RuleID, { RuleID, Name, Type, State, isBlocked, rows: [] });
    rules.get(RuleID)!.rows.push({ ...row, GroupID: 0, Type: codeType.E_TARGET, EndTime: null });
  }
  return [...rules.values()];
}
