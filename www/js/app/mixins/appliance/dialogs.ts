import type { OverlayView } from '../../extensions/views/overlay.ts';
import type { Sandbox } from '../../imra/sandbox.ts';

export interface Notice {
  title: string;
  message?: string;
  popupClass: string;
  /** From the top: each with its text, and what it does besides closing the notice. */
  buttons: [text: string, act?: () => void][];
}

/** A popup with its buttons one above the other. All its texts are plain text. */
export function showNotice(sandbox: Sandbox, { buttons, ...notice }: Notice): void {
  const popup = new sandbox.dom.CustomModal({
    ...notice,
    buttons: buttons.map(([text, act], index) => ({
      text,
      extraClass: index ? 'passiveBtn' : 'actionBtn',
      events: act ? [{ tap: () => act() }] : [],
    })),
  });
  popup.$template.find('.notification_inner').addClass('customManyOptionPopup');
}

/** Asks before a running timer is cancelled. The back button closes the question, and the timer runs on. */
export function clearTimerDialog(view: OverlayView & { finishClearTimerDialog(): void }): void {
  view.stopConfirmDialog();
  view.confirmDialog = new view.sandbox.dom.Alert({
    title: view.i18n('settings.clearTitle'),
    message: view.i18n('settings.clearMessage'),
    buttonLabels: view.i18n('settings.clearLabels'),
    confirmCallback: () => view.finishClearTimerDialog(),
  });
}
