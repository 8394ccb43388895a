/**
 * The course of every change of the rules: the newest file is fetched, the change is written, and it is delivered: the
 * weeks of all devices that it concerns, and then the file, once. What that leaves owed is settled later. It shows
 * nothing, so that both apps can use it.
 */
import { ask, NoAnswer } from '../../common/bridge.ts';
import { ruleErrorMsgs, ruleKinds } from '../../common/constants/rules.ts';
import { plugins } from '../../common/constants/services.ts';
import { timeout } from '../../common/constants/timeout.ts';
import { type DeviceRecord, isHidden } from '../../common/device_record.ts';
import { reportError } from '../../common/log.ts';
import { pause } from '../../common/pause.ts';
import { readList } from '../../common/shell.ts';
import { session } from '../../common/storage.ts';
import {
  type Change,
  everyoneIn,
  type OwedWeek,
  type Plan,
  planDelivery,
  touchedRules,
  waysOf,
} from '../model/change.ts';
import { nameInRules } from '../model/device_ids.ts';
import { isIdOf } from '../model/forget.ts';
import { isEnabled, markOf, type RulesFile, runningRows, type StoredRule } from '../model/rows.ts';
import { isNotification } from '../model/rule_types.ts';
import { getRulesListFromDB, readRules } from '../store/read.ts';
import { cloneDB, writeChange } from '../store/write.ts';
import { pushDB, renewFile, uploadDBOnCloud } from './file.ts';
import { isFileOwed, Overtaken, owe, owedWeeks, settleWeeks } from './owed.ts';
import { findRoad, inTurn, RemoteAccessOff, type Road } from './road.ts';
import type { Trip } from './schedules.ts';
import { sendWeeks, sendWeeksApart, startTrip } from './weeks.ts';

export type Outcome =
  /** The devices run the new rules. */
  | 'delivered'
  /** There was nothing to change. */
  | 'unchanged'
  /** The rules are what they were. */
  | 'failed'
  /** The same, because another phone had changed them. The phone has that newer file now. */
  | 'outOfStep'
  /** The same, because a newer app wrote them. */
  | 'tooNew'
  /** The same, because the phone is away and may not use the cloud service. */
  | 'remoteAccessOff'
  /** The same, because the phone has no room to note what it owes the devices. */
  | 'noRoom'
  /** The phone's file has the change, but not every device that it concerns. */
  | 'undelivered';

/** Makes a change of the file as it is when its turn has come, or none. Away from home it may not be the newest. */
export type Decide = (file: RulesFile, isNewest: boolean) => Change | undefined | Promise<Change | undefined>;

export interface CourseOptions {
  /** The change is written, and its delivery begins. */
  onWritten?(road: Road): void;
  /** Devices that get no week: they have left the home, or have nothing to learn. */
  isGone?(deviceId: string): boolean;
  /** A first step of the delivery, which fails with it. */
  beforeWeeks?(road: Road): Promise<unknown>;
  /** Blocked rules come back: never without their delivery, and at home with strings of the app's own. */
  isUnblocking?: boolean;
}

/** After the weeks of bulbs the file waits for a while, on purpose. */
const letBridgeRest = (road: Road): Promise<void> =>
  pause(timeout.AFTER_BULBS + (road === 'cloud' ? timeout.AFTER_BULBS_REMOTE : 0));

/** Tells whom of the plan it didn't reach, which only the cloud service says. */
async function sendFile({ road, recipients }: Trip, plan: Plan): Promise<string[]> {
  if (plan.bulbs.length) await letBridgeRest(road);
  if (road === 'home') {
    await pushDB();
    return [];
  }
  const reached = await uploadDBOnCloud([...recipients.values()].map(({ macAddress }) => macAddress));
  return everyoneIn(plan).filter(id => !reached.includes(recipients.get(id)?.macAddress ?? ''));
}

/** Another phone has saved since this one fetched the file. */
const isBehind = (error: unknown): boolean =>
  error instanceof Overtaken || error === ruleErrorMsgs.ERROR_MSG_DB_NOT_IN_SYNC;

/** With the texts and the company in Away mode that the rules give them now. */
function planWeeks(weeks: OwedWeek[], { rules }: RulesFile): Plan {
  const isOwed = (id: string) => weeks.some(week => week.id === id);
  const running = rules.filter(rule => isEnabled(rule) && rule.rows.some(({ DeviceID }) => isOwed(DeviceID)));
  const away = running.filter(({ Type }) => Type === ruleKinds.AWAY_MODE);
  const plan = planDelivery(
    weeks.map(({ id, way }) => [id, way]),
    running.filter(({ Type }) => isNotification(Type)),
    id => !isOwed(id),
  );
  return { ...plan, away: [...new Set(away.flatMap(({ rows }) => rows.map(({ DeviceID }) => DeviceID)))] };
}

/** Notes that these devices have their weeks, but for those that were missed. */
function settled(deviceIds: string[], missed: string[], road: Road): Outcome {
  settleWeeks(
    deviceIds.filter(id => !missed.includes(id)),
    road,
  );
  return missed.length ? 'undelivered' : 'delivered';
}

/** Another phone has saved since this file was read. */
const hasMovedOn = async (road: Road, file: RulesFile): Promise<boolean> =>
  (await renewFile(road)) !== 'newest' || markOf(await readRules()) !== markOf(file);

/** Gives the devices the weeks that they are owed, and the file if it is owed too. Nothing when another phone saves meanwhile. */
async function pay(road: Road, weeks: OwedWeek[]): Promise<Outcome | undefined> {
  const file = await getRulesListFromDB();
  const plan = planWeeks(weeks, file);
  const trip = await startTrip(road, file, plan);
  const owed = everyoneIn(plan);
  const missed = await sendWeeksApart(trip, plan, owed);
  // For the sake of a device that stays away, the others aren't given the same file again and again.
  const wantsFile = isFileOwed() || weeks.some(({ id, isSent }) => !isSent && !missed.includes(id));
  try {
    if (wantsFile) missed.push(...(await sendFile(trip, plan)));
    else if (await hasMovedOn(road, file)) return undefined;
  } catch (error) {
    reportError(error);
    return isBehind(error) ? undefined : 'undelivered';
  }
  return settled(owed, missed, road);
}

/** What an opening of the rules tries at most, while other phones save. */
const MOST_TRIES = 3;

/** Fetches the newest rules, and gives the devices what they are owed: all weeks, or those that are chosen. */
async function settle(road: Road, choose = async (weeks: OwedWeek[]) => weeks): Promise<Outcome> {
  for (let tries = 0; tries < MOST_TRIES; tries++) {
    const standing = await renewFile(road);
    if (standing === 'tooNew') return 'tooNew';
    const weeks = await choose(owedWeeks(road));
    if (!weeks.length && !isFileOwed()) return 'unchanged';
    if (standing !== 'newest')
      return isFileOwed() || weeks.some(({ isSent }) => !isSent) ? 'undelivered' : 'unchanged';
    const outcome = await pay(road, weeks);
    if (outcome) return outcome;
  }
  return 'undelivered';
}

interface Written {
  file: RulesFile;
  /** The rules that the change concerns, as far as they run: before it, and now. */
  ended: StoredRule[];
  running: StoredRule[];
  /** Devices that lacked something before it. */
  lacking: string[];
  /** Whether the phone's file is again what it was. */
  takeBack(): Promise<boolean>;
}

/** Nothing when the file can't be written. */
async function write(
  change: Change,
  before: RulesFile,
  { isGone }: CourseOptions,
): Promise<Written | undefined> {
  const copy = await cloneDB();
  const lacking = owedWeeks('cloud').map(({ id }) => id);
  const debt = await owe(change, before, isGone);
  let isWritten = false;
  try {
    await writeChange(change);
    isWritten = true;
    const file = await getRulesListFromDB();
    debt.confirm(file);
    const takeBack = async () => {
      const isRestored = await copy.restore();
      if (isRestored) debt.revoke();
      return isRestored;
    };
    const [ended, running] = [touchedRules(change, before), touchedRules(change, file)];
    return { file, ended, running, lacking, takeBack };
  } catch (error) {
    reportError(error);
    // Who refuses to write has written nothing, also where there is no copy.
    if ((await copy.restore()) || !(isWritten || error instanceof NoAnswer)) debt.cancel();
    return undefined;
  }
}

async function deliver(
  road: Road,
  { file, ended, running, lacking }: Written,
  options: CourseOptions,
): Promise<Outcome> {
  await pause(timeout.BEFORE_DELIVERY);
  const plan = planDelivery(waysOf(ended), running, options.isGone);
  const needed = planDelivery([], running, options.isGone);
  const [everyone, users] = [everyoneIn(plan), everyoneIn(needed)];
  const trip = await startTrip(road, file, plan);
  if (road === 'cloud' && options.isUnblocking && users.some(id => !trip.recipients.has(id)))
    throw new Error('A rule that waits comes back only with its devices.');
  await options.beforeWeeks?.(road);
  await sendWeeks(trip, needed, options.isUnblocking);
  // A device that only loses a rule can hear of it later. It may have left for good, and mustn't hold the rule.
  const leaving = everyone.filter(id => !users.includes(id));
  const missed = await sendWeeksApart(trip, plan, leaving);
  try {
    missed.push(...(await sendFile(trip, plan)));
  } catch (error) {
    if (road === 'cloud' || !(error instanceof NoAnswer)) throw error;
    // The devices may have it, or get it yet. So the old one isn't put back, and they are asked once more.
    await renewFile(road);
    await getRulesListFromDB();
    if (isFileOwed()) return 'undelivered';
  }
  // With its week a device doesn't get the texts of its other rules, nor their company in Away mode.
  const lacksMore = (id: string) =>
    runningRows(file.rules, id).some(
      ({ rule }) =>
        !running.includes(rule) && (isNotification(rule.Type) || rule.Type === ruleKinds.AWAY_MODE),
    );
  return settled(
    everyone.filter(id => !(lacking.includes(id) && lacksMore(id))),
    missed,
    road,
  );
}

async function run(decide: Decide, options: CourseOptions): Promise<Outcome> {
  const road = await findRoad();
  // Another phone may have saved since the rules were opened.
  const standing = await renewFile(road);
  if (standing === 'tooNew') return 'tooNew';
  const canWait = road === 'cloud' && !options.isUnblocking;
  if (standing !== 'newest' && !canWait) return 'failed';

  const before = await getRulesListFromDB();
  const change = await decide(before, standing === 'newest');
  if (!change) return 'unchanged';
  const written = await write(change, before, options);
  if (!written) return 'failed';
  options.onWritten?.(road);
  if (standing !== 'newest') return 'undelivered';

  try {
    return await deliver(road, written, options);
  } catch (error) {
    reportError(error);
    const settleNow = (): Promise<Outcome> => settle(road).catch(() => 'undelivered');
    if (error instanceof Overtaken) {
      const outcome = await settleNow();
      return outcome === 'unchanged' ? 'delivered' : outcome;
    }
    if (canWait || !(await written.takeBack())) return 'undelivered';
    // Devices that took a week of the change would run it.
    const outcome = await settleNow();
    await getRulesListFromDB();
    if (outcome === 'tooNew') return outcome;
    return isBehind(error) ? 'outOfStep' : 'failed';
  }
}

/** Saves, enables, disables or deletes rules, or moves the home, and tells what came of it. It never fails. */
export const changeRules = (decide: Decide, options: CourseOptions = {}): Promise<Outcome> =>
  inTurn(() => run(decide, options)).catch((error): Outcome => {
    reportError(error);
    if (error instanceof DOMException && error.name === 'QuotaExceededError') return 'noRoom';
    return error instanceof RemoteAccessOff ? 'remoteAccessOff' : 'failed';
  });

/** What the device list shows as not there. */
function isNotListed(id: string): boolean {
  const listed = Object.entries<{ isDiscovered?: unknown; information?: object }>(
    session.SFW_DEVICE_LIST.get() ?? {},
  );
  return listed.some(
    ([udn, { isDiscovered, information }]) =>
      `${isDiscovered}` === 'false' && isIdOf(nameInRules({ ...information, udn }), id),
  );
}

/** Who is away, or was hidden for good, gets its week when it is back, and meanwhile nobody waits for it. */
async function withoutAbsent(weeks: OwedWeek[]): Promise<OwedWeek[]> {
  const present = weeks.filter(({ id }) => !isNotListed(id));
  if (!present.length) return present;
  const hidden = await ask<DeviceRecord[] | string>(plugins.SMART_DEVICE_PLUGIN, 'getDevices')
    .then(answer =>
      readList(answer)
        .filter(isHidden)
        .map(({ information }) => nameInRules(information)),
    )
    .catch(() => []);
  return present.filter(({ id }) => !hidden.some(name => isIdOf(name, id)));
}

/**
 * Fetches the newest rules, and tries again what ended undelivered. Otherwise a rule that was deleted on the phone
 * would run for ever. It never fails.
 */
export const syncRules = (road: Road): Promise<Outcome> =>
  inTurn(() => settle(road, withoutAbsent)).catch((error): Outcome => {
    reportError(error);
    return 'undelivered';
  });
