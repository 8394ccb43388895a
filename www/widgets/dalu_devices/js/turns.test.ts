import { expect, test, vi } from 'vitest';
import { Turns } from './turns.ts';

test('work that comes while other work is under way has its turn, once and in order', async () => {
  const turns = new Turns();
  const done: number[] = [];
  const take = (number: number) => turns.take(async () => done.push(number));
  const later = Array.from({ length: 60 }, (_, number) => number);
  await turns.take(async () => later.map(take));
  await vi.waitFor(() => expect(done).toEqual(later));
  await take(60);
  expect(done).toEqual([...later, 60]);
});
