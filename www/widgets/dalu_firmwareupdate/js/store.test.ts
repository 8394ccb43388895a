/*
 * Writes documents straight into the database that `loadRecords` opens under the same name, so
 * both must keep that name. The text "3" has to come back as the number 3.
 */
import { expect, test } from 'vitest';
import { DocumentStore } from '../../../js/app/libs/documentStore.ts';
import { loadRecords } from './store.ts';

test('a code that an older app has stored as text is read, and a document of no device passed over', async () => {
  const store = new DocumentStore<{ udn?: string; status: unknown }>({ dbName: 'firmwareUpdateDB' });
  await store.put('uuid:Socket-1', { udn: 'uuid:Socket-1', status: '3' });
  await store.put('nobody', { status: 3 });
  expect(await loadRecords()).toMatchObject([{ udn: 'uuid:Socket-1', status: 3 }]);
  await store.delete();
});
