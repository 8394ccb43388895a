import type { Extension } from '../imra/extensions.ts';
import { DocumentStore } from '../libs/documentStore.ts';

declare module '../imra/sandbox.ts' {
  interface Sandbox {
    DocumentStore: typeof DocumentStore;
  }
}

export const dataInterface: Extension = {
  name: 'dataInterface',
  initialize({ sandbox }) {
    sandbox.DocumentStore = DocumentStore;
  },
};
