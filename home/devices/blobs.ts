import type { Values } from './device.ts';

/** What the app has asked a device to keep for it. */
export class Blobs {
  values: Values = {};
}
