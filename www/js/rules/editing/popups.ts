/** What stops a rule on its way, or has a question. Each takes the splash away first, and ends when it is answered. */
import { items } from '../../../lang/lang.ts';
import { actions } from '../../common/constants/actions.ts';
import { currentPage, filePath } from '../../common/pages.ts';
import { session } from '../../common/storage.ts';
import { isAway } from '../../common/whereabouts.ts';
import { deviceTabPlugin } from '../../plugins/index.ts';
import type { Refusal } from '../../rulebook/checks/verify_rule.ts';
import type { Feature } from '../../rulebook/delivery/gates.ts';
import { type RuleRecord, sensorsOf } from '../../rulebook/model/record.ts';
import type { StoredRule } from '../../rulebook/model/rows.ts';
import { isNotification, isSchedule } from '../../rulebook/model/rule_types.ts';
import { loadUrl } from '../../util/navigation.ts';
import { type Message, tellPerson } from '../../util/popup.ts';
import { splash } from '../../util/progress.ts';
import { refusalInWords } from './sentences.ts';

/** The answer of a person who goes back instead of choosing: nothing may come of it. */
export const BACK = 'back';

/**
 * Resolves with the key of the button that was pressed, such as 'later' or 'more', so callers
 * compare the answer with the keys they put in `buttons`.
 */
function tell(message: Message): Promise<string> {
  splash.hide();
  return tellPerson(message);
}

/**
 * The button's id comes from the popup's: 'rule_deleted' gives 'rule_deleted_ok'. With a single
 * button the answer tells nothing, so callers just wait for it.
 */
const notice = (id: string, title: string | undefined, text: string): Promise<unknown> =>
  tell({ id, title, text, buttons: { ok: items.AlertOK }, ids: { ok: `${id}_ok` } });

/** Out of the rule pages, which listen to the devices at home. */
export function leaveRules(page: string): void {
  // Both callbacks are null, so the page changes without waiting for the listeners to stop.
  if (!isAway()) deviceTabPlugin.execute(null, null, actions.STOP_DEVICE_LISTENERS);
  loadUrl(page);
}

/** Nothing when the person has chosen all that a rule of its kind needs. */
export function askForWhatIsMissing(record: RuleRecord): Promise<unknown> | undefined {
  // The first gap found is the one told, and sensors come before devices: a motion rule with
  // neither hears of its sensor first. The result has to be undefined at once, not a promise of
  // it, because `saveRule` goes on when it is falsy.
  const { kind, Devices, Sensors, nests, When } = record;
  // The default lets a list that is undefined count as empty.
  const isEmpty = (chosen = {}) => !Object.keys(chosen).length;
  if (kind === 'motion' && isEmpty(sensorsOf(record)))
    return notice('sensor_not_selected', items.NoMotionSelectedHeader, items.NoMotionSelectedBody);
  if (kind === 'module' && isEmpty(Sensors))
    return notice(
      'sensor_not_selected',
      items.NoVantorMotionSelectedHeader,
      items.NoVantorMotionSelectedBody,
    );
  if (kind === 'thermostat' && isEmpty(nests))
    return notice('sensor_not_selected', items.NoNestDeviceSelectedHeader, items.NoNestDeviceSelectedBody);
  // Has to stand before the general check below, which would catch a thermostat rule too and show
  // it the other text.
  if (isEmpty(Devices) && kind === 'thermostat')
    return notice('device_not_selected', undefined, items.PleaseSelectDevices);
  if (isEmpty(Devices))
    return notice('device_not_selected', items.NoDeviceSelectedHeader, items.NoDeviceSelectedBody);
  // Compared with undefined because a start of 0 is a time like others and has to pass.
  if (When.StartTime === undefined)
    return notice('time_not_selected', items.RuleNotSaved, items.SetStartAndEndTimes);
  return undefined;
}

/**
 * For a record that passes `askForWhatIsMissing` but from which `ruleToSave` makes no rule.
 */
export const showIncomplete = (): Promise<unknown> =>
  notice('rule_incomplete', undefined, 'Data Not Saved successfully...');

/**
 * Shown by `admit` at home, before the firmware gates and the check for clashes.
 */
export const showNoSensor = (): Promise<unknown> =>
  notice('rule_without_sensor', items.RuleCannotSave_Title, items.RuleCannotSave_Content);

/**
 * `ifThere` waits for this answer before it opens the list of rules.
 */
export const showDeleted = (): Promise<unknown> =>
  notice('rule_deleted', undefined, items.RULE_DELETED_ELSEWHERE);

/** "later" and "update" both keep the rule, which waits for the firmware. */
export function askAboutFirmware(lacking: Feature): Promise<string> {
  const buttons = { later: items.Later, update: items.UpdateNow };
  const plain = (id: string, text: string): Message => ({
    id,
    text,
    buttons,
    ids: { later: `${id}_later`, update: `${id}_updatenow` },
  });
  const titled = (text: string): Message => ({
    id: 'fw_ver_check',
    title: items.FirmwareVerCheckHeader,
    text,
    buttons,
    ids: { text: 'FirmwareVerCheckText', later: 'later_btn', update: 'update_nw_btn' },
  });
  // Built at each call, so the texts are those in `items` at that moment. The Record type makes a
  // new Feature without a message a type error.
  const messages: Record<Feature, Message> = {
    away: titled(items.FirmwareVerCheckText),
    offset: titled(items.FirmwareVerCheckText_OFFSET),
    motionNotify: titled(items.FirmwareVerCheckText_OFFSET),
    moduleSensor: plain('vantor_firmware_upgrade', items.FirmwareNotSupportingForVantorSensorAlert),
    sun: plain('sunrise_firmware_upgrade', items.FirmwareNotSupportingForSunsetAlert),
  };
  // Going back resolves with BACK, which `answerTo` doesn't count as consent, so the rule isn't
  // saved.
  return tell({ ...messages[lacking], back: BACK });
}

/**
 * Title and text are missing here because `refusalInWords` supplies them.
 */
const duplicatePopup = {
  id: 'rule_duplicate',
  ids: {
    title: 'ruleInfoHeader',
    text: 'RuleDuplicateText',
    more: 'rule_duplicate_learn_more_btn',
    ok: 'rule_duplicate_ok_btn',
  },
};

const conflictPopup = {
  id: 'rule_conflict',
  ids: { text: 'RuleConflictSimpleAndTimer', more: 'learn_more_btn', ok: 'ok_btn' },
};

/** Where a schedule and an auto-off rule meet. */
const otherPopup = {
  id: 'rule_conflict_other',
  ids: { text: 'RuleConflictSimpleAndTimerOther', ok: 'ok_btn_other' },
};

function popupFor({ Type }: StoredRule, refusal: Refusal) {
  // A conflict gets this popup too when the rule is a schedule or a notification. What passes this
  // line is a conflict of some other kind, such as auto-off: against a schedule it gets
  // `otherPopup`, against the rest `conflictPopup`.
  if (refusal.clash !== 'conflict' || isSchedule(Type) || isNotification(Type)) return duplicatePopup;
  return isSchedule(refusal.pair.theirs.rule.Type) ? otherPopup : conflictPopup;
}

export async function showConflictDuplicateMessage(
  rule: StoredRule,
  refusal: Refusal,
  isSaving: boolean,
): Promise<void> {
  const popup = popupFor(rule, refusal);
  // `popupFor` hands out the shared objects themselves, so comparing by identity works.
  // `otherPopup` has no id for a help button, and the notification page offers none either.
  const hasHelp = popup !== otherPopup && `${currentPage()}.html` !== filePath.NOTIFY_RULE;
  // When `hasHelp` is false the spread adds nothing, which leaves OK as the one button.
  const answer = await tell({
    ...popup,
    ...refusalInWords(refusal, isSaving),
    buttons: { ...(hasHelp && { more: items.learnmorestring }), ok: items.AlertOK },
  });
  if (answer !== 'more') return;
  session.HELP_URL.set(items.Help_Rules_Alert_Url);
  leaveRules(filePath.HELP_CENTER);
}

/** Auto-off rules give way to a schedule. */
export const showSuspension = (): Promise<string> =>
  tell({
    ...otherPopup,
    title: items.RuleConflict,
    text: items.SaveConflictRuleDisabled,
    buttons: { ok: items.AlertOK },
    back: BACK,
  });
