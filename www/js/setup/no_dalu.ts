/*
 * Ties the notice's two choices to the Wi-Fi settings and starting over.
 */
import { startNotice } from '../page/notice.ts';
import { openWifiSettings, startOver } from '../util/navigation.ts';

startNotice({ open_wifi: openWifiSettings, try_again: startOver });
