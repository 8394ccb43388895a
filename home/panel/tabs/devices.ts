/*
 * Lists the home's devices beside a card for the chosen one, with a form that adds more. The
 * choice is kept here by udn and not in the snapshot, so it survives each new snapshot and needs a
 * redraw when it changes. The card's levers, fault and removal go to the server as requests under
 * the device's own path, and the list shows the outcome once the next snapshot arrives.
 */
import { html, nothing } from 'lit';
import { keyed } from 'lit/directives/keyed.js';
import { repeat } from 'lit/directives/repeat.js';
import type { EngineRule } from '../../../www/js/app/libs/rulesEngine/rule.ts';
import type { DeviceRecord } from '../../devices/device.ts';
import type { Fault } from '../../faults.ts';
import type { Snapshot } from '../../home.ts';
import { button, card, control } from '../controls.ts';
import { pull, redraw } from '../remote.ts';
import { inWords } from '../rule_words.ts';

const faults: [label: string, fault: Fault][] = [
  ['answers', null],
  ['refuses', 'refuse'],
  ['is silent', 'silent'],
  ['takes 5 s', { late: 5 }],
  ['takes 20 s', { late: 20 }],
  ['is unplugged', 'unplugged'],
];
/**
 * Options are keyed by text, so each fault is keyed by its JSON: null becomes "null", and a delay
 * of 5 s becomes {"late":5}. The control in details parses the chosen key back into the fault.
 */
const faultOptions = Object.fromEntries(faults.map(([label, fault]) => [JSON.stringify(fault), label]));

let chosenUdn = '';

function choose(udn: string): void {
  chosenUdn = udn;
  redraw();
}

function entry({ information, properties }: DeviceRecord, isChosen: boolean, home: Snapshot) {
  const { udn } = information;
  const fault = home.deviceFaults[udn];
  // Undefined for a device without a power lever, which then gets neither "on" nor "off" in its
  // notes.
  const isOn = home.deviceLevers[udn]?.power?.position;
  const notes = [
    home.deviceKinds[udn],
    isOn !== undefined && (isOn ? 'on' : 'off'),
    properties.hide && 'hidden',
  ];
  // A fault that isn't among the options, such as a delay of 7 s, has no label and is shown as "is
  // late".
  return html`<li>
    <button type="button" class=${isOn ? 'on' : ''} aria-current=${isChosen} @click=${() => choose(udn)}>
      <b>${properties.friendlyName}</b>
      <small>${notes.filter(Boolean).join(', ')}
        ${fault ? html`<mark>${faultOptions[JSON.stringify(fault)] ?? 'is late'}</mark>` : nothing}</small>
    </button>
  </li>`;
}

function details(
  { information: { udn }, properties, attributes, deviceCapabilities }: DeviceRecord,
  home: Snapshot,
) {
  // The udn is encoded because it becomes one segment of the path.
  const path = `/devices/${encodeURIComponent(udn)}`;
  const rules = (home.preferences[`rules ${udn}`] ?? []) as EngineRule[];
  const fault = {
    label: 'Told something, it',
    options: faultOptions,
    position: JSON.stringify(home.deviceFaults[udn]),
  };
  return card(
    properties.friendlyName || udn,
    html`
    ${Object.entries(home.deviceLevers[udn] ?? {}).map(([name, lever]) =>
      control(lever, position => pull('POST', `${path}/${name}`, { position })),
    )}
    ${control(fault, position => pull('PATCH', path, { fault: JSON.parse(String(position)) }))}
    ${rules.map(rule => html`<p class="row"><small>${inWords(rule)}</small></p>`)}
    <details>
      <summary>What it reports</summary>
      <dl>
        ${Object.entries({ udn, ...attributes, ...deviceCapabilities }).map(
          ([name, value]) => html`<dt>${name}</dt><dd>${value}</dd>`,
        )}
      </dl>
    </details>
    <p class="row">${button('Take it out of the home', () => pull('DELETE', path), 'danger')}</p>`,
  );
}

function add(event: SubmitEvent, home: Snapshot): void {
  event.preventDefault();
  const form = new FormData(event.target as HTMLFormElement);
  const kind = String(form.get('kind'));
  // Numbering goes on from the devices of this kind: with 2 present, adding 3 gives names that end
  // in 3, 4 and 5.
  const before = home.devices.filter(({ information }) => information.productType === kind).length;
  // The whole batch may be made within one millisecond, so the index at the end keeps the serials
  // apart.
  const added = Array.from({ length: Number(form.get('count')) }, (_, at) => ({
    kind,
    name: `${home.kinds[kind]} ${before + at + 1}`,
    serial: `2214${Date.now()}${at}`,
  }));
  pull('POST', '/devices', added);
}

const adding = (home: Snapshot) =>
  card(
    'Add devices, without setup',
    html`<form class="buttons" @submit=${(event: SubmitEvent) => add(event, home)}>
    <input type="number" name="count" aria-label="How many" required value="1" min="1" max="200" />
    <select name="kind" aria-label="Kind">
      ${Object.entries(home.kinds).map(([kind, label]) => html`<option value=${kind}>${label}</option>`)}
    </select>
    <button class="main">Add</button>
  </form>`,
  );

export function devices(home: Snapshot) {
  // Falls back to the first device when the chosen one has left the home, and is undefined when
  // there are no devices.
  const chosen = home.devices.find(({ information }) => information.udn === chosenUdn) ?? home.devices[0];
  // Keys by udn tie the drawn elements to their device: entries keep theirs when the list shifts,
  // and choosing another device builds its card afresh, so an opened "What it reports" doesn't
  // carry over.
  return html`<div class="devices">
    <ul aria-label="Devices">
      ${repeat(
        home.devices,
        ({ information }) => information.udn,
        device => entry(device, device === chosen, home),
      )}
      ${chosen ? nothing : html`<li class="hint">No devices yet. Add some, or unpack one under “New devices”.</li>`}
    </ul>
    <div>${chosen && keyed(chosen.information.udn, details(chosen, home))}${adding(home)}</div>
  </div>`;
}
