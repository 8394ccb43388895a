import { asTexts, type Device, Refusal } from '../device.ts';
import type { Home } from '../home.ts';
import { pause } from '../page.ts';
import type { Service } from './service.ts';

type Information = { udn: string };

const find = (home: Home, { udn }: Information): Device => {
  const device = home.devices.get(udn);
  if (!device) throw new Refusal(`No such device: ${udn}`);
  return device;
};

/**
 * The app hears what came of a change not as the answer of its call but through `onDeviceChanged`,
 * and then gets the new record. Some shells send the record alone.
 */
function tellDevice(home: Home, information: Information, work: (device: Device) => void): void {
  const { udn } = information;
  home.inOrder(udn, async () => {
    const device = home.devices.get(udn);
    const fault = device?.fault;
    await pause(fault);
    if (fault === 'silent') return;
    try {
      if (!device || fault === 'refuse') throw new Refusal('refused');
      work(device);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      home.tellOfDevices('onDeviceChanged', udn, JSON.stringify({ success: 'false' }));
      return;
    }
    if (!home.state.recordAlone)
      home.tellOfDevices('onDeviceChanged', udn, JSON.stringify({ success: 'true' }));
    home.report(device);
  });
}

export const smartDevice: Service = {
  getDevices: home => [...home.devices.values()].map(({ record }) => record),

  getDevice: async (home, [information]: [Information]) => {
    const device = find(home, information);
    await pause(device.fault);
    if (device.fault === 'silent') return new Promise(() => {});
    if (device.fault === 'refuse') throw new Refusal('refused');
    return { ...device.record.attributes };
  },

  setDeviceState: (home, [information, data]: [Information, object]) =>
    tellDevice(home, information, device => device.change(asTexts(data))),

  setDeviceProperties: (home, [information, data]: [Information, object]) =>
    tellDevice(home, information, device => Object.assign(device.record.properties, asTexts(data))),

  refreshDevices: home => {
    for (const device of home.devices.values()) home.report(device);
  },

  hideDevice: (home, [information]: [Information]) => {
    find(home, information).record.properties.hide = '1';
    home.changed();
  },

  appRecovery: () => undefined,

  nestTokenExistForGivenHomeId: home => home.tellOfDevices('onCheckNestAuth', '200'),

  areNestFirmwareSupported: () => true,
};
