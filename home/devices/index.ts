import type { Kind } from '../device.ts';
import { airPurifier } from './airpurifier.ts';
import { coffeeMaker } from './coffeemaker.ts';
import { heaterA, heaterB } from './heater.ts';
import { humidifier, humidifierB } from './humidifier.ts';
import { lightSwitch } from './lightswitch.ts';
import { socket } from './socket.ts';

/** Every kind of device that a home can have, by product type. */
export const kinds: Record<string, Kind> = Object.fromEntries(
  [socket, lightSwitch, airPurifier, coffeeMaker, heaterA, heaterB, humidifier, humidifierB].map(kind => [
    kind.productType,
    kind,
  ]),
);
