/** The home network that a new device is to join, and its password. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { session, setup } from '../common/storage.ts';
import { element, make, markup } from '../page/element.ts';
import { card, field, problem, switchRow } from '../page/rows.ts';
import { startOver } from '../util/navigation.ts';
import { startSetupScreen } from './screen.ts';

/** Lets the start page pair the device. */
export function connect(password: string): void {
  setup.password.set(password);
  session.STARTUP_MODE.set('MANUAL_CONNECT');
  startOver();
}

/** Devices can't take these. */
const unsupported = /[, ']/;

/** Ends the page's form with a password, and answers with its input; `choose` takes what else the form holds. */
export function startCredentials(choose?: (password: string) => void): HTMLInputElement {
  const form = element('credentials');
  const input = make('input', {
    type: 'password',
    id: 'password',
    autocomplete: 'off',
    autocapitalize: 'none',
    spellcheck: false,
  });
  const complaint = problem(items.Setup_Unsupported_PasswordChars);
  const show = switchRow({ label: markup(items.ShowPasswordSwitchText) }, isShown => {
    input.type = isShown ? 'text' : 'password';
  });
  form.lastElementChild!.before(field(items.Password, input), complaint, card(show));

  input.addEventListener('input', () => {
    complaint.hidden = !unsupported.test(input.value);
  });
  form.addEventListener('submit', event => {
    event.preventDefault();
    if (unsupported.test(input.value)) return input.focus();
    choose?.(input.value);
    connect(input.value);
  });
  startSetupScreen({ back: filePath.DEVICE_WIFI_LIST });
  return input;
}
