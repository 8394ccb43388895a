/*
 * Checks the schedule functions without an appliance: rules written from a schedule and read back,
 * the choice of the next brew, and the editing of a week. The helpers turn hours into seconds and
 * short day-to-time tables into schedules.
 */
import { expect, test } from 'vitest';
import { type BrewSchedule, BrewWeek, nextBrew, readSchedule, writeSchedule } from './schedule.ts';

const at = (hour: number, minute = 0) => hour * 3600 + minute * 60;
/** Sunday is 0. */
const on = (day: number, hour: number, minute = 0) => new Date(2026, 2, 1 + day, hour, minute, 30);
/**
 * Integer keys are listed in ascending order, so the brews come out by day however the table is
 * written.
 */
const week = (times: Record<number, number>, isEnabled = true): BrewSchedule => ({
  isEnabled,
  brews: Object.entries(times).map(([day, start]) => ({ day: Number(day), start })),
});
const write = (schedule: BrewSchedule) => writeSchedule(schedule, missing => `No ${missing}`);

test.each([
  [{ 1: at(10, 59) }, ['sunday']],
  [{ 1: at(11) }, undefined],
  [{ 0: 0, 1: at(6), 4: at(15) }, ['saturday', 'sunday']],
])('the brews %j are reminded of on %j', (times, days) => {
  // 10:59 is 39,540 seconds and early enough for a reminder, while 11:00 is 39,600 and isn't.
  // Monday's brew is reminded of on Sunday, and Sunday's on Saturday.
  const reminders = write(week(times)).filter(({ id }) => id.startsWith('reminder'));
  expect(reminders.map(({ parameters }) => parameters['when-days'])).toEqual(days ? [days, days, days] : []);
});

// Two brews and three reminders make five rules. The foreign rule has no digit in its id, so its
// 'true' is ignored although it comes last.
test('a schedule that is off is off in every rule, and reads back as it was', () => {
  const schedule = week({ 0: 0, 3: at(6, 30) }, false);
  const rules = write(schedule);
  expect(rules.map(({ enabled }) => enabled)).toEqual(Array(5).fill('false'));
  expect(readSchedule([...rules, { ...rules[0]!, id: 'foreign', enabled: 'true' }], true)).toEqual(schedule);
});

test.each([
  [on(1, 5, 59), { day: 1, daysAhead: 0 }],
  [on(1, 6), { day: 3, daysAhead: 2 }],
  [on(3, 8), { day: 1, daysAhead: 5 }],
])('at %s the next brew is %j', (now, next) => {
  expect(nextBrew(week({ 3: at(7), 1: at(6) }), now)).toMatchObject(next);
});

test("the first day's time is suggested for the others once, and only in a first schedule", () => {
  // Saturday noon selects Sunday. Friday then gets Sunday's 6:30 if there is no own time, or else
  // the 7:00 that was passed in.
  const edit = (ownTime?: number) => {
    const draft = new BrewWeek(on(6, 12));
    draft.fill(week({}), ownTime);
    draft.setTime(at(6, 30));
    draft.setDay(3);
    draft.setTime(at(9));
    draft.setDay(5);
    return draft.schedule;
  };
  expect(edit()).toEqual(week({ 0: at(6, 30), 3: at(9), 5: at(6, 30) }));
  expect(edit(at(7))).toEqual(week({ 0: at(6, 30), 3: at(9), 5: at(7) }));
});

test('a late read fills only what has not been touched', () => {
  // Monday keeps its edited 8:00, Tuesday was only tapped and takes the stored 6:00, Wednesday was
  // tapped in and out, and Thursday comes from the read. The edits also outweigh the stored "off".
  const draft = new BrewWeek(on(1, 9));
  draft.setTime(at(8));
  for (const day of [2, 3, 3]) draft.setDay(day);
  draft.fill(week({ 1: at(5), 2: at(6), 3: at(7), 4: at(9) }, false));
  expect(draft.schedule).toEqual(week({ 1: at(8), 2: at(6), 4: at(9) }));
});
