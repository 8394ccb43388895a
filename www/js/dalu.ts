/**
 * What every page of the page app does first: shows its texts, and wires the switches and the menu
 * of its markup. Loading this module is enough.
 */

import { items, textOf } from '../lang/lang.ts';
import { filePath } from './common/pages.ts';
import './common/second_tap.ts';
import { plainText, setMarkup } from './common/text.ts';
import { isAway } from './common/whereabouts.ts';
import { whenFree } from './util/hold.ts';
import { loadUrl, setPreviousUrl } from './util/navigation.ts';
import { followNetwork } from './util/reachability.ts';

/** What the page is, for the scripts that share it. */
export const page = {
  /** Devices are reached through the cloud. */
  isRemoteEnabled: isAway(),
  /** Setup screens set this, so that the more icon opens the dropdown instead of the More page. */
  isSetupWorkflow: false,
  MORE_MENU_PAGE: false,
};

export function localise(root: ParentNode = document): void {
  for (const element of root.querySelectorAll('[localString*="true"]')) {
    const text = textOf(element.getAttribute('_key') ?? '');
    if (text !== undefined) setMarkup(element, text);
  }
  // Buttons that show only a picture name their text with `_label`.
  for (const element of root.querySelectorAll('[_label]'))
    element.ariaLabel = plainText(textOf(element.getAttribute('_label')!) ?? '');
}

const circles = Array.from(
  { length: 8 },
  (_, i) => `<div class="f_circleG" id="frotateG_0${i + 1}" style="--at: ${i}"></div>`,
);
const spinner = `<div id="floatingCirclesG">${circles.join('')}</div>`;

/** Fills the elements with a spinner, or empties them. Nothing in the app needs it. */
export function cssLoader(elements: Iterable<Element>, { show = true, htmlTemplate = spinner } = {}): void {
  for (const element of elements) element.innerHTML = show ? htmlTemplate : '';
}

function wireSwitches(): void {
  for (const row of document.querySelectorAll('[name="switch_li"]'))
    row.addEventListener('pointerdown', () => {
      const toggle = row.querySelector('[name="switch"]');
      const [before, after] =
        toggle?.className === 'switch_on' ? ['switch_on', 'switch_off'] : ['switch_off', 'switch_on'];
      toggle?.classList.remove(before!);
      toggle?.classList.add(after!);
    });
}

const menu = document.querySelector<HTMLElement>('.more_tab');
const isMenuOpen = () => Boolean(menu?.classList.contains('isOpen'));

function showMenu(isOpen: boolean): void {
  for (const part of document.querySelectorAll('.more_tab, .modalWindow'))
    part.classList.toggle('isOpen', isOpen);
  for (const icon of document.querySelectorAll('.more_tab_icon')) icon.ariaExpanded = String(isOpen);
  // What a finger can't reach under the backdrop, a keyboard can't either.
  document.querySelector('.setup')?.toggleAttribute('inert', isOpen);
}

/** False when the dropdown wasn't open. */
export function closeMenu(): boolean {
  const wasOpen = isMenuOpen();
  if (wasOpen) showMenu(false);
  return wasOpen;
}

function openMorePage(): void {
  setPreviousUrl(location.href);
  loadUrl(filePath.MORE_MENU);
}

export function onMoreIcon(): void {
  if (page.MORE_MENU_PAGE && !page.isSetupWorkflow) whenFree(openMorePage);
  else showMenu(!isMenuOpen());
}

function buildMenu(menu: HTMLElement): void {
  menu.innerHTML = `<ul id="more_items">
    <li id="dropdown_hidden_network"><button type="button">${items.hiddenNetwork}</button></li>
    <li id="setup_help"><button type="button">${items.help}</button></li>
  </ul>`;
  menu.querySelector('#setup_help')?.addEventListener('click', () => loadUrl(filePath.CONNECT_TO_HELP_PAGE));

  const backdrop = document.querySelector('.modalWindow') ?? document.createElement('div');
  backdrop.classList.add('modalWindow');
  if (!backdrop.isConnected) menu.after(backdrop);
  backdrop.addEventListener('click', closeMenu);
  document.addEventListener('keydown', ({ key }) => key === 'Escape' && closeMenu());

  for (const icon of document.querySelectorAll('.more_tab_icon'))
    icon.addEventListener('click', event => {
      event.stopPropagation();
      onMoreIcon();
    });
}

localise();
followNetwork();
wireSwitches();
if (menu) buildMenu(menu);
