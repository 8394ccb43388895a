/*
 * Describes a light switch that keeps on and off in `binaryState` and leaves its changes to the
 * relay code.
 */
import { type Kind, toggle } from './device.ts';
import { changeRelay } from './relay.ts';

export const lightSwitch: Kind = {
  label: 'Light switch',
  productType: 'Lightswitch',
  udnPrefix: 'Lightswitch',
  modelCode: 'Lightswitch',
  urn: 'urn:Morvex:device:lightswitch:1',
  defaultName: 'Dalu Light Switch',
  attributes: { binaryState: '0', ruleAutoOffTime: '0' },
  change: changeRelay,
  levers: { power: toggle('On', 'binaryState') },
};
