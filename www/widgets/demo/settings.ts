/*
 * Lets the user choose a mode and a timer's length, and sends both to the model together. Until
 * then the choice lives in two fields, which are reset at each opening. Each change goes through
 * changeSet, which redraws the screen and restarts the idle timer. Done, the idle dialog's
 * confirmation and clearing the timer all end in send.
 */
import { pickOnWheels } from '../../components/wheel_picker.ts';
import { quarterHours } from '../../js/app/extensions/ui/timers/types/minuteCountUpTimer.ts';
import { markOption, tappedValue } from '../../js/app/mixins/appliance/controls.ts';
import { clearTimerDialog } from '../../js/app/mixins/appliance/dialogs.ts';
import { ApplianceOverlay } from '../../js/app/mixins/appliance/overlay.ts';
import { getRealTime, secondsToHoursAndMinutes } from '../../js/app/mixins/pickerArrays.ts';
import { LOW, OFF, usualTime } from '../../widgets/dalu_rodododo/js/cooking.ts';
import type { DemoModel } from './model.ts';
import template from './templates/settings.hbs';

/** Who chooses nothing for so many milliseconds is asked what is to become of it. */
const IDLE = 60_000;

/** The timer's screen. What is chosen here reaches the device's model with Done. */
export class Settings extends ApplianceOverlay<DemoModel> {
  override template = template;
  private mode: number = LOW;
  /** Minutes. Until they are chosen, they go by the mode. */
  private chosenTime?: number;

  override get events() {
    return {
      ...super.events,
      'tap .segments button': this.chooseMode,
      'tap .timerRow': this.chooseTime,
      'tap .actionCancel': () => clearTimerDialog(this),
      'tap .done': this.save,
    };
  }

  override beforeOpen(): void {
    this.mode = LOW;
    this.chosenTime = undefined;
    this.$('footer span').addClass(this.model.bundle.brandClass);
    // Only a time above zero can be cancelled; both 0 and the default -101 hide the button.
    this.$('.actionCancel').prop('hidden', !(this.model.get('time') > 0));
    this.createConfirmDialog({ confirmCallback: () => this.save(), cancelCallback: () => this.goBack() });
    this.changeSet();
  }

  override afterClose(): void {
    this.stopConfirmDialog();
  }

  /**
   * Switching off with a time of 0 leaves the model without a timer.
   */
  finishClearTimerDialog(): void {
    this.send(OFF, 0);
  }

  private get time(): number {
    // With ?? even a chosen 0 is kept. A chosen time also outlasts a change of mode, while the
    // usual time follows the mode.
    return this.chosenTime ?? usualTime(this.mode);
  }

  private changeSet(): void {
    markOption(this.$('.segments'), this.mode);
    this.$('.timer').html(secondsToHoursAndMinutes(this.time * 60));
    this.$('.actualTime').html(getRealTime(this.time * 60));
    // The old timer goes first, so that the idle time counts from the latest change.
    this.stopConfirmDialog();
    this.confirmDialogTimer = setTimeout(() => this.openConfirmDialog(), IDLE);
  }

  private chooseMode(event: JQuery.TriggeredEvent): void {
    this.mode = Number(tappedValue(event));
    this.changeSet();
  }

  private async chooseTime(): Promise<void> {
    // Nobody is idle while the wheels are open, so the timer rests until changeSet starts it
    // again.
    this.stopConfirmDialog();
    const title = this.i18n('staysafe.setTimerButton');
    const seconds = await pickOnWheels({ ...quarterHours(this.time), title });
    // Undefined means that nothing was picked, and the earlier time stays. Otherwise 5400 s become
    // 90 minutes.
    if (seconds !== undefined) this.chosenTime = seconds / 60;
    // If the screen was closed in the meantime, changeSet would start an idle timer that nothing
    // stops.
    if (this.isOnScreen) this.changeSet();
  }

  private save(): void {
    this.send(this.mode, this.time);
  }

  private async send(mode: number, time: number): Promise<void> {
    const { uiInterface } = this.sandbox;
    this.stopConfirmDialog();
    uiInterface.showSpinner();
    // When the model doesn't take the choice, the screen stays open with it.
    if (await this.model.cook(mode, time)) this.close();
    uiInterface.hideSpinner();
  }
}
