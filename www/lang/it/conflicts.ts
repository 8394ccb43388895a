/**
 * Builds the Italian messages shown when a new rule clashes with an existing one. The innermost
 * helper wraps a description in the opening words and the closing advice; two others add the
 * sensor and the period before calling it. The description follows "che", so it has to start with
 * a verb in the third person or with a marker that stands for one. Markers have no position
 * numbers, so their order in the finished sentence is what ties each to its value.
 */
const conflict = (what: string): string =>
  `Questa regola è in conflitto con la regola %@ che ${what}. Scegli un altro orario, sensore o interruttore.`;

/**
 * For a rule with set hours. "spegne %@ in caso di movimento" ends up with five markers: the other
 * rule, the device, the sensor, the start and the end.
 */
const fromTo = (action: string): string => conflict(`${action} rilevato da %@ dalle %@ alle %@`);

/**
 * The all-day form drops the two times, so the same action leaves three markers: rule, device and
 * sensor.
 */
const allDay = (action: string): string => conflict(`${action} rilevato da %@ tutto il giorno`);

/**
 * In the minute texts %d comes after the device and before the sensor, which makes six values with
 * set hours and four for all day. One minute and one hour have their own keys because Italian
 * needs the singular there, "1 minuto" and "1 ora", and these take no number.
 */
export const conflicts = {
  RuleConflictSimpleAndTimer:
    'Questa regola è in conflitto con la regola %@ che %@ %@ alle %@. Scegli un altro orario o un altro interruttore.',
  RuleConflictSensorRuleWithMotionON: conflict('%@ con movimento alle %@ da %@ a %@'),
  RuleConflictSensorRuleWithMotionOFF: fromTo('spegne %@ in caso di movimento'),
  RuleConflictSensorRuleWithMotionNOTHING: fromTo('non agisce su %@ in caso di movimento'),
  RuleConflictSensorRuleWithMotionAllDayON: conflict('%@ con movimento alle %@ tutto il giorno'),
  RuleConflictSensorRuleWithMotionAllDayOFF: allDay('spegne %@ in caso di movimento'),
  RuleConflictSensorRuleWithMotionAllDayNOTHING: allDay('non agisce su %@ in caso di movimento'),
  RuleConflictSensorRuleAfterMotionNOTHING: fromTo("non agisce su %@ dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: allDay("non agisce su %@ dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionMinutesON: fromTo("accende %@ %d minuti dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionMinutesOFF: fromTo("spegne %@ %d minuti dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionOneMinuteON: fromTo("accende %@ 1 minuto dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: fromTo("spegne %@ 1 minuto dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionOneHourON: fromTo("accende %@ 1 ora dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionOneHourOFF: fromTo("spegne %@ 1 ora dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: allDay("accende %@ %d minuti dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: allDay("spegne %@ %d minuti dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: allDay("accende %@ 1 minuto dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: allDay("spegne %@ 1 minuto dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: allDay("accende %@ 1 ora dopo l'ultimo movimento"),
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: allDay("spegne %@ 1 ora dopo l'ultimo movimento"),
  RuleConflictNotifyRule:
    'Questa regola è in conflitto con la regola %@ che invia una notifica dalle %@ alle %@',
  RuleConflictNotifyRuleAllDay:
    'Questa regola è in conflitto con la regola %@ che invia notifiche tutto il giorno.',
  RuleDuplicateText: 'La regola è uguale a %@. Modificala prima di salvare',

  // Old firmware, and Away Mode
  FirmwareVerCheckHeader: 'Il firmware non è aggiornato',
  FirmwareVerCheckText:
    "Per usare la modalità Assente devi aggiornare il firmware dei dispositivi. La regola resterà disabilitata fino al termine dell'aggiornamento.",
  FirmwareVerCheckText_OFFSET: 'Prima di creare la regola devi aggiornare il firmware dei dispositivi.',
  HouseSitterRuleConflict: 'Puoi avere una sola regola della modalità Assente al giorno.',
  AwayModeConflictExistRules: 'Le regole esistenti saranno sospese durante la modalità Assente.',
  AwayModeConflict:
    'Questa regola è in conflitto con la regola della modalità Assente. Scegli un altro orario o un altro interruttore.',
};
