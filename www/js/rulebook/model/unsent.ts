/** Changes that only the phone's file has. A download replaces that file, and they must outlive it. */
import { ruleState } from '../../common/constants/rules.ts';
import { type Change, changed } from './change.ts';
import { doesTheSame, findEdited, findRule, isEqual, mergeRule, sharesDevice } from './merge.ts';
import { type HomeLocation, isEnabled, nextRuleId, type RulesFile, type StoredRule } from './rows.ts';

/** A rule as the devices have it, and as the phone has made it. One of them is missing from a new or deleted rule. */
export interface Edit {
  was?: StoredRule;
  is?: StoredRule;
  /** As it was handed over without an answer. The devices may have had it since, and another phone changed it. */
  handed?: StoredRule;
}

export interface Unsent {
  /** Of the devices' file that the phone has changed. */
  version: number;
  edits: Edit[];
  location?: HomeLocation;
}

const ruleOf = ({ rules }: RulesFile, id?: string) => rules.find(({ RuleID }) => RuleID === id);

/** With what has made `after` of `before`. Nothing when that leaves no change. */
export function addUnsent(unsent: Unsent, before: RulesFile, after: RulesFile): Unsent | undefined {
  const edits = [...unsent.edits];
  for (const id of new Set([...before.rules, ...after.rules].map(({ RuleID }) => RuleID))) {
    const [was, is] = [ruleOf(before, id), ruleOf(after, id)];
    if (isEqual(was, is)) continue;
    const at = edits.findIndex(edit => edit.is?.RuleID === id);
    const earlier = edits[at];
    if (!earlier) edits.push({ was, is });
    else if (is || earlier.was || earlier.handed) edits[at] = { ...earlier, is };
    else edits.splice(at, 1);
  }
  const location = isEqual(before.location, after.location) ? unsent.location : after.location;
  return edits.length || location ? { ...unsent, edits, location } : undefined;
}

/** From now on the devices may have them. */
export const handOver = (unsent: Unsent): Unsent => ({
  ...unsent,
  edits: unsent.edits.map(edit => ({ ...edit, handed: edit.is ?? edit.handed })),
});

/** What the phone's own file still lacks of them: the app may have closed before they were written. */
export function writeAgain({ edits, location }: Unsent, file: RulesFile): Change {
  const put = edits.flatMap(({ is }) => (is && !isEqual(ruleOf(file, is.RuleID), is) ? is : []));
  const deleted = edits.flatMap(({ was, is }) => (was && !is && ruleOf(file, was.RuleID) ? was.RuleID : []));
  return {
    remove: deleted.filter(id => !edits.some(({ is }) => is?.RuleID === id)),
    put,
    ...(location && !isEqual(location, file.location) && { location }),
  };
}

/** The rule among those of a newer file. A new one can't be there unless it was given to somebody. */
function findThere(rules: StoredRule[], { was, is, handed }: Edit): StoredRule | undefined {
  const find = is ? findEdited : findRule;
  const found = (known?: StoredRule) => known && find(rules, known);
  if (was) return found(was) ?? found(handed) ?? found(is);
  const there = found(handed);
  // Two phones may call a new rule alike, and give it the same id.
  if (there && handed && (doesTheSame(there, handed) || sharesDevice(there, handed))) return there;
  return rules.find(rule => isEqual(rule, is));
}

/** What makes them anew in a file that has come since, as far as that hasn't got them already. */
export function redo({ edits, location }: Unsent, file: RulesFile): Change {
  const rules = new Map(file.rules.map(rule => [rule.RuleID, rule]));
  for (const edit of edits) {
    const { was, is, handed } = edit;
    const there = findThere([...rules.values()], edit);
    if (there) {
      if (is) rules.set(there.RuleID, mergeRule(was ?? handed ?? there, is, there, handed));
      else rules.delete(there.RuleID);
      continue;
    }
    if (!is || (was && !isEnabled(is) && doesTheSame(was, is))) continue;
    // Another phone has deleted it. It isn't lost, but runs only when somebody says so again.
    const isDeleted = Boolean(was ?? handed);
    const { isBlocked: _, ...unblocked } = is;
    const back = isDeleted ? { ...unblocked, State: ruleState.DISABLED } : is;
    const isTaken = rules.has(is.RuleID);
    const RuleID = isTaken ? nextRuleId({ rules: [...rules.values()] }) : is.RuleID;
    rules.set(RuleID, { ...back, RuleID });
  }
  return {
    remove: file.rules.flatMap(({ RuleID }) => (rules.has(RuleID) ? [] : RuleID)),
    put: [...rules.values()].filter(rule => !file.rules.includes(rule)),
    ...(location && !isEqual(location, file.location) && { location }),
  };
}

/** The same changes, now of the newer file that they were made in again. */
export const rebase = (version: number, file: RulesFile, change: Change): Unsent | undefined =>
  addUnsent({ version, edits: [] }, file, changed(file, change));
