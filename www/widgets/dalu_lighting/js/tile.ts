/*
 * Shows a bulb's name and brightness, and turns it on and off with the power button. A tap marks
 * the save as under way, draws the button as busy, waits for the model to switch and then draws
 * what the model says. News of onOff and finished saves come through the same drawing method,
 * which holds on to the earlier state as long as the tap's save lasts.
 */
import { TileBaseView } from '../../../js/app/extensions/views/tileBase.ts';
import { bulbPictureClass } from '../../../js/app/libs/picture.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import { ledModelcode } from '../../../js/common/constants/bridge_devices.ts';
import template from '../templates/tile.hbs';
import type { BulbModel } from './model.ts';

const SAVE_DELAY = 100;

export class Tile extends TileBaseView {
  declare model: BulbModel;
  override template = template;
  override bindings: Bindings = {
    h1: 'friendlyName',
    '.dimValue': { observe: 'levelControl', show: () => `${this.model.getLevelControl()}%` },
  };
  /** As it was before a change that is under way. */
  private isOn = false;
  /** One change at a time: taps during a save are dropped. */
  private isBeingSaved = false;

  override get events() {
    return { 'tap .powerState': this.setMode };
  }

  override listen(): void {
    const { model } = this;
    this.listenTo(model, 'change:onOff', this.changeButtonUI);
    this.listenTo(model, 'change:onOff change:levelControl', () => this.peekaboo?.updateTimer());
  }

  override render(): this {
    this.changeButtonUI();
    return this;
  }

  override afterInitialize(): void {
    this.addDrawer();
  }

  /** A save of the drawer's may end while the button waits for its own. */
  override afterSave(): void {
    this.changeButtonUI();
  }

  override setDefaultFriendlyName(): void {
    const nameOf = (modelCode?: string) =>
      this.i18n('defaultFriendlyName', modelCode ?? '', { defaultValue: '' });
    // A model code without a name of its own gets the one for ledModelcode.MRVL.
    const defaultFriendlyName = nameOf(this.record.information.modelCode) || nameOf(ledModelcode.MRVL);
    this.model.report({ defaultFriendlyName });
  }

  override setDefaultIcon(): void {
    this.$('.tile1 .icon').addClass(bulbPictureClass(this.record));
  }

  private async setMode(): Promise<void> {
    if (this.isBeingSaved) return;
    const isOn = !this.model.isOn;
    // Set before the redraw, so that the button shows as busy and keeps its earlier state.
    this.isBeingSaved = true;
    this.changeButtonUI();
    if (isOn) this.openPeekaboo();
    else this.closePeekaboo();
    await this.model.switchTo(isOn, SAVE_DELAY);
    // Cleared before the last redraw, which would otherwise leave the button busy and not read the
    // model.
    this.isBeingSaved = false;
    this.changeButtonUI();
  }

  private changeButtonUI(): void {
    const { isBeingSaved } = this;
    // When a bulb that is off is tapped, this stays false until the save ends, even if the model
    // already says on.
    if (!isBeingSaved) this.isOn = this.model.isOn;
    this.drawPower(this.isOn, isBeingSaved ? 2 : Number(this.isOn));
    this.showBusy(isBeingSaved);
    this.$('.dimValue').toggleClass('active', this.isOn && !isBeingSaved);
  }
}
