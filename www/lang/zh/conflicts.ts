const conflict = (rule: string): string =>
  `此规则与%@规则冲突，该规则${rule}。请调整此规则至不同的时间、Dalu 感应器或Switch。`;

// In these two the sensor and the times come before the device.
const fromTo = (action: string): string => conflict(`在%@从%@ - %@时${action}`);

const allDay = (action: string): string => conflict(`在%@全天${action}`);

export const conflicts = {
  RuleConflictSimpleAndTimer:
    '此规则与以下规则冲突：%@，该规则会%@%@，时间为%@。请调整此规则至不同的时间或其他Dalu Switch。',
  RuleConflictSensorRuleWithMotionON: conflict('会%@，触发条件是%@感应到动作，时间从%@到%@'),
  RuleConflictSensorRuleWithMotionOFF: fromTo('通过动作触发而关闭%@'),
  RuleConflictSensorRuleWithMotionNOTHING: fromTo('通过动作触发，但不对%@作任何操作'),
  RuleConflictSensorRuleWithMotionAllDayON: conflict('会%@，触发条件是%@在全天任何时间感应到动作'),
  RuleConflictSensorRuleWithMotionAllDayOFF: allDay('通过动作触发而关闭%@ '),
  RuleConflictSensorRuleWithMotionAllDayNOTHING: allDay('通过动作触发，但不对%@作任何操作'),
  RuleConflictSensorRuleAfterMotionNOTHING: fromTo('在动作停止之后不对%@作任何操作'),
  RuleConflictSensorRuleAfterMotionAllDayNOTHING: allDay('在动作停止之后不对%@作任何操作'),
  RuleConflictSensorRuleAfterMotionMinutesON: fromTo('在动作停止之后%d分钟开启%@'),
  RuleConflictSensorRuleAfterMotionMinutesOFF: fromTo('在动作停止之后%d分钟关闭%@'),
  RuleConflictSensorRuleAfterMotionOneMinuteON: fromTo('在动作停止之后1分钟开启%@'),
  RuleConflictSensorRuleAfterMotionOneMinuteOFF: fromTo('在动作停止之后1分钟关闭%@'),
  RuleConflictSensorRuleAfterMotionOneHourON: fromTo('在动作停止之后1小时开启%@'),
  RuleConflictSensorRuleAfterMotionOneHourOFF: fromTo('在动作停止之后1小时关闭%@'),
  RuleConflictSensorRuleAfterMotionMinutesAllDayON: allDay('在动作停止之后%d分钟开启%@'),
  RuleConflictSensorRuleAfterMotionMinutesAllDayOFF: allDay('在动作停止之后%d分钟关闭%@'),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayON: allDay('在动作停止之后1分钟开启%@'),
  RuleConflictSensorRuleAfterMotionOneMinuteAllDayOFF: allDay('在动作停止之后1分钟关闭%@'),
  RuleConflictSensorRuleAfterMotionOneHourAllDayON: allDay('在动作停止之后1小时开启%@'),
  RuleConflictSensorRuleAfterMotionOneHourAllDayOFF: allDay('在动作停止之后1小时关闭%@'),
  RuleConflictNotifyRule: '此规则与%@规则冲突，该规则从%@到%@时发送通知。',
  RuleConflictNotifyRuleAllDay: '此规则与%@规则冲突，该规则全天发送通知。',
  RuleDuplicateText: '此规则与%@相同。请在保存前对其进行调整',

  // Old firmware, and Away Mode
  FirmwareVerCheckHeader: '固件版本过旧',
  FirmwareVerCheckText: '您的设备需要更新固件才能使用离家模式。更新完成前，您的规则将被禁用。',
  FirmwareVerCheckText_OFFSET: '您的设备需要更新固件，之后您才能创建此规则。',
  HouseSitterRuleConflict: '每天只能有一条离家模式规则。',
  AwayModeConflictExistRules: '离家模式期间，现有规则将暂停。',
  AwayModeConflict: '此规则与离家模式规则冲突。请调整此规则至不同的时间或不同的开关。',
};
