import { sites } from './../lang/settings.ts';
import * as daluUtil from './dalu_util.ts';
import { openWifiSettings, startNotice } from './page/notice.ts';

startNotice({ open_wifi: openWifiSettings, learn_more: () => daluUtil.loadExternalUrl(sites.maker) });
