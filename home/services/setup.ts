import {
  setupActions as actions,
  type BridgeDevice,
  setupKinds,
} from '../../www/js/common/constants/setup.ts';
import { Refusal } from '../device.ts';
import { kinds } from '../devices/index.ts';
import type { Home } from '../home.ts';
import { behindBridge, findNearBridge, type NewDevice, udnOf } from '../new_devices.ts';
import { later } from '../page.ts';
import { findWifi, networks } from '../wifi.ts';
import type { Service } from './service.ts';

/** The new device that the phone reaches; a device that has joined can be reached from home too. */
function reached(home: Home): NewDevice {
  const device = home.newDevice ?? home.newDevices.findLast(({ hasJoined }) => hasJoined);
  if (!device) throw new Refusal('no new device');
  return device;
}

/** A device takes its time to join. A smart one closes its access point then, and the phone goes back with it. */
async function join(home: Home, canJoin: (device: NewDevice) => boolean, ssid: string): Promise<string> {
  const device = home.newDevice;
  await home.clock.pass(home.state.switchTime);
  if (!device || device !== home.newDevice) return '5';
  const status = canJoin(device) ? '1' : '0';
  if (status === '1') {
    device.hasJoined = true;
    device.knowsHome = true;
    if (device.setup === setupKinds.SMART_SETUP) await home.move(home.state.afterSetup);
  }
  home.changed();
  home.tellSetup('smart_network_stablized', status, ssid);
  return status;
}

/** The bridge finds one device after the other. */
function found(home: Home): readonly BridgeDevice[] {
  if (!home.searchStart) return [];
  const seconds = (home.clock.now() - home.searchStart) / 1000;
  return findNearBridge()
    .slice(0, Math.floor(seconds / home.state.switchTime))
    .filter(({ id }) => !home.devices.has(id));
}

export const setup: Service = {
  [actions.ACTION_OPEN_WIFI_SETTINGS]: home => {
    home.opened.push('Wi-Fi settings');
    home.changed();
  },
  [actions.ACTION_STOP_UPNP_SERVICE]: () => undefined,

  // Pairing
  [actions.ACTION_SETUP_RECREATE_CONTROL_POINT]: () => undefined,
  [actions.ACTION_SETUP_DEVICE_DETAILS]: ({ newDevice, state }) =>
    newDevice
      ? [newDevice.ssid, kinds[newDevice.productType]!.urn, newDevice.setup, newDevice.name, newDevice.brand]
      : [state.networkName, '', '', '', ''],
  [actions.ACTION_GET_CONFIG_STATUS]: home => String(reached(home).knowsHome),
  /** The phone keeps the Wi-Fi settings of the last device, and hands them on. */
  [actions.ACTION_SET_CONFIG_STATUS]: home => {
    if (home.newDevices.some(({ hasJoined }) => hasJoined)) reached(home).knowsHome = true;
  },
  [actions.ACTION_CONNECT_TO_DEFAULT_ROUTER]: async home => {
    const { ssid } = networks[0];
    return [await join(home, ({ knowsHome }) => knowsHome, ssid), ssid];
  },
  [actions.ACTION_GET_WIFI_AP_LIST]: () =>
    networks
      .filter(({ isHidden }) => !isHidden)
      .map(({ ssid, security, channel, signal }) => ({ ssid, security, channel, signal })),
  [actions.ACTION_POST_AP_PASSWORD_DATA]: (home, [ssid = '', , password = '']: string[]) =>
    join(home, () => Boolean(findWifi(ssid, password)), ssid),
  [actions.ACTION_CLOSE_ACCESS_POINT]: home => {
    if (home.newDevice) home.move(home.state.afterSetup);
  },
  [actions.ACTION_START_SETUP_LISTENERS]: (_home, _args, { page, again }) => {
    page.hearSetup = again;
    return later;
  },
  [actions.ACTION_STOP_SETUP_LISTENERS]: (_home, _args, { page }) => {
    page.hearSetup = undefined;
  },

  // Remote access
  [actions.ACTION_ENABLE_REMOTE_ACCESS]: home => {
    if (home.state.remoteStatus === 'S') home.patch({ remoteEnabled: true });
    return home.state.remoteStatus;
  },
  [actions.SAVE_REMOTE_REGISTRATION]: home => home.patch({ remoteEnabled: true }),

  // Name and picture
  [actions.ACTION_SET_FRIENDLY_NAME]: (home, [name]: [string]) => {
    const device = reached(home);
    device.name = name;
    const udn = udnOf(device);
    if (home.devices.has(udn)) home.patchDevice(udn, { properties: { friendlyName: name } });
    else home.changed();
  },
  [actions.ACTION_SET_DEVICE_IMAGE]: (home, [picture]: [string]) => {
    reached(home).picture = picture;
  },

  // Bulbs and sensors behind a bridge
  [actions.ACTION_OPEN_NETWORK_SETUP]: home => {
    home.searchStart = home.clock.now();
  },
  [actions.ACTION_CLOSE_NETWORK_SETUP]: home => {
    home.searchStart = 0;
  },
  [actions.ACTION_GET_END_DEVICE_SETUP]: home => found(home),
  [actions.ACTION_ADD_DEVICE_SETUP]: (home, ids: string[]) => {
    const bridge = home.newDevice
      ? udnOf(home.newDevice)
      : [...home.devices.keys()].findLast(udn => /:bridge/i.test(udn));
    for (const id of ids) home.report(home.add(behindBridge(id, bridge ?? '')));
  },
  [actions.ACTION_SET_LED_FRIENDLY_NAME_SETUP]: (home, [id, friendlyName]: [string, string]) =>
    home.patchDevice(id, { properties: { friendlyName } }),
  [actions.ACTION_FIND_BULB_SETUP]: () => undefined,
};
