import { pick } from 'underscore';
import { network as english } from '../en/network.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'Setup_DiscoveryFailedMessage', 'NoRemoteConnectionHeading', 'NoRemoteConnectionParagraph1',
  'NoRemoteConnectionParagraph2', 'ForSecurityPurpose_ForNotEnabledScreen_string', 'otherPhoneLabelString',
  'EnableRemoteAccessBtn_Label_string', 'ForgetDisableBtn_Label_string',
  'MobileDeviceCanControl_Label_string', 'NetworkNotFound', 'DevicesConnected', 'RemoteAccessConnectedTo',
  'CloudMaintenance_NotAvailable', 'CloudMaintenance_Content', 'CloudMaintenance_Sorry',
  'CloudMaintenance_MoreInfo', 'NewFirmwareAvailableContent', 'FirmwareUpdateInProgress', 'UpdateFirmware',
]);

export const network = {
  ...sameInEnglish,

  NoNetwork_Title: earlier.NoNetwork_Title,
  RemoteAccessQuickly_ForNotEnabledScreen_string: earlier.RemoteAccessQuickly_ForNotEnabledScreen_string,
  SelectingForgetDisable_Label_string:
    'Selecting Forget and Disable will remove this mobile device from being able to access the Dalu devices associated with this home network. Remote Access can be<br>re-instated at any time.',
  FirmwareUpdateData: earlier.FirmwareUpdateData,
};
