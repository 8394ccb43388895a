import { followSteps } from '../../../components/stepper.ts';
import type { View } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/thermostat.hbs';
import type { Model } from './model.ts';
import { ontoScale } from './units.ts';

/** Fills a view's row `.thermoParent` with a set point between two buttons. It is in the app's unit. */
export class Thermostat {
  /** As it shows: always one that the heater may be set to. */
  value = 0;

  constructor(
    private readonly view: View & { model: Model },
    choose: (value: number) => void,
  ) {
    view.$('.thermoParent').append(view.i18n(template));
    followSteps(view.$('.minusBtn, .plusBtn'), {
      value: () => this.value,
      range: () => view.model.scale,
      show: value => this.write(value),
      choose,
    });
  }

  /** One that isn't known shows as nothing, and is stepped from the lowest. */
  show(value: number): void {
    const { scale } = this.view.model;
    this.value = ontoScale(value || scale.min, scale);
    this.write(Number.isNaN(value) ? value : this.value);
  }

  private write(value: number): void {
    this.view.$('.tempDisplay').text(Number.isNaN(value) ? '' : `${value}°`);
  }
}
