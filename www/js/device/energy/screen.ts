/** What the energy switch's settings pages have in common. */

import { items } from '../../../lang/lang.ts';
import { filePath } from '../../common/pages.ts';
import { session } from '../../common/storage.ts';
import { button, type Content, element, iconButton, make, markup, reveal } from '../../page/element.ts';
import { type Frame, startPage, stay } from '../../page/frame.ts';
import { card, choiceRow } from '../../page/rows.ts';
import { reportError } from '../../util/log.ts';
import { loadUrl } from '../../util/navigation.ts';
import { tellPerson } from '../../util/popup.ts';
import { discardEdits } from './edits.ts';

export function leaveSettings(list: string): void {
  discardEdits();
  loadUrl(list);
}

export function startSettingsPage(frame: Frame): void {
  startPage({
    ...frame,
    buttons: [iconButton('devices', items.Devices, () => leaveSettings(filePath.DEVICE_LIST))],
    // People go to their mail, or look up their bill, and come back.
    onResume: stay,
    onDeviceReady() {
      if (session.DEVICE_EDIT_DALU_UDN.get()) frame.onDeviceReady?.();
      else loadUrl(filePath.OLDER_DEVICE_LIST);
    },
  });
}

/** When the work fails, the page says so and offers another try. */
export async function reachSwitch(work: () => Promise<unknown>): Promise<void> {
  try {
    await work();
    document.getElementById('unreached')?.remove();
  } catch (error) {
    reportError(error);
    if (document.getElementById('unreached')) return;
    reveal(element('content').appendChild(unreached(() => reachSwitch(work))));
  }
}

function unreached(tryAgain: () => Promise<unknown>): HTMLElement {
  const again = button(items.TryAgain, async () => {
    again.disabled = true;
    await tryAgain();
    again.disabled = false;
  });
  const words = make('p', { className: 'problem', role: 'alert' }, markup(items.checkDaluLinkNew));
  return make('div', { id: 'unreached', className: 'card prose' }, words, again);
}

/** Asks whether a setting is to be as the factory made it. */
export async function mayReset(text: string): Promise<boolean> {
  const buttons = { cancel: items.Cancel, reset: items.ResetToDefault };
  const id = 'reset_to_default_message';
  return (await tellPerson({ id, title: items.ResetToDefault, text, buttons })) === 'reset';
}

/** One of several values in a popup, or nothing when that was cancelled. */
export async function choose(
  { id, title }: { id: string; title: string },
  options: [value: string, label: Content][],
  current: string,
): Promise<string | undefined> {
  let chosen = current;
  const rows = options.map(([value, label]) =>
    choiceRow(id, { label, checked: value === current }, () => {
      chosen = value;
    }),
  );
  const buttons = { cancel: items.Cancel, set: items.Set };
  return (await tellPerson({ id, title, content: card(...rows), buttons })) === 'set' ? chosen : undefined;
}

/** Stands in a row until its value has come. */
export const LOADING = '…';

export const wattsText = (milliwatts: number | string): string =>
  `${Number(milliwatts) / 1000} ${items.Power_Unit}`;
