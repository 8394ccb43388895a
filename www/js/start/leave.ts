/** The ways out of the start page. Each is a full page load, so nothing of this page survives it. */
import { exec } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { timeout } from '../common/constants/timeout.ts';
import { filePath, type PagePath } from '../common/pages.ts';
import { clearSetup, session, setup } from '../common/storage.ts';
import { loadUrl } from '../util/navigation.ts';
import { showSpinner, stopMessaging } from './status.ts';

/**
 * The function that this returns takes no arguments, so loadIndexPage can serve as an event
 * listener and the event is ignored.
 */
const leaveFor =
  (page: PagePath, delay = 0, before?: () => void) =>
  (): void => {
    // The hook comes first because the page load ends everything here: what the next page reads
    // from storage has to be written, or cleared, by then.
    const go = () => {
      before?.();
      showSpinner(false);
      stopMessaging();
      loadUrl(page);
    };
    // Without a delay the load is requested before the caller gets control back. With one the
    // caller runs on, and the hook waits for the timer too, so clearSetup leaves the setup values
    // readable until then.
    if (delay) setTimeout(go, delay);
    else go();
  };

const afterSetup = timeout.CONTROL_POINT_DELAY;
const remoteAlert = () => setup.showRemoteAlert.set('true');

export const loadDeviceListPage = leaveFor(filePath.DEVICE_LIST);
export const loadDeviceListPageAfterSetup = leaveFor(filePath.DEVICE_LIST, afterSetup, clearSetup);
export const loadGetStartedPage = leaveFor(filePath.GET_STARTED);
export const loadNoNetworkPage = leaveFor(filePath.NO_NETWORK, 0, () => {
  session.STARTUP_MODE.remove();
  exec(null, null, plugins.NATIVE_UTIL, actions.HIDE_RULE_PROGRESS);
});
export const loadRemoteNotAvailablePage = leaveFor(filePath.REMOTE_NOT_AVAILABLE, 0, clearSetup);
export const loadIndexPage = leaveFor(filePath.INDEX);
/**
 * Opens the same page as loadIndexPage, but first leaves a mark in the session, the one that
 * loadNoNetworkPage removes.
 */
export const tryAgain = leaveFor(filePath.INDEX, 0, () => session.STARTUP_MODE.set('TRY_AGAIN'));
export const loadCameraPage = leaveFor(filePath.TAVRELE_DEMO);
export const loadWifiListPage = leaveFor(filePath.DEVICE_WIFI_LIST);
export const loadNoDevicePage = leaveFor(filePath.NO_DALU, 0, clearSetup);
export const loadSetupBridgePage = leaveFor(filePath.SETUP_BRIDGE, 0, remoteAlert);
export const loadSetupSuccessfulPage = leaveFor(filePath.SETUP_SUCCESS, 0, remoteAlert);
export const loadEulaPage = leaveFor(filePath.EULA);
export const loadEditDeviceDetailsPage = leaveFor(filePath.EDIT_DALU_DETAILS);
export const loadEditDevicePage = leaveFor(filePath.LED_DEVICE_LIST_EDIT, afterSetup, clearSetup);
export const loadTamaruSuccessPage = leaveFor(filePath.TAMARU_SETUP_SCREEN, afterSetup, clearSetup);
