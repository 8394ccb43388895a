import { openWifiSettings, startNotice, startOver } from '../notice.ts';

startNotice({ open_wifi: openWifiSettings, try_again: startOver });
