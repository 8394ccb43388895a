import { showNotice } from '../../../js/app/mixins/appliance/dialogs.ts';
import { ApplianceTile } from '../../../js/app/mixins/appliance/tile.ts';
import { pause } from '../../../js/common/pause.ts';
import { onLeaving } from '../../../js/common/shell.ts';
import { FROST_PROTECT, type Model, OFF } from './model.ts';

const HOLD_TIME = 3000;
/** From the tap that ends frost protection to the set point that follows the mode. */
const SET_POINT_AFTER = 900;

export class Tile extends ApplianceTile<Model> {
  /** Counts what the power button has done. A set point that was overtaken is never sent. */
  private turn = 0;

  protected get isOn(): boolean {
    return this.model.isHeating;
  }

  protected get status(): string {
    const { model } = this;
    const minutes = model.whole('timeRemaining');
    const doing =
      minutes > 0
        ? `${this.i18n('labels.remaining')} ${Math.floor(minutes / 60)}h ${minutes % 60}m`
        : this.i18n('mode', model.mode, { defaultValue: '' });
    const room = model.roomTemperature;
    return [!Number.isNaN(room) && `${this.i18n('labels.room')} ${room}°`, doing].filter(Boolean).join(', ');
  }

  override listen(): void {
    this.listenTo(this.model, 'change:mode', this.updateTimer);
  }

  override render(): this {
    // A set point that equals the default was no change.
    if (this.isOn || !this.model.get('lastTemperature')) this.model.rememberSetPoint();
    this.$el.on('hold', '.powerState', { after: HOLD_TIME }, event => {
      event.preventDefault();
      this.turnOff();
    });
    return super.render();
  }

  /** A heater that is off or locked takes orders only at its own buttons, so a panel stands in for ours. */
  protected override draw(): void {
    super.draw();
    const { isDisabled, mode } = this.model;
    const isOut = isDisabled || mode === OFF;
    this.$('.row-tile').toggleClass('hasPanel', isOut).find('.heaterOff').remove();
    if (!isOut) return;
    const text = this.i18n(isDisabled ? 'tile.disabled' : 'tile.off');
    this.$('.description').after(this.standIn('heaterOff', text));
    if (this.isDrawerOpen) this.accordion?.close();
  }

  protected setMode(): void {
    const { model } = this;
    if (model.mode === OFF) return;
    const isLeavingFrost = model.mode === FROST_PROTECT;
    this.dropSetPoint();
    if (isLeavingFrost) this.leaveFrostProtection();
    else this.savePower({ mode: FROST_PROTECT });
    this.togglePeekaboo(isLeavingFrost);
  }

  private async leaveFrostProtection(): Promise<void> {
    const { model, turn } = this;
    model.resumedTemperature = model.returnTemperature;
    // Whoever leaves the app right after the tap wants the warmth too.
    const stay = onLeaving(() => this.sendSetPoint());
    this.savePower({ mode: model.get('lastMode') });
    await pause(SET_POINT_AFTER);
    stay();
    if (turn !== this.turn) return;
    if (model.isHeating) this.sendSetPoint();
    this.dropSetPoint();
  }

  private sendSetPoint(): void {
    const { resumedTemperature } = this.model;
    if (resumedTemperature) this.model.chooseSetPoint(resumedTemperature, 0);
  }

  private dropSetPoint(): void {
    this.turn += 1;
    this.model.resumedTemperature = undefined;
  }

  private turnOff(): void {
    showNotice(this.sandbox, {
      title: this.i18n('popup.off.title'),
      message: this.i18n('popup.off.message'),
      popupClass: 'turnOffHeaterPopup',
      buttons: [
        [this.i18n('buttons.continue'), () => this.model.choose({ mode: OFF })],
        [this.i18n('buttons.cancel')],
      ],
    });
  }
}
