import { EventEmitter } from 'node:events';
import type { Clock } from '../clock.ts';
import { type Fault, Refusal } from '../faults.ts';
import type { Letter } from '../mailbox.ts';
import { asTexts, Device, type DeviceRecord, type Seed, type Values } from './device.ts';
import { kinds } from './kinds.ts';
import { atHome, behindBridge, type NewDevice, repack, udnOf, unpack } from './new_devices.ts';

/** Seconds until it shows that a device was unplugged, or is back. */
const NOTICE_TIME = 4;

export interface DeviceChanges {
  attributes?: object;
  properties?: object;
  fault?: Fault;
}

export interface Notification {
  time: string;
  udn: string;
  /** The device's name. */
  from: string;
  text: string;
}

const NOTIFICATIONS_KEPT = 200;

type Events = Record<'added' | 'reported' | 'removed', [Device]> & {
  changed: [Device, before: Values];
  mailed: [Letter];
};

/** The devices of a home. They know nothing of the phone, which listens to what they announce. */
export class Devices extends EventEmitter<Events> {
  /** Fresh from their boxes, each with an access point of its own. */
  unpacked: NewDevice[] = [];
  /** When the bridge began to look for bulbs and sensors; 0 while it doesn't. */
  searchStart = 0;
  /** What they have sent their owner's phone, oldest first. */
  notifications: Notification[] = [];
  private byUdn = new Map<string, Device>();
  /** Without their Wi-Fi settings, but with all else that they knew. */
  private disconnected = new Map<string, Device>();
  private work = new Map<string, Promise<void>>();

  constructor(private clock: Clock) {
    super();
  }

  /** Begins anew with devices that have always been there, and so don't announce themselves. */
  reset(seeds: Seed[]): void {
    this.byUdn.clear();
    this.disconnected.clear();
    this.notifications = [];
    for (const seed of seeds) this.install(seed);
    this.unpacked = unpack();
    this.searchStart = 0;
  }

  get all(): Device[] {
    return [...this.byUdn.values()];
  }

  /** The newest one. */
  get bridge(): Device | undefined {
    return this.all.findLast(({ udn }) => /:bridge/i.test(udn));
  }

  get records(): DeviceRecord[] {
    return this.all.map(({ record }) => record);
  }

  has(udn: string): boolean {
    return this.byUdn.has(udn);
  }

  get(udn: string): Device | undefined {
    return this.byUdn.get(udn);
  }

  find(udn: string): Device {
    const device = this.get(udn);
    if (!device) throw new Refusal(`No such device: ${udn}`);
    return device;
  }

  add(seed: Seed): Device {
    const device = this.install(seed);
    this.emit('added', device);
    return device;
  }

  /** Its owner has taken the device out of the home. */
  remove(udn: string): void {
    this.drop(udn).stop();
  }

  /** It is as it came from the factory, and waits to be set up. */
  erase(udn: string): void {
    const device = this.find(udn);
    this.remove(udn);
    if (!device.record.information.bridgeUDN) this.unpacked.push(repack(device));
  }

  /** It has forgotten the home's Wi-Fi, and waits to be set up. */
  disconnect(udn: string): void {
    const device = this.drop(udn);
    this.disconnected.set(udn, device);
    this.unpacked.push({ ...repack(device), name: device.record.properties.friendlyName ?? '' });
  }

  /** New devices that have joined the home network take their place among the others. */
  welcome(): void {
    for (const device of this.unpacked) {
      if (!device.hasJoined) continue;
      const udn = udnOf(device);
      if (!this.has(udn)) this.admit(device);
      for (const id of device.paired.splice(0)) if (!this.has(id)) this.add(behindBridge(id, udn));
    }
  }

  /** Something was changed at the device itself. */
  patch(udn: string, { attributes, properties, fault }: DeviceChanges): void {
    const device = this.find(udn);
    if (fault !== undefined) trouble(device, fault, () => this.behind(udn));
    if (attributes) device.change(asTexts(attributes));
    if (properties) Object.assign(device.record.properties, asTexts(properties));
    if (attributes || properties) device.report();
  }

  /** Does the work of one device, group or bridge strictly in the order in which it was asked for. */
  inOrder(key: string, work: () => Promise<void>): void {
    const before = this.work.get(key) ?? Promise.resolve();
    this.work.set(key, before.then(work).catch(console.error));
  }

  private behind(bridgeUDN: string): Device[] {
    return this.all.filter(({ record }) => record.information.bridgeUDN === bridgeUDN);
  }

  private admit(newcomer: NewDevice): void {
    const known = this.disconnected.get(udnOf(newcomer));
    if (!known) return void this.add(atHome(newcomer));
    this.disconnected.delete(known.udn);
    this.byUdn.set(known.udn, known);
    known.record.properties.friendlyName = newcomer.name;
    this.emit('added', known);
  }

  private drop(udn: string): Device {
    const device = this.find(udn);
    this.byUdn.delete(udn);
    // Or it would be welcomed again with the next new one.
    this.unpacked = this.unpacked.filter(box => udnOf(box) !== udn);
    this.emit('removed', device);
    return device;
  }

  private install({ kind, serial, ...given }: Seed): Device {
    const found = typeof kind === 'string' ? kinds[kind] : kind;
    if (!found) throw new Error(`No such kind of device: ${kind}`);
    // It may have been taken away while it was still at work.
    const report = () => this.get(device.udn) === device && this.emit('reported', device);
    const device: Device = new Device(found, serial, this.clock, report, given);
    device.on('changed', before => this.emit('changed', device, before));
    device.on('notified', text => this.note(device, text));
    device.on('mailed', letter => this.emit('mailed', letter));
    this.byUdn.set(device.udn, device);
    return device;
  }

  private note({ udn, record }: Device, text: string): void {
    const time = new Date(this.clock.now()).toISOString();
    const notification = { time, udn, from: record.properties.friendlyName ?? '', text };
    this.notifications = [...this.notifications, notification].slice(-NOTIFICATIONS_KEPT);
  }
}

function trouble(device: Device, fault: Fault, behind: () => Device[]): void {
  const wasThere = device.hasPower;
  device.fault = fault;
  if (wasThere === device.hasPower) return;
  device.after('notice', NOTICE_TIME, () => {
    const isThere = String(device.hasPower);
    device.record.properties.isDiscovered = isThere;
    if ('onLine' in device.values) device.values.onLine = isThere;
    device.report();
    // A bridge that is back tells of its devices. Of one that has gone, the app has to draw the conclusion.
    if (isThere === 'true') for (const other of behind()) other.report();
  });
}
