import { copyFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { actions } from '../../www/js/common/constants/actions.ts';
import type { Home } from '../home.ts';
import { transact } from '../rules_database.ts';
import type { Service } from './service.ts';

function register(home: Home): void {
  const { remoteStatus } = home.state;
  if (remoteStatus === 'S') home.patch({ remoteEnabled: true });
  home.tellSetup('smart_registration', remoteStatus);
}

export const device: Service = {
  [actions.INITIALIZE_UPNP]: () => undefined,
  [actions.START_DISCOVERY]: home => home.devices.size,
  [actions.GET_DALU_DEVICE_LIST]: home => [...home.devices.values()].map(({ record }) => record),
  [actions.STOP_DEVICE_LISTENERS]: (_home, _args, { page }) => {
    page.hearsDevices = false;
  },
  [actions.GET_NETWORK_TYPE]: home => home.state.network,
  [actions.IS_REMOTE_ENABLED]: home => String(home.state.remoteEnabled),

  [actions.CHECK_DALU_PRESENT]: (home, [ssid]: [string]) => {
    const isThere = home.newDevices.some(device => device.ssid === ssid && device.hasJoined);
    const code = home.state.network === 'No_Network' ? '2' : isThere ? '1' : '0';
    home.tellSetup('check_dalu_after_setup', code);
  },
  [actions.GET_REGISTRATION_STATUS]: register,
  [actions.GET_REGISTRATION_DATA]: register,

  /** The phone's paths stand for files in the home's own folder. */
  [actions.CLONE_DB]: (home, [from, to]: [string, string]) => {
    const [source, copy] = [from, to].map(path => join(home.folder, basename(path))) as [string, string];
    transact(source, []);
    copyFileSync(source, copy);
  },
};
