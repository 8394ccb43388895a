/*
 * Draws the panel from the latest snapshot of the home, and again each time remote.ts calls the
 * function handed to follow. Buttons that work the home don't alter the snapshot: they send a
 * request through pull, and the answer becomes the next snapshot. Each tab is a function from a
 * snapshot to content, found by its place in one list. The open tab is kept here, apart from the
 * snapshot, so a change of tab has to ask for a redraw itself.
 */
import { html, nothing, render } from 'lit';
import type { Snapshot } from '../home.ts';
import { phoneButtons, restartApp } from './app.ts';
import { button, element } from './controls.ts';
import { follow, known, pull, redraw } from './remote.ts';
import { calls } from './tabs/calls.ts';
import { devices } from './tabs/devices.ts';
import { firmware } from './tabs/firmware.ts';
import { mail } from './tabs/mail.ts';
import { newDevices } from './tabs/new_devices.ts';
import { rules } from './tabs/rules.ts';
import { phone, trouble } from './tabs/settings.ts';

const tabs: [label: string, content: (home: Snapshot) => unknown][] = [
  ['Devices', devices],
  ['New devices', newDevices],
  ['Rules', rules],
  ['Firmware', firmware],
  ['Phone', phone],
  ['Trouble', trouble],
  ['Mail', mail],
  ['Calls', calls],
];
let openTab = 0;

function open(tab: number): void {
  // Adding the length first lets both ends wrap round: with eight tabs, left of 0 gives (-1 + 8) %
  // 8 = 7, and right of 7 gives 0.
  openTab = (tab + tabs.length) % tabs.length;
  redraw();
  // Focus follows the redraw, which has just given this tab tabindex 0 and the others -1.
  element(`tab_${openTab}`).focus();
  element('tab_content').scrollTop = 0;
}

function step({ key }: KeyboardEvent): void {
  if (key === 'ArrowRight') open(openTab + 1);
  if (key === 'ArrowLeft') open(openTab - 1);
}

/**
 * In seconds: "+ 1 hour" sends an advance of 3600.
 */
const jumps = { minute: 60, hour: 3600, day: 86_400, week: 604_800 };
const dayAndTime = new Intl.DateTimeFormat('en-GB', { dateStyle: 'full', timeStyle: 'medium' });

async function startAfresh(seed: string): Promise<void> {
  element('seeds').hidePopover();
  await pull('POST', '/reset', { seed });
  // What the app has stored goes before the restart, or the app would begin with data from the
  // former home.
  localStorage.clear();
  restartApp();
}

const panel = (home: Snapshot) => html`
  <header>
    <div>
      <h1>Simulated home</h1>
      <p>The phone lives in this home. Change something here, and see what the app makes of it.</p>
    </div>
    <button type="button" popovertarget="seeds">Start afresh…</button>
    <div id="seeds" class="card" popover>
      <h2>Start afresh, with which home?</h2>
      <p class="buttons">${home.seeds.map(seed => button(seed.replace('_', ' '), () => startAfresh(seed)))}</p>
    </div>
  </header>
  <p class="clock buttons">
    <time>${dayAndTime.format(new Date(home.clock))}</time>
    ${Object.entries(jumps).map(([unit, advance]) =>
      button(`+ 1 ${unit}`, () => pull('POST', '/clock', { advance })),
    )}
  </p>
  <div role="tablist" @keydown=${step}>
    ${tabs.map(
      ([label], tab) => html`<button type="button" role="tab" id="tab_${tab}" aria-selected=${tab === openTab}
        tabindex=${tab === openTab ? 0 : -1} @click=${() => open(tab)}>${label}</button>`,
    )}
  </div>
  <div id="tab_content" role="tabpanel" aria-labelledby="tab_${openTab}">${tabs[openTab]![1](home)}</div>
`;

render(phoneButtons, element('phone_buttons'));
follow(() => {
  const warning = known.isLost
    ? "The simulated home doesn't answer. Is the server still running?"
    : known.trouble;
  // When the connection is lost, the last snapshot stays drawn and the warning follows it.
  const content = [known.home ? panel(known.home) : nothing, warning && html`<p role="alert">${warning}</p>`];
  render(content, element('panel'));
});
