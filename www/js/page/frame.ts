/** What stands around a page's content: its header, and on the hubs the banner's place and the tabs. */
import { items } from '../../lang/lang.ts';
import { networkConnect } from '../common/constants/network.ts';
import { filePath, isLeaving } from '../common/pages.ts';
import { networkStatus } from '../common/whereabouts.ts';
import { closeMenu, onMoreIcon, page } from '../dalu.ts';
import { isHeld, whenFree } from '../util/hold.ts';
import { exitApp, loadPreviousUrl, loadUrl } from '../util/navigation.ts';
import { networkConnection } from '../util/reachability.ts';
import { icon, iconButton, make, markup } from './element.ts';
import { type Screen, startScreen } from './screen.ts';

export interface Frame extends Screen {
  /** A text of the tables. Without one the header shows the logo, and no arrow. */
  title?: string;
  /**
   * Where the arrow and the phone's back button lead: a page, or what to do. By default one page back.
   * False for a page that has none before it: there is no arrow, and the button leaves the app.
   */
  back?: string | (() => void) | false;
  /** False leaves out the button that opens the More menu. */
  menu?: boolean;
  /** More buttons for the header. */
  buttons?: HTMLElement[];
  /** The page shows the banner when the network is lost. */
  isHub?: boolean;
  /** Shows the tabs at the bottom, with this one marked. */
  tab?: keyof typeof tabs;
}

const tabs = {
  devices: { label: items.Devices, path: filePath.DEVICE_LIST },
  rules: { label: items.RulesListTitle, path: filePath.RULES },
};

function tabBar(current: keyof typeof tabs): HTMLElement {
  const buttons = Object.entries(tabs).map(([name, { label, path }]) => {
    const button = make('button', { type: 'button' }, icon(name), make('span', {}, markup(label)));
    if (name === current) Object.assign(button, { className: 'active', ariaCurrent: 'page' });
    else button.addEventListener('click', () => whenFree(() => loadUrl(path)));
    return button;
  });
  return make('footer', { className: 'app-footer' }, make('nav', { className: 'footer-tabs' }, ...buttons));
}

function makeHub(header: Element): void {
  const warning = iconButton('no-wifi', items.networkError);
  warning.classList.add('reachabilityIcon');
  warning.hidden = true;
  header.append(warning);
  document.querySelector('main')?.classList.add('networkMsgContainer');
  if (networkStatus()?.networkType === networkConnect.TYPE_RemoteDisabled)
    networkConnection.initializeRemoteModeMsg();
  else networkConnection.initializeNetworkMsg();
}

/** For `onResume` of pages that send the person to another app, or hold what they typed. */
export const stay = (): void => {};

/** Out of the open menu first, and out of the page only while that is at rest. */
export const stepBack = (leave: () => void) => (): void => {
  if (!closeMenu() && !isHeld() && !isLeaving()) leave();
};

function wayBack(back: Frame['back']): () => void {
  if (typeof back === 'string') return () => loadUrl(back);
  return back === false ? exitApp : (back ?? loadPreviousUrl);
}

/** Fills the page's empty `<header class="app-header">`, and starts the screen. */
export function startPage({ title, back, menu = true, buttons = [], isHub, tab, ...screen }: Frame): void {
  const goBack = stepBack(wayBack(back));
  const header = document.querySelector('.app-header')!;
  if (title === undefined) header.append(make('span', { className: 'dalu_logo' }, 'dalu'));
  else header.append(make('h1', {}, markup(title)));
  if (title !== undefined && back !== false) {
    const arrow = iconButton('back', items.Back, goBack);
    arrow.classList.add('back');
    header.prepend(arrow);
  }

  page.MORE_MENU_PAGE = true;
  const more = iconButton('menu', items.More, onMoreIcon);
  more.classList.add('more_tab_icon');
  if (isHub) makeHub(header);
  for (const button of menu ? [...buttons, more] : buttons) {
    button.classList.add('headerBtns');
    header.append(button);
  }
  if (tab) document.body.append(tabBar(tab));

  // A page that the web view kept while another was open would show what was true then.
  addEventListener('pageshow', ({ persisted }) => persisted && location.reload());
  startScreen({ onBackPress: goBack, ...screen });
}
