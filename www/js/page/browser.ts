/** The shell's in-app browser, in which people sign in at a partner's site. Its addresses hold secrets: never log them. */
import { items } from '../../lang/lang.ts';
import { exec } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { type BrowserEvent, OWN_SCHEME } from '../common/constants/browser.ts';
import { plugins } from '../common/constants/services.ts';
import { reportError } from '../util/log.ts';
import { hideModal, progress, showModal } from '../util/progress.ts';

const { BROWSER, NATIVE_UTIL } = plugins;

/** The site's last word, or that it couldn't be shown, or that the person left it. */
export type Outcome = { code: string } | 'failed' | 'closed';

/** The code of the address at which a site hands back to the app. A site's own address may hold that one too. */
export const statusCodeOf = (address: string): string | undefined =>
  /^dalu:\/\/status\b/.test(address) ? (address.split('=')[1] ?? '') : undefined;

const notifier = {
  isShown: false,
  start(): void {
    if (!this.isShown) showModal(items.AppStatusWaitingDot);
    this.isShown = true;
  },
  stop(): void {
    this.isShown = false;
    hideModal();
    progress.hide();
  },
};

let isOpen = false;

/** False when there was none. */
export function closeBrowser(): boolean {
  if (isOpen) exec(null, reportError, BROWSER, actions.CLOSE_BROWSER);
  return isOpen;
}

/** Shows a site below the page's header until it has an outcome. */
export function iabInit(address: string): Promise<Outcome> {
  const header = document.querySelector<HTMLElement>('.app-header')!;
  const setOpen = (open: boolean) => {
    isOpen = open;
    header.querySelector('.more_tab_icon')?.toggleAttribute('hidden', open);
  };
  scrollTo(0, 0);
  exec(null, null, NATIVE_UTIL, actions.IAB_DALUHEADERHEIGHT, [header.offsetHeight]);
  setOpen(true);

  return new Promise(resolve => {
    let hasEnded = false;
    const end = (outcome: Outcome) => {
      if (hasEnded) return;
      hasEnded = true;
      if (outcome !== 'closed') closeBrowser();
      notifier.stop();
      setOpen(false);
      resolve(outcome);
    };
    // A change of network loads another page, which the browser would go on covering.
    addEventListener('pagehide', () => end('failed'));
    const iabLoadStart = (address: string) => {
      notifier.start();
      const code = statusCodeOf(address);
      if (code !== undefined) end({ code });
    };
    const hear = (event: BrowserEvent | undefined) => {
      if (hasEnded) return;
      if (!event || event.type === 'exit') end('closed');
      else if (event.type === 'load-start') iabLoadStart(event.url);
      else if (event.type !== 'load-error') notifier.stop();
      else if (event.message !== OWN_SCHEME) end('failed');
    };
    const bars = { addressBar: false, toolbar: false };
    exec(hear, () => end('failed'), BROWSER, actions.OPEN_BROWSER, [address, bars]);
  });
}
