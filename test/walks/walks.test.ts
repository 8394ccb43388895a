/**
 * Whatever two people do, and whatever fails meanwhile: in the end devices, file and lists are in step, each rule does
 * what somebody has saved as a whole, and none is lost, back, or there twice against what the people were told.
 *
 * `SEED=7 npx vitest run --project walks` shows one walk, and `SEED=1000 RUNS=500` takes others.
 */
import { expect, test } from 'vitest';
import { walk } from './walk.ts';

const { SEED, RUNS = SEED ? '1' : '300' } = process.env;
const first = Number(SEED ?? 1);

test('two people and their rules', { timeout: 3_600_000 }, async () => {
  const bad: Record<string, string[]> = {};
  for (let seed = first; seed < first + Number(RUNS); seed++) {
    const wrong = await walk(seed, RUNS === '1' ? console.log : undefined);
    if (wrong.length) bad[`SEED=${seed}`] = wrong;
  }
  expect(bad).toEqual({});
});
