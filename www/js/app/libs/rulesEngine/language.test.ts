/*
 * Checks the rule language in both directions. Two tables pair a text with its record, and each
 * pair runs through the writer and then the reader, so a change to one side alone shows up as a
 * failing pair. The tests after them go beyond exact pairs: numbers that lose their spelling,
 * people's words that lose characters, and loose texts that are only read.
 */
import { expect, test } from 'vitest';
import { readAction, readCondition, writeAction, writeCondition } from './language.ts';
import type { Action, Term } from './rule.ts';

/**
 * With no names given, replacements is an empty list, just as the reader returns it, so the
 * comparison holds.
 */
const notify = (message: string, ...replacements: string[]) =>
  ({ platform: 'BOTH', message, replacements }) as const;

// Values are strings here because the reader gives back nothing else. Whole numbers stand bare
// while 29.5 needs quotes, and the twenty digits of Serial survive only because they go through
// BigInt; a plain number would round them.
test.each<[string, Action]>([
  ['', {}],
  ["attribute.Mode='Brewing' ", { Mode: 'Brewing' }],
  ["attribute.Mode='High' attribute.SetTemperature=70 ", { Mode: 'High', SetTemperature: '70' }],
  ["attribute.SetTemperature='29.5' attribute.Offset=-5 ", { SetTemperature: '29.5', Offset: '-5' }],
  ["attribute.Ionizer=true attribute.Name='' ", { Ionizer: 'true', Name: '' }],
  ['attribute.Serial=12345678901234567890 ', { Serial: '12345678901234567890' }],
  ["notify(BOTH,'CoffeeReady') ", { notifications: [notify('CoffeeReady')] }],
  [
    "attribute.Mode='Off' notify(BOTH,'Off, as planned (10 p.m.)',attribute.FriendlyName,attribute.Mode) notify(BOTH,'attribute.Mode=1') ",
    {
      Mode: 'Off',
      notifications: [
        notify('Off, as planned (10 p.m.)', 'FriendlyName', 'Mode'),
        notify('attribute.Mode=1'),
      ],
    },
  ],
])('the action %j is written and read back', (text, action) => {
  expect(writeAction(action)).toBe(text);
  expect(readAction(text)).toEqual(action);
});

// The operator ~= becomes a leading "!" in the value, so the one at the end of "Ready!" is plain
// text. Terms without logic touch each other: in "1attribute.Fan" the bare value has to stop
// before "attribute.".
test.each<[string, Term[]]>([
  ["attribute.Mode=='Ready'", [{ key: 'Mode', value: 'Ready' }]],
  [
    "attribute.Mode=='Ready' or attribute.Fan~='Off' and attribute.Load==-5",
    [
      { key: 'Mode', value: 'Ready' },
      { key: 'Fan', value: '!Off', logic: 'or' },
      { key: 'Load', value: '-5', logic: 'and' },
    ],
  ],
  [
    'attribute.Mode==1attribute.Fan~=2',
    [
      { key: 'Mode', value: '1' },
      { key: 'Fan', value: '!2' },
    ],
  ],
  ["attribute.Name=='Ready!'", [{ key: 'Name', value: 'Ready!' }]],
  [
    "attribute_changes_to('WaterAdvise', 1) and attribute.Mode~=0",
    [
      { method: 'attribute_changes_to', key: 'WaterAdvise', value: '1' },
      { key: 'Mode', value: '!0', logic: 'and' },
    ],
  ],
])('the condition %j is written and read back', (text, condition) => {
  expect(writeCondition(condition)).toBe(text);
  expect(readCondition(text)).toEqual(condition);
});

// This goes one way only: '007' is written as 7 and would be read back as '7'.
test('numbers lose what only people write', () => {
  expect(writeAction({ a: '007', b: '+5', c: 2.5, d: true })).toBe(
    "attribute.a=7 attribute.b=5 attribute.c='2.5' attribute.d=true ",
  );
});

test("a person's words stay words", () => {
  const name = "Bob's' attribute.Mode='High\n]]]]>>";
  const text = writeAction({ Mode: 'Off', Name: name, notifications: [notify(name)] });
  // The text ends up in a CDATA section, which "]]>" would close early.
  expect(text).not.toMatch(/\]\]>|\n/);
  // Mode is still 'Off': the straight quotes became curly ones, so the assignment inside the name
  // never leaves its quotes.
  expect(readAction(text)).toEqual({
    Mode: 'Off',
    Name: 'Bob’s’ attribute.Mode=’High',
    notifications: [notify('Bob’s’ attribute.Mode=’High')],
  });
});

test('what appliances write in other ways is understood', () => {
  expect(
    readAction("or attribute.Mode==Ready'  notify( ANDROID , It is on )attribute.Fan~=Off nonsense("),
  ).toEqual({
    Mode: 'Ready',
    Fan: '!Off',
    notifications: [{ platform: 'ANDROID', message: 'It is on', replacements: [] }],
  });
  // A message ends at the quote that the closing bracket or the replacements follow, not at the
  // first one.
  expect(readAction("notify(BOTH,'Bob's lamp is on')").notifications).toEqual([notify("Bob's lamp is on")]);
  expect(readCondition('attribute_changes_to(Mode, Brewed)')).toEqual([
    { method: 'attribute_changes_to', key: 'Mode', value: 'Brewed' },
  ]);
  expect(readCondition('whenever you like')).toEqual([]);
});
