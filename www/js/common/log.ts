declare global {
  interface Window {
    /** The debug switch of both apps: set it in the console to see what they do. */
    DEBUG?: boolean;
  }
}

export const log = (tag: string, text: unknown): void => console.log(`${tag}: ${text}`);

export const infoLog = (tag: string, text: unknown): void => {
  if (window.DEBUG) log(tag, text);
};

export const TAG = 'dalu_util: ';

const mistakes = [TypeError, ReferenceError, RangeError];

/** The usual failure callback of native calls. What they fail with may be private; a mistake of our own never is. */
export function reportError(error: unknown): void {
  if (mistakes.some(mistake => error instanceof mistake)) console.error(error);
  else infoLog(TAG, `Plugin Failure Call back!!!!   ${error}`);
}
