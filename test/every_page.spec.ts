/** What holds for every screen. A new page joins by itself; one that needs a session gets a scene in tour.ts. */
import { readFileSync } from 'node:fs';
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { builtPages, textsOf, tours } from './tour.ts';

test.describe.configure({ timeout: 180_000 });
test.use({ actionTimeout: 30_000 });

const leftovers = /undefined|\bnull\b|NaN|Invalid Date|\[object|%@(?!»)|__\w+__|\{\{|^Unavailable$/;
/** "errors.noAnswer", "Help_Url", "networkError", "RuleName". */
const rawKey = /^([a-z]\w*([.:]\w+)+|[A-Za-z]+_\w+|[A-Za-z][a-z]+([A-Z][a-z]+)+)$/;
/** For those who work on the app: they list pages and widgets by their names in the code. */
const indexes = ['debug_views.html', 'demo.html'];

async function barriersOf(page: Page, part = 'html'): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page })
    .include(part)
    // Frames show other people's sites. Without them one run does, and needs no second page.
    .options({ iframes: false, resultTypes: ['violations'] })
    .setLegacyMode()
    .analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes.map(({ target, any }) => `${id} at ${target} ${any[0]?.message ?? ''}`),
    );
}

for (const [name, tour] of Object.entries(tours))
  test(`sound, in words and open to all: ${name}`, async ({ page, home }) => {
    const findings: string[] = [];
    page.on('console', message => findings.push(`${page.url()}: the console says ${message.text()}`));
    await home.reset('lived_in');
    await home.patch({ latency: 0 });
    await tour(page, home, async (screen, part) => {
      const barriers = await barriersOf(page, part);
      const isRaw = (text: string) => rawKey.test(text) && !indexes.includes(screen);
      const unfinished = (await textsOf(page)).filter(text => leftovers.test(text) || isRaw(text));
      findings.push(...[...unfinished, ...barriers].map(finding => `${screen}: ${finding}`));
    });
    expect(findings).toEqual([]);
  });

test('every page that the app can set out for is built', () => {
  const source = readFileSync(`${import.meta.dirname}/../www/js/common/pages.ts`, 'utf8');
  const paths = source.match(/[\w/]+\.html(?=')/g)!;
  expect(paths.filter(path => !builtPages.includes(path))).toEqual([]);
});
