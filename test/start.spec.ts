/*
 * Checks which page the app opens from index.html, given the network, the setup and the calls to
 * the shell that fail. A table of situations is turned into tests, and the tests after it cover
 * what a table can't hold: returning networks, language, launch counts, resume and the back
 * button. Each test first shapes the simulated home with patch() or reset(), or cuts off its
 * bridge, then loads the page and waits with arrive() for the address it ends on.
 */
import type { Surroundings } from '../home/home.ts';
import { arrive, expect, test } from './fixtures.ts';

/**
 * A service and an action joined by a space: the form in which faults are keyed and in which the
 * table's test lists the calls made.
 */
const refresh = 'NativeUtilPlugin 5018';

/**
 * The last entry names a call that is made in this situation, and whose refusal must not lead to
 * another page. The pages are parts of real addresses, so their spelling has to match the files.
 */
const roads: [situation: string, home: Partial<Surroundings>, page: string, failing?: string][] = [
  ['at home', { network: 'Home' }, 'devices', refresh],
  [
    'at home, with a device that nobody has seen yet',
    { network: 'Home', getStarted: true },
    'devices',
    'DevicePlugin startDiscovery',
  ],
  [
    'at home, with a shell that counts no devices,',
    { network: 'Home', getStarted: true, countsDevices: false },
    'devices',
    refresh,
  ],
  ['on another Wi-Fi', { network: 'Remote_WiFi' }, 'devices', 'WebServicePlugin getAuthCode'],
  [
    'on another Wi-Fi while the cloud is down',
    { network: 'Remote_WiFi', cloudAvailable: false },
    'more/cloud_not_avaliable',
    refresh,
  ],
  ['on mobile data', { network: 'Remote_Mobile' }, 'devices', 'NativeUtilPlugin 7001'],
  [
    'on mobile data without remote access',
    { network: 'Remote_Mobile', remoteEnabled: false },
    'no_network',
    'NativeUtilPlugin 7020',
  ],
  [
    'on mobile data before any setup',
    { network: 'Remote_Mobile', getStarted: true },
    'get_started',
    'NativeUtilPlugin getNetworkName',
  ],
  ["on a camera's network", { network: 'TAVREL' }, 'tavrel/show_me_how', 'GlobalizationPlugin getLocaleName'],
  ['without a network', { network: 'No_Network' }, 'no_network', 'NetworkManagerPlugin getConnectionStatus'],
  ['on a network of no known kind', { network: 'Tin cans' as never }, 'no_network', 'NativeUtilPlugin 7017'],
];

for (const [situation, home, page, failing] of roads)
  for (const fault of [undefined, failing])
    test(`${situation} the app opens ${page}${fault ? `, also when ${fault} fails` : ''}`, async ({
      page: phone,
      home: levers,
    }) => {
      await levers.patch({ ...home, faults: fault ? { [fault]: 'refuse' } : {} });
      await phone.goto('/index.html');
      // The end of the pattern lets a hash follow but nothing else, so "devices" can't match a
      // longer file name.
      await arrive(phone, new RegExp(`/${page}\\.html(#|$)`));
      const asked = async () => (await levers.state()).calls.map(call => `${call.service} ${call.action}`);
      // Proves that the call is really made, in the undisturbed run too; otherwise a fault on it
      // would test nothing. It is polled because the call may come after the page has opened.
      if (failing) await expect.poll(asked).toContain(failing);
    });

test('a phone that can tell nothing of its network may still have one', async ({ page, home }) => {
  // Both calls are refused, so the app knows nothing of the network. It must then try the device
  // list and not claim that there is no connection.
  await home.patch({ faults: { 'NativeUtilPlugin 7017': 'refuse', 'DevicePlugin 2012': 'refuse' } });
  await page.goto('/index.html');
  await arrive(page, /devices\.html/);
});

test('before any setup and with nothing found at home, the app says how to begin', async ({ page, home }) => {
  // In the table, the same getStarted at home leads to the device list, because discovery finds
  // something there. In the empty home it finds nothing, so the setup flag stays and the app shows
  // how to begin.
  await home.reset('empty');
  await home.patch({ getStarted: true });
  await page.goto('/index.html');
  await arrive(page, /get_started/);
  expect((await home.state()).getStarted).toBe(true);

  await page.getByRole('button', { name: 'Get Started' }).tap();
  await page.getByRole('button', { name: 'Heater' }).tap();
  await expect(page.getByText('Enable Dalu on the Heater')).toBeVisible();
  // Two steps back, named after the screens they leave: the instructions, then the choice of
  // devices.
  for (const _ of ['steps', 'devices']) await page.getByRole('button', { name: 'Back' }).tap();
  await arrive(page, /get_started/);
});

test('away from home without remote access the screen says what to do', async ({ page, home }) => {
  await home.patch({ network: 'Remote_Mobile', remoteEnabled: false });
  await page.goto('/index.html');
  await expect(
    page.getByText('You can only turn on Remote Access from within your home network.'),
  ).toBeVisible();
});

test('the app goes on by itself when the network returns', async ({ page, home }) => {
  await home.patch({ network: 'No_Network', loss: 'airplaneMode' });
  await page.goto('/index.html');
  await arrive(page, /no_network/);
  // Nothing is tapped or reloaded here: the change of network alone must take the app off the
  // page.
  await home.patch({ network: 'TAVREL' });
  await arrive(page, /show_me_how/);
});

test('without a shell the app leads to a screen with a way on', async ({ page }) => {
  // Without this script no call to the shell can be answered, and the app must not wait for one
  // forever.
  await page.route('**/home/bridge.js', route => route.abort());
  await page.goto('/index.html');
  await arrive(page, /no_network/);
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
});

test("the phone's language is shown from the second page on, and names are shown as they are", async ({
  page,
  home,
}) => {
  await home.patch({
    locale: 'fr_FR',
    networkName: '<b>Maple</b> & Söhne',
    faults: { 'NativeUtilPlugin 7017': 'silent' },
  });
  await page.goto('/index.html');
  await expect(page.locator('#connected_to')).toHaveText('Connected to <b>Maple</b> & Söhne');
  // The first page is still in English and only stores the language. Reloading before it is stored
  // would show English again. The shell's fr_FR becomes fr-FR in the lang attribute.
  await expect.poll(() => page.evaluate(() => localStorage.DEVICE_LANG)).toBe('fr_FR');
  await page.reload();
  await expect(page.locator('#connected_to')).toHaveText('connecté à <b>Maple</b> & Söhne');
  await expect(page.locator('html')).toHaveAttribute('lang', 'fr-FR');
});

test('the list looks for devices in the language of the phone, at the very first start too', async ({
  page,
  home,
}) => {
  await home.patch({ locale: 'de_DE' });
  await page.goto('/index.html');
  await arrive(page, /devices\.html/);
  await expect(page.locator('#lookingForDevices')).toHaveText('Suche nach Geräten...');
});

test("launches are counted, and a count that can't be read is left alone", async ({ page, home }) => {
  // The home keeps its preferences between the launches, so two readable counts are written back
  // as 1 and 2. When the third read is refused, nothing is written; starting over from 1 would
  // destroy the count.
  for (const fault of [null, null, 'refuse'] as const) {
    await home.patch({ network: 'TAVREL', faults: { 'SharedPreferencesPlugin get': fault } });
    await page.goto('/index.html');
    await arrive(page, /show_me_how/);
  }
  expect((await home.calls('SharedPreferencesPlugin', 'set')).map(({ args }) => args[2])).toEqual([1, 2]);
});

test("the camera's slides are left by the back button, which the start page would undo", async ({
  page,
  home,
}) => {
  await home.patch({ network: 'TAVREL' });
  await page.goto('/index.html');
  await expect(page.getByRole('heading', { name: 'Show Me How' })).toBeVisible();
  // Each poll presses the back button again, so a press that comes before the page listens does no
  // harm.
  await expect.poll(async () => (await home.event('backbutton')).opened).toContain('exit');
});

test('resume starts over, back leaves the app', async ({ page, home }) => {
  await home.patch({ network: 'TAVREL' });
  await page.goto('/index.html');
  await arrive(page, /show_me_how/);
  // Set only after the first start has arrived, so that the restarted page stays on index and can
  // receive the back button.
  await home.patch({ faults: { 'NativeUtilPlugin 7017': 'silent' } });
  await home.event('resume');
  await arrive(page, /index/);
  // One call belongs to the first start and one to the restart. Waiting for the second makes sure
  // that the new page is running before the button is pressed.
  await expect.poll(() => home.calls('NativeUtilPlugin', '7017')).toHaveLength(2);
  await home.event('backbutton');
  await expect.poll(async () => (await home.state()).opened).toEqual(['exit']);
});
