import { pick } from 'underscore';
import { setup as english } from '../en/setup.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'Welcome_LearnMoreBtn', 'Welcome_LabelText', 'NameKey', 'TimerRule', 'SetupInstructions_1_PlugMeIn',
  'SetupInstructions_2_OpenSettings', 'SetupInstructions_3_TapWiFi', 'SetupInstructions_4_SelectDaluNetwork',
  'SetupInstructions_5_OpenDaluApp', 'SetupInstructions_Demo', 'SetupInstructions_FAQ',
  'TavrelSetupInstructions_1_PlugMeIn', 'TavrelSetupInstructions_3_SelectHomeNetwork',
  'TavrelSetupInstructions_4_DownloadTavrelApp', 'TavrelSetupInstructions_5_SelectTavrelNetwork',
  'TavrelSetupInstructions_6_OpenTavrel', 'Tavrel_Download', 'Tavrel_Getitnow', 'Tavrel_Showmehow',
  'Tavrel_Motion', 'Tavrel_Lotofmotion', 'Tavrel_MostMotions', 'Tavrel_Movements', 'Tavrel_LargerMotions',
  'Tavrel_Launch', 'Tavrel_Setup', 'Tavrel_Download_Setup', 'DaluLightSwitchSetup', 'DaluSwitchSetUp',
  'DaluSensorSetup', 'DaluMotionSetup', 'DaluOrlantSetup', 'SelectHomenetwork', 'SearchingForNetwork',
  'SetupPlugin_SecurityWarning', 'SetupBabyMonitor_Title', 'SetupBabyMonitorPlugin_BabySetUpLabel',
  'SetupBabyMonitorPlugin_BabySetUpInstruction', 'Setup_Unsuccessful', 'Setup_Unsuccessful_OutOfRange',
  'Setup_Unsuccessful_BadPassword', 'Connecting', 'Setup_HomeConnect_AlertMessage',
  'SetupWifiPassword_Title', 'SetupWifiOther_Title', 'SetupSuccessful_Title',
  'SetupSuccessful_SwitchSetupInstructions', 'SetupSuccessful_SensorSetupInstructions',
  'CannotOpenPhotoLibrary', 'IconActionSheet_TakePhoto', 'IconActionSheet_ChooseExisting',
  'IconActionSheet_Restore',
]);

export const setup = {
  ...sameInEnglish,

  Welcome_GetStartedBtn: earlier.Welcome_GetStartedBtn,
  RododOdo_SetupInstructions_1_PlugMeIn: english.RododOdo_SetupInstructions_1_PlugMeIn,
  SetupInstructions_0_WhatDevice: 'Jak&eacute; za&#345;&iacute;zen&iacute; dnes nastavujete?',
  SetupInstructions_1_setupLS: 'Nastaven&iacute; vyp&iacute;na&#269;e',
  SetupInstructions_1_installLS: 'Instalace vyp&iacute;na&#269;e.',
  SetupInstructions_1_seeBox: '(viz pokyny v balen&iacute;)',
  SetupInstructions_1_ViewVideo: 'Shl&eacute;dnout instala&#269;n&iacute; video',
  Tavrel_Appstore: earlier.Tavrel_Appstore,
  SetupPlugin_UnsecureNetwork: earlier.SetupPlugin_UnsecureNetwork,
  SetupSuccessful_NowConnectedToPlugin: "(ID: <span name='device_ssid'></span>) is now connected.",
};
