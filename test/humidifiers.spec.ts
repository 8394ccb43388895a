/*
 * Plays two kinds of humidifier through their page and checks the fan, the weekly schedule, the
 * filter and the water tank. Tests choose something on the page, move the home's clock and then
 * read the fan mode, so a run is judged by what the device does and not by what the editor says.
 * The day is a Wednesday, day 3, when the tests begin. Saving can itself begin a run that is due,
 * and several tests depend on whether it does.
 */
import type { Page } from '@playwright/test';
import { type Appliance, answer, button, moveTo, openWith, popup, schedule, screen } from './appliances.ts';
import { expect, type Levers, test } from './fixtures.ts';

/**
 * Rules for the water and the filter, which must still be stored after a schedule is saved.
 */
const warnings = ['humidifier-low', 'humidifier-refill'];

/** At noon, on the open schedule. */
async function beginRun(page: Page, home: Levers): Promise<Appliance> {
  // The first save stores a schedule with nothing chosen, the second one gives it the speed Low.
  // That second save begins today's run at once in fan mode 2, which has to be seen before the
  // clock moves on to noon.
  const humidifier = await openWith(page, home, 'Humidifier');
  await humidifier.openDrawer();
  await humidifier.openSchedule();
  await schedule(page).save();
  await humidifier.openSchedule();
  await button(page, 'Low').tap();
  await schedule(page).save();
  await expect.poll(() => humidifier.has('fanMode')).toBe('2');
  await moveTo(home, 3, 12);
  await humidifier.openSchedule();
  return humidifier;
}

// The kinds number their speeds differently: Med is fan mode 3 on the one and 2 on the other, and
// the top speed is 5 against 3.
for (const { kind, top, topMode, medium, shop } of [
  { kind: 'Humidifier', top: 'Max', topMode: '5', medium: '3', shop: /morvex.*purchasefilter$/ },
  { kind: 'HumidifierB', top: 'High', topMode: '3', medium: '2', shop: /shop.example/ },
]) {
  test(`${kind} is switched on with a peek, and comes back on as it was, also after a restart`, async ({
    page,
    home,
  }) => {
    const humidifier = await openWith(page, home, kind, { desiredHumidity: '1' });
    const { power, status, has } = humidifier;
    const setting = async () => [await has('fanMode'), await has('desiredHumidity')];
    await power.tap();
    await expect(status).toHaveText(`Humidity: 41%, ${top}`);
    await expect.poll(setting).toEqual([topMode, '1']);
    // The peek offers the speeds but not the humidity, for which the drawer must be opened.
    await expect(humidifier.option('60%')).toBeHidden();
    await humidifier.option('Med').tap();
    await humidifier.openDrawer();
    await humidifier.option('60%').tap();
    await expect.poll(setting).toEqual([medium, '3']);
    await power.tap();
    await expect(power).toHaveClass(/powerState-0/);

    // The fan is off at this moment, so its mode no longer tells the speed. Med has to come back
    // from something that outlives the page.
    await page.reload();
    await humidifier.openDrawer();
    await expect(humidifier.option('Med')).toHaveAttribute('aria-pressed', 'true');
    await power.tap();
    await expect.poll(setting).toEqual([medium, '3']);
  });

  test(`${kind} stores a week beside its warnings, runs past midnight, and no longer on a day that is taken out`, async ({
    page,
    home,
  }) => {
    const humidifier = await openWith(page, home, kind);
    // Moves the home's clock and leaves it there, so the order of the calls is part of each test.
    const modeAt = async (day: number, hour: number) => {
      await moveTo(home, day, hour);
      return humidifier.has('fanMode');
    };
    await humidifier.openDrawer();
    await expect(humidifier.row.getByText('Off')).toBeVisible();
    await humidifier.openSchedule();
    await schedule(page).setTimes('10 00 pm', '2 00 am');
    await button(page, 'Med').tap();
    // Med was chosen before Monday was added, so it belongs to today alone and Monday keeps the
    // top speed.
    await button(page, 'Monday').tap();
    await schedule(page).save();
    await expect(humidifier.row).toContainText('10:00 pm, Today');

    await page.reload();
    await humidifier.openDrawer();
    await humidifier.openSchedule();
    await expect(schedule(page).days).toHaveText(['Mon', 'Wed']);
    await expect(schedule(page).times).toHaveText(['10:00pm', '2:00am']);
    await expect(button(page, 'Med')).toHaveAttribute('aria-pressed', 'true');
    await button(page, 'Cancel').tap();
    // Wednesday's run from ten to two reaches into Thursday: Med at one, off at two. Monday at ten
    // begins at the top speed, and on Wednesday morning nothing runs.
    expect([await modeAt(4, 1), await modeAt(4, 2), await modeAt(1, 22), await modeAt(3, 10)]).toEqual([
      medium,
      '0',
      topMode,
      '0',
    ]);

    await humidifier.openSchedule();
    await button(page, 'Wednesday').tap();
    await schedule(page).save();
    expect(await humidifier.rules()).toEqual(['humi-1', ...warnings]);
    // Eleven in the evening lay within Wednesday's run until that day was taken out.
    expect(await modeAt(3, 23)).toBe('0');
  });

  test(`${kind} wears its filter out, tells of it once, and takes a new one`, async ({ page, home }) => {
    const humidifier = await openWith(page, home, kind, { fanMode: '1', filterLife: '6660' });
    const gauge = humidifier.item.locator('.gauge');
    await humidifier.openDrawer();
    // A new filter counts 60480, so 6660 is 11%.
    await expect(gauge).toHaveText('11%');
    await home.advance(600);
    await expect(popup(page)).toContainText('Ours needs a new wick filter soon');
    await answer(page, 'Order new filters');
    expect((await home.state()).opened).toEqual([expect.stringMatching(shop)]);

    // Just below one percent, which is 604.8, and that turns the status into a call for a new
    // filter.
    await home.pull(humidifier.udn, 'filterLife', 604);
    await expect(humidifier.status).toHaveText('Replace filter');
    await humidifier.item.locator('.filterRow').tap();
    await button(page, 'Reset').tap();
    await expect(screen(page).locator('.gauge')).toHaveText('100%');
    await expect.poll(() => humidifier.has('filterLife')).toBe('60480');
  });
}

test('a schedule that is long in coming can be edited after four seconds, and comes to what was chosen', async ({
  page,
  home,
}) => {
  await page.clock.install();
  const humidifier = await openWith(page, home, 'Humidifier');
  await humidifier.openDrawer();
  // Waiting for Off makes sure that the row has settled before reads of the rules are made late.
  await expect(humidifier.row.getByText('Off')).toBeVisible();
  await humidifier.trouble('late', 'GetRules');
  await page.clock.pauseAt(Date.now() + 60_000);
  await humidifier.row.tap();
  await expect(screen(page)).toBeInViewport({ ratio: 1 });
  // The page gives up waiting after four seconds of its own clock. The home's clock has not been
  // advanced, so the rules are still on their way.
  await page.clock.runFor(4000);
  // Sooner than the rules come.
  await button(page, 'Low').tap({ timeout: 5000 });
  // Now the late rules arrive. They must not overwrite Low, which was chosen in the meantime.
  await home.advance(10);
  await expect(button(page, 'Save')).toBeEnabled();
  await expect(button(page, 'Low')).toHaveAttribute('aria-pressed', 'true');
});

test("saving today's run starts it at once and until its end, but not when the schedule is off or isn't stored", async ({
  page,
  home,
}) => {
  const humidifier = await openWith(page, home, 'Humidifier');
  await humidifier.openDrawer();
  // Saving twice with nothing chosen, first a new schedule and then the stored one, must leave the
  // fan off.
  for (const _ of ['new', 'stored']) {
    await humidifier.openSchedule();
    await schedule(page).save();
  }
  expect(await humidifier.has('fanMode')).toBe('0');

  await humidifier.openSchedule();
  await button(page, 'Low').tap();
  await humidifier.trouble('refuse', 'SetRules');
  await button(page, 'Save').tap();
  await answer(page, 'Continue');
  // A run may begin only once its rules are stored. Otherwise nothing in the home would end it.
  expect(await humidifier.has('fanMode')).toBe('0');
  await humidifier.trouble('none');
  await schedule(page).save();
  await expect.poll(() => humidifier.has('fanMode')).toBe('2');
  // The end of the run, to the minute, on the same day.
  await moveTo(home, 3, 17, 28);
  expect(await humidifier.has('fanMode')).toBe('0');
});

test('a run that is under way takes a new speed at once, and still ends at its time', async ({
  page,
  home,
}) => {
  const humidifier = await openWith(page, home, 'Humidifier');
  await humidifier.openDrawer();
  await humidifier.openSchedule();
  await schedule(page).setTimes('11 00 am', '1 00 pm');
  await schedule(page).save();
  await moveTo(home, 3, 12);
  // No speed was chosen, so the run goes at the top one until the next save changes it.
  await expect(humidifier.status).toContainText('Max');

  await humidifier.openSchedule();
  await button(page, 'Low').tap();
  await schedule(page).save();
  await expect.poll(() => humidifier.has('fanMode')).toBe('2');
  await moveTo(home, 3, 13);
  expect(await humidifier.has('fanMode')).toBe('0');
});

// The column ends counts hours from the midnight before the run, so 25 is one o'clock the next
// morning.
for (const { change, end, ends } of [
  { change: 'longer', end: '8 00 pm', ends: 20 },
  { change: 'longer, past midnight', end: '1 00 am', ends: 25 },
  { change: 'shorter', end: '2 00 pm', ends: 14 },
])
  test(`a run that a save has begun, and another makes ${change}, ends as it then says`, async ({
    page,
    home,
  }) => {
    const humidifier = await beginRun(page, home);
    await schedule(page).setTimes('5 30 am', end);
    await schedule(page).save();
    await moveTo(home, 3, 12, 1);
    // From 12:01 this stops a minute before the end: for 20 it is 8 × 3600 − 120 seconds, which
    // leads to 19:59. The 120 seconds after that lead to 20:01, so the run may end neither early
    // nor late.
    await home.advance((ends - 12) * 3600 - 120);
    expect(await humidifier.has('fanMode')).toBe('2');
    await home.advance(120);
    expect(await humidifier.has('fanMode')).toBe('0');
  });

test('a humidifier that was switched on by hand stays on when its schedule is switched off', async ({
  page,
  home,
}) => {
  const humidifier = await beginRun(page, home);
  await screen(page).getByRole('switch').tap();
  await schedule(page).save();
  // Only the schedule goes off. The fan keeps the mode 2 that beginRun left it in.
  expect(await humidifier.has('fanMode')).toBe('2');
});

test('a schedule that is stored with an empty tank is no failure', async ({ page, home }) => {
  const humidifier = await openWith(page, home, 'Humidifier');
  await humidifier.openDrawer();
  await humidifier.openSchedule();
  await schedule(page).save();
  await home.pull(humidifier.udn, 'water', 0);
  await humidifier.openSchedule();
  await button(page, 'Low').tap();
  await schedule(page).save();
  // The one call is the attempt to begin the run. With an empty tank the fan cannot start, but the
  // schedule is stored, so the page asks for water and shows no error.
  expect(await home.calls('SmartDevicePlugin', 'setDeviceState')).toHaveLength(1);
  await expect(humidifier.status).toHaveText('Refill Water!');
  await expect(popup(page)).toBeHidden();
});

test('a run that is over within ten minutes is not begun', async ({ page, home }) => {
  const humidifier = await openWith(page, home, 'Humidifier');
  await humidifier.openDrawer();
  await humidifier.openSchedule();
  await schedule(page).save();
  // The run ends at 17:28, which leaves eight minutes, too few to begin it.
  await moveTo(home, 3, 17, 20);
  await humidifier.openSchedule();
  await button(page, 'Low').tap();
  await schedule(page).save();
  expect(await home.calls('SmartDevicePlugin', 'setDeviceState')).toEqual([]);
});

test('it wets the room, runs dry, says so, and starts again only with water', async ({ page, home }) => {
  const { item, status, power, udn } = await openWith(page, home, 'Humidifier', { fanMode: '5' });
  await home.advance(3600);
  await expect(status).toHaveText('Humidity: 47%, Max');
  await home.pull(udn, 'water', 16);
  const { notifications } = await home.advance(2 * 86_400);
  expect(JSON.stringify(notifications)).toMatch(/running low on water.*turned off the fan/);
  await expect(status).toHaveText('Refill Water!');
  // The tap cannot start a dry humidifier. The notice has to be seen first and then seen to go,
  // because a check for its absence alone would pass before it appeared.
  await power.tap();
  await expect(item).toContainText('Not Detected');
  await expect(item).not.toContainText('Not Detected');
  await expect(status).toHaveText('Refill Water!');
  await expect(power).toHaveClass(/powerState-0/);
  await home.pull(udn, 'water', 100);
  // The pattern ends right after the percentage, so no speed may follow: water brings the humidity
  // back, but the fan waits for a tap.
  await expect(status).toHaveText(/^Humidity: \d+%$/);
});

test('a reset that is refused leaves the filter and its reminder as they were', async ({ page, home }) => {
  const humidifier = await openWith(page, home, 'Humidifier');
  const { udn, item } = humidifier;
  // 5000 of 60480 is 8%, low enough for the reminder, which is answered here so that it counts as
  // given.
  await home.pull(udn, 'filterLife', 5000);
  await answer(page, 'OK');
  await humidifier.openDrawer();
  await item.locator('.filterRow').tap();
  await home.patchDevice(udn, { fault: 'refuse' });
  await button(page, 'Reset').tap();
  await expect(item).toContainText('Not Detected');
  await expect(screen(page).locator('.gauge')).toHaveText('8%');

  await home.patchDevice(udn, { fault: null });
  await page.reload();
  await humidifier.openDrawer();
  // The filter wears on to 7%. The refused reset must not have cleared the reminder, or it would
  // pop up a second time.
  await home.pull(udn, 'filterLife', 4400);
  await expect(item.locator('.gauge')).toHaveText('7%');
  await expect(popup(page)).toBeHidden();
});
