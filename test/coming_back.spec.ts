/*
 * Checks that an appliance which is switched off in the evening returns to its earlier settings
 * when it is switched on ten hours later. In between the app goes to the rules page and the list
 * is loaded anew, so the settings can't simply stay in the page's memory.
 */
import { openWith } from './appliances.ts';
import { arrive, expect, test } from './fixtures.ts';
import { button } from './lookups.ts';

const eco = { mode: '4', setTemperature: '68' };

for (const { kind, was, unit } of [
  { kind: 'HeaterA', was: eco },
  { kind: 'HeaterA', was: eco, unit: '0' },
  { kind: 'HeaterA', was: { mode: '4', setTemperature: '20', tempUnit: '0' } },
  { kind: 'AirPurifier', was: { mode: '3' } },
  { kind: 'Humidifier', was: { fanMode: '2' } },
  { kind: 'HumidifierB', was: { fanMode: '1' } },
])
  test(`the next morning ${kind} comes back as it was, ${JSON.stringify(was)}${unit ? ', in an app with another unit' : ''}`, async ({
    page,
    home,
  }) => {
    await page.clock.install();
    const { power } = await openWith(page, home, kind, was);
    // A home that has only appliances has no rules.
    await home.addDevice({ kind: 'Socket', serial: '221430K1200102', name: 'Fan' });
    await power.tap();
    await expect(power).toHaveClass(/powerState-0/);
    await button(page, 'Rules').tap();
    await arrive(page, /create_rule/);
    await page.clock.fastForward('10:00:00');
    // Changes the app's unit before the list loads. The heater must still get its old temperature
    // back as it was, 68, and not a converted one.
    if (unit) await page.evaluate(unit => localStorage.setItem('tempUnit', unit), unit);
    await page.goto('/devices.html');
    await power.tap();
    await expect.poll(async () => (await home.state()).devices[0]!.attributes).toMatchObject(was);
  });
