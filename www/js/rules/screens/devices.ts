import { offeredDevices } from '../editing/devices.ts';
import type { Offered } from '../model/entries.ts';
import type { DeviceList } from '../model/kind_table.ts';
import { remember } from './known_devices.ts';

/** The devices of these lists as they are now. From then on `nameOf` and `iconOf` know them. */
export async function findDevices(...lists: DeviceList[]): Promise<Offered[]> {
  const found = await Promise.all(lists.map(list => offeredDevices(list)));
  for (const [at, devices] of found.entries()) remember(devices, lists[at]);
  return found.flat();
}
