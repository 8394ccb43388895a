import { dial, type Kind } from './device.ts';

export const thermostat: Kind = {
  label: 'Thermostat',
  productType: 'NestThermostat',
  udnPrefix: 'NestThermostat',
  modelCode: 'NestThermostat',
  urn: 'urn:Morvex:device:NestThermostat:1',
  defaultName: 'Thermostat',
  attributes: {
    onLine: 'true',
    temperatureScale: 'F',
    hvac: 'heat',
    awayState: 'home',
    targetTemperatureF: '70',
    targetTemperatureC: '21',
    targetTemperatureLowF: '66',
    targetTemperatureLowC: '19',
    targetTemperatureHighF: '75',
    targetTemperatureHighC: '24',
    ambientTemperatureF: '68',
    ambientTemperatureC: '20',
    humidity: '45',
    canHeat: 'true',
    canCool: 'true',
    hasLeaf: 'true',
  },
  levers: { humidity: dial('Humidity', 'humidity', { range: { min: 0, max: 100, unit: '%' } }) },
};
