/*
 * Gives a notice its three choices: the setup steps, the phone's Wi-Fi settings, and a web page
 * whose address comes with the texts.
 */
import { items } from '../lang/lang.ts';
import { filePath } from './common/pages.ts';
import { startNotice } from './page/notice.ts';
import { loadExternalUrl, loadUrl, openWifiSettings } from './util/navigation.ts';

startNotice({
  // The address tells the way back.
  get_started: () => loadUrl(`${filePath.SETUP_INSTRUCTIONS}#get_started`),
  open_wifi: openWifiSettings,
  learn_more: () => loadExternalUrl(items.Dalu_Url),
});
