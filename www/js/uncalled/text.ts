export const handleSpecialChars = (text: string): string =>
  text.replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** Turns "U+0027" and the like into character references; the codes have four decimal digits. */
export const utf2html = (text: string): string => text.replace(/(?:\\u|U\+)(?=\d{4})/g, '&#x');

/** Encodes a whole address, which keeps its brackets. */
export const fixedEncodeURI = (text: string): string =>
  encodeURI(text).replace(/%5B/g, '[').replace(/%5D/g, ']');

export function formatMins(seconds: number): string {
  const minutes = seconds / 60;
  return minutes === 60 ? '1hr' : `${minutes} minutes`;
}

export const ConvertToBase10Format = (number: number): string => (number < 10 ? `0${number}` : `${number}`);

export const currentEpochTime = (): number => Math.round(Date.now() / 1000);

/** Marks a schedule entry's last digit as belonging to the other day: 0, 1 and 2 become 3, 4 and 5. */
export const soString2 = (entry: string): string =>
  entry.replace(/[0-2]$/, digit => String(Number(digit) + 3));

/** Swaps the first two items of a comma-separated text. */
export function rearrangeCapabilityIDsValues(text: string): string {
  const [first, second, ...others] = text.split(',');
  return [second, first, ...others].join(',');
}

export const monthNames = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
] as const;

/** The place of a list in an SQL statement: a slot for each value, which the caller binds. */
export const convertArrayToString = (list: readonly unknown[]): string => list.map(() => '?').join(',');
