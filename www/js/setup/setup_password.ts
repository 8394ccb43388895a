import { setup } from '../common/storage.ts';
import { startCredentials } from './credentials.ts';
import { element } from './screen.ts';

element('network').textContent = setup.ssid.get();
startCredentials();
element('password').focus();
