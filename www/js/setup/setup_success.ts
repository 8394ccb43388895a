/** The device has joined the home network. Its owner gives it a name now, unless it has one. */
import { items, textOf } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions } from '../common/constants/setup.ts';
import { local, setup } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import { element } from '../page/element.ts';
import { reportError } from '../util/log.ts';
import { startDetails } from './device_details.ts';
import { emailField } from './email_field.ts';
import { tellRemoteStatus } from './remote_alert.ts';
import { startSetupScreen } from './screen.ts';

element('name').textContent = setup.friendlyName.get();
document.getElementById('device_ssid')?.append(setup.deviceSSID.get() ?? '');
setMarkup(element('advice'), textOf(setup.successKey.get() ?? '') ?? '');
if (setup.SETUP_REMOTE_STATUS.get()?.toUpperCase() === 'S') {
  setMarkup(element('remote_access'), items.EnableRemoteSuccessContent);
  element('remote_access').hidden = false;
}

const remember = element<HTMLInputElement>('remember');
remember.checked = local.remembersWifi.get() === 'true';

/** The shell is told now: the next setup asks it for a saved network before it passes the wish on. */
async function rememberWifiSettings(): Promise<void> {
  const isWanted = remember.checked;
  if (!isWanted && !local.remembersWifi.get()) return;
  if (isWanted) {
    local.REMEMBER_WIFI_SETTINGS.set('true');
    local.remembersWifi.set('true');
  }
  await ask(plugins.SETUP, setupActions.ACTION_SET_CONFIG_STATUS, [`${isWanted}`]).then(
    () => isWanted || local.remembersWifi.remove(),
    reportError,
  );
}

startDetails(emailField(), rememberWifiSettings);
startSetupScreen({ onDeviceReady: tellRemoteStatus });
