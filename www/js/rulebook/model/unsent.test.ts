/*
 * Checks what `redo` makes of an unsent edit once another file has come from the devices. Each
 * case of the table has the edit, the rule that this file holds, the rules that should be there
 * afterwards, and how many of them were returned. The change is applied with `changed` before
 * comparing, so a rule that should have been left alone is checked too. The two tests at the end
 * look at the change itself.
 */
import { expect, test } from 'vitest';
import { ruleKinds } from '../../common/constants/rules.ts';
import { changed } from './change.ts';
import type { StoredRule } from './rows.ts';
import { at, row, rule } from './test_rules.ts';
import { type Edit, redo } from './unsent.ts';

/**
 * The id is 5 whatever else differs, so an edit finds its counterpart by id, and only the content
 * decides the outcome.
 */
const evening = (devices: string[], more: Partial<StoredRule> = {}, columns = {}) =>
  rule(
    5,
    ruleKinds.TIME_INTERVAL,
    devices.map(id => row(id, columns)),
    { Name: 'Evening', ...more },
  );
const disabled = { State: '0' };
const was = evening(['lamp']);
const late = { StartTime: at(21), RuleDuration: at(1), EndTime: at(22) };

const longer = evening(['lamp'], {}, late);
const theirs = evening(['lamp', 'fan']);
/**
 * Ours when it is put next to theirs: under a new id, and disabled so that the two don't both run.
 */
const beside = (rule: StoredRule, RuleID = '9') => ({ ...rule, RuleID, State: '0' });

// Without a last number, nothing is returned. A new rule that meets a stranger with its id moves
// to another id but stays enabled, since it was never handed over.
test.each<[string, Edit, there: StoredRule | undefined, becomes: StoredRule[], returned?: number]>([
  ['a deletion', { was }, was, []],
  ['a deletion of one that was renamed', { was }, evening(['lamp'], { Name: 'Night' }), []],
  ['a deletion of one that does something else by now', { was }, theirs, [{ ...theirs, ...disabled }], 1],
  [
    'an end, where it has another device by now',
    { was, is: evening(['lamp'], disabled) },
    evening(['fan']),
    [evening(['fan'], disabled)],
  ],
  ['new hours', { was, is: longer }, evening(['lamp'], disabled), [{ ...longer, ...disabled }]],
  [
    'new hours of one that has another device by now',
    { was, is: longer },
    theirs,
    [theirs, beside(longer)],
    1,
  ],
  ['new hours of one that was deleted', { was, is: longer }, undefined, [{ ...longer, ...disabled }], 1],
  ['new hours that have arrived', { was, is: longer, handed: longer }, longer, [longer]],
  [
    'a new name, where it does something else by now',
    { was, is: evening(['lamp'], { Name: 'Night' }) },
    theirs,
    [{ ...theirs, Name: 'Night' }],
  ],
  [
    'an end, where it does something else by now',
    { was, is: evening(['lamp'], disabled) },
    theirs,
    [{ ...theirs, ...disabled }],
  ],
  [
    'a start of what it did then, but no longer does',
    { was: evening(['lamp'], disabled), is: was },
    { ...theirs, ...disabled },
    [{ ...theirs, ...disabled }],
    1,
  ],
  ['an end to one that was deleted', { was, is: evening(['lamp'], disabled) }, undefined, []],
  ['a new rule', { is: was }, undefined, [was]],
  [
    'a new rule that may have been deleted',
    { is: was, handed: was },
    undefined,
    [{ ...was, ...disabled }],
    1,
  ],
  [
    'a new rule beside one of the same id and name',
    { is: was },
    evening(['fan']),
    [evening(['fan']), { ...was, RuleID: '9' }],
  ],
])('made again in a newer file: %s', (_, edit, there, becomes, returned = 0) => {
  // With 8 as the last id, the next rule gets '9', although the only one here is 5.
  const file = { rules: there ? [there] : [], lastId: 8 };
  const redone = redo({ version: 1, edits: [edit] }, file);
  expect(changed(file, redone.change).rules).toEqual(becomes);
  expect(redone.returned).toHaveLength(returned);
});

test('a new rule is there as it was made when nobody can have deleted it', () => {
  // It was handed over and is gone, which by default would bring it back disabled. The `false`
  // below rules out a deletion, so it keeps its state.
  const unsent = { edits: [{ is: was, handed: was }] };
  expect(redo(unsent, { rules: [] }, false)).toEqual({ change: { remove: [], put: [was] }, returned: [] });
});

test('a notification that comes beside another one has a message of its own', () => {
  const notify = (Level: number) =>
    rule(5, ruleKinds.NOTIFY_ME, [row('lamp', { Level })], {
      sensorMessage: { NotifyRuleID: 7, NotificationMessage: 'Hello', NotificationDuration: '300' },
    });
  // Three different levels: theirs matches neither side of the edit, so ours can't replace it and
  // is put beside it.
  const { change } = redo({ version: 1, edits: [{ was: notify(0), is: notify(1) }] }, { rules: [notify(2)] });
  // Theirs is unchanged and therefore not in `put`. This file has no `lastId`, so the new id
  // follows from the 5 that is there.
  expect(change.put).toMatchObject([{ RuleID: '6', State: '0' }]);
  expect(change.put![0]!.sensorMessage!.NotifyRuleID).toBeGreaterThan(7);
});
