/**
 * How long a person waits for the first screens, against the same markup as a bare static page.
 *
 * Each page is opened several times in turn in one browser, whose cache then has the files at hand as a phone
 * has those of an app. What counts is the median.
 */
import { rmSync, writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { test } from '../test/fixtures.ts';

const LOADS = 15;
const QUIET = 1_000;
const STATIC = 'static.html';
const file = `dist/${STATIC}`;

test.afterEach(() => rmSync(file, { force: true }));

const median = (values: number[]): number => values.toSorted((a, b) => a - b)[values.length >> 1]!;

/** Makes a page of what is on the screen: its markup and its styles, and no scripts. */
async function freeze(page: Page): Promise<void> {
  const markup = await page.evaluate(() => {
    const copy = document.documentElement.cloneNode(true) as HTMLElement;
    for (const element of copy.querySelectorAll('script, link[rel=modulepreload]')) element.remove();
    for (const link of copy.querySelectorAll<HTMLLinkElement>('link[rel=stylesheet]'))
      link.setAttribute('href', new URL(link.getAttribute('href')!, location.href).pathname);
    return copy.outerHTML;
  });
  writeFileSync(file, `<!doctype html>\n${markup}`);
}

type Measures = Record<string, () => Promise<number>>;

/** Prints the milliseconds from opening the page to each measure, for the page and for its frozen copy. */
async function compare(page: Page, path: string, measures: Measures): Promise<void> {
  const times = Object.entries(measures).map(([name, measure]) => ({
    name,
    measure,
    app: [] as number[],
    bare: [] as number[],
  }));
  for (let load = 0; load <= LOADS; load++)
    for (const kind of ['app', 'bare'] as const) {
      // Leaving a page takes time too, which is not the next one's.
      await page.goto('about:blank');
      await page.goto(kind === 'app' ? `/${path}` : `/${STATIC}`);
      // Questions to the page would hold it up.
      await page.waitForTimeout(QUIET);
      for (const time of times) {
        const measured = await time.measure();
        // The first load fills the cache.
        if (load) time[kind].push(measured);
      }
    }
  console.table(
    Object.fromEntries(
      times.map(({ name, app, bare }) => {
        const [own, copy] = [median(app), median(bare)];
        return [
          name,
          {
            [path]: Math.round(own),
            'static page': Math.round(copy),
            ratio: Number((own / copy).toFixed(2)),
          },
        ];
      }),
    ),
  );
}

test('the first picture of the start page', async ({ page, home }) => {
  await home.patch({ faults: { 'NativeUtilPlugin 7017': 'silent' } });
  await page.goto('/index.html');
  await page.waitForTimeout(QUIET);
  await freeze(page);
  const firstPaint = () =>
    page.evaluate(
      () =>
        new Promise<number>(resolve =>
          new PerformanceObserver(list => {
            for (const entry of list.getEntriesByName('first-contentful-paint')) resolve(entry.startTime);
          }).observe({ type: 'paint', buffered: true }),
        ),
    );
  await compare(page, 'index.html', { 'first picture': firstPaint });
});

/** Runs in the page. Sets each mark when so many elements are on the screen, and the browser has time for taps. */
function markWhenThere({ selector, counts }: { selector: string; counts: Record<string, number> }): void {
  for (const [name, count] of Object.entries(counts)) {
    const look = () => {
      if (document.querySelectorAll(selector).length < count) requestAnimationFrame(look);
      else setTimeout(() => performance.mark(name));
    };
    look();
  }
}

const marked = (page: Page, name: string) => () =>
  page.evaluate(mark => performance.getEntriesByName(mark)[0]!.startTime, name);

test('200 devices, until the list answers taps', async ({ page, home }) => {
  await home.reset('crowded');
  // The static page has its devices at hand, so here the shell has them too.
  await home.patch({ latency: 0, bursts: false });
  await page.addInitScript(markWhenThere, { selector: '.powerState', counts: { screenful: 10, all: 200 } });
  await page.goto('/devices.html');
  await page.waitForTimeout(QUIET);
  await freeze(page);
  await compare(page, 'devices.html', {
    'what fits on the screen': marked(page, 'screenful'),
    all: marked(page, 'all'),
  });
});

test('200 rules, until their list is there', async ({ page, home }) => {
  await home.reset('crowded');
  const { devices } = await home.state();
  await home.otherPhone(
    devices.map(({ information: { udn } }, at) => ({
      name: `Rule ${at + 1}`,
      kind: 'Time Interval',
      rows: [2, 3, 4].map(DayID => ({
        DeviceID: udn,
        DayID,
        StartTime: 18 * 3600 + at * 60,
        RuleDuration: 3600,
        StartAction: 1,
        EndAction: 0,
      })),
    })),
  );
  await page.addInitScript(markWhenThere, { selector: '.rule', counts: { all: 200 } });
  await page.goto('/rules/temp_rule.html');
  await page.locator('.rule').first().waitFor();
  await freeze(page);
  await compare(page, 'rules/enabled_rules.html', { all: marked(page, 'all') });
});
