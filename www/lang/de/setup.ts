import { setup as english } from '../en/setup.ts';
import { company } from '../settings.ts';

const memorable = (device: string): string =>
  `Geben Sie diesem ${device} am besten einen einprägsamen Namen, damit Sie ihn später leicht wiedererkennen.`;

export const setup = {
  Welcome_GetStartedBtn: 'Los geht’s',
  Welcome_LearnMoreBtn: 'Mehr erfahren',
  Welcome_LabelText: 'Willkommen bei Dalu. Steuern Sie Ihr Zuhause von überall.',

  NameKey: `${company.name} Plug-Ins`,
  TimerRule: 'Timer-Regel',
  SetupInstructions_1_PlugMeIn: 'Stecken Sie mich ein',
  SetupInstructions_2_OpenSettings: 'Öffnen Sie die Einstellungen',
  SetupInstructions_3_TapWiFi: 'Tippen Sie auf WLAN',
  SetupInstructions_4_SelectDaluNetwork: 'Wählen Sie das Dalu-Netzwerk',
  SetupInstructions_5_OpenDaluApp: 'Öffnen Sie die Dalu App, um die Einrichtung abzuschließen.',
  SetupInstructions_Demo: english.SetupInstructions_Demo,
  SetupInstructions_FAQ: english.SetupInstructions_FAQ,

  RododOdo_SetupInstructions_1_PlugMeIn: english.RododOdo_SetupInstructions_1_PlugMeIn,

  SetupInstructions_0_WhatDevice: 'Welches Gerät möchten Sie heute einrichten?',
  SetupInstructions_1_setupLS: 'Richten Sie Ihren Light Switch ein',
  SetupInstructions_1_installLS: 'Installieren Sie Ihren Light Switch.',
  SetupInstructions_1_seeBox: '(Die Anleitung liegt in der Verpackung.)',
  SetupInstructions_1_ViewVideo: 'Installationsvideo ansehen',

  TavrelSetupInstructions_1_PlugMeIn: 'Öffnen Sie die Einstellungen',
  TavrelSetupInstructions_3_SelectHomeNetwork: 'Wählen Sie Ihr Heimnetzwerk',
  TavrelSetupInstructions_4_DownloadTavrelApp: 'Laden Sie die Tavrel-App herunter',
  TavrelSetupInstructions_5_SelectTavrelNetwork: 'Wählen Sie das Tavrel-Netzwerk',
  TavrelSetupInstructions_6_OpenTavrel: 'Öffnen Sie die Tavrel-App',
  Tavrel_Download: 'Tavrel herunterladen',
  Tavrel_Getitnow: 'Jetzt laden',
  Tavrel_Showmehow: 'So geht’s',
  Tavrel_Motion: 'Bewegung',
  Tavrel_MostMotions: 'Die meisten Bewegungen',
  Tavrel_Movements: 'Bewegungen',
  Tavrel_LargerMotions: 'Größere Bewegungen',
  Tavrel_Launch: 'Tavrel öffnen',
  Tavrel_Appstore: 'Im Play Store erhältlich.',
  Tavrel_Setup: 'Richten Sie diese Kamera mit der Tavrel-App ein.',
  Tavrel_Download_Setup: 'Laden Sie die Tavrel-App herunter, um diese Kamera einzurichten.',

  DaluLightSwitchSetup: 'Dalu Light Switch einrichten',
  DaluSwitchSetUp: english.DaluSwitchSetUp,
  DaluSensorSetup: english.DaluSensorSetup,
  DaluMotionSetup: 'Dalu Motion einrichten',
  DaluOrlantSetup: english.DaluOrlantSetup,

  SelectHomenetwork: 'Wählen Sie Ihr Heimnetzwerk',
  SearchingForNetwork: 'Suche nach Netzwerken...',
  SetupPlugin_SecurityWarning: 'Sicherheitswarnung',
  SetupPlugin_UnsecureNetwork:
    'Dieses Netzwerk ist nicht gesichert. Schützen Sie Ihr Netzwerk und Ihre Geräte mit einem WLAN-Passwort vor Unbefugten. Möchten Sie sich trotzdem verbinden?',
  SetupBabyMonitor_Title: 'Babyfon einrichten',
  SetupBabyMonitorPlugin_BabySetUpLabel: 'Dieses Babyfon hat eine eigene App.',
  SetupBabyMonitorPlugin_BabySetUpInstruction:
    ' Laden Sie die App „Babyfon“ aus dem Play Store, um es einzurichten.',

  Setup_Unsuccessful: 'Die Dalu App konnte keine Verbindung herstellen mit',
  Setup_Unsuccessful_OutOfRange:
    'Bitte bringen Sie das Gerät näher an Ihren Router und versuchen Sie es erneut.',
  Setup_Unsuccessful_BadPassword: 'Bitte geben Sie Ihr Passwort erneut ein.',
  Connecting: 'Verbindung wird hergestellt...',
  Setup_HomeConnect_AlertMessage:
    'Die Dalu App versucht, sich mit folgendem Gerät zu verbinden: %@. Das kann bis zu 60 Sekunden dauern.',
  SetupWifiPassword_Title: 'Passwort eingeben',
  SetupWifiOther_Title: 'Anderes Netzwerk',

  SetupSuccessful_Title: 'Einrichtung erfolgreich',
  SetupSuccessful_NowConnectedToPlugin: "(ID: <span id='device_ssid'></span>) ist jetzt verbunden.",
  SetupSuccessful_SwitchSetupInstructions: memorable('Switch'),
  SetupSuccessful_SensorSetupInstructions: memorable('Sensor'),

  CannotOpenPhotoLibrary: 'Dalu kann Ihre Fotos nicht öffnen.',
  IconActionSheet_TakePhoto: 'Foto aufnehmen',
  IconActionSheet_ChooseExisting: 'Vorhandenes Foto auswählen',
  IconActionSheet_Restore: 'Standard-Icon wiederherstellen',
};
