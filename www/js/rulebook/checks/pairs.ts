/** Two rules can clash where they have a device and a day in common. Every check looks at such pairs. */
import { dayId, ruleKinds, timestamp } from '../../common/constants/rules.ts';
import { scheduleDays, WEEK } from '../model/days.ts';
import type { DeviceRow, StoredRule } from '../model/rows.ts';
import { isSchedule } from '../model/rule_types.ts';
import { keyOf, plainRows } from '../model/stored.ts';
import { type Sun, sunOf } from '../model/times.ts';
import { isAllDay } from '../model/window.ts';

const { MAX_HOUR } = timestamp;

/** What a rule does with one device on one day. The end counts on past midnight. */
export interface Side {
  rule: StoredRule;
  row: DeviceRow;
  start: number;
  end: number;
  startAction: number;
  endAction: number;
}

export interface Pair {
  mine: Side;
  theirs: Side;
  /** Both rules have the same days, whatever they call them. */
  hasSameDays: boolean;
  /** Theirs is written as daily, and mine leaves days out. Seven single days are another thing, on purpose. */
  isPartOfDaily: boolean;
}

type Suns = Partial<Record<Sun, number>>;

/** What a row says of the sun on its day. */
function sunsOf({ StartTime, RuleDuration }: DeviceRow): Suns {
  const times = [StartTime + RuleDuration, StartTime].filter(sunOf);
  return Object.fromEntries(times.map(time => [sunOf(time), time % MAX_HOUR]));
}

/** A rule that waits all day has no edge that another could share. */
const always = { start: -Infinity, end: Infinity };
export const isAlways = ({ start }: Side): boolean => start === always.start;

/** Sunset is sunset, though a rule from June has another time written for it: `suns` count before the row's own. */
function sideOf(rule: StoredRule, row: DeviceRow, suns: Suns = {}): Side {
  const at = (time: number, offset: number | null) => {
    const sun = sunOf(time);
    if (!sun) return time;
    return (suns[sun] ?? time % MAX_HOUR) + (time < MAX_HOUR ? 0 : MAX_HOUR) + (offset ?? 0);
  };
  const start = at(row.StartTime, row.OnModeOffset);
  const hasEnd = rule.Type !== ruleKinds.SIMPLE_SWITCH;
  const end =
    hasEnd && row.RuleDuration > 0 ? at(row.StartTime + row.RuleDuration, row.OffModeOffset) : start;
  return {
    rule,
    row,
    ...(!isSchedule(rule.Type) && isAllDay({ start, end }) ? always : { start, end }),
    startAction: row.StartAction,
    endAction: hasEnd ? row.EndAction : row.StartAction,
  };
}

/** The schedule days of some rows, as one number. */
const getDays = (rows: DeviceRow[]): number =>
  rows.flatMap(({ DayID }) => scheduleDays(DayID)).reduce((days, day) => days | (1 << day), 0);

const DAILY = WEEK.reduce((days, day) => days | (1 << day), 0);

/** Gives the pairs of a rule with another one: device by device, in the order of the other's rows. */
export function pairing(rule: StoredRule): (other: StoredRule) => Pair[][] {
  const rows = plainRows(rule);
  const days = getDays(rows);
  const devices = new Map<string, Map<number, { mine: Side; suns: Suns }>>();
  for (const row of rows) {
    const week = devices.get(keyOf(row)) ?? new Map();
    for (const day of scheduleDays(row.DayID)) week.set(day, { mine: sideOf(rule, row), suns: sunsOf(row) });
    devices.set(keyOf(row), week);
  }

  return other => {
    if (!other.rows.some(row => devices.has(keyOf(row)))) return [];
    const theirRows = plainRows(other);
    const theirDays = getDays(theirRows);
    const relation = {
      hasSameDays: days === theirDays,
      isPartOfDaily: theirRows.every(({ DayID }) => DayID === dayId.DAILY) && days !== DAILY,
    };
    const pairs = new Map<string, Pair[]>();
    for (const row of theirRows) {
      const device = keyOf(row);
      if (!pairs.has(device)) pairs.set(device, []);
      for (const day of scheduleDays(row.DayID)) {
        const met = devices.get(device)?.get(day);
        if (met)
          pairs.get(device)!.push({ mine: met.mine, theirs: sideOf(other, row, met.suns), ...relation });
      }
    }
    return [...pairs.values()];
  };
}

export const startsTogether = ({ mine, theirs }: Pair): boolean => mine.start === theirs.start;
export const startsAlike = ({ mine, theirs }: Pair): boolean => mine.startAction === theirs.startAction;

export const hasSameWindow = (pair: Pair): boolean =>
  startsTogether(pair) && pair.mine.end === pair.theirs.end;

/** They have a moment in common, if only an end. */
export const meets = ({ mine, theirs }: Pair): boolean =>
  mine.start <= theirs.end && theirs.start <= mine.end;

/** A start or end of one is a start or end of the other. */
export const touches = ({ mine, theirs }: Pair): boolean =>
  [mine.start, mine.end].some(time => time === theirs.start || time === theirs.end);

/** On purpose, not when they share a start or an end. */
export const overlaps = (pair: Pair): boolean => meets(pair) && !touches(pair);

export type Clash =
  | 'duplicate'
  | 'conflict'
  /** The stored rule is an auto-off rule, and gives way to a schedule. */
  | 'suspension';

export interface Checker {
  /** Whether the two rules are compared at all. */
  concerns(rule: StoredRule, other: StoredRule): boolean;
  /** "settled" finds nothing, and spares that device the other rule's remaining days. */
  compare(pair: Pair, isSaving: boolean): Clash | 'settled' | undefined;
  /** No reason to refuse, but one to say that Away mode goes first. */
  overlapsAway?(pair: Pair): boolean;
}
