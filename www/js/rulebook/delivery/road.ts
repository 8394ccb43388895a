/** The two roads to the devices: the shell's on the home network, and the cloud service's. */
import { ask } from '../../common/bridge.ts';
import { actions } from '../../common/constants/actions.ts';
import { isRemote, networkType } from '../../common/constants/network.ts';
import { plugins } from '../../common/constants/services.ts';
import { timeout } from '../../common/constants/timeout.ts';
import { isTrue } from '../../common/flags.ts';
import { queue } from '../../common/promises.ts';

export type Road = 'home' | 'cloud';

/** The phone is away from home, and may not use the cloud service. */
export class RemoteAccessOff extends Error {
  override name = 'RemoteAccessOff';
}

/** For what the shell can only answer once devices have. */
export const askDevices = <Answer = unknown>(action: string, args: unknown[] = []): Promise<Answer> =>
  ask(plugins.DEVICE, action, args, timeout.RULES_ANSWER);

/** Fails when there is none. */
export async function roadOn(network: string): Promise<Road> {
  if (network === networkType.HOME_NETWORK) return 'home';
  if (!isRemote(network)) throw new Error(`Not supported... ${network}`);
  if (!isTrue(await ask(plugins.DEVICE, actions.IS_REMOTE_ENABLED))) throw new RemoteAccessOff();
  return 'cloud';
}

export const askNetworkType = (): Promise<string> => ask(plugins.DEVICE, actions.GET_NETWORK_TYPE);

export const findRoad = async (): Promise<Road> => roadOn(await askNetworkType());

/** Whatever replaces, changes or sends the rules file waits until the work before it has ended. */
export const inTurn = queue();
