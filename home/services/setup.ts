/*
 * Answers the actions with which the app sets up a new device: joining it to the Wi-Fi, enabling
 * remote access, naming it and pairing bulbs and sensors with a bridge. The device in hand is
 * `home.phone.newDevice` while the phone is on its access point; once it has joined, it is found
 * among the unpacked ones. Both ways of joining go through `join`, which waits, decides on a
 * status and tells it to the page's setup listener too. The search for bulbs has no state but its
 * start time, from which each call works out what has been found so far.
 */
import {
  setupActions as actions,
  type BridgeDevice,
  setupKinds,
} from '../../www/js/common/constants/setup.ts';
import { kinds } from '../devices/kinds.ts';
import { behindBridge, findNearBridge, type NewDevice, udnOf } from '../devices/new_devices.ts';
import { Refusal } from '../faults.ts';
import type { Home } from '../home.ts';
import { findWifi, networks } from '../phone/wifi.ts';
import { later, listed, type Service } from './service.ts';

/** The new device that the phone reaches; a device that has joined can be reached from home too. */
function reached(home: Home): NewDevice {
  // The device at hand comes first. Otherwise it is the last one in the list that has joined,
  // which lets naming and remote access go on after the access point has closed.
  const device = home.phone.newDevice ?? home.devices.unpacked.findLast(({ hasJoined }) => hasJoined);
  if (!device) throw new Refusal('no new device');
  return device;
}

/**
 * The app's wish is stored under this key as it was sent, and just the text 'true' counts as yes.
 */
const REMEMBER = 'remember Wi-Fi settings';

/** The new device knows the home's Wi-Fi, or the phone was told to keep its settings and hands them on. */
const hasSavedNetwork = (home: Home): boolean =>
  reached(home).knowsHome || home.phone.preferences.get(REMEMBER) === 'true';

/** A device takes its time to join. A smart one closes its access point then, and the phone goes back with it. */
async function join(home: Home, canJoin: () => boolean, ssid: string): Promise<string> {
  // Remembered before the wait, to tell afterwards whether the phone is still with the same
  // device.
  const device = home.phone.newDevice;
  await home.clock.pass(home.phone.settings.switchTime);
  // '5' stands for a phone that had no new device, or that lost or changed it during the wait. The
  // device is then left unjoined, and no status goes to the listener.
  if (!device || device !== home.phone.newDevice) return '5';
  // Asked after the wait, so it goes by what the device and the phone know at that moment.
  const status = canJoin() ? '1' : '0';
  if (status === '1') {
    // Set before the access point is lost, because `reached` finds the device by this flag from
    // then on.
    device.hasJoined = true;
    device.knowsHome = true;
    if (device.setup === setupKinds.SMART_SETUP) {
      const move = home.phone.loseAccessPoint();
      // A phone that notices late hears the status first.
      if (!home.phone.settings.lingers) await move;
    }
  }
  home.phone.tellSetup('smart_network_stablized', status, ssid);
  return status;
}

/** The bridge finds one device after the other. */
function found(home: Home): readonly BridgeDevice[] {
  // A start time of 0 means that no search is on.
  if (!home.devices.searchStart) return [];
  const seconds = (home.clock.now() - home.devices.searchStart) / 1000;
  // One more device turns up per `switchTime`: at 5 seconds each, 12 seconds give two. The slice
  // comes before the filter, so devices that are already paired keep their places and nothing
  // moves up to fill them.
  return findNearBridge()
    .slice(0, Math.floor(seconds / home.phone.settings.switchTime))
    .filter(({ id }) => !home.devices.has(id) && !home.phone.newDevice?.paired.includes(id));
}

export const setup: Service = {
  [actions.ACTION_OPEN_WIFI_SETTINGS]: home => {
    home.phone.opened.push('Wi-Fi settings');
  },
  [actions.ACTION_STOP_UPNP_SERVICE]: () => undefined,

  // Pairing
  [actions.ACTION_SETUP_RECREATE_CONTROL_POINT]: () => undefined,
  // The app reads these five by position. Without a new device it gets the name of the phone's
  // network and four empty texts.
  [actions.ACTION_SETUP_DEVICE_DETAILS]: ({ phone: { newDevice, settings } }) =>
    newDevice
      ? [newDevice.ssid, kinds[newDevice.productType]!.urn, newDevice.setup, newDevice.name, newDevice.brand]
      : [settings.networkName, '', '', '', ''],
  [actions.ACTION_GET_CONFIG_STATUS]: home => String(hasSavedNetwork(home)),
  [actions.ACTION_SET_CONFIG_STATUS]: (home, [wish]: [string]) => {
    home.phone.preferences.set(REMEMBER, wish);
  },
  [actions.ACTION_CONNECT_TO_DEFAULT_ROUTER]: async home => {
    const { ssid } = networks[0];
    // `join` gives the status alone, and the name of the network is added because this action
    // answers with a pair.
    return [await join(home, () => hasSavedNetwork(home), ssid), ssid];
  },
  [actions.ACTION_GET_WIFI_AP_LIST]: home =>
    listed(
      home,
      networks
        .filter(({ isHidden }) => !isHidden)
        .map(({ ssid, security, channel, signal }) => ({ ssid, security, channel, signal })),
    ),
  [actions.ACTION_POST_AP_PASSWORD_DATA]: (
    home,
    [ssid = '', authentication, password = '', encryption]: string[],
  ) => join(home, () => Boolean(findWifi(ssid, `${authentication}/${encryption}`, password)), ssid),
  // Losing the access point is started but not waited for. Without a new device there is nothing
  // to do.
  [actions.ACTION_CLOSE_ACCESS_POINT]: home => {
    if (home.phone.newDevice) home.phone.loseAccessPoint();
  },
  [actions.ACTION_START_SETUP_LISTENERS]: (_home, _args, { page, again }) => {
    // The page keeps the means to answer again, and `later` marks that this call has no answer of
    // its own yet. Stopping the listeners drops it.
    page.hearSetup = again;
    return later;
  },
  [actions.ACTION_STOP_SETUP_LISTENERS]: (_home, _args, { page }) => {
    page.hearSetup = undefined;
  },

  // Remote access
  [actions.ACTION_ENABLE_REMOTE_ACCESS]: (home, [ssid]: [unknown]) => {
    // An empty network name is refused before a device is looked for.
    if (!ssid || !reached(home).hasJoined) throw new Refusal('the device is on no network');
    // The cloud's status goes back to the app whatever it is, but the phone gets remote access
    // with 'S' alone.
    if (home.cloud.settings.remoteStatus === 'S') home.phone.patch({ remoteEnabled: true });
    return home.cloud.settings.remoteStatus;
  },
  [actions.SAVE_REMOTE_REGISTRATION]: home => home.phone.patch({ remoteEnabled: true }),

  // Name and picture
  [actions.ACTION_SET_FRIENDLY_NAME]: (home, [name]: [string]) => {
    const device = reached(home);
    device.name = name;
    const udn = udnOf(device);
    // Before it joins, a device has just the name noted above. Once the home has a record of it,
    // that has to change as well.
    if (home.devices.has(udn)) home.devices.patch(udn, { properties: { friendlyName: name } });
  },
  [actions.ACTION_SET_DEVICE_IMAGE]: (home, [picture]: [string]) => {
    reached(home).picture = picture;
  },

  // Bulbs and sensors behind a bridge
  [actions.ACTION_OPEN_NETWORK_SETUP]: home => {
    // The time serves as the switch as well: closing the network setup puts it back to 0, and
    // `found` is empty again.
    home.devices.searchStart = home.clock.now();
  },
  [actions.ACTION_CLOSE_NETWORK_SETUP]: home => {
    home.devices.searchStart = 0;
  },
  [actions.ACTION_GET_END_DEVICE_SETUP]: home => listed(home, found(home)),
  [actions.ACTION_ADD_DEVICE_SETUP]: (home, ids: string[]) => {
    // While the bridge itself is still new, the ids wait in its `paired` list and nothing is added
    // to the home. They are also left out of later search results.
    if (home.phone.newDevice) {
      home.phone.newDevice.paired.push(...ids);
      return;
    }
    // Without a new device the bulbs go straight into the home, behind the bridge that is already
    // there.
    for (const id of ids) home.devices.add(behindBridge(id, home.devices.bridge?.udn ?? ''));
  },
  [actions.ACTION_SET_LED_FRIENDLY_NAME_SETUP]: (home, [id, friendlyName]: [string, string]) =>
    home.devices.patch(id, { properties: { friendlyName } }),
  [actions.ACTION_FIND_BULB_SETUP]: () => undefined,
};
