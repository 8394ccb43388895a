/** Words and buttons that many screens share. */
export const general = {
  Done: 'Done',
  Submit: 'Submit',
  Back: 'Back',
  Cancel: 'Cancel',
  Yes: 'Yes',
  Password: 'Password',
  ShowPasswordSwitchText: 'Show Password',
  NetworkName: 'Network Name',
  Security: 'Security',
  Other: 'Other',
  On: 'On',
  on: 'on',
  Off: 'Off',
  off: 'off',
  OnOff: 'On/Off',
  Set: 'Set',
  OnAt: 'On at',
  OffAt: 'Off at',
  StartAt: 'Start at',

  // Hiding a device
  HideThis: 'Hide This?',
  HideDevicePopupMessage: "The device won't appear until it becomes active again.",
  Hide: 'Hide',

  // A time of day follows directly.
  today: 'today: ',
  tomorrow: 'tomorrow: ',
};
