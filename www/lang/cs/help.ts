import { pick } from 'underscore';
import { help as english } from '../en/help.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'moreLocationOptional', 'moreEmailOptional', 'sensorIsNotPresent', 'pleaseTypeValidDeviceName',
  'select_photo', 'valueMinutes', 'iftttActivationRequiredMessage', 'tellus_email_subject',
  'tellus_email_android_version', 'tellus_email_model_number', 'tellus_email_dalu_version', 'app_name',
  'hiddenNetwork', 'help', 'Clear', 'loadingMessage', 'networkError', 'connectionFailureContent',
  'networkLost', 'connectionLostContent', 'setupFailedContent', 'networkDisconnectUnExcepectedMessage',
  'networkSecuredWith', 'SetupInstructions_close', 'SetupInstructions_previous', 'SetupInstructions_next',
  'SetupInstructions_play', 'demoSwitchorMotion', 'demoLightSwitch', 'WatchTheSetupVideo',
  'PleaseConnect_DaluDevice_Setup', 'getStartedCompleteSetupMessage', 'OpenWiFiSettings',
  'NoDaluDevicesFound', 'noDaluDeviceSetupMessage', 'currentlyNotConnected_network',
  'notConnect_connectManually', 'stillHavingTroubleMessage', 'ConnectToWiFi',
]);

export const help = {
  ...sameInEnglish,

  tellus_email_heading: `${earlier.tellus_email_heading} `,
  demoRodododo: 'Rodododo &reg; Slow Cooker',
};
