/** What the two firmware screens share: they are opened over the list, or by an address of their own. */
import { type OverlayOptions, OverlayView } from '../../../js/app/extensions/views/overlay.ts';

export const isRouted = (): boolean => location.href.includes('showFirmware');

export abstract class FirmwareScreen extends OverlayView {
  // An overlay takes more options than a view.
  constructor(options: OverlayOptions) {
    super(options);
  }

  override get events() {
    return { 'tap .back': this.goBack };
  }

  abstract goBack(): void;

  /** An address shows its screen at once, and takes it away again. */
  show(isFromRoute = false): void {
    if (isFromRoute) this.setDuration(0);
    if (isRouted()) addEventListener('popstate', this.closeWithAddress);
    this.initialRender();
  }

  override beforeOpen(): void {
    if (!isRouted()) this.sandbox.emit('global.hideHeaderControls');
  }

  override afterClose(): void {
    removeEventListener('popstate', this.closeWithAddress);
    // Under that address there is nothing behind the screen.
    if (isRouted()) location.replace('#page/dalu_devices');
    else this.sandbox.emit('global.showHeaderControls');
  }

  private readonly closeWithAddress = (): void => {
    if (!isRouted()) this.close();
  };
}
