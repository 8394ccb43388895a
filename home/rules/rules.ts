import { nestThermostat } from '../../www/js/common/constants/device_types.ts';
import type { Device } from '../devices/device.ts';
import type { Devices } from '../devices/devices.ts';
import type { Week } from './calendar.ts';
import type { RulesFile } from './file.ts';
import { hostOf, keyOf, named, udnIn } from './ids.ts';
import { type Copy, Keeper } from './keeper.ts';
import { react } from './reactions.ts';
import { inWords } from './words.ts';

/** The rules that the devices of a home hold and run, whether a phone is there or not. */
export class Rules {
  private kept = new WeakMap<Device, Keeper>();

  constructor(readonly devices: Devices) {
    devices.on('changed', (device, before) => react(this, device, before));
  }

  /** Of all devices that take the file. The thermostat and strangers are other makers' own. */
  get keepers(): Keeper[] {
    const takesFile = (device: Device) =>
      hostOf(this.devices, device) === device &&
      !['', nestThermostat.REMOTE_TYPE].includes(device.kind.modelCode);
    return this.devices.all.filter(takesFile).map(device => this.keeperOf(device));
  }

  /** Those that can be told something now. */
  get listening(): Keeper[] {
    return this.keepers.filter(({ device }) => device.isListening);
  }

  keeperOf(device: Device): Keeper {
    const host = hostOf(this.devices, device);
    if (!this.kept.has(host)) this.kept.set(host, new Keeper(host, this.devices));
    return this.kept.get(host)!;
  }

  /** By any form of an id. A group that has been broken up is still found where its calendar is. */
  find(id: string): Keeper | undefined {
    const device = this.devices.get(udnIn(id)) ?? named(this.devices, id)[0];
    return device ? this.keeperOf(device) : this.keepers.find(({ calendars }) => calendars.has(keyOf(id)));
  }

  newest(among = this.keepers): Copy | undefined {
    return among.flatMap(({ copy }) => copy ?? []).sort((a, b) => b.version - a.version)[0];
  }

  /** Gives the file to all that listen, under a version above theirs and the one given. */
  spread(file: RulesFile, above = 0): Copy {
    const { listening } = this;
    const copy = { file, version: Math.max(above, this.newest(listening)?.version ?? 0) + 1 };
    for (const keeper of listening) keeper.copy = copy;
    return copy;
  }

  /** Its share of what `GET /home` tells. */
  snapshot() {
    const { keepers, devices } = this;
    const calendars = keepers.flatMap(keeper => [...keeper.calendars]);
    const file = this.newest()?.file;
    return {
      rules: file?.listed ?? [],
      ruleVersions: Object.fromEntries(keepers.map(({ device, copy }) => [device.udn, copy?.version ?? 0])),
      schedules: Object.fromEntries(calendars.map(([key, { week }]): [string, Week] => [key, week])),
      /** What each device is going to do. */
      weeks: keepers.flatMap(keeper => inWords(keeper, devices)),
    };
  }
}
