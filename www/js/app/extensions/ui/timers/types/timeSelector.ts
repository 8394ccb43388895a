import { type PickOptions, timeOfDay } from '../../../../../../components/wheel_picker.ts';
import { convertSeconds, getSecondsFromTime } from '../../../../mixins/pickerArrays.ts';
import { FormListSelect } from '../formlistselect.ts';

const shownTime = (element: Element | null): number | undefined =>
  element?.textContent.trim() ? getSecondsFromTime(element.textContent.trim()) : undefined;

/**
 * One end of a schedule, which can't be set to the other. The row shows it in a `.realTime` that is `.timeON` or
 * `.timeOFF`; the attribute holds seconds of the day.
 */
export class TimeSelector extends FormListSelect {
  protected createPicker(): PickOptions {
    const isStart = this.realTime.matches('.timeON');
    const otherEnd = this.activeView.el.querySelector(isStart ? '.timeOFF' : '.timeON');
    return {
      title: this.el.getAttribute('data-picker-header') || (isStart ? 'On' : 'Off'),
      scale: timeOfDay({ except: shownTime(otherEnd) }),
      value: shownTime(this.realTime),
    };
  }

  protected override onClose(seconds: number): void {
    this.realTime.innerHTML = convertSeconds(seconds);
    super.onClose(seconds);
    if (this.el.querySelector('[time-picker-key]')) this.markCurrentDay();
  }

  private get realTime(): Element {
    return this.el.querySelector('.realTime')!;
  }

  private markCurrentDay(): void {
    const { model } = this;
    const day = this.activeView.el.querySelector('.currentDaySelect:not(.daySelect)');
    day?.classList.add('daySelect');
    if (day && model.has('selectedDaysCounter'))
      model.set('selectedDaysCounter', model.get('selectedDaysCounter') + 1, { silent: true });
  }
}
