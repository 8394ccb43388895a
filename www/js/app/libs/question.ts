import type { CustomAlertOptions } from '../features/customalert/notIos.ts';
import type { Sandbox } from '../imra/sandbox.ts';

/** Asks before something is done: with Cancel, and a button that names the action. */
export function askFirst(
  sandbox: Sandbox,
  question: CustomAlertOptions,
  action: string,
  act: () => void,
): void {
  new sandbox.dom.CustomModal({
    ...question,
    buttons: [
      { text: sandbox.i18n.t('app:buttons.cancel'), extraClass: 'passiveBtn', width: '50%' },
      { text: action, extraClass: 'actionBtn', width: '50%', events: [{ tap: () => act() }] },
    ],
  });
}
