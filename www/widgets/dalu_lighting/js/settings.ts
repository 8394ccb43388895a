import $ from 'jquery';
import '../../../components/color_picker.ts';
import '../../../components/temperature_picker.ts';
import { OverlayView } from '../../../js/app/extensions/views/overlay.ts';
import { HexToColor, toMired } from '../../../js/app/mixins/led.colorConversion.ts';
import type { View } from '../../../js/app/plugins/view.overrides.ts';
import { isTrue } from '../../../js/common/flags.ts';
import template from '../templates/settings.hbs';
import { type BulbModel, type Capability, pickers } from './model.ts';

const TAP_TIME = 100;

/** What the wheels of a view's bulb are called. */
export function pickerTitle(view: View): string {
  const pickerView = view.model.get('pickerView');
  if (pickerView === pickers.TEMPERATURE) return view.i18n('labels.colorTemperature');
  const color = view.i18n('labels.color');
  return pickerView === pickers.BOTH ? `${color}/${view.i18n('labels.temperature')}` : color;
}

/** The wheels for a bulb's colour and white. Each pick goes to the bulb at once, and leaving undoes none. */
export class Settings extends OverlayView {
  declare model: BulbModel;
  override template = template;
  /** That of the wheel in sight. */
  private capabilityToSet: Capability = 'colorControl';
  /** A colour that went to the bulb's units and back is not quite the one under the finger. */
  private isPicking = false;
  /** A finger is on the wheel, and no news takes the wheel from under it. */
  private isTouched = false;
  private hasNews = false;
  private settling?: ReturnType<typeof setTimeout>;

  override get viewName(): string {
    return 'settings noMainHeader noScroll';
  }

  override get events() {
    return {
      'tap header': this.goBack,
      'tap .tabs > *': ({ currentTarget }: JQuery.TriggeredEvent) =>
        this.changePickerView(currentTarget.dataset.capability),
      'drag-end .wheel': this.changeColor,
      'prefix-selected .wheel': this.changeColor,
    };
  }

  override render(): this {
    this.$('h1').text(pickerTitle(this));
    this.$('.tabs').prop('hidden', this.model.get('pickerView') !== pickers.BOTH);
    this.changePickerView(this.model.capability);
    return this;
  }

  override beforeOpen(): void {
    this.listenTo(this.model, 'change', this.follow);
    this.$el
      .on('pointerdown', '.wheel', () => this.touch())
      .on('pointerup pointercancel', () => this.letGo());
  }

  private follow(model: BulbModel): void {
    // It is the tile that says that the bulb is gone, and it lies under the overlay.
    if (model.hasChanged('isDiscovered') && !isTrue(model.get('isDiscovered'))) this.goBack();
    else if (model.hasChanged(this.capabilityToSet) && !this.isPicking) {
      if (this.isTouched) this.hasNews = true;
      else this.setPickerValue();
    }
  }

  private touch(): void {
    clearTimeout(this.settling);
    this.isTouched = true;
  }

  /** The tap on a preset is told only after this. */
  private letGo(): void {
    clearTimeout(this.settling);
    this.settling = setTimeout(() => {
      this.isTouched = false;
      if (this.hasNews) this.setPickerValue();
    }, TAP_TIME);
  }

  private changePickerView(capability: Capability): void {
    const $tabs = this.$('.tabs > *').removeClass('active').attr('aria-pressed', 'false');
    $tabs.filter(`[data-capability=${capability}]`).addClass('active').attr('aria-pressed', 'true');
    this.capabilityToSet = capability;
    this.setPickerValue();
  }

  /** A wheel can only be told where to start, so another value takes another wheel. */
  private setPickerValue(): void {
    this.hasNews = false;
    const $wheel =
      this.capabilityToSet === 'colorControl'
        ? $('<color-picker>').attr('color', this.model.colour)
        : $('<temperature-picker>').attr('temperature', this.model.kelvin);
    this.$('.wheel').replaceWith($wheel.addClass('wheel'));
  }

  private changeColor({ currentTarget: wheel }: JQuery.TriggeredEvent): void {
    const isColour = this.capabilityToSet === 'colorControl';
    const picked = isColour ? wheel.selectedColor : wheel.selectedTemperature;
    if (!picked) return;
    this.hasNews = false;
    this.isPicking = true;
    this.model.tint(this.capabilityToSet, isColour ? HexToColor(picked) : toMired(picked));
    this.isPicking = false;
  }

  private goBack(): void {
    this.sandbox.uiInterface.dismissSettings(this, { cancel: true });
  }
}
