/*
 * Exercises the list of devices as a whole: start and order, switching, devices that fail or
 * disappear, the network, and the ways to and from other pages. Most tests open the list through
 * one helper, which waits until the expected names stand in their order, then change the simulated
 * home and watch the tiles follow. Faults set in the home make a device or a call of the shell
 * refuse, come late or stay silent. Where a time limit matters, the page's clock is installed
 * before the page is opened. Checks that something is absent first wait for a sign that the page
 * has got that far, as they would otherwise pass too early.
 */
import type { Page, Route } from '@playwright/test';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { bePatient } from './hurry.ts';
import { button, itemNamed, power, recordNamed, tapFar, udnOf } from './lookups.ts';

/** Of plugs and light switches. Other kinds of devices have flows of their own. */
const names = (page: Page) =>
  page.locator('li.isApp:is(.dalu_socket, .dalu_lightswitch) h1:visible').allTextContents();

/**
 * The state that the home holds, as a string: '1' is on and '0' is off.
 */
const relay = async (home: Levers, name: string) => (await recordNamed(home, name)).attributes.binaryState;

/**
 * The standard home's plugs and light switches in their order. Many tests compare with it exactly,
 * so a new one in that home has to be added here too.
 */
const listed = ['Reading lamp', 'Kitchen fan', 'Hallway', 'Front door', 'Christmas tree', 'Garden fountain'];

async function open(page: Page) {
  await page.goto('/devices.html');
  await expect.poll(() => names(page)).toEqual(listed);
}

test('the app starts, lists the home, and a tap switches the lamp', async ({ page, home }) => {
  // Starts at the app's entry, which must lead on to the list by itself.
  await page.goto('/index.html');
  await arrive(page, /devices\.html#page\/dalu_devices/);
  await expect.poll(() => names(page)).toEqual(listed);
  await expect(itemNamed(page, 'Christmas tree')).toContainText('Not Detected');
  await expect(power(page, 'Reading lamp')).toBeChecked();

  // The state is the one after the tap: the lamp is on at first and goes to '0', the other two go
  // to '1'.
  for (const [name, state] of [
    ['Kitchen fan', '1'],
    ['Reading lamp', '0'],
    ['Hallway', '1'],
  ] as const) {
    await power(page, name).tap();
    await expect(power(page, name)).toBeChecked({ checked: state === '1' });
    expect(await relay(home, name)).toBe(state);
  }
});

test('a tap shows in the same frame, and the next one waits for the answer', async ({ page, home }) => {
  await open(page);
  // Both clicks run in one piece of script, so no answer can come in between. The class read after
  // the first click is therefore what the page shows at once, with powerState-2 as the look of
  // waiting.
  const looks = await power(page, 'Kitchen fan').evaluate((button: HTMLElement) => {
    const looks = [button.className];
    button.click();
    looks.push(button.className);
    button.click();
    return looks;
  });
  expect(looks).toEqual(['powerState powerState-0', 'powerState powerState-2']);
  await expect(power(page, 'Kitchen fan')).toBeChecked();
  // The second click came during the wait and must not have sent a call of its own.
  expect(await home.calls('SmartDevicePlugin', 'setDeviceState')).toHaveLength(1);
});

test('what is being waited for shows so, and nothing else moves', async ({ page, home }) => {
  // Runs before the page's own code and notes the upper edge of the list in every frame. The set
  // keeps different values only, so a size of 1 means that the list never moved while it was
  // filling.
  await page.addInitScript(() => {
    const places = new Set<number>();
    Object.assign(window, { places });
    const look = () => {
      const list = document.querySelector('#dalu_devices');
      if (list) places.add(list.getBoundingClientRect().top);
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await open(page);
  expect(await page.evaluate(() => (window as unknown as { places: Set<number> }).places.size)).toBe(1);

  // Late answers keep the waiting look on the screen long enough to be examined.
  for (const name of ['Bedside', 'Air purifier'])
    await home.patchDevice(await udnOf(home, name), { fault: { late: 5 } });
  await power(page, 'Bedside').tap();
  await expect(power(page, 'Bedside')).toContainClass('powerState-2');
  await expect(itemNamed(page, 'Bedside').locator('.dimValue')).not.toContainClass('active');

  const purifier = itemNamed(page, 'Air purifier');
  // The tap below is placed at a corner of the tile, so the tile has to be in view.
  await purifier.scrollIntoViewIfNeeded();
  // Not only its name opens a tile's drawer.
  await purifier.tap({ position: { x: 8, y: 8 } });
  // The offset sizes ignore transforms. The size of a turning icon's bounding box would change
  // with its angle.
  const { width, height } = await purifier
    .locator('.gettingRules')
    .evaluate(({ offsetWidth: width, offsetHeight: height }: HTMLElement) => ({ width, height }));
  expect([width, height]).toEqual([22, 22]);
  // The late answer does arrive in the end and settles the switch.
  await expect(power(page, 'Bedside')).not.toBeChecked();
});

test('a plug that refuses goes back, and is not detected until it answers', async ({ page, home }) => {
  await open(page);
  await home.patchDevice(await udnOf(home, 'Kitchen fan'), { fault: 'refuse' });
  await power(page, 'Kitchen fan').tap();
  await expect(itemNamed(page, 'Kitchen fan')).toContainText('Not Detected');
  // A refusal shows in the tile and is not worth a dialog.
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await home.patchDevice(await udnOf(home, 'Kitchen fan'), { fault: null });
  // The next tap is tried although the tile says that the plug is not detected, and its success
  // clears the notice.
  await power(page, 'Kitchen fan').tap();
  await expect(power(page, 'Kitchen fan')).toBeChecked();
});

/** The plug is unplugged, and the shell hasn't noticed. */
async function hideFountain(page: Page, home: Levers): Promise<void> {
  await page.clock.install();
  await open(page);
  await expect(power(page, 'Garden fountain')).toBeAttached();
  // Stops the page's clock a minute ahead, so that from here on time passes by the steps below and
  // not by the speed of the machine.
  await page.clock.pauseAt(Date.now() + 60_000);
  await tapFar(power(page, 'Garden fountain'));
  // With the clock stopped, timers that follow the tap need this push before the call goes out.
  await page.clock.runFor(500);
  await expect.poll(() => home.calls('SmartDevicePlugin', 'setDeviceState')).toHaveLength(1);
  // Together with the 500 above this makes 14.5 seconds, still within the wait for an answer. The
  // next second ends it.
  await page.clock.fastForward(14_000);
  await expect(itemNamed(page, 'Garden fountain')).not.toContainText('Not Detected');
  await page.clock.fastForward(1_000);
  // The clock has to run again, as the rest of the app also lives on timers.
  await page.clock.resume();
  await expect(itemNamed(page, 'Garden fountain')).toContainText('Not Detected');

  // An undetected tile has a button of its own, which leads to the choice to hide the device.
  await itemNamed(page, 'Garden fountain').getByRole('button').tap();
  await page.getByRole('button', { name: 'Hide', exact: true }).tap();
  await expect(itemNamed(page, 'Garden fountain')).toHaveCount(0);
}

test('a plug that stays silent can be hidden, and works again when it is back', async ({ page, home }) => {
  await hideFountain(page, home);
  await home.patchDevice(await udnOf(home, 'Garden fountain'), { fault: null });
  // Gives the home time to notice the plug, whose return must bring the tile back without a
  // reload.
  await home.advance(5);
  await expect.poll(() => names(page)).toEqual(listed);
  await tapFar(power(page, 'Garden fountain'));
  await expect(power(page, 'Garden fountain')).toBeChecked();
  // The shell still calls it hidden.
  await page.reload();
  await expect.poll(() => names(page)).toEqual(listed);
  await expect(power(page, 'Garden fountain')).toBeChecked();
});

test('a silent plug that was hidden stays so after a look at the rules', async ({ page, home }) => {
  await hideFountain(page, home);
  await button(page, 'Rules').tap();
  await arrive(page, /create_rule/);
  await button(page, 'Devices').tap();
  await arrive(page, /devices/);
  const udn = await udnOf(home, 'Garden fountain');
  const asked = { args: [expect.objectContaining({ udn })] };
  // Waits until the new page has asked for the fountain. Before that its absence from the list
  // would prove nothing.
  await expect
    .poll(() => home.calls('SmartDevicePlugin', 'getDevice'))
    .toContainEqual(expect.objectContaining(asked));
  await expect.poll(() => names(page)).toEqual(listed.filter(name => name !== 'Garden fountain'));
});

test('what happens at a device shows in the app', async ({ page, home }) => {
  await open(page);
  const udn = await udnOf(home, 'Kitchen fan');
  // The name contains markup, which has to appear as plain text. If it were taken as tags, the
  // tile would not be found by this name.
  await home.patchDevice(udn, {
    attributes: { binaryState: 1 },
    properties: { friendlyName: 'Fan <b>1</b>' },
  });
  await expect(power(page, 'Fan <b>1</b>')).toBeChecked();

  await home.patchDevice(udn, { fault: 'unplugged' });
  await home.advance(5);
  await expect(itemNamed(page, 'Fan')).toContainText('Not Detected');
  await home.patchDevice(udn, { fault: null });
  await home.advance(5);
  await expect(power(page, 'Fan <b>1</b>')).toBeChecked();
});

test('a countdown that runs already shows at once, and its end turns the lamp off', async ({
  page,
  home,
}) => {
  await open(page);
  await expect(itemNamed(page, 'Reading lamp')).toContainText('Auto-off in 12m');
  // After twelve minutes some seconds are left, and the text changes to them. Another 30 are
  // enough to reach the end.
  await home.advance(12 * 60);
  await expect(itemNamed(page, 'Reading lamp')).toContainText(/Auto-off in \d+s/);
  await home.advance(30);
  await expect(power(page, 'Reading lamp')).not.toBeChecked();
  await expect(itemNamed(page, 'Reading lamp')).not.toContainText('Auto-off');
});

test('devices come and go while the app runs', async ({ page, home }) => {
  await home.patch({ listsAsText: true });
  await open(page);
  await home.addDevice({ kind: 'Socket', serial: '1', name: 'Radio' });
  await home.removeDevice(await udnOf(home, 'Hallway'));
  // A new device goes to the end of the list.
  const now = [...listed.filter(name => name !== 'Hallway'), 'Radio'];
  await expect.poll(() => names(page)).toEqual(now);
  // The shell reports all devices once more, and no tile may appear twice.
  await home.relist();
  await expect.poll(() => names(page)).toEqual(now);
  await tapFar(power(page, 'Radio'));
  await expect(power(page, 'Radio')).toBeChecked();

  await page.getByRole('button', { name: 'Edit' }).tap();
  // A device that arrives during editing gets a tile that fits that mode, with a button bearing
  // its name.
  await home.addDevice({ kind: 'Socket', serial: '2', name: 'Aquarium' });
  await expect(itemNamed(page, 'Aquarium').getByRole('button', { name: 'Aquarium' })).toBeVisible();
});

test('a device of an unknown make gets no tile, and keeps no other from its own', async ({ page, home }) => {
  await home.addDevice(
    { kind: 'Socket', serial: '1', name: 'Stranger', information: { productType: '', modelCode: '' } },
    { kind: 'Socket', serial: '2', name: 'Radio' },
  );
  await page.goto('/devices.html');
  // Radio was reported after the stranger, so its tile shows that the unknown make didn't stop the
  // list.
  await expect.poll(() => names(page)).toEqual([...listed, 'Radio']);
  await expect(itemNamed(page, 'Stranger')).toHaveCount(0);
});

test('without an answer about the devices the list still shows those that the shell reports', async ({
  page,
  home,
}) => {
  await home.reset('empty');
  // The first question about the devices is never answered, so the tiles can come from the shell's
  // later reports alone.
  await home.patch({ faults: { 'SmartDevicePlugin getDevices': 'silent' } });
  await page.goto('/devices.html');
  // Both calls show how far the start has come. The devices are added after that, as reports and
  // not as part of the start.
  for (const action of ['nestTokenExistForGivenHomeId', 'appRecovery'])
    await expect.poll(() => home.calls('SmartDevicePlugin', action)).toHaveLength(1);
  const plugs = ['One', 'Two', 'Three', 'Four'];
  // All four are added at the same time, so their order isn't fixed. Both sides are sorted for the
  // comparison.
  await Promise.all(plugs.map(name => home.addDevice({ kind: 'Socket', serial: name, name })));
  await expect.poll(async () => (await names(page)).sort()).toEqual(plugs.sort());
});

test('a phone without room for notes shows all devices and tabs at the first start', async ({
  page,
  home,
}) => {
  await page.addInitScript(() => {
    let filling = 'x'.repeat(1 << 20);
    // Fills the storage to the brim. Each refusal halves the piece, from 1,048,576 characters down
    // to one, and a refused single character leaves an empty string, which ends the loop.
    while (filling)
      try {
        localStorage.setItem(`photo ${localStorage.length}`, filling);
      } catch {
        filling = filling.slice(filling.length / 2 + 0.5);
      }
  });
  await home.reset('empty');
  for (const kind of ['Socket', 'HeaterA']) await home.addDevice({ kind, serial: kind, name: kind });
  await page.goto('/devices.html');
  await expect(itemNamed(page, 'HeaterA')).toContainText('Frost Protect');
  await expect(itemNamed(page, 'Socket')).toBeVisible();
  await expect(page.getByText('Rules')).toBeVisible();
});

test('away from home no tile starts before the shell has said so', async ({ page, home }) => {
  await home.patch({ network: 'Remote_Mobile' });
  await bePatient(page);
  // Stands between page and shell and holds back the calls that contain "2012" for half a second,
  // while the others pass at once. Answers go back untouched. This gives tiles the chance to start
  // too early, if they would.
  await page.routeWebSocket(/\/home/, socket => {
    const shell = socket.connectToServer();
    socket.onMessage(call => setTimeout(() => shell.send(call), String(call).includes('"2012"') ? 500 : 0));
  });
  await page.addInitScript(() =>
    new MutationObserver(() => {
      // Notes what the page knows at the first sight of a tile. A missing value is stored as the
      // text "undefined", and ??= never replaces it, so learning it later doesn't help.
      if (document.querySelector('.smart-tile')) document.body.dataset['remote'] ??= sessionStorage.isRemote;
    }).observe(document, { childList: true, subtree: true }),
  );
  await open(page);
  await expect(page.locator('body')).toHaveAttribute('data-remote', 'true');
});

test('a keyboard reaches neither what is shaded nor what has moved away', async ({ page, home }) => {
  // Tries to focus an element and tells whether it succeeded. Elements that are hidden or inert
  // don't become the active one.
  const takesFocus = (selector: string) =>
    page
      .locator(selector)
      .first()
      .evaluate((control: HTMLElement) => {
        control.focus();
        return control === document.activeElement;
      });
  await open(page);
  await page.getByRole('button', { name: 'Edit' }).tap();
  // These controls of the header are out of reach while the list is being edited.
  for (const control of ['.refresh', '.edit', '.menu'])
    await expect.poll(() => takesFocus(control)).toBe(false);

  await home.patch({ network: 'No_Network' });
  await expect(page.locator('#reachabilityMsgBox')).toBeVisible();
  // Under the message about the network the tiles are shaded, and the button that closes the
  // message has to stay within reach.
  expect([await takesFocus('.powerState'), await takesFocus('.closeBtn')]).toEqual([false, true]);
  await home.patch({ network: 'Home' });
  for (const control of ['.powerState', '.edit']) await expect.poll(() => takesFocus(control)).toBe(true);
});

test('the order survives a reload, and who was away returns to the old place', async ({ page, home }) => {
  await open(page);
  const lamp = await recordNamed(home, 'Reading lamp');
  const serial = lamp.information.pluginID!;
  // Goes into edit mode and out again. This happens once with the lamp in the list and once
  // without, and the second time must not cost it its place.
  const done = async () => {
    await page.getByRole('button', { name: 'Edit' }).tap();
    await page.getByRole('button', { name: 'Done' }).tap();
    await expect(page.getByRole('button', { name: 'Rules' })).toBeVisible();
  };
  await done();
  await home.removeDevice(lamp.information.udn);
  await expect(itemNamed(page, 'Reading lamp')).toHaveCount(0);
  await done();
  // The shell now lists it last.
  await home.addDevice({ kind: 'Socket', serial, name: 'Reading lamp' });
  await page.reload();
  await expect.poll(() => names(page)).toEqual(listed);
});

test('without a network the app says why, and goes on by itself', async ({ page, home }) => {
  await open(page);
  const message = page.getByText('Turn off airplane mode so you can use Dalu.');
  // The reason given with the loss decides which advice the message has.
  await home.patch({ network: 'No_Network', loss: 'airplaneMode' });
  await expect(message).toBeVisible();
  // A person can put it away, and ask again.
  await message.tap();
  await expect(message).not.toBeVisible();
  await page.getByRole('button', { name: 'No network' }).tap();
  await expect(message).toBeVisible();
  // The next page still says so. Its header is that of any start.
  await page.reload();
  await expect(message).toBeVisible();
  await expect(page.getByRole('button', { name: 'Edit' })).toBeVisible();

  // The return of the network takes the message away without a tap, and the devices can be
  // switched again.
  await home.patch({ network: 'Home' });
  await expect(message).not.toBeVisible();
  await power(page, 'Kitchen fan').tap();
  await expect(power(page, 'Kitchen fan')).toBeChecked();
  await expect(page.getByRole('button', { name: 'Edit' })).toBeVisible();
});

test('a network that is lost again right after its return stays lost', async ({ page, home }) => {
  await page.clock.install();
  await open(page);
  const message = page.getByText("Connect to Wi-Fi or your phone's data service");
  // The changes follow each other without a look at the page, so the work for the return may still
  // be under way when the network goes again.
  for (const network of ['No_Network', 'Home', 'No_Network'] as const) await home.patch({ network });
  await expect(page.getByRole('button', { name: 'No network' })).toBeVisible();
  // Lets anything that was put off at the short return come due. It must not take the message
  // away.
  await page.clock.runFor(2_000);
  await expect(message).toBeVisible();
});

test('text at twice its size stays clear of the bars above and below the list', async ({ page }) => {
  await open(page);
  await page.addStyleTag({ content: 'html { -webkit-text-size-adjust: 200% !important }' });
  const header = (await page.locator('#headerComponent').boundingBox())!;
  const first = (await itemNamed(page, 'Reading lamp').boundingBox())!;
  // The header's lower edge may touch the first tile but not cover it.
  expect(header.y + header.height).toBeLessThanOrEqual(first.y);
  // A ratio of 1 asks for the whole element, so text or icon cut off at the edge would fail.
  await expect(page.locator('.block-a span')).toBeInViewport({ ratio: 1 });
  await expect(page.locator('.block-a .icon')).toBeInViewport({ ratio: 1 });
});

test('a search for devices ends when its own time is over', async ({ page, home }) => {
  await home.patch({ faults: { 'SmartDevicePlugin refreshDevices': 'silent' } });
  await page.clock.install();
  await open(page);
  const icon = page.locator('.refresh_img');
  await page.getByRole('button', { name: 'Look for devices' }).tap();
  await page.clock.runFor(6_000);
  await page.getByRole('button', { name: 'Look for devices' }).tap();
  // 15 seconds after the first tap but 9 after the second, and the icon still turns: the first
  // search's end doesn't stop the second. At 12.1 seconds the second is over as well.
  await page.clock.runFor(9_000);
  await expect(icon).toHaveClass(/spinning/);
  await page.clock.runFor(3_100);
  await expect(icon).not.toHaveClass(/spinning/);
});

test('a search for devices ends with the first known one that answers', async ({ page, home }) => {
  await home.patch({ faults: { 'SmartDevicePlugin refreshDevices': 'silent' } });
  await page.clock.install();
  await open(page);
  const icon = page.locator('.refresh_img');
  await page.getByRole('button', { name: 'Look for devices' }).tap();
  // A newcomer is no proof that the known devices have been reached, so the search goes on.
  await home.addDevice({ kind: 'Socket', serial: '221430K0100999', name: 'Attic' });
  await expect(itemNamed(page, 'Attic')).toBeVisible();
  await page.clock.runFor(3_000);
  await expect(icon).toHaveClass(/spinning/);
  // This plug was in the list before the search began, and its answer ends the search soon after.
  await home.pull(await udnOf(home, 'Kitchen fan'), 'power', true);
  await expect(power(page, 'Kitchen fan')).toBeChecked();
  await page.clock.runFor(2_100);
  await expect(icon).not.toHaveClass(/spinning/);
});

test('a bridge that is away has a banner, and nothing behind it claims a state', async ({ page, home }) => {
  await open(page);
  const bridge = await udnOf(home, 'Dalu Link');
  const expectAway = async (isAway: boolean) => {
    await expect(page.getByText("The Dalu Link isn't responding.")).toBeVisible({ visible: isAway });
    for (const name of ['Desk', 'Living room', 'Smoke alarm']) {
      // The tile has to exist first, or a count of 0 would also be met by a tile that isn't there.
      await expect(itemNamed(page, name)).toBeAttached();
      await expect(itemNamed(page, name).getByText('Not Detected')).toHaveCount(isAway ? 1 : 0);
    }
  };
  for (const isAway of [true, false]) {
    await home.patchDevice(bridge, { fault: isAway ? 'unplugged' : null });
    // A minute of the home's time, for it to notice that the bridge has gone or returned.
    await home.advance(60);
    await expectAway(isAway);
    // Now the banner is there before most of the tiles.
    await page.reload();
    await expectAway(isAway);
  }
});

for (const list of ['devices.html', 'device/device_list.html'])
  test(`a new device's own network leads from ${list} to its setup, also when another page saw the phone join`, async ({
    page,
    home,
  }) => {
    await page.goto(`/${list}`);
    await expect(itemNamed(page, 'Kitchen fan')).toBeVisible();
    await home.patch({ network: 'DALU', networkName: 'Dalu.Switch.4F2' });
    await arrive(page, /setup_wifi/);
    // This page opens when the phone is already in the device's network. It hears of no change and
    // has to find out at its start.
    await page.goto(`/${list}`);
    await arrive(page, /setup_wifi/);
  });

test('the rules get to know the devices, also when the shell has no word on thermostats', async ({
  page,
  home,
}) => {
  await home.patch({ faults: { 'SmartDevicePlugin areNestFirmwareSupported': 'silent' } });
  await page.clock.install();
  await open(page);
  const tab = page.getByRole('button', { name: 'Rules' });
  const devicesTab = page.getByRole('button', { name: 'Devices', exact: true });
  await tab.tap();
  await expect(tab).toHaveClass(/active/);
  // Going back to the devices takes back the wish for the rules. When the waiting time ends, the
  // app must not leave the list after all.
  await devicesTab.tap();
  await page.clock.fastForward(15_000);
  await expect(devicesTab).toHaveClass(/active/);
  expect(page.url()).toMatch(/devices\.html/);
  // With no change of mind, the end of the wait leads on to the rules even though the shell never
  // answered.
  await tab.tap();
  await page.clock.fastForward(15_000);
  await arrive(page, /temp_rule/);
  // The list hands the devices to the rules page through the session storage, as JSON keyed by
  // each device's udn.
  const devices = await page.evaluate(() => JSON.parse(sessionStorage.SFW_DEVICE_LIST));
  const udn = await udnOf(home, 'Kitchen fan');
  expect(devices[udn]).toMatchObject({ friendlyName: 'Kitchen fan', information: { udn } });
});

for (const namesBridges of [true, false])
  test(`a bulb that the list has yet to hear of ${namesBridges ? 'can have a rule' : 'is said to be missing'}`, async ({
    page,
    home,
  }) => {
    // Ties the bulb to the bridge that is added together with it below.
    const isOurs = { bridgeUDN: 'uuid:Bridge-1_0-1' };
    await home.reset('empty');
    await home.patch({ namesBridges });
    await home.addDevice({ kind: 'Socket', serial: '1', name: 'Plug' });
    await page.goto('/devices.html');
    await expect(power(page, 'Plug')).toBeVisible();
    // The list has yet to hear of these.
    await page.evaluate(() => Object.assign(window.smartDevicePlugin!, { onDeviceAdded() {} }));
    // The page's handler for new devices has just been replaced by an empty one, so these two
    // reach the home and not the list.
    await home.addDevice(
      { kind: 'Bridge', serial: '1' },
      { kind: 'Lighting', serial: '2', name: 'Bedside', information: isOurs },
    );
    await button(page, 'Rules').tap();
    await arrive(page, /create_rule/);
    await page.locator('#schedule').tap();
    await expect(page.getByRole('checkbox', { name: 'Plug' })).toBeVisible();
    // The rules page can offer the bulb only if the shell names the bridges. Otherwise one notice
    // has to say that something is missing.
    await expect(page.getByRole('checkbox', { name: 'Bedside' })).toBeVisible({ visible: namesBridges });
    await expect(page.getByRole('alert')).toHaveCount(namesBridges ? 0 : 1);
  });

test('the rules get to know all devices of a long list that is still starting', async ({ page, home }) => {
  await home.reset('crowded');
  await page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      const tab = document.querySelector<HTMLElement>('.block-b');
      // Waits for the moment when the tab exists and the first tile is there, with most of the
      // long list still to come.
      if (!tab || !document.querySelector('.row-tile')) return;
      // Stops watching before the click, so that further changes to the page don't click again.
      observer.disconnect();
      tab.click();
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  await home.patch({ bursts: false });
  // Returns as soon as the page begins to load. The script above leads away from it early, so a
  // wait for the complete load could fail.
  await page.goto('/devices.html', { waitUntil: 'commit' });
  await arrive(page, /temp_rule/);
  const devices = await page.evaluate(() => JSON.parse(sessionStorage.SFW_DEVICE_LIST));
  // All 200 devices have to be handed over, not just those whose tiles had started.
  expect(JSON.stringify(devices).match(/"friendlyName":"Device \d+"/g)).toHaveLength(200);
});

/** Resolves when the app has heard of the new address. */
const go = (page: Page, address: string) =>
  page.evaluate(
    to =>
      new Promise(resolve => {
        // The timeout lets the app's own listeners for the same event finish first. The address
        // has to differ from the present one, since no event comes otherwise and the promise never
        // resolves.
        addEventListener('hashchange', () => setTimeout(resolve), { once: true });
        location.assign(`#${to}`);
      }),
    address,
  );
/** The menu is the one widget that is loaded by itself and needs no device. Built, only its code tells which it is. */
const serveMenu = (page: Page, serve: (route: Route) => Promise<void>) =>
  page.route(/assets\/main-|dalu_menu1\/main/, async route => {
    // The request is carried out first, because the file can be recognised by its content alone.
    // Files without the menu get this same response, and the menu's goes the way that the test has
    // chosen.
    const response = await route.fetch();
    await ((await response.text()).includes('visitMenuItem') ? serve(route) : route.fulfill({ response }));
  });

const menuPage = (page: Page) => page.locator('#controller > .dalu_menu1');

test('a page that loads slowly leaves the screen to the one that is wanted by then', async ({ page }) => {
  let release = () => {};
  const released = new Promise<void>(resolve => {
    release = resolve;
  });
  // Holds the menu's code until release is called, which puts its arrival after the change of
  // mind.
  await serveMenu(page, route => released.then(() => route.continue()));
  await page.goto('/devices.html', { waitUntil: 'commit' });
  await expect(power(page, 'Hallway')).toBeVisible();
  await go(page, 'page/dalu_menu1');
  await go(page, 'page/dalu_devices');
  // The menu finishes loading when the list is wanted again, so it has to stay off the screen.
  release();
  await expect(menuPage(page)).toContainClass('offscreen');
  await expect(power(page, 'Hallway')).toBeVisible();

  await go(page, 'page/dalu_menu1');
  await expect(menuPage(page)).not.toContainClass('offscreen');
  await page.goBack();
  await expect(power(page, 'Hallway')).toBeVisible();
});

test('a page that failed can be tried again', async ({ page }) => {
  let isBroken = true;
  // The flag is read at each request, so changing it later lets the next try through.
  await serveMenu(page, route => (isBroken ? route.abort() : route.continue()));
  await open(page);
  await go(page, 'page/dalu_menu1');
  // After the failure the address goes back to the list. Without that, the second try would be no
  // change of address and would not be noticed.
  await expect(page).toHaveURL(/#page\/dalu_devices$/);
  isBroken = false;
  await go(page, 'page/dalu_menu1');
  await expect(menuPage(page)).not.toContainClass('offscreen');
});

// Unknown pages, deeper paths, script addresses and other hosts, in the three forms that an
// address can have. They may neither open anything nor disturb the list.
for (const address of [
  'page/nothing',
  'page/dalu_devices/remove',
  'iframe/javascript%3Adocument.body.remove()',
  'iframe/http%3A%2F%2Fexample.com',
  'externalPage/..%2Fhome',
  'externalPage/%2F%2Fexample.com%2Findex',
  'externalPage/javascript%3Aalert(1)%2F%2F',
  'externalPage/more/nothing',
])
  test(`the address ${address} changes nothing`, async ({ page }) => {
    await open(page);
    await go(page, address);
    await expect(power(page, 'Hallway')).toBeVisible();
    // The first part tried a running app, this one tries the start. The blank page in between is
    // needed, as a new hash alone would not load the page again.
    await page.goto('about:blank');
    await page.goto(`/devices.html#${address}`);
    await expect(power(page, 'Hallway')).toBeVisible();
    await expect(page.locator('iframe')).toHaveCount(0);
  });

test('an address can name any page of the app, from which the way back leads to the list', async ({
  page,
}) => {
  await open(page);
  // The slash inside the page's name is encoded, so that it isn't taken for a separator of the
  // address itself.
  await page.evaluate(() => location.assign('#externalPage/more%2Fmore_settings'));
  await arrive(page, /more\/more_settings/);
  await page.goBack();
  await expect(power(page, 'Hallway')).toBeVisible();
});

test("back from the list leaves it, and the phone's button closes the app", async ({ page, home }) => {
  // Puts a known page into the history, to which the way back can lead.
  await page.goto('about:blank');
  await open(page);
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
  await open(page);
  await page.getByRole('button', { name: 'Edit' }).tap();
  // The first press ends the editing, and the next one, with nothing left to close, ends the app.
  // The home records that as 'exit'.
  await home.event('backbutton');
  await expect(page.getByRole('button', { name: 'Rules' })).toBeVisible();
  await home.event('backbutton');
  await expect.poll(async () => (await home.state()).opened).toEqual(['exit']);
});

test('the back button closes a drawer first, and the app also after a page has led back to the list', async ({
  page,
  home,
}) => {
  await page.goto('/devices.html#page/dalu_devices');
  for (const name of ['Desk', 'Bedside']) {
    await itemNamed(page, name).locator('.description').tap();
    await expect(itemNamed(page, name).locator('.smart-drawer-parent')).toHaveClass(/open/);
  }
  await home.event('backbutton');
  // Two drawers were opened one after the other, yet a single press leaves none open and doesn't
  // close the app.
  await expect(page.locator('.hasDrawer')).toHaveCount(0);
  expect((await home.state()).opened).toEqual([]);
  await home.event('backbutton');
  await expect.poll(async () => (await home.state()).opened).toEqual(['exit']);
});

test('a home of appliances alone has no tabs, and its edit mode still has a Done', async ({ page, home }) => {
  await home.reset('empty');
  await home.addDevice({ kind: 'AirPurifier', serial: '221409S0000070', name: 'Bedroom' });
  await page.goto('/devices.html');
  await expect(itemNamed(page, 'Bedroom')).toBeVisible();
  await page.getByRole('button', { name: 'Edit' }).tap();
  await page.getByRole('button', { name: 'Done' }).tap();
  await expect(page.getByRole('button', { name: 'Edit' })).toBeVisible();
  // With no tabs in this home, Done has to go away again after use, and Rules must not appear in
  // its place.
  for (const name of ['Done', 'Rules']) await expect(page.getByRole('button', { name })).toBeHidden();
});
