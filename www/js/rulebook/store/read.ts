import type { SqlRow } from '../../common/database.ts';
import { keep } from '../../common/storage.ts';
import { type HomeLocation, highestId, listedRows, type RulesFile, type StoredRule } from '../model/rows.ts';
import { ruleLocal, ruleSession } from './storage.ts';
import { onRulesFile, type Table, tables, tablesOfRules } from './tables.ts';

/** Its columns in small letters: who made the table may have spelt them in another way. */
const lowerCased = (row: SqlRow): SqlRow =>
  Object.fromEntries(Object.entries(row).map(([name, value]) => [name.toLowerCase(), value]));

/**
 * A row without its key and its rule's id. Upgraded tables have no types, and hold numbers as texts where an
 * older app wrote them so: each value is given the type that today's layout declares.
 */
function typed<Row>(table: Table, row: SqlRow): Row {
  const columns = Object.entries(tables[table]).filter(
    ([name, type]) => name !== 'RuleID' && !/KEY/.test(type),
  );
  const values = columns.map(([name, type]) => {
    const value = row[name.toLowerCase()] ?? null;
    if (type.startsWith('TEXT')) return [name, value === null ? null : String(value)];
    // An older app may have left "undefined" in place of a number.
    const number = Number.parseFloat(`${value}`);
    return [name, Number.isNaN(number) ? null : number];
  });
  return Object.fromEntries(values);
}

/** The whole file, as it is at one moment. */
export async function readRules(): Promise<RulesFile> {
  const results = await onRulesFile(
    [...tablesOfRules, 'LOCATIONINFO'].map(table => [`SELECT * FROM ${table} ORDER BY rowid`]),
  );
  const [heads = [], devices = [], pairs = [], power = [], sensor = [], blocked = [], [location] = []] =
    results.map(rows => rows.map(lowerCased));

  const rules = new Map<string, StoredRule>();
  for (const { ruleid, name, type, state } of heads)
    rules.set(`${ruleid}`, {
      RuleID: `${ruleid}`,
      Name: `${name}`,
      Type: `${type}`,
      State: `${state}`,
      rows: [],
    });
  const each = (rows: SqlRow[], add: (rule: StoredRule, row: SqlRow) => unknown) => {
    for (const row of rows) {
      const rule = rules.get(`${row['ruleid']}`);
      if (rule) add(rule, row);
    }
  };
  // Nothing runs by a row that names no device.
  each(devices, (rule, row) => row['deviceid'] && rule.rows.push(typed('RULEDEVICES', row)));
  each(pairs, (rule, row) => {
    if (row['deviceid'] && row['sensorid'])
      rule.pairs = [...(rule.pairs ?? []), typed('DEVICECOMBINATION', row)];
  });
  each(power, (rule, row) => (rule.powerMessage = typed('RULESNOTIFYMESSAGE', row)));
  each(sensor, (rule, row) => (rule.sensorMessage = typed('SENSORNOTIFICATION', row)));
  each(blocked, rule => (rule.isBlocked = true));

  const place = location && typed<HomeLocation>('LOCATIONINFO', location);
  const seen = ruleLocal.lastRuleId.get() ?? 0;
  const file: RulesFile = {
    rules: [...rules.values()].sort((one, other) => Number(one.RuleID) - Number(other.RuleID)),
    location: place?.latitude && place.longitude ? place : undefined,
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
