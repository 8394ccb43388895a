import $ from 'jquery';
import { expect, test } from 'vitest';
import type { EngineRule } from '../../../libs/rulesEngine/rule.ts';
import type { View } from '../../../plugins/view.overrides.ts';
import { StoredSchedule } from './stored.ts';

const rules = (...ids: string[]) => ids.map(id => ({ id }) as EngineRule);

test("a save waits for the read, goes alone, and keeps the appliance's default rules but no others", async () => {
  const sent: EngineRule[][] = [];
  const $el = $('<div>');
  const sandbox = {
    emit() {},
    uiInterface: { showSpinner() {}, hideSpinner() {} },
    model: { getDefaultRules: rules('heater-off', 'heater-90') },
    rulesEngine: {
      rules: rules('heater-off', 'foreign'),
      async saveRules(list: EngineRule[], done: () => void) {
        sent.push(list);
        done();
      },
    },
  };
  const stored = new StoredSchedule({ sandbox, $el, $: () => $(), i18n: () => $() } as unknown as View);
  expect(await stored.save(rules('early'))).toBe(false);
  expect(stored.arrived()).toEqual(rules('foreign'));
  expect(await Promise.all([stored.save(rules('heat')), stored.save(rules('again'))])).toEqual([true, false]);
  expect(sent).toEqual([rules('heat', 'heater-off')]);
});
