/** The way to the pages that ask what one device does in a rule, and what those pages share. */
import { items } from '../../../lang/lang.ts';
import { dropDevice, type Offered } from '../../rulebook/model/entries.ts';
import type { RuleRecord } from '../../rulebook/model/record.ts';
import { ruleSession } from '../../rulebook/store/storage.ts';
import { loadUrl } from '../../util/navigation.ts';
import { showEditor } from '../editing/draft.ts';
import { deviceOf, nameOf } from '../editing/known_devices.ts';
import { deleteButton, withRecord } from './form.ts';

export function askWhatHappens(id: string, page: string): void {
  ruleSession.CURRENT_DEVICE.set(id);
  ruleSession.CURRENT_DEVICE_NAME.set(nameOf(id));
  loadUrl(page);
}

/** Goes on with the device that was asked about. Without one the editor opens. */
export const withDevice = (start: (record: RuleRecord, device: Offered) => void): void =>
  withRecord(record => {
    const id = ruleSession.CURRENT_DEVICE.get();
    const name = ruleSession.CURRENT_DEVICE_NAME.get() ?? '';
    if (id) start(record, { ...deviceOf(id), name });
    else showEditor(record);
  });

/** Nothing for a device that isn't in the rule yet. */
export const removeButton = (record: RuleRecord, id: string): HTMLElement | false =>
  id in record.Devices && deleteButton(items.remove, () => showEditor(dropDevice(record, id)));
