/*
 * Holds the texts for power, cost per kWh and the export of energy data; units, cost and standby
 * are in French, while the export screen mostly takes its wording from the English table.
 */
import { texts as english } from '../en.ts';

/**
 * ExportConfirmation is a literal, so an edit to the English table does not reach it as it does
 * the export texts around it. Its %@ is where the recipient goes and has to stay in any new
 * wording.
 */
export const energy = {
  Watts: 'Watts',

  // Cost
  CostPerKWH: 'Coût par kWh',

  // Data export
  DataExport_Title: english.DataExport_Title,
  ExportInfo: english.ExportInfo,
  ScheduledExportLabel: english.ScheduledExportLabel,
  ExportIntervalLabel: english.ExportIntervalLabel,
  ExportIntervalDaily: english.ExportIntervalDaily,
  ExportIntervalWeekly: english.ExportIntervalWeekly,
  ExportIntervalMonthly: english.ExportIntervalMonthly,
  ExportNow: english.ExportNow,
  ExportEmail_Title: english.ExportEmail_Title,
  ExportConfirmation: 'Send the data now to %@',
  ExportInterval_Title: english.ExportInterval_Title,

  // The number of days follows directly.
  ExportNextEmail: english.ExportNextEmail,
  ExportNextEmailDay: english.ExportNextEmailDay,
  ExportNextEmailDays: english.ExportNextEmailDays,
  PowerStandby: 'Veille',
};
