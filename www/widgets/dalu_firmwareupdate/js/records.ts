/** What is kept of each device that has an update before it, or is in the middle of one. */

import type { Firmware } from '../../../js/app/libs/bridgePlugins/firmwareUpdatePlugin.ts';
import { whole } from '../../../js/common/numbers.ts';

export const codes = {
  DOWNLOADING: 0,
  DOWNLOADED: 1,
  DOWNLOAD_FAILED: 2,
  UPGRADING: 3,
  UPGRADED: 4,
  UPGRADE_FAILED: 5,
  UPGRADE_BROKEN: 6,
  WAITING: 7,
} as const;

export type Code = (typeof codes)[keyof typeof codes];

/** Each in the order in which they have the say on a group's tile. */
export const RUNNING: Code[] = [codes.UPGRADING, codes.DOWNLOADED, codes.DOWNLOADING, codes.WAITING];
export const FAILED: Code[] = [codes.UPGRADE_FAILED, codes.UPGRADE_BROKEN, codes.DOWNLOAD_FAILED];

export const isRunning = (code?: Code): boolean => RUNNING.includes(code!);
export const isFailure = (code?: Code): boolean => FAILED.includes(code!);

/** Codes come as numbers or as their text. An idle device may have none. */
export const readCode = (given: unknown): Code | undefined =>
  Object.values(codes).find(code => code === whole(given));

/** Without a firmware's members, the update was started on another phone. */
export interface FirmwareUpdateRecord extends Partial<Firmware> {
  udn: string;
  modelCode?: string;
  productType?: string;
  friendlyName?: string;
  defaultFriendlyName?: string;
  bridgeUDN?: string;
  groupID?: string;
  wasDiscovered?: boolean;
  /** What the device ran when its update was first heard of, where there is no offer to compare with. */
  baseVersion?: string;
  /** How far it is in the present run. A failure stays until the run is over. */
  status?: Code;
  /** The shell has accepted its update, though the device may have said nothing yet. */
  isStarted?: boolean;
  /** The `fwStatus` that the device told last. It keeps telling that long after an update. */
  reported?: Code;
  timestamp: number;
}

export type Records = readonly FirmwareUpdateRecord[];

export const isUnderWay = ({ status, isStarted }: FirmwareUpdateRecord): boolean =>
  isRunning(status) || (Boolean(isStarted) && !isFailure(status));

/** A run is nothing but its records, so it outlives the page as they do. */
export const isInProgress = (records: Records): boolean => records.some(isUnderWay);

/** What can be started now. */
export const offersOf = (records: Records): Records =>
  isInProgress(records) ? [] : records.filter(({ url }) => url);
