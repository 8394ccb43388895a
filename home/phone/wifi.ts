/*
 * Holds the made-up networks that the simulated phone can meet, and finds one by what is needed to
 * join it. Phone takes the first entry's name whenever it goes home, so the order matters.
 */
import type { AccessPoint } from '../../www/js/common/constants/setup.ts';
import { ODD } from '../odd_text.ts';

export interface Wifi extends AccessPoint {
  /** Empty for an open network. */
  password: string;
  isHidden?: boolean;
}

/** The Wi-Fi networks around the home. The first is its own. */
export const networks: readonly [Wifi, ...Wifi[]] = [
  { ssid: 'Maple 12', security: 'WPA2PSK/AES', channel: '6', signal: 86, password: 'honeybee' },
  {
    ssid: 'Maple 12 attic',
    security: 'WPA2PSK/AES',
    channel: '11',
    signal: 61,
    password: 'swallows',
    isHidden: true,
  },
  { ssid: "Rosie's <b>Café</b>", security: 'OPEN/NONE', channel: '1', signal: 48, password: '' },
  { ssid: 'Nest & Egg', security: 'WPAPSK/TKIP', channel: '11', signal: 27, password: 'speckled' },
  { ssid: ODD, security: 'WPA2PSK/AES', channel: '1', signal: 12, password: 'woodlice' },
  { ssid: 'Maple 12', security: 'WPA2PSK/AES', channel: '11', signal: 35, password: 'honeybee' },
];

/**
 * All three must match exactly, with an empty password for an open network. The two "Maple 12"
 * entries differ only in channel and signal, so the first, on channel 6, is found.
 */
export const findWifi = (ssid: string, security: string, password: string): Wifi | undefined =>
  networks.find(
    network => network.ssid === ssid && network.security === security && network.password === password,
  );
