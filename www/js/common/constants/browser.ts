/** What the shell's in-app browser tells the page that opened it. */
export type BrowserEvent =
  | { type: 'load-start' | 'load-stop'; url: string }
  | { type: 'load-error'; url: string; message: string }
  | { type: 'exit' };

/** It can't load the address at which a site hands back to the app, and says so. */
export const OWN_SCHEME = 'net::ERR_UNKNOWN_URL_SCHEME';
