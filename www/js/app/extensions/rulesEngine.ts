import type { Extension } from '../imra/extensions.ts';
import { Engine } from '../libs/rulesEngine/engine.ts';

declare module '../plugins/view.overrides.ts' {
  /** All that an appliance's views can do with its rules. */
  interface RulesEngine extends Omit<Engine, 'collection' | 'getTemplates'> {}
}

export const rulesEngine: Extension = {
  name: 'rulesEngine',
  initialize({ sandbox }) {
    sandbox.RulesEngine = Engine;
  },
};
