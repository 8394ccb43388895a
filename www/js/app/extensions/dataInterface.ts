/*
 * Gives the core the function that loads the data interface, and the sandbox the DocumentStore
 * class.
 */
import { loadDataInterface } from '../features/dataInterface/load.ts';
import type { Extension } from '../imra/extensions.ts';
import { DocumentStore } from '../libs/documentStore.ts';

declare module '../imra/sandbox.ts' {
  interface Core {
    dataInterface: typeof loadDataInterface;
  }
  interface Sandbox {
    DocumentStore: typeof DocumentStore;
  }
}

export const dataInterface: Extension = {
  name: 'dataInterface',
  initialize({ core, sandbox }) {
    // Handed over without being called, so initializing doesn't start the load.
    core.dataInterface = loadDataInterface;
    sandbox.DocumentStore = DocumentStore;
  },
};
