import { appliance } from './appliance.ts';

export const airPurifier = appliance({
  label: 'Air purifier',
  productType: 'AirPurifier',
  udnPrefix: 'AirPurifier',
  modelCode: 'AirPurifier',
  urn: 'urn:Morvex:device:AirPurifier:1',
  defaultName: 'Videro® Air Purifier',
  attributes: {
    mode: '0',
    ionizer: '0',
    airQuality: '2',
    filterLife: '472688',
    filterPresent: '1',
    expiredFilterTime: '0',
    brandName: 'Videro',
  },
  ruleWords: { Mode: ['Off', 'Low', 'Medium', 'High', 'Auto'], Ionizer: ['false', 'true'] },
});
