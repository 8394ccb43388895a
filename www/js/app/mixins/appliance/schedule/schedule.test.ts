/*
 * Tests the schedule's logic without a screen or an appliance. Most rules are built by `timedRule`
 * and read back by `runOf`, so writing and reading are checked against each other; the last test
 * starts from XML instead. The drafts are filled, edited and tapped in the order a user might do
 * it, then compared day by day with the runs they would store.
 */
import { describe, expect, test } from 'vitest';
import { toJSON } from '../../../libs/rulesEngine/parse.ts';
import { timeText } from '../../pickerArrays.ts';
import { Daily, DEFAULT_TIMES, Week } from './draft.ts';
import { dayKey, nextRun } from './next_run.ts';
import { daysOf, isEnabled, runOf, timedRule } from './rules.ts';

/**
 * The same numbers as `Date.getDay` gives, which `Week` and `soonest` rely on.
 */
const [SUN, MON, TUE, WED, THU, FRI, SAT] = [0, 1, 2, 3, 4, 5, 6] as const;
const HOUR = 3600;

const run = (from: number, to: number, Mode = 'High') => ({
  start: from * HOUR,
  end: to * HOUR,
  setting: { Mode },
});
const rule = (day: number, of = run(7, 9), isEnabled = true) =>
  timedRule({ id: `air-${day}`, name: '', isEnabled, days: [day], run: of, done: { Mode: 'Off' } });
/** The fourth of January 2026 is a Sunday. */
const at = (day: number, hour: number, second = 0) => new Date(2026, 0, 4 + day, hour, 0, second);

// From 22 to 6 the end is smaller than the start, so a day is added: 86400 + 21600 - 79200 =
// 28800. Equal times give 0, not a whole day.
test.each([
  [22, 6, '28800'],
  [22, 0, '7200'],
  [7, 7, '0'],
])('a run from %i to %i lasts %s seconds, and is read back as it was', (from, to, seconds) => {
  const written = rule(MON, run(from, to));
  expect(written.parameters['when-duration']).toBe(seconds);
  expect(runOf(written)).toEqual(run(from, to));
});

// At 7:00:59 the seconds are dropped, so a start at 25200 isn't past yet. On a Saturday `getDay()
// + 1` is 7, which no day has, so Sunday goes by its name and not as tomorrow.
test.each([
  ['the soonest, not the first', [rule(FRI), rule(THU, run(8, 9))], at(WED, 10), '8:00am date.tomorrow'],
  ['today, to the end of its minute', [rule(MON), rule(WED)], at(WED, 7, 59), '7:00am date.today'],
  ['in the next week', [rule(WED), rule(MON)], at(WED, 10), '7:00am date.scheduleDays.1'],
  ['today in a week', [rule(WED)], at(WED, 10), '7:00am date.scheduleDays.3'],
  ['by its name after a Saturday', [rule(SAT), rule(SUN)], at(SAT, 20), '7:00am date.scheduleDays.0'],
  ['none that is switched off', [rule(THU, run(7, 9), false)], at(WED, 10), undefined],
])('the next run is %s', (_, rules, now, text) => {
  const next = nextRun(rules, now);
  expect(next && `${timeText(next.start)} ${dayKey(next, now)}`).toBe(text);
});

test('a start in the present minute can count as over', () => {
  expect(nextRun([rule(WED)], at(WED, 7), { isOver: true })?.daysAhead).toBe(7);
});

describe('a week that is edited on a Wednesday', () => {
  const open = (rules?: ReturnType<typeof rule>[]) => {
    // Passes on the mode it is given, so "Low" in a result shows that there was none to pass on.
    const week = new Week(WED, shown => ({ Mode: shown?.['Mode'] ?? 'Low' }));
    // Without rules the week stays unfilled, as it is before the read.
    if (rules) week.fill(rules);
    return week;
  };
  const runs = (week: Week) => Object.fromEntries(week.selected.map(day => [day, week.runOn(day)]));

  test('begins with today, switched off, and the times given to today go to the days that follow', () => {
    const week = open([]);
    expect([runs(week), week.isEnabled]).toEqual([
      { [WED]: { ...DEFAULT_TIMES, setting: { Mode: 'Low' } } },
      false,
    ]);
    week.edit(run(6, 8));
    week.tap(THU);
    week.edit(run(20, 22, 'Auto'));
    // Friday gets its times from Wednesday, the first day left, but its mode from Thursday, which
    // was shown just before the tap.
    week.tap(FRI);
    expect(runs(week)).toEqual({ [WED]: run(6, 8), [THU]: run(20, 22, 'Auto'), [FRI]: run(6, 8, 'Auto') });
    expect(week.isEnabled).toBe(true);
  });

  test('stores a first day as it showed, though another phone has begun the week meanwhile', () => {
    const week = open([]);
    const { shown } = week;
    // A save fills the draft again like this before it writes. Wednesday keeps the default times
    // and "Low", and doesn't take Monday's 7 to 9.
    week.fill([rule(MON)]);
    expect(runs(week)).toEqual({ [MON]: run(7, 9), [WED]: shown });
  });

  test("shows today's own mode, and looking at a day changes nothing, even at the suggested times", () => {
    const stored = {
      [MON]: run(7, 9),
      [WED]: run(8, 9, 'Medium'),
      [THU]: { ...run(0, 0), ...DEFAULT_TIMES },
    };
    const week = open(Object.entries(stored).map(([day, of]) => rule(Number(day), of)));
    expect(week.shown).toEqual(stored[WED]);
    // No day is tapped twice in a row, so each tap moves to a day that is already selected and
    // takes none out.
    for (const day of [THU, MON, WED]) week.tap(day);
    expect(runs(week)).toEqual(stored);
  });

  test('a second tap takes a day out, but not the last one; it comes back with its mode and the suggested times', () => {
    const week = open([rule(MON), rule(WED, run(20, 21, 'Auto'))]);
    // The first tap takes out Wednesday, which is current already. Moving to Monday then resets
    // Wednesday's times to the first rule's, 7 to 9, and leaves "Auto". The last tap finds Monday
    // alone and keeps it.
    for (const day of [WED, MON, MON]) week.tap(day);
    expect(week.selected).toEqual([MON]);
    week.tap(WED);
    expect(week.shown).toEqual(run(7, 9, 'Auto'));
  });

  test("takes in today when that is changed, though it had no run, with the last rule's mode", () => {
    const week = open([rule(MON, run(7, 9, 'Auto')), rule(TUE, run(8, 9))]);
    // Wednesday has no run, so the start comes from the first rule, 7, and the mode from the last,
    // "High"; the edit adds the end.
    week.edit({ end: 22 * HOUR });
    expect(runs(week)).toEqual({ [MON]: run(7, 9, 'Auto'), [TUE]: run(8, 9), [WED]: run(7, 22) });
  });

  test('a late read fills what was not touched, and takes out no day that nobody has seen', () => {
    const week = open();
    week.edit(run(1, 2));
    week.tap(TUE);
    week.edit(run(3, 4));
    // Monday was neither tapped nor edited, so the stored rule decides and it is selected. The
    // rules are switched off, but the edits have switched the week on, and that prevails.
    week.fill([MON, TUE, WED].map(day => rule(day, run(7, 9), false)));
    expect(runs(week)).toEqual({ [MON]: run(7, 9), [TUE]: run(3, 4), [WED]: run(1, 2) });
    expect(week.isEnabled).toBe(true);
  });

  // Both ends are exclusive. In the last case the clock says Thursday while the week was opened on
  // a Wednesday, so nothing counts as running.
  test.each([
    ['within its times', [rule(WED)], at(WED, 8), true],
    ['before midnight in a run past it', [rule(WED, run(22, 6))], at(WED, 23), true],
    ['not at its very start', [rule(WED)], at(WED, 7), false],
    ['not after its end', [rule(WED)], at(WED, 10), false],
    ['not when it is switched off', [rule(WED, run(7, 9), false)], at(WED, 8), false],
    ['not without a run today', [rule(MON)], at(WED, 8), false],
    ['not on the day after', [rule(WED), rule(THU)], at(THU, 8), false],
  ])('is running %s', (_, rules, now, isRunning) => {
    expect(Boolean(open(rules).runningAt(now))).toBe(isRunning);
  });
});

test('a late read fills all of a daily run that nobody has changed', () => {
  const [looked, changed] = [new Daily({ Mode: 'Low' }), new Daily({ Mode: 'Low' })];
  // Two edits add up: "Eco" and the end at 10 stay, and the start at 7 comes from the rule.
  changed.edit({ setting: { Mode: 'Eco' } });
  changed.edit({ end: 10 * HOUR });
  for (const daily of [looked, changed]) daily.fill([rule(MON)]);
  expect([looked.shown, changed.shown]).toEqual([run(7, 9), run(7, 10, 'Eco')]);
});

/**
 * Leaves `action-start` alone, since that has its CDATA section already.
 */
const asCdata = (xml: string) =>
  xml.replace(/<(id|enabled|when-\w+)>(.*?)<\/\1>/g, '<$1><![CDATA[$2]]></$1>');
const asPlainText = (xml: string) => xml.replace(/<!\[CDATA\[(.*?)\]\]>/g, '$1');

test.each<[string, (xml: string) => string]>([
  ['as usual', xml => xml],
  ['with every text in a CDATA section', asCdata],
  ['without any CDATA section', asPlainText],
  ['with blanks and capitals in its days', xml => xml.replace('monday,friday', 'Monday, Friday')],
])('a rule is read %s', (_, write) => {
  const usual =
    '<rule><id>air-1</id><enabled>true</enabled><parameters><when-days>monday,friday</when-days>' +
    '<when-time>25200</when-time><when-duration>7200</when-duration>' +
    "<action-start><![CDATA[attribute.Mode='High' ]]></action-start></parameters></rule>";
  const [rule] = toJSON(write(usual))!;
  // The end is 25200 + 7200 = 32400, and Monday and Friday are 1 and 5.
  expect([rule!.id, isEnabled(rule!), daysOf(rule!), runOf(rule!)]).toEqual([
    'air-1',
    true,
    [1, 5],
    { start: 25_200, end: 32_400, setting: { Mode: 'High' } },
  ]);
});
