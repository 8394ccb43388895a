import type { Call } from '../../../js/app/extensions/models/choices.ts';
import { DaluDeviceModel } from '../../../js/app/extensions/models/devicemodel.ts';
import type { EngineRule } from '../../../js/app/libs/rulesEngine/rule.ts';
import type { Values } from '../../../js/common/device_record.ts';
import { isTrue } from '../../../js/common/flags.ts';
import { escapeMarkup } from '../../../js/common/text.ts';
import defaultRules from '../rulesTemplate/defaultRules.json';
import { awaitService, isExplained } from './service.ts';
import {
  type Activity,
  activityOf,
  type Direction,
  type Range,
  type Scale,
  stepRange,
  stepTarget,
} from './temperatures.ts';

/** The temperatures that can be set. */
export type Control = 'targetTemperature' | 'targetTemperatureLow' | 'targetTemperatureHigh';
export type Temperature = Control | 'ambientTemperature';

/** What a view has to observe to show a temperature. */
export const inBothScales = (name: Temperature): string[] => ['temperatureScale', `${name}F`, `${name}C`];

/** The record has each temperature twice, as "…F" and "…C". Only those of `temperatureScale` are used. */
export class Model extends DaluDeviceModel {
  override defaults() {
    return {
      currentActiveMode: '',
      unitF: 1,
      unitC: 0.5,
      minTempF: 50,
      maxTempF: 90,
      minTempC: 9,
      maxTempC: 32,
      minRangeDiffF: 3,
      minRangeDiffC: 1.5,
    };
  }

  override validation = {};
  override getDefaultRules = defaultRules as EngineRule[];

  override get setCommand(): string {
    return 'SetAttributes';
  }
  override get getCommand(): string {
    return 'GetAttributes';
  }

  /** The partner's service knows better than the shell whether a thermostat can be reached. */
  override report(values: Values): void {
    const isOnLine = isTrue(values['onLine'] ?? this.get('onLine'));
    super.report('onLine' in values || !isOnLine ? { ...values, isDiscovered: isOnLine } : values);
  }

  /** A Celsius value as markup: a half is a raised 5, and other fractions are dropped. */
  parseDecimal(text: string): string {
    const [whole = '', fraction] = text.split('.');
    return escapeMarkup(whole) + (fraction === '5' ? '<sup class="super">5</sup>' : '');
  }

  /** As the record has it, if that is a number. */
  degrees(name: Temperature): string {
    return Number.isNaN(this.number(name)) ? '' : String(this.get(this.inScale(name)));
  }

  get isCelsius(): boolean {
    return this.get('temperatureScale') === 'C';
  }

  /** Off or away, a thermostat keeps its targets but doesn't follow them. */
  get hasTargets(): boolean {
    return this.get('hvac') !== 'off' && this.get('awayState') !== 'away';
  }

  get activity(): Activity {
    const [room, target] = [this.number('ambientTemperature'), this.number('targetTemperature')];
    return activityOf(this.get('hvac'), room, target, this.range);
  }

  /** What a press on a control's minus or plus would save. Nothing at a limit. */
  step(control: Control, direction: Direction): Values | undefined {
    if (control === 'targetTemperature') {
      const target = stepTarget(this.number(control), direction, this.scale);
      return target === undefined ? undefined : { [this.inScale(control)]: target };
    }
    const bound = control === 'targetTemperatureLow' ? 'low' : 'high';
    const range = stepRange(this.range, bound, direction, this.scale);
    const entry = (name: Control, value: number) =>
      value !== this.number(name) && { [this.inScale(name)]: value };
    return (
      range && { ...entry('targetTemperatureLow', range.low), ...entry('targetTemperatureHigh', range.high) }
    );
  }

  override failSave(reason: unknown): void {
    if (!isExplained(reason)) super.failSave(reason);
  }

  protected override send(values: Values, call: Call): Promise<unknown> {
    return awaitService(this.baseObject.information.udn, super.send(this.withBothBounds(values), call));
  }

  /** The service wants both. One that nobody has moved goes as the thermostat has it by now, if there is room. */
  private withBothBounds(values: Values): Values {
    const [low, high] = [this.inScale('targetTemperatureLow'), this.inScale('targetTemperatureHigh')];
    if (low in values === high in values) return values;
    const { range, scale } = this;
    const isTight = range.high - range.low < scale.gap;
    return low in values
      ? { ...values, [high]: isTight ? range.low + scale.gap : this.get(high) }
      : { [low]: isTight ? range.high - scale.gap : this.get(low), ...values };
  }

  private inScale(name: string): string {
    return name + (this.isCelsius ? 'C' : 'F');
  }

  private number(name: string): number {
    return Number.parseFloat(this.get(this.inScale(name)));
  }

  private get range(): Range {
    return { low: this.number('targetTemperatureLow'), high: this.number('targetTemperatureHigh') };
  }

  private get scale(): Scale {
    return {
      unit: this.number('unit'),
      min: this.number('minTemp'),
      max: this.number('maxTemp'),
      gap: this.number('minRangeDiff'),
    };
  }
}
