/*
 * Drives the name editor of a device on the devices page, from opening it to saving, failing or
 * leaving. Each test sets the scene through the page and often `home`, which changes devices,
 * sends events and lists the calls made to the plugin. It then acts by taps and checks what the
 * screen shows. Tests about the fan start with `openEditor`; the two about other tiles find their
 * own way in.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { button, tapFar } from './lookups.ts';

const FAN = 'uuid:Socket-1_0-221430K1200102';

/**
 * Also tells whether the editor is open: a count of 0 means that it has closed.
 */
const field = (page: Page) => page.getByRole('textbox', { name: 'Name' });
/**
 * Found by the device's id, so the tile can still be checked after its name has changed.
 */
const tileName = (page: Page) => page.locator(`li[data-udn="${FAN}"] h1`).first();

async function openEditor(page: Page, name = 'Kitchen fan') {
  await page.goto('/devices.html');
  await expect(tileName(page)).toHaveText(name);
  await button(page, 'Edit').tap();
  await button(page, name).tap();
  // Waits for the filled field, so that no test types before the editor has put the name in.
  await expect(field(page)).toHaveValue(name);
}

test('a plug gets a new name, and keeps it', async ({ page, home }) => {
  await openEditor(page);
  await expect(page.getByText('Dalu ID: 221430K1200102')).toBeVisible();

  await field(page).fill("Tom's fan");
  await field(page).press('Enter');
  await expect(page.getByRole('alertdialog')).toContainText('uses only letters');
  await button(page, 'OK').tap();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);

  await field(page).fill('Ceiling fan');
  // News of the switch comes between typing and saving. It must reach the tile, yet leave the
  // typed name alone.
  await home.patchDevice(FAN, { attributes: { binaryState: '1' } });
  await button(page, 'Save').tap();
  await expect(field(page)).toHaveCount(0);
  await expect(page.getByRole('switch', { name: 'Ceiling fan' })).toBeChecked();
  const calls = await home.calls('SmartDevicePlugin', 'setDeviceProperties');
  // One entry in the list also proves that the name with the apostrophe was never sent.
  expect(calls.map(({ args }) => args[1])).toEqual([{ friendlyName: 'Ceiling fan' }]);

  await page.reload();
  await expect(tileName(page)).toHaveText('Ceiling fan');
});

test('a name that nobody has touched follows another phone, and Save keeps it', async ({ page, home }) => {
  await openEditor(page);
  await home.patchDevice(FAN, { properties: { friendlyName: 'Hood' } });
  await expect(field(page)).toHaveValue('Hood');
  await button(page, 'Save').tap();
  await expect(field(page)).toHaveCount(0);
  await expect(tileName(page)).toHaveText('Hood');
});

for (const fault of ['refuse', 'silent'] as const)
  test(`a save that fails says so and shows the old name: ${fault}`, async ({ page, home }) => {
    await page.clock.install();
    await openEditor(page);
    await home.patchDevice(FAN, { fault });
    await field(page).fill('Ceiling fan');
    await button(page, 'Save').tap();
    // The call must be out before the clock jumps, or the 15 seconds would pass before the wait
    // for an answer begins.
    await expect.poll(() => home.calls('SmartDevicePlugin', 'setDeviceProperties')).toHaveLength(1);
    if (fault === 'silent') await page.clock.fastForward(15_000);
    await expect(page.getByRole('alertdialog')).toContainText('Could not edit the name and icon.');
    await button(page, 'OK').tap();
    await expect(field(page)).toHaveValue('Kitchen fan');
    await button(page, 'Cancel').tap();

    // News in part are merged into the list's record, and would bring a name out that was left there.
    await home.patchDevice(FAN, { fault: null, attributes: { binaryState: '1' } });
    // The checked switch proves that the news has arrived, so the old name beside it is no
    // leftover from before.
    await expect(page.getByRole('switch', { name: 'Kitchen fan' })).toBeChecked();
  });

test('a tap beside the name only ends the typing, and the next one opens the row', async ({ page }) => {
  await page.goto('/devices.html');
  await button(page, 'Edit').tap();
  await tapFar(page.locator('li.isApp', { hasText: 'Washing machine' }).locator('.edit_device'));
  const screens = page.locator('.smart-overlay');
  for (const name of ['Reset Options', /^On\/Standby Threshold/]) {
    await field(page).tap();
    const row = page.getByRole('button', { name });
    await row.tap();
    await expect(field(page)).not.toBeFocused();
    // Still one screen: the first tap took only the focus. The second makes it two, and closing
    // the upper one leaves one for the next round.
    await expect(screens).toHaveCount(1);
    await row.tap();
    await expect(screens).toHaveCount(2);
    // The covered screen is inert, so this finds the header of the upper one.
    await page.locator('.smart-overlay:not([inert]) header').tap();
    await expect(screens).toHaveCount(1);
  }
});

test('the back button leaves the editor, and a lost network edit mode too', async ({ page, home }) => {
  await page.clock.install();
  await openEditor(page);
  await field(page).fill('Ceiling fan');
  await home.event('backbutton');
  await expect(field(page)).toHaveCount(0);
  // All that can be over so soon that the next tap would count as a trembling finger's.
  await page.clock.fastForward(500);
  // The tile answers to its old name again, so the typed one was dropped.
  await button(page, 'Kitchen fan').tap();
  await expect(field(page)).toHaveValue('Kitchen fan');

  await home.patch({ network: 'No_Network' });
  await expect(field(page)).toHaveCount(0);
  await expect(page.locator('.editMode')).toHaveCount(0);
  expect(await home.calls('SmartDevicePlugin', 'setDeviceProperties')).toEqual([]);
});

test("the editor shows the tile's picture, also of a widget that has several", async ({ page }) => {
  await page.goto('/devices.html');
  const icon = page.getByRole('listitem').filter({ hasText: 'Smoke alarm' }).locator('.tile1 .icon');
  await expect(icon).toBeAttached();
  await button(page, 'Edit').tap();
  await tapFar(button(page, 'Smoke alarm'));
  const drawing = await icon.evaluate(element => getComputedStyle(element).maskImage);
  await expect(page.locator('.icon_container .icon')).toHaveCSS('mask-image', drawing);
});
