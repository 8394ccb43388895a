/*
 * Supplies the French wording for adding a device to the home, from plugging it in, through
 * joining its network and then the home network, to naming it and choosing its picture. The object
 * is built once on import, so the company name, the brand name and the one English title it
 * borrows must exist by then; a later change to them does not reach these strings. The closing
 * sentences for the different devices come from one helper, which keeps their wording the same.
 */
import { texts as english } from '../en.ts';
import { company } from '../settings.ts';
import { brands } from './brands.ts';

/**
 * Builds the closing sentence for one kind of device. The argument must bring its own determiner
 * and fit after "à": "cette mijoteuse" gives "Donnez un nom mémorable (et une icône) à cette
 * mijoteuse pour...". A phrase starting with "le" would not work, since French contracts "à le" to
 * "au". It is a const that is called while the object below is built, so it has to stay above it.
 */
const memorable = (device: string): string =>
  `Donnez un nom mémorable (et une icône) à ${device} pour facilement vous en souvenir à l'avenir.`;

/**
 * Keep the %@ markers when rewording: one stands for the network's name in the security warning,
 * the other for the network being joined. Several values hold HTML, such as line breaks, a
 * superscript and an accent entity, and would show their raw code if set as plain text. The
 * success text holds an empty span whose id, device_ssid, is the only handle for putting the code
 * between the brackets, so the id must survive translation. The escaped no-break space before a
 * question mark stops the mark from wrapping alone onto the next line. Both humidifier keys have
 * the same wording; change them in pairs.
 */
export const setup = {
  Welcome_GetStartedBtn: 'Commencer',
  Welcome_LearnMoreBtn: 'En savoir plus',
  Welcome_LabelText: 'Bienvenue dans Dalu. Contrôlez votre maison, où que vous soyez.',

  // The steps of the setup demo
  NameKey: `Modules ${company.name}`,
  TimerRule: 'Règle de minuterie',
  SetupInstructions_1_PlugMeIn: 'Branchez-moi',
  SetupInstructions_2_OpenSettings: 'Ouvrez les paramètres',
  SetupInstructions_3_TapWiFi: 'Appuyez sur Wi-Fi',
  SetupInstructions_4_SelectDaluNetwork: 'Sélectionnez le réseau Dalu',
  SetupInstructions_5_OpenDaluApp: "Ouvrez l'appli Dalu pour terminer la configuration.",
  SetupInstructions_Demo: 'Démo',
  SetupInstructions_FAQ: 'FAQ',

  // Appliances and the Vantor module
  SetupInstructions_1_Heater: 'Branchez votre radiateur',
  SetupInstructions_2_Heater: 'Mettez-le sous tension',
  SetupInstructions_3_Heater: 'Activez Dalu sur le radiateur',
  SetupInstructions_1_Humidifier: 'Branchez votre humidificateur',
  SetupInstructions_1_HumidifierB: 'Branchez votre humidificateur',
  SetupInstructions_1_AirPurifier: "Branchez votre purificateur d'air",
  SetupInstructions_1_Coffee: `Branchez le Cafetière${brands.ZuRodaze}`,
  RododOdo_SetupInstructions_1_PlugMeIn: 'Branchez votre mijoteuse Rodod-Odo<sup>MD</sup>',

  // Light switch
  SetupInstructions_0_WhatDevice: 'Quel appareil souhaitez-vous configurer\u00A0?',
  SetupInstructions_1_setupLS: 'Configurez votre interrupteur mural',
  SetupInstructions_1_installLS: 'Installez votre interrupteur mural.',
  SetupInstructions_1_seeBox: '(Voir les instructions fournies dans la boîte.)',
  SetupInstructions_1_ViewVideo: "Regarder la vidéo d'installation",

  // Camera
  TavrelSetupInstructions_1_PlugMeIn: 'Ouvrez les paramètres',
  TavrelSetupInstructions_3_SelectHomeNetwork: 'Sélectionnez votre réseau domestique',
  TavrelSetupInstructions_4_DownloadTavrelApp: "Téléchargez l'appli Tavrel",
  TavrelSetupInstructions_5_SelectTavrelNetwork: 'Sélectionnez le réseau Tavrel',
  TavrelSetupInstructions_6_OpenTavrel: "Ouvrez l'appli Tavrel",
  Tavrel_Download: 'Télécharger Tavrel',
  Tavrel_Getitnow: "Obtenir l'appli",
  Tavrel_Showmehow: 'Voir comment faire',
  Tavrel_Motion: 'Mouvement',
  Tavrel_Lotofmotion: 'Beaucoup de mouvement',
  Tavrel_MostMotions: 'La plupart des mouvements',
  Tavrel_Movements: 'Déplacements',
  Tavrel_LargerMotions: 'Mouvements amples',
  Tavrel_Launch: 'Ouvrir Tavrel',
  Tavrel_Appstore: 'Disponible sur le Play Store.',
  Tavrel_Setup: "Configurez cette caméra avec l'appli Tavrel.",
  Tavrel_Download_Setup: "Téléchargez l'appli Tavrel pour configurer cette caméra.",

  // Titles
  DaluLightSwitchSetup: english.DaluLightSwitchSetup,
  DaluSlowCookerSetup: 'Configuration de la mijoteuse Dalu',
  DaluHeaterSetup: 'Configuration du radiateur Dalu',
  DaluAirPurifierSetup: "Configuration du purificateur d'air Dalu",
  DaluHumidifierSetup: 'Dalu Humidificateur Setup',
  DaluHumidifierBSetup: 'Dalu Humidificateur Setup',
  DaluSwitchSetUp: 'Configuration de Dalu Switch',
  DaluSensorSetup: 'Configuration du détecteur Dalu',
  DaluMotionSetup: 'Configuration de Dalu Motion',

  // Choice of the home network
  SelectHomenetwork: 'Sélectionnez votre réseau domestique',
  SearchingForNetwork: 'Recherche de réseaux...',
  SetupPlugin_SecurityWarning: 'Avertissement de sécurité',
  SetupPlugin_UnsecureNetwork:
    "Le réseau '%@' n'est pas sécurisé.<br><br>Nous vous recommandons vivement de le protéger par un mot de passe afin de garder le contrôle de vos appareils Dalu.",
  SetupBabyMonitor_Title: "Configuration de l'écoute-bébé",
  SetupBabyMonitorPlugin_BabySetUpLabel: 'Cet écoute-bébé a sa propre appli.',
  SetupBabyMonitorPlugin_BabySetUpInstruction:
    " Pour le configurer, téléchargez l'appli de l'écoute-bébé sur le Play Store.",

  // Joining the home network. Its name follows the first text, and the third follows the name.
  Setup_Unsuccessful: "L'appli Dalu n'a pu se connecter &agrave;",
  Setup_Unsuccessful_OutOfRange: "Rapprochez l'appareil de votre routeur et réessayez.",
  Setup_Unsuccessful_BadPassword: 'Veuillez saisir à nouveau votre mot de passe.',
  Connecting: 'Connexion...',
  Setup_HomeConnect_AlertMessage:
    "L'appli Dalu tente de se connecter à %@. Cela peut prendre jusqu'à 60 secondes.",
  SetupWifiPassword_Title: 'Saisir le mot de passe',
  SetupWifiOther_Title: 'Autre réseau',

  // Done
  SetupSuccessful_Title: 'Configuration réussie',
  SetupSuccessful_NowConnectedToPlugin: "(code: <span id='device_ssid'></span>) connectée.",
  SetupSuccessful_SwitchSetupInstructions: memorable('cet interrupteur'),
  SetupSuccessful_SlowCookerSetupInstructions: memorable('cette mijoteuse'),
  SetupSuccessful_CoffeeMakerSetupInstructions: memorable('cette cafetière'),
  SetupSuccessful_HeaterSetupInstructions: memorable('ce radiateur'),
  SetupSuccessful_AirPurifierSetupInstructions: memorable("ce purificateur d'air"),
  SetupSuccessful_HumidifierSetupInstructions: memorable('cet humidificateur'),
  SetupSuccessful_HumidifierBSetupInstructions: memorable('cet humidificateur'),
  SetupSuccessful_SensorSetupInstructions: memorable('ce détecteur'),

  // The device's picture
  CannotOpenPhotoLibrary: 'Dalu ne peut pas ouvrir vos photos.',
  IconActionSheet_TakePhoto: 'Prendre une photo',
  IconActionSheet_ChooseExisting: 'Choisir une photo existante',
  IconActionSheet_Restore: "Rétablir l'icône par défaut",
};
