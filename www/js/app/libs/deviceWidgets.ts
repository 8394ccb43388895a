/** Which widget shows which device. No other code loads for a device, whatever its record says. */

import { sensorModelOf } from '../../common/constants/bridge_devices.ts';
import type { DeviceRecord } from '../../common/device_record.ts';
import { appWidgets } from '../features/app/widgets.ts';

/** By product type, in lower case. */
const widgets = new Map([
  ['socket', 'dalu_socket'],
  ['lightswitch', 'dalu_lightswitch'],
  ['sensor', 'dalu_sensor'],
  ['orlant', 'dalu_orlant'],
  ['vantor', 'dalu_vantor'],
  ['lighting', 'dalu_lighting'],
  ['nestthermostat', 'dalu_nestthermostat'],
  ['humidifier', 'dalu_humidifier'],
  ['humidifierb', 'dalu_humidifierb'],
  ['airpurifier', 'dalu_airpurifier'],
  ['coffeemaker', 'dalu_coffeemaker'],
  ['rodododo', 'dalu_rodododo'],
]);

/** Types that go by a word in them, because each has several models. */
const families: [word: string, widget: string][] = [
  ['heater', 'dalu_heatera'],
  ['tavrel', 'dalu_tavrelsensor'],
];

/** Bulbs of a partner that were once reported by other names. */
const modelCodes = new Map([
  ['Gardenspot RGB', 'LIGHTIFY Gardenspot RGB'],
  ['Classic A60 TW', 'LIGHTIFY A19 Tunable White'],
  ['Flex RGBW', 'LIGHTIFY Flex RGBW'],
]);

function widgetFor(productType: string): string | undefined {
  const type = productType.toLowerCase();
  return families.find(([word]) => type.includes(word))?.[1] ?? widgets.get(type);
}

/** Fills in what the record lacks and names its widget. Throws when the app has nothing to show the device with. */
export function chooseWidget({ information }: DeviceRecord): string {
  information.modelCode ||= information['modelName'] as string | undefined;
  information.modelCode = modelCodes.get(information.modelCode ?? '') ?? information.modelCode;
  information.productType ||= information.modelCode;
  const { productType } = information;
  if (!productType) throw new Error(`NO MODEL NAME SET FOR DEVICE:${JSON.stringify(information)}`);
  // The product type of a sensor behind a bridge is whatever that bridge calls its devices.
  const widget = sensorModelOf(information.modelCode) ? 'dalu_tamaru' : widgetFor(productType);
  if (!widget) throw new Error(`There is no widget for devices of the type "${productType}"`);
  checkWidget(widget);
  information['widgetToLoad'] = widget;
  return widget;
}

export function checkWidget(name: string): void {
  if (!appWidgets.has(name)) throw new Error(`The widget "${name}" is not part of the app`);
}

/** "uuid:Humidifier-1_0-221430S00001C0" is a humidifier. */
const deviceType = (udn: string): string => udn.replace(/uuid:/gi, '').split('-')[0]!.toLowerCase();

/** The appliances of partners. */
const ziziziDeviceArray = [
  'heatera',
  'heaterb',
  'humidifier',
  'humidifierb',
  'airpurifier',
  'coffeemaker',
  'rodododo',
];

export const isAppliance = (udn: string): boolean => ziziziDeviceArray.includes(deviceType(udn));
export const isApplianceWidget = (name: string): boolean =>
  ziziziDeviceArray.includes(name.replace('dalu_', ''));
export const isHeater = (udn: string): boolean => deviceType(udn).includes('heater');
export const isBridge = (udn: string): boolean => /:bridge/i.test(udn);
