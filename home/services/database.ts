import { Refusal } from '../faults.ts';
import { type Statement, transact } from '../phone/files.ts';
import type { Service } from './service.ts';

/** SQL on a file of the phone: `transaction` [database name, list of [statement, values]]. */
export const database: Service = {
  transaction: (home, [name, statements]: [string, Statement[]]) => {
    // A shell may keep them to itself.
    if (statements.some(([sql]) => /^\s*PRAGMA/i.test(sql))) throw new Refusal('Not allowed: a pragma');
    const { files, settings } = home.phone;
    try {
      const results = transact(files.path(`${name}.db`), statements);
      return settings.rowsAsText ? JSON.stringify(results, (_, value) => value ?? undefined) : results;
    } catch (error) {
      throw new Refusal(String(error));
    }
  },
};
