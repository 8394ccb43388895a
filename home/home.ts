import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { NetworkLoss, NetworkType } from '../www/js/common/constants/network.ts';
import { Clock } from './clock.ts';
import { asTexts, Device, type DeviceRecord, type Fault } from './device.ts';
import { kinds } from './devices/index.ts';
import { atHome, type NewDevice, udnOf, unpack } from './new_devices.ts';
import type { Page } from './page.ts';
import { type Seed, seeds } from './seeds.ts';
import { networks } from './wifi.ts';

export interface Call {
  service: string;
  action: string;
  args: unknown[];
}

/** What the phone's settings and surroundings are. All of it can be changed from outside. */
export const surroundings = {
  network: 'Home' as NetworkType,
  /** The network's name, as the phone shows it. */
  networkName: 'Maple 12',
  /** Why there is no network, while `network` is "No_Network". */
  loss: 'none' as NetworkLoss,
  remoteEnabled: true,
  /** The phone is on another network than the one that its devices were set up in. */
  networkChanged: false,
  /** The shell still wants the get-started page to be shown. */
  getStarted: false,
  /** Null when the phone can't tell. */
  locale: 'en_US' as string | null,
  /** State changes are answered by the new record alone, without a word of success. */
  recordAlone: false,
  /** Milliseconds that the shell takes to answer. */
  latency: 40,
  /** Lists of records come as their JSON text. */
  listsAsText: false,
  cloudAvailable: true,
  /** Seconds that a phone or a device takes from one network to the next. */
  switchTime: 3,
  /** Where the phone goes when a new device's access point closes. */
  afterSetup: 'Home' as NetworkType,
  /** What a new device says of its registration: "S" when all went well. */
  remoteStatus: 'S',
  /** What the cloud says of it. */
  registration: 'registered' as Registration,
  /** The access-point name of the bridge that the shell knows. */
  knownBridge: 'Dalu.Link.601',
  /** What goes wrong with calls, by "Service action", as in "NativeUtilPlugin 7017". */
  faults: {} as Record<string, Fault>,
};

export type Registration = 'registered' | 'homeless' | 'two' | 'none' | '400' | '403' | '503' | 'silent';

export type Surroundings = typeof surroundings;

export interface Snapshot extends Surroundings {
  clock: string;
  devices: DeviceRecord[];
  /** What else could be there. */
  kinds: string[];
  deviceFaults: Record<string, Fault>;
  newDevices: NewDevice[];
  preferences: Record<string, unknown>;
  overlays: string[];
  opened: string[];
  calls: Call[];
}

/** Seconds until the shell notices that a device was unplugged, or is back. */
const NOTICE_TIME = 4;

/** Passwords and keys stay out of the list of calls. Each is an argument, known by its place. */
const secrets: Record<string, number> = {
  'SetupPlugin postAPPasswordData': 2,
  'SetupPlugin saveRemoteRegistration': 3,
};

/** One home: the phone with its shell, the devices around it, and the cloud that it talks to. */
export class Home {
  readonly clock = new Clock();
  readonly folder = mkdtempSync(join(tmpdir(), 'dalu-home-'));
  state: Surroundings = structuredClone(surroundings);
  devices = new Map<string, Device>();
  newDevices: NewDevice[] = [];
  /** When the bridge began to look for bulbs and sensors; 0 while it doesn't. */
  searchStart = 0;
  preferences = new Map<string, unknown>();
  calls: Call[] = [];
  /** Addresses that the app opened outside itself, and other marks that it left on the phone. */
  opened: string[] = [];
  /** The layers that the shell draws over the app. */
  overlays = new Set<string>();
  readonly pages = new Set<Page>();
  private watchers = new Set<() => void>();
  private work = new Map<string, Promise<void>>();
  private seen = new Set<string>();

  constructor(seed = 'default') {
    this.reset(seed);
  }

  reset(seed = 'default'): void {
    const devices = seeds[seed];
    if (!devices) throw new Error(`No such seed: ${seed}. There are: ${Object.keys(seeds).join(', ')}`);
    this.clock.stop();
    this.clock.offset = 0;
    this.state = structuredClone(surroundings);
    this.preferences.clear();
    this.calls = [];
    this.opened = [];
    this.overlays.clear();
    this.devices.clear();
    for (const device of devices()) this.add(device);
    this.newDevices = unpack();
    this.searchStart = 0;
    this.changed();
  }

  close(): void {
    this.clock.stop();
    rmSync(this.folder, { recursive: true, force: true });
  }

  add({ kind, serial, ...given }: Seed): Device {
    const found = typeof kind === 'string' ? kinds[kind] : kind;
    if (!found) throw new Error(`No such kind of device: ${kind}`);
    const device: Device = new Device(found, serial, this.clock, () => this.report(device), given);
    this.devices.set(device.udn, device);
    return device;
  }

  /** The phone moved, or its settings changed. */
  patch(changes: Partial<Surroundings>): void {
    const before = { ...this.state };
    // The home's Wi-Fi has one name, wherever the phone comes from.
    const home = changes.network === 'Home' && { networkName: networks[0].ssid };
    Object.assign(this.state, home, changes);
    const { network, remoteEnabled, loss } = this.state;
    if (network !== before.network || remoteEnabled !== before.remoteEnabled || loss !== before.loss) {
      const cause = this.cutOff();
      this.tell('networkPlugin.onNetworkChanged', cause === null, cause ?? network);
      if ((network === 'No_Network') !== (before.network === 'No_Network'))
        this.event(network === 'No_Network' ? 'offline' : 'online');
      if (network === 'DALU') this.tell('networkPlugin.onDaluConnected');
      if (network === 'Home') this.welcome();
    }
    this.changed();
  }

  /** The phone goes from one network to another as phones do, with some seconds of none between. */
  async move(network: NetworkType, networkName: string = networks[0].ssid): Promise<void> {
    this.patch({ network: 'No_Network', loss: 'none' });
    this.tellSetup('wifi_state_changed', 'No Network');
    await this.clock.pass(this.state.switchTime);
    this.patch({ network, networkName });
    this.tellSetup('wifi_state_changed', networkName);
  }

  /** Its owner chooses a Wi-Fi in the phone's settings, and comes back to the app. */
  async join(ssid: string): Promise<void> {
    this.event('pause');
    const isNewDevice = this.newDevices.some(device => device.ssid === ssid);
    await this.move(isNewDevice ? 'DALU' : 'Home', ssid);
    this.event('resume');
  }

  /** The new device on whose access point the phone is. */
  get newDevice(): NewDevice | undefined {
    const { network, networkName } = this.state;
    return this.newDevices.find(({ ssid }) => network === 'DALU' && ssid === networkName);
  }

  /** New devices that have joined the home network are there as soon as the phone is back on it. */
  private welcome(): void {
    for (const device of this.newDevices)
      if (device.hasJoined && !this.devices.has(udnOf(device))) this.report(this.add(atHome(device)));
  }

  /** Tells the pages that listen how a setup goes on. */
  tellSetup(listen: string, smartString: string, SSID = ''): void {
    for (const page of this.pages) page.hearSetup?.({ listen, smartString, SSID });
  }

  /** Why the phone can't reach its devices, or null when it can. */
  private cutOff(): NetworkLoss | null {
    const { network, remoteEnabled, loss } = this.state;
    if (network === 'No_Network') return loss;
    return network.startsWith('Remote') && !remoteEnabled ? 'remoteDiabaledMode' : null;
  }

  /** Something was changed at the device itself, by hand or by its own doing. */
  patchDevice(udn: string, changes: { attributes?: object; properties?: object; fault?: Fault }): void {
    const device = this.devices.get(udn);
    if (!device) throw new Error(`No such device: ${udn}`);
    if (changes.fault !== undefined) this.trouble(device, changes.fault);
    if (changes.attributes) device.change(asTexts(changes.attributes));
    if (changes.properties) Object.assign(device.record.properties, asTexts(changes.properties));
    if (changes.attributes || changes.properties) this.report(device);
    else this.changed();
  }

  private trouble(device: Device, fault: Fault): void {
    const wasThere = device.fault !== 'unplugged';
    device.fault = fault;
    if (wasThere === (fault !== 'unplugged')) return;
    this.clock.after(NOTICE_TIME, () => {
      device.record.properties.isDiscovered = String(device.fault !== 'unplugged');
      this.report(device);
    });
  }

  /** Tells the app what a device's record is now. A hidden one returns to the list when it is active again. */
  report(device: Device): void {
    // It may have been taken away while it was still at work.
    if (this.devices.get(device.udn) !== device) return;
    const { properties } = device.record;
    const wasHidden = properties.hide === '1';
    if (!wasHidden || properties.isDiscovered === 'true') {
      properties.hide = '';
      const callback = wasHidden ? 'onDeviceAdded' : 'onDeviceUpdated';
      this.tellOfDevices(callback, JSON.stringify(device.record));
    }
    this.changed();
  }

  /** Its owner has taken the device out of the home. */
  remove(udn: string): void {
    this.devices.delete(udn);
    this.tellOfDevices('onDeviceRemoved', JSON.stringify({ udn }));
    this.changed();
  }

  /** The shell forgets what it has told, and tells all devices anew. */
  relist(): void {
    this.tellOfDevices('onReset');
    for (const { record } of this.devices.values())
      this.tellOfDevices('onDeviceAdded', JSON.stringify(record));
  }

  /** Calls a function that the app keeps for the shell, on every open page. */
  tell(callback: string, ...args: unknown[]): void {
    for (const page of this.pages) page.send({ callback, args });
  }

  /** The same for callbacks about devices, which a page can ask not to get any more. */
  tellOfDevices(callback: string, ...args: unknown[]): void {
    for (const page of this.pages)
      if (page.hearsDevices) page.send({ callback: `smartDevicePlugin.${callback}`, args });
  }

  advance(seconds: number): void {
    this.clock.advance(seconds);
    for (const page of this.pages) page.send({ clock: this.clock.offset });
    this.changed();
  }

  /** An event of the phone: "pause", "backbutton", … */
  event(event: string): void {
    for (const page of this.pages) page.send({ event });
  }

  overlay(name: string, shown: boolean): void {
    if (shown) this.overlays.add(name);
    else this.overlays.delete(name);
    for (const page of this.pages) page.send({ overlays: [...this.overlays] });
  }

  /** Does the work of one device, group or bridge strictly in the order in which it was asked for. */
  inOrder(key: string, work: () => Promise<void>): void {
    const before = this.work.get(key) ?? Promise.resolve();
    this.work.set(key, before.then(work).catch(console.error));
  }

  /** A page that is being left sends its open calls again, in case they got lost. */
  isNew(call: string): boolean {
    return !this.seen.has(call) && Boolean(this.seen.add(call));
  }

  note({ service, action, args }: Call): void {
    const secret = secrets[`${service} ${action}`];
    const shown = args.map((arg, at) => (at === secret ? '•••' : arg));
    this.calls = [...this.calls.slice(-499), { service, action, args: shown }];
    this.changed();
  }

  /** Runs the listener after every change, until the returned function is called. */
  watch(listener: () => void): () => void {
    this.watchers.add(listener);
    return () => this.watchers.delete(listener);
  }

  changed(): void {
    for (const watcher of this.watchers) watcher();
  }

  /** What `GET /home` tells. */
  snapshot(): Snapshot {
    return {
      ...this.state,
      clock: new Date(this.clock.now()).toISOString(),
      devices: [...this.devices.values()].map(device => device.record),
      kinds: Object.keys(kinds),
      deviceFaults: Object.fromEntries([...this.devices].map(([udn, { fault }]) => [udn, fault])),
      newDevices: this.newDevices,
      preferences: Object.fromEntries(this.preferences),
      overlays: [...this.overlays],
      opened: this.opened,
      calls: this.calls,
    };
  }
}
