/*
 * Checks that a shell which refuses or never answers still leads to one callback with the default
 * record.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { NativeBridge } from '../common/bridge.ts';
import { appRecoveryMechanism } from './preferences.ts';

afterEach(() => {
  vi.useRealTimers();
  delete window.nativeBridge;
});

test.each<[string, NativeBridge['exec']]>([
  ['refuses', (_success, fail) => fail('refused')],
  ['is silent', () => {}],
])('when the shell %s, preferences have their defaults', async (_case, exec) => {
  vi.useFakeTimers();
  window.nativeBridge = { exec };
  const callback = vi.fn();
  appRecoveryMechanism.getData(callback);
  // The three values are read one after another, so this minute must cover three waits in a row.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(callback).toHaveBeenCalledExactlyOnceWith([false, 0, 0]);
});
