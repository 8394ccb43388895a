/** What the rules keep in the web view's storage, beside their file. */
import {
  isBoolean,
  isNumber,
  isRecord,
  isText,
  listOf,
  recordOf,
  recordWith,
  type Shape,
} from '../../common/shapes.ts';
import { json, localArea, sessionArea, tableIn, text } from '../../common/storage.ts';
import { type OwedWeek, ways } from '../model/change.ts';
import type { Recipient, RemoteDevice } from '../model/cloud_lists.ts';
import type { FirmwareList } from '../model/firmware.ts';
import type { DeviceList } from '../model/kind_table.ts';
import type { RuleRecord } from '../model/record.ts';
import type { ListedRow, StoredRule } from '../model/rows.ts';
import type { Unsent } from '../model/unsent.ts';

type Flag = 'true' | 'false';

export interface KnownDevice {
  name: string;
  /** Unknown of a device that is switched off. */
  list?: DeviceList;
  /** The name of the group that a bulb is in. */
  group?: string;
  bridgeUDN?: string;
  ProductName?: string;
}

const remoteList = <Device = RemoteDevice>(key: string) =>
  json<Device[]>(sessionArea, key, listOf(recordWith({ udn: isText, pluginId: isText, macAddress: isText })));

const ruleRecord = (key: string) =>
  json<RuleRecord>(sessionArea, key, recordWith({ When: isRecord, Devices: recordOf(isRecord) }));

const isRule = recordWith({
  RuleID: isText,
  Name: isText,
  Type: isText,
  State: isText,
  rows: listOf(recordWith({ DeviceID: isText })),
});

export const ruleSession = {
  // The rule under edit. editing/draft.ts sets and clears these.
  RULE_NEW: ruleRecord('NEW_RULE'),
  /** The stored rule as the file had it when it was opened. */
  STORED_BEFORE_EDIT: json<StoredRule>(sessionArea, 'STORED_BEFORE_EDIT', isRule),
  /** Its `RuleType`; for a notification of power "notify_power_sensing_rule", or "edit_notify_rule". */
  RULE_TYPE: json<string>(sessionArea, 'DALU_RULE', isText),
  /** The rule was suggested as a first one, and begins with a sensor. */
  INITIAL_RULE_TAPPED: text<Flag>(sessionArea, 'INITIAL_RULE_TAPPED'),
  /** The device that a sub-page is about. */
  CURRENT_DEVICE: text(sessionArea, 'CURRENT_DEVICE'),
  CURRENT_DEVICE_NAME: text(sessionArea, 'FRIENDLY_NAME'),

  // Rules
  /** What the rule pages call the devices. */
  KNOWN_DEVICES: tableIn<KnownDevice>(sessionArea, 'KNOWN_DEVICES', recordWith({ name: isText })),
  /** The id of the rule whose details are shown. */
  SELECTED_RULE: text(sessionArea, 'SELECTED_RULE'),
  /** The rule that was just saved or enabled overlaps Away mode. The list says so, and removes it. */
  away_conflict: text<'1'>(sessionArea, 'away_conflict'),
  /** What the rule lists show. It is written whenever the file was read or changed. */
  RULES_DATA: json<ListedRow[]>(sessionArea, 'RULES_DATA', listOf(isRecord)),
  /** Whether the devices may hold newer rules than those: the last fetch failed. */
  areRulesOld: json<boolean>(sessionArea, 'areRulesOld', isBoolean),
  /** The version that was fetched through the cloud while the shell told another one. */
  fetchedVersion: json<{ version: number; told?: number }>(
    sessionArea,
    'fetchedVersion',
    recordWith({ version: isNumber }),
  ),
  /** With `LAST_ENTRY_VALUE` in it, the shell is left to push the weeks that it builds. */
  LAST_ENTRY: text(sessionArea, 'LAST_ENTRY'),
  FIRMWARE_VERSION_DATA: json<FirmwareList>(sessionArea, 'FIRMWARE_VERSION', listOf(isRecord)),

  // Where the rule pages lead
  /** Away from home: to the chooser, once. */
  RULES_REMOTE_MODE: text<Flag>(sessionArea, 'RULES_REMOTE_MODE'),
  create_rule: text<'1'>(sessionArea, 'create_rule'),
  /** To the device list instead of the rule list. */
  DeviceList: text<'1'>(sessionArea, 'DeviceList'),
  /** A module's type was changed: to the device list, once. */
  EDIT_DEVICE_TYPE_CHANGED: json<boolean>(sessionArea, 'EDIT_DEVICE_TYPE_CHANGED', isBoolean),
  /** To the firmware update that waits for the save. */
  PENDING_FIRMWARE: json<'pendingFirmware'>(sessionArea, 'PENDING_FIRMWARE', isText),

  // The home as the cloud service lists it, for the rule pages
  REMOTE_CALL_NETWORKTYPE: json<string>(sessionArea, 'SET_REMOTE_NETWORKTYPE', isText),
  SWITCH_DATA: remoteList('SWITCH_DATA'),
  /** Motion sensors and cameras. */
  SENSOR_DATA: remoteList('SENSOR_DATA'),
  NEST_DATA: remoteList('NEST_DATA'),
  ORLANT_DATA: remoteList('ORLANT_DATA'),
  VANTOR_DATA: remoteList('VANTOR_DATA'),
  LED_BRIDGE_UDN: remoteList<Recipient>('LED_BRIDGE_UDN'),
  LED_DATA: remoteList('LED_DATA'),
  PIR_DATA: remoteList('PIR_DATA'),
  FOB_DATA: remoteList('FOB_DATA'),
  DWSENSOR_DATA: remoteList('DWSENSOR_DATA'),

  // Written, and read by nothing in the app
  /** The record of a stored rule as it was opened. */
  RULE_OBJ_BEFORE_EDIT: ruleRecord('RULE_OBJ_BEFORE_EDIT'),
  /** "1" for Away mode. */
  HOUSE_SITTER_CHECK: text<'0' | '1'>(sessionArea, 'HOUSE_SITTER_CHECK'),
  isEdit: text<'edit_timer_or_simple_rule'>(sessionArea, 'isEdit'),
  isEditNotificationRule: text<'edit_notification_rule'>(sessionArea, 'isEditNotificationRule'),
  /** The kind of a notification; none of them for power. */
  GCM_SENSOR: text<'0' | '1'>(sessionArea, 'GCM_SENSOR'),
  GCM_VANTOR_SENSOR: text<'0' | '1'>(sessionArea, 'GCM_VANTOR_SENSOR'),
  GCM_KEYCHAIN_PRESENCE: text<'0' | '1'>(sessionArea, 'GCM_KEYCHAIN_PRESENCE'),
  GCM_DOOR_WINDOW: text<Flag>(sessionArea, 'GCM_DOOR_WINDOW'),
  /** Some device at home can't follow the sun. */
  Unsupported_SRSS_FW: text<'1'>(sessionArea, 'Unsupported_SRSS_FW'),
  REMOTE_CALL_ENABLE: json<boolean>(sessionArea, 'SET_REMOTE_ENABLE', isBoolean),
};

/** A rule as it was, as it is, or both. */
const isEdit: Shape = value =>
  isRecord(value) &&
  [value['was'], value['is'], value['handed']].every(rule => rule === undefined || isRule(rule)) &&
  Boolean(value['was'] ?? value['is'] ?? value['handed']);

const isWay: Shape = value => ways.some(way => way === value);

export const ruleLocal = {
  // What the phone owes the devices: see delivery/owed.ts
  owedWeeks: json<OwedWeek[]>(localArea, 'owedWeeks', listOf(recordWith({ id: isText, way: isWay }))),
  unsentRules: json<Unsent>(localArea, 'unsentRules', recordWith({ edits: listOf(isEdit) })),
  /** The highest id that the phone has seen: see `nextRuleId`. */
  lastRuleId: json<number>(localArea, 'lastRuleId', isNumber),
  /** The names of rules that came back disabled. The person has yet to read of them. */
  returnedRules: json<string[]>(localArea, 'returnedRules', listOf(isText)),
  /** When each call to devices began that has had no answer. */
  unansweredCalls: json<number[]>(localArea, 'unansweredCalls', listOf(isNumber)),
};

/** As far as the file was read in this session. */
export const hasRules = (): boolean => Boolean(ruleSession.RULES_DATA.get()?.length);
