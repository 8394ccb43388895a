import { getDevicesWithCallback, wDevices } from '../util/device_lists.ts';
import { infoLog, TAG } from '../util/log.ts';

export const getNumOfDevices = (action: string): number => {
  const list = wDevices[action];
  return Array.isArray(list) ? list.length : 0;
};

export const isDeviceFound = (action: string, callback: (found: boolean) => void): void =>
  getDevicesWithCallback(action, devices => {
    infoLog(TAG, JSON.stringify(devices));
    // The list of bulbs says "none" by holding a single 0.
    callback(devices.length > 1 || (devices.length === 1 && String(devices[0]) !== '0'));
  });

export const isVantorDeviceFound = (
  action: string,
  callback: (isEmpty: boolean, hasSensor: boolean, canToggle: boolean) => void,
): void =>
  getDevicesWithCallback(action, modules =>
    callback(
      modules.length === 0,
      modules.some(({ SensorPresent }) => SensorPresent === '1'),
      modules.some(({ SwitchMode }) => SwitchMode === '0'),
    ),
  );
