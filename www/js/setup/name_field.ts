import { items } from '../../lang/lang.ts';
import { make } from '../page/element.ts';
import { field, problem } from '../page/rows.ts';
import { isValidName } from './device_name.ts';

/** Where a new device gets its name. The one that is offered is fine, whatever it holds. */
export function nameField(offered: string) {
  const input = make('input', { value: offered, maxLength: 30, autocomplete: 'off', enterKeyHint: 'done' });
  const complaint = problem(items.InvalidName_AlertMessage);
  const name = () => input.value.trim();
  // The app itself puts a partner's registered mark into the name that it offers.
  const unmarked = () => (offered.includes('®') ? name().replace('®', '') : name());

  /** Says what is wrong with the name. True when nothing is. */
  const check = (): boolean => {
    const isFine = name() === offered.trim() || isValidName(unmarked());
    complaint.hidden = isFine;
    return isFine;
  };
  input.addEventListener('focus', () => input.select());
  // While typing: when the field is left, a button below would move away under the finger.
  input.addEventListener('input', () => name() && check());

  return { parts: [field(items.NameLabel, input), complaint], name, check, focus: () => input.focus() };
}
