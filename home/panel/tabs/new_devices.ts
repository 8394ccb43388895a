/*
 * Shows the devices that wait to be set up, each with a button that puts the phone on that
 * device's own Wi-Fi. The hint above them reads names and passwords from the phone's list of
 * networks, so it follows that list.
 */
import { html } from 'lit';
import type { NewDevice } from '../../devices/new_devices.ts';
import type { Snapshot } from '../../home.ts';
import { networks } from '../../phone/wifi.ts';
import { card } from '../controls.ts';
import { pull } from '../remote.ts';

const ways = { '': '', SMART_SETUP: 'smart setup', SUPER_SMART_SETUP: 'super-smart setup' };

function box({ ssid, productType, setup, knowsHome, hasJoined }: NewDevice, home: Snapshot) {
  // Both must hold: the phone is on a new device's network, and that network has this device's
  // name.
  const isJoined = home.network === 'DALU' && home.networkName === ssid;
  const notes = hasJoined ? ['set up'] : [ways[setup], knowsHome && 'knows the Wi-Fi'];
  return html`<li class="row">
    <span><b>${home.kinds[productType]}</b><small>${[ssid, ...notes].filter(Boolean).join(', ')}</small></span>
    <button type="button" class=${isJoined ? 'main' : ''} aria-label="Join ${ssid}"
      @click=${() => pull('POST', '/join', { ssid })}>${isJoined ? 'Joined' : 'Join'}</button>
  </li>`;
}

/**
 * The order of the list matters: its first entry is shown as the home's Wi-Fi.
 */
const [own] = networks;
/**
 * The list has to hold a hidden network, since the hint reads its name without a check.
 */
const hidden = networks.find(({ isHidden }) => isHidden)!;

export const newDevices = (home: Snapshot) =>
  card(
    'Fresh from the box',
    html`<p class="hint">
        Let the phone join a device's own Wi-Fi, and the app sets it up. The home's Wi-Fi is <b>${own.ssid}</b>,
        password <b>${own.password}</b>; a hidden one is <b>${hidden.ssid}</b>, password <b>${hidden.password}</b>.
      </p>
      <ul class="columns">${home.newDevices.map(device => box(device, home))}</ul>`,
  );
