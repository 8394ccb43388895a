import { infoLog } from '../common/log.ts';

export { infoLog, log } from '../common/log.ts';

export const TAG = 'dalu_util: ';

/** The usual failure callback of native calls. */
export const reportError = (error: unknown): void => infoLog(TAG, `Plugin Failure Call back!!!!   ${error}`);

/** Writes any values as one line. */
export function trace(...values: unknown[]): void {
  const texts = values.map(value => (typeof value === 'object' ? JSON.stringify(value) : String(value)));
  infoLog(TAG, texts.map(text => `${text} `).join(''));
}
