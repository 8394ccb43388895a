/** What the phone still owes the devices. It is noted before a change is written, for the app may close at any time. */

import { affectedRules, type Change } from '../model/change.ts';
import type { RulesFile, StoredRule } from '../model/rows.ts';
import { addUnsent, redo } from '../model/unsent.ts';
import { readRules } from '../store/read.ts';
import { ruleLocal } from '../store/storage.ts';
import { writeChange } from '../store/write.ts';

export interface Debt {
  /** The change has made this file, and the devices of these rules have to hear of it. */
  confirm(after: RulesFile, touched: StoredRule[]): void;
  /** The devices of its rules have the weeks of the phone's file, but for those in `rest`. */
  settle(rest: StoredRule[]): void;
  /** The phone's file is what it was before the change. */
  revoke(): void;
}

export const oweOnly = (rules: StoredRule[]): void =>
  rules.length ? ruleLocal.undeliveredRules.set(rules) : ruleLocal.undeliveredRules.remove();

const oweWeeks = (rules: StoredRule[]): void =>
  ruleLocal.undeliveredRules.set([...(ruleLocal.undeliveredRules.get() ?? []), ...rules]);

export function owe(change: Change, before: RulesFile): Debt {
  const [weeks, unsent] = [ruleLocal.undeliveredRules.get(), ruleLocal.unsentRules.get()];
  const settle = (rest: StoredRule[]) => oweOnly([...(weeks ?? []), ...rest]);
  oweWeeks([...affectedRules(change, before), ...(change.put ?? [])]);
  return {
    confirm(after, touched) {
      ruleLocal.unsentRules.set(addUnsent(unsent ?? undefined, before, after));
      settle(touched);
    },
    settle,
    revoke: () => (unsent ? ruleLocal.unsentRules.set(unsent) : ruleLocal.unsentRules.remove()),
  };
}

/** For a file that was just fetched. */
export async function redoUnsent(): Promise<void> {
  const owed = ruleLocal.unsentRules.get();
  if (!owed) return;
  const file = await readRules();
  const { change, unsent } = redo(owed, file);
  await writeChange(change);
  ruleLocal.unsentRules.set(unsent);
  const removed = file.rules.filter(({ RuleID }) => change.remove.includes(RuleID));
  oweWeeks([...removed, ...change.put]);
}
