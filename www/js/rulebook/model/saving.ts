/** The rule that a save puts into the file. */
import type { RuleRecord } from './record.ts';
import { doesTheSame, nextRuleId, notificationOf, type RulesFile, type StoredRule } from './rows.ts';
import { isNotification } from './rule_types.ts';
import { toRecord, toStored } from './stored.ts';

const YEAR_2001 = Date.UTC(2001, 0, 1);

/** The seconds since 2001, by which devices and cloud service know a notification. */
export function newNotifyRuleID({ rules }: RulesFile, now = Date.now()): number {
  const taken = new Set(rules.map(rule => Number(notificationOf(rule)?.NotifyRuleID)));
  let id = Math.trunc((now - YEAR_2001) / 1000);
  while (taken.has(id)) id++;
  return id;
}

/** Nothing when the record is incomplete. `stored` is an edited rule as its editor got it. */
export function ruleToSave(
  record: RuleRecord,
  file: RulesFile,
  stored?: StoredRule,
  now = Date.now(),
): StoredRule | undefined {
  const SensorDuration = isNotification(record.RuleType)
    ? ((stored && notificationOf(stored)?.NotifyRuleID) ?? newNotifyRuleID(file, now))
    : undefined;
  const write = (from: RuleRecord) =>
    toStored({ ...from, SensorDuration }, stored?.RuleID ?? nextRuleId(file));
  const rule = write(record);
  const read = stored && toRecord(stored);
  const asRead = read && write(read);
  if (!rule || !asRead || !doesTheSame(rule, asRead)) return rule;
  // Another app may have written its rows in its own way.
  const { isBlocked: _, ...kept } = stored;
  return { ...kept, Name: rule.Name, State: rule.State };
}
