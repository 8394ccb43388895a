import { plugins, type ServiceName } from '../../www/js/common/constants/services.ts';
import { daluSmartDevice } from './dalu_smart_device.ts';
import { database } from './database.ts';
import { device } from './device.ts';
import { nativeUtil } from './native_util.ts';
import { app, globalization, networkManager, sharedPreferences, webService } from './phone.ts';
import type { Service } from './service.ts';
import { setup } from './setup.ts';
import { smartDevice } from './smart_device.ts';

export const services: Partial<Record<ServiceName, Service>> & Record<string, Service | undefined> = {
  [plugins.APP]: app,
  [plugins.DALU_SMART_DEVICE]: daluSmartDevice,
  [plugins.DATABASE]: database,
  [plugins.DEVICE]: device,
  [plugins.GLOBALIZATION]: globalization,
  [plugins.NATIVE_UTIL]: nativeUtil,
  [plugins.NETWORK_MANAGER_PLUGIN]: networkManager,
  [plugins.SETUP]: setup,
  [plugins.SHARED_PREFERENCES]: sharedPreferences,
  [plugins.SMART_DEVICE_PLUGIN]: smartDevice,
  [plugins.WEB_SERVICE]: webService,
};
