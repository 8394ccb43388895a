/*
 * Simulates two heaters. A change settles the values, and timers then move the room's temperature
 * a degree at a time towards what mode, set point and scale call for. `change` adds what follows
 * from a change, stores it, and hands over to `countDown` and `heat`, whose timers act on the
 * device with the next value. The state lives in `device.values` as texts, so the functions
 * convert it as they go.
 */
import { Refusal } from '../faults.ts';
import { type Appliance, appliance } from './appliance.ts';
import { type Device, dial, toggle, type Values } from './device.ts';

/**
 * The keys are the texts kept in `mode`. They also index `minutesPerDegree`, and the words for
 * rules stand in the same order.
 */
const modes = { 0: 'Off', 1: 'Frost protection', 2: 'High', 3: 'Low', 4: 'Eco' };

/** By its unit: Celsius, Fahrenheit. A room that nobody heats cools down to `unheated`. */
const scales = [
  { frost: 4, unheated: 13, top: 29.5 },
  { frost: 40, unheated: 55, top: 85 },
];

/** Minutes until the room is a degree warmer, by the mode, and until it is one cooler. */
const minutesPerDegree = [0, 5, 5, 10, 15];
const COOLING = 30;

/**
 * A unit that is neither 0 nor 1 counts as Fahrenheit.
 */
const scaleOf = (values: Values) => scales[Number(values['tempUnit'])] ?? scales[1]!;

/**
 * Rounds down because the room moves by whole degrees: with 29.5 it would swing between 29 and 30,
 * with 29 it settles. Off gives minus infinity, so no room is below its target and it can only
 * cool. Frost protection takes no notice of `runMode`.
 */
function targetOf(values: Values): number {
  const { frost, top } = scaleOf(values);
  if (values['mode'] === '0') return Number.NEGATIVE_INFINITY;
  if (values['mode'] === '1') return frost;
  return Math.floor(values['runMode'] === '1' ? top : Number(values['setTemperature']));
}

function heat(device: Device): void {
  const { values } = device;
  const room = Number(values['temperature']);
  const target = targetOf(values);
  const move = (minutes: number, degrees: number) =>
    device.after('room', minutes * 60, () => device.act({ temperature: String(room + degrees) }));
  // In Fahrenheit, a room at 68 with a target of 40 loses a degree in 30 minutes, and goes on
  // cooling down to 55. A room between its target and `unheated` stays as it is.
  if (room < target) move(minutesPerDegree[Number(values['mode'])]!, 1);
  else if (room > Math.max(target, scaleOf(values).unheated)) move(COOLING, -1);
  else device.cancel('room');
}

function countDown(device: Device): void {
  const left = Number(device.values['timeRemaining']);
  // From 2, the timer writes 1 after a minute and turns the mode off after another, two minutes in
  // all. Zero stops the countdown.
  if (!left) device.cancel('auto-off');
  else
    device.after('auto-off', 60, () =>
      device.act(left > 1 ? { timeRemaining: `${left - 1}` } : { mode: '0' }),
    );
}

/** What goes with a change, unless that says otherwise. */
function consequences(values: Values, changes: Values): Values {
  const { mode, setTemperature, tempUnit = values['tempUnit'] } = changes;
  // The changes are merged in first, so a new unit already brings its own limits.
  const { frost, top } = scaleOf({ ...values, ...changes });
  const converted = (name: string) => {
    const degrees = Number(values[name]);
    return String(Math.round(tempUnit === '0' ? (degrees - 32) / 1.8 : degrees * 1.8 + 32));
  };
  // Later entries win, so frost protection replaces a converted set point. Without a set point in
  // the change the last comparison is with NaN, which is false, and `runMode` stays.
  return {
    ...(tempUnit !== values['tempUnit'] && {
      temperature: converted('temperature'),
      setTemperature: converted('setTemperature'),
    }),
    ...(mode === '0' && { timeRemaining: '0' }),
    ...(mode === '1' && { setTemperature: String(frost) }),
    ...(Number(setTemperature) < Math.floor(top) && { runMode: '0' }),
  };
}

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

  start: heat,

  admit({ values }, { mode, setTemperature }) {
    const { frost, top } = scaleOf(values);
    // A change without a set point is judged as the frost limit, which passes the range check.
    const degrees = Number(setTemperature ?? frost);
    if (values['daluDisabled'] === '1') throw new Refusal('The heater is locked');
    if (values['mode'] === '0') throw new Refusal('A heater is switched on by hand only');
    if (mode !== undefined && !(mode in modes)) throw new Refusal(`A heater has no mode ${mode}`);
    // The negation also refuses a set point that is no number, since NaN fails both comparisons.
    if (!(degrees >= frost && degrees <= top))
      throw new Refusal(`A heater can't be set to ${setTemperature}°`);
  },

  change(device, changes) {
    const all = { ...consequences(device.values, changes), ...changes };
    Object.assign(device.values, all);
    if ('timeRemaining' in all) countDown(device);
    // A tick of the countdown alone must not plan the room's next degree anew, as it comes every
    // minute and a degree takes at least five.
    if (Object.keys(all).some(name => name !== 'timeRemaining')) heat(device);
  },

  levers: {
    power: toggle('On', 'mode'),
    mode: dial('Mode', 'mode', { options: modes }),
    temperature: dial('Room', 'temperature', { range: { min: 0, max: 100, unit: '°' } }),
    setTemperature: dial('Set point', 'setTemperature', { range: { min: 4, max: 85, unit: '°' } }),
    unit: dial('Unit', 'tempUnit', { options: { 0: '°C', 1: '°F' } }),
    top: toggle('Runs at its top', 'runMode'),
    autoOff: dial('Off in', 'timeRemaining', { range: { min: 0, max: 480, unit: 'min' } }),
    lockOut: toggle('Locks the app out', 'daluDisabled'),
    brand: dial('Brand', 'brandName', { options: { Videro: 'Videro', Doruvovu: 'Doruvovu' } }),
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
