/** Lets a new device join the home network, while the phone is on the device's own access point. */
import { items } from '../../lang/lang.ts';
import { ask, exec } from '../common/bridge.ts';
import { networkType } from '../common/constants/network.ts';
import { plugins } from '../common/constants/services.ts';
import { bridgeActions, setupActions, setupKinds } from '../common/constants/setup.ts';
import { timeout } from '../common/constants/timeout.ts';
import { pause } from '../common/pause.ts';
import { local, setup } from '../common/storage.ts';
import { element } from '../page/element.ts';
import { scanNetworks } from '../setup/networks.ts';
import { reportError } from '../util/log.ts';
import { askPerson } from '../util/popup.ts';
import { cancelSetup, closeAccessPoint } from './after_setup.ts';
import { dispatchAgain } from './again.ts';
import { isHeater, isLink, isSettled, isSmartSetupOngoing, readDetails, rememberDetails } from './details.ts';
import { hear, listen } from './events.ts';
import { endWith } from './failures.ts';
import * as leave from './leave.ts';
import { answerOf, arrive } from './phone.ts';
import { enableRemoteAccess } from './remote_access.ts';
import { setStatus, showConnectedTo, startStatus, stopWorking } from './status.ts';

const { SETUP, NATIVE_UTIL } = plugins;

/** How an attempt to join the home network can end. */
const statuses = { joined: ['1', '3'], refused: ['0', '2', '4'], gone: ['5'] };
const known = Object.values(statuses).flat();

/** When a device is gone or says nothing, it may be the phone that has left, or is about to after the device has joined. */
async function hasMovedOn(): Promise<boolean> {
  const type = await (setup.hasJoined.get() ? arrive(networkType.DALU) : arrive());
  return Boolean(type) && type !== networkType.DALU;
}

/** Reads who the device is, and does what it needs next. */
export async function setUpDevice(): Promise<void> {
  const details = await readDetails().catch(reportError);
  const [ssid, type] = details ?? [];
  if (!type && (await hasMovedOn())) return dispatchAgain();
  if (!details) throw new Error('The device says nothing of itself');
  if (isSmartSetupOngoing() && setup.deviceSSID.get() !== ssid)
    return endWith(items.AppStatusErrorConnectedToAnotherDalu);
  if (!type) return leave.loadNoDevicePage();
  rememberDetails(details);

  if (isSettled()) {
    const isUnregistered =
      setup.kind.get() === setupKinds.SUPER_SMART_SETUP && !setup.SETUP_REMOTE_STATUS.get();
    return isUnregistered ? enableRemoteAccess() : closeAccessPoint();
  }
  if (setup.EDIT_DETAILS_DONE.get() === 'true' || !setup.kind.get()) return choosePairing();
  if (isLink()) leave.loadSetupBridgePage();
  else if (isHeater()) leave.loadEulaPage();
  else leave.loadEditDeviceDetailsPage();
}

/** A device that knows the home network joins by itself; for any other the person chooses the network. */
async function choosePairing(): Promise<void> {
  const knowsHome = String(
    await ask(SETUP, setupActions.ACTION_GET_CONFIG_STATUS).catch(error => {
      reportError(error);
      return false;
    }),
  );
  // The first answer tells where the device comes from. Later it may know the network from this setup.
  if (!setup.connectToDefaultRouter.get()) setup.connectToDefaultRouter.set(knowsHome);
  const pairing = knowsHome === 'true' ? pairByItself() : pairByHand();
  passWifiSettings();
  await pairing;
}

/** Tells the shell once that the owner of the last device wants the Wi-Fi settings remembered. */
function passWifiSettings(): void {
  const wish = local.REMEMBER_WIFI_SETTINGS.get();
  if (!wish) return;
  local.REMEMBER_WIFI_SETTINGS.remove();
  exec(null, reportError, SETUP, setupActions.ACTION_SET_CONFIG_STATUS, [wish]);
}

/** One bridge is enough for a home, so the owner of another one is asked. */
async function isWanted(): Promise<boolean> {
  const other = await answerOf<string | undefined>(NATIVE_UTIL, bridgeActions.ACTION_GET_BRIDGE_DATA, '');
  if (!other?.trim() || other.trim() === setup.deviceSSID.get()) return true;
  stopWorking();
  await pause(600);
  return (await askPerson('multiple_bridge_popup')) === 'new';
}

async function pairByItself(): Promise<void> {
  if (isLink() && !(await isWanted())) return cancelSetup();
  setStatus(items.AppStatusLookingForHomeNetwork);
  await pause(500);
  startStatus(items.AppStatusConnectingHomeNetwork);
  const call = async () => {
    const action = setupActions.ACTION_CONNECT_TO_DEFAULT_ROUTER;
    const [status, ssid] = await ask<[string, string]>(
      SETUP,
      action,
      [setup.deviceSSID.get()],
      timeout.DEVICE_ANSWER,
    );
    if (ssid) setup.ssid.set(ssid);
    await pause(timeout.MEDIUM);
    return status;
  };
  const status = await join(timeout.LONG, call).catch(reportError);
  await (status ? processConnectionStatus(status) : pairByHand());
}

async function pairByHand(): Promise<void> {
  startStatus(items.AppStatusDiscoveringNetworks);
  await pause(timeout.LONG);
  setup.AP_LIST.set(await scanNetworks());
  leave.loadWifiListPage();
}

/** Joins the network that the person has chosen on the setup screens. */
export async function manualConnect(): Promise<void> {
  startStatus(items.AppStatusConnectingHomeNetwork);
  const [authentication, encryption] = (setup.security.get() ?? '').split('/');
  const pairing = [
    setup.ssid.get(),
    authentication,
    setup.password.get(),
    encryption,
    setup.channel.get(),
    setup.deviceSSID.get(),
  ];
  setup.password.remove();
  const call = () => ask(SETUP, setupActions.ACTION_POST_AP_PASSWORD_DATA, pairing, timeout.DEVICE_ANSWER);
  await processConnectionStatus(await join(timeout.MEDIUM + timeout.ONE_SECOND, call));
}

/**
 * One attempt to join, made when the listener has had the given time to start. Both the answer of the call
 * and an event can tell how it ended: the first final word counts, and nobody hears the second.
 */
async function join(delay: number, call: () => Promise<unknown>): Promise<string> {
  await Promise.all([listen(), pause(delay)]);
  if (setup.kind.get()) setup.ongoing.set('1');
  const isFinal = (status: string) => known.includes(status) || Boolean(status && setup.kind.get());
  const told = hear('smart_network_stablized', isFinal);
  const answered = call().then(answer => {
    const status = String(answer ?? '');
    return isFinal(status) ? status : told;
  });
  return Promise.race([told, answered]);
}

async function processConnectionStatus(status: string): Promise<void> {
  showConnectedTo();
  if (statuses.refused.includes(status)) return retry();
  if (statuses.gone.includes(status))
    return (await hasMovedOn()) ? leave.tryAgain() : leave.loadNoDevicePage();
  const hasJoined = statuses.joined.includes(status);
  if (hasJoined) setup.hasJoined.set('true');
  if (hasJoined && setup.kind.get() !== setupKinds.SMART_SETUP) return enableRemoteAccess();
  // The device takes the phone to another network, where the setup goes on.
  const type = await arrive(networkType.DALU);
  if (type === networkType.DALU && !hasJoined) throw new Error(`The device stays, with status ${status}`);
  dispatchAgain();
}

/** Takes a device that has joined through its registration once more. */
export const retryRemoteAccess = (): Promise<void> => processConnectionStatus('1');

async function retry(): Promise<void> {
  setup.ongoing.remove();
  stopWorking();
  element('router_name').textContent = ` '${setup.ssid.get() ?? ''}' `;
  await askPerson('setup_password_fail_popup');
  await pairByHand();
}
