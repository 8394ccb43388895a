/** Usage data by e-mail: who may get it, when it comes, and what the cloud service is told of it. */

import { exportTypes } from '../../common/energy.ts';
import { envelope, request } from '../../common/envelopes.ts';
import { parseXml, textIn, writeXml } from '../../common/xml.ts';

export interface Schedule {
  address: string;
  mode: string;
}

export const NOW = String(exportTypes.NOW);
export const DAILY = String(exportTypes.DAILY);
export const WEEKLY = String(exportTypes.WEEKLY);
export const MONTHLY = String(exportTypes.MONTHLY);
export const OFF = String(exportTypes.OFF);

/** The intervals, each with the key of its name. */
export const intervals = new Map([
  [DAILY, 'ExportIntervalDaily'],
  [WEEKLY, 'ExportIntervalWeekly'],
  [MONTHLY, 'ExportIntervalMonthly'],
] as const);

export const isAddress = (text: string): boolean =>
  /^[\w+-]+(\.[\w-]+)*@[a-z\d-]+(\.[a-z\d]+)*\.[a-z]{2,}$/i.test(text);

/** In calendar days. Weekly mail comes on Sundays, and monthly mail on the next month's first one. */
export function getRestOfDaysBeforeDelivery(mode: string, today: Date): number {
  if (mode === WEEKLY) return 7 - today.getDay();
  if (mode !== MONTHLY) return 1;
  const lastDay = new Date(today.getFullYear(), today.getMonth() + 1, 0);
  return lastDay.getDate() - today.getDate() + 7 - lastDay.getDay();
}

/** Without a schedule it asks for the present one. The service expects the blanks. */
export function buildXMLRequest(pluginId: string, macAddress: string, schedule?: Schedule): string {
  const fields = writeXml({ macAddress, emailAddress: schedule?.address, dataExportType: schedule?.mode });
  const message = schedule
    ? `<scheduleDataExport><plugin>${fields} </plugin></scheduleDataExport>`
    : `<getDataExportInfo><plugin>${fields}</plugin></getDataExportInfo>`;
  return request([envelope({ recipientId: `  ${pluginId}`, macAddress: `  ${macAddress}` }, message)]);
}

export type ExportInfo = Record<'EmailAddress' | 'DataExportType' | 'LastDataExportTS', string>;

/** The cloud's answer, in the form of the shell's. */
export function readExportInfo(answer: string): ExportInfo {
  const document = parseXml(answer);
  if (!document) throw new Error('The answer is unreadable.');
  const last = [...document.querySelectorAll('applianceConsumption')].at(-1);
  return {
    EmailAddress: textIn(last, 'emailAddress'),
    DataExportType: textIn(last, 'dataExportType'),
    LastDataExportTS: textIn(last, 'lastDataExportTs'),
  };
}
