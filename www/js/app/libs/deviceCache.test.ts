/*
 * Runs the cache against IndexedDB, emptied before each test together with the note of discovered
 * devices. A model's own attributes are what gets stored, and its `baseObject` is the device's
 * record, whose values the cache leaves out. A new `DeviceCache` stands for a page load, because
 * each instance remembers for itself what it has written.
 */
import { clear } from 'idb-keyval';
import { beforeEach, expect, test } from 'vitest';
import { local } from '../../common/storage.ts';
import { Model } from '../plugins/view.overrides.ts';
import { DeviceCache } from './deviceCache.ts';

// biome-ignore lint/suspicious/noExplicitAny: any attributes will do
function device(attributes: any, recorded: object = {}) {
  const baseObject = { information: { udn: 'uuid:Socket-1' }, attributes: recorded };
  return Object.assign(new Model(attributes), { baseObject });
}

beforeEach(async () => {
  await clear();
  local.discoveredDevices.remove();
});

test('the first write after a page load keeps what was stored, later ones replace it', async () => {
  const cache = new DeviceCache();
  expect(await cache.get(device({}))).toBeUndefined();
  await cache.put(device({ mode: 1, serial: 'A1' }));
  const discovered = local.discoveredDevices.get();
  expect(Object.keys(discovered!)).toEqual(['websql://daluSmartDevices:uuid:Socket-1']);

  const later = new DeviceCache();
  // Revision 2 is the stored 1 plus one. `serial` survives because this instance has not written
  // the device before.
  expect(await later.put(device({ mode: 2 }))).toEqual({ id: 'uuid:Socket-1', rev: 2 });
  expect(await later.get(device({}))).toMatchObject({ mode: 2, serial: 'A1', _rev: 2 });

  const model = device({ mode: 3 });
  await later.put(model);
  expect(model.get('_rev')).toBe(3);
  // The second write of the same instance replaces everything, so `serial` is gone.
  expect(await later.get(device({}))).not.toHaveProperty('serial');
  // A known key keeps the time at which it was first noted.
  expect(local.discoveredDevices.get()).toEqual(discovered);

  await later.remove({ _id: 'uuid:Socket-1' });
  expect(await later.get(device({}))).toBeUndefined();
});

test('an appliance that is off now does not come back on', async () => {
  const cache = new DeviceCache();
  await cache.put(device({ mode: 4, label: 'x' }));
  // The record's 0 counts as a value, so it hides the cached 4.
  expect(await cache.get(device({}, { mode: 0 }))).not.toHaveProperty('mode');
  expect(await cache.get(device({}, { mode: '' }))).toMatchObject({ label: 'x' });
});

test('a plain browser lists its records, and a phone none', async () => {
  const cache = new DeviceCache();
  await cache.put(device({}));
  expect(await cache.getAll()).toMatchObject({ total_rows: 1, rows: [{ doc: { _id: 'uuid:Socket-1' } }] });
  window.nativeBridge = { exec() {} };
  const listed = await cache.getAll();
  // Goes before the expectation, so that a failure leaves no bridge to later tests.
  delete window.nativeBridge;
  expect(listed).toBeUndefined();
});
