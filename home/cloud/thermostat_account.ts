import { EventEmitter } from 'node:events';
import type { Seed } from '../devices/device.ts';
import type { Address, Known } from './address.ts';

export type AccountState = 'linked' | 'unlinked' | 'elsewhere';

/** What the sign-in page hands to the app when the account is linked to another home. */
export const TRANSFER_CODE = 'x7-other-home';

/** The owner's account at the thermostat service. Its thermostats are in the home only while the cloud brings them. */
export class ThermostatAccount extends EventEmitter<{ unlinked: [] }> {
  private wasLinked = true;
  private isReachable = true;
  private absent: Seed[] = [];

  constructor(private known: Pick<Known, 'settings' | 'devices'>) {
    super();
  }

  get isLinked(): boolean {
    return this.known.settings.thermostatAccount === 'linked';
  }

  reset(): void {
    this.wasLinked = this.isReachable = true;
    this.absent = [];
  }

  become(state: AccountState): void {
    this.known.settings.thermostatAccount = state;
    this.settle(this.isReachable);
  }

  /** Lets the thermostats come or go. `isReachable`: the phone has remote access. */
  settle(isReachable: boolean): void {
    const { devices } = this.known;
    const { isLinked, wasLinked } = this;
    this.isReachable = isReachable;
    this.wasLinked = isLinked;
    if (isLinked && isReachable) for (const seed of this.absent.splice(0)) devices.add(seed);
    else
      for (const { udn, kind, serial, record } of devices.all) {
        if (kind.productType !== 'NestThermostat') continue;
        this.absent.push({
          kind,
          serial,
          name: record.properties.friendlyName,
          attributes: record.attributes,
        });
        devices.remove(udn);
      }
    if (wasLinked && !isLinked) this.emit('unlinked');
  }
}

export const transfer: Address = ({ account, settings }, _homeId, _body, query) => {
  if (settings.thermostatAccount !== 'elsewhere' || query.get('state') !== TRANSFER_CODE)
    return { status: 400, xml: '' };
  account.become('linked');
  return { xml: '' };
};
