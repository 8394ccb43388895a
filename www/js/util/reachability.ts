/**
 * Reacts when the phone's network comes or goes: hub pages show a banner, the pages below them go
 * back to their hub, others start over.
 */

import { items } from '../../lang/lang.ts';
import { type NetworkStatus, networkConnect } from '../common/constants/network.ts';
import { currentPage, filePath, openPage } from '../common/pages.ts';
import { answerShell, onPlatform } from '../common/shell.ts';
import { explainNoNetwork, session } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import { followNetwork as follow, lookAround, networkStatus } from '../common/whereabouts.ts';
import { whenFree } from './hold.ts';
import { infoLog } from './log.ts';
import { type Reaction, reactionOf } from './redirects.ts';

/** What the phone can reach. */
export const reach = {
  Lost: 0,
  AirplaneMode: 1,
  /** Away from home without remote access: the content stays usable. */
  NoRemoteAccess: 2,
  RadiosOff: 3,
  NoGateway: 4,
  Back: 5,
} as const;

type Reach = (typeof reach)[keyof typeof reach];

const messages: Partial<Record<Reach, string>> = {
  [reach.AirplaneMode]: items.isAirplaneMode,
  [reach.NoRemoteAccess]: items.noRemoteAccessMode,
  [reach.NoGateway]: items.noGatewayMode,
};

const losses: Partial<Record<string, Reach>> = {
  [networkConnect.TYPE_AirPlaneMode]: reach.AirplaneMode,
  [networkConnect.TYPE_NotConnected]: reach.RadiosOff,
  [networkConnect.TYPE_RemoteDisabled]: reach.NoRemoteAccess,
};

const reachOf = (isEnabled: boolean, type: string): Reach =>
  isEnabled ? reach.Back : (losses[type] ?? reach.Lost);

/** What the banner says. The same again leaves it as it is, also when the person has put it away. */
let shown: Reach = reach.Back;
const isBlocked = () => shown !== reach.Back && shown !== reach.NoRemoteAccess;

/** The end of the banner's last change, which the next change replaces. */
let ending: ReturnType<typeof setTimeout> | undefined;
function endAfter(delay: number, work: () => void): void {
  clearTimeout(ending);
  ending = setTimeout(work, delay);
}

const all = (selector: string) => document.querySelectorAll<HTMLElement>(selector);
const find = (selector: string) => document.querySelector<HTMLElement>(selector);
const height = (selector: string) => find(selector)?.offsetHeight ?? 0;

function showControls(areShown: boolean): void {
  for (const control of all('.headerBtns')) control.hidden = !areShown;
  for (const icon of all('.reachabilityIcon')) icon.hidden = areShown;
}

function buildBanner(text: string): HTMLElement {
  const overlay = document.createElement('div');
  overlay.className = 'reachabilityMsgOverlay';
  overlay.innerHTML = `<div id="reachabilityMsgBox" role="alert">
    <p class="reachabilityMsg"><span></span></p>
    <button type="button" class="closeBtn icon-button" aria-label="${items.SetupInstructions_close}"><i class="icon icon-close"></i></button>
  </div>`;
  setMarkup(overlay.querySelector('span')!, text);
  return overlay;
}

/** Taps on the banner put it away; the icon in the header brings it back. */
function reachabilityBoxControl(): void {
  const box = () => find('#reachabilityMsgBox');
  box()?.addEventListener('click', () => box()?.classList.remove('slideIn'));
  for (const icon of all('.reachabilityIcon')) icon.onclick = () => box()?.classList.toggle('slideIn');
}

function release(container: HTMLElement): void {
  container.classList.remove('preventScrolling');
  container.style.removeProperty('height');
  container.dispatchEvent(new Event('networkOn'));
}

function hideBanner(container: HTMLElement): void {
  find('#reachabilityMsgBox')?.classList.remove('slideIn');
  endAfter(400, () => {
    find('.reachabilityMsgOverlay')?.remove();
    release(container);
    showControls(true);
  });
}

function showReachabilityMsg(state: Reach, delay: number): void {
  const container = find('.networkMsgContainer');
  if (!container || (state === shown && state !== reach.Back)) return;
  shown = state;
  if (state === reach.Back) {
    hideBanner(container);
    return;
  }
  // The banner before it has blocked the page, or may still be sliding out.
  if (!isBlocked() && container.matches('.preventScrolling')) release(container);

  const text = messages[state] ?? items.radiosOffMode;
  find('.reachabilityMsgOverlay')?.remove();
  const banner = buildBanner(text);
  banner.classList.toggle('hidebg', !isBlocked());
  container.append(banner);
  if (isBlocked()) {
    container.style.height = `${window.innerHeight - height('.app-header') - height('.app-footer')}px`;
    container.classList.add('preventScrolling');
    container.dispatchEvent(new Event('networkOFF'));
    explainNoNetwork(text);
  }
  reachabilityBoxControl();
  endAfter(delay, () => {
    find('#reachabilityMsgBox')?.classList.add('slideIn');
    showControls(false);
    if (!isBlocked()) for (const button of all('.headerBtns.more_tab_icon')) button.hidden = false;
  });
}

function getRedirectPageURL(): Reaction | null {
  const reaction = reactionOf(currentPage(), Boolean(session.REDIRECT_LED_SETUP_GLOBAL_PAGE.get()));
  if (reaction) session.redirectPage.set(reaction.hub);
  if (reaction?.marksNoNetwork) session.NO_NETWORK_MODE.set('true');
  return reaction;
}

function react(isEnabled: boolean, type: NetworkStatus['networkType']): void {
  const reaction = getRedirectPageURL();
  if (!reaction) return;
  const { hub, banner, undisturbed } = reaction;
  if (!isEnabled && hub !== 'none') openPage(hub);
  else if (undisturbed) return;
  else if (banner) showReachabilityMsg(reachOf(isEnabled, type), 20);
  else if (hub === 'none') openPage(filePath.INDEX);
}

export const networkConnection = {
  getRedirectPageURL,
  showReachabilityMsg,
  reachabilityBoxControl,

  /** Handles a change of the network. Pages that wait for one listen for "networkReturned". */
  noNetworkThread(isEnabled: boolean, type: NetworkStatus['networkType']): void {
    if (isEnabled || type === networkConnect.TYPE_RemoteDisabled)
      document.dispatchEvent(new Event('networkReturned'));
    whenFree(() => react(isEnabled, type));
  },

  /** Shows the banner again on a hub page that has just been opened. */
  initializeNetworkMsg(): void {
    const cameFromPageBelow = (session.redirectPage.get() ?? 'none') !== 'none';
    const isLost = networkStatus()?.isNetworkenabled === false;
    if (cameFromPageBelow || isLost)
      setTimeout(networkConnection.noNetworkThreadSimplify, cameFromPageBelow ? 700 : 300);
  },

  noNetworkThreadSimplify(): void {
    const { isNetworkenabled = true, networkType = '' } = networkStatus() ?? {};
    showReachabilityMsg(reachOf(isNetworkenabled, networkType), 20);
  },

  initializeRemoteModeMsg: (): void => showReachabilityMsg(reach.NoRemoteAccess, 800),

  /** Leaves for the no-network page when there is none. Nothing in the app needs it. */
  showNetworkStatus(isEnabled: boolean, type: NetworkStatus['networkType']): void {
    if (isEnabled) return;
    const message: Partial<Record<string, string>> = {
      [networkConnect.TYPE_AirPlaneMode]: items.isAirplaneMode,
      [networkConnect.TYPE_NotConnected]: items.radiosOffMode,
      [networkConnect.TYPE_NONE]: items.radiosOffMode,
    };
    const text = message[type];
    if (text) explainNoNetwork(text);
    openPage(filePath.NO_NETWORK);
  },
};

/** From now on the shell's reports reach this page. */
export function followNetwork(): void {
  follow(({ isNetworkenabled, networkType }) =>
    networkConnection.noNetworkThread(isNetworkenabled, networkType),
  );
  // The start page has questions of its own, by which it leaves.
  if (`${currentPage()}.html` !== filePath.INDEX) onPlatform('deviceready', lookAround);
  answerShell('smartDevicePlugin', {
    // Without the record: an energy switch's holds the address that its data goes to.
    onDeviceUpdated: () => infoLog('dalu_util: ', 'onDeviceUpdated'),
  });
}
