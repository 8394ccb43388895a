/*
 * Plays the setup of a new device, from the phone on the device's access point to the tile in the
 * list, against a simulated home. A test describes the phone's surroundings and the faults to
 * come, lets `unpack` start the app, and then walks through the pages, waiting for each address
 * before it acts on it. To break a setup midway it waits until a certain plugin call has been
 * recorded, changes the home, and often sends a resume event. The outcome is read from the page,
 * from the recorded calls and from the state of the home. Faults stay until they are patched away,
 * so they are cleared before a step that should succeed.
 */
import type { Page } from '@playwright/test';
import type { Surroundings } from '../home/home.ts';
import { arrive, expect as expectSoon, type Levers, test } from './fixtures.ts';
import { hurry } from './hurry.ts';

// One wait often spans several page loads and attempts.
const expect = expectSoon.configure({ timeout: 30_000 });
// Leaves room for several of the long waits in one test.
test.describe.configure({ timeout: 90_000 });

const plug = 'Dalu.Switch.4F2';
const heater = 'Heater.3D8';
const bridge = 'Dalu.Link.82E';

/** The phone has joined a new device's access point, and the app is opened. */
async function unpack(page: Page, home: Levers, ssid: string, more: Partial<Surroundings> = {}) {
  // An open app would go to the new device by itself, at the same time.
  await page.goto('about:blank');
  // `more` comes last so that a test can override the defaults, such as the quick change of
  // networks.
  await home.patch({ network: 'DALU', networkName: ssid, switchTime: 0.1, ...more });
  await page.goto('/index.html');
}

/**
 * Expects the app to be on its way to the list of networks, and ends with the password sent. The
 * default is the password that works; "honeypot" is the wrong one.
 */
async function chooseWifi(page: Page, password = 'honeybee') {
  await arrive(page, /setup_wifi/);
  await page.getByRole('button', { name: 'Maple 12' }).click();
  await arrive(page, /setup_password/);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Continue' }).click();
}

/**
 * The button is a parameter because some pages end with "Done" and others go on with "Continue".
 */
async function nameDevice(page: Page, name: string, button: string) {
  await page.getByLabel('Name').fill(name);
  await page.getByRole('button', { name: button }).click();
}

/**
 * Reads the names from the home and not from the page, so it tells what the devices have really
 * got.
 */
const names = async (home: Levers) =>
  (await home.state()).devices.map(({ properties }) => properties.friendlyName);

/** Looks at every frame, for texts that don't stay. */
const sees = (page: Page, text: string) =>
  page.waitForFunction(text => document.body?.textContent.includes(text), text);

test.beforeEach(({ page }) => hurry(page));

test('a plug gets from its box into the list, with a wrong password on the way', async ({ page, home }) => {
  await unpack(page, home, plug);
  await chooseWifi(page, 'honeypot');
  await expect(page.getByText("The Dalu App was unable to connect to 'Maple 12'")).toBeVisible();
  // Confirming the message leads back to the list of networks, where the second call of
  // `chooseWifi` starts.
  await page.getByRole('button', { name: 'OK' }).click();
  await chooseWifi(page);

  await arrive(page, /setup_success/);
  // The answer and an event both told that the plug had joined.
  expect(await home.calls('SetupPlugin', 'enableRemoteAccess')).toHaveLength(1);
  // The spread turns both storages into plain objects, so that every key and value ends up in the
  // text. Neither the wrong nor the right password may be left there, or in the state of the home.
  const traces = await page.evaluate(() => JSON.stringify([{ ...sessionStorage }, { ...localStorage }]));
  expect(traces + JSON.stringify(await home.state())).not.toMatch(/honeypot|honeybee/);

  // The slash is what is wrong with this name. It has nine characters, just as many as "Desk
  // lamp", which passes later, though the message speaks of the length.
  await nameDevice(page, 'Desk/lamp', 'Done');
  await expect(page.getByText('Please enter a name 30 characters or less')).toBeVisible();
  // The address lacks a dot in its domain, so the valid name alone doesn't get the person any
  // further. The corrected address must turn up in the settings at the end.
  await page.getByLabel('Email').fill('owner@home');
  await nameDevice(page, 'Desk lamp', 'Done');
  await expect(page.getByRole('alert').last()).toBeVisible();
  await page.getByLabel('Email').fill('owner@home.example');
  await page.getByRole('button', { name: 'Done' }).click();
  await arrive(page, /\/devices\.html/);
  expect(await names(home)).toContain('Desk lamp');
  await page.goto('/more/more_settings.html');
  await expect(page.getByText('owner@home.example')).toBeVisible();
});

test('a hidden network is joined by its name', async ({ page, home }) => {
  await unpack(page, home, plug);
  await arrive(page, /setup_wifi/);
  await page.locator('.more_tab_icon').click();
  await page.locator('#dropdown_hidden_network').click();
  await arrive(page, /setup_hiddennetwork/);
  // This network is typed and not picked from a list, and it has a password of its own.
  await page.getByLabel('Network Name').fill('Maple 12 attic');
  await page.getByLabel('Password', { exact: true }).fill('swallows');
  await page.getByRole('button', { name: 'Continue' }).click();
  await arrive(page, /setup_success/);
});

test('the menu opens by keyboard, and keeps it from the page beneath', async ({ page, home }) => {
  await unpack(page, home, plug);
  await page.getByRole('button', { name: 'Maple 12' }).click();
  await arrive(page, /setup_password/);
  const password = page.getByLabel('Password', { exact: true });
  await page.getByRole('button', { name: 'More' }).press('Enter');
  // Tab from the entry in the open menu must not reach the password field beneath. After Escape
  // the same field has to take the focus again.
  await page.getByRole('button', { name: 'Help' }).press('Tab');
  await expect(password).not.toBeFocused();
  await page.keyboard.press('Escape');
  await password.focus();
  await expect(password).toBeFocused();
});

test("a neighbour's network name is only text, and an open network has a warning", async ({ page, home }) => {
  await unpack(page, home, plug);
  // The button is found by its literal name, tags included. If the name were rendered as markup,
  // the tags would be gone from it and this would find nothing.
  await page.getByRole('button', { name: "Rosie's <b>Café</b>" }).click();
  await expect(page.getByText("The network 'Rosie's <b>Café</b>' is unsecured.")).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page).toHaveURL(/setup_wifi/);
});

test('the back button closes the menu and a warning before it leaves the app', async ({ page, home }) => {
  await unpack(page, home, plug);
  // In each round the back button closes what has just been opened. The app may leave only on the
  // next press, when nothing is open, so the list of opened things is empty until then.
  for (const [opener, opened] of [
    ['More', '.more_tab'],
    ["Rosie's <b>Café</b>", 'dialog'],
  ] as const) {
    await page.getByRole('button', { name: opener }).click();
    await expect(page.locator(opened)).toBeVisible();
    await home.event('backbutton');
    await expect(page.locator(opened)).toBeHidden();
  }
  expect((await home.state()).opened).toEqual([]);
  await home.event('backbutton');
  await expect.poll(async () => (await home.state()).opened).toEqual(['exit']);
});

test('the Wi-Fi settings are remembered until their owner wants it no more', async ({ page, home }) => {
  // A locator is looked up anew at each use, so this one serves through all the page loads below.
  const remember = page.getByLabel('Remember Wi-Fi Settings');
  const finish = async () => {
    await page.getByRole('button', { name: 'Done' }).click();
    await arrive(page, /devices\.html/);
  };
  // This switch asks for no network, and leaving the box unticked must store nothing.
  await unpack(page, home, 'Dalu.LightSwitch.19C');
  await expect(remember).not.toBeChecked();
  await finish();
  expect(await home.calls('SetupPlugin', 'setConfigStatus')).toEqual([]);

  await unpack(page, home, plug);
  await chooseWifi(page);
  await remember.check();
  await finish();
  // Neither device goes through `chooseWifi`: the remembered settings serve both, and the box
  // starts ticked. The second round unticks it, so the device after the loop has to ask for the
  // network again.
  for (const ssid of ['Dalu.Motion.A07', 'Dalu.Orlant.6B3']) {
    await unpack(page, home, ssid);
    await expect(remember).toBeChecked();
    if (ssid === 'Dalu.Orlant.6B3') await remember.uncheck();
    await finish();
  }
  await unpack(page, home, 'Dalu.Vantor.D41');
  await arrive(page, /setup_wifi/);
});

test('every heater asks for care and a name, and registers itself at home', async ({ page, home }) => {
  for (const [ssid, name] of [
    [heater, 'Videro® Heater 2'],
    ['Heater.B16', 'Study'],
  ] as const) {
    await unpack(page, home, ssid);
    await arrive(page, /eula/);
    await page.getByRole('button', { name: 'Accept' }).click();
    await arrive(page, /edit_dalu_details/);
    await nameDevice(page, name, 'Continue');
    await chooseWifi(page);
    // The first heater reaches the list by itself, while the second waits for the button.
    if (ssid !== heater) await page.getByRole('button', { name: 'Done' }).click();
    await arrive(page, /\/devices\.html/);
    expect(await names(home)).toContain(name);
  }
  // The count spans both rounds, so just one of the two setups asked for the status.
  expect(await home.calls('DevicePlugin', 'getRegistrationStatus')).toHaveLength(1);
});

test('a bridge finds bulbs and sensors, and they get names', async ({ page, home }) => {
  await unpack(page, home, bridge);
  await chooseWifi(page);
  await arrive(page, /led_setup/);
  // The sensor is found but not wanted, so its name must be missing from the home at the end.
  await page.getByLabel('Dalu Door and Window Sensor').uncheck();
  await page.getByRole('button', { name: 'Add' }).click();
  await arrive(page, /led_edit_device/);
  await page.getByRole('button', { name: 'Check Bulb' }).first().click();
  await page.getByLabel('Name').first().fill('Bedside');
  await page.getByRole('button', { name: 'Done' }).click();
  await arrive(page, /\/devices\.html/);
  // Only the first name was typed. "Color Light" has to arrive without any typing.
  expect(await names(home)).toEqual(expect.arrayContaining(['Bedside', 'Color Light']));
  expect(await names(home)).not.toContain('Dalu Door and Window Sensor');
});

test('a new door sensor shows what it senses, and then has its tile', async ({ page, home }) => {
  await unpack(page, home, bridge, { listsAsText: true });
  await chooseWifi(page);
  await arrive(page, /led_setup/);
  await page.getByLabel('Dalu Door and Window Sensor').check();
  await page.getByRole('button', { name: 'Add' }).click();
  await arrive(page, /setup_success_tamaru_devices/);
  const id = '94103EF6BF4286A4';
  for (const [isOpen, look] of [
    [true, /door-Open/],
    [false, /door-Closed/],
  ] as const) {
    // The sensor is moved while the success page is open, and the page must follow both ways. It
    // ends closed, which is what the tile shows afterwards.
    await home.pull(id, 'open', isOpen);
    await expect(page.locator(`#parentDiv${id}`)).toHaveClass(look);
  }
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.locator(`#mainLIID${id}`)).toContainText('Closed');
});

// The last column holds the arguments of each expected call that enables remote access: no call
// for the smart bridge, and one with the network's name for the super-smart one.
for (const [kind, ssid, enabled] of [
  ['smart', 'Dalu.Link.5F9', []],
  ['super-smart', 'Dalu.Link.A21', [['Maple 12']]],
] as const)
  test(`a ${kind} bridge gets its bulbs before it joins, and their names after`, async ({ page, home }) => {
    await home.reset('empty');
    await unpack(page, home, ssid, { getStarted: true });
    await page.getByLabel('Dalu Door and Window Sensor').uncheck();
    await expect(page.getByRole('dialog')).toBeHidden();
    // The bulbs are added here before a network is chosen. An ordinary bridge does it the other
    // way round.
    await page.getByRole('button', { name: 'Add' }).click();
    await chooseWifi(page);
    await arrive(page, /led_edit_device/);
    expect(await home.calls('DevicePlugin', '2000')).not.toHaveLength(0);
    expect((await home.calls('SetupPlugin', 'enableRemoteAccess')).map(({ args }) => args)).toEqual(enabled);
    await page.getByLabel('Name').first().fill('Bedside');
    await page.getByRole('button', { name: 'Done' }).click();
    await arrive(page, /devices\.html/);
    expect(await names(home)).toEqual(expect.arrayContaining(['Bedside', 'Color Light']));
  });

for (const [phone, switchTime] of [
  ['at once', 0.1],
  ['late', 2],
] as const)
  test(`discovery starts anew after a super-smart setup, when the phone is home ${phone}`, async ({
    page,
    home,
  }) => {
    await home.reset('empty');
    await unpack(page, home, 'Purifier.E92', { getStarted: true });
    await page.getByRole('button', { name: 'Continue' }).click();
    await chooseWifi(page);
    await arrive(page, /setup_success/);
    // Set only now, so that the setup itself runs quickly and the delay falls on the way home
    // after "Done". With 0.1 the phone is there almost at once; with 2 the app has to wait for it.
    await home.patch({ switchTime });
    await page.getByRole('button', { name: 'Done' }).click();
    await arrive(page, /devices\.html/);
    // Exactly one start is wanted: none would leave the list empty, and a second would mean that
    // the wait for the phone had repeated it.
    expect(await home.calls('DevicePlugin', '2000')).toHaveLength(1);
  });

test('a second bridge joins only when its owner wants it', async ({ page, home }) => {
  const second = 'Dalu.Link.3C7';
  await unpack(page, home, second, { knownBridge: bridge });
  await page.getByRole('button', { name: 'Use Existing Dalu Link' }).click();
  await arrive(page, /\/devices\.html/);
  // Keeping the existing bridge must end the matter before the new one is told to join a network.
  expect(await home.calls('SetupPlugin', 'connectToDeafultRouter')).toHaveLength(0);

  await unpack(page, home, second);
  await page.getByRole('button', { name: 'Use New Dalu Link' }).click();
  await arrive(page, /\/devices\.html/);
  // Choosing the new bridge also makes it the one that the phone knows from now on.
  expect((await home.state()).knownBridge).toBe(second);
});

test('a bridge that knows the Wi-Fi of an empty home has yet to find its bulbs', async ({ page, home }) => {
  await home.reset('empty');
  await unpack(page, home, 'Dalu.Link.3C7', { listsAsText: true });
  // No network is chosen on the way. The page for bulbs must come although the bridge needs no
  // help with the Wi-Fi.
  await arrive(page, /led_setup/);
});

test('what was typed stays while the person looks at another app', async ({ page, home }) => {
  await unpack(page, home, plug);
  await page.getByRole('button', { name: 'Maple 12' }).click();
  const password = page.getByLabel('Password', { exact: true });
  await password.fill('honey');
  // So a phone names a network that it can't name.
  await home.patch({ networkName: '0x' });
  await home.event('resume');
  // More than one question for the name shows that the app has looked at the network again.
  // Checking the field earlier could pass before the resume had any effect.
  await expect
    .poll(async () => (await home.calls('NativeUtilPlugin', 'getNetworkName')).length)
    .toBeGreaterThan(1);
  await expect(password).toHaveValue('honey');

  // By now the phone is on the home network.
  await home.patch({ network: 'Home', networkName: 'Maple 12' });
  await arrive(page, /\/devices\.html/);
});

for (const step of ['connectToDeafultRouter', 'checkDaluPresent', 'getRegistrationStatus'])
  test(`a setup left at ${step} goes on after the return`, async ({ page, home }) => {
    const service = step === 'connectToDeafultRouter' ? 'SetupPlugin' : 'DevicePlugin';
    // A silent call gets no answer, so the setup hangs at just this step. The plugin's name is
    // part of the key, and one of the three steps belongs to another plugin than the rest.
    await unpack(page, home, 'Humidifier.5A4', { faults: { [`${service} ${step}`]: 'silent' } });
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect.poll(() => home.calls(service, step)).toHaveLength(1);
    // The watch begins before the resume because the text may be gone again by the time that later
    // steps have finished.
    const success = sees(page, 'Remote Access Enabled');
    // Clearing the faults before the resume lets the app's next attempt at the step get its
    // answer.
    await home.patch({ faults: {} });
    await home.event('resume');
    await success;
    await arrive(page, /\/devices\.html/);
  });

test('a device that registers itself does so even when the app is left meanwhile', async ({ page, home }) => {
  await unpack(page, home, 'Purifier.E92', { faults: { 'SetupPlugin enableRemoteAccess': 'silent' } });
  await page.getByRole('button', { name: 'Continue' }).click();
  await chooseWifi(page);
  // The recorded call proves that the app was left in the middle of registering, and not before
  // it.
  await expect.poll(() => home.calls('SetupPlugin', 'enableRemoteAccess')).toHaveLength(1);
  await home.patch({ faults: {} });
  await home.event('resume');
  await expect(page.getByText('You can now control your Dalu devices with this phone')).toBeVisible();
});

test('a new bridge gets its bulbs even when the app is left while it joins', async ({ page, home }) => {
  await unpack(page, home, bridge, { switchTime: 1, knownBridge: '' });
  await chooseWifi(page);
  // The password has been handed over at this point, so the resume falls into the time in which
  // the bridge joins.
  await expect.poll(() => home.calls('SetupPlugin', 'postAPPasswordData')).toHaveLength(1);
  // On the return it has joined, and knows the home network.
  await home.patch({ faults: { 'SetupPlugin setupDeviceDetails': { late: 2 } } });
  await home.event('resume');
  await arrive(page, /led_setup/);
});

test('a setup waits for a phone that is between two networks', async ({ page, home }) => {
  await unpack(page, home, plug);
  await arrive(page, /setup_wifi/);
  // Without a network the app falls back to its first page and waits. It has to go on by itself
  // once the access point is there again, since nothing is tapped.
  await home.patch({ network: 'No_Network' });
  await arrive(page, /index/);
  await expect(page.getByText('Opening connection...')).toBeVisible();
  await home.patch({ network: 'DALU' });
  await arrive(page, /setup_wifi/);
});

test('a name that the device missed is still there after another try', async ({ page, home }) => {
  for (const ssid of [heater, 'Dalu.LightSwitch.19C']) {
    // The fault stays for the whole round, so the device never takes the name. The "Study" in the
    // field after another try can therefore come only from what the app has kept.
    await unpack(page, home, ssid, { faults: { 'SetupPlugin setFriendlyName': 'refuse' } });
    if (ssid === heater) await page.getByRole('button', { name: 'Accept' }).click();
    await nameDevice(page, 'Study', ssid === heater ? 'Continue' : 'Done');
    await page.getByRole('button', { name: 'Try Again' }).click();
    if (ssid === heater) await page.getByRole('button', { name: 'Accept' }).click();
    await expect(page.getByLabel('Name')).toHaveValue('Study');
  }
});

for (const step of ['recreateControlPoint', 'setupDeviceDetails', 'getWiFiAPList'])
  test(`when ${step} fails, the person can try again`, async ({ page, home }) => {
    // Each step is refused once the app gets to it, and all of them must lead to the same message.
    // The fault goes away before the retry, which then reaches the list of networks.
    await unpack(page, home, plug, { faults: { [`SetupPlugin ${step}`]: 'refuse' } });
    await expect(page.getByText('The network was disconnected unexpectedly.')).toBeVisible();
    await home.patch({ faults: {} });
    await page.getByRole('button', { name: 'Try Again' }).click();
    await arrive(page, /setup_wifi/);
  });

test('who tries again without the device hears how to go on', async ({ page, home }) => {
  await unpack(page, home, plug, { faults: { 'SetupPlugin getWiFiAPList': 'refuse' } });
  const tryAgain = page.getByRole('dialog').getByRole('button', { name: 'Try Again' });
  // The first round fails while the app starts, and the second on the list itself, by way of
  // "Refresh".
  for (const isOnList of [false, true]) {
    if (isOnList) await page.getByRole('button', { name: 'Refresh' }).tap();
    await expect(tryAgain).toBeVisible();
    await home.patch({ network: 'Home' });
    await tryAgain.tap();
    await expect(page.getByText("We've lost connection with the Dalu device.")).toBeVisible();
    // The phone returns to the access point with the faults cleared, and the app must go on
    // without a tap. The refusal is then set again for the next round.
    await home.patch({ network: 'DALU', networkName: plug, faults: {} });
    await arrive(page, /setup_wifi/);
    await home.patch({ faults: { 'SetupPlugin getWiFiAPList': 'refuse' } });
  }
});

test('a setup that fails can be given up', async ({ page, home }) => {
  await unpack(page, home, plug, { faults: { 'SetupPlugin setupDeviceDetails': 'refuse' } });
  await page.getByRole('button', { name: 'Cancel Setup' }).click();
  await arrive(page, /\/devices\.html/);
});

test('a device that went away leads to help', async ({ page, home }) => {
  // The name belongs to no device that the app could set up, so the way leads to the help page.
  await unpack(page, home, 'Nobody');
  await arrive(page, /no_dalu/);
  await expect(page.getByText("Sorry, we couldn't find your Dalu device.")).toBeVisible();
});

test('a phone that is slow to leave a device which has joined has not lost it', async ({ page, home }) => {
  // Collects every address that is visited. The help page could be passed through quickly, and a
  // check of the last address alone would miss it.
  const pages: string[] = [];
  page.on('framenavigated', frame => pages.push(frame.url()));
  // The same device twice: once left alone, and once with a resume while the phone still lingers
  // on the access point.
  for (const [ssid, event] of [
    ['Dalu.LightSwitch.19C', ''],
    ['Dalu.LightSwitch.19C', 'resume'],
  ] as const) {
    await home.reset('empty');
    await unpack(page, home, ssid, { lingers: 5 });
    await page.getByRole('button', { name: 'Done' }).click();
    await arrive(page, /index/);
    await expect.poll(() => home.calls('SetupPlugin', 'closeAccessPoint')).toHaveLength(1);
    if (event) await home.event(event);
    await arrive(page, /\/devices\.html/);
  }
  expect(pages.filter(address => address.includes('no_dalu'))).toEqual([]);
});

test('a phone that comes home by way of mobile data finishes the setup there', async ({ page, home }) => {
  // The phone spends some time on mobile data between the access point and home. `as const` keeps
  // the network's name a literal, as the type of the surroundings asks for.
  const detour = { lingers: 0.2, between: 'Remote_Mobile', switchTime: 2, remoteEnabled: false } as const;
  await unpack(page, home, 'Humidifier.5A4', detour);
  await page.getByRole('button', { name: 'Continue' }).click();
  await sees(page, 'Remote Access Enabled');
  await arrive(page, /\/devices\.html/);
});

test('a phone that has only touched the Wi-Fi of a device shows those at home', async ({ page, home }) => {
  const first = 'recreateControlPoint';
  // The answer comes late, which leaves time to take the phone home while the first step is still
  // open. The app then has to show the list and not an error about the lost device.
  await unpack(page, home, plug, { faults: { [`SetupPlugin ${first}`]: { late: 1 } } });
  await expect.poll(() => home.calls('SetupPlugin', first)).toHaveLength(1);
  await home.patch({ network: 'Home' });
  await arrive(page, /\/devices\.html/);
});

test('who loses a device that is joining hears how to go on', async ({ page, home }) => {
  const joins = 'connectToDeafultRouter';
  // The slower change of networks overrides the quick default, so the phone can go home while the
  // device is still joining.
  await unpack(page, home, 'Dalu.LightSwitch.19C', { switchTime: 2 });
  await expect.poll(() => home.calls('SetupPlugin', joins)).toHaveLength(1);
  await home.patch({ network: 'Home' });
  await expect(page.getByText("We've lost connection with the Dalu device.")).toBeVisible();
});

test('without remote access an ordinary setup offers to try again', async ({ page, home }) => {
  await unpack(page, home, 'Dalu.LightSwitch.19C', { remoteStatus: 'E' });
  await expect(page.getByText('Remote Access Failed')).toBeVisible();
  // The status changes from E to S before the retry, so the second attempt succeeds where the
  // first failed.
  await home.patch({ remoteStatus: 'S' });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('You can now control your Dalu devices with this phone')).toBeVisible();
});

test('a smart device that fails to register can try again, or wait', async ({ page, home }) => {
  await unpack(page, home, 'Humidifier.5A4', { remoteStatus: 'E' });
  await page.getByRole('button', { name: 'Continue' }).click();
  // Both attempts fail, because the status stays at E. "Try Again" brings the same question back
  // and "Later" goes on to the list, which makes two status calls in all.
  for (const answer of ['Try Again', 'Later']) {
    await expect(page.getByText('Remote Access Enable', { exact: true })).toBeVisible();
    await page.getByRole('button', { name: answer }).click();
  }
  await arrive(page, /\/devices\.html/);
  expect(await home.calls('DevicePlugin', 'getRegistrationStatus')).toHaveLength(2);
  // The name that was shown is the one that it got.
  expect(await names(home)).toContain('Videro® Humidifier');
});

/**
 * The phone ends up on a foreign Wi-Fi without remote access, so the registration has to come from
 * the cloud. Tests spread this first and can then replace single values.
 */
const away: Partial<Surroundings> = { afterSetup: 'Remote_WiFi', networkChanged: true, remoteEnabled: false };

for (const registration of ['none', '403', '503'] as const)
  test(`away from home a registration that ends in "${registration}" is a failure`, async ({
    page,
    home,
  }) => {
    await unpack(page, home, 'Humidifier.5A4', { ...away, registration });
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByText("We've lost connection with the Dalu device.")).toBeVisible();
    // After a failure nothing may have been saved, or the phone would hold a registration that is
    // of no use.
    expect(await home.calls('SetupPlugin', 'saveRemoteRegistration')).toHaveLength(0);
    await page.getByRole('button', { name: 'OK' }).click();
    await arrive(page, /\/devices\.html/);
  });

test('away from home the cloud registers a device as soon as it knows it', async ({ page, home }) => {
  // Unlike 403 and 503, a 400 is not final: the app keeps asking. The test waits for a second
  // request for a code before it lets the cloud know the device.
  await unpack(page, home, 'Humidifier.5A4', { ...away, registration: '400' });
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect
    .poll(async () => (await home.calls('WebServicePlugin', 'getAuthCode')).length)
    .toBeGreaterThan(1);
  const success = sees(page, 'Remote Access Enabled');
  await home.patch({ registration: 'two' });
  await success;
  await arrive(page, /\/devices\.html/);
  // The answer "two" brings two registrations, and each of them is saved.
  expect(await home.calls('SetupPlugin', 'saveRemoteRegistration')).toHaveLength(2);
});

for (const [registration, kept] of [
  ['mixed', ['phone-1', '1']],
  ['homeless', ['phone-0', '']],
] as const)
  test(`a registration without a home is kept at last, when there is no better one: ${registration}`, async ({
    page,
    home,
  }) => {
    await unpack(page, home, 'Humidifier.5A4', { ...away, registration });
    await page.getByRole('button', { name: 'Continue' }).click();
    await arrive(page, /devices\.html/);
    const saved = await home.calls('SetupPlugin', 'saveRemoteRegistration');
    // The slice takes the second and third arguments, and the third is empty for a registration
    // without a home. One entry is expected, so in the mixed case the homeless one must not be
    // saved beside the better one.
    expect(saved.map(({ args }) => args.slice(1, 3))).toEqual([kept]);
  });

test('at the last attempt, too, only the registration with a home is kept', async ({ page, home }) => {
  let attempt = 0;
  // Counts the requests on their way to the cloud. The first five get a homeless answer; at the
  // sixth the home is changed before the request goes on, so that this very answer is already the
  // mixed one.
  await page.route('**/smartSetupRegistration*', async route => {
    if (++attempt === 6) await home.patch({ registration: 'mixed' });
    await route.continue();
  });
  await unpack(page, home, 'Humidifier.5A4', { ...away, registration: 'homeless' });
  await page.getByRole('button', { name: 'Continue' }).click();
  await arrive(page, /devices\.html/);
  const saved = await home.calls('SetupPlugin', 'saveRemoteRegistration');
  expect([attempt, saved.map(({ args }) => args[2])]).toEqual([6, ['1']]);
});

test('of two registrations the phone has the one that its shell could keep', async ({ page, home }) => {
  const save = 'saveRemoteRegistration';
  const faults = { [`SetupPlugin ${save}`]: 'refuse' } as const;
  await unpack(page, home, 'Humidifier.5A4', { ...away, registration: 'two', latency: 400, faults });
  await page.getByRole('button', { name: 'Continue' }).click();
  // The first save is refused, and the fault has to go before the second one comes. The short
  // interval is there to catch the moment with exactly one call, and the latency widens it.
  await expect.poll(() => home.calls('SetupPlugin', save), { intervals: [50] }).toHaveLength(1);
  await home.patch({ faults: {} });
  await sees(page, 'Remote Access Enabled');
});

for (const [where, changes, says] of [
  [
    'another Wi-Fi',
    { network: 'Remote_WiFi', networkName: 'Corner café' },
    'Connect to your Wi-Fi and reopen',
  ],
  ['a home network that counts as changed', { network: 'Home', networkChanged: true }, 'Device not found.'],
] as const)
  test(`an appliance that is unplugged while it joins is no success on ${where}`, async ({ page, home }) => {
    const joins = 'connectToDeafultRouter';
    // Another one has been at home for long, with the name that the new one is offered.
    await home.addDevice({ kind: 'Humidifier', serial: '221430A0100009', name: 'Videro® Humidifier' });
    await page.goto('/devices.html');
    // Waits until the app has stored the older appliance as known. Otherwise the later setup could
    // take it for the new one, as both have the same name. The `?.` covers the time before
    // anything is stored.
    const isKnown = () => localStorage['dalu-discovered-devices']?.includes('221430A0100009');
    await expect.poll(() => page.evaluate(isKnown)).toBe(true);
    await unpack(page, home, 'Humidifier.5A4', { faults: { [`SetupPlugin ${joins}`]: 'silent' } });
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect.poll(() => home.calls('SetupPlugin', joins)).toHaveLength(1);
    // The call to join was never answered, and no new appliance turns up. On the return the app
    // sees just the changed network, and which one it is decides the message.
    await home.patch({ faults: {}, ...changes });
    await home.event('resume');
    await expect(page.getByText(says)).toBeVisible();
    await page.getByRole('button', { name: 'Try Again' }).click();
    await arrive(page, /\/devices\.html/);
  });

for (const ssid of ['Humidifier.5A4', 'Dalu.Link.5F9'])
  test(`${ssid}, once joined, is found through the cloud`, async ({ page, home }) => {
    await home.reset('empty');
    await unpack(page, home, ssid, { afterSetup: 'Remote_WiFi', networkChanged: true });
    // Watched from the start, because the two devices reach this text by different ways: the
    // bridge by its bulbs and a network, the humidifier by a single button.
    const success = sees(page, 'Remote Access Enabled');
    if (ssid === 'Dalu.Link.5F9') {
      await page.getByRole('button', { name: 'Add' }).click();
      await chooseWifi(page);
    } else await page.getByRole('button', { name: 'Continue' }).click();
    await success;
    await arrive(page, /\/devices\.html/);
  });

test('on mobile data with remote access, a setup goes on to the list at once', async ({ page, home }) => {
  // Discovery is refused here, and the app must get to the list all the same, without waiting for
  // the new device to be found.
  const faults = { 'SmartDevicePlugin getDevices': 'refuse' } as const;
  await unpack(page, home, 'Humidifier.5A4', { afterSetup: 'Remote_Mobile', faults });
  await page.getByRole('button', { name: 'Continue' }).click();
  await sees(page, 'Discovering your Dalu devices...');
  await arrive(page, /\/devices\.html/);
});

test('a record that names the access point is proof, whatever the device is called', async ({
  page,
  home,
}) => {
  const joins = 'connectToDeafultRouter';
  await unpack(page, home, 'Humidifier.5A4', { faults: { [`SetupPlugin ${joins}`]: 'silent' } });
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect.poll(() => home.calls('SetupPlugin', joins)).toHaveLength(1);
  const success = sees(page, 'Remote Access Enabled');
  // The name and the serial number say nothing about the new device; only this field matches the
  // access point that was joined. It has to be enough for a success, even on a foreign Wi-Fi.
  const information = { ssid: 'Humidifier.5A4' };
  await home.addDevice({ kind: 'Humidifier', serial: '221430A0100009', name: 'Study', information });
  await home.patch({ network: 'Remote_WiFi' });
  await home.event('resume');
  await success;
});

test('bulbs are found despite a refusal, and the bridge is open only while the person looks', async ({
  page,
  home,
}) => {
  const calls = async (action: string) => (await home.calls('SetupPlugin', action)).length;
  // The session still knows the network of a start away from home.
  await page.addInitScript(() => sessionStorage.setItem('NETWORK_NAME', 'No Network'));
  await home.patch({ switchTime: 0.1, faults: { 'SetupPlugin getEndDevices': 'refuse' } });
  await page.goto('/led/setup/led_setup.html');
  // At least one search has been refused by now, so the bulbs found later show that the app went
  // on searching.
  await expect.poll(() => calls('getEndDevices')).toBeGreaterThan(0);
  await home.event('pause');
  await expect.poll(() => calls('closeNetwork')).toBe(1);
  await home.patch({ faults: {} });
  await home.event('resume');
  // The bridge was opened once at the start and closed by the pause. The return makes it two.
  await expect.poll(() => calls('openNetwork')).toBe(2);
  await page.getByRole('button', { name: 'Add' }).click();

  await arrive(page, /led\/device/);
  const name = page.getByLabel('Name').first();
  await name.fill('Bedside');
  // A resume on the page for names must not wipe out what has been typed.
  await home.event('resume');
  await page.getByRole('button', { name: 'Done' }).click();
  await arrive(page, /\/devices\.html/);
  expect(await names(home)).toContain('Bedside');
});

test('a setup that ends on mobile data says how to finish it', async ({ page, home }) => {
  // `afterSetup` follows the spread, so mobile data takes the place of the foreign Wi-Fi.
  await unpack(page, home, 'Humidifier.5A4', { ...away, afterSetup: 'Remote_Mobile' });
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByText('Connect to your Wi-Fi and reopen this app.')).toBeVisible();
  await page.getByRole('button', { name: 'Open Wi-Fi Settings' }).click();
  await expect.poll(async () => (await home.state()).opened).toEqual(['Wi-Fi settings']);

  // The watch starts before the phone comes home, since the success may show only briefly. Nothing
  // is tapped after that: the change of network alone has to finish the setup.
  const success = sees(page, 'Remote Access Enabled');
  await home.patch({ network: 'Home', networkChanged: false });
  await success;
  // The registration is fetched once, even though the setup was interrupted and taken up again.
  expect(await home.calls('DevicePlugin', 'getRegistrationData')).toHaveLength(1);
});
