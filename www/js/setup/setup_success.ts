/** The device has joined the home network. Its owner gives it a name now, unless it has one. */
import { items, textOf } from '../../lang/lang.ts';
import { local, setup } from '../common/storage.ts';
import { setMarkup } from '../common/text.ts';
import { element } from '../page/element.ts';
import { startDetails } from './device_details.ts';
import { tellRemoteStatus } from './remote_alert.ts';
import { finishDetails, startSetupScreen } from './screen.ts';

element('name').textContent = setup.friendlyName.get();
document.getElementById('device_ssid')?.append(setup.deviceSSID.get() ?? '');
setMarkup(element('advice'), textOf(setup.successKey.get() ?? '') ?? '');
if (setup.SETUP_REMOTE_STATUS.get() === 'S') {
  setMarkup(element('remote_access'), items.EnableRemoteSuccessContent);
  element('remote_access').hidden = false;
}

startDetails(() => {
  if (element<HTMLInputElement>('remember').checked) local.REMEMBER_WIFI_SETTINGS.set('true');
  finishDetails();
});
startSetupScreen({ onDeviceReady: tellRemoteStatus });
