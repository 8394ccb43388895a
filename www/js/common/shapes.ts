/** Whether a value from outside has the shape that its reader counts on. */
export type Shape = (value: unknown) => boolean;

export const isText: Shape = value => typeof value === 'string';
export const isNumber: Shape = value => typeof value === 'number';
export const isBoolean: Shape = value => typeof value === 'boolean';

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const listOf =
  (item: Shape): Shape =>
  value =>
    Array.isArray(value) && value.every(item);

export const recordOf =
  (field: Shape): Shape =>
  value =>
    isRecord(value) && Object.values(value).every(field);

/** A record with at least these fields. */
export const recordWith =
  (fields: Record<string, Shape>): Shape =>
  value =>
    isRecord(value) && Object.entries(fields).every(([name, fits]) => fits(value[name]));
