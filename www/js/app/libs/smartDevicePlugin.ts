/** Everything the widget app asks of devices, groups and bulbs: one call to the shell each. */
import { actions } from '../../common/constants/actions.ts';
import { plugins, type ServiceName } from '../../common/constants/services.ts';
import type { DeviceRecord, Values } from '../../common/device_record.ts';
import { quietly } from '../../common/promises.ts';
import { ExecHandler, type ExecOptions } from './execHandler.ts';
import type { Answer } from './openCalls.ts';

export type Callback = ((answer: never) => void) | null;

/** Who holds a device's record: its model, as a rule. */
export interface Addressee {
  baseObject: DeviceRecord;
}
export interface GroupAddressee extends Addressee {
  trigger(event: 'save'): unknown;
}

const callPlugin = <Result = Answer>(
  service: ServiceName,
  action: string,
  args: unknown[] = [],
  options: ExecOptions = {},
): Promise<Result> => new ExecHandler(options).go<Result>(service, action, args);

/** Answered by the bridge. */
const ask = <Result = Answer>(action: string, args?: unknown[], callback?: Callback) =>
  callPlugin<Result>(plugins.SMART_DEVICE_PLUGIN, action, args, { callback: callback ?? undefined });

/** Answered through the window, under the key. */
const tell = (
  key: unknown,
  action: string,
  args: unknown[],
  callback?: Callback,
  echo?: ExecOptions['echo'],
) =>
  callPlugin(plugins.SMART_DEVICE_PLUGIN, action, args, {
    useWindowMethod: key ? String(key) : undefined,
    callback: callback ?? undefined,
    echo,
  });

export const setDeviceState = (
  callback: Callback,
  { baseObject: { information } }: Addressee,
  data: Values,
  echo?: ExecOptions['echo'],
) => tell(information.udn, 'setDeviceState', [information, data], callback, echo);

export const setDeviceProperties = (
  callback: Callback,
  { baseObject: { information } }: Addressee,
  data: Values,
  echo?: ExecOptions['echo'],
) => tell(information.udn, 'setDeviceProperties', [information, data], callback, echo);

export const setGroupState = (
  callback: (answer: Answer) => void,
  model: GroupAddressee,
  data: Values,
  echo?: ExecOptions['echo'],
) => {
  const { information, properties } = model.baseObject;
  const taken = (answer: Answer) => {
    callback(answer);
    model.trigger('save');
  };
  return tell(properties.groupID, 'setGroupState', [information, data], taken, echo);
};

/** The records of all devices, as a list or as its text. */
export const getDevices = (callback?: Callback) => ask<DeviceRecord[] | string>('getDevices', [], callback);

export const getDevice = (callback: Callback, { baseObject: { information } }: Addressee) =>
  ask<Values | string>('getDevice', [information], callback);

/** Whether a thermostat account is linked. The answer comes as `onCheckNestAuth`. */
export const checkNestAuth = () => ask('nestTokenExistForGivenHomeId');

export const getNestDevices = () => ask('getNestDevices');

/** Nothing in the app needs it. */
export const getOrlantParameters = (callback: Callback, { baseObject: { information } }: Addressee) =>
  ask('getOrlantParameters', [information], callback);

/** The shell looks for devices, and reports them. Nobody may wait for the answer: it needn't give one. */
export const refreshDevices = () => quietly(ask('refreshDevices'));

export const addToGroup = (bridgeUDN: string, payload: Values, isNewGroup = false) =>
  tell(bridgeUDN, 'addToGroup', [bridgeUDN, payload, isNewGroup]);

export const removeFromGroup = (bridgeUDN: string, groupID: string | number) =>
  tell(bridgeUDN, 'removeFromGroup', [bridgeUDN, groupID, false]);

export const resetDevice = (
  type: string,
  deviceInfo: Values,
  stateData: Values | null,
  callback?: Callback,
) => ask('resetDevice', stateData === null ? [type, deviceInfo] : [type, deviceInfo, stateData], callback);

export const setBlobStorageData = (udn: string, data: Values, callback?: Callback) =>
  tell(udn, 'setBlobStorageData', [udn, data], callback);

export const getBlobStorageData = (udn: string, data: unknown, callback?: Callback) =>
  tell(udn, 'getBlobStorageData', [udn, data], callback);

/** Whether the camera's own app is installed. */
export const checkTavrel = () => callPlugin<unknown>(plugins.DEVICE, actions.CHECK_TAVREL);

export const launchTavrel = (item: string, deviceInfo: unknown, extraParam: number) =>
  callPlugin<unknown>(plugins.DEVICE, actions.LAUNCH_TAVREL_APP, [item, deviceInfo, extraParam]);

/** Lets a bulb show itself. */
export const findBulb = (deviceInfo: Values) => ask('findBulb', [deviceInfo]);

export const hideDevice = (deviceInfo: Values) => ask('hideDevice', [deviceInfo]);

export const hideGroup = (groupID: string) => ask('hideGroup', [groupID]);

export const initiateAppRecovery = () => ask('appRecovery');
