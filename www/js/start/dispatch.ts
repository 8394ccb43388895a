/** Where the app goes from the start page, by the network that the phone is on. */
import { items } from '../../lang/lang.ts';
import { ask, exec } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { type NetworkType, networkType } from '../common/constants/network.ts';
import { plugins } from '../common/constants/services.ts';
import { timeout } from '../common/constants/timeout.ts';
import { session } from '../common/storage.ts';
import { page } from '../dalu.ts';
import { cloudAvailability } from '../util/cloud.ts';
import { log, reportError } from '../util/log.ts';
import { remember } from '../util/reachability.ts';
import * as leave from './leave.ts';
import * as setup from './setup.ts';
import { setStatus, showConnectedTo } from './status.ts';

const { NATIVE_UTIL, DEVICE, NETWORK_MANAGER_PLUGIN } = plugins;

/** The shell's answer, or what to go on with when it refuses or keeps silent: nobody is left waiting here. */
const answerOf = <Answer>(
  service: typeof NATIVE_UTIL | typeof DEVICE,
  action: string,
  otherwise: Answer,
  args: unknown[] = [],
): Promise<Answer> =>
  ask<Answer>(service, action, args).catch(error => {
    reportError(error);
    return otherwise;
  });

/** Answers about yes and no come as a boolean or as its text. */
const isTrue = (answer: unknown): boolean => String(answer) === 'true';

/** When the shell can't tell, the device list is tried: it says by itself what it can't reach. */
const isRemoteEnabled = async () =>
  isTrue(await answerOf<unknown>(NATIVE_UTIL, actions.PREF_IS_REMOTE_ENABLED, true));
const isNetworkChanged = async () =>
  isTrue(await answerOf<unknown>(NATIVE_UTIL, actions.IS_CURR_NTW_DIFF_FROM_SETUP, false));
const isGetStartedPending = async () =>
  isTrue(await answerOf<unknown>(NATIVE_UTIL, actions.PREF_GET_GET_STARTED_NEEDED, false));

const forgetGetStarted = () =>
  exec(null, reportError, NATIVE_UTIL, actions.PREF_SET_GET_STARTED_NEEDED, [false]);
/** Brings the rules up to date with the network that the phone is on now. */
const refreshRules = () => answerOf<unknown>(NATIVE_UTIL, actions.DB_UPDATE_ON_CHANGE_NETWORK, null);

async function onHomeNetwork(): Promise<void> {
  session.REMOTE_MODE.set('false');
  if (session.SMART_SETUP_ONGOING.get() === '1') return finishSetup(networkType.HOME_NETWORK);
  const found = Number(await answerOf<unknown>(DEVICE, actions.START_DISCOVERY, 0));
  if (await isGetStartedPending()) {
    if (!found) return leave.loadGetStartedPage();
    forgetGetStarted();
  }
  await refreshRules();
  leave.loadDeviceListPage();
}

async function onRemoteWifi(): Promise<void> {
  session.REMOTE_MODE.set('true');
  if (isSettingUp()) return finishSetup(networkType.REMOTE_WIFI);
  forgetGetStarted();
  await refreshRules();
  await cloudAvailability();
}

async function onMobileNetwork(): Promise<void> {
  if (isSettingUp()) {
    session.REMOTE_MODE.set('true');
    return finishSetup(networkType.REMOTE_MOBILE);
  }
  if (await isGetStartedPending()) {
    session.REMOTE_MODE.set('true');
    return leave.loadGetStartedPage();
  }
  if (!(await isRemoteEnabled())) {
    session.noWifiPageMsg.set(items.noRemoteAccessMode);
    return leave.loadNoNetworkPage();
  }
  session.REMOTE_MODE.set('true');
  await refreshRules();
  await cloudAvailability();
}

const isSettingUp = () =>
  [session.SMART_SETUP_ONGOING, session.SUPER_SMART_SETUP_ONGOING].some(it => it.get() === '1');

/** The phone left the new device's access point for a network on which the setup can be finished. */
async function finishSetup(type: 'Home' | 'Remote_WiFi' | 'Remote_Mobile'): Promise<void> {
  if (await isRemoteEnabled()) {
    page.isRemoteEnabled = true;
    if (type === networkType.REMOTE_MOBILE)
      setup.smartSetupSuccess('', items.SetupSuccessRemoteMobileContent);
    else if (type === networkType.REMOTE_WIFI || (await isNetworkChanged())) setup.remoteSuccessAfterSetup();
    else setup.smartSetUpFlowLocalRegistration();
  } else if (type === networkType.REMOTE_MOBILE) setup.remoteFailConnectedTo3G();
  else if (await isNetworkChanged()) {
    session.NETWORK_TYPE.set(networkType.REMOTE_WIFI);
    setup.smartSetUpFlowRemoteRegistration();
  } else setup.smartSetUpFlowLocalRegistration();
}

function onDeviceNetwork(): void {
  if (!session.EDIT_DETAILS_DONE.get()) setStatus(items.OpenningConnection);
  setup.getPluginDetails();
}

function withoutNetwork(type: unknown): void {
  if (type === networkType.NO_NETWORK)
    exec(null, reportError, NETWORK_MANAGER_PLUGIN, actions.GET_CONNECTION_STATUS);
  else log('indexAux', `Not supported ${type}`);
  session.noWifiPageMsg.remove();
  leave.loadNoNetworkPage();
}

export async function processNetworkType(type: NetworkType | undefined): Promise<void> {
  if (type) session.NETWORK_TYPE.set(type);
  if (type) remember(type !== networkType.NO_NETWORK, type);
  showConnectedTo();
  if (type === networkType.HOME_NETWORK) await onHomeNetwork();
  else if (type === networkType.REMOTE_WIFI) await onRemoteWifi();
  else if (type === networkType.REMOTE_MOBILE) await onMobileNetwork();
  else if (type === networkType.DALU) onDeviceNetwork();
  else if (type === networkType.TAVREL) leave.loadCameraPage();
  else withoutNetwork(type);
}

const askNetworkType = () =>
  answerOf<NetworkType | undefined>(NATIVE_UTIL, actions.GET_NETWORK_TYPE_NEW, undefined);

export const getNetworkType = async (): Promise<void> => processNetworkType(await askNetworkType());

/** A bridge announces itself with another access-point name than the other devices. */
export const isLink = (): boolean => /Bridge|Link/.test(session.deviceSSID.get() ?? '');

/** Where a finished setup leads. */
export async function processNetworkTypeAfterSetup(type: NetworkType | null | undefined): Promise<void> {
  if (type === networkType.HOME_NETWORK) {
    session.REMOTE_MODE.set('false');
    exec(null, null, DEVICE, actions.INITIALIZE_UPNP);
    const ending = isLink() ? session.BRIDE_SETUP_SUCCESS.get()?.trim() : undefined;
    if (ending === 'editpage') leave.loadEditDevicePage();
    else if (ending === 'tamarusuccessscreen') leave.loadTamaruSuccessPage();
    else leave.loadDeviceListPageAfterSetup();
  } else if (type === networkType.REMOTE_WIFI) {
    session.REMOTE_MODE.set('true');
    leave.loadDeviceListPageAfterSetup();
  } else if (type === networkType.REMOTE_MOBILE) {
    if (!(await isRemoteEnabled())) return leave.loadRemoteNotAvailablePage();
    session.REMOTE_MODE.set('true');
    leave.loadDeviceListPageAfterSetup();
  } else if (type === networkType.DALU) {
    if (isLink()) setup.remoteFailConnectedToAnotherDalu();
    else leave.loadIndexPage();
  } else {
    // Phones change networks in steps: a moment later there may be one.
    setTimeout(getNetworkType, timeout.NETWORK_RETRY);
  }
}

export const getNetworkTypeAfterSetup = async (): Promise<void> =>
  processNetworkTypeAfterSetup(await askNetworkType());
