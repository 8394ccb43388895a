/** What the app is doing just now, and what a screen reader says. */
export const status = {
  AppUpdateTuneup: 'The Dalu App got a tune-up!',
  AppUpdateDescription:
    'Current rules are still working fine, but you need to update your Dalu app to view or edit them.',

  // For screen readers
  RefreshButtonAccessibilityLabel: 'Refresh',
  EditButtonAccessibilityLabel: 'Edit',
  LookinfForDeviceAccessibilityLabel: 'Looking for devices',
  DeviceIDAccessibilityLabel: 'Dalu ID',
  DeviceNameAccessibilityLabel: 'Device name',
  SwitchOnAccessibilityLabel: 'on',
  SwitchOffAccessibilityLabel: 'off',
  MyStuffAccessibilityLabel: 'My rules',
  SaveRuleAccessibilityLabel: 'Save rule',
  AddRuleAccessibilityLabel: 'Add rule',
  AfterMotionStopsAccessibilityLabel: 'After motion stops',
  SelectedAccessibilityLabel: 'Selected',
  LookinfForRulesAccessibilityLabel: 'Looking for rules',
  DisableAccessibilityLabel: 'Disabled',
  CheckAccessibilityLabel: 'Checked',
  UncheckAccessibilityLabel: 'Not checked',
  Instruction1AccessibilityLabel: 'Step 1 of 5, plug in the device',
  Instruction2AccessibilityLabel: "Step 2 of 5, open your phone's settings",
  Instruction3AccessibilityLabel: 'Step 3 of 5, select Wi-Fi settings',
  Instruction4AccessibilityLabel: 'Step 4 of 5, select the Dalu network',
  Instruction5AccessibilityLabel: 'Step 5 of 5, open the Dalu app',
  NextPageAccessibilityLabel: 'Next page',
  PreviousPageAccessibilityLabel: 'Previous page',
  DemoButtonAccessibilityLabel: 'Demo',
  ExitButtonAccessibilityLabel: 'Exit',
  LightSwitchDemoButtonAccessibilityLabel: 'Light switch demo',

  // Groups of the rule chooser
  TurnOnOffSubTitle: 'TURN ON/OFF',
  NotifyMeOfSubTitle: 'GET NOTIFIED',
  Automate: 'Automate',

  WeakSignalAlertTitle: 'Weak Signal',
  WeakSignalAlertMessage:
    '%@ is getting a weak Wi-Fi signal. It will work best closer, or with a better line of sight, to your router.',

  // The start page's status line. It is cut at its first comma, where the words of waiting are joined.
  AppStatusDiscoveringNetworks: 'Discovering nearby networks...',
  AppStatusConnectingHomeNetwork: 'Attempting to connect',
  AppStatusEnablingRemoteAccees: 'Setting up remote access',
  AppStatusWaiting: 'please wait',
  AppStatusWaitingDot: 'please wait...',
  AppStatusWorking: 'still working',

  PullDown_Refresh: 'Pull down to refresh',
  Release_Refresh: 'Release to refresh',

  // Rules on their way to the devices
  RULE_STATUS_CHECKING_CONFLICTS: 'Checking for conflicts...',
  RULE_STATUS_CHECKING_DUPLICATES: 'Checking for duplicates...',
  RULE_STATUS_REFRESHING_DB: 'Refreshing Rules...',
  RULE_STATUS_LOOKING_FOR_RULES: 'Looking for rules...',
  RULE_STATUS_SENDING_DB: 'Saving Rules...',
  RULE_STATUS_UPDATING_SCHED_DICTIONARY: 'Saving rules...',
  RULE_STATUS_CHECKING_DEVICE_STATUS: 'Checking devices...',
  RULE_STATUS_AUTO_ENABLING_RULES: 'Enabling rules...',
  RULE_STATUS_AUTO_DISABLING_RULES: 'Disabling rule...',
  RULE_STATUS_DELETING_RULE: 'Deleting rule...',
  RULE_SAVE_FAIL: 'Rules not saved. Please make sure your Dalu device is connected.',
  RULES_NO_ROOM: 'Rules not saved. This phone has no room left for the app.',
  RULE_DELETED_ELSEWHERE: 'This rule was changed or deleted on another phone.',
  RULES_RETURNED:
    'These rules may also have been changed or deleted on another phone. They are in the list, disabled:',
  RULE_NOT_DELIVERED:
    'The rules on this phone have not reached all devices. They will be sent again when you next open your rules.',

  // Firmware on its way to the devices
  Devices_UpgradingFirmware: 'installing new firmware...',
  FWUPGRADE_IN_QUE: 'begin download in %@ min',
  FWUPGRADE_FAIL: 'update failed',
  FWUPGRADE_SUCCESS: 'update complete',
  FWUPGRADE_Downloading: 'installing new firmware...',

  // Why the devices can't be reached
  isAirplaneMode: 'Turn off airplane mode so you can use Dalu.',
  noRemoteAccessMode:
    "Turn on Remote Access to use Dalu when you aren't home. You can only turn on Remote Access from within your home network.",
  networkOffMode: 'Connect to Wi-Fi or go to Settings and allow Dalu to use cellular data.',
  radiosOffMode: "Connect to Wi-Fi or your phone's data service so you can use Dalu.",
  wonkyConnectionMode: 'Your device does not have a good Internet connection.',
  noGatewayMode:
    'Check your mobile device’s Internet connection. You might be too far away from your Wi-Fi network.',
};
