/**
 * Measures a page of the app against the same markup as a bare static page.
 *
 * Both are opened several times in turn in one browser, whose cache then has the files at hand as a phone has
 * those of an app. What counts is the median.
 */
import { rmSync, writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';

const STATIC = 'static.html';

/** By name: milliseconds, or a count. */
export type Figures = Record<string, number>;

const median = (values: number[]): number => values.toSorted((a, b) => a - b)[values.length >> 1]!;

/** What is on the screen: its markup and its styles, and no scripts. */
export const freeze = (page: Page): Promise<string> =>
  page.evaluate(() => {
    const copy = document.documentElement.cloneNode(true) as HTMLElement;
    for (const element of copy.querySelectorAll('script, link[rel=modulepreload]')) element.remove();
    for (const link of copy.querySelectorAll<HTMLLinkElement>('link[rel=stylesheet]'))
      link.setAttribute('href', new URL(link.getAttribute('href')!, location.href).pathname);
    return `<!doctype html>\n${copy.outerHTML}`;
  });

interface Comparison {
  path: string;
  frozen: string;
  loads: number;
  /** Runs after each load. It should ask the page once and wait: more questions would hold the page up. */
  measure(isStatic: boolean): Promise<Figures>;
}

export async function compare(page: Page, { path, frozen, loads, measure }: Comparison): Promise<void> {
  const app: Figures[] = [];
  const bare: Figures[] = [];
  writeFileSync(`dist/${STATIC}`, frozen);
  try {
    for (let load = 0; load <= loads; load++)
      for (const isStatic of [false, true]) {
        // Leaving a page takes time too, which is not the next one's.
        await page.goto('about:blank');
        await page.goto(`/${isStatic ? STATIC : path}`);
        const figures = await measure(isStatic);
        // The first load fills the cache.
        if (load) (isStatic ? bare : app).push(figures);
      }
  } finally {
    rmSync(`dist/${STATIC}`);
  }
  const row = (name: string) => {
    const [own, copy] = [app, bare].map(all => median(all.map(figures => figures[name]!))) as [
      number,
      number,
    ];
    const ratio = copy ? { ratio: Number((own / copy).toFixed(2)) } : {};
    return [name, { app: Math.round(own), 'static page': Math.round(copy), ...ratio }];
  };
  console.table(Object.fromEntries(Object.keys(app[0]!).map(row)));
}
