/** How much motion a motion rule waits for. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { markup } from '../page/element.ts';
import { card, choiceRow } from '../page/rows.ts';
import { ruleSession } from '../rulebook/store/storage.ts';
import { loadUrl } from '../util/navigation.ts';
import { draw, startForm, withRecord } from './screens/form.ts';

const sensitivities = [
  ['100', items.VeryHigh, items.Immediate],
  ['75', items.High, items.Waitfor2sec],
  ['50', items.Medium, items.Waitfor10sec],
  ['25', items.Low, items.Waitfor30sec],
] as const;

/**
 * Without a match for RULE_TYPE here, confirm stores the record but opens no editor.
 */
const editors: Partial<Record<string, string>> = {
  sensor_rule: filePath.SENSORS_RULE,
  edit_sensor_rule: filePath.EDIT_SENSORS_RULE,
};

withRecord(record => {
  // A record without a value starts at 75, the High row. The template turns a stored number 75
  // into '75', which the strict comparison with the rows needs. A value outside the four checks no
  // row.
  let SelectedSensorsValue = `${record.SelectedSensorsValue ?? '75'}`;

  function confirm(): void {
    ruleSession.RULE_NEW.set({ ...record, SelectedSensorsValue });
    const editor = editors[ruleSession.RULE_TYPE.get() ?? ''];
    if (editor) loadUrl(editor);
  }

  // Choosing a row changes only the local value; the record is written in confirm.
  const rows = sensitivities.map(([value, strength, wait]) =>
    choiceRow(
      'sensitivity',
      { label: markup(strength), detail: markup(wait), checked: value === SelectedSensorsValue },
      () => (SelectedSensorsValue = value),
    ),
  );
  draw(card(...rows));
  startForm({ title: items.EditSensitivity, label: items.Save, confirm, isConfirmFirst: true });
});
