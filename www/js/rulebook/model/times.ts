/** A rule's times are seconds after midnight, also where a name says milliseconds. An end may lie beyond 86400. */

import { timestamp, timeTag } from '../../common/constants/rules.ts';
import { twoDigits, whole } from '../../common/numbers.ts';
import {
  clockText,
  halfOfDay,
  hoursAndMinutes,
  onTheClock,
  secondsOfDay,
  twelveHours,
} from '../../common/time.ts';

type Seconds = number | string;

const { MAX_HOUR, ONE_MINUTE } = timestamp;

const timeOfDay = (date: Date): number => secondsOfDay(date) - date.getSeconds();

export type Sun = 'sunrise' | 'sunset';

const suns: Record<number, Sun> = {
  [timeTag.SUNRISE]: 'sunrise',
  [timeTag.SUNSET]: 'sunset',
  [timeTag.SUNRISE + timeTag.AWAY]: 'sunrise',
  [timeTag.SUNSET + timeTag.AWAY]: 'sunset',
};

/** What a time's last digit ties it to; nothing for a time on the clock. */
export const sunOf = (time: number): Sun | undefined => suns[((Math.trunc(time) % 10) + 10) % 10];

export function convertMillisecondsToAMPM(seconds: Seconds): string {
  const [hours, minutes] = onTheClock(whole(seconds));
  return `${twoDigits(twelveHours(hours))}:${twoDigits(minutes)} ${halfOfDay(hours)}`;
}

export const convertMillisecondsTo_TF24 = (seconds: Seconds): string =>
  onTheClock(whole(seconds)).map(twoDigits).join(':');

export const convertMillisecondsToTF = (seconds: Seconds, is24?: unknown): string =>
  is24 === true ? convertMillisecondsTo_TF24(seconds) : convertMillisecondsToAMPM(seconds);

/** A length of time as "01:30". Nothing in the app needs it. */
export const convertToMinutes = (seconds: Seconds): string =>
  hoursAndMinutes(whole(seconds)).map(twoDigits).join(':');

/** Nothing in the app needs it. */
export function convertSecondsToHoursMins(seconds: Seconds): string {
  const [hours, minutes] = hoursAndMinutes(whole(seconds));
  return `${hours ? `${hours}h ` : ''}${minutes}mins`;
}

/** A start, and its end when it has one, as the beginning of a line. */
export function timeSpan(start: Seconds, duration: Seconds, is24: boolean): string {
  const times = whole(duration) > 0 ? [start, whole(start) + whole(duration)] : [start];
  return `${times.map(time => convertMillisecondsToTF(time, is24)).join('-')}, `;
}

/** Reads "07:30" and "07:30 PM". The empty text is now. */
export function convertTimeToMilliseconds(text: string, now = new Date()): number | undefined {
  if (!text) return timeOfDay(now);
  const [hours, minutes, marker] = text.split(/[: ]+/);
  const seconds = (hour: number) => hour * 3600 + Number(minutes) * 60;
  if (!text.includes('M')) return seconds(Number(hours));
  if (marker === 'AM') return seconds(Number(hours) === 12 ? 0 : Number(hours));
  if (marker === 'PM') return seconds(Number(hours) < 12 ? Number(hours) + 12 : Number(hours));
  return undefined;
}

const nextHalfHour = (now: Date): number => Math.ceil(timeOfDay(now) / 1800) * 1800;

export const getTimeRoundedToNearestHalfHour = (now = new Date()): string =>
  convertMillisecondsToAMPM(nextHalfHour(now));

/** This one writes the hour after midnight as "00", on purpose. Nothing in the app needs it. */
export const getTimeRoundedToNearestOneAndHalfHour = (now = new Date()): string =>
  convertMillisecondsToAMPM(nextHalfHour(now) + 3600).replace(/^12(?=.*AM)/, '00');

/** Nothing in the app needs it. */
export const getAMPM = (date: Date): string => clockText(date).toLowerCase();

/** Nothing in the app needs it. */
export const formatAMPM = getAMPM;

/** Nothing in the app needs it. */
export function daysAgo(date: Date, now = new Date()): string {
  // Counted on the calendar: the days on which the clocks change aren't 24 hours long.
  const dayOf = (time: Date) =>
    Date.UTC(time.getFullYear(), time.getMonth(), time.getDate()) / 1000 / MAX_HOUR;
  const days = dayOf(now) - dayOf(date);
  if (days === 0) return getAMPM(date);
  if (days === 1) return `${getAMPM(date)} yesterday`;
  return `${date.getDate()} ${date.toLocaleString('en-US', { month: 'long' })}`;
}

/**
 * The minutes that are left of `maximum` since `start`, in milliseconds since 1970; at least 1.
 * Nothing in the app needs it.
 */
export const countDown = (start: number, maximum: number, now = Date.now()): number =>
  Math.max(1, maximum - Math.floor((now - start) / ONE_MINUTE));
