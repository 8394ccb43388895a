import { sites } from './../lang/settings.ts';
import { openWifiSettings, startNotice } from './page/notice.ts';
import { loadExternalUrl } from './util/navigation.ts';

startNotice({ open_wifi: openWifiSettings, learn_more: () => loadExternalUrl(sites.maker) });
