/** Whether this phone may reach its devices from away. The session follows each answer and each change. */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { timeout } from '../common/constants/timeout.ts';
import { filePath } from '../common/pages.ts';
import { askRemoteAccess, isRemoteAccessOff, keepRemoteAccess } from '../common/whereabouts.ts';
import { reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';

const { MORE_TAB, NATIVE_UTIL } = plugins;

export const isRemoteAccessOn = (): boolean => !isRemoteAccessOff();

/** When the shell can't tell, what it said last holds. */
export async function readRemoteAccess(): Promise<void> {
  try {
    await askRemoteAccess(NATIVE_UTIL);
  } catch (error) {
    reportError(error);
  }
}

async function switchTo(isEnabled: boolean): Promise<void> {
  await ask(NATIVE_UTIL, actions.PREF_SET_REMOTE_ENABLED, [isEnabled]);
  keepRemoteAccess(isEnabled);
}

/** Makes the phone known to the devices and the cloud, or unknown. Not every shell has a word for success. */
async function register(isKnown: boolean): Promise<void> {
  const status = await ask(MORE_TAB, actions.SET_REMOTE_ACCESS, [isKnown], timeout.DEVICE_ANSWER);
  if (!['', 'S', 'true'].includes(String(status ?? '')))
    throw new Error(`The registration ended with ${status}`);
  await switchTo(isKnown);
}

export const enable = (): Promise<void> => register(true);
export const disable = (): Promise<void> => switchTo(false);
export const forget = (): Promise<void> => register(false);

/** For the partner services: true when it is on. Else tells why it is needed, and offers the way there. */
export async function requireRemoteAccess(reason: string): Promise<boolean> {
  if (isRemoteAccessOn()) return true;
  const answer = await tellPerson({
    title: items.RemoteRequiredHeading,
    text: reason,
    buttons: { cancel: items.Cancel, settings: items.settings },
  });
  if (answer === 'settings') loadUrl(filePath.REMOTE_ACCESS_MORE);
  return false;
}
