/*
 * Checks that rules are found and deleted by their exact selector.
 */
import { expect, test } from 'vitest';
import { Stylesheet } from './css.ts';

test('the rules of one selector are found and deleted, and no others', () => {
  const sheet = new Stylesheet('rules', '.a { top: 0 } .b { top: 1px }');
  // Index 1 lies between the two parsed rules, so `.b` moves on to 2.
  sheet.addRule('.a', 'left: 0', 1);
  expect(sheet.findRules('.a').map(({ index }) => index)).toEqual([0, 1]);
  sheet.deleteRule('.a');
  expect([sheet.findRules('.a').length, sheet.findRules('.b').length]).toEqual([0, 1]);
});
