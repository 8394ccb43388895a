/** Changes that only the phone's file has. A download replaces that file, and they must outlive it. */
import type { Change } from './change.ts';
import { type HomeLocation, nextRuleId, type RulesFile, type StoredRule } from './rows.ts';

export interface Unsent {
  gone: StoredRule[];
  made: StoredRule[];
  location?: HomeLocation;
}

/** Without its id: another phone may have given the same one to another rule. */
const contentOf = (rule: StoredRule): string => JSON.stringify({ ...rule, RuleID: '' });

function except(rules: readonly StoredRule[], others: readonly StoredRule[]): StoredRule[] {
  const known = new Set(others.map(contentOf));
  return rules.filter(rule => !known.has(contentOf(rule)));
}

/** With one more change, which made `after` of `before`. */
export function addUnsent(unsent: Unsent | undefined, before: RulesFile, after: RulesFile): Unsent {
  const { gone = [], made = [], location } = unsent ?? {};
  const removed = except(before.rules, after.rules);
  const hasMoved = JSON.stringify(before.location) !== JSON.stringify(after.location);
  return {
    gone: [...gone, ...except(removed, made)],
    made: [...except(made, removed), ...except(after.rules, before.rules)],
    location: hasMoved ? after.location : location,
  };
}

/** What brings them into a file, whether that has them already or not. */
export function redo({ gone, made, location }: Unsent, file: RulesFile): Change & { put: StoredRule[] } {
  const rules = except(file.rules, gone);
  const remove = file.rules.filter(rule => !rules.includes(rule)).map(({ RuleID }) => RuleID);
  const put = except(made, rules).map(rule => {
    const isTaken = rules.some(({ RuleID }) => RuleID === rule.RuleID);
    const placed = isTaken ? { ...rule, RuleID: nextRuleId({ rules }) } : rule;
    rules.push(placed);
    return placed;
  });
  return { remove, put, location };
}
