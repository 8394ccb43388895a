/** Changes that only the phone's file has. A download replaces that file, and they must outlive it. */
import { ruleState } from '../../common/constants/rules.ts';
import { type Change, changed } from './change.ts';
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

/** `returned` is a rule of this step that only stands there because of another phone. */
type Step = Change & { returned?: StoredRule };

const bringBack = (rule: StoredRule): Step => ({ put: [disabled(rule)], returned: disabled(rule) });

/** Does what one version does, with the name that counts, and running if that counts. */
function join(edit: Edit, there: StoredRule, { isBlocked: _, ...version }: StoredRule): Step {
  const rule = { ...version, Name: pick(edit, there, ({ Name }) => Name), ...pick(edit, there, runsOf) };
  // Who has enabled it meant what it did then.
  const isMeant = !isEnabled(rule) || isEnabled(version) || doesTheSame(edit.is!, there);
  return isMeant ? { put: [rule] } : bringBack(rule);
}

/**
 * What becomes of one rule:
 *
 * | here               | it is gone there          | it does there what is known here | it does something else there   |
 * | ------------------ | ------------------------- | -------------------------------- | ------------------------------ |
 * | deleted            | nothing                   | it goes                          | theirs, disabled               |
 * | renamed, enabled … | nothing                   | joined                           | theirs, joined                 |
 * | does something new | ours; disabled if deleted | ours, joined                     | the same, and ours beside it   |
 */
function redoOne(edit: Edit, file: RulesFile, isSeen: boolean): Step[] {
  const { was, is, handed } = edit;
  const found = ruleOf(file, idOf(edit));
  const isKnown = [was, is, handed].some(rule => rule && found && doesTheSame(rule, found));
  // Another phone may have given its id to a rule of another kind.
  const there = isKnown || (was && found && kindOf(found) === kindOf(was)) ? found : undefined;
  const isNew = is && !(was && doesTheSame(was, is));

  if (!there) {
    if (!isNew) return [];
    const ours = found ? apart(is, file) : is;
    return [was || (handed && isSeen) ? bringBack(ours) : { put: [ours] }];
  }
  if (!is) return [isKnown ? { remove: [there.RuleID] } : bringBack(there)];
  if (isKnown) return [join(edit, there, is)];
  return [join(edit, there, there), ...(isNew ? [bringBack(apart(is, file))] : [])];
}

/**
 * What makes them anew in a file that has come since, as far as that hasn't got them already. What a rule does is never
 * mixed: one version counts, and the other one stands beside it, disabled. `isSeen` unless nobody can have had what was
 * handed over.
 */
export function redo({ edits, location }: Unsent, file: RulesFile, isSeen = true): Redone {
  let after = file;
  const returned: StoredRule[] = [];
  for (const edit of edits)
    for (const step of redoOne(edit, after, isSeen)) {
      after = changed(after, step);
      if (step.returned) returned.push(step.returned);
    }
  const change = {
    remove: file.rules.flatMap(({ RuleID }) => (ruleOf(after, RuleID) ? [] : RuleID)),
    put: after.rules.filter(rule => !isEqual(rule, ruleOf(file, rule.RuleID))),
    ...(location && !isEqual(location, file.location) && { location }),
  };
  return { change, returned };
}
