/*
 * Runs the household lived_in through hours and days on fake timers and compares what its devices
 * did with what the rules ask for. Each test that runs the clock starts one second before a Monday
 * midnight, changes devices or their weeks, and advances in seconds. switchings records only from
 * its call on, so it has to come before the advance, and its log fills while the clock runs.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ruleKinds } from '../../www/js/common/constants/rules.ts';
import { bulbWeek } from '../../www/js/rulebook/model/bulb_strings.ts';
import { toStored } from '../../www/js/rulebook/model/stored.ts';
import { type Draft, recordOf } from '../../www/js/rulebook/model/test_records.ts';
import { at } from '../../www/js/rulebook/model/test_rules.ts';
import { Home } from '../home.ts';
import { town } from '../phone/location.ts';
import { readDay } from './day_string.ts';
import { saveRules } from './other_phone.ts';
import { isOn } from './switching.ts';
import { DAY, dayNames, sunOn, weekdayOf } from './times.ts';

let home: Home;
const monday = new Date(2027, 0, 11);

beforeEach(() => {
  // One second early, so that times at 0:00 still lie ahead. That is the 1 added in several
  // advances below: home.advance(1) reaches midnight itself.
  vi.useFakeTimers({ now: monday.getTime() - 1000 });
  home = new Home('lived_in');
  for (const name of ['Reading lamp', 'Front door']) set(name, { binaryState: '0' });
});
afterEach(() => {
  home.close();
  vi.useRealTimers();
});

const device = (name: string) =>
  home.devices.all.find(({ record }) => record.properties.friendlyName === name)!;
const set = (name: string, attributes: object) => home.devices.patch(device(name).udn, { attributes });
const said = () => home.devices.notifications.map(({ from, text }) => `${from}: ${text}`);

const stamp = (moment: number) =>
  `${dayNames[weekdayOf(new Date(moment))]} ${new Date(moment).toTimeString().slice(0, 8)}`;

/** Fills as the device is switched. */
function switchings(name: string): string[] {
  const log: string[] = [];
  const watched = device(name);
  watched.on('changed', before => {
    if (isOn(before) !== isOn(watched.values))
      log.push(`${stamp(home.clock.now())} ${isOn(before) ? 'off' : 'on'}`);
  });
  return log;
}

function give(name: string, ...days: string[]): void {
  const { udn } = device(name);
  // Replaces the whole week. Days that aren't given get '0', a day without times, so nothing from
  // the seed's own rules for this calendar is left to add to the log.
  home.rules.find(udn)!.setWeek(
    udn,
    dayNames.map((_, weekday) => days[weekday] ?? '0'),
  );
}

const place = { latitude: Number(town.latitude), longitude: Number(town.longitude) };
const here = `#${place.latitude},${place.longitude}`;
const sun = (which: 'sunrise' | 'sunset', date: number, offset = 0) =>
  stamp(sunOn(new Date(2027, 0, date), which, place)! + offset * 1000);

// The number before the first bar counts the entries, and each entry starts with seconds from
// midnight and an action. Seconds may pass the end of the day: 90000 - 86400 = 3600, which is 1:00
// on Tuesday. The two numbers after the dollar sign move the on and off times, here 600 seconds
// earlier and 300 later.
test.each([
  ['past midnight', '2|79200,1|90000,0', ['Mon 22:00:00 on', 'Tue 01:00:00 off']],
  ['from midnight', '2|4,1|3600,0', ['Mon 00:00:00 on', 'Mon 01:00:00 off']],
  [
    'by the sun of the day, whatever was written',
    `2|60002,1|108001,0${here}$-600,300`,
    [`${sun('sunset', 11, -600)} on`, `${sun('sunrise', 12, 300)} off`],
  ],
  [
    'by the written time where the sun stays down',
    '2|36001,1|43202,0#85,0$0,0',
    ['Mon 10:00:00 on', 'Mon 12:00:00 off'],
  ],
  [
    'not by its other times in Away mode',
    '4|72003,1|72603,0|72300,0|72400,1',
    ['Mon 20:00:00 on', 'Mon 20:10:00 off'],
  ],
])('a switch runs its week %s', (_, day, expected) => {
  give('Hallway', day);
  const log = switchings('Hallway');
  home.advance(7 * DAY);
  expect(log).toEqual(expected);
});

test.each(['2|28800,1', '1|28800,2', '1|NaN,1', '1|28802,1#1,2$undefined,undefined', '1|100,10008=NaN:0'])(
  'a device refuses the day %s',
  day => expect(() => readDay(day)).toThrow(/schedule/),
);

test('a lived-in week: the porch follows the sun, and the lights of Away mode come and go, each in its own way', () => {
  const [porch, lamp, desk] = ['Front door', 'Reading lamp', 'Desk'].map(switchings) as [
    string[],
    string[],
    string[],
  ];
  home.advance(7 * DAY);
  expect(porch).toEqual(
    dayNames.flatMap((name, at) => [`${sun('sunset', 11 + at)} on`, `${name} 23:00:00 off`]),
  );
  expect(porch[0]).toMatch(/^Mon 16:3\d/);
  for (const log of [lamp, desk]) {
    expect(log[0]).toBe('Sat 19:00:00 on');
    // Two evenings of one switching on and one off would make four lines, so more than eight shows
    // that the lights come and go in between.
    expect(log.length).toBeGreaterThan(8);
    expect(log.filter(line => !/^(Sat|Sun) (19|20|21|22:00:00 off)/.test(line))).toEqual([]);
    expect(log.at(-1)).toMatch(/off$/);
  }
  expect(desk).not.toEqual(lamp);
});

test.each([
  ['made by the bridge', undefined],
  [
    'as the app writes them',
    '4|64770,10006=1|64770,10008=204:300|81000,10008=0:600|81060,10006=0#0,0$0,0,0,0',
  ],
])("a group's bulbs fade in and out, and keep their brightness, by strings %s", (_, day) => {
  if (day) home.rules.find('1418908500')!.setWeek('1418908500', Array(7).fill(day));
  const logs = ['Sofa', 'Floor lamp'].map(switchings);
  const { values } = device('Sofa');
  // Half way through the fade-in of 30 seconds that begins at 64770 (17:59:30), so the level is
  // half of 204.
  home.advance(1 + 64_770 + 15);
  expect(values.levelControl).toBe('102:0');
  // Now at 81030, half way through the 60 seconds of fading out from 22:30:00. A minute later the
  // bulb is off and its level is back at 204.
  home.advance(81_000 - 64_785 + 30);
  expect(values.levelControl).toBe('102:0');
  home.advance(60);
  expect(values.levelControl).toBe('204:0');
  for (const log of logs) expect(log).toEqual(['Mon 17:59:30 on', 'Mon 22:31:00 off']);
});

test.each<[string, Draft, string[]]>([
  ['on at 6:30', { start: at(6, 30) }, ['Mon 06:00:00 on']],
  ['from 18:00 until 23:00', { start: at(18), end: at(23) }, ['Mon 17:30:00 on', 'Mon 23:01:00 off']],
  ['from 0:00 until 0:20', { start: 0, end: at(0, 20) }, ['Mon 00:00:00 on', 'Mon 00:21:00 off']],
  [
    'from before sunset until 23:00',
    { start: { sun: 'sunset', offset: -600 }, end: at(23) },
    [`${sun('sunset', 11, -2400)} on`, 'Mon 23:01:00 off'],
  ],
  [
    'from 4:00 until sunrise',
    { start: at(4), end: { sun: 'sunrise', offset: 0 } },
    ['Mon 03:30:00 on', `${sun('sunrise', 11, 60)} off`],
  ],
])('a bulb that fades in for half an hour and out for a minute is %s', (_, window, expected) => {
  const { udn, record } = device('Desk');
  const bulb = { id: udn, name: 'Desk', bridgeUDN: record.information.bridgeUDN };
  // Fades are in tenths of a second: 18000 is half an hour and 600 a minute. A start at 18:00 thus
  // means on at 17:30, while a start at 0:00 stays there and doesn't reach back into the day
  // before.
  const devices: Draft['devices'] = [[bulb, { FadeIn: 18_000, FadeOut: 600 }]];
  const rule = toStored(recordOf('schedule', { days: 'Mon', ...window, devices }), '20')!;
  const log = switchings('Desk');
  give('Desk', ...bulbWeek([rule], `${bulb.bridgeUDN}:${udn}`, town));
  home.advance(1 + DAY);
  expect(log).toEqual(expected);
});

test('motion keeps the light on until five quiet minutes have passed, and tells of it once in half an hour', () => {
  const log = switchings('Hallway');
  home.advance(1);
  // Motion comes at 0:00:00, 0:03:20 and 0:33:20. The second puts off the end, so the light goes
  // out at 3:20 + 5:00 = 8:20, and its message is held back, as 200 seconds are less than 1800.
  // The third comes 2000 seconds after the first and is told.
  for (const quiet of [200, 1800, 600]) {
    set('Stairs', { binaryState: '1' });
    set('Stairs', { binaryState: '0' });
    home.advance(quiet);
  }
  expect(log).toEqual(['Mon 00:00:00 on', 'Mon 00:08:20 off', 'Mon 00:33:20 on', 'Mon 00:38:20 off']);
  expect(said()).toEqual(Array(2).fill("Stairs: Somebody's on the stairs."));
});

test("a sensor's window reaches past midnight, and no further", () => {
  give('Stairs', `2|79200,1,[1;10;50;${device('Hallway').udn},1,60,0]|90000,0`);
  const log = switchings('Hallway');
  home.advance(1 + 21.5 * 3600);
  // Motion at 21:30, 22:30, 23:30, 0:30 and 1:30. The window runs from 22:00 (79200) to 1:00
  // (90000), so the first and the last switch nothing.
  for (let hour = 0; hour < 5; hour++) {
    set('Stairs', { binaryState: '1' });
    set('Stairs', { binaryState: '0' });
    home.advance(3600);
  }
  expect(log.filter(line => line.endsWith('on'))).toEqual([
    'Mon 22:30:00 on',
    'Mon 23:30:00 on',
    'Tue 00:30:00 on',
  ]);
});

test("a motion rule in a bulb's own week switches nothing", () => {
  give('Desk', `2|3600,1,[5;0;0;${device('Desk').udn},0,300,0]|7200,0`);
  const log = switchings('Desk');
  // Reaches 1:30, inside the window from 1:00 to 2:00, so the one line in the log is the switching
  // on by hand below.
  home.advance(5401);
  set('Desk', { onOff: '1' });
  home.advance(DAY);
  expect(log).toEqual(['Mon 01:30:00 on']);
});

test('auto-off counts from each switching on, and the thermostat and the module switch theirs', () => {
  const [fan, porch] = ['Kitchen fan', 'Front door'].map(switchings);
  home.advance(1);
  set('Kitchen fan', { binaryState: '1' });
  expect(Number(device('Kitchen fan').values.ruleAutoOffTime)).toBe(monday.getTime() / 1000 + 900);
  home.advance(600);
  // At 0:10 the thermostat switches the fan off, and switching it on by hand starts a new 900
  // seconds, until 0:25. The porch goes on with the module's sensor at 0, and off 600 seconds
  // after it returns to 1 at 0:11.
  set('Ground floor', { awayState: 'auto-away' });
  set('Kitchen fan', { binaryState: '1' });
  set('Garage door', { sensor: '0' });
  home.advance(60);
  set('Garage door', { sensor: '1' });
  home.advance(3600);
  expect(fan).toEqual(['Mon 00:00:00 on', 'Mon 00:10:00 off', 'Mon 00:10:00 on', 'Mon 00:25:00 off']);
  expect(porch).toEqual(['Mon 00:10:00 on', 'Mon 00:21:00 off']);
});

test.each([
  ['Washing machine', { powerNow: '2000' }, 'The washing is done.'],
  ['Garage door', { sensor: '0' }, 'The garage door is open.'],
  ['Terrace door', { binaryState: '0' }, 'Was opened.'],
  ['School bag', { binaryState: '1' }, 'Has come home.'],
])('%s tells of its event, and not of the way back', (name, event, text) => {
  // A copy, since the device's own values change with the patch.
  const before = { ...device(name).values };
  set(name, event);
  home.advance(600);
  set(name, before);
  expect(said()).toEqual([`${name}: ${text}`]);
});

test('an energy plug tells when it has been on for long enough at a stretch', () => {
  const DeviceID = device('Washing machine').udn;
  const rows = [
    { DeviceID, RuleDuration: DAY },
    { DeviceID, DayID: -1, Type: 2, Level: 300 },
  ];
  saveRules(home.rules, [
    { name: 'Long', kind: ruleKinds.ORLANT_RULE, rows, message: { id: '1', text: 'Still on', seconds: 1 } },
  ]);
  // The first stretch is broken off after 299 seconds, one short of the 300 in Level, and must not
  // count towards the second.
  for (const seconds of [299, 300]) {
    set('Washing machine', { binaryState: '0' });
    set('Washing machine', { binaryState: '1' });
    expect(said().join()).not.toContain('Still on');
    home.advance(seconds);
  }
  expect(said().at(-1)).toBe('Washing machine: Still on');
});

test("an unplugged switch sleeps through its times, and so do an unplugged bridge's bulbs", () => {
  const logs = ['Front door', 'Sofa'].map(switchings);
  const plug = (fault: 'unplugged' | null) => {
    for (const name of ['Front door', 'Dalu Link']) home.devices.patch(device(name).udn, { fault });
  };
  plug('unplugged');
  home.advance(DAY);
  plug(null);
  // Power is back for Tuesday. What was missed on Monday isn't made up for, so each log holds just
  // that day's on and off.
  home.advance(DAY);
  for (const log of logs) expect(log.map(line => line.slice(0, 3))).toEqual(['Tue', 'Tue']);
});
