/** The editor of rules that a module's sensor sets off. */
import { items } from '../../lang/lang.ts';
import { moduleTrigger } from '../common/constants/rules.ts';
import { filePath } from '../common/pages.ts';
import type { Offered } from '../rulebook/model/entries.ts';
import type { RuleRecord } from '../rulebook/model/record.ts';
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

/** Without a state it is taken out of the rule. */
function setSensor(record: RuleRecord, { id, name: FName }: Offered, state?: number): RuleRecord {
  const Sensors = { ...record.Sensors };
  if (state === undefined) delete Sensors[id];
  else Sensors[id] = { state, FName };
  return { ...record, Sensors };
}

function sensorRows({ record, triggers, change }: Editor): HTMLElement[] {
  const { Sensors = {} } = record;
  return checkRows(
    triggers,
    Object.keys(Sensors),
    (module, isChosen) => change(setSensor(record, module, isChosen ? TRIGGERED : undefined)),
    module => [
      segments(
        oneOf<number>(states, Number(Sensors[module.id]!.state), state =>
          change(setSensor(record, module, state)),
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
    return module && !record.Sensors?.[module.id] ? setSensor(record, module, TRIGGERED) : record;
  },

  content: editor => [
    ...section(items.If, ...sensorRows(editor)),
    ...targetsSection(editor, filePath.WHAT_HAPPENS),
    ...whenSection(editor),
    ...nameSection(editor),
  ],
});
