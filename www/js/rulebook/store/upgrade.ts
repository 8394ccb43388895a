/** Older apps and devices wrote RULEDEVICES with 13, 17 or 19 of its 20 columns. */
import { exec } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { SQLColumns } from '../../common/constants/database.ts';
import { plugins } from '../../common/constants/services.ts';
import { timeout } from '../../common/constants/timeout.ts';
import type { Statement } from '../../common/database.ts';
import { atLeast } from '../../common/pause.ts';
import { create, DBCreate, type Layout, onRulesFile, type Table, tables } from './tables.ts';

const untyped = (layout: Layout): Layout =>
  Object.fromEntries(Object.keys(layout).map(column => [column, '']));

/** As loosely typed as the old tables were, so that every value stays what it was. */
const upgradedLayout: Layout = {
  ...untyped(tables.RULEDEVICES),
  RuleDevicePK: 'UNIQUE',
  RuleID: 'INTEGER',
  DayID: 'INTEGER',
  StartAction: 'INTEGER',
  EndAction: 'INTEGER',
  ZBCapabilityStart: "TEXT DEFAULT ''",
  ZBCapabilityEnd: "TEXT DEFAULT ''",
  OnModeOffset: 'INTEGER DEFAULT 0',
  OffModeOffset: 'INTEGER DEFAULT 0',
  CountdownTime: 'INTEGER DEFAULT 0',
  EndTime: 'INTEGER DEFAULT 0',
  ProductName: "TEXT DEFAULT ''",
};

/** Those of today's columns that a table has, as far as its rows tell: a shell may leave out what is null. */
async function columnsOf(table: Table): Promise<string[]> {
  const [rows = []] = await onRulesFile([[`SELECT * FROM ${table}`]]);
  const names = new Set(rows.flatMap(row => Object.keys(row).map(name => name.toLowerCase())));
  return Object.keys(tables[table]).filter(column => names.has(column.toLowerCase()));
}

/** `filled` are the columns that get the values of `source`, which is what the old table has of them. */
function rebuild(table: Table, layout: Layout, filled: string[], source = filled): Statement[] {
  // An empty one has no values to keep as they are, so it gets the types of a new one.
  if (!filled.length) return [[`DROP TABLE ${table}`], create(table, tables[table])];
  return [
    [`ALTER TABLE ${table} RENAME TO ${table}_OLD`],
    create(table, layout),
    [`INSERT INTO ${table} (${filled.join()}) SELECT ${source.join()} FROM ${table}_OLD ORDER BY rowid`],
    [`DROP TABLE ${table}_OLD`],
  ];
}

/** Brings a file of the given version to the layout that this app reads, with every value that it holds. */
export async function upgradeDB(version: number): Promise<void> {
  await DBCreate();
  const columns = await columnsOf('RULEDEVICES');
  const isOld = !columns.includes('ProductName');
  const statements = isOld ? rebuild('RULEDEVICES', upgradedLayout, columns) : [];
  if (version === 2)
    statements.push(
      ...rebuild('LOCATIONINFO', untyped(tables.LOCATIONINFO), await columnsOf('LOCATIONINFO')),
    );
  if (statements.length) await atLeast(timeout.LONG, onRulesFile(statements));
  // A file that keeps its old number is only looked at again.
  if (isOld && version !== SQLColumns.MAX_DB_VERSION)
    exec(null, null, plugins.DEVICE, actions.WRITE_PRAGA_VERSION, [SQLColumns.MAX_DB_VERSION]);
}

/** Makes RULEDEVICES anew, strictly typed, with its rows under new keys. Nothing in the app needs it. */
export async function backupRestoreRulesDevice(): Promise<void> {
  const columns = await columnsOf('RULEDEVICES');
  const layout = { ...tables.RULEDEVICES, RuleDevicePK: 'INTEGER PRIMARY KEY' };
  const filled = Object.keys(layout).filter(column => column !== 'RuleDevicePK');
  const source = filled.map(column => (columns.includes(column) ? column : "''"));
  await onRulesFile(rebuild('RULEDEVICES', layout, filled, source));
}
