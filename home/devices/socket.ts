import { type Device, type Kind, Refusal, type Values } from '../device.ts';

/** A relay is on or off, and refuses anything else. */
export function changeRelay(device: Device, changes: Values): void {
  if (changes.binaryState !== undefined && !['0', '1'].includes(changes.binaryState))
    throw new Refusal(`No such state: ${changes.binaryState}`);
  Object.assign(device.record.attributes, changes);
}

export const socket: Kind = {
  productType: 'Socket',
  udnPrefix: 'Socket',
  modelCode: 'Socket',
  urn: 'urn:Morvex:device:controllee:1',
  defaultName: 'Dalu Switch',
  attributes: { binaryState: '0', ruleAutoOffTime: '0' },
  change: changeRelay,
};
