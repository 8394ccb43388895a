import $ from 'jquery';
import { expect, test } from 'vitest';
import type { Change } from '../../../libs/rulesEngine/collection.ts';
import type { EngineRule } from '../../../libs/rulesEngine/rule.ts';
import type { View } from '../../../plugins/view.overrides.ts';
import { StoredSchedule } from './stored.ts';

const rules = (...ids: string[]) => ids.map(id => ({ id }) as EngineRule);

test('a save waits for the read, goes alone, and changes what the appliance holds by then, but no default rules', async () => {
  const sent: (readonly EngineRule[])[] = [];
  // Drops the first rule it is given, which would be the default one if that weren't held back
  // from `write`.
  const add = (id: string) => (stored: EngineRule[]) => [...stored.slice(1), ...rules(id)];
  const $el = $('<div>');
  const sandbox = {
    emit() {},
    uiInterface: { showSpinner() {}, hideSpinner() {} },
    model: { getDefaultRules: rules('heater-off', 'heater-90') },
    rulesEngine: {
      rules: rules('heater-off', 'foreign'),
      // Holds a rule, "late", that the read didn't have. Calling `done` is what makes the save a
      // success.
      async saveRules(change: Change, done: () => void) {
        sent.push(change(rules('heater-off', 'foreign', 'late')));
        done();
      },
    },
  };
  const stored = new StoredSchedule({ sandbox, $el, $: () => $(), i18n: () => $() } as unknown as View);
  expect(await stored.save(add('early'))).toBe(false);
  expect(stored.arrived()).toEqual(rules('foreign'));
  // The first save enters its saving state before it first waits, so the second is refused at
  // once.
  expect(await Promise.all([stored.save(add('heat')), stored.save(add('again'))])).toEqual([true, false]);
  // "heater-90" is a default that the appliance doesn't hold, so it isn't added.
  expect(sent).toEqual([rules('late', 'heat', 'heater-off')]);
});
