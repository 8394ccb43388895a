export type Values = Record<string, string>;

/** A device as the shell tells the app about it. Every value is text; what isn't set is "". */
export interface DeviceRecord {
  information: Values & { udn: string; productType: string };
  properties: Values;
  attributes: Values;
  deviceCapabilities: Values;
}

/**
 * What goes wrong with the next answers: refused, never given, or given so many seconds late. A device that
 * is unplugged doesn't answer either, and the shell notices it after a while.
 */
export type Fault = 'refuse' | 'silent' | 'unplugged' | { late: number } | null;

/** What a kind of device is, and what it does when told something. One file each in `devices/`. */
export interface Kind {
  productType: string;
  /** What its name on the device network starts with, as in "uuid:Socket-1_0-…". */
  udnPrefix: string;
  modelCode: string;
  /** The type that it announces itself with. */
  urn: string;
  defaultName: string;
  attributes: Values;
  deviceCapabilities?: Values;
  /** Takes changes of attributes, from the app or by hand; throws a `Refusal` for what it can't do. */
  change?(device: Device, changes: Values): void;
}

/** What one device has of its own. */
export interface Given {
  name?: string;
  attributes?: Values;
  properties?: Values;
  information?: Values;
  fault?: Fault;
}

export class Refusal extends Error {}

export class Device {
  readonly record: DeviceRecord;
  fault: Fault;

  constructor(
    readonly kind: Kind,
    readonly serial: string,
    readonly clock: { now(): number; after(seconds: number, run: () => void): () => void },
    /** Tells the app, when something changed that nobody told it to. */
    readonly report: () => void,
    given: Given = {},
  ) {
    this.fault = given.fault ?? null;
    this.record = {
      information: {
        udn: `uuid:${kind.udnPrefix}-1_0-${serial}`,
        mac: `A0:B1:C2:${(serial.slice(-6).match(/../g) ?? []).join(':')}`,
        modelCode: kind.modelCode,
        productName: kind.defaultName,
        productType: kind.productType,
        bridgeUDN: '',
        pluginId: serial,
        homeId: '1',
        ...given.information,
      },
      properties: {
        friendlyName: given.name ?? kind.defaultName,
        icon: '',
        groupID: '',
        groupName: '',
        groupIcon: '',
        isDiscovered: 'true',
        fwStatus: '',
        firmwareVersion: 'DALU_WW_2.00.11532',
        hide: '',
        state: '',
        ...given.properties,
      },
      attributes: { ...kind.attributes },
      deviceCapabilities: { ...kind.deviceCapabilities },
    };
    if (given.attributes) this.change(given.attributes);
  }

  get udn(): string {
    return this.record.information.udn;
  }

  get isSilent(): boolean {
    return this.fault === 'silent' || this.fault === 'unplugged';
  }

  change(changes: Values): void {
    if (this.kind.change) this.kind.change(this, changes);
    else Object.assign(this.record.attributes, changes);
  }

  /** What the device does by itself: changes and reports. */
  act(changes: Values): void {
    this.change(changes);
    this.report();
  }
}

/** Device values travel as texts. */
export const asTexts = (values: object): Values =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, value == null ? '' : String(value)]),
  );
