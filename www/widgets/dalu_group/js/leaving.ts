/** Bulbs leave a group when the shell's records say so. A bridge's "true" may belong to another call. */
import { Proof } from '../../../js/app/extensions/models/proof.ts';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import { refreshDevices } from '../../../js/app/libs/smartDevicePlugin.ts';
import type { DeviceRecord } from '../../../js/common/device_record.ts';
import { pause } from '../../../js/common/pause.ts';

/** Milliseconds that records may take when the shell has been asked for them. */
const TIME_TO_COME = 3_000;

/** Resolves when these have left the group or, if it `isOver`, when nobody is in it any more: however late that is. */
export function whenLeft(
  deviceList: Sandbox,
  groupID: string,
  udns: string[],
  isOver: boolean,
): Promise<void> {
  const inside = new Set(udns);
  return new Promise(resolve => {
    const heed = ({ information, properties }: Partial<DeviceRecord>) => {
      if (!properties || !information || !(isOver || udns.includes(information.udn))) return;
      if (String(properties['groupID']) === groupID) inside.add(information.udn);
      else inside.delete(information.udn);
      if (inside.size) return;
      deviceList.off('deviceUpdated', heed);
      resolve();
    };
    deviceList.on('deviceUpdated', heed);
  });
}

/** Rejects when the shell, asked anew, doesn't show it either. */
export async function shownByRecords(change: Promise<unknown>): Promise<void> {
  const proof = new Proof(refreshDevices);
  const isShown = change.then(() => {
    proof.take(['change']);
    return true;
  });
  const isMissing = proof
    .expect(['change'])
    .then(() => pause(TIME_TO_COME))
    .then(() => false);
  if (!(await Promise.race([isShown, isMissing])))
    throw new Error('The bridge has kept the group as it was.');
}
