import { expect, test, vi } from 'vitest';
import { show } from '../../../js/app/test/app.ts';
import { SCREENFUL, Turns } from './turns.ts';

test('work that comes while other work is under way has its turn, once and in order', async () => {
  const turns = new Turns();
  const done: number[] = [];
  const take = (number: number) => turns.take(document.createElement('li'), async () => done.push(number));
  const later = Array.from({ length: 60 }, (_, number) => number);
  await turns.take(document.createElement('li'), async () => later.map(take));
  await vi.waitFor(() => expect(done).toEqual(later));
  await take(60);
  expect(done).toEqual([...later, 60]);
});

test('after a jump to the end of the list, what is in sight there comes before what lies between', async () => {
  const turns = new Turns();
  const places = [...show('<p style="height: 100px; margin: 0"></p>'.repeat(100)).children];
  const done: number[] = [];
  const fill = async (number: number) => {
    if (number === 0) places.at(-1)!.scrollIntoView();
    done.push(number);
  };
  await Promise.all(places.map((place, number) => turns.take(place, () => fill(number))));
  expect(done.indexOf(99)).toBeLessThan(2 * SCREENFUL);
  expect(done.toSorted((a, b) => a - b)).toEqual([...places.keys()]);
});
