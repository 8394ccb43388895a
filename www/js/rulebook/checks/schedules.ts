/** Schedules may overlap. They may not switch one device at one moment, for nobody could say which goes first. */
import { ruleKinds } from '../../common/constants/rules.ts';
import { isEnabled } from '../model/rows.ts';
import { isNotification, isSchedule } from '../model/rule_types.ts';
import {
  type Checker,
  hasSameWindow,
  overlaps,
  type Pair,
  type Side,
  startsAlike,
  startsTogether,
  touches,
} from './pairs.ts';

const { AWAY_MODE, COUNTDOWN_TIMER, MOTION_CONTROLLED, SIMPLE_SWITCH, TIME_INTERVAL } = ruleKinds;

const isAway = ({ rule }: Side): boolean => rule.Type === AWAY_MODE;
const isSimple = ({ rule }: Side): boolean => rule.Type === SIMPLE_SWITCH;
const areBothAway = ({ mine, theirs }: Pair): boolean => isAway(mine) && isAway(theirs);
const isOneAway = ({ mine, theirs }: Pair): boolean => isAway(mine) !== isAway(theirs);
const startsAtTheirEnd = ({ mine, theirs }: Pair): boolean => mine.start === theirs.end;

/**
 * For every schedule that is saved, and for enabling one that has an end. On purpose, auto-off rules count also when
 * they are disabled.
 */
export const timeIntervalRuleConflict: Checker = {
  concerns: (rule, other) =>
    isEnabled(rule) && (other.Type === COUNTDOWN_TIMER || (isSchedule(other.Type) && isEnabled(other))),

  compare(pair) {
    const { mine, theirs, hasSameDays, isPartOfDaily } = pair;
    if (theirs.rule.Type === COUNTDOWN_TIMER) return overlaps(pair) ? 'suspension' : undefined;
    if (!touches(pair)) return overlaps(pair) && areBothAway(pair) ? 'conflict' : undefined;
    if (hasSameWindow(pair) && (areBothAway(pair) || (startsAlike(pair) && hasSameDays))) return 'duplicate';
    if (!isSimple(theirs)) return 'conflict';

    const beginsWithIt = startsTogether(pair) && startsAlike(pair);
    const endsWithIt = mine.end === theirs.start && mine.endAction === theirs.endAction;
    if (!isAway(mine)) return beginsWithIt || endsWithIt ? undefined : 'conflict';
    // On purpose, Away mode clashes also with what turns on together with it.
    if (beginsWithIt && hasSameDays) return 'conflict';
    return beginsWithIt && isPartOfDaily ? 'duplicate' : undefined;
  },

  overlapsAway: pair =>
    isSchedule(pair.theirs.rule.Type) &&
    isOneAway(pair) &&
    (overlaps(pair) || (touches(pair) && isSimple(pair.theirs))),
};

/** All other rules are compared as if they were schedules, on purpose. */
const isPassedOver = (kind: string): boolean =>
  kind === MOTION_CONTROLLED || kind === ruleKinds.VANTOR_MOTION_CONTROLLED || isNotification(kind);

const beginsOrOverlaps = (pair: Pair): boolean =>
  startsTogether(pair) || startsAtTheirEnd(pair) || overlaps(pair);

function compareOneAction(pair: Pair): ReturnType<Checker['compare']> {
  const { mine, theirs, hasSameDays } = pair;
  if (!isEnabled(theirs.rule) || isAway(theirs)) return undefined;
  if (startsAtTheirEnd(pair) && theirs.endAction !== mine.startAction) return 'conflict';
  if (startsTogether(pair)) return startsAlike(pair) ? 'duplicate' : 'conflict';
  if (!startsAtTheirEnd(pair)) return undefined;
  // It does what the other's end does anyway.
  if (hasSameDays) return 'settled';
  return pair.isPartOfDaily && !startsAlike(pair) ? 'conflict' : undefined;
}

/**
 * For enabling a schedule with one action. Nothing asks it about other rules, and what it says of them stays on
 * purpose.
 */
export const simpleRuleConflict: Checker = {
  concerns: (_, other) => !isPassedOver(other.Type),

  compare(pair) {
    const { mine, theirs, hasSameDays, isPartOfDaily } = pair;
    if (areBothAway(pair)) return beginsOrOverlaps(pair) ? 'conflict' : undefined;
    if (isSimple(mine)) return compareOneAction(pair);
    if (mine.rule.Type === MOTION_CONTROLLED)
      return hasSameWindow(pair) && !startsAlike(pair) && isPartOfDaily ? 'conflict' : undefined;
    const leadsIntoIt = mine.end === theirs.start && mine.endAction === theirs.startAction && hasSameDays;
    if (mine.rule.Type !== TIME_INTERVAL || !leadsIntoIt) return undefined;
    return isEnabled(theirs.rule) ? 'conflict' : 'settled';
  },

  overlapsAway: pair =>
    isOneAway(pair) && beginsOrOverlaps(pair) && (isAway(pair.mine) || isEnabled(pair.theirs.rule)),
};
