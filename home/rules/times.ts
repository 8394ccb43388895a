/** When things are due. Moments are milliseconds on the home's clock; days are those of the place it runs in. */
import { getTimes } from 'suncalc';
import { timeTag } from '../../www/js/common/constants/rules.ts';

export const DAY = 86_400;
/** Stands for midnight, since a time of 0 counts as none. */
export const MIDNIGHT = 4;

export const dayNames = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

export interface Place {
  latitude: number;
  longitude: number;
}

export interface Time {
  /** After the start of its day, and more than a day for what ends on the next one. */
  seconds: number;
  sun?: 'sunrise' | 'sunset';
  /** Seconds after the sun. */
  offset: number;
  isAway: boolean;
}

export interface Span {
  from: Time;
  to: Time;
}

/** The last digit of a time says what it stands for. */
export function readTime(written: number, offset = 0): Time {
  if (written === MIDNIGHT) return { seconds: 0, offset: 0, isAway: false };
  const digit = Math.floor(written) % 10;
  const isTag = digit >= 0 && digit <= timeTag.AWAY + timeTag.SUNSET;
  const isAway = isTag && digit >= timeTag.AWAY;
  const sun = isTag ? ([undefined, 'sunrise', 'sunset'] as const)[digit % timeTag.AWAY] : undefined;
  return { seconds: isTag ? written - digit : written, sun, offset: sun ? offset : 0, isAway };
}

/** Monday is 0. */
export const weekdayOf = (day: Date): number => (day.getDay() + 6) % 7;

/** The weekdays that a `DayID` stands for. */
export const weekdaysOf = (dayID: number): number[] =>
  [[0, 1, 2, 3, 4, 5, 6], [6], [0], [1], [2], [3], [4], [5], [0, 1, 2, 3, 4], [5, 6]][dayID] ?? [];

/** The midnight so many days after that of the moment. */
export function dayOf(moment: number | Date, later = 0): Date {
  const date = new Date(moment);
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + later);
}

/** By the clock on the wall, which is not the same as counting seconds on the days that it is changed. */
const onTheClock = (day: Date, seconds: number): number => new Date(day).setHours(0, 0, 0, seconds * 1000);

/** To the minute. Undefined on a day on which the sun stays up or down. */
export function sunOn(day: Date, sun: 'sunrise' | 'sunset', place: Place): number | undefined {
  const time = getTimes(new Date(onTheClock(day, DAY / 2)), place.latitude, place.longitude)[sun];
  return time ? Math.round(time.getTime() / 60_000) * 60_000 : undefined;
}

/** Where the sun can't be asked, the time that was written for it holds. */
export function momentOf({ seconds, sun, offset }: Time, day: Date, place?: Place): number {
  const bySun = sun && place && sunOn(dayOf(day, Math.floor(seconds / DAY)), sun, place);
  return (bySun ?? onTheClock(day, seconds)) + offset * 1000;
}

/** An end that isn't after its start is that of the next day. */
export function momentsOf({ from, to }: Span, day: Date, place?: Place): [start: number, end: number] {
  const [start, end] = [momentOf(from, day, place), momentOf(to, day, place)];
  return [start, end > start ? end : momentOf(to, dayOf(day, 1), place)];
}

export function isWithin(moment: number, span: Span, day: Date, place?: Place): boolean {
  const [start, end] = momentsOf(span, day, place);
  return start <= moment && moment < end;
}

/** The days whose spans can reach a moment: an offset may move one across midnight either way. */
export const daysAround = (moment: number): Date[] => [-1, 0, 1].map(later => dayOf(moment, later));
