import type { Page } from '@playwright/test';

/**
 * The page app gives devices and networks their time. It passes faster, except in the long waits for an answer.
 * The device list has short ones too, which a busy machine would not keep.
 */
export const hurry = (page: Page, longWait = 15_000) =>
  page.addInitScript(longWait => {
    if (location.pathname === '/devices.html') return;
    const wait = window.setTimeout;
    const hurried = (run: TimerHandler, delay = 0, ...args: unknown[]) =>
      wait(run, delay < longWait ? delay / 20 : delay, ...args);
    window.setTimeout = hurried as typeof setTimeout;
  }, longWait);
