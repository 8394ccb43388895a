/** The records between two page loads. While the page lives, those in memory are what counts. */
import { isEqual } from 'underscore';
import { DocumentStore } from '../../../js/app/libs/documentStore.ts';
import { readCode } from '../../../js/common/constants/firmware.ts';
import type { FirmwareUpdateRecord, Records } from './records.ts';

const store = new DocumentStore<FirmwareUpdateRecord>({ dbName: 'firmwareUpdateDB' });
const complain = (error: unknown): void => console.warn('dalu_firmwareupdate: the store has failed.', error);

/** A write leaves the members that it doesn't name. */
const blank = { status: undefined, isStarted: undefined, reported: undefined };

let writing = Promise.resolve();

/** An older app kept what the shell had handed over as it came. */
export async function loadRecords(): Promise<Records> {
  try {
    const documents = (await store.getAll()).map(({ doc }) => doc);
    return documents.filter(({ udn }) => udn).map(doc => ({ ...doc, status: readCode(doc.status) }));
  } catch (error) {
    complain(error);
    return [];
  }
}

/** Returns whether there were any. */
export function saveChanges(before: Records, after: Records): boolean {
  const changed = after.filter(record => !before.some(old => isEqual(old, record)));
  const gone = before.filter(({ udn }) => !after.some(record => record.udn === udn));
  const writes = [
    ...changed.map(record => store.put(record.udn, { ...blank, ...record })),
    ...gone.map(({ udn }) => store.remove(udn)),
  ];
  writing = Promise.all([writing, ...writes.map(write => write.catch(complain))]).then(() => {});
  return writes.length > 0;
}

/** Resolves when the changes so far would outlive the page. */
export const allSaved = (): Promise<void> => writing;
