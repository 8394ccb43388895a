import { Refusal } from '../faults.ts';
import { type Statement, transact } from '../phone/files.ts';
import type { Service } from './service.ts';

/** SQL on a file of the phone: `transaction` [database name, list of [statement, values]]. */
export const database: Service = {
  transaction: (home, [name, statements]: [string, Statement[]]) => {
    try {
      return transact(home.phone.files.path(`${name}.db`), statements);
    } catch (error) {
      throw new Refusal(String(error));
    }
  },
};
