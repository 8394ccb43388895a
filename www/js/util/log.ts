export { infoLog, log, reportError, TAG } from '../common/log.ts';

/** True makes the start page open a list of all pages instead of the app. */
export const debugHTML: boolean = false;
