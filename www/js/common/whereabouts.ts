/**
 * Where the phone is: on which network, at home or away, and with or without the cloud service.
 *
 * Each page asks the shell once it listens to it, so nothing that happened in between is missed. Every answer is
 * kept for the pages that come after. What the shell hasn't told is unknown, and that is never "no".
 */
import { ask, hasShell } from './bridge.ts';
import { actions } from './constants/actions.ts';
import {
  isRemote,
  type NetworkStatus,
  type NetworkType,
  networkConnect,
  networkType,
} from './constants/network.ts';
import { plugins } from './constants/services.ts';
import { isTrue } from './flags.ts';
import { infoLog } from './log.ts';
import { quietly } from './promises.ts';
import { answerShell, onPlatform } from './shell.ts';
import { session } from './storage.ts';

const { TYPE_RemoteDisabled } = networkConnect;

/** Two services of the shell answer the same questions. */
const questions = {
  [plugins.DEVICE]: { network: actions.GET_NETWORK_TYPE, access: actions.IS_REMOTE_ENABLED },
  [plugins.NATIVE_UTIL]: { network: actions.GET_NETWORK_TYPE_NEW, access: actions.PREF_IS_REMOTE_ENABLED },
} as const;
type Service = keyof typeof questions;

/** How long a page that believes to be offline waits to ask again, when it got no answer. */
const RETRY = 5_000;

// What is known

/** The devices are reached through the cloud service. */
export const isAway = (): boolean => session.REMOTE_MODE.get() === 'true';
export const isAtHome = (): boolean => session.REMOTE_MODE.get() === 'false';

/** The phone may not use the cloud service. */
export const isRemoteAccessOff = (): boolean => session.isRemoteEnabled.get() === 'false';

/** What the shell last said of the network, by itself or when asked. */
export function networkStatus(): NetworkStatus | null {
  const isEnabled = session.networkEnabled.get();
  return isEnabled && { isNetworkenabled: isEnabled === 'true', networkType: session.networkLoss.get()! };
}

/** Without remote access the devices are out of reach, but not the web. */
export const isOffline = (): boolean =>
  session.networkEnabled.get() === 'false' && session.networkLoss.get() !== TYPE_RemoteDisabled;

/** Since the shell was last asked, and said that there is none, it has reported a network. */
export const hasReturned = (): boolean =>
  session.NETWORK_TYPE.get() === networkType.NO_NETWORK && !isOffline();

/** What the end of a setup takes the network for. */
export const takenNetwork = (): NetworkType | null => session.NETWORK_TYPE.get();
export const takeNetworkFor = (type: NetworkType): void => session.NETWORK_TYPE.set(type);

// Who wants to know

const networkListeners = new Set<(status: NetworkStatus) => void>();
const placeListeners = new Set<() => void>();

/** Hears when the phone turns out to be at home, or away. The result ends that. */
export function onPlace(listener: () => void): () => void {
  placeListeners.add(listener);
  return () => void placeListeners.delete(listener);
}

let leadToSetup: (() => void) | undefined;

/** Leads to the setup when the phone is on a new device's Wi-Fi, also when the page didn't see it join. */
export function onNewDevice(lead: () => void): void {
  leadToSetup = lead;
  answerShell('networkPlugin', { onDaluConnected: lead });
}

/** From now on the page hears of the network. What it may have missed it asks for with `lookAround`. */
export function followNetwork(listener: (status: NetworkStatus) => void): void {
  networkListeners.add(listener);
  if (networkListeners.size > 1) return;
  answerShell('networkPlugin', {
    onNetworkChanged: (isEnabled: unknown, networkType: NetworkStatus['networkType']) =>
      report({ isNetworkenabled: isTrue(isEnabled), networkType }),
  });
  onPlatform('resume', lookAround);
}

// What the shell says

/** As this page was told. */
let network: string | undefined;
let hasAccess: boolean | undefined;
/** Counts what the shell reports by itself. The answer to a question from before that is older. */
let reports = 0;

export function keepPlace(isAway: boolean): void {
  const isNews = session.REMOTE_MODE.get() !== `${isAway}`;
  session.REMOTE_MODE.set(`${isAway}`);
  session.isRemote.set(`${isAway}`);
  session.isLocal.set(`${!isAway}`);
  if (isNews) for (const hear of placeListeners) hear();
}

/** No network says nothing of where the phone is, and neither does that of a new device, which waits for its setup. */
function keepPlaceOf(type: string): void {
  if (isRemote(type) || type === TYPE_RemoteDisabled) keepPlace(true);
  else if (type === networkType.HOME_NETWORK) keepPlace(false);
  else if (type === networkType.DALU) leadToSetup?.();
}

export function keepRemoteAccess(isOn: boolean): void {
  hasAccess = isOn;
  session.isRemoteEnabled.set(`${isOn}`);
}

function keepStatus({ isNetworkenabled, networkType }: NetworkStatus): void {
  session.networkEnabled.set(`${isNetworkenabled}`);
  session.networkLoss.set(networkType);
}

function report(status: NetworkStatus): void {
  const { isNetworkenabled, networkType: type } = status;
  const known = networkStatus();
  const isRepeated = known?.isNetworkenabled === isNetworkenabled && known.networkType === type;
  reports++;
  // These words don't tell one network from another, but the answer to a question does.
  if ((isRepeated && type === TYPE_RemoteDisabled) || (known?.isNetworkenabled && useOf(status) === ANY))
    return void lookAround();
  network = isNetworkenabled ? type : undefined;
  hasAccess = undefined;
  if (type === TYPE_RemoteDisabled) keepRemoteAccess(false);
  keepPlaceOf(type);
  keepStatus(status);
  // Shells may tell again what hasn't changed, and a page on its way would start over.
  if (isRepeated) return;
  for (const hear of networkListeners) hear(status);
}

const ANY = 'any';

/** What the network is good for. Reports may name one that is there in words of their own. */
function useOf({ isNetworkenabled, networkType: type }: NetworkStatus): string {
  if (!isNetworkenabled) return type === TYPE_RemoteDisabled ? type : networkType.NO_NETWORK;
  return Object.values<string>(networkType).includes(type) ? type : ANY;
}

/** An answer is news only when the shell's own report was missed. That would also have said why there is no network. */
function learn(type: NetworkType, last: NetworkType | null = type): void {
  const known = networkStatus();
  const before = known ? useOf(known) : ANY;
  const isCutOff = isRemote(type) && !(hasAccess ?? before !== TYPE_RemoteDisabled);
  const status: NetworkStatus = {
    isNetworkenabled: type !== networkType.NO_NETWORK && !isCutOff,
    networkType: isCutOff ? TYPE_RemoteDisabled : type,
  };
  // Without remote access, mobile data and another Wi-Fi have the same use, but lead to different pages.
  const hasMoved = isCutOff && isRemote(last ?? '') && last !== type;
  if (known && before === useOf(status) && !hasMoved) return;
  keepStatus(status);
  if (before !== ANY || !status.isNetworkenabled) for (const hear of networkListeners) hear(status);
}

export async function askNetworkType(service: Service = plugins.DEVICE): Promise<NetworkType> {
  const asked = reports;
  const type = await ask<NetworkType>(service, questions[service].network);
  // The phone has moved on meanwhile.
  if (asked !== reports) return askNetworkType(service);
  if (type) {
    const last = session.NETWORK_TYPE.get();
    network = type;
    session.NETWORK_TYPE.set(type);
    keepPlaceOf(type);
    learn(type, last);
  }
  return type;
}

export async function askRemoteAccess(service: Service = plugins.DEVICE): Promise<boolean> {
  const isOn = isTrue(await ask(service, questions[service].access));
  keepRemoteAccess(isOn);
  if (network) learn(network as NetworkType);
  return isOn;
}

let retry: ReturnType<typeof setTimeout> | undefined;

async function look(): Promise<NetworkType | undefined> {
  clearTimeout(retry);
  if (!hasShell()) return undefined;
  quietly(askRemoteAccess());
  try {
    return await askNetworkType();
  } catch (error) {
    infoLog('whereabouts', error);
    if (session.networkEnabled.get() === 'false') retry = setTimeout(lookAround, RETRY);
    return undefined;
  }
}

let looking: Promise<NetworkType | undefined> | undefined;

/** Finds out what the page has missed. Ends when the network is known, or the shell can't tell. */
export function lookAround(): Promise<NetworkType | undefined> {
  looking ??= look().finally(() => {
    looking = undefined;
  });
  return looking;
}
