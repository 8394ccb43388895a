/*
 * Provides the Italian wording for setting up a device: plugging it in, joining its network,
 * choosing the home network, then naming it and giving it a picture. Fixed strings sit beside
 * values composed while the module loads from the company name, the Vantor brand name, two English
 * instructions and a small sentence builder. All three imported tables must therefore be ready
 * before this one is evaluated. Afterwards the composed entries no longer follow their sources.
 * Network names and similar details are known only at run time, so their places are left open for
 * the caller to fill.
 */
import { texts as english } from '../en.ts';
import { company } from '../settings.ts';
import { brands } from './brands.ts';

/**
 * Builds the naming advice shown after setup, so that its wording is kept in one place for every
 * kind of device. The argument must be an Italian phrase that can follow "a" unchanged, which is
 * why callers pass "questo" or "questa" with the noun: "questa stufa" gives "Dai a questa stufa un
 * nome facile da ricordare...". A phrase with an article, such as "il sensore", would give "a il
 * sensore" where Italian needs "al sensore". The rest of the sentence doesn't depend on gender, so
 * masculine and feminine nouns both work. It has to stay above the table, which calls it while
 * being built.
 */
const memorable = (device: string): string =>
  `Dai a ${device} un nome facile da ricordare, così saprai sempre di che cosa si tratta.`;

/**
 * The five steps from SetupInstructions_1_PlugMeIn to SetupInstructions_5_OpenDaluApp match the
 * spoken labels in status.ts that say "Passaggio 1 di 5" and so on, so adding or reordering a step
 * means changing both. In SetupPlugin_UnsecureNetwork the marker stands for the network: with Casa
 * it reads "La rete 'Casa' non è protetta." Setup_Unsuccessful has no trailing space, so the
 * caller adds the gap before the name. SetupSuccessful_NowConnectedToPlugin contains an empty
 * element with the id device_ssid, to be filled once the text is in the page; rename the id only
 * together with the code that looks it up.
 */
export const setup = {
  Welcome_GetStartedBtn: 'Inizia',
  Welcome_LearnMoreBtn: 'Scopri di più',
  Welcome_LabelText: 'Ti diamo il benvenuto in Dalu. Controlla la tua casa ovunque ti trovi.',

  // The steps of the setup demo
  NameKey: `Plug-in ${company.name}`,
  TimerRule: 'Regola timer',
  SetupInstructions_1_PlugMeIn: 'Collegami alla presa',
  SetupInstructions_2_OpenSettings: 'Apri le Impostazioni',
  SetupInstructions_3_TapWiFi: 'Tocca Wi-Fi',
  SetupInstructions_4_SelectDaluNetwork: 'Seleziona la rete Dalu',
  SetupInstructions_5_OpenDaluApp: "Apri l'app Dalu per completare la configurazione.",
  SetupInstructions_Demo: 'Demo',
  SetupInstructions_FAQ: 'Domande frequenti',

  // Appliances and the Vantor module
  SetupInstructions_1_Heater: 'Collega la stufa alla presa',
  SetupInstructions_2_Heater: 'Accendila',
  SetupInstructions_3_Heater: 'Abilita Dalu sulla stufa',
  SetupInstructions_1_Humidifier: "Collega l'umidificatore alla presa",
  SetupInstructions_1_HumidifierB: "Collega l'umidificatore alla presa",
  SetupInstructions_1_AirPurifier: "Collega il purificatore d'aria alla presa",
  SetupInstructions_1_Coffee: english.SetupInstructions_1_Coffee,
  RododOdo_SetupInstructions_1_PlugMeIn: english.RododOdo_SetupInstructions_1_PlugMeIn,
  Vantor_SetupInstructions_1_PlugMeIn: `Collega ${brands.Vantor} alla presa`,

  // Light switch
  SetupInstructions_0_WhatDevice: 'Quale dispositivo vuoi configurare?',
  SetupInstructions_1_setupLS: "Configura l'interruttore di luce",
  SetupInstructions_1_installLS: "Installa l'interruttore di luce.",
  SetupInstructions_1_seeBox: '(Vedi le istruzioni nella confezione.)',
  SetupInstructions_1_ViewVideo: 'Guarda il video di installazione',

  // Camera
  TavrelSetupInstructions_1_PlugMeIn: 'Apri le Impostazioni',
  TavrelSetupInstructions_3_SelectHomeNetwork: 'Seleziona la tua rete domestica',
  TavrelSetupInstructions_4_DownloadTavrelApp: "Scarica l'app Tavrel",
  TavrelSetupInstructions_5_SelectTavrelNetwork: 'Seleziona la rete Tavrel',
  TavrelSetupInstructions_6_OpenTavrel: "Apri l'app Tavrel",
  Tavrel_Download: 'Scarica Tavrel',
  Tavrel_Getitnow: 'Scaricala ora',
  Tavrel_Showmehow: 'Mostrami come',
  Tavrel_Motion: 'Movimento',
  Tavrel_Lotofmotion: 'Molto movimento',
  Tavrel_MostMotions: 'Quasi tutti i movimenti',
  Tavrel_Movements: 'Spostamenti',
  Tavrel_LargerMotions: 'Movimenti ampi',
  Tavrel_Launch: 'Apri Tavrel',
  Tavrel_Appstore: 'Disponibile sul Play Store.',
  Tavrel_Setup: "Configura questa videocamera con l'app Tavrel.",
  Tavrel_Download_Setup: "Scarica l'app Tavrel per configurare questa videocamera.",

  // Titles
  DaluLightSwitchSetup: "Configura l'Interruttore di luce Dalu",
  DaluSlowCookerSetup: 'Configura la pentola elettrica Dalu',
  DaluHeaterSetup: 'Configura la stufa Dalu',
  DaluAirPurifierSetup: "Configura il purificatore d'aria Dalu",
  DaluHumidifierSetup: "Configura l'umidificatore Dalu",
  DaluHumidifierBSetup: "Configura l'umidificatore Dalu",
  DaluCoffeeMakerSetup: 'Configura la caffettiera Dalu',
  DaluSwitchSetUp: "Configura l'Interruttore Dalu",
  DaluSensorSetup: 'Configura il sensore Dalu',
  DaluVantorSetUp: `Configura ${brands.Vantor}`,
  DaluMotionSetup: 'Configura il Sensore di movimento Dalu',
  DaluOrlantSetup: 'Configura Dalu Orlant',

  // Choice of the home network
  SelectHomenetwork: 'Seleziona la tua rete domestica',
  SearchingForNetwork: 'Ricerca delle reti...',
  SetupPlugin_SecurityWarning: 'Avviso di sicurezza',
  SetupPlugin_UnsecureNetwork:
    "La rete '%@' non è protetta.<br><br>Ti consigliamo vivamente di proteggerla con una password per mantenere il controllo dei tuoi dispositivi Dalu.",
  SetupBabyMonitor_Title: 'Configura il baby monitor',
  SetupBabyMonitorPlugin_BabySetUpLabel: "Questo baby monitor ha un'app dedicata.",
  SetupBabyMonitorPlugin_BabySetUpInstruction:
    "Per configurarlo, scarica l'app del baby monitor dal Play Store.",

  // Joining the home network. Its name follows the first text, and the third follows the name.
  Setup_Unsuccessful: "L'app Dalu non è riuscita a connettersi a",
  Setup_Unsuccessful_OutOfRange: 'Avvicina il dispositivo al router e riprova.',
  Setup_Unsuccessful_BadPassword: 'Prova a inserire di nuovo la password.',
  Setup_Unsupported_PasswordChars:
    "Al momento Dalu non supporta le password che contengono uno di questi caratteri: , &ltspace&gt '",
  Connecting: 'Connessione...',
  Setup_HomeConnect_AlertMessage:
    "L'app Dalu sta tentando di connettersi a %@. Possono volerci fino a 60 secondi.",
  SetupWifiPassword_Title: 'Inserisci la password',
  SetupWifiOther_Title: 'Altra rete',

  // Done
  SetupSuccessful_Title: 'Configurazione riuscita',
  SetupSuccessful_NowConnectedToPlugin: "(ID:<span id='device_ssid'></span>) è ora connesso.",
  SetupSuccessful_SwitchSetupInstructions: memorable('questo interruttore'),
  SetupSuccessful_SlowCookerSetupInstructions: memorable('questa pentola elettrica'),
  SetupSuccessful_CoffeeMakerSetupInstructions: memorable('questa caffettiera'),
  SetupSuccessful_HeaterSetupInstructions: memorable('questa stufa'),
  SetupSuccessful_AirPurifierSetupInstructions: memorable("questo purificatore d'aria"),
  SetupSuccessful_HumidifierSetupInstructions: memorable('questo Humidifier'),
  SetupSuccessful_HumidifierBSetupInstructions: memorable('questo Humidifier'),
  SetupSuccessful_VantorSetupInstructions: memorable('questo Vantor'),
  SetupSuccessful_SensorSetupInstructions: memorable('questo sensore'),
  SetupSuccessful_BridgeSetupInstructions: memorable('questo interruttore'),

  // The device's picture
  CannotOpenPhotoLibrary: 'Dalu non può aprire le tue foto.',
  IconActionSheet_TakePhoto: 'Scatta una foto',
  IconActionSheet_ChooseExisting: 'Scegli una foto esistente',
  IconActionSheet_Restore: "Ripristina l'icona predefinita",
};
