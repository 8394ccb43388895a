/*
 * These flows tap through the app and compare what it shows with what the purifier itself holds.
 * Each starts with `openWith`, which resets the home, sets it to Wednesday at ten and adds one
 * purifier named Ours. Two clocks are at work: `moveTo` and `home.advance` move the home's, which
 * runs schedules and wears filters, while `page.clock` moves the timers of the app. Faults are set
 * at the device, and stay until they are lifted.
 */
import type { Page } from '@playwright/test';
import { type Appliance, answer, button, moveTo, openWith, popup, schedule, screen } from './appliances.ts';
import { expect, test } from './fixtures.ts';

/** Wednesday and Friday, at the suggested times. */
async function storeWeek(page: Page, purifier: Appliance) {
  await purifier.openDrawer();
  await purifier.openSchedule();
  // Only Friday is tapped, because Wednesday is already chosen when a first schedule opens. The
  // purifier then holds `air-3` and `air-5`, numbered by weekday with Sunday as 0.
  await button(page, 'Friday').tap();
  await schedule(page).save();
  // Wednesday's 5:28am has passed at ten, so the next start is Friday's.
  await expect(purifier.row).toContainText('5:28am, Fri');
}

test('it is switched on with a peek at its modes, and comes back on in the last one', async ({
  page,
  home,
}) => {
  const purifier = await openWith(page, home, 'AirPurifier');
  const { power, status, has, item } = purifier;
  await power.tap();
  await expect(status).toHaveText('Air: Good | Fan: Low');
  await purifier.option('High').tap();
  // The peek shows the modes without the schedule's row, which tells it from an open drawer. It
  // must close by itself within 8 seconds.
  await expect(purifier.row).toBeHidden();
  await expect.poll(() => has('mode')).toBe('3');
  await expect(purifier.option('High')).toBeHidden({ timeout: 8000 });

  await power.tap();
  await expect(power).toHaveClass(/powerState-0/);
  await expect(status).toHaveText('Air: Good');
  await purifier.openDrawer();
  await expect(purifier.option('High')).toHaveAttribute('aria-pressed', 'true');
  // The ionizer is chosen while the power is off. Switching on must then bring both the last mode,
  // 3, and the ionizer.
  await item.getByRole('switch', { name: 'Ionizer' }).tap();
  await power.tap();
  await expect.poll(async () => [await has('mode'), await has('ionizer')]).toEqual(['3', '1']);
  await expect(purifier.row).toBeVisible();
});

test('a choice that is refused or not answered goes back, and it is not detected until it is heard of', async ({
  page,
  home,
}) => {
  // Installed before the page loads, so that the app's timers run on this clock and the waits
  // below take no real time.
  await page.clock.install();
  const purifier = await openWith(page, home, 'AirPurifier', { mode: '2' });
  await purifier.openDrawer();
  await home.patchDevice(purifier.udn, { fault: 'refuse' });
  await purifier.option('Auto').tap();
  await expect(purifier.item.locator('.tileNotAvailable')).toContainText('Not Detected');
  await expect(popup(page)).toBeHidden();
  await home.patchDevice(purifier.udn, { fault: null });
  // Four seconds on, the tile is back with Fan: Med. That is the mode 2 it began with, so the
  // refused Auto has left no trace.
  await page.clock.runFor(4_000);
  await expect(purifier.power).toBeVisible();
  await expect(purifier.status).toHaveText('Air: Good | Fan: Med');

  await home.patchDevice(purifier.udn, { fault: 'silent' });
  await purifier.power.tap();
  // While no answer comes, the power button shows a state of its own, 2. It gives way to Not
  // Detected within 16 seconds.
  await expect(purifier.power).toHaveClass(/powerState-2/);
  await page.clock.runFor(16_000);
  await expect(purifier.item.locator('.tileNotAvailable')).toContainText('Not Detected');
});

test('a week is stored, opens as it was, runs past midnight, and a day that is taken out no longer runs', async ({
  page,
  home,
}) => {
  const purifier = await openWith(page, home, 'AirPurifier');
  await purifier.openDrawer();
  await expect(purifier.row.getByText('Off')).toBeVisible();
  await purifier.openSchedule();
  await schedule(page).setTimes('10 00 pm', '6 00 am');
  // Mode and ionizer belong to the day tapped last: High is for Wednesday, the Med below for
  // Monday. The checks at both nights depend on this order.
  await button(page, 'High').tap();
  await screen(page).getByRole('switch', { name: 'Ionizer' }).tap();
  await button(page, 'Monday').tap();
  await button(page, 'Med').tap();
  await schedule(page).save();
  await expect(purifier.row).toContainText('10:00pm, Today');

  // After a reload the app has to get the week from the purifier again, so this proves what was
  // stored.
  await page.reload();
  await purifier.openDrawer();
  await purifier.openSchedule();
  await expect(schedule(page).days).toHaveText(['Mon', 'Wed']);
  await expect(schedule(page).times).toHaveText(['10:00pm', '6:00am']);
  await expect(button(page, 'High')).toHaveAttribute('aria-pressed', 'true');
  await expect(screen(page).getByRole('switch', { name: 'Ionizer' })).toBeChecked();
  await home.event('backbutton');

  // The pattern is anchored at both ends, so an empty `status` demands that no fan is shown at
  // all.
  const statusAt = async (day: number, hour: number, status: string) => {
    await moveTo(home, day, hour);
    await expect(purifier.status).toHaveText(new RegExp(`^Air: \\w+${status}$`));
  };
  // Day 4 is Thursday: at five the run that began on Wednesday at 10pm is still on, and at six it
  // ends.
  await statusAt(4, 5, ' \\| Fan: High');
  expect(await purifier.has('ionizer')).toBe('1');
  await statusAt(4, 6, '');
  await statusAt(1, 22, ' \\| Fan: Med');
  await statusAt(3, 10, '');

  await purifier.openSchedule();
  // A tap on a chosen day takes it out. Only Monday's rule may remain, and at 11pm on Wednesday,
  // when the old run would be on, the mode is 0.
  await button(page, 'Wednesday').tap();
  await schedule(page).save();
  await expect(purifier.row).toContainText('10:00pm, Mon');
  expect(await purifier.rules()).toEqual(['air-1']);
  await moveTo(home, 3, 23);
  expect(await purifier.has('mode')).toBe('0');
});

test('a week that could not be read is not called off and cannot be saved over, until another try has read it', async ({
  page,
  home,
}) => {
  const purifier = await openWith(page, home, 'AirPurifier');
  await storeWeek(page, purifier);
  // Each kind of failure must end alike: an alert, no saving, and a row that still tells of the
  // known next start.
  for (const fault of ['refuse', 'error', 'exception', 'garbled']) {
    await purifier.trouble(fault, 'GetRules');
    await purifier.openSchedule();
    await expect(screen(page).getByRole('alert')).toContainText("couldn't be read");
    await expect(button(page, 'Save')).toBeDisabled();
    await button(page, 'Cancel').tap();
    await expect(purifier.row).toContainText('5:28am, Fri');
    await expect(screen(page)).toBeHidden();
  }
  await purifier.openSchedule();
  // The last fault, `garbled`, is still set, so Monday is chosen before the week is known. The
  // retry must add Wednesday and Friday to it, not replace it.
  await button(page, 'Monday').tap();
  await purifier.trouble('none');
  await button(page, 'Try again').tap();
  await expect(schedule(page).days).toHaveText(['Mon', 'Wed', 'Fri']);
  await schedule(page).save();
  expect(await purifier.rules()).toEqual(['air-1', 'air-3', 'air-5']);
  await expect.poll(async () => (await home.state()).overlays).toEqual([]);
});

// Either form must count as an empty week. Taken for a failed read, it would leave Save disabled,
// as in the flow above.
for (const form of ['text', 'code'])
  test(`a purifier that says by its ${form} that it has no rules gets its first week`, async ({
    page,
    home,
  }) => {
    const purifier = await openWith(page, home, 'AirPurifier');
    await home.pull(purifier.udn, 'noRules', form);
    await storeWeek(page, purifier);
    expect(await purifier.rules()).toEqual(['air-3', 'air-5']);
  });

test('a read that comes after its time is still taken', async ({ page, home }) => {
  const purifier = await openWith(page, home, 'AirPurifier');
  await storeWeek(page, purifier);
  await purifier.trouble('late', 'GetRules');
  await purifier.row.tap();
  // No page clock is installed here, so the alert is awaited in real time. Once the home's clock
  // has moved on, the days appear without a tap on Try again.
  await expect(screen(page).getByRole('alert')).toBeVisible({ timeout: 15_000 });
  await home.advance(10);
  await expect(schedule(page).days).toHaveText(['Wed', 'Fri']);
  await expect(screen(page).getByRole('alert')).toBeHidden();
  await expect(button(page, 'Save')).toBeEnabled();
});

// The last column is what the purifier holds after the failed save. With `lost` it has stored both
// rules although the app reports a failure, so the next save must also remove `air-5`.
for (const [fault, at, held] of [
  ['refuse', 'SetRules', []],
  ['silent', 'SetRules', []],
  ['lost', 'SetRules', ['air-3', 'air-5']],
  ['error', 'SetTemplates', []],
  ['garbled', 'SetTemplates', []],
] as const)
  test(`a save is not done when ${at} is met with "${fault}", and the next one is`, async ({
    page,
    home,
  }) => {
    await page.clock.install();
    const purifier = await openWith(page, home, 'AirPurifier');
    await purifier.trouble(fault, at);
    await purifier.openDrawer();
    await purifier.openSchedule();
    await button(page, 'Friday').tap();
    await button(page, 'Save').tap();
    // The call must have reached the home before the app's clock jumps; otherwise the 16 seconds
    // could pass before there is anything to wait for.
    await expect.poll(async () => JSON.stringify((await home.state()).calls)).toContain(`"${at}"`);
    await page.clock.runFor(16_000);
    await expect(popup(page)).toContainText('Schedule cannot be saved');
    await answer(page, 'Continue');
    expect(await purifier.rules()).toEqual(held);

    await purifier.trouble('none');
    // The failed save has left the choices on the screen, so this tap takes Friday out again. With
    // Thursday added, `air-3` and `air-4` remain.
    await button(page, 'Friday').tap();
    await button(page, 'Thursday').tap();
    await schedule(page).save();
    expect(await purifier.rules()).toEqual(['air-3', 'air-4']);
    // Six on Thursday lies within the new day's run, which starts at 5:28am. So the rules are not
    // just stored, but run.
    await moveTo(home, 4, 6);
    expect(await purifier.has('mode')).toBe('1');
  });

test('filters wear out, are taken out and changed, and the new kind is remembered', async ({
  page,
  home,
}) => {
  // A full life of 129600 fits the figures: 13650 is 10.5 % of it, shown as 11%. One more hour of
  // use brings the warning.
  const purifier = await openWith(page, home, 'AirPurifier', { mode: '3', filterLife: '13650' });
  const { item, status, udn } = purifier;
  const gauge = item.locator('.gauge');
  await purifier.openDrawer();
  await expect(gauge).toHaveText('11%');
  await home.advance(3600);
  await expect(popup(page)).toContainText('Ours needs new filters soon');
  await answer(page, 'Order new filters');
  expect((await home.state()).opened).toEqual([
    'https://www.morvex.example/embed/en-us/dalu-air/filterpurchase',
  ]);

  await home.pull(udn, 'filterLife', 600);
  await expect(popup(page)).toContainText('filter life has expired');
  await answer(page, 'OK');
  await expect(status).toHaveText(/^Air: /);
  await home.pull(udn, 'filterLife', 0);
  await expect(status).toHaveText('Replace filter!');

  await home.pull(udn, 'filters', false);
  await expect(status).toHaveText('Filters Not Detected');
  await expect(gauge).toBeHidden();
  await answer(page, 'OK');
  // Filters that are put back make the app ask for their kind. Allergen Remover sets the life to
  // 475200, and the kind is stored with one call.
  await home.pull(udn, 'filters', true);
  await popup(page).getByRole('button', { name: 'Allergen Remover' }).tap();
  await answer(page, 'OK');
  await expect.poll(() => purifier.has('filterLife')).toBe('475200');
  await expect.poll(() => home.calls('SmartDevicePlugin', 'setBlobStorageData')).toHaveLength(1);

  // Of the kind that is assumed until the purifier has told, this would be 2 %.
  await home.pull(udn, 'filterLife', 2000);
  await page.reload();
  // Unlike a tap, a dispatched event doesn't wait for a popup to clear the way. With the
  // remembered kind, 2000 of 475200 is 0.4 %, shown as 0%.
  await item.locator('.description').dispatchEvent('click');
  await expect(gauge).toHaveText('0%');
});

test('with its drawer closed it still asks for maintenance, and tells of filters missing from the start', async ({
  page,
  home,
}) => {
  await page.clock.install();
  const { udn } = await openWith(page, home, 'AirPurifier', { filterLife: '131487', filterPresent: '0' });
  await expect(popup(page)).toContainText('Ours is in need of Maintenance');
  await answer(page, 'Show Me How');
  expect((await home.state()).opened).toEqual([expect.stringMatching(/dalu-air\/cleanfilter$/)]);
  // The two messages come one after the other: the missing filters are told of only after the
  // first is answered and the app's clock has moved on.
  await page.clock.runFor(15_000);
  await expect(popup(page)).toContainText('missing its filters');
  await answer(page, 'OK');

  await home.pull(udn, 'filters', true);
  // Declines to name the kind of the filters. The warning about a low life must come all the same.
  await answer(page, 'Cancel');
  await home.pull(udn, 'filterLife', 9000);
  await expect(popup(page)).toContainText('Ours needs new filters soon');
});

test('a reset that the purifier refuses leaves the filter as it was, with its kind', async ({
  page,
  home,
}) => {
  const purifier = await openWith(page, home, 'AirPurifier', { filterLife: '64800' });
  await purifier.openDrawer();
  await purifier.item.locator('.filterRow').tap();
  await expect(screen(page).locator('.gauge')).toHaveText('50%');
  await button(page, 'Reset').tap();
  // Set only now, because the app needs a working purifier to show the 50% and offer the reset.
  await home.patchDevice(purifier.udn, { fault: 'refuse' });
  await popup(page).getByRole('button', { name: 'Performance Plus' }).tap();
  // Without `exact`, the name would match any button with "ok" somewhere in its label.
  await popup(page).getByRole('button', { name: 'OK', exact: true }).tap();
  await expect(purifier.item.locator('.tileNotAvailable')).toContainText('Not Detected');
  await expect(purifier.item.locator('.gauge')).toHaveText('50%');
  // The kind may be stored only after the purifier has taken the reset. Stored too early, it would
  // measure the old filter against the wrong full life.
  expect(await home.calls('SmartDevicePlugin', 'setBlobStorageData')).toEqual([]);
});
