import { session } from '../common/storage.ts';

/** Whether times are shown on a 24-hour clock; the 12-hour clock is the default. */
export const userPreferences = {
  setTimeFormat: (is24: boolean): void => session.USER_PREF_TIME_FORMAT_IS24.set(is24),
  getTimeFormat: (): boolean => session.USER_PREF_TIME_FORMAT_IS24.get() === true,
};
