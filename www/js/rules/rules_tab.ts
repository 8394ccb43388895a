/** Devices and rules as two tabs of one page. No screen leads here. */
import '../dalu.ts';
import { onPlatform } from '../common/shell.ts';
import { element } from '../page/element.ts';

const FADE = 400;

const all = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)];
const tabs = all('.footer-tabs li');

function show(tab: HTMLElement): HTMLElement {
  // The tab's link names its pane: "#list" leads to the element with the id "list".
  const pane = element(tab.querySelector('a')!.hash.slice(1));
  for (const each of tabs) each.classList.toggle('active', each === tab);
  for (const each of all('.tab_content')) each.hidden = each !== pane;
  return pane;
}

element('edit_device').hidden = false;
element('edit_device').addEventListener('click', () => {
  for (const control of all('#refresh, .more_tab_icon, .more_tab')) control.hidden = true;
  element('done').hidden = false;
});

// The first tab opens without the fade, which belongs to clicks.
show(tabs[0]!);
for (const tab of tabs)
  tab.addEventListener('click', event => {
    // Keeps the link from adding an entry to the history, so the back button leaves the page
    // instead of stepping through tabs.
    event.preventDefault();
    show(tab).animate({ opacity: [0, 1] }, FADE);
  });
onPlatform('backbutton', () => history.back());
