/*
 * Starts from fresh records and checks what the notification helpers derive from them: the words
 * for a frequency, the order of devices once an event is set, and the flags that follow from the
 * device count.
 */
import { expect, test } from 'vitest';
import { freshRecord } from './kind_table.ts';
import { howOftenOf, setEvent, setMessage } from './notification.ts';

// Periods are rounded down, so 90 seconds read as 1 min and '5400' as 1 hr. The last case reads
// NotificationDuration and ignores Frequency, because the kind decides the field.
test.each([
  ['notifyPower', { Frequency: 1 }, 'notify every time'],
  ['notifyPower', { Frequency: 90 }, '1 min'],
  ['notifyPower', { Frequency: '5400' }, '1 hr'],
  ['notifyPower', { Frequency: 86400 }, 'Day'],
  ['notifyModule', { Frequency: 1, NotificationDuration: 86400 }, 'Once per day / time interval'],
] as const)('%s with %o says "%s"', (kind, fields, text) => {
  expect(howOftenOf({ ...freshRecord(kind), ...fields })).toBe(text);
});

test("devices keep the list's order and their periods, and one that no list has isn't lost", () => {
  const [a, b] = [
    { id: 'a', name: 'A' },
    { id: 'b', name: 'B' },
  ];
  const record = { ...freshRecord('notifyPower'), Devices: { b: { Level: 5400 }, gone: { Level: '0' } } };
  // The sort goes by index in the list: `gone` isn't found and gets -1, before `a` at 0 and `b` at
  // 1.
  const { Devices } = setEvent(record, [a, b], a, '1');
  expect(Object.entries(Devices).map(([id, { Level }]) => [id, Level])).toEqual([
    ['gone', '0'],
    ['a', '1'],
    ['b', 5400],
  ]);
});

test('a message notes whether it was written for one device', () => {
  const record = freshRecord('notifyMotion');
  // NM_FlagMult is just the negation of NM_FlagOne, so a count of zero sets it too.
  expect(setMessage(record, 'a')).toMatchObject({ NM_FlagOne: false, NM_FlagMult: true });
  expect(setMessage({ ...record, Devices: { a: {} } }, 'a')).toMatchObject({
    NM_FlagOne: true,
    NM_FlagMult: false,
  });
});
