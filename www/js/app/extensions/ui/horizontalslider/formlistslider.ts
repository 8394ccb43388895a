/**
 * A set point between a minus and a plus button, saved a moment after the last step.
 *
 *     <div class="form-list-slider" save-action="yes" data-picker-key="lastTemperature" data-temp="localTempUnit"
 *          save-variable="setTemperature">
 *       <div class="tempPicker">…</div>
 *     </div>
 *
 * `data-picker-key` names the attribute that is shown, in the app's unit; `data-temp` that of the unit;
 * `save-variable` the one that the appliance gets, in its own unit.
 */

import { followSteps } from '../../../../../components/stepper.ts';
import { clamp, whole } from '../../../../common/numbers.ts';
import type { View } from '../../../plugins/view.overrides.ts';
import type { DaluDeviceModel } from '../../models/devicemodel.ts';
import type { ControlOptions } from '../formlistaccordion.ts';

type ApplianceModel = DaluDeviceModel & { validateTempUnit(value: number, way: 'set'): number };

const SAVE_DELAY = 1500;
/** By the unit's flag: Celsius, Fahrenheit. */
const ranges: Record<string, { min: number; max: number }> = {
  0: { min: 16, max: 29 },
  1: { min: 60, max: 85 },
};

export class FormListSlider {
  private readonly el: Element;
  private readonly model: ApplianceModel;

  constructor(options: ControlOptions & { activeView: View | undefined }) {
    const { el, activeView } = options;
    this.el = el;
    this.model = activeView?.model as ApplianceModel;
    if (activeView && el.getAttribute('save-action') === 'yes' && !el.querySelector('.tumbler'))
      this.create(activeView);
  }

  getId(): string {
    return this.el.getAttribute('data-picker-key') ?? '';
  }

  private create(view: View): void {
    const { el, model } = this;
    // Not the view's `listenTo`: a drawer's page forgets that at each closing, and keeps its elements.
    const follow = () => (view.el.contains(el) ? this.show(this.value) : model.off('change', follow));
    model.on('change', follow);
    this.show(this.value);
    followSteps(el.querySelectorAll('.minusBtn, .plusBtn'), {
      value: () => this.value,
      range: () => this.range,
      show: value => this.show(value),
      choose: value => this.setVariable(value),
    });
  }

  private get range() {
    return ranges[this.model.get(this.el.getAttribute('data-temp') ?? '')];
  }

  private get value(): number {
    const { min = -Infinity, max = Infinity } = this.range ?? {};
    return clamp(whole(this.model.get(this.getId())) || 0, min, max);
  }

  private show(value: number): void {
    this.el.querySelector('.tempDisplay')?.replaceChildren(`${value}°`);
  }

  private setVariable(value: number): void {
    const { el, model } = this;
    const values = {
      lastTemperature: value,
      [this.getId()]: value,
      [el.getAttribute('save-variable') ?? '']: model.validateTempUnit(value, 'set'),
    };
    model.choose(values, SAVE_DELAY);
  }
}
