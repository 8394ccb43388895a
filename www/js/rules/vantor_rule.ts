/** The editor of rules that a module's sensor sets off. */
import { items } from '../../lang/lang.ts';
import { moduleTrigger } from '../common/constants/rules.ts';
import { filePath } from '../common/pages.ts';
import type { Offered } from '../rulebook/model/entries.ts';
import type { Numeric, RuleRecord } from '../rulebook/model/record.ts';
import {
  checkRows,
  type Editor,
  nameSection,
  onlyTrigger,
  startEditor,
  targetsSection,
  whenSection,
} from './screens/editor.ts';
import { oneOf, section, segments } from './screens/form.ts';

const { TRIGGERED, NOT_TRIGGERED } = moduleTrigger;

const states = [
  [TRIGGERED, items.SensorClosed],
  [NOT_TRIGGERED, items.SensorOpen],
] as const;

/**
 * Replaces the module's whole entry and leaves those of the other modules alone. The result is a
 * new record; the one passed in isn't changed.
 */
const setState = (record: RuleRecord, { id, name: FName }: Offered, state: Numeric): RuleRecord => ({
  ...record,
  Sensors: { ...record.Sensors, [id]: { state, FName } },
});

function setSensor(record: RuleRecord, module: Offered, isChosen: boolean): RuleRecord {
  // Copies the sensors without this module, which is already the result when it is being unticked.
  const { [module.id]: _, ...Sensors } = record.Sensors ?? {};
  // A module that is ticked again gets back the state kept in Earlier, if there is one, and
  // otherwise starts as TRIGGERED.
  const { state = TRIGGERED } = record.Earlier?.Sensors?.[module.id] ?? {};
  return isChosen ? setState(record, module, state) : { ...record, Sensors };
}

function sensorRows(editor: Editor): HTMLElement[] {
  const { record, change } = editor;
  const { Sensors = {} } = record;
  // The extra rows read the module's stored entry without a check, so they may be built just for
  // modules that are chosen. Its state can be text, and is made a number to be found among the
  // states.
  return checkRows(
    editor,
    'triggers',
    Object.keys(Sensors),
    (module, isChosen) => change(setSensor(record, module, isChosen)),
    module => [
      segments(
        oneOf<number>(states, Number(Sensors[module.id]!.state), state =>
          change(setState(record, module, state)),
        ),
      ),
    ],
  );
}

startEditor({
  titles: () => [items.NewRuleVantorRuleTitle, items.EditRuleVantorRuleTitle],

  prepare(editor) {
    const { record } = editor;
    const module = onlyTrigger(editor);
    // A module that is already in the rule is left alone: setSensor would replace its state with
    // the earlier one or with TRIGGERED.
    return module && !record.Sensors?.[module.id] ? setSensor(record, module, true) : record;
  },

  content: editor => [
    ...section(items.If, ...sensorRows(editor)),
    ...targetsSection(editor, filePath.WHAT_HAPPENS),
    ...whenSection(editor),
    ...nameSection(editor),
  ],
});
