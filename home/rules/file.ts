/** The rules file, as shell and devices read and write it. */
import { readFileSync, writeFileSync } from 'node:fs';
import { SQLColumns } from '../../www/js/common/constants/database.ts';
import { ruleState } from '../../www/js/common/constants/rules.ts';
import { Refusal } from '../faults.ts';
import { Files, type Statement, transact } from '../phone/files.ts';
import type { Place } from './times.ts';

type Stored = Record<string, string | number | null>;

/** A row of RULEDEVICES, in the order of its columns, as it is taken where a value or a column is missing. */
const blankRow = {
  DeviceID: '',
  GroupID: 0,
  DayID: 0,
  StartTime: 0,
  RuleDuration: 0,
  StartAction: -1,
  EndAction: -1,
  SensorDuration: -1,
  Type: -1,
  Value: -1,
  Level: -1,
  ZBCapabilityStart: '',
  ZBCapabilityEnd: '',
  OnModeOffset: 0,
  OffModeOffset: 0,
  CountdownTime: -1,
  EndTime: 0,
  ProductName: '',
};

/**
 * The types follow from the blank values above: a column whose blank is a number is a number here,
 * and asRow converts by the same test, so a new column gets its type and its fallback in one
 * place.
 */
export type Row = typeof blankRow;

/** What a device sends for a notification rule, at most once in so many seconds. */
export interface Message {
  id: string;
  text: string;
  seconds: number;
}

export interface Rule {
  kind: string;
  rows: Row[];
  message?: Message;
}

export interface RulesFile {
  /** In base64, as it travels. */
  content: string;
  /** The rows of RULES as they stand. */
  listed: Stored[];
  enabled: Rule[];
  place?: Place;
}

const KEY = 'INTEGER PRIMARY KEY AUTOINCREMENT';

const tables = {
  RULES: `RuleID PRIMARY KEY, Name TEXT NOT NULL, Type TEXT NOT NULL, RuleOrder INTEGER, StartDate TEXT,
    EndDate TEXT, State TEXT, Sync INTEGER`,
  RULEDEVICES: `RuleDevicePK ${KEY}, RuleID INTEGER, DeviceID TEXT, GroupID INTEGER, DayID INTEGER,
    StartTime INTEGER, RuleDuration INTEGER, StartAction REAL, EndAction REAL, SensorDuration INTEGER,
    Type INTEGER, Value INTEGER, Level INTEGER, ZBCapabilityStart TEXT, ZBCapabilityEnd TEXT,
    OnModeOffset INTEGER, OffModeOffset INTEGER, CountdownTime INTEGER, EndTime INTEGER,
    ProductName TEXT DEFAULT ''`,
  DEVICECOMBINATION: `DeviceCombinationPK ${KEY}, RuleID INTEGER, SensorID TEXT, SensorGroupID INTEGER,
    DeviceID TEXT, DeviceGroupID INTEGER`,
  GROUPDEVICES: `GroupDevicePK ${KEY}, GroupID INTEGER, DeviceID TEXT`,
  LOCATIONINFO: `LocationPK ${KEY}, cityName TEXT, countryName TEXT, latitude TEXT, longitude TEXT,
    countryCode TEXT, region TEXT`,
  BLOCKEDRULES: `Primarykey ${KEY}, ruleId TEXT`,
  RULESNOTIFYMESSAGE: 'RuleID INTEGER, NotifyRuleID TEXT NOT NULL, Message TEXT NOT NULL, Frequency INTEGER',
  SENSORNOTIFICATION: `SensorNotificationPK ${KEY}, RuleID INTEGER, NotifyRuleID INTEGER,
    NotificationMessage TEXT, NotificationDuration TEXT`,
};

export type Table = keyof typeof tables;

export const layoutOf = (path: string): number =>
  Number(transact(path, [['PRAGMA user_version']])[0]?.rows[0]?.user_version);

export function setLayout(layout: number): Statement {
  if (!Number.isInteger(layout)) throw new Refusal(`No such layout: ${layout}`);
  return [`PRAGMA user_version = ${layout}`];
}

export const skeleton: Statement[] = [
  ...Object.entries(tables).map(([name, columns]): Statement => [`CREATE TABLE ${name} (${columns})`]),
  setLayout(SQLColumns.MAX_DB_VERSION),
];

/** The rows of each table; none where an old file lacks it. */
function select(path: string, ...tables: Table[]): Stored[][] {
  // Asks which tables exist first, because a SELECT from a missing one would fail and take the
  // others with it.
  const [listed] = transact(path, [["SELECT name FROM sqlite_master WHERE type = 'table'"]]);
  const present = tables.filter(table => listed!.rows.some(({ name }) => name === table));
  const results = transact(
    path,
    present.map((table): Statement => [`SELECT * FROM ${table} ORDER BY rowid`]),
  );
  // The results stand in the order of the present tables only. For an absent one indexOf gives -1,
  // which finds no result and so yields an empty list in its place, and callers can destructure by
  // position.
  return tables.map(table => (results[present.indexOf(table)]?.rows ?? []) as Stored[]);
}

export const columnsOf = (path: string): string[] =>
  transact(path, [['PRAGMA table_info(RULEDEVICES)']])[0]!.rows.map(({ name }) => String(name));

/**
 * Keys and values of one object come in the same order, so each value meets its own placeholder.
 * Values are bound, but table and column names go into the text as they are.
 */
export const insert = (table: Table, row: Stored): Statement => [
  `INSERT INTO ${table} (${Object.keys(row)}) VALUES (${Object.keys(row).map(() => '?')})`,
  Object.values(row),
];

/** Some layouts leave a column's type open, so numbers may stand there as texts. */
export const asRow = (stored: Stored): Row =>
  Object.fromEntries(
    Object.entries(blankRow).map(([name, blank]) => {
      // Null, a missing column and an empty text all become '' and take the blank value: a null
      // CountdownTime reads as -1. A stored 0 is kept, and '1.0' in StartAction becomes the number
      // 1.
      const value = stored[name] ?? '';
      return [name, value === '' ? blank : typeof blank === 'number' ? Number(value) : String(value)];
    }),
  ) as Row;

const asMessage = (row: Stored): Message => ({
  id: String(row.NotifyRuleID),
  text: String(row.Message ?? row.NotificationMessage ?? '').replaceAll("''", "'"),
  seconds: Number(row.Frequency ?? row.NotificationDuration),
});

export function readFile(path: string): RulesFile {
  const [listed = [], rows = [], power = [], sensor = [], [location] = []] = select(
    path,
    'RULES',
    'RULEDEVICES',
    'RULESNOTIFYMESSAGE',
    'SENSORNOTIFICATION',
    'LOCATIONINFO',
  );
  // Where a rule has messages in both tables, the one from RULESNOTIFYMESSAGE wins, since it comes
  // first and only the first is taken.
  const messages = [...power, ...sensor];
  const enabled = listed
    .filter(({ State }) => String(State) === ruleState.ENABLED)
    .map(({ RuleID, Type }) => {
      // Compared as texts, because RULES.RuleID has no type and may hold '7' where the other
      // tables hold the number 7.
      const isOwn = (row: Stored) => String(row.RuleID) === String(RuleID);
      const [message] = messages.filter(isOwn).map(asMessage);
      return { kind: String(Type), rows: rows.filter(isOwn).map(asRow), message };
    });
  const place = location && {
    latitude: Number(location.latitude) || 0,
    longitude: Number(location.longitude) || 0,
  };
  return { content: readFileSync(path, 'base64'), listed, enabled, place };
}

/** Opens a file that came over the network, or a new one, after `edit` has had its way with it. */
export function openFile(content?: string, edit?: (path: string) => void): RulesFile {
  const files = new Files();
  try {
    const path = files.path('rules.db');
    // Empty content counts as none and starts a new file from the skeleton.
    if (content) writeFileSync(path, content, 'base64');
    else transact(path, skeleton);
    edit?.(path);
    return readFile(path);
  } finally {
    // Runs also when the edit or the reading throws. What is returned holds the file's bytes and
    // rows in memory, so it doesn't need the path any more.
    files.clear();
  }
}
