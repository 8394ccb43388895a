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

/** The usual failure callback of native calls. */
export const reportError = (error: unknown): void => infoLog(TAG, `Plugin Failure Call back!!!!   ${error}`);
