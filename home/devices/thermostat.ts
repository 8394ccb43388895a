/*
 * Simulates a thermostat together with the room it heats or cools. A request is first held against
 * the partner's troubles and the temperature limits in admit, and change then stores it in both
 * scales and calls regulate. That compares the room with its bounds and plans a step of one
 * degree, whose effect is a change of the room's temperature in turn. The calculation uses the
 * Fahrenheit values, so these have to be present and up to date.
 */
import { PartnerRefusal } from '../faults.ts';
import { type Device, dial, type Kind, type Lever, type Values } from './device.ts';

/** Seconds that the room takes for one degree Fahrenheit. */
const PACE = 300;

/** What it keeps the room within while nobody is there. */
const AWAY = { low: 55, high: 85 };

/**
 * Both ends are allowed. The scales are checked apart, each against its own whole numbers.
 */
const LIMITS = { F: { min: 50, max: 90 }, C: { min: 9, max: 32 } };

const troubles = {
  '': 'nothing',
  'lock-enabled': 'it is locked',
  'energy-saving-event-on': 'an energy-saving event',
  'emergency-heat-is-on': 'emergency heat',
  blocked: 'too many changes',
  unknown: 'something unheard of',
};

/** What the partner's service holds against changes. */
class Service {
  trouble = '';
}

/** It keeps each temperature in both scales: in whole degrees Fahrenheit, and half degrees Celsius. */
function inBothScales(changes: Values): Values {
  // Derives the other scale's value for each temperature, and nothing for other names. Dividing by
  // 0.9 counts half degrees Celsius: 70 °F gives 42.2, rounded to 42, so 21 °C. The other way,
  // 21.5 °C gives 70.7, so 71 °F.
  const others = Object.entries(changes).flatMap(([name, value]) => {
    const [, stem, scale] = name.match(/^(.+Temperature.*)([FC])$/) ?? [];
    if (scale === 'F') return [[`${stem}C`, String(Math.round((Number(value) - 32) / 0.9) / 2)]];
    return scale ? [[`${stem}F`, String(Math.round(Number(value) * 1.8 + 32))]] : [];
  });
  // What was sent goes last, so if both scales arrive, neither is replaced by a rounded
  // conversion.
  return { ...Object.fromEntries(others), ...changes };
}

/** The degrees by which the room has to change, up or down. */
function need({ hvac = '', awayState, ...values }: Values): number {
  const degrees = (name: string) => Number(values[`${name}F`]);
  // With 'heat-cool' the low and high targets are separate. In the other modes both bounds are the
  // single target.
  const bound = (which: string) => degrees(`targetTemperature${hvac === 'heat-cool' ? which : ''}`);
  // Anything but 'home' counts as away, 'auto-away' included, and then the targets are not looked
  // at.
  const { low, high } = awayState === 'home' ? { low: bound('Low'), high: bound('High') } : AWAY;
  const room = degrees('ambientTemperature');
  // Matches 'heat' and 'heat-cool' alike, as the next test does for 'cool'; 'off' matches neither
  // and needs nothing. Heating to 70 in a room of 68 gives 2, cooling to 70 from 75 gives -5.
  if (hvac.includes('heat') && values.canHeat === 'true' && room < low) return low - room;
  if (hvac.includes('cool') && values.canCool === 'true' && room > high) return high - room;
  return 0;
}

/**
 * Plans at most one degree, in the direction of the need. As change calls this again, the steps
 * follow one another until the need is 0: from 68 to 70 takes two of them, 600 seconds.
 */
function regulate(device: Device): void {
  const step = Math.sign(need(device.values));
  const ambientTemperatureF = String(Number(device.values.ambientTemperatureF) + step);
  if (step) device.after('regulate', PACE, () => device.act({ ambientTemperatureF }));
  else device.cancel('regulate');
}

/**
 * Returns the reason to refuse, or an empty string to let the changes through. A trouble goes
 * before the limits, and emergency heat stands in the way of setting 'away' but not of other
 * changes.
 */
function objection(device: Device, changes: Values): string {
  const { trouble } = device.part(Service);
  if (trouble && (trouble !== 'emergency-heat-is-on' || changes.awayState === 'away')) return trouble;
  const isBeyond = ([name, value]: [string, string]) => {
    const { min, max } = LIMITS[name.endsWith('C') ? 'C' : 'F'];
    // The comparison is negated so that a value that is no number is refused too: NaN fails both
    // tests. A target of 90 °F passes, 91 doesn't.
    return name.startsWith('target') && !(Number(value) >= min && Number(value) <= max);
  };
  return Object.entries(changes).some(isBeyond) ? 'out-of-range' : '';
}

/** A lever for a value that is "true" or "false". */
const flag = (label: string, name: string): Lever => ({
  label,
  read: ({ values }) => values[name] === 'true',
  pull: (device, isSo) => device.change({ [name]: String(isSo) }),
});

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

  // Throws before anything is stored. Too many changes get the status 429, any other reason 400.
  admit(device, changes) {
    const type = objection(device, changes);
    if (type) throw new PartnerRefusal(type === 'blocked' ? '429' : '400', type);
  },

  change(device, changes) {
    // Stored first, because regulate reads the new values from the device.
    Object.assign(device.values, inBothScales(changes));
    regulate(device);
  },

  // With the attributes above, the room is 2 degrees short of its target, so heating is planned
  // from the start.
  start(device) {
    device.record.information.parentName ??= 'Maple';
    regulate(device);
  },

  levers: {
    mode: dial('Mode', 'hvac', { options: { heat: 'Heat', cool: 'Cool', 'heat-cool': 'Both', off: 'Off' } }),
    presence: dial('People are', 'awayState', {
      options: { home: 'at home', away: 'away', 'auto-away': 'away, it thinks' },
    }),
    target: dial('Target', 'targetTemperatureF', { range: { ...LIMITS.F, unit: '°F' } }),
    room: dial('Room', 'ambientTemperatureF', { range: { min: 32, max: 110, unit: '°F' } }),
    humidity: dial('Humidity', 'humidity', { range: { min: 0, max: 100, unit: '%' } }),
    scale: dial('Scale', 'temperatureScale', { options: { F: 'Fahrenheit', C: 'Celsius' } }),
    canCool: flag('Can cool', 'canCool'),
    online: flag('Online', 'onLine'),
    trouble: {
      label: 'Its service refuses for',
      options: troubles,
      read: device => device.part(Service).trouble,
      pull: (device, trouble) => Object.assign(device.part(Service), { trouble }),
    },
  },
};
