/**
 * The course of every change of the rules: safety copy, one transaction, the weeks of all devices that it
 * concerns, and then the file, once. It shows nothing, so that both apps can use it.
 */
import { NoAnswer } from '../../common/bridge.ts';
import { ruleErrorMsgs } from '../../common/constants/rules.ts';
import { timeout } from '../../common/constants/timeout.ts';
import { reportError } from '../../common/log.ts';
import { atLeast, pause } from '../../common/pause.ts';
import {
  type Change,
  concerning,
  everyoneIn,
  type Plan,
  planDelivery,
  shareOf,
  touchedRules,
} from '../model/change.ts';
import { isEnabled, type RulesFile, runningRows, type StoredRule } from '../model/rows.ts';
import { fitsSwitchWeek } from '../model/switch_strings.ts';
import { getRulesListFromDB } from '../store/read.ts';
import { ruleLocal } from '../store/storage.ts';
import { cloneDB, writeChange } from '../store/write.ts';
import { pushScheduleLedDevices } from './bulbs.ts';
import { findRecipients } from './cloud.ts';
import { pushDB, renewFile, uploadDBOnCloud } from './file.ts';
import { owe, oweOnly } from './owed.ts';
import { findRoad, inTurn, RemoteAccessOff, type Road } from './road.ts';
import {
  askSky,
  pushScheduleOrlantNotify,
  pushScheduleSensor,
  pushScheduleSwitch,
  pushSensorScheduleStrWithSun,
  pushSwitchScheduleStrWithSun,
  type Sky,
  type Trip,
} from './schedules.ts';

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

type Step = () => Promise<unknown>;

function weekSteps(trip: Trip, plan: Plan, { isUnblocking }: CourseOptions = {}): Step[] {
  const steps: Step[] = [];
  const add = (udns: string[], push: (udns: string[]) => Promise<unknown>) =>
    udns.length && steps.push(() => push(udns));

  // Our own strings have two offsets from the sun for a switch, none for a sensor, and no Away mode. What needs more
  // is left to the shell.
  const { rules } = trip.file;
  const buildsOwn = isUnblocking && trip.road === 'home';
  const hasNoOffsets = (udn: string) =>
    runningRows(rules, udn).every(({ row }) => !row.OnModeOffset && !row.OffModeOffset);
  const switches = plan.switches.filter(udn => buildsOwn && fitsSwitchWeek(rules, udn));
  const sensors = plan.motionSensors.filter(udn => buildsOwn && hasNoOffsets(udn));
  const byShell = (udn: string) => !switches.includes(udn) && !sensors.includes(udn);

  add([...plan.switches, ...plan.others].filter(byShell), udns => pushScheduleSwitch(trip, udns));
  add([...plan.motionSensors, ...plan.triggered].filter(byShell), udns => pushScheduleSensor(trip, udns));
  for (const { devices, notification } of plan.notified)
    add(devices, udns => pushScheduleOrlantNotify(trip, udns, notification));

  let sky: Promise<Sky> | undefined;
  for (const udn of switches)
    steps.push(async () => {
      sky ??= askSky(trip.file);
      await pushSwitchScheduleStrWithSun(trip.file, udn, await sky);
    });
  for (const udn of sensors) steps.push(() => pushSensorScheduleStrWithSun(trip.file, udn));
  return steps;
}

const bulbSteps = (trip: Trip, plan: Plan): Step[] =>
  plan.bulbs.map(id => () => pushScheduleLedDevices(trip, id));

async function oneByOne(steps: Step[]): Promise<void> {
  for (const step of steps) await step();
}

async function startTrip(road: Road, file: RulesFile, plan: Plan): Promise<Trip> {
  const recipients = road === 'cloud' ? await findRecipients(everyoneIn(plan)) : new Map();
  return { road, file, recipients, awayDevices: plan.away };
}

/** After the weeks of bulbs the file waits for a while, on purpose. */
const letBridgeRest = ({ road }: Trip): Promise<void> =>
  pause(timeout.AFTER_BULBS + (road === 'cloud' ? timeout.AFTER_BULBS_REMOTE : 0));

/** Ends at the first failure. */
async function sendWeeks(trip: Trip, plan: Plan, options: CourseOptions): Promise<void> {
  const switches = oneByOne(weekSteps(trip, plan, options));
  if (!plan.bulbs.length) return switches;
  await atLeast(timeout.BEFORE_BULBS, switches);
  await oneByOne(bulbSteps(trip, plan));
}

/** To some devices of the plan, each for itself: one that fails keeps no other waiting. Tells who failed. */
async function sendWeeksApart(trip: Trip, plan: Plan, deviceIds: string[]): Promise<string[]> {
  const outcomes = await Promise.allSettled(
    deviceIds.map(async id => {
      if (trip.road === 'cloud' && !trip.recipients.has(id)) throw new Error(`Off line: ${id}`);
      const own = shareOf(plan, id);
      await oneByOne([...weekSteps(trip, own), ...bulbSteps(trip, own)]);
    }),
  );
  for (const outcome of outcomes) if (outcome.status === 'rejected') reportError(outcome.reason);
  return deviceIds.filter((_, at) => outcomes[at]!.status === 'rejected');
}

/** Tells whom of the plan it didn't reach, which only the cloud service says. */
async function sendFile({ road, recipients }: Trip, plan: Plan): Promise<string[]> {
  const macs = [...recipients.values()].map(({ macAddress }) => macAddress);
  const reached = road === 'home' ? void (await pushDB()) : await uploadDBOnCloud(macs);
  ruleLocal.unsentRules.remove();
  return reached
    ? everyoneIn(plan).filter(id => !reached.includes(recipients.get(id)?.macAddress ?? ''))
    : [];
}

/**
 * Brings the devices of some rules in step with the phone's file, whatever they were told before. Answers with
 * what is still owed: those rules, as far as they concern devices that didn't hear.
 */
async function catchUp(
  road: Road,
  stale: StoredRule[],
  wantsFile: (hasToldAnyone: boolean) => boolean,
  { isGone }: CourseOptions = {},
): Promise<StoredRule[]> {
  const file = await getRulesListFromDB();
  const running = file.rules.filter(
    rule => isEnabled(rule) && stale.some(({ RuleID }) => RuleID === rule.RuleID),
  );
  const plan = planDelivery(stale, running, isGone);
  const trip = await startTrip(road, file, plan);
  const owed = everyoneIn(planDelivery(stale, [], isGone));
  const missed = await sendWeeksApart(trip, plan, owed);
  if (wantsFile(missed.length < owed.length)) {
    if (plan.bulbs.length) await letBridgeRest(trip);
    missed.push(...(await sendFile(trip, plan)));
  }
  return concerning(stale, missed);
}

async function run(decide: Decide, options: CourseOptions): Promise<Outcome> {
  const road = await findRoad();
  // Another phone may have saved since the rules were opened.
  const standing = await renewFile(road);
  if (standing === 'tooNew') return 'tooNew';
  const isNewest = standing === 'newest';
  const canWait = road === 'cloud' && !options.isUnblocking;
  if (!isNewest && !canWait) return 'failed';
  const before = await getRulesListFromDB();
  const change = await decide(before, isNewest);
  if (!change) return 'unchanged';
  const copy = await cloneDB();

  /** As they were and as they are; nothing until the change is known to be written. */
  let touched: StoredRule[] | undefined;
  let hasSentFile = false;
  const debt = owe(change, before);
  try {
    await writeChange(change);
    const file = await getRulesListFromDB();
    const [ended, running] = [touchedRules(change, before), touchedRules(change, file)];
    touched = [...ended, ...running];
    debt.confirm(file, touched);
    options.onWritten?.(road);
    if (!isNewest) throw new Error('The newest rules are unknown.');
    await pause(timeout.BEFORE_DELIVERY);
    const plan = planDelivery(ended, running, options.isGone);
    const trip = await startTrip(road, file, plan);
    await options.beforeWeeks?.(road);
    const needed = planDelivery([], running, options.isGone);
    await sendWeeks(trip, needed, options);
    // A device that only loses a rule can hear of it later. It may have left for good, and mustn't hold the rule.
    const leaving = everyoneIn(plan).filter(id => !everyoneIn(needed).includes(id));
    const missed = await sendWeeksApart(trip, plan, leaving);
    if (plan.bulbs.length) await letBridgeRest(trip);
    hasSentFile = true;
    missed.push(...(await sendFile(trip, plan)));
    if (missed.length && options.isUnblocking) throw new Error(`Not reached: ${missed.join(', ')}`);
    debt.settle(concerning(touched, missed));
    return missed.length ? 'undelivered' : 'delivered';
  } catch (error) {
    reportError(error);
    const staysWritten = (touched && canWait) || !(await copy.restore());
    if (!touched && !staysWritten) debt.settle([]);
    if (!touched) return 'failed';
    if (staysWritten) return 'undelivered';
    debt.revoke();

    // Devices that took a week of the change would run it. A file that wasn't plainly refused may have arrived too.
    const mayHaveFile = hasSentFile && (road === 'cloud' || error instanceof NoAnswer);
    const standingNow = await renewFile(road);
    if (standingNow === 'tooNew') return 'tooNew';
    if (standingNow === 'newest')
      await catchUp(road, touched, () => mayHaveFile, options).then(debt.settle, reportError);
    else await getRulesListFromDB();
    return error === ruleErrorMsgs.ERROR_MSG_DB_NOT_IN_SYNC ? 'outOfStep' : 'failed';
  }
}

/** Saves, enables, disables or deletes rules, or moves the home, and tells what came of it. It never fails. */
export const changeRules = (decide: Decide, options: CourseOptions = {}): Promise<Outcome> =>
  inTurn(() => run(decide, options)).catch((error): Outcome => {
    reportError(error);
    return error instanceof RemoteAccessOff ? 'remoteAccessOff' : 'failed';
  });

async function sync(road: Road): Promise<Outcome> {
  const standing = await renewFile(road);
  if (standing === 'tooNew') return 'tooNew';
  const stale = ruleLocal.undeliveredRules.get() ?? (ruleLocal.unsentRules.get() && []);
  if (!stale) return 'unchanged';
  if (standing !== 'newest') return 'undelivered';
  // For the sake of a device that stays away, the others aren't given the same file again and again.
  const wantsFile = (hasToldAnyone: boolean) => hasToldAnyone || Boolean(ruleLocal.unsentRules.get());
  const rest = await catchUp(road, stale, wantsFile);
  oweOnly(rest);
  return rest.length ? 'undelivered' : 'delivered';
}

/**
 * Fetches the newest rules, and tries again what ended undelivered. Otherwise a rule that was deleted on the phone
 * would run for ever. It never fails.
 */
export const syncRules = (road: Road): Promise<Outcome> =>
  inTurn(() => sync(road)).catch((error): Outcome => {
    reportError(error);
    return 'undelivered';
  });
