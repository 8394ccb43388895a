/*
 * Checks the conversions between seconds after midnight and clock text, and between day ids and
 * their tokens. Whatever depends on the present moment is given a fixed one, so the results don't
 * change with the hour of the run. The second table calls the functions while it is being built,
 * so an exception there stops the whole file and not one case.
 */
import { expect, test } from 'vitest';
import { deCodeDays, returnDay, scheduleDays } from './days.ts';
import * as times from './times.ts';

test.each([
  [0, '12:00 AM', '00:00'],
  [43199, '11:59 AM', '11:59'],
  [43200, '12:00 PM', '12:00'],
  [46800, '01:00 PM', '13:00'],
  [86400, '12:00 AM', '00:00'],
  [90000, '01:00 AM', '01:00'],
  [129600, '12:00 PM', '12:00'],
  [-30, '11:59 PM', '23:59'],
])('%i seconds read as %s or %s', (seconds, twelve, twentyFour) => {
  // The text 'true' isn't the boolean, so this one still reads in twelve hours.
  expect(times.convertMillisecondsToTF(`${seconds}`, 'true')).toBe(twelve);
  expect(times.convertMillisecondsToTF(seconds, true)).toBe(twentyFour);
});

/**
 * Months count from 0, so 2 is March, as in '5 March' below.
 */
const clock = (hours: number, minutes: number, day = 15) => new Date(2026, 2, day, hours, minutes);

// Times wrap at midnight: 79200 + 10800 = 90000, which is 3600 on the next day. `countDown` drops
// begun minutes: 90 seconds count as 1, and 60 - 1 leaves 59.
test.each([
  [times.timeSpan(79200, 10800, false), '10:00 PM-01:00 AM, '],
  [times.timeSpan('28800', '0', true), '08:00, '],
  [times.convertTimeToMilliseconds('12:15 AM'), 900],
  [times.convertTimeToMilliseconds('12:15 PM'), 44100],
  [times.convertTimeToMilliseconds('11:59 PM'), 86340],
  [times.convertTimeToMilliseconds('01:30'), 5400],
  [times.convertTimeToMilliseconds('', clock(7, 30)), 27000],
  [times.convertToMinutes(32400), '09:00'],
  [times.convertSecondsToHoursMins(2700), '45mins'],
  [times.convertSecondsToHoursMins(3900), '1h 5mins'],
  [times.getTimeRoundedToNearestHalfHour(clock(9, 0)), '09:00 AM'],
  [times.getTimeRoundedToNearestHalfHour(clock(23, 45)), '12:00 AM'],
  [times.getTimeRoundedToNearestOneAndHalfHour(clock(23, 10)), '00:30 AM'],
  [times.getTimeRoundedToNearestOneAndHalfHour(clock(11, 10)), '12:30 PM'],
  [times.daysAgo(clock(9, 5), clock(10, 0)), '9:05 am'],
  [times.daysAgo(clock(23, 59, 14), clock(0, 1)), '11:59 pm yesterday'],
  [times.daysAgo(clock(9, 5, 5), clock(10, 0)), '5 March'],
  [times.countDown(0, 60, 90 * 60_000), 1],
  [times.countDown(0, 60, 90_000), 59],
])('%s', (made, wanted) => expect(made).toBe(wanted));

test('every day id comes back from its token, and names its days with Monday first', () => {
  const ids = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
  expect(ids.map(id => deCodeDays(returnDay(`${id}`)!))).toEqual(ids);
  expect(['Weekdays', 'Weekend', 'mon'].map(deCodeDays)).toEqual([8, 9, undefined]);
  expect([1, 2, 8, 9, -1].map(scheduleDays)).toEqual([[7], [1], [1, 2, 3, 4, 5], [6, 7], []]);
});
