/*
 * Tells the person that there is no connection, with the reason that the session holds, if any,
 * and offers another try or the Wi-Fi settings.
 */
import { items } from '../lang/lang.ts';
import { session } from './common/storage.ts';
import { plainText, setMarkup } from './common/text.ts';
import { hasReturned } from './common/whereabouts.ts';
import { element } from './page/element.ts';
import { startNotice } from './page/notice.ts';
import { openWifiSettings, startOver } from './util/navigation.ts';

const reason = session.noWifiPageMsg.get();
if (reason) element('message').textContent = plainText(reason);
// Without a reason the page keeps its own heading and hint, whatever this entry says.
if (reason && session.lacksRemoteAccess.get() === 'true') {
  setMarkup(element('title'), items.NoRemoteConnectionHeading);
  element('wifi_hint').hidden = true;
}

startNotice({ try_again: startOver, open_wifi: openWifiSettings });
// The start page heard of it while it was leaving for this one.
if (hasReturned()) startOver();
