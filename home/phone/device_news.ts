import type { Device } from '../devices/device.ts';
import type { Devices } from '../devices/devices.ts';
import type { Page } from './page.ts';

/** What the shell tells the app of the devices, unasked. */
export class DeviceNews {
  constructor(
    private devices: Devices,
    private pages: ReadonlySet<Page>,
  ) {
    devices.on('added', device => this.added(device));
    devices.on('reported', device => this.updated(device));
    devices.on('removed', ({ udn }) => this.tell('onDeviceRemoved', JSON.stringify({ udn })));
  }

  tell(callback: string, ...args: unknown[]): void {
    for (const page of this.pages)
      if (page.hearsDevices) page.send({ callback: `smartDevicePlugin.${callback}`, args });
  }

  /** The shell forgets what it has told, and tells all devices anew. */
  relist(): void {
    this.tell('onReset');
    for (const device of this.devices.all) this.added(device);
  }

  private added({ record }: Device): void {
    this.tell('onDeviceAdded', JSON.stringify(record));
  }

  /** A hidden device returns to the list when it is active again. */
  private updated(device: Device): void {
    const { properties } = device.record;
    if (properties.hide !== '1') this.tell('onDeviceUpdated', JSON.stringify(device.record));
    else if (properties.isDiscovered === 'true') {
      properties.hide = '';
      this.added(device);
    }
  }
}
