/** Questions to the shell that need no more than an answer. Two of the answers hold until the app resumes. */
import { ask } from '../../../common/bridge.ts';
import { actions } from '../../../common/constants/actions.ts';
import type { NetworkType } from '../../../common/constants/network.ts';
import { plugins } from '../../../common/constants/services.ts';
import { onPlatform } from '../../../common/shell.ts';

const known = new Map<string, unknown>();
onPlatform('resume', () => known.clear());

async function askOnce<Answer>(action: string): Promise<Answer> {
  const answer = known.get(action) || (await ask(plugins.DEVICE, action));
  known.set(action, answer);
  return answer as Answer;
}

export const getNetworkType = (): Promise<NetworkType> => askOnce(actions.GET_NETWORK_TYPE);

/** The shell says it as a text or as a truth value. */
export const isRemoteEnabled = async (): Promise<boolean> =>
  String(await askOnce(actions.IS_REMOTE_ENABLED)) === 'true';

export const getDeviceList = (): Promise<unknown[]> => ask(plugins.DALU_SMART_DEVICE, 'getAllDevices');

/** A device's stored picture, as base64. */
export const getImageFromDB = (udn: string): Promise<string> =>
  ask(plugins.NATIVE_UTIL, actions.GET_BASE64_IMAGE_FROM_DB, [udn]);

/** Has the shell copy the rules database from the devices. */
export const downloadDBFromDevice = (): Promise<unknown> => ask(plugins.DEVICE, actions.READ_DB_FROM_PLUGIN);
