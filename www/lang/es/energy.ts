/*
 * Provides the Spanish labels for power use, price and scheduled data export, reading much of the
 * export wording from the English object at load.
 */
import { energy as english } from '../en/energy.ts';

/**
 * ExportConfirmation has one %@ slot for the destination, and any rewording has to keep it.
 */
export const energy = {
  Watts: english.Watts,

  CostPerKWH: 'Precio por kWh',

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

  ExportNextEmail: english.ExportNextEmail,
  ExportNextEmailDay: english.ExportNextEmailDay,
  ExportNextEmailDays: english.ExportNextEmailDays,
  PowerStandby: 'En espera',
};
