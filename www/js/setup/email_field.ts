import { items, textOf } from '../../lang/lang.ts';
import { onPlatform } from '../common/shell.ts';
import { setup } from '../common/storage.ts';
import { plainText } from '../common/text.ts';
import { isEmail, readEmail, storeEmail } from '../more/email.ts';
import { make, reveal } from '../page/element.ts';
import { field, hint, problem } from '../page/rows.ts';
import { asName } from '../util/device_types.ts';
import { busy } from '../util/hold.ts';
import { reportError } from '../util/log.ts';
import { tellPerson } from '../util/popup.ts';

/** What the address is for. A partner's brand is named first, and `andDalu` may follow it. */
function purpose(andDalu: string): string {
  const brand = setup.brand.get();
  const names = brand ? [asName(textOf(brand) ?? brand), plainText(andDalu)] : [plainText(items.Dalu)];
  return [plainText(items.EmailInfo1), ...names].join(' ').trim();
}

/** Where an owner may leave an e-mail address, for as long as the phone has none. */
export function emailField(andDalu = '') {
  const input = make('input', {
    type: 'email',
    autocomplete: 'email',
    placeholder: plainText(items.Optional),
  });
  const complaint = problem(items.FormFieldInvalidEmail);
  const part = make(
    'div',
    { id: 'email', hidden: true },
    field(items.EmailLabel, input),
    complaint,
    hint(purpose(andDalu)),
  );
  onPlatform('deviceready', () =>
    readEmail().then(stored => {
      part.hidden = Boolean(stored);
    }, reportError),
  );

  /** Says when that is no address. */
  const check = (): boolean => {
    complaint.hidden = !input.value || isEmail(input.value);
    return complaint.hidden;
  };
  /** The setup goes on without it: the settings have it too. */
  const store = async (): Promise<void> => {
    if (!input.value) return;
    await busy(() => storeEmail(input.value)).catch(async error => {
      reportError(error);
      await tellPerson({ title: items.EmailLabel, text: items.SettingsNotSavedOnCloud });
    });
  };
  function focus(): void {
    input.focus({ preventScroll: true });
    reveal(complaint);
  }
  return { part, check, focus, store };
}
