import { expect, test } from 'vitest';
import { notesOf, payloadOf, readAnswer } from './offers.ts';
import type { FirmwareUpdateRecord } from './records.ts';

const record = (udn: string, more: Partial<FirmwareUpdateRecord> = {}) => ({ udn, timestamp: 1, ...more });

test.each([
  ['Fixes\n• One\r\n• Two ', 'Fixes<ul><li>One</li><li>Two</li></ul>'],
  ['Fixes\n\u00e2\u0080\u00a2 One • and a half', 'Fixes<ul><li>One • and a half</li></ul>'],
  ['<img onerror=x>\n• <li>', '&lt;img onerror=x&gt;<ul><li>&lt;li&gt;</li></ul>'],
  [undefined, ''],
])('release notes %j', (releaseNotes, markup) =>
  expect(notesOf([record('a', { releaseNotes })])[0]!.releaseNotes).toBe(markup),
);

test('a model has one note, under the last name that it was given', () => {
  const notes = notesOf([
    record('a', { modelCode: 'A', defaultFriendlyName: 'First' }),
    record('b', { modelCode: 'B', productType: 'socket' }),
    record('c', { modelCode: 'A', defaultFriendlyName: 'Second', wasDiscovered: true }),
  ]);
  expect(notes).toMatchObject([
    { displayName: 'Second', wasDiscovered: true },
    { displayName: 'switch', wasDiscovered: false },
  ]);
});

test('bulbs are started first, each model in one entry', () => {
  const bulb = (udn: string, modelCode: string) => record(udn, { modelCode, bridgeUDN: 'link' });
  const plug = record('plug', { modelCode: 'A', models: ['A'], tags: [], reported: 4 });
  const payload = payloadOf([plug, bulb('1', 'A'), bulb('2', 'B'), bulb('3', 'A')]);
  expect(payload.map(({ udn }) => udn)).toEqual(['1,3', '2', 'plug']);
  expect(payload[2]).toEqual({ udn: 'plug', modelCode: 'A', timestamp: 1, delayStart: 0 });
});

test('an answer is read with and without its wrapping', () => {
  const list = { daluDeviceFirmwares: [{ firmwares: [] }, { uniqueId: 'a', firmwares: [{}] }] };
  for (const answer of [list, { updates: list }])
    expect(readAnswer(JSON.stringify(answer)).entries).toMatchObject([{ uniqueId: 'a' }]);
  expect(readAnswer({}).entries).toEqual([]);
});
