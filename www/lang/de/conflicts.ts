import { conflicts as english } from '../en/conflicts.ts';

const conflict = (effect: string, when: string): string =>
  `Diese Regel widerspricht der Regel %@, die ${effect} bewirkt und ${when} aktiv ist. Bitte wählen Sie für diese Regel eine andere Zeit, einen anderen Sensor oder einen anderen Switch.`;

const fromTo = (effect: string): string => conflict(effect, 'zwischen %@ und %@');

const allDay = (effect: string): string => conflict(effect, 'den ganzen Tag');

const afterMotion = (action: string, delay: string): string =>
  `ein ${action} von %@ ${delay} nach der letzten Bewegung an %@`;

export const conflicts = {
  RuleConflictSimpleAndTimer:
    'Diese Regel widerspricht der Regel %@, die %@ %@ um %@. Bitte passen Sie diese Regel an eine andere Zeit oder einen anderen Switch an.',
  RuleConflictSensorRuleWithMotionON: fromTo('ein %@ bei einer Bewegung um %@'),
  RuleConflictSensorRuleWithMotionOFF: fromTo('ein Ausschalten von %@ bei einer Bewegung an %@'),
  RuleConflictSensorRuleWithMotionNOTHING: fromTo('für %@ bei einer Bewegung an %@ nichts'),
  RuleConflictSensorRuleWithMotionAllDayON: allDay('ein %@ bei einer Bewegung um %@'),
  RuleConflictSensorRuleWithMotionAllDayOFF: allDay('ein Ausschalten von %@ bei einer Bewegung an %@'),
  RuleConflictSensorRuleWithMotionAllDayNOTHING: allDay('für %@ bei einer Bewegung an %@ nichts'),
  RuleConflictSensorRuleAfterMotionNOTHING: fromTo('für %@ nach der letzten Bewegung an %@ nichts'),
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: allDay('für %@ nach der letzten Bewegung an %@ nichts'),
  RuleConflictSensorRuleAfterMotionMinutesON: fromTo(afterMotion('Einschalten', '%d Minuten')),
  RuleConflictSensorRuleAfterMotionMinutesOFF: fromTo(afterMotion('Ausschalten', '%d Minuten')),
  RuleConflictSensorRuleAfterMotionOneMinuteON: fromTo(afterMotion('Einschalten', '1 Minute')),
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: fromTo(afterMotion('Ausschalten', '1 Minute')),
  RuleConflictSensorRuleAfterMotionOneHourON: fromTo(afterMotion('Einschalten', '1 Stunde')),
  RuleConflictSensorRuleAfterMotionOneHourOFF: fromTo(afterMotion('Ausschalten', '1 Stunde')),
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: allDay(afterMotion('Einschalten', '%d Minuten')),
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: allDay(afterMotion('Ausschalten', '%d Minuten')),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: allDay(afterMotion('Einschalten', '1 Minute')),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: allDay(afterMotion('Ausschalten', '1 Minute')),
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: allDay(afterMotion('Einschalten', '1 Stunde')),
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: allDay(afterMotion('Ausschalten', '1 Stunde')),
  RuleConflictNotifyRule: english.RuleConflictNotifyRule,
  RuleConflictNotifyRuleAllDay: english.RuleConflictNotifyRuleAllDay,
  RuleDuplicateText: 'Diese Regel ist mit %@ identisch. Bitte ändern Sie sie vor dem Speichern.',

  FirmwareVerCheckText:
    'Ihre Geräte brauchen ein Firmware-Update für den Abwesenheitsmodus. Ihre Regel bleibt deaktiviert, bis das Update abgeschlossen ist.',
  HouseSitterRuleConflict: 'Pro Tag ist nur eine Abwesenheitsregel möglich.',
  AwayModeConflictExistRules: 'Während des Abwesenheitsmodus werden vorhandene Regeln ausgesetzt.',
};
