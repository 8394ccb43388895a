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
import { OFF, proposal, type Timer, withMode } from './cooking.ts';
import type { Model } from './model.ts';

/** The timer's screen. It edits a draft, of which the model hears nothing before Start. */
export class Settings extends ApplianceOverlay<Model> {
  override template = template;
  declare private draft: Timer;
  /** A timer was running when the screen opened. */
  private isModifying = false;
  private isSaving = false;
  private stopClock?: () => void;

  override get events(): Events {
    return {
      'tap .back': () => this.goBack(),
      'tap .cancel': this.clearTimer,
      'tap .done': () => this.save({ ...this.draft, cookTime: this.draft.time }),
      'tap .timerRow': this.setManualChange,
      'tap .temperatureSelect [data-value]': event =>
        this.edit(withMode(this.draft, Number(tappedValue(event)))),
    };
  }

  override render(): this {
    this.isModifying = this.model.hasTimer;
    this.$('.done').text(this.i18n(this.isModifying ? 'summary.btnModify' : 'settings.doneBtn'));
    this.edit(proposal(this.model.timer));
    return this;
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
    if (this.isModifying) clearTimerDialog(this);
    else this.goBack();
  }

  private edit(draft: Timer): void {
    this.draft = draft;
    this.draw();
  }

  private draw(): void {
    const { mode, time } = this.draft;
    markOption(this.$('.temperatureSelect'), mode);
    this.$('.timer').html(secondsToHoursAndMinutes(time * 60));
    this.$('.actualTime').html(getRealTime(time * 60));
  }

  private async setManualChange(): Promise<void> {
    const seconds = await pickOnWheels(quarterHours(this.draft.time));
    if (seconds !== undefined) this.edit({ ...this.draft, time: seconds / 60 });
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
  }
}
