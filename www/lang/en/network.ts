/** Reaching the devices: no network, remote access, the cloud, and firmware. */
export const network = {
  NoNetwork_Title: 'No Network Connection',
  DaluNeedNetwork: 'Dalu needs Wi-Fi or cellular data to reach your devices.',
  Setup_DiscoveryFailedMessage: 'The connection to your Dalu device failed. Please try again.',

  // Remote access is off
  NoRemoteConnectionHeading: 'Remote Access Is Off',
  NoRemoteConnectionParagraph1: "Your Dalu devices are working, but you can't control them from here.",
  NoRemoteConnectionParagraph2:
    'While on your home Wi-Fi, tap <b>More</b> then <b>Remote Access</b> to enable.',

  // Remote access settings
  RemoteAccessQuickly_ForNotEnabledScreen_string:
    'Remote Access lets you quickly, easily and securely control the Dalu devices in your home from anywhere. All you need is an Internet connection (Mobile or Wi-Fi).',
  ForSecurityPurpose_ForNotEnabledScreen_string:
    'For security purposes, you can only<br>set up Remote Access while on your home<br>Wi-Fi network.',
  otherPhoneLabelString: 'To use Remote Access on another phone, enable it there too.',
  EnableRemoteAccessBtn_Label_string: 'Enable Remote Access',
  DisableRemoteAccessBtn: 'Disable Remote Access',
  ForgetDisableBtn_Label_string: 'Forget and Disable',
  SelectingForgetDisable_Label_string:
    'Forget and Disable removes this phone from the Dalu devices in your home. You can enable Remote Access again at any time.',
  MobileDeviceCanControl_Label_string: 'This phone can control the Dalu devices of one home only.',
  NetworkNotFound: 'Network not found',
  DevicesConnected: 'Devices Connected',
  RemoteAccessConnectedTo: 'Connected to',

  // The cloud service is away
  CloudMaintenance_NotAvailable: 'Dalu Is Taking a Short Break',
  CloudMaintenance_Content:
    'Your rules still work, and you can still control your Dalu devices on your home Wi-Fi.',
  CloudMaintenance_Sorry: "We're sorry for the trouble. Please try again in a little while.",
  CloudMaintenance_MoreInfo: 'More Information',

  // Firmware updates
  NewFirmwareAvailableContent:
    'Updating your firmware keeps your Dalu devices happy.<br><br>Would you like to update?',
  FirmwareUpdateInProgress: 'Firmware Update in Progress',
  FirmwareUpdateData:
    'This can take up to 10 minutes. Your Dalu devices will power off for a moment, then flash a blue light. When the light stops flashing, the update is complete.<br /><br />Your devices are handling this update on their own, so feel free to close this app.',
  UpdateFirmware: 'Update Firmware',
  UpdateFirmwareRequired: 'Firmware Update Required',

  // Reloading the device list
  ReloadDeviceContent:
    'Reloading on your home Wi-Fi removes inactive devices, which are gray. Reloading over a mobile network keeps them.',
  ReloadDevice: 'Reload Devices?',
};
