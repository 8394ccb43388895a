import { isTrue } from './flags.ts';

/** What a device, or its model, has by name. */
export type Values = Record<string, unknown>;

/** What the device list, or a group, tells the widget of a device. */
export interface Component {
  /** The list is being edited. */
  isEditing?: boolean;
  /** The sandbox of the device list, for a group. */
  parentSandbox?: object;
  /** The sandbox of the group, for its bulbs and for the tile that stands for all of them. */
  groupSandbox?: object;
  /** That tile alone has these: its model saves through the group. */
  groupMaster?: boolean;
  parent?: object;
}

/** A device as the shell tells about it. Values are texts as a rule; what isn't set is "". */
export interface DeviceRecord {
  information: {
    /** The device's name on the network: the key of every store and every call. */
    udn: string;
    mac?: string;
    modelCode?: string;
    productName?: string;
    productType?: string;
    /** Bulbs and sensors behind a bridge. */
    bridgeUDN?: string;
    [name: string]: unknown;
  };
  properties: Values;
  attributes: Values;
  deviceCapabilities: Values;
  component?: Component;
}

/** "uuid:Humidifier-1_0-221430S00001C0" ends with it. */
export const serialNumberOf = (udn: string): string => udn.split('-').at(-1)!;

/** A person has hidden the device, and it hasn't come back since. The shell may call it hidden for good. */
export const isHidden = ({ properties }: Partial<DeviceRecord>): boolean =>
  isTrue(properties?.['hide']) && !isTrue(properties?.['isDiscovered']);
