import { setup } from '../common/storage.ts';
import { element } from '../page/element.ts';
import { startCredentials } from './credentials.ts';
import { OPEN } from './networks.ts';

const textIn = (id: string) => element<HTMLInputElement>(id).value;

startCredentials(password => {
  setup.ssid.set(textIn('network'));
  setup.security.set(password ? textIn('security') : OPEN);
  // The device looks for the network on every channel.
  setup.channel.set('0');
});
element('network').focus();
