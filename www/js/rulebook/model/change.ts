/** A change of the rules file, and who has to hear of it. */
import { codeType, ruleKinds, ruleState } from '../../common/constants/rules.ts';
import { isBehindBridge } from './device_ids.ts';
import {
  type DeviceRow,
  followsSun,
  type HomeLocation,
  isEnabled,
  type Notification,
  notificationOf,
  type RulesFile,
  type StoredRule,
} from './rows.ts';
import { isNotification, isSchedule, isTriggered } from './rule_types.ts';

export interface Change {
  /** Ids of rules that go, out of every table. */
  remove?: string[];
  /** Each takes the place of the rule with its id, if there is one. */
  put?: StoredRule[];
  /** Ids. Neither leaves a rule blocked. */
  enable?: string[];
  disable?: string[];
  location?: HomeLocation;
}

export const statesOf = ({ enable = [], disable = [] }: Change): [id: string, state: string][] => [
  ...enable.map(id => [id, ruleState.ENABLED] as [string, string]),
  ...disable.map(id => [id, ruleState.DISABLED] as [string, string]),
];

/** The file with a change in it. */
export function changed(file: RulesFile, change: Change): RulesFile {
  const { remove = [], put = [], location = file.location } = change;
  const replaced = new Set([...remove, ...put.map(({ RuleID }) => RuleID)]);
  const states = new Map(statesOf(change));
  const rules = [...file.rules.filter(({ RuleID }) => !replaced.has(RuleID)), ...put].map(rule => {
    const { isBlocked: _, ...unblocked } = rule;
    const State = states.get(rule.RuleID);
    return State === undefined ? rule : { ...unblocked, State };
  });
  return { ...file, rules: rules.sort((one, other) => Number(one.RuleID) - Number(other.RuleID)), location };
}

/** The devices whose weeks a change may have altered, by how they get them. Each stands once. */
export interface Plan {
  /** Of schedules. */
  switches: string[];
  /** What sets motion rules off. */
  motionSensors: string[];
  /** All others of rules that a sensor or the thermostat sets off. */
  triggered: string[];
  /** Of auto-off rules, and of notifications that have ended. */
  others: string[];
  bulbs: string[];
  /** Of notifications that run. */
  notified: { notification: Notification; devices: string[] }[];
  /** Those that take part in an Away rule among the changed ones. */
  away: string[];
}

export const ways = ['switches', 'motionSensors', 'triggered', 'others', 'bulbs'] as const;

/** How a device gets its week. */
export type Way = (typeof ways)[number];

export interface OwedWeek {
  id: string;
  way: Way;
  /** It was sent, but nobody knows whether it arrived. */
  isSent?: boolean;
}

function wayOf({ Type: kind }: StoredRule, row: DeviceRow): Way | undefined {
  if (row.Type === codeType.E_THERMOSTAT) return undefined;
  if (isNotification(kind)) return 'others';
  if (row.Type === codeType.E_TARGET && isBehindBridge(row.DeviceID)) return 'bulbs';
  if (isSchedule(kind)) return 'switches';
  if (kind === ruleKinds.MOTION_CONTROLLED && row.Type === codeType.E_SENSOR) return 'motionSensors';
  return isTriggered(kind) ? 'triggered' : 'others';
}

/** The rules of a file that a change concerns, whether they run or not. */
export function affectedRules(change: Change, { rules }: RulesFile): StoredRule[] {
  const { remove = [], put = [], location } = change;
  const named = new Set([...remove, ...put.map(rule => rule.RuleID), ...statesOf(change).map(([id]) => id)]);
  return rules.filter(rule => named.has(rule.RuleID) || (location && rule.rows.some(followsSun)));
}

/** The devices of some rules, each as often as a rule says how it gets its week. */
export const waysOf = (rules: StoredRule[]): [deviceId: string, way: Way][] =>
  rules.flatMap(rule =>
    rule.rows.flatMap((row): [string, Way][] => {
      const way = wayOf(rule, row);
      return way ? [[row.DeviceID, way]] : [];
    }),
  );

/** Those that run. */
export const touchedRules = (change: Change, file: RulesFile): StoredRule[] =>
  affectedRules(change, file).filter(isEnabled);

/**
 * What it takes to start some rules, and to bring others in step too. Devices that left a rule need a new week as
 * much as those that joined it. One that is gone can no longer be told.
 */
export function planDelivery(
  others: [deviceId: string, way: Way][],
  running: StoredRule[],
  isGone: (deviceId: string) => boolean = () => false,
): Plan {
  const devicesOf = (...rules: StoredRule[]) => [
    ...new Set(rules.flatMap(({ rows }) => rows.flatMap(row => (isGone(row.DeviceID) ? [] : row.DeviceID)))),
  ];

  const notified = running.flatMap(rule => {
    const notification = notificationOf(rule);
    return notification ? [{ notification, devices: devicesOf(rule) }] : [];
  });
  const away = devicesOf(...running.filter(rule => rule.Type === ruleKinds.AWAY_MODE));
  const plan: Plan = {
    switches: [],
    motionSensors: [],
    triggered: [],
    others: [],
    bulbs: [],
    notified,
    away,
  };

  const planned = new Set(notified.flatMap(({ devices }) => devices));
  for (const [id, way] of [...waysOf(running), ...others]) {
    if (planned.has(id) || isGone(id)) continue;
    planned.add(id);
    plan[way].push(id);
  }
  return plan;
}

export const everyoneIn = (plan: Plan): string[] => [
  ...plan.switches,
  ...plan.motionSensors,
  ...plan.triggered,
  ...plan.others,
  ...plan.bulbs,
  ...plan.notified.flatMap(({ devices }) => devices),
];

/** What a plan holds for one device. */
export function shareOf(plan: Plan, deviceId: string): Plan {
  const own = (ids: string[]) => ids.filter(id => id === deviceId);
  return {
    switches: own(plan.switches),
    motionSensors: own(plan.motionSensors),
    triggered: own(plan.triggered),
    others: own(plan.others),
    bulbs: own(plan.bulbs),
    notified: plan.notified.map(({ notification, devices }) => ({ notification, devices: own(devices) })),
    away: plan.away,
  };
}
