/** The lists of devices that the shell keeps for rules and settings, each under the action that asks for it. */
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { plugins } from '../common/constants/services.ts';
import { readList } from '../common/shell.ts';
import { infoLog, TAG } from './log.ts';

export interface ListedDevice {
  udn: string;
  friendlyName: string;
  /** Vantor modules: "1" with a sensor attached. */
  SensorPresent?: string;
  /** Vantor modules: "0" toggles, "1" switches for a moment. */
  SwitchMode?: string;
}

const askForList = async (action: string): Promise<ListedDevice[]> => {
  const service = action === actions.SELECT_NEST_DEVICES ? plugins.SMART_DEVICE_PLUGIN : plugins.DEVICE;
  return readList<ListedDevice>(await ask(service, action));
};

/** The lists that this page has got or is waiting for. */
export const wDevices: Record<string, ListedDevice[] | Promise<void>> = {};

/** A promise until the list is there, and from then on the list itself. */
export function getDevices(action: string): ListedDevice[] | Promise<void> {
  wDevices[action] ??= askForList(action).then(
    list => {
      wDevices[action] = list;
    },
    error => {
      delete wDevices[action];
      throw error;
    },
  );
  return wDevices[action];
}

/** Asks every time. A list that can't be had comes back empty, together with the reason. */
export function getDevicesWithCallback(
  action: string,
  callback: (devices: ListedDevice[], error?: unknown) => void,
): void {
  askForList(action).then(
    devices => callback(devices),
    error => {
      infoLog(TAG, 'Error getting devices list');
      callback([], error);
    },
  );
}
