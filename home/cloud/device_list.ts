import { writeXml } from '../../www/js/common/xml.ts';
import type { Home } from '../home.ts';
import type { CloudAnswer } from './index.ts';

export function deviceList(home: Home): CloudAnswer {
  const device = [...home.devices.values()].map(({ record: { information, properties, attributes } }) => ({
    uniqueId: information.udn,
    modelCode: information.modelCode ?? '',
    status: attributes.binaryState ?? '',
    pluginId: information.pluginId ?? '',
    macAddress: information.mac ?? '',
    friendlyName: properties.friendlyName ?? '',
    statusTS: Math.floor(home.clock.now() / 1000),
    firmwareVersion: properties.firmwareVersion ?? '',
  }));
  return { xml: writeXml({ devices: { device } }) };
}
