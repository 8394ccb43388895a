import { setTimeout } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';

/** A finger that stays on the screen, which Playwright's own taps don't. */
export async function fingerOn(page: Page) {
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd' | 'touchCancel', ...touchPoints: Point[]) =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints });
  const pointOn = async (target: Locator): Promise<Point> => {
    await target.tap({ trial: true });
    const { x, y, width, height } = (await target.boundingBox())!;
    return { x: x + width * 0.7, y: y + height / 2 };
  };
  const tap = async (point: Point, timestamp: number) => {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point], timestamp });
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  };
  const finger = {
    press: (point: Point) => touch('touchStart', point),
    move: (point: Point) => touch('touchMove', point),
    lift: () => touch('touchEnd'),
    cancel: () => touch('touchCancel'),
    /** Taps twice, with a pause that the events tell of, however long it took until the page had changed. */
    async tapTwice(target: Locator, change: () => Promise<unknown>, pause = 0.3) {
      const point = await pointOn(target);
      const start = Date.now() / 1000;
      await tap(point, start);
      await change();
      await tap(point, start + pause);
    },
    /** Taps one thing after the other, each as soon as it shows and so long after the last, as the events tell. */
    async tapEach(targets: Locator[], pause = 0.4) {
      let time = Date.now() / 1000;
      for (const target of targets) {
        await tap(await pointOn(target), time);
        time += pause;
      }
    },
    /** Scrolls, from the middle of an element. The browser takes the finger over, as it does for a person. */
    async scrollFrom(element: Locator) {
      const { x, y, width, height } = (await element.boundingBox())!;
      const at = (way: number) => ({ x: x + width / 2, y: y + height / 2 - way });
      await finger.press(at(0));
      for (const way of [5, 20, 40, 70, 100]) await finger.move(at(way));
      // A list that is let go in motion rolls on, and the next tap only stops it.
      await setTimeout(200);
      await finger.lift();
    },
  };
  return finger;
}

interface Point {
  x: number;
  y: number;
}
