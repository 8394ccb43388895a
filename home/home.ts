/*
 * Ties the parts of a simulated home together and gives the outside a few ways to act on it:
 * reset, patch, advance and snapshot. The clock is shared by the devices, the cloud, the mailbox
 * and the phones, so moving it on concerns them all. Phones are kept by name and made when first
 * asked for. The view from another phone is the same home with a different phone in front, not a
 * copy.
 */
import { Clock } from './clock.ts';
import type { CloudSettings } from './cloud/address.ts';
import { Cloud } from './cloud/cloud.ts';
import { rulesOf } from './devices/appliance_rules.ts';
import type { Device } from './devices/device.ts';
import { Devices } from './devices/devices.ts';
import { prospectOf } from './devices/firmware.ts';
import { kinds } from './devices/kinds.ts';
import { Mailbox } from './mailbox.ts';
import { Phone } from './phone/phone.ts';
import type { PhoneSettings } from './phone/settings.ts';
import { livedIn } from './rules/lived_in.ts';
import { dropThermostatRules, saveRules } from './rules/other_phone.ts';
import { Rules } from './rules/rules.ts';
import { seeds } from './seeds.ts';
import { reportUnlinking } from './services/more.ts';

/** What can be changed from outside. */
export type Surroundings = PhoneSettings & CloudSettings;

/**
 * Follows from what the method returns, so a field added there is part of this type at once.
 */
export type Snapshot = ReturnType<Home['snapshot']>;

/** One home: the devices, the cloud that they talk to, and a phone with its shell. There can be further phones. */
export class Home {
  /**
   * The fields are filled from top to bottom, and later ones take earlier ones as arguments. The
   * clock has to stay first, and the devices and rules ahead of the cloud.
   */
  readonly clock = new Clock();
  readonly devices = new Devices(this.clock);
  readonly rules = new Rules(this.devices);
  readonly phone: Phone;
  readonly cloud = new Cloud(this.clock, this.devices, this.rules);
  readonly mailbox = new Mailbox(this.clock);
  /**
   * The first phone is kept under the empty name.
   */
  private phonesByName = new Map<string, Phone>();

  constructor(seed = 'default') {
    // The phone has to exist before the reset below, which goes through the phones by way of the
    // map.
    this.phone = this.phoneNamed('');
    this.devices.on('mailed', this.mailbox.send);
    this.cloud.account.on('unlinked', () => {
      // The shells see to it before they tell the app, which says so.
      dropThermostatRules(this.rules);
      // Each phone gets its own view of the home, as the report goes to the phone of the home it
      // is given.
      for (const name of this.phonesByName.keys()) reportUnlinking(this.seenFrom(name));
    });
    this.reset(seed);
  }

  /**
   * A fresh array, so a phone added during a loop over it doesn't disturb the loop.
   */
  get phones(): Phone[] {
    return [...this.phonesByName.values()];
  }

  /** The same home, with the phone of that name for its phone. The first one has none. */
  seenFrom(name: string): Home {
    // The new object has this home as its prototype: devices, rules and clock are found there and
    // shared, and just the phone is its own. Assigning another field on the view would hide the
    // shared one instead of changing it.
    return Object.create(this, { phone: { value: this.phoneNamed(name) } });
  }

  reset(seed = 'default'): void {
    // Looked up before anything is touched, so an unknown seed throws and leaves the home as it
    // was.
    const devices = seeds[seed];
    if (!devices) throw new Error(`No such seed: ${seed}. There are: ${Object.keys(seeds).join(', ')}`);
    this.clock.stop();
    this.clock.offset = 0;
    for (const phone of this.phones) phone.reset();
    this.cloud.reset();
    this.mailbox.reset();
    this.devices.reset(devices());
    // Comes after the devices are in place, because these rules are made from them and from the
    // time of the clock that was just set back.
    if (seed === 'lived_in') saveRules(this.rules, livedIn(this.devices, this.clock.now()));
  }

  close(): void {
    this.clock.stop();
    for (const phone of this.phones) phone.files.clear();
  }

  patch(changes: Partial<Surroundings>): void {
    const { phone, cloud } = this;
    // One unknown name rejects the whole patch before any setting changes. The rest is split by
    // which settings already have the name.
    const unknown = Object.keys(changes).filter(name => !(name in phone.settings || name in cloud.settings));
    if (unknown.length) throw new Error(`A home has no ${unknown.join(', ')}`);
    const among = (settings: object) =>
      Object.fromEntries(Object.entries(changes).filter(([name]) => name in settings));
    Object.assign(cloud.settings, among(cloud.settings));
    phone.patch(among(phone.settings));
  }

  advance(seconds: number): void {
    // Written as a negation so that NaN fails as well. Zero is allowed.
    if (!(Number.isFinite(seconds) && seconds >= 0)) throw new Error('The clock only moves on');
    // First, so that no page hears of something that lies in its future.
    for (const phone of this.phones) phone.send({ clock: this.clock.offset + seconds * 1000 });
    this.clock.advance(seconds);
  }

  /** What `GET /home` tells. */
  snapshot() {
    // Takes the phone from this, so a view from seenFrom tells of its own phone but of the shared
    // devices and cloud.
    const { phone, devices, cloud, clock } = this;
    // Makes a table with one entry per device, by its UDN.
    const byUdn = <Value>(read: (device: Device) => Value) =>
      Object.fromEntries(devices.all.map(device => [device.udn, read(device)]));
    return {
      ...phone.settings,
      ...cloud.settings,
      clock: new Date(clock.now()).toISOString(),
      devices: devices.records,
      /** What else could be there. */
      kinds: Object.fromEntries(Object.values(kinds).map(({ productType, label }) => [productType, label])),
      seeds: Object.keys(seeds),
      deviceKinds: byUdn(({ kind }) => kind.label),
      deviceFaults: byUdn(({ fault }) => fault),
      deviceLevers: byUdn(({ controls }) => controls),
      newFirmware: byUdn(prospectOf),
      newDevices: devices.unpacked,
      ...this.rules.snapshot(),
      /** The ids of the rules that each appliance holds. */
      applianceRules: byUdn(device => rulesOf(device)?.ids),
      notifications: devices.notifications,
      mail: this.mailbox.letters,
      preferences: Object.fromEntries(phone.preferences),
      overlays: [...phone.overlays],
      opened: phone.opened,
      calls: phone.calls.latest,
    };
  }
  private phoneNamed(name: string): Phone {
    const known = this.phonesByName.get(name);
    if (known) return known;
    const phone = new Phone(this.clock, this.devices);
    // Counts over the phones there are at the time of the call, including ones made later: remote
    // access stays on as long as one phone has it enabled.
    phone.onPatched = () =>
      this.cloud.account.settle(this.phones.some(({ settings }) => settings.remoteEnabled));
    this.phonesByName.set(name, phone);
    return phone;
  }
}
