import { randomUUID } from 'node:crypto';
import { test as base, expect, type Page } from '@playwright/test';
import { type Levers, leversOf } from './levers.ts';

export { expect } from '@playwright/test';
export type { Levers };

/** The app may set out for a page twice; what counts is where it ends up. */
export async function arrive(page: Page, address: RegExp): Promise<void> {
  await expect(page).toHaveURL(address, { timeout: 30_000 });
  await page.waitForLoadState();
}

/** What went wrong in the browser. Anything that is left here fails the flow. */
export interface Mishaps {
  /** For a flow that brings one about on purpose. */
  allow(mishap: RegExp): void;
}

/**
 * The app passes over some second taps that come too soon. A flow can be elsewhere, and back, faster than any finger;
 * so time passes for widgets, and the last tap is forgotten, with each touch that goes to another element than the last.
 */
function slowFinger(): void {
  let last: EventTarget | undefined;
  const touch = (event: Event) => {
    const [target] = event.composedPath();
    const now = performance.now.bind(performance);
    if (target !== last) {
      performance.now = () => now() + 500;
      sessionStorage.removeItem('lastTap');
    }
    last = target;
  };
  addEventListener('pointerdown', touch, true);
}

/** Another phone of the same home, and its levers. */
export interface SecondPhone {
  page: Page;
  home: Levers;
}

export const test = base.extend<{
  home: Levers;
  secondPhone: SecondPhone;
  mishaps: Mishaps;
  knowsTutorial: boolean;
  isHasty: boolean;
}>({
  /** Otherwise its invitation comes up in every flow that moves the clock on. */
  knowsTutorial: [true, { option: true }],
  /** For flows about second taps that come too soon. */
  isHasty: [false, { option: true }],
  context: async ({ context, knowsTutorial, isHasty }, use) => {
    if (!isHasty) await context.addInitScript(slowFinger);
    if (knowsTutorial)
      await context.addInitScript(() => {
        if (window === top && location.protocol === 'http:') localStorage.setItem('firstTimeLaunch', 'false');
      });
    await use(context);
  },
  mishaps: [
    async ({ context }, use) => {
      const seen: string[] = [];
      const allowed: RegExp[] = [];
      context.on('weberror', event => seen.push(`Uncaught: ${event.error().stack || event.error()}`));
      context.on('console', message => {
        // What couldn't be fetched is a TypeError too, and no mistake.
        if (/\b(Type|Reference|Range)Error: (?!Failed to fetch)/.test(message.text()))
          seen.push(`Reported: ${message.text()}`);
      });
      context.on('response', response => {
        if (response.status() === 404) seen.push(`Missing: ${response.url()}`);
      });
      await use({ allow: mishap => allowed.push(mishap) });
      expect(seen.filter(mishap => !allowed.some(pattern => pattern.test(mishap)))).toEqual([]);
    },
    { auto: true },
  ],
  home: [
    async ({ context, baseURL }, use) => {
      const name = randomUUID();
      await context.addCookies([{ name: 'home', value: name, url: baseURL! }]);
      await use(leversOf(path => `${baseURL}/home${path}?home=${name}`));
    },
    { auto: true },
  ],
  secondPhone: async ({ browser, context, baseURL, home: _ }, use) => {
    const [cookie] = (await context.cookies()).filter(({ name }) => name === 'home');
    const other = await browser.newContext({ storageState: await context.storageState() });
    await other.addInitScript(slowFinger);
    await other.addCookies([{ name: 'phone', value: 'second', url: baseURL! }]);
    const address = (path: string) => `${baseURL}/home${path}?home=${cookie!.value}&phone=second`;
    await use({ page: await other.newPage(), home: leversOf(address) });
    await other.close();
  },
});
