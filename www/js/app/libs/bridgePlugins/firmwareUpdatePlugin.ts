import { ask } from '../../../common/bridge.ts';
import { plugins } from '../../../common/constants/services.ts';

/** Whether the thermostats' firmware is new enough for rules. */
export const checkFirmwareForNest = (): Promise<unknown> =>
  ask(plugins.SMART_DEVICE_PLUGIN, 'areNestFirmwareSupported');
