const fromTo = (action: string): string =>
  `This rule conflicts with the rule %@ which ${action} at %@ from %@ - %@. Please adjust this rule to a different time, sensor or switch.`;

const allDay = (action: string): string =>
  `This rule conflicts with the rule %@ which ${action} at %@ all day. Please adjust this rule to a different time, sensor or switch.`;

/**
 * Why a rule can't be saved.
 *
 * Each text is cut at its slots, and the pieces are joined with the other rule's name, its action and
 * device, its sensor, and its start and end time, in this order. The minutes stand where "%d" is.
 */
export const conflicts = {
  RuleConflictSimpleAndTimer:
    'This rule conflicts with the rule %@ which %@ %@ at %@. Please adjust this rule to a different time or different switch.',
  RuleConflictSensorRuleWithMotionON: fromTo('%@ with motion'),
  RuleConflictSensorRuleWithMotionOFF: fromTo('turns off %@ with motion'),
  RuleConflictSensorRuleWithMotionNOTHING: fromTo('does nothing for %@ with motion'),
  RuleConflictSensorRuleWithMotionAllDayON: allDay('%@ with motion'),
  RuleConflictSensorRuleWithMotionAllDayOFF: allDay('turns off %@ with motion'),
  RuleConflictSensorRuleWithMotionAllDayNOTHING: allDay('does nothing for %@ with motion'),
  RuleConflictSensorRuleAfterMotionNOTHING: fromTo('does nothing for %@ after motion stops'),
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: allDay('does nothing for %@ after motion stops'),
  RuleConflictSensorRuleAfterMotionMinutesON: fromTo('turns on %@ %d minutes after motion stops'),
  RuleConflictSensorRuleAfterMotionMinutesOFF: fromTo('turns off %@ %d minutes after motion stops'),
  RuleConflictSensorRuleAfterMotionOneMinuteON: fromTo('turns on %@ 1 minute after motion stops'),
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: fromTo('turns off %@ 1 minute after motion stops'),
  RuleConflictSensorRuleAfterMotionOneHourON: fromTo('turns on %@ 1 hour after motion stops'),
  RuleConflictSensorRuleAfterMotionOneHourOFF: fromTo('turns off %@ 1 hour after motion stops'),
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: allDay('turns on %@ %d minutes after motion stops'),
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: allDay('turns off %@ %d minutes after motion stops'),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: allDay('turns on %@ 1 minute after motion stops'),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: allDay('turns off %@ 1 minute after motion stops'),
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: allDay('turns on %@ 1 hour after motion stops'),
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: allDay('turns off %@ 1 hour after motion stops'),
  RuleConflictNotifyRule: 'This rule conflicts with the rule %@ which sends notification from %@ to %@',
  RuleConflictNotifyRuleAllDay: 'This rule conflicts with the rule %@ which sends notification all day.',
  RuleDuplicateText: 'This rule is the same as %@. Please adjust it before saving',

  // Old firmware, and Away Mode
  FirmwareVerCheckHeader: 'Firmware is out-of-date',
  FirmwareVerCheckText:
    'Your devices need a firmware upgrade before they can do Away Mode. Your rule will be disabled until the upgrade is complete.',
  FirmwareVerCheckText_OFFSET: 'Your devices need a firmware upgrade before you can create the rule.',
  HouseSitterRuleConflict: 'You can have only one Away Mode rule per day.',
  AwayModeConflictExistRules: 'Existing rules will be suspended during Away Mode.',
  AwayModeConflict:
    'This rule conflicts with the rule Away Mode.Please adjust this rule to a different time or different switch',
};
