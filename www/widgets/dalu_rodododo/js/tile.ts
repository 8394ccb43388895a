/*
 * Shows the cooker's mode and times, and steps the mode at each tap of the power button. Taps in
 * quick succession form a burst, which goes out as one save after a delay. The first tap notes the
 * times, the model's 'request' event closes the burst and marks the tile as being saved, and the
 * end of the save clears that mark.
 */
import { ApplianceTile } from '../../../js/app/mixins/appliance/tile.ts';
import { secondsToHoursAndMinutesStr } from '../../../js/app/mixins/pickerArrays.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import type { Values } from '../../../js/common/device_record.ts';
import { HIGH, LOW, nextMode, OFF, WARM } from './cooking.ts';
import type { Model } from './model.ts';

const labels: Record<number, string> = { [WARM]: 'onWarm', [LOW]: 'onLow', [HIGH]: 'onHigh' };
const duration = (minutes: number): string => secondsToHoursAndMinutesStr(minutes * 60);

/** A running timer gives time to step past Off, which would end it. */
const TIMER_DELAY = 2000;
const DELAY = 100;

export class Tile extends ApplianceTile<Model> {
  override bindings: Bindings = {
    h1: { observe: 'friendlyName', show: name => name || this.i18n('defaultFriendlyName') },
  };

  /** The times at the first of the taps that will go out as one save. */
  private burst?: Values | undefined;
  private steppedFrom = OFF;

  protected get isOn(): boolean {
    return this.model.isCooking;
  }

  protected override get powerLook(): number {
    return this.isOn ? this.model.mode : OFF;
  }

  protected override get isBusy(): boolean {
    // Only a step from Off or Warm, or from an unknown mode below Low, shows as busy.
    return this.isBeingSaved && this.steppedFrom < LOW;
  }

  protected get status(): string {
    const { mode, time } = this.model.timer;
    const cookedTime = this.model.whole('cookedTime');
    if (mode === OFF) return this.i18n('mode.0');
    // A running timer goes before the time the cooker has been on.
    if (time > 0)
      return `${this.i18n('labels', mode === WARM ? 'warmTimeLeft' : 'remaining')}: ${duration(time)}`;
    if (cookedTime >= 1) return `${this.i18n('labels.onFor')} ${duration(cookedTime)}`;
    return labels[mode] ? this.i18n('labels', labels[mode]) : '';
  }

  override listen(): void {
    this.listenTo(this.model, 'request', this.endBurst);
  }

  protected override draw(): void {
    const { mode, hasTimer } = this.model;
    // Stepping to Off zeroes the time, so Off leaves the flag alone. The next tap of the burst
    // then still gets the long delay.
    if (mode !== OFF) this.sandbox.isTimerSet = hasTimer;
    super.draw();
    this.$('.powerState').attr('aria-description', this.isOn ? this.i18n('mode', mode) : null);
  }

  protected async setMode(): Promise<void> {
    const { model } = this;
    const delay = this.sandbox.isTimerSet ? TIMER_DELAY : DELAY;
    const mode = nextMode(model.mode);
    const ended = { time: 0, cookTime: 0, cookedTime: 0 };
    this.steppedFrom = model.mode;
    // Kept from the first tap on: with 90 minutes left on Warm, one tap gives Off with 0, and the
    // next gives High with the 90 again.
    this.burst ??= Object.fromEntries(Object.keys(ended).map(name => [name, model.whole(name) || 0]));
    await model.choose({ mode, ...(mode === OFF ? ended : this.burst) }, delay);
    this.isBeingSaved = false;
    this.draw();
  }

  private endBurst(): void {
    // A request that no tap led to must not make the tile look busy.
    if (!this.burst) return;
    this.burst = undefined;
    this.isBeingSaved = true;
    this.draw();
  }
}
