/** Small text functions that screens, cloud requests and schedules share. */

/** True for nothing, and for what loosely equals the empty text: 0, false and an empty list too. */
export const isEmpty = (value: unknown): boolean =>
  // biome-ignore lint/suspicious/noDoubleEquals: this looseness is what callers rely on
  value == null || value == '';

const fill = (template: string, read: (name: string) => unknown): string =>
  template.replace(/\[(\w+)\]/g, (slot, name: string) => String(read(name) ?? slot));

/** Fills slots like [0] or [name], all in one pass: a value that looks like a slot stays as it is. */
export const templator = {
  fitIn: (template: string, list: readonly unknown[]): string => fill(template, index => list[Number(index)]),
  /** Nothing in the app needs it. */
  fixIn: (template: string, table: Record<string, unknown>): string =>
    fill(template, name => (Object.hasOwn(table, name) ? table[name] : undefined)),
};

/** Sorts the list in place, ascending by the value under the key. */
export const sortJSONArray = <Item>(list: Item[], key: keyof Item): Item[] =>
  list.sort((a, b) => (a[key] < b[key] ? -1 : a[key] > b[key] ? 1 : 0));
