import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { CloneDB } from '../../common/constants/database.ts';
import { ruleKinds } from '../../common/constants/rules.ts';
import { plugins } from '../../common/constants/services.ts';
import type { Statement } from '../../common/database.ts';
import { reportError } from '../../common/log.ts';
import { type Change, statesOf } from '../model/change.ts';
import type { DeviceRow, StoredRule } from '../model/rows.ts';
import { isNotification, keepsHead } from '../model/rule_types.ts';
import { insert, onRulesFile, type Table, tablesOfRules } from './tables.ts';

/** Some tables hold the id as text, others as a number. */
const ofRule = 'WHERE CAST(RuleID AS TEXT) = ?';

/** From every table: its id will be given to another rule. */
const removal = (id: string, tables: readonly Table[] = tablesOfRules): Statement[] =>
  tables.map(table => [`DELETE FROM ${table} ${ofRule}`, [id]]);

const allButHeads = tablesOfRules.filter(table => table !== 'RULES');

/** On purpose, most numbers of a thermostat rule are texts. An upgraded table, which has no types, keeps them so. */
function withTexts(row: DeviceRow): object {
  const { GroupID, DayID, StartTime, RuleDuration, SensorDuration, Type, Value, Level } = row;
  const numbers = Object.entries({
    GroupID,
    DayID,
    StartTime,
    RuleDuration,
    SensorDuration,
    Type,
    Value,
    Level,
  });
  return { ...row, ...Object.fromEntries(numbers.map(([name, value]) => [name, value?.toString() ?? null])) };
}

function insertion(rule: StoredRule): Statement[] {
  const RuleID = Number(rule.RuleID);
  // Rules have no dates. These stand in every file.
  const [StartDate, EndDate] = isNotification(rule.Type)
    ? ['12201982', '07301982']
    : ['12201983', '12201983'];
  const rowsOf = (table: Table, rows: (object | undefined)[]) =>
    rows.flatMap(row => (row ? [insert(table, { ...row, RuleID })] : []));
  return [
    [`UPDATE RULES SET Name = ?, State = ? ${ofRule}`, [rule.Name, rule.State, rule.RuleID]],
    insert('RULES', { ...rule, RuleOrder: 2, StartDate, EndDate, Sync: 'NOSYNC' }, [
      `WHERE NOT EXISTS (SELECT 1 FROM RULES ${ofRule})`,
      [rule.RuleID],
    ]),
    ...rowsOf('RULEDEVICES', rule.Type === ruleKinds.EVENT_CONTROLLED ? rule.rows.map(withTexts) : rule.rows),
    ...rowsOf('DEVICECOMBINATION', rule.pairs ?? []),
    ...rowsOf('RULESNOTIFYMESSAGE', [rule.powerMessage]),
    ...rowsOf('SENSORNOTIFICATION', [rule.sensorMessage]),
    ...(rule.isBlocked ? [insert('BLOCKEDRULES', { Primarykey: RuleID, ruleId: rule.RuleID })] : []),
  ];
}

const newState = ([id, state]: [string, string]): Statement[] => [
  [`UPDATE RULES SET State = ? ${ofRule}`, [state, id]],
  [`DELETE FROM BLOCKEDRULES ${ofRule}`, [id]],
];

/** All of a change is written, or nothing. */
export async function writeChange(change: Change): Promise<void> {
  const { remove = [], put = [], location } = change;
  const moving: Statement[] = location
    ? [['DELETE FROM LOCATIONINFO'], insert('LOCATIONINFO', location)]
    : [];
  await onRulesFile([
    ...remove.flatMap(id => removal(id)),
    ...put.flatMap(({ RuleID, Type }) => removal(RuleID, keepsHead(Type) ? allButHeads : tablesOfRules)),
    ...put.flatMap(insertion),
    ...statesOf(change).flatMap(newState),
    ...moving,
  ]);
}

/**
 * Makes the safety copy. Only who made it can put it back, so that an older one never returns. A shell that can't make
 * one keeps nobody from changing the rules.
 */
export async function cloneDB(): Promise<{ restore(): Promise<boolean> }> {
  const copy = (from: string, to: string) =>
    ask(plugins.DEVICE, actions.CLONE_DB, [from, to]).then(
      () => true,
      error => {
        reportError(error);
        return false;
      },
    );
  const { DEFAULT_DB_PATH: file, DEFAULT_CLONED_DB_PATH: clone } = CloneDB;
  const hasCopy = await copy(file, clone);
  return { restore: async () => hasCopy && copy(clone, file) };
}
