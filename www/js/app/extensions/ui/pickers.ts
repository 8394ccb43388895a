import type { Extension } from '../../imra/extensions.ts';
import * as times from '../../mixins/pickerArrays.ts';

type TimeHelpers = Omit<typeof times, 'customDateFormat' | 'getWeekday'>;

interface PickerOptions {
  id: string;
  classes?: string;
  [option: string]: unknown;
}

interface PickerType {
  createPickerArray(options: PickerOptions): unknown[];
  createPickerDropdown(values: unknown[], options: PickerOptions): JQuery;
}

/** Makes the element of a picker by the name of its type. The timers build theirs themselves. */
function Pickers(name: string, options: PickerOptions): JQuery {
  const type = Pickers.types.get(name);
  if (!type) throw new Error(`There is no picker "${name}"`);
  const { id, classes = null } = options;
  return type
    .createPickerDropdown(type.createPickerArray(options), options)
    .attr({ id, name: id, class: classes });
}
Pickers.types = new Map<string, PickerType>();

declare module '../../imra/sandbox.ts' {
  interface Dom {
    Pickers: typeof Pickers;
  }
  interface Util extends TimeHelpers {
    /** Fills a format such as "#MMM# #DD#", with names in the phone's language. */
    customDateFormat(date: Date, format: string): string;
  }
}

/** Gives all widgets the time helpers. */
export const pickers: Extension = {
  name: 'pickers',
  initialize({ core }) {
    core.dom.Pickers = Pickers;
    const { getWeekday, ...helpers } = times;
    Object.assign(core.util, helpers, {
      customDateFormat: (date: Date, format: string) =>
        times.customDateFormat(date, format, key => core.i18n.t(key)),
    });
  },
};
