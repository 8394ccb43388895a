/*
 * Checks that movements end as they should: at once in a hidden page, with `false` when cancelled.
 */
import { expect, test, vi } from 'vitest';
import { show } from '../test/app.ts';
import { Movement, ways } from './movement.ts';

const box = () => show('<p style="height: 40px; margin: 0">1</p><p>2</p>').querySelectorAll('p');

test('a page that goes into the background has no movement left to wait for', async () => {
  const [element] = box();
  const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(false);
  const before = new Movement([[element!, { opacity: 0 }]], 60_000);
  hidden.mockReturnValue(true);
  // `before` is finished by this event, `after` by the check on its start. Otherwise each would
  // take a minute.
  document.dispatchEvent(new Event('visibilitychange'));
  const after = new Movement([[element!, { opacity: 0 }]], 60_000);
  expect([await before.ended, await after.ended]).toEqual([true, true]);
  hidden.mockRestore();
});

test('only what can be seen moves, from where it was', async () => {
  const [first, second] = box();
  // The collection is live: the removed paragraph is missing afterwards and gets no way.
  const steps = ways(document.body.children, () => first!.remove());
  expect(steps).toEqual([[second, { transform: 'translateY(40px)' }]]);
  const movement = new Movement(steps, 60_000);
  movement.cancel();
  expect(await movement.ended).toBe(false);
});
