/** The rule screens: kinds of rules, their editors, times and days, and what a rule does. */
export const rules = {
  RuleConflict: 'Rule Conflict',
  RuleDuplicate: 'Rule Duplication',
  learnmorestring: 'Learn more',
  NoRulesCreated: 'No rules yet',
  MaxRuleFileSizeMessage: "You've reached the limit for rules. Please delete a rule first.",
  RulesNotOpened: "Your rules can't be opened right now. Please check your connection and try again.",
  RulesMayBeOld:
    "The newest rules can't be shown right now. These are the ones on this phone. Please check your connection and try again.",
  TriggerredBy: 'Triggered by',

  // While motion is sensed, and after it stops
  AfterMotionOn: 'Turn On',
  AfterMotionOff: 'Turn Off',
  AfterMotionNothing: 'Do Nothing',
  OnThenOff_IfNoMotion: 'On, then off if no motion',
  AfterMotionDurationOneMinute: '1 minute',
  AfterMotionDurationFiveMinute: '5 minutes',
  AfterMotionDurationTenMinute: '10 minutes',
  AfterMotionDurationFifteenMinute: '15 minutes',
  AfterMotionDurationThirtyMinute: '30 minutes',
  AfterMotionDurationOneHour: '1 hour',
  AfterMotionStops: 'After motion stops',
  AfterMotionStops_Title: 'After Motion Stops',

  // Power sensed
  RuleOn: 'Power On',
  RuleOff: 'Power Off',
  RuleIsOnFor: 'Power is on for...',
  RuleIsOnForWODots: 'Power is on for',

  // One rule
  CreateRuleTitle: 'Create Rule',
  RuleDetailsTitle: 'Rule Details',
  RuleEnable: 'Enable Rule',
  RuleDisable: 'Disable Rule',
  RuleDelete: 'Delete Rule',
  NoRuleCreationPossibleMessage: "You can't create a rule until you have set up a Dalu Device.",
  RuleState: 'Status',
  RuleWaitsForFirmware: 'Waiting for a firmware update',
  RuleStateDisabled: 'Disabled',
  RuleStateActive: 'Active',
  RuleStateOverridden: 'Overridden',

  // What it does
  RuleDetailsSwitchTurnsOn: 'Turns ON',
  RuleDetailsSwitchTurnsOff: 'Turns OFF',
  TurnOnOff: 'Turn On/Off',
  AutoOff: 'Auto-off',
  AfterOnFOR: 'After on for',
  TurnOnAt: 'Turns ON at %@',
  TurnOffAt: 'Turns OFF at %@',
  RuleDetail_EndTimeOff: 'and turns OFF at %@',
  RuleDetail_EndTimeOn: 'and turns ON at %@',
  hour: 'hour',
  minute: 'minute',
  minutes: 'minutes',
  StaysOn: 'Stays on',
  StaysOff: 'Stays off',

  // Kinds of rules
  SimpleRuleText: 'Simple Rule',
  SimpleRuleDescription: 'Turn devices on or off at a set time.',
  TimerRuleDescription: 'Turn devices on at one time and off at another.',
  SensorRuleText: 'Motion Rule',
  NewMotionRuleTitle: 'With motion',
  SensorRuleDescription: 'Turn devices on or off when motion is sensed.',
  Motion: 'motion',
  WhatIsThis: 'What is this?',

  // Away Mode
  Away_Mode_Rules: 'Away Mode Rules',
  Away_Mode: 'Away mode',
  VacationMode: 'Away Mode',
  DontWorryDaluHouseSitter: "Don't worry, Dalu is looking after your home.",
  ToMakeItLookDaluHouseSittr: 'To make it look like someone is home, Dalu turns your lights on and off.',

  // Before a rule is saved
  FirmwareCheck: 'Checking firmware...',
  IdenticalTimeNotification: 'Adjust the stop time to be later than the start time.',
  IdenticalTimeHeader: 'Identical On/Off Times',
  noSensorsDetectedHeader: 'No Sensors Found',
  noSensorsDetectedText: 'Set up a sensor first, then create this rule.',

  // Sensing power
  ruleEventsLogLabel: 'Log',
  SensingPowerRuleText: 'Power Rule',
  SensingPowerRuleDescription: 'Turn devices on or off when power is sensed.',
  NotifySensingPowerRuleText: 'Power Notification Rule',
  NewSensingPowerRuleTitle: 'Sensing power',
  NotifySensingPowerRuleDescription: 'Get notified when power is sensed.',
  NewSensorPowerRuleTitle: 'With motion',

  // Times and days
  Time: 'Time',
  StartTime: 'Start Time',
  EndTime: 'End Time',
  AllDay: 'All day',
  SelectTimeDayTitle: 'Start Time, Days',
  EditDaysTitle: 'Edit Days',
  SelectIndividualDays: 'Select Individual Days',
  Daily: 'Daily',
  Weekdays: 'Weekdays (Mon-Fri)',
  Weekends: 'Weekends (Sat-Sun)',
  WeekdaysNoDetails: 'Weekdays',
  WeekendsNoDetails: 'Weekends',
  Days: 'Days',
  Mondays: 'Mondays',
  Tuesdays: 'Tuesdays',
  Wednesdays: 'Wednesdays',
  Thursdays: 'Thursdays',
  Fridays: 'Fridays',
  Saturdays: 'Saturdays',
  Sundays: 'Sundays',
  MondayShort: 'Mon',
  TuesdayShort: 'Tue',
  WednesdayShort: 'Wed',
  ThursdayShort: 'Thu',
  FridayShort: 'Fri',
  SaturdayShort: 'Sat',
  SundayShort: 'Sun',

  // Compared with the days that a rule stores
  WeekdaysDetails: 'Mon-Tue-Wed-Thu-Fri',
  WeekendsDetails: 'Sat-Sun',
  DailyDetails: 'Mon-Tue-Wed-Thu-Fri-Sat-Sun',

  // Titles
  /** Stands for the word "Rule" in the names of other rules. */
  Rule: 'Rule',
  RulesListTitle: 'Rules',
  NewRuleSensorRuleTitle: 'New Motion Rule',
  NewRuleVantorRuleTitle: 'New Vantor Sensor Rule',
  EditRuleSensorRuleTitle: 'Edit Motion Rule',
  EditRuleVantorRuleTitle: 'Edit Vantor Sensor Rule',
  EditCountdownTimerRule: 'Edit Auto-off Timer',
  NewRuleTimerRuleTitle: 'New Timer Rule',
  NewTimeIntervalRuleTitle: 'By time, sunrise/sunset',
  NewCountdownTimerRuleTitle: 'With Auto-off Timer',
  NewVantorRuleTitle: 'With Vantor Sensor',
  NewRuleSimpleRuleTitle: 'New Simple Rule',
  NewRuleEditRuleTitle: 'Edit Rule',
  EditTimerRuleEditRuleTitle: 'Edit Timer Rule',
  EditAwayModeRuleEditRuleTitle: 'Edit Away Mode Rule',
  NewRuleNewRuleTitle: 'New Rule',
  NewCountdownRuleTitle: 'Auto-off Timer',
  NewNotificationRuleTitle: 'New Notification Rule',
  EditNotificationRule: 'Edit Notification Rule',
  NewTimerRuleTitle: 'New Timer Rule',
  FobPresenceRuleTitle: 'With Home/Away Sensor',
  FobPresenceNotifyRuleTitle: 'When someone arrives or leaves',

  // Choosing what happens
  WhatHappens: 'What Happens',
  SelectSwitches: 'Select Devices',
  SelectOrlants: 'Select Orlant',
  Select: 'Select',
  ControlledSwitches: 'Controlled Devices',
  DummyRuleName: 'My Rule',
  EnableOverriddenRuleInstruction: "Restart an 'Overridden' rule by disabling, then enabling it.",
  OnThen: 'On, then',
  OnWithMotion: 'On with motion',
  OnOffImmediately: 'Off immediately',
  OnDontTurnOff: "Don't turn off",

  // Joined to what stands before them
  And: ' and ',
  spaceDayDot: ' day.',
  spaceDaysDot: ' days.',

  NewHouseSitterRule: 'New Away Mode Rule',
  House_Sitter: 'Away Mode',
  MakeItLookLikeSomeoneIsHome: 'Make it look like someone is home',
  NewAwayModeRule: 'New Away Mode Rule',

  // What a rule is called until it gets a name
  NewTimerRule: 'New Timer Rule',
  NewMotionRule: 'New Motion Rule',
  NewVantorSensorRule: 'New Vantor Sensor Rule',
  OrlantNotificationRule: 'New Orlant Notification Rule',
  MotionNotificationRule: 'New Motion Notification Rule',
  VantorNotificationRule: 'New Vantor Notification Rule',

  // Editor labels
  SwitchActionTurnOn: 'Turns On',
  SwitchActionTurnOff: 'Turns Off',
  SwitchActionNothing: 'Do Nothing',
  SelectSensor: 'Select Sensors',
  Sensors: 'Sensors',
  If: 'If',
  RuleName: 'Rule Name',
  Message: 'Message',
  HowOften: 'How often',
  MaxFrequency: 'Maximum Frequency',
  NotifyMe: 'Notify Me',
  NotificationDescription: 'Get notified when something happens at home.',
  When: 'When',
  SetStartAndEndTimes: 'Set start and end times',
  SetTimeSimpleRule: 'Set a time',
  PleaseSelectDevices: 'Please select Dalu Switches or Dalu Orlants',
  NoMoreThanEvery: 'No more than every:',
  EditSensitivity: 'Edit Sensitivity',
  EnableRulesSectionTitle: '  Enabled Rules',
  DisableRulesSectionTitle: '  Disabled Rules',

  // A device is missing or busy
  WaitForDeviceUpdatingFirmware:
    'Rule can not be saved. Please wait a moment while your device updates its firmware.',
  DeviceNotFound: 'Device not found',
  DevicesNotListed:
    "Some of your devices can't be shown right now. Please check your connection and try again.",
  RuleNotSaved: 'Rule can not be saved.',
  SwitchNotFound: 'Switch not found',
  SensorNotPresent: 'Sensor not found',
  OrlantNotPresent: 'Orlant not found',
  VantorNotPresent: 'Vantor not found',

  // Temperature unit
  degreesCelsius: 'Celcius',
  degreesFahrenheit: 'Fahrenheit',

  // How long after motion
  RuleDetail_AfterMotionStopsStaysOff: 'Stays off for %@ <br>after motion stops',
  RuleDetail_AfterMotionStopsStaysOn: 'Stays on for %@ <br>after motion stops',
  RuleDetail_AfterMotionStopsTurnsOff: 'Turns off %@ after motion stops',
  RuleDetail_AfterMotionStopsTurnsOn: 'Turns on %@ after motion stops',
  // And after a module's sensor
  Afterwards: 'Afterwards',
  AfterwardsTurnsOff: 'Turns off %@ afterwards',
  AfterwardsTurnsOn: 'Turns on %@ afterwards',

  RuleOverridenALertTitle: 'Rule Overridden',
  RuleOverridenDataWithVariable:
    "Old firmware has overriden '%@' The rule will resume at midnight, or restart it in rules tab. Update your firmware to avoid seeing this again.",
  Continue_string: 'Continue',

  // Motion sensitivity
  High: 'High',
  VeryHigh: 'Very High',
  Medium: 'Medium',
  Low: 'Low',
  SensingAllDay: 'Sensing all day',
  Sensitivity: 'Sensitivity',
  Immediate: '(immediate)',
  Waitfor2sec: '(wait for 2 second motion)',
  Waitfor10sec: '(wait for 10 second motion)',
  Waitfor30sec: '(wait for 30 second motion)',
};
