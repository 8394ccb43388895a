/*
 * Plays a coffee maker's days: brewing, cleaning, the weekly schedule and the filter reminder. The
 * tests act on the tile and its drawer, let the simulated home's time pass, and compare the tile's
 * text with the appliance's attributes, its stored rules and the notifications. Two clocks are at
 * work: home.advance and moveTo move the home's time, on which brews and reminders depend, while
 * page.clock moves the page's timers, on which tap pauses and time limits depend. In the home's
 * time it is Wednesday, 10 in the morning, at the start, which is why Thursday is called tomorrow.
 */
import type { Page } from '@playwright/test';
import { type Appliance, answer, button, moveTo, openWith, popup, screen } from './appliances.ts';
import { expect, type Levers, test } from './fixtures.ts';
import { turnWheels } from './wheels.ts';

/** A second tap on the same button counts only after so long. */
const TAP_PAUSE = 500;
/**
 * The rules that come with any stored brew day. They stand in the order in which the rules are
 * listed, as the comparisons below are exact.
 */
const reminders = ['reminder-Both', 'reminder-Carafe', 'reminder-Refill'];
const brewDays = ({ item }: Appliance) => item.locator('.daySelect');
/**
 * All notifications as one text, so that a part of a message can be looked for. Without any it is
 * '[]'.
 */
const told = async (home: Levers) => JSON.stringify((await home.state()).notifications);

async function openBrewer(page: Page, home: Levers) {
  const brewer = await openWith(page, home, 'CoffeeMaker');
  await expect(brewer.status).toHaveText('Ready');
  return brewer;
}

/**
 * Needs an open drawer. An enabled button marks the end of the saving, so a following step doesn't
 * run into it.
 */
async function save(brewer: Appliance, status: string) {
  await brewer.option('Save Schedule').tap();
  await expect(brewer.status).toHaveText(status);
  await expect(brewer.option('Save Schedule')).toBeEnabled();
}

/**
 * What the machine wants before it is ready for the next brew: fresh water and the carafe in its
 * place.
 */
async function prepare(home: Levers, { udn }: Appliance) {
  await home.pull(udn, 'water', true);
  await home.pull(udn, 'carafe', true);
}

test('a brew is started, is told of until it is dismissed, and stays dismissed', async ({ page, home }) => {
  const brewer = await openBrewer(page, home);
  const { power, status, udn } = brewer;
  await power.tap();
  await expect(status).toHaveText('Brewing');
  // In these tests mode 4 goes with brewing and 3 with being ready.
  await expect.poll(() => brewer.has('mode')).toBe('4');
  await home.advance(8 * 60);
  // The brew takes 8 minutes from 10:00. The pattern takes any white space, so a non-breaking
  // space fits too.
  await expect(status).toHaveText(/^Brewed\sat\s10:08am$/);
  expect(await told(home)).toContain('Ours has your coffee ready');

  // Water without a carafe asks for the carafe. Once both are there the finished brew is told of
  // again, even after ten minutes and a reload.
  await home.pull(udn, 'water', true);
  await expect(status).toHaveText('Place Empty Carafe');
  await home.pull(udn, 'carafe', true);
  await home.advance(600);
  await page.reload();
  await expect(status).toHaveText(/^Brewed\sat\s10:08am$/);
  // This tap puts the message away and must not start another brew, which the mode below confirms.
  await power.tap();
  await expect(status).toHaveText('Ready');
  await brewer.openDrawer();
  await page.reload();
  await expect(status).toHaveText('Ready');
  expect(await brewer.has('mode')).toBe('3');

  // Leaves the app, so that the brew starts and ends with no page there to see it.
  await page.goto('about:blank');
  await home.pull(udn, 'brew');
  await home.advance(8 * 60);
  await page.goto('/devices.html');
  await expect(status).toHaveText(/^Brewed/);
  // After two hours the tile no longer speaks of the brew but of what the machine needs.
  await home.advance(7200);
  await expect(status).toHaveText('Refill Water');
});

test('a brew that is refused or not answered is not shown as one', async ({ page, home }) => {
  await page.clock.install();
  const { power, status, udn, item } = await openBrewer(page, home);
  await home.patchDevice(udn, { fault: 'refuse' });
  await power.tap();
  await expect(item).toContainText('Not Detected');
  await home.patchDevice(udn, { fault: null });
  // Nobody taps here: with the fault gone, the tile finds the appliance again by itself.
  await page.clock.runFor(4_000);
  await expect(item).not.toContainText('Not Detected');
  await expect(status).toHaveText('Ready');

  await home.patchDevice(udn, { fault: 'silent' });
  await page.clock.runFor(TAP_PAUSE);
  await power.tap();
  // Without an answer the tile first shows the brew it asked for. It takes that back when the
  // waiting time is over, within the 16 seconds below.
  await expect(status).toHaveText('Brewing');
  await page.clock.runFor(16_000);
  await expect(item).toContainText('Not Detected');
  await expect(status).toHaveText('Ready');
});

test('a cleaning is advised, counts down, and is not taken for coffee', async ({ page, home }) => {
  const brewer = await openBrewer(page, home);
  const { status, udn } = brewer;
  await home.pull(udn, 'cleanAdvise', true);
  await expect(popup(page)).toContainText('Ours could use a cleaning!');
  await answer(page, 'How to');
  // The answer opens a help page outside the app, which the home merely records.
  expect((await home.state()).opened).toEqual([expect.stringMatching(/^https:.*coffee-makers-faqs.html$/)]);
  await expect(status).toHaveText('Ready (Clean Soon)');

  // A cleaning lasts 30 minutes, so 18 minutes in there are 12 left.
  await home.pull(udn, 'clean');
  await home.advance(18 * 60);
  await expect(status).toHaveText('Cleaning (12m Remaining)');
  // A tap in the middle must not end the cleaning, which still takes its remaining 12 minutes.
  await brewer.power.tap();
  await home.advance(12 * 60);
  await expect(status).toHaveText('Refill Water');
  await page.reload();
  await expect(status).toHaveText('Done cleaning');
  await prepare(home, brewer);
  await expect(status).toHaveText('Ready');
  // The end of a cleaning sends no message that coffee is ready.
  expect(await told(home)).toBe('[]');
});

test('a week is stored, opens as it was, brews and reminds, and a day that is taken out no longer does', async ({
  page,
  home,
}) => {
  await page.clock.install();
  const brewer = await openBrewer(page, home);
  const { status, item } = brewer;
  await brewer.openDrawer();
  // No day has been picked yet, so the save is answered with a request to pick one.
  await brewer.option('Save Schedule').tap();
  await expect(popup(page)).toContainText('select a day');
  await answer(page, 'OK');
  await brewer.option('Thursday').tap();
  await turnWheels(item, '6', '30', 'am');
  // Saturday takes over the 6:30 that was set for Thursday, without a turn of the wheels.
  await brewer.option('Saturday').tap();
  await save(brewer, 'Tomorrow 6:30am');
  // The number in a rule's name is the day of the week, counted from Sunday as 0: Thursday is 4,
  // Saturday 6.
  expect(await brewer.rules()).toEqual(['coffee-4', 'coffee-6', 'coffee-brewed', ...reminders]);

  await page.reload();
  await brewer.openDrawer();
  await expect(brewDays(brewer)).toHaveText(['Thu', 'Sat']);
  // Midnight has passed in the home's time, and the resume event makes the page say "Today"
  // instead of "Tomorrow".
  await moveTo(home, 4, 0);
  await home.event('resume');
  await expect(status).toHaveText('Today 6:30am');
  await moveTo(home, 4, 6, 30);
  await expect(status).toHaveText('Brewing');
  await moveTo(home, 5, 19);
  // With the carafe in place an hour before the reminder, the message at 20:00 has only the water
  // to ask for.
  await home.pull(brewer.udn, 'carafe', true);
  await moveTo(home, 5, 20);
  expect(await told(home)).toContain('Ours is scheduled to make coffee tomorrow, but needs you to refill');
  await moveTo(home, 6, 6, 30);
  // Nobody has refilled it by Saturday morning, so the scheduled brew doesn't start.
  expect(await brewer.has('mode')).toBe('0');

  await prepare(home, brewer);
  await expect(status).toHaveText('Thursday 6:30am');
  // It takes two taps to get Thursday out here, and the second one needs the pause to count. The
  // next brew is then on Saturday.
  await brewer.option('Thursday').tap();
  await page.clock.runFor(TAP_PAUSE);
  await brewer.option('Thursday').tap();
  await save(brewer, 'Saturday 6:30am');
  await moveTo(home, 4, 6, 30);
  // Water and carafe are there, so the mode stays at 3 for no other reason than the missing day.
  expect(await brewer.has('mode')).toBe('3');

  // Switching the schedule off and saving stops Saturday as well, without taking out the day by
  // hand.
  await item.getByRole('switch', { name: 'BREW SCHEDULE' }).tap();
  await page.clock.runFor(TAP_PAUSE);
  await save(brewer, 'Ready');
  await moveTo(home, 6, 6, 30);
  expect(await brewer.has('mode')).toBe('3');
});

test('the last brew day is taken out by a save with the switch off', async ({ page, home }) => {
  await page.clock.install();
  const brewer = await openBrewer(page, home);
  const onOff = brewer.item.getByRole('switch', { name: 'BREW SCHEDULE' });
  await brewer.openDrawer();
  await brewer.option('Friday').tap();
  // The tap on Save comes while they still turn.
  await turnWheels(brewer.item, '6');
  // Only the hour was turned. The minutes keep the 28 of the proposed 5:28am, which other tests
  // save as it is.
  await save(brewer, 'Friday 6:28am');
  await page.clock.runFor(TAP_PAUSE);
  await brewer.option('Friday').tap();
  await onOff.tap();
  await save(brewer, 'Ready');
  // The reminders go together with the last brew day, and the rule that tells of finished coffee
  // stays.
  expect(await brewer.rules()).toEqual(['coffee-brewed']);
  await expect(onOff).not.toBeChecked();
});

test("another phone's week shows after a pause, and a save keeps the days that it has added since", async ({
  page,
  home,
  context,
}) => {
  const brewer = await openBrewer(page, home);
  await brewer.openDrawer();
  await brewer.option('Thursday').tap();
  await save(brewer, 'Tomorrow 5:28am');

  // A second page in the same context stands in for the other phone. It talks to the same home.
  const otherPhone = await context.newPage();
  const dayThere = (name: string) => otherPhone.getByRole('button', { name, exact: true });
  await otherPhone.goto('/devices.html');
  await otherPhone.locator('.description').tap();
  await expect(otherPhone.locator('.daySelect')).toHaveText('Thu');
  const addThere = async (day: string, id: string) => {
    await dayThere(day).tap();
    await dayThere('Save Schedule').tap();
    // Waits until the home holds the new rule, so that the first page can't read the week too
    // early.
    await expect.poll(brewer.rules).toContain(id);
  };
  await addThere('Friday', 'coffee-5');
  // The first page reads the week again when it comes back from a pause.
  await home.event('pause');
  await home.event('resume');
  await expect(brewDays(brewer)).toHaveText(['Thu', 'Fri']);

  await addThere('Saturday', 'coffee-6');
  // Saturday was added after that reading, so this page doesn't know of it yet. A save that simply
  // wrote its own two days would delete it.
  await brewer.option('Save Schedule').tap();
  await expect(brewDays(brewer)).toHaveText(['Thu', 'Fri', 'Sat']);
  expect(await brewer.rules()).toEqual(['coffee-4', 'coffee-5', 'coffee-6', 'coffee-brewed', ...reminders]);
});

test('a week that could not be read cannot be saved over, until another try has read it', async ({
  page,
  home,
}) => {
  const brewer = await openBrewer(page, home);
  await brewer.openDrawer();
  await brewer.option('Friday').tap();
  await save(brewer, 'Friday 5:28am');
  await brewer.trouble('error', 'GetRules');
  await page.reload();
  // The tile can still name the next brew, although the drawer fails to read the week.
  await expect(brewer.status).toHaveText('Friday 5:28am');
  await brewer.openDrawer();
  await expect(brewer.item.getByRole('alert')).toContainText("couldn't be read");
  await brewer.option('Thursday').tap();
  // Saving now would replace the stored Friday with Thursday alone, so the button stays disabled
  // even with a day picked.
  await expect(brewer.option('Save Schedule')).toBeDisabled();

  await brewer.trouble('none');
  await brewer.option('Try again').tap();
  // Thursday was picked before the second reading. It must survive that and be joined to the
  // stored Friday.
  await save(brewer, 'Tomorrow 5:28am');
  await expect(brewDays(brewer)).toHaveText(['Thu', 'Fri']);
});

// A refused save changes nothing in the appliance. With "lost" the week is stored but the page
// never learns of it, so the tile has to show Friday in spite of the error.
for (const [fault, status] of [
  ['refuse', 'Ready'],
  ['lost', 'Friday 5:28am'],
] as const)
  test(`after a save that is met with "${fault}" the tile tells of what the appliance holds`, async ({
    page,
    home,
  }) => {
    await page.clock.install();
    const brewer = await openBrewer(page, home);
    await brewer.trouble(fault, 'SetRules');
    await brewer.openDrawer();
    await brewer.option('Friday').tap();
    await brewer.option('Save Schedule').tap();
    // Makes sure that the save has reached the home before page time runs past the limit for an
    // answer.
    await expect.poll(async () => JSON.stringify((await home.state()).calls)).toContain('"SetRules"');
    await page.clock.runFor(16_000);
    await expect(popup(page)).toContainText('Schedule cannot be saved');
    await answer(page, 'Continue');
    await expect(brewer.status).toHaveText(status);

    await brewer.trouble('none');
    await brewer.option('Thursday').tap();
    await save(brewer, 'Tomorrow 5:28am');
    // Friday is still picked after the failure, so both cases end with the same two days.
    expect(await brewer.rules()).toEqual(['coffee-4', 'coffee-5', 'coffee-brewed', ...reminders]);
  });

test('the filter is told of only when that is wanted, also days later, and is reset', async ({
  page,
  home,
}) => {
  const brewer = await openWith(page, home, 'CoffeeMaker', { filterAdvise: '1' });
  await brewer.openDrawer();
  await brewer.option('Water Filter Reminder').tap();
  // The appliance advises a new filter from the start, but the reminder isn't switched on yet. The
  // tap on the switch is what brings up the question.
  await expect(popup(page)).toBeHidden();
  await screen(page).getByRole('switch').tap();
  await answer(page, 'I Need Filters');
  await button(page, 'Reset').tap();
  await expect(button(page, 'Resetting...')).toBeDisabled();
  await expect(button(page, 'Reset')).toBeEnabled();
  expect(await brewer.has('filterAdvise')).toBe('0');

  await home.advance(3 * 86_400);
  await page.reload();
  await expect(brewer.status).toHaveText('Ready');
  // The reminder's switch still holds after three days and a reload, so new advice is shown at
  // once. Answering it resets the advice too.
  await home.pull(brewer.udn, 'filterAdvise', true);
  await expect(popup(page)).toContainText('water filter');
  await answer(page, 'OK');
  await expect.poll(() => brewer.has('filterAdvise')).toBe('0');
});
