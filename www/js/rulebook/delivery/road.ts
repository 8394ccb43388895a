/** The two roads to the devices: the shell's on the home network, and the cloud service's. */
import { ask, NoAnswer } from '../../common/bridge.ts';
import { isRemote, networkType } from '../../common/constants/network.ts';
import { plugins } from '../../common/constants/services.ts';
import { timeout } from '../../common/constants/timeout.ts';
import { queue } from '../../common/promises.ts';
import { keep } from '../../common/storage.ts';
import { askNetworkType, askRemoteAccess } from '../../common/whereabouts.ts';
import { ruleLocal } from '../store/storage.ts';

export type Road = 'home' | 'cloud';

/** The phone is away from home, and may not use the cloud service. */
export class RemoteAccessOff extends Error {
  override name = 'RemoteAccessOff';
}

const { unansweredCalls } = ruleLocal;

const openCalls = (): number[] =>
  (unansweredCalls.get() ?? []).filter(began => Date.now() - began < timeout.LATEST_ANSWER);

/** Whether no call can still arrive at a device late. */
export const isQuiet = (): boolean => !openCalls().length;

/** For what the shell can only answer once devices have. */
export async function askDevices<Answer = unknown>(action: string, args: unknown[] = []): Promise<Answer> {
  const began = Date.now();
  keep(unansweredCalls, [...openCalls(), began]);
  const answer = ask<Answer>(plugins.DEVICE, action, args, timeout.RULES_ANSWER);
  const end = () => {
    const calls = openCalls();
    if (calls.length > 1) keep(unansweredCalls, calls.toSpliced(calls.indexOf(began), 1));
    else unansweredCalls.remove();
  };
  answer.then(end, error => error instanceof NoAnswer || end());
  return answer;
}

/** Fails when there is none. */
export async function roadOn(network: string): Promise<Road> {
  if (network === networkType.HOME_NETWORK) return 'home';
  if (!isRemote(network)) throw new Error(`Not supported... ${network}`);
  if (!(await askRemoteAccess())) throw new RemoteAccessOff();
  return 'cloud';
}

export const findRoad = async (): Promise<Road> => roadOn(await askNetworkType());

/** Whatever replaces, changes or sends the rules file waits until the work before it has ended. */
export const inTurn = queue();
