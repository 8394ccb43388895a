/** Questions to the shell that need no more than an answer. Two of the answers hold until the app resumes. */
import { ask } from '../../../common/bridge.ts';
import { actions } from '../../../common/constants/actions.ts';
import { plugins } from '../../../common/constants/services.ts';
import { onPlatform } from '../../../common/shell.ts';
import * as networkPlugin from '../../libs/bridgePlugins/networkPlugin.ts';

const known = new Map<unknown, unknown>();
onPlatform('resume', () => known.clear());

async function askOnce<Answer>(question: () => Promise<Answer>): Promise<Answer> {
  const answer = (known.get(question) as Answer) || (await question());
  known.set(question, answer);
  return answer;
}

export const getNetworkType = () => askOnce(networkPlugin.getNetworkType);
export const isRemoteEnabled = () => askOnce(networkPlugin.isRemoteAccessEnabled);

export const getDeviceList = (): Promise<unknown[]> => ask(plugins.DALU_SMART_DEVICE, 'getAllDevices');

/** A device's stored picture, as base64. */
export const getImageFromDB = (udn: string): Promise<string> =>
  ask(plugins.NATIVE_UTIL, actions.GET_BASE64_IMAGE_FROM_DB, [udn]);

/** Has the shell copy the rules database from the devices. */
export const downloadDBFromDevice = (): Promise<unknown> => ask(plugins.DEVICE, actions.READ_DB_FROM_PLUGIN);
