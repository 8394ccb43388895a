import { secondsToHoursAndMinutesStr } from '../app/mixins/pickerArrays.ts';
import type { View } from '../app/plugins/view.overrides.ts';

/** Less than a minute counts as one. */
export const spanText = (seconds = 0): string => secondsToHoursAndMinutesStr(Math.max(seconds, 60));

export function tellPerson(view: View, outcome: 'finished' | 'failed'): void {
  const text = (part: string) => view.i18n(`tile.${outcome}${part}`);
  new view.sandbox.dom.Alert({
    title: text('Title'),
    message: text('Message'),
    buttonLabels: text('Labels'),
  });
}
