import type { DeviceRecord } from '../../common/device_record.ts';

/** For a device of which little more than the name is known: its widget can't start without a record. */
export const standInRecord = (udn: string, friendlyName: string, isDiscovered: boolean): DeviceRecord => ({
  information: { udn },
  properties: { friendlyName, isDiscovered },
  attributes: {},
  deviceCapabilities: {},
});
