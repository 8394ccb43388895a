/** What the phone still owes the devices. It is noted before a delivery, which the app may not live to end. */
import { local } from '../../common/storage.ts';
import type { RulesFile, StoredRule } from '../model/rows.ts';
import { addUnsent, redo } from '../model/unsent.ts';
import { readRules } from '../store/read.ts';
import { writeChange } from '../store/write.ts';

export interface Debt {
  /** The devices of its rules have the weeks of the phone's file, but for those in `rest`. */
  settle(rest: StoredRule[]): void;
  /** The phone's file is what it was before the change. */
  revoke(): void;
}

export const oweOnly = (rules: StoredRule[]): void =>
  rules.length ? local.undeliveredRules.set(rules) : local.undeliveredRules.remove();

const oweWeeks = (rules: StoredRule[]): void =>
  local.undeliveredRules.set([...(local.undeliveredRules.get() ?? []), ...rules]);

export function owe(before: RulesFile, after: RulesFile, touched: StoredRule[]): Debt {
  const [weeks, unsent] = [local.undeliveredRules.get(), local.unsentRules.get()];
  oweWeeks(touched);
  local.unsentRules.set(addUnsent(unsent ?? undefined, before, after));
  return {
    settle: rest => oweOnly([...(weeks ?? []), ...rest]),
    revoke: () => (unsent ? local.unsentRules.set(unsent) : local.unsentRules.remove()),
  };
}

/** For a file that was just fetched. */
export async function redoUnsent(): Promise<void> {
  const unsent = local.unsentRules.get();
  if (!unsent) return;
  const change = redo(unsent, await readRules());
  await writeChange(change);
  oweWeeks(change.put);
}
