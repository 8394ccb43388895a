/*
 * Pins the colour conversions to worked values: kelvin to a screen colour, screen colours to bulb
 * coordinates and back, and mired to kelvin and back.
 */
import { expect, test } from 'vitest';
import { convertColorToTemperature, convertTemperatureToColorVal } from '../uncalled/colours.ts';
import {
  convertColorToRGB,
  convertTemperatureToRGB,
  Hex2RGB,
  RGBCalculationforColorBulbs,
} from './colours.ts';

// At 3250 K green is halfway from 181 to 255, so 218, and blue halfway from 11 to 142, so 76.5,
// rounded to 77.
test.each([
  [2700, '255,181,0'],
  [2850, '255,181,0'],
  [2900, '255,181,2'],
  [3000, '255,192,22'],
  [3250, '255,218,77'],
  [3600, '255,255,142'],
  [3700, '255,255,200'],
  [3800, '255,255,229'],
  [3950, '255,255,245'],
  [4000, '255,255,255'],
  [4600, '231,253,255'],
  [5000, '199,235,255'],
  [5050, '196,230,255'],
  [6200, '120,142,255'],
  [6500, '117,142,255'],
])('%i K looks like %s', (kelvin, rgb) => {
  expect(convertTemperatureToRGB(kelvin)).toBe(`rgb(${rgb})`);
});

// Compares each whole kelvin from 2700 to 6499 with the next; a mistyped point in the tables would
// show up as a step above 1.
test('no temperature jumps out of line', () => {
  const channels = (kelvin: number) => convertTemperatureToRGB(kelvin).match(/\d+/g)!.map(Number);
  const jumps = Array.from({ length: 3800 }, (_, at) => at + 2700).filter(kelvin => {
    const next = channels(kelvin + 1);
    return channels(kelvin).some((channel, at) => Math.abs(next[at]! - channel) > 1);
  });
  expect(jumps).toEqual([]);
});

// Coordinates carry no brightness, so only colours whose brightest channel is 255 can come back:
// 128,0,0 would also give 46000:18000 and return as #FF0000.
test.each([
  ['255,0,0', '46000:18000', '#FF0000'],
  ['0,255,0', '13501:45501', '#00FF00'],
  ['0,0,255', '10501:2500', '#0000FF'],
  ['255,255,255', '22950:24907', '#FFFFFF'],
])('the colour %s is %s to a bulb, and comes back', (rgb, xy, hex) => {
  expect(RGBCalculationforColorBulbs(rgb)).toBe(xy);
  expect(convertColorToRGB(...(xy.split(':') as [string, string]))).toBe(hex);
  expect(Hex2RGB(hex)).toBe(rgb);
});

test('no colour is no colour', () => {
  expect(RGBCalculationforColorBulbs('')).toBe(false);
  expect(convertColorToRGB(0, 18000)).toBe(false);
  expect(Hex2RGB('')).toBeUndefined();
});

// Kelvin is 1,000,000 divided by mired; 370 gives about 2703, yet 2700 is expected, so the result
// is rounded.
test('bulbs count white in mired', () => {
  expect([250, 370].map(convertColorToTemperature)).toEqual([4000, 2700]);
  expect(convertTemperatureToColorVal(4000)).toBe('250.0000000000000');
});
