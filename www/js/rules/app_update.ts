/** A newer app has written the rules. They go on running, but this app can't show them. */
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { filePath } from '../common/pages.ts';
import { element } from '../page/element.ts';
import { startPage } from '../page/frame.ts';
import { reportError } from '../util/log.ts';
import { loadExternalUrl, loadUrl } from '../util/navigation.ts';
import { hideModal } from '../util/progress.ts';

const openDeviceList = () => loadUrl(filePath.DEVICE_LIST);

// Returning to the app leads to the device list as well, so this page is not shown again after a
// visit to the store.
startPage({ menu: false, back: openDeviceList, onResume: openDeviceList, onDeviceReady: hideModal });

// The page must contain the logo: without it this line throws, and the button below gets no
// listener.
document.querySelector('.dalu_logo')!.addEventListener('click', openDeviceList);
// The shell is asked at each click. If it gives no address, that is reported and the page stays.
element('update_now').addEventListener('click', () =>
  ask<string>(plugins.NATIVE_UTIL, actions.GET_PLAY_STORE_URL).then(loadExternalUrl, reportError),
);
