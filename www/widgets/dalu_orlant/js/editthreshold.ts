/*
 * Shows the power threshold and the state it makes, and lets a person pick a new threshold or have
 * it reset. Both ways end in `setPowerThreshold`, which saves the value and then has the state
 * corrected. A change of `powerNow` leads to the same correction. That runs on one timer, which
 * each new cause restarts, so the switch is told of on or standby only after a quiet `SAVE_PAUSE`.
 */
import { numbers, pickOnWheels } from '../../../components/wheel_picker.ts';
import { tellError } from '../../../js/app/imra/ext/mediator.ts';
import { resetDevice } from '../../../js/app/libs/smartDevicePlugin.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import { formatPowerValue, powerStates } from '../../../js/common/energy.ts';
import { reportError } from '../../../js/common/log.ts';
import { whole } from '../../../js/common/numbers.ts';
import template from '../templates/threshold.hbs';
import { MEASURED } from './model.ts';
import { SAVE_PAUSE, SettingScreen } from './setting_screen.ts';

const AUTO_RESET_ACTION = 'resetAutoThreshold';
const RESET_ACTION = 'resetThreshold';

/**
 * Each word is both the indicator's class and a key under `states`.
 */
const statuses: Record<number, string> = {
  [powerStates.OFF]: 'off',
  [powerStates.ON]: 'on',
  [powerStates.STANDBY]: 'standby',
};

/**
 * 2500 gives "2.5", and a value that can't be read gives "0" rather than "NaN".
 */
const watts = (milliwatts: unknown): string => String(whole(milliwatts) / 1000 || 0);

export const thresholdText = (milliwatts: unknown): string => `${watts(milliwatts)} W`;

/** The power above which the appliance counts as on. */
export class ThresholdScreen extends SettingScreen {
  override template = template;
  override bindings: Bindings = {
    '.powerRow b': { observe: 'powerThreshold', show: thresholdText },
    '.powerNow': { observe: 'powerNow', show: power => `${formatPowerValue(whole(power) || 0)} W` },
    '.indicator': { observe: MEASURED, update: this.setIndicatorUI },
  };

  private correcting?: ReturnType<typeof setTimeout>;

  override get viewName(): string {
    return 'thresholdPage noMainHeader';
  }

  override get events() {
    return {
      ...super.events,
      'tap .powerRow': this.showPowerPopup,
      'tap .autoReset': this.showAutoResetPopup,
      'tap .reset': this.showResetPopup,
    };
  }

  override listen(): void {
    this.listenTo(this.model, 'change:powerNow', this.correctState);
  }

  private setIndicatorUI($indicator: JQuery): void {
    // `measuredState` returns one of the three states listed in `statuses`, so the lookup can't
    // miss.
    const status = statuses[this.model.measuredState]!;
    $indicator.find('i').attr('class', status);
    $indicator.find('span').text(this.i18n('states', status));
  }

  /** The power may fall a moment before the switch says "off", and a correction would turn the appliance back on. */
  private correctState(): void {
    clearTimeout(this.correcting);
    this.correcting = setTimeout(() => this.tellState(), SAVE_PAUSE);
  }

  /** Only between on and standby. */
  private tellState(): void {
    const binaryState = this.model.measuredState;
    // When the switch is off, `measuredState` is off too and `other` becomes on, which the model
    // then doesn't hold, so nothing is sent. With 5000 mW over a threshold of 2000, a model that
    // still says standby is saved as on.
    const other = binaryState === powerStates.ON ? powerStates.STANDBY : powerStates.ON;
    if (this.model.number('binaryState') === other) this.model.save({ binaryState }).catch(reportError);
  }

  private async showPowerPopup(): Promise<void> {
    // The wheels count in milliwatts and show watts, so 2000 reads as "2". Without a choice the
    // threshold stays.
    const threshold = await pickOnWheels({
      title: 'Threshold',
      className: 'wheelWatts',
      scale: numbers({ min: 2000, max: 99_000, step: 1000, text: watts, unit: 'W' }),
      value: this.model.number('powerThreshold'),
    });
    if (threshold !== undefined) this.setPowerThreshold(threshold);
  }

  private async setPowerThreshold(powerThreshold: number): Promise<void> {
    // A value that the model already holds ends here, with neither a save nor a correction.
    if (powerThreshold === this.model.number('powerThreshold')) return;
    if (await this.saveAction({ powerThreshold })) this.correctState();
  }

  private showAutoResetPopup(): void {
    const title = this.i18n('editContext.alertMessage.autoSet');
    const message = this.i18n('editContext.alertMessage.autoReset-desc');
    this.ask({ title, message }, 'editContext.buttons.detect&set', () =>
      this.resetPowerThreshold(AUTO_RESET_ACTION),
    );
  }

  private showResetPopup(): void {
    const title = this.i18n('editContext.title.confirm');
    const message = this.i18n('editContext.alertMessage.reset-desc');
    this.ask({ title, message }, 'app:buttons.reset', () => this.resetPowerThreshold(RESET_ACTION));
  }

  private async resetPowerThreshold(type: string): Promise<void> {
    try {
      // A switch that measures its appliance takes its time.
      const answer = await resetDevice(type, this.model.getInformation(), null);
      // This goes to the `catch` below, so an answer without a number is told as a failed request
      // is, and nothing is saved.
      if (Number.isNaN(whole(answer))) throw new Error('The reset has found no threshold.');
      await this.setPowerThreshold(whole(answer));
    } catch (reason) {
      tellError(reason);
    }
  }
}
