/*
 * Leads from a camera's tile to the camera's own app. A tap has checkTavrel ask whether the app is
 * there, and the answer goes on to isTavrelIstalled, which launches the app or asks for the
 * download offer. The edit view and the offer join the same path through sandbox events. The check
 * shows a spinner, which is hidden however the check or the launch ends.
 */
import $ from 'jquery';
import { checkTavrel, launchTavrel } from '../../../js/app/libs/smartDevicePlugin.ts';
import { MotionTile } from '../../../js/app/mixins/motion/tile.ts';
import { daluTavrel } from '../../../js/common/constants/device_types.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { Download } from './download.ts';

declare module '../../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    'check:tavrelApp': [];
    'lauch:tavrelApp': [];
    'open:downloadTavrel': [];
  }
}

/** Shows the motion that a camera sees. Its picture is for the camera's own app, which a tap opens. */
export class Tile extends MotionTile {
  private download?: Download;

  override get events() {
    return { 'tap .description': this.checkTavrel };
  }

  override listen(): void {
    super.listen();
    this.listenTo(this.sandbox, 'check:tavrelApp', this.checkTavrel);
    // The offer emits this. Passing true skips the check and goes straight to the launch, and a
    // launch that fails leads back to the offer.
    this.listenTo(this.sandbox, 'lauch:tavrelApp', () => this.isTavrelIstalled(true));
    this.listenTo(this.sandbox, 'open:downloadTavrel', this.showDownload);
  }

  override render(): this {
    this.$('.description').attr('role', 'button');
    return super.render();
  }

  override setDefaultIcon(): void {
    // Any other model code, even a missing one, gets the HD icon.
    const isFirstModel = this.record.information.modelCode === daluTavrel.REMOTE_TYPE;
    this.$('.icon').addClass(isFirstModel ? 'tavrel' : 'tavrelHD');
  }

  private checkTavrel(): void {
    this.sandbox.uiInterface.showSpinner();
    // A check that fails counts as an app that is not installed.
    checkTavrel().then(
      answer => this.isTavrelIstalled(answer),
      () => this.openDownloadView(),
    );
  }

  private isTavrelIstalled(answer: unknown): void {
    if (!isTrue(answer)) this.openDownloadView();
    else
      launchTavrel('null', this.record.information.udn, 1).then(
        () => this.sandbox.uiInterface.hideSpinner(),
        () => this.openDownloadView(),
      );
  }

  private openDownloadView(): void {
    this.sandbox.uiInterface.hideSpinner();
    this.sandbox.emit('open:downloadTavrel');
  }

  /** It may be asked for from the list, or from the edit overlay above that. */
  private showDownload(): void {
    this.download ??= new Download({ sandbox: this.sandbox });
    // An overlay further down the page than the main container wins as the element to return to.
    // While the offer is on screen, it keeps the one it has.
    if (!this.download.isOnScreen)
      this.download.setPreviousElement($('#mainContainer, .smart-overlay').last());
    // This runs for an offer already on screen too, so that its afterRender can cancel the pending
    // close.
    this.download.initialRender();
  }
}
