import { sites } from '../lang/settings.ts';
import { startNotice } from './page/notice.ts';
import { loadExternalUrl, openWifiSettings } from './util/navigation.ts';

startNotice({ open_wifi: openWifiSettings, learn_more: () => loadExternalUrl(sites.maker) });
