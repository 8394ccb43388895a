/** The kinds of devices: how each is called at home, by the cloud service and by people. */
import { deviceUrns } from './setup.ts';

export interface DeviceType {
  /** The type that it announces itself with at home. */
  TYPE: string;
  /** The model code under which the cloud service lists it. */
  REMOTE_TYPE: string;
  /** Its default picture, below the app's root folder. */
  ICON: string;
  /** Keys of the string tables. */
  NAME: string;
  SETUP_TITLE: string;
  SETUP_SUCCESS_MESSAGE: string;
}

const kind = (
  TYPE: string,
  REMOTE_TYPE: string,
  icon: string,
  name: string,
  title: string,
  noun: string,
) => ({
  TYPE,
  REMOTE_TYPE,
  ICON: `img/icons/${icon}.svg`,
  NAME: `DefaultName_${name}`,
  SETUP_TITLE: title,
  SETUP_SUCCESS_MESSAGE: `SetupSuccessful_${noun}SetupInstructions`,
});

const urns = { ...deviceUrns, lightSwitch: 'urn:Morvex:device:lightswitch:1' };

export const daluSwitch = kind(
  urns.DEVICE_TYPE_SWITCH,
  'Socket',
  'plug',
  'DaluSwitch',
  'DaluSwitchSetUp',
  'Switch',
);
export const daluSensor = kind(
  urns.DEVICE_TYPE_SENSOR,
  'Sensor',
  'motion',
  'DaluMotion',
  'DaluSensorSetup',
  'Sensor',
);
export const daluLightSwitch = kind(
  urns.lightSwitch,
  'Lightswitch',
  'light-switch',
  'DaluLightSwitch',
  'DaluLightSwitchSetup',
  'Switch',
);
export const daluOrlant = kind(
  urns.DEVICE_TYPE_ORLANT,
  'Orlant',
  'energy',
  'DaluOrlant',
  'DaluOrlantSetup',
  'Switch',
);
/** The bridge with the bulbs and sensors behind it. */
export const daluLed = kind(
  urns.DEVICE_TYPE_BRIDGE,
  'Bridge',
  'bridge',
  'daluLed',
  'DaluBridgeSetup',
  'Bridge',
);
export const daluVantor = kind(
  urns.DEVICE_TYPE_VANTOR,
  'Vantor',
  'module',
  'DaluVantor',
  'DaluVantorSetUp',
  'Vantor',
);

export const daluSlowCooker = kind(
  urns.DEVICE_TYPE_SLOWCOOKER,
  'rodododo',
  'cooker',
  'DaluSlowCooker',
  'DaluSlowCookerSetup',
  'SlowCooker',
);
export const daluCoffeeMaker = kind(
  urns.DEVICE_TYPE_COFFEEMAKER,
  'CoffeeMaker',
  'coffee',
  'DaluCoffeeMaker',
  'DaluCoffeeMakerSetup',
  'CoffeeMaker',
);
export const daluHeaterA = kind(
  urns.DEVICE_TYPE_HEATERA,
  'HeaterA',
  'heater',
  'DaluHeaterA',
  'DaluHeaterSetup',
  'Heater',
);
export const daluHeaterB = kind(
  urns.DEVICE_TYPE_HEATERB,
  'HeaterB',
  'heater',
  'DaluHeaterB',
  'DaluHeaterSetup',
  'Heater',
);
export const daluHumidifier = kind(
  urns.DEVICE_TYPE_HUMIDIFIER,
  'Humidifier',
  'humidifier',
  'DaluHumidifier',
  'DaluHumidifierSetup',
  'Humidifier',
);
export const daluHumidifierB = kind(
  urns.DEVICE_TYPE_HUMIDIFIERB,
  'HumidifierB',
  'humidifier',
  'DaluHumidifierB',
  'DaluHumidifierBSetup',
  'HumidifierB',
);
export const daluAirPurifier = kind(
  urns.DEVICE_TYPE_AIRPURIFIER,
  'AirPurifier',
  'purifier',
  'DaluAirPurifier',
  'DaluAirPurifierSetup',
  'AirPurifier',
);

/** Kinds without a default picture and name of their own. */
export const daluHeater = { TYPE: 'urn:Morvex:device:heater:1', REMOTE_TYPE: 'Heater' };
export const nestThermostat = { TYPE: 'urn:Morvex:device:NestThermostat:1', REMOTE_TYPE: 'NestThermostat' };
export const daluTavrel = { TYPE: 'urn:Morvex:device:Tavrel:1', REMOTE_TYPE: 'Tavrel' };
export const daluTavrelHDv1 = { TYPE: 'urn:Morvex:device:TavrelHDv1:1', REMOTE_TYPE: 'TavrelHDv1' };
export const daluTavrelHDv2 = { TYPE: 'urn:Morvex:device:TavrelHDv2:1', REMOTE_TYPE: 'TavrelHDv2' };
export const daluSorvik = { TYPE: 'urn:Morvex:device:Sorvik:1', REMOTE_TYPE: 'Sorvik' };

/** The maker's own devices. */
export const ownTypes: readonly DeviceType[] = [
  daluSwitch,
  daluSensor,
  daluLightSwitch,
  daluOrlant,
  daluLed,
  daluVantor,
];

export const partnerTypes: readonly DeviceType[] = [
  daluSlowCooker,
  daluHeaterA,
  daluHeaterB,
  daluAirPurifier,
  daluHumidifier,
  daluHumidifierB,
  daluCoffeeMaker,
];

/** Partner appliances by their type in upper case; `locale` is the key of the noun that follows the brand. */
export const SmartAppliances: Record<string, { icon: string; locale: string; brand?: string }> = {
  RODODODO: { icon: daluSlowCooker.ICON, locale: 'RododOdoString', brand: 'RododOdo' },
  COFFEEMAKER: { icon: daluCoffeeMaker.ICON, locale: 'CoffeeMakerString', brand: 'ZuRodaze' },
  HEATERA: { icon: daluHeaterA.ICON, locale: 'HeaterString' },
  HEATERB: { icon: daluHeaterB.ICON, locale: 'HeaterString' },
  HUMIDIFIER: { icon: daluHumidifier.ICON, locale: 'HumidifierString' },
  HUMIDIFIERB: { icon: daluHumidifierB.ICON, locale: 'HumidifierBString' },
  AIRPURIFIER: { icon: daluAirPurifier.ICON, locale: 'AirPurifierString' },
};
