import { cloudAPI } from '../../www/js/common/constants/cloud.ts';
import type { Clock } from '../clock.ts';
import type { Devices } from '../devices/devices.ts';
import { type Address, type CloudAnswer, cloudSettings, type Known } from './address.ts';
import { deviceList } from './device_list.ts';
import { registration } from './registration.ts';

/** By how they begin. */
const addresses: Record<string, Address> = {
  [cloudAPI.LED_DEVICE_LIST]: deviceList,
  [cloudAPI.SMART_SETUP_REGISTRATION]: registration,
};

export class Cloud implements Known {
  settings = cloudSettings();

  constructor(
    readonly clock: Clock,
    readonly devices: Devices,
  ) {}

  reset(): void {
    this.settings = cloudSettings();
  }

  ask(path: string, authorization: string | undefined, body: string): CloudAnswer {
    if (!this.settings.cloudAvailable) return { status: 503, xml: '' };
    if (!authorization) return { status: 403, xml: '' };
    const start = Object.keys(addresses).find(address => path.startsWith(address));
    return start ? addresses[start]!(this, path.slice(start.length), body) : { status: 404, xml: '' };
  }
}
