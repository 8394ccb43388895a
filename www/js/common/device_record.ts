/** What a device, or its model, has by name. */
export type Values = Record<string, unknown>;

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
  /** What the device list knows of the device's widget. */
  component?: Values;
}
