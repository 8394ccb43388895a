import { pick } from 'underscore';
import { devices as english } from '../en/devices.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'Name', 'Email', 'RememberWiFiSettings', 'ResetOptions', 'AlertOK', 'AdvanceOptions',
  'AppStatusLookingForHomeNetwork', 'DefaultName_DaluSwitch', 'DefaultName_DaluMotion',
  'DefaultName_DaluLightSwitch', 'DefaultName_DaluOrlant', 'DaluDeviceTuneUp', 'RuleOverlayMessage', 'More',
  'Devices', 'Menu', 'Edit', 'Reset', 'Save', 'TryAgain', 'Later', 'InvalidName_AlertMessage',
  'EmptyName_AlertMessage', 'FailedToSetNameAndIcon_AlertMessage', 'FailedToSetName_AlertMessage',
  'FailedToSetIcon_AlertMessage', 'InvalidCharsInPassword', 'RuleCantBeSaved',
]);

export const devices = {
  ...sameInEnglish,

  DeviceIcon: earlier.DeviceIcon,
  EmailInfo1: earlier.EmailInfo1,

  // Keys that English lacks
  EmailInfo2: earlier.EmailInfo2,
  RuleCantBeUpdated:
    'Having trouble updating this rule now. Please check the status of all your Dalu devices.',
};
