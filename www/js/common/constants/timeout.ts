/** Delays of the page app, in milliseconds. */
export const timeout = {
  LONG: 100,
  MEDIUM: 50,
  ONE_SECOND: 1000,
  /** The shell needs this long to find the devices again after setup. */
  CONTROL_POINT_DELAY: 3000,
  NETWORK_RETRY: 1000,
  AP_CLOSE: 10000,
  SETUP_EXIT: 20000,
  ENABLE_REMOTE_ACCESS_DELAY: 5000,
} as const;
