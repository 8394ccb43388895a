import { pick } from 'underscore';
import { conflicts as english } from '../en/conflicts.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'RuleConflictSensorRuleWithMotionOFF', 'RuleConflictSensorRuleWithMotionNOTHING',
  'RuleConflictSensorRuleWithMotionAllDayOFF', 'RuleConflictSensorRuleWithMotionAllDayNOTHING',
  'RuleConflictSensorRuleAfterMotionNOTHING', 'RuleConflictSensorRuleAfterMotionAllDayNOTHING',
  'RuleConflictSensorRuleAfterMotionMinutesON', 'RuleConflictSensorRuleAfterMotionMinutesOFF',
  'RuleConflictSensorRuleAfterMotionOneMinuteON', 'RuleConflictSensorRuleAfterMotionOneMinuteOFF',
  'RuleConflictSensorRuleAfterMotionOneHourON', 'RuleConflictSensorRuleAfterMotionOneHourOFF',
  'RuleConflictSensorRuleAfterMotionMinutesAllDayON', 'RuleConflictSensorRuleAfterMotionMinutesAllDayOFF',
  'RuleConflictSensorRuleAfterMotionOneMinuteAllDayON',
  'RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF', 'RuleConflictSensorRuleAfterMotionOneHourAllDayON',
  'RuleConflictSensorRuleAfterMotionOneHourAllDayOFF', 'RuleConflictNotifyRule',
  'RuleConflictNotifyRuleAllDay', 'RuleDuplicateText',
]);

export const conflicts = {
  ...sameInEnglish,

  RuleConflictSimpleAndTimer: earlier.RuleConflictSimpleAndTimer,
  RuleConflictSensorRuleWithMotionON: earlier.RuleConflictSensorRuleWithMotionON,
  RuleConflictSensorRuleWithMotionAllDayON: earlier.RuleConflictSensorRuleWithMotionAllDayON,
};
