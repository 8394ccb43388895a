import { company } from '../settings.ts';
import { brands } from './brands.ts';

const memorable = (device: string): string =>
  `Consider giving this ${device} a memorable name to easily remember what it is in the future.`;

/** From the welcome screen to a device that is set up. */
export const setup = {
  Welcome_GetStartedBtn: 'Get Started',
  Welcome_LearnMoreBtn: 'Learn More',
  Welcome_LabelText: 'Welcome to Dalu. Control your home from anywhere.',

  // The steps of the setup demo
  NameKey: `${company.name} Plug-ins`,
  TimerRule: 'Timer Rule',
  SetupInstructions_1_PlugMeIn: 'Plug Me In',
  SetupInstructions_2_OpenSettings: 'Open Settings',
  SetupInstructions_3_TapWiFi: 'Tap WiFi',
  SetupInstructions_4_SelectDaluNetwork: 'Select the Dalu Network',
  SetupInstructions_5_OpenDaluApp: 'Open the Dalu app to complete the setup.',
  SetupInstructions_Demo: 'Demo',
  SetupInstructions_FAQ: 'FAQ',

  // Appliances and the Vantor module
  SetupInstructions_1_Heater: 'Plug in your Heater',
  SetupInstructions_2_Heater: 'Turn the power on',
  SetupInstructions_3_Heater: 'Enable Dalu on the Heater',
  SetupInstructions_1_Humidifier: 'Plug in your Humidifier',
  SetupInstructions_1_HumidifierB: 'Plug in your Humidifier',
  SetupInstructions_1_AirPurifier: 'Plug in your Air Purifier',
  SetupInstructions_1_Coffee: `Plug in your ${brands.ZuRodaze}Brewer`,
  RododOdo_SetupInstructions_1_PlugMeIn: `Plug in your ${brands.RododOdo}Slow Cooker`,
  Vantor_SetupInstructions_1_PlugMeIn: `Plug in your ${brands.Vantor}`,

  // Light switch
  SetupInstructions_0_WhatDevice: 'What device are you setting up today?',
  SetupInstructions_1_setupLS: 'Set up your Light Switch',
  SetupInstructions_1_installLS: 'Install your Light Switch.',
  SetupInstructions_1_seeBox: '(See the instructions in the box.)',
  SetupInstructions_1_ViewVideo: 'Watch the installation video',

  // Camera
  TavrelSetupInstructions_1_PlugMeIn: 'Open Settings',
  TavrelSetupInstructions_3_SelectHomeNetwork: 'Select your home network',
  TavrelSetupInstructions_4_DownloadTavrelApp: 'Download the Tavrel app',
  TavrelSetupInstructions_5_SelectTavrelNetwork: 'Select the Tavrel network',
  TavrelSetupInstructions_6_OpenTavrel: 'Open the Tavrel app',
  Tavrel_Download: 'Download Tavrel',
  Tavrel_Getitnow: 'Get It Now',
  Tavrel_Showmehow: 'Show Me How',
  Tavrel_Motion: 'Motion',
  Tavrel_Lotofmotion: 'A lot of motion',
  Tavrel_MostMotions: 'Most motion',
  Tavrel_Movements: 'Movement',
  Tavrel_LargerMotions: 'Larger motion',
  Tavrel_Launch: 'Open Tavrel',
  Tavrel_Appstore: 'Available on the Play Store.',
  Tavrel_Setup: 'Set up this camera with the Tavrel app.',
  Tavrel_Download_Setup: 'Get the Tavrel app to set up this camera.',

  // Titles
  DaluLightSwitchSetup: 'Dalu Light Switch Setup',
  DaluSlowCookerSetup: 'Dalu Slow Cooker Setup',
  DaluHeaterSetup: 'Dalu Heater Setup',
  DaluAirPurifierSetup: 'Dalu Air Purifier Setup',
  DaluHumidifierSetup: 'Dalu Humidifier Setup',
  DaluHumidifierBSetup: 'Dalu Humidifier Setup',
  DaluCoffeeMakerSetup: 'Dalu Coffee Maker Setup',
  DaluSwitchSetUp: 'Dalu Switch Setup',
  DaluSensorSetup: 'Dalu Sensor Setup',
  DaluVantorSetUp: `${brands.Vantor} Setup`,
  DaluMotionSetup: 'Dalu Motion Setup',
  DaluOrlantSetup: 'Dalu Orlant Setup',

  // Choice of the home network
  SelectHomenetwork: 'Select your home network',
  SearchingForNetwork: 'Looking for networks...',
  SetupPlugin_SecurityWarning: 'Security Warning',
  SetupPlugin_UnsecureNetwork:
    "The network '%@' is unsecured.<br><br>We strongly recommend protecting your network with a password to secure control over your Dalu devices.",
  SetupBabyMonitor_Title: 'Baby Monitor Setup',
  SetupBabyMonitorPlugin_BabySetUpLabel: 'This baby monitor has an app of its own.',
  SetupBabyMonitorPlugin_BabySetUpInstruction: 'Get the baby monitor app from the Play Store to set it up.',

  // Joining the home network. Its name follows the first text, and the third follows the name.
  Setup_Unsuccessful: 'The Dalu App was unable to connect to',
  Setup_Unsuccessful_OutOfRange: 'Please move the device closer to your router and try again.',
  Setup_Unsuccessful_BadPassword: 'Please try re-entering your password.',
  Setup_Unsupported_PasswordChars:
    "We're sorry, but Dalu currently doesn't support passwords that contain any of these characters: , &lt;space&gt; '",
  Connecting: 'Connecting...',
  Setup_HomeConnect_AlertMessage:
    'The Dalu App is attempting to connect to %@. This may take up to 60 seconds.',
  SetupWifiPassword_Title: 'Enter Password',
  SetupWifiOther_Title: 'Other Network',

  // Done
  SetupSuccessful_Title: 'Setup Successful',
  SetupSuccessful_NowConnectedToPlugin: "(ID:<span id='device_ssid'></span>) is now connected.",
  SetupSuccessful_SwitchSetupInstructions: memorable('switch'),
  SetupSuccessful_SlowCookerSetupInstructions: memorable('slow cooker'),
  SetupSuccessful_CoffeeMakerSetupInstructions: memorable('coffee maker'),
  SetupSuccessful_HeaterSetupInstructions: memorable('heater'),
  SetupSuccessful_AirPurifierSetupInstructions: memorable('air purifier'),
  SetupSuccessful_HumidifierSetupInstructions: memorable('humidifier'),
  SetupSuccessful_HumidifierBSetupInstructions: memorable('humidifier'),
  SetupSuccessful_VantorSetupInstructions: memorable('Vantor'),
  SetupSuccessful_SensorSetupInstructions: memorable('sensor'),
  SetupSuccessful_BridgeSetupInstructions: memorable('switch'),

  // The device's picture
  CannotOpenPhotoLibrary: 'Dalu cannot open your photos.',
  IconActionSheet_TakePhoto: 'Take a Photo',
  IconActionSheet_ChooseExisting: 'Choose an Existing Photo',
  IconActionSheet_Restore: 'Restore the Default Icon',
};
