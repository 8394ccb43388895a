/** The picture and the name that a new device gets from its owner. */
import { items } from '../../lang/lang.ts';
import { ask } from '../common/bridge.ts';
import { plugins } from '../common/constants/services.ts';
import { setupActions } from '../common/constants/setup.ts';
import { setup } from '../common/storage.ts';
import { element } from '../page/element.ts';
import { isValidName } from './device_name.ts';
import { choosePicture, showPicture } from './picture.ts';
import { withDevice } from './screen.ts';

const markup = `<div class="portrait">
    <button type="button" class="picture" aria-label="${items.select_photo}"></button>
    <button type="button" class="button">${items.select_photo}</button>
  </div>
  <label class="field">
    <span>${items.NameLabel}</span>
    <input id="friendly_name" maxlength="30" autocomplete="off" enterkeyhint="done" />
  </label>
  <p class="problem" id="invalid_name" role="alert" hidden>${items.InvalidName_AlertMessage}</p>`;

/** Puts the details into the page's form, before its second part, and calls `end` once the device has them. */
export function startDetails(end: () => void): void {
  const form = element<HTMLFormElement>('details');
  form.firstElementChild!.insertAdjacentHTML('afterend', markup);
  const name = element<HTMLInputElement>('friendly_name');
  const frame = form.querySelector<HTMLElement>('.portrait .picture')!;
  name.value = setup.friendlyName.get() ?? '';
  showPicture(frame, setup.thumb.get() ?? '');

  const change = async () => {
    const picture = await choosePicture(setup.defaultThumb.get() ?? '');
    if (!picture) return;
    setup.thumb.set(picture);
    showPicture(frame, picture);
  };
  for (const button of form.querySelectorAll('.portrait button')) button.addEventListener('click', change);

  name.addEventListener('focus', () => name.select());

  // The name that was offered is fine, whatever it holds.
  const isWrong = () => name.value.trim() !== setup.friendlyName.get() && !isValidName(name.value.trim());
  name.addEventListener('change', () => {
    element('invalid_name').hidden = !isWrong();
  });
  form.addEventListener('submit', async event => {
    event.preventDefault();
    element('invalid_name').hidden = !isWrong();
    if (isWrong()) return name.focus();
    const button = form.querySelector<HTMLButtonElement>('[type=submit]')!;
    button.disabled = true;
    const isDone = await withDevice(async () => {
      await give(setupActions.ACTION_SET_FRIENDLY_NAME, name.value.trim());
      if (setup.thumb.get() !== setup.defaultThumb.get())
        await give(setupActions.ACTION_SET_DEVICE_IMAGE, setup.thumb.get());
      setup.friendlyName.set(name.value.trim());
      return true;
    });
    if (isDone) end();
  });
}

const give = (action: string, value: string | null) => ask(plugins.SETUP, action, [value]);
