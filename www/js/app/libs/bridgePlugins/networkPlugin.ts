/** What the app's frame asks the shell about the network. The answers are kept for the pages that come after. */

import { ask } from '../../../common/bridge.ts';
import { actions } from '../../../common/constants/actions.ts';
import { isRemote, type NetworkType } from '../../../common/constants/network.ts';
import { plugins } from '../../../common/constants/services.ts';
import { isTrue } from '../../../common/flags.ts';
import { session } from '../../../common/storage.ts';
import { appEvents } from '../../imra/ext/mediator.ts';

/** Notes whether the devices are reached through the cloud. The shell says so only after "global.onNetworkChanged". */
export function setRemote(isAway: boolean): void {
  session.isRemote.set(`${isAway}`);
  session.isLocal.set(`${!isAway}`);
  appEvents.emit('setRemote');
}

export async function getNetworkType(): Promise<NetworkType> {
  const type = await ask<NetworkType>(plugins.DEVICE, actions.GET_NETWORK_TYPE);
  setRemote(isRemote(type));
  return type;
}

export async function isRemoteAccessEnabled(): Promise<boolean> {
  const isEnabled = isTrue(await ask(plugins.DEVICE, actions.IS_REMOTE_ENABLED));
  session.isRemoteEnabled.set(`${isEnabled}`);
  return isEnabled;
}

export const getAuthHeaders = (): Promise<[authCode: string, homeId: string]> =>
  ask(plugins.WEB_SERVICE, actions.GET_AUTH_CODE);
