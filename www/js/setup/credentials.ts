/** The home network that a new device is to join, and its password. */
import { filePath } from '../common/pages.ts';
import { session, setup } from '../common/storage.ts';
import { startOver } from '../notice.ts';
import { loadUrl } from '../util/navigation.ts';
import { element, startSetupScreen } from './screen.ts';

/** Lets the start page pair the device. */
export function connect(password: string): void {
  setup.password.set(password);
  session.STARTUP_MODE.set('MANUAL_CONNECT');
  startOver();
}

/** Devices can't take these. */
const unsupported = /[, ']/;

/** A form that ends with a password; `choose` takes what else it holds. */
export function startCredentials(choose?: () => void): void {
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
  startSetupScreen({ onBackPress: () => loadUrl(filePath.DEVICE_WIFI_LIST) });
}
