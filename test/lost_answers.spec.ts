/** The shell answers a device and not a call, so the answer to one change can come for another that was lost. */
import type { Page } from '@playwright/test';
import { expect, type Levers, test } from './fixtures.ts';
import { button, power } from './lookups.ts';

/**
 * The home records a call even when the device stays silent, so this also counts changes that went
 * unanswered.
 */
const sent = async (home: Levers, action: string) =>
  (await home.calls('SmartDevicePlugin', action)).map(({ args }) => args[1]);

/** Taps the power button of the home's only device, which misses it. Gives the way to make it well again. */
async function loseOff(page: Page, home: Levers, name: string): Promise<() => Promise<unknown>> {
  // Takes the first device, which is the right one only because the tests empty the home and then
  // add a single device.
  const { udn } = (await home.state()).devices[0]!.information;
  await home.patchDevice(udn, { fault: 'silent' });
  await power(page, name).tap();
  // The change has to reach the home while the fault still stands. If the device were mended
  // sooner, it might take the "off" after all.
  await expect.poll(() => sent(home, 'setDeviceState')).toHaveLength(1);
  return () => home.patchDevice(udn, { fault: null });
}

test('a purifier that missed "off" shows that it runs, also when it took another change', async ({
  page,
  home,
}) => {
  const name = 'Air purifier';
  await home.reset('empty');
  await home.addDevice({ kind: 'AirPurifier', serial: '1', name, attributes: { mode: '2' } });
  // The clock has to be in place before the page opens, so that the page's own time limits go by
  // it and can be skipped below.
  await page.clock.install();
  await page.goto('/devices.html');
  await expect(power(page, name)).toBeChecked();
  await page.locator('.description').tap();
  const mend = await loseOff(page, home, name);
  await page.locator('.ionizer').tap();
  await mend();
  await expect.poll(() => sent(home, 'setDeviceState')).toHaveLength(2);
  // A jump fires each timer that is due at most once. The second jump gives a turn to timers that
  // were set during the first.
  await page.clock.fastForward(15_000);
  await page.clock.fastForward(5_000);
  await expect(power(page, name)).toBeChecked();
  await expect(page.locator('.tileNotAvailable')).toHaveCount(0);
});

test('a plug that missed "off" shows that it is on, and its new name is taken', async ({ page, home }) => {
  await home.reset('empty');
  await home.addDevice({ kind: 'Socket', serial: '1', name: 'Lamp', attributes: { binaryState: '1' } });
  await page.clock.install();
  await page.goto('/devices.html');
  const mend = await loseOff(page, home, 'Lamp');
  await button(page, 'Edit').tap();
  await page.locator('.edit_device').tap();
  await page.locator('#editFriendlyName').fill('Light');
  await mend();
  await page.locator('.done-btn').tap();
  await expect.poll(async () => (await home.state()).devices[0]!.properties['friendlyName']).toBe('Light');
  // This moves the home's clock and not the page's, which jumps only further down.
  await home.advance(30);
  await expect(page.locator('#editFriendlyName')).toHaveCount(0);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await page.clock.fastForward(15_000);
  await page.clock.fastForward(5_000);
  await expect(power(page, 'Light')).toBeChecked();
});
