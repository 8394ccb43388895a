/** The bridge, as the screens reach it that add bulbs and sensors to it. */
import { ask } from '../common/bridge.ts';
import { sensorModelOf } from '../common/constants/bridge_devices.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions as actions, type BridgeDevice } from '../common/constants/setup.ts';
import { readList } from '../common/shell.ts';
import { reportError } from '../util/log.ts';
import { tellPerson } from '../util/popup.ts';

const call = <Answer>(action: string, ...args: unknown[]) => ask<Answer>(plugins.SETUP, action, args);

export const bridge = {
  /** Lets new bulbs and sensors in. */
  open: () => call<void>(actions.ACTION_OPEN_NETWORK_SETUP),
  close: () => call<void>(actions.ACTION_CLOSE_NETWORK_SETUP),
  /** Those that have come so far. */
  found: async () => readList(await call<BridgeDevice[] | string>(actions.ACTION_GET_END_DEVICE_SETUP)),
  add: (ids: string[]) => call<void>(actions.ACTION_ADD_DEVICE_SETUP, ...ids),
  rename: (id: string, name: string) => call<void>(actions.ACTION_SET_LED_FRIENDLY_NAME_SETUP, id, name),
  /** The bulb or sensor shows itself by its light. */
  find: (id: string) => call<void>(actions.ACTION_FIND_BULB_SETUP, id),
};

export const isSensor = ({ modelCode }: BridgeDevice): boolean => Boolean(sensorModelOf(modelCode));

/** For the `catch` of what the bridge was asked to do. */
export const tellFailure = (text: string) => (error: unknown) => {
  reportError(error);
  return tellPerson({ text });
};
