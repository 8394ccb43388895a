/** Questions to the shell that need no more than an answer. Two of the answers hold until the app resumes. */
import { ask, NoAnswer } from '../../../common/bridge.ts';
import { actions } from '../../../common/constants/actions.ts';
import { plugins, type ServiceName } from '../../../common/constants/services.ts';
import { isTrue } from '../../../common/flags.ts';
import { onPlatform } from '../../../common/shell.ts';
import { askNetworkType, askRemoteAccess, onPlace } from '../../../common/whereabouts.ts';

/** An error is an answer too, and the caller tells the two apart. Only silence is none. */
function asAnswer<Answer>(reason: unknown): Answer {
  if (reason instanceof NoAnswer) throw reason;
  return reason as Answer;
}

export async function makeBridgeCall<Answer = unknown>(
  service: ServiceName,
  action: string,
  callback?: ((answer: Answer) => void) | null,
  args: unknown[] = [],
): Promise<Answer> {
  const answer = await ask<Answer>(service, action, args).catch(asAnswer<Answer>);
  callback?.(answer);
  return answer;
}

/** Replaced as a whole, so that what was asked before a pause or a move doesn't count after it. */
let known: { networkType?: string; isRemoteEnabled?: boolean } = {};
const forget = () => {
  known = {};
};
onPlatform('resume', forget);
onPlace(forget);

export async function getNetworkType(): Promise<string> {
  const answers = known;
  answers.networkType ||= await askNetworkType().catch(asAnswer<string>);
  return answers.networkType;
}

export async function isRemoteEnabled(): Promise<boolean> {
  const answers = known;
  answers.isRemoteEnabled ||= isTrue(await askRemoteAccess().catch(asAnswer<unknown>));
  return answers.isRemoteEnabled;
}

/** Whoever shows the devices is going to need both answers, though the list doesn't depend on them. */
export async function getDeviceList(): Promise<unknown[]> {
  await Promise.allSettled([isRemoteEnabled(), getNetworkType()]);
  return ask<unknown[]>(plugins.DALU_SMART_DEVICE, 'getAllDevices').catch(reason => Promise.reject([reason]));
}

/** A device's stored picture, as base64. Nothing in the app needs it. */
export const getImageFromDB = (model: { get(name: 'udn'): unknown }): Promise<string> =>
  makeBridgeCall(plugins.NATIVE_UTIL, actions.GET_BASE64_IMAGE_FROM_DB, null, [model.get('udn')]);

/** Has the shell copy the rules database from the devices. */
export const downloadDBFromDevice = (): Promise<unknown> =>
  makeBridgeCall(plugins.DEVICE, actions.READ_DB_FROM_PLUGIN);
