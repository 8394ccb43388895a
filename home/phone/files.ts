import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import sqlite from 'node-sqlite3-wasm';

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
    this.folder ??= mkdtempSync(join(tmpdir(), 'dalu-home-'));
    return join(this.folder, basename(name));
  }

  clear(): void {
    if (this.folder) rmSync(this.folder, { recursive: true, force: true });
    this.folder = undefined;
  }
}

/** Runs the statements in one transaction: all of them take effect, or none. */
export function transact(file: string, statements: Statement[]): Result[] {
  const database = new sqlite.Database(file);
  try {
    database.exec('BEGIN');
    const results = statements.map(([sql, values = []]) => {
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
