/*
 * Drives the device list in a browser against a simulated home, and checks the text and look of
 * the sensor, camera and module tiles. A test first sets the state of the home, then opens the
 * list, and from there changes the home or taps the page and waits for the tile to follow. What
 * the app asked for is read back from the home, through its calls, its state or the device's
 * record. Where a text depends on time, the test takes over the page's clock, and the moment at
 * which it does so matters.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { itemOf, recordOf, sent } from './lookups.ts';

const STAIRS = 'uuid:Sensor-1_0-221430L0100106';
const CAMERA = 'uuid:TavrelHDv1-1_0-221430N0100107';
const MODULE = 'uuid:Vantor-1_0-221430M0100108';
/**
 * `map` returns an array of unknown length, so the cast tells the compiler that there are exactly
 * four strings. The last digit comes from the number: WINDOW ends in B1 and ALARM in B4.
 */
const [WINDOW, CELLAR, KEYS, ALARM] = [1, 2, 3, 4].map(n => `94103EF6BF4286B${n}`) as [
  string,
  string,
  string,
  string,
];

const line = (page: Page, udn: string) => itemOf(page, udn).locator('.description > span').first();

/**
 * Scrolling to the heading also waits until the tile exists, so callers can go on with the tile at
 * once. Levers that should count as the starting state have to be pulled before this.
 */
async function open(page: Page, udn: string) {
  await page.goto('/devices.html');
  await itemOf(page, udn).locator('h1').scrollIntoViewIfNeeded();
}

/**
 * Works only after `open`. `exact` is needed because a role name otherwise matches as a part of
 * longer names.
 */
async function edit(page: Page, udn: string) {
  await page.getByRole('button', { name: 'Edit', exact: true }).tap();
  await itemOf(page, udn).locator('.edit_device').tap();
}

test('motion that is going on shows at the start, and the tile follows it', async ({ page, home }) => {
  await home.pull(STAIRS, 'motion', true);
  await open(page, STAIRS);
  await expect(line(page, STAIRS)).toHaveText('Motion');
  await home.pull(STAIRS, 'motion', false);
  await expect(line(page, STAIRS)).toHaveText('No Motion');

  // The clock is taken over only after the page has loaded. The pause must lie ahead of the page's
  // running time, hence the five seconds. From then on timers stand still, so the short-lived
  // greeting stays until `runFor` moves them.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 5_000);
  for (const [isOver, text] of [
    [false, 'Motion'],
    [true, 'No Motion'],
  ] as const) {
    // The first round leaves the motion on, so it has to go off first. Without that the next pull
    // would be no change, and no greeting would be due.
    await home.pull(STAIRS, 'motion', false);
    await home.pull(STAIRS, 'motion', true);
    await expect(line(page, STAIRS)).toHaveText('Oooh, I sense motion!');
    // In the second round the motion ends while the greeting is still up. The text must change
    // before the clock moves, and the greeting's timer must not bring "Motion" back a second
    // later.
    if (isOver) {
      await home.pull(STAIRS, 'motion', false);
      await expect(line(page, STAIRS)).toHaveText(text);
    }
    await page.clock.runFor(1_000);
    await expect(line(page, STAIRS)).toHaveText(text);
  }
});

test('a sensor changes its words when the phone leaves home, and when it is back', async ({ page, home }) => {
  await home.pull(STAIRS, 'motion', true);
  await open(page, STAIRS);
  await expect(line(page, STAIRS)).toHaveText('Motion');
  await home.patch({ network: 'Remote_Mobile' });
  await expect(line(page, STAIRS)).toHaveText(/^Motion sensed/);
  await home.patch({ network: 'Home' });
  await expect(line(page, STAIRS)).toHaveText('Motion');
});

test('away from home a sensor says when it last sensed motion, also the next day, and invents none', async ({
  page,
  home,
}) => {
  await home.patch({ network: 'Remote_Mobile' });
  // Months count from zero, so this is 1 March 2025, 20:30, and February in the table below is
  // month 1.
  await page.clock.setFixedTime(new Date(2025, 2, 1, 20, 30));
  await open(page, STAIRS);
  await expect(line(page, STAIRS)).toHaveText('No Motion');
  // The order matters. 28 February is the day before the fixed date and gives "yesterday", while 1
  // February gives a date. The undefined moment is sent as an empty text and must leave "Feb 01"
  // from the row before.
  for (const [moment, text] of [
    [new Date(2025, 1, 28, 15, 4), 'Motion sensed: 03:04 PM yesterday'],
    [new Date(2025, 1, 1, 9, 5), 'Motion sensed: Feb 01'],
    [undefined, 'Motion sensed: Feb 01'],
    [new Date(2025, 2, 1, 0, 5), 'Motion sensed: 12:05 AM'],
  ] as const) {
    // The name differs in each round and shows that the update has arrived. Two neighbouring rows
    // expect the same text, so the text alone could pass before the page had handled the second
    // one.
    const friendlyName = `At ${moment}`;
    // The attribute is in seconds, while `getTime` gives milliseconds.
    const statusTS = moment && moment.getTime() / 1000;
    await home.patchDevice(STAIRS, {
      attributes: { statusTS: statusTS ?? '' },
      properties: { friendlyName },
    });
    await expect(itemOf(page, STAIRS)).toContainText(friendlyName);
    await expect(line(page, STAIRS)).toHaveText(text);
  }
  // No new report goes with the new day. The page has to renew the text by itself within the
  // minute that is run here.
  await page.clock.setFixedTime(new Date(2025, 2, 2, 7));
  await page.clock.runFor(60_000);
  await expect(line(page, STAIRS)).toHaveText('Motion sensed: 12:05 AM yesterday');
});

test("a tap on a camera offers its app, and opens it once it's there", async ({ page, home }) => {
  await open(page, CAMERA);
  const offer = page.getByRole('button', { name: 'Get it Now' });
  await line(page, CAMERA).tap();
  await offer.tap();
  await expect(offer).toBeHidden();

  await home.patch({ hasCameraApp: true });
  await line(page, CAMERA).tap();
  // The list of opened things keeps its order: the first tap, without the app, led to the store
  // page, and the second to the app itself.
  await expect
    .poll(async () => (await home.state()).opened)
    .toEqual(["The camera app's store page", `The camera app, at ${CAMERA}`]);
  expect((await home.calls('DevicePlugin', '9105'))[1]!.args).toEqual(['null', CAMERA, 1]);
  await expect(page.getByRole('progressbar')).toBeHidden();
  await expect(offer).toBeHidden();
});

test("a camera's editor leads to its app, and leaves the hidden part of its name", async ({ page, home }) => {
  // The tile shows what stands before the semicolon. The record must still hold the whole text
  // after the editor has closed, even though nothing was typed there.
  const friendlyName = 'Porch;LoginName=ann';
  await home.patchDevice(CAMERA, { properties: { friendlyName } });
  await home.patch({ hasCameraApp: true, faults: { 'DevicePlugin 9105': 'refuse' } });
  await open(page, CAMERA);
  await expect(itemOf(page, CAMERA).locator('h1')).toHaveText('Porch');
  await edit(page, CAMERA);
  await page.getByRole('button', { name: 'Advance Options' }).tap();
  await page.getByRole('button', { name: 'Back' }).tap();
  await page.locator('.done-btn').tap();
  await expect(page.locator('.done-btn')).toBeHidden();
  expect((await recordOf(home, CAMERA)).properties.friendlyName).toBe(friendlyName);
});

test('the sensors behind the bridge show how they are, and follow its events', async ({ page, home }) => {
  await page.clock.install();
  await home.pull(WINDOW, 'open', true);
  await open(page, ALARM);
  // `String.raw` keeps the backslashes for the regular expression. The closing `$` rules out a
  // text that goes on with "yesterday".
  const time = String.raw`Motion sensed: \d+:\d\d [AP]M$`;
  // Each look must be absent before the pull and there once after it. The last row relies on the
  // first, which closed the window: its text stays "Closed", and only the look changes.
  for (const [udn, before, lever, position, after, look] of [
    [WINDOW, 'Open', 'open', false, 'Closed', '.door-Closed'],
    [CELLAR, 'No Motion', 'motion', true, new RegExp(`^${time}`), '.LedBrihtnesscolorChange'],
    [KEYS, 'Home', 'home', false, new RegExp(`^${time}`), '.fobAwayIcon[aria-label=Away]'],
    [ALARM, 'All quiet', 'alarm', true, 'Alarm detected', '.alarmDetectedIcon'],
    [WINDOW, 'Closed', 'armed', false, 'Closed', '.tamaru_off'],
  ] as const) {
    await expect(line(page, udn)).toHaveText(before);
    await expect(itemOf(page, udn).locator(look)).toHaveCount(0);
    await home.pull(udn, lever, position);
    await expect(line(page, udn)).toHaveText(after);
    await expect(itemOf(page, udn).locator(look)).toHaveCount(1);
  }
  await expect(itemOf(page, WINDOW)).toContainText('Disarmed');

  // Only the last digit of a state counts, and only this type of notice.
  for (const [notifyType, state] of [
    ['SensorChange', 10],
    ['Other', 1],
  ])
    await page.evaluate(
      `sensorEvents.sensorChangeEvent('${JSON.stringify({ notifyType, subDeviceID: ALARM, capabilityId: '10020', state })}')`,
    );
  // The alarm was still on from the table. The 10 ends in 0 and quiets it, and the 1 that follows
  // is of another type, so it must not raise it again.
  await expect(line(page, ALARM)).toHaveText('All quiet');
  await expect(itemOf(page, ALARM).locator('.alarmDetectedIcon, .alarmDetectedTxtColor')).toHaveCount(0);

  // One day in milliseconds. The motion in the cellar was sensed during the table, so it now
  // belongs to yesterday.
  await page.clock.setFixedTime(Date.now() + 86_400_000);
  await page.clock.runFor(60_000);
  await expect(line(page, CELLAR)).toHaveText(/yesterday$/);
});

test('a module is switched, and its editor makes it a momentary one with a sensor', async ({
  page,
  home,
}) => {
  await open(page, MODULE);
  const power = page.getByRole('switch', { name: 'Garage door' });
  await expect(line(page, MODULE)).toHaveText('Toggle');
  await power.tap();
  await expect(power).toBeChecked();
  await home.pull(MODULE, 'power', false);
  await expect(power).not.toBeChecked();

  await edit(page, MODULE);
  for (const [row, option, values] of [
    ['Sensor', 'Yes', { sensorPresent: 1 }],
    ['Switch Type', 'Momentary', { switchMode: 1 }],
  ] as const) {
    // Each row is opened while collapsed, and the loop waits until its value has been sent before
    // it goes to the next.
    await page.getByRole('button', { name: row, expanded: false }).tap();
    await page.getByRole('radio', { name: option }).tap();
    await expect.poll(() => sent(home)).toContainEqual(values);
  }
  await page.locator('.done-btn').tap();
  await expect(line(page, MODULE)).toHaveText('Sensor not triggered');
  await home.pull(MODULE, 'triggered', true);
  await expect(line(page, MODULE)).toHaveText('Sensor triggered');

  await power.tap();
  // The switch goes on and then off by itself. The last message is still the one that switched it
  // on, so the app sent nothing for the way back.
  await expect(power).toBeChecked();
  await expect(power).not.toBeChecked();
  expect((await sent(home)).at(-1)).toEqual({ switch: 1 });
});

test('a setting that the module refuses goes back, and the app says so', async ({ page, home }) => {
  await open(page, MODULE);
  await home.patchDevice(MODULE, { fault: 'refuse' });
  await edit(page, MODULE);
  await page.getByRole('button', { name: 'Switch Type' }).tap();
  await page.getByRole('radio', { name: 'Momentary' }).tap();
  await expect(page.getByRole('alertdialog')).toContainText("can't complete your request");
  // The dialog is closed first, and then the row must show the value from before the choice.
  await page.getByRole('alertdialog').getByRole('button').tap();
  await expect(page.getByRole('button', { name: 'Switch Type' })).toContainText('Toggle');
});

test('away from home a momentary relay goes back without a report, and a tap only ever closes it', async ({
  page,
  home,
}) => {
  await home.patch({ network: 'Remote_Mobile' });
  await home.pull(MODULE, 'type', '1');
  await open(page, MODULE);
  await expect(line(page, MODULE)).toHaveText('Momentary Connection');
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 5_000);
  const power = page.getByRole('switch', { name: 'Garage door' });
  // Plays a report from outside that the relay has closed. It goes straight to the page, so it
  // adds nothing to what `sent` returns.
  const close = async () => {
    await page.evaluate(
      `smartDevicePlugin.onDeviceUpdated(${JSON.stringify({ information: { udn: MODULE }, attributes: { switch: '1' } })})`,
    );
    await expect(power).toBeChecked();
  };
  await close();
  // No report of an open relay comes. Half a second on the paused clock is enough for the switch
  // to go back.
  await page.clock.runFor(500);
  await expect(power).not.toBeChecked();

  await close();
  // The switch still shows as on here, so an ordinary switch would send 0. The one message in the
  // list comes from this tap, and it is a 1.
  await power.tap();
  await page.clock.runFor(100);
  await expect.poll(() => sent(home)).toEqual([{ switch: 1 }]);
});
