import { isEqual } from 'underscore';
import type { EngineRule } from '../../../js/app/libs/rulesEngine/rule.ts';
import { ApplianceModel, required } from '../../../js/app/mixins/appliance/model.ts';
import { whole } from '../../../js/common/numbers.ts';
import { keep, local } from '../../../js/common/storage.ts';
import defaultRules from '../rulesTemplate/defaultRules.json';
import { asStored, CELSIUS, convert, FAHRENHEIT, type Scale, scaleOf } from './units.ts';

export const OFF = 0;
export const FROST_PROTECT = 1;
export const HIGH = 2;

/** The one rule that holds the daily schedule. */
export const SCHEDULE = { id: 'heat', name: 'Heat' };

const SET_POINT_DELAY = 1500;

export class Model extends ApplianceModel {
  /** In the app's unit: the set point that is about to follow the heater out of frost protection. */
  resumedTemperature?: number | undefined;

  override defaults() {
    return {
      /** Off, frost protection, high, low, eco. */
      mode: FROST_PROTECT,
      /** Both in the heater's unit. */
      temperature: 70,
      setTemperature: 70,
      tempUnit: FAHRENHEIT,
      /** With 1 it heats to its top set point, whatever `setTemperature` says. */
      runMode: 0,
      /** Minutes until it switches itself off. */
      timeRemaining: 0,
      autoOffTime: 0,
      daluDisabled: 0,
      brandName: 'Videro',
      defaultFriendlyName: 'Videro® Heater',
      /** The app's unit. */
      localTempUnit: FAHRENHEIT,
      /** What follows frost protection. The set point is in the app's unit, and 0 while none is known. */
      lastMode: HIGH,
      lastTemperature: 0,
    };
  }

  override validation = required(
    'mode',
    'setTemperature',
    'tempUnit',
    'autoOffTime',
    'timeRemaining',
    'temperature',
    'runMode',
    'daluDisabled',
    'brandName',
  );

  override getDefaultRules = defaultRules as EngineRule[];

  /** The unit is settled before any view is there to show or send a number in the wrong one. */
  override initialize(): void {
    this.recall('lastMode', 'lastTemperature', 'localTempUnit');
    this.getGlobalSettings();
    this.sandbox.on('global.settings', () => this.getGlobalSettings());
    this.on('change:setTemperature change:tempUnit', this.rememberSetPoint);
    this.on('change:mode', () => {
      if (this.mode === OFF || this.isHeating) this.report({ lastMode: this.mode || HIGH });
    });
  }

  get mode(): number {
    return this.whole('mode');
  }

  get isHeating(): boolean {
    return this.mode > FROST_PROTECT;
  }

  get isDisabled(): boolean {
    return this.whole('daluDisabled') === 1;
  }

  get runsAtTop(): boolean {
    return this.whole('runMode') === 1;
  }

  /** In the app's unit, as all that the views deal with. */
  get scale(): Scale {
    return scaleOf(this.get('localTempUnit'));
  }

  get roomTemperature(): number {
    return this.validateTempUnit(this.whole('temperature'), 'get');
  }

  get setPoint(): number {
    return this.asChosen(this.whole('setTemperature'), this.get('lastTemperature'));
  }

  /** What the heater is set to when it leaves frost protection. */
  get returnTemperature(): number {
    const { scale } = this;
    if (this.runsAtTop) return scale.customTemp;
    return this.whole('lastTemperature') || scale.max;
  }

  /** From the heater's unit to the app's with "get", and back with "set". */
  validateTempUnit(value: number, direction: 'get' | 'set'): number {
    const [app, heater] = [this.get('localTempUnit'), this.whole('tempUnit')];
    return direction === 'get' ? convert(value, heater, app) : convert(value, app, heater);
  }

  /**
   * One of the heater's values in the app's unit. Two degrees Fahrenheit can be the same degree Celsius: of those
   * it is the one that was chosen, or a thermostat would never step past the first.
   */
  asChosen(value: number, chosen?: number): number {
    return chosen && this.validateTempUnit(chosen, 'set') === value
      ? chosen
      : this.validateTempUnit(value, 'get');
  }

  chooseSetPoint(value: number, delay = SET_POINT_DELAY): Promise<boolean> {
    this.resumedTemperature = undefined;
    this.report({ lastTemperature: value });
    return this.choose({ setTemperature: this.validateTempUnit(value, 'set') }, delay);
  }

  rememberSetPoint(): void {
    const { setPoint, scale } = this;
    if (setPoint > Math.trunc(scale.frostProtectValue)) this.report({ lastTemperature: setPoint });
  }

  /** A schedule from before the heater's unit was changed has set points in the other one, which it refuses. */
  renewRule(rule: EngineRule): EngineRule {
    const { parameters } = rule;
    const renewed = { ...parameters };
    for (const name of ['action-start', 'action-done'] as const) {
      const action = parameters[name];
      const stored = whole(action?.['SetTemperature']);
      const degrees = asStored(stored, this.whole('tempUnit'));
      if (stored && degrees !== stored) renewed[name] = { ...action, SetTemperature: String(degrees) };
    }
    return isEqual(renewed, parameters) ? rule : { ...rule, parameters: renewed };
  }

  private getGlobalSettings(): void {
    this.sandbox.globalsettings.checkForChanges();
    const unit = local.tempUnit.get() || (navigator.language === 'en-US' ? '1' : '0');
    keep(local.tempUnit, unit);
    const localTempUnit = unit === '0' ? CELSIUS : FAHRENHEIT;
    const last = this.get('lastTemperature');
    const lastTemperature = last && convert(last, this.get('localTempUnit'), localTempUnit);
    this.report({ localTempUnit, lastTemperature });
  }
}
