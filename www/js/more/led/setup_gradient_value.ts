/*
 * Takes a gradient value from the person and leaves it in the session before going back to the
 * previous page. The save button and the form's submit run the same check, and a value that fails
 * it is told in an alert while the page stays. Cancelling goes back with nothing stored.
 */
import { items, textOf } from '../../../lang/lang.ts';
import { actions } from '../../common/constants/actions.ts';
import { session } from '../../common/storage.ts';
import { element } from '../../page/element.ts';
import { startPage, stay } from '../../page/frame.ts';
import { nativeUtilPlugin } from '../../plugins/index.ts';
import { reportError } from '../../util/log.ts';
import { loadPreviousUrl } from '../../util/navigation.ts';
import { problemOf } from './gradient.ts';

const input = element<HTMLInputElement>('ap_password_input');

function save(): void {
  const problem = problemOf(input.value);
  if (problem) alert(problem);
  else {
    // The text is stored as typed, not as the number that the check made of it: '5e-1' stays
    // '5e-1'.
    session.LED_GRADIENT_VAL.set(input.value);
    loadPreviousUrl();
  }
}

/** A button moves when the keyboard closes, so it acts as the finger comes down. Keys and screen readers only click. */
function onPress(id: string, act: () => void): void {
  element(id).addEventListener('pointerdown', act);
  // A click from a finger or mouse has a detail of 1 or more, and pointerdown has already dealt
  // with it. Without the test for 0 one tap would act twice.
  element(id).addEventListener('click', ({ detail }) => detail === 0 && act());
}

onPress('ap_gradient_save_btn', save);
onPress('ap_gradient_cancel_btn', loadPreviousUrl);
element('gradient').addEventListener('submit', event => {
  event.preventDefault();
  save();
});

startPage({
  title: textOf(session.SETUP_TITLE.get() ?? '') ?? items.gradientValue,
  menu: false,
  onResume: stay,
  onDeviceReady() {
    input.focus();
    nativeUtilPlugin.execute(null, reportError, actions.OPEN_SOFT_KEYBOARD);
  },
});
document.querySelector('h1')!.id = 'setup_sub_header';
