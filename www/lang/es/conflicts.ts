import { conflicts as english } from '../en/conflicts.ts';

const conflict = (action: string, when: string): string =>
  `Esta regla entra en conflicto con la regla %@ programada para ${action} en %@ ${when}. Cambie la hora, el sensor o el interruptor de esta regla.`;

const fromTo = (action: string): string => conflict(action, 'en el horario %@ - %@');

const allDay = (action: string): string => conflict(action, 'durante todo el día');

const afterMotion = (action: string, delay: string): string =>
  `${action} %@ ${delay} después de cesar el movimiento`;

export const conflicts = {
  RuleConflictSimpleAndTimer:
    'Esta regla entra en conflicto con la regla %@ programada para %@ %@ a las %@. Cambie la hora o el interruptor de esta regla.',
  RuleConflictSensorRuleWithMotionON: fromTo('%@ al detectarse movimiento'),
  RuleConflictSensorRuleWithMotionOFF: fromTo('apagar %@ al detectarse movimiento'),
  RuleConflictSensorRuleWithMotionNOTHING: fromTo('no hacer nada con %@ al detectarse movimiento'),
  RuleConflictSensorRuleWithMotionAllDayON: allDay('%@ al detectarse movimiento'),
  RuleConflictSensorRuleWithMotionAllDayOFF: allDay('apagar %@ al detectarse movimiento'),
  RuleConflictSensorRuleWithMotionAllDayNOTHING: allDay('no hacer nada con %@ al detectarse movimiento'),
  RuleConflictSensorRuleAfterMotionNOTHING: fromTo('no hacer nada con %@ al cesar el movimiento'),
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: allDay('no hacer nada con %@ al cesar el movimiento'),
  RuleConflictSensorRuleAfterMotionMinutesON: fromTo(afterMotion('encender', '%d minutos')),
  RuleConflictSensorRuleAfterMotionMinutesOFF: fromTo(afterMotion('apagar', '%d minutos')),
  RuleConflictSensorRuleAfterMotionOneMinuteON: fromTo(afterMotion('encender', '1 minuto')),
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: fromTo(afterMotion('apagar', '1 minuto')),
  RuleConflictSensorRuleAfterMotionOneHourON: fromTo(afterMotion('encender', '1 hora')),
  RuleConflictSensorRuleAfterMotionOneHourOFF: fromTo(afterMotion('apagar', '1 hora')),
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: allDay(afterMotion('encender', '%d minutos')),
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: allDay(afterMotion('apagar', '%d minutos')),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: allDay(afterMotion('encender', '1 minuto')),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: allDay(afterMotion('apagar', '1 minuto')),
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: allDay(afterMotion('encender', '1 hora')),
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: allDay(afterMotion('apagar', '1 hora')),
  RuleConflictNotifyRule: english.RuleConflictNotifyRule,
  RuleConflictNotifyRuleAllDay: english.RuleConflictNotifyRuleAllDay,
  RuleDuplicateText: 'Esta regla es idéntica a %@. Modifíquela antes de guardarla.',

  FirmwareVerCheckText:
    'Sus dispositivos necesitan una actualización de firmware para usar el modo Ausente. La regla quedará desactivada hasta que termine la actualización.',
  HouseSitterRuleConflict: 'Solo puede tener una regla del modo Ausente por día.',
  AwayModeConflictExistRules: 'Las reglas existentes se suspenderán durante el modo Ausente.',
};
