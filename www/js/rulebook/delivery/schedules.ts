/** How switches, sensors and modules get their weeks and notification texts. */
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import {
  DELIMITER_COMMA,
  DELIMITER_SINGLE_QUOTE,
  dayId,
  LAST_ENTRY_VALUE,
} from '../../common/constants/rules.ts';
import { plugins } from '../../common/constants/services.ts';
import { readList, readReport } from '../../common/shell.ts';
import type { Recipient } from '../model/cloud_lists.ts';
import {
  buildCloudRequestForNotificationRuleID,
  buildCloudRequestForScheduledString,
  escapeNotification,
  LEDS,
  type MessageRecord,
} from '../model/cloud_messages.ts';
import { hostOf, isBehindBridge, partOf } from '../model/device_ids.ts';
import {
  type DeviceRow,
  isEnabled,
  type Notification,
  type Position,
  type RulesFile,
  runningRows,
} from '../model/rows.ts';
import { type MotionRule, sensorWeek, sensorWeekBySun } from '../model/sensor_strings.ts';
import { switchWeek } from '../model/switch_strings.ts';
import { readSunTimes, type SunTimes, type Week, weekOf } from '../model/week.ts';
import { ruleSession } from '../store/storage.ts';
import { postMessage, type Recipients } from './cloud.ts';
import { setFirmwaresSupportFetchStoreRules } from './gates.ts';
import { askDevices, type Road } from './road.ts';

/** What all steps of one delivery share. */
export interface Trip {
  road: Road;
  /** The phone's file, as the devices are to run it. */
  file: RulesFile;
  /** Empty at home. */
  recipients: Recipients;
  /** The devices of an Away rule that is among the changed ones. */
  awayDevices: string[];
}

/** By device id. The shell makes them from the file, and only the shell reads them. */
type Weeks = Record<string, unknown>;

const joined = (udns: readonly string[]): string => udns.join(DELIMITER_COMMA);
const quoted = (text: string): string => DELIMITER_SINGLE_QUOTE + text + DELIMITER_SINGLE_QUOTE;

const askWeeks = (action: string, udns: string[]): Promise<Weeks> =>
  ask<Weeks | string>(plugins.DEVICE, action, [dayId.DAILY, joined(udns)]).then(readReport);

export const generateRulesSchdStr = (udns: string[]): Promise<Weeks> =>
  askWeeks(actions.GET_RULE_SCHEDULE_STRING, udns);

export const generateRulesSensorSchdStr = (udns: string[]): Promise<Weeks> =>
  askWeeks(actions.GET_RULE_SENSOR_SCHEDULE_STRING, udns);

export const uploadRuleIdOnCloud = (
  { pluginId, macAddress }: Recipient,
  record: MessageRecord,
): Promise<void> => postMessage(buildCloudRequestForNotificationRuleID(pluginId, macAddress, record));

export async function setNotifyMessage(trip: Trip, udn: string, notification: Notification): Promise<void> {
  const { NotifyRuleID, message, seconds } = notification;
  const recipient = trip.recipients.get(udn);
  if (trip.road === 'home')
    await askDevices(actions.SET_NOTIFY_MESSAGE, [NotifyRuleID, quoted(message), seconds, udn]);
  else if (recipient)
    await uploadRuleIdOnCloud(recipient, [NotifyRuleID, quoted(escapeNotification(message)), seconds]);
}

/** Where every device fetches the rules itself, no calendar goes out. */
export async function uploadScheduledStringOnCloud(message: string): Promise<void> {
  if (!setFirmwaresSupportFetchStoreRules()) await postMessage(message);
}

/** An Away rule goes out in two posts, whatever the firmware: who takes part, and then the calendar. */
export async function uploadSOStringOnCloud(takingPart: string, calendar: string): Promise<void> {
  await postMessage(takingPart);
  await postMessage(calendar);
}

/** For an Away rule the shell's one message goes out twice, on purpose. */
export const callSimulatedActionsToCloud = (trip: Trip, message: string): Promise<void> =>
  trip.awayDevices.length ? uploadSOStringOnCloud(message, message) : uploadScheduledStringOnCloud(message);

async function uploadWeeks(trip: Trip, weeks: Weeks): Promise<void> {
  const entries = Object.keys(weeks).flatMap(udn => {
    const recipient = trip.recipients.get(udn);
    return recipient
      ? `${JSON.stringify(udn)} : ${JSON.stringify([recipient.pluginId, recipient.macAddress])}`
      : [];
  });
  if (!entries.length) return;
  const args = [JSON.stringify(weeks), `{${entries.join()}}`];
  const message = await ask<string>(plugins.DEVICE, actions.CREATE_CLOUD_REQUEST_FOR_SCHEDULE_STRING, args);
  await callSimulatedActionsToCloud(trip, message);
}

/** At home. */
export const pushSchStr = (schedule: Weeks | Week): Promise<unknown> =>
  askDevices(actions.PUSH_SCH_STR_TO_PLUGIN, [Array.isArray(schedule) ? schedule : JSON.stringify(schedule)]);

export const pushEditWeeklyStr = (udns: string[]): Promise<unknown> =>
  askDevices(actions.EDIT_WEEKLY_CALENDER, [joined(udns)]);

/** The shell may make no week for a device that has no rule left. */
async function clearWeek({ road, recipients, file }: Trip, id: string): Promise<void> {
  const week = weekOf(id, () => '0');
  if (road === 'home') return void (await pushSchStr(week));
  const { pluginId, macAddress } = recipients.get(id) ?? {};
  if (!pluginId || !macAddress || setFirmwaresSupportFetchStoreRules()) return;
  const kind = isBehindBridge(id) ? LEDS : '';
  const isOfModule = ({ DeviceID }: DeviceRow) => !kind && hostOf(DeviceID) === hostOf(id);
  // The message can't say which part of a module it is for.
  if (file.rules.some(rule => isEnabled(rule) && rule.rows.some(isOfModule)))
    throw new Error(`Only the shell can tell ${id} that it has no rule left.`);
  await postMessage(buildCloudRequestForScheduledString(pluginId, macAddress, week, kind, partOf(id)));
}

async function handOver(trip: Trip, udns: string[], weeks: Weeks): Promise<void> {
  if (trip.road === 'home' && ruleSession.LAST_ENTRY.get() === LAST_ENTRY_VALUE)
    return void (await pushEditWeeklyStr(udns));
  const hasNoRule = (id: string) => !runningRows(trip.file.rules, id).length;
  for (const id of udns) if (!(id in weeks) && hasNoRule(id)) await clearWeek(trip, id);
  if (trip.road === 'cloud') await uploadWeeks(trip, weeks);
  else if (Object.keys(weeks).length) await pushSchStr(weeks);
}

/** For schedules and auto-off, and for a notification, whose text goes first. */
export async function pushScheduleToDevice(
  trip: Trip,
  udns: string[],
  notification?: Notification,
): Promise<void> {
  const weeks = await generateRulesSchdStr(udns);
  if (notification) for (const udn of udns) await setNotifyMessage(trip, udn, notification);
  await handOver(trip, udns, weeks);
}

export const pushScheduleSwitch = (trip: Trip, udns: string[]): Promise<void> =>
  pushScheduleToDevice(trip, udns);

/** For every kind of notification. */
export const pushScheduleOrlantNotify = (
  trip: Trip,
  udns: string[],
  notification: Notification,
): Promise<void> => pushScheduleToDevice(trip, udns, notification);

/** For rules that a sensor or the thermostat sets off. */
export async function pushScheduleSensor(trip: Trip, udns: string[]): Promise<void> {
  await handOver(trip, udns, await generateRulesSensorSchdStr(udns));
}

export interface Sky {
  position: Position;
  sunTimes: SunTimes;
}

/** Where the home is, by the file or else by the phone, and this week's sun times there. */
export async function askSky({ location }: RulesFile): Promise<Sky> {
  const [, , latitude, longitude] = location
    ? ['', '', location.latitude, location.longitude]
    : readList<string>(await ask(plugins.NATIVE_UTIL, actions.GET_LOCATION_INFO));
  if (latitude === undefined || longitude === undefined) throw new Error('The phone knows no location.');
  const times = readList<string>(
    await ask(plugins.NATIVE_UTIL, actions.GET_SR_SS_TIME, [latitude, longitude]),
  );
  return { position: { latitude, longitude }, sunTimes: readSunTimes(times) };
}

// These three build their strings here instead of in the shell, and work at home only.

export const pushSwitchScheduleStrWithSun = (file: RulesFile, udn: string, sky: Sky): Promise<unknown> =>
  pushSchStr(switchWeek(file.rules, udn, sky.position, sky.sunTimes));

export const pushSensorScheduleStrWithSun = (file: RulesFile, udn: string): Promise<unknown> =>
  pushSchStr(sensorWeek(file.rules, udn));

/** Nothing in the app needs it. */
export const pushSensorScheduleStrWithSRSS = (
  udn: string,
  rule: MotionRule,
  sky: Sky,
  dayIds: number[],
): Promise<unknown> => pushSchStr(sensorWeekBySun(udn, rule, sky.position, sky.sunTimes, dayIds));
