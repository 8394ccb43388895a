/** What the app's frame asks the shell about the network. */

import { ask } from '../../../common/bridge.ts';
import { actions } from '../../../common/constants/actions.ts';
import { plugins } from '../../../common/constants/services.ts';

export {
  askNetworkType as getNetworkType,
  askRemoteAccess as isRemoteAccessEnabled,
} from '../../../common/whereabouts.ts';

/** Nothing in the app needs it. */
export const getAuthHeaders = (): Promise<[authCode: string, homeId: string]> =>
  ask(plugins.WEB_SERVICE, actions.GET_AUTH_CODE);
