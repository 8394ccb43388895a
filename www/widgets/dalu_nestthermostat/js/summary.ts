/*
 * Shows a thermostat's temperatures and humidity in the drawer and lets the person change targets
 * and mode. The bindings fill in the texts, while render works out on each change of the model
 * which controls are active and which buttons can do something. A press asks the model for the
 * next values and passes them to its choose method; a new mode takes the same way, but with a
 * different timing.
 */
import '../../../components/stepper.css';
import { Press } from '../../../components/press.ts';
import type { Timing } from '../../../js/app/extensions/models/choices.ts';
import { DrawerBaseView } from '../../../js/app/extensions/views/drawerBase.ts';
import type { BindingOptions, Bindings } from '../../../js/app/plugins/bindings.ts';
import type { Values } from '../../../js/common/device_record.ts';
import { whole } from '../../../js/common/numbers.ts';
import template from '../templates/summary.hbs';
import { type Control, inBothScales, type Model } from './model.ts';

/** The service refuses many changes in a short time, so a run of presses goes out as one. */
const SAVE_DELAY = 6_000;

const STEPPERS = '.minusBtn, .plusBtn';

export class Summary extends DrawerBaseView {
  declare model: Model;
  override template = template;
  override bindings: Bindings = {
    '.target-temp-control output': this.target('targetTemperature'),
    '.target-range__heat output': this.target('targetTemperatureLow'),
    '.target-range__cool output': this.target('targetTemperatureHigh'),
    '.ambient-temp': {
      observe: inBothScales('ambientTemperature'),
      // Ignores the observed values, since only the model knows which of the two scales counts. An
      // unknown temperature gives an empty text, without a lone label.
      show: () => {
        const degrees = this.model.degrees('ambientTemperature');
        return degrees && `${this.i18n('HVAC.drawerLabelTemp')}:\u00A0${degrees}°\u00A0|`;
      },
    },
    '.humidity': {
      observe: 'humidity',
      // Compared with 0 instead of tested for truth, so that a reading of 0 still shows.
      show: humidity =>
        whole(humidity) >= 0 ? `\u00A0${this.i18n('HVAC.drawerLabelHumidity')}:\u00A0${humidity}%` : '',
    },
  };
  /**
   * Missing until renderOnce has run, hence the optional call in stop.
   */
  private press?: Press;

  override get events() {
    return { 'tap .hvac-control__option': this.setHVACMode };
  }

  override renderOnce(): void {
    const step = (button: HTMLElement) => this.step(button);
    this.press = new Press(this.$(STEPPERS), { tap: step, hold: step });
  }

  override render(): this {
    this.updateTempControls();
    this.updateHVACMode();
    return this;
  }

  override listen(): void {
    this.listenTo(this.model, 'change', this.render);
    // The button under the finger may be gone.
    this.listenTo(this.model, 'change:hvac change:awayState', this.stop);
    this.listenTo(this.model, 'change:hvac change:awayState', () => this.sandbox.emit('drawer.change'));
  }

  override stop(): void {
    this.press?.stop();
  }

  /**
   * The mode and the away state decide whether there are targets, so both are observed too.
   * Otherwise an old target would stay on show once the thermostat is off.
   */
  private target(control: Control): BindingOptions {
    return {
      observe: [...inBothScales(control), 'hvac', 'awayState'],
      show: () => (this.model.hasTargets ? this.model.degrees(control) : ''),
    };
  }

  /**
   * Heat and cool use the single target, heat-cool the range, and off hides them all. An away
   * state other than 'home', even a missing one, activates the notice instead.
   */
  private updateTempControls(): void {
    const hvac = this.model.get('hvac');
    const isHome = this.model.get('awayState') === 'home';
    this.$('.temp-control').prop('hidden', hvac === 'off');
    this.$('.target-temp-control').toggleClass('active', isHome && ['heat', 'cool'].includes(hvac));
    this.$('.target-range-control').toggleClass('active', isHome && hvac === 'heat-cool');
    this.$('.temp-unavailable').toggleClass('active', !isHome);
    // Uses the same calculation as a press, so a button is inactive exactly when pressing it would
    // save nothing: at a target of 90 °F with the default limits, plus is and minus isn't.
    for (const button of this.$(STEPPERS)) setInactive(button, !this.stepOf(button));
  }

  private updateHVACMode(): void {
    // Only an explicit false, as a boolean or as text, rules an ability out. An unknown one counts
    // as present.
    const lacks = (ability: string) => String(this.model.get(ability)) === 'false';
    for (const option of this.$('.hvac-control__option')) {
      const hvac = option.dataset['optHvac']!;
      const isSelected = hvac === this.model.get('hvac');
      option.classList.toggle('selected', isSelected);
      option.setAttribute('aria-checked', `${isSelected}`);
      // 'heat-cool' contains both words and so needs both abilities.
      setInactive(
        option,
        (hvac.includes('heat') && lacks('canHeat')) || (hvac.includes('cool') && lacks('canCool')),
      );
    }
  }

  private setHVACMode({ currentTarget: option }: JQuery.TriggeredEvent): void {
    // The class has to be checked here, because aria-disabled alone doesn't keep taps away.
    if (!option.classList.contains('inactive')) this.save({ hvac: option.dataset.optHvac }, { alone: true });
  }

  private step(button: HTMLElement): void {
    const values = this.stepOf(button);
    if (values) this.save(values, { delay: SAVE_DELAY, together: true });
  }

  /**
   * The control's name is read from the button's direct parent, so the template can't wrap the
   * buttons in a further element.
   */
  private stepOf(button: HTMLElement): Values | undefined {
    const control = button.parentElement!.dataset['control'] as Control;
    return this.model.step(control, button.classList.contains('plusBtn') ? 1 : -1);
  }

  private save(values: Values, timing: Timing): void {
    this.model.choose(values, timing);
  }
}

function setInactive(button: Element, isInactive: boolean): void {
  button.classList.toggle('inactive', isInactive);
  button.setAttribute('aria-disabled', `${isInactive}`);
}
