/*
 * Drives the older device list and its edit, cost, threshold and export pages against a simulated
 * home, and compares what a page shows with what the switch's record holds. Tests of the settings
 * begin with openSwitch and then move by go, which ties a tap to the page it leads to. Changes
 * made through home happen behind the page's back, as if by the switch or another phone, so the
 * page has to notice them. The tests in the loop at the end run once with the network Home and
 * once with Remote_Mobile.
 */
import type { Page } from '@playwright/test';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { answer, itemNamed, recordNamed } from './lookups.ts';
import { turnWheels } from './wheels.ts';

const LIST = '/device/device_list.html';
const UDN = 'uuid:Orlant-1_0-221430K1400105';
const NAME = 'Washing machine';
const HOUR = 3_600_000;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const schedule = (page: Page) => page.getByRole('switch', { name: 'Scheduled Export' });

const device = (home: Levers, name = NAME) => recordNamed(home, name);
const values = async (home: Levers, name = NAME) => (await device(home, name)).attributes;

/**
 * Waits for the new address after the tap, so that the next step can't act on the page that is
 * being left. The target is given without .html and goes into the pattern as it stands.
 */
async function go(page: Page, name: string, to: string) {
  await button(page, name).tap();
  await arrive(page, new RegExp(`device/${to}\\.html`));
}

async function openSwitch(page: Page) {
  await page.goto(LIST);
  await itemNamed(page, NAME).getByRole('button', { name: 'Edit Device' }).tap();
  await arrive(page, /edit_device/);
  // Callers tap this page's buttons at once, so arriving isn't enough: the button must be usable
  // first.
  await expect(button(page, 'Cost per kWH')).toBeEnabled();
}

/**
 * Has to start on the export_email page; Done leads back to data_export whether or not the address
 * is sent to the switch.
 */
async function enterAddress(page: Page, address: string) {
  await page.getByLabel('Email Address').fill(address);
  await go(page, 'Done', 'data_export');
}

test('own and handed-over devices are switched, and follow the home', async ({ page, home }) => {
  await page.goto(LIST);
  await expect(page.locator('#startWidget > .dalu_airpurifier')).toBeVisible();
  const power = page.locator('#device_list_container').getByRole('switch', { name: NAME });
  await home.patch({ recordAlone: true });
  await power.tap();
  await expect(power).not.toBeChecked();
  expect((await values(home))['binaryState']).toBe('0');
  // This change starts at the switch and not with a tap, so the page can only show it by following
  // the home.
  await home.pull(UDN, 'power', true);
  await expect(power).toBeChecked();

  // Listing the same devices again must leave one switch and one edit button; two would mean that
  // an item was added beside the old one.
  await home.relist();
  await expect(power).toHaveCount(1);
  await expect(button(page, 'Edit Device')).toHaveCount(1);
});

test('a device that has gone shows as not detected for 14 hours', async ({ page, home }) => {
  await page.clock.install();
  await page.goto(LIST);
  await expect(itemNamed(page, NAME)).toBeVisible();
  await home.removeDevice(UDN);
  await expect(itemNamed(page, NAME)).toContainText('Not Detected');

  // The page's clock runs on through a reload, so the calls add up. The first reaches 13 hours and
  // 10 seconds, and the second reloads at 14 hours and 10 seconds, just past the limit.
  const reopenAfter = async (hours: number) => {
    await page.clock.fastForward(hours * HOUR);
    await page.reload();
    // Stairs is still in the home, so its item shows that the list has been drawn. Without this
    // wait a missing washing machine could just mean an empty page.
    await expect(itemNamed(page, 'Stairs')).toBeVisible();
    await page.clock.fastForward(10_000);
  };
  await reopenAfter(13);
  await expect(itemNamed(page, NAME)).toContainText('Not Detected');
  await reopenAfter(1);
  // The stored list is checked as well, since an item that is only hidden would come back with the
  // next reload.
  await expect.poll(() => page.evaluate(() => localStorage['dalu-discovered-devices'])).not.toContain(UDN);
  await expect(itemNamed(page, NAME)).toHaveCount(0);
});

test('an address starts one of our widgets, and nothing else', async ({ page }) => {
  await page.goto('/devices.html?widget=dalu_Orlant');
  await expect(page.getByRole('switch', { name: NAME })).toBeChecked();
  await page.locator('.description').tap();
  await expect(page.getByText('Estimated monthly')).toBeVisible();
  // A widget name that is itself an address must end in the notice, not in a page loaded from
  // elsewhere.
  await page.goto('/devices.html?widget=https://elsewhere.example/main');
  await expect(page.locator('.bundlemanager')).toContainText('Unavailable');
});

test('the settings still reach the switch when the phone leaves the home', async ({ page, home }) => {
  await openSwitch(page);
  await home.patch({ network: 'Remote_Mobile' });
  // The page hears of the new network a little later. Its own session entry tells when, and going
  // on sooner would test the settings as if still at home.
  await page.waitForFunction(() => sessionStorage['networkTypeKey'] === 'Remote_Mobile');
  await go(page, 'Cost per kWH', 'edit_cost_per');
  await expect(button(page, 'Cost per kWH')).toContainText('$0.111');
  await go(page, 'Back', 'edit_device');
  await go(page, 'Data Export', 'data_export');
  await expect(schedule(page)).toBeVisible();
});

test("what was only read doesn't undo another phone's changes", async ({ page, home }) => {
  await home.patch({ remoteEnabled: true });
  // As these tests show it, dataExportType is 1 for daily, 2 for weekly, 3 for monthly and 4 for
  // no schedule.
  await home.patchDevice(UDN, { attributes: { emailAddress: 'ann@example.com', dataExportType: '3' } });
  await openSwitch(page);
  // Comes after the edit page has read the switch. Had the page kept its first reading, Save would
  // put the old cost back. The cost is in thousandths, so 200 with currency 4 shows as €0.200.
  await home.patchDevice(UDN, { attributes: { currency: '4', energyPerUnitCost: '200' } });
  await go(page, 'Data Export', 'data_export');
  await expect(schedule(page)).toBeChecked();
  await go(page, 'Email Address', 'export_email');
  // Changes the address while the address page is open, so Cancel must lead to the new one and not
  // to the one read before.
  await home.patchDevice(UDN, { attributes: { emailAddress: 'cy@example.com', dataExportType: '4' } });
  await go(page, 'Cancel', 'data_export');
  await expect(button(page, 'Email Address')).toContainText('cy@example.com');
  await go(page, 'Email Address', 'export_email');
  // The schedule is off by now (4), so this address isn't sent to the switch: after Save the
  // record still has the other phone's address.
  await enterAddress(page, 'bob@example.com');
  await expect(schedule(page)).not.toBeChecked();
  await go(page, 'Back', 'edit_device');
  await expect(button(page, 'Cost per kWH')).toContainText('€0.200');
  await go(page, 'Save', 'device_list');
  expect(await values(home)).toMatchObject({
    dataExportType: '4',
    emailAddress: 'cy@example.com',
    currency: '4',
    energyPerUnitCost: '200',
  });
  // Nothing was changed on purpose in this visit, so no state may be sent, not even one with equal
  // values.
  expect(await home.calls('SmartDevicePlugin', 'setDeviceState')).toEqual([]);
});

test('an address that was left in the session redirects no schedule, and is there to begin one', async ({
  page,
  home,
}) => {
  await home.patchDevice(UDN, { attributes: { emailAddress: 'ann@example.com', dataExportType: '3' } });
  await openSwitch(page);
  // Puts an address in the session that differs from the switch's, to see which of the two wins.
  await page.evaluate(() => sessionStorage.setItem('stored_email_address', 'old@example.com'));
  await go(page, 'Data Export', 'data_export');
  await expect(schedule(page)).toBeChecked();
  await expect(button(page, 'Email Address')).toContainText('ann@example.com');
  // While a schedule runs, the switch's address is shown. Once it is off, the one from the session
  // takes its place on the page, but the record keeps its own until a schedule is begun.
  await home.patchDevice(UDN, { attributes: { dataExportType: '4' } });
  await page.reload();
  await expect(schedule(page)).not.toBeChecked();
  await expect(button(page, 'Email Address')).toContainText('old@example.com');
  expect(await values(home)).toMatchObject({ emailAddress: 'ann@example.com', dataExportType: '4' });
  await schedule(page).tap();
  // Starting the schedule sends address and interval together; with none chosen before, the
  // interval is daily (1).
  await expect
    .poll(() => values(home))
    .toMatchObject({ emailAddress: 'old@example.com', dataExportType: '1' });
});

test('settings that are lost with the Wi-Fi are said before the page gives way', async ({ page, home }) => {
  await page.clock.install();
  await openSwitch(page);
  await page.getByLabel('Name').fill('Washer');
  await home.patchDevice(UDN, { fault: 'silent' });
  await button(page, 'Save').tap();
  // The network may go only when the request is on its way. If it went sooner, the save might not
  // be tried at all, and the test would show something else.
  await expect.poll(() => home.calls('SmartDevicePlugin', 'setDeviceProperties')).toHaveLength(1);
  await home.patch({ network: 'No_Network' });
  await page.waitForFunction(() => sessionStorage['isNetworkenabledKey'] === 'false');
  await page.clock.runFor(20_000);
  // The dialog has to come before the move to devices.html, or the user would lose the new name
  // without a word.
  await expect(page.getByRole('dialog')).toContainText("weren't saved");
  await answer(page, 'OK');
  await arrive(page, /devices\.html/);
});

test('a schedule that the switch takes late shows as it is', async ({ page, home }) => {
  await page.clock.install();
  await home.patch({ remoteEnabled: true });
  await home.patchDevice(UDN, { attributes: { emailAddress: 'ann@example.com' } });
  await openSwitch(page);
  await go(page, 'Data Export', 'data_export');
  await expect(schedule(page)).not.toBeChecked();
  await home.patchDevice(UDN, { fault: 'silent' });
  await schedule(page).tap();
  // Sixteen seconds are enough for the page to give up on a switch that doesn't answer.
  await page.clock.runFor(16_000);
  await expect(page.getByText('Export failed.')).toBeVisible();
  await expect(schedule(page)).not.toBeChecked();
  // The switch has taken the schedule after all. Within three seconds the page must drop its
  // failed state and show what the record says.
  await home.patchDevice(UDN, { fault: null, attributes: { dataExportType: '1' } });
  await page.clock.runFor(3000);
  await expect(schedule(page)).toBeChecked();
  await expect(button(page, 'Interval')).toContainText('Daily');
});

for (const network of ['Home', 'Remote_Mobile'] as const) {
  test(`an export is scheduled and a cost set, and the widget shows the same: ${network}`, async ({
    page,
    home,
  }) => {
    // Triples the time limit, as this one test walks through cost, export and widget in turn.
    test.slow();
    // A second switch of the same kind, never opened here, shows at the end whether the cost
    // reaches it too.
    await home.addDevice({ kind: 'Orlant', serial: '221430K1400199', name: 'Dryer' });
    await home.patch({ network, remoteEnabled: true });
    await openSwitch(page);
    await page.getByLabel('Name').fill('Washer');

    await go(page, 'Cost per kWH', 'edit_cost_per');
    await button(page, 'Currency').tap();
    await page.getByRole('radio', { name: '€' }).check();
    await answer(page, 'Set');
    // Each entry is turned digit by digit: 21, 5, 5, 0 make 21.550, and 0, 0, 5, 0 make 0.050. The
    // second one stays and is stored as 50.
    for (const [cost, ...digits] of [
      ['€21.55', '21', '5', '5', '0'],
      ['€0.050', '0', '0', '5', '0'],
    ] as const) {
      await button(page, 'Cost per kWH').tap();
      await turnWheels(page, ...digits);
      await answer(page, 'Set');
      await expect(button(page, 'Cost per kWH')).toContainText(cost);
    }
    await go(page, 'Back', 'edit_device');
    await expect(button(page, 'Cost per kWH')).toContainText('€0.050');

    await go(page, 'Data Export', 'data_export');
    await expect(button(page, 'Export Now')).toBeDisabled();
    await schedule(page).tap();
    // Without an address the tap leads to the address page instead of starting anything, so the
    // record still says 4.
    await arrive(page, /export_email/);
    expect((await values(home))['dataExportType']).toBe('4');
    await enterAddress(page, 'ann@example.com');
    await schedule(page).tap();
    await button(page, 'Interval').tap();
    await page.getByRole('radio', { name: 'Weekly' }).check();
    await answer(page, 'Set');
    await expect.poll(() => values(home)).toMatchObject({ dataExportType: '2' });

    await go(page, 'Email Address', 'export_email');
    await enterAddress(page, 'bob@example.com');
    // With a schedule running, a new address goes to the switch at once and leaves the interval at
    // weekly.
    await expect
      .poll(() => values(home))
      .toMatchObject({ dataExportType: '2', emailAddress: 'bob@example.com' });
    await button(page, 'Export Now').tap();
    await answer(page, 'Send');
    await expect(page.getByText('Export sent.')).toBeVisible();
    expect((await home.state()).mail.map(({ to }) => to)).toEqual(['bob@example.com']);

    await go(page, 'Back', 'edit_device');
    await go(page, 'Save', 'device_list');
    // Only the washer was edited, yet both switches must have the same price and currency: cost
    // belongs to the home rather than to one device.
    for (const name of ['Washer', 'Dryer'])
      expect(await values(home, name)).toMatchObject({ energyPerUnitCost: '50', currency: '4' });

    await page.goto('/devices.html');
    await itemNamed(page, 'Washer').locator('.description').tap();
    await expect(itemNamed(page, 'Washer').locator('.summary')).toContainText('Estimated monthly: €');
    await page.getByRole('button', { name: 'Edit', exact: true }).tap();
    await itemNamed(page, 'Washer').locator('.edit_device').tap();
    // Matches whether or not the third decimal is shown, so €0.050 would pass as well.
    await expect(page.locator('[value=costPerKwh]')).toContainText('€0.05');
    await page.locator('[value=dataExport]').tap();
    await expect(schedule(page)).toBeChecked();
    await expect(page.getByPlaceholder('Enter your email address')).toHaveValue('bob@example.com');
  });

  test(`what the switch refuses is put back and said: ${network}`, async ({ page, home }) => {
    await home.patch({ network, remoteEnabled: true });
    await home.patchDevice(UDN, { attributes: { emailAddress: 'ann@example.com', dataExportType: '3' } });
    await openSwitch(page);
    await go(page, 'Data Export', 'data_export');
    await expect(schedule(page)).toBeChecked();
    // The fault comes only after the page has read the schedule; otherwise there would be no
    // monthly interval to put back.
    await home.patchDevice(UDN, { fault: 'refuse' });
    await schedule(page).tap();
    await expect(page.getByText('Export failed.')).toBeVisible();
    await expect(button(page, 'Interval')).toContainText('Monthly');

    await go(page, 'Email Address', 'export_email');
    await enterAddress(page, 'bob@example.com');
    await expect(page.getByText("isn't responding")).toBeVisible();

    await go(page, 'Back', 'edit_device');
    await expect(page.getByRole('alert')).toContainText("isn't responding");
    await page.getByLabel('Name').fill('Washer');
    await button(page, 'Save').tap();
    await expect(page.getByRole('dialog')).toContainText("weren't saved");
    await answer(page, 'OK');
    // Once the switch answers again, Try Again has to bring back the real values without leaving
    // the page.
    await home.patchDevice(UDN, { fault: null });
    await button(page, 'Try Again').tap();
    await expect(button(page, 'Cost per kWH')).toContainText('$0.111');
  });

  test(`a threshold is measured with the appliance off, and counts once saved: ${network}`, async ({
    page,
    home,
  }) => {
    await home.patch({ network, remoteEnabled: true, recordAlone: true });
    await openSwitch(page);
    // Cancel goes first, so the record must still have 8000, which is 8 W in thousandths. Save
    // then has to store the measured 3500.
    for (const [end, threshold] of [
      ['Cancel', '8000'],
      ['Save', '3500'],
    ] as const) {
      // The round before left the load at 1.5 W, so the appliance is set running again.
      await home.pull(UDN, 'load', 400);
      await go(page, 'On/Standby Threshold', 'power_threshold_settings');
      await expect(page.locator('#threshold')).toContainText('8 W');
      await go(page, 'Auto Set', 'auto_set_threshold');
      await home.pull(UDN, 'load', 1.5);
      await go(page, 'Detect Power and Set', 'power_threshold_settings');
      // The measured 1.5 W gets 2 W on top, which gives 3.5 W. The load is now below that, hence
      // Standby. The s flag lets the dot cross line breaks.
      await expect(page.locator('#content')).toContainText(/3\.5 W.*Standby/s);
      await go(page, end, 'edit_device');
      expect((await values(home))['powerThreshold']).toBe(threshold);
    }
  });
}
