import { numbers, pickOnWheels } from '../../../components/wheel_picker.ts';
import { DrawerBaseView } from '../../../js/app/extensions/views/drawerBase.ts';
import { convertTemperatureToRGB } from '../../../js/app/mixins/led.colorConversion.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import { twoDigits } from '../../../js/common/numbers.ts';
import template from '../templates/summary.hbs';
import { type BulbModel, pickers } from './model.ts';
import { pickerTitle } from './settings.ts';

/** Minutes that have a button of their own. */
const PRESETS = [1, 10, 30];

/** "09:59", and "45s" in the last minute. */
const formatTime = (seconds: number): string =>
  seconds < 60
    ? `${twoDigits(seconds)}s`
    : `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

/** The drawer's page: brightness, the way to the wheels, and the sleep fader. */
export class Summary extends DrawerBaseView {
  declare model: BulbModel;
  override template = template;
  override bindings: Bindings = {
    '.lightControl': { observe: ['levelControl', 'onOff'], update: this.updateSlider },
    '.swatch': {
      observe: ['colorControl', 'colorTemperature', 'activeCapability'],
      update: this.updateTempColor,
    },
    '.customOption': {
      observe: 'customOption',
      show: minutes => (minutes ? `${minutes} M` : this.i18n('labels.btn')),
    },
    '.sleepButton': { observe: 'onOff', update: this.renderSleepButton },
  };
  /** A finger is on the slider, and no record takes it away from there. */
  private isChangingFromSlider = false;
  /** The browser moves the slider to a finger at once, and the page may still scroll instead. */
  private isTouchNew = false;
  /** The finger has stopped a rolling list, and chooses nothing unless it slides. */
  private hasStoppedList = false;
  private countDownInterval: ReturnType<typeof setInterval> | undefined;

  override get events() {
    return {
      'input .lightControl': this.changeDimValue,
      'change .lightControl': this.setState,
      // A drag that ends where it began is no change to the browser.
      'touchstart .lightControl': this.heedTouch,
      'touchend .lightControl': this.setState,
      'mouseup .lightControl': this.setState,
      // The phone has taken the finger away, or the page scrolls with it.
      'pointercancel .lightControl': this.dropDimValue,
      'tap .sleepOptions .parent': this.selectTimer,
      'tap .sleepOptions .custom': this.openSelect,
      'tap .sleepButton': this.setTimer,
    };
  }

  override renderOnce(): void {
    this.setDefaultUI();
    const pickerView = this.model.get('pickerView');
    this.$('.colorPicker').prop('hidden', pickerView === pickers.NONE);
    this.$('.colorTemp').text(pickerTitle(this));
    this.sandbox.uiInterface.showSettings(this, this.$('.colorPicker'));
    this.$('.lightControl').on('pointerdown', ({ pointerType }) => {
      this.isTouchNew = pointerType === 'touch';
    });
  }

  override render(): this {
    if (this.model.fadeLeft) this.setDefaultUI();
    this.runTimer();
    return this;
  }

  override listen(): void {
    this.listenTo(this.model, 'change:sleepFader', this.render);
  }

  override stop(): void {
    this.dropDimValue();
    this.stopTimer();
  }

  // Brightness and colour

  private get sliderValue(): number {
    return Number(this.$('.lightControl').val());
  }

  private updateSlider(): void {
    const percent = this.isChangingFromSlider ? this.sliderValue : this.model.getLevelControl();
    this.$('.lightControl').val(percent);
    this.$('.sliderContainer')
      .toggleClass('isOff', !this.model.isOn && !this.isChangingFromSlider)
      .css('--part', `${percent}%`);
  }

  private changeDimValue(): void {
    this.isChangingFromSlider = true;
    if (!this.isTouchNew) {
      this.hasStoppedList = false;
      this.model.setLevelControl(this.sliderValue);
    }
    this.isTouchNew = false;
  }

  /** Only a touch that stops a list can't be prevented. */
  private heedTouch({ originalEvent }: JQuery.TriggeredEvent): void {
    this.hasStoppedList = !originalEvent!.cancelable;
  }

  private setState(): void {
    if (this.hasStoppedList) this.dropDimValue();
    this.hasStoppedList = false;
    if (!this.isChangingFromSlider) return;
    this.isChangingFromSlider = false;
    this.model.dim(this.sliderValue);
  }

  private dropDimValue(): void {
    if (!this.isChangingFromSlider) return;
    this.isChangingFromSlider = false;
    this.model.undo();
    this.updateSlider();
  }

  private updateTempColor($swatch: JQuery): void {
    const { capability, colour, kelvin } = this.model;
    $swatch.css('background-color', capability === 'colorControl' ? colour : convertTemperatureToRGB(kelvin));
  }

  // The sleep fader

  /** Shows the length of the last fade, whoever has begun it. */
  private setDefaultUI(): void {
    if (!this.model.fadeMinutes) return;
    const minutes = Math.max(1, Math.trunc(this.model.fadeMinutes));
    const isPreset = PRESETS.includes(this.model.fadeMinutes);
    this.model.report({ customOption: isPreset ? '' : minutes });
    this.select(isPreset ? `[data-value="${minutes}"]` : '.custom', minutes);
  }

  private selectTimer({ currentTarget }: JQuery.TriggeredEvent): void {
    const minutes = Number(currentTarget.dataset.value);
    this.select(`[data-value="${minutes}"]`, minutes);
  }

  private async openSelect(): Promise<void> {
    const minutes = await pickOnWheels({
      title: this.i18n('labels.custom'),
      scale: numbers({ min: 1, max: 60, unit: 'M' }),
      value: this.model.get('customOption') || 1,
    });
    if (minutes === undefined) return;
    this.model.report({ customOption: minutes });
    this.select('.custom', minutes);
  }

  /** The length is reported, because `undo` would take a draft back. */
  private select(option: string, minutes: number): void {
    const $options = this.$('.sleepOptions > *').removeClass('active').attr('aria-pressed', 'false');
    $options.filter(option).addClass('active').attr('aria-pressed', 'true');
    this.model.report({ selectedTimer: minutes });
  }

  private setTimer(): void {
    if (this.model.isOn) this.model.fadeOut(this.model.get('selectedTimer'));
  }

  private renderSleepButton($button: JQuery): void {
    const isOff = !this.model.isOn;
    $button.toggleClass('disableSleepFader', isOff).attr('aria-disabled', String(isOff));
  }

  private runTimer(): void {
    const left = this.model.fadeLeft;
    this.$('.timer').text(
      left ? `${formatTime(left)} ${this.i18n('labels.remaining')}` : this.i18n('mode.off'),
    );
    if (left) this.countDownInterval ??= setInterval(() => this.runTimer(), 1000);
    else this.stopTimer();
  }

  private stopTimer(): void {
    clearInterval(this.countDownInterval);
    this.countDownInterval = undefined;
  }
}
