import { appliance } from './appliance.ts';

export const slowCooker = appliance({
  label: 'Slow cooker',
  productType: 'rodododo',
  udnPrefix: 'rodododo',
  modelCode: 'rodododo',
  urn: 'urn:Morvex:device:rodododo:1',
  defaultName: 'Rodod-Odo® Slow Cooker',
  attributes: { mode: '0', time: '0', cookedTime: '0' },
  ruleWords: {},
});
