/** The weeks of all devices that a plan names, each in its own way. */
import { timeout } from '../../common/constants/timeout.ts';
import { reportError } from '../../common/log.ts';
import { atLeast } from '../../common/pause.ts';
import { everyoneIn, type Plan, shareOf } from '../model/change.ts';
import { type RulesFile, runningRows } from '../model/rows.ts';
import { fitsSwitchWeek } from '../model/switch_strings.ts';
import { pushScheduleLedDevices } from './bulbs.ts';
import { findRecipients } from './cloud.ts';
import type { Road } from './road.ts';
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

/**
 * Nothing is sent until a step is called, so the whole list can be built first and then run in
 * order.
 */
type Step = () => Promise<unknown>;

function weekSteps(trip: Trip, plan: Plan, isUnblocking = false): Step[] {
  const steps: Step[] = [];
  const add = (udns: string[], push: (udns: string[]) => Promise<unknown>) =>
    udns.length && steps.push(() => push(udns));

  // Our own strings have two offsets from the sun for a switch, none for a sensor, and no Away mode. What needs more
  // is left to the shell.
  const { rules } = trip.file;
  // Without unblocking, or away from home, both lists below stay empty and `byShell` lets every
  // device through.
  const buildsOwn = isUnblocking && trip.road === 'home';
  // A sensor with no running rows passes too, since `every` holds for an empty list.
  const hasNoOffsets = (udn: string) =>
    runningRows(rules, udn).every(({ row }) => !row.OnModeOffset && !row.OffModeOffset);
  const switches = plan.switches.filter(udn => buildsOwn && fitsSwitchWeek(rules, udn));
  const sensors = plan.motionSensors.filter(udn => buildsOwn && hasNoOffsets(udn));
  const byShell = (udn: string) => !switches.includes(udn) && !sensors.includes(udn);

  // Auto-off devices go along with the switches, and triggered ones with the motion sensors. `add`
  // drops empty lists, so no push goes out for nobody.
  add([...plan.switches, ...plan.others].filter(byShell), udns => pushScheduleSwitch(trip, udns));
  add([...plan.motionSensors, ...plan.triggered].filter(byShell), udns => pushScheduleSensor(trip, udns));
  for (const { devices, notification } of plan.notified)
    add(devices, udns => pushScheduleOrlantNotify(trip, udns, notification));

  // Asked for by the first switch that needs it, and the same promise serves the rest. Without
  // such a switch the question is never put.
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

export async function startTrip(road: Road, file: RulesFile, plan: Plan): Promise<Trip> {
  // At home the map stays empty, so a missing recipient means something on the cloud road only.
  const recipients = road === 'cloud' ? await findRecipients(everyoneIn(plan)) : new Map();
  return { road, file, recipients, awayDevices: plan.away };
}

/** Ends at the first failure. */
export async function sendWeeks(trip: Trip, plan: Plan, isUnblocking?: boolean): Promise<void> {
  // The switches are already under way here. With no bulbs in the plan there is nothing to hold
  // back, and the wait is skipped.
  const switches = oneByOne(weekSteps(trip, plan, isUnblocking));
  if (!plan.bulbs.length) return switches;
  await atLeast(timeout.BEFORE_BULBS, switches);
  await oneByOne(bulbSteps(trip, plan));
}

/** To some devices of the plan, each for itself: one that fails keeps no other waiting. Tells who failed. */
export async function sendWeeksApart(trip: Trip, plan: Plan, deviceIds: string[]): Promise<string[]> {
  const outcomes = await Promise.allSettled(
    deviceIds.map(async id => {
      // Thrown inside the async callback, this becomes the outcome of one device and leaves the
      // others running.
      if (trip.road === 'cloud' && !trip.recipients.has(id)) throw new Error(`Off line: ${id}`);
      // The share still lists every notification, most likely with no devices; `add` passes over
      // those.
      const own = shareOf(plan, id);
      await oneByOne([...weekSteps(trip, own), ...bulbSteps(trip, own)]);
    }),
  );
  for (const outcome of outcomes) if (outcome.status === 'rejected') reportError(outcome.reason);
  // `allSettled` keeps the order of its input, so an outcome's index is also that of its device.
  return deviceIds.filter((_, at) => outcomes[at]!.status === 'rejected');
}
