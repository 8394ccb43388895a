/** The app and the heater each have a unit of their own. */
import { clamp } from '../../../js/common/numbers.ts';

export const CELSIUS = 0;
export const FAHRENHEIT = 1;

export interface Scale {
  /** What a thermostat can be set to. */
  min: number;
  max: number;
  /** The heater's own top set point. */
  customTemp: number;
  frostProtectValue: number;
}

const celsius: Scale = { min: 16, max: 29, customTemp: 29.5, frostProtectValue: 4.5 };
const fahrenheit: Scale = { min: 60, max: 85, customTemp: 85, frostProtectValue: 40 };

export const scaleOf = (unit: number): Scale => (unit === CELSIUS ? celsius : fahrenheit);

export const ontoScale = (value: number, { min, max }: Scale): number => clamp(value, min, max);

/** The top and the frost value have lost their half degree, and would come out one too low. */
const fixed: Record<number, number> = { 29: 85, 4: 40 };

/** A whole number of degrees of the other unit, in this one. */
export function conversion(unit: number, value: number): number {
  if (unit === CELSIUS) return Math.round(((value - 32) * 5) / 9);
  return unit === FAHRENHEIT ? (fixed[value] ?? Math.round((value * 9) / 5 + 32)) : value;
}

/** A stored set point in this unit. The ranges of the two have nothing in common, so it tells which one it is in. */
export function asStored(value: number, unit: number): number {
  const { frostProtectValue, customTemp } = scaleOf(unit);
  const isOwn = value >= Math.trunc(frostProtectValue) && value <= customTemp;
  return isOwn ? value : conversion(unit, Math.trunc(value));
}

/** More than 60 can only be Fahrenheit, whatever unit the heater names. */
export const convert = (value: number, from: number, to: number): number =>
  (value > 60 ? FAHRENHEIT : from) === to ? value : conversion(to, Math.trunc(value));
