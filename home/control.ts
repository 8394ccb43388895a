export type Position = string | number | boolean;

/**
 * How the panel offers something to a person. It draws a list for `options`, a field for a `range`, a switch
 * for a position that is true or false, and a button where there is no position.
 */
export interface Control {
  label: string;
  /** Labels by position. */
  options?: Record<string, string>;
  range?: { min: number; max: number; unit: string };
  position?: Position;
}

export function canTake({ options, range, position }: Control, wanted: unknown): boolean {
  if (options) return typeof wanted === 'string' && Object.hasOwn(options, wanted);
  if (range) return typeof wanted === 'number' && wanted >= range.min && wanted <= range.max;
  return typeof wanted === typeof position;
}
