/** What the screens share that lead a new device from its access point to the device list. */
import { items, textOf } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { filePath } from '../common/pages.ts';
import { session, setup } from '../common/storage.ts';
import { page } from '../dalu.ts';
import { element } from '../page/element.ts';
import { type Frame, startPage } from '../page/frame.ts';
import { reportError } from '../util/log.ts';
import { loadUrl, startOver } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';

/** Undefined when the shell can't tell, which it may also say by "0x". */
const askNetworkName = () =>
  ask(plugins.NATIVE_UTIL, actions.GET_NETWORK_NAME).then(
    name => (name && name !== '0x' ? name : undefined),
    reportError,
  );

let openedOn: Promise<unknown>;

/** People look their password up in another app. What they typed stays, unless the phone has left the network. */
async function stayOrStartOver(): Promise<void> {
  const [before, now] = await Promise.all([openedOn, askNetworkName()]);
  if (before !== undefined && now !== undefined && now !== before) startOver();
}

/** By default it bears the setup's title and has no way back: the start page would only lead here again. */
export function startSetupScreen(frame: Frame = {}): void {
  page.isSetupWorkflow = true;
  element('dropdown_hidden_network')?.addEventListener('click', () => loadUrl(filePath.HIDDEN_NETWORK));
  startPage({
    title: textOf(session.SETUP_TITLE.get() ?? ''),
    back: false,
    menu: Boolean(document.querySelector('.more_tab')),
    onResume: stayOrStartOver,
    ...frame,
    onDeviceReady() {
      openedOn = askNetworkName();
      frame.onDeviceReady?.();
    },
  });
}

/** Runs what needs the device. When that can't be reached, starting over goes on where the setup stopped. */
export async function withDevice(work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch (error) {
    reportError(error);
    await tellPerson({
      title: items.networkLost,
      text: items.connectionLostContent,
      buttons: { again: items.TryAgain },
    });
    session.STARTUP_MODE.set('TRY_AGAIN');
    startOver();
  }
}

/** The device has all that its owner gives it; the start page goes on from there. */
export function finishDetails(): void {
  setup.EDIT_DETAILS_DONE.set('true');
  startOver();
}
