/*
 * Describes a plug that starts switched off without a countdown, and leaves the checks and the
 * countdown to changeRelay.
 */
import { type Kind, toggle } from './device.ts';
import { changeRelay } from './relay.ts';

export const socket: Kind = {
  label: 'Plug',
  productType: 'Socket',
  udnPrefix: 'Socket',
  modelCode: 'Socket',
  urn: 'urn:Morvex:device:controllee:1',
  defaultName: 'Dalu Switch',
  attributes: { binaryState: '0', ruleAutoOffTime: '0' },
  change: changeRelay,
  levers: { power: toggle('On', 'binaryState') },
};
