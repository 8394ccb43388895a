/** What the schedule strings of switches, sensors and bulbs have in common. */
import { timestamp, timeTag } from '../../common/constants/rules.ts';
import { deCodeDays, returnDayforSchStr, WEEK } from './days.ts';
import type { Position } from './rows.ts';
import { type Sun, sunOf } from './times.ts';

/** Seven day strings, Monday first, and then whose they are. */
export type Week = string[];

export const weekOf = (id: string, dayString: (day: number) => string): Week => [...WEEK.map(dayString), id];

/** At a time, something happens. */
export type Entry = [time: number, value: string | number];

/** In the given order, on purpose: a start is followed by its own end, and not by the next time. */
export const entryList = (entries: readonly Entry[]): string =>
  entries.length + entries.map(([time, value]) => `|${time},${value}`).join('');

export const positionPart = ({ latitude, longitude }: Position): string => `#${latitude},${longitude}`;

export type SunDay = Record<Sun, number>;

/** By schedule day. */
export type SunTimes = Map<number, SunDay>;

/** Reads the shell's list of "Mon|21600:64800". */
export function readSunTimes(texts: readonly string[]): SunTimes {
  const times: SunTimes = new Map();
  for (const text of texts) {
    const [name = '', sunrise, sunset] = text.split(/[|:]/);
    const day = returnDayforSchStr(deCodeDays(name) ?? -1) ?? 0;
    if (WEEK.includes(day)) times.set(day, { sunrise: Number(sunrise), sunset: Number(sunset) });
  }
  return times;
}

export const sunTags: Record<Sun, number> = { sunrise: timeTag.SUNRISE, sunset: timeTag.SUNSET };

/**
 * A stored time as it falls on one day. One that follows the sun is that day's, and keeps its tag. One that
 * lies past midnight stays there, or a rule from sunset until sunrise would end before it begins.
 */
export function timeOn(day: number, time: number, sunTimes: SunTimes): number {
  const sun = sunOf(time);
  if (!sun) return Math.trunc(time);
  const today = sunTimes.get(day);
  if (!today) throw new Error(`No sun times for day ${day}`);
  return (time < timestamp.MAX_HOUR ? 0 : timestamp.MAX_HOUR) + today[sun] + sunTags[sun];
}

/** Midnight is written as 4, on purpose. */
export const notZero = (time: number): number => time || 4;
