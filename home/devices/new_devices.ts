import type { BridgeDevice, SetupKind } from '../../www/js/common/constants/setup.ts';
import { airPurifier } from './airpurifier.ts';
import { coffeeMaker } from './coffeemaker.ts';
import { slowCooker } from './cooker.ts';
import type { Device, Kind, Seed } from './device.ts';
import { heaterA, heaterB } from './heater.ts';
import { humidifier, humidifierB } from './humidifier.ts';
import { kinds } from './kinds.ts';
import { bridge, bulb, colourBulb } from './lighting.ts';
import { lightSwitch } from './lightswitch.ts';
import { orlant } from './orlant.ts';
import { doorSensor, sensor } from './sensor.ts';
import { socket } from './socket.ts';
import { vantor } from './vantor.ts';

/** A device fresh from its box, with an access point of its own. */
export interface NewDevice {
  ssid: string;
  productType: string;
  /** How it wants to be set up. Empty: the ordinary way. */
  setup: SetupKind | '';
  name: string;
  picture: string;
  brand: string;
  /** It knows the home's Wi-Fi already. */
  knowsHome: boolean;
  hasJoined: boolean;
  /** The bulbs and sensors that a bridge has taken in. They come into the home with it. */
  paired: string[];
  /** Of one that was in the home before. */
  serial?: string;
}

const box = (
  ssid: string,
  { productType }: Kind,
  { setup = '', name = '', brand = '', knowsHome = false }: Partial<NewDevice> = {},
): NewDevice => ({
  ssid,
  productType,
  setup,
  name,
  brand,
  knowsHome,
  picture: '',
  hasJoined: false,
  paired: [],
});

const smart = 'SMART_SETUP';
const superSmart = 'SUPER_SMART_SETUP';

/** One of each type, a bridge that was at work here before, and one for each other way of setup. */
export const unpack = (): NewDevice[] => [
  box('Dalu.Switch.4F2', socket),
  box('Dalu.Motion.A07', sensor),
  box('Dalu.LightSwitch.19C', lightSwitch, { knowsHome: true }),
  box('Dalu.Orlant.6B3', orlant),
  box('Dalu.Vantor.D41', vantor),
  box('Dalu.Link.82E', bridge),
  box('Dalu.Link.3C7', bridge, { knowsHome: true }),
  box('Dalu.Link.5F9', bridge, { setup: smart }),
  box('Dalu.Link.A21', bridge, { setup: superSmart }),
  box('Cooker.C55', slowCooker, { setup: smart, brand: 'RododOdo' }),
  box('Brewer.70A', coffeeMaker, { setup: smart, name: 'CoffeeMaker', brand: 'ZuRodaze' }),
  box('Heater.3D8', heaterA, { setup: smart, name: 'HeaterA', brand: 'Videro' }),
  box('Heater.B16', heaterB, { setup: superSmart, name: 'HeaterB', brand: 'Videro' }),
  box('Purifier.E92', airPurifier, { setup: superSmart, name: 'AirPurifier', brand: 'Videro' }),
  box('Humidifier.5A4', humidifier, {
    setup: smart,
    name: 'Humidifier',
    knowsHome: true,
    brand: 'Videro',
  }),
  box('Humidifier.F3B', humidifierB, { setup: smart, name: 'HumidifierB', brand: 'Doruvovu' }),
];

/** A device that has lost its network wants to be set up like a new one of its type. */
export function repack({ kind, serial, accessPoint }: Device): NewDevice {
  const { setup, name, brand } = unpack().find(({ productType }) => productType === kind.productType) ?? {};
  return { ...box(accessPoint, kind, { setup, name, brand }), serial };
}

/** What the device is called among those of the home. */
export const udnOf = ({ ssid, productType, serial = serialOf(ssid) }: NewDevice): string =>
  `uuid:${kinds[productType]!.udnPrefix}-1_0-${serial}`;

const serialOf = (ssid: string): string => `2214${ssid.replace(/\W/g, '').slice(-9).toUpperCase()}`;

/** What the home gets when the device has joined it. */
export const atHome = ({ ssid, productType, name, picture, serial = serialOf(ssid) }: NewDevice): Seed => ({
  kind: productType,
  serial,
  ...(name && { name }),
  accessPoint: ssid,
  properties: { icon: picture },
});

/** Bulbs and sensors that a bridge finds when it looks for them, one after the other. */
const nearBridge: Seed[] = [
  { kind: bulb, serial: '94103EF6BF42867F', name: 'Lightbulb' },
  { kind: colourBulb, serial: '94103EF6BF428681', name: 'Color Light' },
  { kind: doorSensor, serial: '94103EF6BF4286A4', name: 'Dalu Door and Window Sensor' },
];

export const findNearBridge = (): BridgeDevice[] =>
  nearBridge.map(({ kind, serial, name = '' }) => ({
    id: serial,
    modelCode: (kind as Kind).modelCode,
    name,
  }));

export function behindBridge(id: string, bridgeUDN: string): Seed {
  const device = nearBridge.find(({ serial }) => serial === id)!;
  const { defaultName } = device.kind as Kind;
  return { ...device, information: { udn: id, bridgeUDN, productName: defaultName } };
}
