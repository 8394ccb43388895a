/** The rules database, and the columns of its table RULEDEVICES. */
export const SQLColumns = {
  DB_NAME: 'pluginrules2',
  DB_VERSION: '2',
  /** The newest layout that this app can read, as the file's own version number tells it. */
  MAX_DB_VERSION: 6,
  PRODUCTNAME_ADDED_IN_RULES: 6,
  RULE_DEVICE_PK: 'RuleDevicePK',
  RULE_ID: 'RuleID',
  DEVICE_ID: 'DeviceID',
  GROUP_ID: 'GroupID',
  DAY_ID: 'DayID',
  START_TIME: 'StartTime',
  RULE_DURATION: 'RuleDuration',
  START_ACTION: 'StartAction',
  END_ACTION: 'EndAction',
  SENSOR_DURATION: 'SensorDuration',
  TYPE: 'Type',
  VALUE: 'Value',
  LEVEL: 'Level',
} as const;

/** The rules file, and the safety copy that is made before each change. */
export const CloneDB = {
  DEFAULT_DB_PATH: 'databases/pluginrules2.db',
  DEFAULT_CLONED_DB_PATH: 'databases/pluginrules2_clone.db',
} as const;
