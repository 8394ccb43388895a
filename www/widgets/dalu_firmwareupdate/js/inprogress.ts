/** Tells that the devices go on by themselves. */
import type { OverlayView } from '../../../js/app/extensions/views/overlay.ts';
import template from '../templates/inprogress.hbs';
import { FirmwareScreen, isRouted } from './screen.ts';

export class InProgress extends FirmwareScreen {
  override template = template;
  declare updateScreen: OverlayView;

  override get viewName() {
    return 'inprogress noMainHeader';
  }

  override backButton(): void {
    this.addBackButtonCommand({ key: 'cancel', callback: () => this.goBack() });
  }

  override goBack(): void {
    if (isRouted()) history.back();
    else this.sandbox.uiInterface.dismissSettings(this, { cancel: true });
  }

  /** The way back leads to the list: the update screen underneath has nothing left to offer. */
  override backClose(): void {
    const { updateScreen } = this;
    this.setPreviousElement(updateScreen.parentElement!);
    updateScreen.$el.prop('inert', false);
    if (updateScreen.isOnScreen) updateScreen.finishClose();
  }
}
