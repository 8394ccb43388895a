/** Whether a rule may be saved or enabled beside the stored ones. */
import { ruleKinds, ruleState } from '../../common/constants/rules.ts';
import { kindOf, kinds } from '../model/kind_table.ts';
import type { StoredRule } from '../model/rows.ts';
import { isNotification } from '../model/rule_types.ts';
import { plainRows } from '../model/stored.ts';
import {
  countdownRuleConflict,
  motionRuleConflict,
  nestRuleConflict,
  notificationRuleConflict,
  vantorMotionRuleConflict,
} from './events.ts';
import { type Checker, type Pair, pairing } from './pairs.ts';
import { simpleRuleConflict, timeIntervalRuleConflict } from './schedules.ts';

export const ruleConflict = {
  COUNTDOWN_TIMER: countdownRuleConflict,
  MOTION_CONTROLLED: motionRuleConflict,
  VANTOR_MOTION_CONTROLLED: vantorMotionRuleConflict,
  EVENT_CONTROLLED: nestRuleConflict,
  NOTIFY_ME: notificationRuleConflict,
  TIME_INTERVAL: { INTERVAL: timeIntervalRuleConflict, SIMPLE: simpleRuleConflict },
};

export type Refusal =
  /** It would end when it starts. */
  { clash: 'identical' } | { clash: 'duplicate' | 'conflict'; pair: Pair };

export interface Verdict {
  refusal?: Refusal;
  /** The auto-off rules that have to give way to this schedule. */
  suspensions: StoredRule[];
  overlapsAway: boolean;
}

/** One that waits for firmware comes back without being checked again, so it counts already. */
const asMeant = (rule: StoredRule): StoredRule =>
  rule.isBlocked ? { ...rule, State: ruleState.ENABLED } : rule;

function checkerOf(rule: StoredRule, isSaving: boolean): Checker | undefined {
  const kind = kindOf(rule);
  const key = kind && kinds[kind].checker;
  if (key !== 'TIME_INTERVAL') return key && ruleConflict[key];
  return ruleConflict[key][rule.Type === ruleKinds.SIMPLE_SWITCH && !isSaving ? 'SIMPLE' : 'INTERVAL'];
}

/** `rule` has the state that it is meant to get. The first refusal ends the check; its own stored self is left out. */
export function verifyRuleDuplicatesAndConflicts(
  rule: StoredRule,
  stored: readonly StoredRule[],
  { isSaving }: { isSaving: boolean },
): Verdict {
  const refuse = (refusal: Refusal): Verdict => ({ refusal, suspensions: [], overlapsAway: false });
  const verdict: Verdict = { suspensions: [], overlapsAway: false };
  const checker = checkerOf(rule, isSaving);
  if (!checker) return verdict;
  if (rule.Type !== ruleKinds.SIMPLE_SWITCH && plainRows(rule).some(row => row.RuleDuration === 0))
    return refuse({ clash: 'identical' });

  // On purpose, an edited notification of a sensor is compared with no other.
  const isEdit = isSaving && stored.some(({ RuleID }) => RuleID === rule.RuleID);
  if (isEdit && isNotification(rule.Type) && rule.Type !== ruleKinds.ORLANT_RULE) return verdict;

  const pairsWith = pairing(rule);
  for (const other of stored.map(asMeant)) {
    if (other.RuleID === rule.RuleID || !checker.concerns(rule, other)) continue;
    for (const ofDevice of pairsWith(other))
      for (const pair of ofDevice) {
        const clash = checker.compare(pair, isSaving);
        if (clash === 'duplicate' || clash === 'conflict') return refuse({ clash, pair });
        verdict.overlapsAway ||= checker.overlapsAway?.(pair) ?? false;
        if (clash === 'suspension' && !verdict.suspensions.includes(other)) verdict.suspensions.push(other);
        if (clash === 'settled') break;
      }
  }
  return verdict;
}
