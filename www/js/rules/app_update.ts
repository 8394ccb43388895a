/** A newer app has written the rules. They go on running, but this app can't show them. */
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { filePath } from '../common/pages.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { startPage } from '../page/frame.ts';

const openDeviceList = () => daluUtil.loadUrl(filePath.DEVICE_LIST);

startPage({ menu: false, back: openDeviceList, onResume: openDeviceList, onDeviceReady: daluUtil.hideModal });

document.querySelector('.dalu_logo')!.addEventListener('click', openDeviceList);
element('update_now').addEventListener('click', () =>
  ask<string>(plugins.NATIVE_UTIL, actions.GET_PLAY_STORE_URL).then(
    daluUtil.loadExternalUrl,
    daluUtil.reportError,
  ),
);
