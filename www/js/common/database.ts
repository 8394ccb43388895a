/** The door to the SQL files of the phone. */
import { ask } from './bridge.ts';
import { plugins } from './constants/services.ts';

export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

/** Values are bound, never written into a statement. */
export type Statement = [sql: string, values?: SqlValue[]];

type Results = { rows?: SqlRow[] | null }[] | undefined;

/** All statements take effect, or none. Answers with the rows of each. */
export async function transaction(name: string, statements: Statement[]): Promise<SqlRow[][]> {
  const answer = await ask<Results | string>(plugins.DATABASE, 'transaction', [name, statements]);
  // Where nothing was asked for, any text may say that it is done.
  const isList = typeof answer === 'string' && answer.startsWith('[');
  const results: Results = isList ? JSON.parse(answer) : answer;
  return statements.map((_, at) => results?.[at]?.rows ?? []);
}
