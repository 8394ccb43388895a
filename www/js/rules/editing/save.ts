/** Saving, enabling, disabling and deleting a rule, from the tap to the next page or the message. */
import { items } from '../../../lang/lang.ts';
import { ruleState } from '../../common/constants/rules.ts';
import { filePath } from '../../common/pages.ts';
import { verifyRuleDuplicatesAndConflicts } from '../../rulebook/checks/verify_rule.ts';
import type { Decide, Outcome } from '../../rulebook/delivery/course.ts';
import { lackingFeature } from '../../rulebook/delivery/gates.ts';
import type { Change } from '../../rulebook/model/change.ts';
import type { RuleRecord } from '../../rulebook/model/record.ts';
import { isEnabled, type RulesFile, type StoredRule } from '../../rulebook/model/rows.ts';
import { isNotification, keepsHead } from '../../rulebook/model/rule_types.ts';
import { findOpened, ruleToSave } from '../../rulebook/model/saving.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { holdPage } from '../../util/hold.ts';
import { loadUrl } from '../../util/navigation.ts';
import { splash } from '../../util/progress.ts';
import { deliverRules } from '../../util/rule_delivery.ts';
import { defaultName } from './draft.ts';
import {
  askAboutFirmware,
  askForWhatIsMissing,
  BACK,
  leaveRules,
  showConflictDuplicateMessage,
  showDeleted,
  showIncomplete,
  showSuspension,
} from './popups.ts';

/** A rule as a page shows it. */
export type Shown = Pick<StoredRule, 'RuleID' | 'Name' | 'Type'>;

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
  const outcome = await holdPage(() => deliver(decide, status));
  if (outcome !== 'delivered' && outcome !== 'undelivered') {
    ruleSession.away_conflict.remove();
    ruleSession.PENDING_FIRMWARE.remove();
  }
  isBusy = false;
  return outcome;
}

/** Takes a rule through the firmware gates and its check. Nothing when it stops at one of them. */
async function admit(rule: StoredRule, file: RulesFile, isSaving: boolean): Promise<Change | undefined> {
  // A disabled rule isn't blocked: the update would enable it.
  const lacking = isEnabled(rule) && (await lackingFeature(rule));
  const answer = lacking && (await answerTo(lacking, () => askAboutFirmware(lacking)));
  if (lacking && !answer) return undefined;
  const wantsUpdate = answer === 'update';
  if (wantsUpdate && isSaving && isNotification(rule.Type))
    return void (lacking === 'sun' ? loadUrl : leaveRules)(filePath.MORE_NEW_FIRMWARE);

  const verdict = verifyRuleDuplicatesAndConflicts(rule, file.rules, { isSaving });
  if (verdict.refusal) return void (await showConflictDuplicateMessage(rule, verdict.refusal, isSaving));
  const { suspensions } = verdict;
  const names = suspensions.map(({ Name }) => Name).join('\n');
  if (suspensions.length && !(await answerTo(names, () => showSuspension(suspensions)))) return undefined;

  if (wantsUpdate) ruleSession.PENDING_FIRMWARE.set('pendingFirmware');
  if (verdict.overlapsAway) ruleSession.away_conflict.set('1');
  const disable = suspensions.map(({ RuleID }) => RuleID);
  // An edit leaves the state of some kinds alone, whatever their devices can run.
  const isRunning = file.rules.some(each => each.RuleID === rule.RuleID && isEnabled(each));
  const waits = lacking && !(isRunning && keepsHead(rule.Type));
  if (waits) return { put: [{ ...rule, State: ruleState.DISABLED, isBlocked: true }], disable };
  return isSaving ? { put: [rule], disable } : { enable: [rule.RuleID], disable };
}

/** On to the list, which shows what has become of it. */
async function leaveDeleted(): Promise<undefined> {
  await showDeleted();
  loadUrl(filePath.ENABLED_RULES);
}

export async function saveRule(record: RuleRecord): Promise<Outcome> {
  const missing = !isBusy && askForWhatIsMissing(record);
  if (missing) return missing.then(() => 'unchanged');
  ruleSession.RULE_NEW.set(record);
  const named = { ...record, RuleName: record.RuleName || defaultName(record.kind) };
  return run(async file => {
    const opened = ruleSession.RULE_OBJ_BEFORE_EDIT.get() ?? undefined;
    if (opened && !findOpened(opened, file)) return leaveDeleted();
    const rule = ruleToSave(named, file, opened);
    return rule ? admit(rule, file, true) : void (await showIncomplete());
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

/** Ids are used again. When another phone's file has come in between, the id may be another rule's by now. */
function about(
  shown: Shown,
  status: string,
  decide: (rule: StoredRule, file: RulesFile) => ReturnType<Decide>,
) {
  return run(file => {
    const rule = file.rules.find(({ RuleID }) => RuleID === shown.RuleID);
    const isIt = rule?.Name === shown.Name && rule.Type === shown.Type;
    return isIt ? decide(rule, file) : leaveDeleted();
  }, status);
}

export const enableRule = (shown: Shown): Promise<Outcome> =>
  about(shown, items.RULE_STATUS_AUTO_ENABLING_RULES, (rule, file) =>
    admit({ ...rule, State: ruleState.ENABLED }, file, false),
  );

export const disableRule = (shown: Shown): Promise<Outcome> =>
  about(shown, items.RULE_STATUS_AUTO_DISABLING_RULES, ({ RuleID }) => ({ disable: [RuleID] }));

export const deleteRule = (shown: Shown): Promise<Outcome> =>
  about(shown, items.RULE_STATUS_DELETING_RULE, ({ RuleID }) => ({ remove: [RuleID] }));
