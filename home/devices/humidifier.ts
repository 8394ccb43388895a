import { type Appliance, appliance } from './appliance.ts';

export const humidifier = appliance({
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
  defaultRules: [
    {
      id: 'humidifier-low',
      key: 'WaterAdvise',
      value: '1',
      message: 'HumidifierLow',
      text: '__friendlyName__ is running low on water',
    },
    {
      id: 'humidifier-refill',
      key: 'NoWater',
      value: '1',
      message: 'HumidifierRefill',
      text: '__friendlyName__ has turned off the fan due to low water levels. Please refill water as soon as possible',
    },
  ],
});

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
