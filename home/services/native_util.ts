/*
 * Answers small questions about the phone and the app, and shows or hides overlays. Many
 * operations read or patch the phone's settings, so what one call sets a later one can read;
 * others give a fixed answer.
 */
import { actions } from '../../www/js/common/constants/actions.ts';
import { networkType } from '../../www/js/common/constants/network.ts';
import { bridgeActions } from '../../www/js/common/constants/setup.ts';
import { AUTH_CODE } from '../cloud/address.ts';
import { sunTimes, town } from '../phone/location.ts';
import type { Service } from './service.ts';

export const nativeUtil: Service = {
  [actions.GET_NETWORK_TYPE_NEW]: home => home.phone.settings.network,
  // A phone on REMOTE_MOBILE is connected, but has no network name to give, so it answers like one
  // without a network.
  [actions.GET_NETWORK_NAME]: ({ phone: { settings } }) =>
    settings.network === networkType.NO_NETWORK || settings.network === networkType.REMOTE_MOBILE
      ? 'No Network'
      : settings.networkName,
  // Nobody has given the devices of this home a picture of their own.
  [actions.GET_BASE64_IMAGE_FROM_DB]: () => '',
  [actions.GET_APP_VERSION]: () => '1.0.0',
  [actions.GET_PLAY_STORE_URL]: () => 'https://store.example/dalu',
  [actions.PREF_IS_REMOTE_ENABLED]: home => home.phone.settings.remoteEnabled,
  [actions.IS_CURR_NTW_DIFF_FROM_SETUP]: home => home.phone.settings.networkChanged,
  [actions.PREF_GET_GET_STARTED_NEEDED]: home => home.phone.settings.getStarted,
  [actions.PREF_SET_GET_STARTED_NEEDED]: (home, [needed]: [boolean]) =>
    home.phone.patch({ getStarted: needed }),
  // Nothing happens, but carryOut still sends an answer for undefined, so the page's call ends.
  [actions.DB_UPDATE_ON_CHANGE_NETWORK]: () => undefined,
  [actions.GET_REUNION_KEY]: () => 'simulated',
  [bridgeActions.ACTION_SET_BRIDGE_DATA]: (home, [knownBridge]: [string]) =>
    home.phone.patch({ knownBridge }),
  // What the app stored comes first, then the access point of the home's bridge, then an empty
  // text. An empty text that was stored counts as an answer too and hides the bridge.
  [bridgeActions.ACTION_GET_BRIDGE_DATA]: home =>
    home.phone.settings.knownBridge ?? home.devices.bridge?.accessPoint ?? '',
  // Showing and hiding must use the same overlay name, here and for the two other overlays.
  [actions.SHOW_PROGRESS]: home => home.phone.overlay('progress', true),
  [actions.HIDE_PROGRESS]: home => home.phone.overlay('progress', false),
  [actions.OPEN_SOFT_KEYBOARD]: () => undefined,
  [actions.CLOSE_SOFT_KEYBOARD]: () => undefined,
  [actions.GENERATE_AUTH_CODE]: () => [AUTH_CODE],
  [actions.USER_PREF_TIME_FORMAT_IS24]: home => home.phone.settings.clock24,
  // The order of the list is the order of the properties in town, so moving one there changes the
  // answer. Without a position the list is empty.
  [actions.GET_LOCATION_INFO]: home => (home.phone.settings.hasPosition ? Object.values(town) : []),
  // The coordinates arrive as texts and are converted. The day is taken from the home's clock,
  // which can differ from the machine's.
  [actions.GET_SR_SS_TIME]: (home, [latitude, longitude]: [string, string]) =>
    sunTimes(home.clock.now(), { latitude: Number(latitude), longitude: Number(longitude) }),
  [actions.SHOW_RULE_PROGRESS]: home => home.phone.overlay('rule progress', true),
  [actions.SHOW_SPLASH_ON_LOADING]: home => home.phone.overlay('splash', true),
  [actions.HIDE_RULE_PROGRESS]: home => home.phone.overlay('rule progress', false),
  [actions.HIDE_SPLASH_ON_LOADING]: home => home.phone.overlay('splash', false),
};
