/*
 * Checks when the device list offers the tutorial, what it then shows and what ends it, on a clock
 * that the tests move. `launch` opens the list, says whether a firmware update is running, and
 * jumps ahead until the page has stored its finding. The tests then answer through `button` and
 * read what the page keeps through `stored`. The popup test does without `launch`, as its popup
 * must be open before the time passes.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';

test.use({ knowsTutorial: false });

const tutorial = (page: Page) => page.locator('#dalu_group_tutorial');
const button = (page: Page, name: string) => tutorial(page).getByRole('button', { name });
/**
 * Both are strings or undefined. The first is 'true' while the tutorial is still to be offered and
 * 'false' once it has been gone through.
 */
const stored = (page: Page) =>
  page.evaluate(() => [localStorage.firstTimeLaunch, sessionStorage.hasMultipleBulbs]);

/** Opens the list, and waits until the launcher has made up its mind. */
async function launch(page: Page, { isUpdating = false } = {}): Promise<void> {
  await page.goto('/devices.html', { waitUntil: 'networkidle' });
  await page.getByRole('switch').first().waitFor();
  // The finding of an earlier launch in this tab has to go, or the poll below would pass at once.
  // The update's entry expires an hour ahead by the page's own clock, well beyond the jump of 70
  // seconds.
  await page.evaluate(data => {
    sessionStorage.removeItem('hasMultipleBulbs');
    localStorage.setItem(
      'firmwareUpdateInProgress',
      JSON.stringify({ data, expire: Date.now() + 3_600_000 }),
    );
  }, `${isUpdating}`);
  await page.clock.fastForward(70_000);
  await expect.poll(async () => (await stored(page))[1]).toBeDefined();
}

// Before any page is opened, so that the timers which pages set run on this clock.
test.beforeEach(({ page }) => page.clock.install());

test('the tutorial is offered once, and a firmware update neither meets it nor brings it back', async ({
  page,
}) => {
  await launch(page, { isUpdating: true });
  // The update held the offer back without using it up, so the next launch still makes it.
  await expect.poll(() => stored(page)).toEqual(['true', 'true']);
  await expect(tutorial(page)).toHaveCount(0);

  await launch(page);
  await button(page, 'Show me').tap();
  await expect(tutorial(page).locator('#dots li')).toHaveCount(5);
  await button(page, 'Continue').tap();
  await expect(page.getByText('Drag one light bulb onto another')).toBeInViewport();
  await button(page, 'Done').tap();
  await expect(tutorial(page)).toHaveCount(0);

  // Once it was answered, an update leaves the 'false' as it is.
  await launch(page, { isUpdating: true });
  expect(await stored(page)).toEqual(['false', 'true']);
});

test('it needs a bridge, leaves grouping out without bulbs, and goes with the back button', async ({
  page,
  home,
}) => {
  await home.reset('empty');
  await home.addDevice({ kind: 'Socket', serial: '1' });
  await launch(page);
  await expect(tutorial(page)).toHaveCount(0);

  // With a bridge but no bulbs there are two steps, against five in the lived-in home above.
  await home.addDevice({ kind: 'Bridge', serial: '2' });
  await launch(page);
  await button(page, 'Show me').tap();
  await expect(tutorial(page).locator('#dots li')).toHaveCount(2);
  await expect(page.getByText('Select Settings in the navigation bar.')).toBeInViewport();
  await home.event('backbutton');
  await expect(tutorial(page)).toHaveCount(0);
});

for (const [screen, open, close] of [
  [
    'More',
    (page: Page) => page.getByRole('button', { name: 'More' }).tap(),
    (page: Page) => page.locator('.closeMenu').tap(),
  ],
  [
    'a colour wheel',
    async (page: Page) => {
      const bulb = page.locator('li.isApp', { hasText: 'Bedside' });
      await bulb.locator('.description').tap();
      await bulb.locator('.colorPicker').tap();
    },
    (page: Page) => page.locator('.smart-overlay header').tap(),
  ],
] as const)
  test(`it waits for ${screen} to be closed`, async ({ page }) => {
    await launch(page);
    await open(page);
    // Wait until it has nearly all slid in, so that it counts as open when the clock jumps.
    await expect(page.locator('.dalu_menu1.show, .smart-overlay')).toBeInViewport({ ratio: 0.9 });
    await page.clock.fastForward(20_000);
    await expect(button(page, 'Show me')).toHaveCount(0);
    await close(page);
    await page.clock.fastForward(15_000);
    await button(page, 'Show me').tap();
    await expect(tutorial(page).locator('#dots')).toBeInViewport();
  });

test('it waits for a popup to be answered', async ({ page }) => {
  await page.goto('/devices.html', { waitUntil: 'networkidle' });
  await page.locator('li.isApp', { hasText: 'Christmas tree' }).locator('.notAvailableBtn').tap();
  await page.clock.fastForward(100_000);
  await page.getByRole('button', { name: 'Cancel' }).tap();
  await expect(page.locator('.smartPopup')).toHaveCount(0);
  await expect(tutorial(page)).toHaveCount(0);
  // The offer doesn't follow the answer at once, but comes within these 30 seconds.
  await page.clock.fastForward(30_000);
  await button(page, 'Not now').tap();
  await expect(tutorial(page)).toHaveCount(0);
});
