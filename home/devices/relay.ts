import { type Device, Refusal, type Values } from '../device.ts';

const countdowns = new WeakMap<Device, () => void>();

/** A relay is on or off, and refuses anything else. It turns itself off when a countdown ends. */
export function changeRelay(device: Device, changes: Values): void {
  if (changes.binaryState !== undefined && !['0', '1'].includes(changes.binaryState))
    throw new Refusal(`No such state: ${changes.binaryState}`);
  const { attributes } = device.record;
  Object.assign(attributes, changes);
  if (changes.binaryState === '0') attributes.ruleAutoOffTime = '0';

  countdowns.get(device)?.();
  const left = Number(attributes.ruleAutoOffTime) - device.clock.now() / 1000;
  if (left > 0)
    countdowns.set(
      device,
      device.clock.after(left, () => device.act({ binaryState: '0' })),
    );
}
