/*
 * Holds the French texts for help and feedback, for the setup demo, and for the situations where
 * the phone or the new device cannot be reached. Many entries, above all those about failed
 * networks and missing devices, are read from the English table as the module loads, so they
 * appear in English and follow edits made there. The remaining ones are French literals, apart
 * from one demo label that is built with a brand name.
 */
import { texts as english } from '../en.ts';
import { brands } from './brands.ts';

/**
 * The two Optional labels carry a span whose class names, font_12 and link_gray, are part of the
 * string: they must be inserted as HTML, and renaming a class in the styles means changing it here
 * too. demoCoffeeMaker also contains a tag, a line break that puts the brand on a second line
 * below Cafetière. iftttActivationRequiredMessage sends the user to the Plus menu, so it depends
 * on the label More in devices.ts. The last four entries read as steps in order: open the Android
 * settings, tap Wi-Fi, select the home network, launch the app again. Keep that order when
 * rewording them.
 */
export const help = {
  // Settings and device details
  moreLocationOptional: "Location <span class='font_12 link_gray'>(Facultatif)</span>",
  moreEmailOptional: "E-mail <span class='font_12 link_gray'>(Facultatif)</span>",
  sensorIsNotPresent: 'Détecteur introuvable',
  pleaseTypeValidDeviceName: english.pleaseTypeValidDeviceName,
  select_photo: 'Sélectionner une photo',
  valueMinutes: english.valueMinutes,

  iftttActivationRequiredMessage:
    "L'activation d'IFTTT nécessite l'accès à distance. Pour l'activer, ouvrez le menu Plus.",

  // Feedback by email
  tellus_email_subject: 'Aide Dalu pour Android',
  tellus_email_heading:
    'Ces informations nous aident à résoudre le problème. Merci de ne pas les modifier ni les supprimer. ',
  tellus_email_android_version: "Version d'Android",
  tellus_email_model_number: 'Numéro de modèle du téléphone Android',
  tellus_email_dalu_version: english.tellus_email_dalu_version,

  // Menu and progress
  app_name: english.app_name,
  hiddenNetwork: 'Réseau masqué',
  help: 'Aide',
  Clear: 'Effacer',
  loadingMessage: 'Chargement en cours...',
  Processing: 'Traitement en cours…',

  // The network fails during setup
  networkError: english.networkError,
  connectionFailureContent: english.connectionFailureContent,
  networkLost: english.networkLost,
  connectionLostContent: english.connectionLostContent,
  setupFailedContent: english.setupFailedContent,
  CouldNotFindOut: "Dalu n'a pas pu obtenir cette information. Veuillez réessayer.",
  networkDisconnectUnExcepectedMessage: english.networkDisconnectUnExcepectedMessage,
  networkSecuredWith: 'Sécurisé par',

  // Setup demo
  SetupInstructions_close: english.SetupInstructions_close,
  SetupInstructions_previous: english.SetupInstructions_previous,
  SetupInstructions_next: english.SetupInstructions_next,
  SetupInstructions_play: english.SetupInstructions_play,
  demoSwitchorMotion: english.demoSwitchorMotion,
  demoHeater: 'Radiateur',
  demoCoffeeMaker: `Cafetière<br/>${brands.ZuRodaze}`,
  demoHumidifier: 'Humidificateur',
  demoHumidifierB: 'Humidificateur',
  demoAirPurifier: "Purificateur d'air",
  demoRodododo: 'Mijoteuse',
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
  ConnectToWiFi: 'Se connecter au Wi-Fi',
  AreYouConnected: 'Êtes-vous connecté à Internet ?',
  Wifi3G4G: english.Wifi3G4G,

  // The new device can't be found
  sorryNoDalu: "Désolé, nous n'avons pas trouvé votre appareil Dalu.",
  OpenAndroidSetting: 'Ouvrir les paramètres Android',
  TapWifi: 'Appuyez sur Wi-Fi',
  SelectHomeNetwork: 'Sélectionnez le réseau domestique',
  RelaunchApp: "Lancez l'appli Dalu à nouveau",
};
