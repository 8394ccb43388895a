/** Requests to the cloud service. Each asks the shell for a fresh auth code. */
import { ask } from '../../common/bridge.ts';
import { type Account, account, CloudFailure, readCloud } from '../../common/cloud.ts';
import { actions } from '../../common/constants/actions.ts';
import { cloudAPI, WIDGET_MESSAGE_PATH } from '../../common/constants/cloud.ts';
import { plugins } from '../../common/constants/services.ts';
import { parseXml } from '../../common/xml.ts';
import {
  type Answerer,
  type CloudDevice,
  deviceListNames,
  field,
  type Recipient,
  type RemoteLists,
  readAnswerers,
  readCloudDevices,
  readRemoteLists,
  recipientOf,
} from '../model/cloud_lists.ts';
import { buildXMLForFirmwareVersion } from '../model/cloud_messages.ts';
import { ruleSession } from '../store/storage.ts';

const notFound = () => new CloudFailure(54321, 'device not found');

function noAuthCode(): never {
  throw new CloudFailure(12345, 'cannot generate authcode');
}

export const homeAccount = (): Promise<Account> => account().catch(noAuthCode);

/** The shell's other source of auth codes, which schedules and notification texts are sent with. */
async function generatedAccount(): Promise<Account> {
  const answer = await ask<string[] | undefined>(plugins.NATIVE_UTIL, actions.GENERATE_AUTH_CODE).catch(
    noAuthCode,
  );
  return { authCode: answer?.[0] || noAuthCode(), homeId: '' };
}

function readable(answer: string): Document {
  const document = parseXml(answer);
  if (!document) throw new CloudFailure(0, 'unreadable answer');
  return document;
}

async function askForList(path: string): Promise<Document> {
  const user = await homeAccount();
  return readable(await readCloud(path + encodeURIComponent(user.homeId), user));
}

/** Posts a message whose answer doesn't matter. */
export async function postMessage(message: string): Promise<void> {
  await readCloud(cloudAPI.DEVICE_MESSAGE, await generatedAccount(), message);
}

/** The same from the widget app, which has its own address and source of auth codes. */
export async function postWidgetMessage(message: string): Promise<void> {
  await readCloud(WIDGET_MESSAGE_PATH, await homeAccount(), message);
}

/** Posts a message, and tells who answered it. */
export const askThroughCloud = async (message: string): Promise<Answerer[]> =>
  readAnswerers(readable(await readCloud(cloudAPI.DEVICE_MESSAGE, await homeAccount(), message)));

export const getCloudDeviceList = async (): Promise<CloudDevice[]> =>
  readCloudDevices(await askForList(cloudAPI.LED_DEVICE_LIST));

export const fetchRemoteLists = async (bulbName?: string): Promise<RemoteLists> =>
  readRemoteLists(await askForList(cloudAPI.LED_DEVICE_LIST), bulbName);

export async function findInCloud(udn: string): Promise<Recipient> {
  const records = (await askForList(cloudAPI.DEVICE_LIST)).querySelectorAll('plugin');
  const record = [...records].find(each => field(each, 'uniqueId') === udn);
  const [pluginId, macAddress] = ['pluginId', 'macAddress'].map(name => (record ? field(record, name) : ''));
  if (!pluginId && !macAddress) throw notFound();
  return { udn, pluginId: pluginId!, macAddress: macAddress! };
}

/** Nothing in the app needs it. */
export async function getFirmwareVersionFromCloud(pluginId: string, mac: string): Promise<string> {
  const answerers = await askThroughCloud(buildXMLForFirmwareVersion(pluginId, mac));
  const device = answerers.find(({ macAddress }) => macAddress === mac);
  if (!device) throw notFound();
  return device.firmwareVersion;
}

const listNames = [...deviceListNames, 'LED_BRIDGE_UDN'] as const;

export function keepRemoteLists(lists: RemoteLists): void {
  for (const name of deviceListNames) ruleSession[name].set(lists[name]);
  ruleSession.LED_BRIDGE_UDN.set(lists.LED_BRIDGE_UDN);
}

/** By the ids of rows. Who is off line, or has left the home, is missing. */
export type Recipients = Map<string, Recipient>;

/** The lists that were kept serve as long as they know everyone: the phone may have left home since. */
export async function findRecipients(deviceIds: readonly string[]): Promise<Recipients> {
  const kept = Object.fromEntries(
    listNames.map(name => [name, ruleSession[name].get() ?? []]),
  ) as RemoteLists;
  const lists = deviceIds.every(id => recipientOf(kept, id)) ? kept : await fetchRemoteLists();
  const found: Recipients = new Map();
  for (const id of deviceIds) {
    const recipient = recipientOf(lists, id);
    if (recipient) found.set(id, recipient);
  }
  return found;
}
