/*
 * Checks that a name ends up with the mark of its language, whichever mark it came with, and that
 * a second pass changes nothing.
 */
import { expect, test } from 'vitest';
import { withBrandMark } from './brandMark.ts';

test.each([
  ['Videro® Heater', 'fr-FR', 'Videroᴹᴰ Heater'],
  ['Chauffage Doruvovuᴹᴰ', 'en-US', 'Chauffage Doruvovu®'],
  ['CHÂTEAU VideroÂ® and DoruvovuÂᴹᴰ', 'en-US', 'CHÂTEAU Videro® and Doruvovu®'],
  ['CHÂTEAU VideroÂ®', 'fr-FR', 'CHÂTEAU Videroᴹᴰ'],
])('"%s" in %s is "%s"', (name, language, shown) => {
  expect(withBrandMark(name, language)).toBe(shown);
  expect(withBrandMark(shown, language)).toBe(shown);
});
