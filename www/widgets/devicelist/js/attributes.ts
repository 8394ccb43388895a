/** From what a list knows of a device to the name of its widget, and what its item carries. */
import type { ListedDevice } from '../../../js/app/libs/deviceListEvents.ts';
import { serialNumberOf } from '../../../js/common/device_record.ts';
import { parseXml, readElement } from '../../../js/common/xml.ts';

/** The kinds that the page app's list takes care of itself. */
const daluNotSmartArray = [
  'socket',
  'controllee',
  'sensor',
  'dalu_baby',
  'stream',
  'bridge',
  'orlant',
  'lightswitch',
  'tavrel',
  'tavrelhdv2',
  'tavrelhdv1',
  'tavrelsensor',
];

/** "urn:Morvex:device:rodododo:1" is a "rodododo". */
const kindOf = (type: string): string => (type.split(':')[3] ?? type).toLowerCase();

export const isDrawnByList = ({ type = '' }: ListedDevice): boolean =>
  daluNotSmartArray.includes(kindOf(type));

function widgetOf({ modelCode, udn, deviceType, type = '' }: ListedDevice): string | undefined {
  const ofType = kindOf(deviceType || type).replace(/^controllee$/, 'socket');
  const code = (modelCode || udn?.replace(/uuid:/gi, '').split('-')[0] || ofType).toLowerCase();
  if (!code) return undefined;
  if (code.includes('heater')) return 'dalu_heatera';
  return code.includes('dalu') ? code : `dalu_${code}`;
}

export function attributesOf(entry: ListedDevice) {
  const device = entry.doc ?? entry;
  const { udn, pluginId, uniqueId, iconURL } = device;
  const status = device.status ?? device.state;
  return {
    udn,
    fullXML: device.fullXML ?? {},
    friendlyName: device.friendlyName || device.description || device.name,
    macAddress: device.macAddress || device.mac,
    modelCode: widgetOf(device),
    plugId: pluginId || device.pluginid || null,
    pluginId,
    serialNumber: device.serialNumber || (udn && serialNumberOf(udn)),
    status,
    state: status,
    uniqueId,
    iconURL,
    undiscovered: device.undiscovered ?? false,
  };
}

/** The cloud's list of plugins. */
export const parseDeviceList = (text: string): ListedDevice[] =>
  Array.from(
    parseXml(text)?.querySelectorAll('response > plugins > plugin') ?? [],
    readElement,
  ) as ListedDevice[];
