import { join } from 'node:path';
import sqlite from 'node-sqlite3-wasm';
import type { Home } from './home.ts';

export type Statement = [sql: string, values?: (string | number | null)[]];

export interface Result {
  rows: Record<string, unknown>[];
  insertId: number;
  rowsAffected: number;
}

/** The file that the devices and the cloud read too. The app creates its tables. */
export const rulesFile = (home: Home, name = 'pluginrules2'): string => join(home.folder, `${name}.db`);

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
