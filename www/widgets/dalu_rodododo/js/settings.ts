import { pickOnWheels } from '../../../components/wheel_picker.ts';
import { quarterHours } from '../../../js/app/extensions/ui/timers/types/minuteCountUpTimer.ts';
import { markOption, tappedValue } from '../../../js/app/mixins/appliance/controls.ts';
import { clearTimerDialog } from '../../../js/app/mixins/appliance/dialogs.ts';
import { ApplianceOverlay } from '../../../js/app/mixins/appliance/overlay.ts';
import { everyMinute } from '../../../js/app/mixins/appliance/time.ts';
import { getRealTime, secondsToHoursAndMinutes } from '../../../js/app/mixins/pickerArrays.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import type { Values } from '../../../js/common/device_record.ts';
import template from '../templates/settings.hbs';
import { type Edits, edited, OFF, stageOf, type Timer, withMode } from './cooking.ts';
import type { Model } from './model.ts';

/** The timer's screen. The model hears nothing of what is changed here before Start. */
export class Settings extends ApplianceOverlay<Model> {
  override template = template;
  declare private edits: Edits;
  /** Of the cooker's timer, when it was last looked at. */
  declare private stage: ReturnType<typeof stageOf>;
  private isSaving = false;
  private stopClock?: () => void;

  override get events(): Events {
    return {
      'tap .back': () => this.goBack(),
      'tap .cancel': this.clearTimer,
      'tap .done': () => this.save({ ...this.timer, cookTime: this.timer.time }),
      'tap .timerRow': this.setManualChange,
      'tap .temperatureSelect [data-value]': event =>
        this.edit(withMode(this.model.timer, this.edits, Number(tappedValue(event)))),
    };
  }

  private get timer(): Timer {
    return edited(this.model.timer, this.edits);
  }

  override render(): this {
    this.stage = stageOf(this.model.timer);
    this.edit({});
    return this;
  }

  override beforeOpen(): void {
    this.listenTo(this.model, 'change', this.follow);
    this.listenTo(this.sandbox, 'global.onResume', this.askCooker);
  }

  override listen(): void {
    this.stopClock = everyMinute(() => this.draw());
  }

  override endListening(): void {
    this.stopClock?.();
  }

  /** Cancelling a running timer switches the cooker off. */
  finishClearTimerDialog(): void {
    this.save({ time: 0, mode: OFF, cookTime: 0 });
  }

  private clearTimer(): void {
    if (this.model.hasTimer) clearTimerDialog(this);
    else this.goBack();
  }

  /** What was to be changed of a timer must not start another when that has ended. */
  private follow(): void {
    if (this.isSaving) return;
    const stage = stageOf(this.model.timer);
    if (stage !== this.stage && this.stage !== 'idle') this.edits = {};
    this.stage = stage;
    this.draw();
  }

  /** The app may have slept while the meal got ready, and its buttons would do what they did before. */
  private async askCooker(): Promise<void> {
    const $buttons = this.$('footer .button').prop('disabled', true);
    await this.model.getStatus().catch(reason => console.warn("The cooker doesn't say how it is.", reason));
    $buttons.prop('disabled', false);
  }

  private edit(edits: Edits): void {
    this.edits = edits;
    this.draw();
  }

  private draw(): void {
    const { mode, time } = this.timer;
    markOption(this.$('.temperatureSelect'), mode);
    this.$('.timer').html(secondsToHoursAndMinutes(time * 60));
    this.$('.actualTime').html(getRealTime(time * 60));
    this.$('.done').text(this.i18n(this.model.hasTimer ? 'summary.btnModify' : 'settings.doneBtn'));
  }

  private async setManualChange(): Promise<void> {
    const seconds = await pickOnWheels(quarterHours(this.timer.time));
    if (seconds !== undefined) this.edit({ ...this.edits, time: seconds / 60 });
  }

  /** After a failure the screen stays, with what was chosen, for another try. */
  private async save(values: Values): Promise<void> {
    if (this.isSaving) return;
    const { uiInterface } = this.sandbox;
    this.isSaving = true;
    uiInterface.showSpinner();
    const isTaken = await this.model.choose(values);
    uiInterface.hideSpinner();
    this.isSaving = false;
    if (isTaken) this.close();
    else this.follow();
  }
}
