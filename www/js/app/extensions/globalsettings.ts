/** Settings of the whole app that widgets read. */
import { local, session } from '../../common/storage.ts';
import type { Extension } from '../imra/extensions.ts';
import type { Sandbox } from '../imra/sandbox.ts';

const entries = { tempUnit: local.tempUnit };
type Key = keyof typeof entries;

export interface GlobalSettings {
  /** Rejects when nobody has chosen a value. */
  get(key: Key): Promise<{ key: Key; value: string; i18n: string }>;
  /** Takes over what was chosen in the page app since the last look. */
  checkForChanges(): void;
}

declare module '../imra/sandbox.ts' {
  interface SandboxEvents {
    'global.settings': [{ key: Key; value: string }];
  }
  interface Sandbox {
    globalsettings: GlobalSettings;
  }
}

const createSettings = (root: Sandbox): GlobalSettings => ({
  async get(key) {
    const value = entries[key].get();
    if (!value) throw undefined;
    return { key, value, i18n: root.i18n.t(`globalsettings.${value}`) };
  },

  checkForChanges() {
    const chosen = session.globalsettings.get()?.temperature;
    session.globalsettings.remove();
    if (!chosen) return;
    const value = chosen.value === 'C' ? '0' : '1';
    local.tempUnit.set(value);
    root.emit('global.settings', { key: 'tempUnit', value });
  },
});

export const globalsettings: Extension = {
  name: 'globalsettings',
  initialize({ sandbox }) {
    sandbox.globalsettings = createSettings(sandbox);
  },
};
