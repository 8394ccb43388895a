/** Where the app goes from the start page, by the network that the phone is on. */
import { items } from '../../lang/lang.ts';
import { exec, hasShell } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { type NetworkType, networkType } from '../common/constants/network.ts';
import { plugins } from '../common/constants/services.ts';
import { clearSetup, explainNoNetwork, session, setup } from '../common/storage.ts';
import { takeNetworkFor } from '../common/whereabouts.ts';
import { page } from '../dalu.ts';
import { cloudAvailability } from '../util/cloud.ts';
import { log, reportError } from '../util/log.ts';
import { processNetworkTypeAfterSetup } from './after_setup.ts';
import { dispatchAgain } from './again.ts';
import { isSettled, isSmartSetupOngoing } from './details.ts';
import { waitWith } from './failures.ts';
import * as leave from './leave.ts';
import { setUpDevice } from './pairing.ts';
import {
  answerOf,
  arrive,
  askNetworkType,
  isGetStartedPending,
  isNetworkChanged,
  isRemoteEnabled,
} from './phone.ts';
import {
  endOnMobileNetwork,
  findFromAway,
  registerAtHome,
  registerInCloud,
  tellMobileNetwork,
} from './registration.ts';
import { showConnectedTo, startStatus } from './status.ts';
import { runStep } from './steps.ts';

const { NATIVE_UTIL, DEVICE, NETWORK_MANAGER_PLUGIN } = plugins;

const forgetGetStarted = () =>
  exec(null, reportError, NATIVE_UTIL, actions.PREF_SET_GET_STARTED_NEEDED, [false]);
/** Brings the rules up to date with the network that the phone is on now. */
const refreshRules = () => answerOf<unknown>(NATIVE_UTIL, actions.DB_UPDATE_ON_CHANGE_NETWORK, null);

async function onHomeNetwork(): Promise<void> {
  // No number isn't none.
  const found = Number.parseInt(String(await answerOf<unknown>(DEVICE, actions.START_DISCOVERY, '')), 10);
  if (await isGetStartedPending()) {
    if (found === 0) return leave.loadGetStartedPage();
    // Without an answer the list looks for itself, and the next start asks again.
    if (found) forgetGetStarted();
  }
  await refreshRules();
  leave.loadDeviceListPage();
}

async function onRemoteWifi(): Promise<void> {
  forgetGetStarted();
  await refreshRules();
  await cloudAvailability();
}

async function onMobileNetwork(): Promise<void> {
  if (await isGetStartedPending()) return leave.loadGetStartedPage();
  if (!(await isRemoteEnabled())) {
    explainNoNetwork(items.noRemoteAccessMode, { lacksRemoteAccess: true });
    return leave.loadNoNetworkPage();
  }
  await refreshRules();
  await cloudAvailability();
}

/** A device that registers itself has nothing left to do on the home network. */
const isSettingUp = (type: NetworkType) =>
  type === networkType.HOME_NETWORK ? isSmartSetupOngoing() : setup.ongoing.get() === '1';

/** Mobile data can't finish a setup. Many phones only pass through it on their way home. */
async function waitOnMobileNetwork(): Promise<void> {
  if ((await arrive(networkType.REMOTE_MOBILE)) === networkType.REMOTE_MOBILE) await tellMobileNetwork();
  else dispatchAgain();
}

/** The phone left the new device's access point for a network on which the setup can be finished. */
async function finishSetup(type: NetworkType): Promise<void> {
  page.isRemoteEnabled = await isRemoteEnabled(false);
  if (type === networkType.REMOTE_MOBILE)
    await (page.isRemoteEnabled ? endOnMobileNetwork() : waitOnMobileNetwork());
  else if (page.isRemoteEnabled)
    await (type === networkType.HOME_NETWORK ? registerAtHome() : findFromAway());
  else if (await isNetworkChanged()) {
    takeNetworkFor(networkType.REMOTE_WIFI);
    await registerInCloud();
  } else await registerAtHome();
}

function withoutNetwork(type: unknown): void {
  if (type === networkType.NO_NETWORK)
    exec(null, reportError, NETWORK_MANAGER_PLUGIN, actions.GET_CONNECTION_STATUS);
  else log('indexAux', `Not supported ${type}`);
  session.noWifiPageMsg.remove();
  leave.loadNoNetworkPage();
}

function showOpening(): void {
  if (!setup.EDIT_DETAILS_DONE.get()) startStatus(items.OpenningConnection);
}

const roads: Partial<Record<NetworkType, () => Promise<void>>> = {
  [networkType.HOME_NETWORK]: onHomeNetwork,
  [networkType.REMOTE_WIFI]: onRemoteWifi,
  [networkType.REMOTE_MOBILE]: onMobileNetwork,
};

async function processNetworkType(type: NetworkType | undefined, isTryingAgain: boolean): Promise<void> {
  showConnectedTo();
  const road = type && roads[type];
  if (road) {
    if (isSettingUp(type)) return runStep(() => finishSetup(type));
    // The phone came home late, or while the app was away: the setup still gets its ending.
    if (type === networkType.HOME_NETWORK && isSettled()) return processNetworkTypeAfterSetup(type);
    // The phone has lost a device that has yet to join.
    if (isTryingAgain && !setup.hasJoined.get()) return waitWith(items.AppStatusErrorConnectedToAnotherDalu);
    clearSetup();
    await road();
  } else if (type === networkType.DALU) {
    showOpening();
    await runStep(setUpDevice);
  } else if (type === networkType.TAVREL) leave.loadCameraPage();
  // When the shell can't tell, the list asks by itself.
  else if (!type && hasShell()) leave.loadDeviceListPage();
  else withoutNetwork(type);
}

/**
 * During a setup the phone is often between two networks, and gets the time that it needs. Whoever tries again
 * after a setup broke off isn't led elsewhere without a word.
 */
export async function getNetworkType(isTryingAgain = false): Promise<void> {
  const isInSetup = Boolean(setup.deviceSSID.get());
  if (isInSetup) showOpening();
  await processNetworkType(await (isInSetup ? arrive() : askNetworkType()), isTryingAgain);
}
