/*
 * Plays through the life of a lighting group in the list of devices: made by dropping one tile on
 * another, renamed, switched, joined and broken apart. A flow sets up a simulated home, drags with
 * a real pointer, and then compares three views: the list on the page, the groups that the bridge
 * holds, and the calls that the app has sent. Faults at the bridge, such as refusing, keeping
 * silent or answering late, check that the page goes back to what the bridge really has. Later
 * flows follow the rules that belong to a group, and its light and firmware as its tile sums them
 * up.
 */
import type { Page } from '@playwright/test';
import { fingerOn } from './finger.ts';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { button, power } from './lookups.ts';
import { begin, listed, save } from './rule_screens.ts';

const BRIDGE = 'uuid:Bridge-1_0-231447B0100601';
/** Seconds until a slow shell tells that a bulb has changed its group. */
const SLOW = 30;
/**
 * Bulbs have one letter as their name, and open gives them their udn with this, so a string such
 * as ABC can stand for three devices.
 */
const udnOf = (name: string) => `BULB${name}`;

/**
 * The name has to match exactly, or a search for A would also find every other tile with that
 * letter in it.
 */
const item = (page: Page, name: string) =>
  page.locator('li.isApp', { has: page.locator('.description h1').getByText(name, { exact: true }) });
const editor = (page: Page) => page.locator('.dalu_edit_device.smart-overlay');
const field = (page: Page) => page.getByPlaceholder('Group Name');
const rows = (page: Page) => page.locator('.groupItemName:visible');
/**
 * The arguments of each call in the order of sending, so a flow can check both what was sent and
 * how often.
 */
const sent = async (home: Levers, action: string) =>
  (await home.calls('SmartDevicePlugin', action)).map(({ args }) => args);

/** The list from the top, a group with its count: "A Hall:2 Plug". */
const shows = (page: Page, list: string) =>
  expect
    .poll(() =>
      page.locator('li.isApp').evaluateAll(items =>
        items
          .map(li => [...li.querySelectorAll('.description h1, .counter')].map(part => part.textContent))
          .map(parts => parts.reverse().join(':'))
          .join(' '),
      ),
    )
    .toBe(list);

/** Which bulbs the bridge has in which group. */
const holds = (home: Levers, groups: Record<string, string>) =>
  expect
    .poll(async () => {
      // Names are joined in the order of the home's devices, not in the order of joining. B and C
      // with A added later still read ABC.
      const found: Record<string, string> = {};
      for (const { properties } of (await home.state()).devices) {
        const { groupID, groupName = '', friendlyName } = properties;
        if (groupID) found[groupName] = (found[groupName] ?? '') + friendlyName;
      }
      return found;
    })
    .toEqual(groups);

/** A home with these bulbs, one letter each, and a plug. W is a white one. */
async function open(page: Page, home: Levers, bulbs: string, groups: Record<string, string> = {}) {
  // The groups are made before the page loads, so the app finds them as an existing home and has
  // sent no call of its own.
  await home.reset('empty');
  await home.addDevice(
    { kind: 'Bridge', serial: '231447B0100601' },
    ...[...bulbs].map(name => ({
      kind: 'Lighting',
      serial: name,
      name,
      information: {
        udn: udnOf(name),
        bridgeUDN: BRIDGE,
        ...(name === 'W' && { productName: 'temperatureBulb' }),
      },
    })),
    { kind: 'Socket', serial: '1', name: 'Plug' },
  );
  for (const [groupName, members] of Object.entries(groups))
    await home.regroup({ groupID: `id${groupName}`, groupName, deviceID: [...members].map(udnOf) });
  await page.goto('/devices.html');
  // The plug is added last, so once its tile is there the list has been drawn.
  await item(page, 'Plug').waitFor();
}

/** Takes a tile by its handle, with a real finger or the mouse. */
async function grab(page: Page, name: string, pointer: 'touch' | 'mouse' = 'touch') {
  // The handles need the edit mode. The button is tapped only if that mode is off, so a flow can
  // take several tiles in a row.
  if (!(await page.locator('.editMode').count())) await button(page, 'Edit').tap();
  const handle = item(page, name).locator('.order_device');
  // Hovering scrolls the handle into view and puts the mouse on it. It has to come before
  // measuring, because the scrolling changes the position.
  await handle.hover();
  const box = (await handle.boundingBox())!;
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  const finger = await fingerOn(page);
  await (pointer === 'touch' ? finger.press({ x, y }) : page.mouse.down());
  // Takes a height on the screen, not a distance. The pointer stays in its column.
  const moveTo = (y: number) => (pointer === 'touch' ? finger.move({ x, y }) : page.mouse.move(x, y));
  // move counts from where the tile was taken, not from the last stop: move(1) and then move(2)
  // end 160 pixels below the start, not 240. Letting go is a step of its own, so that a flow can
  // look at the list in between.
  return {
    moveTo,
    /** By so many tiles, in one jump. */
    move: (tiles: number) => moveTo(y + tiles * 80),
    drop: () => (pointer === 'touch' ? finger.lift() : page.mouse.up()),
    cancel: finger.cancel,
  };
}

async function drag(page: Page, name: string, tiles: number, pointer?: 'touch' | 'mouse') {
  const finger = await grab(page, name, pointer);
  await finger.move(tiles);
  await finger.drop();
}

async function editGroup(page: Page) {
  // An editor that is still closing would cover the button. The selector below expects a single
  // group in the home, since a tap on several matches fails.
  await expect(editor(page)).toHaveCount(0);
  await button(page, 'Edit').tap();
  await page.locator('.edit_group').tap();
}

async function answer(page: Page, text: string, label = 'OK') {
  // The text picks the right dialog, and the label must match as a whole, so OK doesn't hit Okay.
  // Waiting for the dialog to go keeps the next step from tapping into it.
  await page.getByRole('alertdialog').filter({ hasText: text }).getByText(label, { exact: true }).tap();
  await expect(page.getByRole('alertdialog').filter({ hasText: text })).toHaveCount(0);
}

/** As soon as nothing keeps a person from it. */
async function openRules(page: Page) {
  // A tap waits until nothing covers its target. The long timeout leaves room for a spinner that
  // stays while rules are still being deleted.
  await button(page, 'Rules').tap({ timeout: 60_000 });
  await arrive(page, /enabled_rules|create_rule/);
}

const dismissFailure = (page: Page) => answer(page, "can't complete your request", 'Okay');
const done = (page: Page) => editor(page).getByRole('button', { name: 'Done' }).tap();
const openDrawer = (page: Page, name: string) => item(page, name).locator('.description').tap();

for (const [pointer, recordAlone] of [
  ['touch', false],
  ['mouse', true],
] as const)
  test(`three bulbs become one lamp, and three bulbs again (${pointer})`, async ({ page, home }) => {
    await open(page, home, 'ABC');
    await home.patch({ recordAlone });
    // One tile up from C is B, and dropping one bulb on another makes a group of the two.
    await drag(page, 'C', -1, pointer);
    await expect(rows(page)).toHaveText(['B', 'C']);
    await field(page).fill('Hall');
    // News from a member arrives while the name is typed but not saved. It must not put the old
    // name back.
    await home.pull(udnOf('B'), 'brightness', 20);
    await expect(editor(page).getByRole('heading', { name: 'Hall' })).toBeVisible();
    await done(page);
    await holds(home, { Hall: 'BC' });
    await expect(editor(page)).toHaveCount(0);
    // After a reload the group can come only from what was really stored, not from the page's
    // memory.
    await page.reload();
    await shows(page, 'A Hall:2 Plug');

    await drag(page, 'A', 1, pointer);
    await holds(home, { Hall: 'ABC' });
    await shows(page, 'Hall:3 Plug');
    // The last argument is true for a new group and false when a bulb joins one. The members so
    // far come first and the newcomer last. toMatchObject lets the second call carry an id that
    // isn't checked here.
    expect(await sent(home, 'addToGroup')).toMatchObject([
      [BRIDGE, { deviceID: ['BULBB', 'BULBC'], groupName: 'Hall', groupID: expect.any(Number) }, true],
      [BRIDGE, { deviceID: ['BULBB', 'BULBC', 'BULBA'], groupName: 'Hall' }, false],
    ]);
    await button(page, 'Done').tap();

    await openDrawer(page, 'Hall');
    await page.getByRole('slider').fill('50');
    const levels = async () =>
      (await home.state()).devices.flatMap(bulb => bulb.deviceCapabilities.levelControl ?? []);
    // 50 on the slider arrives as 128:0 at each of the three bulbs, although the app has sent one
    // call for the group and none for a single bulb.
    await expect.poll(levels).toEqual(['128:0', '128:0', '128:0']);
    expect(await sent(home, 'setGroupState')).toHaveLength(1);
    expect(await sent(home, 'setDeviceState')).toEqual([]);

    await button(page, 'Remove B').tap();
    await answer(page, 'B has been removed from the group');
    await expect(rows(page)).toHaveText(['A', 'C']);
    // Two bulbs are left, and a group of one isn't kept, so removing either of them breaks the
    // group apart after a question.
    await button(page, 'Remove A').tap();
    await answer(page, 'Break Apart this group?');
    await shows(page, 'A B C Plug');
    await holds(home, {});
    // The bulbs keep the level that they were given as a group.
    await expect(page.locator('.dimValue.active')).toHaveText(['50%', '50%', '50%']);
  });

test('a tile lands where it is let go, and the order is kept from Done on', async ({ page, home }) => {
  await open(page, home, 'ABCW');
  // C is away, so it can't be grouped with and has to make way for a tile instead.
  await home.patchDevice(udnOf('C'), { properties: { isDiscovered: 'false' } });
  const finger = await grab(page, 'A');
  // One tile down A lies on B, which it could be grouped with, so the mark for grouping shows.
  await finger.move(1);
  await expect(item(page, 'A').locator('.groupable')).toBeVisible();
  // In one jump from a bulb that it could be grouped with to one that isn't there.
  await finger.move(2);
  await finger.drop();
  // A was let go two tiles down, past B and C. The mark that B had set must not turn this into a
  // group.
  await shows(page, 'B C A W Plug');
  await expect(page.locator('.groupable')).toHaveCount(0);
  // A bulb of another kind makes way too.
  await drag(page, 'A', 1);
  await shows(page, 'B C W A Plug');

  for (const interrupt of ['phone call', 'back button']) {
    const other = await grab(page, 'A');
    // A is fourth now, and three tiles up lies B, so letting go here would make a group. Both
    // interruptions have to prevent that.
    await other.move(-3);
    await expect(item(page, 'A').locator('.groupable')).toBeVisible();
    if (interrupt === 'phone call') await other.cancel();
    else await home.event('backbutton');
    await expect(page.locator('.grabbed')).toHaveCount(0);
    // The back button ends the drag while the finger is still down. Lifting it afterwards must not
    // count as a drop.
    if (interrupt === 'back button') await other.drop();
    await shows(page, 'B C W A Plug');
  }
  // Done hasn't been tapped, so the new order is lost with the page.
  await page.reload();
  await shows(page, 'A B C W Plug');
  // From the fifth place to the first. This time Done follows, and the order outlives the reload.
  await drag(page, 'Plug', -4);
  await button(page, 'Done').tap();
  await page.reload();
  await shows(page, 'Plug A B C W');
});

test('a group that is made at the end of a long list stays in sight', async ({ page, home }) => {
  await open(page, home, 'ABCDEFGHIJKLMN');
  // Without the plug, N is the last tile, so the new group comes to lie at the very end of the
  // list.
  await home.removeDevice('uuid:Socket-1_0-1');
  await expect(item(page, 'Plug')).toHaveCount(0);
  await drag(page, 'N', -1);
  // No name is typed, so the group gets the default that is looked for below.
  await done(page);
  await expect(item(page, 'Lighting Group')).toBeInViewport({ ratio: 1 });
});

test('the list scrolls along with a tile that is held at its edge', async ({ page, home }) => {
  await open(page, home, 'ABCDEFGHIJKLMN');
  const finger = await grab(page, 'Plug');
  // Taking the plug has scrolled the list to its end, so the first bulb is out of sight.
  await expect(item(page, 'A')).not.toBeInViewport();
  // A height of 60 pixels is close to the upper edge. The finger then rests there, and the list
  // has to go on scrolling by itself until A makes way.
  await finger.moveTo(60);
  await expect(item(page, 'A')).toHaveAttribute('style', /translateY/);
  await finger.drop();
  await shows(page, 'Plug A B C D E F G H I J K L M N');
  await expect(item(page, 'Plug')).toBeInViewport();
});

// The start is A, One, Two, Plug. A moves one down onto One, Two moves two up onto A, or Two moves
// one up onto One. A group that lands on a bulb keeps its name and takes the bulb's place; between
// two groups the one underneath survives.
for (const [what, name, tiles, list, groups] of [
  ['a bulb on a group', 'A', 1, 'One:3 Two:2 Plug', { One: 'ABC', Two: 'DE' }],
  ['a group on a bulb', 'Two', -2, 'Two:3 One:2 Plug', { One: 'BC', Two: 'ADE' }],
  ['a group on a group', 'Two', -1, 'A One:4 Plug', { One: 'BCDE' }],
] as const)
  for (const isRefused of [false, true])
    test(`${what} is one call${isRefused ? ', and a refusal puts every bulb back' : ''}`, async ({
      page,
      home,
    }) => {
      const before = { One: 'BC', Two: 'DE' };
      await open(page, home, 'ABCDE', before);
      await shows(page, 'A One:2 Two:2 Plug');
      // When the bridge doesn't refuse, it answers a little late, so the page has to get by
      // without an immediate answer.
      await home.patchDevice(BRIDGE, { fault: isRefused ? 'refuse' : { late: 1 } });
      await drag(page, name, tiles);
      if (what === 'a group on a group') await answer(page, 'remove Two from the device list');
      if (isRefused) {
        await dismissFailure(page);
        // A refusal undoes the grouping but not the move: Two stays above A, where it was dropped,
        // with its own two bulbs.
        await shows(page, what === 'a group on a bulb' ? 'Two:2 A One:2 Plug' : 'A One:2 Two:2 Plug');
      } else {
        // Going back after the drop must not undo a grouping that the bridge accepts.
        await home.event('backbutton');
        await shows(page, list);
      }
      await holds(home, isRefused ? before : groups);
      // Even a refusal is followed by no second call, since the bridge has changed nothing that
      // would need to be put right.
      expect(await sent(home, 'addToGroup')).toHaveLength(1);
    });

/**
 * Different ways for an unsaved edit to end. Each one gets the page and the home, and uses
 * whichever it needs; the last one goes through Done and closes the message of failure.
 */
const interruptions: Record<string, (page: Page, home: Levers) => Promise<unknown>> = {
  Cancel: page => button(page, 'Cancel').tap(),
  'the back button': (_page, home) => home.event('backbutton'),
  'a lost network': (_page, home) => home.patch({ network: 'No_Network' }),
  'a refusal': page => done(page).then(() => dismissFailure(page)),
};
for (const [what, interrupt] of Object.entries(interruptions))
  for (const isNew of [true, false])
    test(`${what} leaves no ${isNew ? 'group' : 'name'} that the bridge doesn't know`, async ({
      page,
      home,
    }) => {
      await open(page, home, 'ABCD', { Hall: 'CD' });
      await home.patchDevice(BRIDGE, { fault: 'refuse' });
      // Either A is dropped on B, which opens the editor for a new group, or the existing Hall is
      // opened for a new name.
      await (isNew ? drag(page, 'A', 1) : editGroup(page));
      await field(page).fill('Other');
      // A is in the new group and C in the old one, so in both cases a member sends news while the
      // name is unsaved.
      for (const bulb of 'AC') await home.pull(udnOf(bulb), 'brightness', 20);
      // The list already shows the typed name, which is exactly what has to be taken back below.
      await shows(page, isNew ? 'Other:2 Hall:2 Plug' : 'A B Other:2 Plug');
      await interrupt(page, home);
      await expect(editor(page)).toHaveCount(0);
      await shows(page, 'A B Hall:2 Plug');
      // The back button closes just the editor and leaves the list in its edit mode, with four
      // tiles: A, B, Hall and Plug. The other ways end that mode as well.
      await expect(page.locator('.editMode:visible')).toHaveCount(what === 'the back button' ? 4 : 0);
    });

test('the editor checks a new name, calls only for a change, and closes with its group', async ({
  page,
  home,
}) => {
  await open(page, home, 'ABC', { Küche: 'ABC' });
  // Done without a change closes the editor and sends nothing.
  await editGroup(page);
  await done(page);
  await editGroup(page);
  await field(page).fill('Hall®');
  await field(page).press('Enter');
  await answer(page, 'only letters');
  // Neither the unchanged name nor the rejected one has reached the bridge.
  expect(await sent(home, 'addToGroup')).toEqual([]);
  await button(page, 'Remove A').tap();
  await answer(page, 'Device Ungrouped');
  // The removal is carried out at once and under the old name; the rejected text in the field
  // doesn't go along with it.
  await holds(home, { Küche: 'BC' });
  await field(page).fill('Hall');
  await done(page);
  await holds(home, { Hall: 'BC' });
  await editGroup(page);
  // Only B and C are left, so this ends the group, and its editor has to close as well.
  await button(page, 'Remove B').tap();
  await answer(page, 'Break Apart');
  await expect(editor(page)).toHaveCount(0);
  await shows(page, 'Plug A B C');
});

for (const [what, surroundings, isLeft] of [
  ['at home', {}, false],
  ['with a slow shell and a slow bridge', { learnsAfter: SLOW }, false],
  ['away', { network: 'Remote_Mobile' }, false],
  ['or says that it could not', { rulesPush: 'refused' }, true],
] as const)
  test(`a group that is broken apart takes its rules with it, ${what}`, async ({ page, home }) => {
    test.slow();
    // The state before the change is kept, so that the other rules and schedules can be compared
    // with it.
    const before = await home.reset('lived_in');
    await home.patch(surroundings);
    await page.goto('/devices.html');
    await openDrawer(page, 'Living room');
    // Together they take longer than a spinner may.
    if ('learnsAfter' in surroundings) await home.patchDevice(BRIDGE, { fault: { late: 11 } });
    await button(page, 'Remove Sofa').tap();
    await answer(page, 'delete any associated rules');
    // With a refused push the person is told that rules may remain. What is left in the home isn't
    // checked in that case.
    if (isLeft) {
      await expect(page.getByText('some of its rules may be left')).toBeVisible({ timeout: 30_000 });
      return;
    }
    await openRules(page);
    // A count of 0 would also hold for a page that is still empty, so one rule has to be visible
    // first.
    await expect(page.locator('.rule').first()).toBeVisible();
    await expect(listed(page, 'Evening')).toHaveCount(0);
    const { rules, schedules } = await home.state();
    expect(rules).toEqual(before.rules.filter(({ Name }) => Name !== 'Evening'));
    // The group's own schedule is set apart and must have no entry left. The others must be as
    // before; the comparison runs from the old state, so it may hold schedules that are gone now.
    const { '1418908500': week, ...others } = schedules;
    expect(week?.join('')).not.toContain('|');
    expect(before.schedules).toMatchObject(others);
  });

test('a group that joins another takes its rules with it, once the person has agreed', async ({
  page,
  home,
}) => {
  test.slow();
  const { devices, rules: before } = await home.reset('lived_in');
  const { information } = devices.find(({ properties }) => properties.friendlyName === 'Dining table')!;
  // Puts a single bulb into a second group, so there is a target for Living room to be dropped on.
  await home.regroup({ groupID: '1418908501', groupName: 'Upstairs', deviceID: [information.udn] });
  await page.goto('/devices.html');
  const dropOnUpstairs = async () => {
    const finger = await grab(page, 'Living room');
    // Measured after the tile is taken, because the edit mode and the scrolling may shift the
    // list. The middle of the target means joining it, not passing it.
    const { y, height } = (await item(page, 'Upstairs').boundingBox())!;
    await finger.moveTo(y + height / 2);
    await finger.drop();
  };
  await dropOnUpstairs();
  await expect(page.getByRole('alertdialog')).toContainText('remove Living room from the device list');
  // Going back counts as a no: the question closes and the bridge gets no call.
  await home.event('backbutton');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(await sent(home, 'addToGroup')).toEqual([]);

  await dropOnUpstairs();
  await answer(page, 'delete any associated rules');
  await holds(home, { Upstairs: 'Floor lampSofaDining table' });
  // The rules are deleted after the bulbs have moved, so this is polled with more time. Evening
  // goes, and the rest must be unchanged and in the same order.
  await expect
    .poll(async () => (await home.state()).rules, { timeout: 30_000 })
    .toEqual(before.filter(({ Name }) => Name !== 'Evening'));
  await expect(page.locator('.spinnerOverlay')).toHaveCount(0);
  expect((await home.state()).schedules['1418908500']?.join('')).not.toContain('|');
});

test('a refusal or the back button in the drawer changes nothing', async ({ page, home }) => {
  await open(page, home, 'AB', { Hall: 'AB' });
  await home.patchDevice(BRIDGE, { fault: 'refuse' });
  await openDrawer(page, 'Hall');
  await page.getByRole('slider').fill('50');
  // The refused change makes the group appear as not detected. Opened again, the drawer shows the
  // old level and the switch is off.
  await expect(item(page, 'Hall').getByText('Not Detected')).toBeVisible();
  await openDrawer(page, 'Hall');
  await expect(page.getByRole('slider')).toHaveValue('100');
  await expect(page.getByRole('switch', { name: 'Hall' })).not.toBeChecked();

  await button(page, 'Remove A').tap();
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await home.event('backbutton');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  expect(await sent(home, 'removeFromGroup')).toEqual([]);
  // This time the person agrees, but the bridge refuses. Both bulbs must still be in the group
  // afterwards.
  await button(page, 'Remove B').tap();
  await button(page, 'OK').tap();
  await expect(page.locator('.spinnerOverlay')).toHaveCount(0);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  await expect(rows(page)).toHaveText(['A', 'B']);
  await shows(page, 'Hall:2 Plug');
});

test('a bridge that keeps silent leaves no bulb in a group that it is not in', async ({ page, home }) => {
  await page.clock.install();
  await open(page, home, 'ABC', { Hall: 'BC' });
  await home.patchDevice(BRIDGE, { fault: 'silent' });
  await drag(page, 'A', 1);
  // The clock may move on only after the call has gone out, because the wait of 15 seconds starts
  // with it.
  await expect.poll(() => sent(home, 'addToGroup')).toHaveLength(1);
  await page.clock.fastForward(15_000);
  await dismissFailure(page);
  // The bulb was shown in the group while the answer was awaited, and has to return to its own
  // place.
  await shows(page, 'A Hall:2 Plug');

  await button(page, 'Done').tap();
  await page.getByRole('switch', { name: 'Hall' }).tap();
  await expect.poll(() => sent(home, 'setGroupState')).toHaveLength(1);
  // News of something else is no answer.
  await home.pull(udnOf('B'), 'fader', 5);
  await page.clock.fastForward(15_000);
  await expect(item(page, 'Hall').getByText('Not Detected')).toBeVisible();
  // A change of brightness does count as a sign of life, but for C alone. B is still missing,
  // hence one unavailable device.
  await home.pull(udnOf('C'), 'brightness', 20);
  await expect(item(page, 'Hall').getByText('1 unavailable device')).toBeVisible();
});

test('the tile counts the bulbs that are away, but not those that take new firmware', async ({
  page,
  home,
}) => {
  await open(page, home, 'ABC', { Hall: 'ABC' });
  await openDrawer(page, 'Hall');
  // The steps build on each other. A is away, then B too, which makes two. Status 3 takes A out of
  // the count while B with status 4 stays in it, which makes one. When B is back, the text is
  // empty.
  for (const [name, isDiscovered, fwStatus, text] of [
    ['A', 'false', '', '1 unavailable device'],
    ['B', 'false', '4', '2 unavailable devices'],
    ['A', 'false', '3', '1 unavailable device'],
    ['B', 'true', '4', ''],
  ] as const) {
    await home.patchDevice(udnOf(name), { properties: { isDiscovered, fwStatus } });
    await expect(page.locator('.tile2 .notDiscovered')).toHaveText(text);
  }
  // The drawer still marks A as unavailable, although the tile no longer counts it.
  await expect(page.locator('.itemAvailable')).toHaveText(['unavailable', '', '']);
  // With every bulb away the tile gives up counting and says that the group isn't detected.
  for (const name of 'ABC')
    await home.patchDevice(udnOf(name), { properties: { isDiscovered: 'false', fwStatus: '' } });
  await expect(item(page, 'Hall').getByText('Not Detected')).toBeVisible();
});

test('the group follows another phone, also when a bulb leaves and comes back', async ({ page, home }) => {
  await open(page, home, 'ABC', { Hall: 'ABC' });
  await openDrawer(page, 'Hall');
  // The id stays the same, so the app has to take each of these as news of the group it knows, not
  // as another group.
  const regroup = (groupName: string, members: string) =>
    home.regroup({ groupID: 'idHall', groupName, deviceID: [...members].map(udnOf) });
  await regroup('Hall', 'BC');
  await shows(page, 'Hall:2 Plug A');
  await regroup('<b>Porch', 'ABC');
  // The list is read as plain text, so the tag in the name must show up as typed and not work as
  // markup.
  await shows(page, '<b>Porch:3 Plug');
  await expect(rows(page)).toHaveText(['A', 'B', 'C']);
  await home.removeDevice(udnOf('C'));
  await expect(rows(page)).toHaveText(['A', 'B']);
  // A group without name and members is dissolved. C was removed from the home before, so just A
  // and B come back as single bulbs.
  await regroup('', '');
  await shows(page, 'Plug A B');
});

test('a group is on as long as one of its bulbs is', async ({ page, home }) => {
  await open(page, home, 'ABCD', { Hall: 'BCD' });
  const turn = (name: string, isOn: boolean) => home.pull(udnOf(name), 'power', isOn);
  const expectLight = async (isOn: boolean, level: string) => {
    await expect(power(page, 'Hall')).toBeChecked({ checked: isOn });
    await expect(item(page, 'Hall').locator('.dimValue')).toHaveText(level);
  };
  await home.pull(udnOf('C'), 'brightness', 30);
  await turn('C', true);
  await expectLight(true, '30%');
  // D goes on and off again while C stays on, so the tile must stay on and return to C's 30
  // percent.
  for (const isOn of [true, false]) await turn('D', isOn);
  await page.reload();
  await expectLight(true, '30%');

  // Without C no bulb is lit, and the tile falls back to off and 100 percent. When its fault is
  // taken away, C brings its light back into the tile.
  for (const [fault, isOn, level] of [
    ['unplugged', false, '100%'],
    [null, true, '30%'],
  ] as const) {
    await home.patchDevice(udnOf('C'), { fault });
    await home.advance(5);
    await expectLight(isOn, level);
  }
  for (const isOn of [true, false]) await turn('D', isOn);
  await power(page, 'Hall').tap();
  await expectLight(false, '30%');
  // The changes above came from the bulbs themselves, so the one tap on the switch is the only
  // call for the group.
  expect(await sent(home, 'setGroupState')).toMatchObject([[{ udn: 'idHall' }, { onOff: 0 }]]);

  // A is lit when it joins a dark group, so the group counts as on, with A's level.
  await turn('A', true);
  await drag(page, 'A', 1);
  await shows(page, 'Hall:4 Plug');
  await button(page, 'Done').tap();
  await expectLight(true, '100%');
});

test('a change of the light ends the fader of every bulb, and waits for none without power', async ({
  page,
  home,
}) => {
  await open(page, home, 'AB', { Hall: 'AB' });
  await home.patch({ recordAlone: true });
  for (const name of 'AB') await home.pull(udnOf(name), 'power', true);
  await home.pull(udnOf('B'), 'fader', 30);
  await openDrawer(page, 'Hall');
  // B alone has a fader running, and the group's timer doesn't show it as its own.
  await expect(page.getByRole('timer')).toHaveText('Off');
  await page.getByRole('slider').fill('50');
  const calls = async () => (await sent(home, 'setGroupState')).map(([, values]) => values);
  // The new level and the end of the fader travel in one call, so no bulb goes on fading after the
  // change.
  await expect.poll(calls).toEqual([{ levelControl: '128:0', sleepFader: '0:0' }]);

  await home.patchDevice(udnOf('A'), { fault: 'unplugged' });
  await power(page, 'Hall').tap();
  await expect.poll(calls).toHaveLength(2);
  await home.advance(5);
  // A has no power and can't confirm anything, yet the switch has to settle on off.
  await expect(power(page, 'Hall')).not.toBeChecked();
});

test('"Go to sleep" reaches a group as it was chosen, also while one of its bulbs fades', async ({
  page,
  home,
}) => {
  await open(page, home, 'AB', { Hall: 'AB' });
  for (const name of 'AB') await home.pull(udnOf(name), 'power', true);
  await home.pull(udnOf('B'), 'fader', 30);
  await page.reload();
  await openDrawer(page, 'Hall');
  await button(page, 'Go to sleep').tap();
  const calls = async () => (await sent(home, 'setGroupState')).map(([, values]) => values);
  // The first number must be above zero, so the 0:0 that ends a fader wouldn't pass. Exactly one
  // call may go out, even though B is already fading.
  await expect.poll(calls).toEqual([{ sleepFader: expect.stringMatching(/^[1-9]\d*:\d{10}$/) }]);
});

test('the tile never shows the state of a bulb that has left or is away', async ({ page, home }) => {
  await open(page, home, 'ABCD', { Hall: 'ABCD' });
  const light = async (name: string) => {
    await home.patchDevice(udnOf(name), { attributes: { onOff: '1', levelControl: '51:0' } });
    await expect(power(page, 'Hall')).toBeChecked();
  };
  // Dark means off at 100 percent. It is checked before anything is lit and after each loss of the
  // lit bulb, so a leftover level such as D's would be noticed.
  const expectDark = async () => {
    await expect(power(page, 'Hall')).not.toBeChecked();
    await expect(item(page, 'Hall').locator('.dimValue')).toHaveText('100%');
  };
  await expectDark();
  await light('D');
  // D leaves while it is lit, and takes its light out of the tile with it.
  await home.regroup({ groupID: 'idHall', groupName: 'Hall', deviceID: [...'ABC'].map(udnOf) });
  await expectDark();
  await light('A');
  await home.patchDevice(udnOf('A'), { properties: { isDiscovered: 'false' } });
  await expectDark();
  // The stored state of A still says that it is lit, so a fresh start must also leave it out.
  await page.reload();
  await expect(item(page, 'Hall').getByText('1 unavailable device')).toBeVisible();
  await expectDark();
});

test("the tile shows its bulbs' firmware update, and misses none of them meanwhile", async ({
  page,
  home,
}) => {
  await page.clock.install();
  await open(page, home, 'AB', { Hall: 'AB' });
  await home.releaseFirmware({ udns: ['A', 'B'].map(udnOf) });
  await page.waitForFunction(() => sessionStorage.getItem('releaseNote'));
  await page.clock.fastForward(60_000);
  await button(page, 'Yes').tap();
  await button(page, 'Accept & Upgrade').tap();
  await expect(page.getByText('Update in progress...')).toBeInViewport({ ratio: 1 });
  await home.event('backbutton');
  const tile = item(page, 'Hall');
  // The upgrade is a passing state. The home moves in small steps of 5, with a short look after
  // each, because one large step could jump right over it.
  await expect(async () => {
    await home.advance(5);
    await expect(tile).toContainText('upgrading...', { ignoreCase: true, timeout: 300 });
  }).toPass({ intervals: [0] });
  await expect(tile).not.toContainText(/unavailable|Not Detected/);
  // Enough time for both bulbs to finish, so the tile can report the whole group.
  await home.advance(300);
  await expect(tile.getByText('Upgraded')).toBeVisible();
});

test('a group that the bridge keeps keeps its rules, whatever call a late answer belongs to', async ({
  page,
  home,
}) => {
  test.slow();
  const { devices, rules } = await home.reset('lived_in');
  const udns = ['Dining table', 'Bedside'].map(
    name => devices.find(({ properties }) => properties.friendlyName === name)!.information.udn,
  );
  await home.regroup({ groupID: '1418908501', groupName: 'Upstairs', deviceID: udns });
  await page.clock.install();
  await page.goto('/devices.html');
  await openDrawer(page, 'Upstairs');
  // The bridge will carry out this removal, but its answer is held back until the home's time
  // moves on.
  await home.patchDevice(BRIDGE, { fault: { late: 12 } });
  await button(page, 'Remove Bedside').tap();
  await answer(page, 'delete any associated rules');
  await expect.poll(() => sent(home, 'removeFromGroup')).toHaveLength(1);
  // The app stops waiting after its 15 seconds, while the answer is still on its way.
  await page.clock.fastForward(15_000);
  await expect(page.locator('.spinnerOverlay')).toHaveCount(0);

  // The second removal is refused, so Living room has to keep its bulbs and its rules.
  await home.patchDevice(BRIDGE, { fault: 'refuse' });
  await item(page, 'Upstairs').locator('.description').tap();
  await openDrawer(page, 'Living room');
  await button(page, 'Remove Sofa').tap();
  await answer(page, 'delete any associated rules');
  await expect(page.locator('.spinnerOverlay')).toHaveCount(0, { timeout: 30_000 });
  // The late answer to the first removal arrives now, when the second has already been refused. It
  // may dissolve Upstairs, but must not pass for a yes to Living room.
  await home.advance(SLOW);
  await expect(item(page, 'Upstairs')).toHaveCount(0);
  await expect(item(page, 'Living room')).toBeVisible();
  // The rule Evening, which goes when Living room is broken apart, must still be in the list.
  expect((await home.state()).rules).toEqual(rules);
});

for (const [shell, ways] of [
  ['quick', { learnsAfter: 0, typedValues: true }],
  ['slow', { learnsAfter: SLOW }],
] as const)
  test(`a new group has its name in the rules at once, and each later one, with a ${shell} shell`, async ({
    page,
    home,
  }) => {
    // The flow makes a group, a rule and a new name, and with the slow shell it may have to wait
    // longer than usual.
    test.slow();
    await open(page, home, 'ABC');
    await home.patch(ways);
    await drag(page, 'C', -1);
    await field(page).fill('Hall');
    await done(page);
    await expect(editor(page)).toHaveCount(0);
    // The rules are opened as soon as the editor has closed, so the name must be right there even
    // if the shell tells of the change 30 seconds later.
    await openRules(page);
    await begin(page, 'schedule');
    await page.getByRole('checkbox', { name: 'Hall' }).tap();
    await save(page);
    await expect(page.locator('.rule')).toContainText('Hall');

    await button(page, 'Devices').tap();
    await item(page, 'Hall').waitFor();
    // Hall is the only group here, so the editor opens for it. The rule exists by now and has to
    // follow the new name without being saved again.
    await editGroup(page);
    await field(page).fill('Porch');
    await done(page);
    await expect(editor(page)).toHaveCount(0);
    await openRules(page);
    await expect(page.locator('.rule')).toContainText('Porch');
  });
