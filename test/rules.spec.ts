/** Making, changing, pausing and deleting rules by touch, and what the devices then do. */

import type { Page } from '@playwright/test';
import { town } from '../home/phone/location.ts';
import { dayOf, sunOn } from '../home/rules/times.ts';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { hurry } from './hurry.ts';
import { recordNamed, udnOf } from './lookups.ts';
import {
  begin,
  fromDetails,
  listed,
  openRules,
  places,
  popup,
  rename,
  save,
  setTime,
  tap,
} from './rule_screens.ts';
import { turnWheels } from './wheels.ts';

// Two minutes for every test here, unless a group sets its own limit.
test.describe.configure({ timeout: 120_000 });
test.beforeEach(({ page }, { tags }) => tags.includes('@unhurried') || hurry(page));

const FAN = 'Kitchen fan';

/**
 * Attributes and capabilities become one object, so a test needn't know which of them holds a
 * value. Where both have the same key, the capability wins.
 */
async function valuesOf(home: Levers, name: string) {
  const { attributes, deviceCapabilities } = await recordNamed(home, name);
  return { ...attributes, ...deviceCapabilities };
}

/**
 * Only '1' counts as on. Any other value, or none at all, reads as off.
 */
const isOn = async (home: Levers, name = FAN): Promise<boolean> =>
  (await valuesOf(home, name)).binaryState === '1';

const pull = async (home: Levers, name: string, lever: string, position: string | boolean) =>
  home.pull(await udnOf(home, name), lever, position);

/**
 * Turns a time of day into seconds since midnight: 17:11 becomes 17 × 3600 + 11 × 60 = 61,860.
 */
const until = (home: Levers, hours: number, minutes: number) => home.advanceTo(hours * 3600 + minutes * 60);

/**
 * It taps rather than sets, so a second call for the same device takes it out again. Some tests
 * below rely on that.
 */
const check = (page: Page, name: string) => page.getByRole('checkbox', { name }).tap();

/**
 * Goes into the when page, does the work there and comes back by Done. The last wait makes sure
 * that the editor is there again before the caller taps on.
 */
async function inWhen(page: Page, work: () => Promise<unknown>): Promise<void> {
  await page.locator('#when').tap();
  await work();
  await tap(page, 'Done');
  await expect(page.locator('#when')).toBeVisible();
}

/**
 * Only the hours are chosen: '6' and '9' give 06:10 PM to 09:20 PM, the times that the expected
 * texts and moments below are built on.
 */
const between = (page: Page, start: string, end: string) =>
  inWhen(page, async () => {
    await setTime(page, 'start', start, '10', 'pm');
    await setTime(page, 'end', end, '20', 'pm');
  });

async function addTarget(page: Page, name: string): Promise<void> {
  await page.locator('#add_device').tap();
  await tap(page, name);
  await tap(page, 'Done');
}

async function setDelay(page: Page, delay: string): Promise<void> {
  // Anchored at its beginning only, so the row is found by the device's name whatever text follows
  // it.
  await tap(page, new RegExp(`^${FAN}`));
  await tap(page, delay);
  await tap(page, 'Done');
}

/** Whether the fan is on at each of these times. */
const atTimes =
  (...times: [number, number][]) =>
  async (home: Levers) => {
    const seen = [];
    // Every observation first goes to noon, so that one test can observe several times and pass
    // through the same stretch of the day.
    await until(home, 12, 0);
    for (const time of times) {
      await until(home, ...time);
      seen.push(await isOn(home));
    }
    return seen;
  };

/** Whether it is on while a sensor senses, two minutes after that, and six. */
const sensing = (sensor: string, lever: string) => async (home: Levers) => {
  await until(home, 12, 0);
  await pull(home, sensor, lever, true);
  // Read while the sensor still senses. The rule's delay matters only after the next pull.
  const seen = [await isOn(home)];
  await pull(home, sensor, lever, false);
  // The steps add up: 120 seconds make two minutes, and 240 more make six. A delay of 1 min has
  // thus ended by the second reading, while the one a new rule starts with ends between the second
  // and the third.
  for (const seconds of [120, 240]) {
    await home.advance(seconds);
    seen.push(await isOn(home));
  }
  return seen;
};

/**
 * What one kind of rule goes through in the big test below. The three lists of booleans hold the
 * readings of observe, in the same order and number.
 */
interface Life {
  make(page: Page): Promise<unknown>;
  words: string;
  edit(page: Page): Promise<unknown>;
  /** Brings about what the rule waits for, and tells at some moments whether the fan is on. */
  observe(home: Levers): Promise<boolean[]>;
  /**
   * Expected of the rule as first saved, then after its edit, and last while it is disabled or
   * deleted.
   */
  made: boolean[];
  edited: boolean[];
  without: boolean[];
}

/**
 * The rule runs from 18:10 to 21:20, so of 17:11, 18:09, 18:11 and 21:21 only 18:11 finds the fan
 * on. The edit moves the start to 17:10, and then the first three do.
 */
const byTheClock = {
  make: (page: Page) => check(page, FAN).then(() => between(page, '6', '9')),
  edit: (page: Page) => between(page, '5', '9'),
  observe: atTimes([17, 11], [18, 9], [18, 11], [21, 21]),
  made: [false, false, true, false],
  edited: [true, true, true, false],
  without: [false, false, false, false],
};

/**
 * Shared by the rules that a sensor sets off. The edit shortens the delay to 1 min, so the reading
 * after two minutes turns from on to off.
 */
const bySensor = {
  edit: (page: Page) => setDelay(page, '1 min'),
  made: [true, true, false],
  edited: [true, false, false],
  without: [false, false, false],
};

/**
 * Each key serves twice, in the test's title and as the id that begin taps in the chooser.
 */
const lives: Record<string, Life> = {
  schedule: { ...byTheClock, words: `Turns ON at 06:10 PM and turns OFF at 09:20 PM${FAN} · Daily` },
  away: {
    ...byTheClock,
    words: `${FAN} · 06:10 PM - 09:20 PM · Daily`,
    // In between it comes and goes.
    observe: async home => {
      const [early, late, after] = await atTimes([17, 11], [18, 11], [21, 21])(home);
      // At 18:11 the edited rule has been running for an hour and may be in a pause, so having
      // been on at 17:11 is enough. The rule as made is off at 17:11, so there the later reading
      // alone must be on.
      return [early!, early || late!, after!];
    },
    made: [false, true, false],
    edited: [true, true, false],
    without: [false, false, false],
  },
  autoOff: {
    make: page => check(page, FAN).then(() => tap(page, '5 min')),
    words: `Auto-off: After on for 5 min${FAN} · All day · Daily`,
    async edit(page) {
      await tap(page, 'Custom');
      // The wheels are hours and minutes, so '0' and '02' make the '2 min' that is looked for
      // below.
      await turnWheels(page, '0', '02');
      await tap(page, 'Set');
      await expect(page.getByRole('button', { name: '2 min', pressed: true })).toBeVisible();
    },
    async observe(home) {
      await until(home, 12, 0);
      // The fan is switched on by hand, because this rule only ever switches off.
      await pull(home, FAN, 'power', true);
      const seen = [];
      // Readings fall 1, 3 and 6 minutes after switching on. With 5 minutes the fan is off at the
      // last one only, and with 2 minutes already at the second.
      for (const seconds of [60, 120, 180]) {
        await home.advance(seconds);
        seen.push(await isOn(home));
      }
      // Without the rule the fan would stay on, and the next observation would not start with a
      // fresh switching on.
      await pull(home, FAN, 'power', false);
      return seen;
    },
    made: [true, true, false],
    edited: [true, false, false],
    without: [true, true, true],
  },
  motion: {
    ...bySensor,
    make: page => check(page, 'Stairs').then(() => addTarget(page, FAN)),
    words: 'With motion: Turns On',
    observe: sensing('Stairs', 'motion'),
  },
  module: {
    ...bySensor,
    make: page => addTarget(page, FAN),
    words: 'With Vantor Sensor: Turns On',
    observe: sensing('Garage door', 'triggered'),
  },
  thermostat: {
    // The action is chosen before the device here, the other way round than in most editors above.
    make: page => tap(page, 'Turn On').then(() => check(page, FAN)),
    words: 'Nest is Away: Turns On',
    edit: page => tap(page, 'Nest is Home'),
    async observe(home) {
      await until(home, 12, 0);
      const seen = [];
      for (const presence of ['away', 'home']) {
        await pull(home, 'Ground floor', 'presence', presence);
        seen.push(await isOn(home));
        // Switched off after each reading, so that being on at the second can only come from the
        // second change of presence.
        await pull(home, FAN, 'power', false);
      }
      return seen;
    },
    made: [true, false],
    edited: [false, true],
    without: [false, false],
  },
};

for (const [place, network] of places)
  for (const [kind, { make, words, edit, observe, made, edited, without }] of Object.entries(lives))
    test(`${place}, a rule of the kind "${kind}" is made, edited, paused and deleted`, async ({
      page,
      home,
    }) => {
      // Holds a tag and both sorts of quotes. It must come through storage, list and popup as
      // plain text, neither drawn as markup nor cut short.
      const name = `<b>"Fan's"</b>`;
      // The kind "module" later pulls this device's 'triggered' lever, so it is wired before any
      // rule page opens.
      await pull(home, 'Garage door', 'wired', true);
      await home.patch({ network });
      await openRules(page);
      await begin(page, kind);
      await make(page);
      await rename(page, name);
      await save(page);
      await expect(listed(page, name)).toContainText(words);
      expect(await observe(home)).toEqual(made);

      await fromDetails(page, name, 'Edit');
      await edit(page);
      await save(page);
      // Saving an edit must replace the rule. Two cards would mean that it was added as a new one.
      await expect(page.locator('.rule')).toHaveCount(1);
      expect(await observe(home)).toEqual(edited);

      await fromDetails(page, name, 'Disable Rule');
      await arrive(page, /enabled_rules/);
      // The only rule is disabled, so the list has no other heading to show.
      await expect(page.getByRole('heading')).toHaveText('Disabled Rules');
      expect(await observe(home)).toEqual(without);

      await fromDetails(page, name, 'Enable Rule');
      await arrive(page, /enabled_rules/);
      await expect(page.getByRole('heading')).toHaveText('Enabled Rules');
      // Enabling must bring back the edited rule, not the one first made.
      expect(await observe(home)).toEqual(edited);

      await fromDetails(page, name, 'Delete Rule');
      await expect(popup(page)).toContainText(name);
      // Looked for inside the popup, as the details beneath have a button of the same name.
      await tap(popup(page), 'Delete Rule');
      // With its last rule gone the app goes to the chooser instead of an empty list.
      await arrive(page, /create_rule/);
      expect(await observe(home)).toEqual(without);
      expect(await home.state()).toMatchObject({ rules: [], overlays: [] });
    });

/**
 * Expects a location that is not known yet. The first OK lets the app find it, the second accepts
 * the place that was found, and only then do the choices around sunset appear.
 */
async function chooseSunset(page: Page): Promise<void> {
  await tap(page.locator('#start'), 'Sunset');
  await expect(popup(page)).toContainText('needs to know their location');
  await tap(page, 'OK');
  await expect(popup(page)).toContainText('Maplewood', { timeout: 30_000 });
  await tap(page, 'OK');
  await expect(page.getByRole('button', { name: 'exactly' })).toBeVisible();
}

test('the porch light goes on before sunset and off at eleven, once the location is known', async ({
  page,
  home,
}) => {
  await openRules(page);
  await begin(page, 'schedule');
  await check(page, 'Hallway');
  await inWhen(page, async () => {
    await tap(page.locator('#start'), 'Sunset');
    // Refused once on purpose. The page must fall back to a plain start time, and must ask again
    // when Sunset is tapped a second time.
    await tap(page, "Don't Allow");
    await expect(page.locator('#start_time')).toBeVisible();
    await chooseSunset(page);
    await tap(page, '30 m before');
    await expect(page.getByText(/today: \d+:\d+\sPM$/)).toBeVisible();
    await setTime(page, 'end', '11', '00', 'pm');
  });
  await save(page);
  await expect(page.locator('.rule')).toContainText('Turns ON at Sunset −30 min and turns OFF at 11:00 PM');

  await until(home, 12, 0);
  const place = { latitude: Number(town.latitude), longitude: Number(town.longitude) };
  const now = new Date((await home.state()).clock);
  // Goes to 31 minutes before sunset, one minute before the rule is due. The times are in
  // milliseconds, hence the division. The 120 seconds that follow lead to 29 minutes before
  // sunset, one minute after it.
  await home.advance((sunOn(dayOf(now), 'sunset', place)! - now.getTime()) / 1000 - 31 * 60);
  expect(await isOn(home, 'Hallway')).toBe(false);
  await home.advance(120);
  expect(await isOn(home, 'Hallway')).toBe(true);
  await until(home, 23, 1);
  expect(await isOn(home, 'Hallway')).toBe(false);
});

test('a time stays as it is chosen, and a start that is the end too is objected to', async ({
  page,
  home,
}) => {
  // The times a new rule suggests depend on the clock. At 17:40 they are 06:00 PM to 07:00 PM,
  // which the first round below needs.
  await until(home, 17, 40);
  await openRules(page);
  await begin(page, 'schedule');
  await expect(page.locator('#when')).toContainText('06:00 PM - 07:00 PM');
  // Each start equals the end that stands at that moment. The first round meets the suggested 7 pm
  // and moves the end to midnight, and the second chooses midnight and so meets the end of the
  // first.
  for (const [time, end] of [
    [
      ['7', '00', 'pm'],
      ['12', '00', 'am'],
    ],
    [
      ['12', '00', 'am'],
      ['11', '00', 'pm'],
    ],
  ] as const)
    await inWhen(page, async () => {
      await setTime(page, 'start', ...time);
      // This Done is refused and the page stays open. The one that inWhen taps comes after the end
      // has been changed.
      await tap(page, 'Done');
      await expect(popup(page)).toContainText('Identical On/Off Times');
      await tap(page, 'OK');
      await setTime(page, 'end', ...end);
    });
  await expect(page.locator('#when')).toContainText('12:00 AM - 11:00 PM');
});

test('a whole day that another phone has chosen is no reason to object', async ({ page, home }) => {
  // 86,400 seconds are 24 hours, so start and end fall on the same time of day, just what the test
  // above sees refused when it is chosen by hand.
  const wholeDay = { DeviceID: await udnOf(home, FAN), StartTime: 0, RuleDuration: 86_400, EndAction: 0 };
  await home.otherPhone([{ name: 'Air', kind: 'Time Interval', rows: [wholeDay] }]);
  await openRules(page);
  await fromDetails(page, 'Air', 'Edit');
  // If the page objected, its popup would keep it open and inWhen would wait in vain for the
  // editor.
  await inWhen(page, () => tap(page, 'Weekdays'));
  await expect(page.locator('#when')).toHaveText(/All day.*Weekdays/);
});

test('one action, chosen before the devices, dims a group and leaves it on', async ({ page, home }) => {
  // With a 24-hour clock the wheels have no am or pm, so setTime gets two values below instead of
  // three.
  await home.patch({ clock24: true });
  await openRules(page);
  await begin(page, 'schedule');
  await tap(page, 'Turn On');
  await inWhen(page, async () => {
    // A single action has a start only, so the page must not offer an end.
    await expect(page.locator('#end')).toHaveCount(0);
    await setTime(page, 'start', '18', '10');
  });
  await check(page, 'Living room');
  await tap(page, /^Brightness/);
  await turnWheels(page, '40');
  await tap(page, 'Set');
  await expect(page.getByText('40%')).toBeVisible();
  await save(page);
  await expect(page.locator('.rule')).toContainText('Turns ON at 18:10Living room');
  await until(home, 18, 9);
  // Looks almost five hours after the start at 18:10, to see that nothing has switched the group
  // off again. The level 102 is 40 percent of 255.
  await until(home, 23, 0);
  expect(await valuesOf(home, 'Sofa')).toMatchObject({
    onOff: '1',
    levelControl: expect.stringMatching(/^102:/),
  });
});

test('stored rules read as what they do, and come unchanged through their editors', async ({
  page,
  home,
}) => {
  await home.reset('lived_in');
  await openRules(page);
  // Reads the rows that the page itself keeps in its session storage. Compared before and after,
  // they show changes that the sentences in the list would hide.
  const rows = () => page.evaluate(() => JSON.parse(sessionStorage.RULES_DATA));
  const before = await rows();
  const words = {
    'Lights out': 'Turns OFF at 11:30 PMReading lamp · Daily',
    'Porch light': 'Turns ON at Sunset and turns OFF at 11:00 PMFront door · Daily',
    Evening: 'Turns ON at 06:00 PM and turns OFF at 10:30 PMLiving room · Weekdays',
    'Fan timer': 'After on for 15 min',
    'Light on the stairs': 'With motion: Turns OnHallway · All day',
    'Nobody at home': 'Nest is Away: Turns Off',
  };
  await expect(listed(page, 'Terrace watch')).toContainText('Notify Me: opensTerrace door');
  for (const [name, text] of Object.entries(words)) {
    await expect(listed(page, name)).toContainText(text);
    await fromDetails(page, name, 'Edit');
    // Nothing is changed, but going in and out by Done sends the stored times through the controls
    // of the when page too.
    await inWhen(page, async () => {});
    await save(page);
    await expect(listed(page, name)).toContainText(text);
  }
  // Every rule in the table has been opened and saved once by now, and not one stored value may
  // differ.
  expect(await rows()).toEqual(before);
});

test('back retraces the way into an editor, Cancel ends on the list, and the header leads to the devices', async ({
  page,
  home,
}) => {
  await home.reset('lived_in');
  await openRules(page);
  for (const [kind, name] of [
    ['schedule', 'Evening'],
    ['notifyMotion', 'Night watch'],
  ] as const) {
    // Starts on the list, where begin taps 'Add rule' first. After the back button the chooser is
    // open, and the second begin picks the kind straight away.
    await begin(page, kind);
    await home.event('backbutton');
    await arrive(page, /create_rule/);
    await begin(page, kind);
    await tap(page, 'Cancel');
    await fromDetails(page, name, 'Edit');
    await expect(page.locator('#when')).toBeVisible();
    await home.event('backbutton');
    // Back from the editor has led to the rule's details, where Edit can be tapped again.
    await tap(page, 'Edit');
    await tap(page, 'Cancel');
    await arrive(page, /enabled_rules/);
  }
  await begin(page, 'schedule');
  await page.locator('#when').tap();
  // Tapped on the when page, two steps inside the editor, from where the header must lead out
  // directly.
  await tap(page, 'Devices');
  await arrive(page, /devices\.html/);
});

test('what can not be saved is refused in a sentence, and the editor keeps it', async ({ page, home }) => {
  // Also closes the message, so that the next step can go on in the same editor with everything
  // still chosen.
  const refused = async (button: string, sentence: string) => {
    await tap(page, button);
    await expect(popup(page)).toContainText(sentence, { timeout: 30_000 });
    await tap(page, 'OK');
  };
  await home.reset('lived_in');
  await openRules(page);
  await begin(page, 'schedule');
  await refused('Save', 'No Dalu devices selected');

  await page.locator('#name').tap();
  // A blank counts as no name, and 31 letters are one more than allowed. The textbox stays open
  // after both.
  for (const [name, problem] of [
    [' ', 'Please enter a name.'],
    ['x'.repeat(31), '30 characters or less'],
  ] as const) {
    await page.getByRole('textbox').fill(name);
    await tap(page, 'Done');
    await expect(page.getByRole('alert')).toContainText(problem);
  }
  // Leaves the textbox without taking over the name that is too long.
  await home.event('backbutton');
  await expect(page.locator('#name')).toHaveText('New Timer Rule');

  // From here the new rule is made equal to 'Lights out': off at 11:30 PM, daily, for the reading
  // lamp.
  await tap(page, 'Turn Off');
  await check(page, 'Reading lamp');
  await inWhen(page, async () => {
    await setTime(page, 'start', '11', '30', 'pm');
    // Weekends chooses two days. Saturdays and then Sundays are taken out again, which leaves
    // none.
    await tap(page, 'Weekends');
    await tap(page, 'Saturdays');
    await page.getByRole('button', { name: 'Sundays' }).press('Enter');
    // The button was pressed by key, and must keep the focus though the page has redrawn its
    // state.
    await expect(page.getByRole('button', { name: 'Sundays', pressed: false })).toBeFocused();
    await refused('Done', 'at least one day');
    await tap(page, 'Daily');
  });
  await refused('Save', 'This rule is the same as Lights out.');
  // Same device, time and days, but the opposite action: no longer a copy, yet the two can't both
  // hold.
  await tap(page, 'Turn On');
  await refused('Save', 'conflicts with the rule Lights out');

  // The first tap takes the lamp out and the second puts the hallway in, which ends the conflict
  // with 'Lights out'.
  await check(page, 'Reading lamp');
  await check(page, 'Hallway');
  await home.patch({ rulesPush: 'refused' });
  await refused('Save', 'Rules not saved.');
  // Nothing is chosen again before this save, so it works only if the editor has kept everything
  // through the refusal.
  await home.patch({ rulesPush: 'taken' });
  await save(page);
  await expect(listed(page, 'New Timer Rule')).toContainText('Turns ON at 11:30 PMHallway');
});

test('a list of devices that can not be had is not taken for an empty one', async ({ page, home }) => {
  await home.reset('lived_in');
  await openRules(page);
  // Builds one refusal for each of the five calls, such as 'DevicePlugin 5002': 'refuse'.
  const faults = Object.fromEntries(
    ['5002', '5003', 'selectOrlants', 'selectVantor', 'selectLedDevices'].map(call => [
      `DevicePlugin ${call}`,
      'refuse' as const,
    ]),
  );
  await home.patch({ faults });
  await tap(page, 'Add rule');
  await expect(page.getByRole('alert')).toContainText("can't be shown right now");
  // This sentence belongs to a home without suitable devices, and would be wrong while the list
  // just can't be fetched.
  await expect(page.getByText("You can't create a rule")).toHaveCount(0);
  await home.patch({ faults: {} });
  await tap(page, 'Try Again');
  await expect(page.locator('#schedule')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(0);

  await home.event('backbutton');
  // The same fault now meets the editor of a stored rule. Its own sensor must still be shown as
  // chosen, and not as missing.
  await home.patch({ faults });
  await fromDetails(page, 'Light on the stairs', 'Edit');
  await expect(page.getByRole('checkbox', { name: 'Stairs' })).toBeChecked();
  await expect(page.locator('main')).not.toContainText(/not found|No devices/);
  await home.patch({ faults: {} });
  await tap(page, 'Try Again');
  await expect(page.getByRole('checkbox', { name: 'Porch' })).toBeVisible();
});

test('a bulb joins a motion rule also when the shell says no more about bulbs', async ({ page, home }) => {
  await home.reset('lived_in');
  await openRules(page);
  await fromDetails(page, 'Light on the stairs', 'Edit');
  await page.locator('#add_device').tap();
  await tap(page, 'Bedside');
  // Set after the bulb has been chosen and before Done, so the editor has to work with what it
  // already knows of the bulb.
  await home.patch({ faults: { 'DevicePlugin selectLedDevices': 'refuse' } });
  await tap(page, 'Done');
  await expect(page.locator('#when')).toBeVisible();
  await save(page);
  const { udn, bridgeUDN } = (await recordNamed(home, 'Bedside')).information;
  const rows = await page.evaluate(() => sessionStorage.RULES_DATA);
  // A bulb is stored by its bridge's UDN and its own, joined by a colon. Both are needed to write
  // that, even after the refused call.
  expect(rows).toContain(`"DeviceID":"${bridgeUDN}:${udn}"`);
});

test('a bulb that has joined a group keeps its name in its own rule', async ({ page, home }) => {
  await home.reset('lived_in');
  const deviceID = [await udnOf(home, 'Desk'), await udnOf(home, 'Bedside')];
  // Done before the app is opened, so the stored rule still names the bulb while the device list
  // knows it in the group 'Study'.
  await home.regroup({ groupID: '77', groupName: 'Study', deviceID });
  await openRules(page);
  await expect(listed(page, 'Weekend away')).toContainText('Reading lamp, Desk');
  await fromDetails(page, 'Weekend away', 'Edit');
  await expect(page.locator('.row').filter({ hasText: 'Desk' })).toContainText('Study');
  await expect(page.locator('main')).not.toContainText('not found');
});

test('what was chosen comes back with its control', async ({ page, home }) => {
  await home.reset('lived_in');
  await openRules(page);
  await fromDetails(page, 'Porch light', 'Edit');
  // With one action the end disappears from the summary. Going back to On/Off must bring 11:00 PM
  // back without its being chosen again.
  await tap(page, 'Turn On');
  await expect(page.locator('#when')).not.toContainText('11:00 PM');
  await inWhen(page, () => expect(page.getByText(/today: \d+:\d+\sPM$/)).toBeVisible());
  await tap(page, 'On/Off');
  await expect(page.locator('#when')).toContainText('Sunset - 11:00 PM');
  await tap(page, 'Cancel');

  await fromDetails(page, 'Evening', 'Edit');
  const settings = page.locator('.below');
  await expect(settings).toHaveText(['Brightness80%', 'Fade in30 sec', 'Fade out1 min']);
  // The first tap takes the group out, and its settings go with it. The second must bring them
  // back as they were, not with default values.
  await check(page, 'Living room');
  await expect(settings).toHaveCount(0);
  await check(page, 'Living room');
  await expect(settings).toHaveText(['Brightness80%', 'Fade in30 sec', 'Fade out1 min']);
});

test('a rule that goes off first offers no bulbs', async ({ page, home }) => {
  // In seconds since midnight: 36,000 is 10:00, 7200 more are two hours, and 43,200 is 12:00. With
  // the actions 0 and then 1 the rule goes off first, as the list says at the end.
  const fan = { DeviceID: await udnOf(home, FAN), StartTime: 36_000, RuleDuration: 7200, EndTime: 43_200 };
  const rows = [{ ...fan, StartAction: 0, EndAction: 1 }];
  await home.otherPhone([{ name: 'Quiet', kind: 'Time Interval', rows }]);
  await openRules(page);
  await fromDetails(page, 'Quiet', 'Edit');
  const bulb = page.getByRole('checkbox', { name: 'Desk' });
  await expect(page.getByRole('checkbox', { name: 'Hallway' })).toBeVisible();
  await expect(bulb).toHaveCount(0);
  // With a single action nothing goes on later, so bulbs are offered again until On/Off is
  // restored.
  await tap(page, 'Turn Off');
  await expect(bulb).toBeVisible();
  await tap(page, 'On/Off');
  await save(page);
  await expect(listed(page, 'Quiet')).toContainText('Turns OFF at 10:00 AM and turns ON at 12:00 PM');
});

test('a rule that switches off still does when its only device is exchanged', async ({ page, home }) => {
  await home.reset('lived_in');
  await openRules(page);
  await fromDetails(page, 'Lights out', 'Edit');
  // Between these two taps the rule has no device at all. It must still switch off afterwards, and
  // not fall back to switching on.
  await check(page, 'Reading lamp');
  await check(page, 'Hallway');
  await save(page);
  await expect(listed(page, 'Lights out')).toContainText('Turns OFF at 11:30 PMHallway');
});

// The tag keeps these tests from being hurried, since they act while a save is under way.
test.describe('a save', { tag: '@unhurried' }, () => {
  test.beforeEach(async ({ page }) => {
    await openRules(page);
    await begin(page, 'schedule');
    await check(page, FAN);
  });

  test('takes no more taps while the list is on its way', async ({ page, home }) => {
    const splashes = async () => (await home.calls('NativeUtilPlugin', 'showSplashOnLoading')).length;
    // Holds the list page back for a second, in which the taps below keep coming.
    await page.route('**/enabled_rules.html', route => setTimeout(() => route.continue(), 1000));
    const before = await splashes();
    // Taps the primary button every 50 ms, about twenty times in that second. The interval ends
    // with the page it runs in.
    await page.evaluate(() =>
      setInterval(() => document.querySelector<HTMLElement>('.primary')!.click(), 50),
    );
    await arrive(page, /enabled_rules/);
    // One splash more means that one save was begun, however many taps there were.
    expect(await splashes()).toBe(before + 1);
  });

  test('that a reload cuts off leaves nothing over the page', async ({ page, home }) => {
    // Slow answers keep the save going long enough for the reload to fall into it.
    await home.patch({ latency: 400 });
    await tap(page, 'Save');
    const overlays = async () => (await home.state()).overlays;
    await expect.poll(overlays, { timeout: 30_000 }).toEqual(['rule progress']);
    await page.reload();
    // The overlay belongs to the shell and not to the page, so a reload alone doesn't take it
    // away.
    await expect.poll(overlays).toEqual([]);
  });

  test('that loses the network says so, and leaves no rule in the list that no device has', async ({
    page,
    home,
  }) => {
    await home.patch({ latency: 400 });
    await tap(page, 'Save');
    // Waits until the progress is up, so that the network is lost during the delivery and not
    // before it.
    await expect
      .poll(async () => (await home.state()).overlays, { timeout: 30_000 })
      .toContain('rule progress');
    await home.patch({ network: 'No_Network', latency: 10 });
    await expect(popup(page)).toContainText('Rules not saved.', { timeout: 60_000 });
    await home.event('backbutton');
    await arrive(page, /enabled_rules/);
    await expect(page.getByRole('alert').filter({ hasText: 'Connect to Wi-Fi' })).toBeVisible();
    await expect(page.locator('.rule')).toHaveCount(0);
    // Checked in the home as well as in the list, since a rule hidden from the page could still be
    // stored.
    expect(await home.state()).toMatchObject({ rules: [], overlays: [] });
  });
});

test('a rule ends in the devices though the app was closed as it was disabled', async ({ page, home }) => {
  await home.reset('lived_in');
  await openRules(page);
  await home.patch({ latency: 500 });
  await fromDetails(page, 'Porch light', 'Disable Rule');
  // Tells whether the database has been asked to update the rules, which is the moment the test
  // wants to catch.
  const written = async () =>
    (await home.calls('DatabasePlugin', 'transaction')).some(({ args }) =>
      JSON.stringify(args).includes('UPDATE RULES'),
    );
  // Asks every 20 ms, so that the app can be closed right after the write while the slowed
  // delivery is still to come.
  await expect.poll(written, { intervals: [20], timeout: 30_000 }).toBe(true);
  // Leaving for an empty page ends all the scripts of the app, as closing it would.
  await page.goto('about:blank');
  await home.patch({ latency: 10 });
  await openRules(page);
  await expect(listed(page, 'Porch light')).toBeVisible();
  const { rules, schedules } = await home.state();
  // State '0' is the rule as disabled in the records. The next line asks the same of the device
  // itself.
  expect(rules.find(({ Name }) => Name === 'Porch light')).toMatchObject({ State: '0' });
  expect(schedules[await udnOf(home, 'Front door')]?.[0]).toBe('0');
});

test.describe('with another phone', () => {
  const EARLY = 'From the other phone';
  // The first part of the hallway's schedule, or undefined if it has none.
  const hallway = async (home: Levers) => (await home.state()).schedules[await udnOf(home, 'Hallway')]?.[0];

  // Twice the time of the other tests here, because two phones go through the rule pages in turn.
  test.describe.configure({ timeout: 240_000 });
  test.beforeEach(async ({ home, page, secondPhone }) => {
    await home.reset('empty');
    await home.addDevice(
      { kind: 'Socket', serial: '1', name: FAN },
      { kind: 'Lightswitch', serial: '2', name: 'Hallway' },
    );
    // The rule named by EARLY must be in the home before the list is opened, as every test of this
    // group starts with it.
    await home.otherPhone();
    await hurry(secondPhone.page);
    await openRules(page);
  });

  // Answers the message that a change is kept but not delivered everywhere. The tap on OK lets the
  // page go on.
  const undelivered = async (page: Page) => {
    await expect(popup(page)).toContainText('have not reached all devices', { timeout: 30_000 });
    await tap(page, 'OK');
  };

  test('what two phones have made of a rule is never mixed: one runs, the other stands beside it', async ({
    page,
    home,
    secondPhone: { page: there },
  }) => {
    await openRules(there);
    // Away and with a failing cloud, this phone can store its edit but not deliver it.
    await home.patch({ network: 'Remote_Mobile', cloudTrouble: '500' });
    await fromDetails(page, EARLY, 'Edit');
    await inWhen(page, () => setTime(page, 'end', '10', '10', 'pm'));
    await tap(page, 'Save');
    await undelivered(page);
    await arrive(page, /enabled_rules/);
    await fromDetails(there, EARLY, 'Edit');
    await check(there, 'Hallway');
    await save(there);
    // What the other phone has just delivered. The first phone must not change it when it comes
    // back.
    const week = await hallway(home);

    // Opening the rules at home again is what makes this phone try its waiting change.
    await home.patch({ network: 'Home', cloudTrouble: '' });
    await openRules(page);
    await expect(popup(page)).toContainText(`They are in the list, disabled:${EARLY}`);
    await tap(page, 'OK');
    // The other phone's version runs with both devices. This phone's own edit, with the later end,
    // stands disabled beside it.
    await expect(page.locator('.rule')).toContainText([`06:30 AM${FAN}, Hallway`, `10:10 PM${FAN}`]);
    await expect(page.locator('.rule.disabled')).toContainText('10:10 PM');
    // Compares both ways: the week has stayed the same, and it does contain an entry. Two missing
    // weeks would be equal too, but fail the second part.
    expect([await hallway(home), week]).toEqual([week, expect.stringContaining(',1|')]);
    await page.reload();
    // After a reload both rules are still there, but the message has been given and doesn't come
    // back.
    await expect(listed(page, EARLY)).toHaveCount(2);
    await expect(popup(page)).toHaveCount(0);
  });

  // Each row leaves this phone with an old view of the rule, by a deletion that isn't delivered or
  // by details left open. The second function lets it act on that view after the other phone has
  // put a new rule in place.
  for (const [title, wait, settle] of [
    [
      'a deletion that waited',
      async (page: Page, home: Levers) => {
        await home.patch({ network: 'Remote_Mobile', cloudTrouble: '500' });
        await fromDetails(page, EARLY, 'Delete Rule');
        await tap(popup(page), 'Delete Rule');
        await undelivered(page);
      },
      async (page: Page, home: Levers) => {
        await home.patch({ network: 'Home', cloudTrouble: '' });
        await openRules(page);
      },
    ],
    [
      'a page that stayed open',
      (page: Page) => listed(page, EARLY).getByRole('button').tap(),
      async (page: Page) => {
        await tap(page, 'Delete Rule');
        await tap(popup(page), 'Delete Rule');
        // The details were opened before the exchange, so the page must notice that the rule it
        // shows is no longer the one under this name.
        await expect(popup(page)).toContainText('changed or deleted on another phone');
        await tap(page, 'OK');
      },
    ],
  ] as const)
    test(`${title} takes no new rule of the same name`, async ({
      page,
      home,
      secondPhone: { page: there },
    }) => {
      await wait(page, home);
      await openRules(there);
      await fromDetails(there, EARLY, 'Delete Rule');
      await tap(popup(there), 'Delete Rule');
      // That was the only rule, so the other phone lands in the chooser and can begin the new one
      // there.
      await arrive(there, /create_rule/);
      await begin(there, 'schedule');
      await check(there, 'Hallway');
      await between(there, '6', '9');
      // Same name as the deleted rule, but for the hallway. A deletion that went by the name alone
      // would hit it.
      await rename(there, EARLY);
      await save(there);
      const week = await hallway(home);
      // Only now does the first phone act, with the new rule already delivered and its week
      // remembered.
      await settle(page, home);
      await arrive(page, /enabled_rules/);
      await expect(listed(page, EARLY)).toContainText('Hallway');
      expect([await hallway(home), week]).toEqual([week, expect.stringContaining(',1|')]);
    });

  test('a rule that arrived though the app was closed stays deleted', async ({
    page,
    home,
    secondPhone: { page: there },
  }) => {
    const isThere = async () => (await home.state()).rules.some(({ Name }) => Name === 'Late');
    await begin(page, 'schedule');
    await check(page, 'Hallway');
    await between(page, '6', '9');
    await rename(page, 'Late');
    // Slows the home so that the app can be closed after the rule has arrived there and before the
    // page has finished its save.
    await home.patch({ latency: 500 });
    await tap(page, 'Save');
    await expect.poll(isThere, { intervals: [20], timeout: 30_000 }).toBe(true);
    await page.goto('about:blank');
    await home.patch({ latency: 10 });

    await openRules(there);
    await fromDetails(there, 'Late', 'Delete Rule');
    await tap(popup(there), 'Delete Rule');
    // The rule named by EARLY is still left, so this deletion ends on the list and not in the
    // chooser.
    await arrive(there, /enabled_rules/);
    await openRules(page);
    await expect(listed(page, EARLY)).toBeVisible();
    await expect(listed(page, 'Late')).toHaveCount(0);
    // The reopened app must neither put 'Late' back into the home nor deliver it to the hallway,
    // whose week stays at '0'.
    expect([await isThere(), await hallway(home)]).toEqual([false, '0']);
  });
});

test('the list tells once that Away mode suspends a rule', async ({ page, home }) => {
  await home.reset('lived_in');
  await openRules(page);
  await begin(page, 'away');
  await check(page, 'Front door');
  // Gives 10:10 PM to 11:20 PM, on top of the rules that the home already has.
  await between(page, '10', '11');
  await save(page);
  await expect(popup(page)).toContainText('Existing rules will be suspended');
  // The list is loaded anew, and must not repeat the message that it has just given.
  await page.reload();
  await expect(listed(page, 'New Away Mode Rule')).toBeVisible();
  await expect(popup(page)).toHaveCount(0);
});

test('a rule for old firmware waits, and runs after the update', async ({ page, home }) => {
  const udn = await udnOf(home, FAN);
  // Kept so that the update can be played later by putting the same version back.
  const { firmwareVersion } = (await home.state()).devices.find(
    ({ information }) => information.udn === udn,
  )!.properties;
  await home.patchDevice(udn, { properties: { firmwareVersion: 'DALU_WW_2.00.2776' } });
  await openRules(page);
  await begin(page, 'schedule');
  await check(page, FAN);
  await inWhen(page, async () => {
    // The sunset start is what this firmware can't run, so the rule has to wait.
    await chooseSunset(page);
    await setTime(page, 'end', '11', '00', 'pm');
  });
  await tap(page, 'Save');
  await expect(popup(page)).toContainText('need a firmware upgrade');
  await tap(page, 'Later');
  await arrive(page, /enabled_rules/);
  await expect(page.locator('.rule.disabled')).toContainText('Waiting for a firmware update');
  // 22:50 lies after sunset and before the end at 11:00 PM, so a running rule would have the fan
  // on.
  expect(await atTimes([22, 50])(home)).toEqual([false]);

  await home.patchDevice(udn, { properties: { firmwareVersion } });
  // Opening the rules again is enough. Nobody enables the rule by hand, and it must run from then
  // on.
  await openRules(page);
  await expect(page.getByRole('heading')).toHaveText('Enabled Rules');
  expect(await atTimes([22, 50])(home)).toEqual([true]);
});

test('a sensitivity is kept by Save only, and a device can leave a motion rule', async ({ page, home }) => {
  await home.reset('lived_in');
  await openRules(page);
  await fromDetails(page, 'Light on the stairs', 'Edit');
  // Both rounds choose Low. After Cancel the second round must find Medium still checked, and only
  // Save makes it Low.
  for (const [button, shown] of [
    ['Cancel', 'Medium'],
    ['Save', 'Low'],
  ] as const) {
    await page.locator('#sensitivity').tap();
    await expect(page.getByRole('radio', { name: 'Medium' })).toBeChecked();
    await page.getByRole('radio', { name: 'Low' }).tap();
    await tap(page, button);
    await arrive(page, /edit_sensors_rule/);
    await expect(page.locator('#sensitivity')).toContainText(shown);
  }
  // Desk goes in before Hallway comes out, so the rule has a device to switch all the time.
  await addTarget(page, 'Desk');
  await tap(page, /^Hallway/);
  await tap(page, 'Remove');
  await expect(page.locator('#when')).toBeVisible();
  await save(page);
  await listed(page, 'Light on the stairs').getByRole('button').tap();
  await expect(page.locator('main')).toContainText(/Sensitivity: Low.*Desk/);
  await expect(page.locator('main')).not.toContainText('Hallway');
});

test.describe('the way in', { tag: '@unhurried' }, () => {
  test('never leaves an empty page', async ({ page, home }) => {
    await home.reset('empty');
    // The refused call stops the way in, which must then show a notice with a way to try again.
    await home.patch({ faults: { 'NativeUtilPlugin 7017': 'refuse' } });
    await page.goto('/rules/temp_rule.html');
    await expect(page.getByRole('alert')).toContainText("can't be opened right now");
    await home.patch({ faults: {} });
    await tap(page, 'Try Again');
    await arrive(page, /create_rule/);
    await expect(page.getByText("You can't create a rule until")).toBeVisible();
    // The chooser is only usable if the progress that covered the way in has been taken down.
    expect((await home.state()).overlays).toEqual([]);
  });

  for (const [place, network, fetch] of [
    ['at home', 'Home', 'DevicePlugin 5004'],
    ['away', 'Remote_Mobile', 'DevicePlugin 5007'],
  ] as const)
    test(`takes rules that can't be fetched neither for none nor for the newest, ${place}`, async ({
      page,
      home,
    }) => {
      const notice = page.getByRole('alert');
      await home.reset('lived_in');
      // No rules have been read yet, so there is nothing to show but the notice. Which call
      // fetches them depends on the network.
      await home.patch({ network, faults: { [fetch]: 'refuse' } });
      await page.goto('/rules/temp_rule.html');
      await expect(notice).toContainText("rules can't be opened right now", { timeout: 30_000 });
      await home.patch({ faults: {} });
      await tap(page, 'Try Again');
      await arrive(page, /enabled_rules/);
      await expect(notice).toHaveCount(0);

      // Now the app has a copy from before. While the fetch fails it shows that copy, with
      // 'Evening', and says that it isn't the newest.
      await home.otherPhone([], { renamed: { Evening: 'Late evening' } });
      await home.patch({ faults: { [fetch]: 'refuse' } });
      await page.goto('/rules/temp_rule.html');
      await expect(notice).toContainText("The newest rules can't be shown", { timeout: 30_000 });
      await expect(listed(page, 'Evening')).toBeVisible();
      await home.patch({ faults: {} });
      await tap(page, 'Try Again');
      // The new name proves that the rules were really fetched again, and not just the notice
      // removed.
      await expect(listed(page, 'Late evening')).toBeVisible({ timeout: 30_000 });
      await expect(notice).toHaveCount(0);
    });

  test('is not left under its progress', async ({ page, home }) => {
    await home.patch({ faults: { 'DevicePlugin 5004': 'silent' } });
    await page.clock.install();
    await page.goto('/rules/temp_rule.html');
    // The progress must be up before back is pressed, or there would be nothing for it to be left
    // under.
    await expect.poll(async () => (await home.state()).overlays, { timeout: 30_000 }).not.toEqual([]);
    await home.event('backbutton');
    await expect.poll(() => home.calls('DevicePlugin', '5004')).toHaveLength(1);
    // The silent call has no answer coming, so the way in ends only when its own wait does.
    await page.clock.fastForward(20_000);
    await expect(page).not.toHaveURL(/temp_rule/);
    await expect.poll(async () => (await home.state()).overlays).not.toContain('rule progress');
  });

  test('gives way to the page that was chosen before it began', async ({ page, home }) => {
    // Keeps the chosen page away for 7 seconds, long enough for the way in to begin if it didn't
    // heed the tap.
    await page.route('**/devices.html', route => setTimeout(() => route.continue(), 7000));
    await page.goto('/rules/temp_rule.html');
    await tap(page, 'Devices');
    await arrive(page, /devices\.html/);
    expect(await home.state()).toMatchObject({ overlays: [] });
    // Call 5009 would show that the way in had begun after all.
    expect(await home.calls('DevicePlugin', '5009')).toEqual([]);
  });

  for (const [label, place] of [
    ['Devices', /devices\.html/],
    ['More', /more_menu/],
  ] as const)
    test(`holds a tap on ${label} back until it has ended`, async ({ page, home }) => {
      // A call without an answer keeps the way in busy, so the tap falls in the middle of it.
      await home.patch({ faults: { 'DevicePlugin 5009': 'silent' } });
      await page.clock.install();
      await page.goto('/rules/temp_rule.html');
      await expect.poll(() => home.calls('DevicePlugin', '5009'), { timeout: 30_000 }).toHaveLength(1);
      // Collects from here on, when the page itself has loaded. Any request in the next second
      // would be the tap already leading away.
      const asked: string[] = [];
      page.on('request', request => asked.push(request.url()));
      await tap(page, label);
      await page.clock.fastForward(1000);
      expect(asked).toEqual([]);
      // Lets the silent call run out of time. The tap was only held back, so it has to count now,
      // without a second one.
      await page.clock.fastForward(20_000);
      await arrive(page, place);
    });

  test('forgets at home that the phone was away, and offers what the devices allow', async ({
    page,
    home,
  }) => {
    await home.patch({ network: 'Remote_WiFi' });
    await openRules(page);
    // None while away, so the single call counted below comes from the opening at home.
    expect(await home.calls('DevicePlugin', '2006')).toEqual([]);
    await home.patch({ network: 'Home', faults: { 'DevicePlugin 5003': 'refuse' } });
    await openRules(page);
    expect(await home.calls('DevicePlugin', '2006')).toHaveLength(1);
    expect(
      await page.evaluate(() => [sessionStorage.SET_REMOTE_NETWORKTYPE, sessionStorage.SET_REMOTE_ENABLE]),
    ).toEqual([undefined, undefined]);
    // A list of texts must match in full, so there are exactly these five rows, in this order.
    await expect(page.locator('main .row')).toHaveText([
      /By time/,
      /Auto-off/,
      /Nest/,
      /Away mode/,
      /Sensing power/,
    ]);
  });

  test('leads to the store when a newer app wrote the rules', async ({ page, home }) => {
    await home.reset('lived_in');
    await home.rulesFile('newer');
    // In another language the page waits for its texts, and may be late for the shell's word.
    await page.addInitScript(() => localStorage.setItem('DEVICE_LANG', 'de_DE'));
    await page.goto('/rules/temp_rule.html');
    await arrive(page, /app_update/);
    await page.locator('#update_now').tap();
    // Going to the store is recorded as an opened address.
    await expect.poll(async () => (await home.state()).opened).toEqual(['https://store.example/dalu']);
    // Coming back from the store, the app must not stay on the update page.
    await home.event('resume');
    await arrive(page, /devices\.html/);
  });
});
