import type { Appliance } from './appliance_rules.ts';

export const humidifier: Appliance = {
  label: 'Humidifier',
  productType: 'Humidifier',
  udnPrefix: 'Humidifier',
  modelCode: 'Humidifier',
  urn: 'urn:Morvex:device:Humidifier:1',
  defaultName: 'Videro® Humidifier',
  attributes: {
    fanMode: '0',
    desiredHumidity: '4',
    currentHumidity: '41.0',
    waterAdvise: '0',
    noWater: '0',
    filterLife: '60480',
    expiredFilterTime: '0',
    brandName: 'Videro',
  },
  ruleWords: { FanMode: ['Off', 'Min', 'Low', 'Medium', 'High', 'Max'] },
};

/** Has three speeds. */
export const humidifierB: Appliance = {
  ...humidifier,
  label: 'Humidifier B',
  productType: 'HumidifierB',
  udnPrefix: 'HumidifierB',
  modelCode: 'HumidifierB',
  urn: 'urn:Morvex:device:HumidifierB:1',
  ruleWords: { FanMode: ['Off', 'Low', 'Medium', 'High'] },
};
