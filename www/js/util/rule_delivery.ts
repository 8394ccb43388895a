/** A change of the rules as a person sees it: the progress, and at its one end a page or a message. */

import { items } from '../../lang/lang.ts';
import { type ReturnPoint, returnPoints } from '../common/constants/rules.ts';
import { filePath } from '../common/pages.ts';
import { changeRules, type Decide, type Outcome } from '../rulebook/delivery/course.ts';
import type { Road } from '../rulebook/delivery/road.ts';
import { showAlertMsg } from './alert.ts';
import { holdPage } from './hold.ts';
import { loadUrl } from './navigation.ts';
import { tellPerson } from './popup.ts';
import { hideModal, progress, showModal, splash } from './progress.ts';
import { leaveAfterChange } from './rule_exits.ts';

export const showRuleNotSavedErrorPopup = (): Promise<unknown> =>
  tellPerson({
    id: 'rule_not_saved_pop_up',
    title: items.RuleCannotSave_Title,
    text: items.RuleCantBeSaved,
  });

/** Tells that the rules are what they were. Ends when the person has read it. */
export async function reportRuleSaveError(outcome: Outcome, goBack?: ReturnPoint): Promise<void> {
  const isOutOfStep = outcome === 'outOfStep';
  if (!isOutOfStep || goBack !== returnPoints.LOCATION_SETTINGS)
    await showAlertMsg(outcome === 'noRoom' ? items.RULES_NO_ROOM : items.RULE_SAVE_FAIL, 'ruleSaveFail');
  if (isOutOfStep) await showRuleNotSavedErrorPopup();
}

/** Tells that devices may still run the rules as they were. */
export const tellUndelivered = (): Promise<unknown> =>
  showAlertMsg(items.RULE_NOT_DELIVERED, 'ruleNotDelivered');

export interface DeliveryOptions {
  /** Where to go afterwards: the rule list by default, or "stay". */
  goBack?: ReturnPoint | 'stay';
  /** What the progress says. */
  status?: string;
}

/**
 * Saves, enables, disables or deletes rules, or moves the home. The page is left when the phone's file has
 * the change; otherwise it stays as it is, so that the person can try again.
 */
export const deliverRules = (decide: Decide, options: DeliveryOptions = {}): Promise<Outcome> =>
  holdPage(() => deliver(decide, options));

async function deliver(decide: Decide, options: DeliveryOptions): Promise<Outcome> {
  const { goBack, status = items.RULE_STATUS_SENDING_DB } = options;
  let road: Road = 'home';
  const outcome = await changeRules(decide, {
    onWritten: taken => {
      road = taken;
      splash.hide();
      showModal(status);
    },
  });
  splash.hide();
  hideModal();
  progress.hide();

  const returnPoint = goBack === 'stay' ? undefined : goBack;
  if (outcome === 'remoteAccessOff') loadUrl(filePath.REMOTE_NOT_AVAILABLE);
  if (outcome === 'tooNew') loadUrl(filePath.UPDATE_APP);
  if (['failed', 'outOfStep', 'noRoom'].includes(outcome)) await reportRuleSaveError(outcome, returnPoint);
  if (outcome === 'undelivered') await tellUndelivered();
  if ((outcome === 'delivered' || outcome === 'undelivered') && goBack !== 'stay')
    leaveAfterChange(road, returnPoint);
  return outcome;
}
