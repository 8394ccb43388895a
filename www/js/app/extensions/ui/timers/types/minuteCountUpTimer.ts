import { type PickOptions, timeSpan } from '../../../../../../components/wheel_picker.ts';
import { MINUTE } from '../../../../../common/time.ts';
import { FormListSelect } from '../formlistselect.ts';

const QUARTER = 15 * MINUTE;

/** Hours and quarters, such as a cooking time. The attribute holds minutes. */
export class MinuteCountUpTimer extends FormListSelect {
  protected createPicker(): PickOptions {
    const scale = timeSpan({ min: QUARTER, step: QUARTER });
    // No time yet is none to be set.
    const value = this.stored * MINUTE || undefined;
    return { title: 'Start Time', className: 'minuteCountUpTimer', scale, value };
  }

  protected override onClose(seconds: number): void {
    super.onClose(seconds / MINUTE);
  }
}
