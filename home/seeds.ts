import type { Kind, Values } from './device.ts';
import { lightSwitch } from './devices/lightswitch.ts';
import { socket } from './devices/socket.ts';

export interface Seed {
  /** A product type, or a kind that only this device is of. */
  kind: string | Kind;
  serial: string;
  name?: string;
  attributes?: Values;
  properties?: Values;
  information?: Values;
}

/** Homes to start from, by name. */
export const seeds: Record<string, Seed[]> = {
  default: [
    {
      kind: socket.productType,
      serial: '221430K1200101',
      name: 'Reading lamp',
      attributes: { binaryState: '1' },
    },
    { kind: socket.productType, serial: '221430K1200102', name: 'Kitchen fan' },
    { kind: lightSwitch.productType, serial: '221430K1300103', name: 'Hallway' },
  ],
  empty: [],
};
