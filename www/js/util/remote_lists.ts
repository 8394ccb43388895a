/** Away from home the rule pages know the devices from the cloud service. */

import { items } from '../../lang/lang.ts';
import { isRemote } from '../common/constants/network.ts';
import { filePath } from '../common/pages.ts';
import { askNetworkType, askRemoteAccess } from '../common/whereabouts.ts';
import { fetchRemoteLists, keepRemoteLists } from '../rulebook/delivery/cloud.ts';
import { ruleSession } from '../rulebook/store/storage.ts';
import { loadUrl } from './navigation.ts';
import { giveUp } from './rule_start.ts';

/** Keeps the network type for the rule pages, and away from home that they may use the cloud service. */
export async function setRemoteSessionVal(): Promise<void> {
  try {
    const network = await askNetworkType();
    ruleSession.REMOTE_CALL_NETWORKTYPE.set(network);
    if (!isRemote(network)) return;
    if (await askRemoteAccess()) ruleSession.REMOTE_CALL_ENABLE.set(true);
    else loadUrl(filePath.REMOTE_NOT_AVAILABLE);
  } catch (error) {
    giveUp(error);
  }
}

/** Keeps the home's devices, in one list a kind. False when they can't be had: the earlier lists stay. */
export async function storeRemoteValue(): Promise<boolean> {
  try {
    keepRemoteLists(await fetchRemoteLists(items.dimmableLight));
  } catch (error) {
    giveUp(error);
    return false;
  }
  await setRemoteSessionVal();
  return true;
}
