/** Phones lose their network for a moment all day long. `SEEDS=4,5,6` takes other ways, by other pages. */
import type { Page } from '@playwright/test';
import fc from 'fast-check';
import type { Surroundings } from '../home/home.ts';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { hurry } from './hurry.ts';
import { button, power } from './lookups.ts';
import { fromDetails, openRules, rename } from './rule_screens.ts';
import { builtPages } from './tour.ts';

/**
 * The list is read once, when the tests are declared, and each number in it becomes a test of its
 * own. With the default 1,2,3 the pages whose index leaves a remainder of 0 or 4 by five are not
 * walked.
 */
const SEEDS = (process.env['SEEDS'] ?? '1,2,3').split(',').map(Number);

/**
 * It matches only while the box carries the class `slideIn`, so a check of its text also checks
 * that the banner has slid in.
 */
const banner = (page: Page) => page.locator('#reachabilityMsgBox.slideIn');

/** What the pages believe that come next: the network went, and nobody has heard of its return. */
const believeLost = (page: Page) =>
  page.addInitScript(() => {
    // An init script runs again in each new document. Without this guard every navigation would
    // write the loss back over what the app has stored since.
    if (sessionStorage['believed']) return;
    Object.assign(sessionStorage, {
      believed: 1,
      isNetworkenabledKey: 'false',
      networkTypeKey: 'airplaneMode',
    });
  });

// The walk

/** Without those for people who work on the app. Each walk takes one page out of five; five in a row take all. */
const pages = builtPages.filter(path => !/^de(bug_views|mo)\./.test(path));
/**
 * Seed 1 takes the pages at index 1, 6, 11 and so on. Seed 6 takes the same pages, but with other
 * waits and other ends.
 */
const pagesOf = (seed: number) => pages.filter((_, index) => index % 5 === seed % 5);

/**
 * The keys are also the values of `truth`, since `isSound` compares the name of the matching
 * pattern with it. A new kind of complaint needs an entry here before `ends` can name it.
 */
const complaints = {
  none: /Turn off airplane mode|Connect to Wi-Fi or your phone|check your connection|needs Wi-Fi or cellular/,
  access: /Turn on Remote Access to|Remote Access Is Off/,
};

/** Where the phone is in the end, and what there is to complain of. */
const ends: [Partial<Surroundings>, (keyof typeof complaints)?][] = [
  [{ network: 'Home' }],
  [{ network: 'Home' }],
  [{ network: 'Remote_Mobile' }],
  [{ network: 'Remote_WiFi', remoteEnabled: false }, 'access'],
  [{ network: 'No_Network', loss: 'none' }, 'none'],
];

/** These only lead on. */
const passages = /\/(index|devices|rules\/temp_rule)\.html$/;
/** These say how the network is. The others may. */
const hubs = /devices\.html#|more_menu|enabled_rules|device_list|no_network/;

/** True when the page has come to rest, says nothing false, and is free. */
async function isSound(page: Page, home: Levers, truth?: keyof typeof complaints): Promise<boolean> {
  const text = await page.locator('body').innerText();
  const said = Object.entries(complaints).flatMap(([name, words]) => (words.test(text) ? name : []));
  // If something is said, it must be exactly the expected complaint; both at once give
  // "none,access", which equals neither. If nothing is said, that is wrong only on a hub while a
  // complaint is due. With `access` expected, a silent more_menu fails, while a silent page
  // outside `hubs` passes.
  const isTrue = said.length ? said.join() === truth : !(truth && hubs.test(page.url()));
  // A passage counts as rest only when it shows a complaint. The pattern ends at `.html`, so
  // devices.html with a hash is no passage.
  const isAtRest = said.length || !passages.test(page.url());
  return isTrue && Boolean(isAtRest) && !(await home.state()).overlays.length;
}

for (const seed of SEEDS)
  test(`whenever the network goes and returns, the app is usable or says why not: ${seed}`, async ({
    page,
    home,
  }) => {
    test.setTimeout(300_000);
    await hurry(page);
    await home.reset('lived_in');
    // All chance in a walk comes from this one stream, so a seed repeats its walk as long as the
    // draws keep their order. Each page takes four: speed, two waits and the end. One more draw
    // would shift all that follow. With five ends, a drawn 7 gives index 2, the mobile network.
    const [numbers] = fc.sample(fc.infiniteStream(fc.nat(10_000)), { seed, numRuns: 1 });
    const below = (limit: number): number => numbers!.next().value % limit;
    const again = button(page, 'Try Again');
    const processor = await page.context().newCDPSession(page);
    const slowDown = (rate: number) => processor.send('Emulation.setCPUThrottlingRate', { rate });
    for (const path of pagesOf(seed)) {
      // The last page is left before the network is set back, so it cannot react to a change meant
      // for the next one.
      await page.goto('about:blank');
      await home.patch({ network: 'Home', remoteEnabled: true });
      await slowDown(below(2) ? 6 : 1);
      // `commit` returns as soon as the document begins to arrive. Waiting for the full load would
      // keep the loss from ever falling into the start of a page.
      await page.goto(`/${path}`, { waitUntil: 'commit' });
      await page.waitForTimeout(below(1000));
      await home.patch({ network: 'No_Network', loss: 'airplaneMode' });
      await page.waitForTimeout(below(1000));
      const [end, truth] = ends[below(ends.length)]!;
      await home.patch(end);
      await slowDown(1);
      // One attempt has to pass both checks, the second a second after the first. If either fails,
      // the whole block starts over, for up to a minute.
      await expect(async () => {
        // Twice, for what is said late.
        for (const wait of [0, 1000]) {
          await page.waitForTimeout(wait);
          const isDone = await isSound(page, home, truth);
          // A search that met the blip has missed some devices, and offers another.
          if (!isDone && (await again.isVisible())) await again.tap({ timeout: 5_000 });
          expect(isDone, `${path} leads to ${page.url()}`).toBe(true);
        }
      }).toPass({ timeout: 60_000 });
    }
  });

// What such walks have met

for (const path of ['devices.html', 'device/device_list.html', 'more/more_menu.html'])
  test(`${path} hears of a return that came before it listened, and of what follows`, async ({
    page,
    home,
  }) => {
    await believeLost(page);
    await page.goto(`/${path}`);
    // The init script writes "false" a single time, so a "true" here has to come from the app
    // itself.
    await expect.poll(() => page.evaluate(() => sessionStorage['isNetworkenabledKey'])).toBe('true');
    await expect(page.locator('.reachabilityMsgOverlay').filter({ visible: true })).toHaveCount(0);
    await home.patch({ network: 'No_Network', loss: 'airplaneMode' });
    await expect(banner(page)).toContainText('airplane mode');
    // Its content is free again.
    await home.patch({ network: 'Remote_Mobile', remoteEnabled: false });
    await expect(banner(page)).toContainText('Turn on Remote Access');
    await expect(page.locator('.hidebg')).toHaveCount(1);
  });

test('the page without a network goes on when that returned on the way there', async ({ page }) => {
  // The stored keys contradict each other on purpose: one still tells of no network, the other two
  // of being home again.
  await page.addInitScript(() => {
    if (sessionStorage['NETWORK_TYPE']) return;
    Object.assign(sessionStorage, {
      NETWORK_TYPE: 'No_Network',
      isNetworkenabledKey: 'true',
      networkTypeKey: 'Home',
    });
  });
  await page.goto('/no_network.html');
  await arrive(page, /devices\.html/);
});

for (const network of ['No_Network', 'Remote_Mobile'] as const)
  test(`from ${network}, the page without a network gives way to the list where only the web can be reached`, async ({
    page,
    home,
  }) => {
    await home.patch({ network, remoteEnabled: false });
    await page.goto('/index.html');
    await arrive(page, /no_network/);
    // Only the network changes here. Remote access stays off from the first patch, and the list
    // has to open all the same.
    await home.patch({ network: 'Remote_WiFi' });
    await arrive(page, /devices\.html/);
  });

test('on another Wi-Fi without remote access the list says why its devices are out of reach', async ({
  page,
  home,
}) => {
  await home.patch({ network: 'Remote_WiFi', remoteEnabled: false });
  await page.goto('/index.html');
  await arrive(page, /devices\.html/);
  await expect(banner(page)).toContainText('Turn on Remote Access');
});

test('away from home, a question that got no answer takes no rule under edit along', async ({
  page,
  home,
}) => {
  await home.reset('lived_in');
  await home.patch({ network: 'Remote_Mobile' });
  await hurry(page);
  await openRules(page);
  await fromDetails(page, 'Laundry', 'Edit');
  await expect(page.locator('#when')).toBeVisible();
  // The stored answer is removed only once the rule is open for editing, and the refusal is set
  // before the tap. So the question falls into the step from the rule to its devices.
  await page.evaluate(() => sessionStorage.removeItem('SET_REMOTE_ENABLE'));
  await home.patch({ faults: { 'DevicePlugin 2013': 'refuse' } });
  await page.locator('#add_device').tap();
  await expect(page.getByRole('button', { name: 'Washing machine' })).toBeVisible();
});

for (const retellsNetwork of ['alike', 'in other words'] as const)
  test(`a shell that tells ${retellsNetwork} of the same network leads nobody astray`, async ({
    page,
    home,
  }) => {
    await home.reset('lived_in');
    await home.patch({ retellsNetwork });
    await openRules(page);
  });

test('who leaves home with a rule under edit still has all devices to choose from', async ({
  page,
  home,
}) => {
  await home.reset('lived_in');
  await hurry(page);
  await openRules(page);
  await fromDetails(page, 'Evening', 'Edit');
  await expect(page.locator('#when')).toBeVisible();
  // The rule was opened at home; the network changes only while it is under edit.
  await home.patch({ network: 'Remote_Mobile' });
  await rename(page, 'On the road');
  await expect(page.getByLabel('Kitchen fan')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('an address that cannot be read, or names no page, leads to the devices', async ({ page }) => {
  // The first has a percent sign without two hex digits after it, which `decodeURIComponent`
  // refuses with an error. The second decodes well but names no page.
  for (const address of ['page/100%', 'page/nothing']) {
    // Two addresses that differ only after the hash share one document, so without this stop the
    // second would not load the app afresh.
    await page.goto('about:blank');
    await page.goto(`/devices.html#${address}`);
    await expect(power(page, 'Kitchen fan')).toBeVisible();
  }
});
