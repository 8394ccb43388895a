import { items } from '../../lang/lang.ts';
import { ask, exec } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { bridgeActions, setupActions } from '../common/constants/setup.ts';
import { timeout } from '../common/constants/timeout.ts';
import { setup } from '../common/storage.ts';
import * as daluUtil from '../dalu_util.ts';
import { closeAccessPoint } from './after_setup.ts';
import { isLink } from './details.ts';
import { loadSetupBridgePage, loadSetupSuccessfulPage } from './leave.ts';
import { answerOf, pause } from './phone.ts';
import { startStatus } from './status.ts';

const { DEVICE, NATIVE_UTIL, SETUP } = plugins;

const findDevices = () => answerOf<unknown[] | undefined>(DEVICE, actions.GET_DALU_DEVICE_LIST, []);

/** Lets the joined device register itself. The screen that follows tells whether it could. */
export async function enableRemoteAccess(): Promise<void> {
  startStatus(items.AppStatusEnablingRemoteAccees);
  if (isLink()) {
    exec(null, daluUtil.reportError, NATIVE_UTIL, bridgeActions.ACTION_SET_BRIDGE_DATA, [
      setup.deviceSSID.get(),
    ]);
    // A bridge that comes back to its old home still has its bulbs.
    const isBack = setup.connectToDefaultRouter.get() === 'true' && (await findDevices())?.length;
    if (isBack) return closeAccessPoint();
  }
  await pause(timeout.ENABLE_REMOTE_ACCESS_DELAY);
  const action = setupActions.ACTION_ENABLE_REMOTE_ACCESS;
  const status = await ask<string>(SETUP, action, [setup.ssid.get()], timeout.DEVICE_ANSWER).catch(error => {
    daluUtil.reportError(error);
    return 'E';
  });
  setup.SETUP_REMOTE_STATUS.set(status);
  if (isLink()) loadSetupBridgePage();
  else loadSetupSuccessfulPage();
}
