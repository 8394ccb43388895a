import type { SqlRow } from '../../common/database.ts';
import { keep } from '../../common/storage.ts';
import { highestId, listedRows, type RulesFile, type StoredRule } from '../model/rows.ts';
import { ruleLocal, ruleSession } from './storage.ts';
import { onRulesFile, type Table, tables, tablesOfRules } from './tables.ts';

/**
 * A row without its key and its rule's id. Upgraded tables have no types, and hold numbers as texts where an
 * older app wrote them so: each value is given the type that today's layout declares.
 */
function typed<Row>(table: Table, row: SqlRow): Row {
  const columns = Object.entries(tables[table]).filter(
    ([name, type]) => name !== 'RuleID' && !/KEY/.test(type),
  );
  const values = columns.map(([name, type]) => {
    const value = row[name] ?? null;
    if (value === null || type.startsWith('TEXT')) return [name, value === null ? null : String(value)];
    return [name, value === '' ? null : Number(value)];
  });
  return Object.fromEntries(values);
}

/** The whole file, as it is at one moment. */
export async function readRules(): Promise<RulesFile> {
  const [heads = [], devices = [], pairs = [], power = [], sensor = [], blocked = [], [location] = []] =
    await onRulesFile(
      [...tablesOfRules, 'LOCATIONINFO'].map(table => [`SELECT * FROM ${table} ORDER BY rowid`]),
    );

  const rules = new Map<string, StoredRule>();
  for (const { RuleID, Name, Type, State } of heads)
    rules.set(`${RuleID}`, {
      RuleID: `${RuleID}`,
      Name: `${Name}`,
      Type: `${Type}`,
      State: `${State}`,
      rows: [],
    });
  const each = (rows: SqlRow[], add: (rule: StoredRule, row: SqlRow) => unknown) => {
    for (const row of rows) {
      const rule = rules.get(`${row['RuleID'] ?? row['ruleId']}`);
      if (rule) add(rule, row);
    }
  };
  // Nothing runs by a row that names no device.
  each(devices, (rule, row) => row['DeviceID'] && rule.rows.push(typed('RULEDEVICES', row)));
  each(pairs, (rule, row) => {
    if (row['DeviceID'] && row['SensorID'])
      rule.pairs = [...(rule.pairs ?? []), typed('DEVICECOMBINATION', row)];
  });
  each(power, (rule, row) => (rule.powerMessage = typed('RULESNOTIFYMESSAGE', row)));
  each(sensor, (rule, row) => (rule.sensorMessage = typed('SENSORNOTIFICATION', row)));
  each(blocked, rule => (rule.isBlocked = true));

  const seen = ruleLocal.lastRuleId.get() ?? 0;
  const file: RulesFile = {
    rules: [...rules.values()].sort((one, other) => Number(one.RuleID) - Number(other.RuleID)),
    location: location && typed('LOCATIONINFO', location),
    lastId: seen,
  };
  const lastId = highestId(file);
  if (lastId > seen) keep(ruleLocal.lastRuleId, lastId);
  return { ...file, lastId };
}

/** Reads the file, and leaves its lines for the rule lists. */
export async function getRulesListFromDB(): Promise<RulesFile> {
  const file = await readRules();
  ruleSession.RULES_DATA.set(listedRows(file));
  return file;
}
