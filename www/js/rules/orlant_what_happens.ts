/** What a notification tells of one energy switch: power on, power off, or on for a while. */

import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { actions } from '../common/constants/actions.ts';
import { ruleAction } from '../common/constants/rules.ts';
import { plugins } from '../common/constants/services.ts';
import { make, markup } from '../page/element.ts';
import { card, choiceRow, linkRow, setValue, textRow } from '../page/rows.ts';
import { kinds } from '../rulebook/model/kind_table.ts';
import { DEFAULT_PERIOD, type DrawerState, stateOf } from '../rulebook/model/notification.ts';
import type { DeviceEntry } from '../rulebook/model/record.ts';
import { reportError } from '../util/log.ts';
import { showEditor } from './editing/draft.ts';
import { iconOf } from './editing/known_devices.ts';
import { draw, startForm } from './screens/form.ts';
import { removeButton, withDevice } from './screens/one_device.ts';
import { pickPeriod } from './screens/pickers.ts';
import { periodText } from './screens/words.ts';

const { ON, OFF } = ruleAction;

const choices = [
  ['on', items.RuleOn],
  ['off', items.RuleOff],
  ['on_for', items.RuleIsOnFor],
] as const;

/**
 * For "on" the entry starts with ON, ends with OFF and has ON as its level; "off" is the reverse.
 * For "on_for" the level holds the period instead. `stateOf` later tells the three apart by the
 * level alone.
 */
function entryOf(state: DrawerState, period: number): DeviceEntry {
  if (state === 'on_for') return { ...kinds.notifyPower.entry, Level: period };
  const [StartAction, end] = state === 'on' ? [ON, OFF] : [OFF, ON];
  return { StartAction, EndAction: `${end}`, Level: `${StartAction}` };
}

withDevice((record, { id, name: FName }) => {
  const before = record.Devices[id];
  // Falls back to "on_for" where the stored level tells no state.
  let state = stateOf('notifyPower', before?.Level) ?? 'on_for';
  // The level is a period only in the "on_for" state; in the others it is an action and must not
  // be taken for a time. A missing, zero or unreadable level gives the default.
  let period = (state === 'on_for' && Number(before?.Level)) || DEFAULT_PERIOD;

  const deviceRow = textRow({ label: FName, icon: iconOf(id) });
  // Picking changes only the variable and the text shown. The record gets the period on
  // confirming.
  const periodRow = linkRow({ id: 'period', label: markup(items.Time), value: periodText(period) }, () =>
    pickPeriod(period, picked => {
      period = picked;
      setValue(periodRow, periodText(period));
    }),
  );

  // Only hides the row. The period is kept, so going to "off" and back doesn't lose it.
  function choose(chosen: DrawerState): void {
    state = chosen;
    periodRow.hidden = state !== 'on_for';
  }

  // The row already has an icon, which a stored picture replaces. If there is none, that icon
  // stays.
  async function showStoredIcon(): Promise<void> {
    const picture = await ask<string>(plugins.NATIVE_UTIL, actions.GET_BASE64_IMAGE_FROM_DB, [id]);
    if (picture)
      deviceRow.firstElementChild!.replaceWith(
        make('img', { className: 'icon-disc', alt: '', src: `data:image/png;base64, ${picture}` }),
      );
  }

  function confirm(): void {
    // The device's entry is replaced as a whole, so nothing of its former event is left over.
    // Other devices keep theirs.
    const Devices = { ...record.Devices, [id]: { ...entryOf(state, period), FName } };
    showEditor({ ...record, Devices, DeviceList: (record.DeviceList ?? '') + id });
  }

  const rows = choices.map(([value, label]) =>
    choiceRow('event', { label: markup(label), checked: value === state }, () => choose(value)),
  );
  // Called once before drawing, so that the period row starts out hidden unless it applies.
  choose(state);
  draw(card(deviceRow), card(...rows, periodRow), removeButton(record, id));
  startForm({
    title: items.WhatHappens,
    label: items.Save,
    confirm,
    isConfirmFirst: true,
    // Waits for the device because the picture comes over the bridge. A failure is only reported,
    // and the form works without it.
    onDeviceReady: () => void showStoredIcon().catch(reportError),
  });
});
