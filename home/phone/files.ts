import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import sqlite from 'node-sqlite3-wasm';
import { Refusal } from '../faults.ts';

export type Statement = [sql: string, values?: (string | number | null)[]];

export interface Result {
  rows: Record<string, unknown>[];
  insertId: number;
  rowsAffected: number;
}

/** The phone's files. Whatever path the app names stands for a file in one folder of this home's own. */
export class Files {
  private folder?: string;

  path(name: string): string {
    if (/^\.*$/.test(basename(name))) throw new Refusal(`No such file: ${name}`);
    this.folder ??= mkdtempSync(join(tmpdir(), 'dalu-home-'));
    return join(this.folder, basename(name));
  }

  clear(): void {
    if (this.folder) rmSync(this.folder, { recursive: true, force: true });
    this.folder = undefined;
  }
}

/**
 * Statements about tables and rows. Others could reach files outside the home (ATTACH, VACUUM INTO, some
 * pragmas), or end the transaction half-way. Of a text with several statements only the first is run.
 */
const allowed =
  /^\s*(SELECT|INSERT|REPLACE|UPDATE|DELETE|WITH|CREATE|ALTER|DROP|PRAGMA\s+(table_info|user_version))\b(?!\s*\.)/i;

/** Runs the statements in one transaction: all of them take effect, or none. */
export function transact(file: string, statements: Statement[]): Result[] {
  const database = new sqlite.Database(file);
  try {
    // Nothing needs to outlive a crash, and nobody else has the file open.
    database.exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = MEMORY; PRAGMA synchronous = OFF');
    database.exec('BEGIN');
    const results = statements.map(([sql, values = []]) => {
      if (!allowed.test(sql)) throw new Refusal(`Not allowed: ${sql}`);
      const statement = database.prepare(sql);
      try {
        const rows = statement.all(values) as Result['rows'];
        const [told] = database.all('SELECT last_insert_rowid() AS insertId, changes() AS rowsAffected');
        return { rows, ...(told as Omit<Result, 'rows'>) };
      } finally {
        statement.finalize();
      }
    });
    database.exec('COMMIT');
    return results;
  } catch (error) {
    if (database.inTransaction) database.exec('ROLLBACK');
    throw error;
  } finally {
    database.close();
  }
}
