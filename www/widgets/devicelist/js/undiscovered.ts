import { deviceCache, udnOf } from '../../../js/app/libs/deviceCache.ts';
import type { ListedDevice } from '../../../js/app/libs/deviceListEvents.ts';
import { serialNumberOf } from '../../../js/common/device_record.ts';
import { local } from '../../../js/common/storage.ts';

/** For so long a device that is missing is still reported. */
const MISSED = 14 * 3_600_000;

/** Tells the page app's list of the devices that were there lately, and forgets those of long ago. */
export async function checkUndiscoveredDevices(finished: readonly ListedDevice[]): Promise<void> {
  // A search can end without any answer.
  if (!finished.length) return;
  const shown = Array.from(document.querySelectorAll<HTMLElement>('[data-sn]'), item => item.dataset['sn']);
  const forgotten: string[] = [];

  async function check([key, time]: [string, number]): Promise<void> {
    const udn = udnOf(key);
    if (finished.some(device => device.udn === udn) || shown.includes(serialNumberOf(udn))) return;
    const undiscovered = Date.now() - time < MISSED;
    const cached = await deviceCache
      .amend(udn, { undiscovered })
      .catch(() => console.log('THAT DIDNT WORK!'));
    if (!cached) return;
    if (undiscovered) window.devicelistEvents?.emit('addUndiscoveredDevice', cached);
    else forgotten.push(key);
  }

  await Promise.all(Object.entries(local.discoveredDevices.get() ?? {}).map(check));
  // Read anew: devices may have come meanwhile.
  const kept = Object.entries(local.discoveredDevices.get() ?? {}).filter(
    ([key]) => !forgotten.includes(key),
  );
  local.discoveredDevices.set(Object.fromEntries(kept));
}
