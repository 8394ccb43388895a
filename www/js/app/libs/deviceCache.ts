/** What was last known of each device, so that its tile can show it before the shell has answered. */
import { values as allValues, del, get, update } from 'idb-keyval';
import type { Values } from '../../common/device_record.ts';
import { local } from '../../common/storage.ts';
import { isWeb } from '../features/app/platform.ts';

/** A device's model, as far as the cache needs it. */
export interface CacheableModel {
  attributes: Values;
  baseObject: {
    information: { udn: string };
    properties?: object;
    attributes?: object;
    deviceCapabilities?: object;
  };
  set(name: string, value: unknown): unknown;
}

export type CachedDevice = Values & {
  /** The device's UDN. */
  _id: string;
  key: string;
  timestamp: number;
  /** How often it was written. */
  _rev: number;
};

const PREFIX = 'websql://daluSmartDevices:';

/** The values that the device's record holds. They belong to the record, and the cache's are older. */
const recorded = ({ baseObject }: CacheableModel): Values => ({
  ...baseObject.properties,
  ...baseObject.attributes,
  ...baseObject.deviceCapabilities,
});

const omit = (values: Values, isOmitted: (name: string) => unknown): Values =>
  Object.fromEntries(Object.entries(values).filter(([name]) => !isOmitted(name)));

export class DeviceCache {
  /** Devices written since the page was loaded. */
  private written = new Set<string>();

  getKey(model: CacheableModel): string {
    return model.baseObject.information.udn;
  }

  /** What is known besides the device's record, or nothing. */
  async get(model: CacheableModel): Promise<CachedDevice | undefined> {
    const stored = await get<CachedDevice>(PREFIX + this.getKey(model));
    const record = recorded(model);
    return stored && (omit(stored, name => record[name] !== undefined) as CachedDevice);
  }

  /** The first write after a page load keeps what the model doesn't have; later ones replace everything. */
  async put(model: CacheableModel): Promise<{ id: string; rev: number }> {
    const id = this.getKey(model);
    const key = PREFIX + id;
    const record = recorded(model);
    const values = omit(model.attributes, name => record[name] || name === 'sandbox' || name === 'Component');
    const isFirst = !this.written.has(id);
    this.written.add(id);

    let rev = 1;
    await update<CachedDevice>(key, stored => {
      rev = (stored?._rev ?? 0) + 1;
      return { ...(isFirst && stored), ...values, _id: id, key, timestamp: Date.now(), _rev: rev };
    });
    if (isFirst) noteDiscovery(key);
    model.set('_rev', rev);
    return { id, rev };
  }

  /** Lists nothing on a phone, where it is the shell that knows which devices there are. */
  async getAll(): Promise<{ total_rows: number; rows: { doc: CachedDevice }[] } | undefined> {
    if (!isWeb()) return undefined;
    const docs = (await allValues<CachedDevice>()).filter(stored => stored?.key?.startsWith(PREFIX));
    return { total_rows: docs.length, rows: docs.map(doc => ({ doc })) };
  }

  /** Writes some values beside those that are stored, which become no fresher by it. Answers with them all. */
  async amend(id: string, values: Values): Promise<CachedDevice> {
    const key = PREFIX + id;
    let amended!: CachedDevice;
    await update<CachedDevice>(key, stored => {
      amended = { _id: id, key, timestamp: 0, _rev: 0, udn: id, ...stored, ...values };
      return amended;
    });
    return amended;
  }

  async remove({ _id }: { _id: string }): Promise<void> {
    await del(PREFIX + _id);
  }
}

function noteDiscovery(key: string): void {
  const discovered = local.discoveredDevices.get() ?? {};
  if (!(key in discovered)) local.discoveredDevices.set({ ...discovered, [key]: Date.now() });
}

/** The device that a key of the discovered ones stands for. */
export const udnOf = (key: string): string => key.replace(PREFIX, '');

/** These devices were there until now. */
export function noteSeen(udns: readonly string[]): void {
  const seen = Object.fromEntries(udns.map(udn => [PREFIX + udn, Date.now()]));
  local.discoveredDevices.set({ ...local.discoveredDevices.get(), ...seen });
}

export const deviceCache = new DeviceCache();
