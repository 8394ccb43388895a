/*
 * A click on the row opens wheels from 1 to 60 that start at the stored number, if there is one,
 * and the chosen minutes go back into the same attribute unconverted.
 */
import { numbers, type PickOptions } from '../../../../../../components/wheel_picker.ts';
import { FormListSelect } from '../formlistselect.ts';

/** Up to an hour, in minutes. Cancel leaves no custom time. */
export class CustomMinTimer extends FormListSelect {
  protected createPicker(): PickOptions {
    return {
      title: 'Custom Time',
      className: 'customMinTimer',
      scale: numbers({ min: 1, max: 60, unit: 'M' }),
      value: this.stored || undefined,
      onCancel: () => this.model.set(this.dataKey, ''),
    };
  }

  protected override onClose(minutes: number): void {
    this.model.set(this.dataKey, minutes);
  }
}
