/** Changes that only the phone's file has. A download replaces that file, and they must outlive it. */
import { ruleState } from '../../common/constants/rules.ts';
import type { Change } from './change.ts';
import { kindOf } from './kind_table.ts';
import {
  doesTheSame,
  type HomeLocation,
  isEnabled,
  isEqual,
  markOf,
  nextRuleId,
  notificationOf,
  type RulesFile,
  type StoredRule,
} from './rows.ts';
import { newNotifyRuleID } from './saving.ts';

/** A rule as the devices have it, and as the phone has made it. One of them is missing from a new or deleted rule. */
export interface Edit {
  was?: StoredRule;
  is?: StoredRule;
  /** As it was handed over without an answer. The devices may have had it since, and another phone changed it. */
  handed?: StoredRule;
}

export interface Unsent {
  /** Of the devices' file that the phone has changed, as far as it is known. */
  version?: number;
  /** Marks of the phone's own file, before its latest change and after it. An older app kept none. */
  own?: string[];
  edits: Edit[];
  location?: HomeLocation;
}

const ruleOf = ({ rules }: RulesFile, id?: string) => rules.find(({ RuleID }) => RuleID === id);

const idOf = ({ was, is, handed }: Edit): string => (is ?? was ?? handed)!.RuleID;

/** With what has made `after` of `before`. Nothing when that leaves no change. */
export function addUnsent(unsent: Unsent, before: RulesFile, after: RulesFile): Unsent | undefined {
  const edits = [...unsent.edits];
  for (const id of new Set([...before.rules, ...after.rules].map(({ RuleID }) => RuleID))) {
    const [was, is] = [ruleOf(before, id), ruleOf(after, id)];
    if (isEqual(was, is)) continue;
    const at = edits.findIndex(edit => idOf(edit) === id);
    const earlier = edits[at];
    if (!earlier) edits.push({ was, is });
    else if (is || earlier.was || earlier.handed) edits[at] = { ...earlier, is };
    else edits.splice(at, 1);
  }
  const location = isEqual(before.location, after.location) ? unsent.location : after.location;
  return edits.length || location
    ? { ...unsent, own: [before, after].map(markOf), edits, location }
    : undefined;
}

/** From now on the devices may have them. In a file without them somebody may have undone them. */
export const handOver = (unsent: Unsent): Unsent => ({
  ...unsent,
  own: unsent.own?.slice(-1),
  edits: unsent.edits.map(edit => ({ ...edit, handed: edit.is ?? edit.handed })),
});

/** What the phone's own file still lacks of them: the app may have closed before they were written. */
export const writeAgain = ({ edits, location }: Unsent, file: RulesFile): Change => ({
  remove: edits.flatMap(edit => (!edit.is && ruleOf(file, idOf(edit)) ? idOf(edit) : [])),
  put: edits.flatMap(({ is }) => (is && !isEqual(ruleOf(file, is.RuleID), is) ? is : [])),
  ...(location && !isEqual(location, file.location) && { location }),
});

const disabled = ({ isBlocked: _, ...rule }: StoredRule): StoredRule => ({
  ...rule,
  State: ruleState.DISABLED,
});

/** The same rule with ids that nobody else has. */
function apart(rule: StoredRule, file: RulesFile): StoredRule {
  const { powerMessage, sensorMessage } = rule;
  const id = newNotifyRuleID(file);
  const known = `${notificationOf(rule)?.NotifyRuleID}`;
  return {
    ...rule,
    RuleID: nextRuleId(file),
    rows: rule.rows.map(row => (`${row.SensorDuration}` === known ? { ...row, SensorDuration: id } : row)),
    ...(powerMessage && { powerMessage: { ...powerMessage, NotifyRuleID: `${id}` } }),
    ...(sensorMessage && { sensorMessage: { ...sensorMessage, NotifyRuleID: id } }),
  };
}

/** The name, or whether it runs: what was changed here counts, unless it was handed over and is another one since. */
function pick<Part>({ was, is, handed }: Edit, there: StoredRule, read: (rule: StoredRule) => Part): Part {
  const known = [was, handed].map(rule => rule && read(rule));
  const isKnown = (part: Part) => known.some(one => isEqual(one, part));
  return isKnown(read(there)) || !isKnown(read(is!)) ? read(is!) : read(there);
}

const runsOf = ({ State, isBlocked }: StoredRule) => ({ State, ...(isBlocked && { isBlocked }) });

export interface Redone {
  change: Change;
  /** The disabled rules that only stand there because two phones have changed or deleted one. */
  returned: StoredRule[];
}

/**
 * What makes them anew in a file that has come since, as far as that hasn't got them already. What a rule does is never
 * mixed: one version counts, and the other one stands beside it, disabled. `isSeen` unless nobody can have had what was
 * handed over.
 */
export function redo({ edits, location }: Unsent, file: RulesFile, isSeen = true): Redone {
  const rules = new Map(file.rules.map(rule => [rule.RuleID, rule]));
  const returned: StoredRule[] = [];
  const now = (): RulesFile => ({ ...file, rules: [...rules.values()] });
  const put = (rule: StoredRule) => void rules.set(rule.RuleID, rule);
  const bringBack = (rule: StoredRule) => {
    put(disabled(rule));
    returned.push(disabled(rule));
  };

  for (const edit of edits) {
    const { was, is, handed } = edit;
    const found = rules.get(idOf(edit));
    const isKnown = Boolean(found && [was, is, handed].some(rule => rule && doesTheSame(rule, found)));
    const isIt = isKnown || (found && was && kindOf(found) === kindOf(was));
    const isNew = !was || (is && !doesTheSame(was, is));

    if (!found || !isIt) {
      // Only its name was changed, or whether it runs.
      if (!is || !isNew) continue;
      const own = found ? apart(is, now()) : is;
      if (was || (handed && isSeen)) bringBack(own);
      else put(own);
    } else if (!is) {
      if (isKnown) rules.delete(found.RuleID);
      else bringBack(found);
    } else {
      const { isBlocked: _, ...counts } = isKnown ? is : found;
      const rule = { ...counts, Name: pick(edit, found, ({ Name }) => Name), ...pick(edit, found, runsOf) };
      // Who has enabled it meant what it did then.
      const isMeant = !isEnabled(rule) || isEnabled(counts) || doesTheSame(is, found);
      if (isMeant) put(rule);
      else bringBack(rule);
      if (!isKnown && isNew) bringBack(apart(is, now()));
    }
  }
  const change = {
    remove: file.rules.flatMap(({ RuleID }) => (rules.has(RuleID) ? [] : RuleID)),
    put: [...rules.values()].filter(rule => !isEqual(rule, ruleOf(file, rule.RuleID))),
    ...(location && !isEqual(location, file.location) && { location }),
  };
  return { change, returned };
}
