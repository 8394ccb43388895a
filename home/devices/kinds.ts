/*
 * Gathers the kinds of device into one table, from which a product type leads to its kind. A type
 * that is not in the lists finds nothing there.
 */
import { airPurifier } from './airpurifier.ts';
import { coffeeMaker } from './coffeemaker.ts';
import { slowCooker } from './cooker.ts';
import type { Kind } from './device.ts';
import { heaterA, heaterB } from './heater.ts';
import { humidifier, humidifierB } from './humidifier.ts';
import { bridge, bulb } from './lighting.ts';
import { lightSwitch } from './lightswitch.ts';
import { orlant } from './orlant.ts';
import { camera, sensor } from './sensor.ts';
import { socket } from './socket.ts';
import { thermostat } from './thermostat.ts';
import { vantor } from './vantor.ts';

/**
 * Product types must differ, as a later kind replaces an earlier one of the same type. `bulb`
 * therefore stands for all bulbs of type Lighting.
 */
const own = [socket, lightSwitch, sensor, camera, orlant, vantor, bridge, bulb];
const partners = [
  thermostat,
  airPurifier,
  coffeeMaker,
  slowCooker,
  heaterA,
  heaterB,
  humidifier,
  humidifierB,
];

/** Every kind of device that a home can have, by product type. */
export const kinds: Record<string, Kind> = Object.fromEntries(
  [...own, ...partners].map(kind => [kind.productType, kind]),
);
