/** The shell's share of rules: it keeps the phone's file, makes day strings of it, and carries both to the devices. */
import { existsSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { actions } from '../../www/js/common/constants/actions.ts';
import { ruleErrorMsgs } from '../../www/js/common/constants/rules.ts';
import { macOf } from '../cloud/device_list.ts';
import { weeklyDays } from '../cloud/messages.ts';
import { pause, Refusal, silence } from '../faults.ts';
import type { Home } from '../home.ts';
import { transact } from '../phone/files.ts';
import type { Phone } from '../phone/phone.ts';
import type { Week } from '../rules/calendar.ts';
import { layoutOf, readFile, setLayout, skeleton } from '../rules/file.ts';
import { keyOf } from '../rules/ids.ts';
import type { Copy, Keeper } from '../rules/keeper.ts';
import { awayWith, weekOf } from '../rules/weeks.ts';
import { writeXml } from '../xml.ts';
import type { Service } from './service.ts';

/** What the shell makes for one device. The app hands it back unread. */
interface Schedule {
  /**
   * Seven day strings, in the order of `weeklyDays`.
   */
  week: Week;
  awayWith?: string[];
}

type Schedules = Record<string, Schedule>;

/**
 * The file is read once for the whole list, so all weeks come from the same state of it. Empty ids
 * are dropped: 'a,b,' gives two schedules.
 */
function schedules({ phone }: Home, list: string): Schedules {
  const file = readFile(phone.rulesPath);
  const ids = list.split(',').filter(Boolean);
  return Object.fromEntries(ids.map(id => [id, { week: weekOf(file, id), awayWith: awayWith(file, id) }]));
}

/** None for a device without rules. */
function answerWeeks(home: Home, [, list]: [number, string]): Schedules | string {
  // Both sides are compared through `keyOf`, but the answer is keyed by the ids as the app wrote
  // them.
  const ruled = readFile(home.phone.rulesPath).enabled.flatMap(({ rows }) =>
    rows.map(({ DeviceID }) => keyOf(DeviceID)),
  );
  const weeks = schedules(home, String(list.split(',').filter(id => ruled.includes(keyOf(id)))));
  return home.phone.settings.weeksAsText ? JSON.stringify(weeks) : weeks;
}

/** Tells a device something on the home network. One that has left the home needs to hear nothing. */
async function tell(home: Home, id: string, what: (keeper: Keeper) => void): Promise<void> {
  // Checked before the device is looked up, so away from home the call fails even for an id that
  // no keeper has.
  home.phone.refuseUnlessAtHome();
  const keeper = home.rules.find(id);
  if (!keeper) return;
  const { fault } = keeper.device;
  await pause(fault);
  if (fault === 'silent') return silence();
  if (fault === 'refuse' || fault === 'unplugged') throw new Refusal(`${id} did not take it`);
  what(keeper);
}

/** All at once, so that those that answer have their week even when the whole fails. */
async function push(home: Home, all: Schedules): Promise<void> {
  // The calls start together here; none waits for another one's pause.
  const told = Object.entries(all).map(([id, { week, awayWith }]) =>
    tell(home, id, keeper => {
      keeper.setWeek(id, week);
      if (awayWith?.length) keeper.setAway(awayWith);
    }),
  );
  // Waits for all outcomes before it throws. If several fail, the app hears of the first in the
  // order of the entries, not of the first to fail.
  for (const outcome of await Promise.allSettled(told))
    if (outcome.status === 'rejected') throw outcome.reason;
}

/**
 * The app's flat form: places 0 to 6 are the days and place 7 is the device's id. It has no room
 * for `awayWith`, so that stays as it is on the device.
 */
const ofArray = (slots: string[]): Schedules => ({ [String(slots[7])]: { week: slots.slice(0, 7) } });

/** The newest copy that can be had on the home network. */
function askAround(home: Home): Copy | undefined {
  home.phone.refuseUnlessAtHome();
  const { keepers, listening } = home.rules;
  // A home without any keepers is no failure: there is just no copy to find. Keepers of which none
  // listens are one.
  if (keepers.length && !listening.length) throw new Refusal('No device answers');
  return home.rules.newest(listening);
}

/** The phone's file has this version from now on. */
function note(phone: Phone, version: number, way: 'home' | 'cloud' | 'told'): void {
  phone.rulesVersion = version;
  const { versionsNoted } = phone.settings;
  // `rulesVersion` moves each time, `syncedVersion` not always. With `versionsNoted` at 'home',
  // version 5 taken from the cloud sets the first to 5 and leaves the second alone.
  if (way === 'told' || versionsNoted === 'all' || versionsNoted === way) phone.syncedVersion = version;
}

function take({ phone }: Home, { file, version }: Copy, way: 'home' | 'cloud'): void {
  // The content is base64 text and is decoded on its way to the disk. The version is noted after
  // the write, so a write that fails doesn't leave the phone claiming a file it hasn't got.
  writeFileSync(phone.rulesPath, file.content, 'base64');
  note(phone, version, way);
}

function cloudRequest(all: Schedules, recipients: Record<string, [string, string]>): string {
  // One recipient becomes no, one or two entries: none without a schedule under its id, one for
  // its week, and a second if there are devices to switch while away.
  const plugin = Object.entries(recipients).flatMap(([id, [pluginId, macAddress]]) => {
    if (!all[id]) return [];
    const { week, awayWith = [] } = all[id];
    // Pairs names and day strings by position, so `weeklyDays` and the week must keep the same
    // order.
    const days = Object.fromEntries(weeklyDays.map((name, weekday) => [name, week[weekday]]));
    const Device = awayWith.map((UDN, index) => ({ UDN, index }));
    const away = {
      pluginId,
      macAddress,
      DeviceList: { SimulatedRuleData: { Device } },
      DeviceCount: Device.length,
    };
    // With the id, since a module has two calendars and a bridge many.
    const messages: object[] = [{ updateweeklycalendar: { id, ...days } }];
    if (Device.length) messages.push({ SimulatedRuleData: { plugin: away } });
    return messages.map(message => ({
      recipientId: pluginId,
      macAddress,
      content: { __cdata: writeXml(message) },
    }));
  });
  return writeXml({ plugins: { plugin } });
}

export const rules: Service = {
  [actions.COPY_DB_SKELETON]: ({ phone }) => {
    const { rulesPath, settings } = phone;
    // Emptying the file makes the size check below see it as new, and version 0 lets any later
    // copy from a device count as newer. Without this setting a file with content is left alone.
    if (settings.renewsSkeleton) {
      writeFileSync(rulesPath, '');
      phone.rulesVersion = 0;
    }
    // Existence is asked first because `statSync` throws for a missing file.
    if (!existsSync(rulesPath) || !statSync(rulesPath).size) transact(rulesPath, skeleton);
  },
  [actions.READ_PRAGA_VERSION]: ({ phone }) => String(layoutOf(phone.rulesPath)),
  [actions.WRITE_PRAGA_VERSION]: ({ phone }, [layout]: [number]) => {
    transact(phone.rulesPath, [setLayout(Number(layout))]);
  },
  [actions.GET_REMOTE_DB_VERSION]: ({ phone }) => {
    // Version 0 counts as never synced. Some shells fail then, and those with `tellsNoVersion`
    // hand it out as text.
    if (!phone.syncedVersion && !phone.settings.tellsNoVersion) throw new Refusal('Never synced');
    return String(phone.syncedVersion);
  },
  [actions.SET_REMOTE_DB_VERSION]: ({ phone }, [version]: [number]) => {
    note(phone, Number(version), 'told');
  },

  [actions.READ_DB_FROM_PLUGIN]: home => {
    const copy = askAround(home);
    // Only a strictly newer copy is taken. At equal versions the phone's file stays, along with
    // any changes not pushed yet.
    if (copy && copy.version > home.phone.rulesVersion) take(home, copy, 'home');
    // The answer is the layout of the file, not the version of the rules in it.
    return String(layoutOf(home.phone.rulesPath));
  },
  [actions.PUSH_DB_TO_PLUGIN]: home => {
    const { phone } = home;
    // Looks around before anything is spread, so a phone away from home or without an answering
    // device fails here. No copy at all counts as version 0. If the phone has 2 and a device has
    // 3, the phone is behind and must read first.
    const isBehind = (askAround(home)?.version ?? 0) > phone.rulesVersion;
    if (phone.settings.rulesPush === 'refused') throw new Refusal('refused');
    if (isBehind || phone.settings.rulesPush === 'out of step')
      throw new Refusal(ruleErrorMsgs.ERROR_MSG_DB_NOT_IN_SYNC);
    // Notes the version that `spread` returns, not the one that was passed in.
    note(phone, home.rules.spread(readFile(phone.rulesPath), phone.rulesVersion).version, 'home');
  },

  [actions.GET_RULE_SCHEDULE_STRING]: answerWeeks,
  [actions.GET_RULE_SENSOR_SCHEDULE_STRING]: answerWeeks,
  [actions.PUSH_SCH_STR_TO_PLUGIN]: (home, [sent]: [string | string[]]) =>
    push(home, Array.isArray(sent) ? ofArray(sent) : JSON.parse(sent)),
  // Works the weeks out from the phone's file as it is now. Unlike `answerWeeks` it keeps ids
  // without rules, so those are sent a week too.
  [actions.EDIT_WEEKLY_CALENDER]: (home, [list]: [string]) => push(home, schedules(home, list)),
  [actions.PUSH_LED_SCH_STR_TO_PLUGIN]: (home, slots: string[]) => push(home, ofArray(slots)),
  // Overwrites the week with seven empty days, and sends nothing about `awayWith`.
  [actions.DELETE_WEEKLY_CALENDAR]: (home, [id]: [string]) =>
    push(home, { [id]: { week: Array(7).fill('0') } }),
  // The text comes in quotes, and the first and last characters are cut off: `'Hi'` becomes `Hi`.
  [actions.SET_NOTIFY_MESSAGE]: (home, [id, quoted, seconds, udn]: [number, string, number, string]) =>
    tell(home, udn, ({ messages }) =>
      messages.set(String(id), { id: String(id), text: quoted.slice(1, -1), seconds: Number(seconds) }),
    ),

  // Sends nothing. The app gets the body as text and posts it to the cloud itself.
  [actions.CREATE_CLOUD_REQUEST_FOR_SCHEDULE_STRING]: (_home, [all, recipients]: [string, string]) =>
    cloudRequest(JSON.parse(all), JSON.parse(recipients)),
  [actions.ACTION_GET_DB_CONTENT]: ({ phone }) => readFileSync(phone.rulesPath, 'base64'),
  [actions.STORE_DB_FROM_CLOUD]: async ({ phone, cloud }) => {
    // Comes first, so that an upload that fails leaves the cloud's earlier file in place. Devices
    // take the new one when a message tells them to.
    await cloud.reach('upload');
    cloud.rulesFile = readFile(phone.rulesPath);
  },
  [actions.READ_DB_FROM_CLOUD]: async (home, [mac]: [string]) => {
    await home.cloud.reach('download');
    const source = home.devices.all.find(device => macOf(device) === mac);
    // The MAC address may belong to a device whose rules another one keeps, so the copy is read
    // from the keeper, which has to be listening.
    const keeper = source && home.rules.keeperOf(source);
    if (!keeper?.copy || !home.rules.listening.includes(keeper)) throw new Refusal(`No rules from ${mac}`);
    // Taken whatever its version, so this can put an older file on the phone, unlike the read at
    // home.
    take(home, keeper.copy, 'cloud');
    return String(layoutOf(home.phone.rulesPath));
  },
};
