/*
 * Runs the device model against a simulated home, from the save through the shell's call to the
 * device's state and back. Before each test the home is reset and a new model is made from the
 * record of the kitchen fan, whose relay is off. The home can be told to refuse, stay silent,
 * answer late or send records in another form. Tests then compare three things: what the model
 * shows, what the device holds, and which `save` events were triggered.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { openHome } from '../../../../../test/simulated_home.ts';
import type { DeviceRecord } from '../../../common/device_record.ts';
import { answerShell } from '../../../common/shell.ts';
import { hearRecord, smartDeviceCallbacks } from '../../libs/openCalls.ts';
import { DaluDeviceModel } from './devicemodel.ts';

let home: Awaited<ReturnType<typeof openHome>>;
let record: DeviceRecord;
let model: DaluDeviceModel;
let events: string[];

beforeAll(async () => {
  home = await openHome();
  // In the app the device list does this: the record first, then the notice.
  answerShell('smartDevicePlugin', {
    onDeviceUpdated(text: string) {
      const update: DeviceRecord = JSON.parse(text);
      const { information } = update;
      // The home has other devices too, and their records must not reach this model.
      if (information.udn !== model.id) return;
      model.takeRecord(update);
      hearRecord(information.udn);
    },
  });
});

beforeEach(async () => {
  // One test fakes the timers, and the home needs real ones to answer.
  vi.useRealTimers();
  await home.reset();
  record = (await home.state()).devices.find(({ properties }) => properties.friendlyName === 'Kitchen fan')!;
  model = new DaluDeviceModel(undefined, { baseObject: record });
  model.report({ ...record.properties, ...record.attributes });
  events = [];
  // A failed save and an undo trigger `save` as well, but with `undo` set in the options.
  model.on('save', (_model, _answer, { undo = false } = {}) => events.push(undo ? 'undone' : 'saved'));
});

/**
 * Asks the simulated device itself, so a value that only shows in the model can't pass for a
 * switched relay.
 */
const relay = async () =>
  (await home.state()).devices.find(({ information }) => information.udn === model.id)?.attributes
    .binaryState;

const switchOn = (delay?: number) => model.save('binaryState', 1, { delay });

for (const [answer, shell] of [
  ['says so', {}],
  ['sends its record alone', { recordAlone: true }],
  ['sends none', { noticeAlone: true }],
] as const)
  test(`a device takes a choice and ${answer}`, async () => {
    await home.patch(shell);
    const saving = switchOn();
    // The choice shows at once, as the number that was chosen. What the device reports later is
    // text, which is why other checks compare with `String`.
    expect(model.get('binaryState')).toBe(1);
    await saving;
    expect(await relay()).toBe('1');
    expect(String(model.get('binaryState'))).toBe('1');
    await expect.poll(() => events).toEqual(['saved']);
  });

test('a save without names sends all that the device knows, and a plain read brings it back', async () => {
  // `set` only shows these values and sends nothing. The device doesn't know `ownNote`, so the
  // save must leave it out.
  model.set({ binaryState: '1', friendlyName: 'Hood', ownNote: 'stays here' });
  await model.save();
  const { calls, devices } = await home.state();
  expect(devices.find(({ information }) => information.udn === model.id)?.properties.friendlyName).toBe(
    'Hood',
  );
  expect(JSON.stringify(calls)).not.toContain('ownNote');
  const other = new DaluDeviceModel(undefined, { baseObject: structuredClone(record) });
  await other.getStatus();
  expect(other.get('binaryState')).toBe('1');
});

test('a refusal puts the reported state back and says so', async () => {
  await home.patchDevice(record.information.udn, { fault: 'refuse' });
  await expect(switchOn()).rejects.toMatchObject({ success: 'false' });
  expect(model.get('binaryState')).toBe('0');
  expect(events).toEqual(['undone']);
});

test('silence ends after 15 seconds, and a late answer settles nothing', async () => {
  await home.patchDevice(record.information.udn, { fault: 'silent' });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const saving = switchOn();
  // The expectation is attached before the time moves on, so that the rejection finds a handler
  // when it comes.
  const failure = expect(saving).rejects.toMatchObject({ error: 'timeout' });
  vi.advanceTimersByTime(14_999);
  expect(events).toEqual([]);
  vi.advanceTimersByTime(1);
  await failure;
  expect(model.get('binaryState')).toBe('0');
  // The call has already ended by its timeout, so this success must neither switch the model on
  // nor add an event.
  smartDeviceCallbacks.onDeviceChanged(record.information.udn, '{"success":"true"}');
  expect(events).toEqual(['undone']);
});

test('reports change everything but what was chosen, and the call carries the choice', async () => {
  const saving = switchOn(300);
  await home.patchDevice(record.information.udn, {
    properties: { friendlyName: 'Fan' },
    attributes: { binaryState: 0 },
  });
  // The new name proves that the report has arrived. Only then does it mean something that the
  // chosen 1 still shows, although the same report said 0.
  await expect.poll(() => model.get('friendlyName')).toBe('Fan');
  expect(model.get('binaryState')).toBe(1);
  await saving;
  expect(await relay()).toBe('1');
});

for (const recordAlone of [false, true])
  test(`of two quick choices the later one holds, ${recordAlone ? 'with records as answers' : 'answer by answer'}`, async () => {
    await home.patch({ recordAlone });
    // The late answer leaves time for a report, and for a second choice, while the first call is
    // still on its way.
    await home.patchDevice(record.information.udn, { fault: { late: 0.4 } });
    const shown: string[] = [];
    model.on('change:binaryState', (_model, value) => shown.push(String(value)));
    const first = switchOn();
    // The device reports by itself, and is still off.
    await home.patchDevice(record.information.udn, { properties: { friendlyName: 'Fan' } });
    await expect.poll(() => model.get('friendlyName')).toBe('Fan');
    const second = model.save('binaryState', 0);
    await first;
    expect(await relay()).toBe('1');
    await second;
    expect(await relay()).toBe('0');
    await expect.poll(() => model.get('binaryState')).toBe('0');
    // A value may show twice, first as the chosen number and then as the reported text, so "1100"
    // is fine. "1010" would mean that an old state flashed up in between.
    expect(shown.join('')).toMatch(/^1+0+$/);
  });

test('a refusal takes no other choice along', async () => {
  await home.patchDevice(record.information.udn, { fault: 'refuse' });
  const refused = switchOn();
  const saving = model.save('ruleAutoOffTime', 60, { delay: 500 });
  await expect(refused).rejects.toBeDefined();
  // The other choice is still waiting for its 500 ms, and undo must leave it alone.
  model.undo();
  // The fault has to go before the waiting choice is sent, or that one would be refused too.
  await home.patchDevice(record.information.udn, { fault: null });
  await saving;
  expect([model.get('binaryState'), String(model.get('ruleAutoOffTime'))]).toEqual(['0', '60']);
});

test('choices go out each in a call of its own, and a new one of the same value takes the place of the old', async () => {
  // The third save shares a name with the first, so it joins that batch, replaces 0 with 1 and
  // starts its delay again. The batch of `ruleAutoOffTime` keeps its earlier timer and therefore
  // goes out first. All three promises resolve, though there are only two calls.
  await Promise.all([
    model.save('binaryState', 0, { delay: 100 }),
    model.save('ruleAutoOffTime', 60, { delay: 100 }),
    model.save('binaryState', 1, { delay: 100 }),
  ]);
  const together = { delay: 100, together: true };
  await Promise.all([model.save('binaryState', 0, together), model.save('ruleAutoOffTime', 0, together)]);
  const calls = (await home.state()).calls.filter(({ action }) => action === 'setDeviceState');
  expect(calls.map(({ args }) => args[1])).toEqual([
    { ruleAutoOffTime: 60 },
    { binaryState: 1 },
    { binaryState: 0, ruleAutoOffTime: 0 },
  ]);
});

test('with `wait` a choice shows when the device has taken it', async () => {
  const saving = model.save('binaryState', 1, { wait: true });
  expect(model.get('binaryState')).toBe('0');
  await saving;
  expect(String(model.get('binaryState'))).toBe('1');
});

test('a choice that waits is sent when the app pauses', async () => {
  // With a delay of a minute, it can't be the timer that sends this choice within the test.
  const saving = switchOn(60_000);
  document.dispatchEvent(new Event('pause'));
  await saving;
  expect(await relay()).toBe('1');
});

test('state and properties go out as two calls and end as one save', async () => {
  // Beside names that the device knows, an unknown one is left out of the calls. The next test
  // shows that alone it makes the save fail.
  await model.save({ binaryState: 1, friendlyName: 'Fan', unheardOf: 1 });
  const calls = (await home.state()).calls.filter(({ action }) => /^setDevice/.test(String(action)));
  expect(calls.map(({ action, args }) => [action, args[1]])).toEqual([
    ['setDeviceState', { binaryState: 1 }],
    ['setDeviceProperties', { friendlyName: 'Fan' }],
  ]);
  await expect.poll(() => events).toEqual(['saved']);
});

test('a save that is impossible or invalid is rejected, and nothing of it stays', async () => {
  await expect(model.save('unheardOf', 1)).rejects.toThrow('data was not found in Attributes or Properties:');
  model.validate = () => 'too hot';
  // The value already shows when validation turns it down, so the failed save also has to put "0"
  // back.
  model.set({ binaryState: 7 });
  await expect(model.saveAction(['binaryState'])).rejects.toBe('too hot');
  expect(model.get('binaryState')).toBe('0');
  expect(events).toEqual(['undone', 'undone']);
});

test('undo returns to what the device has last confirmed, a successful save included', async () => {
  await switchOn();
  model.set({ binaryState: 0 });
  model.undo();
  // Nothing is left to take back the second time, so no second "undone" is expected below.
  model.undo();
  expect(String(model.get('binaryState'))).toBe('1');
  await expect.poll(() => events.toSorted()).toEqual(['saved', 'undone']);
});

test('undo takes back what was set since the state was preserved, and nothing that the device has said', () => {
  model.preserveState();
  // This comes after `preserveState`, yet undo must keep it: the device said it, nobody chose it.
  model.report({ power: '12' });
  model.set({ binaryState: 1 });
  model.undo();
  expect([model.get('power'), model.get('binaryState')]).toEqual(['12', '0']);
});

test('reading takes the device at its word, and what its record lacks is there after a page load', async () => {
  await home.patchDevice(record.information.udn, { attributes: { binaryState: 1, power: 12 } });
  await model.fetch();
  expect(model.get('power')).toBe('12');
  await home.patchDevice(record.information.udn, { fault: 'refuse' });
  await expect(model.fetch()).rejects.toBeDefined();

  // The value is only reported to this model, so the next one, made from the record, can have it
  // only from the cache.
  model.report({ filterType: '2' });
  await model.saveToCache();
  const next = new DaluDeviceModel(undefined, { baseObject: record });
  await next.fetchFromCache();
  expect(next.get('filterType')).toBe('2');
});

test('after a failed change an answer brings the device back, unless it says otherwise', async () => {
  // A failed save marks the device as not discovered, with a boolean. The answer to the next read
  // sets the text "true".
  model.failSave({ success: 'false' });
  expect(model.get('isDiscovered')).toBe(false);
  await model.fetch();
  expect(model.get('isDiscovered')).toBe('true');
  // In this form the answer carries the device's own `isDiscovered`, which counts for more than
  // the fact that it answered.
  await home.patch({ readForm: 'record' });
  await home.patchDevice(record.information.udn, { properties: { isDiscovered: 'false' } });
  await model.fetch();
  expect(model.get('isDiscovered')).toBe('false');
});

test('what a device says right after it was read is newer than the answer', async () => {
  // Taken before the spy is in place, since the replacement would otherwise call itself.
  const { exec } = window.nativeBridge!;
  const calls = vi.spyOn(window.nativeBridge!, 'exec').mockImplementation((success, ...call) => {
    const answerWithNews = (answer: unknown) => {
      success(answer);
      // Runs in the same turn as the answer, before `fetch` can go on. The answer still says "0",
      // and must not overwrite a value heard after it was asked for.
      model.takeRecord({ attributes: { binaryState: '1' } });
    };
    exec(answerWithNews, ...call);
  });
  await model.fetch();
  calls.mockRestore();
  expect(model.get('binaryState')).toBe('1');
});

/**
 * The root has to be named `plugins`, as `readCloudAnswer` gives nothing for an element of another
 * name.
 */
const xml = (body: string) =>
  new DOMParser().parseFromString(`<plugins>${body}</plugins>`, 'application/xml');

// In a list, `{"value":"4"}` and a bare "0" both become plain values. The "Â" before "®" comes
// from a wrongly decoded text and is dropped, while the one in "CHÂTEAU" belongs there and stays.
// Two `plugin` elements are read as a list instead of one record, so nothing is taken from them.
test.each([
  [
    'a list of attributes as text',
    { a: 1, attributeList: '{"Mode":{"value":"4"},"Time":"0"}' },
    { a: 1, Mode: '4', Time: '0' },
  ],
  ['a flat answer', { Mode: '0' }, { Mode: '0' }],
  ['a record', { properties: { name: 'A' }, attributes: { Mode: '0' } }, { name: 'A', Mode: '0' }],
  [
    'a record of the cloud',
    xml(`<plugin><friendlyName>CHÂTEAU VideroÂ®</friendlyName><other>1</other>
      <attributeLists><attribute><name>Mode</name><value>4</value></attribute></attributeLists></plugin>`),
    { friendlyName: 'CHÂTEAU Videro®', Mode: '4' },
  ],
  ['an answer about several devices', xml('<plugin/><plugin/>'), {}],
])('%s becomes attributes', (_name, answer, expected) => {
  model.validation = () => ({ Mode: { required: true } });
  expect(model.parse(answer)).toEqual(expected);
});
