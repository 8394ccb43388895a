/*
 * Checks the wording of days, times, device entries and whole rules, mostly as tables of input and
 * expected text. The records come from `freshRecord`, so each case states just the fields that
 * matter to it. The expected texts are the English ones.
 */
import { expect, test } from 'vitest';
import { doorWindowActionValues } from '../../common/constants/rules.ts';
import { freshRecord } from '../../rulebook/model/kind_table.ts';
import type { DeviceEntry, Kind } from '../../rulebook/model/record.ts';
import type { Window } from '../../rulebook/model/window.ts';
import { daysText, doingText, entryText, timesText } from './words.ts';

/**
 * The texts hold no-break spaces, which look like plain ones in a failed comparison, so they are
 * evened out first.
 */
const spaced = (text: string) => text.replaceAll('\u00a0', ' ');

test.each([
  ['Sun-Sat', 'Weekends'],
  ['Fri-Mon-Tue-Wed-Thu', 'Weekdays'],
  ['Weekdays-Weekends', 'Daily'],
  ['Sun-Wed', 'Wed, Sun'],
])('the days %s, in whichever order their rows stand, read "%s"', (days, text) => {
  expect(daysText(days)).toBe(text);
});

// From a minute past midnight to a minute before it also counts as all day. Without an end the
// start stands alone, and an offset of -5400 seconds reads as 1 h 30 min before the sun's time.
test.each<[Omit<Window, 'days'>, string]>([
  [{ start: 0, end: 86_400 }, 'All day'],
  [{ start: 60, end: 86_340 }, 'All day'],
  [{ start: 79_200, end: 86_400 }, '10:00 PM - 12:00 AM'],
  [{ start: 0 }, '12:00 AM'],
  [
    { start: { sun: 'sunset', offset: -5400 }, end: { sun: 'sunrise', offset: 0 } },
    'Sunset −1 h 30 min - Sunrise',
  ],
])('the times %j read "%s"', (times, text) => {
  expect(spaced(timesText({ days: 'Daily', ...times }))).toBe(text);
});

// An `EndAction` of 2 is neither on nor off, so nothing is said of afterwards. `FadeOut` counts
// tenths of a second: 600 are 60 seconds, or 1 min. The brightness is left out because the light
// turns off. For power, a `Level` that is neither on nor off is a length in seconds.
test.each<[Kind, DeviceEntry, string]>([
  [
    'motion',
    { StartAction: 0, EndAction: 1, SensorDuration: 90 },
    'Turns Off · Turns on 1 min 30 sec after motion stops',
  ],
  ['motion', { StartAction: '1', EndAction: '2', SensorDuration: 300 }, 'Turns On'],
  ['schedule', { StartAction: 0, Brightness: '100%', FadeOut: 600 }, 'Fade out 1 min'],
  ['notifyModule', { Level: '0' }, 'Sensor triggered'],
  ['notifyPower', { Level: '0' }, 'Power Off'],
  ['notifyPower', { Level: 3600 }, 'Power is on for 01:00'],
])('in a rule of the kind %s, %j reads "%s"', (kind, entry, text) => {
  expect(spaced(entryText(freshRecord(kind), entry))).toBe(text);
});

// Such a rule has no sentence of its own in the tables, so its text is put together from the
// events of its devices.
test('a door that is watched for opening is not said to tell of closing', () => {
  const record = { ...freshRecord('notifyDoor'), Devices: { door: { Level: doorWindowActionValues.OPENS } } };
  expect(doingText(record)).toBe('Notify Me: opens');
});
