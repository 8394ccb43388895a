/*
 * Runs transact on real files in a temporary folder, to check that a refused statement undoes the
 * ones before it and that neither later statements nor odd paths leave other files.
 */
import { readdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { afterEach, expect, test } from 'vitest';
import { Files, transact } from './files.ts';

const files = new Files();
afterEach(() => files.clear());

test.each([
  "ATTACH 'OTHER' AS other",
  "/* SELECT */ attach 'OTHER' AS other",
  "; ATTACH 'OTHER' AS other",
  "VACUUM INTO 'OTHER'",
  "PRAGMA temp_store_directory = '/'",
  'COMMIT',
  'END',
  'SAVEPOINT half',
])('%s is refused, and takes its transaction along', sql => {
  const file = files.path('rules.db');
  const statement = sql.replace('OTHER', files.path('other.db'));
  expect(() => transact(file, [['CREATE TABLE RULES (Name)'], [statement]])).toThrow('Not allowed');
  expect(transact(file, [['PRAGMA table_info(RULES)']])[0]?.rows).toEqual([]);
});

test('nothing gets by behind an allowed statement, or by a path', () => {
  const file = files.path('../../rules.db');
  transact(file, [[`CREATE TABLE RULES (Name); COMMIT; VACUUM INTO '${files.path('other.db')}'`]]);
  expect(readdirSync(dirname(files.path('any')))).toEqual(['rules.db']);
  // The base name here is "..", which path refuses.
  expect(() => files.path('a/..')).toThrow();
});
