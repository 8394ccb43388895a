import { pick } from 'underscore';
import { status as english } from '../en/status.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'AppUpdateTuneup', 'AppUpdateDescription', 'RefreshButtonAccessibilityLabel',
  'EditButtonAccessibilityLabel', 'LookinfForDeviceAccessibilityLabel', 'DeviceIDAccessibilityLabel',
  'DeviceNameAccessibilityLabel', 'MyStuffAccessibilityLabel', 'SaveRuleAccessibilityLabel',
  'AddRuleAccessibilityLabel', 'AfterMotionStopsAccessibilityLabel', 'SelectedAccessibilityLabel',
  'DisableAccessibilityLabel', 'CheckAccessibilityLabel', 'UncheckAccessibilityLabel',
  'Instruction1AccessibilityLabel', 'Instruction2AccessibilityLabel', 'Instruction3AccessibilityLabel',
  'Instruction4AccessibilityLabel', 'Instruction5AccessibilityLabel', 'NextPageAccessibilityLabel',
  'PreviousPageAccessibilityLabel', 'DemoButtonAccessibilityLabel', 'ExitButtonAccessibilityLabel',
  'LightSwitchDemoButtonAccessibilityLabel', 'TurnOnOffSubTitle', 'NotifyMeOfSubTitle', 'Automate',
  'WeakSignalAlertTitle', 'WeakSignalAlertMessage', 'AppStatusConnectingHomeNetwork',
  'AppStatusEnablingRemoteAccees', 'AppStatusWaiting', 'AppStatusWorking', 'PullDown_Refresh',
  'Release_Refresh', 'RULE_STATUS_CHECKING_CONFLICTS', 'RULE_STATUS_CHECKING_DUPLICATES',
  'RULE_STATUS_REFRESHING_DB', 'RULE_STATUS_LOOKING_FOR_RULES', 'RULE_STATUS_SENDING_DB',
  'RULE_STATUS_UPDATING_SCHED_DICTIONARY', 'RULE_STATUS_CHECKING_DEVICE_STATUS',
  'RULE_STATUS_AUTO_ENABLING_RULES', 'Devices_UpgradingFirmware', 'FWUPGRADE_IN_QUE', 'FWUPGRADE_FAIL',
  'FWUPGRADE_SUCCESS', 'FWUPGRADE_Downloading',
]);

export const status = {
  ...sameInEnglish,

  SwitchOnAccessibilityLabel: earlier.SwitchOnAccessibilityLabel,
  SwitchOffAccessibilityLabel: earlier.SwitchOffAccessibilityLabel,
  AppStatusDiscoveringNetworks: earlier.AppStatusDiscoveringNetworks,
};
