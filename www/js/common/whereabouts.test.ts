/*
 * Plays the shell through a fake `nativeBridge` to check when the network is asked for again. What
 * the module and the session keep carries over from the first test to the second.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { actions } from './constants/actions.ts';
import { session } from './storage.ts';
import { askNetworkType, followNetwork, isAway } from './whereabouts.ts';

afterEach(() => {
  vi.useRealTimers();
  delete window.nativeBridge;
});

test('however often the person returns, a page without a network asks for it every five seconds', async () => {
  vi.useFakeTimers();
  let questions = 0;
  window.nativeBridge = {
    exec(_success, fail, _service, action) {
      if (action === actions.GET_NETWORK_TYPE) questions++;
      fail('refused');
    },
  };
  session.networkEnabled.set('false');
  followNetwork(() => {});
  // Each return asks at once and fails, which plans a retry. The next look clears that timer, so a
  // single chain is left.
  for (const wait of [100, 100, 0]) {
    document.dispatchEvent(new Event('resume'));
    await vi.advanceTimersByTimeAsync(wait);
  }
  // Counting starts after the last return: retries at 5 and 10 seconds make two.
  questions = 0;
  await vi.advanceTimersByTimeAsync(10_000);
  expect(questions).toBe(2);
});

test('an answer from before the phone left home no longer counts', async () => {
  const answers: ((type: string) => void)[] = [];
  window.nativeBridge = { exec: succeed => answers.push(succeed) };
  followNetwork(() => {});
  const answer = askNetworkType();
  const { onNetworkChanged } = window.networkPlugin as {
    onNetworkChanged(isEnabled: boolean, type: string): void;
  };
  onNetworkChanged(true, 'Remote_Mobile');
  // This question is older than the report, so "Home" is dropped and a second question goes out.
  answers[0]!('Home');
  await vi.waitFor(() => expect(answers).toHaveLength(2));
  expect(isAway()).toBe(true);
  answers[1]!('Remote_Mobile');
  expect(await answer).toBe('Remote_Mobile');
});
