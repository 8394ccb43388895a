/*
 * Defines a simulated air purifier whose air quality and filter life move with the home's clock.
 * Its start, and a change of mode or filter presence, run the same planning step, which sets up
 * the timers for air and wear to suit the new state. What the timers change is neither of those
 * two, so a tick doesn't plan anew.
 */
import { Refusal } from '../faults.ts';
import { appliance } from './appliance.ts';
import { type Device, dial, toggle } from './device.ts';

const modes = { 0: 'Off', 1: 'Low', 2: 'Medium', 3: 'High', 4: 'Auto' };

/** Minutes until the air is one step better, by the mode. With the fan off it gets one step worse. */
const minutesPerStep = [12 * 60, 60, 40, 20, 30];

/** It counts its filter's life down in steps of so many minutes. */
const WEAR = 10;

const isCleaning = ({ values }: Device): boolean => values['mode'] !== '0' && values['filterPresent'] === '1';

function plan(device: Device): void {
  const { values } = device;
  const step = isCleaning(device) ? 1 : -1;
  // The interval is in seconds: in mode 3 with the filters in, the air improves every 20 * 60 =
  // 1200. When it isn't cleaning, entry 0 applies even if the fan runs without filters, so the air
  // gets worse every 43,200. Steps that would leave the range 0 to 2 are skipped.
  device.every('air', 60 * minutesPerStep[step > 0 ? Number(values['mode']) : 0]!, () => {
    const airQuality = Number(values['airQuality']) + step;
    if (airQuality >= 0 && airQuality <= 2) device.act({ airQuality: String(airQuality) });
  });
  // The filter wears only while air goes through it.
  if (!isCleaning(device)) device.cancel('wear');
  else
    device.every('wear', WEAR * 60, () => {
      // The last step is cut short: 8 minutes left become 0, not -2, and at 0 nothing more is
      // reported.
      const left = Number(values['filterLife']);
      if (left > 0) device.act({ filterLife: String(Math.max(0, left - WEAR)) });
    });
}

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
  ruleWords: { Mode: Object.values(modes), Ionizer: ['false', 'true'] },

  start: plan,

  change(device, changes) {
    const { mode, filterPresent } = changes;
    // Checked before anything is assigned, so a refused change leaves all values as they were.
    if (mode !== undefined && !(mode in modes)) throw new Refusal(`A purifier has no mode ${mode}`);
    Object.assign(device.values, changes);
    if (mode ?? filterPresent) plan(device);
  },

  levers: {
    power: toggle('On', 'mode'),
    mode: dial('Fan', 'mode', { options: modes }),
    ionizer: toggle('Ionizer', 'ionizer'),
    airQuality: dial('Air', 'airQuality', { options: { 0: 'Poor', 1: 'Moderate', 2: 'Good' } }),
    filters: toggle('Filters are in', 'filterPresent'),
    filterLife: dial('Filter life', 'filterLife', { range: { min: 0, max: 475_200, unit: 'min' } }),
    brand: dial('Brand', 'brandName', { options: { Videro: 'Videro', Doruvovu: 'Doruvovu' } }),
  },
});
