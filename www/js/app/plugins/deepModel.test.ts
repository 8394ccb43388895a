/*
 * Changes one nested record in several ways and compares the value, the paths told by
 * "change:week." events, and the record that was passed in.
 */
import { expect, test } from 'vitest';
import { DeepModel } from './deepModel.ts';

test.each<[string, (model: DeepModel) => unknown, object, string[]]>([
  ['by its path', model => model.set('week.mon.on', 8), { mon: { on: 8 }, tue: 1 }, ['mon', 'mon.on']],
  ['with its record', model => model.set({ week: { mon: { on: 7 } } }), { mon: { on: 7 } }, ['tue']],
  [
    'two at once',
    model => model.set({ 'week.tue': 2, 'week.wed': 3 }),
    { mon: { on: 7 }, tue: 2, wed: 3 },
    ['tue', 'wed'],
  ],
  ['to nothing', model => model.unset('week.mon.on'), { mon: {}, tue: 1 }, ['mon', 'mon.on']],
  ['to what it is', model => model.set('week.tue', 1), { mon: { on: 7 }, tue: 1 }, []],
])('a nested value is changed %s', (_, change, after, paths) => {
  const week = { mon: { on: 7 }, tue: 1 };
  const model = new DeepModel({ week });
  const heard: string[] = [];
  // "change:week." has 12 characters, so "change:week.mon.on" is noted as "mon.on".
  model.on('all', (event: string) => event.startsWith('change:week.') && heard.push(event.slice(12)));
  change(model);
  expect(model.get('week')).toEqual(after);
  expect(heard).toEqual(paths);
  // A write in place would also alter the `before` that `set` compares with, and no difference
  // would be found.
  expect(week).toEqual({ mon: { on: 7 }, tue: 1 });
});
