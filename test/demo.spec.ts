/*
 * Runs the demos, which show appliances without any real one. The first test walks through several
 * of them and ends by making sure that the home got no call at all. The others follow a demo's
 * timer by moving the page's clock, and the back button's way out of drawer and demo.
 */
import { expect, test } from './fixtures.ts';
import { button } from './lookups.ts';

test('each demo starts by its address, has all its texts, and reaches no home', async ({ page, home }) => {
  for (const [folder, name] of [
    ['coffeemaker', 'Zu. Rodaze® Brewer'],
    ['heatera', 'Videro® Heater'],
    ['nestthermostat', 'Videro® Heater'],
    ['humidifierb', 'Videro® Humidifier'],
    ['sensor', 'Dalu Motion'],
  ] as const) {
    await page.goto(`/demo.html?bundle=dalu_${folder}`);
    await expect(page.locator('.description h1')).toHaveText(name);
    await page.getByRole('switch').tap();
    // The two heaters come up with their drawer's timer button showing, the others don't.
    await expect(button(page, 'Set Timer')).toBeVisible({ visible: name === 'Videro® Heater' });
    await expect(page.locator('.status')).toHaveText(/^(High|Low) · On for: 1m$/);
    await page.locator('.description').tap();
    await button(page, 'Set Timer').tap();
    // A lower-case letter, a dot and another letter look like the key of a text that was never
    // filled in.
    await expect(page.locator('.smart-overlay')).not.toContainText(/[a-z]\.[a-z\d]/);
    await button(page, 'Done').tap();
    // A minute's change may fall between the tap and the look, so 9h 59m is accepted as well.
    await expect(page.locator('.status')).toHaveText(/^Low · .+: (10h 0m|9h 59m)$/);
  }
  expect((await home.state()).calls).toEqual([]);
});

test('a timer ends on Warm; a new one goes by the mode, asks after a minute, and can be deleted', async ({
  page,
}) => {
  const status = page.locator('.status');
  await page.clock.install();
  await page.goto('/demo.html?bundle=dalu_rodododo');
  await expect(status).toContainText('High · Remaining');
  // One second more than ten minutes, so that the timer has certainly run out.
  await page.clock.fastForward('10:01');
  await expect(page.getByRole('alertdialog')).toContainText('Ding!');
  await button(page, 'OK').tap();
  await expect(status).toHaveText('Warm · On for: 10m');

  await page.locator('.description').tap();
  await button(page, 'Set Timer').tap();
  await button(page, 'High').tap();
  // Picking High proposes six hours for the new timer.
  await expect(page.locator('.timer')).toHaveText('6h 0m');
  // The overlay is left open for a minute before Start, after which the app asks again. Modify is
  // the answer that goes on.
  await page.clock.fastForward('01:00');
  await button(page, 'Start').tap();
  await button(page, 'Modify').tap();
  await button(page, 'DELETE TIMER').tap();
  await button(page, 'Yes').tap();
  await expect(page.getByRole('switch')).not.toBeChecked();
});

test('the back button leads out of a drawer, and from a demo to their list', async ({ page, home }) => {
  await page.goto('/demo.html');
  await button(page, 'dalu_rodododo').tap();
  await page.locator('.description').tap();
  await expect(button(page, 'Modify')).toBeVisible();
  await home.event('backbutton');
  await expect(button(page, 'Modify')).toBeHidden();
  await home.event('backbutton');
  await expect(button(page, 'dalu_rodododo')).toBeVisible();
});
