/** The rule that a save puts into the file. */
import { ruleState } from '../../common/constants/rules.ts';
import { findEdited, mergeRule } from './merge.ts';
import type { RuleRecord } from './record.ts';
import { nextRuleId, notificationOf, type RulesFile, type StoredRule, shownName } from './rows.ts';
import { isNotification } from './rule_types.ts';
import { toStored } from './stored.ts';

const YEAR_2001 = Date.UTC(2001, 0, 1);

/** The seconds since 2001, by which devices and cloud service know a notification. */
function newNotifyRuleID({ rules }: RulesFile, now: number): number {
  const taken = new Set(rules.map(rule => Number(notificationOf(rule)?.NotifyRuleID)));
  let id = Math.trunc((now - YEAR_2001) / 1000);
  while (taken.has(id)) id++;
  return id;
}

/** An editor shows a rule that waits for firmware as one that runs. */
const asMeant = ({ isBlocked, ...rule }: StoredRule): StoredRule =>
  isBlocked ? { ...rule, State: ruleState.ENABLED } : rule;

/** An edited rule as it stands in the file by now. Nothing when another phone has deleted it. */
export function findOpened(opened: RuleRecord, { rules }: RulesFile): StoredRule | undefined {
  const known = toStored(opened, `${opened.id}`);
  if (known) return findEdited(rules, known);
  // What another app has written, this one can't always write.
  return rules.find(rule => Number(rule.RuleID) === opened.id && shownName(rule.Name) === opened.RuleName);
}

/**
 * Nothing when the record is incomplete. `opened` is an edited rule as its editor got it: what nobody has changed in
 * the editor stays as another phone may have made it since.
 */
export function ruleToSave(
  record: RuleRecord,
  file: RulesFile,
  opened?: RuleRecord,
  now = Date.now(),
): StoredRule | undefined {
  const old = opened && findOpened(opened, file);
  const SensorDuration = isNotification(record.RuleType)
    ? ((old && notificationOf(old)?.NotifyRuleID) ?? newNotifyRuleID(file, now))
    : undefined;
  const stored = (from: RuleRecord) => toStored({ ...from, SensorDuration }, old?.RuleID ?? nextRuleId(file));
  const rule = stored(record);
  if (!old || !rule) return rule;
  const there = asMeant(old);
  return mergeRule(stored(opened) ?? there, rule, there);
}
