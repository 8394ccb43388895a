/** What a picker's wheels hold. Every row is worth a number, and the value is the sum of the rows that are chosen. */

import { clamp, twoDigits } from '../../js/common/numbers.ts';
import { DAY, HOUR, MINUTE } from '../../js/common/time.ts';
import { fieldName } from './words.ts';

export interface Wheel {
  /** What its rows are worth, from the top. */
  rows: number[];
  /** This wheel's share of a value. It needn't be one of the rows. */
  share(value: number): number;
  text(row: number): string;
  /** For screen readers. */
  name?: string | undefined;
  /** Stands still behind the chosen row: "W". */
  unit?: string | undefined;
  /** Stands between this wheel and the next: ":". */
  separator?: string;
  /** The first row follows the last. */
  isEndless?: boolean;
}

export interface Scale {
  wheels: Wheel[];
  /** Where the wheels go when they were turned to a value: itself, unless it may not be chosen. */
  allowed?(value: number): number;
}

const HALF_DAY = 12 * HOUR;

const steps = (first: number, last: number, step: number): number[] =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, index) => first + index * step);
const floorTo = (value: number, step: number): number => Math.floor(value / step) * step;

const minuteWheel = (step: number): Wheel => ({
  name: fieldName('minute'),
  rows: steps(0, HOUR - MINUTE, step),
  share: value => floorTo(value % HOUR, MINUTE),
  text: row => twoDigits(row / MINUTE),
  isEndless: step <= 5 * MINUTE,
});

export interface TimeOptions {
  hours?: 12 | 24;
  /** Of the minutes, in seconds. */
  step?: number;
  /** A time that can't be chosen, such as the other end of a schedule. The wheels go on to the next. */
  except?: number | undefined;
  /** The words for the halves of the day. */
  halves?: [am: string, pm: string];
}

/** A time of day, in seconds since midnight. */
export function timeOfDay({
  hours = 12,
  step = MINUTE,
  except,
  halves = ['am', 'pm'],
}: TimeOptions = {}): Scale {
  const round = hours * HOUR;
  const hour: Wheel = {
    name: fieldName('hour'),
    rows: steps(0, round - HOUR, HOUR),
    share: value => floorTo(value % round, HOUR),
    text: row => (hours === 12 ? String(row / HOUR || 12) : twoDigits(row / HOUR)),
    separator: ':',
    isEndless: true,
  };
  const half: Wheel = {
    name: fieldName('dayPeriod'),
    rows: [0, HALF_DAY],
    share: value => floorTo(value % DAY, HALF_DAY),
    text: row => halves[row ? 1 : 0],
  };
  return {
    wheels: [hour, minuteWheel(step), ...(hours === 12 ? [half] : [])],
    allowed: value => (value === except ? (value + step) % DAY : value),
  };
}

export interface SpanOptions {
  min?: number;
  max?: number;
  /** Of the minutes. */
  step?: number;
  units?: [hours: string, minutes: string];
}

/** Hours and minutes. The value, its bounds and its step are seconds. */
export function timeSpan({
  min = 0,
  step = MINUTE,
  max = DAY - step,
  units = ['H', 'M'],
}: SpanOptions = {}): Scale {
  const hour: Wheel = {
    name: fieldName('hour'),
    rows: steps(floorTo(min, HOUR), max, HOUR),
    share: value => floorTo(value, HOUR),
    text: row => String(row / HOUR),
    unit: units[0],
  };
  return {
    wheels: [hour, { ...minuteWheel(step), unit: units[1] }],
    allowed: value => clamp(value, min, max),
  };
}

/**
 * A wheel for each digit. The value is a whole number, of the last digit's unit: 0.250 is 250.
 * The first wheel may go on after 9, up to `top`.
 */
export function digits({
  whole,
  decimals,
  point = '.',
  top = 9,
}: {
  whole: number;
  decimals: number;
  point?: string;
  top?: number;
}): Scale {
  const wheels = steps(1, whole + decimals, 1).map((place): Wheel => {
    const worth = 10 ** (whole + decimals - place);
    return {
      name: String(worth / 10 ** decimals),
      rows: steps(0, (place === 1 ? top : 9) * worth, worth),
      // What is too large for the wheels shows on the first.
      share: value => floorTo(place === 1 ? value : value % (10 * worth), worth),
      text: row => String(row / worth),
      ...(place === whole && decimals > 0 && { separator: point }),
      isEndless: true,
    };
  });
  return { wheels };
}

type ListOptions = Partial<Pick<Wheel, 'text' | 'unit' | 'name'>>;

/** One wheel of the given numbers. For things that are no numbers, give their places and a `text`. */
export const list = (rows: number[], { text = String, ...options }: ListOptions = {}): Scale => ({
  wheels: [{ rows, share: value => value, text, ...options }],
});

/** One wheel that counts. */
export const numbers = ({
  min,
  max,
  step = 1,
  ...options
}: ListOptions & { min: number; max: number; step?: number }): Scale => list(steps(min, max, step), options);
