/** Delays of the page app, in milliseconds. */
export const timeout = {
  LONG: 100,
  MEDIUM: 50,
  ONE_SECOND: 1000,
  /** The shell needs this long to find the devices again after setup. */
  CONTROL_POINT_DELAY: 3000,
  NETWORK_RETRY: 1000,
  /** A device needs this long to close its access point, and the phone to find its way back. */
  AP_CLOSE: 10000,
  /** The longest that a phone takes from one network to the next. */
  SETUP_EXIT: 20000,
  /** A new device needs this long to reach the cloud. */
  ENABLE_REMOTE_ACCESS_DELAY: 5000,
  /** The longest that a device is given to look for networks, to join one, or to register. */
  DEVICE_ANSWER: 60000,
  /** The longest that a phone is given to find out where it is. */
  LOCATION_ANSWER: 60000,
  /** How long a good end stays on the start page. */
  MESSAGE_SLEEP_INTV: 3000,
  /** Between two questions for a device's registration. */
  REG_DATA_CLOUD_SLEEP_INTV: 5000,

  // Rules
  /** From telling the shell that the rule pages begin to asking it for the file. */
  BEFORE_RULES: 5000,
  /** The longest that the shell is given to reach the devices with a week or the file. */
  RULES_ANSWER: 20000,
  /** A call that stayed unanswered can reach its device as late as this. */
  LATEST_ANSWER: 120000,
  /** From writing a change to its delivery. */
  BEFORE_DELIVERY: 1000,
  /** From the switches' weeks to the bulbs'. */
  BEFORE_BULBS: 500,
  /** From the last bulb's week to the file, and how much longer through the cloud. */
  AFTER_BULBS: 5000,
  AFTER_BULBS_REMOTE: 3000,
} as const;
