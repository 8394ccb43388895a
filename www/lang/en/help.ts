import { brands } from './brands.ts';

const step = (number: number, text: string): string =>
  `<span class='step_title'>Step ${number} </span> ${text}`;

/** Getting a device and a phone to meet, and what the app asks the person for. */
export const help = {
  // Wi-Fi troubleshooting
  Troubleshooting_Instructions: 'Wi-Fi Troubleshooting',
  Troubleshooting_Instructions_Start: 'If your Dalu device does not connect to your Wi-Fi, try these steps:',
  Troubleshooting_Instructions_Step1: step(
    1,
    "Check your router's security type. Dalu works with WPA, WPA2 and WEP. If you change this setting, set up your Dalu device again.",
  ),
  Troubleshooting_Instructions_Step2: step(
    2,
    'Make sure your router broadcasts its network name, and use a WPA2 password of 8 to 63 letters and numbers, without spaces or symbols.',
  ),
  Troubleshooting_Instructions_Step3: step(
    3,
    'Repeat the setup.<br><br>NOTE: Routers limit the number of connected devices. You may need to disconnect another device first.',
  ),
  Troubleshooting_Instructions_Step4: step(
    4,
    "Move your Dalu device closer to your router.<br><br>NOTE: Keep your router's firmware up to date.<br><br>NOTE: Walls and furniture between the two shorten the range of your Wi-Fi.",
  ),
  Troubleshooting_Instructions_Step5: step(
    5,
    'If your router filters MAC addresses, turn the filter off during setup.',
  ),
  Troubleshooting_Instructions_Step6: step(
    6,
    'Close the Dalu app and open it again.<br><br>NOTE: Make sure the app is really closed, and not just in the background.',
  ),
  Troubleshooting_Instructions_Step7: step(
    7,
    'Reset your Dalu device: hold its Restore button for 5 seconds. On a Dalu Switch, hold the button while you plug it in and for 15 seconds more.<br><br>NOTE: Your Dalu device takes 45 seconds to restart.',
  ),

  // Settings and device details
  moreLocationOptional: "Location <span class='font_12 link_gray'>(Optional)</span>",
  moreEmailOptional: "Email <span class='font_12 link_gray'>(Optional)</span>",
  temperatureLabel: 'Temperature Units',
  sensorIsNotPresent: 'Sensor not found',
  pleaseTypeValidDeviceName: 'Please enter a valid device name.',
  pleaseEnterDeviceName: 'Please enter a device name.',
  select_photo: 'Select Photo',
  /** The rule's page fills in the number. */
  valueMinutes: "<span id='time_interval'>5</span> Minutes",

  iftttActivationRequiredMessage: 'Activating IFTTT requires Remote Access. To enable this, go to More.',

  // Feedback by email
  tellus_email_subject: 'Dalu Android Help',
  tellus_email_heading: 'This info helps us with troubleshooting. Please do not change or delete it.',
  tellus_email_android_version: 'Android version',
  tellus_email_model_number: 'Android Phone Model Number',
  tellus_email_dalu_version: 'Dalu App Version',

  // Menu and progress
  app_name: 'Dalu',
  hiddenNetwork: 'Hidden Network',
  help: 'Help',
  Clear: 'Clear',
  loadingMessage: 'Loading...',
  Processing: 'Processing…',

  // The network fails during setup
  networkError: 'Network error',
  connectionFailureContent: "We couldn't connect to your Dalu device. Please try again.",
  networkLost: 'Network lost',
  connectionLostContent: "We've lost connection with your Dalu device. Please try again.",
  setupFailedContent: 'Setup failed. Please Try Again',
  CouldNotFindOut: "Dalu couldn't find this out. Please try again.",
  networkDisconnectUnExcepectedMessage: 'The network was disconnected unexpectedly. Please try again.',
  networkSecuredWith: 'Secured with',

  // Setup demo
  SetupInstructions_close: 'Close',
  SetupInstructions_previous: 'Previous',
  SetupInstructions_next: 'Next',
  SetupInstructions_play: 'Play',
  demoSwitchorMotion: 'Switch/Motion',
  demoHeater: 'Heater',
  demoCoffeeMaker: `${brands.ZuRodaze}Brewer`,
  demoHumidifier: 'Humidifier',
  demoHumidifierB: 'Humidifier',
  demoAirPurifier: 'Air Purifier',
  demoRodododo: 'Slow Cooker',
  demoLightSwitch: 'Light Switch',
  WatchTheSetupVideo: 'Watch the Setup Video',

  // The phone isn't on the network of a new device
  PleaseConnect_DaluDevice_Setup: 'Connect to your Dalu device to set it up.',
  getStartedCompleteSetupMessage:
    'To finish setup, select the Dalu network in your Wi-Fi settings, then open this app again.',
  OpenWiFiSettings: 'Open Wi-Fi Settings',
  NoDaluDevicesFound: 'No Dalu Devices Found',
  noDaluDeviceSetupMessage:
    'Plug in your Dalu device, select its network in your Wi-Fi settings, then open this app again.',

  // The phone is on no network
  currentlyNotConnected_network: 'You&rsquo;re currently not connected to a network.',
  notConnect_connectManually:
    "If your phone doesn't connect by itself, select your network in the Wi-Fi settings.",
  stillHavingTroubleMessage: "Still having trouble? Turn your phone's Wi-Fi off and on again.",
  ConnectToWiFi: 'Connect to Wi-Fi',
  AreYouConnected: 'Are you connected?',
  Wifi3G4G: 'Wi-Fi/3G/4G',

  // The new device can't be found
  sorryNoDalu: "Sorry, we couldn't find your Dalu device.",
  OpenAndroidSetting: 'Open Android Settings',
  TapWifi: 'Tap Wi-Fi',
  SelectHomeNetwork: 'Select you home Network',
  RelaunchApp: 'Open the Dalu app again',
};
