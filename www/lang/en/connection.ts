const reconnect =
  "We've lost connection with the Dalu device. Please quit this app, reconnect to the Dalu network, and reopen this app.";

const reconnectOrReopen =
  "We've lost connection with the Dalu device. Please quit this app, reconnect to the Dalu network. If you do not see the Dalu network, setup may have completed. Connect to your Wi-Fi and reopen this app.";

const findNetwork =
  'Please go to settings and look for Setup AP. If not found select home router and relaunch the app.';

const restartSetup =
  'Device not found. Please look out for device AP in the Network List and re-start the setup process.';

const discovering = 'Discovering your Dalu devices...';

/** What the start page says while it connects, and while it turns remote access on. */
export const connection = {
  errorConnectedToAnotherDalu: reconnectOrReopen,
  AppStatusErrorConnectedToAnotherDalu: reconnectOrReopen,
  SetupSuccessRemoteWifiContent: discovering,
  SetupSuccessRemoteMobileContent: discovering,
  errorRemoteInternetNotAvailable: findNetwork,
  AppStatusErrorRemoteInternetNotAvailable: findNetwork,
  errorInternetNotAvailable: reconnect,
  AppStatusErrorInternetNotAvailable: reconnect,
  errorConnectedTo3G: reconnect,
  AppStatusErrorConnectedTo3G: reconnectOrReopen,
  errorDisconnectedFromDalu: restartSetup,
  AppStatusErrorDisconnectedFromDalu: restartSetup,

  // The new device
  ConfigureDevice: 'Personalize Your Device',
  Proceed: 'Continue',
  SelectYourWifi: 'Select your Wi-Fi',
  OpenningConnection: 'Opening connection...',
  /** The network's name follows directly. */
  ConnectedTo: 'Connected to ',

  // Remote access
  EnableRemoteContent: "Would you like to control your Dalu devices when you aren't home?",
  EnableRemoteSuccessTitle: 'Remote Access Enabled',
  EnableRemoteSuccessContent:
    'You can now control your Dalu devices with this phone anywhere you have internet access.',
  EnableRemoteAuthRegistrationFailed:
    'For security reasons, Remote Access was not enabled automatically.<br>To try later, go to Application Menu > Remote Access',
  EnableRemoteRegistrationFailed: "Sorry, Remote Access couldn't be enabled.",
  errorRemoteAccessNoInternet:
    "Sorry, Remote Access couldn't be enabled. Check your internet connection and make sure a Dalu device is paired, then go to More to try again.",
  errorRemoteAccessFailed:
    'Sorry, we were unable to setup your remote access just now.<br>To try later, go to Application Menu > Remote Access',
  SmartSetupSuccess: 'Your Dalu device is set up.',
  SetupSuccessRemoteFallbackToHomeContent: discovering,
  SetupSuccessHomeContent: discovering,
};
