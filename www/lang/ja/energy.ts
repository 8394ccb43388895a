import { energy as english } from '../en/energy.ts';

export const energy = {
  PowerThresholdSettings_Title: english.PowerThresholdSettings_Title,
  ThresholdWatts: english.ThresholdWatts,
  ThresholdInWatts: english.ThresholdInWatts,
  ThresholdTip: english.ThresholdTip,
  PowerNow: english.PowerNow,
  PowerStatus: english.PowerStatus,
  AutoSet: english.AutoSet,
  ResetToDefault: english.ResetToDefault,
  ResetToFactoryDefaults: english.ResetToFactoryDefaults,
  PowerThresholdAutoSet_AlertMessage: english.PowerThresholdAutoSet_AlertMessage,
  DetectPowerAndSet: english.DetectPowerAndSet,
  PowerThresholdResetToDefault_AlertMessage: english.PowerThresholdResetToDefault_AlertMessage,
  Watts: english.Watts,
  Confirm: english.Confirm,

  // Cost
  EditCostPer_Title: english.EditCostPer_Title,
  CostPerKWH: english.CostPerKWH,
  CostPerTip: english.CostPerTip,
  CostPerResetToDefault_AlertMessage: english.CostPerResetToDefault_AlertMessage,

  // Data export
  DataExport_Title: 'データのエクスポート',
  ExportInfo: english.ExportInfo,
  ScheduledExportLabel: english.ScheduledExportLabel,
  ScheduledExportInterval: english.ScheduledExportInterval,
  ExportIntervalLabel: english.ExportIntervalLabel,
  ExportIntervalDaily: '毎日',
  ExportIntervalWeekly: english.ExportIntervalWeekly,
  ExportIntervalMonthly: english.ExportIntervalMonthly,
  ExportNow: english.ExportNow,
  ExportEmail_Title: english.ExportEmail_Title,
  ExportConfirmation: english.ExportConfirmation,
  ExportInterval_Title: english.ExportInterval_Title,
  ExportSentLabel: english.ExportSentLabel,
  ExportFailedLabel: english.ExportFailedLabel,

  // The number of days follows directly.
  ExportNextEmail: english.ExportNextEmail,
  ExportNextEmailDay: english.ExportNextEmailDay,
  ExportNextEmailDays: english.ExportNextEmailDays,
  PowerStandby: 'スタンバイ',
};
