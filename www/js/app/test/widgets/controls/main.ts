/** A device to try the shared controls on: wheels of each kind, a stepper, a switch and the wheels for light. */
import '../../../../../components/color_picker.ts';
import '../../../../../components/on_off_switch.ts';
import '../../../../../components/temperature_picker.ts';
import { digits, pickOnWheels, timeOfDay, WheelPicker } from '../../../../../components/wheel_picker.ts';
import { DaluDeviceModel } from '../../../extensions/models/devicemodel.ts';
import { CustomMinTimer } from '../../../extensions/ui/timers/types/customMinTimer.ts';
import { MinuteCountUpTimer } from '../../../extensions/ui/timers/types/minuteCountUpTimer.ts';
import { TimeSelector } from '../../../extensions/ui/timers/types/timeSelector.ts';
import { DrawerBaseView } from '../../../extensions/views/drawerBase.ts';
import { DrawerMasterView, type LoadedView } from '../../../extensions/views/drawerMaster.ts';
import { OverlayView } from '../../../extensions/views/overlay.ts';
import { secondsToHoursAndMinutesStr } from '../../../mixins/pickerArrays.ts';
import type { Bindings } from '../../../plugins/bindings.ts';
import { Tile } from '../lamp/main.ts';
import light from './templates/light.hbs';
import summary from './templates/summary.hbs';

class Model extends DaluDeviceModel {
  override defaults() {
    return {
      lastTemperature: 21,
      localTempUnit: 0,
      time: 50,
      customOption: 20,
      cost: 250,
      selectedDaysCounter: 0,
    };
  }

  /** This appliance counts in Fahrenheit. */
  validateTempUnit(value: number): number {
    // With unit 0 the value is taken as Celsius and converted: 21 gives 37.8 + 32 = 69.8, rounded
    // to 70. With any other unit it is returned as it is, unrounded.
    return this.get('localTempUnit') ? value : Math.round(value * 1.8 + 32);
  }
}

/**
 * The keys are the data-picker-type values that Summary looks for in its template, so a key and
 * its attribute must change together.
 */
const timers = { countuptimer: MinuteCountUpTimer, timeSelector: TimeSelector, mintimer: CustomMinTimer };

class Summary extends DrawerBaseView {
  override template = summary;
  /**
   * The model keeps time in minutes and the helper wants seconds, so 50 is passed on as 3000. The
   * cost is kept in thousandths: 250 is shown as "0.250".
   */
  override bindings: Bindings = {
    '.time': { observe: 'time', show: minutes => secondsToHoursAndMinutesStr(minutes * 60) },
    '.custom': 'customOption',
    '.cost b': { observe: 'cost', show: cost => (cost / 1000).toFixed(3) },
  };

  override get events() {
    return { 'tap .cost': this.pickCost };
  }

  override renderOnce(): void {
    const { sandbox } = this;
    // Every matching element gets a timer of its own, and a type that the template doesn't use
    // creates none.
    for (const [type, Timer] of Object.entries(timers))
      for (const el of this.$(`[data-picker-type=${type}]`)) new Timer({ el, sandbox, activeView: this });
    // The wheel counts in seconds: it starts at 6.5 * 3600 = 23400, which is 6:30, and that lies
    // on its steps of 300 seconds.
    this.$('.content').append(new WheelPicker(timeOfDay({ hours: 24, step: 300 }), 6.5 * 3600));
    sandbox.uiInterface.showSettings(this, this.$('.openLight'));
  }

  private async pickCost(): Promise<void> {
    const scale = digits({ whole: 1, decimals: 3 });
    const cost = await pickOnWheels({ title: this.i18n('cost'), scale, value: this.model.get('cost') });
    // Undefined means that nothing was picked, and the old cost stays. The comparison is with
    // undefined because a picked 0 is a valid cost and must be saved.
    if (cost !== undefined) this.model.set('cost', cost);
  }
}

class Light extends OverlayView {
  override template = light;

  override get viewName(): string {
    return 'settings noMainHeader';
  }

  override get events() {
    // The segment that is already active is left out, since changeWheel only flips and a tap there
    // would switch away from it.
    return { 'tap .back': () => this.close(), 'tap .segments > :not(.active)': this.changeWheel };
  }

  /**
   * Flips both segments and both wheels instead of setting them. That works as long as exactly one
   * segment is active and the other one's wheel is hidden from the start.
   */
  private changeWheel(): void {
    this.$('.segments > *').toggleClass('active');
    for (const wheel of this.$('color-picker, temperature-picker')) wheel.toggleAttribute('hidden');
  }
}

class Drawer extends DrawerMasterView {
  override get loadedViews(): Record<string, LoadedView> {
    // The name given to changeView is a key of this map. The summary is opened by render, the
    // settings lie over it as an overlay.
    return { summary: { view: Summary, viewType: 'drawer' }, settings: { view: Light, viewType: 'overlay' } };
  }

  override render(): this {
    this.changeView('summary');
    return this;
  }
}

const styles = `
  .controls.smart-overlay .content { display: flex; flex-direction: column; background: var(--card) }
  .controls :is(color-picker, temperature-picker) { flex: 1 }`;

export default { type: 'TileAndDrawer', styles, Model, Tile, Drawer };
