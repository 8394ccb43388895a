/** The bridge, as the screens reach it that add bulbs and sensors to it. */
import { ask } from '../common/bridge.ts';
import { sensorModelOf } from '../common/constants/bridge_devices.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions as actions, type BridgeDevice } from '../common/constants/setup.ts';

const tell = <Answer>(action: string, ...args: unknown[]) => ask<Answer>(plugins.SETUP, action, args);

export const bridge = {
  /** Lets new bulbs and sensors in. */
  open: () => tell<void>(actions.ACTION_OPEN_NETWORK_SETUP),
  close: () => tell<void>(actions.ACTION_CLOSE_NETWORK_SETUP),
  /** Those that have come so far. */
  found: async () => (await tell<BridgeDevice[] | undefined>(actions.ACTION_GET_END_DEVICE_SETUP)) ?? [],
  add: (ids: string[]) => tell<void>(actions.ACTION_ADD_DEVICE_SETUP, ...ids),
  rename: (id: string, name: string) => tell<void>(actions.ACTION_SET_LED_FRIENDLY_NAME_SETUP, id, name),
  /** The bulb or sensor shows itself by its light. */
  find: (id: string) => tell<void>(actions.ACTION_FIND_BULB_SETUP, id),
};

export const isSensor = ({ modelCode }: BridgeDevice): boolean => Boolean(sensorModelOf(modelCode));
