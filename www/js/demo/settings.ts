import { pickOnWheels, timeSpan } from '../../components/wheel_picker.ts';
import { OverlayView } from '../app/extensions/views/overlay.ts';
import { markOption, tappedValue } from '../app/mixins/appliance/controls.ts';
import { clearTimerDialog } from '../app/mixins/appliance/dialogs.ts';
import { getRealTime } from '../app/mixins/pickerArrays.ts';
import { type DemoModel, LOW, OFF } from './model.ts';
import template from './templates/settings.hbs';
import { spanText, tellPerson } from './words.ts';

/** Who chooses nothing for so many milliseconds is asked what is to become of it. */
const IDLE = 60_000;
const QUARTER = 900;

/** The timer's screen. What is chosen here reaches the device's model with Done. */
export class Settings extends OverlayView {
  declare model: DemoModel;
  override template = template;
  private mode: number = LOW;
  /** Minutes. Until they are chosen, they go by the mode. */
  private chosenTime?: number;

  override get viewName(): string {
    return 'settings noMainHeader appliance';
  }

  override get events() {
    return {
      'tap .segments button': this.chooseMode,
      'tap .timerRow': this.chooseTime,
      'tap .actionCancel': () => clearTimerDialog(this),
      'tap .cancel': this.clearTimer,
      'tap .done': this.save,
    };
  }

  override beforeOpen(): void {
    this.mode = LOW;
    this.chosenTime = undefined;
    this.$('footer span').addClass(this.model.bundle.brandClass);
    this.$('.actionCancel').prop('hidden', !(this.model.get('time') > 0));
    this.createConfirmDialog({ confirmCallback: () => this.save(), cancelCallback: () => this.clearTimer() });
    this.changeSet();
  }

  override afterClose(): void {
    this.stopConfirmDialog();
  }

  finishClearTimerDialog(): void {
    this.send(OFF, 0);
  }

  private get time(): number {
    return this.chosenTime ?? (this.mode === LOW ? 600 : 360);
  }

  private changeSet(): void {
    markOption(this.$('.segments'), this.mode);
    this.$('.timer').text(spanText(this.time * 60));
    this.$('.actualTime').html(getRealTime(this.time * 60));
    this.stopConfirmDialog();
    this.confirmDialogTimer = setTimeout(() => this.openConfirmDialog(), IDLE);
  }

  private chooseMode(event: JQuery.TriggeredEvent): void {
    this.mode = Number(tappedValue(event));
    this.changeSet();
  }

  private async chooseTime(): Promise<void> {
    this.stopConfirmDialog();
    const seconds = await pickOnWheels({
      title: this.i18n('staysafe.setTimerButton'),
      scale: timeSpan({ min: QUARTER, step: QUARTER }),
      value: this.time * 60,
    });
    if (seconds !== undefined) this.chosenTime = seconds / 60;
    if (this.isOnScreen) this.changeSet();
  }

  private clearTimer(): void {
    this.sandbox.uiInterface.dismissSettings(this, { cancel: true });
  }

  private save(): void {
    this.send(this.mode, this.time);
  }

  private async send(mode: number, time: number): Promise<void> {
    const { uiInterface } = this.sandbox;
    this.stopConfirmDialog();
    uiInterface.showSpinner();
    await this.model.cook(mode, time).then(
      () => uiInterface.dismissSettings(this),
      () => tellPerson(this, 'failed'),
    );
    uiInterface.hideSpinner();
  }
}
