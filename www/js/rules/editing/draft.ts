/** How a rule gets into its editor, and what tells the editor's pages which rule it is. */
import { items } from '../../../lang/lang.ts';
import { ruleKinds } from '../../common/constants/rules.ts';
import type { Entry } from '../../common/storage.ts';
import { plainText } from '../../common/text.ts';
import { freshRecord, kinds } from '../../rulebook/model/kind_table.ts';
import type { Kind, NotifyKind, RuleRecord } from '../../rulebook/model/record.ts';
import type { StoredRule } from '../../rulebook/model/rows.ts';
import { isNotification, isSchedule } from '../../rulebook/model/rule_types.ts';
import { toRecord } from '../../rulebook/model/stored.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { loadUrl } from '../../util/navigation.ts';
import { knownName } from './known_devices.ts';

const defaultNames = {
  schedule: 'NewTimerRule',
  away: 'NewAwayModeRule',
  autoOff: 'NewCountdownRuleTitle',
  motion: 'NewMotionRule',
  module: 'NewVantorSensorRule',
  thermostat: 'NewNestAwayRule',
  notifyMotion: 'MotionNotificationRule',
  notifyModule: 'VantorNotificationRule',
  notifyPower: 'OrlantNotificationRule',
  notifyFob: 'FobPresenceNotificationRule',
  notifyDoor: 'DoorWindowNotificationRule',
} satisfies Record<Kind, keyof typeof items>;

export const defaultName = (kind: Kind): string => plainText(items[defaultNames[kind]]);

const kindFlags: [NotifyKind, Entry<string>, yes: string, no: string][] = [
  ['notifyMotion', ruleSession.GCM_SENSOR, '1', '0'],
  ['notifyModule', ruleSession.GCM_VANTOR_SENSOR, '1', '0'],
  ['notifyFob', ruleSession.GCM_KEYCHAIN_PRESENCE, '1', '0'],
  ['notifyDoor', ruleSession.GCM_DOOR_WINDOW, 'true', 'false'],
];

/** Sets the flag of that kind, and clears the others. */
export function flagKind(kind?: Kind): void {
  for (const [flagged, flag, yes, no] of kindFlags) flag.set(kind === flagged ? yes : no);
}

export const isEditing = ({ id = 0 }: RuleRecord): boolean => id > 0;

/** For the list and the chooser: no rule is under edit any more. */
export function clearEdit(): void {
  const { RULE_NEW, RULE_OBJ_BEFORE_EDIT, STORED_BEFORE_EDIT, RULE_TYPE, HOUSE_SITTER_CHECK } = ruleSession;
  const { isEdit, isEditNotificationRule, CURRENT_DEVICE, CURRENT_DEVICE_NAME } = ruleSession;
  for (const entry of [RULE_NEW, RULE_OBJ_BEFORE_EDIT, STORED_BEFORE_EDIT]) entry.remove();
  for (const entry of [RULE_TYPE, HOUSE_SITTER_CHECK, CURRENT_DEVICE, CURRENT_DEVICE_NAME]) entry.remove();
  for (const entry of [isEdit, isEditNotificationRule]) entry.remove();
  flagKind();
}

function editorOf(record: RuleRecord): string {
  const { editor, editStored = editor } = kinds[record.kind].pages;
  return isEditing(record) ? editStored : editor;
}

/** Keeps the record, and opens its editor. This is also the way back from each of the editor's sub-pages. */
export function showEditor(record: RuleRecord): void {
  ruleSession.RULE_NEW.set(record);
  flagKind(record.kind);
  loadUrl(editorOf(record));
}

function begin(record: RuleRecord, stored?: StoredRule): void {
  const { kind, RuleType } = record;
  clearEdit();
  const powerPage = isEditing(record) ? 'edit_notify_rule' : 'notify_power_sensing_rule';
  ruleSession.RULE_TYPE.set(kind === 'notifyPower' ? powerPage : RuleType);
  ruleSession.HOUSE_SITTER_CHECK.set(RuleType === ruleKinds.AWAY_MODE ? '1' : '0');
  if (stored) {
    ruleSession.RULE_OBJ_BEFORE_EDIT.set(record);
    ruleSession.STORED_BEFORE_EDIT.set(stored);
    if (isSchedule(RuleType)) ruleSession.isEdit.set('edit_timer_or_simple_rule');
    if (isNotification(RuleType)) ruleSession.isEditNotificationRule.set('edit_notification_rule');
  }
  showEditor(record);
}

/** Opens the editor on a fresh record. */
export const createRule = (kind: Kind): void => begin({ ...freshRecord(kind), RuleName: defaultName(kind) });

/** Opens the editor on a stored rule, if it has one. */
export function editRule(rule: StoredRule): void {
  const record = toRecord(rule);
  if (!record) return;
  for (const named of [record.Devices, record.Sensors ?? {}, record.nests ?? {}])
    for (const [id, entry] of Object.entries(named)) entry.FName = knownName(id);
  begin(record, rule);
}
