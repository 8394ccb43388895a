import { items } from '../lang/lang.ts';
import { session } from './common/storage.ts';
import { setMarkup } from './common/text.ts';
import { openWifiSettings, startNotice, startOver } from './page/notice.ts';

const reason = session.noWifiPageMsg.get();
if (reason) setMarkup(document.getElementById('message')!, reason);
if (reason === items.noRemoteAccessMode)
  setMarkup(document.getElementById('title')!, items.NoRemoteConnectionHeading);

startNotice({ try_again: startOver, open_wifi: openWifiSettings });
