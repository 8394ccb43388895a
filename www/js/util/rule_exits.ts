/** Where the work on the rules file ends: the progress goes, and one page is loaded. */
import { type ReturnPoint, returnPoints } from '../common/constants/rules.ts';
import { filePath } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import type { Road } from '../rulebook/delivery/road.ts';
import { hasRules, ruleSession } from '../rulebook/store/storage.ts';
import { loadPreviousUrl, loadUrl } from './navigation.ts';
import { hideModal } from './progress.ts';

export function leaveFor(page: string): void {
  hideModal();
  loadUrl(page);
}

/** Back to the settings that sent the person here, if they did. */
export function leaveForSettings(goBack?: ReturnPoint): boolean {
  if (goBack === returnPoints.MORE_LOCATION_SETTINGS) leaveFor(filePath.MORE_SETTING_ABOUT);
  else if (goBack === returnPoints.LOCATION_SETTINGS) {
    hideModal();
    loadPreviousUrl();
  } else return false;
  return true;
}

/** On to a firmware update that waits, or back to the devices if one was edited. */
export function leaveForErrand(hasEditedDevice: boolean): boolean {
  if (ruleSession.PENDING_FIRMWARE.get() === 'pendingFirmware') {
    ruleSession.PENDING_FIRMWARE.remove();
    session.FROM_SAVE_RULE_PAGE.set('fromSaveRulepage');
    leaveFor(filePath.MORE_NEW_FIRMWARE);
  } else if (hasEditedDevice) leaveFor(filePath.DEVICE_LIST);
  else return false;
  return true;
}

/** Each of the two wishes for the chooser holds once. */
function takeWishForChooser(): boolean {
  if (ruleSession.RULES_REMOTE_MODE.get() === 'true') ruleSession.RULES_REMOTE_MODE.set('false');
  else if (ruleSession.create_rule.get() === '1') ruleSession.create_rule.remove();
  else return false;
  return true;
}

export function leaveAfterChange(road: Road, goBack?: ReturnPoint): void {
  const hasChangedType = ruleSession.EDIT_DEVICE_TYPE_CHANGED.get() === true;
  if (hasChangedType) ruleSession.EDIT_DEVICE_TYPE_CHANGED.set(false);
  if (leaveForSettings(goBack)) return;
  if (leaveForErrand(hasChangedType || goBack === returnPoints.EDIT_DEVICE_SETTING)) return;
  const wantsChooser = (road === 'cloud' && takeWishForChooser()) || !hasRules();
  leaveFor(wantsChooser ? filePath.CREATE_RULE : filePath.ENABLED_RULES);
}
