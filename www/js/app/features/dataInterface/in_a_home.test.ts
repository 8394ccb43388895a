import { beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';
import { openHome } from '../../../../../test/simulated_home.ts';
import { WIDGET_MESSAGE_PATH } from '../../../common/constants/cloud.ts';
import { plugins } from '../../../common/constants/services.ts';
import type { DeviceRecord } from '../../../common/device_record.ts';
import { settings } from '../../../common/settings.ts';
import { textIn } from '../../../common/xml.ts';
import { DaluDeviceModel } from '../../extensions/models/devicemodel.ts';
import { events } from '../../imra/ext/mediator.ts';
import type { DeviceRule } from '../database/sqlite-notIos.ts';
import { actionMessage } from './cloud_messages.ts';

const { devicePlugin, firmwareUpdate } = await new DaluDeviceModel().dataInterface();

let home: Awaited<ReturnType<typeof openHome>>;
let fan: DaluDeviceModel;
let udn: string;

const fanRecord = async (): Promise<DeviceRecord> =>
  (await home.state()).devices.find(({ properties }) => properties.friendlyName === 'Kitchen fan')!;

beforeAll(async () => {
  home = await openHome();
});

beforeEach(async () => {
  await home.reset();
  document.dispatchEvent(new Event('resume'));
  const baseObject = await fanRecord();
  const { mac, pluginID } = baseObject.information;
  fan = new DaluDeviceModel({ macAddress: mac, pluginId: pluginID, plugId: pluginID }, { baseObject });
  udn = baseObject.information.udn;
});

describe.each(['Home', 'Remote_WiFi'] as const)('on the network %s', network => {
  beforeEach(async () => {
    await home.patch({ network, remoteEnabled: true });
  });

  test('a device is switched and read', async () => {
    const heard = vi.fn();
    await devicePlugin.setDevice(heard, fan, { BinaryState: 1 });
    expect((await fanRecord()).attributes['binaryState']).toBe('1');
    const answer = (await devicePlugin.getDevice(heard, fan))!;
    expect(answer instanceof Document ? textIn(answer, 'status') : answer['binaryState']).toBe('1');
    expect(heard).toHaveBeenCalledTimes(2);
  });

  test('a device keeps its kind of filter, unless it refuses', async () => {
    const callback = vi.fn();
    const blob = (action: string) =>
      devicePlugin.blobStorage({ model: fan, action, data: { FilterType: 2 }, callback });
    await blob('SetBlobStorage');
    await blob('GetBlobStorage');
    await home.patchDevice(udn, { fault: 'refuse' });
    await expect(blob('GetBlobStorage')).rejects.toBeDefined();
    expect(callback.mock.calls.flat().map(Number)).toEqual([2]);
  });
});

test('a rule is stored when the device has taken its calendar, and not otherwise', async () => {
  const rule = (FRIENDLYNAME: string): DeviceRule => ({
    type: 'Timer',
    state: '1',
    dayId: 0,
    startTime: 60,
    ruleDuration: 60,
    switchArray: [{ FRIENDLYNAME, STARTACTION: 1, ENDACTION: 0 }],
  });
  const failed = vi.fn();
  events.once('error', failed);
  expect(await devicePlugin.fetchRules(null, fan)).toEqual([{}]);
  await devicePlugin.updateRuleAndCalendar(rule('Taken'), '<mon>2|60,1|120,0</mon>', null, fan);
  await home.patchDevice(udn, { fault: 'refuse' });
  await expect(devicePlugin.updateRuleAndCalendar(rule('Refused'), '', null, fan)).rejects.toBeDefined();
  expect(failed).toHaveBeenCalledOnce();

  await home.patchDevice(udn, { fault: null });
  const heard = vi.fn();
  await devicePlugin.getDevice(heard, Object.assign(fan, { hasRules: true }), { getBaseDevice: true });
  await expect.poll(() => heard.mock.calls[2]).toMatchObject([[{ Name: 'Taken' }]]);
});

test('a device is followed', async () => {
  const followed = devicePlugin.subscribeDeviceChange(null, fan);
  await devicePlugin.getBaseDevice(null, fan);
  await home.patchDevice(udn, { attributes: { binaryState: '1' } });
  await followed;
  expect(fan.get('binaryState')).toBe('1');
  devicePlugin.unsubscribeDeviceChange(fan);
});

const message = () => actionMessage(fan, 'GetBinaryState', {});
const cloudUrl = settings.cloudIpAddress + WIDGET_MESSAGE_PATH;

test.each<[string, () => Promise<unknown>, unknown]>([
  ['the auth code', () => devicePlugin.getAuthorizationCode(), [expect.any(String), '1']],
  ['the devices', async () => (await devicePlugin.getDeviceList()).length > 0, true],
  ['no picture', () => devicePlugin.getImageFromDB(fan), ''],
  ['an error', () => devicePlugin.makeBridgeCall(plugins.DEVICE, 'dance'), expect.stringContaining('dance')],
  [
    'a message',
    () => new Promise(hear => devicePlugin.sendRemoteMessage(message(), {}, hear)),
    expect.stringContaining('<status>0'),
  ],
  [
    'the cloud service',
    () =>
      new Promise(hear =>
        devicePlugin.cloudInterface(
          message(),
          answer => hear(textIn(answer, 'status')),
          Object.assign(fan, { cloudUrl }),
        ),
      ),
    '0',
  ],
  ['updates', () => firmwareUpdate.getAvailableUpdates(), expect.any(Array)],
  ['updates of no device', () => firmwareUpdate.getAvailableRemoteUpdates([]), []],
  ['release notes', () => firmwareUpdate.getFirmwareUpdateReleaseNotes(), expect.any(String)],
])('the answer for %s', async (_, ask, answer) => {
  expect(await ask()).toEqual(answer);
});

test('the list comes even when the questions before it fail', async () => {
  await home.patch({ faults: { 'DevicePlugin 2012': 'refuse', 'DevicePlugin 2013': 'refuse' } });
  await devicePlugin.getDeviceList();
  expect((await home.state()).calls.map(({ action }) => action)).toEqual(['2013', '2012', 'getAllDevices']);
  expect(await devicePlugin.getNetworkType()).toBe('refused');
});
