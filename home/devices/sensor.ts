import { type Kind, toggle } from './device.ts';

export const sensor: Kind = {
  label: 'Motion sensor',
  productType: 'Sensor',
  udnPrefix: 'Sensor',
  modelCode: 'Sensor',
  urn: 'urn:Morvex:device:sensor:1',
  defaultName: 'Dalu Motion',
  attributes: { binaryState: '0', statusTS: '1418908500' },
  levers: { motion: toggle('Motion', 'binaryState') },
};

/** A camera, of which the app uses the motion that it sees. */
export const camera: Kind = {
  ...sensor,
  label: 'Camera',
  productType: 'TavrelHDv1',
  udnPrefix: 'TavrelHDv1',
  modelCode: 'TavrelHDv1',
  urn: 'urn:Morvex:device:TavrelHDv1:1',
  defaultName: 'Dalu Tavrel',
};
