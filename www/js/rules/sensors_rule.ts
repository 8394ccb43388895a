/** The editor of motion rules, new and stored. */
import { items } from '../../lang/lang.ts';
import { DELIMITER_COMMA } from '../common/constants/rules.ts';
import { filePath } from '../common/pages.ts';
import { markup } from '../page/element.ts';
import { linkRow } from '../page/rows.ts';
import { type RuleRecord, sensorsOf } from '../rulebook/model/record.ts';
import { ruleSession } from '../rulebook/store/storage.ts';
import { loadUrl } from '../util/navigation.ts';
import { returnSensorStrength } from '../util/rule_texts.ts';
import { isEditing } from './editing/draft.ts';
import {
  checkRows,
  type Editor,
  nameSection,
  onlyTrigger,
  startEditor,
  targetsSection,
  whenSection,
} from './screens/editor.ts';
import { section } from './screens/form.ts';
import { say } from './screens/words.ts';

/**
 * Takes the id out before adding it, so choosing a sensor that is already chosen can't store it
 * twice. A newly chosen one goes last: with a and b stored, choosing a again gives b, a.
 */
function setSensor(record: RuleRecord, id: string, isChosen: boolean): RuleRecord {
  const others = sensorsOf(record).filter(other => other !== id);
  return { ...record, SelectedSensors: (isChosen ? [...others, id] : others).join(DELIMITER_COMMA) };
}

function sensitivityRow({ record }: Editor): HTMLElement {
  const value = say(returnSensorStrength(record.SelectedSensorsValue ?? ''));
  return linkRow({ id: 'sensitivity', label: markup(items.Sensitivity), value }, () => {
    // The session has to be set before the page is left; it carries over whether the rule is new
    // or a stored one.
    ruleSession.RULE_TYPE.set(isEditing(record) ? 'edit_sensor_rule' : 'sensor_rule');
    loadUrl(filePath.EDIT_SENSITIVITY);
  });
}

startEditor({
  titles: () => [items.NewRuleSensorRuleTitle, items.EditRuleSensorRuleTitle],

  prepare(editor) {
    // Where there is just one sensor to choose, it is chosen for the person. This also holds for a
    // stored rule, and changes nothing when that sensor is its only one.
    const sensor = onlyTrigger(editor);
    return sensor ? setSensor(editor.record, sensor.id, true) : editor.record;
  },

  content: editor => [
    ...section(
      items.If,
      ...checkRows(editor, 'triggers', sensorsOf(editor.record), ({ id }, isChosen) =>
        editor.change(setSensor(editor.record, id, isChosen)),
      ),
      sensitivityRow(editor),
    ),
    ...targetsSection(editor, filePath.SENSORS_WHAT_HAPPENS),
    ...whenSection(editor),
    ...nameSection(editor),
  ],
});
