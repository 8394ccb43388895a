/*
 * Defines the sensors as descriptions that share one way to take changes. The handler that timing
 * makes compares an incoming binaryState with the stored one, stamps statusTS if a watched state
 * is news, and then stores the changes. The camera and the sensors behind a bridge spread the
 * plain motion sensor and override what differs, so an edit to it reaches them too.
 */
import { tamaruCapabilities, tamaruModelCodes } from '../../www/js/common/constants/bridge_devices.ts';
import { type Device, type Kind, type Lever, toggle, type Values } from './device.ts';

/** Notes the time of a change to one of these states. */
const timing =
  (...states: string[]) =>
  (device: Device, changes: Values): void => {
    const { binaryState = '' } = changes;
    // Has to be worked out before the assignment below overwrites the old state. With '1' watched,
    // going from '0' to '1' is news, while a repeated '1' or a return to '0' leaves the time
    // alone.
    const isNews = states.includes(binaryState) && binaryState !== device.values.binaryState;
    const statusTS = String(Math.floor(device.clock.now() / 1000));
    // Without news the second argument is false, which Object.assign skips. The changes come last,
    // so a statusTS sent along wins.
    Object.assign(device.values, isNews && { statusTS }, changes);
  };

export const sensor: Kind = {
  label: 'Motion sensor',
  productType: 'Sensor',
  udnPrefix: 'Sensor',
  modelCode: 'Sensor',
  urn: 'urn:Morvex:device:sensor:1',
  defaultName: 'Dalu Motion',
  attributes: { binaryState: '0', statusTS: '1418908500' },
  change: timing('1'),
  levers: { motion: toggle('Motion', 'binaryState') },
};

/** A camera, of which the app uses the motion that it sees. */
export const camera: Kind = {
  ...sensor,
  label: 'Camera',
  productType: 'TavrelHDv1',
  udnPrefix: 'TavrelHDv1',
  modelCode: 'TavrelHDv1',
  urn: 'urn:Morvex:device:TavrelHDv1:1',
  defaultName: 'Dalu Tavrel',
};

/** A bridge reports all its sensors as of one type. Only the model code tells them apart. */
const behindBridge = (
  modelCode: string,
  label: string,
  attributes: Values,
  levers: Kind['levers'],
): Kind => ({
  ...sensor,
  label,
  modelCode,
  urn: '',
  defaultName: `Dalu ${label}`,
  attributes: { ...sensor.attributes, ...attributes },
  events: { binaryState: tamaruCapabilities.ONOFF, sensorEnabled: tamaruCapabilities.SENSORENABLEDISABLE },
  change: modelCode === tamaruModelCodes.PIR ? timing('1') : timing('0', '1'),
  levers,
});

const armed = toggle('Armed', 'sensorEnabled');

/** A contact is on while it is closed. */
const open: Lever = {
  label: 'Open',
  read: ({ values }) => values.binaryState === '0',
  pull: (device, isOpen) => device.change({ binaryState: isOpen ? '0' : '1' }),
};

/**
 * Starts at '1', which the lever above reads as closed.
 */
export const doorSensor = behindBridge(
  tamaruModelCodes.DOORWINDOWS,
  'Door and Window Sensor',
  { binaryState: '1', sensorEnabled: '1' },
  { open, armed },
);

export const roomSensor = behindBridge(
  tamaruModelCodes.PIR,
  'Room Motion Sensor',
  { sensorEnabled: '1' },
  { ...sensor.levers, armed },
);

export const keyFob = behindBridge(
  tamaruModelCodes.KEYFOB,
  'Keychain Sensor',
  { binaryState: '1' },
  { home: toggle('At home', 'binaryState') },
);

/**
 * Adds no attributes, so it starts with the plain sensor's '0': no alarm heard.
 */
export const alarmSensor = behindBridge(
  tamaruModelCodes.ALARM,
  'Alarm Sensor',
  {},
  { alarm: toggle('Hears an alarm', 'binaryState') },
);
