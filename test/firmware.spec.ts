/*
 * Drives the firmware update through a simulated home, from the first offer to the popup that
 * closes a run. Two times are moved apart from each other: page.clock moves the app's timers, such
 * as the first search and its timeouts, while home.advance moves the devices through download,
 * upgrade and restart. A flow releases firmware or patches a version first, then accepts the
 * offer, and reads the outcome from tiles, popups and the recorded plugin calls. Where the fake
 * clock is used, it is installed before the page loads, so that the app's timers start on it.
 */
import type { Page } from '@playwright/test';
import { configValue } from '../www/js/common/constants/rules.ts';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { button } from './lookups.ts';
import { begin, openRules, tap } from './rule_screens.ts';

const plug = 'uuid:Socket-1_0-221430K1200102';
const link = 'uuid:Bridge-1_0-231447B0100601';
const desk = '94103EF6BF428604';
const bedside = '94103EF6BF428603';

/**
 * The hash opens the update screen straight away, so the list of devices hasn't been loaded before
 * it.
 */
const SCREEN = '/devices.html#page/dalu_devices/showFirmwareUpdate';

/**
 * A strict locator fails on several matches, so the first element with this udn stands for the
 * device.
 */
const tile = (page: Page, udn: string) => page.locator(`[data-udn="${udn}"]`).first();
const popup = (page: Page, name: string) => page.getByRole('alertdialog', { name });
const badge = (page: Page) => button(page, 'New Firmware Available');
const calls = (home: Levers, action: string) => home.calls('FirmwareUpdatePlugin', action);
/**
 * Gives one inner list of udns per start, in the order in which they were sent. [[plug], [desk]]
 * would be two runs of one device, and [[plug, desk]] a single run of both.
 */
const started = async (home: Levers) =>
  (await calls(home, 'doFirmwareUpdate')).map(({ args }) =>
    args.map(entry => (entry as { udn: string }).udn),
  );

async function openList(page: Page): Promise<void> {
  await page.goto('/devices.html');
  await expect(tile(page, desk)).toContainText('Desk');
  // Flows move the clock or tap right after this, so the release notes have to be in the session
  // first. After a restart the session is empty and this waits anew; after a plain reload the old
  // entry is still there.
  await page.waitForFunction(() => sessionStorage.getItem('releaseNote'));
}

async function accept(page: Page): Promise<void> {
  await button(page, 'Accept & Upgrade').tap();
  // A ratio of 1 asks for the whole text to be on the screen, not just an edge of it.
  await expect(page.getByText('Update in progress...')).toBeInViewport({ ratio: 1 });
  await expect(page.locator('.spinnerOverlay')).toHaveCount(0);
}

/** The app is closed, and opened again: its session is gone, and what it has stored isn't. */
async function restart(page: Page, meanwhile?: () => Promise<unknown>): Promise<void> {
  // This has to run while the app's page is still open, because about:blank has no access to the
  // app's storage. Navigation alone would keep the session, as the tab stays the same.
  await page.evaluate(() => sessionStorage.clear());
  await page.goto('about:blank');
  // No page of the app is loaded at this point, so it can't hear of what happens in the home and
  // has to work it out at the next start.
  await meanwhile?.();
  await openList(page);
}

test('a plug, a bridge and its bulbs are followed to the end, through a restart and a failure', async ({
  page,
  home,
}) => {
  test.slow();
  // Three devices get through, and the desk bulb is released on its own below so that its upgrade
  // can fail within the same run.
  await home.releaseFirmware({ udns: [plug, link, bedside] });
  await home.releaseFirmware({ udns: [desk], outcome: 'upgrade' });
  await page.clock.install();
  await openList(page);
  // The first search comes a minute after the start. This one was too short for it.
  await page.clock.fastForward(30_000);
  // The reload drops the timer with its 30 seconds, so the next search needs the full 60 seconds
  // again.
  await page.reload();
  await openList(page);
  await page.clock.fastForward(60_000);
  await popup(page, 'New Firmware Available').getByRole('button', { name: 'Yes' }).tap();
  await expect(page.locator('.releaseNotesContainer article')).toHaveCount(4);
  await expect(page.locator('.releaseNotesContainer li')).toHaveCount(8);
  await accept(page);
  // All four devices go out in one call, and the comparison includes their order, which isn't the
  // order of release.
  expect(await started(home)).toEqual([[bedside, desk, plug, link]]);
  // Leaving the screen doesn't end the run. Its progress moves to the tiles, and the badge goes
  // because nothing is left to offer.
  await home.event('backbutton');
  await expect(page.locator('.smart-overlay')).toHaveCount(0);
  await expect(badge(page)).toHaveCount(0);
  await expect(tile(page, link)).toContainText('Updating Dalu Link');

  // The home moves by 50, 40, 20 and 30, 140 in all. After the first 50 the plug is done while the
  // desk bulb still downloads.
  await home.advance(50);
  await expect(tile(page, plug)).toContainText('Upgraded');
  await expect(tile(page, desk)).toContainText('downloading...');
  await restart(page, () => home.advance(40));
  // At this moment the tile may show the bulb's own failure or already the progress of its bridge,
  // and both are right.
  await expect(tile(page, desk)).toContainText(/Upgrade failed|link/);
  await home.advance(20);
  await expect(tile(page, bedside)).toContainText('link upgrading...');
  await home.advance(30);
  // The popup's text is read without a gap between its parts, so this also proves that Desk comes
  // first in the list of failures.
  await expect(popup(page, 'Update Failed')).toContainText('try again.Desk');
  await expect(tile(page, bedside)).toContainText('Link upgraded');
  // The bridge has a tile of its own during its update, and loses it when that is over.
  await expect(tile(page, link)).toBeHidden();
  // Reports about other devices may stand beside this one, as the list just has to contain it.
  expect(await calls(home, 'sendUpdateStatus')).toContainEqual(
    expect.objectContaining({ args: [{ udn: desk, status: 5 }] }),
  );

  // Released before the popup is closed, so that the retry has something to offer. Without an
  // outcome the update succeeds.
  await home.releaseFirmware({ udns: [desk] });
  await button(page, 'OK').tap();
  await button(page, 'Not Now').tap();
  await badge(page).tap();
  await accept(page);
  // The second start must hold the failed bulb alone; the three that succeeded aren't sent again.
  expect((await started(home))[1]).toEqual([desk]);
  await home.advance(50);
  await popup(page, 'Update Complete').getByRole('button').tap();
  await expect(page.locator('.smart-overlay')).toHaveCount(0);
  await expect(tile(page, desk)).toContainText('Upgraded');
  // The word of success is temporary. Two minutes later the tile is back to normal.
  await page.clock.fastForward(120_000);
  await expect(tile(page, desk)).not.toContainText('Upgraded');
  await expect(badge(page)).toHaveCount(0);
});

test('opened before any search, the screen looks for itself, and old firmware gets fit for rules', async ({
  page,
  home,
}) => {
  await page.goto(SCREEN);
  await expect(page.getByText('No new firmware was found')).toBeVisible({ timeout: 15_000 });
  await expect(button(page, 'Accept & Upgrade')).toBeDisabled();

  // Nothing is released here. The old version by itself is enough for the next search to come up
  // with an offer.
  await home.patchDevice(plug, { properties: { firmwareVersion: 'DALU_WW_2.00.2776' } });
  await button(page, 'Look Again').tap();
  await accept(page);
  // The screen already shows the offer, so the popup for it must not come up on top.
  await expect(popup(page, 'New Firmware Available')).toHaveCount(0);
  const { devices } = await home.advance(50);
  await popup(page, 'Update Complete').getByRole('button').tap();
  await expect(tile(page, plug)).toBeVisible();
  await expect(page.locator('#headerComponent')).toBeVisible();
  const { firmwareVersion } = devices.find(({ information }) => information.udn === plug)!.properties;
  // The build is the third part between the dots: DALU_WW_2.00.2776 gives DALU_WW_2, 00 and 2776.
  // After the update it has to reach the highest build that any entry of configValue asks for.
  const build = Number(firmwareVersion!.split('.')[2]);
  expect(build).toBeGreaterThanOrEqual(Math.max(...Object.values(configValue)));
});

test('a search without an answer and a start that is refused or unanswered say so, and start no run', async ({
  page,
  home,
}) => {
  await home.releaseFirmware({ udns: [plug] });
  await home.patch({ faults: { 'FirmwareUpdatePlugin getAvailableUpdates': 'silent' } });
  await page.clock.install();
  await page.goto(SCREEN);
  // The call must have gone out before the clock moves on, or the 15 seconds would pass before the
  // app has begun to wait.
  await expect.poll(() => calls(home, 'getAvailableUpdates'), { timeout: 15_000 }).toHaveLength(1);
  await page.clock.fastForward(15_000);
  await expect(page.getByText('We couldn’t look for new firmware.')).toBeVisible();

  // From here on the search has to answer again, since the offer that is accepted below comes from
  // Look Again.
  await home.patch({ faults: { 'FirmwareUpdatePlugin doFirmwareUpdate': 'refuse' } });
  await button(page, 'Look Again').tap();
  await button(page, 'Accept & Upgrade').tap();
  await expect(page.getByText('The update couldn’t be started.')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  await home.patch({ faults: { 'FirmwareUpdatePlugin doFirmwareUpdate': 'silent' } });
  // The next tap goes to the same button as the last one, so slowFinger adds no time for it.
  // Without this second it could pass for an accidental double tap.
  await page.clock.fastForward(1_000);
  await button(page, 'Accept & Upgrade').tap();
  // The old message must be gone first; otherwise the check after the timeout could be met by the
  // refusal before it.
  await expect(page.getByText('The update couldn’t be started.')).toBeHidden();
  await page.clock.fastForward(15_000);
  await expect(page.getByText('The update couldn’t be started.')).toBeVisible();
  // A start that failed leaves no trace in the lasting storage, so a later launch finds no run to
  // follow.
  expect(await page.evaluate(() => localStorage.getItem('firmwareUpdateInProgress'))).toBeNull();
});

test('a device that never comes back has failed after an hour, and searches go on', async ({
  page,
  home,
}) => {
  // With this outcome the plug gets as far as upgrading and then stays away.
  await home.releaseFirmware({ udns: [plug], outcome: 'restart' });
  await page.clock.install();
  await page.goto(SCREEN);
  await accept(page);
  await home.advance(40);
  await expect(tile(page, plug)).toContainText('upgrading...');
  await restart(page);
  await expect(tile(page, plug)).toContainText('upgrading...');
  // Two hours and a minute, well past the hour after which the run counts as failed.
  await page.clock.fastForward('02:01:00');
  await expect(popup(page, 'Update Failed')).toContainText('Kitchen fan');
  const before = (await calls(home, 'getAvailableUpdates')).length;
  // Unlike fastForward, runFor fires every timer that falls due on the way, as often as it is due,
  // so repeated searches really take place.
  await page.clock.runFor(10_000);
  await expect.poll(async () => (await calls(home, 'getAvailableUpdates')).length).toBeGreaterThan(before);
  await expect(tile(page, plug)).toContainText('Not Detected');
  // A further start must neither take the failed run up again nor show the plug as upgrading.
  await restart(page);
  await page.clock.runFor(5_000);
  await expect(tile(page, plug)).toContainText('Not Detected');
});

test("devices that never came back from another phone's update are missed in the end", async ({
  page,
  home,
}) => {
  // Puts a device into the middle of an update that this app didn't start, so it has no run of its
  // own to judge it by.
  const stick = (udn: string, fwStatus: string) =>
    home.patchDevice(udn, { properties: { isDiscovered: 'false', fwStatus } });
  await Promise.all([stick(plug, '5'), stick('94103EF6BF428601', '3'), stick(link, '3')]);
  await page.clock.install();
  await openList(page);
  // After 31 seconds the bridge is still given time and has no tile. A minute later, at 91
  // seconds, it is shown, and the plug counts as missing.
  await page.clock.runFor(31_000);
  await expect(tile(page, link)).toBeHidden();
  await page.clock.runFor(60_000);
  await expect(tile(page, plug)).toContainText('Not Detected');
  await expect(tile(page, link)).toBeVisible();
  await expect(tile(page, '1418908500')).toContainText(/unavailable device|Not Detected/);
});

test('a rule that waited for firmware runs after the update, without a visit to the rules', async ({
  page,
  home,
}) => {
  test.slow();
  await home.patchDevice(plug, { properties: { firmwareVersion: 'DALU_WW_2.00.2776' } });
  await openRules(page);
  await begin(page, 'away');
  await page.getByText('Kitchen fan').tap();
  await tap(page, 'Save');
  await tap(page, 'Update Now');
  await arrive(page, /showFirmwareUpdate/);
  // The plug's days joined into one text. A bar turns up in it only once a rule has been written
  // to the plug.
  const week = async () => (await home.state()).schedules[plug]?.join('') ?? '';
  expect(await week()).not.toContain('|');
  await accept(page);
  await home.advance(50);
  await expect.poll(week, { timeout: 20_000 }).toContain('|');
  // The list must hold exactly one rule, and that one must be switched on.
  await expect.poll(async () => (await home.state()).rules).toMatchObject([{ State: '1' }]);
});

test('a run that went by while the app was closed has succeeded', async ({ page, home }) => {
  await home.releaseFirmware({ udns: [plug, desk] });
  await page.goto(SCREEN);
  await accept(page);
  // A whole day passes for the home, but the browser's clock isn't moved along. The run must be
  // judged by what the devices say.
  await restart(page, () => home.advance(86_400));
  await expect(popup(page, 'Update Complete')).toBeVisible();
});

test('the screens of an address go with it', async ({ page, home }) => {
  await home.releaseFirmware({ udns: [plug] });
  await openList(page);
  // Loads the screen from within the app, on top of a list that is already there, instead of
  // opening its address.
  await page.evaluate(() => window.loadView!('page/dalu_devices/showFirmwareUpdate'));
  await accept(page);
  await home.event('backbutton');
  await expect(page.locator('.smart-overlay')).toHaveCount(0);
  await expect(button(page, 'Edit')).toBeVisible();
  // An inert container takes no touches, so one that was left behind would make the visible list
  // useless.
  await expect(page.locator('#mainContainer')).not.toHaveAttribute('inert');
});

test("a group's tile speaks for all its bulbs, and for their bridge", async ({ page, home }) => {
  const group = tile(page, '1418908500').locator('.row-tile').first();
  // One bulb of the group fails at the download while the other gets through, so the tile has two
  // different stories to sum up.
  await home.releaseFirmware({ udns: ['94103EF6BF428601'], outcome: 'download' });
  await home.releaseFirmware({ udns: ['94103EF6BF428602'] });
  await page.goto(SCREEN);
  await accept(page);
  await home.advance(32);
  await restart(page);
  await expect(group).toContainText('upgrading...');
  await home.advance(20);
  await expect(popup(page, 'Update Failed')).toContainText('try again.Floor lamp');
  await expect(group).toContainText('download failed');

  await home.releaseFirmware({ udns: [link] });
  // Starts the bridge's update past the app's own screen. The function runs in the browser and
  // can't see link, hence the argument; Boolean merely serves as a callback that does nothing.
  await page.evaluate(udn => {
    const shell = window.nativeBridge!;
    shell.exec(Boolean, Boolean, 'FirmwareUpdatePlugin', 'doFirmwareUpdate', [{ udn, url: 'elsewhere' }]);
  }, link);
  await expect(group).toContainText('link waiting...');
  await home.advance(32);
  await expect(group).toContainText('link upgrading...');
  // The bulbs depend on the bridge, yet its upgrade must not make the group look lost.
  await expect(group).not.toContainText('Not Detected');
  await home.advance(20);
  await expect(group).toContainText('Link upgraded');
});

test('both menus lead to the screen, and its chevron to More', async ({ page, home }) => {
  await home.releaseFirmware({ udns: [plug] });
  await page.clock.install();
  await openList(page);
  await page.clock.fastForward(60_000);
  // The popup has to be out of the way before the menu can be tapped.
  await button(page, 'Not Now').tap();
  await page.locator('#headerComponent .menu').tap();
  await page.locator('#firmwareUpdate').tap();
  await button(page, 'Back').tap();
  await arrive(page, /more_menu/);
  await page.locator('#firmwareUpdate').tap();
  await accept(page);
  await home.event('backbutton');
  await arrive(page, /more_menu/);
  await expect(page.locator('#remoteAccess')).toBeVisible();
  // While a run is going on there is nothing to offer, so the menu loses its entry.
  await expect(page.locator('#firmwareUpdate')).toBeHidden();
});

test('an offer that is accepted while it is still being read from its store starts', async ({
  page,
  home,
}) => {
  // Runs in the browser, so it can't use anything from this module. It counts the documents in the
  // database that PouchDB keeps in IndexedDB under its own prefix.
  const storedOffers = () =>
    new Promise(resolve => {
      const opening = indexedDB.open('_pouch_firmwareUpdateDB');
      opening.onsuccess = () => {
        const counting = opening.result.transaction('document-store').objectStore('document-store').count();
        counting.onsuccess = () => resolve(counting.result);
      };
    });
  await home.releaseFirmware({ udns: [plug] });
  await page.goto(SCREEN);
  await expect(button(page, 'Accept & Upgrade')).toBeEnabled();
  // The offer must be stored before the page is left, or the second visit would have nothing to
  // read.
  await expect.poll(() => page.evaluate(storedOffers)).toBe(1);
  await page.goto('about:blank');

  // The store's library comes only after the tap.
  const tapping = button(page, 'Accept & Upgrade').tap();
  // The tap was set going before the page opens and waits for its button. Holding the library back
  // until then makes sure that the tap comes before the stored offer can be read.
  await page.route('**/assets/index.es-*.js', route => tapping.then(() => route.continue()));
  await page.goto(SCREEN);
  await expect(page.getByText('Update in progress...')).toBeVisible();
  // One start with one device: the early tap is neither lost nor carried out twice.
  expect(await started(home)).toEqual([[plug]]);
});
