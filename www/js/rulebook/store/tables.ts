/** The layout of the rules file. Devices and the cloud service read it too: it is a file format. */
import { SQLColumns } from '../../common/constants/database.ts';
import { type SqlRow, type SqlValue, type Statement, transaction } from '../../common/database.ts';

const KEY = 'INTEGER PRIMARY KEY AUTOINCREMENT';

/** Declared types by column. Whether a value is kept as text or as a number depends on them. */
export type Layout = Record<string, string>;

/** In the order in which they are created. */
export const tables = {
  RULES: {
    RuleID: 'PRIMARY KEY',
    Name: 'TEXT NOT NULL',
    Type: 'TEXT NOT NULL',
    RuleOrder: 'INTEGER',
    StartDate: 'TEXT',
    EndDate: 'TEXT',
    State: 'TEXT',
    Sync: 'INTEGER',
  },
  RULEDEVICES: {
    RuleDevicePK: KEY,
    RuleID: 'INTEGER',
    DeviceID: 'TEXT',
    GroupID: 'INTEGER',
    DayID: 'INTEGER',
    StartTime: 'INTEGER',
    RuleDuration: 'INTEGER',
    StartAction: 'REAL',
    EndAction: 'REAL',
    SensorDuration: 'INTEGER',
    Type: 'INTEGER',
    Value: 'INTEGER',
    Level: 'INTEGER',
    ZBCapabilityStart: 'TEXT',
    ZBCapabilityEnd: 'TEXT',
    OnModeOffset: 'INTEGER',
    OffModeOffset: 'INTEGER',
    CountdownTime: 'INTEGER',
    EndTime: 'INTEGER',
    ProductName: "TEXT DEFAULT ''",
  },
  DEVICECOMBINATION: {
    DeviceCombinationPK: KEY,
    RuleID: 'INTEGER',
    SensorID: 'TEXT',
    SensorGroupID: 'INTEGER',
    DeviceID: 'TEXT',
    DeviceGroupID: 'INTEGER',
  },
  GROUPDEVICES: { GroupDevicePK: KEY, GroupID: 'INTEGER', DeviceID: 'TEXT' },
  LOCATIONINFO: {
    LocationPK: KEY,
    cityName: 'TEXT',
    countryName: 'TEXT',
    latitude: 'TEXT',
    longitude: 'TEXT',
    countryCode: 'TEXT',
    region: 'TEXT',
  },
  BLOCKEDRULES: { Primarykey: KEY, ruleId: 'TEXT' },
  RULESNOTIFYMESSAGE: {
    RuleID: 'INTEGER',
    NotifyRuleID: 'TEXT NOT NULL',
    Message: 'TEXT NOT NULL',
    Frequency: 'INTEGER',
  },
  SENSORNOTIFICATION: {
    SensorNotificationPK: KEY,
    RuleID: 'INTEGER',
    NotifyRuleID: 'INTEGER',
    NotificationMessage: 'TEXT',
    NotificationDuration: 'TEXT',
  },
} satisfies Record<string, Layout>;

export type Table = keyof typeof tables;

/** Those whose rows belong to a rule, by its id. */
export const tablesOfRules = [
  'RULES',
  'RULEDEVICES',
  'DEVICECOMBINATION',
  'RULESNOTIFYMESSAGE',
  'SENSORNOTIFICATION',
  'BLOCKEDRULES',
] as const;

export const onRulesFile = (statements: Statement[]): Promise<SqlRow[][]> =>
  transaction(SQLColumns.DB_NAME, statements);

export function create(table: string, layout: Layout): Statement {
  const columns = Object.entries(layout).map(column => column.join(' ').trim());
  return [`CREATE TABLE IF NOT EXISTS ${table} (${columns.join(', ')})`];
}

/** Only the table's own columns are taken from the record. */
export function insert(table: Table, record: object, [condition, bound = []]: Statement = ['']): Statement {
  const values = record as Record<string, SqlValue | undefined>;
  const columns = Object.keys(tables[table]).filter(column => values[column] !== undefined);
  const slots = columns.map(() => '?');
  return [
    `INSERT INTO ${table} (${columns.join(', ')}) SELECT ${slots.join(', ')} ${condition}`,
    [...columns.map(column => values[column]!), ...bound],
  ];
}

/** Creates the tables that are missing. One that is there stays as it is. */
export async function DBCreate(): Promise<void> {
  await onRulesFile(Object.entries(tables).map(([table, layout]) => create(table, layout)));
}
