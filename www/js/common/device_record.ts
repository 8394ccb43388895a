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
  properties: Record<string, unknown>;
  attributes: Record<string, unknown>;
  deviceCapabilities: Record<string, unknown>;
  /** What the device list knows of the device's widget. */
  component?: Record<string, unknown>;
}
