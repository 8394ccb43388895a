import { exec, type Fail, type Succeed } from '../common/bridge.ts';
import { plugins, type ServiceName } from '../common/constants/services.ts';

/** A native service: one operation, one call to the shell. */
export interface Plugin {
  execute(success: Succeed | null, error: Fail | null, action: string, args?: unknown[]): void;
}

const wrap = (service: ServiceName): Plugin => ({
  execute: (success, error, action, args = []) => exec(success, error, service, action, args),
});

// Nothing in the app needs those of the More and Rules tabs and of the setup.
export const appPlugin = wrap(plugins.APP);
export const devicePlugin = wrap(plugins.DEVICE);
export const moreTabPlugin = wrap(plugins.MORE_TAB);
export const nativeUtilPlugin = wrap(plugins.NATIVE_UTIL);
export const rulesTabPlugin = wrap(plugins.RULES);
export const setupPlugin = wrap(plugins.SETUP);
export const sharedPreferencesPlugin = wrap(plugins.SHARED_PREFERENCES);
export const smartDevicePlugin = wrap(plugins.SMART_DEVICE_PLUGIN);

/** The same service under the name that the device screens use. */
export const deviceTabPlugin = devicePlugin;
