/*
 * Answers two requests about the home's devices in XML: one lists all of them, the other only
 * those that are their own host. Both use the same short description of a device, and the full
 * list merges in a second set of fields about host, attributes, capabilities and group. The
 * on-line check and the address lookup are also used where messages look for their recipient.
 */
import { ledCapabilities } from '../../www/js/common/constants/bridge_devices.ts';
import type { Device } from '../devices/device.ts';
import type { Devices } from '../devices/devices.ts';
import { hostOf } from '../rules/ids.ts';
import { isOn } from '../rules/switching.ts';
import { writeXml } from '../xml.ts';
import type { CloudAnswer, Known } from './address.ts';

export const OFF_LINE = '3';

export const macOf = ({ record }: Device): string => record.information.mac ?? '';

/**
 * A device behind a bridge needs its host's power as well as its own. For one that is its own
 * host, both checks ask the same thing.
 */
export const isOnLine = (devices: Devices, device: Device): boolean =>
  device.hasPower && hostOf(devices, device).hasPower;

function described(devices: Devices, device: Device) {
  const { information, properties } = device.record;
  // The status is the number 0 or 1 while the device is on line, and otherwise the text "3". The
  // clock's milliseconds are cut to whole seconds, so 1999 becomes 1.
  return {
    uniqueId: device.udn,
    modelCode: information.modelCode ?? '',
    status: isOnLine(devices, device) ? Number(isOn(device.values)) : OFF_LINE,
    pluginId: information.pluginID ?? '',
    macAddress: macOf(device),
    friendlyName: properties.friendlyName ?? '',
    statusTS: Math.floor(device.clock.now() / 1000),
    firmwareVersion: properties.firmwareVersion ?? '',
  };
}

function details({ devices, settings }: Known, device: Device) {
  const { attributes, properties, deviceCapabilities } = device.record;
  const { groupID, groupName } = properties;
  const { onOff, levelControl } = deviceCapabilities;
  const host = hostOf(devices, device);
  // This counts only when groupID is empty: a device with an on/off value then gets an empty
  // profile if the setting asks for it, and otherwise none.
  const noGroup = settings.emptyGroups && onOff ? {} : undefined;
  return {
    parentPluginId: host === device ? undefined : host.record.information.pluginID,
    parentName: 'awayState' in attributes ? 'Home' : undefined,
    attribute: Object.entries(attributes).map(([name, value]) => ({ name, value })),
    deviceCapabilityProfile: [
      { capabilityId: ledCapabilities.ONOFF, currentValue: onOff, allowedValues: '0,1' },
      { capabilityId: ledCapabilities.DIMMING, currentValue: levelControl, allowedValues: '0~255,0~65535' },
    ].filter(({ currentValue }) => currentValue !== undefined),
    groupProfile: groupID ? { groupName, referenceId: groupID, id: `g${groupID}` } : noGroup,
  };
}

export function deviceList(known: Known): CloudAnswer {
  const { devices } = known;
  const device = devices.all.map(one => ({ ...described(devices, one), ...details(known, one) }));
  return { xml: writeXml({ devices: { device } }) };
}

/** Without what stands behind a bridge. */
export function pluginList({ devices }: Known): CloudAnswer {
  const plugin = devices.all.filter(one => hostOf(devices, one) === one).map(one => described(devices, one));
  return { xml: writeXml({ plugins: { plugin } }) };
}
