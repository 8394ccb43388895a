/** What follows from a thermostat's temperatures, all in one scale. One that isn't known is NaN. */
import { clamp } from '../../../js/common/numbers.ts';

export interface Scale {
  /** The step of one press. */
  unit: number;
  min: number;
  max: number;
  /** How close the bounds of a range may come. */
  gap: number;
}

export interface Range {
  low: number;
  high: number;
}

export type Direction = 1 | -1;

/** The next step within the limits, or nothing when there is none that way. */
export function stepTarget(value: number, direction: Direction, scale: Scale): number | undefined {
  const { unit, min, max } = scale;
  const steps = direction > 0 ? Math.floor(value / unit) + 1 : Math.ceil(value / unit) - 1;
  const next = clamp(steps * unit, min, max);
  return Math.sign(next - value) === direction ? next : undefined;
}

/** A bound that comes too close to the other pushes it along. */
export function stepRange(
  { low, high }: Range,
  bound: keyof Range,
  direction: Direction,
  scale: Scale,
): Range | undefined {
  const { min, max, gap } = scale;
  if (Number.isNaN(low + high)) return undefined;
  if (bound === 'low') {
    const next = stepTarget(low, direction, { ...scale, max: max - gap });
    return next === undefined ? next : { low: next, high: Math.max(high, next + gap) };
  }
  const next = stepTarget(high, direction, { ...scale, min: min + gap });
  return next === undefined ? next : { low: Math.min(low, next - gap), high: next };
}

export type Activity = 'heat' | 'cool' | 'off' | 'inactive';

/** What the system is doing. The thermostat doesn't say, so it is read from whole degrees. */
export function activityOf(hvac: unknown, room: number, target: number, range: Range): Activity {
  if (hvac === 'off') return 'off';
  const { low, high } = hvac === 'heat-cool' ? range : { low: target, high: target };
  if (hvac !== 'heat' && Math.trunc(room) > Math.trunc(high)) return 'cool';
  if (hvac !== 'cool' && Math.trunc(room) < Math.trunc(low)) return 'heat';
  return 'inactive';
}
