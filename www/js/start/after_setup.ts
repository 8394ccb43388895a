/** Where a finished setup leads. */
import { items } from '../../lang/lang.ts';
import { ask, exec } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { type NetworkType, networkType } from '../common/constants/network.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions } from '../common/constants/setup.ts';
import { timeout } from '../common/constants/timeout.ts';
import { pause } from '../common/pause.ts';
import { clearSetup, setup } from '../common/storage.ts';
import { reportError } from '../util/log.ts';
import { dispatchAgain } from './again.ts';
import { isLink, isSmartSetupOngoing } from './details.ts';
import { waitWith } from './failures.ts';
import * as leave from './leave.ts';
import { arrive, isRemoteEnabled } from './phone.ts';
import { startStatus } from './status.ts';

export async function processNetworkTypeAfterSetup(type: NetworkType | null | undefined): Promise<void> {
  if (type === networkType.HOME_NETWORK) {
    exec(null, null, plugins.DEVICE, actions.INITIALIZE_UPNP);
    const ending = isLink() ? setup.BRIDE_SETUP_SUCCESS.get() : null;
    if (ending === 'editpage') leave.loadEditDevicePage();
    else if (ending === 'tamarusuccessscreen') leave.loadTamaruSuccessPage();
    else leave.loadDeviceListPageAfterSetup();
  } else if (type === networkType.REMOTE_WIFI) {
    leave.loadDeviceListPageAfterSetup();
  } else if (type === networkType.REMOTE_MOBILE) {
    if (!(await isRemoteEnabled())) return leave.loadRemoteNotAvailablePage();
    leave.loadDeviceListPageAfterSetup();
  } else if (type === networkType.DALU) {
    if (isLink()) return waitWith(items.AppStatusErrorConnectedToAnotherDalu);
    // With its record kept, a device that stays open would be told to close for ever.
    clearSetup();
    leave.loadIndexPage();
  } else {
    // Phones change networks in steps: a moment later there may be one.
    await pause(timeout.NETWORK_RETRY);
    dispatchAgain();
  }
}

/** Lets the phone go back from the device's access point to the network that it came from. */
export async function closeAccessPoint(): Promise<void> {
  startStatus(items.SetupSuccessHomeContent);
  await ask(plugins.SETUP, setupActions.ACTION_CLOSE_ACCESS_POINT).catch(reportError);
  await pause(timeout.AP_CLOSE);
  exec(null, null, plugins.SETUP, setupActions.ACTION_STOP_UPNP_SERVICE);
  const type = await arrive(networkType.DALU);
  if (isSmartSetupOngoing() && type !== networkType.DALU) dispatchAgain();
  else await processNetworkTypeAfterSetup(type);
}

/** The person doesn't want to go on. Bulbs behind a bridge that stays outside the home need no names. */
export function cancelSetup(): Promise<void> {
  setup.ongoing.remove();
  if (!setup.hasJoined.get()) setup.BRIDE_SETUP_SUCCESS.remove();
  return closeAccessPoint();
}
