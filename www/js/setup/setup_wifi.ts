/** The networks that the new device sees, for its owner to choose from. */
import { items } from '../../lang/lang.ts';
import type { AccessPoint } from '../common/constants/setup.ts';
import { filePath } from '../common/pages.ts';
import { setup } from '../common/storage.ts';
import { fillMarkup } from '../common/text.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { tellPerson } from '../page/popup.ts';
import { connect } from './credentials.ts';
import { arrange, isOpen, scanNetworks, securityName } from './networks.ts';
import { startSetupScreen, withDevice } from './screen.ts';

async function choose({ ssid, security, channel }: AccessPoint): Promise<void> {
  const isUnsecured = isOpen(security);
  if (isUnsecured) {
    const answer = await tellPerson({
      title: items.SetupPlugin_SecurityWarning,
      text: fillMarkup(items.SetupPlugin_UnsecureNetwork, ssid),
      buttons: { cancel: items.Cancel, go: items.Proceed },
    });
    if (answer === 'cancel') return;
  }
  setup.ssid.set(ssid);
  setup.security.set(security);
  setup.channel.set(channel);
  if (isUnsecured) connect('');
  else daluUtil.loadUrl(filePath.WIFI_PASSWORD);
}

function row(icon: string, name: string, work: () => void): HTMLButtonElement {
  const button = document.createElement('button');
  button.type = 'button';
  button.className = 'network';
  button.innerHTML = `<i class="icon icon-${icon}"></i><b></b>`;
  button.querySelector('b')!.textContent = name;
  button.addEventListener('click', work);
  return button;
}

function networkRow(network: AccessPoint): HTMLButtonElement {
  const button = row('wifi', network.ssid, () => choose(network));
  const sign = button.querySelector('i')!;
  sign.classList.add('signal');
  sign.style.setProperty('--strength', String(network.signal));
  sign.role = 'img';
  sign.ariaLabel = `${network.signal} %`;
  if (!isOpen(network.security)) {
    const lock = document.createElement('i');
    lock.className = 'icon icon-lock';
    lock.role = 'img';
    lock.ariaLabel = `${items.networkSecuredWith} ${securityName(network.security)}`;
    button.append(lock);
  }
  return button;
}

function show(): void {
  const networks = arrange(setup.AP_LIST.get() ?? [], setup.ssid.get());
  element('none').hidden = networks.length > 0;
  element('networks').replaceChildren(
    ...networks.map(networkRow),
    row('plus', items.hiddenNetwork, () => daluUtil.loadUrl(filePath.HIDDEN_NETWORK)),
  );
}

async function refresh(): Promise<void> {
  const button = element<HTMLButtonElement>('refresh');
  button.disabled = true;
  const networks = await withDevice(scanNetworks);
  button.disabled = false;
  if (networks) setup.AP_LIST.set(networks);
  show();
}

show();
element('refresh').addEventListener('click', refresh);
startSetupScreen();
