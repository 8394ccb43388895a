/** How long a person waits for the first screens, and for a drawer. */
import type { Page } from '@playwright/test';
import { expect, type Levers, test } from '../test/fixtures.ts';
import { compare, type Figures, freeze } from './compare.ts';

declare global {
  interface Window {
    /**
     * Both promises belong to one document: an init script sets them anew on each load, before the
     * page's own scripts run.
     */
    moments: Promise<Figures>;
    jump: Promise<Figures>;
  }
}

/** Runs in the page. Notes each moment when so many elements are on the screen, and there is time for taps. */
function noteWhenThere({ selector, counts }: { selector: string; counts: Figures }): void {
  // Looks once a frame, and for the first time only in the next frame. A count that is never
  // reached leaves the promise pending until the test times out.
  const moment = async ([name, count]: [string, number]) => {
    do await new Promise(requestAnimationFrame);
    while (document.querySelectorAll(selector).length < count);
    // A timeout set after a frame callback fires as a task of its own, so work that still blocks
    // the main thread counts as waiting.
    await new Promise(resolve => setTimeout(resolve));
    // Counted from the start of the navigation, so this is already the time since the page was
    // opened.
    return [name, performance.now()];
  };
  // Stored at once, while the elements are still to come, so that a single question from the test
  // can wait for all the moments together.
  window.moments = Promise.all(Object.entries(counts).map(moment)).then(Object.fromEntries);
}

const moments = (page: Page) => page.evaluate(() => window.moments);

const firstPaint = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>(resolve =>
        new PerformanceObserver(list => {
          // With `buffered` the entry also arrives when the paint came before this question.
          for (const entry of list.getEntriesByName('first-contentful-paint')) resolve(entry.startTime);
        }).observe({ type: 'paint', buffered: true }),
      ),
  );

for (const locale of ['en_US', 'de_DE'])
  test(`the first picture of the start page, ${locale}`, async ({ page, home }) => {
    await home.patch({ locale, faults: { 'NativeUtilPlugin 7017': 'silent' } });
    // Init scripts also run in the `about:blank` that `compare` opens between loads, where
    // touching `localStorage` throws.
    await page.addInitScript(locale => {
      if (location.protocol === 'http:') localStorage.setItem('DEVICE_LANG', locale);
    }, locale);
    await page.goto('/index.html', { waitUntil: 'networkidle' });
    await compare(page, {
      path: 'index.html',
      frozen: await freeze(page),
      loads: 15,
      measure: async () => ({ [`start page, ${locale}`]: await firstPaint(page) }),
    });
  });

async function openCrowdedList(page: Page, home: Levers): Promise<void> {
  await home.reset('crowded');
  // The static page has its devices at hand, so here the shell has them too.
  await home.patch({ latency: 0, bursts: false });
  // The script stays with the page object and not with the markup. So it runs on each later load
  // too, also on the static copy, from which `freeze` took the scripts.
  await page.addInitScript(noteWhenThere, {
    selector: '.row-tile',
    counts: { '200 devices, first screenful': 10, '200 devices, every widget runs': 200 },
  });
  await page.goto('/devices.html');
  // Waits for all 200 tiles, so a copy frozen after this has them.
  await moments(page);
}

test('200 devices of all kinds, until the list answers taps', async ({ page, home }) => {
  await openCrowdedList(page, home);
  const frozen = await freeze(page);
  await compare(page, { path: 'devices.html', frozen, loads: 9, measure: () => moments(page) });
});

/**
 * Runs in the page. A far tile needs only its place, so the list is all there when it has 200 places, and whoever
 * jumps to its end as soon as it shows finds tiles there.
 */
function jumpToTheEnd(): void {
  const drawn = async (isThere: () => boolean) => {
    do await new Promise(requestAnimationFrame);
    while (!isThere());
    await new Promise(resolve => setTimeout(resolve));
  };
  const places = () => [...document.querySelectorAll('#dalu_devices > li')];
  const areTiles = (items: Element[]) => items.every(item => item.querySelector('.row-tile'));
  window.jump = (async () => {
    // `every` is true for an empty list, so the number of places has to be checked first.
    await drawn(() => places().length >= 200 && areTiles(places().slice(0, 10)));
    places().at(-1)!.scrollIntoView();
    // The places are looked up anew in each frame, so tiles and items that were replaced meanwhile
    // are found.
    await drawn(() => areTiles(places().slice(-10)));
    return { '200 devices, all there (jump to the end)': performance.now() };
  })();
}

test('200 devices of all kinds, until the far end of the list can be used', async ({ page, home }) => {
  await openCrowdedList(page, home);
  const frozen = await freeze(page);
  // Added after the copy was made, so it first runs on the loads that `compare` makes.
  await page.addInitScript(jumpToTheEnd);
  const measure = () => page.evaluate(() => window.jump);
  await compare(page, { path: 'devices.html', frozen, loads: 9, measure });
});

test('200 rules, until their list is there', async ({ page, home }) => {
  const { devices } = await home.reset('crowded');
  const plugs = devices.map(({ information }) => information.udn).filter(udn => udn.includes('Socket'));
  // The rules go round the plugs, of which there must be at least one, as `at % 0` finds none.
  // Starts are 360 apart and each rule lasts 120, so no two overlap: the first runs from 0 to 120,
  // the second from 360 to 480, the last from 71640 to 71760.
  await home.otherPhone(
    Array.from({ length: 200 }, (_, at) => ({
      name: `Rule ${at + 1}`,
      kind: 'Time Interval',
      rows: [2, 3, 4].map(DayID => ({
        DeviceID: plugs[at % plugs.length]!,
        DayID,
        StartTime: at * 360,
        RuleDuration: 120,
        StartAction: 1,
        EndAction: 0,
      })),
    })),
  );
  await page.addInitScript(noteWhenThere, { selector: '.rule', counts: { '200 rules': 200 } });
  await page.goto('/rules/temp_rule.html');
  await page.locator('.rule').first().waitFor();
  const frozen = await freeze(page);
  await compare(page, { path: 'rules/enabled_rules.html', frozen, loads: 9, measure: () => moments(page) });
});

/** Runs in the page: taps a tile, and watches the frames while its drawer slides. */
async function openDrawer(item: Element, isStatic: boolean): Promise<Figures> {
  const [FRAME, SLIDE] = [1000 / 60, 400];
  const nextFrame = () => new Promise<number>(requestAnimationFrame);
  const drawer = item.querySelector<HTMLElement>('.smart-drawer-parent')!;
  // Starts the clock just after a frame, so that work left from before isn't counted as part of
  // the tap.
  await nextFrame();
  await new Promise(resolve => setTimeout(resolve));
  const tapped = performance.now();
  // The static copy has no scripts to answer a tap, so there the drawer is only revealed.
  if (isStatic) drawer.hidden = false;
  else item.querySelector<HTMLElement>('.description')!.click();
  await nextFrame();
  await new Promise(resolve => setTimeout(resolve));
  const drawn = performance.now();
  if (drawer.hidden) throw new Error('The drawer did not open');
  let dropped = 0;
  for (let last = await nextFrame(); last < drawn + SLIDE; ) {
    const now = await nextFrame();
    // A gap of 50 ms is three frames of 16.7 ms, so two were dropped. A gap of 17 ms gives none,
    // and the lower bound keeps a shorter one from counting as less than none.
    dropped += Math.max(0, Math.round((now - last) / FRAME) - 1);
    last = now;
  }
  return { 'drawer, first frame': drawn - tapped, 'drawer, frames dropped': dropped };
}

test("a bulb's drawer among 200 devices, with the processor six times slower", async ({ page, home }) => {
  const item = page.locator('li.dalu_lighting').first();
  const drawer = item.locator('.smart-drawer-parent');
  const browser = await page.context().newCDPSession(page);
  await openCrowdedList(page, home);
  // Opened once before freezing, so that the copy has the drawer's content. The `hidden` set below
  // is an attribute and goes into the markup, so the copy starts with its drawer out of sight.
  await item.locator('.description').tap();
  await expect(drawer).toHaveClass(/open/);
  await drawer.evaluate((element: HTMLElement) => {
    element.hidden = true;
  });
  await compare(page, {
    path: 'devices.html',
    frozen: await freeze(page),
    loads: 5,
    async measure(isStatic) {
      await moments(page);
      // A person looks at the list before tapping.
      await page.waitForTimeout(500);
      // Slowed only for the tap, and set back before the next load, which would otherwise be
      // slowed as well.
      await browser.send('Emulation.setCPUThrottlingRate', { rate: 6 });
      const figures = await item.evaluate(openDrawer, isStatic);
      await browser.send('Emulation.setCPUThrottlingRate', { rate: 1 });
      return figures;
    },
  });
});
