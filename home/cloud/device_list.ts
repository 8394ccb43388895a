import type { Home } from '../home.ts';
import type { CloudAnswer } from './index.ts';

export const escapeXml = (text: string): string =>
  text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

export function deviceList(home: Home): CloudAnswer {
  const devices = [...home.devices.values()].map(({ record: { information, properties, attributes } }) => {
    const fields = {
      uniqueId: information.udn,
      modelCode: information.modelCode,
      status: attributes.binaryState,
      pluginId: information.pluginId,
      macAddress: information.mac,
      friendlyName: properties.friendlyName,
      statusTS: String(Math.floor(home.clock.now() / 1000)),
      firmwareVersion: properties.firmwareVersion,
    };
    const elements = Object.entries(fields).map(
      ([name, value]) => `<${name}>${escapeXml(value ?? '')}</${name}>`,
    );
    return `<device>${elements.join('')}</device>`;
  });
  return { xml: `<devices>${devices.join('')}</devices>` };
}
