/** What one device does when a motion sensor or a module's sensor sets the rule off, and afterwards. */
import { items } from '../../lang/lang.ts';
import { ruleAction } from '../common/constants/rules.ts';
import { button } from '../page/element.ts';
import { card, textRow } from '../page/rows.ts';
import { offeredDevices } from './editing/devices.ts';
import { showEditor } from './editing/draft.ts';
import { complementAction, dropDevice, setDevice } from './model/entries.ts';
import { kinds } from './model/kind_table.ts';
import { draw, oneOf, section, segments, startForm, withRecord } from './screens/form.ts';
import { iconOf } from './screens/known_devices.ts';
import { spanScale, withCustom } from './screens/pickers.ts';
import { spanText } from './screens/words.ts';
import { ruleSession } from './store/storage.ts';

const { ON, OFF, NOTHING } = ruleAction;

const labels: Record<number, string> = {
  [ON]: items.AfterMotionOn,
  [OFF]: items.AfterMotionOff,
  [NOTHING]: items.AfterMotionNothing,
};

const actions = (chosen: number, choose: (action: number) => void, ...all: number[]) =>
  segments(
    oneOf(
      all.map(action => [action, labels[action]!] as const),
      chosen,
      choose,
    ),
  );

const delays = [
  [60, items.AfterMotionDurationOneMinute],
  [300, items.AfterMotionDurationFiveMinute],
  [600, items.AfterMotionDurationTenMinute],
  [900, items.AfterMotionDurationFifteenMinute],
  [1800, items.AfterMotionDurationThirtyMinute],
  [3600, items.AfterMotionDurationOneHour],
] as const;

withRecord(record => {
  const { kind, Devices } = record;
  const id = ruleSession.CURRENT_DEVICE.get() ?? '';
  const name = ruleSession.CURRENT_DEVICE_NAME.get() ?? '';
  if (!id) return showEditor(record);

  const before = Devices[id] ?? kinds[kind].entry;
  const entry = {
    StartAction: Number(before.StartAction),
    EndAction: Number(before.EndAction),
    SensorDuration: Number(before.SensorDuration),
  };
  const [cause, afterwards] =
    kind === 'motion'
      ? [items.NewMotionRuleTitle, items.AfterMotionStops_Title]
      : [items.NewVantorRuleTitle, items.Afterwards];

  function change(changes: Partial<typeof entry>): void {
    Object.assign(entry, changes);
    render();
  }

  function render(): void {
    const { StartAction, EndAction, SensorDuration } = entry;
    const undoing = complementAction(StartAction)!;
    const isUndone = EndAction === undoing && undoing !== NOTHING;
    const start = (action: number) =>
      change({ StartAction: action, EndAction: isUndone ? complementAction(action)! : NOTHING });
    const remove = button(items.remove, () => showEditor(dropDevice(record, id)));
    remove.classList.add('delete');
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
        isUndone &&
          withCustom(delays, SensorDuration, seconds => change({ SensorDuration: seconds }), {
            title: afterwards,
            scale: spanScale(0),
            text: spanText,
            columns: 3,
          }),
      ),
      id in Devices && remove,
    );
  }

  async function confirm(): Promise<void> {
    // A bulb that is new to the rule brings its bridge.
    const offered = id in Devices ? [] : await offeredDevices(...kinds[kind].devices);
    showEditor(setDevice(record, offered.find(device => device.id === id) ?? { id, name }, entry));
  }

  render();
  startForm({ title: items.WhatHappens, confirm });
});
