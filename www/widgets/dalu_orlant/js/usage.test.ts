/*
 * Checks the times, averages, costs, export days and addresses by tables, where a row holds the
 * input and what should come of it. `text` makes durations readable, and rows about averages lay
 * their own values over the shared `readings`.
 */
import { expect, test } from 'vitest';
import { costDigits, currencyOf, decodeCost, encodeCost } from '../../../js/common/energy.ts';
import { addressIn, daysUntilExport } from './exports.ts';
import * as usage from './usage.ts';

const DAY = 86_400;
/**
 * In the order of the numbers in `usage.timeUnit`.
 */
const units = ['sec', 'min', 'h', 'day', 'days'];
const text = (duration: usage.Duration) =>
  duration.map(([amount, unit]) => `${amount} ${units[unit]}`).join(' ');

// From ten days on the hours are dropped: 867,600 seconds are 10 days and 1 hour, and show as "10
// days".
test.each([
  [59, '59 sec', '< 1 min'],
  [60, '1 min', '1 min'],
  [3600, '1 h', '1 h'],
  [5400, '1 h 30 min', '1 h 30 min'],
  [90_000, '1 day 1 h', '25 h'],
  [863_999, '9 days 23 h', '239 h 59 min'],
  [867_600, '10 days', '241 h'],
  [Number.NaN, '< 1 min', '< 1 min'],
])('%d seconds are %s in a row, and %s of a day', (seconds, inRow, ofDay) => {
  expect([usage.timeOnFor(seconds), usage.formatTimeValue(seconds)].map(text)).toEqual([inRow, ofDay]);
});

// Amounts are rounded down to a step that grows with them. For 3.47 the step is 5 hundredths: 69
// whole steps make 3.45.
test.each([
  [0.456, '0.45'],
  [3.47, '3.45'],
  [2.06, '2.05'],
  [2.01, '2'],
  [12.8, '12.75'],
  [30.9, '30'],
])('an estimate of %d shows as %s', (amount, shown) => {
  expect(usage.formatCostValue(amount)).toBe(shown);
});

/** 100 W for 14 hours of the last two weeks, and now. */
const readings = {
  binaryState: '1',
  powerNow: '100000',
  tttOn: '120',
  past14TotalTime: '50400',
  past14DaysKwh: '84000000',
  todayTotalKwh: '0',
  energyPerUnitCost: '111',
};

// Counted time stops at 14 days, so 400 days give the same. There, 84,000,000 milliwatt-minutes
// are 1400 Wh, and over 14 hours that makes 100 W. After one hour the month is guessed from the
// present power: 73 kWh at 0.111 make 8.10.
test.each([
  [0, '2 min', undefined, '0.00'],
  [3600, '2 min', undefined, '8.10'],
  [14 * DAY, '1 h', '100', '0.33'],
  [400 * DAY, '1 h', '100', '0.33'],
  ['', '< 1 min', undefined, '0.00'],
])('connected for %j seconds: %s a day, %s W on average, %s a month', (hrsConnected, ...shown) => {
  const all = { ...readings, hrsConnected };
  expect([
    text(usage.estimatedAvgDay(all)),
    usage.averagePower(all),
    usage.estimatedMonthlyCost(all),
  ]).toEqual(shown);
});

test('what is too little to tell', () => {
  const power = (powerNow: unknown, binaryState = 8) => usage.powerNow({ binaryState, powerNow });
  expect([power(1999), power(2500), power(2500, 0), power('')]).toEqual(['< 2', '3', undefined, undefined]);
  // No time on would mean dividing by zero, and the infinite result is dropped.
  expect(usage.averagePower({ ...readings, hrsConnected: DAY, past14TotalTime: 0 })).toBeUndefined();
  expect(usage.todayCost(readings)).toBe('0.01');
});

test.each([
  ['1.005', 1005, 1, 1],
  ['21.55', 21_550, 1, 2],
  ['0.05', 50, 10, 3],
  ['1234', 1_234_000, 'none', 4],
])(
  'a price of %s is kept as %d, and in currency %s needs %d wheels before the point',
  (price, cost, code, wheels) => {
    expect([encodeCost(price), decodeCost(`0${cost}`)]).toEqual([cost, Number(price)]);
    expect(costDigits(cost, currencyOf(code)).whole).toBe(wheels);
  },
);

// On a Sunday or a month's last day the next export counts, so 31 January 2028 gives the 29 days
// of February.
test.each([
  [1, '2027-01-15', 1],
  [2, '2027-01-16', 1],
  [2, '2027-01-17', 7],
  [3, '2027-01-15', 16],
  [3, '2028-01-31', 29],
  [3, '2027-12-31', 31],
])('the export of type %d after %s comes in %d days', (type, day, days) => {
  // Without a zone the time is local, as `daysUntilExport` reads it.
  expect(daysUntilExport(type, new Date(`${day}T23:30`))).toBe(days);
});

test.each([
  [' Ann_1 @mail.example.org ', 'Ann_1@mail.example.org'],
  ['ann@example.o', undefined],
  ['ann@example', undefined],
  ['<ann>@example.org', undefined],
])('the address in %j is %s', (typed, address) => {
  expect(addressIn(typed)).toBe(address);
});
