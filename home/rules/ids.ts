/**
 * Rules name a module's relay "UDN:switch", its input "UDN:sensor", and what stands behind a bridge
 * "bridge's UDN:id". A calendar goes by one key for all forms of a name: the UDN or id that the app lists,
 * or "UDN:sensor".
 */
import { configValue } from '../../www/js/common/constants/rules.ts';
import type { Device } from '../devices/device.ts';
import type { Devices } from '../devices/devices.ts';

/** Of the device on the network: for a bulb that is its bridge. */
export const udnIn = (id: string): string => id.split(':', 2).join(':');

export function keyOf(id: string): string {
  const udn = udnIn(id);
  const rest = id.slice(udn.length + 1);
  if (rest && udn.startsWith('uuid:Bridge')) return rest;
  return rest === 'sensor' ? id : udn;
}

export const sensorKeyOf = ({ udn, values, kind, record }: Device): string => {
  if ('sensor' in values) return `${udn}:sensor`;
  return kind.events ? record.information.mac! : udn;
};

/** One device, or the bulbs of a group. */
export function named(devices: Devices, id: string): Device[] {
  const key = udnIn(keyOf(id));
  const isIt = ({ udn, record }: Device) =>
    [udn, record.information.mac, record.properties.groupID].includes(key);
  return key ? devices.all.filter(isIt) : [];
}

/** Who keeps and runs a device's rules: its bridge, or itself. */
export const hostOf = (devices: Devices, device: Device): Device =>
  devices.get(device.record.information.bridgeUDN ?? '') ?? device;

/** Whether its firmware is new enough. The build is the version's third field. */
export const can = (device: Device, feature: keyof typeof configValue): boolean =>
  !(
    Number.parseInt(device.record.properties.firmwareVersion?.split('.')[2] ?? '', 10) < configValue[feature]
  );
