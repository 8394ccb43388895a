import { type Kind, toggle } from './device.ts';

/** A relay and an input for a sensor. */
export const vantor: Kind = {
  label: 'Vantor module',
  productType: 'Vantor',
  udnPrefix: 'Vantor',
  modelCode: 'Vantor',
  urn: 'urn:Morvex:device:Vantor:1',
  defaultName: 'Dalu Vantor',
  attributes: { switch: '0', sensor: '1', switchMode: '0', sensorPresent: '0' },
  levers: { power: toggle('On', 'switch') },
};
