/** What the shell does for the pages behind the More menu. */
import { actions } from '../../www/js/common/constants/actions.ts';
import { Refusal } from '../faults.ts';
import type { Home } from '../home.ts';
import { later, type Service } from './service.ts';

/**
 * report writes under these two names and moreUtil reads under them, so both sides must use the
 * same constants.
 */
const LINK_STATUS = 'thermostat link status';
const UNLINK_STATUS = 'thermostat unlink status';

/**
 * False when the phone is offline or the cloud has trouble with this kind of request, such as
 * 'unlink' or 'remote'.
 */
function reachCloud({ phone, cloud }: Home, request: string): boolean {
  return !phone.isOffline && !cloud.trouble(request);
}

/** Besides calling back, the shell keeps the status. */
function report({ phone }: Home, callback: string, preference: string, status: number): void {
  // Set before the callback, so a page that looks it up on being called finds the new status. It
  // is also kept when callbacks are switched off, and then reading it is the way to learn the
  // outcome.
  phone.preferences.set(preference, status);
  if (phone.settings.accountCallbacks) phone.news.tell(callback, String(status));
}

export const reportUnlinking = (home: Home, status = 200): void =>
  report(home, 'onNestDeauth', UNLINK_STATUS, status);

export const thermostatAccount: Service = {
  [actions.GET_NEST_AUTH_STATUS]: home =>
    report(home, 'onCheckNestAuth', LINK_STATUS, home.cloud.account.isLinked ? 200 : 403),
  // Answers through the news, one update for each thermostat; without any, the page hears of none.
  [actions.GET_NEST_DEVICES]: ({ devices, phone }) => {
    for (const device of devices.all)
      if (device.kind.productType === 'NestThermostat') phone.news.updated(device);
  },
  // An account that isn't linked and a cloud out of reach both report 403. Otherwise the account
  // changes its state, and this operation itself reports no status.
  [actions.DEAUTHORIZE_NEST]: home =>
    home.cloud.account.isLinked && reachCloud(home, 'unlink')
      ? home.cloud.account.become('unlinked')
      : reportUnlinking(home, 403),
};

export const moreTab: Service = {
  [actions.GET_REMOTE_ACCESS]: ({ phone }) => phone.settings.remoteEnabled || phone.settings.remoteRegistered,
  [actions.SET_REMOTE_ACCESS]: (home, [remoteRegistered]: [boolean]) => {
    // Only switching on needs the phone at home with at least one device. Switching off needs just
    // the cloud.
    if (remoteRegistered && !(home.phone.isAtHome && home.devices.all.length))
      throw new Refusal('no device is near');
    if (!reachCloud(home, 'remote')) throw new Refusal('the cloud service is out of reach');
    home.phone.patch({ remoteRegistered });
  },
};

/**
 * Makes a reading and a writing operation for one preference. The fallback stands in only for null
 * or undefined, so a stored empty text, 0 or false is returned as it is. The link status, for
 * example, reads -1 until something is stored, and 403 after a failed check.
 */
const kept = (name: string, read: string, write: string, otherwise: unknown): Service => ({
  [read]: ({ phone }) => phone.preferences.get(name) ?? otherwise,
  [write]: ({ phone }, [value]: [unknown]) => {
    phone.preferences.set(name, value);
  },
});

export const moreUtil: Service = {
  ...kept('e-mail', actions.PREF_GET_EMAIL, actions.PREF_SET_EMAIL, ''),
  ...kept(LINK_STATUS, actions.PREF_GET_NEST_CALLBACK_STATUS, actions.PREF_SET_NEST_CALLBACK_STATUS, -1),
  ...kept(
    UNLINK_STATUS,
    actions.PREF_GET_NEST_DEAUTH_CALLBACK_STATUS,
    actions.PREF_SET_NEST_DEAUTH_CALLBACK_STATUS,
    -1,
  ),
  [actions.IS_HOME_NETWORK]: ({ phone }) => phone.isAtHome,
  [actions.PREF_SET_REMOTE_ENABLED]: (home, [remoteEnabled]: [boolean]) =>
    home.phone.patch({ remoteEnabled }),
  [actions.GET_TELL_US_MOBILE_INFO]: () => ['14', 'Simulated phone', '1.0.0'],
  [actions.SEND_EMAIL]: (home, [to, subject, text]: [string, string, string]) =>
    home.mailbox.send({ to, subject, text }),
  [actions.OPEN_LOCATION_SETTINGS]: ({ phone }) => {
    phone.opened.push('location settings');
  },
  [actions.IAB_DALUHEADERHEIGHT]: ({ phone }, [height]: [number]) => {
    phone.browser.headerHeight = height;
  },
};

export const browser: Service = {
  [actions.OPEN_BROWSER]: ({ phone }, [address]: [string], { page, again }) => {
    // The browser gets the page and again, so it can go on answering this call while it is open;
    // later keeps the call from being closed at once.
    phone.browser.open(address, page, again);
    return later;
  },
  [actions.CLOSE_BROWSER]: ({ phone }) => phone.browser.close(),
};
