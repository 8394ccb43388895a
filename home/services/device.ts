import { copyFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { actions } from '../../www/js/common/constants/actions.ts';
import { transact } from '../rules_database.ts';
import type { Service } from './service.ts';

export const device: Service = {
  [actions.INITIALIZE_UPNP]: () => undefined,
  [actions.START_DISCOVERY]: home => home.devices.size,
  [actions.GET_DALU_DEVICE_LIST]: home => [...home.devices.values()].map(({ record }) => record),
  [actions.STOP_DEVICE_LISTENERS]: (_home, _args, { page }) => {
    page.hearsDevices = false;
  },
  [actions.GET_NETWORK_TYPE]: home => home.state.network,
  [actions.IS_REMOTE_ENABLED]: home => String(home.state.remoteEnabled),

  /** The phone's paths stand for files in the home's own folder. */
  [actions.CLONE_DB]: (home, [from, to]: [string, string]) => {
    const [source, copy] = [from, to].map(path => join(home.folder, basename(path))) as [string, string];
    transact(source, []);
    copyFileSync(source, copy);
  },
};
