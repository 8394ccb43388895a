/** An object keyed by names from outside. It inherits nothing: a device may well be called "constructor". */
export const table = <Value>(entries: Readonly<Record<string, Value>> = {}): Record<string, Value> =>
  Object.assign(Object.create(null), entries);
