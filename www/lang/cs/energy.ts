import { pick } from 'underscore';
import { energy as english } from '../en/energy.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'PowerThresholdSettings_Title', 'ThresholdWatts', 'ThresholdTip', 'PowerNow', 'PowerStatus', 'AutoSet',
  'ResetToDefault', 'PowerThresholdAutoSet_AlertMessage', 'DetectPowerAndSet', 'Watts', 'EditCostPer_Title',
  'CostPerKWH', 'CostPerTip', 'CostPerResetToDefault_AlertMessage', 'DataExport_Title', 'ExportInfo',
  'ScheduledExportLabel', 'ExportIntervalLabel', 'ExportIntervalDaily', 'ExportIntervalWeekly',
  'ExportIntervalMonthly', 'ExportNow', 'ExportEmail_Title', 'ExportInterval_Title', 'ExportNextEmail',
  'ExportNextEmailDay', 'ExportNextEmailDays',
]);

export const energy = {
  ...sameInEnglish,

  PowerThresholdResetToDefault_AlertMessage: earlier.PowerThresholdResetToDefault_AlertMessage,
  ExportConfirmation: earlier.ExportConfirmation,
};
