/*
 * Checks that halves are cut off before a conversion, and that a value above 60 counts as
 * Fahrenheit whatever unit is named.
 */
import { expect, test } from 'vitest';
import { asStored, CELSIUS as C, convert, FAHRENHEIT as F } from './units.ts';

test.each([
  [29.5, C, C, 29.5],
  [55, F, F, 55],
  [55, F, C, 13],
  [40, F, C, 4],
  [85, F, C, 29],
  [29.5, C, F, 85],
  [4.5, C, F, 40],
  [16, C, F, 61],
  [28, C, F, 82],
  [-5, C, F, 23],
  [70, C, F, 70],
  [70, C, C, 21],
])('%d of unit %d is, in unit %d, %d', (value, from, to, expected) => {
  expect(convert(value, from, to)).toBe(expected);
});

// 29 lies below the Fahrenheit range of 40 to 85, so it is taken as Celsius.
test.each([
  [70, F, 70],
  [70, C, 21],
  [40, C, 4],
  [4, C, 4],
  [29, F, 85],
])('a stored %d is, in unit %d, %d', (value, unit, expected) => {
  expect(asStored(value, unit)).toBe(expected);
});
