import { dayNames } from '../../../../common/time.ts';
import type { View } from '../../../plugins/view.overrides.ts';
import template from './days.hbs';

/** Draws the view's `<div class="days">`: seven buttons, each with its day's number as `data-value`. */
export function drawDays(view: View, selected: readonly number[], current: number): void {
  const $days = view.$('.days');
  if (!$days.children().length) {
    const days = dayNames.map((_, day) => ({
      name: view.i18n('app:date.days', day),
      short: view.i18n('app:date.scheduleDays', day),
    }));
    $days.append(view.i18n(template, { days }));
  }
  $days.children().each((day, button) => {
    button.classList.toggle('daySelect', selected.includes(day));
    button.classList.toggle('currentDaySelect', day === current);
    button.setAttribute('aria-pressed', `${selected.includes(day)}`);
    button.setAttribute('aria-current', `${day === current}`);
  });
}
