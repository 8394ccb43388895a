/**
 * Times, durations and dates as people read them. Times of day are in seconds since midnight. What devices tell may be
 * no number, and shows as nothing.
 */

import { twoDigits } from '../../common/numbers.ts';
import {
  dayNames,
  HOUR,
  halfOfDay,
  hoursAndMinutes,
  MINUTE,
  onTheClock,
  twelveHours,
} from '../../common/time.ts';

function ordinal(day: number): string {
  if (day >= 10 && day <= 20) return 'th';
  return ['th', 'st', 'nd', 'rd'][day % 10] ?? 'th';
}

type Translate = (key: string) => string;
const monthName = (date: Date, t: Translate) => t(`translation:date.months.${date.getMonth()}`);
const dayName = (date: Date, t: Translate) => t(`translation:date.days.${date.getDay()}`);

const tokens: Record<string, (date: Date, t: Translate) => string | number> = {
  YYYY: date => date.getFullYear(),
  YY: date => twoDigits(date.getFullYear() % 100),
  MMMM: monthName,
  MMM: (date, t) => monthName(date, t).slice(0, 3),
  MM: date => twoDigits(date.getMonth() + 1),
  M: date => date.getMonth() + 1,
  DDDD: dayName,
  DDD: (date, t) => dayName(date, t).slice(0, 3),
  DD: date => twoDigits(date.getDate()),
  D: date => date.getDate(),
  th: date => ordinal(date.getDate()),
  hhh: date => date.getHours(),
  hh: date => twoDigits(twelveHours(date.getHours())),
  h: date => twelveHours(date.getHours()),
  mm: date => twoDigits(date.getMinutes()),
  m: date => date.getMinutes(),
  ss: date => twoDigits(date.getSeconds()),
  s: date => date.getSeconds(),
  ampm: date => halfOfDay(date.getHours()).toLowerCase(),
  AMPM: date => halfOfDay(date.getHours()),
};

/** Fills a format such as "#hh#:#mm# #ampm#" or "#MMM# #DD#": each token once. */
export function customDateFormat(date: Date, format: string, t: Translate = key => key): string {
  if (Number.isNaN(date.getTime())) return '';
  let text = format;
  for (const [token, read] of Object.entries(tokens))
    text = text.replace(`#${token}#`, () => `${read(date, t)}`);
  return text;
}

export interface DurationOptions {
  /** Shows the seconds too. */
  seconds?: boolean;
  hoursString?: string;
  minutesString?: string;
  secondsString?: string;
  /** "1h 05m" instead of "1h 5m". */
  appendMinuteZeroes?: boolean;
}

type Part = 'hour' | 'min';

function writeDuration(
  duration: number,
  options: DurationOptions,
  units: Required<Pick<DurationOptions, 'hoursString' | 'minutesString' | 'secondsString'>>,
  write: (part: Part, value: number | string) => string,
): string {
  if (!(duration >= 0)) return '';
  const [hours, minutes] = hoursAndMinutes(Math.floor(duration));
  const seconds = Math.floor(duration) % MINUTE;
  const { hoursString, minutesString, secondsString } = { ...units, ...options };
  const before = hours > 0 ? `${write('hour', hours)}${hoursString} ` : '';
  const after = options.seconds ? ` ${seconds}${secondsString}` : '';
  return (
    before + write('min', options.appendMinuteZeroes ? twoDigits(minutes) : minutes) + minutesString + after
  );
}

/** A duration as markup. Timer controls read the numbers back from their elements. */
export const secondsToHoursAndMinutes = (duration: number, options: DurationOptions = {}): string =>
  writeDuration(
    duration,
    options,
    {
      hoursString: '<span class="strHours">h</span>',
      minutesString: '<span class="strMinutes">m</span>',
      secondsString: '<span class="strSeconds">s</span>',
    },
    (part, value) => `<span class="${part}Num">${value}</span>`,
  );

/** The same as text: "1h 5m". */
export const secondsToHoursAndMinutesStr = (duration: number, options: DurationOptions = {}): string =>
  writeDuration(duration, options, { hoursString: 'h', minutesString: 'm', secondsString: 's' }, (_, value) =>
    String(value),
  );

/** A time of day as "01:05am" or "1:05pm". */
export function secondsToTime(time: number): string {
  if (Number.isNaN(time)) return '';
  const [hours, minutes] = onTheClock(time);
  const hour = hours < 12 ? twoDigits(twelveHours(hours)) : twelveHours(hours);
  return `${hour}:${twoDigits(minutes)}${halfOfDay(hours).toLowerCase()}`;
}

/** The same without a leading zero: "5:28am". */
export const timeText = (time: number | string): string => secondsToTime(Number(time)).replace(/^0/, '');

export const markHalfOfDay = (text: string): string => text.replace(/[ap]m/, '<em>$&</em>');

/** A time of day as markup: "5:28<em>am</em>". */
export const convertSeconds = (time: number | string): string => markHalfOfDay(timeText(time));

/** The time of day of "1:05pm". Nothing in the app needs it. */
export function getSecondsFromTime(text: string): number {
  const [hours = 0, minutes = 0] = text.slice(0, -2).split(':').map(Number.parseFloat);
  const isPm = text.slice(-2).toLowerCase() === 'pm';
  return ((hours % 12) + (isPm ? 12 : 0)) * HOUR + minutes * MINUTE;
}

/** The clock time so many seconds from now, as markup. */
export const getRealTime = (seconds: number): string =>
  customDateFormat(new Date(Date.now() + seconds * 1000), '#hh#:#mm# <span>#ampm#</span>');

/** Nothing in the app needs it. */
export const getSecondsSinceMidnight = (): number => (Date.now() - new Date().setHours(0, 0, 0, 0)) / 1000;

export const getWeekday = (day = new Date().getDay()): string => dayNames[day]!;
