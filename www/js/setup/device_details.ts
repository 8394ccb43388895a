/** The picture and the name that a new device gets from its owner. */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions } from '../common/constants/setup.ts';
import { isLeaving } from '../common/pages.ts';
import { setup } from '../common/storage.ts';
import { plainText } from '../common/text.ts';
import { button, element, make } from '../page/element.ts';
import { busy } from '../util/hold.ts';
import type { emailField } from './email_field.ts';
import { nameField } from './name_field.ts';
import { choosePicture, showPicture } from './picture.ts';
import { finishDetails, withDevice } from './screen.ts';

/**
 * The picture itself and the button below it both start the same change. The handler may use
 * `frame` before its declaration, because it first runs on a click.
 */
function portrait(): HTMLElement {
  const change = async () => {
    const picture = await choosePicture(setup.defaultThumb.get() ?? '');
    // Undefined means that the old picture stays, so neither the record nor the page is touched.
    if (!picture) return;
    setup.thumb.set(picture);
    showPicture(frame, picture);
  };
  const ariaLabel = plainText(items.select_photo);
  const frame = make('button', { type: 'button', className: 'picture', ariaLabel, onclick: change });
  showPicture(frame, setup.thumb.get() ?? '');
  return make('div', { className: 'portrait' }, frame, button(items.select_photo, change));
}

/**
 * Stores the name before sending it: if the device can't be reached, `withDevice` starts over, and
 * the stored name wins over the one that the device reports.
 */
async function giveDetails(name: string): Promise<void> {
  setup.friendlyName.set(name);
  await ask(plugins.SETUP, setupActions.ACTION_SET_FRIENDLY_NAME, [name]);
  // A picture equal to the default isn't sent, as after choosing to restore it.
  if (setup.thumb.get() !== setup.defaultThumb.get())
    await ask(plugins.SETUP, setupActions.ACTION_SET_DEVICE_IMAGE, [setup.thumb.get()]);
}

/** Puts the details into the page's form, before its second part; `giveMore` takes what else that holds. */
export function startDetails(email: ReturnType<typeof emailField>, giveMore?: () => Promise<void>): void {
  const form = element('details');
  const { parts, name, check, focus } = nameField(setup.friendlyName.get() ?? '');
  // `giveMore` waits until the device has taken name and picture; if either call fails, it is
  // skipped.
  const give = () => giveDetails(name()).then(giveMore);
  form.firstElementChild!.after(portrait(), ...parts);
  // Last, because it comes late.
  form.lastElementChild!.before(email.part);
  form.addEventListener('submit', event => {
    event.preventDefault();
    // The first field that fails its check gets the focus, and nothing is sent. The e-mail address
    // goes first, and its own failure is handled in `store`, so the device still gets its details.
    // `finishDetails` runs only after `give` has succeeded.
    if (!check()) focus();
    else if (!email.check()) email.focus();
    else if (!isLeaving()) email.store().then(() => withDevice(() => busy(give).then(finishDetails)));
  });
}
