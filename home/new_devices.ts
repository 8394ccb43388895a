import {
  type DeviceType,
  daluAirPurifier,
  daluCoffeeMaker,
  daluHeaterA,
  daluHeaterB,
  daluHumidifier,
  daluHumidifierB,
  daluLed,
  daluLightSwitch,
  daluOrlant,
  daluSensor,
  daluSlowCooker,
  daluSwitch,
  daluVantor,
} from '../www/js/common/constants/device_types.ts';
import type { BridgeDevice, SetupKind } from '../www/js/common/constants/setup.ts';
import type { Kind } from './device.ts';
import { kinds } from './devices/index.ts';
import type { Seed } from './seeds.ts';

/** A device fresh from its box, with an access point of its own. */
export interface NewDevice {
  ssid: string;
  type: DeviceType;
  /** How it wants to be set up. Empty: the ordinary way. */
  setup: SetupKind | '';
  name: string;
  picture: string;
  brand: string;
  /** It knows the home's Wi-Fi already. */
  knowsHome: boolean;
  hasJoined: boolean;
}

const box = (
  ssid: string,
  type: DeviceType,
  { setup = '', name = '', brand = '', knowsHome = false }: Partial<NewDevice> = {},
): NewDevice => ({ ssid, type, setup, name, brand, knowsHome, picture: '', hasJoined: false });

const smart = 'SMART_SETUP';
const superSmart = 'SUPER_SMART_SETUP';

/** One of each type, and a second bridge that was at work here before. */
export const unpack = (): NewDevice[] => [
  box('Dalu.Switch.4F2', daluSwitch),
  box('Dalu.Motion.A07', daluSensor),
  box('Dalu.LightSwitch.19C', daluLightSwitch, { knowsHome: true }),
  box('Dalu.Orlant.6B3', daluOrlant),
  box('Dalu.Vantor.D41', daluVantor),
  box('Dalu.Link.82E', daluLed),
  box('Dalu.Link.3C7', daluLed, { knowsHome: true }),
  box('Cooker.C55', daluSlowCooker, { setup: smart, brand: 'RododOdo' }),
  box('Brewer.70A', daluCoffeeMaker, { setup: smart, name: 'CoffeeMaker', brand: 'ZuRodaze' }),
  box('Heater.3D8', daluHeaterA, { setup: smart, name: 'HeaterA', brand: 'Videro' }),
  box('Heater.B16', daluHeaterB, { setup: superSmart, name: 'HeaterB', brand: 'Videro' }),
  box('Purifier.E92', daluAirPurifier, { setup: superSmart, name: 'AirPurifier', brand: 'Videro' }),
  box('Humidifier.5A4', daluHumidifier, {
    setup: smart,
    name: 'Humidifier',
    knowsHome: true,
    brand: 'Videro',
  }),
  box('Humidifier.F3B', daluHumidifierB, { setup: smart, name: 'HumidifierB', brand: 'Doruvovu' }),
];

/** A kind of device that does nothing yet but be there. */
const plain = (productType: string, urn = ''): Kind => ({
  productType,
  udnPrefix: productType,
  modelCode: productType,
  urn,
  defaultName: productType,
  attributes: {},
});

/** What the home gets when the device has joined it. */
export const atHome = ({ ssid, type, name, picture }: NewDevice): Seed => ({
  kind: kinds[type.REMOTE_TYPE] ?? plain(type.REMOTE_TYPE, type.TYPE),
  serial: `2214${ssid.replace(/\W/g, '').slice(-9).toUpperCase()}`,
  ...(name && { name }),
  properties: { icon: picture },
});

/** What the device is called among those of the home. */
export function udnOf(device: NewDevice): string {
  const { kind, serial } = atHome(device);
  return `uuid:${(kind as Kind).udnPrefix}-1_0-${serial}`;
}

/** Bulbs and sensors that a bridge finds when it looks for them, one after the other. */
export const nearBridge: readonly BridgeDevice[] = [
  { id: '94103EF6BF42867F', modelCode: 'MZ100', name: 'Lightbulb' },
  { id: '94103EF6BF428681', modelCode: 'LIGHTIFY Flex RGBW', name: 'Color Light' },
  { id: '94103EF6BF4286A4', modelCode: 'DOORWINDOWS', name: 'Dalu Door and Window Sensor' },
];

export const behindBridge = ({ id, modelCode, name }: BridgeDevice, bridgeUDN: string): Seed => ({
  kind: { ...plain('Lighting'), modelCode, defaultName: name },
  serial: id,
  information: { udn: id, bridgeUDN },
});
