/*
 * Puts a getter on the root sandbox that builds a new tracker at each read, for the sandbox it is
 * read through, so no tracker is shared between reads.
 */
import type { Extension } from '../imra/extensions.ts';
import type { Sandbox } from '../imra/sandbox.ts';
import { Tracking } from '../libs/serializationTracking/tracking.ts';

declare module '../imra/sandbox.ts' {
  interface Sandbox {
    /** Finds where to buy what the widget's device uses up. */
    readonly SerializationTracking: Tracking;
  }
}

export const serializationTracking: Extension = {
  name: 'serializationTracking',
  initialize({ sandbox: root }) {
    Object.defineProperty(root, 'SerializationTracking', {
      get(this: Sandbox) {
        return new Tracking({ sandbox: this });
      },
    });
  },
};
