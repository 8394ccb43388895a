/** Small documents that widgets keep on the phone, in stores by name. */

import { allEnded, type Queue, queue } from '../../common/promises.ts';
import { Emitter } from './emitter.ts';

/** A document as it comes out of the store. */
export type Stored<Data> = Data & { _id: string; _rev: string; timestamp: number; i18n?: string };

/** What `get` answers for a key that was never written. */
export interface NotFound {
  status: 404;
}

type Database<Data> = PouchDB.Database<Data & { timestamp: number }>;

const databases = new Map<string, Promise<PouchDB.Database>>();
const writes = new Map<string, Queue>();

async function open(name: string): Promise<PouchDB.Database> {
  const { default: PouchDB } = await import('pouchdb-browser');
  // The library takes what stands before "://" for a kind of storage, and browsers have lost some kinds.
  const database = new PouchDB(encodeURIComponent(name));
  await database.info();
  return database;
}

/** Each write starts from what the one before it has left. */
function inOrder<Result>(key: string, write: () => Promise<Result>): Promise<Result> {
  if (!writes.has(key)) writes.set(key, queue());
  return writes.get(key)!(write);
}

const isMissing = (error: unknown): error is NotFound => (error as NotFound).status === 404;

export interface StoreOptions<Data> {
  dbName: string;
  /** With a key, the store is about that one document unless told otherwise. */
  key?: string;
  /** Gives a document whose `value` is a text the words for it, as `i18n`. */
  translateValue?(value: string): string;
  /** Hears of each write that has succeeded. */
  emit?(key: string, data: Partial<Data>): void;
}

export interface DocumentStore<Data extends object> extends StoreOptions<Data> {}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor copies the options
export class DocumentStore<Data extends object> extends Emitter {
  /** The open store, from its first use on. */
  db?: Database<Data>;

  constructor(options: StoreOptions<Data>) {
    super();
    Object.assign(this, options);
  }

  /** Opens the store, once for all that name it. */
  async createDatabase(): Promise<Database<Data>> {
    let database = databases.get(this.dbName);
    if (!database) {
      database = open(this.dbName);
      databases.set(this.dbName, database);
      database.catch(() => databases.delete(this.dbName));
    }
    this.db = (await database) as Database<Data>;
    return this.db;
  }

  async getAll(): Promise<{ id: string; doc: Stored<Data> }[]> {
    const { rows } = await (await this.createDatabase()).allDocs({ include_docs: true });
    return rows as { id: string; doc: Stored<Data> }[];
  }

  async get(key = this.key!): Promise<Stored<Data> | NotFound> {
    const stored = await this.read(key);
    const { value } = stored as { value?: unknown };
    return typeof value === 'string' && this.translateValue
      ? { ...(stored as Stored<Data>), i18n: this.translateValue(value) }
      : stored;
  }

  private async read(key: string): Promise<Stored<Data> | NotFound> {
    const database = await this.createDatabase();
    try {
      return await database.get(key);
    } catch (error) {
      if (isMissing(error)) return error;
      throw error;
    }
  }

  /** Writes the given members and leaves the document's others as they are. */
  put(data: Partial<Data>): Promise<PouchDB.Core.Response>;
  put(key: string, data: Partial<Data>): Promise<PouchDB.Core.Response>;
  put(...given: [Partial<Data>] | [string, Partial<Data>]): Promise<PouchDB.Core.Response> {
    const [key, data] = given.length === 1 ? [this.key!, given[0]] : [given[0] || this.key!, given[1]];
    return inOrder(`${this.dbName} ${key}`, async () => {
      const database = await this.createDatabase();
      const stored = await this.read(key);
      // Data that was read before carries the revision of that time.
      const { _rev, ...members } = data as Partial<Stored<Data>>;
      const before = isMissing(stored) ? {} : stored;
      const answer = await database.put({
        ...before,
        _id: key,
        timestamp: Date.now(),
        ...members,
      } as Stored<Data>);
      this.emit?.(key, data);
      return answer;
    });
  }

  /** Like `put`. Where neither the call nor the store has a key, each member of the object is a document. */
  set(data: Partial<Data> | Record<string, Partial<Data>>): Promise<unknown>;
  set(key: string, data: Partial<Data>): Promise<unknown>;
  async set(given: string | object, data?: Partial<Data>): Promise<unknown> {
    if (typeof given === 'string') return this.put(given, data!);
    if (this.key) return this.put(given);
    return allEnded(Object.entries(given).map(([key, data]) => this.put(key, data)));
  }

  /** Rejects with the store's error, also when there is no such document. */
  remove(key = this.key!): Promise<PouchDB.Core.Response> {
    return inOrder(`${this.dbName} ${key}`, async () => {
      const database = await this.createDatabase();
      return database.remove(await database.get(key));
    });
  }

  /** Destroys the store with all documents. The next use begins an empty one. */
  async delete(): Promise<void> {
    const database = await this.createDatabase();
    databases.delete(this.dbName);
    await database.destroy();
  }
}
