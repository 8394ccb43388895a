/** What one device does when a motion sensor or a module's sensor sets the rule off, and afterwards. */

import { items } from '../../lang/lang.ts';
import { ruleAction } from '../common/constants/rules.ts';
import { card, textRow } from '../page/rows.ts';
import { complementAction, entryOf, setDevice } from '../rulebook/model/entries.ts';
import { showEditor } from './editing/draft.ts';
import { iconOf } from './editing/known_devices.ts';
import { draw, oneOf, section, segments, startForm } from './screens/form.ts';
import { removeButton, withDevice } from './screens/one_device.ts';
import { spanChips } from './screens/pickers.ts';

const { ON, OFF, NOTHING } = ruleAction;

const labels: Record<number, string> = {
  [ON]: items.AfterMotionOn,
  [OFF]: items.AfterMotionOff,
  [NOTHING]: items.AfterMotionNothing,
};

/**
 * The buttons stand in the order in which the actions are passed. An action needs an entry in
 * labels to be shown here.
 */
const actions = (chosen: number, choose: (action: number) => void, ...all: number[]) =>
  segments(
    oneOf(
      all.map(action => [action, labels[action]!] as const),
      chosen,
      choose,
    ),
  );

withDevice((record, device) => {
  const { kind } = record;
  const { id, name } = device;
  const before = entryOf(record, id);
  // A working copy, which change alters and confirm writes to the rule; until then the record
  // stays as it was. The values are made numbers because they are compared with === below.
  const entry = {
    StartAction: Number(before.StartAction),
    EndAction: Number(before.EndAction),
    SensorDuration: Number(before.SensorDuration),
  };
  const [cause, afterwards] =
    kind === 'motion'
      ? [items.NewMotionRuleTitle, items.AfterMotionStops_Title]
      : [items.NewVantorRuleTitle, items.Afterwards];

  // Redraws after the change, because the choices offered for afterwards depend on the start
  // action.
  function change(changes: Partial<typeof entry>): void {
    Object.assign(entry, changes);
    render();
  }

  function render(): void {
    const { StartAction, EndAction, SensorDuration } = entry;
    // What would reverse the start action. It can be NOTHING itself, and the Set below then keeps
    // that choice from being offered twice.
    const undoing = complementAction(StartAction)!;
    // Without the second test, a start whose complement is NOTHING would count as being undone,
    // and would ask for a duration.
    const isUndone = EndAction === undoing && undoing !== NOTHING;
    // An ending that undid the old start is turned round to undo the new one. Otherwise, after a
    // change from on to off, the device would be told off at both ends. An ending that did nothing
    // goes on doing nothing.
    const start = (action: number) =>
      change({ StartAction: action, EndAction: isUndone ? complementAction(action)! : NOTHING });
    // The choice of a duration is drawn just while the start is undone, as there is nothing to
    // wait for otherwise.
    draw(
      card(textRow({ label: name, icon: iconOf(id) })),
      ...section(cause, actions(StartAction, start, ON, OFF)),
      ...section(
        afterwards,
        actions(
          isUndone ? undoing : NOTHING,
          action => change({ EndAction: action }),
          ...new Set([undoing, NOTHING]),
        ),
        isUndone && spanChips(afterwards, SensorDuration, seconds => change({ SensorDuration: seconds }), 0),
      ),
      removeButton(record, id),
    );
  }

  render();
  // The entry is read when the person confirms, so it holds the last choices made.
  startForm({ title: items.WhatHappens, confirm: () => showEditor(setDevice(record, device, entry)) });
});
