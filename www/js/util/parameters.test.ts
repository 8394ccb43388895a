import { expect, test } from 'vitest';
import { get_ifttt_url } from './parameters.ts';

test("a PIN can't change the address that it stands in", () => {
  const address = new URL(get_ifttt_url('12&done_url=x'));
  expect(address.searchParams.get('dalupin')).toBe('12&done_url=x');
  expect(address.searchParams.getAll('done_url')).toHaveLength(1);
});
