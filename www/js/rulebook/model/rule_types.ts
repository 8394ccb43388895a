/** What a stored rule's `Type` says. Which editor it has is its kind: see `kind_table.ts`. */
import { type RuleClass, ruleKinds, rulesClasses } from '../../common/constants/rules.ts';

const classes = new Map<string, RuleClass>([
  [ruleKinds.SIMPLE_SWITCH, rulesClasses.TIME_CLASS],
  [ruleKinds.TIME_INTERVAL, rulesClasses.TIME_CLASS],
  [ruleKinds.AWAY_MODE, rulesClasses.TIME_CLASS],
  [ruleKinds.COUNTDOWN_TIMER, rulesClasses.COUNTDOWN_TIMER_CLASS],
  [ruleKinds.MOTION_CONTROLLED, rulesClasses.SENSOR_CLASS],
  [ruleKinds.ORLANT_RULE, rulesClasses.ORLANT_NOTIFY_CLASS],
  [ruleKinds.NOTIFY_ME, rulesClasses.SENSOR_NOTIFY_CLASS],
  [ruleKinds.VANTOR_MOTION_CONTROLLED, rulesClasses.VANTOR_SENSOR_CLASS],
  [ruleKinds.NOTIFY_VANTOR_MOTION_RULE_TYPE, rulesClasses.NOTIFY_VANTOR_SENSOR_CLASS],
]);

export const getRuleClass = (type: string): RuleClass => classes.get(type) ?? rulesClasses.UNKNOWN_CLASS;

const oneOf =
  (...types: string[]) =>
  (type: string): boolean =>
    types.includes(type);

/** Switches by the clock or the sun. */
export const isSchedule = (type: string): boolean => getRuleClass(type) === rulesClasses.TIME_CLASS;

/** Switches when a sensor or the thermostat says so. */
export const isTriggered = oneOf(
  ruleKinds.MOTION_CONTROLLED,
  ruleKinds.VANTOR_MOTION_CONTROLLED,
  ruleKinds.EVENT_CONTROLLED,
);

/** Waits for the sensor that is attached to a Vantor module. */
export const isSetOffByModule = oneOf(
  ruleKinds.VANTOR_MOTION_CONTROLLED,
  ruleKinds.NOTIFY_VANTOR_MOTION_RULE_TYPE,
);

export const isNotification = oneOf(
  ruleKinds.NOTIFY_ME,
  ruleKinds.ORLANT_RULE,
  ruleKinds.NOTIFY_VANTOR_MOTION_RULE_TYPE,
  ruleKinds.NOTIFY_KEYCHAIN_PRESENCE_RULE,
);

/** An edit changes only the name in their row of RULES. Other kinds get a new row. */
export const keepsHead = (type: string): boolean =>
  isNotification(type) || type === ruleKinds.EVENT_CONTROLLED;
