/** Things that widgets remember for a while. */
import type { Extension } from '../imra/extensions.ts';
import type { Sandbox } from '../imra/sandbox.ts';

declare module '../imra/sandbox.ts' {
  interface Util {
    storage: typeof storage;
  }
  interface Sandbox {
    /** Remembers a value for this device, or for this widget when it has none, for 5000 seconds. */
    setItem(key: string, value: unknown): boolean;
    getItem<Value>(key: string): Value | undefined;
    removeItem(key: string): void;
  }
}

export interface Item<Value = unknown> {
  /** Times in milliseconds. */
  expire: number;
  data: Value;
  stamp: number;
}

/** A device's widget is started with the device's record, so its sandbox knows the UDN before its model does. */
type DeviceSandbox = Sandbox & { information?: { udn: string } };

const DEFAULT_EXPIRY = 5000;

export const storage = {
  /** `expiry` is in seconds. False when the phone has no room left. */
  setItem(key: string, data: unknown, expiry = 0): boolean {
    const stamp = Date.now();
    const item: Item = { expire: stamp + (expiry || DEFAULT_EXPIRY) * 1000, data, stamp };
    try {
      localStorage.setItem(key, JSON.stringify(item));
      return true;
    } catch (error) {
      console.warn(`No room for "${key}"`, error);
      return false;
    }
  },

  getItem<Value>(key: string): Item<Value> | undefined {
    let item: Item<Value> | null;
    try {
      item = JSON.parse(localStorage.getItem(key) ?? 'null');
    } catch {
      return undefined;
    }
    if (!item || !(item.expire > 0 && item.expire < Date.now())) return item ?? undefined;
    storage.removeItem(key);
    return undefined;
  },

  removeItem(key: string): void {
    localStorage.removeItem(key);
  },
};

export const storageExtension: Extension = {
  name: 'storage',

  initialize({ core, sandbox }) {
    core.util.storage = storage;
    const keyOf = ({ model, information, ref }: DeviceSandbox, key: string) =>
      `${model?.id || information?.udn || ref}-${key}`;

    sandbox.setItem = function (key, value) {
      return storage.setItem(keyOf(this, key), value);
    };
    sandbox.getItem = function <Value>(key: string) {
      return storage.getItem<Value>(keyOf(this, key))?.data;
    };
    sandbox.removeItem = function (key) {
      storage.removeItem(keyOf(this, key));
    };
  },
};
