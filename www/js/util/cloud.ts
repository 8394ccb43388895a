import { account, askCloud } from '../common/cloud.ts';
import { actions } from '../common/constants/actions.ts';
import { cloudAPI } from '../common/constants/cloud.ts';
import { filePath } from '../common/pages.ts';
import { nativeUtilPlugin } from '../plugins/index.ts';
import { reportError } from './log.ts';
import { loadUrl } from './navigation.ts';

/**
 * Away from home devices are reached through the cloud service. Opens the device list, or tells
 * that the service is down for maintenance; any other failure is for the device list to show.
 */
export async function cloudAvailability(): Promise<void> {
  const isDown = await account()
    .then(user => askCloud(cloudAPI.LED_DEVICE_LIST + encodeURIComponent(user.homeId), user))
    .then(({ status }) => status === 503)
    .catch(error => {
      reportError(error);
      return false;
    });
  if (isDown) nativeUtilPlugin.execute(null, null, actions.HIDE_SPLASH_ON_LOADING);
  loadUrl(isDown ? filePath.CLOUD_AVAILABILITY : filePath.DEVICE_LIST);
}
