/*
 * Opens the same home on two pages and checks that neither phone overwrites what the other has
 * done. Both phones open a schedule before either saves, so the later save starts from a screen
 * that doesn't show the earlier one. The saved rules are then read back through the first phone's
 * appliance.
 */
import { button, openList, openWith, schedule } from './appliances.ts';
import { expect, test } from './fixtures.ts';
import { power } from './lookups.ts';

test('two phones share a home, each on its own network', async ({ page, home, secondPhone }) => {
  // Patched through the second phone's own levers, so the first one must still read 'Home' in the
  // next line.
  await secondPhone.home.patch({ network: 'Remote_Mobile' });
  expect((await home.state()).network).toBe('Home');
  for (const each of [page, secondPhone.page]) {
    await each.goto('/devices.html');
    await expect(power(each, 'Kitchen fan')).not.toBeChecked();
  }
  await power(page, 'Kitchen fan').tap();
  await expect(power(secondPhone.page, 'Kitchen fan')).toBeChecked();
});

for (const { kind, days } of [
  { kind: 'AirPurifier', days: ['air-3', 'air-5', 'air-6'] },
  { kind: 'HumidifierB', days: ['humi-3', 'humi-5', 'humi-6'] },
])
  test(`two phones with one schedule open each add a day, and both stay: ${kind}`, async ({
    page,
    home,
    secondPhone,
  }) => {
    const here = await openWith(page, home, kind);
    const there = await openList(secondPhone.page, secondPhone.home);
    for (const each of [here, there]) {
      await each.openDrawer();
      await each.openSchedule();
    }
    await button(page, 'Friday').tap();
    await schedule(page).save();
    await button(secondPhone.page, 'Saturday').tap();
    await schedule(secondPhone.page).save();
    // Friday stands for 'air-5' and Saturday for 'air-6', while 'air-3' was there before. The
    // second save must keep the Friday it has not seen.
    expect(await here.rules()).toEqual(expect.arrayContaining(days));

    // What one takes out, the other doesn't bring back.
    await here.openSchedule();
    await there.openSchedule();
    await button(page, 'Wednesday').tap();
    await schedule(page).save();
    await button(secondPhone.page, 'Monday').tap();
    await schedule(secondPhone.page).save();
    // Wednesday is days[0], such as 'air-3'. The second screen still showed it when it was saved
    // with Monday.
    expect(await here.rules()).not.toContain(days[0]);
  });

test('of a schedule for all days each phone changes only what was tapped there', async ({
  page,
  home,
  secondPhone,
}) => {
  const here = await openWith(page, home, 'HeaterA', { mode: '2' });
  const there = await openList(secondPhone.page, secondPhone.home);
  for (const each of [here, there]) {
    await each.openDrawer();
    await each.openSchedule();
  }
  // Times come from one phone and Eco from the other, so both must survive the second save.
  await schedule(page).setTimes('10 00 pm', '6 00 am');
  await schedule(page).save();
  await button(secondPhone.page, 'Eco').tap();
  await schedule(secondPhone.page).save();
  await here.openSchedule();
  await expect(schedule(page).times).toHaveText(['10:00pm', '6:00am']);
  await expect(button(page, 'Eco')).toHaveAttribute('aria-pressed', 'true');
});
