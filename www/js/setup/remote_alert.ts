import { items } from '../../lang/lang.ts';
import { session, setup } from '../common/storage.ts';
import { startOver } from '../page/notice.ts';
import { tellPerson } from '../page/popup.ts';

/** Tells once what became of remote access. Only a failure asks for an answer. */
export async function tellRemoteStatus(): Promise<void> {
  if (setup.showRemoteAlert.get() !== 'true') return;
  setup.showRemoteAlert.set('false');
  if (setup.SETUP_REMOTE_STATUS.get()?.toUpperCase() === 'S') return;
  const answer = await tellPerson({
    title: 'Remote Access Failed',
    text: items.errorRemoteAccessFailed,
    buttons: { later: items.Later, again: items.TryAgain },
  });
  if (answer === 'later') return;
  session.STARTUP_MODE.set('RETRY_REMOTE_ENABLE');
  startOver();
}
