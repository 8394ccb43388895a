import { items } from '../../lang/lang.ts';
import { session, setup } from '../common/storage.ts';
import { startOver } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';

/**
 * Tells once what became of remote access; before a device has joined there is nothing to tell. Only a
 * failure asks for an answer. False when the page is being left for another try.
 */
export async function tellRemoteStatus(): Promise<boolean> {
  const status = setup.showRemoteAlert.get() === 'true' && setup.SETUP_REMOTE_STATUS.get();
  setup.showRemoteAlert.set('false');
  if (!status || status.toUpperCase() === 'S') return true;
  const answer = await tellPerson({
    title: 'Remote Access Failed',
    text: items.errorRemoteAccessFailed,
    buttons: { cancel: items.Later, again: items.TryAgain },
  });
  if (answer === 'cancel') return true;
  session.STARTUP_MODE.set('RETRY_REMOTE_ENABLE');
  startOver();
  return false;
}
