/*
 * Gives the app its stored preferences, locale and authorization code, and takes its requests to
 * leave a page or the app. Whatever would lead out of the app is only noted in phone.opened.
 */
import { actions } from '../../www/js/common/constants/actions.ts';
import { AUTH_CODE } from '../cloud/address.ts';
import { Refusal } from '../faults.ts';
import { firmwareList } from './rule_devices.ts';
import type { Service } from './service.ts';

export const sharedPreferences: Service = {
  // Namespace and key are joined by a space, so 'a' and 'b' are kept as 'a b'; reading and writing
  // must build it alike.
  [actions.GET_PREFERENCE]: (home, [namespace, key, fallback]: [string, string, unknown]) =>
    home.phone.preferences.get(`${namespace} ${key}`) ?? fallback,
  [actions.SET_PREFERENCE]: (home, [namespace, key, value]: [string, string, unknown]) => {
    home.phone.preferences.set(`${namespace} ${key}`, value);
  },
};

/** What the phone does with the app itself. */
export const app: Service = {
  [actions.OPEN_OUTSIDE]: (home, [address]: [string]) => {
    home.phone.opened.push(address);
  },
  // Goes to the page that asked, not to others of the home.
  [actions.BACK_HISTORY]: (_home, _args, { page }) => page.send({ event: 'history back' }),
  [actions.GET_FW_VERSION]: firmwareList,
  [actions.EXIT_APP]: home => {
    home.phone.opened.push('exit');
  },
};

export const globalization: Service = {
  [actions.GET_LOCALE_NAME]: ({ phone: { settings } }) => {
    // The refusal reaches the page as an error answer instead of a locale.
    if (settings.locale === null) throw new Refusal('unknown');
    return settings.locale;
  },
};

export const networkManager: Service = {
  [actions.GET_CONNECTION_STATUS]: () => undefined,
};

export const webService: Service = {
  [actions.GET_AUTH_CODE]: () => [AUTH_CODE, '1'],
};
