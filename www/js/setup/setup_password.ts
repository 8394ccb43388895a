import { setup } from '../common/storage.ts';
import { element } from '../page/element.ts';
import { startCredentials } from './credentials.ts';

element('network').textContent = setup.ssid.get();
startCredentials();
const password = element<HTMLInputElement>('password');
password.required = true;
password.focus();
