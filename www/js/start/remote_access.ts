import { items } from '../../lang/lang.ts';
import { ask, exec } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { bridgeActions, setupActions } from '../common/constants/setup.ts';
import { timeout } from '../common/constants/timeout.ts';
import { pause } from '../common/pause.ts';
import { readList } from '../common/shell.ts';
import { setup } from '../common/storage.ts';
import { reportError } from '../util/log.ts';
import { closeAccessPoint } from './after_setup.ts';
import { isLink } from './details.ts';
import { loadSetupBridgePage, loadSetupSuccessfulPage } from './leave.ts';
import { answerOf } from './phone.ts';
import { startStatus } from './status.ts';

const { DEVICE, NATIVE_UTIL, SETUP } = plugins;

const findDevices = async () =>
  readList(await answerOf<unknown[] | string>(DEVICE, actions.GET_DALU_DEVICE_LIST, []));

/** The shell takes this bridge for the home's own from now on. */
const setBridgeInfo = () =>
  exec(null, reportError, NATIVE_UTIL, bridgeActions.ACTION_SET_BRIDGE_DATA, [setup.deviceSSID.get()]);

/** Lets the joined device register itself. The screen that follows tells whether it could. */
export async function enableRemoteAccess(): Promise<void> {
  startStatus(items.AppStatusEnablingRemoteAccees);
  const isReturningLink = isLink() && setup.connectToDefaultRouter.get() === 'true';
  if (isReturningLink) {
    setBridgeInfo();
    // A bridge that comes back to its old home still has its bulbs.
    if ((await findDevices()).length) return closeAccessPoint();
  } else await pause(timeout.ENABLE_REMOTE_ACCESS_DELAY);

  try {
    const action = setupActions.ACTION_ENABLE_REMOTE_ACCESS;
    const status = await ask<string | undefined>(SETUP, action, [setup.ssid.get()], timeout.DEVICE_ANSWER);
    setup.SETUP_REMOTE_STATUS.set(status || 'E');
    if (isLink() && !isReturningLink) setBridgeInfo();
  } catch (error) {
    reportError(error);
    setup.SETUP_REMOTE_STATUS.set('E');
  }
  if (isLink()) loadSetupBridgePage();
  else loadSetupSuccessfulPage();
}
