/** Time that takes none: it jumps from one timer to the next. */
import { vi } from 'vitest';

const { setImmediate } = globalThis;

/** All that was due to happen at one moment has happened when this ends. */
const settle = (): Promise<void> => new Promise(resolve => setImmediate(resolve));

/** Does the work in virtual time, from the same moment each time, whatever the real one is. */
export async function inVirtualTime<Result>(work: () => Promise<Result>): Promise<Result> {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'], now: new Date(2030, 2, 4, 12) });
  try {
    let hasEnded = false;
    const result = work().finally(() => {
      hasEnded = true;
    });
    result.catch(() => {});
    for (await settle(); !hasEnded; await settle()) {
      if (!vi.getTimerCount()) throw new Error('Nothing will ever happen any more');
      vi.advanceTimersToNextTimer();
    }
    return await result;
  } finally {
    vi.useRealTimers();
  }
}

export const seconds = (count: number): Promise<void> =>
  new Promise(resolve => setTimeout(resolve, count * 1000));
