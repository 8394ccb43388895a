/** The rule that a save puts into the file. */
import { kindOf } from './kind_table.ts';
import type { RuleRecord } from './record.ts';
import { nextRuleId, notificationOf, type RulesFile, type StoredRule, shownName } from './rows.ts';
import { isNotification } from './rule_types.ts';
import { toRecord, toStored } from './stored.ts';

const YEAR_2001 = Date.UTC(2001, 0, 1);

/** The seconds since 2001, by which devices and cloud service know a notification. */
function newNotifyRuleID({ rules }: RulesFile, now: number): number {
  const taken = new Set(rules.map(rule => Number(notificationOf(rule)?.NotifyRuleID)));
  let id = Math.trunc((now - YEAR_2001) / 1000);
  while (taken.has(id)) id++;
  return id;
}

const contentOf = (rule?: StoredRule): string =>
  JSON.stringify([rule?.Type, rule?.rows, rule?.powerMessage, rule?.sensorMessage]);

/**
 * After another phone's file has come, the id may be that of another rule, which mustn't be lost. The rule itself may
 * have a new name or id by then. If it weren't found, it would run on beside its edit.
 */
function editedRule({ rules }: RulesFile, { id, kind }: RuleRecord, opened?: RuleRecord) {
  const alike = rules.filter(rule => kindOf(rule) === kind);
  const hasId = (rule: StoredRule) => Number(rule.RuleID) === id;
  if (!opened) return alike.find(hasId);
  const hasName = (rule: StoredRule) => shownName(rule.Name) === opened.RuleName;
  const before = toStored(opened, '');
  const isUnchanged = (rule: StoredRule) => {
    const record = toRecord(rule);
    return before && record && contentOf(toStored(record, '')) === contentOf(before);
  };
  return (
    alike.find(rule => hasId(rule) && hasName(rule)) ??
    alike.find(rule => (hasId(rule) || hasName(rule)) && isUnchanged(rule))
  );
}

/** Nothing when the record is incomplete. `opened` is an edited rule as its editor got it. */
export function ruleToSave(
  record: RuleRecord,
  file: RulesFile,
  opened?: RuleRecord,
  now = Date.now(),
): StoredRule | undefined {
  const old = editedRule(file, record, opened);
  const SensorDuration = isNotification(record.RuleType)
    ? ((old && notificationOf(old)?.NotifyRuleID) ?? newNotifyRuleID(file, now))
    : undefined;
  const rule = toStored({ ...record, SensorDuration }, old?.RuleID ?? nextRuleId(file));
  const asOpened = old && toRecord(old);
  if (!rule || !asOpened || contentOf(rule) !== contentOf(toStored(asOpened, rule.RuleID))) return rule;
  // Other apps write rows that a record can't quite say. They stay as long as nobody changes them.
  const { isBlocked: _, ...stays } = old;
  return { ...stays, Name: rule.Name, State: rule.State };
}
