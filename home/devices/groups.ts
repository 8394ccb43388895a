/** Groups of bulbs. Their bridge keeps them, and each member's record says where it belongs. */
import { Refusal } from '../faults.ts';
import { asTexts, type Device } from './device.ts';
import type { Devices } from './devices.ts';

export interface Group {
  groupID: string | number;
  /** The members. None dissolve the group. */
  deviceID: string[];
  groupName?: string;
  groupIcon?: string;
}

export const membersOf = (devices: Devices, groupID: Group['groupID']): Device[] =>
  devices.all.filter(({ record }) => record.properties.groupID === String(groupID));

/** Makes a group of exactly these bulbs, wherever they were. Gives all whose records have news. */
export function regroup(devices: Devices, { groupID, deviceID, groupName, groupIcon }: Group): Device[] {
  const members = deviceID.map(udn => devices.find(udn));
  const bridges = new Set(members.map(({ record }) => record.information.bridgeUDN));
  if (bridges.size > 1 || members.some(({ kind }) => kind.productType !== 'Lighting'))
    throw new Refusal('A group is made of bulbs behind one bridge');
  const left = membersOf(devices, groupID).filter(device => !members.includes(device));
  for (const { record } of left)
    Object.assign(record.properties, { groupID: '', groupName: '', groupIcon: '' });
  for (const { record } of members)
    Object.assign(record.properties, asTexts({ groupID, groupName, groupIcon }));
  return [...left, ...members];
}
