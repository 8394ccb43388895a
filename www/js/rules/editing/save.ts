/** Saving, enabling, disabling and deleting a rule, from the tap to the next page or the message. */
import { items } from '../../../lang/lang.ts';
import { ruleState } from '../../common/constants/rules.ts';
import { filePath } from '../../common/pages.ts';
import { isAway } from '../../common/whereabouts.ts';
import { verifyRuleDuplicatesAndConflicts } from '../../rulebook/checks/verify_rule.ts';
import type { Decide, Outcome } from '../../rulebook/delivery/course.ts';
import { lackingFeature } from '../../rulebook/delivery/gates.ts';
import type { Change } from '../../rulebook/model/change.ts';
import type { RuleRecord } from '../../rulebook/model/record.ts';
import { isEnabled, isEqual, type RulesFile, type StoredRule } from '../../rulebook/model/rows.ts';
import { isNotification, isSetOffByModule, keepsHead } from '../../rulebook/model/rule_types.ts';
import { ruleToSave } from '../../rulebook/model/saving.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { holdPage } from '../../util/hold.ts';
import { loadUrl } from '../../util/navigation.ts';
import { splash } from '../../util/progress.ts';
import { deliverRules } from '../../util/rule_delivery.ts';
import { rulesWithoutSensor } from '../../util/rule_lists.ts';
import { defaultName, isEditing } from './draft.ts';
import {
  askAboutFirmware,
  askForWhatIsMissing,
  BACK,
  leaveRules,
  showConflictDuplicateMessage,
  showDeleted,
  showIncomplete,
  showNoSensor,
  showSuspension,
} from './popups.ts';

let isBusy = false;

/** What the person has agreed to on this rule's way, by question. */
const answers = new Map<string, string>();
let hasAgreed = false;

/** Nothing when it had to be asked: another phone may have saved meanwhile, so whoever agrees begins with its file. */
async function answerTo(question: string, ask: () => Promise<string>): Promise<string | undefined> {
  if (answers.has(question)) return answers.get(question);
  const answer = await ask();
  hasAgreed = answer !== BACK;
  if (hasAgreed) answers.set(question, answer);
  return undefined;
}

async function deliver(decide: Decide, status?: string): Promise<Outcome> {
  hasAgreed = false;
  splash.show();
  const outcome = await deliverRules(decide, { status });
  return hasAgreed ? deliver(decide, status) : outcome;
}

/** A tap while another is on its way does nothing. */
async function run(decide: Decide, status?: string): Promise<Outcome> {
  if (isBusy) return 'unchanged';
  isBusy = true;
  ruleSession.away_conflict.remove();
  answers.clear();
  try {
    const outcome = await holdPage(() => deliver(decide, status));
    if (outcome !== 'delivered' && outcome !== 'undelivered') {
      ruleSession.away_conflict.remove();
      ruleSession.PENDING_FIRMWARE.remove();
    }
    return outcome;
  } finally {
    isBusy = false;
  }
}

/** Takes a rule through the firmware gates and its check. Nothing when it stops at one of them. */
async function admit(rule: StoredRule, file: RulesFile, isSaving: boolean): Promise<Change | undefined> {
  // The next look at the rules would disable it again.
  if (isSetOffByModule(rule.Type) && !isAway() && (await rulesWithoutSensor({ rules: [rule] })).length)
    return void (await showNoSensor());
  // A disabled rule isn't blocked: the update would enable it.
  const lacking = isEnabled(rule) && (await lackingFeature(rule));
  const answer = lacking && (await answerTo(lacking, () => askAboutFirmware(lacking)));
  if (lacking && !answer) return undefined;
  const wantsUpdate = answer === 'update';
  if (wantsUpdate && isSaving && isNotification(rule.Type))
    return void (lacking === 'sun' ? loadUrl : leaveRules)(filePath.MORE_NEW_FIRMWARE);

  const verdict = verifyRuleDuplicatesAndConflicts(rule, file.rules, { isSaving });
  if (verdict.refusal) return void (await showConflictDuplicateMessage(rule, verdict.refusal, isSaving));
  const disable = verdict.suspensions.map(({ RuleID }) => RuleID);
  if (disable.length && !(await answerTo('suspension', showSuspension))) return undefined;

  if (wantsUpdate) ruleSession.PENDING_FIRMWARE.set('pendingFirmware');
  if (verdict.overlapsAway) ruleSession.away_conflict.set('1');
  // An edit leaves the state of some kinds alone, whatever their devices can run.
  const isRunning = file.rules.some(each => each.RuleID === rule.RuleID && isEnabled(each));
  const waits = lacking && !(isRunning && keepsHead(rule.Type));
  if (waits) return { put: [{ ...rule, State: ruleState.DISABLED, isBlocked: true }], disable };
  return isSaving ? { put: [rule], disable } : { enable: [rule.RuleID], disable };
}

/** A page acts on what it shows. When the file holds another rule by now, the list shows what has become of it. */
async function ifThere(
  shown: StoredRule | null,
  file: RulesFile,
  decide: () => ReturnType<Decide>,
): Promise<Change | undefined> {
  if (file.rules.some(rule => isEqual(rule, shown))) return decide();
  await showDeleted();
  loadUrl(filePath.ENABLED_RULES);
  return undefined;
}

export async function saveRule(record: RuleRecord): Promise<Outcome> {
  const missing = !isBusy && askForWhatIsMissing(record);
  if (missing) return missing.then(() => 'unchanged');
  ruleSession.RULE_NEW.set(record);
  const named = { ...record, RuleName: record.RuleName || defaultName(record.kind) };
  return run(file => {
    const stored = isEditing(record) ? ruleSession.STORED_BEFORE_EDIT.get() : undefined;
    const save = async () => {
      const rule = ruleToSave(named, file, stored ?? undefined);
      return rule ? admit(rule, file, true) : void (await showIncomplete());
    };
    return stored === undefined ? save() : ifThere(stored, file, save);
  });
}

/**
 * For the editors that keep their record in `RULE_NEW`. Its kind says which save it gets.
 * Nothing in the app needs it.
 */
export const saveNewRule_RULES_RULEDEVICES = (_ruleType: string, ruleObj: RuleRecord): Promise<Outcome> =>
  saveRule(ruleSession.RULE_NEW.get() ?? ruleObj);

/** Nothing in the app needs it. */
export const saveNewTimerRule_RULES_RULEDEVICES = saveNewRule_RULES_RULEDEVICES;

export const enableRule = (rule: StoredRule): Promise<Outcome> =>
  run(
    file => ifThere(rule, file, () => admit({ ...rule, State: ruleState.ENABLED }, file, false)),
    items.RULE_STATUS_AUTO_ENABLING_RULES,
  );

export const disableRule = (rule: StoredRule): Promise<Outcome> =>
  run(
    file => ifThere(rule, file, () => ({ disable: [rule.RuleID] })),
    items.RULE_STATUS_AUTO_DISABLING_RULES,
  );

export const deleteRule = (rule: StoredRule): Promise<Outcome> =>
  run(file => ifThere(rule, file, () => ({ remove: [rule.RuleID] })), items.RULE_STATUS_DELETING_RULE);
