import fc from 'fast-check';
import { describe, expect, test } from 'vitest';
import { ruleKinds } from '../../common/constants/rules.ts';
import type { Offered } from './entries.ts';
import { kinds } from './kind_table.ts';
import type { DeviceEntry, Kind, RuleRecord } from './record.ts';
import type { DeviceRow } from './rows.ts';
import { ruleToSave } from './saving.ts';
import { toRecord, toStored } from './stored.ts';
import { BRIDGE_UDN, bulb, type Draft, group, plug, recordOf, relay, sunTimes } from './test_records.ts';
import { at, bulbRows, row, rule } from './test_rules.ts';
import { setWindow, windowOf } from './window.ts';

const save = (record: RuleRecord) =>
  ruleToSave(record, { rules: [] }, undefined, Date.UTC(2001, 0, 1, 0, 1, 40, 900));

const columns = (record: RuleRecord, ...names: (keyof DeviceRow)[]) =>
  save(record)?.rows.map(each => names.map(name => each[name]));

const sunset = (offset = 0) => ({ sun: 'sunset', offset }) as const;
const sunrise = (offset = 0) => ({ sun: 'sunrise', offset }) as const;

describe('a schedule', () => {
  const faded = { Brightness: '50%', FadeIn: 300, FadeOut: 600 };

  test.each<[string, Kind, Draft, DeviceEntry, unknown[][]]>([
    [
      'on',
      'schedule',
      { start: at(8) },
      {},
      [
        [at(8) - 30, '10006=1', '', -30, 0],
        [at(8) - 30, '10008=128:300', '', -30, 0],
      ],
    ],
    [
      'off',
      'schedule',
      { start: at(8) },
      { StartAction: 0 },
      [
        [at(8), '10006=0', '', 60, 0],
        [at(8), '10008=0:600', '', 60, 0],
      ],
    ],
    [
      'on from before sunset',
      'schedule',
      { start: sunset(-600), end: at(23) },
      {},
      [
        [at(18, 1) + 2 - 30, '10006=1', '10006=0', -600, 60],
        [at(18, 1) + 2 - 30, '10008=128:300', '10008=0:600', -600, 60],
      ],
    ],
    ['in Away mode', 'away', { start: at(8), end: at(9) }, {}, [[at(8), null, null, 0, 0]]],
  ])('gives a bulb its rows for %s', (_, kind, times, entry, rows) => {
    const record = recordOf(kind, { ...times, devices: [[bulb, { ...faded, ...entry }]] });
    expect(
      columns(record, 'StartTime', 'ZBCapabilityStart', 'ZBCapabilityEnd', 'OnModeOffset', 'OffModeOffset'),
    ).toEqual(rows);
  });

  test('has groups first, modules by their relay, and keeps the fades of a bulb from those after it', () => {
    const record = recordOf('schedule', { start: at(8), end: at(9), devices: [relay, [group, faded], plug] });
    expect(columns(record, 'DeviceID', 'OnModeOffset')).toEqual([
      [`${BRIDGE_UDN}:3`, -30],
      [`${BRIDGE_UDN}:3`, -30],
      ['uuid:Vantor-1_0-K1:switch', 0],
      [plug.id, 0],
    ]);
  });

  test.each<[Draft, number[][]]>([
    [{ days: 'Weekday', start: at(22), end: at(2) }, [[8, at(22), at(4), at(2)]]],
    [{ days: 'Weekend', start: at(22), end: 0 }, [[9, at(22), at(2), at(24)]]],
    [
      { days: 'Sun-Mon', start: sunset(), end: sunrise() },
      [
        [1, at(18, 7) + 2, at(11, 46) - 1, at(5, 53) + 1],
        [2, at(18, 1) + 2, at(11, 58) - 1, at(5, 53) + 1],
      ],
    ],
    // Around sunset is an hour, and not a whole day more.
    [{ days: 'Mon', start: sunset(-1800), end: sunset(1800) }, [[2, at(18, 1) + 2, 10, at(18, 1) + 2]]],
    // A sunset after midnight is still that of Saturday.
    [
      { days: 'Sat', start: sunset(), end: sunrise(), sun: sunTimes(at(0, 30)) },
      [[7, at(23, 59) + 2, at(5, 55) - 1, at(5, 54) + 1]],
    ],
    [
      { days: 'Sat', start: at(18), end: sunset(), sun: sunTimes(at(0, 30)) },
      [[7, at(18), at(5, 59) + 2, at(23, 59) + 2]],
    ],
  ])('has the days and times of %j', (times, rows) =>
    expect(columns(recordOf('schedule', times), 'DayID', 'StartTime', 'RuleDuration', 'EndTime')).toEqual(
      rows,
    ),
  );

  test('takes its own times for a day that the sun table lacks', () => {
    const record = recordOf('schedule', { days: 'Mon', start: sunset(), end: at(23) });
    const [monday, friday] = columns(
      { ...record, SelectedDayOrRange: 'Mon-Fri' },
      'StartTime',
      'RuleDuration',
    )!;
    expect(friday).toEqual(monday);
  });
});

test.each<[string, Draft]>([
  ['an unknown day', { days: 'Mon-Someday' }],
  ['no day', { days: '' }],
  ['a time that storage lost', { more: { When: JSON.parse('{"StartTime":null,"RuleDuration":60}') } }],
  ['a device without its duration', { devices: [[plug, { SensorDuration: undefined }]] }],
  ['a bulb that goes off and then on', { devices: [plug, [bulb, { StartAction: 0 }]] }],
  ['a bulb without its bridge', { devices: [[bulb, { bridgeUDN: undefined }]] }],
])('a rule with %s is not saved', (_, draft) => expect(save(recordOf('schedule', draft))).toBeUndefined());

test('a notification of power has its condition, its id and its stored forms', () => {
  const more = { RuleName: 'The "big" wash', NotifyMessage: "It's done" };
  const record = recordOf('notifyPower', { devices: [[plug, { Level: 1800 }]], more });
  expect(columns(record, 'GroupID', 'DayID', 'SensorDuration', 'Type', 'Value', 'Level')).toEqual([
    [0, 0, 100, -1, -1, -1],
    [1, -1, -1, 2, 1, 1800],
  ]);
  expect(save(record)).toMatchObject({
    Name: 'The &quot;big&quot; wash',
    powerMessage: { NotifyRuleID: '100', Message: "It''s done", Frequency: 1800 },
    pairs: [{ SensorID: plug.id, SensorGroupID: 1, DeviceID: plug.id, DeviceGroupID: 0 }],
  });
});

describe('opening a rule and saving it unchanged', () => {
  const sensor: Offered = { id: `${BRIDGE_UDN}:000D6F0003`, name: 'Stairs' };
  const one = fc.constantFrom;
  const moment = fc.oneof(
    fc.nat(24 * 60 - 1).map(minutes => minutes * 60),
    fc.record({ sun: one('sunrise', 'sunset'), offset: one(0, -2700, 900) }),
  );
  const days = fc.oneof(
    one('Daily', 'Weekdays', 'Weekends'),
    fc
      .shuffledSubarray('Mon Tue Wed Thu Fri Sat Sun'.split(' '), { minLength: 1 })
      .map(some => some.join('-')),
  );
  const fade = fc.nat(36).map(tens => tens * 100);
  const text = fc.string({ unit: one('a', ' ', '"', "'", '&lt', 'ü') });
  const entry = fc.record({
    Brightness: fc.nat(100).map(percent => `${percent}%`),
    FadeIn: fade,
    FadeOut: fade,
    SensorDuration: one(-1, 60),
    Level: one('0', '1', '2', 5400),
  });
  const more = fc.record({
    RuleName: text,
    NotifyMessage: text,
    State: one('0', '1'),
    CountdownTime: one(60, 900),
    Frequency: one(1, 300),
    SelectedSensors: one(sensor.id, `uuid:Sensor-1_0-S,${sensor.id}`),
    SelectedSensorsValue: one(25, 100),
    Sensors: one(0, 1).map(state => ({ [relay.id]: { state } })),
    nests: one('home', 'away').map(awayState => ({ first: { awayState: 'home' }, second: { awayState } })),
  });
  const offered = (kind: Kind): Offered[] => {
    if (kind === 'notifyModule') return [relay];
    if (kind === 'notifyPower') return [plug];
    if (kind.startsWith('notify')) return [sensor];
    return kinds[kind].devices.includes('bulbs') ? [plug, relay, bulb, group] : [plug, relay];
  };

  test.each(Object.keys(kinds) as Kind[])('leaves the rows of %s as they were', kind => {
    const draft = fc.record({
      days,
      start: moment,
      end: kind === 'schedule' ? fc.option(moment, { nil: undefined, freq: 2 }) : moment,
      devices: fc.shuffledSubarray(offered(kind), { minLength: 1 }),
      more,
    });
    fc.assert(
      fc.property(draft, entry, fc.boolean(), (chosen, does, turnsOff) => {
        // So older apps wrote all day, and it is read as that.
        fc.pre(chosen.start !== 60 || chosen.end !== 86_340);
        const action = turnsOff && chosen.end === undefined ? { StartAction: 0 } : {};
        const devices = chosen.devices.map((device): [Offered, DeviceEntry] => [
          device,
          { ...does, ...action },
        ]);
        const record = recordOf(kind, { ...chosen, devices });
        const stored = save(record)!;
        // One that ends when it starts is never stored.
        fc.pre(chosen.end === undefined || stored.rows.every(({ RuleDuration }) => RuleDuration));
        const opened: RuleRecord = JSON.parse(JSON.stringify(toRecord(stored)));
        expect(toStored(opened, stored.RuleID)).toEqual(stored);
        expect([opened.kind, opened.RuleName]).toEqual([kind, record.RuleName]);
        const { start, end } = chosen;
        expect(windowOf(opened)).toEqual({ days: chosen.days, start, end: end === 0 ? at(24) : end });
      }),
      { numRuns: 300 },
    );
  });

  test('leaves those too that another app wrote, until they are changed', () => {
    const odd = [
      ...bulbRows(`${BRIDGE_UDN}:7`, { ZBCapabilityEnd: '10008=0:55' }),
      row(plug.id, { StartTime: 0 }),
    ];
    const stored = rule(4, ruleKinds.TIME_INTERVAL, odd, { State: '0', isBlocked: true });
    const [file, opened] = [{ rules: [stored] }, toRecord(stored)!];
    expect(ruleToSave({ ...opened, RuleName: 'New' }, file, stored)).toEqual(
      rule(4, stored.Type, odd, { Name: 'New' }),
    );
    expect(ruleToSave({ ...opened, SelectedDayOrRange: 'Mon' }, file, stored)?.rows[0]?.DayID).toBe(2);
  });
});

test.each([
  [ruleKinds.SIMPLE_SWITCH, { start: 0 }],
  [ruleKinds.COUNTDOWN_TIMER, { start: 0, end: at(24) }],
])('a "%s" rule that another app has stored without times has %j', (kind, times) => {
  const none = { StartTime: null!, RuleDuration: null!, EndTime: null };
  expect(windowOf(toRecord(rule(1, kind, [row(plug.id, none)]))!)).toEqual({ days: 'Daily', ...times });
});

test.each([
  [ruleKinds.COUNTDOWN_TIMER, { StartTime: 0, RuleDuration: at(24) }],
  [ruleKinds.TIME_INTERVAL, { StartTime: 60, RuleDuration: 86280 }],
])('the all day of an older app in a "%s" rule is %j on other days', (kind, span) => {
  const stored = rule(1, kind, [row(plug.id, { StartTime: 60, RuleDuration: 86280, EndTime: 86340 })]);
  const record = toRecord(stored)!;
  expect(toStored(record, '1')).toEqual(stored);
  const changed = setWindow(record, { ...windowOf(record), days: 'Mon' });
  expect(toStored(changed, '1')?.rows).toMatchObject([{ DayID: 2, ...span }]);
});

test('a new rule never gets the id of a deleted one, which another phone may still know by it', () => {
  const file = { rules: [rule(2, ruleKinds.TIME_INTERVAL, [row(plug.id)])], lastId: 7 };
  const record = toRecord(file.rules[0]!)!;
  expect([ruleToSave(record, file)?.RuleID, ruleToSave(record, file, file.rules[0])?.RuleID]).toEqual([
    '8',
    '2',
  ]);
});
