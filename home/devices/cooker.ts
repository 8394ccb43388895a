/*
 * Simulates a slow cooker that counts minutes while it is on. A change of mode or time starts the
 * count afresh through `cook`, and a timer that runs out changes the mode in turn: from cooking to
 * warm, from warm to off.
 */
import { Refusal } from '../faults.ts';
import { appliance } from './appliance.ts';
import { type Device, dial } from './device.ts';

const modes = { 0: 'Off', 50: 'Warm', 51: 'Low', 52: 'High' };
const WARM = '50';
/** Minutes, after which a finished meal is left to cool. */
const KEEPS_WARM = '360';

const isOn = ({ values }: Device): boolean => Number(values['mode']) >= Number(WARM);

function cook(device: Device): void {
  if (!isOn(device)) device.cancel('cook');
  else
    device.every('cook', 60, () => {
      const { mode, time, cookedTime } = device.values;
      device.values['cookedTime'] = String(Number(cookedTime) + 1);
      // A time of "0" stays there, so without a timer it cooks on. From "2" it goes to "1", and
      // the next minute switches the mode.
      if (time !== '1') device.values['time'] = String(Math.max(0, Number(time) - 1));
      else device.change(mode === WARM ? { mode: '0' } : { mode: WARM, time: KEEPS_WARM });
      device.report();
    });
}

export const slowCooker = appliance({
  label: 'Slow cooker',
  productType: 'rodododo',
  udnPrefix: 'rodododo',
  modelCode: 'rodododo',
  urn: 'urn:Morvex:device:rodododo:1',
  defaultName: 'Rodod-Odo® Slow Cooker',
  attributes: { mode: '0', time: '0', cookedTime: '0' },
  ruleWords: {},

  admit(_device, { mode }) {
    if (mode !== undefined && !(mode in modes)) throw new Refusal(`A cooker has no mode ${mode}`);
  },

  change(device, changes) {
    Object.assign(device.values, changes.mode === '0' && { time: '0', cookedTime: '0' }, changes);
    // The text "0" is truthy, so switching off or clearing the timer gets to `cook` too.
    if (changes.mode ?? changes.time) cook(device);
  },

  levers: {
    power: { label: 'On', read: isOn, pull: (device, on) => device.change({ mode: on ? '52' : '0' }) },
    mode: dial('Heat', 'mode', { options: modes }),
    time: dial('Timer', 'time', { range: { min: 0, max: 1425, unit: 'min' } }),
  },
});
