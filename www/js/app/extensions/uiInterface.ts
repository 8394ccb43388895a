import { uiInterface as service } from '../features/uiInterface/notIos.ts';
import type { Extension } from '../imra/extensions.ts';

declare module '../imra/sandbox.ts' {
  interface Sandbox {
    uiInterface: typeof service;
  }
}

/**
 * Puts the one shared service object on the sandbox at initialization, where widgets can reach it
 * without an import.
 */
export const uiInterface: Extension = {
  name: 'uiInterface',
  initialize({ sandbox }) {
    sandbox.uiInterface = service;
  },
};
