/*
 * Puts a rules file into an old or odd state, mostly by plain SQL, lets the store's own code
 * upgrade, write or read it, and compares the outcome. Two views of the file are used:
 * `onRulesFile` shows the raw rows with the types that SQLite holds, and `readRules` shows the
 * rules after `typed` has evened those types out. A test that is about storage therefore needs the
 * first, and one about what the app sees needs the second.
 */
import { expect, test, vi } from 'vitest';
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { ruleKinds } from '../../common/constants/rules.ts';
import { plugins } from '../../common/constants/services.ts';
import type { Statement } from '../../common/database.ts';
import { fetchRules } from '../delivery/file.ts';
import { home } from '../delivery/test_home.ts';
import { row, rule } from '../model/test_rules.ts';
import { readRules } from './read.ts';
import { DBCreate, onRulesFile, tables } from './tables.ts';
import { backupRestoreRulesDevice, upgradeDB } from './upgrade.ts';
import { writeChange } from './write.ts';

vi.setConfig({ testTimeout: 30_000, hookTimeout: 60_000 });

/**
 * The results come in the order of the names: index 1 holds the device rows, index 2 the location.
 */
const everything = () =>
  onRulesFile(['RULES', 'RULEDEVICES', 'LOCATIONINFO'].map(table => [`SELECT * FROM ${table}`]));
const layout = async () => Number(await ask(plugins.DEVICE, actions.READ_PRAGA_VERSION));

test.each([13, 17, 19] as const)('a file of %i columns keeps every value', async columns => {
  await home.rulesFile(columns);
  await ask(plugins.DEVICE, actions.READ_DB_FROM_PLUGIN);
  // A null has to come through the copy as null, not as a default or an empty text.
  await onRulesFile([['UPDATE RULEDEVICES SET Level = NULL WHERE rowid = 1']]);
  const before = await everything();
  expect(Object.keys(before[1]![0]!)).toHaveLength(columns);
  expect(before[2]).toHaveLength(1);

  await fetchRules('home');
  const after = await everything();
  // Not `toEqual`: upgraded rows also have the columns that the old table lacked.
  expect(after).toMatchObject(before);
  expect(Object.keys(after[1]![0]!)).toEqual(Object.keys(tables.RULEDEVICES));
  expect(await layout()).toBe(6);
});

test('an empty old table is upgraded too, and takes new rules', async () => {
  await onRulesFile([
    ['DROP TABLE RULEDEVICES'],
    ['CREATE TABLE RULEDEVICES (RuleDevicePK, RuleID, DeviceID)'],
  ]);
  // NaN equals no version, so LOCATIONINFO is left alone. Without rows `columnsOf` finds no
  // columns, and the table is made anew with today's types.
  await upgradeDB(Number.NaN);
  // Quotes and SQL in a value must come back letter by letter, which holds because `insert` binds
  // values instead of joining them into the statement.
  const saved = rule(20, 'Time Interval', [row("uuid:'); DROP TABLE RULES")], {
    Name: "&quot;Tom's&quot;",
    isBlocked: true,
  });
  await writeChange({ put: [saved] });
  expect((await readRules()).rules.at(-1)).toEqual(saved);
});

// `withTexts` hands over Type as '5'. An INTEGER column turns that into 5, but a column without a
// type would keep the text, and `Type = 5` would not match it.
test.each<[string, Statement[]]>([
  ['a new file', []],
  [
    'an empty one that had no types',
    [['DROP TABLE RULEDEVICES'], [`CREATE TABLE RULEDEVICES (${Object.keys(tables.RULEDEVICES)})`]],
  ],
])('in %s devices find a thermostat rule by its number', async (_, statements) => {
  await home.reset('default');
  await DBCreate();
  await ask(plugins.DEVICE, actions.COPY_DB_SKELETON);
  await fetchRules('home');
  await onRulesFile(statements);
  await fetchRules('home');
  await writeChange({ put: [rule(1, ruleKinds.EVENT_CONTROLLED, [row('a', { Type: 5 })])] });
  const [found] = await onRulesFile([['SELECT DeviceID FROM RULEDEVICES WHERE Type = 5']]);
  expect(found).toEqual([{ DeviceID: 'a' }]);
});

test('rules stay whole when the shell leaves out what is null, and another app had other capitals', async () => {
  await onRulesFile([['UPDATE RULEDEVICES SET CountdownTime = NULL, ProductName = NULL WHERE rowid = 1']]);
  const { rules } = await readRules();
  await onRulesFile([
    ['ALTER TABLE RULES RENAME COLUMN RuleID TO RuleId'],
    ['ALTER TABLE RULEDEVICES RENAME COLUMN DeviceID TO deviceid'],
  ]);
  // Read after the renaming: a rebuild would bring back the spelling `DeviceID`, and the last
  // comparison would fail.
  const before = await everything();
  await home.patch({ rowsAsText: true });
  await fetchRules('home');
  expect((await readRules()).rules).toEqual(rules);
  await home.patch({ rowsAsText: false });
  expect(await everything()).toEqual(before);
});

test('what devices read has the types that they expect', async () => {
  await writeChange({ put: [rule(20, 'Time Interval', [row('a')])] });
  const [[head] = [], [line] = []] = await onRulesFile([
    ["SELECT * FROM RULES WHERE RuleID = '20'"],
    ['SELECT RuleID, typeof(StartAction) AS action FROM RULEDEVICES WHERE RuleID = 20'],
  ]);
  // RULES declares no type for its id, so the text '20' stays text, while RULEDEVICES holds the
  // number 20.
  expect(head).toMatchObject({
    RuleID: '20',
    RuleOrder: 2,
    StartDate: '12201983',
    State: '1',
    Sync: 'NOSYNC',
  });
  expect(line).toEqual({ RuleID: 20, action: 'real' });
});

// Where the head is kept, only its name and state are updated, so 7 stays. Otherwise it is deleted
// and inserted again with 2.
test.each([
  [ruleKinds.TIME_INTERVAL, 2],
  [ruleKinds.NOTIFY_ME, 7],
  [ruleKinds.EVENT_CONTROLLED, 7],
])('a "%s" rule that another app has put in order 7 has order %i after an edit', async (kind, RuleOrder) => {
  const edit = (Name: string, id: string) => writeChange({ put: [rule(20, kind, [row(id)], { Name })] });
  await edit('Old', 'a');
  await onRulesFile([["UPDATE RULES SET RuleOrder = 7 WHERE RuleID = '20'"]]);
  await edit('New', 'b');
  const [heads] = await onRulesFile([["SELECT Name, RuleOrder FROM RULES WHERE RuleID = '20'"]]);
  expect(heads).toEqual([{ Name: 'New', RuleOrder }]);
  expect((await readRules()).rules.at(-1)!.rows).toEqual([row('b')]);
});

test('an upgraded table keeps the texts of a thermostat rule', async () => {
  await home.rulesFile(19);
  await fetchRules('home');
  const saved = rule(20, ruleKinds.EVENT_CONTROLLED, [row('a')]);
  await writeChange({ put: [saved] });
  const [[line] = []] = await onRulesFile([['SELECT * FROM RULEDEVICES WHERE RuleID = 20']]);
  // GroupID, StartTime and Level have no type in the upgraded layout and stay texts. StartAction
  // and EndTime are declared INTEGER there. Reading turns '28800' back into 28800.
  expect(line).toMatchObject({
    GroupID: '0',
    StartTime: '28800',
    Level: '-1',
    StartAction: 1,
    EndTime: 72000,
  });
  expect((await readRules()).rules.at(-1)).toEqual(saved);
});

// `parseFloat` makes NaN of both, which `typed` turns into null.
test.each(['', 'undefined'])('a time that an older app has left as %j is none', async value => {
  await onRulesFile([['UPDATE RULEDEVICES SET StartTime = ? WHERE RuleID = 1', [value]]]);
  expect((await readRules()).rules[0]!.rows[0]!.StartTime).toBeNull();
});

test('a row that names no device takes no rule along', async () => {
  const before = await readRules();
  await onRulesFile([
    ['INSERT INTO RULEDEVICES (RuleID, DayID) SELECT RuleID, 0 FROM RULES'],
    ['INSERT INTO DEVICECOMBINATION (RuleID) SELECT RuleID FROM RULES'],
  ]);
  expect(await readRules()).toEqual(before);
});

// One missing coordinate is enough to drop the whole location.
test.each([
  ['latitude', ''],
  ['longitude', null],
])('a home whose %s is %j has yet to tell where it is', async (column, value) => {
  await onRulesFile([[`UPDATE LOCATIONINFO SET ${column} = ?`, [value]]]);
  expect((await readRules()).location).toBeUndefined();
});

test('a rebuilt table has the same rules', async () => {
  // Compared through `readRules`, as the rebuilt rows get new keys, which it leaves out.
  const before = await readRules();
  await backupRestoreRulesDevice();
  expect(await readRules()).toEqual(before);
});
