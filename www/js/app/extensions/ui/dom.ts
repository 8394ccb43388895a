/** The classes that all widgets find on `sandbox.dom`: a tile's drawers, and the popups. */
import { closePickers } from '../../../../components/wheel_picker/open.ts';
import { Alert } from '../../features/alert/notIos.ts';
import { CustomAlert } from '../../features/customalert/notIos.ts';
import { appEvents, events } from '../../imra/ext/mediator.ts';
import type { Extension } from '../../imra/extensions.ts';
import { Accordion } from './accordion2.ts';
import { Peekaboo } from './peekaboo.ts';

const classes = {
  Accordion2: Accordion,
  Peekaboo,
  Alert,
  CustomAlert,
  // Other names of the same two, which came to be used as well.
  Modal: Alert,
  CustomModal: CustomAlert,
};

type Classes = typeof classes;

declare module '../../imra/sandbox.ts' {
  interface Dom extends Classes {}
}

declare global {
  interface Window {
    /** The popups, for scripts that have no sandbox. */
    smartAlert?: typeof Alert;
    smartCustomAlert?: typeof CustomAlert;
  }
}

window.smartAlert = Alert;
window.smartCustomAlert = CustomAlert;

export const dom: Extension = {
  name: 'dom',
  initialize({ core }) {
    Object.assign(core.dom, classes);
    Alert.title = core.i18n.t('app:headers.alert');
    appEvents.on('closePopups', closePickers);
    events.on('error', () => {
      // Several may come at once. They all say the same, but not to somebody who has just answered one.
      if (document.querySelector('.requestFailed:not(.leaving)')) return;
      new Alert({
        popupClass: 'requestFailed',
        title: core.i18n.t('translation:errors.title'),
        message: core.i18n.t('translation:errors.message'),
        buttonLabels: core.i18n.t('translation:buttons.okay'),
      });
    });
  },
};
