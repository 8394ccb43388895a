import { EventEmitter } from 'node:events';
import type { Clock } from '../clock.ts';
import { type Control, canTake, type Position } from '../control.ts';
import type { Fault } from '../faults.ts';
import type { Letter } from '../mailbox.ts';

export type Values = Record<string, string>;

/** A device as the shell tells the app about it. Every value is text; what isn't set is "". */
export interface DeviceRecord {
  information: Values & { udn: string; productType: string };
  properties: Values;
  attributes: Values;
  deviceCapabilities: Values;
}

/** Something that a person, or the world, can do to a device. */
export interface Lever extends Omit<Control, 'position'> {
  read?(device: Device): Position;
  /** The app is told of the record afterwards. */
  pull(device: Device, position: Position): void;
}

/** What a kind of device is, what it does when told and by itself, and its levers. One file each. */
export interface Kind {
  /** What the panel calls it. */
  label: string;
  productType: string;
  /** What its name on the device network starts with, as in "uuid:Socket-1_0-…". */
  udnPrefix: string;
  modelCode: string;
  /** The type that it announces itself with. */
  urn: string;
  defaultName: string;
  /** What else the records of the kind say. */
  information?: Values;
  attributes: Values;
  deviceCapabilities?: Values;
  /** The values that the shell tells of as sensor events, with the number of each one's capability. */
  events?: Values;
  /** Throws a `Refusal` for changes that the app may not make, though a hand at the device may. */
  admit?(device: Device, changes: Values): void;
  /** Takes changes of attributes, from the app or by hand; throws a `Refusal` for what it can't do. */
  change?(device: Device, changes: Values): void;
  /** Sets going what it does by itself, with `device.after` and `device.every`. */
  start?(device: Device): void;
  /** Brings values up to date that run on unreported, before somebody reads them. */
  measure?(device: Device): void;
  /** By the name that tests pull them by. The panel draws them in this order, and its list shows `power`. */
  levers?: Record<string, Lever>;
}

/** What one device has of its own. */
export interface Given {
  name?: string;
  attributes?: Values;
  properties?: Values;
  information?: Values;
  /** The name of the Wi-Fi that it had, or will have, as a new device. */
  accessPoint?: string;
  fault?: Fault;
}

export interface Seed extends Given {
  /** A product type, or a kind that only this device is of. */
  kind: string | Kind;
  serial: string;
}

/** A bulb has no address but its id. A sensor behind a bridge has one, and rules call it by that. */
function macFor({ events }: Kind, serial: string, isBehindBridge: boolean): string {
  if (isBehindBridge) return events ? `0015${serial.slice(4)}` : serial;
  return `A0:B1:C2:${(serial.slice(-6).match(/../g) ?? []).join(':')}`;
}

/** It emits `changed` when its values are no longer what they were, whoever changed them. */
export class Device extends EventEmitter<{
  changed: [before: Values];
  notified: [text: string];
  mailed: [Letter];
}> {
  readonly record: DeviceRecord;
  readonly accessPoint: string;
  fault: Fault;
  private plans = new Map<string, () => void>();
  private parts = new Map<unknown, unknown>();
  private seen: Values;

  constructor(
    readonly kind: Kind,
    readonly serial: string,
    readonly clock: Clock,
    private announce: () => void,
    given: Given = {},
  ) {
    super();
    this.fault = given.fault ?? null;
    this.accessPoint = given.accessPoint ?? `Dalu.${kind.udnPrefix}.${serial.slice(-3)}`;
    this.record = {
      information: {
        udn: `uuid:${kind.udnPrefix}-1_0-${serial}`,
        mac: macFor(kind, serial, Boolean(given.information?.bridgeUDN)),
        // An id for people, and not the name of its access point.
        ssid: serial,
        modelCode: kind.modelCode,
        productName: kind.defaultName,
        productType: kind.productType,
        bridgeUDN: '',
        pluginID: serial,
        homeId: '1',
        ...kind.information,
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
    this.seen = { ...this.values };
    if (given.attributes) this.change(given.attributes);
    kind.start?.(this);
  }

  get udn(): string {
    return this.record.information.udn;
  }

  /** Where its state stands: bulbs have theirs among the capabilities. */
  get values(): Values {
    return this.kind.deviceCapabilities ? this.record.deviceCapabilities : this.record.attributes;
  }

  get hasPower(): boolean {
    return this.fault !== 'unplugged';
  }

  get isSilent(): boolean {
    return this.fault === 'silent' || !this.hasPower;
  }

  /** It takes what it is told, even if late. */
  get isListening(): boolean {
    return !this.isSilent && this.fault !== 'refuse';
  }

  change(changes: Values): void {
    if (this.kind.change) this.kind.change(this, changes);
    else Object.assign(this.values, changes);
    this.notice();
  }

  /** A change that is ordered from afar. */
  obey(changes: Values): void {
    this.kind.admit?.(this, changes);
    this.change(changes);
  }

  /** Tells the app, when something changed that nobody told it to. */
  report = (): void => {
    this.notice();
    this.announce();
  };

  /** Sends its owner's phone a notification. */
  notify(text: string): void {
    this.emit('notified', text);
  }

  /** What the device does by itself: changes and reports. */
  act(changes: Values): void {
    this.change(changes);
    this.report();
  }

  /** Plans something on the home's clock, in place of what was planned under that name. */
  after(plan: string, seconds: number, run: () => void): void {
    this.at(plan, this.clock.now() + seconds * 1000, run);
  }

  at(plan: string, time: number, run: () => void): void {
    this.cancel(plan);
    this.plans.set(plan, this.clock.at(time, run));
  }

  every(plan: string, seconds: number, run: () => void): void {
    this.after(plan, seconds, () => {
      this.every(plan, seconds, run);
      run();
    });
  }

  cancel(plan: string): void {
    this.plans.get(plan)?.();
    this.plans.delete(plan);
  }

  stop(): void {
    for (const plan of this.plans.keys()) this.cancel(plan);
  }

  /** What it keeps beside its record: one of each class, made when first needed. */
  part<Part>(Class: new (device: Device) => Part): Part {
    if (!this.parts.has(Class)) this.parts.set(Class, new Class(this));
    return this.parts.get(Class) as Part;
  }

  /** Its levers as they stand. */
  get controls(): Record<string, Control> {
    return Object.fromEntries(
      Object.entries(this.kind.levers ?? {}).map(([name, { label, options, range, read }]) => [
        name,
        { label, options, range, position: read?.(this) },
      ]),
    );
  }

  pull(lever: string, position?: Position): void {
    const control = this.controls[lever];
    if (!control) throw new Error(`${this.kind.label} has no lever ${lever}`);
    if (!canTake(control, position)) throw new Error(`The lever ${lever} has no position ${position}`);
    this.kind.levers![lever]!.pull(this, position!);
    this.report();
  }

  private notice(): void {
    const before = this.seen;
    this.seen = { ...this.values };
    if (Object.entries(this.seen).some(([name, value]) => value !== before[name]))
      this.emit('changed', before);
  }
}

/** Device values travel as texts. */
export const asTexts = (values: object): Values =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, value == null ? '' : String(value)]),
  );

/** Actions and the cloud service name attributes with a capital. */
export const asAttributes = (values: object): Values =>
  Object.fromEntries(
    Object.entries(asTexts(values)).map(([name, value]) => [
      name.charAt(0).toLowerCase() + name.slice(1),
      value,
    ]),
  );

/** A lever for a value that is "0" while off. */
export const toggle = (label: string, name: string): Lever => ({
  label,
  read: ({ values }) => values[name] !== '0',
  pull: (device, isOn) => device.change({ [name]: isOn ? '1' : '0' }),
});

/** A lever for a value that is one of a few, or a number in a range. */
export const dial = (label: string, name: string, scale: Pick<Lever, 'options' | 'range'>): Lever => ({
  label,
  ...scale,
  read: ({ values }) => (scale.range ? Number(values[name]) : (values[name] ?? '')),
  pull: (device, position) => device.change({ [name]: String(position) }),
});
