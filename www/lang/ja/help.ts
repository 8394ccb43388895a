import { help as english } from '../en/help.ts';

export const help = {
  // Settings and device details
  moreLocationOptional: english.moreLocationOptional,
  moreEmailOptional: english.moreEmailOptional,
  sensorIsNotPresent: english.sensorIsNotPresent,
  pleaseTypeValidDeviceName: english.pleaseTypeValidDeviceName,
  pleaseEnterDeviceName: english.pleaseEnterDeviceName,
  select_photo: english.select_photo,
  valueMinutes: english.valueMinutes,

  iftttActivationRequiredMessage: english.iftttActivationRequiredMessage,

  // Feedback by email
  tellus_email_subject: english.tellus_email_subject,
  tellus_email_heading:
    '===== This info helps us with troubleshooting. Please do not change or delete it. ===== ',
  tellus_email_android_version: english.tellus_email_android_version,
  tellus_email_model_number: english.tellus_email_model_number,
  tellus_email_dalu_version: english.tellus_email_dalu_version,

  // Menu and progress
  app_name: english.app_name,
  hiddenNetwork: english.hiddenNetwork,
  help: english.help,
  Clear: english.Clear,
  loadingMessage: english.loadingMessage,
  Processing: english.Processing,

  // The network fails during setup
  networkError: english.networkError,
  connectionFailureContent: english.connectionFailureContent,
  networkLost: english.networkLost,
  connectionLostContent: english.connectionLostContent,
  setupFailedContent: english.setupFailedContent,
  CouldNotFindOut: '確認できませんでした。もう一度お試しください。',
  networkDisconnectUnExcepectedMessage: english.networkDisconnectUnExcepectedMessage,
  networkSecuredWith: english.networkSecuredWith,

  // Setup demo
  SetupInstructions_close: english.SetupInstructions_close,
  SetupInstructions_previous: english.SetupInstructions_previous,
  SetupInstructions_next: english.SetupInstructions_next,
  SetupInstructions_play: english.SetupInstructions_play,
  demoSwitchorMotion: english.demoSwitchorMotion,
  demoLightSwitch: english.demoLightSwitch,
  WatchTheSetupVideo: english.WatchTheSetupVideo,

  // The phone isn't on the network of a new device
  PleaseConnect_DaluDevice_Setup: english.PleaseConnect_DaluDevice_Setup,
  getStartedCompleteSetupMessage: english.getStartedCompleteSetupMessage,
  OpenWiFiSettings: english.OpenWiFiSettings,
  NoDaluDevicesFound: english.NoDaluDevicesFound,
  noDaluDeviceSetupMessage: english.noDaluDeviceSetupMessage,

  // The phone is on no network
  currentlyNotConnected_network: english.currentlyNotConnected_network,
  notConnect_connectManually: english.notConnect_connectManually,
  stillHavingTroubleMessage: english.stillHavingTroubleMessage,
  ConnectToWiFi: english.ConnectToWiFi,
  AreYouConnected: english.AreYouConnected,
  Wifi3G4G: english.Wifi3G4G,

  // The new device can't be found
  OpenAndroidSetting: english.OpenAndroidSetting,
  TapWifi: english.TapWifi,
  SelectHomeNetwork: english.SelectHomeNetwork,
  RelaunchApp: english.RelaunchApp,
};
