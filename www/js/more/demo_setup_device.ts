/**
 * Asks which kind of device it is; with a kind after the "?" of its address, shows that one's steps.
 * After a "#" stands that the welcome page has led here, and not the More menu.
 */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { button, element, make, markup } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { card, heading, linkRow, pageRow } from '../page/rows.ts';
import { loadUrl, openWifiSettings } from '../util/navigation.ts';
import { type Instructions, kinds, wifiSteps } from './setup_steps.ts';

const content = element('content');
/**
 * Handed on to the step page and back again, so the way back to the welcome page survives the
 * detour.
 */
const { hash } = location;

function showKinds(): void {
  const rows = Object.entries(kinds).map(([icon, { name }]) =>
    linkRow({ icon, label: markup(name) }, () => loadUrl(`${filePath.SETUP_INSTRUCTIONS}?${icon}${hash}`)),
  );
  content.append(heading(markup(items.SetupInstructions_0_WhatDevice)), card(...rows));
  const [title, back] = hash
    ? [items.Welcome_GetStartedBtn, filePath.GET_STARTED]
    : [items.SetUpAnotherDevice, filePath.MORE_MENU];
  startPage({ title, back, menu: false });
}

/**
 * A kind without demos still gets the help card, with the FAQ row alone.
 */
function showSteps({ name, title, steps, demos = [] }: Instructions): void {
  const step = (text: string) => make('p', { className: 'step' }, make('span', {}, markup(text)));
  content.append(
    heading(markup(title)),
    card(...steps.map(step)),
    heading(markup(items.connect_to_wifi_heading)),
    card(...wifiSteps.map(({ text }) => step(text))),
    heading(markup(items.help)),
    card(...demos.map(demo => pageRow(...demo)), pageRow(items.SetupInstructions_FAQ, filePath.FAQ)),
  );
  // The footer stands beside the content element, not within it.
  content.after(
    make('footer', { className: 'app-footer' }, button(items.OpenWiFiSettings, openWifiSettings, 'primary')),
  );
  // A name may hold a line break for the rows; in the title its first one becomes a space, so
  // "A<br/>B" reads "A B".
  startPage({
    title: name.replace(/<br\s*\/?>/, ' '),
    back: filePath.SETUP_INSTRUCTIONS + hash,
    menu: false,
  });
}

/**
 * The query must equal "?" and a key exactly. Anything else, or nothing, falls back to the empty
 * array, leaves `chosen` undefined and so shows the question.
 */
const [, chosen] = Object.entries(kinds).find(([icon]) => location.search === `?${icon}`) ?? [];
if (chosen) showSteps(chosen);
else showKinds();
