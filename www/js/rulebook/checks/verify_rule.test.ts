/*
 * Feeds pairs of rules to `verifyRuleDuplicatesAndConflicts` and compares what it finds with one
 * expected word. The cases stand in tables, the stored rule first and the one being saved or
 * enabled second. `ruleOf` turns short drafts into stored rules, `check` runs the pair, and
 * `found` reduces the answer to a word. The later tests look at what a word can't show: which
 * stored rule was met, what an edit is compared with, and how a refusal reads to the user.
 */
import { describe, expect, test } from 'vitest';
import { DAILY_VAL } from '../../common/constants/rules.ts';
import { plainText } from '../../common/text.ts';
import { remember } from '../../rules/editing/known_devices.ts';
import { refusalInWords } from '../../rules/editing/sentences.ts';
import type { DeviceEntry, Kind } from '../model/record.ts';
import { toStored } from '../model/stored.ts';
import { bulb, type Draft, plug, recordOf, relay, sunTimes } from '../model/test_records.ts';
import { at } from '../model/test_rules.ts';
import { verifyRuleDuplicatesAndConflicts } from './verify_rule.ts';

type Given = Draft & { kind?: Kind };

const SENSOR = 'uuid:Sensor-1_0-S';
/**
 * Every rule gets all of these, whatever its kind, so two rules of one kind wait for the same
 * thing unless a case says otherwise. A case about another sensor or state has to override its
 * entry through `more`.
 */
const triggers = {
  SensorDuration: 7,
  SelectedSensors: SENSOR,
  Sensors: { [relay.id]: { state: 1 } },
  nests: { nest: { awayState: 'away' } },
};

/**
 * A draft's own `kind` wins over the usual one, which is how a table about schedules brings in an
 * auto-off rule. `more` is spread last and replaces whole entries: a case that gives `Sensors`
 * loses the usual one entirely.
 */
const ruleOf = (id: number, usual: Kind, { kind = usual, more, ...draft }: Given) =>
  toStored(recordOf(kind, { ...draft, more: { ...triggers, RuleName: 'Other', ...more } }), `${id}`)!;

/**
 * The two ids must differ, because a stored rule with the id of the checked one is taken for its
 * earlier self and left out.
 */
const check = (kind: Kind, stored: Given, mine: Given, isSaving = true) =>
  verifyRuleDuplicatesAndConflicts(ruleOf(2, kind, mine), [ruleOf(1, kind, stored)], { isSaving });

/**
 * The order matters: a refusal hides suspensions, and both hide Away mode. So "away" also says
 * that nothing was refused or suspended, and "nothing" that all three were empty.
 */
function found(...given: Parameters<typeof check>): string {
  const { refusal, suspensions, overlapsAway } = check(...given);
  return refusal?.clash ?? (suspensions.length ? 'suspension' : overlapsAway ? 'away' : 'nothing');
}

/**
 * Without an end the rule has a single action. An end before the start lies on the next day, as in
 * 22 to 2. `more` is spread last, so it can add days, a kind or devices.
 */
const hours = (start: number, end?: number, more: Given = {}): Given => ({
  start: at(start),
  end: end === undefined ? end : at(end),
  ...more,
});
const does = (entry: DeviceEntry, device = plug): Given => ({ devices: [[device, entry]] });
const off = does({ StartAction: 0 });
/**
 * It fills the draft's `more`, so spreading it together with another object that has `more` keeps
 * only the later of the two.
 */
const disabled = { more: { State: '0' } };
const away = { kind: 'away' } as const;
const sevenDays = { days: DAILY_VAL };
const atSunset = (offset: number): Given => ({ start: { sun: 'sunset', offset } });
/**
 * Holds the place of a missing end, so that a third argument can follow.
 */
const _ = undefined;

type Case = [what: string, stored: Given, mine: Given, finding: string];

describe('saving a schedule', () => {
  // Sharing an edge decides most cases. 8 to 10 within 7 to 11 shares none and passes, while 10 to
  // 12 after 8 to 10 shares the 10 and is refused. An auto-off rule without hours waits all day
  // and has no edges, so even an action at midnight suspends it; one from 8 to 10 is left alone by
  // a schedule from 8 to 9. The weekend case depends on `sevenDays`: against a rule written as
  // daily the same Away mode would be a duplicate. "identical" concerns the new rule alone, whose
  // start and end are both 8.
  test.each<Case>([
    ['inside another', hours(7, 11), hours(8, 10), 'nothing'],
    ["from another's end", hours(8, 10), hours(10, 12), 'conflict'],
    ['the same', hours(8, 10), hours(8, 10), 'duplicate'],
    [
      'the same, days named otherwise',
      hours(8, 10, { days: 'Weekends' }),
      hours(8, 10, { days: 'Sun-Sat' }),
      'duplicate',
    ],
    [
      'the same on other days',
      hours(8, 10, { days: 'Weekends' }),
      hours(8, 10, { days: 'Weekdays' }),
      'nothing',
    ],
    ['the same on another device', hours(8, 10), hours(8, 10, { devices: [relay] }), 'nothing'],
    [
      'the same on a module',
      hours(8, 10, { devices: [relay] }),
      hours(8, 10, { devices: [relay] }),
      'duplicate',
    ],
    [
      'the same with another fade',
      hours(8, 10, does({ FadeIn: 300 }, bulb)),
      hours(8, 10, does({}, bulb)),
      'duplicate',
    ],
    ['the same as a disabled one', hours(8, 10, disabled), hours(8, 10), 'nothing'],
    ['the same, but disabled', hours(8, 10), hours(8, 10, disabled), 'nothing'],
    ['daily off when another is daily on', hours(8), hours(8, _, off), 'conflict'],
    ['off on Monday when another is daily on', hours(8), hours(8, _, { ...off, days: 'Mon' }), 'conflict'],
    ['that begins as a single action does', hours(8), hours(8, 10), 'nothing'],
    ['that ends as a single action does', hours(10, _, off), hours(8, 10), 'nothing'],
    ['that ends against a single action', hours(10), hours(8, 10), 'conflict'],
    ['with one action, inside another', hours(7, 11), hours(8), 'nothing'],
    ['that ends when it starts', hours(1, 2), hours(8, 8), 'identical'],
    ['at a sunset of another season', { ...atSunset(0), sun: sunTimes(at(21)) }, atSunset(0), 'duplicate'],
    ['a while after the sunset of another', atSunset(0), { ...atSunset(900), ...off }, 'nothing'],
    ['across Away mode', hours(7, 9, away), hours(8, 10), 'away'],
    ['from the end of Away mode', hours(7, 9, away), hours(9, 10), 'conflict'],
    ['for Away mode, across another', hours(7, 9, away), hours(8, 10, away), 'conflict'],
    ['for Away mode, from a single action', hours(8, _, off), hours(8, 10, away), 'away'],
    ['for Away mode, from one that turns on too', hours(8), hours(8, 10, away), 'conflict'],
    [
      'for Away mode at weekends, from one that is on every day',
      hours(21, _, sevenDays),
      hours(21, 23, { ...away, days: 'Sat-Sun' }),
      'away',
    ],
    ['during an auto-off rule', { kind: 'autoOff' }, hours(8, 10), 'suspension'],
    ['into the hours of an auto-off rule', hours(8, 10, { kind: 'autoOff' }), hours(7, 9), 'suspension'],
    ['from the start of an auto-off rule', hours(8, 10, { kind: 'autoOff' }), hours(8, 9), 'nothing'],
    ['from the end of an auto-off rule', hours(7, 8, { kind: 'autoOff' }), hours(8, 10), 'nothing'],
    ['with one action at midnight, beside an auto-off rule', { kind: 'autoOff' }, hours(0), 'suspension'],
    ['during a motion rule', { kind: 'motion' }, hours(8, 10), 'nothing'],
  ])('%s', (_what, stored, mine, finding) => expect(found('schedule', stored, mine)).toBe(finding));

  // The stored rule is disabled, which alone would give "nothing" as in the table above.
  // `isBlocked` makes it count as if it were enabled.
  test('is compared with one that waits for firmware', () => {
    const waiting = { ...ruleOf(1, 'schedule', hours(8, 10, disabled)), isBlocked: true };
    const rule = ruleOf(2, 'schedule', hours(8, 10));
    expect(verifyRuleDuplicatesAndConflicts(rule, [waiting], { isSaving: true }).refusal?.clash).toBe(
      'duplicate',
    );
  });

  // The checked rule is itself in the stored list. Compared with itself, it would come out as a
  // duplicate; the conflict has to come from the other rule, which starts at 10 when this one
  // ends.
  test('is compared with the others, and not with its stored self', () => {
    const [self, other] = [ruleOf(1, 'schedule', hours(8, 10)), ruleOf(2, 'schedule', hours(10, 12))];
    const { refusal } = verifyRuleDuplicatesAndConflicts(self, [self, other], { isSaving: true });
    expect(refusal).toMatchObject({ clash: 'conflict', pair: { theirs: { rule: other } } });
  });
});

// With `isSaving` false, a schedule of one action gets a checker of its own, and answers differ
// from saving. Turning on at 8 beside 8 to 10 is a duplicate here but a conflict when saved, and
// an action at midnight no longer suspends an auto-off rule. Turning off at 10, when the other
// ends with off anyway, passes on equal days. On Monday alone it is refused if the other is
// written as daily, but not if that one lists seven single days.
test.each<Case>([
  ['on when another ends with off', hours(8, 10), hours(10), 'conflict'],
  ['off when another ends with off', hours(8, 10), hours(10, _, off), 'nothing'],
  ['the same on one day of it', hours(8, 10), hours(10, _, { ...off, days: 'Mon' }), 'conflict'],
  [
    'the same on one of its seven days',
    hours(8, 10, sevenDays),
    hours(10, _, { ...off, days: 'Mon' }),
    'nothing',
  ],
  ['on when another turns off', hours(8, _, off), hours(8), 'conflict'],
  ['on when another turns on', hours(8, 10), hours(8), 'duplicate'],
  ['a bulb', hours(8, _, does({}, bulb)), hours(8, _, does({ FadeIn: 100 }, bulb)), 'duplicate'],
  ['off when Away mode begins', hours(8, 10, away), hours(8, _, off), 'away'],
  [
    "a module's relay, when a notification of its sensor begins",
    hours(8, 10, { kind: 'notifyModule', devices: [relay] }),
    hours(8, _, { devices: [relay] }),
    'nothing',
  ],
  ['off at midnight, beside an auto-off rule', { kind: 'autoOff' }, hours(0, _, off), 'nothing'],
  ['off when a motion rule begins', hours(8, 10, { kind: 'motion' }), hours(8, _, off), 'nothing'],
])('enabling one action: %s', (_what, stored, mine, finding) =>
  expect(found('schedule', stored, mine, false)).toBe(finding),
);

// The same hours get different answers by kind. 20 to 21 before 21 to 23 passes for motion, which
// ignores a shared edge, but is a conflict for auto-off, where touching is enough. A disabled rule
// is passed over for motion and still counts for a module. Days need only meet: a rule for Monday
// duplicates a daily one. In the last case 60 to 86,340 has to be read as all day; otherwise the
// windows would differ and overlap, and the result would be a conflict although the events differ.
test.each<[Kind, ...Case]>([
  ['motion', 'the same', {}, { days: 'Mon' }, 'duplicate'],
  ['motion', 'across', hours(21, 23), hours(20, 22), 'conflict'],
  ['motion', 'up to its start', hours(21, 23), hours(20, 21), 'nothing'],
  ['motion', 'with the other action', hours(21, 23), hours(21, 22, off), 'conflict'],
  ['motion', 'with another sensor', {}, { more: { SelectedSensors: 'uuid:Sensor-1_0-T' } }, 'nothing'],
  ['motion', 'as a disabled one', disabled, {}, 'nothing'],
  ['module', 'as a disabled one', { ...disabled, devices: [relay] }, { devices: [relay] }, 'duplicate'],
  ['module', 'from inside to its end', hours(20, 22), hours(21, 22), 'conflict'],
  ['module', 'for the other state', {}, { more: { Sensors: { [relay.id]: { state: 0 } } } }, 'nothing'],
  ['autoOff', 'the same', { devices: [relay] }, { devices: [relay] }, 'duplicate'],
  ['autoOff', 'up to its start', hours(21, 23), hours(20, 21), 'conflict'],
  ['autoOff', 'during a schedule', hours(8, 10, { kind: 'schedule' }), {}, 'conflict'],
  ['autoOff', 'during a single action', hours(8, _, { kind: 'schedule' }), {}, 'nothing'],
  ['thermostat', 'the same', {}, {}, 'duplicate'],
  ['thermostat', 'around', hours(1, 2), hours(0, 3), 'conflict'],
  ['thermostat', 'for the other state', {}, { more: { nests: { nest: { awayState: 'home' } } } }, 'nothing'],
  [
    'notifyPower',
    'the same',
    { more: { NotifyMessage: "It's on" } },
    { more: { NotifyMessage: "It's on" } },
    'duplicate',
  ],
  ['notifyPower', 'in other words', {}, { more: { NotifyMessage: 'On' } }, 'conflict'],
  ['notifyPower', 'of another event', {}, does({ Level: '0' }), 'nothing'],
  ['notifyPower', 'shorter', hours(10, 12), hours(10, 11), 'nothing'],
  ['notifyPower', 'through the night', hours(10, 12), hours(22, 2), 'nothing'],
  ['notifyPower', 'as a disabled one', disabled, {}, 'nothing'],
  ['notifyMotion', 'in other words', {}, { more: { NotifyMessage: 'Hello' } }, 'duplicate'],
  ['notifyModule', 'the same', { devices: [relay] }, { devices: [relay] }, 'duplicate'],
  ['notifyDoor', 'of another event', does({ Level: '1' }), does({ Level: '0' }), 'nothing'],
  [
    'notifyDoor',
    'of another event, beside the all day of an older app',
    { ...does({ Level: '1' }), start: 60, end: 86_340 },
    does({ Level: '0' }),
    'nothing',
  ],
])('%s: %s', (kind, _what, stored, mine, finding) => expect(found(kind, stored, mine)).toBe(finding));

// The edited rule shares its id with the second stored one, so only the first is left to compare
// with, and it is alike in both kinds. A new motion notification like another is refused in the
// table above; as an edit of a stored rule it passes, while one of power does not.
test.each<[Kind, string | undefined]>([
  ['notifyMotion', undefined],
  ['notifyPower', 'duplicate'],
])('an edit in the kind %s that is like another rule: %s', (kind, clash) => {
  const stored = [ruleOf(1, kind, {}), ruleOf(2, kind, disabled)];
  const { refusal } = verifyRuleDuplicatesAndConflicts(ruleOf(2, kind, {}), stored, { isSaving: true });
  expect(refusal?.clash).toBe(clash);
});

// The sentence has to describe the stored rule, not the one being saved: for motion it gives 09:00
// PM to 01:00 AM, though the new rule runs from 20 to 22.
test.each<[Kind, Given, Given, string]>([
  [
    'schedule',
    hours(8, 10),
    hours(8, 10),
    'This rule is the same as <b>"A" %@. Please adjust it before saving',
  ],
  ['schedule', hours(8, 10), hours(10, 12), 'the rule <b>"A" %@ which Turns On Lamp at 08:00 AM. Please'],
  ['away', hours(8, 10), hours(9, 12), 'the rule Away Mode.'],
  [
    'motion',
    hours(21, 1),
    hours(20, 22),
    'which Turns ON Lamp with motion at Stairs from 09:00 PM - 01:00 AM.',
  ],
  ['module', hours(0, 24), hours(20, 22), '"A" %@ which Turns ON Lamp with motion at Gate all day.'],
  ['autoOff', hours(8, 10), hours(9, 12), 'the rule <b>"A" %@. Please adjust this rule to a different time'],
  [
    'thermostat',
    hours(8, 10),
    hours(9, 12),
    'the rule <b>"A" %@. Please adjust this rule to a different time',
  ],
  ['notifyPower', hours(10, 12), hours(9, 11), '"A" %@ which sends notification from 10:00 AM to 12:00 PM'],
])('a refusal of %s names the other rule', (kind, stored, mine, sentence) => {
  // The sentences take the names of devices and sensors from what is remembered here, such as
  // "Stairs" for the motion sensor.
  remember([plug, relay, { id: SENSOR, name: 'Stairs' }]);
  // The name holds a tag and a placeholder on purpose. Both must reach the user as plain
  // characters, neither read as markup nor filled in.
  const { refusal } = check(kind, { ...stored, more: { RuleName: '<b>"A" %@' } }, mine);
  expect(plainText(refusalInWords(refusal!, true).text)).toContain(sentence);
});
