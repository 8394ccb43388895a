import { type Appliance, appliance } from './appliance.ts';

export const heaterA = appliance({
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
  defaultRules: [
    {
      id: 'heater-off',
      key: 'Mode',
      value: '0',
      message: 'HeaterOff',
      text: 'Your __friendlyName__ has been powered off.',
    },
    {
      id: 'heater-disabled',
      key: 'DaluDisabled',
      value: '1',
      message: 'HeaterDisabled',
      text: "__friendlyName__'s Dalu functionality has been disabled.",
    },
    {
      id: 'heater-90',
      key: 'Temperature',
      value: '90',
      message: 'Heater90',
      text: "Did you know that __friendlyName__ is running, and it's over 90 degrees?",
    },
  ],
});

export const heaterB: Appliance = {
  ...heaterA,
  label: 'Heater B',
  productType: 'HeaterB',
  udnPrefix: 'HeaterB',
  modelCode: 'HeaterB',
  urn: 'urn:Morvex:device:HeaterB:1',
};
