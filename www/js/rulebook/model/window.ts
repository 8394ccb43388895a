/** When a rule holds, as a person says it: from a moment until another, on some days. */

import { ruleKinds, timestamp } from '../../common/constants/rules.ts';
import { HOUR, MINUTE } from '../../common/time.ts';
import { dayIdsOf, scheduleDays } from './days.ts';
import { fitEndActions } from './entries.ts';
import { type Numeric, type RuleRecord, type SunWord, spanOf, sunDays, type When } from './record.ts';
import { isSchedule } from './rule_types.ts';
import { convertTimeToMilliseconds, getTimeRoundedToNearestHalfHour, type Sun, sunOf } from './times.ts';
import { type SunDay, type SunTimes, sunTags } from './week.ts';

const { MAX_HOUR, MIDNIGHT_END_TIME, ALLDAY_STARTTIME, ALLDAY_ENDTIME } = timestamp;

/** Seconds after midnight, in whole minutes, or after the sun. */
export type Moment = number | { sun: Sun; offset: number };

export interface Window {
  /** As `SelectedDayOrRange`. */
  days: string;
  start: Moment;
  /** Only a schedule can do without: it then has one action. */
  end?: Moment;
}

export const allDay = { start: 0, end: MAX_HOUR };

const anHourAfter = (time: number): number => (time + HOUR) % MAX_HOUR;

/** The end that a person begins with. */
export function endAfter(start: Moment): Moment {
  if (typeof start === 'number') return anHourAfter(start);
  return { sun: start.sun === 'sunset' ? 'sunrise' : 'sunset', offset: 0 };
}

/** What a person begins with: an hour, from the next half hour on. */
export function nextHour(now = new Date()): { start: number; end: number } {
  const start = convertTimeToMilliseconds(getTimeRoundedToNearestHalfHour(now))!;
  return { start, end: anHourAfter(start) };
}

/** Older apps left out a minute at either end. */
export const isAllDay = ({ start, end }: Omit<Window, 'days'>): boolean =>
  (start === allDay.start && end === allDay.end) || (start === ALLDAY_STARTTIME && end === ALLDAY_ENDTIME);

export const sunWords: Record<Sun, SunWord> = { sunrise: 'Sunrise', sunset: 'Sunset' };

const bySun = (moment?: Moment) => (typeof moment === 'object' ? moment : undefined);

/** What it follows. */
export const sunsOf = ({ start, end }: Window): Sun[] =>
  [bySun(start), bySun(end)].flatMap(moment => moment?.sun ?? []);

export function windowOf({ When, SelectedDayOrRange: days = 'Daily', RuleType }: RuleRecord): Window {
  if (When.StartTime === undefined) return { days, ...allDay };
  const moment = (time: number, word?: SunWord, offset: Numeric = 0): Moment =>
    word ? { sun: word === 'Sunrise' ? 'sunrise' : 'sunset', offset: Number(offset) } : time;
  const { StartTime, RuleDuration } = spanOf(When);
  const start = moment(StartTime, When.StartSRSS, When.OnModeOffset);
  if (RuleType === ruleKinds.SIMPLE_SWITCH) return { days, start };
  const end = (StartTime + RuleDuration) % MAX_HOUR || MIDNIGHT_END_TIME;
  const times = { start, end: moment(end, When.EndSRSS, When.OffModeOffset) };
  // A schedule's two moments are what somebody has chosen.
  return { days, ...(isAllDay(times) && !isSchedule(RuleType) ? allDay : times) };
}

/**
 * Devices work the sun out by themselves, and what is written only tells them which day's it is. So where the sun sets
 * after midnight, its own day's last minute stands for it.
 */
function sunTime(sun: Sun, { sunrise, sunset }: SunDay): number {
  const time = sun === 'sunset' && sunset < sunrise ? MAX_HOUR - MINUTE : { sunrise, sunset }[sun];
  return time + sunTags[sun];
}

function timesOn({ start, end = start }: Window, today?: SunDay) {
  const written = (moment: Moment): number => {
    if (typeof moment === 'number') return moment;
    if (!today) throw new Error('No sun times');
    return sunTime(moment.sun, today);
  };
  let [from, until] = [written(start), written(end)];
  const EndTime = until || MIDNIGHT_END_TIME;
  const length = until + (bySun(end)?.offset ?? 0) - from - (bySun(start)?.offset ?? 0);
  if (length < 0) until += MAX_HOUR;
  // Offsets can put the two in another order than the written times have. What is written for the sun only
  // stands in for it, so it gives way, by tens of seconds to keep its tag.
  if (length && until <= from) {
    const gap = Math.ceil((from - until + 1) / 10) * 10;
    if (bySun(end)) until += gap;
    else from -= gap;
  }
  return { StartTime: from, RuleDuration: length ? until - from : 0, EndTime };
}

/** What the record says of the sun, which will do where nothing else tells. */
export function ownSunTimes({ When }: RuleRecord): Partial<SunDay> {
  const { StartTime, RuleDuration } = spanOf(When);
  const times = [StartTime, StartTime + RuleDuration].flatMap(time => {
    const sun = sunOf(time);
    return sun ? [[sun, (time % MAX_HOUR) - sunTags[sun]]] : [];
  });
  return Object.fromEntries(times);
}

/**
 * The record with that window. One that follows the sun needs this week's times. A schedule's type and end
 * actions follow from whether it has an end.
 */
export function setWindow(record: RuleRecord, window: Window, sunTimes?: SunTimes): RuleRecord {
  const [start, end] = [bySun(window.start), bySun(window.end)];
  const days = dayIdsOf(window.days).map(
    id => [id, timesOn(window, sunTimes?.get(scheduleDays(id)[0] ?? 1))] as const,
  );
  const When: When = {
    ...days[0]![1],
    OnModeOffset: start?.offset ?? 0,
    OffModeOffset: end?.offset ?? 0,
    ...(start && { StartSRSS: sunWords[start.sun], StartSRSSoffset: start.offset }),
    ...(end && { EndSRSS: sunWords[end.sun] }),
  };
  const timed = { ...record, When, SelectedDayOrRange: window.days, SRSSSelectedDays: sunDays(When, days) };
  if (record.kind !== 'schedule') return timed;
  const RuleType = window.end === undefined ? ruleKinds.SIMPLE_SWITCH : ruleKinds.TIME_INTERVAL;
  return fitEndActions({ ...timed, RuleType });
}
