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
import {
  type Answerer,
  type CloudDevice,
  canRunRules,
  fileHolders,
  newestCopy,
} from '../model/cloud_lists.ts';
import { buildXMLForGetDB, buildXMLForSetDB, buildXMLForStoreRule } from '../model/cloud_messages.ts';
import { readRules } from '../store/read.ts';
import { ruleSession } from '../store/storage.ts';
import { upgradeDB } from '../store/upgrade.ts';
import { askThroughCloud, getCloudDeviceList, homeAccount } from './cloud.ts';
import { setFirmwaresSupportFetchStoreRules } from './gates.ts';
import {
  actualVersion,
  forgetArrived,
  handingOver,
  hasFetched,
  Overtaken,
  redoUnsent,
  settleFile,
  toldVersion,
} from './owed.ts';
import { askDevices, inTurn, type Road } from './road.ts';

/** What the phone's file is beside those of the devices. Only from the newest may anything go to a device. */
export type Standing =
  | 'newest'
  /** The devices may hold rules that it lacks. It can be looked at all the same. */
  | 'uncertain'
  /** A newer app wrote it. Its rules still run, but this app must leave them alone. */
  | 'tooNew';

const macsOf = (answerers: Answerer[]): string[] => answerers.map(({ macAddress }) => macAddress);

const askVersions = (holders: CloudDevice[]): Promise<Answerer[]> =>
  askThroughCloud(
    request(holders.map(({ pluginId, macAddress, type }) => buildXMLForGetDB(pluginId, macAddress, type))),
  );

export async function getDbVersionOnCloud(holders: CloudDevice[]) {
  const answerers = await askVersions(holders);
  const told = await toldVersion();
  return { answerers, told, synced: actualVersion(told) ?? 0 };
}

/** Each of the next three answers with the layout version of the file that it fetched, if it fetched one. */
export const downloadDB = (): Promise<unknown> => askDevices(actions.READ_DB_FROM_PLUGIN);

export const storeCloudDB = (mac: string, synced: number): Promise<unknown> =>
  askDevices(actions.READ_DB_FROM_CLOUD, [mac, synced]);

export async function downloadDBFromCloud(): Promise<unknown> {
  const devices = await getCloudDeviceList();
  if (!devices.some(canRunRules)) return undefined;
  const holders = fileHolders(devices);
  const versions = holders.some(canRunRules) ? await getDbVersionOnCloud(holders) : undefined;
  if (!versions?.answerers.length) throw new Error('No device tells which rules it has.');
  const { answerers, told, synced } = versions;
  // The shell may have begun the phone's file anew, and tell its old version.
  const file = await readRules().catch(reportError);
  const newest = newestCopy(answerers, file && hasFetched(file) ? synced : 0);
  if (!newest) return undefined;
  const layout = await storeCloudDB(newest.macAddress, synced);
  ruleSession.fetchedVersion.set({ version: newest.dbVersion, told });
  return layout;
}

/**
 * Makes the phone's file the newest that can be had, in today's layout, with the changes that no device has yet.
 * For those whose turn it is already. It never fails.
 */
export async function renewFile(road: Road): Promise<Standing> {
  let standing: Standing = 'newest';
  const remain = (error: unknown) => {
    reportError(error);
    standing = 'uncertain';
  };
  await forgetArrived().catch(reportError);
  const fetched = await (road === 'home' ? downloadDB() : downloadDBFromCloud()).catch(remain);
  const layout = whole(fetched ?? (await ask(plugins.DEVICE, actions.READ_PRAGA_VERSION).catch(reportError)));
  if (layout > SQLColumns.MAX_DB_VERSION) return 'tooNew';
  // An old layout can still be read.
  await upgradeDB(layout).catch(reportError);
  await redoUnsent(road, standing === 'newest').catch(remain);
  ruleSession.areRulesOld.set(standing !== 'newest');
  return standing;
}

export const fetchRules = (road: Road): Promise<Standing> => inTurn(() => renewFile(road));

export async function pushDB(): Promise<void> {
  await handingOver(() => askDevices(actions.PUSH_DB_TO_PLUGIN));
  await settleFile();
}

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

  const holders = fileHolders(await getCloudDeviceList());
  const { answerers, synced } = await getDbVersionOnCloud(holders);
  if (newestCopy(answerers, synced)) throw new Overtaken();
  const version = synced + 1;
  const messages = answerers.map(({ pluginId, macAddress }) =>
    isFirmWareSupportedFSR
      ? buildXMLForStoreRule(pluginId, macAddress, version, Number(ruleDevicesMacs.includes(macAddress)))
      : buildXMLForSetDB(pluginId, macAddress, version),
  );
  if (!messages.length) throw new Error('No device answers.');
  let takers = await handingOver(() => setDbVertionOnCloud(request(messages, dbFSR)));
  // The answer may name nobody, whoever took the file.
  if (!takers.length)
    takers = macsOf((await askVersions(holders)).filter(({ dbVersion }) => dbVersion === version));
  if (!takers.length) throw new Error('No device took the rules file.');
  await settleFile();
  await getDeviceStatusAfterSaveFromCloud(version);
  return takers;
}

export const setDbVertionOnCloud = async (message: string): Promise<string[]> =>
  macsOf(await askThroughCloud(message));

/** Records the version that the devices have now. Without the record the phone only fetches it once more. */
export async function getDeviceStatusAfterSaveFromCloud(version: number): Promise<void> {
  await pause(timeout.LONG);
  await ask(plugins.DEVICE, actions.SET_REMOTE_DB_VERSION, [version]).catch(reportError);
}
