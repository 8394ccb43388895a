/*
 * Walks through the menu and the screens behind it against a simulated home, and checks both
 * sides: what the page shows, and what the home has recorded of calls, overlays, mail and opened
 * addresses. A test usually puts the home into a state with `home.patch`, opens a page, taps its
 * way on and then compares. Two clocks are at work: `home.advance` moves the home's, while
 * `page.clock` rules the page's timers and has to be installed before the page in question is
 * opened. Recorded calls add up over a test, so an expected count includes those of earlier steps.
 */
import type { Page } from '@playwright/test';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { udnOf } from './lookups.ts';

/**
 * The name may be any part of the button's name, in upper or lower case, unlike in the helper of
 * the same name for flows. A tap fails if two buttons match, so a name has to be long enough to
 * fit one.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name });
const tap = (page: Page, name: string) => button(page, name).tap();
/**
 * Doesn't wait for the dialog to close. The next step may therefore be a dialog that follows this
 * one, or the same one still open because it refused its input.
 */
const answer = (page: Page, name: string) => page.locator('dialog[open]').getByRole('button', { name }).tap();
const title = (page: Page) => page.locator('.app-header h1');
/**
 * Reads once and doesn't retry, so whatever sets the key must be done by then. A key that isn't
 * there gives null.
 */
const inSession = (page: Page, key: string) => page.evaluate(key => sessionStorage.getItem(key), key);
const browser = (page: Page) => page.frameLocator('#home-browser');
const thermostat = (page: Page) => page.locator('li.isApp', { hasText: 'Ground floor' });
const expectNoOverlay = (home: Levers) => expect.poll(async () => (await home.state()).overlays).toEqual([]);

async function openList(page: Page) {
  await page.goto('/devices.html');
  // Asks only that the item is in the document, as a far tile may not have its height yet.
  await expect(page.locator('li.isApp', { hasText: 'Garden fountain' })).toBeAttached();
}

async function openMenu(page: Page) {
  await openList(page);
  await tap(page, 'More');
  await expect(page.locator('.dalu_menu1')).toBeVisible();
}

test.describe('the menu', () => {
  // Each pair is a menu entry and the heading of the screen it opens. They differ only for the
  // last.
  const entries = [
    ['Remote Access', 'Remote Access'],
    ['Settings & About', 'Settings & About'],
    ['Connect to IFTTT', 'Connect to IFTTT'],
    ['Connect to Nest', 'Connect to Nest'],
    ['Set Up Another Device', 'Set Up Another Device'],
    ['Report a Problem', 'Tell Us What You Think'],
  ] as const;

  for (const network of ['Home', 'Remote_Mobile', 'No_Network'] as const)
    test(`on ${network} every entry has a way back, and that ends at the list`, async ({ page, home }) => {
      test.slow();
      // Only the mobile network is set before the list opens. The loss of the network comes later,
      // with the menu already open, so that the list can load first.
      if (network === 'Remote_Mobile') await home.patch({ network });
      await openMenu(page);
      // With `visible: false` this expects the button to be hidden. For No_Network it is still
      // visible here, because the network isn't taken away until the next step.
      await expect(button(page, 'Add Dalu Link Devices')).toBeVisible({
        visible: network !== 'Remote_Mobile',
      });
      if (network === 'No_Network') {
        await home.patch({ network });
        await expect(page.locator('#reachabilityMsgBox.slideIn')).toContainText('Connect to Wi-Fi');
      } else {
        await tap(page, 'Settings & About');
        await arrive(page, /more_settings/);
        await tap(page, 'Back');
      }
      for (const [entry, heading] of entries) {
        await expect(title(page)).toHaveText('More');
        // Without a network the message is there again on each return to the menu, and has to be
        // tapped away before the next entry.
        if (network === 'No_Network') await page.locator('#reachabilityMsgBox.slideIn').tap();
        await tap(page, entry);
        await expect(title(page)).toHaveText(heading);
        await tap(page, 'Back');
      }
      await expect(title(page)).toHaveText('More');
      await tap(page, 'Back');
      await arrive(page, /devices\.html/);
      // All the entries have been visited by now, yet this call may have been made just once at
      // home and not at all on the other networks.
      expect(await home.calls('DevicePlugin', '2006')).toHaveLength(network === 'Home' ? 1 : 0);
      await expectNoOverlay(home);
    });

  test('after a web link the list still hears its devices, and the back button closes the menu', async ({
    page,
    home,
  }) => {
    await openMenu(page);
    // The three links are tapped in a row with no step back between them, which works only if the
    // menu stays open behind each.
    for (const entry of ['Dalu Community', 'Support Articles', 'Rate Dalu']) await tap(page, entry);
    await expect
      .poll(async () => (await home.state()).opened)
      .toEqual([
        'https://community.morvex.example/',
        'https://www.morvex.example/embed/en-us/dalu/android/support',
        'https://store.example/dalu',
      ]);
    expect(await home.calls('DevicePlugin', '2006')).toEqual([]);
    // The first press closes the menu and the second leaves the app, which the home notes as
    // "exit" among the opened addresses.
    await home.event('backbutton');
    await expect(page.locator('.dalu_menu1')).toBeHidden();
    await home.event('backbutton');
    await expect.poll(async () => (await home.state()).opened).toContain('exit');
  });

  test('opened from a page below the settings, it leads back there once', async ({ page, home }) => {
    await page.goto('/device/device_list.html');
    await tap(page, 'More');
    // The heading is checked before each step back, so this list is the whole way: the menu, the
    // page it was opened from, the settings, the menu again, and then the device list. "Devices"
    // may not turn up a second time.
    for (const heading of ['More', 'Devices', 'Settings & About', 'More']) {
      await expect(title(page)).toHaveText(heading);
      await tap(page, 'Back');
    }
    await arrive(page, /devices\.html/);
    await expectNoOverlay(home);
  });

  test('a page that is left while it waits takes its spinner with it', async ({ page, home }) => {
    // Keeps both pages waiting: the first gets no callback about the account, the second no answer
    // to its request for a code.
    await home.patch({ accountCallbacks: false, faults: { 'WebServicePlugin getAuthCode': 'silent' } });
    await page.goto('/more/nest.html');
    await expect(page.getByRole('progressbar')).toBeVisible();
    await home.event('backbutton');
    await tap(page, 'Connect to IFTTT');
    await tap(page, 'Generate IFTTT PIN');
    await expect(page.getByRole('progressbar')).toBeVisible();
    // The first page was left by the back button. This one is left because the network goes, which
    // leads to the menu without a tap.
    await home.patch({ network: 'No_Network' });
    await arrive(page, /more_menu/);
    await expectNoOverlay(home);
  });

  test('the bulbs are added from it, and their setup has a way back', async ({ page, home }) => {
    await openMenu(page);
    await tap(page, 'Add Dalu Link Devices');
    await arrive(page, /led_setup/);
    expect(await inSession(page, 'PairedDevices')).toBe('alreadypaired');
    await tap(page, 'Back');
    await arrive(page, /devices\.html/);
    expect(await home.calls('SetupPlugin', 'closeNetwork')).toHaveLength(1);
    // Opened by its address this time and not from the menu, the setup is left by another button,
    // and that has to end at the list as well.
    await page.goto('/led/setup/led_setup.html');
    await tap(page, 'Later');
    await arrive(page, /devices\.html/);
    await expectNoOverlay(home);
  });

  test('both menus lead to the firmware screen, and the way back leads not there again', async ({
    page,
    home,
  }) => {
    // Both visits to the firmware screen end in the same way: the button must be wholly in view,
    // and the back button must lead to the menu page, whichever menu was the way in.
    const leaveScreen = async () => {
      await expect(button(page, 'Accept & Upgrade')).toBeInViewport({ ratio: 1 });
      await home.event('backbutton');
      await arrive(page, /more_menu/);
    };
    await home.releaseFirmware({ udns: ['uuid:Socket-1_0-221430K1200102'] });
    await page.clock.install();
    await openMenu(page);
    // The release note has to be stored before the clock jumps. Otherwise the minute could pass
    // before the page knows of any firmware, and the alert below might not come.
    await page.waitForFunction(() => sessionStorage.getItem('releaseNote'));
    await page.clock.fastForward(60_000);
    // Picks the button that doesn't say "Yes", whatever its own words are. The alert must have
    // exactly one such button.
    await page.getByRole('alertdialog').getByRole('button').filter({ hasNotText: 'Yes' }).tap();
    await tap(page, 'Firmware Update Available');
    expect(await home.calls('DevicePlugin', '2006')).toEqual([]);
    await leaveScreen();

    // Plants a mark as if left over from saving a rule. The inner quotes belong to the value,
    // which is a JSON string. The firmware screen has to have removed it by the time it is left.
    await page.evaluate(() => sessionStorage.setItem('FROM_SAVE_RULE_PAGE', '"fromSaveRulepage"'));
    await tap(page, 'New Firmware Available');
    await leaveScreen();
    expect(await inSession(page, 'FROM_SAVE_RULE_PAGE')).toBeNull();
    await tap(page, 'Back');
    await arrive(page, /#page\/dalu_devices$/);
  });
});

test.describe('remote access', () => {
  // Starts the app anew away from home. The blank page comes first so that no page of the app is
  // running when the network changes, and `ending` tells where the start page has to lead.
  async function startAway(page: Page, home: Levers, ending: RegExp) {
    await page.goto('about:blank');
    await home.patch({ network: 'Remote_Mobile' });
    await page.goto('/index.html');
    await arrive(page, ending);
  }

  test('is switched off and on, and the start page acts on it', async ({ page, home }) => {
    await openMenu(page);
    await tap(page, 'Remote Access Enabled');
    await tap(page, 'Disable Remote Access');
    await expect(page.locator('dialog[open]')).toContainText('hide your Nest Thermostats');
    // The button in the dialog has the same name as the one that opened it, so the search has to
    // stay inside the dialog.
    await answer(page, 'Disable Remote Access');
    await expect(page.locator('#state')).toContainText('Not Enabled');
    expect(await inSession(page, 'isRemoteEnabled')).toBe('false');
    await openList(page);
    // A count of nothing would also fit a list that is still empty. It means something here
    // because `openList` has waited for another device.
    await expect(thermostat(page)).toHaveCount(0);

    await startAway(page, home, /no_network/);
    await page.goto('/more/remote_access.html');
    await expect(button(page, 'Enable Remote Access')).toBeDisabled();
    await home.patch({ network: 'Home' });
    await tap(page, 'Enable Remote Access');
    await answer(page, 'OK');
    expect(await inSession(page, 'isRemoteEnabled')).toBe('true');
    await startAway(page, home, /devices\.html/);
    await expect(thermostat(page)).toBeAttached();
  });

  test('stays as it was when the cloud refuses, and can be forgotten', async ({ page, home }) => {
    await home.patch({ remoteEnabled: false, cloudAvailable: false });
    await page.goto('/more/remote_access.html');
    await tap(page, 'Enable Remote Access');
    await expect(page.locator('dialog[open]')).toContainText("couldn't be enabled");
    await answer(page, 'OK');
    // The patch answers with the home's state, so one step brings the cloud back and shows that
    // the refused change left nothing behind.
    expect(await home.patch({ cloudAvailable: true })).toMatchObject({ remoteEnabled: false, overlays: [] });
    await tap(page, 'Forget and Disable');
    await answer(page, 'Forget and Disable');
    await expect(button(page, 'Forget and Disable')).toHaveCount(0);
    expect(await home.state()).toMatchObject({ remoteRegistered: false });
  });

  test('the back button closes its question, and neither it nor a return to the app cuts a change short', async ({
    page,
    home,
  }) => {
    await page.goto('/more/remote_access.html');
    await tap(page, 'Forget and Disable');
    await home.event('backbutton');
    await expect(page.locator('dialog')).toHaveCount(0);
    await tap(page, 'Forget and Disable');
    // The latency is raised only now, so that the steps before stay quick and this change is still
    // under way when the back button comes.
    await home.patch({ latency: 1000 });
    await answer(page, 'Forget and Disable');
    await expect.poll(() => home.calls('MoreTabPlugin', '6001')).toHaveLength(1);
    await home.event('backbutton');
    await expect(page.locator('#state')).toContainText('Not Enabled', { timeout: 15_000 });

    await tap(page, 'Enable Remote Access');
    // The first of the two calls is that of the forgetting above. Only the second belongs to this
    // change, and it must be out before the app is resumed.
    await expect.poll(() => home.calls('MoreTabPlugin', '6001')).toHaveLength(2);
    await home.event('resume');
    await expect.poll(() => home.calls('NativeUtilPlugin', '7002'), { timeout: 15_000 }).toHaveLength(2);
  });

  test('a change that fails while the person looks at another app is told on the return', async ({
    page,
    home,
  }) => {
    await page.goto('/more/remote_access.html');
    await tap(page, 'Forget and Disable');
    // The change has to fail slowly. With a quick failure the dialog could be there before the
    // person returns, and the return would not be tested.
    await home.patch({ cloudAvailable: false, latency: 1000 });
    await answer(page, 'Forget and Disable');
    await expect.poll(() => home.calls('MoreTabPlugin', '6001')).toHaveLength(1);
    await home.event('resume');
    await expect(page.locator('dialog[open]')).toContainText('Network error', { timeout: 20_000 });
    await home.patch({ latency: 40 });
    await answer(page, 'OK');
    await arrive(page, /devices\.html/);
  });

  for (const [path, label] of [
    ['nest', 'Learn More & Authorize'],
    ['ifttt', 'Generate IFTTT PIN'],
  ] as const)
    test(`is needed for ${path}`, async ({ page, home }) => {
      await home.patch({ remoteEnabled: false, thermostatAccount: 'unlinked' });
      // The menu page is opened first, and shows that remote access is off before either page has
      // to act on it.
      await page.goto('/more/more_menu.html');
      await expect(page.locator('#remoteAccess')).toContainText('Not Enabled');
      await page.goto(`/more/${path}.html`);
      await tap(page, label);
      await answer(page, 'Settings');
      await arrive(page, /remote_access/);
      // The question has to come before any code is requested, not after a request that failed.
      expect(await home.calls('WebServicePlugin', 'getAuthCode')).toEqual([]);
    });
});

test.describe('the thermostat account', () => {
  // Only a banner that is shown counts, so a count of 0 allows for one that is in the document but
  // hidden.
  const banner = (page: Page) => page.locator('.banner:visible h2');
  const listed = (page: Page) => page.locator('#thermostats .row');

  // Makes the choice in the framed browser and waits until its frame is gone, so that callers look
  // at the page only after the return. It needs the page to offer the authorization, as it does
  // again after "Decline".
  async function signIn(page: Page, choice = 'Accept') {
    await tap(page, 'Learn More & Authorize');
    await browser(page).getByText(choice).tap();
    await expect(page.locator('#home-browser')).toHaveCount(0);
  }

  async function unlink(page: Page) {
    await tap(page, 'Deauthorize Account');
    await answer(page, 'Deauthorize');
  }

  test('is linked, shows its thermostat in the list, and is unlinked', async ({ page, home }) => {
    await home.patch({ thermostatAccount: 'unlinked' });
    await page.goto('/more/nest.html');
    await signIn(page, 'Decline');
    await expect(banner(page)).toHaveCount(0);
    await signIn(page);
    await expect(banner(page)).toHaveText('Connected');
    await expect(listed(page)).toHaveText([/^Ground floorMaple/]);
    await openList(page);
    await expect(thermostat(page)).toBeAttached();

    await page.goto('/more/nest.html');
    await expect(listed(page)).toHaveCount(1);
    await unlink(page);
    await expect(banner(page)).toHaveText('Deauthorized');
    expect([await inSession(page, 'nest_auth'), await inSession(page, 'hasNest')]).toEqual(['403', null]);
    // Links and unlinks once more without a reload, so that nothing kept from the first round may
    // stand in the way of the second.
    await signIn(page);
    await expect(listed(page)).toHaveCount(1);
    await unlink(page);
    await expect(banner(page)).toHaveText('Deauthorized');
    await expectNoOverlay(home);
    await openList(page);
    await expect(thermostat(page)).toHaveCount(0);
  });

  // The heading follows from whether the transfer took place, not from whether the page heard of
  // it. A lost answer therefore still ends in "Connected".
  for (const [fate, heading] of [
    ['is answered', 'Connected'],
    ['never arrives', 'Not able to connect'],
    ['loses its answer', 'Connected'],
  ] as const)
    test(`of another home: a transfer that ${fate}`, async ({ page, home }) => {
      await home.patch({ thermostatAccount: 'elsewhere' });
      await page.route(/xfer\/1\?state=x7-other-home$/, async route => {
        if (fate === 'is answered') return route.continue();
        // Fetching lets the request reach its end before the page is told that it failed. Without
        // the fetch, as in "never arrives", only the failure is left.
        if (fate === 'loses its answer') await route.fetch();
        await route.abort();
      });
      await page.goto('/more/nest.html');
      await signIn(page);
      await answer(page, 'OK');
      await expect(banner(page)).toHaveText(heading);
      await expect(listed(page)).toHaveCount(heading === 'Connected' ? 1 : 0);
      await expectNoOverlay(home);
    });

  test('is found to be moved here, though neither the cloud nor a callback says so', async ({
    page,
    home,
  }) => {
    await home.patch({ thermostatAccount: 'elsewhere', accountCallbacks: false });
    // The transfer is made, but the page sees a failed request. With the callbacks off too, only
    // the stored status can tell it the truth.
    await page.route(/xfer/, async route => {
      await route.fetch();
      await route.abort();
    });
    await page.clock.install();
    await page.goto('/more/nest.html');
    await expect(page.getByRole('progressbar')).toBeVisible();
    // Unlike a jump, this runs through the seven seconds and fires every timer on the way, also
    // those that other timers set. It ends the first wait for a callback.
    await page.clock.runFor(7000);
    await expectNoOverlay(home);
    await signIn(page);
    await expect(page.locator('dialog[open]')).toBeVisible();
    // The clock can only be paused at a time still ahead of it. It has run 7 seconds beyond the
    // real time, so 60 seconds from now leaves about 53 to spare. From here on it moves only when
    // told to.
    await page.clock.pauseAt(Date.now() + 60_000);
    // A tap would wait for frames, which a clock that stands still doesn't give.
    await page.getByRole('button', { name: 'OK' }).dispatchEvent('click');
    // This first verdict is not the last. Seven seconds later the page has found the new status
    // and corrects itself.
    await expect(banner(page)).toHaveText('Not able to connect');
    await page.clock.runFor(7000);
    await expect(banner(page)).toHaveText('Connected');
    await expect(listed(page)).toHaveCount(1);
  });

  test('tells of a refused unlinking, of one made elsewhere, and of a site that fails', async ({
    page,
    home,
  }) => {
    await home.patch({ cloudAvailable: false });
    await page.goto('/more/nest.html');
    await unlink(page);
    await expect(banner(page)).toHaveText('Not able to deauthorize');
    await page.reload();
    await expect(listed(page)).toHaveCount(1);
    // The account is unlinked behind the page's back, and the page has to tell of it without a tap
    // or a reload.
    await home.patch({ thermostatAccount: 'unlinked' });
    await expect(page.locator('dialog[open]')).toContainText('Nest Deauthorized');
    await answer(page, 'OK');
    await tap(page, 'Learn More & Authorize');
    // The cloud is still unavailable from the first step of this test, which is why signing in
    // fails.
    await expect(banner(page)).toHaveText('Not able to connect');
    await expectNoOverlay(home);
  });

  test('is offered when nobody tells of one, and an old status counts for nothing', async ({
    page,
    home,
  }) => {
    // Faults are keyed by service and action with a space between them.
    const question = 'SmartDevicePlugin nestTokenExistForGivenHomeId';
    await home.patch({ accountCallbacks: false });
    // What the shell keeps of an earlier visit.
    await page.goto('/more/nest.html');
    // The old status has to be stored before the test goes on, or there would be nothing for the
    // second visit to ignore.
    await expect.poll(async () => (await home.state()).preferences['thermostat link status']).toBe(200);
    // The page is left before the account is unlinked, so that it can't notice the change and
    // update what is stored.
    await page.goto('about:blank');
    await home.patch({ thermostatAccount: 'unlinked', faults: { [question]: 'refuse' } });
    await page.clock.install();
    await page.goto('/more/nest.html');
    await expect(page.getByRole('progressbar')).toBeVisible();
    await page.clock.runFor(7000);
    await expectNoOverlay(home);
    await expect(page.getByRole('button', { name: 'Learn More & Authorize' })).toBeVisible();
    await expect(banner(page)).toHaveCount(0);
  });

  test('once unlinked, takes its rules with it, and is told of once', async ({ page, home }) => {
    await home.reset('lived_in');
    const ruleNames = async () => (await home.state()).rules.map(({ Name }) => Name);
    const before = await ruleNames();
    // Not every shell says it only once.
    const sayAgain = () =>
      page.evaluate(() => {
        // Calls the page's own callback directly, as the shell would, without any change in the
        // home.
        const { onNestDeauth } = window.smartDevicePlugin as { onNestDeauth(status: string): void };
        onNestDeauth('200');
      });
    await page.goto('/more/nest.html');
    await expect(listed(page)).toHaveCount(1);
    await home.patch({ thermostatAccount: 'unlinked' });
    await expect(page.locator('dialog[open]')).toContainText('associated rules have been removed');
    await sayAgain();
    await answer(page, 'OK');
    // The status was told a second time while the first dialog was open. Closing that one must not
    // bring up another.
    await expect(page.locator('dialog[open]')).toHaveCount(0);
    // Just the one rule goes. The others have to be there still, in the same order.
    expect(await ruleNames()).toEqual(before.filter(name => name !== 'Nobody at home'));

    await openList(page);
    await sayAgain();
    await sayAgain();
    await expect(page.getByRole('alertdialog')).toHaveCount(1);
  });

  test('shows a thermostat that the shell names by its model alone', async ({ page }) => {
    await page.goto('/more/nest.html');
    await expect(listed(page)).toHaveCount(1);
    await page.evaluate(() => {
      const { onDeviceUpdated } = window.smartDevicePlugin as { onDeviceUpdated(record: object): void };
      // The record carries no more than the model and a name, so the page has to recognize a
      // thermostat without its other details.
      onDeviceUpdated({
        information: { udn: 'uuid:attic', modelCode: 'NestThermostat' },
        properties: { friendlyName: 'Attic' },
      });
    });
    // A string has to fit the whole text of its row, a pattern only a part. The first row may thus
    // go on after its name, while the second must show "Attic" and nothing else.
    await expect(listed(page)).toHaveText([/^Ground floor/, 'Attic']);
  });

  // A `late` of 0 counts as false, so that round sets no fault and has the shorter title.
  for (const late of [0, 3])
    test(`goes by the stored status when no callback comes${late ? ', also of a slow unlinking' : ''}`, async ({
      page,
      home,
    }) => {
      await home.patch({ accountCallbacks: false });
      if (late) await home.patch({ faults: { 'SmartDevicePlugin deauthorizeNest': { late } } });
      await page.clock.install();
      await page.goto('/more/nest.html');
      await expect(page.getByRole('progressbar')).toBeVisible();
      await page.clock.runFor(7000);
      await expect(banner(page)).toHaveText('Connected');
      await unlink(page);
      await expect(page.getByRole('progressbar')).toBeVisible();
      await page.clock.runFor(7000);
      // The home must have finished the unlinking before the clock goes on, or the page would look
      // at the old status. A late one gets 15 more seconds of the page's time.
      await expect.poll(async () => (await home.state()).thermostatAccount).toBe('unlinked');
      if (late) await page.clock.runFor(15_000);
      await expect(banner(page)).toHaveText('Deauthorized');
      await expectNoOverlay(home);
    });
});

test('the web-automation service is activated with a PIN that the cloud gave', async ({ page, home }) => {
  await home.patch({ cloudAvailable: false });
  await page.goto('/more/ifttt.html');
  await tap(page, 'Generate IFTTT PIN');
  await expect(page.getByText('Unable to generate a PIN')).toBeVisible();
  await home.patch({ cloudAvailable: true });
  await tap(page, 'Generate IFTTT PIN');
  const first = await page.locator('.pin').innerText();
  // One second more than half an hour makes the first PIN too old. The next tap then brings a new
  // PIN and doesn't open the site, which is why the same button is tapped twice.
  await home.advance(1801);
  await tap(page, 'Activate on IFTTT');
  await expect(page.locator('.pin')).not.toHaveText(first);

  // Its address holds the one at which it ends.
  await tap(page, 'Activate on IFTTT');
  await browser(page).getByRole('link', { name: 'Activate' }).tap();
  await expect(page.getByRole('status')).toHaveText('Connected');
  expect(await home.state()).toMatchObject({ automationLinked: true });
  await expectNoOverlay(home);
});

test('a report is checked, outlives a change of network, and is mailed', async ({ page, home }) => {
  await page.goto('/more/tell_us.html');
  await tap(page, 'Submit');
  await expect(page.getByRole('alert')).toHaveCount(4);
  await page.locator('#product').selectOption('Heater');
  await page.locator('#problem').selectOption('Setup');
  await page.locator('#name').fill('Zoë Ames');
  await page.locator('#email').fill('zoe@example.com');
  await page.locator('#comment').fill('It blinks [1] times');
  // The network changes and the mail is refused at once. Only the refusal is lifted before the
  // second try, and no field is filled again, so the form must have kept its contents.
  await home.patch({ network: 'Remote_Mobile', faults: { 'NativeUtilPlugin 7003': 'refuse' } });
  await home.event('resume');
  await tap(page, 'Submit');
  await answer(page, 'OK');
  await home.patch({ faults: {} });
  await tap(page, 'Submit');
  await expect(page.getByRole('status')).toContainText('fixes for Setup issues with Heater');
  const { mail } = await home.state();
  // The array has to match in length too, so the refused try may not have left a mail of its own.
  expect(mail).toMatchObject([{ to: 'support@morvex.example', subject: 'Dalu Android Help' }]);
  // A dot stops at the end of a line, so the fields must stand on lines that follow one another.
  // Between the comment and the version there may be any number of lines.
  expect(mail[0]!.text).toMatch(
    /Name: Zoë Ames\n.*zoe@.*\n.*Heater\n.*Setup\n.*blinks \[1\] times\n[\s\S]*Version: 1\.0\.0/,
  );
});

test.describe('the settings', () => {
  test('keep the temperature unit and the e-mail address', async ({ page }) => {
    await page.goto('/more/more_settings.html');
    // The button's name includes the unit in force, so finding it by this name also checks the
    // setting.
    await tap(page, 'Temperature Units Fahrenheit');
    await page.getByRole('radio', { name: 'Celcius' }).check();
    await tap(page, 'Save');
    await tap(page, 'Temperature Units Celcius');
    await expect(page.getByRole('radio', { name: 'Celcius' })).toBeChecked();
    expect(await inSession(page, 'globalsettings')).toBe('{"temperature":{"value":"C"}}');
    await page.getByRole('radio', { name: 'Fahrenheit' }).check();
    await tap(page, 'Cancel');
    await expect(button(page, 'Temperature Units Celcius')).toBeVisible();

    await tap(page, 'Email Address');
    await page.locator('#email').fill('zoe@example');
    await answer(page, 'Save');
    await expect(page.getByRole('alert')).toBeVisible();
    // The refused address keeps the dialog open, so it has to be cancelled. When opened again, the
    // dialog may not still show the old alert.
    await answer(page, 'Cancel');
    await tap(page, 'Email Address');
    await expect(page.getByRole('alert')).toBeHidden();
    await page.locator('#email').fill('zoe@example.com');
    await page.keyboard.press('Enter');
    await expect(button(page, 'zoe@example.com')).toBeVisible();
    await page.reload();
    await expect(button(page, 'zoe@example.com')).toBeVisible();

    await openList(page);
    await page.locator('li.dalu_heatera .description').first().tap();
    // Fits only 10 to 29 degrees, and so tells the units apart: 21° passes, while the same warmth
    // in Fahrenheit, 70°, doesn't.
    await expect(page.locator('li.dalu_heatera').first()).toContainText(/\b[12]\d°/);
  });

  test('store no e-mail address that was only read, and keep what is typed', async ({ page, home }) => {
    const stored = async () => (await home.state()).preferences['e-mail'];
    await page.goto('/more/more_settings.html');
    await tap(page, 'Email Address');
    await page.locator('#email').fill('zoe@example.com');
    // The return to the app comes while the address is typed but not saved, and must not put the
    // stored one in its place.
    await home.event('resume');
    await answer(page, 'Save');
    await expect.poll(stored).toBe('zoe@example.com');

    await home.patch({ faults: { 'NativeUtilPlugin 7014': 'refuse' } });
    await page.reload();
    await tap(page, 'Email Address');
    await expect(page.locator('dialog[open]')).toContainText("couldn't find this out");
    await home.patch({ faults: {} });
    await answer(page, 'Try Again');
    await expect(page.locator('#email')).toHaveValue('zoe@example.com');
    await answer(page, 'Save');
    await expect(button(page, 'zoe@example.com')).toBeVisible();
    // "Save" was tapped twice, but the second time the address was just as it had been read. Only
    // the first may have been written.
    expect(await home.calls('NativeUtilPlugin', '7015')).toHaveLength(1);
  });

  test('give the devices the location, and lose no rule', async ({ page, home }) => {
    await home.reset('lived_in');
    // The patch answers with the state after it, which serves below as the one to compare with.
    const before = await home.patch({ hasPosition: false });
    await page.goto('/more/more_location.html');
    await tap(page, 'Set');
    await answer(page, 'OK');
    await answer(page, 'Ignore');
    await home.patch({ hasPosition: true, faults: { 'NativeUtilPlugin 5015': { late: 16 } } });
    await tap(page, 'Set');
    await answer(page, 'OK');
    await expect(page.locator('dialog[open]')).toContainText("You've set 'Maplewood'", { timeout: 40_000 });
    await answer(page, 'OK');
    await tap(page, 'Back');
    await expect(button(page, 'Location Maplewood')).toBeVisible();
    const after = await home.state();
    expect(after.rules).toEqual(before.rules);
    // The rules are equal but their versions are not: they were written anew along with the
    // location, and came through it unchanged.
    expect(after.ruleVersions).not.toEqual(before.ruleVersions);
  });

  test("don't take a place away from home for the home's", async ({ page, home }) => {
    await home.patch({ network: 'Remote_WiFi' });
    await page.goto('/more/more_location.html');
    await tap(page, 'Set');
    await expect(page.locator('dialog[open]')).toContainText("while you're at home");
    await answer(page, 'OK');
    // The refusal has to come before the position is asked for.
    expect(await home.calls('NativeUtilPlugin', '5015')).toEqual([]);
  });

  test("list the firmware of devices that are found late too, and no camera's login", async ({
    page,
    home,
  }) => {
    // The device is looked up by its name, so this has to come before the renaming.
    const camera = await udnOf(home, 'Porch');
    await home.patchDevice(camera, { properties: { friendlyName: 'Porch;LoginName=ann' } });
    await page.goto('/more/firmware_versions.html');
    await expect(page.locator('.row', { hasText: 'Garden fountain' })).toContainText('DALU_WW');
    // The version has to follow the bare name at once: "PorchDALU_WW" fits, while
    // "Porch;LoginName=annDALU_WW" doesn't.
    await expect(page.locator('.row', { hasText: 'Porch' })).toHaveText(/^PorchDALU_WW/);
  });

  for (const locale of ['en_US', 'de_DE', 'es_ES', 'ja_JP'])
    test(`show the licence in paragraphs in ${locale}, and foreign pages in a sandbox`, async ({ page }) => {
      // The script runs in every frame. In a sandbox without `allow-same-origin`, touching the
      // storage throws an error, so only the top page sets the language.
      await page.addInitScript(
        locale => window === top && localStorage.setItem('DEVICE_LANG', locale),
        locale,
      );
      await page.goto('/more/legal.html');
      // Counting starts at 0, so the licence needs at least 21 paragraphs.
      await expect(page.locator('.licence p').nth(20)).toBeAttached();
      await page.locator('.row').first().tap();
      await expect(page.locator('#legal_warranty_url')).toHaveAttribute(
        'sandbox',
        'allow-scripts allow-forms',
      );
      await expect(page.frameLocator('iframe').getByRole('heading')).toHaveText('Warranty');
    });
});

test('the help centre shows no address that is unsafe', async ({ page }) => {
  // A `javascript:` address would run as code and load no page. The screen has to show its error
  // and make no frame for it.
  await page.addInitScript(() => sessionStorage.setItem('HELP_URL', 'javascript:alert(1)'));
  await page.goto('/more/help_center.html');
  await expect(page.getByText('Network error')).toBeVisible();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('the setup instructions lead to a video that plays, and to slides that stop at their ends', async ({
  page,
}) => {
  await page.goto('/more/demo_setup_device.html');
  await tap(page, 'Dalu Light Switch');
  await tap(page, 'Watch the installation video');
  // A player that is there but stands still stays at 0, so only a video that runs gets past this.
  await expect
    .poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);
  await tap(page, 'Back');
  await tap(page, 'Demo');
  const dot = (at: number) => page.locator('#dots li').nth(at);
  await tap(page, 'Previous');
  // The tap on "Previous" must not have left the first slide, 0, or the first "Next" wouldn't
  // reach 1. The last two numbers are the same because the fifth "Next" has nowhere to go from
  // slide 4.
  for (const at of [1, 2, 3, 4, 4]) {
    await tap(page, 'Next');
    await expect(dot(at)).toContainClass('current');
  }
  await tap(page, 'Demo');
  await expect(page.frameLocator('iframe').locator('video')).toBeVisible();
});

test('a gradient value is checked, and one tap on Save goes back one page', async ({ page }) => {
  const alerts: string[] = [];
  // Once a page has a listener for dialogs, the listener has to close them, or the page stays
  // blocked.
  page.on('dialog', alert => alert.dismiss().then(() => alerts.push(alert.message())));
  // The order of these pages makes the history: one step back from the last is "Legal", two would
  // be the settings.
  for (const path of ['more_settings', 'legal', 'led/setup_gradient_value'])
    await page.goto(`/more/${path}.html`);
  // "1,5" is refused with the alert and leaves the page open for the next try. " 0.5" is accepted,
  // stored with its space, and goes back.
  for (const text of ['1,5', ' 0.5']) {
    await page.locator('#ap_password_input').fill(text);
    await tap(page, 'Save');
  }
  await expect(title(page)).toHaveText('Legal');
  expect(alerts).toEqual(['please enter the numeric value']);
  expect(await inSession(page, 'LED_GRADIENT_VAL')).toBe(' 0.5');
});
