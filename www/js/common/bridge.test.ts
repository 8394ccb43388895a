/*
 * Checks how a call to the shell ends, first in a plain browser and then against a simulated home.
 */
import { expect, test } from 'vitest';
import { openHome } from '../../../test/simulated_home.ts';
import { ask, exec, NoAnswer } from './bridge.ts';

test('without a shell every call counts as done', async () => {
  await expect(ask('DevicePlugin', '2012')).resolves.toBeUndefined();
});

test('with a shell a call ends in its answer, its refusal or no answer', async () => {
  const home = await openHome();
  await expect(ask('DevicePlugin', '2012')).resolves.toBe('Home');
  await expect(ask('DevicePlugin', 'dance')).rejects.toMatch('dance');

  await home.patch({ faults: { 'DevicePlugin 2012': 'silent' } });
  // The short patience of 100 ms spares the test the default wait of 15 seconds. The silent fault
  // makes the timer win.
  await expect(ask('DevicePlugin', '2012', [], 100)).rejects.toBeInstanceOf(NoAnswer);

  const number = await new Promise(resolve => exec(resolve, null, 'NativeUtilPlugin', 7005));
  expect(number).toBe('1.0.0');
});
