/**
 * Three ways to one rule: as it was, as somebody has made it here, and as it is there by now. What was changed here
 * wins, and the rest stays as it is there.
 */
import { isRecord } from '../../common/shapes.ts';
import { fitEndActions } from './entries.ts';
import { kindOf } from './kind_table.ts';
import type { RuleRecord } from './record.ts';
import type { StoredRule } from './rows.ts';
import { toRecord, toStored } from './stored.ts';

const inOrder = (_name: string, value: unknown): unknown =>
  isRecord(value) ? Object.fromEntries(Object.entries(value).sort()) : value;

/** Whatever the order of their fields. */
export const isEqual = (one: unknown, other: unknown): boolean =>
  JSON.stringify(one, inOrder) === JSON.stringify(other, inOrder);

/** What a rule does, whatever it is called and whether it runs. */
const contentOf = ({ Type, rows, pairs, powerMessage, sensorMessage }: StoredRule) => ({
  Type,
  rows,
  pairs,
  powerMessage,
  sensorMessage,
});

/** As this app would write it: others write some rows in their own way. */
function inOurWords(rule: StoredRule): StoredRule {
  const record = toRecord(rule);
  return (record && toStored(record, rule.RuleID)) ?? rule;
}

export const doesTheSame = (one: StoredRule, other: StoredRule): boolean =>
  isEqual(contentOf(one), contentOf(other)) ||
  isEqual(contentOf(inOurWords(one)), contentOf(inOurWords(other)));

export const sharesDevice = (one: StoredRule, other: StoredRule): boolean =>
  one.rows.some(({ DeviceID }) => other.rows.some(row => row.DeviceID === DeviceID));

const likely = (rules: readonly StoredRule[], known: StoredRule): StoredRule[] =>
  rules.filter(rule => kindOf(rule) === kindOf(known));

/**
 * The one of the rules that was `known`. Ids are given again, and somebody may have renamed or changed it: so two of
 * these must be as they were.
 */
export function findRule(rules: readonly StoredRule[], known: StoredRule): StoredRule | undefined {
  const alike = likely(rules, known);
  const hasId = ({ RuleID }: StoredRule) => RuleID === known.RuleID;
  const hasName = ({ Name }: StoredRule) => Name === known.Name;
  return (
    alike.find(rule => hasId(rule) && hasName(rule)) ??
    alike.find(rule => (hasId(rule) || hasName(rule)) && doesTheSame(rule, known))
  );
}

/** The same for one that somebody edits here. It would rather be mistaken for another than stand there twice. */
export const findEdited = (rules: readonly StoredRule[], known: StoredRule): StoredRule | undefined =>
  findRule(rules, known) ??
  likely(rules, known).find(rule => rule.RuleID === known.RuleID && sharesDevice(rule, known));

/** One thing as it was, as it is here, as it is there, and as it was handed over, which may have arrived. */
type Versions<Thing> = [was: Thing, is: Thing, there: Thing, handed: Thing];

/** What was handed over and has been changed there since was changed there last. */
const isOurs = ([was, is, there, handed]: Versions<unknown>): boolean =>
  !isEqual(is, isEqual(there, was) ? was : handed);

const pick = <Thing>(versions: Versions<Thing>): Thing => versions[isOurs(versions) ? 1 : 2];

const each = <Thing, Part>(versions: Versions<Thing>, read: (thing: Thing) => Part): Versions<Part> =>
  versions.map(read) as Versions<Part>;

function mergeFields<Fields extends object>(versions: Versions<Fields>): Fields {
  const [, is, there] = versions;
  const names = Object.keys({ ...there, ...is }) as (keyof Fields)[];
  const picked = names.map(name => [name, pick(each(versions, fields => fields[name]))]);
  return Object.fromEntries(picked.filter(([, value]) => value !== undefined)) as Fields;
}

/** Times that follow the sun stand in several fields, which only make sense together. */
const timesOf = ({ RuleType, SelectedDayOrRange, When, SRSSSelectedDays }: RuleRecord) => ({
  RuleType,
  SelectedDayOrRange,
  When,
  SRSSSelectedDays,
});

const byDevice = ['Devices', 'Sensors', 'nests'] as const;

/** When both have taken out what the other one left, it keeps what it has here: a rule without devices is none. */
function mergeDevices(versions: Versions<object>): object {
  const [, is] = versions;
  const merged = mergeFields(versions);
  return Object.keys(merged).length ? merged : is;
}

function mergeRecords(versions: Versions<RuleRecord>): RuleRecord {
  const merged = mergeFields(versions);
  for (const name of byDevice)
    if (merged[name])
      Object.assign(merged, { [name]: mergeDevices(each(versions, record => record[name] ?? {})) });
  return fitEndActions({ ...merged, ...pick(each(versions, timesOf)) });
}

function mergeContent(versions: Versions<StoredRule>): StoredRule {
  const [was, is, there, handed] = versions;
  if (doesTheSame(was, is) && doesTheSame(handed, is)) return there;
  if (doesTheSame(was, there)) return is;
  const records = each(versions, toRecord);
  const merged = records.every(Boolean) && mergeRecords(records as Versions<RuleRecord>);
  return (merged && toStored(merged, is.RuleID)) || is;
}

const runsOf = ({ State, isBlocked }: StoredRule) => ({ State, ...(isBlocked && { isBlocked }) });

/** It keeps the id that it has there. */
export function mergeRule(
  was: StoredRule,
  is: StoredRule,
  there: StoredRule,
  handed: StoredRule = was,
): StoredRule {
  const versions: Versions<StoredRule> = [was, is, there, handed];
  const { isBlocked: _, ...content } = mergeContent(versions);
  const Name = pick(each(versions, rule => rule.Name));
  const merged = { ...content, RuleID: there.RuleID, Name, ...pick(each(versions, runsOf)) };
  return isEqual(merged, there) ? there : merged;
}
