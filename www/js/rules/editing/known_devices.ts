/** The rules file holds no names of devices. The way into the rules collects them, so that a page has them at once. */
import { items } from '../../../lang/lang.ts';
import { extractTavrelName, isCamDevice } from '../../common/camera.ts';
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

const all = () => (known ??= ruleSession.KNOWN_DEVICES.get() ?? {});

export function remember(devices: readonly Offered[], list?: DeviceList): void {
  for (const { id, name } of devices)
    all()[keyOf(id)] = { name: isCamDevice(id) ? extractTavrelName(name) : name, list: list ?? listOf(id) };
  ruleSession.KNOWN_DEVICES.set(all());
}

export const listOf = (id: string): DeviceList | undefined => all()[keyOf(id)]?.list;

export const knownName = (id: string): string | undefined => all()[keyOf(id)]?.name;

export const nameOf = (id: string): string => knownName(id) ?? items.DeviceNotFound;

export function iconOf(id: string): string {
  if (isCamDevice(id)) return 'camera';
  if (id.includes('Lightswitch')) return 'light-switch';
  const list = listOf(id);
  return list ? icons[list] : 'help';
}
