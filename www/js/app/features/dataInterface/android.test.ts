import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Values } from '../../../common/device_record.ts';
import { parseXml, textIn } from '../../../common/xml.ts';
import { Model } from '../../plugins/view.overrides.ts';
import { devicePlugin, firmwareUpdate } from './android.ts';
import { actionMessage, answerFrom } from './cloud_messages.ts';
import type { DeviceModel } from './device_model.ts';

function createModel(udn: string, members: object = {}) {
  const model = new Model({ udn, pluginId: '7', macAddress: 'A0' });
  const heard: unknown[][] = [];
  model.on('loseConnection syncError syncFromSubscription', (...args) => heard.push(args));
  Object.assign(model, { setCommand: 'SetBinaryState', getCommand: 'GetBinaryState', fetch: vi.fn() });
  return {
    model: Object.assign(
      model,
      { saveToCache: vi.fn(), report: model.set },
      members,
    ) as unknown as DeviceModel,
    heard,
  };
}

/** What the shell answers to device calls, in turn. An error stands for a refusal. */
let answers: unknown[];
let report: Record<string, (change: object | string) => void>;
let network: string;
let authAnswer: unknown;

beforeEach(() => {
  answers = [];
  report = {};
  network = 'Home';
  authAnswer = ['secret', '1'];
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'] });
  document.dispatchEvent(new Event('resume'));
  window.nativeBridge = {
    exec(success, error, service, action, args) {
      const known: Record<string, unknown> = { 2012: network, 2013: 'true', getAuthCode: authAnswer };
      if (action === 'subscribeDeviceChange') report[String(args[0])] = success;
      else if (action in known) success(known[action]);
      else {
        const answer = service === 'DaluSMARTDevicePlugin' ? answers.shift() : undefined;
        if (answer === 'silence') return;
        if (answer instanceof Error) error(answer.message);
        else success(answer);
      }
    },
  };
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  delete window.nativeBridge;
  delete window.devicelistEvents;
});

test.each([
  ['answers at the second try', [new Error('busy'), { BinaryState: '1' }], [[false], [true]], 'fulfilled'],
  [
    'fails twice',
    [new Error('busy'), 'ERROR'],
    [[false], ['callActionLocal'], [true], ['checkFirmware', { udn: 'lamp' }]],
    'rejected',
  ],
])('at home, a device that %s', async (_, given, events, status) => {
  answers = given;
  const { model, heard } = createModel('lamp');
  window.devicelistEvents = { emit: (...event: unknown[]) => heard.push(event) } as never;
  const called = Promise.allSettled([devicePlugin.setDevice(null, model, { BinaryState: 1 })]);
  await vi.advanceTimersByTimeAsync(14_999);
  expect(heard).toEqual([[false]]);
  await vi.advanceTimersByTimeAsync(1);
  expect((await called)[0]!.status).toBe(status);
  expect(heard).toEqual(events);
});

test('an action without an answer may have been done, and is not sent again', async () => {
  answers = ['silence', {}];
  const called = Promise.allSettled([
    devicePlugin.setDevice(null, createModel('lamp').model, { BinaryState: 1 }),
  ]);
  await vi.advanceTimersByTimeAsync(60_000);
  expect((await called)[0]!.status).toBe('rejected');
  expect(answers).toHaveLength(1);
});

test('an update of firmware has all the time that it needs', async () => {
  window.nativeBridge = { exec: success => setTimeout(success, 600_000, 'done') };
  const updating = firmwareUpdate.doFirmwareUpdate();
  await vi.advanceTimersByTimeAsync(600_000);
  expect(await updating).toBe('done');
});

test('away from home the cloud service is asked, and may miss the device', async () => {
  network = 'Remote_WiFi';
  const fetch = vi.fn(async () => new Response('<plugins><plugin><status>3</status></plugin></plugins>'));
  vi.stubGlobal('fetch', fetch);
  const { model, heard } = createModel('lamp');
  await expect(devicePlugin.setDevice(null, model, { BinaryState: 1 })).rejects.toBeDefined();
  expect(heard).toEqual([['callActionRemote']]);
  const [address, { headers, body }] = fetch.mock.calls[0] as unknown as [
    string,
    { headers: Values; body: string },
  ];
  expect(address).toMatch(/\/apis\/http\/plugin\/message$/);
  expect(headers['Authorization']).toBe('secret');
  expect(textIn(parseXml(body)!, 'content')).toBe(
    '<pluginSetDeviceStatus><plugin><pluginId>7</pluginId><macAddress>A0</macAddress><status>1</status></plugin></pluginSetDeviceStatus>',
  );

  authAnswer = 'ERROR';
  await expect(devicePlugin.setDevice(null, model, { BinaryState: 1 })).rejects.toThrow('no auth code');
  expect(fetch).toHaveBeenCalledOnce();
});

test('an appliance gets only attributes that it knows', () => {
  const { model } = createModel('heater', { setCommand: 'SetAttributes', validation: () => ({ mode: {} }) });
  const message = parseXml(actionMessage(model, 'SetAttributes', { mode: 2, lastMode: 1 }))!;
  expect(textIn(message, 'content')).toMatch(
    /<attributeLists action="SetAttributes"><attribute><name>mode<\/name><value>2<\/value><\/attribute><\/attributeLists>/,
  );
});

test("the cloud's device list answers for a device", () => {
  const list = parseXml(
    '<device><pluginId>7</pluginId><status>1</status><friendlyName>A &amp; B</friendlyName><attributeLists action="x"><attribute><name>mode</name></attribute></attributeLists></device>',
  )!;
  const answer = parseXml(answerFrom(list.documentElement))!;
  expect(['recipientId', 'BinaryState', 'friendlyName'].map(name => textIn(answer, name))).toEqual([
    '7',
    '1',
    'A & B',
  ]);
  expect(textIn(answer, 'attributeLists > attribute > name')).toBe('mode');
});

test('a device that refuses to be followed says so', async () => {
  const followed = devicePlugin.subscribeDeviceChange(null, createModel('lamp').model);
  report['lamp']!('ERROR');
  await expect(followed).rejects.toBe('ERROR');
});

test('changes of a device that come close together are taken over as one', async () => {
  const models = ['lamp', 'fan'].map(udn => createModel(udn));
  for (const { model } of models) devicePlugin.subscribeDeviceChange(null, model);
  report['lamp']!({ notifyType: 'BinaryState', state: '1' });
  await vi.advanceTimersByTimeAsync(50);
  report['fan']!({ attributeList: '{"speed":{"value":"3"}}' });
  report['lamp']!({ notifyType: 'BinaryState', state: '0' });
  await vi.advanceTimersByTimeAsync(100);
  expect(models.map(({ heard }) => heard.length)).toEqual([1, 1]);
  expect(models.map(({ model }) => [model.get('BinaryState'), model.get('speed')])).toEqual([
    ['0', undefined],
    [undefined, '3'],
  ]);
});
