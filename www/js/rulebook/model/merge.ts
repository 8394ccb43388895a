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

function mergeFields<Fields extends object>(was: Fields, is: Fields, there: Fields): Fields {
  const names = Object.keys({ ...there, ...is }) as (keyof Fields)[];
  const picked = names.map(name => [name, (isEqual(was[name], is[name]) ? there : is)[name]]);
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

function mergeRecords(was: RuleRecord, is: RuleRecord, there: RuleRecord): RuleRecord {
  const merged = mergeFields(was, is, there);
  for (const name of byDevice)
    if (merged[name])
      Object.assign(merged, { [name]: mergeFields(was[name] ?? {}, is[name] ?? {}, there[name] ?? {}) });
  return fitEndActions({ ...merged, ...timesOf(isEqual(timesOf(was), timesOf(is)) ? there : is) });
}

function mergeContent(was: StoredRule, is: StoredRule, there: StoredRule): StoredRule {
  if (doesTheSame(was, is)) return there;
  if (doesTheSame(was, there)) return is;
  const [before, here, now] = [toRecord(was), toRecord(is), toRecord(there)];
  return (before && here && now && toStored(mergeRecords(before, here, now), is.RuleID)) || is;
}

const runsOf = ({ State, isBlocked }: StoredRule) => ({ State, ...(isBlocked && { isBlocked }) });

/**
 * It keeps the id that it has there. What was `handed` over without an answer may have arrived: then it is that which
 * somebody has changed there since.
 */
export function mergeRule(
  was: StoredRule,
  is: StoredRule,
  there: StoredRule,
  handed: StoredRule = was,
): StoredRule {
  const baseFor = (read: (rule: StoredRule) => unknown) => (isEqual(read(there), read(was)) ? was : handed);
  const winner = (read: (rule: StoredRule) => unknown) =>
    isEqual(read(baseFor(read)), read(is)) ? there : is;
  const { isBlocked: _, ...content } = mergeContent(baseFor(contentOf), is, there);
  const { RuleID } = there;
  const { Name } = winner(rule => rule.Name);
  const merged = { ...content, RuleID, Name, ...runsOf(winner(runsOf)) };
  return isEqual(merged, there) ? there : merged;
}
