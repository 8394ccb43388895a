/** People who tap everything twice, or one thing right after another. */
import type { Locator, Page } from '@playwright/test';
import { openWith, screen } from './appliances.ts';
import { fingerOn } from './finger.ts';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { button, itemNamed, itemOf, recordNamed, sent } from './lookups.ts';
import { begin, listed, openRules, popup } from './rule_screens.ts';

test.use({ isHasty: true });

const THERMOSTAT = 'uuid:NestThermostat-1_0-221430T0100109';
/**
 * Without the exact match, 'Cool' would also find the radio 'Heat / Cool', as names are otherwise
 * matched by any part of them.
 */
const mode = (page: Page, name: string) => itemOf(page, THERMOSTAT).getByRole('radio', { name, exact: true });

interface Twice {
  /** Leads to what is tapped. */
  open(page: Page, home: Levers): Promise<Locator>;
  /** Something else has come under the finger. */
  change(page: Page): Promise<unknown>;
  /** Only the first tap has counted. */
  check(page: Page, home: Levers): Promise<unknown>;
}

/**
 * The keys end the test titles. Each case opens a screen and hands back the target untapped, tells
 * when something else lies there, and then proves that the second tap did nothing.
 */
const cases: Record<string, Twice> = {
  'a question that opens is still to be answered': {
    async open(page, home) {
      await home.reset('lived_in');
      await openRules(page);
      await listed(page, 'Light on the stairs').getByRole('button').tap();
      return button(page, 'Delete Rule');
    },
    change: page => expect(popup(page)).toBeVisible(),
    async check(page) {
      // Cancel can only be tapped if the question is still open, so this step fails if the second
      // tap has already answered it.
      await button(popup(page), 'Cancel').tap();
      await expect(popup(page)).toHaveCount(0);
      await expect(button(page, 'Delete Rule')).toBeVisible();
    },
  },
  'a page that loads is still there': {
    async open(page) {
      await openRules(page);
      await begin(page, 'schedule');
      await page.locator('#when').tap();
      await arrive(page, /when/);
      return button(page, 'Cancel');
    },
    change: page => expect(page.locator('#when')).toBeVisible(),
    // The Cancel of the when page leads back to the editor. That #when opens once more shows that
    // the second tap has not led out of the editor too.
    async check(page) {
      await page.locator('#when').tap();
      await arrive(page, /when/);
    },
  },
  'a screen that slides in resets no filter': {
    async open(page, home) {
      const humidifier = await openWith(page, home, 'Humidifier');
      await humidifier.openDrawer();
      return humidifier.item.locator('.filterRow');
    },
    // A trial tap does all the waiting of a real one but doesn't touch. It passes once Reset is in
    // place and can be hit.
    change: page => button(screen(page), 'Reset').tap({ trial: true }),
    async check(page, home) {
      await button(screen(page), 'Cancel').tap();
      await expect(screen(page)).toBeHidden();
      // An empty list shows that neither the taps nor the Cancel have sent the humidifier
      // anything.
      expect(await sent(home)).toEqual([]);
    },
  },
  'rows that come and go change no mode': {
    async open(page, home) {
      // Starting from 'heat-cool' makes the tap on Cool a real change, which must be sent exactly
      // once.
      await home.patchDevice(THERMOSTAT, { attributes: { hvac: 'heat-cool' } });
      await page.goto('/devices.html');
      await itemOf(page, THERMOSTAT).locator('.description').tap();
      await expect(mode(page, 'Heat / Cool')).toBeChecked();
      return mode(page, 'Cool');
    },
    change: page => expect(mode(page, 'Cool')).toBeChecked(),
    async check(page, home) {
      await expect(mode(page, 'Cool')).toBeChecked();
      await expect.poll(() => sent(home)).toEqual([{ hvac: 'cool' }]);
    },
  },
};

for (const [name, { open, change, check }] of Object.entries(cases))
  test(`after a double tap, ${name}`, async ({ page, home }) => {
    const target = await open(page, home);
    const finger = await fingerOn(page);
    // The change is handed over as a function, so that tapTwice can decide when to wait for it.
    await finger.tapTwice(target, () => change(page));
    await check(page, home);
  });

const heading = (page: Page, title: string) => page.locator('.app-header', { hasText: title });

/** What is tapped on the way, and what it leads to. */
const roads: Record<string, (page: Page, home: Levers) => Promise<[taps: Locator[], end: Locator]>> = {
  async 'a rule is timed and saved'(page) {
    await openRules(page);
    await begin(page, 'schedule');
    const rows = [
      page.getByRole('checkbox', { name: 'Kitchen fan' }),
      page.locator('#when'),
      page.locator('#start_time'),
    ];
    // Locators look for their element only when they are used, so these can be made before the
    // picker and the pages they belong to are open.
    const buttons = ['Set', 'Done', 'Save'].map(name => button(page, name));
    return [[...rows, ...buttons], listed(page, 'New Timer Rule')];
  },
  async 'an appliance is given a schedule'(page, home) {
    const humidifier = await openWith(page, home, 'Humidifier');
    await humidifier.openDrawer();
    await humidifier.openSchedule();
    const taps = [screen(page).locator('[data-time=start]'), button(page, 'Set'), button(page, 'Save')];
    return [taps, humidifier.row.getByText('5:28 am')];
  },
  async 'the way back leads to the list'(page) {
    await page.goto('/more/more_location.html');
    // Three Back buttons follow one another. Tying each to the title in its header keeps a tap
    // meant for 'Settings & About' from hitting the one of 'Location'.
    const taps = ['Location', 'Settings & About', 'More'].map(title => button(heading(page, title), 'Back'));
    return [taps, button(page, 'Rules')];
  },
};

for (const [name, open] of Object.entries(roads))
  test(`who taps on as soon as the next button shows loses no tap: ${name}`, async ({ page, home }) => {
    const [taps, end] = await open(page, home);
    const finger = await fingerOn(page);
    await finger.tapEach(taps);
    // The taps may run ahead of the pages, so the end is given more time than usual.
    await expect(end).toBeVisible({ timeout: 30_000 });
  });

test('a heater that is tapped right after its neighbour changes nothing of that one', async ({
  page,
  home,
}) => {
  await home.reset('empty');
  const names = ['One', 'Two'];
  // The index ends the serial, which gives 221430A0100000 for One and 221430A0100001 for Two.
  await home.addDevice(...names.map((name, at) => ({ kind: 'HeaterA', serial: `221430A010000${at}`, name })));
  const power = (name: string) => itemNamed(page, name).locator('.powerState');
  const modes = () =>
    Promise.all(names.map(async name => (await recordNamed(home, name)).attributes['mode']));
  await page.goto('/devices.html');
  // The trial tap waits until the tile stands still, so the box measured next is where it really
  // is.
  await power('Two').tap({ trial: true });
  const { x, y } = (await power('Two').boundingBox())!;

  // On a busy machine the moment would be over too soon.
  const screen = await page.context().newCDPSession(page);
  await screen.send('Animation.enable');
  // At a tenth of the speed an animation of 300 ms takes 3 seconds, which leaves time for the tap
  // in between.
  await screen.send('Animation.setPlaybackRate', { playbackRate: 0.1 });
  await power('One').tap();
  await expect(itemNamed(page, 'One').locator('.smart-drawer-parent')).toHaveClass(/open/);
  // Touches the bare point where Two was before the drawer of One opened. A locator would follow
  // the tile to its new place and miss what is tested.
  await page.touchscreen.tap(x + 20, y + 20);
  await expect(button(itemNamed(page, 'One'), 'High')).toHaveAttribute('aria-pressed', 'true');
  await power('Two').tap();
  // Two is tapped only now by its locator. One must still have the mode '2' that its own tap gave
  // it.
  await expect.poll(modes).toEqual(['2', '2']);
});
