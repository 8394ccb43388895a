/*
 * Pins down how times of day, durations and dates are written, and that times can be read back.
 * Most cases are tables of input and exact text, so a change of padding, spacing or rounding shows
 * up here. One test starts the app to get translated names.
 */
import { describe, expect, test } from 'vitest';
import { startApp } from '../test/app.ts';
import {
  convertSeconds,
  customDateFormat,
  getSecondsFromTime,
  secondsToHoursAndMinutes,
  secondsToHoursAndMinutesStr,
  secondsToTime,
} from './pickerArrays.ts';

/**
 * Months count from 0, so 2 is March.
 */
const march = (day: number, hour = 19, minute = 5) => new Date(2024, 2, day, hour, minute);

// Hours before noon are padded and later ones are not: "01:00am", but "1:00pm". The end of the
// day, 86400, reads like its start and so comes back as 0, hence the remainder below.
test.each([
  [0, '12:00am'],
  [60, '12:01am'],
  [3600, '01:00am'],
  [36_000, '10:00am'],
  [43_200, '12:00pm'],
  [46_800, '1:00pm'],
  [86_340, '11:59pm'],
  [86_400, '12:00am'],
])('%i seconds after midnight it is %s', (seconds, text) => {
  expect(secondsToTime(seconds)).toBe(text);
  expect(getSecondsFromTime(text)).toBe(seconds % 86_400);
});

// Parts are cut off, not rounded, so 59 seconds are "0m". Hours don't wrap at 24: 90000 seconds
// are 25 hours. The space after the hours is added even when their unit is ":".
test.each([
  [3900, {}, '1h 5m'],
  [59, {}, '0m'],
  [90_000, { seconds: true }, '25h 0m 0s'],
  [3661, { appendMinuteZeroes: true, hoursString: ':', minutesString: '' }, '1: 01'],
])('%i seconds last %j %s', (seconds, options, text) => {
  expect(secondsToHoursAndMinutesStr(seconds, options)).toBe(text);
});

test('timer controls find the numbers of a duration', () => {
  expect(secondsToHoursAndMinutes(3900, { hoursString: ':', minutesString: ':' })).toBe(
    '<span class="hourNum">1</span>: <span class="minNum">5</span>:',
  );
});

describe('dates', () => {
  // Each token is filled once, so the second "#D#" stays as it is. The 11th takes "th" despite
  // ending in 1, and hour 0 reads as 12.
  test.each([
    ['#hh#:#mm# #ampm#', march(3), '07:05 pm'],
    ['#h#:#m# #AMPM#', march(3, 0), '12:5 AM'],
    ['#D##th#, #D#', march(11), '11th, #D#'],
    ['#D##th#', march(23), '23rd'],
    ['#YYYY#-#MM#-#DD# #hhh#', march(3), '2024-03-03 19'],
  ])('%s', (format, date, text) => expect(customDateFormat(date, format)).toBe(text));

  test('have names in the phone’s language', async () => {
    // Stored before the start, so that the app comes up in German. "Mär" is the month's name cut
    // to three letters.
    localStorage.setItem('DEVICE_LANG', 'de_DE');
    const { core } = await startApp();
    expect(core.util.customDateFormat(march(3), '#MMM# #DD# #DDDD#')).toBe('Mär 03 Sonntag');
    localStorage.clear();
  });
});

// Text is taken as well as numbers. Times past a day wrap: 108000 seconds are 30 hours, which read
// as 6:00 in the morning.
test.each([
  [59, '12:00<em>am</em>'],
  ['19680', '5:28<em>am</em>'],
  [43_199, '11:59<em>am</em>'],
  [43_200, '12:00<em>pm</em>'],
  [86_400, '12:00<em>am</em>'],
  [108_000, '6:00<em>am</em>'],
])('%s seconds read %s', (seconds, markup) => expect(convertSeconds(seconds)).toBe(markup));
