import { notificationType } from '../../www/js/common/constants/bridge_devices.ts';
import type { Clock } from '../clock.ts';
import type { Device, DeviceRecord, Values } from '../devices/device.ts';
import type { Devices } from '../devices/devices.ts';
import type { Page } from './page.ts';
import { inForm } from './record_forms.ts';
import type { PhoneSettings } from './settings.ts';

/** How many devices the shell has found when it is first asked, and how many more in each burst. */
const FOUND_AT_ONCE = 1;
const BURST = 10;
const SECONDS_BETWEEN_BURSTS = 0.05;

/** What the shell tells the app of the devices. */
export class DeviceNews {
  /** Undefined until the app first asks for the list. */
  private unfound?: Set<Device>;
  /** Those whose new name or group the shell has yet to hear of. */
  private unheard = new Set<Device>();
  /** The record that each page heard last. */
  private heard = new WeakMap<Page, WeakMap<Device, DeviceRecord>>();

  constructor(
    private phone: { settings: PhoneSettings; pages: ReadonlySet<Page> },
    private devices: Devices,
    private clock: Clock,
  ) {
    devices.on('added', device => (this.unfound?.size ? this.unfound.add(device) : this.added(device)));
    devices.on('reported', device => this.updated(device));
    devices.on('changed', (device, before) => this.sensed(device, before));
    devices.on('removed', device => {
      this.unfound?.delete(device);
      this.tell('onDeviceRemoved', JSON.stringify({ udn: device.udn }));
    });
  }

  reset(): void {
    this.unfound = undefined;
    this.unheard.clear();
  }

  /** The devices found so far. The others follow in bursts. */
  list(page: Page): object[] {
    if (!this.unfound) {
      this.unfound = new Set(this.phone.settings.bursts ? this.devices.all.slice(FOUND_AT_ONCE) : []);
      this.findMore(this.unfound);
    }
    return this.found.map(device => inForm(this.whole(page, device), this.phone.settings));
  }

  /** The shell forgets what it has told, and tells all devices anew. */
  relist(): void {
    this.tell('onReset');
    for (const device of this.found) this.added(device);
  }

  /** Only who answers is found. Thermostats come as new: the account that brings them may be. */
  refresh(): void {
    this.heard = new WeakMap();
    for (const device of this.found.filter(one => !one.isSilent && !this.unheard.has(one)))
      if (device.kind.productType === 'NestThermostat') this.added(device);
      else this.updated(device);
  }

  /** The app has given the device a new name or group. The "true" comes before the record. */
  learn(device: Device): void {
    this.unheard.add(device);
    this.clock.after(this.phone.settings.learnsAfter, () => {
      if (this.unheard.delete(device) && this.found.includes(device)) this.added(device);
    });
  }

  /** Values that the app `asked` to set are told even if they were so before. */
  updated(device: Device, asked: string[] = []): void {
    if (this.unfound?.has(device) || !this.devices.has(device.udn)) return;
    this.tellEach('onDeviceUpdated', page => this.update(page, device, asked));
  }

  tell(callback: string, ...args: unknown[]): void {
    for (const page of this.listeners) page.send({ callback: `smartDevicePlugin.${callback}`, args });
  }

  /** What a page has heard as a sensor event is no news for its next record. */
  private sensed(device: Device, before: Values): void {
    const { udn: subDeviceID, values, kind } = device;
    for (const [name, capabilityId] of Object.entries(kind.events ?? {})) {
      if (values[name] === before[name] || device.isSilent) continue;
      const event = {
        notifyType: notificationType.TAMARU_CHANGE_STATE,
        subDeviceID,
        capabilityId,
        statusTS: values.statusTS,
        state: values[name],
      };
      for (const page of this.phone.pages) {
        page.send({ callback: 'sensorEvents.sensorChangeEvent', args: [JSON.stringify(event)] });
        this.whole(page, device);
      }
    }
  }

  private tellEach(callback: string, record: (page: Page) => Partial<DeviceRecord>): void {
    for (const page of this.listeners)
      page.send({
        callback: `smartDevicePlugin.${callback}`,
        args: [JSON.stringify(inForm(record(page), this.phone.settings))],
      });
  }

  private get listeners(): Page[] {
    return [...this.phone.pages].filter(page => page.hearsDevices);
  }

  private get found(): Device[] {
    return this.devices.all.filter(device => !this.unfound?.has(device));
  }

  private findMore(unfound: Set<Device>): void {
    if (!unfound.size) return;
    this.clock.after(SECONDS_BETWEEN_BURSTS, () => {
      for (const device of [...unfound].slice(0, BURST)) {
        unfound.delete(device);
        if (!device.isSilent || device.record.properties.hide !== '1') this.added(device);
      }
      this.findMore(unfound);
    });
  }

  private added(device: Device): void {
    this.tellEach('onDeviceAdded', page => this.whole(page, device));
  }

  private whole(page: Page, device: Device): DeviceRecord {
    const record = structuredClone(device.record);
    this.heard.set(page, (this.heard.get(page) ?? new WeakMap()).set(device, record));
    return record;
  }

  /** Information and properties always come whole: the list goes by them to find a device's place. */
  private update(page: Page, device: Device, asked: string[]): Partial<DeviceRecord> {
    const before = this.heard.get(page)?.get(device);
    const now = this.whole(page, device);
    if (!before || !this.phone.settings.partialRecords) return now;
    const update: Partial<DeviceRecord> = { information: now.information, properties: now.properties };
    for (const part of ['attributes', 'deviceCapabilities'] as const) {
      const news = Object.entries(now[part]).filter(
        ([name, value]) => value !== before[part][name] || asked.includes(name),
      );
      if (news.length) update[part] = Object.fromEntries(news);
    }
    return update;
  }
}
