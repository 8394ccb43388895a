import { Refusal } from '../faults.ts';
import { asTexts, type Device, type Kind, type Lever, toggle, type Values } from './device.ts';

/** What the bulbs are reached through. It has no state of its own. */
export const bridge: Kind = {
  label: 'Link',
  productType: 'Bridge',
  udnPrefix: 'Bridge',
  modelCode: 'Bridge',
  urn: 'urn:Morvex:device:bridge:1',
  defaultName: 'Dalu Link',
  attributes: {},
};

const groups: Values = { 1418908500: 'Living room', 1418908501: 'Upstairs' };

/** Another phone puts bulbs into groups, and takes them out. */
const group: Lever = {
  label: 'Group',
  options: { '': 'None', ...groups },
  read: ({ record }) => record.properties.groupID ?? '',
  pull: ({ record }, groupID) =>
    Object.assign(record.properties, asTexts({ groupID, groupName: groups[String(groupID)] })),
};

/** What a bulb takes. The last field of a level, a colour and a white is the time of the change. */
const forms: Record<string, RegExp> = {
  onOff: /^[01]$/,
  levelControl: /^(1?\d?\d|2[0-4]\d|25[0-5]):\d+$/,
  sleepFader: /^\d+:\d+$/,
  colorControl: /^\d+:\d+:\d+$/,
  colorTemperature: /^\d+:\d+$/,
};

const fields = ({ values }: Device, name: string): number[] => (values[name] ?? '').split(':').map(Number);

/** A fader is its length in tenths of a second, and its start. */
function secondsOfFade(bulb: Device): number {
  const [length = 0, start = 0] = fields(bulb, 'sleepFader');
  return length ? start + length / 10 - bulb.clock.now() / 1000 : 0;
}

/** A fader that has run out stays in the record, and so does the level: the bulb comes on again as it was. */
function changeBulb(bulb: Device, changes: Values): void {
  for (const [name, value] of Object.entries(changes))
    if (!(name in bulb.values && forms[name]?.test(value))) throw new Refusal(`No such ${name}: ${value}`);
  Object.assign(bulb.values, changes);
  if (changes.sleepFader === undefined) return;
  const left = secondsOfFade(bulb);
  if (left > 0) bulb.after('fader', left, () => bulb.act({ onOff: '0' }));
  else bulb.cancel('fader');
}

const brightness: Lever = {
  label: 'Brightness',
  range: { min: 1, max: 100, unit: '%' },
  read: bulb => Math.round((fields(bulb, 'levelControl')[0]! * 100) / 255),
  pull: (bulb, percent) => bulb.change({ levelControl: `${Math.round((Number(percent) * 255) / 100)}:0` }),
};

const fader: Lever = {
  label: 'Fades out in',
  range: { min: 0, max: 60, unit: 'min' },
  read: bulb => Math.max(0, Math.ceil(secondsOfFade(bulb) / 60)),
  pull: (bulb, minutes) => {
    const now = Math.floor(bulb.clock.now() / 1000);
    bulb.change({ sleepFader: minutes ? `${Math.round(Number(minutes) * 600)}:${now}` : '0:0' });
  },
};

/** A bulb that was never given a white tells of 0 mired. */
const white: Lever = {
  label: 'White',
  range: { min: 2700, max: 6500, unit: 'K' },
  read: bulb => Math.round(20_000 / (fields(bulb, 'colorTemperature')[0] || 286)) * 50,
  pull: (bulb, kelvin) => bulb.change({ colorTemperature: `${Math.round(1_000_000 / Number(kelvin))}:0` }),
};

const colours = {
  Red: '46000:18000:0',
  Amber: '30530:31091:0',
  Green: '13501:45501:0',
  Blue: '10501:2500:0',
};

const colour: Lever = {
  label: 'Colour',
  options: { '': 'Another', ...Object.fromEntries(Object.keys(colours).map(name => [name, name])) },
  read: ({ values }) => Object.entries(colours).find(([, xy]) => xy === values.colorControl)?.[0] ?? '',
  pull: (bulb, name) => name && bulb.change({ colorControl: colours[name as keyof typeof colours] }),
};

const kindOfBulb = (
  manufacturerName: string,
  modelCode: string,
  defaultName: string,
  abilities: Values = {},
): Kind => ({
  label: 'Bulb',
  productType: 'Lighting',
  udnPrefix: 'Lighting',
  modelCode,
  urn: '',
  defaultName,
  information: { manufacturerName },
  attributes: {},
  deviceCapabilities: { onOff: '0', levelControl: '255:0', sleepFader: '0:0', ...abilities },
  change: changeBulb,
  levers: {
    group,
    power: toggle('On', 'onOff'),
    brightness,
    fader,
    ...(abilities.colorTemperature && { white }),
    ...(abilities.colorControl && { colour }),
  },
});

export const bulb = kindOfBulb('', 'MZ100', 'Lighting');
export const floodlight = kindOfBulb('OSRAM SYLVANIA', 'iQBR30', 'Lighting');
export const whiteBulb = kindOfBulb('OSRAM', 'Classic A60 TW', 'temperatureBulb', {
  colorTemperature: '370:0',
});
export const gardenSpot = kindOfBulb('OSRAM', 'Gardenspot RGB', 'colorBulb', { colorControl: colours.Amber });
export const colourBulb = kindOfBulb('OSRAM', 'Flex RGBW', 'flexBulb', {
  colorControl: '30015:26870:0',
  colorTemperature: '250:0',
});
