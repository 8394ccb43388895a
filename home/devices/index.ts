import type { Kind } from '../device.ts';
import { lightSwitch } from './lightswitch.ts';
import { socket } from './socket.ts';

/** Every kind of device that a home can have, by product type. */
export const kinds: Record<string, Kind> = Object.fromEntries(
  [socket, lightSwitch].map(kind => [kind.productType, kind]),
);
