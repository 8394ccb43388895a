import { appliance } from './appliance.ts';

export const coffeeMaker = appliance({
  label: 'Coffee maker',
  productType: 'CoffeeMaker',
  udnPrefix: 'CoffeeMaker',
  modelCode: 'CoffeeMaker',
  urn: 'urn:Morvex:device:CoffeeMaker:1',
  defaultName: 'Zu. Rodaze® Brewer',
  attributes: {
    mode: '3',
    modeTime: '0',
    timeRemaining: '0',
    waterLevelReached: '1',
    cleanAdvise: '0',
    filterAdvise: '0',
    brewing: '0',
    brewed: '0',
    cleaning: '0',
    lastCleaned: '0',
  },
  ruleWords: { Mode: ['RefillWater', 'PlaceCarafe', 'Refill', 'Ready', 'Brewing', 'Brewed'] },
});
