import { infoLog, TAG } from '../common/log.ts';

/** Writes any values as one line. */
export function trace(...values: unknown[]): void {
  const texts = values.map(value => (typeof value === 'object' ? JSON.stringify(value) : String(value)));
  infoLog(TAG, texts.map(text => `${text} `).join(''));
}
