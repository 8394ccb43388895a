import { ask } from '../common/bridge.ts';
import { plugins } from '../common/constants/services.ts';
import { type AccessPoint, setupActions } from '../common/constants/setup.ts';
import { timeout } from '../common/constants/timeout.ts';
import { readReport } from '../common/shell.ts';

/** The networks that the new device sees. It listens on every channel, which takes longer than other calls. */
export const scanNetworks = (): Promise<AccessPoint[]> =>
  ask<AccessPoint[] | string>(
    plugins.SETUP,
    setupActions.ACTION_GET_WIFI_AP_LIST,
    [],
    timeout.DEVICE_ANSWER,
  ).then(readReport);

/** The security of a network that has none. */
export const OPEN = 'OPEN/NONE';

/** Tells by the encryption: "OPEN/WEP" is secured. */
export const isOpen = (security: string): boolean => /^(none)?$/i.test(security.split('/')[1] ?? '');

/** "WPA2" for "WPA2PSK/AES". */
export const securityName = (security: string): string => security.match(/WPA\d?|WEP/gi)?.at(-1) ?? '';

const strengthOf = ({ signal }: AccessPoint): number => Number(signal ?? 0);

/**
 * The networks as people know them: each name once, with its strongest sender, and none without a name.
 * The one that was tried before comes first, then the strongest.
 */
export function arrange(networks: readonly AccessPoint[], tried: string | null): AccessPoint[] {
  const strongest = new Map<string, AccessPoint>();
  for (const network of networks) {
    const known = strongest.get(network.ssid);
    if (network.ssid && (!known || strengthOf(network) > strengthOf(known)))
      strongest.set(network.ssid, network);
  }
  const isTried = ({ ssid }: AccessPoint) => Number(ssid === tried);
  return [...strongest.values()].sort((a, b) => isTried(b) - isTried(a) || strengthOf(b) - strengthOf(a));
}
