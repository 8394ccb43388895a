/** Reads what the cloud service answers. Its records hold their fields at any depth. */
import { isSupportedLedModelCode, isSupportedTamaruModelCode } from '../../common/bulbs.ts';
import { isCamDevice } from '../../common/camera.ts';
import { ledCapabilities, sensorModelOf, tamaruModelCodes } from '../../common/constants/bridge_devices.ts';
import {
  daluLed,
  daluLightSwitch,
  daluOrlant,
  daluSensor,
  daluSwitch,
  daluVantor,
  nestThermostat,
} from '../../common/constants/device_types.ts';
import { DEVICE_DEFAULT_ALLOWED_VAL, productName } from '../../common/constants/rules.ts';
import { whole } from '../../common/numbers.ts';
import { getOriginalVantorUDN, isVantorDevice } from '../../common/vantor.ts';
import { hostOf, isBehindBridge } from './device_ids.ts';

export function field(record: Element, name: string): string {
  const found = [...record.querySelectorAll(name)];
  return (found.find(element => element.parentNode === record) ?? found[0])?.textContent ?? '';
}

/** Whom a device message is for. */
export interface Recipient {
  udn: string;
  pluginId: string;
  macAddress: string;
}

export interface CloudDevice extends Recipient {
  /** The model code. */
  type: string;
  state: string;
  friendlyName: string;
  statusTimestamp: string;
}

export interface RemoteDevice extends CloudDevice {
  /** Thermostats. */
  parentName?: string;
  /** Modules. */
  SensorPresent?: string;
  SwitchMode?: string;
  /** Bulbs and sensors behind a bridge. */
  bridgeUDN?: string;
  ProductName?: string;
  firmwareVersion?: string;
  capabilityID?: string;
  currentStatus?: string;
  currentDimming?: string;
  allowedValue?: string;
  /** A group is listed as its first bulb, with the group's name, and the group's id in `macAddress`. */
  groupID?: string;
  groupName?: string;
  groupUniqueID?: string;
  alreadyGroupExist?: 'newgroup' | 'alreadygroupexist' | '';
}

export const deviceListNames = [
  'SENSOR_DATA',
  'SWITCH_DATA',
  'ORLANT_DATA',
  'VANTOR_DATA',
  'PIR_DATA',
  'FOB_DATA',
  'DWSENSOR_DATA',
  'NEST_DATA',
  'LED_DATA',
] as const;

type ListName = (typeof deviceListNames)[number];

/** The devices that are on line, by kind, and all bridges. */
export type RemoteLists = Record<ListName, RemoteDevice[]> & { LED_BRIDGE_UDN: Recipient[] };

const lists = new Map<string, ListName>([
  [daluSwitch.REMOTE_TYPE, 'SWITCH_DATA'],
  [daluLightSwitch.REMOTE_TYPE, 'SWITCH_DATA'],
  [daluSensor.REMOTE_TYPE, 'SENSOR_DATA'],
  [nestThermostat.REMOTE_TYPE, 'NEST_DATA'],
  [daluOrlant.REMOTE_TYPE, 'ORLANT_DATA'],
  [daluVantor.REMOTE_TYPE, 'VANTOR_DATA'],
  [tamaruModelCodes.PIR, 'PIR_DATA'],
  [tamaruModelCodes.KEYFOB, 'FOB_DATA'],
  [tamaruModelCodes.DOORWINDOWS, 'DWSENSOR_DATA'],
]);

function listOf(modelCode: string): ListName | undefined {
  if (isCamDevice(modelCode)) return 'SENSOR_DATA';
  return isSupportedLedModelCode(modelCode) ? 'LED_DATA' : lists.get(sensorModelOf(modelCode) ?? modelCode);
}

const sensorProducts: Partial<Record<string, string>> = {
  [tamaruModelCodes.PIR]: productName.PIR_SENSORS,
  [tamaruModelCodes.KEYFOB]: productName.FOB_SENSORS,
  [tamaruModelCodes.DOORWINDOWS]: productName.DW_SENSORS,
};

/** What the rows of a sensor behind a bridge call it. */
export const productOf = (modelCode: string): string | undefined =>
  sensorProducts[sensorModelOf(modelCode) ?? ''];

const isOnline = (state: string): boolean => !['3', '4'].includes(state.trim());

const recordsOf = (answer: Document): Element[] =>
  [...answer.querySelectorAll('device')].filter(record => field(record, 'pluginId'));

function readDevice(record: Element): CloudDevice {
  const udn = field(record, 'uniqueId');
  return {
    udn: isVantorDevice(udn) ? getOriginalVantorUDN(udn) : udn,
    type: field(record, 'modelCode'),
    state: field(record, 'status'),
    friendlyName: field(record, 'friendlyName'),
    pluginId: field(record, 'pluginId'),
    macAddress: field(record, 'macAddress'),
    statusTimestamp: field(record, 'statusTS'),
  };
}

export const readCloudDevices = (answer: Document): CloudDevice[] => recordsOf(answer).map(readDevice);

const holdsFile = ({ type }: CloudDevice): boolean => type !== nestThermostat.REMOTE_TYPE;

/** Those that can be asked for their copy of the rules file. */
export const fileHolders = (devices: CloudDevice[]): CloudDevice[] =>
  devices.filter(device => isOnline(device.state) && holdsFile(device));

export const canRunRules = (device: CloudDevice): boolean =>
  holdsFile(device) && !isCamDevice(device.type) && Boolean(listOf(device.type));

function moduleFields(record: Element): Partial<RemoteDevice> {
  const attributes = [...record.querySelectorAll('attribute')];
  const value = (...names: string[]) => {
    const attribute = attributes.findLast(each => names.includes(field(each, 'name')));
    return attribute ? field(attribute, 'value') : '0';
  };
  return {
    SensorPresent: value('SensorPresent', 'sensorPresent'),
    SwitchMode: value('SwitchMode', 'switchMode'),
  };
}

function capabilityFields(record: Element): Partial<RemoteDevice> {
  const profiles = [...record.querySelectorAll('deviceCapabilityProfile')];
  const [power, dimming] = [ledCapabilities.ONOFF, ledCapabilities.DIMMING].map(id =>
    profiles.findLast(profile => field(profile, 'capabilityId') === id),
  );
  const bound = dimming && field(dimming, 'allowedValues').split('~')[1]?.split(',')[0];
  const isNumber = bound?.trim() && Number.isFinite(Number(bound));
  return {
    firmwareVersion: field(record, 'firmwareVersion'),
    capabilityID: [power && ledCapabilities.ONOFF, dimming && ledCapabilities.DIMMING].join(),
    currentStatus: power && field(power, 'currentValue').trim(),
    currentDimming: dimming && field(dimming, 'currentValue').split(':')[0]!.trim(),
    allowedValue: dimming && (isNumber ? bound : String(DEVICE_DEFAULT_ALLOWED_VAL)),
  };
}

/** `known` are the groups that have their record. A bulb that is off line can't stand for its group. */
function groupFields(record: Element, known: Set<string>): Partial<RemoteDevice> {
  const none = { groupID: '', groupName: '', groupUniqueID: '' };
  const fields: Partial<RemoteDevice> = { ...none, alreadyGroupExist: '' };
  for (const profile of record.querySelectorAll('groupProfile')) {
    const [groupID, groupName] = [field(profile, 'referenceId'), field(profile, 'groupName')];
    // Who is in no group may be listed with an empty one.
    if (!groupID) continue;
    const group = { groupID, groupName, groupUniqueID: field(profile, 'id') };
    if (known.has(groupID)) Object.assign(fields, none, { alreadyGroupExist: 'alreadygroupexist' });
    else
      Object.assign(fields, group, {
        alreadyGroupExist: 'newgroup',
        friendlyName: groupName,
        macAddress: groupID,
      });
    known.add(groupID);
  }
  return fields;
}

/** `bulbName` is for bulbs that have none. */
export function readRemoteLists(answer: Document, bulbName = ''): RemoteLists {
  const records = recordsOf(answer).map(record => ({ record, device: readDevice(record) }));
  const bridges = records
    .filter(({ device }) => device.type === daluLed.REMOTE_TYPE)
    .map(({ device: { udn, macAddress, pluginId } }) => ({ udn, macAddress, pluginId }));
  const found = { LED_BRIDGE_UDN: bridges } as RemoteLists;
  for (const name of deviceListNames) found[name] = [];

  const groups = new Set<string>();
  for (const { record, device: plain } of records) {
    const name = listOf(plain.type);
    if (!name || !isOnline(plain.state)) continue;
    const device: RemoteDevice = { ...plain, state: plain.state.trim() };
    if (name === 'NEST_DATA') device.parentName = field(record, 'parentName');
    if (name === 'VANTOR_DATA') Object.assign(device, moduleFields(record));
    if (name === 'LED_DATA' || isSupportedTamaruModelCode(device.type)) {
      const bridge =
        bridges.find(({ pluginId }) => pluginId === field(record, 'parentPluginId')) ?? bridges[0];
      device.friendlyName ||= bulbName;
      Object.assign(
        device,
        { bridgeUDN: bridge?.udn },
        capabilityFields(record),
        groupFields(record, groups),
      );
      if (name !== 'LED_DATA') {
        device.ProductName = productOf(device.type);
        if (bridge) device.udn = `${bridge.udn}:${plain.macAddress}`;
      }
    }
    if (name !== 'LED_DATA' || device.alreadyGroupExist !== 'alreadygroupexist') found[name].push(device);
  }
  return found;
}

/** The device that takes the messages for a row's id: for what stands behind a bridge, its own bridge. */
export function recipientOf(known: RemoteLists, deviceId: string): Recipient | undefined {
  const candidates = isBehindBridge(deviceId)
    ? known.LED_BRIDGE_UDN
    : deviceListNames.flatMap(name => known[name]);
  return candidates.find(({ udn }) => hostOf(udn) === hostOf(deviceId));
}

export interface Answerer {
  pluginId: string;
  macAddress: string;
  /** Not a number when it told none. */
  dbVersion: number;
  firmwareVersion: string;
}

const tellsVersion = (record: Element): boolean =>
  ['dbVersion', 'firmwareVersion'].some(name => field(record, name));

/** The devices that answered a device message. One that couldn't be reached may be listed too, and tells nothing. */
export const readAnswerers = (answer: Document): Answerer[] =>
  [...answer.querySelectorAll('plugin')]
    // An answer may quote its message, with a `plugin` in the `plugin`.
    .filter(record => !record.parentElement?.closest('plugin') && tellsVersion(record))
    .map(record => ({
      pluginId: field(record, 'pluginId'),
      macAddress: field(record, 'macAddress'),
      dbVersion: whole(field(record, 'dbVersion')),
      firmwareVersion: field(record, 'firmwareVersion'),
    }));

/** The first device with the newest copy, if that is newer than the phone's. */
export const newestCopy = (devices: readonly Answerer[], synced: number): Answerer | undefined =>
  devices.reduce<Answerer | undefined>(
    (newest, device) => (device.dbVersion > (newest?.dbVersion ?? synced) ? device : newest),
    undefined,
  );
