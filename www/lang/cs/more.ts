import { pick } from 'underscore';
import { more as english } from '../en/more.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'NoSwitchesAndSensors_string', 'FirmwareUpdating', 'RemoteAccess', 'Enabled', 'NotEnabled',
  'SettingsAndAbout', 'HelpCenter', 'ConnectToIFTTT', 'GenerateIFTTTPIN', 'TellUsWhatYouThink',
  'Unable_To_Generate_Pin', 'Users', 'DaluHelp', 'ReportaProblem', 'NotRateNow', 'Feedback', 'IFTTT',
  'ActivateOnIFTTT', 'Error', 'GENERATENEWPIN', 'MoreInformationOnIFTTT', 'YourTemporaryDaluActivationPIN',
  'Optional', 'InvalidEmailAlert', 'InvalidEmailMessage', 'AcceptAndUpgrade', 'FirmwareUpgrade_string',
  'UpdateNow', 'NotNow', 'ReleaseNotes', 'UpdateCompleteTitle', 'UpdateCompleteData', 'Hooray',
  'UpdateFailedTitle', 'UpdateFailedData',
]);

export const more = {
  ...sameInEnglish,

  TavrelNotPresent: 'Tavrel není přítomen',
  NewFirmwareAvailable: earlier.NewFirmwareAvailable,
  SetUpAnotherDevice: earlier.SetUpAnotherDevice,
  RateDaluontheAppStore: ` ${earlier.RateDaluontheAppStore} `,
  UpgradeForAllSwitches_string: earlier.UpgradeForAllSwitches_string,

  // Keys that English lacks
  ManageMyDaluChannels: english.ManagemMyDaluChannels,
  ThisPINIsvalidFor30MinutesBeginning: english.ThisPINIsValidFor30MinutesBeginning,
  TheDeviceCannotSendEmail: english.TheDeviceCannotSendEMail,
};
