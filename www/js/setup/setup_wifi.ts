/** The networks that the new device sees, for its owner to choose from. */
import { items } from '../../lang/lang.ts';
import type { AccessPoint } from '../common/constants/setup.ts';
import { filePath } from '../common/pages.ts';
import { setup } from '../common/storage.ts';
import { fillMarkup } from '../common/text.ts';
import { element, icon, markup } from '../page/element.ts';
import { linkRow } from '../page/rows.ts';
import { loadUrl } from '../util/navigation.ts';
import { tellPerson } from '../util/popup.ts';
import { withProgress } from '../util/progress.ts';
import { connect } from './credentials.ts';
import { arrange, isOpen, scanNetworks, securityName } from './networks.ts';
import { startSetupScreen, withDevice } from './screen.ts';

/**
 * Records the chosen network, then takes one of two ways: an open one connects at once with an
 * empty password, a secured one leads to the password page.
 */
async function choose({ ssid, security, channel }: AccessPoint): Promise<void> {
  const isUnsecured = isOpen(security);
  if (isUnsecured) {
    const answer = await tellPerson({
      title: items.SetupPlugin_SecurityWarning,
      text: fillMarkup(items.SetupPlugin_UnsecureNetwork, ssid),
      buttons: { cancel: items.Cancel, go: items.Proceed },
    });
    // Leaving before anything is stored keeps the record of the network tried earlier.
    if (answer === 'cancel') return;
  }
  // These must be set before the page is left, since the password page reads the name from this
  // record.
  setup.ssid.set(ssid);
  setup.security.set(security);
  setup.channel.set(channel);
  if (isUnsecured) connect('');
  else loadUrl(filePath.WIFI_PASSWORD);
}

const sign = (name: string, ariaLabel: string) => Object.assign(icon(name), { role: 'img', ariaLabel });

function strengthSign(signal: AccessPoint['signal']): HTMLElement {
  // Only a missing signal gets the plain icon; a signal of 0 still gets a label, "0 %", and its
  // strength style.
  if (signal === undefined) return icon('wifi');
  const strength = sign('wifi', `${signal} %`);
  strength.classList.add('signal');
  strength.style.setProperty('--strength', String(signal));
  return strength;
}

function networkRow(network: AccessPoint): HTMLElement {
  const { ssid, security, signal } = network;
  // The lock's label names the security for screen readers, such as "WPA2" for "WPA2PSK/AES".
  const lock = isOpen(security) ? '' : sign('lock', `${items.networkSecuredWith} ${securityName(security)}`);
  return linkRow({ icon: strengthSign(signal), label: ssid, value: lock }, () => choose(network));
}

/**
 * Draws from the stored list, so it works before a new scan. It replaces all rows and can run
 * again at will. With no networks the `none` element appears, but the row for a hidden network
 * stays.
 */
function show(): void {
  const networks = arrange(setup.AP_LIST.get() ?? [], setup.ssid.get());
  element('none').hidden = networks.length > 0;
  element('networks').replaceChildren(
    ...networks.map(networkRow),
    linkRow({ icon: 'plus', label: markup(items.hiddenNetwork) }, () => loadUrl(filePath.HIDDEN_NETWORK)),
  );
}

/**
 * The stored list changes only once the scan has succeeded. A failure leaves it as it was and
 * passes to `withDevice`, which tells the person and starts over.
 */
async function refresh(): Promise<void> {
  setup.AP_LIST.set(await withProgress(scanNetworks()));
  show();
}

show();
element('refresh').addEventListener('click', () => withDevice(refresh));
startSetupScreen();
