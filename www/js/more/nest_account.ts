/** What the cloud is asked to link the thermostat account. */
import { type Account, askCloud } from '../common/cloud.ts';
import { cloudAPI } from '../common/constants/cloud.ts';
import { settings } from '../common/settings.ts';

/** It holds the auth code, without the three letters that name its scheme: never log it. */
export function authorisationAddress({ authCode, homeId }: Account): string {
  const auth = btoa(authCode.slice(3).trim());
  return `${settings.cloudIpAddress}${cloudAPI.NEST_AUTHORIZE}${encodeURIComponent(homeId)}?ah=${encodeURIComponent(auth)}`;
}

/** A code comes from a web site and goes into an address as it is, so it may hold nothing that would end it. */
export const isTransferCode = (code: string): boolean => /^[\w.~%+-]+$/.test(code);

/** The HTTP status, or 0 without a readable answer. */
export const requestTransfer = (user: Account, code: string): Promise<number> =>
  askCloud(`${cloudAPI.NEST_TRANSFER}${encodeURIComponent(user.homeId)}?state=${code}`, user).then(
    ({ status }) => status,
    () => 0,
  );
