/** What the start page asks the shell about the phone and its network. */
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { type NetworkType, networkType } from '../common/constants/network.ts';
import { plugins, type ServiceName } from '../common/constants/services.ts';
import { timeout } from '../common/constants/timeout.ts';
import { isTrue } from '../common/flags.ts';
import { pause } from '../common/pause.ts';
import * as whereabouts from '../common/whereabouts.ts';
import { reportError } from '../util/log.ts';

const { NATIVE_UTIL } = plugins;

/** The answer, or what to go on with when the shell refuses or keeps silent: nobody is left waiting here. */
const orElse = <Answer>(answer: Promise<Answer>, otherwise: Answer): Promise<Answer> =>
  answer.catch(error => {
    reportError(error);
    return otherwise;
  });

export const answerOf = <Answer>(
  service: ServiceName,
  action: string,
  otherwise: Answer,
  args: unknown[] = [],
): Promise<Answer> => orElse(ask<Answer>(service, action, args), otherwise);

/** When the shell can't tell, the device list is tried: it says by itself what it can't reach. */
export const isRemoteEnabled = (otherwise = true): Promise<boolean> =>
  orElse(whereabouts.askRemoteAccess(NATIVE_UTIL), otherwise);
export const isNetworkChanged = async (): Promise<boolean> =>
  isTrue(await answerOf<unknown>(NATIVE_UTIL, actions.IS_CURR_NTW_DIFF_FROM_SETUP, false));
export const isGetStartedPending = async (): Promise<boolean> =>
  isTrue(await answerOf<unknown>(NATIVE_UTIL, actions.PREF_GET_GET_STARTED_NEEDED, false));

/** Where one service of the shell fails, the other may know. */
export const askNetworkType = (): Promise<NetworkType | undefined> =>
  orElse<NetworkType | undefined>(
    whereabouts.askNetworkType(NATIVE_UTIL).catch(() => whereabouts.askNetworkType()),
    undefined,
  );

/**
 * The phone's next network, when it is about to leave one. Phones change networks in steps, with some
 * seconds of none between, and may not say where they are; one that doesn't get on tells where it still is.
 */
export async function arrive(...left: NetworkType[]): Promise<NetworkType | undefined> {
  const end = performance.now() + timeout.SETUP_EXIT;
  for (;;) {
    const type = await askNetworkType();
    const isOnTheWay = !type || type === networkType.NO_NETWORK || left.includes(type);
    if (!isOnTheWay || performance.now() > end) return type;
    await pause(timeout.NETWORK_RETRY);
  }
}
