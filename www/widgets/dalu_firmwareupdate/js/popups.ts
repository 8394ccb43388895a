/** The popups of firmware: that there is some, and what came of a run. */
import { storage } from '../../../js/app/extensions/storage.ts';
import { Alert } from '../../../js/app/features/alert/notIos.ts';
import { appEvents } from '../../../js/app/imra/ext/mediator.ts';
import { session } from '../../../js/common/storage.ts';
import { escapeMarkup } from '../../../js/common/text.ts';

/** Stored for as long as the person isn't asked again. */
const ASKED = 'firmwareupdatePopupFired';
/**
 * A day in seconds: 24 × 60 × 60.
 */
const SECONDS_BETWEEN = 86_400;

/**
 * Holds back the firmware popup while another popup is open. `pausePopup` says whether one is, and
 * `popupWaiting` remembers a single question for the next close that leaves none.
 */
export class Popups {
  private pausePopup = false;
  private popupWaiting = false;

  constructor(
    private readonly textOf: (key: string) => string,
    private readonly offer: { isWorthAsking(): boolean; accept(): void },
  ) {
    appEvents.on('popup:open', () => this.pauseUpdatePopup());
    appEvents.on('popup:close', () => this.doPopup());
  }

  /** Once a day, and never over another popup. */
  askOnce(): void {
    if (storage.getItem(ASKED)) return;
    // Noted before anything is shown, so a question that has to wait uses up the day too, until
    // `askAnew` removes the note.
    storage.setItem(ASKED, 'true', SECONDS_BETWEEN);
    if (this.pausePopup) this.popupWaiting = true;
    else this.firmwareUpdatePopup();
  }

  askAnew(): void {
    storage.removeItem(ASKED);
  }

  updateCompletePopup(): void {
    this.show('completePopup', 'button');
  }

  /**
   * The names are escaped because `show` has its message rendered as markup.
   */
  updateFailedPopup(names: string[]): void {
    this.show(
      'failedPopup',
      'button',
      names.length ? `<br><br><b>${escapeMarkup(names.join(', '))}</b>` : '',
    );
  }

  private pauseUpdatePopup(): void {
    this.pausePopup = true;
  }

  private doPopup(): void {
    // One popup's closing doesn't prove that none is left. If the session still names one, the
    // question keeps waiting.
    this.pausePopup = session.sfwPopupOpen.get() === 'true';
    if (this.pausePopup || !this.popupWaiting) return;
    this.popupWaiting = false;
    this.firmwareUpdatePopup();
  }

  private firmwareUpdatePopup(): void {
    // Asked only at this moment, since offers may have gone during the wait. `accept` is handed on
    // detached from `offer`, so it mustn't rely on `this`.
    if (this.offer.isWorthAsking()) this.show('popup', 'labels', '', this.offer.accept);
  }

  private show(group: string, labels: string, more = '', confirmCallback?: () => void): void {
    new Alert({
      title: this.textOf(`${group}.title`),
      message: this.textOf(`${group}.message`) + more,
      buttonLabels: this.textOf(`${group}.${labels}`),
      markup: true,
      popupClass: 'firmwareUpdatePopup',
      confirmCallback,
    });
  }
}
