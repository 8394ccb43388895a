/** The words and codes of rules. Most of them reach the rules file, which devices and the cloud read too. */

/** `Type` of a row of RULES. */
export const ruleKinds = {
  /** One action at one time. */
  SIMPLE_SWITCH: 'Simple Switch',
  /** From one time until another. */
  TIME_INTERVAL: 'Time Interval',
  AWAY_MODE: 'Away Mode',
  /** Auto-off. */
  COUNTDOWN_TIMER: 'Countdown Rule',
  MOTION_CONTROLLED: 'Motion Controlled',
  VANTOR_MOTION_CONTROLLED: 'Vantor Sensor Rule',
  /** The thermostat says home or away. */
  EVENT_CONTROLLED: 'Event Controlled',
  /** Notifications: of a motion sensor, and as stored those of a door or key fob too, */
  NOTIFY_ME: 'Notify Me',
  /** of an energy switch, */
  ORLANT_RULE: 'Orlant Rule',
  /** of a module's sensor, */
  NOTIFY_VANTOR_MOTION_RULE_TYPE: 'Vantor Notify Rule',
  /** and of a key fob while it is edited. */
  NOTIFY_KEYCHAIN_PRESENCE_RULE: 'Keychain Presence Rule',
} as const;

export type RuleKind = (typeof ruleKinds)[keyof typeof ruleKinds];

/** Only rules of one class can clash. */
export const rulesClasses = {
  TIME_CLASS: 'time',
  COUNTDOWN_TIMER_CLASS: 'countdown',
  SENSOR_CLASS: 'sensor',
  ORLANT_NOTIFY_CLASS: 'orlantNotify',
  SENSOR_NOTIFY_CLASS: 'sensorNotify',
  VANTOR_SENSOR_CLASS: 'vantorSensor',
  NOTIFY_VANTOR_SENSOR_CLASS: 'vantorNotify',
  UNKNOWN_CLASS: 'unknown',
} as const;

export type RuleClass = (typeof rulesClasses)[keyof typeof rulesClasses];

/** `State` of a row of RULES. */
export const ruleState = { ENABLED: '1', DISABLED: '0' } as const;

/** `StartAction` and `EndAction`. */
export const ruleAction = { OFF: 0, ON: 1, NOTHING: 2, NOTIFY: 9, NONE: -1 } as const;

/** `DayID`. Those between are the single days, from Sunday (1) to Saturday (7). */
export const dayId = { CONDITION: -1, DAILY: 0, SUNDAY: 1, SATURDAY: 7, WEEKDAYS: 8, WEEKENDS: 9 } as const;

/** The last digit of a time says what it stands for. In schedule strings Away mode adds its own to the others. */
export const timeTag = { CLOCK: 0, SUNRISE: 1, SUNSET: 2, AWAY: 3 } as const;

/** `Type` of a row of RULEDEVICES. */
export const codeType = {
  /** A device that the rule acts on. */
  E_TARGET: -1,
  /** A sensor that sets it off. */
  E_SENSOR: 0,
  /** An energy switch is on or off, */
  E_STATE: 1,
  /** or has been on for a while. */
  E_ON_DURATION: 2,
  E_THERMOSTAT: 5,
} as const;

/** `Value` of an energy switch's condition row: how its `Level` is compared. */
export const codeValue = { E_EQUAL: 0, E_LARGER: 1 } as const;

/** `Level` of a notification row for the sensors behind the bridge. */
export const keyChainRuleActionValues = { LEAVES: 0, ARRIVES: 1, ARRIVESORLEAVES: 2 } as const;
export const doorWindowActionValues = { CLOSES: 0, OPENS: 1, OPENSORCLOSES: 2 } as const;

/** A module's sensor: `StartAction` of the row that sets a rule off, and `Level` of a notification. */
export const moduleTrigger = { NOT_TRIGGERED: 0, TRIGGERED: 1 } as const;
export const moduleNotifyLevel = { TRIGGERED: 0, NOT_TRIGGERED: 1 } as const;

/** What a thermostat rule waits for. */
export const awayStates = { HOME: 'home', AWAY: 'away' } as const;

/** `ProductName` of the rows of sensors behind the bridge. */
export const productName = {
  PIR_SENSORS: 'PIRSensor',
  FOB_SENSORS: 'FobSensor',
  DW_SENSORS: 'DWSensor',
} as const;

export const timestamp = {
  /** A whole day, in seconds. */
  MAX_HOUR: 86400,
  /** Stands for an end at midnight. */
  MIDNIGHT_END_TIME: 86400,
  /** What the editors of older apps wrote for all day. */
  ALLDAY_STARTTIME: 60,
  ALLDAY_ENDTIME: 86340,
  /** In milliseconds. */
  ONE_MINUTE: 60000,
} as const;

/** The first firmware builds that can do something. */
export const configValue = {
  /** Sunrise and sunset. */
  SRSS_FW_SUPPORT: 3500,
  /** Offsets from them. */
  SO_FW_SUPPORT: 4000,
  /** Notifications of motion. */
  MOTION_NOTIFY_FW_SUPPORT: 4500,
  VANTOR_FW_SUPPORT: 5500,
  /** Takes the whole rules file from the cloud, and makes its own week of it. */
  FETCHSTORE_FW_SUPPORT: 8000,
} as const;

/** A bulb's level at full brightness. */
export const DEVICE_DEFAULT_ALLOWED_VAL = 255;

/** Words in a `DeviceID`, in lower case. */
export const BRIDGE = 'bridge';
export const UUID = 'uuid';

export const DAILY_VAL = 'Mon-Tue-Wed-Thu-Fri-Sat-Sun';
export const DELIMITER_COMMA = ',';
export const DELIMITER_SINGLE_QUOTE = "'";
export const LAST_ENTRY_VALUE = 'lastEntry';

export const ruleErrorMsgs = {
  /** The shell refuses the file, because the devices hold one that this phone hasn't seen. */
  ERROR_MSG_DB_NOT_IN_SYNC: 'DB_NOT_IN_SYNC',
} as const;

/** Where the app goes once the rules are read or delivered. */
export const returnPoints = {
  /** One page back. */
  LOCATION_SETTINGS: 'locationSettings',
  MORE_LOCATION_SETTINGS: 'moreTab',
  RULES_LOCATION_SETTINGS: 'rulesTab',
  EDIT_DEVICE_SETTING: 'editDeviceSetting',
} as const;

export type ReturnPoint = (typeof returnPoints)[keyof typeof returnPoints];
