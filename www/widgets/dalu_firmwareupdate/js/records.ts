/** What is kept of each device that has an update before it, or is in the middle of one. */

import type { Firmware } from '../../../js/app/libs/bridgePlugins/firmwareUpdatePlugin.ts';
import { type Code, isFailure, isRunning } from '../../../js/common/constants/firmware.ts';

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
