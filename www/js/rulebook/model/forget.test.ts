/*
 * Checks what `forgetDevice` leaves of a rule once a device is reset, and the exact text that
 * clears a reset bulb's calendar. Each case of the table builds one rule from trigger ids and
 * target ids, resets a single id, and names the device ids that must remain, in row order. An
 * empty list means that the rule goes altogether.
 */
import { expect, test } from 'vitest';
import { ruleKinds } from '../../common/constants/rules.ts';
import { buildXMLForEmptyCalendar } from './cloud_messages.ts';
import { forgetDevice } from './forget.ts';
import { row, rule } from './test_rules.ts';

const { MOTION_CONTROLLED, VANTOR_MOTION_CONTROLLED, EVENT_CONTROLLED, TIME_INTERVAL } = ruleKinds;
const [A, B] = ['uuid:Socket-1_0-A', 'uuid:Socket-1_0-B'];
const [S, T] = ['uuid:Sensor-1_0-S', 'uuid:Sensor-1_0-T'];
const [M, N] = ['uuid:Vantor-1_0-M', 'uuid:Vantor-1_0-N'];
const behind = (id: string) => `uuid:Bridge-1_0-L:${id}`;

// Ids of bulbs and sensors match whatever their case, but only as a whole: "ab12" takes "AB12" out
// and leaves "CAB12". A module goes with all its parts, so a reset `M` also drops `M:switch`.
test.each<[reset: string, kind: string, triggers: string[], targets: string[], left: string[]]>([
  [A, TIME_INTERVAL, [], [A], []],
  [A, TIME_INTERVAL, [], [A, B], [B]],
  [A, MOTION_CONTROLLED, [S], [A], []],
  [A, MOTION_CONTROLLED, [S], [A, B], [S, B]],
  [A, MOTION_CONTROLLED, [S, T], [A], []],
  [S, MOTION_CONTROLLED, [S, T], [A, B], []],
  [A, EVENT_CONTROLLED, ['thermostat'], [A], []],
  [`${M}:sensor:switch`, MOTION_CONTROLLED, [S], [`${M}:switch`], []],
  [M, VANTOR_MOTION_CONTROLLED, [`${M}:sensor`], [A, `${N}:switch`], []],
  [M, VANTOR_MOTION_CONTROLLED, [`${M}:sensor`, `${N}:sensor`], [A], [`${N}:sensor`, A]],
  [M, TIME_INTERVAL, [], [`${M}:sensor:switch`, `${M}:switch`, A], [A]],
  ['ab12', TIME_INTERVAL, [], [behind('AB12'), 'AB12', behind('CAB12')], [behind('CAB12')]],
  ['AB12', MOTION_CONTROLLED, [behind('AB12')], [A, B], []],
])('%s leaves a rule "%s" of %j and %j with %j', (udn, kind, triggers, targets, left) => {
  const rows = [...triggers.map(id => row(id, { DayID: -1, Type: 0 })), ...targets.map(id => row(id))];
  // No case resets B, so rule 2 must turn up in neither `remove` nor `put`.
  const rules = [rule(1, kind, rows), rule(2, TIME_INTERVAL, [row(B)])];
  const { remove, put } = forgetDevice({ rules }, udn);
  // Even a rule that survives is removed first, because its smaller form is put back in its place.
  expect(remove).toEqual(['1']);
  expect(put.map(each => each.rows.map(({ DeviceID }) => DeviceID))).toEqual(left.length ? [left] : []);
});

test("a reset bulb's calendar is cleared in the form that the cloud service knows", () => {
  const days = '<Mon></Mon><Tues></Tues><Wed></Wed><Thurs></Thurs><Fri></Fri><Sat></Sat><Sun></Sun>';
  expect(buildXMLForEmptyCalendar('uuid:L', 'MAC', 'AB12')).toBe(
    '<plugins><plugin>  <recipientId>uuid:L</recipientId>  <macAddress>MAC</macAddress>  <content>' +
      `<![CDATA[<CalendarList><Calendar><DeviceID>AB12</DeviceID>${days}</Calendar></CalendarList>]]>` +
      '</content></plugin></plugins>',
  );
});
