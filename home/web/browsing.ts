/*
 * A visit is a chain of hops: the address is checked, then a sign-in, activation or help page
 * decides, and a redirect is browsed in turn by recursion. The chain ends with a page, a closed
 * window or a failure. The app hears `load-start` for each hop, but `load-stop` only for a page
 * that is shown.
 */
import { OWN_SCHEME } from '../../www/js/common/constants/browser.ts';
import { cloudAPI } from '../../www/js/common/constants/cloud.ts';
import type { Home } from '../home.ts';
import { helpPage } from './help.ts';
import { activation, signIn } from './partners.ts';

/** The in-app browser goes to an address, and tells the app of each step. Gives what it then shows. */
export function browse(home: Home, url: string): string {
  const { cloud, phone } = home;
  const fail = (message: string) => {
    phone.browser.tell({ type: 'load-error', url, message });
    return '';
  };
  phone.browser.tell({ type: 'load-start', url });
  if (!url.startsWith('https:')) return fail(OWN_SCHEME);
  if (phone.isOffline) return fail('net::ERR_INTERNET_DISCONNECTED');
  if (cloud.trouble('sign-in')) return fail('net::ERR_CONNECTION_REFUSED');

  const address = new URL(url);
  const site = address.pathname.startsWith(cloudAPI.NEST_AUTHORIZE)
    ? signIn
    : address.pathname === '/dalu_activate' && activation;
  const visit = site ? site(cloud, address) : helpPage(address);
  // This comes before the `in` test, which throws on a string.
  if (visit === 'close') {
    phone.browser.close();
    return '';
  }
  if ('goTo' in visit) return browse(home, visit.goTo);
  phone.browser.tell({ type: 'load-stop', url });
  return visit.html;
}
