/*
 * Resets devices from the options in their editor and checks what goes with them: names, rules,
 * schedules and the place in the list. Tests open the options by a device's name, confirm an item
 * and wait until the list is usable again. They then compare the home's records with those read
 * before, so the earlier state has to be taken before the reset is confirmed. Later tests make the
 * device or the rules service fail or answer late.
 */
import type { Page } from '@playwright/test';
import type { Snapshot } from '../home/home.ts';
import { expect, type Levers, test } from './fixtures.ts';
import { button, itemOf, recordNamed, tapFar, udnOf } from './lookups.ts';

const offered = (page: Page) => page.locator('.resetPage [data-value]:visible');
const popup = (page: Page) => page.getByRole('alertdialog');

/**
 * Sorted, so that two lists of names can be compared whatever order the rules are stored in.
 */
const namesOf = (rules: Snapshot['rules']) => rules.map(({ Name }) => String(Name)).sort();
const ruleNames = async (home: Levers) => namesOf((await home.state()).rules);
/**
 * One entry for each reset call, in the order they were made. An empty list means that no reset
 * has been asked for.
 */
const sent = async (home: Levers) =>
  (await home.calls('SmartDevicePlugin', 'resetDevice')).map(({ args }) => args);

/** Answers with the device's UDN. */
async function openOptions(page: Page, home: Levers, name: string): Promise<string> {
  const udn = await udnOf(home, name);
  await page.goto('/devices.html');
  // Asks only that the tile exists, since in a long list it may lie outside the view.
  await expect(itemOf(page, udn)).toBeAttached();
  await button(page, 'Edit').tap();
  await tapFar(itemOf(page, udn).locator('.edit_device'));
  await button(page, 'Reset Options').tap();
  return udn;
}

async function confirm(page: Page, item: string): Promise<void> {
  // The first tap opens the question and the second agrees to it. A test of Cancel has to tap for
  // itself.
  await button(page, item).tap();
  await button(page, 'OK').tap();
}

async function expectList(page: Page): Promise<void> {
  // Edit mode and everything that covers the page must be gone first. The list then has to be at
  // least half in view and not inert, or it would be seen but take no taps.
  await expect(page.locator('.smart-overlay, .editMode, .spinnerOverlay')).toHaveCount(0, {
    timeout: 20_000,
  });
  await expect(page.locator('#mainContainer')).toBeInViewport({ ratio: 0.5 });
  await expect(page.locator('#mainContainer')).toHaveJSProperty('inert', false);
}

test.beforeEach(({ home }) => home.reset('lived_in'));

for (const network of ['Home', 'Remote_Mobile'] as const)
  for (const [name, defaultName, modelCode, items, ended] of [
    ['Reading lamp', 'Dalu Switch', 'Socket', 3, ['Lights out']],
    ['Desk', 'Bulb', 'LED', 2, []],
  ] as const)
    test(`${name} loses its name and its rules, and no other does: ${network}`, async ({ page, home }) => {
      // The patch answers with the home's state, which here serves as the record of rules and
      // schedules before the reset.
      const before = await home.patch({ network });
      const udn = await openOptions(page, home, name);
      // At home the reading lamp offers 3 items and the desk bulb 2. Away, just 1 is left for
      // either.
      await expect(offered(page)).toHaveCount(network === 'Home' ? items : 1);
      await confirm(page, 'Clear Product Info');
      await expectList(page);
      await expect(popup(page)).toHaveCount(0);
      await expect(itemOf(page, udn).locator('h1').first()).toContainText(defaultName, { ignoreCase: true });
      expect(await sent(home)).toMatchObject([['fnIconRules', { udn }, { modelCode }]]);

      const { rules, schedules } = await home.state();
      // For the reading lamp 'Lights out' is taken from the earlier names. For Desk nothing is, so
      // its rules must all remain.
      expect(namesOf(rules)).toEqual(
        namesOf(before.rules).filter(rule => !ended.some(each => each === rule)),
      );
      // A device without a schedule counts as an empty one, and passes.
      expect(schedules[udn]?.join('') ?? '').not.toContain('|');
      // The device's own schedule is blanked on both sides, so any difference left would be in
      // that of another device.
      expect({ ...schedules, [udn]: [] }).toEqual({ ...before.schedules, [udn]: [] });
    });

test('an erased sensor leaves the list with its rules, and waits to be set up', async ({ page, home }) => {
  const before = await ruleNames(home);
  const udn = await openOptions(page, home, 'Stairs');
  await confirm(page, 'Erase All Content and Settings');
  await expect
    .poll(() => ruleNames(home))
    .toEqual(before.filter(name => !/Light on the stairs|Night watch/.test(name)));
  await expectList(page);
  await expect(itemOf(page, udn)).toHaveCount(0);
  expect((await home.state()).newDevices.map(({ ssid }) => ssid)).toContain('Dalu.Sensor.106');
});

for (const [name, ended] of [
  ['Desk', []],
  ['Terrace door', ['Terrace watch']],
] as const)
  test(`${name}, once erased, is in no rule, and its bridge keeps no week for it`, async ({ page, home }) => {
    const before = await ruleNames(home);
    // Read before the erasing, because afterwards the list has no record to look up by this name.
    const { udn, mac } = (await recordNamed(home, name)).information;
    await openOptions(page, home, name);
    await confirm(page, 'Erase All Content and Settings');
    await expect(itemOf(page, udn)).toHaveCount(0, { timeout: 20_000 });
    await expectList(page);
    await expect(popup(page)).toHaveCount(0);
    expect(await ruleNames(home)).toEqual(before.filter(rule => !ended.some(each => each === rule)));
    // The week of a device behind a bridge is looked up by its mac, not by its udn.
    expect((await home.state()).schedules[mac!]?.join('') ?? '').not.toContain('|');
  });

test('a sensor behind a bridge has no Wi-Fi to reset', async ({ page, home }) => {
  await openOptions(page, home, 'Patio window');
  await expect(offered(page)).toHaveText(['Clear Product Info', 'Erase All Content and Settings']);
});

test('usage and Wi-Fi are reset without a rule being touched, or their code loaded', async ({
  page,
  home,
}) => {
  const loaded: string[] = [];
  // Listens before the first page is opened, so that the check at the end covers every script the
  // test has loaded.
  page.on('request', request => loaded.push(request.url()));
  const { rules } = await home.state();
  const udn = await openOptions(page, home, 'Washing machine');
  await button(page, 'Clear Usage Data').tap();
  // Cancel comes first. The list of calls at the end holds a single 'resetUsageData', which shows
  // that this one was not sent.
  await popup(page).getByRole('button', { name: 'Cancel' }).tap();
  await expect(popup(page)).toHaveCount(0);
  await confirm(page, 'Clear Usage Data');
  const record = async () => (await home.state()).devices.find(({ information }) => information.udn === udn);
  // The record is read anew at each try, since the total falls only when the device has carried
  // out the reset.
  await expect.poll(async () => Number((await record())!.attributes['past14TotalTime'])).toBeLessThan(100);
  await expect(popup(page)).toHaveCount(0);

  await confirm(page, 'Reset Wi-Fi');
  await expectList(page);
  await expect(itemOf(page, udn)).toHaveCount(0);
  expect(await sent(home)).toEqual([
    ['resetUsageData', { udn }, { powerThreshold: 8000, emailInterval: 2, energyPerUnitCost: 0 }],
    ['wifi', { udn }],
  ]);
  // Compares whole rules and not just names, so a changed state or time would show as well.
  expect((await home.state()).rules).toEqual(rules);
  expect(loaded.join()).not.toMatch(/resetRules|course/);
});

test('a coffee maker has no next brew after its reset, and is given its templates again with a new one', async ({
  page,
  home,
}) => {
  const udn = 'uuid:CoffeeMaker-1_0-221430C0100110';
  const brewer = itemOf(page, udn);
  const status = brewer.locator('.row-tile .status');
  // Counts the calls that name both this device and SetTemplates, whatever the case of the
  // letters.
  const timesSent = async () =>
    (await home.state()).calls
      .map(call => JSON.stringify(call))
      .filter(call => call.includes(udn) && /SetTemplates/i.test(call)).length;
  const schedule = async () => {
    await tapFar(brewer.locator('.description'));
    await button(brewer, 'Friday').tap();
    await button(brewer, 'Save Schedule').tap();
    await expect(status).toContainText('5:28am');
  };
  await page.goto('/devices.html');
  await schedule();
  // Taken after the first schedule, which may have sent templates itself. Only a sending after the
  // reset can make it one more.
  const before = await timesSent();
  await openOptions(page, home, 'Coffee maker');
  await confirm(page, 'Clear Product Info');
  await expectList(page);
  await expect(status).toHaveText('Ready');
  await schedule();
  expect(await timesSent()).toBe(before + 1);
});

for (const [fault, network, said] of [
  ['refuse', 'Remote_Mobile', 'That didn’t work. Try again.'],
  ['silent', 'Home', 'The device hasn’t answered yet.'],
] as const)
  test(`a reset that fails says so and takes nothing: ${fault}`, async ({ page, home }) => {
    // The clock is replaced before the page loads, so that the app's timers run on it and can be
    // moved forward later.
    await page.clock.install();
    const { rules } = await home.patch({ network });
    const udn = await openOptions(page, home, 'Reading lamp');
    // Set once the options are open, so that the fault meets the reset and not the loading of the
    // page.
    await home.patchDevice(udn, { fault });
    await confirm(page, 'Clear Product Info');
    await expect.poll(() => sent(home)).toHaveLength(1);
    // A refusal is an answer and shows at once. Silence shows only when the app's own wait has run
    // out, which the jump brings about.
    if (fault === 'silent') await page.clock.fastForward(15_000);
    await expect(page.getByText(said)).toBeVisible();
    await expect(itemOf(page, udn).locator('h1').first()).toHaveText('Reading lamp');
    expect((await home.state()).rules).toEqual(rules);
  });

test('a device that answers long after its reset still leaves the rules, and the list', async ({
  page,
  home,
}) => {
  await page.clock.install();
  const udn = await openOptions(page, home, 'Reading lamp');
  await home.patchDevice(udn, { fault: { late: 8 } });
  await confirm(page, 'Erase All Content and Settings');
  // The request must be out before the clock jumps, or the wait for its answer would not have
  // begun.
  await expect.poll(() => sent(home)).toHaveLength(1);
  await page.clock.fastForward(15_000);
  await expect(page.getByText('It may still be reset')).toBeVisible();
  await expect(popup(page)).toHaveCount(1);
  await button(page, 'OK').tap();
  await expect(popup(page)).toHaveCount(0);

  // Of two tries, the one that comes second finds no device any more.
  await home.patchDevice(udn, { fault: { late: 5 } });
  // The first try may still succeed while this one is under way. The rules and the tile must go
  // all the same, without another message.
  await confirm(page, 'Erase All Content and Settings');
  await expect.poll(() => ruleNames(home)).not.toContain('Lights out');
  await expectList(page);
  await expect(popup(page)).toHaveCount(0);
  await expect(itemOf(page, udn)).toHaveCount(0);
  expect(await sent(home)).toHaveLength(2);
});

test('rules that are left after a reset are told of', async ({ page, home }) => {
  const { rules } = await home.patch({ rulesPush: 'refused' });
  await openOptions(page, home, 'Kitchen fan');
  await confirm(page, 'Erase All Content and Settings');
  await expect(page.getByText('some of its rules may be left')).toBeVisible();
  await expectList(page);
  // The push was refused, so the stored rules must equal those from before, although the device
  // itself was erased.
  expect((await home.state()).rules).toEqual(rules);
});

test('the back button closes the app only when a reset has taken its rules along', async ({ page, home }) => {
  const udn = await openOptions(page, home, 'Reading lamp');
  await home.patchDevice(udn, { fault: { late: 3 } });
  await confirm(page, 'Clear Product Info');
  await expect.poll(() => sent(home)).toHaveLength(1);
  // Out of the options, the editor and edit mode, and twice more.
  for (let presses = 0; presses < 5; presses++) await home.event('backbutton');
  await expectList(page);
  expect(await ruleNames(home)).not.toContain('Lights out');
  // Five presses have not closed the app, as nothing has been opened or left so far. The sixth,
  // with the rules gone, records 'exit'.
  expect((await home.state()).opened).toEqual([]);
  await home.event('backbutton');
  await expect.poll(async () => (await home.state()).opened).toEqual(['exit']);
});
