/** The editor of rules that follow a thermostat's home and away. */
import { items } from '../../lang/lang.ts';
import { awayStates, ruleAction } from '../common/constants/rules.ts';
import { type Offered, setStartAction, startActionOf } from '../rulebook/model/entries.ts';
import type { RuleRecord } from '../rulebook/model/record.ts';
import {
  checkRows,
  devicesSection,
  type Editor,
  nameSection,
  onlyTrigger,
  startEditor,
  whenSection,
} from './screens/editor.ts';
import { oneOf, section, segments } from './screens/form.ts';

const states = [
  [awayStates.HOME, items.NestIsHome],
  [awayStates.AWAY, items.NestIsAway],
] as const;

const actions = [
  [ruleAction.ON, items.AfterMotionOn],
  [ruleAction.OFF, items.AfterMotionOff],
] as const;

/** The devices' rows have room for one state, so all thermostats of a rule wait for the same. */
const stateOf = ({ nests = {} }: Pick<RuleRecord, 'nests'>): string | undefined =>
  Object.values(nests).at(-1)?.awayState;

/**
 * Writes the state into every thermostat, which keeps them alike. `stateOf` relies on that when it
 * reads only the last one.
 */
const setState = (record: RuleRecord, awayState: string): RuleRecord => ({
  ...record,
  nests: Object.fromEntries(
    Object.entries(record.nests ?? {}).map(([id, nest]) => [id, { ...nest, awayState }]),
  ),
});

/**
 * A newly chosen thermostat takes the state of those already in the rule, then the one in
 * `record.Earlier`, and AWAY if neither has any. If the first waits for HOME, the second gets HOME
 * as well.
 */
function setThermostat(record: RuleRecord, { id, name: FName, ProductName }: Offered, isChosen: boolean) {
  // A copy, so that adding or deleting here leaves the given record as it was.
  const nests = { ...record.nests };
  const awayState = stateOf(record) ?? stateOf(record.Earlier ?? {}) ?? awayStates.AWAY;
  if (isChosen) nests[id] = { awayState, FName, ProductName };
  else delete nests[id];
  return { ...record, nests };
}

/**
 * Runs anew on each `change`, so the handlers below hold the record of the latest drawing. The
 * choice of home or away appears only once a thermostat is chosen, as the state is kept in the
 * thermostats themselves.
 */
function content(editor: Editor): HTMLElement[] {
  const { record, change } = editor;
  // Also handed to the devices' section, so a newly chosen device begins with the action that the
  // rule shows.
  const StartAction = startActionOf(record);
  return [
    ...section(
      items.If,
      ...checkRows(editor, 'triggers', Object.keys(record.nests ?? {}), (thermostat, isChosen) =>
        change(setThermostat(record, thermostat, isChosen)),
      ),
      stateOf(record) !== undefined &&
        segments(oneOf<string>(states, stateOf(record), state => change(setState(record, state)))),
    ),
    ...section(
      items.WhatHappens,
      segments(oneOf<number>(actions, StartAction, action => change(setStartAction(record, action)))),
    ),
    ...whenSection(editor),
    ...nameSection(editor),
    ...devicesSection(editor, { StartAction }),
  ];
}

startEditor({
  titles: () => [items.NewRuleNestRuleTitle, items.EditRuleNestRuleTitle],
  prepare(editor) {
    // This may run again after a sub-page. Choosing the same thermostat twice does no harm: the
    // state is read from the record first and stays.
    const thermostat = onlyTrigger(editor);
    return thermostat ? setThermostat(editor.record, thermostat, true) : editor.record;
  },
  content,
});
