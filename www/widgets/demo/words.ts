import { secondsToHoursAndMinutesStr } from '../../js/app/mixins/pickerArrays.ts';

/** Less than a minute counts as one. */
export const spanText = (seconds = 0): string => secondsToHoursAndMinutesStr(Math.max(seconds, 60));
