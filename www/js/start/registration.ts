/** Registers a device for remote access after it took the phone back to another network. */

import { items } from '../../lang/lang.ts';
import { ask, exec } from '../common/bridge.ts';
import { account, askCloud } from '../common/cloud.ts';
import { actions } from '../common/constants/actions.ts';
import { cloudAPI } from '../common/constants/cloud.ts';
import { networkType } from '../common/constants/network.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions } from '../common/constants/setup.ts';
import { timeout } from '../common/constants/timeout.ts';
import type { DeviceRecord } from '../common/device_record.ts';
import { isTrue } from '../common/flags.ts';
import { pause } from '../common/pause.ts';
import { readList } from '../common/shell.ts';
import { local, session, setup } from '../common/storage.ts';
import { setText } from '../common/text.ts';
import { takeNetworkFor, takenNetwork } from '../common/whereabouts.ts';
import { textIn } from '../common/xml.ts';
import { page } from '../dalu.ts';
import { element } from '../page/element.ts';
import { infoLog, reportError } from '../util/log.ts';
import { processNetworkTypeAfterSetup } from './after_setup.ts';
import { dispatchAgain } from './again.ts';
import { isLink } from './details.ts';
import { type EventName, hear, listen } from './events.ts';
import { endWith, offerRetry, tellRemoteFailure, waitWith } from './failures.ts';
import { retryRemoteAccess } from './pairing.ts';
import { answerOf, askNetworkType } from './phone.ts';
import { hideConnectedTo, setStatus, showSpinner, startStatus, stopMessaging } from './status.ts';

const leaveSetup = () => processNetworkTypeAfterSetup(takenNetwork());

/** The end of a smart setup. A header stays for a moment, so that it can be read. */
async function smartSetupSuccess(header: string, status: string): Promise<void> {
  setup.ongoing.remove();
  session.initialRun.set('0');
  showSpinner(false);
  stopMessaging();
  setStatus(status);
  element('status_holder_img').hidden = !header;
  element('status_holder_header').hidden = !header;
  if (header) {
    hideConnectedTo();
    setup.stopSsidMsg.set('0');
    setText(element('status_holder_header'), header);
    await pause(timeout.MESSAGE_SLEEP_INTV);
  }
  await leaveSetup();
}

const remoteSuccessAfterSetup = (): Promise<void> =>
  smartSetupSuccess(items.EnableRemoteSuccessTitle, items.EnableRemoteSuccessContent);

/** With remote access a device that has joined turns up in the list by itself. */
export const endOnMobileNetwork = (): Promise<void> =>
  smartSetupSuccess('', items.SetupSuccessRemoteMobileContent);

/** Questions whose answers come as events. */
const askByEvent = (
  action: string,
  event: EventName,
  args: unknown[] = [],
  isToThePoint?: (word: string) => boolean,
): Promise<string> =>
  new Promise((resolve, reject) => {
    hear(event, isToThePoint).then(resolve, reject);
    exec(null, reject, plugins.DEVICE, action, args);
  });

/** On the home network the shell finds the device and registers it. */
export async function registerAtHome(): Promise<void> {
  startStatus(items.AppStatusEnablingRemoteAccees);
  await listen();
  await ask(plugins.DEVICE, actions.INITIALIZE_UPNP);
  await pause(timeout.CONTROL_POINT_DELAY);
  const presence = await askByEvent(
    actions.CHECK_DALU_PRESENT,
    'check_dalu_after_setup',
    [setup.deviceSSID.get()],
    code => ['0', '1', '2'].includes(code),
  );
  if (presence === '0') return endWith(items.AppStatusErrorDisconnectedFromDalu);
  if (presence === '2') return waitWith(items.AppStatusErrorRemoteInternetNotAvailable);

  const question = page.isRemoteEnabled ? actions.GET_REGISTRATION_STATUS : actions.GET_REGISTRATION_DATA;
  const status = await askByEvent(question, 'smart_registration').catch(error => {
    reportError(error);
    return 'E';
  });
  setup.ongoing.remove();
  if (status === 'S') await remoteSuccessAfterSetup();
  else if (await offerRetry()) await registerAgain();
  else await leaveSetup();
}

async function registerAgain(): Promise<void> {
  setup.ongoing.set('1');
  startStatus(items.AppStatusEnablingRemoteAccees);
  await retryRemoteAccess();
}

const fields = ['smartDeviceId', 'uniqueId', 'homeId', 'privateKey', 'status'] as const;
type Registration = Record<(typeof fields)[number], string>;

function readRegistrations(xml: string): Registration[] {
  const answer = new DOMParser().parseFromString(xml, 'text/xml');
  return [...answer.querySelectorAll('smartDevice')].map(
    record => Object.fromEntries(fields.map(name => [name, textIn(record, name).trim()])) as Registration,
  );
}

const ATTEMPTS = 6;

/**
 * Each registration once, as soon as it has a home. The cloud knows a device a little after it has joined;
 * until then it answers without a home, or refuses. When none gets a home, their keys are kept all the same.
 */
async function* fetchRegistrations(): AsyncGenerator<Registration> {
  const known = new Set<string>();
  for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
    if (attempt > 1) await pause(timeout.REG_DATA_CLOUD_SLEEP_INTV);
    const answer = await askCloud(cloudAPI.SMART_SETUP_REGISTRATION, await account('F'));
    const records = answer.ok ? readRegistrations(await answer.text()) : [];
    infoLog('registration', `attempt ${attempt}: ${answer.status}, ${records.length} records`);
    const needsHome = attempt < ATTEMPTS || known.size > 0 || records.some(({ homeId }) => homeId);
    for (const record of records) {
      const key = `${record.smartDeviceId} ${record.uniqueId}`;
      if ((needsHome && !record.homeId) || known.has(key)) continue;
      known.add(key);
      yield record;
    }
    if (records.length && records.every(({ homeId }) => homeId)) return;
    if (!answer.ok && ![400, 403].includes(answer.status)) return;
  }
}

/**
 * A record may name the access point that the device had, or something else. One that the list has shown before
 * may well be another of the same name.
 */
function isNewDevice({ information, properties }: Partial<DeviceRecord>): boolean {
  if (information?.['ssid'] === setup.deviceSSID.get()) return true;
  const udn = information?.udn ?? '';
  if (Object.keys(local.discoveredDevices.get() ?? {}).some(key => key.endsWith(udn))) return false;
  return isLink() ? /:bridge/i.test(udn) : properties?.['friendlyName'] === setup.friendlyName.get();
}

/** Whether the new device is among those that the shell reaches. */
async function isListed(): Promise<boolean> {
  const answer = await answerOf<Partial<DeviceRecord>[] | string>(
    plugins.SMART_DEVICE_PLUGIN,
    'getDevices',
    [],
  );
  return readList(answer).some(device => isNewDevice(device) && isTrue(device.properties?.['isDiscovered']));
}

/**
 * With remote access a device that has joined turns up by itself, a little later. One that doesn't may have been
 * unplugged meanwhile, which only a person at home can find out.
 */
export async function findFromAway(): Promise<void> {
  startStatus(items.SetupSuccessRemoteWifiContent);
  for (let attempt = 1; attempt <= ATTEMPTS; attempt++) {
    if (await isListed()) return remoteSuccessAfterSetup();
    await pause(timeout.REG_DATA_CLOUD_SLEEP_INTV);
    // Phones often take a detour on their way home.
    const now = await askNetworkType();
    if (now && now !== networkType.REMOTE_WIFI) return dispatchAgain();
  }
  endWith(items.AppStatusErrorConnectedTo3G);
}

/** On another network the cloud registers the device, and the shell keeps what it is registered as. */
export async function registerInCloud(): Promise<void> {
  startStatus(items.AppStatusEnablingRemoteAccees);
  let isRegistered = false;
  try {
    await ask(plugins.NATIVE_UTIL, actions.GET_REUNION_KEY);
    for await (const registration of fetchRegistrations()) {
      const values = fields.map(name => registration[name]);
      await ask(plugins.SETUP, setupActions.SAVE_REMOTE_REGISTRATION, values).then(() => {
        isRegistered = true;
      }, reportError);
    }
  } catch (error) {
    reportError(error);
  }
  await (isRegistered ? remoteSuccessAfterSetup() : giveUp());
}

async function giveUp(): Promise<void> {
  setup.ongoing.remove();
  takeNetworkFor(networkType.HOME_NETWORK);
  setStatus(items.SetupSuccessRemoteWifiContent);
  await tellRemoteFailure(items.errorInternetNotAvailable);
  showSpinner(true);
  await leaveSetup();
}

/** Goes on by itself when the phone gets home, also while the person is reading. */
export async function tellMobileNetwork(): Promise<void> {
  waitWith(items.AppStatusErrorConnectedTo3G);
  await tellRemoteFailure(items.errorConnectedTo3G);
}
