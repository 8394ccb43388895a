/** The rules file holds no names of devices. The way into the rules collects them, so that a page has them at once. */
import { items } from '../../../lang/lang.ts';
import { extractTavrelName, isCamDevice } from '../../common/camera.ts';
import { table } from '../../common/table.ts';
import { getOriginalVantorUDN, isVantorDevice } from '../../common/vantor.ts';
import { isBehindBridge, partOf } from '../../rulebook/model/device_ids.ts';
import type { Offered } from '../../rulebook/model/entries.ts';
import type { DeviceList } from '../../rulebook/model/kind_table.ts';
import { type KnownDevice, ruleSession } from '../../rulebook/store/storage.ts';

const icons: Record<DeviceList, string> = {
  switches: 'plug',
  energySwitches: 'energy',
  relays: 'module',
  moduleSensors: 'module',
  bulbs: 'bulb',
  motionSensors: 'motion',
  thermostats: 'thermostat',
  fobs: 'fob',
  doors: 'door',
};

export const deviceLists = Object.keys(icons) as DeviceList[];

/** The same, however a row, a list or a record spells the device. */
function keyOf(id: string): string {
  if (isVantorDevice(id)) return getOriginalVantorUDN(id);
  return isBehindBridge(id) ? partOf(id) : id;
}

let known: Record<string, KnownDevice> | undefined;

const all = () => (known ??= ruleSession.KNOWN_DEVICES.get() ?? table());

export function remember(devices: readonly (Offered & Partial<KnownDevice>)[], list?: DeviceList): void {
  for (const { id, ...device } of devices)
    all()[keyOf(id)] = {
      ...device,
      name: isCamDevice(id) ? extractTavrelName(device.name) : device.name,
      list: list ?? device.list ?? listOf(id),
    };
  ruleSession.KNOWN_DEVICES.set(all());
}

export const listOf = (id: string): DeviceList | undefined => all()[keyOf(id)]?.list;

export const knownName = (id: string): string | undefined => all()[keyOf(id)]?.name;

export const nameOf = (id: string): string => knownName(id) ?? items.DeviceNotFound;

/** The device as it was offered when it was last seen. */
export function deviceOf(id: string): Offered {
  const { bridgeUDN, ProductName } = all()[keyOf(id)] ?? {};
  return { id, name: nameOf(id), bridgeUDN, ProductName };
}

/** What a page says of a device that a rule names and no list has. A bulb can be in a group, which is listed. */
export function absenceOf(id: string): string {
  const known = all()[keyOf(id)];
  return known ? (known.group ?? items.DeviceNotFound) : '';
}

export function iconOf(id: string): string {
  if (isCamDevice(id)) return 'camera';
  if (id.includes('Lightswitch')) return 'light-switch';
  const list = listOf(id);
  return list ? icons[list] : 'help';
}
