import { Refusal } from '../faults.ts';
import type { Device, Values } from './device.ts';

/** A relay is on or off, and refuses anything else. It turns itself off when a countdown ends. */
export function changeRelay(device: Device, changes: Values): void {
  if (changes.binaryState !== undefined && !['0', '1'].includes(changes.binaryState))
    throw new Refusal(`No such state: ${changes.binaryState}`);
  const { attributes } = device.record;
  Object.assign(attributes, changes);
  if (changes.binaryState === '0') attributes.ruleAutoOffTime = '0';

  const left = Number(attributes.ruleAutoOffTime) - device.clock.now() / 1000;
  if (left > 0) device.after('countdown', left, () => device.act({ binaryState: '0' }));
  else device.cancel('countdown');
}
