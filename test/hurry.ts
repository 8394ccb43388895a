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

/** The app's time limits last ten times as long, so that a busy machine doesn't pass for a silent shell. */
export const bePatient = (page: Page) =>
  page.addInitScript(() => {
    const wait = window.setTimeout;
    const patient = (run: TimerHandler, delay = 0, ...args: unknown[]) =>
      wait(run, delay < 2000 ? delay : delay * 10, ...args);
    window.setTimeout = patient as typeof setTimeout;
  });
