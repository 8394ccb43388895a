/*
 * Describes a module whose relay either stays as it is set or, in momentary mode, opens again by
 * itself after MOMENT seconds. One change handler checks the values, stores them and decides about
 * that timer.
 */
import { Refusal } from '../faults.ts';
import { dial, type Kind, toggle } from './device.ts';

/** Seconds that a momentary relay stays closed. */
const MOMENT = 1;

/** A relay and an input for a sensor. */
export const vantor: Kind = {
  label: 'Vantor module',
  productType: 'Vantor',
  udnPrefix: 'Vantor',
  modelCode: 'Vantor',
  urn: 'urn:Morvex:device:Vantor:1',
  defaultName: 'Dalu Vantor',
  attributes: { switch: '0', sensor: '1', switchMode: '0', sensorPresent: '0' },

  change(device, changes) {
    // Checks every value before storing any, so a refused change leaves the device as it was.
    const wrong = Object.values(changes).find(value => !['0', '1'].includes(value));
    if (wrong !== undefined) throw new Refusal(`No such state: ${wrong}`);
    const values = Object.assign(device.values, changes);
    // Looks at the merged values, since a change may carry just one of the two. Opening the relay
    // or leaving momentary mode ends the timer.
    if (values.switch !== '1' || values.switchMode !== '1') device.cancel('fall back');
    else if (changes.switch || changes.switchMode)
      device.after('fall back', MOMENT, () => device.act({ switch: '0' }));
  },

  levers: {
    power: toggle('On', 'switch'),
    type: dial('Switch type', 'switchMode', { options: { 0: 'Toggle', 1: 'Momentary' } }),
    wired: toggle('A sensor is wired', 'sensorPresent'),
    triggered: {
      label: 'The sensor is triggered',
      // The input is inverted: '1' is at rest and '0' is triggered.
      read: ({ values }) => values.sensor !== '1',
      pull: (device, isTriggered) => device.change({ sensor: isTriggered ? '0' : '1' }),
    },
  },
};
