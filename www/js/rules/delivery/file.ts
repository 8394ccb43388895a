/**
 * The rules file between the phone and the devices. Every device holds a copy with a version number. At home
 * the shell keeps those in step; away from home the app does.
 */

import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { SQLColumns } from '../../common/constants/database.ts';
import { plugins } from '../../common/constants/services.ts';
import { timeout } from '../../common/constants/timeout.ts';
import { request } from '../../common/envelopes.ts';
import { reportError } from '../../common/log.ts';
import { whole } from '../../common/numbers.ts';
import { pause } from '../../common/pause.ts';
import { type CloudDevice, canRunRules, fileHolders, newestCopy } from '../model/cloud_lists.ts';
import { buildXMLForGetDB, buildXMLForSetDB, buildXMLForStoreRule } from '../model/cloud_messages.ts';
import { ruleSession } from '../store/storage.ts';
import { upgradeDB } from '../store/upgrade.ts';
import { askThroughCloud, getCloudDeviceList, homeAccount } from './cloud.ts';
import { setFirmwaresSupportFetchStoreRules } from './gates.ts';
import { redoUnsent } from './owed.ts';
import { askDevices, inTurn, type Road } from './road.ts';

/** A newer app wrote the file. Its rules still run, but this app must leave them alone. */
export class FileTooNew extends Error {
  override name = 'FileTooNew';
}

export async function getDbVersionOnCloud(holders: CloudDevice[]) {
  const questions = holders.map(({ pluginId, macAddress, type }) =>
    buildXMLForGetDB(pluginId, macAddress, type),
  );
  const answerers = await askThroughCloud(request(questions));
  const synced = whole(await ask(plugins.DEVICE, actions.GET_REMOTE_DB_VERSION)) || 0;
  return { answerers, synced, newest: newestCopy(answerers, synced) };
}

/** Each of the next three answers with the layout version of the file that it fetched, if it fetched one. */
export const downloadDB = (): Promise<unknown> => askDevices(actions.READ_DB_FROM_PLUGIN);

export const storeCloudDB = (mac: string, synced: number): Promise<unknown> =>
  askDevices(actions.READ_DB_FROM_CLOUD, [mac, synced]);

export async function downloadDBFromCloud(): Promise<unknown> {
  const holders = fileHolders(await getCloudDeviceList());
  if (!holders.some(canRunRules)) return undefined;
  const { synced, newest } = await getDbVersionOnCloud(holders);
  return newest && storeCloudDB(newest.macAddress, synced);
}

/** For those whose turn it is already. */
export async function replaceFile(road: Road): Promise<boolean> {
  let isNewest = true;
  const fetched = await (road === 'home' ? downloadDB() : downloadDBFromCloud()).catch(error => {
    reportError(error);
    isNewest = false;
  });
  ruleSession.rulesMayBeBehind.set(!isNewest);
  const layout = whole(fetched ?? (await ask(plugins.DEVICE, actions.READ_PRAGA_VERSION).catch(reportError)));
  if (layout > SQLColumns.MAX_DB_VERSION) throw new FileTooNew();
  // An old layout can still be read.
  await upgradeDB(layout).catch(reportError);
  await redoUnsent();
  return isNewest;
}

/**
 * Makes the phone's file the newest that can be had, in today's layout, with the changes that no device has yet.
 * False when the download failed: the phone then keeps its own.
 */
export const fetchRules = (road: Road): Promise<boolean> => inTurn(() => replaceFile(road));

export const pushDB = (): Promise<unknown> => askDevices(actions.PUSH_DB_TO_PLUGIN);

/**
 * Gives the file, under a version above all others, to every device that answers, and tells their MAC
 * addresses. Those in `ruleDevicesMacs` are told that their own week has changed.
 */
export async function uploadDBOnCloud(ruleDevicesMacs: readonly string[]): Promise<string[]> {
  const { homeId } = await homeAccount();
  const isFirmWareSupportedFSR = setFirmwaresSupportFetchStoreRules();
  await pause(timeout.LONG);
  // New firmware takes the file in the message itself; older firmware fetches it from the cloud service.
  const dbFSR = isFirmWareSupportedFSR
    ? await askDevices<string>(actions.ACTION_GET_DB_CONTENT, [homeId])
    : undefined;
  if (!isFirmWareSupportedFSR) await askDevices(actions.STORE_DB_FROM_CLOUD, [homeId]);

  const { answerers, synced, newest } = await getDbVersionOnCloud(fileHolders(await getCloudDeviceList()));
  const version = (newest?.dbVersion ?? synced) + 1;
  const messages = answerers.map(({ pluginId, macAddress }) =>
    isFirmWareSupportedFSR
      ? buildXMLForStoreRule(pluginId, macAddress, version, Number(ruleDevicesMacs.includes(macAddress)))
      : buildXMLForSetDB(pluginId, macAddress, version),
  );
  const takers = messages.length ? await setDbVertionOnCloud(request(messages, dbFSR)) : [];
  if (!takers.length) throw new Error('No device took the rules file.');
  await getDeviceStatusAfterSaveFromCloud(version);
  return takers;
}

export const setDbVertionOnCloud = async (message: string): Promise<string[]> =>
  (await askThroughCloud(message)).map(({ macAddress }) => macAddress);

/** Records the version that the devices have now. Without the record the phone only fetches it once more. */
export async function getDeviceStatusAfterSaveFromCloud(version: number): Promise<void> {
  await pause(timeout.LONG);
  await ask(plugins.DEVICE, actions.SET_REMOTE_DB_VERSION, [version]).catch(reportError);
}
