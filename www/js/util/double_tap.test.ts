/*
 * Sends touches with made-up times through two nested listeners, and counts the double taps that
 * reach the outer one.
 */
import $ from 'jquery';
import { expect, test } from 'vitest';
import { useDoubleTap } from './double_tap.ts';

// In the last row 100 completes a pair and clears the memory, so 200 starts afresh.
test.each([
  [[0, 20], 0],
  [[0, 21], 1],
  [[0, 499], 1],
  [[0, 500], 0],
  [[0, 100, 200], 1],
])('touches at %j make %i double taps', (times, taps) => {
  useDoubleTap();
  const $outer = $('<div><p><b></b></p></div>');
  let heard = 0;
  $outer.on('dblclick', () => heard++);
  $outer.find('p').on('dblclick', () => {});
  for (const value of times)
    $outer
      .find('b')[0]!
      .dispatchEvent(Object.defineProperty(new Event('touchend', { bubbles: true }), 'timeStamp', { value }));
  expect(heard).toBe(taps);
});
