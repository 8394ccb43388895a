/** The door to the SQL files of the phone. */
import { ask } from './bridge.ts';
import { plugins } from './constants/services.ts';

export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

/** Values are bound, never written into a statement. */
export type Statement = [sql: string, values?: SqlValue[]];

/** All statements take effect, or none. Answers with the rows of each. */
export async function transaction(name: string, statements: Statement[]): Promise<SqlRow[][]> {
  const results = await ask<{ rows: SqlRow[] }[] | undefined>(plugins.DATABASE, 'transaction', [
    name,
    statements,
  ]);
  return statements.map((_, at) => results?.[at]?.rows ?? []);
}
