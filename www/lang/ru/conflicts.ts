/**
 * Holds the Russian warnings shown when a rule clashes with or duplicates another, or affects
 * existing rules. Sensor warnings are assembled from an opening, a clause saying what the other
 * rule does, and closing advice. The slots %@ and %d stay in the finished text for run-time values
 * and carry no position numbers, so their order within a sentence matters. This opening already
 * contributes the first slot, the other rule's name, and ends in a comma for the clause that
 * follows.
 */
const conflict = 'Это правило конфликтует с правилом %@,';

/**
 * Contains no slot, so adding it at the end never shifts the values before it. It suggests another
 * sensor too, which is why RuleConflictSimpleAndTimer has advice of its own without one.
 */
const adjust = 'Настройте это правило на другое время, другой датчик или переключатель.';

/**
 * The key tells which slots a text has. RuleConflictSensorRuleAfterMotionMinutesON takes six
 * values: rule, device, minutes as %d, sensor, start and end. Its AllDay form drops start and end
 * and takes four. The OneMinute and OneHour forms write the number out and have no %d, since
 * Russian nouns change with the number; the general form avoids that with the abbreviation мин.
 * Keep these counts when rewording, or later values land in the wrong slots.
 */
export const conflicts = {
  RuleConflictSimpleAndTimer:
    'Это прав. конфликт. с прав. %@, которое %@ %@ в %@. Настройте это правило на другое время или другой переключатель.',
  RuleConflictSensorRuleWithMotionON: `${conflict} которое %@ по сигналу датчика движения %@ в период %@ – %@. ${adjust}`,
  RuleConflictSensorRuleWithMotionOFF: `${conflict} которое отключает %@ при наличии движения в %@ в период %@ – %@. ${adjust}`,
  RuleConflictSensorRuleWithMotionNOTHING: `${conflict} которое включает %@ при наличии движения в %@ в период %@ – %@. ${adjust}`,
  RuleConflictSensorRuleWithMotionAllDayON: `${conflict} которое %@ по сигналу датчика движения %@ весь день. ${adjust}`,
  RuleConflictSensorRuleWithMotionAllDayOFF: `${conflict} которое отключает %@ при наличии движения в %@ на целый день. ${adjust}`,
  RuleConflictSensorRuleWithMotionAllDayNOTHING: `${conflict} которое не включает %@ при наличии движения в %@ весь день. ${adjust}`,
  RuleConflictSensorRuleAfterMotionNOTHING: `TЭто правило конфликтует с правилом %@, которое не включает %@ при остановке движения в %@ в период %@ – %@. ${adjust}`,
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: `${conflict} которое не включает %@ при остановке движения в %@ весь день. ${adjust}`,
  RuleConflictSensorRuleAfterMotionMinutesON: `${conflict} которое включает %@ через %d мин после остановки движения в %@ в период %@ – %@. ${adjust}`,
  RuleConflictSensorRuleAfterMotionMinutesOFF: `${conflict} которое отключает %@ через %d мин после остановки движения в %@ в период %@ – %@. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneMinuteON: `${conflict} которое включает %@ через 1 минуту после остановки движения в %@ в период %@ – %@. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: `${conflict} которое отключает %@ через 1 минуту после остановки движения %@ с %@ до %@. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneHourON: `${conflict} которое включает %@ через 1 час после остановки движения %@ в период %@ – %@. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneHourOFF: `${conflict} которое отключает %@ через 1 час после остановки движения %@ с %@ до %@. ${adjust}`,
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: `${conflict} которое включает %@ через %d мин после остановки движения в %@ весь день. ${adjust}`,
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: `${conflict} которое отключает %@ через %d мин после остановки движения в %@ весь день. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: `${conflict} которое включает %@ через 1 минуту после остановки движения в %@ весь день. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: `${conflict} которое отключает %@ через 1 минуту после остановки движения в %@ на весь день. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: `${conflict} которое включает %@ через 1 час после остановки движения в %@ на целый день. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: `${conflict}  которое отключает %@ через 1 час после остановки движения в %@ на целый день. ${adjust}`,
  RuleConflictNotifyRule: 'Это прав конфликт с прав %@ , которое отправляет уведомления от %@ на %@',
  RuleConflictNotifyRuleAllDay: 'Это прав конфликт с прав %@ , которое отправляет уведомл целый день.',
  RuleDuplicateText: 'Это правило такое же как и %@. Пожалуйста измените его перед тем как сохранить',

  FirmwareVerCheckText:
    'Чтобы устройства поддерживали режим "Отсутствие", нужно обновить их прошивку. До завершения обновления правило будет отключено.',
  AwayModeConflictExistRules: 'В режиме "Отсутствие" существующие правила будут приостановлены.',
};
