/**
 * The start of the rule pages: the newest rules file is fetched, and the page opens that fits it.
 *
 * Each way in answers whether a page is being opened. If not, the progress is gone, and the caller says so.
 */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import type { ReturnPoint } from '../common/constants/rules.ts';
import { plugins } from '../common/constants/services.ts';
import { filePath } from '../common/pages.ts';
import { askNetworkType } from '../common/whereabouts.ts';
import { syncRules } from '../rulebook/delivery/course.ts';
import { RemoteAccessOff, roadOn } from '../rulebook/delivery/road.ts';
import { DBCreate } from '../rulebook/store/tables.ts';
import { reportError } from './log.ts';
import { loadUrl } from './navigation.ts';
import { hideModal, showModal } from './progress.ts';
import { tellUndelivered } from './rule_delivery.ts';
import { leaveFor } from './rule_exits.ts';
import { openRules } from './rule_lists.ts';

/** Ends what went wrong. True when there is a page that explains it, which opens. */
export function giveUp(error: unknown): boolean {
  reportError(error);
  hideModal();
  const isExplained = error instanceof RemoteAccessOff;
  if (isExplained) loadUrl(filePath.REMOTE_NOT_AVAILABLE);
  return isExplained;
}

const attempt = (work: () => Promise<boolean>): Promise<boolean> => work().catch(giveUp);

async function networkWithFile(): Promise<string> {
  await ask(plugins.DEVICE, actions.COPY_DB_SKELETON);
  return askNetworkType();
}

export const processNetworkType = (network: string, goBack?: ReturnPoint): Promise<boolean> =>
  attempt(async () => {
    const road = await roadOn(network);
    const outcome = await syncRules(road);
    if (outcome === 'tooNew') leaveFor(filePath.UPDATE_APP);
    else {
      if (outcome === 'undelivered') {
        hideModal();
        await tellUndelivered();
      }
      await openRules(road, goBack);
    }
    return true;
  });

/** For the way into the rules. */
export const DBInitialize = (goBack?: ReturnPoint): Promise<boolean> =>
  attempt(async () => {
    const network = await networkWithFile();
    showModal('Looking for rules');
    return processNetworkType(network, goBack);
  });

/** For the settings, which keep the home's location in the same file. Nothing in the app needs it. */
export const DBInitializeSettingAbout = (goBack?: ReturnPoint): Promise<boolean> =>
  attempt(async () => {
    showModal(items.loadingMessage);
    await DBCreate();
    return processNetworkType(await networkWithFile(), goBack);
  });
