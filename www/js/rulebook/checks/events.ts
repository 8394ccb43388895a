/** Rules that wait for something. Two that wait for the same may not hold for one device at one time. */
import { ruleKinds } from '../../common/constants/rules.ts';
import { type DeviceRow, isEnabled, notificationOf, type StoredRule } from '../model/rows.ts';
import { getRuleClass } from '../model/rule_types.ts';
import { conditionsOf, keyOf, levelOf } from '../model/stored.ts';
import {
  type Checker,
  hasSameWindow,
  meets,
  overlaps,
  type Pair,
  type Side,
  startsAlike,
  startsTogether,
} from './pairs.ts';

const rulesEquals = (pair: Pair): boolean => hasSameWindow(pair) && startsAlike(pair);
const ruleConflicts = (pair: Pair): boolean => (startsTogether(pair) && !startsAlike(pair)) || overlaps(pair);

const clashOf = (isDuplicate: boolean, isConflict: boolean) =>
  isDuplicate ? 'duplicate' : isConflict ? 'conflict' : undefined;

/** The first condition of `other` that sets both rules off. A module's sensor does so in one state. */
export const sensorUsed = (rule: StoredRule, other: StoredRule): DeviceRow | undefined =>
  conditionsOf(other).find(theirs =>
    conditionsOf(rule).some(
      mine =>
        keyOf(mine) === keyOf(theirs) &&
        (rule.Type === ruleKinds.MOTION_CONTROLLED || mine.StartAction === theirs.StartAction),
    ),
  );

export const motionRuleConflict: Checker = {
  concerns: (rule, other) => other.Type === rule.Type && isEnabled(other) && Boolean(sensorUsed(rule, other)),
  compare: pair => clashOf(rulesEquals(pair), ruleConflicts(pair)),
};

const startsInside = ({ mine, theirs }: Pair): boolean =>
  theirs.start < mine.start && mine.start < theirs.end;

/** Stricter than motion, on purpose: disabled rules count, and so does a later start with the same end. */
export const vantorMotionRuleConflict: Checker = {
  concerns: (rule, other) => other.Type === rule.Type && Boolean(sensorUsed(rule, other)),
  compare: pair => clashOf(rulesEquals(pair), ruleConflicts(pair) || startsInside(pair)),
};

/** On purpose, schedules count also when they are disabled, but not those of one action or of Away mode. */
export const countdownRuleConflict: Checker = {
  concerns: (rule, other) =>
    other.Type === rule.Type ? isEnabled(other) : other.Type === ruleKinds.TIME_INTERVAL && isEnabled(rule),
  compare: pair => clashOf(pair.theirs.rule.Type === pair.mine.rule.Type && rulesEquals(pair), meets(pair)),
};

export const nestRuleConflict: Checker = {
  concerns: (rule, other) => other.Type === rule.Type && isEnabled(other),
  compare(pair) {
    const { mine, theirs } = pair;
    const waitsForIt = (row: DeviceRow) => row.ZBCapabilityStart === theirs.row.ZBCapabilityStart;
    return clashOf(
      rulesEquals(pair) && isEnabled(mine.rule) && waitsForIt(mine.row),
      ruleConflicts(pair) && conditionsOf(mine.rule).every(waitsForIt),
    );
  },
};

export const notificationRuleConflict: Checker = {
  concerns: (rule, other) => getRuleClass(rule.Type) === getRuleClass(other.Type),
  compare(pair, isSaving) {
    const agree = (read: (side: Side) => unknown) => read(pair.mine) === read(pair.theirs);
    const hasSameState = agree(({ rule }) => rule.State);
    if (!hasSameWindow(pair)) return clashOf(false, hasSameState && overlaps(pair));

    const hasSameLevel = agree(({ rule, row }) => levelOf(rule, row));
    // On purpose, two rules of motion are the same in whatever words.
    const isMotion = pair.mine.rule.Type === ruleKinds.NOTIFY_ME && pair.mine.startAction < 0;
    const saysTheSame = isMotion || (hasSameLevel && agree(({ rule }) => notificationOf(rule)?.message));
    // On purpose, a rule can be saved beside its disabled like, but not enabled.
    return clashOf(saysTheSame && (hasSameState || !isSaving), hasSameState && hasSameLevel);
  },
};
