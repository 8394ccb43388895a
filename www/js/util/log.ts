import { infoLog, TAG } from '../common/log.ts';

export { infoLog, log, reportError, TAG } from '../common/log.ts';

/** Writes any values as one line. */
export function trace(...values: unknown[]): void {
  const texts = values.map(value => (typeof value === 'object' ? JSON.stringify(value) : String(value)));
  infoLog(TAG, texts.map(text => `${text} `).join(''));
}

/** True makes the start page open a list of all pages instead of the app. */
export const debugHTML: boolean = false;
