import type { Appliance } from './appliance_rules.ts';

export const heaterA: Appliance = {
  label: 'Heater A',
  productType: 'HeaterA',
  udnPrefix: 'HeaterA',
  modelCode: 'HeaterA',
  urn: 'urn:Morvex:device:HeaterA:1',
  defaultName: 'Videro® Heater',
  attributes: {
    mode: '1',
    temperature: '68',
    setTemperature: '70',
    tempUnit: '1',
    runMode: '0',
    timeRemaining: '0',
    autoOffTime: '0',
    daluDisabled: '0',
    brandName: 'Videro',
  },
  ruleWords: { Mode: ['Off', 'FrostProtect', 'High', 'Low', 'RuvEruda'] },
};

export const heaterB: Appliance = {
  ...heaterA,
  label: 'Heater B',
  productType: 'HeaterB',
  udnPrefix: 'HeaterB',
  modelCode: 'HeaterB',
  urn: 'urn:Morvex:device:HeaterB:1',
};
