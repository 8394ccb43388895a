import { describe, expect, test } from 'vitest';
import { ruleKinds } from '../../common/constants/rules.ts';
import { bulbWeek, generateLedRulesSchdStr, type Whereabouts } from './bulb_strings.ts';
import type { DeviceRow, StoredRule } from './rows.ts';
import { sensorWeek, sensorWeekBySun } from './sensor_strings.ts';
import { switchWeek } from './switch_strings.ts';
import { at, bulbRows, row, rule } from './test_rules.ts';
import { readSunTimes } from './week.ts';

const { SIMPLE_SWITCH, TIME_INTERVAL, AWAY_MODE, MOTION_CONTROLLED, COUNTDOWN_TIMER } = ruleKinds;
const PLUG = 'uuid:Socket-1_0-1';
const here = { latitude: '12.5', longitude: '45.25' };
const days = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
const sun = readSunTimes(days.map((day, later) => `${day}|${at(6, later)}:${at(18, later)}`));

describe('a switch', () => {
  const timed = (columns: Partial<DeviceRow>, kind: string = TIME_INTERVAL) =>
    rule(1, kind, [row(PLUG, columns)]);

  test.each<[string, StoredRule[], string, string?]>([
    ['no rules', [], '0'],
    ['from eight until eight', [timed({})], '2|28800,1|72000,0'],
    ['midnight, and no end', [timed({ StartTime: 0, EndAction: 2 })], '1|4,1'],
    ['no start', [timed({ StartAction: 2 })], '1|72000,0'],
    ['past midnight', [timed({ StartTime: at(22), RuleDuration: at(3) })], '2|79200,1|90000,0'],
    [
      'each end after its own start',
      [timed({ StartTime: at(10), RuleDuration: at(2) }), timed({})],
      '4|28800,1|72000,0|36000,1|43200,0',
    ],
    ['Away mode', [timed({}, AWAY_MODE)], '2|28800,1|72000,0'],
    [
      'from sunset until the next sunrise',
      [timed({ StartTime: at(20) + 2, RuleDuration: at(9) - 1, OnModeOffset: -600, OffModeOffset: 300 })],
      '2|64802,1|108001,0',
      '-600,300',
    ],
    [
      'off at sunrise',
      [timed({ StartTime: at(7) + 1, StartAction: 0, EndAction: 2, OnModeOffset: 60 })],
      '1|21601,0',
      '0,60',
    ],
    [
      'rules that are no schedules, or disabled',
      [timed({}, MOTION_CONTROLLED), timed({}, COUNTDOWN_TIMER), { ...timed({}), State: '0' }],
      '0',
    ],
  ])('%s', (_, rules, entries, offsets = '0,0') =>
    expect(switchWeek(rules, PLUG, here, sun)[0]).toBe(`${entries}#12.5,45.25$${offsets}`),
  );

  test('each day has its own sunrise', () => {
    const week = switchWeek([timed({ DayID: 9, StartTime: at(7) + 1, EndAction: 2 })], PLUG, here, sun);
    expect(week.map(day => day.split('#')[0])).toEqual([
      '0',
      '0',
      '0',
      '0',
      '0',
      '1|21901,1',
      '1|21961,1',
      PLUG,
    ]);
  });
});

describe('a sensor', () => {
  const SENSOR = 'uuid:Sensor-1_0-2';
  const motion = (id: number, window: Partial<DeviceRow>, DayID: number, ...targets: string[]) =>
    rule(id, MOTION_CONTROLLED, [
      row(SENSOR, { DayID: -1, Type: 0, Value: 50, ...window }),
      ...targets.map(udn => row(udn, { DayID, SensorDuration: 300 })),
    ]);

  test('has a window for each rule, on the days of that rule', () => {
    const allWeek = '28800,1,[2;10;50;a,1,300,0;b,1,300,0]|72000,0';
    const night = motion(2, { StartTime: at(22), RuleDuration: at(3), Value: 100 }, 1, 'c');
    const week = sensorWeek([night, motion(1, {}, 0, 'a', 'b')], SENSOR);
    expect(week[0]).toBe(`2|${allWeek}`);
    expect(week[6]).toBe(`4|${allWeek}|79200,1,[1;0;100;c,1,300,0]|90000,0`);
    expect(sensorWeek([night], SENSOR)[0]).toBe('0');
    expect(sensorWeek([{ ...night, State: '0' }], SENSOR)).toEqual([...Array(7).fill(''), SENSOR]);
  });

  test('a window by the sun is cut at midnight where the sun sets after it', () => {
    const does = { StartAction: 1, SensorDuration: 60, EndAction: 0 };
    const unsaved = {
      When: { StartTime: at(6) + 1, RuleDuration: at(12) + 1 },
      Devices: { [PLUG]: does, 'uuid:Lightswitch-1_0-3': does },
      SelectedSensorsValue: 25,
    };
    const opens = `1,[1;30;25;${PLUG},1,60,0]`;
    const entries = (week: string[]) => week.map(day => day.replace('#12.5,45.25', ''));
    expect(entries(sensorWeekBySun(SENSOR, unsaved, here, sun, [8])).slice(4, 6)).toEqual([
      `2|21841,${opens}|65042,0`,
      '0',
    ]);
    const north = entries(sensorWeekBySun(SENSOR, unsaved, here, readSunTimes(['Sun|10800:600']), [1]));
    expect([north[6], north[0]]).toEqual([`2|10801,${opens}|86342,0`, `2|1,${opens}|602,0`]);
  });
});

describe('a bulb', () => {
  const BRIDGE = 'uuid:Bridge-1_0-4';
  const GROUP = `${BRIDGE}:3`;
  const onOnly = { RuleDuration: 0, EndAction: 1, ZBCapabilityEnd: '' };
  const away = rule(3, AWAY_MODE, [
    row(GROUP, {
      DayID: 8,
      StartTime: 72000,
      RuleDuration: 7200,
      ZBCapabilityStart: null,
      ZBCapabilityEnd: null,
    }),
  ]);
  const monday = (rules: StoredRule[], where: Whereabouts) => generateLedRulesSchdStr(rules, GROUP, 1, where);

  test('morning, evening and Away mode', () => {
    const rules = [
      away,
      rule(
        2,
        TIME_INTERVAL,
        bulbRows(GROUP, {
          DayID: 8,
          StartTime: 64770,
          RuleDuration: 18000,
          OnModeOffset: -30,
          OffModeOffset: 60,
        }),
      ),
      rule(1, SIMPLE_SWITCH, bulbRows(GROUP, { ...onOnly, StartTime: 22171, OnModeOffset: -600 })),
      rule(4, TIME_INTERVAL, bulbRows(`${BRIDGE}:13`)),
    ];
    const weekday =
      '8|22201,10006=1|22171,10008=191:300|64770,10006=1|64770,10008=191:300|82800,10008=0:600|82860,10006=0|72003,1|79203,0#12.5,45.25$-630,-630,0,0,0,0,0,0';
    const weekend = '2|22201,10006=1|22171,10008=191:300#12.5,45.25$-630,-630';
    expect(bulbWeek(rules, GROUP, here)).toEqual([...Array(5).fill(weekday), weekend, weekend, '3']);
  });

  const off = (columns: Partial<DeviceRow>) =>
    ['10006=0', '10008=0:600'].map(ZBCapabilityStart =>
      row(GROUP, { StartAction: 0, ZBCapabilityStart, ...columns }),
    );

  test.each<[string, DeviceRow[], string]>([
    ['off by the clock', off({ OnModeOffset: 60 }), '2|28800,10006=0|28800,10008=0:600#12.5,45.25$0,0'],
    [
      'off by the sun',
      off({ StartTime: 64802, OnModeOffset: 300 }),
      '2|64742,10006=0|64802,10008=0:600#12.5,45.25$300,360',
    ],
    [
      'from sunset on',
      bulbRows(GROUP, { StartTime: 64772, RuleDuration: 3598, OnModeOffset: -300, OffModeOffset: 60 }),
      '4|64772,10006=1|64772,10008=191:300|68400,10008=0:600|68400,10006=0#12.5,45.25$-330,-330,60,120',
    ],
    [
      'from a time until after sunrise',
      bulbRows(GROUP, { StartTime: 17970, RuleDuration: 3601, OnModeOffset: -30, OffModeOffset: 900 }),
      '4|17970,10006=1|17970,10008=191:300|21571,10008=0:600|21571,10006=0#12.5,45.25$0,0,900,960',
    ],
    [
      'a fade that would begin before midnight',
      bulbRows(GROUP, { ...onOnly, StartTime: -30 }),
      '2|0,10006=1|0,10008=191:300#12.5,45.25$0,0',
    ],
    ['actions that bulbs have no rows for', bulbRows(GROUP, { EndAction: 2 }), '0'],
  ])('%s', (_, rows, wanted) => expect(monday([rule(1, TIME_INTERVAL, rows)], here)).toBe(wanted));

  test('where the home is', () => {
    const timed = rule(1, TIME_INTERVAL, off({}));
    const motion = rule(2, MOTION_CONTROLLED, [row(GROUP, { SensorDuration: 300 })]);
    const ending = (rules: StoredRule[], where: Whereabouts) => monday(rules, where).match(/[#$].*/)?.[0];
    expect(ending([timed], 'unknown')).toBe('#0,0$0,0');
    expect(ending([timed], undefined)).toBeUndefined();
    expect(ending([away], 'unknown')).toBeUndefined();
    expect(ending([away], { ...here, latitude: '0' })).toBe('$0,0');
    const dusk = {
      ...away,
      rows: [{ ...away.rows[0]!, StartTime: 64802, RuleDuration: 3598, OnModeOffset: -900 }],
    };
    expect(ending([timed, motion], here)).toBeUndefined();
    expect(ending([dusk, motion], here)).toBe('#12.5,45.25$0,0,-900,0');
    expect(monday([motion], here)).toBe(`2|28800,1,[5;0;0;${GROUP},0,300,0]|72000,0`);
  });
});
