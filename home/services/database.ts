import { basename } from 'node:path';
import { Refusal } from '../device.ts';
import { rulesFile, type Statement, transact } from '../rules_database.ts';
import type { Service } from './service.ts';

/** SQL on a file of the phone: `transaction` [database name, list of [statement, values]]. */
export const database: Service = {
  transaction: (home, [name, statements]: [string, Statement[]]) => {
    try {
      return transact(rulesFile(home, basename(name)), statements);
    } catch (error) {
      throw new Refusal(String(error));
    }
  },
};
