/*
 * Checks how values are put into texts and addresses: a name with tags stays plain text, and an
 * element without a `_key` is left alone.
 */
import { expect, test } from 'vitest';
import { replaceParameters } from '../uncalled/parameters.ts';
import { get_ifttt_url } from './parameters.ts';

test('a text is shown with its slots filled', () => {
  const element = document.createElement('p');
  element.textContent = 'before';
  replaceParameters(element, ['you']);
  expect(element.textContent).toBe('before');
  element.setAttribute('_key', 'ExportConfirmation');
  replaceParameters(element, ['<b>you</b>']);
  expect(element.textContent).toBe('Send the data now to <b>you</b>?');
});

test("a PIN can't change the address that it stands in", () => {
  const address = new URL(get_ifttt_url('12&done_url=x'));
  // Encoding turns "&" into "%26" and "=" into "%3D", so the PIN stays one parameter.
  expect(address.searchParams.get('dalupin')).toBe('12&done_url=x');
  expect(address.searchParams.getAll('done_url')).toHaveLength(1);
});
