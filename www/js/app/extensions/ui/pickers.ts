import type { Extension } from '../../imra/extensions.ts';
import * as times from '../../mixins/pickerArrays.ts';

type TimeHelpers = Omit<typeof times, 'customDateFormat' | 'getWeekday'>;

declare module '../../imra/sandbox.ts' {
  interface Util extends TimeHelpers {
    /** Fills a format such as "#MMM# #DD#", with names in the phone's language. */
    customDateFormat(date: Date, format: string): string;
  }
}

/** Gives all widgets the time helpers. */
export const pickers: Extension = {
  name: 'pickers',
  initialize({ core }) {
    const { getWeekday, ...helpers } = times;
    Object.assign(core.util, helpers, {
      customDateFormat: (date: Date, format: string) =>
        times.customDateFormat(date, format, key => core.i18n.t(key)),
    });
  },
};
