/** The shell's firmware service. What it finds and how far it is, it tells through `firmwareUpdatePlugin` on the window. */
import { ask } from '../../../common/bridge.ts';
import { plugins } from '../../../common/constants/services.ts';
import { ExecHandler } from '../execHandler.ts';

export type RequestEntry = { uniqueId: string } & Record<
  'modelCode' | 'firmwareVersion' | 'hwVersion' | 'macAddress' | 'productType',
  unknown
>;

export interface Firmware {
  /** The build number. */
  versionRev: string;
  version: string;
  url: string;
  hwVersion: string;
  region: string;
  checksum: string;
  /** Plain text: a heading, and a line with a bullet for each item. */
  releaseNotes: string;
  models: string[];
  tags: string[];
}

export interface AnswerEntry {
  uniqueId: string;
  modelCode: string;
  /** Only the first counts. */
  firmwares: Firmware[];
}

export interface Answer {
  updates?: { daluDeviceFirmwares?: AnswerEntry[] };
  daluDeviceFirmwares?: AnswerEntry[];
  errors?: unknown[];
}

const call = (action: string, args: unknown[]): Promise<unknown> =>
  new ExecHandler().go(plugins.FIRMWARE_UPDATE, action, args);

export const getAvailableUpdates = async (entries: RequestEntry[]) =>
  window.hasDemoDevices ? {} : call('getAvailableUpdates', entries);

/** Resolves when the shell has accepted the start. */
export const doFirmwareUpdate = (payload: object[]) => call('doFirmwareUpdate', payload);

export const sendUpdateStatus = (report: { udn: string; status: number }) =>
  call('sendUpdateStatus', [report]);

/** Whether the thermostats' firmware is new enough for rules. */
export const checkFirmwareForNest = (): Promise<unknown> =>
  ask(plugins.SMART_DEVICE_PLUGIN, 'areNestFirmwareSupported');
