import { openWifiSettings, startNotice, startOver } from '../page/notice.ts';

startNotice({ open_wifi: openWifiSettings, try_again: startOver });
