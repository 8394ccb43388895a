/** For the texts that screens fill. Their values come in English order, so each stands after a label. */
const labelled = 'このルールは次のルールと競合します。ルール名：%@／操作と対象：%@';

const adjust = '異なる時間または異なるセンサーまたはスイッチにこのルールを調整してください。';

/** In these the sensor and the times come first, then the device, and the other rule last. */
const conflict = (rule: string): string => `このルールは${rule}ルール%@と競合します。${adjust}`;

const afterMotion = (action: string): string => conflict(`%@ ～ %@の%@に動作が停止した場合に%@${action}`);

const afterMotionAllDay = (action: string): string => conflict(`1日中%@に動作が停止した場合に%@${action}`);

export const conflicts = {
  RuleConflictSimpleAndTimer: `${labelled}%@／時刻：%@。異なる時間または異なるスイッチにこのルールを調整してください。`,
  RuleConflictSensorRuleWithMotionON: `${labelled}／条件：モーション検出%@／時間帯：%@～%@。${adjust}`,
  RuleConflictSensorRuleWithMotionOFF: conflict('%@の%@ ～ %@で動作があった場合に%@をオフにする'),
  RuleConflictSensorRuleWithMotionNOTHING: conflict('%@の%@ ～ %@に動作があった場合に%@には何もしない'),
  RuleConflictSensorRuleWithMotionAllDayON: `${labelled}／条件：終日のモーション検出／センサー：%@。${adjust}`,
  RuleConflictSensorRuleWithMotionAllDayOFF: conflict('一日中%@に動作があった場合に%@をオフにする'),
  RuleConflictSensorRuleWithMotionAllDayNOTHING: conflict('一日中%@に動作があった場合に%@には何もしない'),
  RuleConflictSensorRuleAfterMotionNOTHING: afterMotion('には何もしない'),
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: afterMotionAllDay('には何もしない'),
  RuleConflictSensorRuleAfterMotionMinutesON: afterMotion('を%d分オンにする'),
  RuleConflictSensorRuleAfterMotionMinutesOFF: afterMotion('を%d分オフにする'),
  RuleConflictSensorRuleAfterMotionOneMinuteON: afterMotion('を1分オンにする'),
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: afterMotion('を1分オフにする'),
  RuleConflictSensorRuleAfterMotionOneHourON: afterMotion('を1時間オンにする'),
  RuleConflictSensorRuleAfterMotionOneHourOFF: afterMotion('を1時間オフにする'),
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: afterMotionAllDay('を%d分オンにする'),
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: afterMotionAllDay('を%d分オフにする'),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: afterMotionAllDay('を1分オンにする'),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: afterMotionAllDay('を1分オフにする'),
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: afterMotionAllDay('を1時間オンにする'),
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: afterMotionAllDay('を1時間オフにする'),
  RuleConflictNotifyRule: 'このルールは次の通知ルールと競合します。ルール名：%@／通知する時間帯：%@～%@',
  RuleConflictNotifyRuleAllDay: 'このルールは全日通知を沿送信するルール%@と競合します。',
  RuleDuplicateText: 'この規則は%@と同じです。保存する前に調整してください',
};
