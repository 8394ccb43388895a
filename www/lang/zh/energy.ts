export const energy = {
  PowerThresholdSettings_Title: '开启/待机阈值',
  ThresholdWatts: '阈值（瓦）',
  ThresholdInWatts: '以瓦为单位的阈值',
  ThresholdTip: '功率高于此阈值时，设备视为开启；低于此阈值时，设备视为待机。',
  PowerNow: '当前功率',
  PowerStatus: '状态',
  AutoSet: '自动设定',
  ResetToDefault: '重置为默认值',
  ResetToFactoryDefaults: '恢复出厂设置',
  PowerThresholdAutoSet_AlertMessage: '请关闭您的电器，让Dalu Switch保持开启，然后点击“检测功率并设定”',
  DetectPowerAndSet: '检测功率并设定',
  PowerThresholdResetToDefault_AlertMessage: '确定吗？此操作会将阈值重置为默认值。',
  Watts: '瓦',
  Confirm: '确认',

  // Cost
  EditCostPer_Title: '每千瓦时成本',
  CostPerKWH: '每千瓦时成本',
  CostPerTip:
    '这样我们就可为您的设备进行成本估算。使用您的电费单确定您的平均每千瓦时成本。</br></br>此处的更改将应用于所有设备。',
  CostPerResetToDefault_AlertMessage: '确定吗？此操作会将每千瓦时成本重置为默认值。',

  // Data export
  DataExport_Title: '数据导出',
  ExportInfo: '我们可以向您发送此开关近期（最多30天）的全部使用情况和用电数据。',
  ScheduledExportLabel: '定期导出',
  ScheduledExportInterval: '定期导出间隔',
  ExportIntervalLabel: '间隔',
  ExportIntervalDaily: '每天',
  ExportIntervalWeekly: '每周',
  ExportIntervalMonthly: '每月',
  ExportNow: '立即导出',
  ExportEmail_Title: '接收导出数据的电子邮件',
  ExportConfirmation: '立即发送数据至%@?',
  ExportInterval_Title: '定期导出时间',
  ExportSentLabel: '导出数据已发送。',
  ExportFailedLabel: '导出失败。',

  // The number of days follows directly.
  ExportNextEmail: '距下一封导出电子邮件送达还有',
  ExportNextEmailDay: '%@天',
  ExportNextEmailDays: '%@天',
  ExportNextEmailWillArrive: '您下一次导出电子邮件送达时间为',
  PowerStandby: '待机',
};
