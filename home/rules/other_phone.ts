/** Another phone of the household, which writes rules into the devices' file and delivers them. */
import { SQLColumns } from '../../www/js/common/constants/database.ts';
import { ruleKinds, ruleState } from '../../www/js/common/constants/rules.ts';
import { thermostat } from '../devices/thermostat.ts';
import { type Statement, transact } from '../phone/files.ts';
import { town } from '../phone/location.ts';
import { asRow, columnsOf, insert, type Message, openFile, type Row, setLayout } from './file.ts';
import type { Rules } from './rules.ts';

/** What it leaves open is as usual, and null stays null. */
export type NewRow = { [Column in keyof Row]?: Row[Column] | null };

export interface NewRule {
  name: string;
  kind: string;
  rows: NewRow[];
  message?: Message;
}

/** What the other phone does with rules that are there, by their names. */
export interface Edits {
  renamed?: Record<string, string>;
  deleted?: string[];
}

/** The number of columns that RULEDEVICES had in older apps, or the file of an app that is yet to come. */
export type Layout = 13 | 17 | 19 | 'newer';

const layoutVersions = { 13: 2, 17: 4, 19: 5, newer: SQLColumns.MAX_DB_VERSION + 1 };

/**
 * Names are stored with each double quote as an HTML entity, so a lookup by name has to pass
 * through here too, or it would miss a name with quotes.
 */
const named = (name: string): string => name.replaceAll('"', '&quot;');

function messageRows(RuleID: number, { kind, rows, message }: NewRule): Statement[] {
  if (!message) return [];
  const { id: NotifyRuleID, seconds } = message;
  // Doubled apostrophes belong to the stored form, and asMessage undoes them. The value is bound,
  // so SQL itself wouldn't need this.
  const text = message.text.replaceAll("'", "''");
  const isOfModule = kind === ruleKinds.NOTIFY_VANTOR_MOTION_RULE_TYPE;
  // A set, because a device may have several rows: the washing machine's two give one combination.
  // A rule for a module's input writes none.
  const senders = new Set(isOfModule ? [] : rows.map(({ DeviceID = '' }) => DeviceID));
  return [
    kind === ruleKinds.ORLANT_RULE
      ? insert('RULESNOTIFYMESSAGE', { RuleID, NotifyRuleID, Message: text, Frequency: seconds })
      : insert('SENSORNOTIFICATION', {
          RuleID,
          NotifyRuleID,
          NotificationMessage: text,
          NotificationDuration: seconds,
        }),
    ...Array.from(senders, id =>
      insert('DEVICECOMBINATION', { RuleID, SensorID: id, SensorGroupID: 1, DeviceID: id, DeviceGroupID: 0 }),
    ),
  ];
}

function ruleRows(RuleID: number, rule: NewRule, columns: string[]): Statement[] {
  const [StartDate, EndDate] = rule.message ? ['12201982', '07301982'] : ['12201983', '12201983'];
  // asRow fills what is left open, then the row is spread again to bring back its nulls: a null
  // CountdownTime passes through -1 and ends as null. Columns that the present layout lacks are
  // left out, as the INSERT would fail on them.
  const fitted = (row: NewRow) =>
    Object.fromEntries(
      Object.entries({ RuleID, ...asRow(row), ...row }).filter(([name]) => columns.includes(name)),
    );
  return [
    insert('RULES', {
      RuleID: String(RuleID),
      Name: named(rule.name),
      Type: rule.kind,
      RuleOrder: 2,
      StartDate,
      EndDate,
      State: ruleState.ENABLED,
      Sync: 'NOSYNC',
    }),
    ...rule.rows.map(row => insert('RULEDEVICES', fitted(row))),
    ...messageRows(RuleID, rule),
  ];
}

function deliver(rules: Rules, edit: (path: string) => Statement[]): void {
  const { listening } = rules;
  // Edits the newest copy among the listening keepers, or a new file if there is none. The
  // spreading comes before process, which reads each keeper's own copy.
  rules.spread(openFile(rules.newest(listening)?.file.content, path => transact(path, edit(path))));
  for (const keeper of listening) keeper.process();
}

export const extendRuleNames = (rules: Rules, ending: string): void =>
  deliver(rules, () => [['UPDATE RULES SET Name = Name || ?', [named(ending)]]]);

/**
 * Renames run first, so a rule that is renamed and deleted in one go must be deleted by its new
 * name. Its device rows go before the rule itself, because the subselect finds them through the
 * name in RULES.
 */
const editRows = ({ renamed = {}, deleted = [] }: Edits): Statement[] => [
  ...Object.entries(renamed).map(
    ([from, to]): Statement => ['UPDATE RULES SET Name = ? WHERE Name = ?', [named(to), named(from)]],
  ),
  ...deleted.flatMap((name): Statement[] => [
    [
      'DELETE FROM RULEDEVICES WHERE CAST(RuleID AS TEXT) IN (SELECT RuleID FROM RULES WHERE Name = ?)',
      [named(name)],
    ],
    ['DELETE FROM RULES WHERE Name = ?', [named(name)]],
  ]),
];

/** Takes away the rules with a row for which this holds. */
const dropRules = (condition: string): Statement[] => [
  [`DELETE FROM RULES WHERE RuleID IN (SELECT CAST(RuleID AS TEXT) FROM RULEDEVICES WHERE ${condition})`],
  ['DELETE FROM RULEDEVICES WHERE CAST(RuleID AS TEXT) NOT IN (SELECT RuleID FROM RULES)'],
];

/** Takes away the rules that watch a thermostat. Its account was unlinked. */
export function dropThermostatRules(rules: Rules): void {
  if (rules.newest()) deliver(rules, () => dropRules(`DeviceID LIKE 'uuid:${thermostat.udnPrefix}%'`));
}

export function saveRules(rules: Rules, added: NewRule[], edits: Edits = {}): void {
  const file = rules.newest(rules.listening)?.file;
  // One above the highest id, counted before the edits: with 3 and 7 there, two added rules become
  // 8 and 9, even if 7 is deleted in the same save. With no rules it starts at 1.
  const next = Math.max(0, ...(file?.listed ?? []).map(({ RuleID }) => Number(RuleID))) + 1;
  deliver(rules, path => [
    ...(file?.place ? [] : [insert('LOCATIONINFO', town)]),
    ...editRows(edits),
    ...added.flatMap((rule, at) => ruleRows(next + at, rule, columnsOf(path))),
  ]);
}

/** Half an hour in the early morning, for the first plug or switch that listens. */
export function anyRule(rules: Rules): NewRule {
  const plug = rules.listening.find(({ device }) => 'ruleAutoOffTime' in device.values)?.device;
  if (!plug) throw new Error('The other phone finds no plug to make a rule for');
  // From 6:00 to 6:30: 21600 + 1800 = 23400.
  const times = { StartTime: 21_600, RuleDuration: 1800, EndTime: 23_400 };
  const row = { DeviceID: plug.udn, ...times, StartAction: 1, EndAction: 0 };
  return { name: 'From the other phone', kind: ruleKinds.TIME_INTERVAL, rows: [row] };
}

/** The rules that an older layout has no room for, by the column that they need. */
const needs: Record<string, string> = {
  ZBCapabilityStart: "ZBCapabilityStart <> ''",
  CountdownTime: 'CountdownTime > 0',
};

export function changeLayout(rules: Rules, layout: Layout): void {
  if (!Object.hasOwn(layoutVersions, layout)) throw new Error(`No such layout: ${layout}`);
  // In the order of the columns, so an older layout is a prefix of this list: 13 ends with Level,
  // 17 with OffModeOffset and 19 with EndTime.
  const all = ['RuleDevicePK', 'RuleID', ...Object.keys(asRow({}))];
  const wanted = layout === 'newer' ? all : all.slice(0, layout);
  deliver(rules, path => {
    const present = columnsOf(path);
    const dropped = present.filter(name => !wanted.includes(name));
    // Falls back to FALSE where no rule needs a dropped column, so that the condition is still
    // valid SQL and matches no row.
    const unfit = dropped.flatMap(name => needs[name] ?? []).join(' OR ') || 'FALSE';
    const statements = [
      ...dropped.map(name => `ALTER TABLE RULEDEVICES DROP COLUMN ${name}`),
      ...wanted
        .filter(name => !present.includes(name))
        .map(name => `ALTER TABLE RULEDEVICES ADD COLUMN ${name}`),
    ];
    // The rules go first, because their condition reads columns that the next statements drop.
    return [
      ...dropRules(unfit),
      ...statements.map((sql): Statement => [sql]),
      setLayout(layoutVersions[layout]),
    ];
  });
}
