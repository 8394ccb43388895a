/** Yes and no as device records, storage and the shell write them: often as text, where "false" means no. */
export const isTrue = (value: unknown): boolean =>
  Boolean(value) && !['false', '0', ''].includes(String(value).trim().toLowerCase());
