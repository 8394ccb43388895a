/** What the screens share that lead a new device from its access point to the device list. */
import { items, textOf } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { filePath } from '../common/pages.ts';
import { session, setup } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import { page } from '../dalu.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { startOver } from '../page/notice.ts';
import { tellPerson } from '../page/popup.ts';
import { type Screen, startScreen } from '../page/screen.ts';

/** People look their password up in another app. What they typed stays while the phone is on the same network. */
async function stayOrStartOver(): Promise<void> {
  const name = await ask(plugins.NATIVE_UTIL, actions.GET_NETWORK_NAME).catch(daluUtil.reportError);
  if (name !== session.NETWORK_NAME.get()) startOver();
}

export function startSetupScreen(screen: Screen = {}): void {
  page.isSetupWorkflow = true;
  const title = element('title');
  if (title) setMarkup(title, textOf(session.SETUP_TITLE.get() ?? '') ?? '');
  element('dropdown_hidden_network')?.addEventListener('click', () =>
    daluUtil.loadUrl(filePath.HIDDEN_NETWORK),
  );
  const back = screen.onBackPress ?? daluUtil.exitApp;
  element('back')?.addEventListener('click', back);
  startScreen({ onResume: stayOrStartOver, ...screen, onBackPress: back });
}

/** Runs what needs the device. When that can't be reached, starting over goes on where the setup stopped. */
export async function withDevice<Result>(work: () => Promise<Result>): Promise<Result | undefined> {
  try {
    return await work();
  } catch (error) {
    daluUtil.reportError(error);
    await tellPerson({
      title: items.networkLost,
      text: items.connectionLostContent,
      buttons: { again: items.TryAgain },
    });
    startOver();
  }
}

/** The device has all that its owner gives it; the start page goes on from there. */
export function finishDetails(): void {
  setup.EDIT_DETAILS_DONE.set('true');
  startOver();
}
