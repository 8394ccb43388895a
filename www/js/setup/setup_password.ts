/*
 * Asks for the password of the network already recorded, and refuses an empty one.
 */
import { setup } from '../common/storage.ts';
import { element } from '../page/element.ts';
import { startCredentials } from './credentials.ts';

element('network').textContent = setup.ssid.get();
const password = startCredentials();
password.required = true;
password.focus();
