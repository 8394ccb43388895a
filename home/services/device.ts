/*
 * Answers the app's calls about discovery, registration, network and position, largely from the
 * phone's settings and the home's devices. Some operations return their answer. Registration and
 * the presence check pass theirs to tellSetup instead, so for them the call's own answer is
 * undefined.
 */
import { copyFileSync } from 'node:fs';
import { actions } from '../../www/js/common/constants/actions.ts';
import type { Home } from '../home.ts';
import { transact } from '../phone/files.ts';
import { town } from '../phone/location.ts';
import { listed, type Service } from './service.ts';

function register(home: Home): void {
  const { remoteStatus } = home.cloud.settings;
  // The setting is patched before the phone is told, so whoever reacts to the message already
  // finds remote access enabled.
  if (remoteStatus === 'S') home.phone.patch({ remoteEnabled: true });
  home.phone.tellSetup('smart_registration', remoteStatus);
}

export const device: Service = {
  [actions.INITIALIZE_UPNP]: () => undefined,
  [actions.START_DISCOVERY]: ({ phone, devices }) =>
    phone.settings.countsDevices ? devices.all.length : null,
  [actions.GET_DALU_DEVICE_LIST]: home => listed(home, home.devices.records),
  [actions.STOP_DEVICE_LISTENERS]: (_home, _args, { page }) => {
    // The flag belongs to the asking page, so other pages of the same home go on hearing devices.
    page.hearsDevices = false;
  },
  [actions.GET_NETWORK_TYPE]: home => home.phone.settings.network,
  // A text, 'true' or 'false', where PREF_IS_REMOTE_ENABLED in native_util.ts gives the bare
  // setting.
  [actions.IS_REMOTE_ENABLED]: home => String(home.phone.settings.remoteEnabled),

  [actions.CHECK_DALU_PRESENT]: (home, [ssid]: [string]) => {
    const isThere = home.devices.unpacked.some(device => device.ssid === ssid && device.hasJoined);
    // Being offline wins: even a device that has joined gives '2' then, not '1'.
    const code = home.phone.isOffline ? '2' : isThere ? '1' : '0';
    home.phone.tellSetup('check_dalu_after_setup', code);
  },
  [actions.GET_REGISTRATION_STATUS]: register,
  [actions.GET_REGISTRATION_DATA]: register,

  [actions.GPS_LOCATION]: home =>
    home.phone.settings.hasPosition ? `${town.latitude},${town.longitude}` : '',

  [actions.CHECK_TAVREL]: home => home.phone.settings.hasCameraApp,
  [actions.LAUNCH_TAVREL_APP]: ({ phone }, [, udn]: [string, string]) => {
    phone.opened.push(
      phone.settings.hasCameraApp ? `The camera app, at ${udn}` : "The camera app's store page",
    );
  },

  [actions.CLONE_DB]: (home, [from, to]: [string, string]) => {
    const [source, copy] = [from, to].map(path => home.phone.files.path(path)) as [string, string];
    transact(source, []);
    copyFileSync(source, copy);
  },
};
