/*
 * Tests the switch's tile, its drawer and the setting screens laid over the device page, with taps
 * on one side and changes at the simulated switch on the other. The helpers find elements for one
 * fixed device, values reads its record, and sent lists what the page asked of the home, so a test
 * can tell a wrong display from a wrong request. Where timeouts or polling matter, the page's
 * clock is installed before the page opens, and the test moves it. Faults make the switch refuse,
 * stay silent or answer late.
 */
import type { Page } from '@playwright/test';
import { expect, type Levers, test } from './fixtures.ts';
import { answer, button, itemOf, recordOf, sent, tapFar } from './lookups.ts';
import { turnWheels } from './wheels.ts';

const UDN = 'uuid:Orlant-1_0-221430K1400105';
const NAME = 'Washing machine';

const item = (page: Page) => itemOf(page, UDN);
const power = (page: Page) => page.getByRole('switch', { name: NAME });
/**
 * Overlays lie on top of each other, and the covered one is inert. Looking only in the other keeps
 * a row from being found on the screen beneath.
 */
const screen = (page: Page) => page.locator('.smart-overlay:not([inert])');
const row = (page: Page, name: string) => screen(page).getByRole('button', { name });
const address = (page: Page) => page.getByPlaceholder('Enter your email address');
const schedule = (page: Page) => page.getByRole('switch', { name: 'Scheduled Export' });

const values = async (home: Levers) => (await recordOf(home, UDN)).attributes;

/** What this home's switch wouldn't tell. */
const report = (page: Page, attributes: object) =>
  page.evaluate(
    record => (window.smartDevicePlugin as { onDeviceUpdated(record: object): void }).onDeviceUpdated(record),
    { information: { udn: UDN }, attributes },
  );

/**
 * Leaves two overlays open, the device's edit screen and the setting above it. The count confirms
 * that the second has come, since until then row would still search the first.
 */
async function openSetting(page: Page, name: string) {
  await page.goto('/devices.html');
  await expect(power(page)).toBeVisible();
  await button(page, 'Edit').tap();
  await tapFar(item(page).locator('.edit_device'));
  await row(page, name).tap();
  await expect(page.locator('.smart-overlay')).toHaveCount(2);
}

for (const network of ['Home', 'Remote_Mobile'] as const)
  test(`tile and drawer follow the appliance, and standby switches off: ${network}`, async ({
    page,
    home,
  }) => {
    await home.patch({ network, remoteEnabled: true });
    await page.clock.install();
    await page.goto('/devices.html');
    await tapFar(item(page).locator('.description'));
    await expect(item(page).locator('.summary')).toContainText(/On now for:48 min.*Now:412 W/s);
    await expect(item(page).locator('.summary')).toContainText('Estimated monthly: $3');

    // 1.5 W is below the threshold of 8 W, so the appliance counts as being on standby. Its switch
    // still shows as on, and so small a load is given as less than 2 W.
    await home.pull(UDN, 'load', 1.5);
    await expect(item(page).locator('.description')).toContainText('Standby');
    await expect(item(page).locator('.summary')).toContainText(/Last on for:.*Standby since:.*Now:< 2 W/s);
    await expect(power(page)).toBeChecked();

    // The first tap switches from standby to off (0). The second switches on again, but with the
    // load still at 1.5 W the state is 8, standby, and not fully on.
    for (const [state, since] of [
      ['0', 'Off since:'],
      ['8', 'Standby since:'],
    ] as const) {
      await page.clock.fastForward(500);
      await power(page).tap();
      await expect(power(page)).toBeChecked({ checked: state !== '0' });
      await expect(item(page).locator('.summary')).toContainText(since);
      expect((await values(home)).binaryState).toBe(state);
    }
    // The time stamp is in seconds, so the milliseconds are divided first; 86 400 seconds make it
    // one day ago.
    await home.patchDevice(UDN, { attributes: { stateChangeTS: Math.floor(Date.now() / 1000) - 86_400 } });
    await expect(item(page).locator('.summary')).toContainText(/Standby since:\s*Yesterday/);
  });

test('a switch that refuses or is silent goes back to standby, and is not detected', async ({
  page,
  home,
}) => {
  await page.clock.install();
  // 3000 is 3 W, in thousandths, and so below the threshold: the state to go back to is standby,
  // not on.
  await home.patchDevice(UDN, { attributes: { powerNow: 3000 }, fault: 'refuse' });
  await page.goto('/devices.html');
  await tapFar(item(page).locator('.description'));
  await power(page).tap();
  await expect(item(page)).toContainText('Not Detected');
  await home.patchDevice(UDN, { fault: null });
  await page.clock.runFor(4_000);
  await expect(power(page)).toBeChecked();
  // The drawer has closed with the loss of the device. If it were still open, this tap would shut
  // it and the text below would be missing.
  await tapFar(item(page).locator('.description'));
  await expect(item(page)).toContainText(/Standby.*Now:3 W/s);

  await home.patchDevice(UDN, { fault: 'silent' });
  await power(page).tap();
  // The first of the two is the request that was refused above. Both ask for 0, so the switch was
  // seen as on again in between.
  await expect.poll(() => sent(home)).toEqual([{ binaryState: 0 }, { binaryState: 0 }]);
  // A refusal shows at once, but silence counts as failure only when the wait has run out.
  await page.clock.fastForward(15_000);
  await expect(item(page)).toContainText('Not Detected');
  await expect(item(page).locator('.summary')).toBeHidden();
});

test('the drawer asks once, and from a change of state on every 6 seconds while it is seen', async ({
  page,
  home,
}) => {
  // Gives the number of reads in a stretch of page time. It uses runFor, which fires a repeating
  // timer each time it falls due; fastForward would fire it once at most and spoil the count.
  const readsAfter = async (seconds: number) => {
    const count = async () => {
      // Calls arrive in their order, so with this one's answer the home knows of all before it.
      await page.evaluate(
        () => new Promise(done => window.nativeBridge!.exec(done, done, 'DevicePlugin', '2012', [])),
      );
      return (await home.calls('SmartDevicePlugin', 'getDevice')).length;
    };
    const before = await count();
    await page.clock.runFor(seconds * 1000);
    return (await count()) - before;
  };
  await page.clock.install();
  await page.goto('/devices.html');
  await tapFar(item(page).locator('.description'));
  await expect.poll(() => home.calls('SmartDevicePlugin', 'getDevice')).toHaveLength(1);
  expect(await readsAfter(13)).toBe(0);

  // The change from on to standby starts the regular reads. They fall at 6 and 12 seconds, so 13
  // seconds hold at least two; the clock also runs by itself, which may add one.
  await home.pull(UDN, 'load', 1);
  await expect(item(page)).toContainText('Standby since:');
  expect(await readsAfter(13)).toBeGreaterThanOrEqual(2);
  // A paused app must stop asking, but what the switch reports by itself still gets to the page,
  // as the 60 W show.
  await home.event('pause');
  await home.pull(UDN, 'load', 60);
  await expect(item(page)).toContainText('Now:60 W');
  expect(await readsAfter(13)).toBe(0);

  await home.event('resume');
  // 300 seconds pass in the home, and one period of 6 seconds lets the page read again and show 5
  // minutes.
  await home.advance(300);
  await page.clock.runFor(6000);
  await expect(item(page)).toContainText('On now for:5 min');
  // The drawer is open, so this tap closes it, and the reads have to end with it.
  await tapFar(item(page).locator('.description'));
  await expect(item(page).locator('.summary')).toBeHidden();
  expect(await readsAfter(13)).toBe(0);
});

test('the threshold is set, measured and reset, and its screen never switches the appliance', async ({
  page,
  home,
}) => {
  await page.clock.install();
  await home.pull(UDN, 'load', 20);
  await openSetting(page, 'On/Standby Threshold: 8 W');
  await row(page, 'Power Threshold').tap();
  await turnWheels(page, '20');
  // Turning the wheels alone sends nothing; only Set does.
  expect(await sent(home)).toEqual([]);
  await answer(page, 'Set');
  // A load of 20 W with a threshold of 20 W is standby, so the load has to be above the threshold
  // to count as on.
  await expect(screen(page)).toContainText('Status:Standby');
  await expect.poll(() => values(home)).toMatchObject({ powerThreshold: '20000', binaryState: '8' });

  await home.pull(UDN, 'load', 3.5);
  await home.patchDevice(UDN, { fault: { late: 2 } });
  await button(page, 'Auto Reset').tap();
  await answer(page, 'Detect & set');
  // Jumps over the time that the measuring takes. The load of 3.5 W plus 2 W gives the new
  // threshold of 5.5 W.
  await page.clock.fastForward(60_000);
  await expect(row(page, 'Power Threshold')).toContainText('5.5 W');

  await home.patchDevice(UDN, { fault: null });
  // With the power off, a reset must bring the threshold back to 8000 and leave the state at 0.
  await home.pull(UDN, 'power', false);
  await expect(screen(page)).toContainText('Status:Off');
  await button(page, 'Reset').tap();
  await answer(page, 'Reset');
  await expect(row(page, 'Power Threshold')).toContainText('8 W');
  expect(await values(home)).toMatchObject({ powerThreshold: '8000', binaryState: '0' });
  // Just the value from the wheels is listed. No request here carries a binaryState, so neither
  // measuring nor reset has switched anything.
  expect(await sent(home)).toEqual([{ powerThreshold: 20_000 }]);
  await screen(page).locator('header').tap();
  await expect(row(page, 'On/Standby Threshold: 8 W')).toBeVisible();
});

test('power that falls just before the switch says "off" switches nothing on', async ({ page, home }) => {
  await page.clock.install();
  await openSetting(page, 'On/Standby Threshold: 8 W');
  // A trial tap only waits until the row could be tapped. The screen must have settled before the
  // clock is stopped, or it would stay half open.
  await row(page, 'Power Threshold').tap({ trial: true });
  // From here on page time moves only with runFor, which fixes the gap between the two messages.
  await page.clock.pauseAt(Date.now() + 60_000);
  // Only the page is told of 0 W, while the switch is still on, so it first shows standby. The
  // real "off" follows 300 ms later.
  await report(page, { powerNow: '0' });
  await expect(screen(page)).toContainText('Status:Standby');
  await page.clock.runFor(300);
  await home.pull(UDN, 'power', false);
  await expect(screen(page)).toContainText('Status:Off');
  // Leaves time for a request that was put off, so that the empty list means more than "not yet".
  await page.clock.runFor(2_000);
  expect(await sent(home)).toEqual([]);
});

test('a price of ten or more survives the wheels', async ({ page, home }) => {
  await openSetting(page, 'Cost per Kwh: $0.111');
  await row(page, 'Currency').tap();
  await page.getByLabel('Pesos').tap();
  await answer(page, 'Set');
  // Only the currency was chosen, but the price goes along with it.
  await expect.poll(() => sent(home)).toEqual([{ energyPerUnitCost: 111, currency: '7' }]);
  await button(page, 'Reset').tap();
  await answer(page, 'Reset');
  await row(page, 'Cost per Kwh: 21.55').tap();
  // Set without a turn must keep the price. The row is then looked up by the same 21.55, which
  // would fail if the wheels had lost a digit.
  await answer(page, 'Set');
  await row(page, 'Cost per Kwh: 21.55').tap();
  // Only the first wheel is turned, the one for tens: 21.55 becomes 31.55, stored as 31550.
  await turnWheels(page, '3');
  await answer(page, 'Set');
  await expect.poll(() => values(home)).toMatchObject({ energyPerUnitCost: '31550', currency: '7' });
  await home.event('backbutton');
  await expect(row(page, 'Cost per Kwh: ₱31.55')).toBeVisible();
});

for (const recordAlone of [false, true])
  test(`data is mailed by a schedule and once${recordAlone ? ', with records for answers' : ''}`, async ({
    page,
    home,
  }) => {
    await home.patch({ remoteEnabled: true, recordAlone });
    await home.patchDevice(UDN, { attributes: { emailAddress: 'ann@example.org' } });
    await openSetting(page, 'Data Export');
    await address(page).fill('bob@exam');
    await schedule(page).tap();
    // What stands in the field is no full address, so the schedule starts with the one that the
    // switch already has, monthly (3) at first.
    await expect.poll(() => sent(home)).toEqual([{ emailAddress: 'ann@example.org', dataExportType: '3' }]);
    await expect.poll(() => values(home)).toMatchObject({ dataExportType: '3' });
    await home.patchDevice(UDN, { attributes: { emailAddress: 'cy@example.org', dataExportType: 1 } });
    await expect(screen(page)).toContainText('Your next export email will arrive in 1 day.');
    // News from the switch must not overwrite what the user is still typing.
    await expect(address(page)).toHaveValue('bob@exam');
    await button(page, 'Export Now').tap();
    await expect(page.getByRole('alertdialog')).toContainText('You must enter a valid email address');
    await answer(page, 'OK');

    // The space is dropped before the address is stored. Tapping Interval leaves the field, and
    // that is what sends it.
    await address(page).fill('bob @example.org');
    await row(page, 'Interval').tap();
    await expect.poll(() => values(home)).toMatchObject({ emailAddress: 'bob@example.org' });
    await page.getByLabel('Weekly').tap();
    await answer(page, 'Set');
    await expect.poll(() => values(home)).toMatchObject({ dataExportType: '2' });
    await address(page).fill('dee@example.org');
    await button(page, 'Export Now').tap();
    await expect(page.getByRole('alertdialog')).toContainText('dee@example.org');
    // Cancelling the export also gives up the address typed for it: the field goes back to bob's,
    // and dee's must not appear in any request.
    await answer(page, 'Cancel');
    await expect(address(page)).toHaveValue('bob@example.org');
    await button(page, 'Export Now').tap();
    await answer(page, 'Send');
    await expect(page.getByText('Export Sent!')).toBeVisible();
    expect((await home.state()).mail).toMatchObject([{ to: 'bob@example.org', subject: `Usage of ${NAME}` }]);
    expect((await values(home)).dataExportType).toBe('2');
    expect(JSON.stringify(await sent(home))).not.toContain('dee');

    // Another switch may have no schedule after an export.
    await report(page, { dataExportType: '0' });
    // The row still says weekly although the switch has just reported 0. Set without a new choice
    // must therefore send 2 again, and not take it for unchanged.
    await row(page, 'Interval Weekly').tap();
    await answer(page, 'Set');
    await expect.poll(() => sent(home).then(all => all.at(-1))).toMatchObject({ dataExportType: '2' });
  });

for (const leave of ['the field', 'for the switch'])
  test(`an address is taken off, and its schedule ends: leaving ${leave}`, async ({ page, home }) => {
    await home.patch({ remoteEnabled: true });
    await home.patchDevice(UDN, { attributes: { emailAddress: 'ann@example.org', dataExportType: '2' } });
    await openSetting(page, 'Data Export');
    await expect(schedule(page)).toBeChecked();
    await address(page).fill('');
    // Tapping the switch also leaves the field. The two effects must not cancel out: the schedule
    // ends and isn't started again by the same tap.
    if (leave === 'the field') await address(page).blur();
    else await schedule(page).tap();
    await expect.poll(() => values(home)).toMatchObject({ emailAddress: '', dataExportType: '4' });
    await expect(schedule(page)).not.toBeChecked();
    await expect(address(page)).toHaveValue('');
  });

test('half an address is told of while a schedule runs, and once', async ({ page, home }) => {
  await home.patch({ remoteEnabled: true });
  await home.patchDevice(UDN, { attributes: { emailAddress: 'ann@example.org', dataExportType: '2' } });
  await openSetting(page, 'Data Export');
  await expect(schedule(page)).toBeChecked();
  // Both ways out of the field must raise the notice. If it came twice for one of them, the second
  // would block the steps that follow.
  for (const leave of [() => row(page, 'Interval').tap(), () => button(page, 'Export Now').tap()]) {
    await address(page).tap();
    // The address has its @ already, so one more makes it invalid wherever the cursor stands.
    await page.keyboard.type('@');
    await leave();
    await expect(page.getByRole('alertdialog')).toHaveText(/Please check your entry/);
    await answer(page, 'OK');
  }
  expect(await sent(home)).toEqual([]);
});

for (const fault of ['refuse', 'silent'] as const)
  test(`a setting that isn't taken says so and goes back, and the address stays in its field: ${fault}`, async ({
    page,
    home,
  }) => {
    // Waits for the request before moving the clock. The wait for an answer starts with the
    // request, so a jump made too soon wouldn't use it up.
    const fail = async (count: number) => {
      await expect.poll(() => sent(home)).toHaveLength(count);
      if (fault === 'silent') await page.clock.fastForward(15_000);
      await answer(page, 'Okay');
    };
    await page.clock.install();
    await home.patch({ remoteEnabled: true });
    await home.patchDevice(UDN, { fault });
    await openSetting(page, 'Data Export');
    await address(page).fill('ann@example.org');
    await schedule(page).tap();
    await fail(1);
    await expect(schedule(page)).not.toBeChecked();
    await expect(address(page)).toHaveValue('ann@example.org');

    await button(page, 'Export Now').tap();
    await button(page, 'Send').tap();
    // The question must be gone before fail answers the next dialog, or the two could be mixed up.
    await expect(button(page, 'Send')).toHaveCount(0);
    await fail(2);
    await expect(page.getByText('Export Sent!')).toBeHidden();
  });

test('an address that was refused goes out with the next setting, also when the interval stays', async ({
  page,
  home,
}) => {
  await home.patch({ remoteEnabled: true });
  await home.patchDevice(UDN, { attributes: { emailAddress: 'ann@example.org', dataExportType: '2' } });
  await openSetting(page, 'Data Export');
  await home.patchDevice(UDN, { fault: 'refuse' });
  await address(page).fill('bob@example.org');
  await address(page).blur();
  await answer(page, 'Okay');
  await home.patchDevice(UDN, { fault: null });
  // In the first round the interval is the same but the address isn't known to the switch yet, so
  // both go out. In the second nothing is new and nothing is sent, which leaves two requests: the
  // refused one and its repeat.
  for (const _ of ['refused', 'known']) {
    await row(page, 'Interval').tap();
    await answer(page, 'Set');
    await expect.poll(() => values(home)).toMatchObject({ emailAddress: 'bob@example.org' });
  }
  expect(await sent(home)).toHaveLength(2);
});

test('without remote access the export screen says so, and closes', async ({ page, home }) => {
  await home.patch({ remoteEnabled: false });
  await openSetting(page, 'Data Export');
  await expect(page.getByRole('alertdialog')).toContainText('Remote Access Required');
  await answer(page, 'OK');
  await expect(address(page)).toHaveCount(0);
});
