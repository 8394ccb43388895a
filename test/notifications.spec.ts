/** Rules that tell the phone of something, by touch, and what then reaches it. */

import type { Page } from '@playwright/test';
import { arrive, expect, type Levers, test } from './fixtures.ts';
import { hurry } from './hurry.ts';
import { udnOf } from './lookups.ts';
import { begin, fromDetails, listed, openRules, places, popup, rename, save, tap } from './rule_screens.ts';
import { turnWheels } from './wheels.ts';

test.describe.configure({ timeout: 180_000 });
test.beforeEach(({ page }) => hurry(page));

/**
 * `hasText` finds a part of the text, whatever its case, so a name has to fit one device only.
 */
const device = (page: Page, name: string) => page.locator('.notifier').filter({ hasText: name });

/**
 * The first tap is on the device's row, the second on the event inside the same device. Choosing
 * an event that is already chosen takes it back, so a repeated call undoes the first.
 */
async function choose(page: Page, name: string, event: string): Promise<void> {
  await device(page, name).locator('.row').tap();
  await tap(device(page, name), event);
}

/**
 * The wait at the end makes sure that the rule's own page is back before the caller taps on it. A
 * blank message is refused with a popup, so this helper needs a real text.
 */
async function setMessage(page: Page, message: string): Promise<void> {
  await page.locator('#notify_message').tap();
  await page.getByRole('textbox').fill(message);
  await tap(page, 'Save');
  await expect(page.locator('#how_often')).toBeVisible();
}

/**
 * Pass "Cancel" as `button` to pick a choice and then drop it. The name is matched exactly, or "5
 * min" would also fit any longer choice that contains it.
 */
async function setHowOften(page: Page, choice: string, button = 'Set'): Promise<void> {
  await page.locator('#how_often').tap();
  await page.getByRole('radio', { name: choice, exact: true }).tap();
  await tap(popup(page), button);
}

/** At noon a lever goes on, for ten minutes, and off. Tells what the phone gets: at once, meanwhile and then. */
async function hear(home: Levers, name: string, lever: string): Promise<string[]> {
  const udn = await udnOf(home, name);
  await home.pull(udn, lever, false);
  // Half a day goes by before each hearing, far more than the 30 min or 5 min for which these
  // rules may keep quiet after a message.
  await home.advance(12 * 3600);
  // The count is taken after the lever was put off and the clock moved, so messages from this
  // preparation are not heard.
  let known = (await home.advanceTo(12 * 3600)).notifications.length;
  const heard = [];
  // The steps are functions, so each one starts only when the loop has dealt with the step before.
  for (const step of [
    () => home.pull(udn, lever, true),
    () => home.advance(600),
    () => home.pull(udn, lever, false),
  ]) {
    const { notifications } = await step();
    // The list of notifications keeps growing, so only the part after `known` is new. If 3 were
    // known and the first pull makes it 4, the first entry is that one text; if it stays at 4
    // during the ten minutes, the second entry is empty. Several texts in one step would be joined
    // by commas.
    heard.push(
      notifications
        .slice(known)
        .map(({ text }) => text)
        .join(),
    );
    known = notifications.length;
  }
  return heard;
}

const TEXT = "It's me";
const NOTHING = ['', '', ''];

/**
 * Each key is the kind given to `begin`, and `source` names the device and the lever that sets it
 * off. `edited` is what `hear` has to return after `edit`: at once, meanwhile, then. A new message
 * stays in the first place, while the opposite event moves the text to the last.
 */
const lives = {
  notifyMotion: {
    source: ['Stairs', 'motion'],
    event: 'motion',
    edit: (page: Page) => setMessage(page, 'Again'),
    edited: ['Again', '', ''],
  },
  notifyModule: {
    source: ['Garage door', 'triggered'],
    event: 'Sensor triggered',
    edit: (page: Page) => choose(page, 'Garage door', 'Sensor not triggered'),
    edited: ['', '', TEXT],
  },
  notifyPower: {
    source: ['Washing machine', 'power'],
    event: 'Power On',
    // Five minutes of power end within the ten that `hear` lets pass, so the message moves to the
    // middle place. The text stays the same, as only the event is edited.
    async edit(page: Page) {
      await tap(page, /^Washing machine/);
      await expect(page.getByRole('radio', { name: 'Power On' })).toBeChecked();
      await page.getByRole('radio', { name: 'Power is on for...' }).tap();
      await tap(page, 'Save');
      await expect(page.getByText('Power is on for 00:05')).toBeVisible();
    },
    edited: ['', TEXT, ''],
  },
} as const;

for (const [place, network] of places) {
  for (const [kind, { source, event, edit, edited }] of Object.entries(lives))
    test(`${place}, a rule of the kind "${kind}" is made, edited, paused and deleted`, async ({
      page,
      home,
    }) => {
      const [name, lever] = source;
      const heard = () => hear(home, name, lever);
      await home.pull(await udnOf(home, 'Garage door'), 'wired', true);
      await home.patch({ network });
      await openRules(page);
      await begin(page, kind);
      await choose(page, name, event);
      await setMessage(page, TEXT);
      await rename(page, 'Tell me');
      await save(page);
      await expect(listed(page, 'Tell me')).toContainText(name);
      expect(await heard()).toEqual([TEXT, '', '']);

      await fromDetails(page, 'Tell me', 'Edit');
      await edit(page);
      await save(page);
      // A single rule shows that the edit replaced the old one and did not add a second.
      await expect(page.locator('.rule')).toHaveCount(1);
      expect(await heard()).toEqual(edited);

      await fromDetails(page, 'Tell me', 'Disable Rule');
      await arrive(page, /enabled_rules/);
      expect(await heard()).toEqual(NOTHING);

      await fromDetails(page, 'Tell me', 'Enable Rule');
      await arrive(page, /enabled_rules/);
      // The rule has to come back as it was last edited, not as it was first made.
      expect(await heard()).toEqual(edited);

      await fromDetails(page, 'Tell me', 'Delete Rule');
      await tap(popup(page), 'Delete Rule');
      // This was the only rule, so its deletion leads to the page for making one and not to the
      // list.
      await arrive(page, /create_rule/);
      expect(await heard()).toEqual(NOTHING);
      expect(await home.state()).toMatchObject({ rules: [], overlays: [] });
    });

  test(`${place}, door and fob rules keep their kind through the name page, and list their own sensors`, async ({
    page,
    home,
  }) => {
    await home.reset('lived_in');
    await home.patch({ network });
    await openRules(page);
    // Each row holds the rule, its sensors as listed, the event to choose, the lever and the
    // message. Name and chosen event stand in one row without a space, hence "dooropens".
    for (const [rule, sensors, event, lever, told] of [
      ['Terrace watch', [/^Patio window/, /^Terrace dooropens/], 'closes', 'open', 'Was closed.'],
      ['Back from school', [/^Car keys/, /^School bagarrives/], 'leaves', 'home', 'Has left.'],
    ] as const) {
      const name = lever === 'open' ? 'Terrace door' : 'School bag';
      await fromDetails(page, rule, 'Edit');
      await rename(page, `${rule} 2`);
      // A list of patterns has to fit the rows in number and order, so a sensor of the other kind
      // would fail here.
      await expect(page.locator('.notifier > .row')).toHaveText([...sensors]);
      await expect(page.locator('#how_often')).toHaveCount(0);
      await choose(page, name, event);
      await save(page);
      // "closes" and "leaves" happen when the lever goes off, so the message comes in the last
      // place.
      expect(await hear(home, name, lever)).toEqual(['', '', told]);
    }
  });
}

test('drawers choose one event of each device, and a rule needs one', async ({ page, home }) => {
  await openRules(page);
  await begin(page, 'notifyPower');
  const machine = device(page, 'Washing machine').locator('.row');
  await choose(page, 'Washing machine', 'Power Off');
  await expect(machine).toContainText('Power Off');
  // The same event once more clears the choice, and the row shows the bare name again.
  await choose(page, 'Washing machine', 'Power Off');
  await expect(machine).toHaveText('Washing machine');
  await choose(page, 'Washing machine', 'Power On');
  // The check mark takes the device out of the rule with its event, so the Save that follows is
  // refused.
  await page.locator('.check_mark').tap();
  await tap(page, 'Save');
  await expect(popup(page)).toContainText('No Dalu devices selected');
  await tap(page, 'OK');

  await choose(page, 'Washing machine', 'Power is on for...');
  // Eight minutes are fewer than the ten in `hear`, so the message comes in the middle place. No
  // message was typed, so the default text is told.
  await turnWheels(page, '0', '08');
  await tap(page, 'Set');
  await expect(machine).toContainText('Power is on for 00:08');
  await save(page);
  expect(await hear(home, 'Washing machine', 'power')).toEqual(['', 'Something happened.', '']);

  await begin(page, 'notifyMotion');
  // This drawer is opened and left without a choice. The choice in the other device has to leave
  // no drawer open.
  await device(page, 'Stairs').locator('.row').tap();
  await choose(page, 'Cellar', 'motion');
  await expect(page.locator('.drawer:visible')).toHaveCount(0);
  await save(page);
  expect(await hear(home, 'Cellar', 'motion')).toEqual(['Something happened.', '', '']);
});

test('message and frequency change by Save and Set only, and come back as they were typed', async ({
  page,
  home,
}) => {
  const typed = `<b>"Tom's" > 2</b>`;
  await openRules(page);
  await begin(page, 'notifyMotion');
  await choose(page, 'Stairs', 'motion');
  await page.locator('#notify_message').tap();
  // Blanks alone count as no message. After the refusal and Cancel the default text has to stand
  // unchanged.
  await page.getByRole('textbox').fill('  ');
  await tap(page, 'Save');
  await expect(popup(page)).toContainText('Enter Message');
  await tap(page, 'OK');
  await tap(page, 'Cancel');
  await expect(page.locator('#notify_message')).toContainText('Something happened.');
  await setHowOften(page, '6 hrs', 'Cancel');
  await expect(page.locator('#how_often')).toContainText('30 min');
  await setHowOften(page, '5 min');
  await setMessage(page, ` ${typed} `);
  await save(page);

  const udn = await udnOf(home, 'Stairs');
  await hear(home, 'Stairs', 'motion');
  const { notifications } = await home.pull(udn, 'motion', true);
  // The first message comes from `hear`, the second from the pull after it. That pull is ten
  // minutes after the first, past the chosen 5 min but within the default 30. The phone gets angle
  // brackets as `&lt` and `&gt` without a semicolon, quotes as they are, and no outer blanks.
  expect(notifications.map(({ text }) => text)).toEqual(Array(2).fill(`&ltb&gt"Tom's" &gt 2&lt/b&gt`));

  await page.locator('.rule').getByRole('button').tap();
  await expect(page.getByText(typed)).toBeVisible();
  await tap(page, 'Edit');
  await expect(page.locator('#how_often')).toContainText('5 min');
  await page.locator('#notify_message').tap();
  // The stored form is turned back for editing, so another Save does not encode the brackets
  // twice.
  await expect(page.getByRole('textbox')).toHaveValue(typed);
});

test('a stored power rule leads to its switch by the list too, and a clash is refused by name', async ({
  page,
  home,
}) => {
  await home.reset('lived_in');
  await openRules(page);
  await fromDetails(page, 'Laundry', 'Edit');
  await page.locator('#add_device').tap();
  await tap(page, 'Washing machine');
  await expect(page.getByRole('radio', { name: 'Power Off' })).toBeChecked();
  // The switch's page is left once by Cancel and once by Save, and the stored "Power Off" has to
  // survive both.
  await tap(page, 'Cancel');
  await tap(page, 'Washing machine');
  await tap(page, 'Save');
  await expect(page.locator('#when')).toBeVisible();
  await save(page);
  expect(await hear(home, 'Washing machine', 'power')).toEqual(['', '', 'The washing is done.']);

  await begin(page, 'notifyMotion');
  await choose(page, 'Stairs', 'motion');
  // The stored "Night watch" stands in the way of this rule. The popup offers nothing but OK, so
  // the new rule cannot be forced through and is left by Cancel.
  await tap(page, 'Save');
  await expect(popup(page)).toContainText('Night watch');
  await expect(popup(page).getByRole('button')).toHaveText(['OK']);
  await tap(page, 'OK');
  await tap(page, 'Cancel');
  await arrive(page, /enabled_rules/);
});

for (const [place, network] of places)
  test(`${place}, firmware is asked about at each Save, and a waiting rule runs once its old sensor has left it`, async ({
    page,
    home,
  }) => {
    const setFirmware = async (name: string, build: number) =>
      home.patchDevice(await udnOf(home, name), { properties: { firmwareVersion: `DALU_WW_2.00.${build}` } });
    await setFirmware('Stairs', 2776);
    await home.patch({ network, listsAsText: true });
    await openRules(page);
    await begin(page, 'notifyMotion');
    await choose(page, 'Stairs', 'motion');
    // The plain tap is used here because a question about firmware comes before the list. "Later"
    // still stores the rule, but it shows as disabled and tells nothing.
    await tap(page, 'Save');
    await expect(popup(page)).toContainText('Firmware is out-of-date');
    await tap(page, 'Later');
    await arrive(page, /enabled_rules/);
    expect(await hear(home, 'Stairs', 'motion')).toEqual(NOTHING);

    await page.locator('.rule.disabled').getByRole('button').tap();
    await tap(page, 'Edit');
    // The new sensor is chosen before the old one is taken out, so the rule is at no time without
    // a device.
    await choose(page, 'Porch', 'motion');
    await device(page, 'Stairs').locator('.check_mark').tap();
    await save(page);
    expect(await hear(home, 'Porch', 'motion')).toEqual(['Something happened.', '', '']);
  });
