/** Changes that only the phone's file has. A download replaces that file, and they must outlive it. */
import type { Change } from './change.ts';
import { type HomeLocation, isEnabled, nextRuleId, type RulesFile, type StoredRule } from './rows.ts';

/** A rule as the devices may have it, and as the phone has it. One of them is missing from a new or deleted rule. */
interface Edit {
  was?: StoredRule;
  is?: StoredRule;
}

export interface Unsent {
  edits: Edit[];
  location?: HomeLocation;
}

const isEqual = (one: unknown, other: unknown): boolean => JSON.stringify(one) === JSON.stringify(other);

const byId = ({ rules }: RulesFile) => new Map(rules.map(rule => [rule.RuleID, rule]));

/** With one more change, which made `after` of `before`. */
export function addUnsent(unsent: Unsent | undefined, before: RulesFile, after: RulesFile): Unsent {
  const edits = [...(unsent?.edits ?? [])];
  const [old, now] = [byId(before), byId(after)];
  for (const id of new Set([...old.keys(), ...now.keys()])) {
    const [was, is] = [old.get(id), now.get(id)];
    if (isEqual(was, is)) continue;
    const at = edits.findIndex(edit => edit.is?.RuleID === id);
    if (at < 0) edits.push({ was, is });
    // A new rule that goes again may have reached a device all the same.
    else edits[at] = { was: edits[at]!.was ?? (is ? undefined : was), is };
  }
  const hasMoved = !isEqual(before.location, after.location);
  return { edits, location: hasMoved ? after.location : unsent?.location };
}

/** Whether two rules of one id are one rule, which somebody has renamed or changed, and not two that share the id. */
const isSame = (one: StoredRule, other: StoredRule): boolean =>
  isEqual(one.rows, other.rows) ||
  (one.Name === other.Name &&
    one.rows.some(({ DeviceID }) => other.rows.some(row => row.DeviceID === DeviceID)));

/** What the edit has changed is as the edit left it, and the rest as another phone may have made it. */
function merge(there: StoredRule, was: StoredRule, is: StoredRule): StoredRule {
  const names = Object.keys({ ...was, ...is }) as (keyof StoredRule)[];
  const changed = names.filter(name => !isEqual(was[name], is[name]));
  const merged = { ...there, ...Object.fromEntries(changed.map(name => [name, is[name]])) };
  return isEqual(merged, there) ? there : merged;
}

/** What brings them into a file, whether that has them already or not, and how they stand in it. */
export function redo(
  unsent: Unsent,
  file: RulesFile,
): { change: Change & Required<Pick<Change, 'remove' | 'put'>>; unsent: Unsent } {
  const rules = byId(file);
  const remove: string[] = [];

  function redoEdit({ was, is }: Edit): Edit[] {
    const id = (was ?? is)!.RuleID;
    const there = rules.get(id);
    if (was && there && (isSame(there, was) || (is && isSame(there, is)))) {
      if (is) rules.set(id, merge(there, was, is));
      else if (rules.delete(id)) remove.push(id);
      return [{ was, is }];
    }
    if (!is || isEqual(there, is)) return [{ was, is }];
    // Another phone has deleted the rule. Only one that is to run comes back.
    if (was && !isEnabled(is)) return [];
    const placed = there ? { ...is, RuleID: nextRuleId({ rules: [...rules.values()] }) } : is;
    rules.set(placed.RuleID, placed);
    return [{ is: placed }];
  }

  const edits = unsent.edits.flatMap(redoEdit);
  const put = [...rules.values()].filter(rule => !file.rules.includes(rule));
  return { change: { remove, put, location: unsent.location }, unsent: { ...unsent, edits } };
}
