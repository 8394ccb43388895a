import { writeXml } from '../../www/js/common/xml.ts';
import type { CloudAnswer, Known } from './address.ts';

export function deviceList({ devices, clock }: Known): CloudAnswer {
  const device = devices.all.map(({ record: { information, properties, attributes } }) => ({
    uniqueId: information.udn,
    modelCode: information.modelCode ?? '',
    status: attributes.binaryState ?? '',
    pluginId: information.pluginId ?? '',
    macAddress: information.mac ?? '',
    friendlyName: properties.friendlyName ?? '',
    statusTS: Math.floor(clock.now() / 1000),
    firmwareVersion: properties.firmwareVersion ?? '',
  }));
  return { xml: writeXml({ devices: { device } }) };
}
