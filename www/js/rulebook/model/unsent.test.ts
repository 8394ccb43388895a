import { expect, test } from 'vitest';
import { ruleKinds } from '../../common/constants/rules.ts';
import { changed } from './change.ts';
import type { StoredRule } from './rows.ts';
import { at, row, rule } from './test_rules.ts';
import { type Edit, redo } from './unsent.ts';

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

test.each<[string, Edit, there: StoredRule | undefined, becomes: StoredRule[]]>([
  ['a deletion', { was }, evening(['lamp', 'fan']), []],
  [
    'new hours, where the rule has another device',
    { was, is: evening(['lamp'], {}, late) },
    evening(['lamp', 'fan']),
    [evening(['lamp', 'fan'], {}, late)],
  ],
  [
    'a new name, where the rule is off',
    { was, is: evening(['lamp'], { Name: 'Night' }) },
    evening(['lamp'], disabled),
    [evening(['lamp'], { Name: 'Night', ...disabled })],
  ],
  [
    'new hours of a rule that was deleted',
    { was, is: evening(['lamp'], {}, late) },
    undefined,
    [evening(['lamp'], disabled, late)],
  ],
  [
    'a device less, where the other one was taken out',
    { was: evening(['lamp', 'fan']), is: evening(['lamp']) },
    evening(['fan'], {}, late),
    [evening(['lamp'], {}, late)],
  ],
  ['an end to one that was deleted', { was, is: evening(['lamp'], disabled) }, undefined, []],
  [
    'a new rule that may have been deleted',
    { is: was, handed: was },
    undefined,
    [evening(['lamp'], disabled)],
  ],
  [
    'one that was changed since',
    { is: was, handed: was },
    evening(['lamp'], {}, late),
    [evening(['lamp'], {}, late)],
  ],
  [
    'new hours that may have arrived, where the rule has another device',
    { was, is: evening(['lamp'], {}, late), handed: evening(['lamp'], {}, late) },
    evening(['lamp', 'fan']),
    [evening(['lamp', 'fan'], {}, late)],
  ],
  [
    'a new rule beside one of the same id and name',
    { is: was },
    evening(['fan']),
    [evening(['fan']), { ...was, RuleID: '6' }],
  ],
])('made again in a newer file: %s', (_, edit, there, becomes) => {
  const file = { rules: there ? [there] : [] };
  expect(changed(file, redo({ version: 1, edits: [edit] }, file)).rules).toEqual(becomes);
});
