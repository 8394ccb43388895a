import { randomInt } from 'node:crypto';
import type { Address, Known } from './address.ts';

const LIFE = 30 * 60_000;

/** With it the web-automation service may link itself to the home. A new one ends the one before. */
export interface Pin {
  code: string;
  expires: number;
}

export const newPin: Address = known => {
  known.pin = { code: String(randomInt(10_000_000, 100_000_000)), expires: known.clock.now() + LIFE };
  return { xml: `<ifttt><pin>${known.pin.code}</pin></ifttt>` };
};

export const isValid = ({ pin, clock }: Known, code: string | null): boolean =>
  pin?.code === code && clock.now() < pin.expires;
