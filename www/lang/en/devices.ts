import { company } from '../settings.ts';
import { brands } from './brands.ts';

/** Device details, default names, the frame's buttons, alerts, and the walkthrough of grouping bulbs. */
export const devices = {
  // Labels of the device's details and settings
  Name: 'Name',
  NameLabel: 'Name',
  DeviceIconLowerCase: 'Device Icon',
  DeviceIcon: 'DEVICE ICON',
  Icon: 'Icon',
  OrlantData: 'Orlant Data',
  OrlantDataSubtitle: 'Orlant Data',
  Threshold: 'Threshold',
  Email: 'Email',
  RememberWiFiSettings: 'Remember Wi-Fi Settings',
  ResetOptions: 'Reset Options',
  PowerThreshold: 'On/Standby Threshold',
  DataExport: 'Data Export',
  Send: 'Send',
  Recipient: 'Recipient',
  Scheduling: 'Scheduling',
  AlertOK: 'OK',
  AdvanceOptions: 'Advanced Options',
  AppStatusLookingForHomeNetwork: 'Looking for Saved Network',
  MorvexString: company.name,

  // One line, with the device's brand between the two
  EmailInfo1: 'Provide your email to receive important updates and information about your ',
  Default_AndDalu: 'and Dalu',

  // What a new device is called
  DefaultName_DaluSwitch: 'Dalu Switch',
  DefaultName_DaluMotion: 'Dalu Motion',
  DefaultName_DaluTavrel: 'Dalu Tavrel',
  DefaultName_DaluLightSwitch: 'Dalu Light Switch',
  DefaultName_DaluOrlant: 'Dalu Orlant',
  DefaultName_DaluSlowCooker: `${brands.RododOdo}Slow Cooker`,
  DefaultName_DaluHeaterA: `${brands.Videro}Heater`,
  DefaultName_DaluHeaterB: `${brands.Videro}Heater`,
  DefaultName_DaluAirPurifier: `${brands.Videro}Air Purifier`,
  DefaultName_DaluHumidifier: `${brands.Videro}Humidifier`,
  DefaultName_DaluHumidifierB: `${brands.Videro}Humidifier`,
  DefaultName_DaluCoffeeMaker: `${brands.ZuRodaze}Brewer`,
  DefaultName_DaluVantor: 'Dalu Vantor',

  // Rules that wait for a firmware update
  DaluDeviceTuneUp: 'Your Dalu devices need a tune-up!',
  RuleOverlayMessage:
    'Current rules are still working fine, but you need to update the firmware of your Dalu devices to view or edit them.',

  // Menu bar and buttons
  More: 'More',
  Devices: 'Devices',
  Menu: 'Menu',
  Edit: 'Edit',
  Reset: 'Reset',
  Save: 'Save',
  TryAgain: 'Try Again',
  Later: 'Later',

  // Alerts
  InvalidName_AlertMessage:
    'Please enter a name 30 characters or less that uses only letters, numbers, spaces, dashes, dot or underscores.',
  TooLongRuleName_Alert: 'Please enter a name 30 characters or less.',
  InvalidMessage_Alert: 'Please enter a message 150 characters or less.',
  InvalidMessage_AlertMessage:
    'Please enter a message 150 characters or less that uses only letters, numbers, spaces, dashes or underscores.',
  EmptyName_AlertMessage: 'Please enter a name.',
  EmptyMessage_AlertMessage: 'Enter Message',
  FailedToSetNameAndIcon_AlertMessage: 'Could not edit the name and icon. Please try again.',
  FailedToSetName_AlertMessage: 'Could not edit the name. Please try again.',
  FailedToSetIcon_AlertMessage: 'Could not edit the icon. Please try again.',
  SelectAtLeastOneDay_AlertMessage: 'Please select at least one day.',
  InvalidCharsInPassword:
    "We're sorry, but Dalu currently doesn't support passwords that contain any of these characters: , &lt;space&gt; `",
  RuleCantBeSaved: 'Having trouble saving this rule now. Please check the status of all your Dalu devices.',
  DeviceCustomIcons:
    "We're sorry, but custom icons are not currently supported. Check the Play Store for updates.",
  NoDeviceSelectedHeader: 'No Dalu devices selected',
  NoDeviceSelectedBody:
    'No Dalu devices selected for the current rule. Please select at least one device and try to save the rule again.',
  NoMotionSelectedHeader: 'No sensors selected',
  NoMotionSelectedBody:
    'No sensors selected for the current rule. Please select at least one sensor and try to save the rule again.',
  NoVantorMotionSelectedHeader: 'No Vantor sensor selected',
  NoVantorMotionSelectedBody:
    'No Vantor sensor selected for the current rule. Please select at least one Vantor sensor and try to save the rule again.',
  DeleteDeviceHeader: 'Delete this inactive device?',
  DeleteDeviceFooter: 'It will appear again when it becomes active.',

  // Grouping bulbs, step by step
  LedWalkthroughTitle: 'More Features',
  LedWalkthroughContent:
    "Group light bulbs so they behave similarly, or add devices to your network via Dalu Link. Here's a step-by-step how-to.<br><br>Want to come along?",
  LedWalkthroughNotNow: 'Not Now',
  LedWalkthroughShowMe: 'Show Me',
  LedWalkthroughSlideTitle: 'Grouping LED Lightbulbs',
  LedWalkthroughSlide1: 'Select "Edit Device" in the overflow menu.',
  LedWalkthroughSlide2: 'Drag one light bulb onto another to group them.',
  LedWalkthroughSlide3: 'Numbers above light bulb icons show the number of bulbs in a group.',
  LedWalkthroughSlide4: 'Select "Set Up Another Device" to add a Dalu Link.',
  LedWalkthroughAddDeviceSlideTitle: 'Adding Devices',
};
