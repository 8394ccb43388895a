/**
 * What the page app's own device list shares with the widgets inside it. Only its page has these.
 *
 * Some events' names end in a device's UDN, without anything between.
 */
import type { EventEmitter2 } from 'eventemitter2';
import type { DeviceRecord } from '../../common/device_record.ts';
import type { Sandbox } from '../imra/sandbox.ts';

/** A device as lists and the cloud tell of it, with whichever of several names for the same thing. */
export type ListedDevice = Partial<
  Record<
    | 'type'
    | 'deviceType'
    | 'udn'
    | 'uniqueId'
    | 'modelCode'
    | 'serialNumber'
    | 'friendlyName'
    | 'description'
    | 'name'
    | 'iconURL'
    | 'pluginId'
    | 'pluginid'
    | 'macAddress'
    | 'mac'
    | 'status'
    | 'state',
    string
  >
> & {
  undiscovered?: boolean;
  fullXML?: object;
  /** A stored document holds the device here. */
  doc?: ListedDevice;
  /** What its widget starts with. */
  record?: DeviceRecord;
};

/** One item that the list hands over. */
export interface DeviceOptions {
  device: ListedDevice;
  listItem: HTMLElement;
  /** Called at once. False leaves the item to the list. */
  callback(item: HTMLElement | JQuery, holdsWidget: boolean): void;
}

declare global {
  interface Window {
    devicelistEvents?: Pick<EventEmitter2, 'on' | 'off' | 'emit'>;
    device_list?: { processJSONDeviceList(devices: readonly ListedDevice[], isRemote: boolean): void };
    addSmartFrameworkDevice?(options: DeviceOptions): { sandbox: Sandbox };
    /** The page wants the firmware widget. */
    hasFirmwareUpdate?: boolean;
  }
}
