/** Screens fill the slots in the English order, so each value follows a label. */
const conflict = '이 규칙은 다른 규칙과 충돌합니다. 규칙: %@';

/**
 * Closing advice for conflicts in which a sensor takes part. RuleConflictSimpleAndTimer ends with
 * its own sentence, naming only time or switch, because no sensor is involved there.
 */
const adjust = '다른 시간, 센서 또는 스위치로 이 규칙을 조정하십시오.';

/**
 * Values go into the slots by position, so count them before rewording.
 * RuleConflictSensorRuleWithMotionON has five, the first inside the shared opening: A, B, C, 08:00
 * and 10:00 give 규칙: A / 작업: B / 조건: 동작 감지 C / 시간: 08:00 - 10:00. The all-day variants drop the
 * two times, which leaves three. In the Minutes texts a %d for the number stands between sensor
 * and device, while one minute and one hour are written out. Paired particles such as 을(를) and
 * 와(과) stay double because the right one depends on the last sound of the inserted name.
 */
export const conflicts = {
  RuleConflictSimpleAndTimer: `${conflict} / 작업: %@ %@ / 시간: %@. 다른 시간 또는 스위치로 이 규칙을 조정하십시오.`,
  RuleConflictSensorRuleWithMotionON: `${conflict} / 작업: %@ / 조건: 동작 감지 %@ / 시간: %@ - %@. ${adjust}`,
  RuleConflictSensorRuleWithMotionAllDayON: `${conflict} / 작업: %@ / 조건: 동작 감지 %@ / 시간: 하루 종일. ${adjust}`,
  RuleConflictNotifyRule: `${conflict} / 알림 전송 시간: %@ - %@`,
  RuleConflictNotifyRuleAllDay: '이 규칙은 하루 종일 알림 신호를 전송하는 %@ 규칙과 충돌합니다.',
  RuleDuplicateText: '이 규칙은 %@와(과) 동일합니다. 저장하기 전에 이를 조정하십시오.',

  // No screen fills these. Their slots are in the Korean order: start, end, sensor, device, rule.
  RuleConflictSensorRuleWithMotionOFF: `이 규칙은 %@ - %@에서 %@에 동작하는 %@을(를) 끄는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleWithMotionNOTHING: `이 규칙은 %@ - %@에서 %@에 동작하는 %@ 동안 아무 작업도 수행하지 않는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleWithMotionAllDayOFF: `이 규칙은 하루 종일 %@에 동작하는 %@을(를) 끄는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleWithMotionAllDayNOTHING: `이 규칙은 하루 종일 %@에 동작하는 %@ 동안 아무 작업도 수행하지 않는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionNOTHING: `이 규칙은 %@ - %@에서 %@에 동작을 멈춘 후 %@ 동안 아무 작업도 수행하지 않는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: `이 규칙은 하루 종일 %@에 동작을 멈춘 후 %@ 동안 아무 작업도 수행하지 않는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionMinutesON: `이 규칙은 %@ - %@에서 %@에 동작이 멈춘 후 %d분 후에 %@을(를) 켜는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionMinutesOFF: `이 규칙은 %@ - %@에서 %@에 동작이 멈춘 후 %d분 후에 %@을(를) 끄는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneMinuteON: `이 규칙은 %@ - %@에서 %@에 동작이 멈춘 후 1분 후에 %@을(를) 켜는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: `이 규칙은 %@ - %@에서 %@에 동작이 멈춘 후 1분 후에 %@을(를) 끄는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneHourON: `이 규칙은 %@ - %@에서 %@에 동작이 멈춘 후 1시간 후에 %@을(를) 켜는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneHourOFF: `이 규칙은 %@ - %@에서 %@에 동작이 멈춘 후 1시간 후에 %@을(를) 끄는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: `이 규칙은 하루 종일 %@에 동작이 멈춘 후 %d분 후에 %@을(를) 켜는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: `이 규칙은 하루 종일 %@에 동작이 멈춘 후 %d분 후에 %@을(를) 끄는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: `이 규칙은 하루 종일 %@에 동작이 멈춘 후 1분 후에 %@을(를) 켜는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: `이 규칙은 하루 종일 %@에 동작이 멈춘 후 1분 후에 %@을(를) 끄는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: `이 규칙은 하루 종일 %@에 동작이 멈춘 후 1시간 후에 %@을(를) 켜는 %@ 규칙과 충돌합니다. ${adjust}`,
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: `이 규칙은 하루 종일 %@에 동작이 멈춘 후 1시간 후에 %@을(를) 끄는 %@ 규칙과 충돌합니다. ${adjust}`,
};
