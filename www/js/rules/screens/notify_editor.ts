/** What the two editors of notification rules share: all but the way in which devices are chosen. */

import { items } from '../../../lang/lang.ts';
import { actions } from '../../common/constants/actions.ts';
import { filePath } from '../../common/pages.ts';
import { onPlatform } from '../../common/shell.ts';
import { markup } from '../../page/element.ts';
import { card, choiceRow, linkRow } from '../../page/rows.ts';
import { nativeUtilPlugin } from '../../plugins/index.ts';
import { DEFAULT_FREQUENCY } from '../../rulebook/model/kind_table.ts';
import {
  convertFrequencyToHowOftenValue,
  frequencyOf,
  hasMessage,
  howOftenOf,
  messageAsTyped,
  setFrequency,
  withDefaults,
} from '../../rulebook/model/notification.ts';
import type { RuleRecord } from '../../rulebook/model/record.ts';
import { loadUrl } from '../../util/navigation.ts';
import { tellPerson } from '../../util/popup.ts';
import { splash } from '../../util/progress.ts';
import { setTimeFormat } from '../../util/rule_texts.ts';
import { flagKind } from '../editing/draft.ts';
import { type Editor, nameSection, startEditor, whenSection } from './editor.ts';
import { busyWith, section } from './form.ts';

const SENSOR_ALLDAY = 'All Day';

/** What the person last touched in the picker, whether they set it or not. */
let touched: number | undefined;

/**
 * Draws a radio row for each choice of the kind and waits for the popup. The record goes through
 * `change` only when the answer is "set"; with any other answer it stays as it was, though
 * `touched` keeps the last tap.
 */
async function askHowOften({ record, change }: Editor): Promise<void> {
  const { field, choices } = frequencyOf(record.kind);
  const textOf = (seconds: number) => convertFrequencyToHowOftenValue(seconds, record.kind);
  const isOfPower = field === 'Frequency';
  // `touched` outlives the popup, so a second opening starts from the last tap, even after Cancel.
  // At the first opening the record's value is known as a text, so the choice is found by
  // comparing texts, and the default stands in when none matches.
  touched ??= choices.find(seconds => textOf(seconds) === howOftenOf(record)) ?? DEFAULT_FREQUENCY;
  const rows = choices.map(seconds => {
    // Adds the plural for display: "2 hr" becomes "2 hrs" and "12 hr" becomes "12 hrs", while "1
    // hr" and texts in other units stay. The comparison above has to use the text without that
    // "s".
    const label = textOf(seconds).replace(/^(?!1 )\d+ hr$/, '$&s');
    const group = isOfPower ? 'rad_how_often' : 'sensor_how_often';
    return choiceRow(group, { label, checked: seconds === touched }, () => (touched = seconds));
  });
  // Not awaited yet, because the chosen row has to be scrolled into view while the popup is still
  // open.
  const answer = tellPerson({
    id: isOfPower ? 'orlant_picker' : 'sensor_picker',
    title: items.NoMoreThanEvery,
    content: card(...rows),
    buttons: { cancel: items.Cancel, set: items.Set },
    ids: isOfPower
      ? { cancel: 'cnl_ho_btn', set: 'set_ho_btn' }
      : { cancel: 'sensor_cnl_ho_btn', set: 'sensor_set_ho_btn' },
  });
  // A value that isn't among the choices has index -1, so there is no row and nothing scrolls.
  rows[choices.indexOf(touched)]?.scrollIntoView({ block: 'nearest' });
  if ((await answer) === 'set') change(setFrequency(record, touched));
}

/**
 * An empty list for a kind without a message, so that spreading it into the page adds nothing.
 */
function messageSection(editor: Editor): HTMLElement[] {
  const { record } = editor;
  if (!hasMessage(record.kind)) return [];
  const detail = messageAsTyped(record.NotifyMessage ?? '');
  return section(
    items.NotifyMe,
    linkRow({ id: 'notify_message', label: markup(items.Message), detail }, () =>
      loadUrl(filePath.NOTIFY_MESSAGE),
    ),
    linkRow({ id: 'how_often', label: markup(items.HowOften), value: howOftenOf(record) }, () =>
      busyWith(() => askHowOften(editor)),
    ),
  );
}

/** The shell covers the app while the page that these rows lead to is on its way. */
function underSplash(parts: HTMLElement[]): HTMLElement[] {
  // The capturing listener shows the splash before the bubbling handlers of the same click run. It
  // goes on the first button of each part, and a part without a button, such as a heading, is
  // passed over.
  for (const part of parts)
    part.querySelector('button')?.addEventListener('click', () => splash.show(), true);
  return parts;
}

/**
 * What each editor brings along. `prepare` may swap the record before the defaults are filled in;
 * without it the editor's own record is taken.
 */
interface NotifyEditor {
  devicesSection(editor: Editor): HTMLElement[];
  prepare?(editor: Editor): RuleRecord;
}

/**
 * Registers the platform and page handlers before it starts the editor. The splash that an earlier
 * page may have put up goes away on `deviceready`, and the time format is fetched without holding
 * up the rest.
 */
export function startNotifyEditor({ devicesSection, prepare }: NotifyEditor): void {
  onPlatform('deviceready', () => {
    nativeUtilPlugin.execute(null, null, actions.CLOSE_SOFT_KEYBOARD);
    splash.hide();
    void setTimeFormat();
  });
  // Runs on any way of leaving the page, not just on Cancel or Done.
  addEventListener('pagehide', () => flagKind());
  startEditor({
    titles: () => [items.NewNotificationRuleTitle, items.EditNotificationRule],
    // The defaults come last, so they also apply to a record that `prepare` has replaced.
    prepare: editor => withDefaults(prepare?.(editor) ?? editor.record),
    content: editor => [
      ...devicesSection(editor),
      ...underSplash(whenSection(editor, SENSOR_ALLDAY)),
      ...messageSection(editor),
      ...underSplash(nameSection(editor)),
    ],
  });
}
