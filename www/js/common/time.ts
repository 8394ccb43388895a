/** Lengths of time, and times of day, in seconds. */
import { twoDigits } from './numbers.ts';

export const MINUTE = 60;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The days as appliances name them, by their numbers: Sunday is 0. */
export const dayNames: readonly string[] = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
];

export const secondsOfDay = (date: Date): number =>
  date.getHours() * HOUR + date.getMinutes() * MINUTE + date.getSeconds();

export const hoursAndMinutes = (seconds: number): [hours: number, minutes: number] => [
  Math.floor(seconds / HOUR),
  Math.floor((seconds % HOUR) / MINUTE),
];

/** What a clock shows then: a time before or after the day counts as its time of day. */
export const onTheClock = (seconds: number) => hoursAndMinutes(((seconds % DAY) + DAY) % DAY);

export const twelveHours = (hour: number): number => hour % 12 || 12;

export const halfOfDay = (hour: number): 'AM' | 'PM' => (hour < 12 ? 'AM' : 'PM');

/** "5:28 PM". */
export const clockText = (date: Date): string =>
  `${twelveHours(date.getHours())}:${twoDigits(date.getMinutes())} ${halfOfDay(date.getHours())}`;
