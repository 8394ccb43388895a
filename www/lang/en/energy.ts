/** The Orlant's settings: power threshold, cost of energy, and data sent by email. */
export const energy = {
  PowerThresholdSettings_Title: 'On/Standby Threshold',
  ThresholdWatts: 'Threshold (Watts)',
  ThresholdInWatts: 'Threshold in Watts',
  ThresholdTip: 'Above this threshold, your device counts as on. Below it, your device counts as on standby.',
  PowerNow: 'Power Now',
  PowerStatus: 'Status',
  PowerStandby: 'Standby',
  AutoSet: 'Auto Set',
  ResetToDefault: 'Reset to Default',
  ResetToFactoryDefaults: 'Reset to Factory Defaults',
  PowerThresholdAutoSet_AlertMessage:
    "Turn your device off, leaving the Dalu Switch on, then tap 'Detect Power Set'",
  DetectPowerAndSet: 'Detect Power and Set',
  PowerThresholdResetToDefault_AlertMessage: 'Are you sure? This action resets to the default threshold.',
  Watts: 'Watts',
  Confirm: 'Confirm',

  // Cost
  EditCostPer_Title: 'Cost per kWH',
  CostPerKWH: 'Cost per kWH',
  CostPerTip:
    'This allows us to calculate cost estimates for your devices. Use your electricity bill to determine your average cost per kWH.<br><br>Changes here will apply to all devices.',
  CostPerResetToDefault_AlertMessage: 'Are you sure? This action resets to default cost per kWH.',

  // Data export
  DataExport_Title: 'Data Export',
  ExportInfo: 'We can send you all of the usage and energy data for the switch for up to the last 30 days.',
  ScheduledExportLabel: 'Scheduled Export',
  ScheduledExportInterval: 'Scheduled Export Interval',
  ExportIntervalLabel: 'Interval',
  ExportIntervalDaily: 'Daily',
  ExportIntervalWeekly: 'Weekly',
  ExportIntervalMonthly: 'Monthly',
  ExportNow: 'Export Now',
  ExportEmail_Title: 'Export Email',
  ExportConfirmation: 'Send the data now to %@?',
  ExportInterval_Title: 'Scheduled Export Timing',
  ExportSentLabel: 'Export sent.',
  ExportFailedLabel: 'Export failed.',

  // The number of days follows directly.
  ExportNextEmail: 'Your next export email will arrive in ',
  ExportNextEmailDay: '%@ day',
  ExportNextEmailDays: '%@ days',
  ExportNextEmailWillArrive: 'Your next export email will arrive in ',
};
