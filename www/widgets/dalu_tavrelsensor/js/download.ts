import { OverlayView } from '../../../js/app/extensions/views/overlay.ts';
import template from '../templates/download.hbs';

/** Time for the store to come up over the app. */
const LINGER = 1_000;

/** Offers the camera's app. */
export class Download extends OverlayView {
  override template = template;
  private closing?: ReturnType<typeof setTimeout>;

  override get viewName(): string {
    return 'downloadTavrel noMainHeader';
  }

  override get events() {
    return { 'tap .back': () => this.close({ cancel: true }), 'tap .btnGet': this.lauchPlayStore };
  }

  /** When the store didn't open, the offer is made again, and stays. */
  override afterRender(): void {
    clearTimeout(this.closing);
  }

  private lauchPlayStore(): void {
    clearTimeout(this.closing);
    this.closing = setTimeout(() => this.close(), LINGER);
    this.sandbox.emit('lauch:tavrelApp');
  }
}
