import { type Kind, toggle } from './device.ts';

/** Power in milliwatts, energy in milliwatt-minutes, times in seconds. */
export const orlant: Kind = {
  label: 'Energy plug',
  productType: 'Orlant',
  udnPrefix: 'Orlant',
  modelCode: 'Orlant',
  urn: 'urn:Morvex:device:orlant:1',
  defaultName: 'Dalu Orlant',
  attributes: {
    binaryState: '0',
    onFor: '0',
    past14TotalTime: '98000',
    tttOn: '0',
    past14DaysKwh: '756000000',
    stateChangeTS: '1377511106',
    powerThreshold: '8000',
    timeConnected: '1209600',
    hrsConnected: '1209600',
    todayTotalKwh: '0',
    powerNow: '0',
    energyPerUnitCost: '111',
    currency: '1',
    ruleAutoOffTime: '0',
  },
  levers: { power: toggle('On', 'binaryState') },
};
