import { sites } from '../lang/settings.ts';
import { loadExternalUrl, openWifiSettings } from './dalu_util.ts';
import { startNotice } from './page/notice.ts';

startNotice({ open_wifi: openWifiSettings, learn_more: () => loadExternalUrl(sites.maker) });
