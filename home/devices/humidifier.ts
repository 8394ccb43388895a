/*
 * Simulates humidifiers with a tank, a filter and a fan of several speeds. Every ten minutes
 * `live` works out the next humidity, filter life and water from the current values, and acts on
 * the device only if something differs. `humidifierOf` builds each model around that, and the
 * number of speeds decides how strong one speed is. The water level is kept in a `Tank` beside the
 * values, which tell only whether it is low or empty.
 */
import { Refusal } from '../faults.ts';
import { type Appliance, appliance } from './appliance.ts';
import { type Device, dial, type Values } from './device.ts';

/**
 * In minutes of running, which makes 42 days.
 */
const NEW_FILTER = 60_480;
/**
 * In per cent, indexed by `desiredHumidity`. The last one is shown as Max.
 */
const targets = [45, 50, 55, 60, 70];
/** The room's humidity when nothing is done about it. */
const DRY = 35;

/** It looks at room, tank and filter every so many minutes. */
const STEP = 10;
/** In one step at top speed, in per cent. A tank lasts a day and a half. */
const change = { water: 0.45, wetter: 1, drier: 0.25 };
const LOW_WATER = 15;

class Tank {
  /** Per cent. */
  water = 100;
}

/** What it says of its tank, once that holds so much. Without water the fan stops. */
function fill(device: Device, water: number): Values {
  // Only the stored level is held at zero or above. The values returned are not applied here: the
  // caller has to pass them on as a change.
  device.part(Tank).water = Math.max(0, water);
  const said = { waterAdvise: water <= LOW_WATER ? '1' : '0', noWater: water <= 0 ? '1' : '0' };
  return water > 0 ? said : { ...said, fanMode: '0' };
}

/** A running fan wears the filter. It takes water only while the room is drier than it should be. */
function live(device: Device, topSpeed: number): void {
  const { values } = device;
  // From 0 to 1. Speed 2 of 5 gives 0.4, so one step adds 0.4 to the humidity and takes 0.18 from
  // the tank.
  const power = Number(values['fanMode']) / topSpeed;
  const humidity = Number(values['currentHumidity']);
  const isWetting = power > 0 && humidity < targets[Number(values['desiredHumidity'])]!;
  // Drying ends at `DRY` but never lifts a room that is below it: 35.1 goes to 35, and 30 stays
  // 30.
  const next = isWetting
    ? humidity + change.wetter * power
    : Math.max(Math.min(DRY, humidity), humidity - change.drier);
  const changes = {
    currentHumidity: next.toFixed(1),
    ...(power && { filterLife: String(Math.max(0, Number(values['filterLife']) - STEP)) }),
    ...(isWetting && fill(device, device.part(Tank).water - change.water * power)),
  };
  // The values are compared as texts, so the humidity must keep its one decimal. An idle
  // humidifier in a dry room then causes no action.
  if (Object.entries(changes).some(([name, value]) => values[name] !== value)) device.act(changes);
}

/** `speeds` are their words in rules, from 1 up. */
function humidifierOf(type: string, label: string, speeds: string[], attributes: Values = {}): Appliance {
  // With Off at 0, a value of `fanMode` is the index of its word, and the number of speeds is the
  // top speed.
  const fanModes = ['Off', ...speeds];
  return appliance({
    label,
    productType: type,
    udnPrefix: type,
    modelCode: type,
    urn: `urn:Morvex:device:${type}:1`,
    defaultName: 'Videro® Humidifier',
    attributes: {
      fanMode: '0',
      desiredHumidity: '4',
      currentHumidity: '41.0',
      waterAdvise: '0',
      noWater: '0',
      filterLife: String(NEW_FILTER),
      expiredFilterTime: '0',
      ...attributes,
    },
    ruleWords: { FanMode: fanModes },
    defaultRules: [
      {
        id: 'humidifier-low',
        key: 'WaterAdvise',
        value: '1',
        message: 'HumidifierLow',
        text: '__friendlyName__ is running low on water',
      },
      {
        id: 'humidifier-refill',
        key: 'NoWater',
        value: '1',
        message: 'HumidifierRefill',
        text: '__friendlyName__ has turned off the fan due to low water levels. Please refill water as soon as possible',
      },
    ],

    start: device => device.every('live', STEP * 60, () => live(device, speeds.length)),

    change(device, changes) {
      const { fanMode, desiredHumidity, noWater } = { ...device.values, ...changes };
      if (!(fanMode! in fanModes)) throw new Refusal(`This humidifier has no speed ${fanMode}`);
      if (!(desiredHumidity! in targets)) throw new Refusal(`A humidifier has no target ${desiredHumidity}`);
      // Looks at the fan in the change alone, so other settings can still change while the tank is
      // empty. `noWater` is the merged one: a change that also refills the tank may start the fan.
      if (noWater === '1' && Number(changes['fanMode'])) throw new Refusal('The tank is empty');
      Object.assign(device.values, changes);
    },

    levers: {
      power: {
        label: 'On',
        read: ({ values }) => values['fanMode'] !== '0',
        // With an empty tank this asks for 0, so that switching on is not refused.
        pull: (device, isOn) =>
          device.change({ fanMode: isOn && device.values['noWater'] === '0' ? '1' : '0' }),
      },
      fanMode: dial('Fan', 'fanMode', { options: Object.fromEntries(fanModes.entries()) }),
      desiredHumidity: dial('Target', 'desiredHumidity', {
        options: { 0: '45 %', 1: '50 %', 2: '55 %', 3: '60 %', 4: 'Max' },
      }),
      currentHumidity: dial('Room', 'currentHumidity', { range: { min: 0, max: 100, unit: '%' } }),
      water: {
        label: 'Water',
        range: { min: 0, max: 100, unit: '%' },
        // Rounded up, so 0 shows only when the tank is really empty.
        read: device => Math.ceil(device.part(Tank).water),
        // Refilling clears the warnings but doesn't start the fan again.
        pull: (device, water) => device.change(fill(device, Number(water))),
      },
      filterLife: dial('Filter life', 'filterLife', { range: { min: 0, max: NEW_FILTER, unit: 'min' } }),
      ...('brandName' in attributes && {
        brand: dial('Brand', 'brandName', { options: { Videro: 'Videro', Doruvovu: 'Doruvovu' } }),
      }),
    },
  });
}

export const humidifier = humidifierOf('Humidifier', 'Humidifier', ['Min', 'Low', 'Medium', 'High', 'Max'], {
  brandName: 'Videro',
});

/**
 * Speed 3 is full power here, but only 0.6 of it with five speeds. Without a `brandName` there is
 * no lever for the brand.
 */
export const humidifierB = humidifierOf('HumidifierB', 'Humidifier B', ['Low', 'Medium', 'High']);
