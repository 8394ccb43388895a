import { help as english } from '../en/help.ts';

export const help = {
  moreLocationOptional: "Standort <span class='font_12 link_gray'>(wahlfrei)</span>",
  moreEmailOptional: "E-mail <span class='font_12 link_gray'>(wahlfrei)</span>",
  sensorIsNotPresent: 'Sensor nicht gefunden',
  pleaseTypeValidDeviceName: english.pleaseTypeValidDeviceName,
  select_photo: 'Foto auswählen',
  valueMinutes: "<span id='time_interval'>5</span> Minuten",

  iftttActivationRequiredMessage:
    'Für IFTTT ist der Fernzugriff erforderlich. Sie können ihn unter &quot;mehr&quot; aktivieren.',

  tellus_email_subject: 'Hilfe zu Dalu für Android',
  tellus_email_heading:
    '===== Diese Information hilft uns bei der Fehlersuche. Bitte nicht &auml;ndern oder l&ouml;schen. ===== ',
  tellus_email_android_version: 'Android-Version',
  tellus_email_model_number: 'Modellnummer des Android-Smartphones',
  tellus_email_dalu_version: 'Version der Dalu App',

  app_name: english.app_name,
  hiddenNetwork: 'Verborgenes Netzwerk',
  help: 'Hilfe',
  Clear: 'Löschen',
  loadingMessage: 'Laden...',
  Processing: 'Wird ausgeführt…',

  networkError: 'Netzwerkfehler',
  connectionFailureContent: english.connectionFailureContent,
  networkLost: english.networkLost,
  connectionLostContent: english.connectionLostContent,
  setupFailedContent: english.setupFailedContent,
  CouldNotFindOut: 'Das ließ sich nicht feststellen. Bitte versuchen Sie es erneut.',
  networkDisconnectUnExcepectedMessage: english.networkDisconnectUnExcepectedMessage,
  networkSecuredWith: 'Gesichert mit',

  SetupInstructions_close: english.SetupInstructions_close,
  SetupInstructions_previous: english.SetupInstructions_previous,
  SetupInstructions_next: english.SetupInstructions_next,
  SetupInstructions_play: english.SetupInstructions_play,
  demoSwitchorMotion: english.demoSwitchorMotion,
  demoRodododo: 'Rodododo &reg; Slow Cooker',
  demoLightSwitch: english.demoLightSwitch,
  WatchTheSetupVideo: english.WatchTheSetupVideo,

  PleaseConnect_DaluDevice_Setup: english.PleaseConnect_DaluDevice_Setup,
  getStartedCompleteSetupMessage: english.getStartedCompleteSetupMessage,
  OpenWiFiSettings: english.OpenWiFiSettings,
  NoDaluDevicesFound: english.NoDaluDevicesFound,
  noDaluDeviceSetupMessage: english.noDaluDeviceSetupMessage,

  currentlyNotConnected_network: english.currentlyNotConnected_network,
  notConnect_connectManually: english.notConnect_connectManually,
  stillHavingTroubleMessage: english.stillHavingTroubleMessage,
  ConnectToWiFi: english.ConnectToWiFi,
  AreYouConnected: 'Sind Sie verbunden?',
  Wifi3G4G: 'WLAN/3G/4G',

  OpenAndroidSetting: 'Öffnen Sie die Android-Einstellungen',
  TapWifi: 'Tippen Sie auf WLAN',
  SelectHomeNetwork: 'Wählen Sie Ihr Heimnetzwerk',
  RelaunchApp: 'Öffnen Sie die Dalu App erneut',
};
