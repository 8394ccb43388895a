/*
 * Runs the store on real databases, which outlive a store object: stores with the same `dbName`
 * share one. Tests therefore delete theirs before they rely on its content.
 */
import { expect, test, vi } from 'vitest';
import { DocumentStore } from './documentStore.ts';

type Update = { status: number; version?: string };
const open = (key?: string) => new DocumentStore<Update>({ dbName: 'test', ...(key && { key }) });

test('a write keeps the members that it does not name, and needs no revision', async () => {
  const store = open();
  await store.delete();
  expect(await store.get('lamp')).toMatchObject({ status: 404 });

  await store.put('lamp', { status: 1, version: '2.0' });
  const first = await store.get('lamp');
  // The writes start together but queue by key, so each reads the revision that the one before it
  // left, and 4 is the last.
  await Promise.all([2, 3, 4].map(status => store.put('lamp', { status })));
  expect(await store.get('lamp')).toMatchObject({ _id: 'lamp', status: 4, version: '2.0' });

  // `first` carries an outdated `_rev`, which `put` drops in favour of the stored one.
  await store.put('lamp', first as Update);
  await store.remove('lamp');
  await store.put('lamp', { ...(first as Update), version: 'new' });
  expect(await open('lamp').get()).toMatchObject({ version: 'new' });
  await expect(store.remove('fan')).rejects.toMatchObject({ status: 404 });
});

test('a store that was deleted begins anew', async () => {
  const store = open('fan');
  await store.put({ status: 1 });
  await store.delete();
  expect(await store.getAll()).toEqual([]);
  await store.put({ status: 2 });
  expect(await store.getAll()).toMatchObject([{ id: 'fan', doc: { status: 2 } }]);
});

test('`set` writes each member as a document, and the hooks hear of it and translate it', async () => {
  const emit = vi.fn();
  const translateValue = (value: string) => `°${value}`;
  // The name holds "://", which has to be encoded before the library sees it.
  const store = new DocumentStore<{ value: string }>({ dbName: 'websql://settings', emit, translateValue });
  await store.delete();
  await store.set({ temperature: { value: 'F' }, oven: { value: 'F' } });
  await store.set('oven', { value: 'C' });
  expect(await store.get('temperature')).toMatchObject({ value: 'F', i18n: '°F' });
  // The first two calls came from the `set` with two members.
  expect(emit.mock.calls.slice(2)).toEqual([['oven', { value: 'C' }]]);
  // Only `get` adds the translation; it is not stored.
  expect((await store.getAll())[0]!.doc).not.toHaveProperty('i18n');
});
