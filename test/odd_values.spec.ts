/*
 * Sends updates for the home's devices in which every attribute and capability holds the same
 * unusable value, through the callback that the page itself offers, and checks that no trace of it
 * reaches the text of the device list.
 */
import { expect, test } from './fixtures.ts';
import { itemOf } from './lookups.ts';

test('what is no number, or no time, shows as nothing', async ({ page, home }) => {
  const { devices } = await home.state();
  await page.goto('/devices.html');
  const items = devices.map(({ information }) => itemOf(page, information.udn));
  // A device without an item in this list is passed over; the others must have their heading
  // before updates come in.
  for (const item of items)
    if (await item.count()) await item.locator('h1').first().waitFor({ state: 'attached' });
  for (const value of ['abc', '-65', '99999999999999999']) {
    await page.evaluate(
      ([records, value]) => {
        const shell = window.smartDevicePlugin as { onDeviceUpdated(record: object): void };
        const told = (part: object) => Object.fromEntries(Object.keys(part).map(name => [name, value]));
        for (const { information, attributes, deviceCapabilities = {} } of records)
          shell.onDeviceUpdated({
            information,
            attributes: told(attributes),
            deviceCapabilities: told(deviceCapabilities),
          });
      },
      [devices, value] as const,
    );
    const texts = await page.locator('li.isApp').allTextContents();
    // The last alternative catches a negative duration such as -65m.
    expect(texts.join('\n')).not.toMatch(/NaN|Invalid|undefined|abc|-\d+[hms]\b/);
  }
});
