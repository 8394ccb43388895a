/** The start page's status line, and the name of the network that the phone is connected to. */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { session, setup } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import { element } from '../page/element.ts';
import { reportError } from '../util/log.ts';

const PERIOD = 2000;
const suffixes = [items.AppStatusWaiting, items.AppStatusWaitingDot, items.AppStatusWorking];

let timer: ReturnType<typeof setInterval> | undefined;
let text = '';

export function setStatus(status: string): void {
  text = status;
  setMarkup(element('status_holder'), text);
}

/** Shows by a changing end of the status text that the app is still at work. */
export function setUpMessaging(): void {
  stopMessaging();
  let ticks = 0;
  let shown = text;
  timer = setInterval(() => {
    if (text !== shown) ticks = 0;
    else setMarkup(element('status_holder'), `${text.split(',')[0]}, ${suffixes[ticks++ % suffixes.length]}`);
    shown = text;
    showConnectedTo();
  }, PERIOD);
}

/** Says what the app is about to do, and keeps showing that it does. */
export function startStatus(status: string): void {
  showSpinner(true);
  setStatus(status);
  setUpMessaging();
}

export const stopMessaging = (): void => clearInterval(timer);

export const showSpinner = (isShown: boolean): void => {
  element('spinner').hidden = !isShown;
};

export function hideConnectedTo(): void {
  element('connected_to').hidden = true;
}

/** The app has nothing more to do: what the page says now stays. */
export function stopWorking(): void {
  hideConnectedTo();
  stopMessaging();
  showSpinner(false);
}

export function showConnectedToText(name: string): void {
  session.NETWORK_NAME.set(name);
  const isUnnamed = !name || name === '0x' || name === 'No Network';
  element('connected_to').hidden = isUnnamed || setup.stopSsidMsg.get() === '0';
  element('connected_to_label').innerHTML = items.ConnectedTo;
  element('connected_to_value').textContent = name;
}

export const showConnectedTo = (): Promise<void> =>
  ask<string | undefined>(plugins.NATIVE_UTIL, actions.GET_NETWORK_NAME).then(
    name => showConnectedToText(name ?? ''),
    error => {
      reportError(error);
      hideConnectedTo();
    },
  );
