/** Lets a new device join the home network, while the phone is on the device's own access point. */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { networkType } from '../common/constants/network.ts';
import { plugins } from '../common/constants/services.ts';
import { type AccessPoint, bridgeActions, setupActions, setupKinds } from '../common/constants/setup.ts';
import { timeout } from '../common/constants/timeout.ts';
import { local, setup } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { askPerson } from '../page/popup.ts';
import { closeAccessPoint } from './after_setup.ts';
import { isHeater, isLink, readDetails, rememberDetails } from './details.ts';
import { hear, listen } from './events.ts';
import { endWith } from './failures.ts';
import * as leave from './leave.ts';
import { answerOf, arrive, pause } from './phone.ts';
import { enableRemoteAccess } from './remote_access.ts';
import { setStatus, showConnectedTo, startStatus, stopWorking } from './status.ts';

const { SETUP, NATIVE_UTIL } = plugins;

/** How an attempt to join the home network can end. */
const statuses = { joined: ['1', '3'], refused: ['0', '2', '4'], gone: ['5'] };
const known = Object.values(statuses).flat();

/** Reads who the device is, and does what it needs next. */
export async function setUpDevice(): Promise<void> {
  const details = await readDetails();
  const [ssid, type] = details;
  const isOngoing = setup.ongoing.get() === '1' && setup.kind.get() === setupKinds.SMART_SETUP;
  if (isOngoing && setup.deviceSSID.get() !== ssid)
    return endWith(items.AppStatusErrorConnectedToAnotherDalu);
  if (!type) return leave.loadNoDevicePage();
  rememberDetails(details);

  const isPersonal = setup.EDIT_DETAILS_DONE.get() === 'true';
  if (isPersonal && setup.hasJoined.get()) {
    const isUnregistered =
      setup.kind.get() === setupKinds.SUPER_SMART_SETUP && !setup.SETUP_REMOTE_STATUS.get();
    return isUnregistered ? enableRemoteAccess() : closeAccessPoint();
  }
  if (isPersonal || !setup.kind.get()) return choosePairing();
  if (isLink()) leave.loadSetupBridgePage();
  else if (isHeater()) leave.loadEulaPage();
  else leave.loadEditDeviceDetailsPage();
}

/** A device that knows the home network joins by itself; for any other the person chooses the network. */
async function choosePairing(): Promise<void> {
  await passWifiSettings();
  const knowsHome = String(
    await ask(SETUP, setupActions.ACTION_GET_CONFIG_STATUS).catch(error => {
      daluUtil.reportError(error);
      return false;
    }),
  );
  // The first answer tells where the device comes from. Later it may know the network from this setup.
  if (!setup.connectToDefaultRouter.get()) setup.connectToDefaultRouter.set(knowsHome);
  if (knowsHome !== 'true') return pairByHand();
  if (isLink() && !(await isWanted())) return closeAccessPoint();
  setStatus(items.AppStatusLookingForHomeNetwork);
  await pause(500);
  await pairByItself();
}

/** Hands the Wi-Fi settings of the last device on, when its owner asked for that. */
async function passWifiSettings(): Promise<void> {
  const wish = local.REMEMBER_WIFI_SETTINGS.get();
  if (!wish) return;
  local.REMEMBER_WIFI_SETTINGS.remove();
  await ask(SETUP, setupActions.ACTION_SET_CONFIG_STATUS, [wish]).catch(daluUtil.reportError);
}

/** One bridge is enough for a home, so the owner of another one is asked. */
async function isWanted(): Promise<boolean> {
  const other = await answerOf<string | undefined>(NATIVE_UTIL, bridgeActions.ACTION_GET_BRIDGE_DATA, '');
  if (!other?.trim() || other.trim() === setup.deviceSSID.get()) return true;
  stopWorking();
  setMarkup(element('multiple_bridge_header'), items.AnotherDaluLink_heading);
  setMarkup(element('multiple_bridge_body'), items.AnotherDaluLink_description);
  return (await askPerson('multiple_bridge_popup')) === 'new';
}

async function pairByItself(): Promise<void> {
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
    return status;
  };
  const status = await join(call).catch(daluUtil.reportError);
  await (status ? follow(status) : pairByHand());
}

async function pairByHand(): Promise<void> {
  startStatus(items.AppStatusDiscoveringNetworks);
  const networks = await ask<AccessPoint[]>(SETUP, setupActions.ACTION_GET_WIFI_AP_LIST);
  setup.AP_LIST.set(networks);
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
  await follow(
    await join(() => ask(SETUP, setupActions.ACTION_POST_AP_PASSWORD_DATA, pairing, timeout.DEVICE_ANSWER)),
  );
}

/**
 * One attempt to join. Both the answer of the call and an event can tell how it ended: the first final
 * word counts, and nobody hears the second.
 */
async function join(call: () => Promise<unknown>): Promise<string> {
  if (setup.kind.get()) setup.ongoing.set('1');
  await listen();
  const isFinal = (status: string) => known.includes(status) || Boolean(status && setup.kind.get());
  const told = hear('smart_network_stablized', isFinal);
  const answered = call().then(answer => {
    const status = String(answer ?? '');
    return isFinal(status) ? status : told;
  });
  return Promise.race([told, answered]);
}

async function follow(status: string): Promise<void> {
  showConnectedTo();
  if (statuses.refused.includes(status)) return retry();
  if (statuses.gone.includes(status)) return leave.loadNoDevicePage();
  const hasJoined = statuses.joined.includes(status);
  if (hasJoined) setup.hasJoined.set('true');
  if (hasJoined && setup.kind.get() !== setupKinds.SMART_SETUP) return enableRemoteAccess();
  // The device takes the phone to another network, where the setup goes on.
  const type = await arrive(networkType.DALU);
  if (type === networkType.DALU && !hasJoined) throw new Error(`The device stays, with status ${status}`);
  leave.loadIndexPage();
}

async function retry(): Promise<void> {
  setup.ongoing.remove();
  stopWorking();
  element('router_name').textContent = ` '${setup.ssid.get() ?? ''}' `;
  await askPerson('setup_password_fail_popup');
  await pairByHand();
}
