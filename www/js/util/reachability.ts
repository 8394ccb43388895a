/**
 * Reacts when the phone's network comes or goes: hub pages show a banner, the pages below them go
 * back to their hub, others start over.
 */

import { items } from '../../lang/lang.ts';
import { type NetworkLoss, type NetworkType, networkConnect } from '../common/constants/network.ts';
import { isTrue } from '../common/flags.ts';
import { currentPage, filePath, openPage } from '../common/pages.ts';
import { answerShell } from '../common/shell.ts';
import { explainNoNetwork, rememberNetwork, session } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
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

function reachOf(isEnabled: boolean, type: string | null): Reach {
  if (isEnabled) return reach.Back;
  if (type === networkConnect.TYPE_AirPlaneMode) return reach.AirplaneMode;
  if (type === networkConnect.TYPE_NotConnected) return reach.RadiosOff;
  return reach.Lost;
}

/** A blocking banner is up; it stays until the network is back. */
let isBlocked = false;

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
  if (!container || (isBlocked && state !== reach.Back)) return;
  isBlocked = state !== reach.Back && state !== reach.NoRemoteAccess;
  if (state === reach.Back) {
    hideBanner(container);
    return;
  }
  // A blocking banner may still be sliding out.
  if (!isBlocked && container.matches('.preventScrolling')) release(container);

  const text = messages[state] ?? items.radiosOffMode;
  find('.reachabilityMsgOverlay')?.remove();
  const banner = buildBanner(text);
  banner.classList.toggle('hidebg', !isBlocked);
  container.append(banner);
  if (isBlocked) {
    container.style.height = `${window.innerHeight - height('.app-header') - height('.app-footer')}px`;
    container.classList.add('preventScrolling');
    container.dispatchEvent(new Event('networkOFF'));
    explainNoNetwork(text);
  }
  reachabilityBoxControl();
  endAfter(delay, () => {
    find('#reachabilityMsgBox')?.classList.add('slideIn');
    showControls(false);
    if (!isBlocked) for (const button of all('.headerBtns.more_tab_icon')) button.hidden = false;
  });
}

function getRedirectPageURL(): Reaction | null {
  const reaction = reactionOf(currentPage(), Boolean(session.REDIRECT_LED_SETUP_GLOBAL_PAGE.get()));
  if (reaction) session.redirectPage.set(reaction.hub);
  if (reaction?.marksNoNetwork) session.NO_NETWORK_MODE.set('true');
  return reaction;
}

function react(isEnabled: boolean, type: NetworkLoss | NetworkType): void {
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

  /** Handles a change that the shell reported. Pages that wait for a network listen for "networkReturned". */
  noNetworkThread(isEnabled: boolean, type: NetworkLoss | NetworkType): void {
    rememberNetwork(isEnabled, type);
    if (isEnabled) document.dispatchEvent(new Event('networkReturned'));
    whenFree(() => react(isEnabled, type));
  },

  /** Shows the banner again on a hub page that has just been opened. */
  initializeNetworkMsg(): void {
    const cameFromPageBelow = (session.redirectPage.get() ?? 'none') !== 'none';
    const isLost = session.networkEnabled.get() === 'false';
    if (cameFromPageBelow || isLost)
      setTimeout(networkConnection.noNetworkThreadSimplify, cameFromPageBelow ? 700 : 300);
  },

  noNetworkThreadSimplify(): void {
    const isEnabled = session.networkEnabled.get() !== 'false';
    showReachabilityMsg(reachOf(isEnabled, session.networkLoss.get()), 20);
  },

  initializeRemoteModeMsg: (): void => showReachabilityMsg(reach.NoRemoteAccess, 800),

  /** Leaves for the no-network page when there is none. */
  showNetworkStatus(isEnabled: boolean, type: NetworkLoss | NetworkType): void {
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
  answerShell('networkPlugin', {
    onNetworkChanged: (isEnabled: boolean | string, type: NetworkLoss | NetworkType) =>
      networkConnection.noNetworkThread(isTrue(isEnabled), type),
  });
  answerShell('smartDevicePlugin', {
    // Without the record: an energy switch's holds the address that its data goes to.
    onDeviceUpdated: () => infoLog('dalu_util: ', 'onDeviceUpdated'),
  });
}
