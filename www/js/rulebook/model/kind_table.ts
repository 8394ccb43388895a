/** Where the kinds of rules differ. Chooser, editors, list, details, saves and checks all read it here. */

import {
  DAILY_VAL,
  doorWindowActionValues,
  keyChainRuleActionValues,
  moduleNotifyLevel,
  productName,
  type RuleKind,
  ruleAction,
  ruleKinds,
  ruleState,
  timestamp,
} from '../../common/constants/rules.ts';
import { filePath } from '../../common/pages.ts';
import { MINUTE } from '../../common/time.ts';
import type { DeviceEntry, Kind, RuleRecord } from './record.ts';
import type { StoredRule } from './rows.ts';
import * as to from './to_rows.ts';

/**
 * The lists that a kind can offer for choosing. Switches that measure energy have a list of their
 * own, so that `notifyPower` can offer them alone, while `switched` joins them with the others.
 */
export type DeviceList =
  | 'switches'
  | 'energySwitches'
  /** Modules, for their relay; */
  | 'relays'
  /** and those that have a sensor. */
  | 'moduleSensors'
  /** Groups too. */
  | 'bulbs'
  | 'motionSensors'
  | 'thermostats'
  | 'fobs'
  | 'doors';

/**
 * Fewer than the kinds, since some share a checker: schedule and away both use TIME_INTERVAL, and
 * the kinds that spread `notification` use NOTIFY_ME.
 */
export type CheckerKey =
  | 'TIME_INTERVAL'
  | 'COUNTDOWN_TIMER'
  | 'MOTION_CONTROLLED'
  | 'VANTOR_MOTION_CONTROLLED'
  | 'EVENT_CONTROLLED'
  | 'NOTIFY_ME';

export interface KindEntry {
  /** `RuleType` of a new one. */
  type: RuleKind;
  /** What its `Devices` are chosen from, and what sets it off. */
  devices: DeviceList[];
  /**
   * Left out where nothing but time or the devices themselves set the rule off. A notification
   * watches what it lists under `devices`, so it has no separate trigger.
   */
  triggers?: DeviceList;
  pages: { editor: string; editStored?: string; when: string; details: string };
  /** What a new rule and a newly chosen device begin with. */
  fresh?: Partial<RuleRecord>;
  /**
   * `entryOf` lays this beneath what the record holds for a device, so it only fills gaps. Its
   * `StartAction` is also the last resort of `startActionOf`, for a rule without devices.
   */
  entry: DeviceEntry;
  rows(record: RuleRecord): to.Rows;
  checker: CheckerKey;
}

const { ON, OFF, NOTHING, NOTIFY, NONE } = ruleAction;

/**
 * Auto-off and thermostat rules take these as they are; the kinds that can also control bulbs add
 * 'bulbs' to them.
 */
const switched: DeviceList[] = ['switches', 'energySwitches', 'relays'];
/**
 * For a schedule this `EndAction` is only a beginning: `setDevice` ends in `fitEndActions`, which
 * works it out anew from `StartAction`. For away and auto-off rules it stays as given here.
 */
const onThenOff = { StartAction: ON, EndAction: OFF, SensorDuration: -1 };
const onForAWhile = { ...onThenOff, SensorDuration: 5 * MINUTE };
const details = filePath.RULE_DETAILS;

/**
 * Shared by schedule and away. `satisfies` checks the fields without widening them; declared as a
 * Partial<KindEntry>, each field would count as optional, and the spreads in `kinds` would no
 * longer compile.
 */
const schedule = {
  devices: [...switched, 'bulbs'],
  pages: { editor: filePath.TIMER_RULE, when: filePath.TIMER_RULE_WHEN, details },
  fresh: { When: {}, SelectedSensorsValue: -1 },
  entry: onThenOff,
  rows: to.scheduleRows,
  checker: 'TIME_INTERVAL',
} satisfies Partial<KindEntry>;

/**
 * A spread is shallow, so a kind that gives its own `pages` replaces all of them. That is why
 * `notifyPower` spreads `notification.pages` again before it adds `editStored`.
 */
const notification = {
  pages: { editor: filePath.NOTIFY_RULE, when: filePath.WHEN_NOTIFY, details: filePath.NOTIFY_RULE_DETAILS },
  checker: 'NOTIFY_ME',
} satisfies Partial<KindEntry>;

/**
 * The values are kept as text. What `Level` means depends on the kind: a sensor level for modules,
 * or which event counts for fobs and doors.
 */
const notifies = (Level: number) => ({ StartAction: `${NOTIFY}`, EndAction: `${OFF}`, Level: `${Level}` });

/** The least seconds between two notifications. */
export const DEFAULT_FREQUENCY = 30 * MINUTE;

/**
 * The Record type makes the compiler demand an entry for every Kind. The order matters too:
 * `kindOf` takes the first entry whose type fits, so moving entries that share a type changes its
 * answer.
 */
export const kinds: Record<Kind, KindEntry> = {
  schedule: { ...schedule, type: ruleKinds.TIME_INTERVAL },
  away: { ...schedule, type: ruleKinds.AWAY_MODE },
  autoOff: {
    type: ruleKinds.COUNTDOWN_TIMER,
    devices: switched,
    pages: { editor: filePath.COUNTDOWN_TIMER_RULE, when: filePath.WHEN_COUNTDOWN, details },
    fresh: { CountdownTime: 15 * MINUTE },
    entry: onThenOff,
    rows: to.autoOffRows,
    checker: 'COUNTDOWN_TIMER',
  },
  motion: {
    type: ruleKinds.MOTION_CONTROLLED,
    devices: [...switched, 'bulbs'],
    triggers: 'motionSensors',
    pages: {
      editor: filePath.SENSORS_RULE,
      editStored: filePath.EDIT_SENSORS_RULE,
      when: filePath.SENSORS_RULE_WHEN,
      details,
    },
    fresh: { SelectedSensors: '', SelectedSensorsValue: 75 },
    entry: onForAWhile,
    rows: to.motionRows,
    checker: 'MOTION_CONTROLLED',
  },
  module: {
    type: ruleKinds.VANTOR_MOTION_CONTROLLED,
    devices: [...switched, 'bulbs'],
    triggers: 'moduleSensors',
    pages: { editor: filePath.VANTOR_RULE, when: filePath.SENSORS_RULE_WHEN, details },
    fresh: { Sensors: {} },
    entry: onForAWhile,
    rows: to.moduleRows,
    checker: 'VANTOR_MOTION_CONTROLLED',
  },
  thermostat: {
    type: ruleKinds.EVENT_CONTROLLED,
    devices: switched,
    triggers: 'thermostats',
    pages: { editor: filePath.NEST_RULE, when: filePath.WHEN, details },
    fresh: { nests: {} },
    entry: { StartAction: OFF, EndAction: NOTHING, SensorDuration: -1 },
    rows: to.thermostatRows,
    checker: 'EVENT_CONTROLLED',
  },
  notifyMotion: {
    ...notification,
    type: ruleKinds.NOTIFY_ME,
    devices: ['motionSensors'],
    fresh: { NotificationDuration: DEFAULT_FREQUENCY },
    entry: { StartAction: `${NONE}`, EndAction: `${NONE}`, Level: `${ON}` },
    rows: to.notifySensorRows,
  },
  notifyModule: {
    ...notification,
    type: ruleKinds.NOTIFY_VANTOR_MOTION_RULE_TYPE,
    devices: ['moduleSensors'],
    fresh: { NotificationDuration: DEFAULT_FREQUENCY },
    entry: notifies(moduleNotifyLevel.TRIGGERED),
    rows: to.notifyModuleRows,
  },
  notifyPower: {
    ...notification,
    type: ruleKinds.ORLANT_RULE,
    devices: ['energySwitches'],
    pages: { ...notification.pages, editStored: filePath.EDIT_NOTIFY_RULE },
    fresh: { Frequency: DEFAULT_FREQUENCY },
    entry: notifies(ON),
    rows: to.notifyPowerRows,
  },
  notifyFob: {
    ...notification,
    type: ruleKinds.NOTIFY_KEYCHAIN_PRESENCE_RULE,
    devices: ['fobs'],
    entry: notifies(keyChainRuleActionValues.ARRIVESORLEAVES),
    rows: to.notifyEventRows,
  },
  notifyDoor: {
    ...notification,
    type: ruleKinds.ORLANT_RULE,
    devices: ['doors'],
    entry: notifies(doorWindowActionValues.OPENSORCLOSES),
    rows: to.notifyEventRows,
  },
};

/** Both are stored as "Notify Me": only the product in their rows tells them from motion. */
export const sensorProducts: Partial<Record<Kind, string>> = {
  notifyFob: productName.FOB_SENSORS,
  notifyDoor: productName.DW_SENSORS,
};

const all = Object.keys(kinds) as Kind[];

/** Nothing for the rules that this app doesn't edit here, such as an appliance's. */
export function kindOf({ Type, rows }: Pick<StoredRule, 'Type' | 'rows'>): Kind | undefined {
  // A schedule without an end has this type. No entry of the table carries it, so the search by
  // type would find nothing.
  if (Type === ruleKinds.SIMPLE_SWITCH) return 'schedule';
  const byProduct = all.find(kind => rows.some(row => row.ProductName === sensorProducts[kind]));
  // The product has a say only in a "Notify Me" rule; for other types the match is dropped and the
  // type alone decides.
  return (Type === ruleKinds.NOTIFY_ME && byProduct) || all.find(kind => kinds[kind].type === Type);
}

/** Every day, all day. A schedule has no times yet. */
export function freshRecord(kind: Kind): RuleRecord {
  // The copy keeps the table intact: objects such as `When`, `Sensors` and `nests` in `fresh`
  // would otherwise be shared by all new records, and a change to one would reach the next.
  // `fresh` is spread last so that it wins: a schedule's empty `When` replaces the all-day one,
  // while a motion rule keeps the start at 0 and the end at MIDNIGHT_END_TIME.
  return structuredClone({
    kind,
    RuleType: kinds[kind].type,
    State: ruleState.ENABLED,
    SelectedDayOrRange: DAILY_VAL,
    When: { StartTime: 0, EndTime: timestamp.MIDNIGHT_END_TIME, RuleDuration: timestamp.MAX_HOUR },
    Devices: {},
    ...kinds[kind].fresh,
  });
}
