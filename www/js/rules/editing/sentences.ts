/** What a check found, in words. All of it is markup: the tables' texts as they are, names escaped. */
import { items } from '../../../lang/lang.ts';
import { ruleAction, ruleKinds } from '../../common/constants/rules.ts';
import { fillMarkup, plainText } from '../../common/text.ts';
import { sensorUsed } from '../../rulebook/checks/events.ts';
import { isAlways, type Pair } from '../../rulebook/checks/pairs.ts';
import type { Refusal } from '../../rulebook/checks/verify_rule.ts';
import { isBehindBridge } from '../../rulebook/model/device_ids.ts';
import { type DeviceRow, type StoredRule, shownName } from '../../rulebook/model/rows.ts';
import { isNotification, isSchedule } from '../../rulebook/model/rule_types.ts';
import { convertMillisecondsToAMPM, sunOf } from '../../rulebook/model/times.ts';
import { returnSwitchStatus } from '../../util/rule_texts.ts';
import { knownName } from './known_devices.ts';

/**
 * Matches the word only where no letter or digit of any script touches it: in "Rule 1", but not in
 * "Rules" or "MyRule". `\b` would not do, as it takes an accented letter for the edge of a word.
 */
const theWordRule = /(?<![\p{L}\p{N}])Rule(?![\p{L}\p{N}])/u;

/**
 * The translation comes from a function because `replace` reads signs such as `$&` in a plain
 * string as patterns.
 */
const ruleName = ({ Name, Type }: StoredRule): string =>
  isSchedule(Type) ? shownName(Name).replace(theWordRule, () => plainText(items.Rule)) : shownName(Name);

/** The sentence of a schedule's conflict, without what stands between its first slot and its last. */
function conflictsWith(other: StoredRule): string {
  // With three slots, "A %@ b %@ c %@ d" falls into four pieces, and "A %@ d" is left, whose one
  // slot takes the name.
  const pieces = items.RuleConflictSimpleAndTimer.split('%@');
  return fillMarkup(`${pieces[0]}%@${pieces.at(-1)}`, ruleName(other));
}

/**
 * The kind of `mine` chooses the sentence, while the name, times and switched device in it come
 * from `theirs`. A kind that none of the tests names falls through to the sensor sentences at the
 * end.
 */
function conflictText({ mine, theirs }: Pair, isSaving: boolean): string {
  const { Type } = mine.rule;
  const name = ruleName(theirs.rule);
  const [from, until] = [convertMillisecondsToAMPM(theirs.start), convertMillisecondsToAMPM(theirs.end)];
  // A missing row and a device without a known name both end at the general word, so the slot is
  // never left empty for want of a name.
  const called = (row: DeviceRow | undefined, otherwise: string) =>
    (row && knownName(row.DeviceID)) || plainText(otherwise);
  const device = called(theirs.row, isBehindBridge(theirs.row.DeviceID) ? items.dimmableLight : items.Switch);

  if (isSchedule(Type)) {
    if (isSaving && theirs.rule.Type === ruleKinds.AWAY_MODE) return items.AwayModeConflict;
    // The sun is named only for a simple switch rule outside saving. Otherwise `sun` is falsy and
    // the clock time stands.
    const sun = Type === ruleKinds.SIMPLE_SWITCH && !isSaving && sunOf(theirs.row.StartTime);
    const time = sun ? plainText(sun === 'sunrise' ? items.SR : items.SS) : from;
    const action = plainText(returnSwitchStatus(theirs.startAction) ?? '');
    return fillMarkup(items.RuleConflictSimpleAndTimer, name, action, device, time);
  }
  if (isNotification(Type))
    return isAlways(theirs)
      ? fillMarkup(items.RuleConflictNotifyRuleAllDay, name)
      : fillMarkup(items.RuleConflictNotifyRule, name, from, until);
  // Only the other rule's name is at hand in this sentence, so the schedule's text is used with
  // its middle cut out.
  if (Type === ruleKinds.COUNTDOWN_TIMER) return conflictsWith(theirs.rule);
  // Most languages leave the period after the name to us.
  if (Type === ruleKinds.EVENT_CONTROLLED)
    return fillMarkup(items.RuleConflictNest.replace(/%@\.? ?/, '%@. '), name);

  // Any action but ON is worded as switching off.
  const turns =
    theirs.startAction === ruleAction.ON ? 'RuleDetailsSwitchTurnsOn' : 'RuleDetailsSwitchTurnsOff';
  const does = `${plainText(items[turns])} ${device}`;
  const sensor = called(sensorUsed(mine.rule, theirs.rule), items.Sensor);
  return isAlways(theirs)
    ? fillMarkup(items.RuleConflictSensorRuleWithMotionAllDayON, name, does, sensor)
    : fillMarkup(items.RuleConflictSensorRuleWithMotionON, name, does, sensor, from, until);
}

export function refusalInWords(refusal: Refusal, isSaving: boolean) {
  // This case goes first because it needs no pair. The two below both read `pair`.
  if (refusal.clash === 'identical')
    return { title: items.IdenticalTimeHeader, text: items.IdenticalTimeNotification };
  const { clash, pair } = refusal;
  return clash === 'duplicate'
    ? { title: items.RuleDuplicate, text: fillMarkup(items.RuleDuplicateText, ruleName(pair.theirs.rule)) }
    : { title: items.RuleConflict, text: conflictText(pair, isSaving) };
}
