import { session } from '../common/storage.ts';

export const getJSONObjectFromSessionStorage = <Value>(key: string): Value | null =>
  JSON.parse(sessionStorage.getItem(key) ?? 'null');

export const setJSONObjectToSessionStorage = (key: string, value: unknown): void =>
  sessionStorage.setItem(key, JSON.stringify(value));

/** Whether times are shown on a 24-hour clock; the 12-hour clock is the default. */
export const userPreferences = {
  setTimeFormat: (is24: boolean): void => session.USER_PREF_TIME_FORMAT_IS24.set(is24),
  getTimeFormat: (): boolean => session.USER_PREF_TIME_FORMAT_IS24.get() === true,
};
