/** What holds for every screen. A new page joins by itself; one that needs a session gets a scene in tour.ts. */
import { readFileSync } from 'node:fs';
import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { listTours } from './list_tours.ts';
import { builtPages, type Look, pageTours, type Tour, textsOf } from './tour.ts';

test.describe.configure({ timeout: 300_000 });
test.use({ actionTimeout: 30_000, contextOptions: { reducedMotion: 'reduce' } });

const leftovers =
  /undefined|\bnull\b|NaN|Invalid Date|\[object|%@(?!»)|%[ds]\b|\[\d\]|@@@|__\w+__|\{\{|^Unavailable$/;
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

const ENGLISH = 'en_US';
const languages = [ENGLISH, 'de_DE', 'ja_JP'];

const check = (title: string, tour: Tour, languages: string[]) =>
  test(`sound, in words and open to all: ${title}`, async ({ page, home }) => {
    const findings: string[] = [];
    page.on('console', message => findings.push(`${page.url()}: the console says ${message.text()}`));
    await home.reset('lived_in');
    await home.patch({ latency: 0 });
    const look: Look = async ({ name, language, part }) => {
      // The search for them takes the most time, and the markup is the same in each language.
      const barriers = language === ENGLISH ? await barriersOf(page, part) : [];
      const isRaw = (text: string) => rawKey.test(text) && !indexes.includes(name);
      const unfinished = (await textsOf(page)).filter(text => leftovers.test(text) || isRaw(text));
      findings.push(...[...unfinished, ...barriers].map(finding => `${name}, ${language}: ${finding}`));
    };
    await tour(page, home, look, languages);
    expect(findings).toEqual([]);
  });

for (const [title, tour] of Object.entries(pageTours)) check(title, tour, languages);
for (const [title, tour] of Object.entries(listTours))
  for (const language of languages) check(`${title}, ${language}`, tour, [language]);

test('every page that the app can set out for is built', () => {
  const source = readFileSync(`${import.meta.dirname}/../www/js/common/pages.ts`, 'utf8');
  const paths = source.match(/[\w/]+\.html(?=')/g)!;
  expect(paths.filter(path => !builtPages.includes(path))).toEqual([]);
});
