import { expect, test } from 'vitest';
import { toStored } from '../model/stored.ts';
import { bulb, plug, recordOf } from '../model/test_records.ts';
import { verifyRuleDuplicatesAndConflicts } from './verify_rule.ts';

const FRAME = 16;

/** For `npm run bench` only: beside other tests the clock would measure those. */
const measure = test.runIf(import.meta.env['VITE_BENCH']);

measure('checking a rule against 200 on its own devices and days takes less than a frame', () => {
  const [rule, ...stored] = Array.from({ length: 201 }, (_, id) => {
    const times = { days: 'Mon-Tue-Wed-Thu-Fri-Sat-Sun', start: id * 360, end: id * 360 + 120 };
    return toStored(recordOf('schedule', { ...times, devices: [plug, bulb] }), `${id}`)!;
  });
  const times = Array.from({ length: 15 }, () => {
    const began = performance.now();
    const { refusal } = verifyRuleDuplicatesAndConflicts(rule!, stored, { isSaving: true });
    const time = performance.now() - began;
    expect(refusal).toBeUndefined();
    return time;
  });
  // The fastest run is the one that other work has disturbed least.
  const [first, best] = [times[0]!, Math.min(...times)];
  console.info(`A new rule against 200: ${first.toFixed(1)} ms at first, ${best.toFixed(1)} ms at best`);
  expect(best).toBeLessThan(FRAME);
});
