import type { Page } from '@playwright/test';

/** A finger that stays on the screen, which Playwright's own taps don't. */
export async function fingerOn(page: Page) {
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', ...touchPoints: Point[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  return {
    press: (point: Point) => touch('touchStart', point),
    move: (point: Point) => touch('touchMove', point),
    lift: () => touch('touchEnd'),
    cancel: () => touch('touchCancel'),
  };
}

interface Point {
  x: number;
  y: number;
}
