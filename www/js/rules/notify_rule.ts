/** The editor of notification rules: each device has a drawer of the events that it can tell of. */
import { items } from '../../lang/lang.ts';
import { iconButton, make, markup } from '../page/element.ts';
import { linkRow } from '../page/rows.ts';
import { dropDevice, type Offered } from '../rulebook/model/entries.ts';
import { DEFAULT_PERIOD, type Event, eventsOf, setEvent, stateOf } from '../rulebook/model/notification.ts';
import type { Numeric, RuleRecord } from '../rulebook/model/record.ts';
import { ruleSession } from '../rulebook/store/storage.ts';
import { sortJSONArray } from '../util/text.ts';
import { iconOf, nameOf } from './editing/known_devices.ts';
import { type Editor, type Listed, noneListed } from './screens/editor.ts';
import { section } from './screens/form.ts';
import { startNotifyEditor } from './screens/notify_editor.ts';
import { pickPeriod } from './screens/pickers.ts';
import { eventText, line } from './screens/words.ts';

/**
 * Compared with `undefined` and not tested for truth: while some list can't be had, an absent
 * device carries an empty string, and it must still count as absent.
 */
const isListed = ({ absence }: Listed): boolean => absence === undefined;

/**
 * `filter` makes a new array, so sorting it leaves the order of `editor.devices` alone.
 */
const listed = ({ devices }: Editor): Offered[] => sortJSONArray(devices.filter(isListed), 'name');

/** At most one drawer is open. */
function openDrawer(of?: Element): void {
  // Without an argument no row matches, and all drawers close.
  for (const row of document.querySelectorAll('.select_switches_list')) row.ariaExpanded = `${row === of}`;
}

function deviceRow(editor: Editor, device: Listed): HTMLElement {
  const { kind, Devices } = editor.record;
  const { id } = device;
  const entry = Devices[id];
  // Stays undefined for a device that the rule doesn't have, so none of its buttons looks pressed.
  const chosen = entry && stateOf(kind, entry.Level);
  const detail = line(entry && eventText(kind, entry), device.absence);

  // A second press on an open row closes it. The handler may name `row` because it runs only after
  // the row exists.
  const row = linkRow({ label: nameOf(id), icon: iconOf(id), detail }, () =>
    openDrawer(row.ariaExpanded === 'true' ? undefined : row),
  );
  row.classList.add('select_switches_list');
  row.dataset['udn'] = id;
  row.ariaExpanded = 'false';

  // Reads `editor.record` when called, not the record of this drawing, as the period picker may
  // answer much later.
  const selectDevice = (Level: Numeric) =>
    editor.change(setEvent(editor.record, listed(editor), device, Level));

  function deselectDevice(): void {
    row.focus();
    editor.change(dropDevice(editor.record, id));
  }

  // Pressing the chosen event again takes the device out of the rule. An event without a level
  // needs a period, so it asks for one and changes nothing until that is picked. Others carry
  // their level with them and are set at once.
  function choose([state, Level]: Event): void {
    row.focus();
    openDrawer();
    if (state === chosen) deselectDevice();
    else if (Level === undefined) void pickPeriod(DEFAULT_PERIOD, selectDevice);
    else selectDevice(`${Level}`);
  }

  const drawerItems = eventsOf(kind).map(event => {
    const [state, Level] = event;
    return make(
      'button',
      {
        type: 'button',
        className: `button small drawer_li ${state}`,
        ariaPressed: `${state === chosen}`,
        onclick: () => choose(event),
      },
      Level === undefined ? markup(items.RuleIsOnFor) : eventText(kind, { Level }),
    );
  });
  const checkMark = iconButton('check', items.remove, deselectDevice);
  checkMark.classList.add('check_mark');
  // Shown only for a device in the rule, where it also serves as the button that removes it.
  checkMark.hidden = !entry;
  const drawer = make('div', { className: 'drawer chips', id }, ...drawerItems);
  return make('div', { className: 'notifier' }, row, checkMark, drawer);
}

function devicesSection(editor: Editor): HTMLElement[] {
  // Absent devices stand first, before the sorted ones, so that they are noticed and can be
  // removed.
  const absent = editor.devices.filter(device => !isListed(device));
  const rows = [...absent, ...listed(editor)].map(device => deviceRow(editor, device));
  return section(items.If, ...(rows.length ? rows : noneListed(editor)));
}

/** A suggested first rule begins with the first sensor. */
function prepare(editor: Editor): RuleRecord {
  const { record } = editor;
  // With an incomplete list the flag stays set, and the suggestion can still be made on a later
  // visit.
  if (ruleSession.INITIAL_RULE_TAPPED.get() !== 'true' || !editor.isComplete) return record;
  // Cleared before anything is chosen. This function runs on each return from a sub-page, and
  // would otherwise bring back a sensor that had been taken out.
  ruleSession.INITIAL_RULE_TAPPED.set('false');
  const [first] = listed(editor);
  if (!first || record.kind === 'notifyPower' || record.kind === 'notifyModule') return record;
  return setEvent(record, listed(editor), first, `${eventsOf(record.kind)[0]![1]}`);
}

startNotifyEditor({ devicesSection, prepare });
