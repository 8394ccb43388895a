import { pick } from 'underscore';
import { rules as english } from '../en/rules.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'RuleConflict', 'RuleDuplicate', 'learnmorestring', 'NoRulesCreated', 'MaxRuleFileSizeMessage',
  'TriggerredBy', 'AfterMotionOn', 'AfterMotionOff', 'AfterMotionNothing', 'AfterMotionDurationOneMinute',
  'AfterMotionDurationFiveMinute', 'AfterMotionDurationTenMinute', 'AfterMotionDurationFifteenMinute',
  'AfterMotionDurationThirtyMinute', 'AfterMotionDurationOneHour', 'AfterMotionStops',
  'AfterMotionStops_Title', 'RuleDetailsTitle', 'RuleEnable', 'RuleDisable', 'RuleDelete',
  'RuleStateDisabled', 'RuleStateActive', 'RuleStateOverridden', 'RuleDetailsSwitchTurnsOn',
  'RuleDetailsSwitchTurnsOff', 'TurnOnOff', 'TurnOnAt', 'TurnOffAt', 'RuleDetail_EndTimeOff',
  'RuleDetail_EndTimeOn', 'hour', 'minute', 'minutes', 'StaysOn', 'StaysOff', 'SimpleRuleText',
  'SensorRuleText', 'ruleEventsLogLabel', 'Time', 'StartTime', 'EndTime', 'AllDay', 'SelectTimeDayTitle',
  'EditDaysTitle', 'SelectIndividualDays', 'Daily', 'Weekdays', 'Weekends', 'WeekdaysNoDetails',
  'WeekendsNoDetails', 'Days', 'Mondays', 'Tuesdays', 'Wednesdays', 'Thursdays', 'Fridays', 'Saturdays',
  'Sundays', 'MondayShort', 'TuesdayShort', 'WednesdayShort', 'ThursdayShort', 'FridayShort',
  'SaturdayShort', 'SundayShort', 'Rule', 'RulesListTitle', 'EditRuleSensorRuleTitle',
  'EditRuleVantorRuleTitle', 'NewRuleTimerRuleTitle', 'NewRuleSimpleRuleTitle', 'NewRuleEditRuleTitle',
  'EditTimerRuleEditRuleTitle', 'NewRuleNewRuleTitle', 'EditNotificationRule', 'WhatHappens',
  'DummyRuleName', 'NewAwayModeRule', 'SwitchActionTurnOn', 'SwitchActionTurnOff', 'SwitchActionNothing',
  'SelectSensor', 'Sensors', 'If', 'RuleName', 'When', 'SetStartAndEndTimes', 'SetTimeSimpleRule',
  'EditSensitivity', 'EnableRulesSectionTitle', 'DisableRulesSectionTitle', 'WaitForDeviceUpdatingFirmware',
  'DeviceNotFound', 'RuleNotSaved', 'SwitchNotFound', 'SensorNotPresent',
  'RuleDetail_AfterMotionStopsStaysOff', 'RuleDetail_AfterMotionStopsStaysOn',
  'RuleDetail_AfterMotionStopsTurnsOff', 'RuleDetail_AfterMotionStopsTurnsOn', 'RuleOverridenALertTitle',
  'RuleOverridenDataWithVariable', 'Continue_string', 'High', 'VeryHigh', 'Medium', 'Low', 'Sensitivity',
  'Immediate', 'Waitfor2sec', 'Waitfor10sec', 'Waitfor30sec',
]);

export const rules = {
  ...sameInEnglish,

  CreateRuleTitle: earlier.CreateRuleTitle,
  NoRuleCreationPossibleMessage: earlier.NoRuleCreationPossibleMessage,
  SimpleRuleDescription: 'Turn switches on or off at a set time.',
  TimerRuleDescription: earlier.TimerRuleDescription,
  SensorRuleDescription: 'Turn switches on or off when motion is sensed.',
  NewRuleSensorRuleTitle: earlier.NewRuleSensorRuleTitle,
  SelectSwitches: earlier.SelectSwitches,
  EnableOverriddenRuleInstruction: 'Restart an &lsquo;Overridden&rsquo; rule by disabling, then enabling it.',
};
