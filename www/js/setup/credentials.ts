/** The home network that a new device is to join, and its password. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';
import { session, setup } from '../common/storage.ts';
import * as daluUtil from '../dalu_util.ts';
import { element } from '../page/element.ts';
import { startOver } from '../page/notice.ts';
import { startSetupScreen } from './screen.ts';

/** Lets the start page pair the device. */
export function connect(password: string): void {
  setup.password.set(password);
  session.STARTUP_MODE.set('MANUAL_CONNECT');
  startOver();
}

/** Devices can't take these. */
const unsupported = /[, ']/;

const markup = `<label class="field">
    <span>${items.Password}</span>
    <input type="password" id="password" autocomplete="off" autocapitalize="none" spellcheck="false" />
  </label>
  <p class="problem" id="problem" role="alert" hidden>${items.Setup_Unsupported_PasswordChars}</p>
  <div class="rows">
    <label>
      <span>${items.ShowPasswordSwitchText}</span>
      <input type="checkbox" class="toggle" id="show_password" />
    </label>
  </div>`;

/** Ends the page's form with a password; `choose` takes what else it holds. */
export function startCredentials(choose?: () => void): void {
  document.querySelector('#credentials .actions')!.insertAdjacentHTML('beforebegin', markup);
  const password = element<HTMLInputElement>('password');
  const show = element<HTMLInputElement>('show_password');
  show.addEventListener('change', () => {
    password.type = show.checked ? 'text' : 'password';
  });
  const tellProblem = () => {
    element('problem').hidden = !unsupported.test(password.value);
  };
  password.addEventListener('input', tellProblem);
  element('credentials').addEventListener('submit', event => {
    event.preventDefault();
    if (unsupported.test(password.value)) return password.focus();
    choose?.();
    connect(password.value);
  });
  startSetupScreen({ onBackPress: () => daluUtil.loadUrl(filePath.DEVICE_WIFI_LIST) });
}
