import { ledCapabilities, statusCode } from '../common/constants/bridge_devices.ts';

const element = (name: string, content: string): string => `<${name}>${content}</${name}>`;

const field = (name: string, text: string): string =>
  element(name, text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;'));

/** The form that the service knows: two blanks before every element, and before the end of the outer ones. */
const spaced = (elements: readonly string[]): string => elements.map(text => `  ${text}`).join('');

const block = (name: string, elements: readonly string[]): string => element(name, `${spaced(elements)}  `);

/** What creates a group of bulbs: the group for the cloud service, and in it the message for the bridge. */
export function updateGroupXML(
  uniqueId: string,
  referenceId: string,
  name: string,
  iconVersion: string,
  deviceListText: string,
  capabilityIdsText: string,
  capabilityValuesText: string,
  deviceIds: readonly string[],
  capabilityIds: readonly string[],
  onOff: string,
  level: string,
  fader: string,
  temperature: string,
  color: string,
): string {
  const values: Record<string, string> = {
    [ledCapabilities.ONOFF]: onOff,
    [ledCapabilities.DIMMING]: `${level}:${statusCode.OFF}`,
    [ledCapabilities.FADER]: fader || statusCode.OFF,
    [ledCapabilities.TEMPERATURE]: temperature || statusCode.OFF,
    [ledCapabilities.COLOR]: color || statusCode.OFF,
  };
  const message = spaced([
    field('GroupID', referenceId),
    field('GroupName', name),
    field('DeviceIDList', deviceListText),
    field('GroupCapabilityIDs', capabilityIdsText),
    field('GroupCapabilityValues', capabilityValuesText),
  ]);
  const devices = deviceIds.map(id => block('device', [field('deviceId', id)]));
  const capabilities = capabilityIds
    .filter(id => id.trim() in values)
    .map(id => block('capability', [field('capabilityId', id), field('currentValue', values[id.trim()]!)]));
  const group = [
    field('id', uniqueId),
    field('referenceId', referenceId),
    field('groupName', name),
    field('iconVersion', iconVersion),
    element('content', `<![CDATA[${element('CreateGroup', message)}]]> `),
    block('devices', devices),
    block('capabilities', capabilities),
  ];
  return block('groups', [block('group', group)]);
}
