/**
 * A screen that opens sends the document event "addBackButtonCommand", and "removeBackButtonCommand" when it
 * closes by other means. Views do both with members of their own.
 */
import {
  addBackButtonCommand,
  type BackButtonCommand,
  followBackButton,
  removeBackButtonCommand,
} from '../../common/back_button.ts';

declare global {
  interface DocumentEventMap {
    addBackButtonCommand: CustomEvent<BackButtonCommand>;
    removeBackButtonCommand: CustomEvent<{ key: string }>;
  }
}

export class BackButtonController {
  constructor() {
    document.addEventListener('addBackButtonCommand', ({ detail }) => addBackButtonCommand(detail));
    document.addEventListener('removeBackButtonCommand', ({ detail }) => removeBackButtonCommand(detail.key));
    followBackButton();
  }
}
