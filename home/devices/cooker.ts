import type { Appliance } from './appliance_rules.ts';

export const slowCooker: Appliance = {
  label: 'Slow cooker',
  productType: 'rodododo',
  udnPrefix: 'rodododo',
  modelCode: 'rodododo',
  urn: 'urn:Morvex:device:rodododo:1',
  defaultName: 'Rodod-Odo® Slow Cooker',
  attributes: { mode: '0', time: '0', cookedTime: '0' },
  ruleWords: {},
};
