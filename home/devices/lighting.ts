import { asTexts, type Kind, type Lever, toggle, type Values } from './device.ts';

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

const kindOfBulb = (modelCode: string, defaultName: string, abilities: Values = {}): Kind => ({
  label: 'Bulb',
  productType: 'Lighting',
  udnPrefix: 'Lighting',
  modelCode,
  urn: '',
  defaultName,
  attributes: {},
  deviceCapabilities: { onOff: '0', levelControl: '255:0', sleepFader: '0:0', ...abilities },
  levers: { group, power: toggle('On', 'onOff') },
});

export const bulb = kindOfBulb('MZ100', 'Lighting');
export const whiteBulb = kindOfBulb('Classic A60 TW', 'temperatureBulb', { colorTemperature: '370:0' });
export const colourBulb = kindOfBulb('Flex RGBW', 'flexBulb', {
  colorControl: '30015:26870:0',
  colorTemperature: '250:0',
});
