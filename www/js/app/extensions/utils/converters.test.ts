import { expect, test } from 'vitest';
import { Converter, removeFromArray } from './converters.ts';

const converter = new Converter();

// -22.5 °C is -8.5 °F, and `Math.round` takes halves upwards, to -8. `12abc` is read as decimal up
// to the first letter, and 12 is `c` in base 16.
test.each([
  [converter.temperature('C', 212), 100],
  [converter.temperature('C', '75'), 24],
  [converter.temperature('F', -22.5), -8],
  [converter.hextobinbase('ff', 8, 16), '377'],
  [converter.hextobinbase('12abc', 16), 'c'],
  [converter.hextobinbase('zz', 2), 'NaN'],
  [converter.bitToString('', 9, '01'), 'batteryLevel'],
  [converter.bitToString('', 12, 1), 'signalStrength'],
  [converter.bitToString('', 3, '01'), undefined],
  [converter.bitToString('', 9, '0101'), undefined],
])('%s', (result, expected) => expect(result).toBe(expected));

test('what is taken out of a list comes back in its order', () => {
  const list = ['a', 'b', 'c', 'd'];
  const places: number[] = [];
  // Taking out `b` at 1 moves `c` to 1, so the test sees place 1 twice and no letter is skipped.
  const removed = removeFromArray(list, (letter, place) => {
    if ('bc'.includes(letter)) places.push(place);
    return 'bc'.includes(letter);
  });
  expect([list, removed, places]).toEqual([
    ['a', 'd'],
    ['b', 'c'],
    [1, 1],
  ]);
  expect(removeFromArray(undefined, () => true)).toEqual([]);
});
