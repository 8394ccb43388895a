/*
 * Gives each answer to a filter notice, then notes a percentage and asks whether a reminder is
 * due. The marks live in a plain Map, where they don't run out.
 */
import { expect, test } from 'vitest';
import { acknowledge, forgetReminders, isReminderDue, type Marks, noteFilter, putOff } from './reminders.ts';

/**
 * One minute before `earlier`'s successor, so to speak: the marks are "0324001800" for 9:30 and
 * "0324001740" for 9:29 on this Sunday.
 */
const now = new Date(2026, 2, 1, 9, 30);
const earlier = new Date(2026, 2, 1, 9, 29);

test.each<[string, (marks: Marks) => void, number, boolean]>([
  ['nothing was said', () => {}, 10, true],
  ['8 % was acknowledged', marks => acknowledge(marks, 8), 7, false],
  ['8 % was acknowledged', marks => acknowledge(marks, 8), 9, true],
  ['8 % was acknowledged', marks => acknowledge(marks, 8), 0, true],
  ['it was put off', marks => putOff(marks, earlier), 0, false],
  ['it was put off in this minute', marks => putOff(marks, now), 0, true],
  ['the filter that was put off is gone', marks => [putOff(marks, earlier), forgetReminders(marks)], 0, true],
])('when $0, a reminder at $2 per cent is due: $3', (_, answer, percent, isDue) => {
  const items = new Map();
  const marks: Marks = {
    getItem: key => items.get(key),
    setItem: (key, value) => Boolean(items.set(key, value)),
    removeItem: key => void items.delete(key),
  };
  answer(marks);
  // Noted before asking, as the tile does. After 8 % was acknowledged, 9 % clears that and a
  // reminder is due, while 7 % leaves it standing.
  noteFilter(marks, percent);
  expect(isReminderDue(marks, percent, now)).toBe(isDue);
});
