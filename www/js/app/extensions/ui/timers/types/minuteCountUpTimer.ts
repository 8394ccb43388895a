import { type PickOptions, timeSpan } from '../../../../../../components/wheel_picker.ts';
import { MINUTE } from '../../../../../common/time.ts';
import { FormListSelect } from '../formlistselect.ts';

const QUARTER = 15 * MINUTE;

/** Wheels for hours and quarters, such as a cooking time. They give seconds. */
export const quarterHours = (minutes: number): PickOptions => ({
  title: 'Start Time',
  className: 'minuteCountUpTimer',
  scale: timeSpan({ min: QUARTER, step: QUARTER }),
  // No time yet is none to be set.
  value: minutes * MINUTE || undefined,
});

/** The attribute holds minutes. */
export class MinuteCountUpTimer extends FormListSelect {
  protected createPicker(): PickOptions {
    return quarterHours(this.stored);
  }

  protected override onClose(seconds: number): void {
    super.onClose(seconds / MINUTE);
  }
}
