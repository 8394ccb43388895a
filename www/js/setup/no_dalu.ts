import { openWifiSettings, startOver } from '../dalu_util.ts';
import { startNotice } from '../page/notice.ts';

startNotice({ open_wifi: openWifiSettings, try_again: startOver });
