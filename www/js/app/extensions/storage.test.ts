/*
 * Pins down how long a stored item lives and which widgets share one. The first test moves a faked
 * clock, the second starts widgets through the app and looks at the keys in localStorage.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { Sandbox } from '../imra/sandbox.ts';
import { show, startApp } from '../test/app.ts';
import { storage } from './storage.ts';

afterEach(() => {
  vi.useRealTimers();
  localStorage.clear();
});

// An expiry of 0 means the default of 5000 seconds.
test.each([
  [3600, 3600],
  [0, 5000],
])('an item with the expiry %i lives for %i seconds', (expiry, seconds) => {
  vi.useFakeTimers({ toFake: ['Date'] });
  storage.setItem('key', { a: 1 }, expiry);
  vi.setSystemTime(Date.now() + seconds * 1000);
  expect(storage.getItem('key')?.data).toEqual({ a: 1 });
  // At exactly its expiry time an item still counts. One millisecond later the read drops it and
  // deletes its key.
  vi.setSystemTime(Date.now() + 1);
  expect(storage.getItem('key')).toBeUndefined();
  expect(localStorage.getItem('key')).toBeNull();
});

test('two widgets of a device share its items, and a third has its own', async () => {
  const app = await startApp();
  const widget = '<div data-imra-widget="recorder"></div>';
  const start = async (udn?: string) => {
    const [sandbox] = await app.sandbox.start(show(widget), udn ? { information: { udn } } : {});
    return sandbox as Sandbox;
  };
  // Without a UDN the key falls back to the sandbox's own ref.
  const [tile, again, other] = [await start('uuid:1'), await start('uuid:1'), await start()];
  tile.setItem('date', 5);
  expect([again, other].map(sandbox => sandbox.getItem('date'))).toEqual([5, undefined]);
  expect(localStorage.getItem('uuid:1-date')).toContain('"data":5');
});
