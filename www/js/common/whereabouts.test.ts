import { afterEach, expect, test, vi } from 'vitest';
import { actions } from './constants/actions.ts';
import { session } from './storage.ts';
import { followNetwork } from './whereabouts.ts';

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
  for (const wait of [100, 100, 0]) {
    document.dispatchEvent(new Event('resume'));
    await vi.advanceTimersByTimeAsync(wait);
  }
  questions = 0;
  await vi.advanceTimersByTimeAsync(10_000);
  expect(questions).toBe(2);
});
