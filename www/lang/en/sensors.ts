import { company } from '../settings.ts';

/** The rule chooser, names of partner bulbs, groups that fail, and the Tamaru sensors. */
export const sensors = {
  // Rule chooser
  newCreateRuleTitle: 'I want to',
  ControlADevice: 'Control A Device',
  OnOffRuleNo: 'On/Off Rule No 1',
  untilOption: 'until',
  SaveConflictRuleDisabled: 'Existing Countdown Timer rules will be suspended and disabled.',

  // Sunrise and sunset in a conflict message
  SR: 'SR',
  SS: 'SS',

  // Partner bulbs, by their model code
  OSRAMSYLVANIA: 'Osram Lightify BR30',
  MRVL: 'Lightbulb',
  OSRAM: 'Color Light',
  IQBR30: 'Osram Lightify BR30',
  MZ100: 'Lightbulb',
  LIGHTIFYA19TUNABLEWHITE: 'Osram Lightify TW60',
  LIGHTIFYFLEXRGBW: 'Osram Lightify Flex RGBW',
  LIGHTIFYGARDENSPOTRGB: 'Osram Lightify Garden RGB',

  // Firmware
  UpdatePartiallyCompleteTitle: 'Update Partially Complete',
  UpdatePartiallyCompleteData: "Some of your Dalu devices couldn't be updated. Please try again.",
  updatingDaluLinkTitle: 'Updating Dalu Link',
  updatingDaluLinkDesc: 'Please do not unplug the Dalu Link until the update is complete.',
  FirmwareMsgDownload: 'Downloading...',
  FirmwareMsgDownloadSuccess: 'Downloaded',
  FirmwareMsgDownloadFailed: 'Download failed',
  FirmwareMsgUpgrading: 'Updating...',
  FirmwareMsgUpgraded: 'Updated',
  FirmwareMsgUpgradeFail: 'Update failed',
  FirmwareMsgInstalling: 'installing new firmware...',

  // What the Dalu Link refused
  LEDGrpcreationFails: 'Group creation failed!',
  LEDGrpdeletionFails: 'Group deletion failed!',
  LEDGrpOperationFail: "The group couldn't be changed. Please try again.",
  deletionFalied: "The device couldn't be deleted. Please try again.",
  deviceNotRemoved: "The device couldn't be removed. Please try again.",
  findBulbFail: "The light bulb couldn't be found. Please try again.",
  settingFriendlynameFailed: "The name couldn't be changed. Please try again.",
  imageUploadFail: "The picture couldn't be changed. Please try again.",
  OpenNetworkFail: "The Dalu Link couldn't look for new devices. Please try again.",
  LEDBulb_Unavailable_Messgage: 'Unavailable',
  SettingsNotSavedOnCloud: "Some settings weren't saved. Please try again.",

  // Setup of the sensors
  tamaru_Success_Title: 'Setup Successful',
  tamaru_Success_Device_Title: 'Sensors',
  tamaru_Success_Setting: 'Settings',
  product_related_info: `For product information and ${company.name} updates`,
  TamaruOnAccessibilityLabel: 'ON',
  TamaruOffAccessibilityLabel: 'OFF',
  TamaruGrpTitle: 'Doors and Windows',
  Tamaru_Door_Untried: 'Open or close it to try the sensor.',
  Tamaru_Door_Open: 'Open',
  Tamaru_Door_Closed: 'Closed',
  Tamaru_Test_Mode_Title: 'Start Test Mode',
  Tamaru_Test_Mode_Active_Title: 'Test Mode Is On',
  Tamaru_Test_Mode_Desc:
    'To help you find the best place, a light on the sensor shows when it senses an open door or window.',
  Tamaru_Test_Mode_Desc_PIR:
    'To help you find the best place, a light on the sensor shows when it senses motion.',
  Tamaru_Fobs_Title: 'Keychain Sensors',
  Tamaru_Fobs_Desc: 'Keychain sensors tell you who is home.',
  TamaruPirNotification: 'Motion Notifications',
  /** The chosen interval follows. */
  TamaruPirNotification_everymin: 'Notify no more than<br/> once every',
  TamaruPirNotification_everymin_desc: 'Get notified when this sensor senses motion.',

  // Emergency contacts
  TamaruEmergencyContacts: 'EMERGENCY CONTACTS',
  TamaruContact1: 'Contact 1',
  TamaruContact2: 'Contact 2',
  TamaruContact3: 'Contact 3',
  TamaruContactsTitle: 'Contacts',
  TamaruContactsDesc: 'Dalu would like to <br/> access your Contacts',
  TamaruContactAlert: 'This contact has no phone number. Please select another one.',
  TamaruAlarmEmergencyContactTitle: 'Select Contact',
  EmergencyContactsLoading: 'Loading your contacts...',

  // The phone leaves the device's network by itself
  autoswitch_header: 'Setup Needs Your Help',
  autoswitch_body:
    "Your phone switches networks automatically. Turn this feature off, then reconnect to the Dalu device's network.",
  autoswitch_scanningavailable_body:
    "Your phone is always scanning for Wi-Fi networks. Turn this feature off, then reconnect to the Dalu device's network.",
  autoswitch_both_body:
    "Your phone switches networks automatically and is always scanning for Wi-Fi networks. Turn both features off, then reconnect to the Dalu device's network.",
  autoswitch_help: "Here's How",
  autoswitch_cancel: 'Not Now',

  // Colors
  ColorTemperatureTitle: 'Color/Temperature',
  Color: 'COLOR',
  Temperature: 'TEMPERATURE',
  TTBTemperatureTitle: 'Color Temperature',
  TempDrawerLabel: 'Temperature',
  ColorTitle: 'Color',
  ColorPicker: 'Color Picker',
  ColorTemperature: 'Color Temperature',

  // What a sensor can report
  FobSensorArrivesorLeaves: 'arrives or leaves',
  FobSensorArrives: 'arrives',
  FobSensorLeaves: 'leaves',
  DoorWindowOpensorCloses: 'opens or closes',
  DoorWindowOpens: 'opens',
  DoorWindowCloses: 'closes',
  AlarmDeviceActiveStatus: 'Alarm detected',
  AlarmDeviceInActiveStatus: 'All quiet',
  // The time follows these three.
  FobDeviceActiveStatus: 'Home Since ',
  FobDeviceInActiveStatus: 'Away Since ',
  PirMotionSensed: 'Last motion ',

  // Rules with sensors
  KeyChainPresenceRule: 'Home/Away Rule',
  FobPresenceNotificationRule: 'Home/Away Notify Rule',
  RuleDetailTitle: 'Rule Details',
  EditKeyChainPresenceRule: 'Edit Home/Away Rule',
  KeychainButtonRuleTitle: 'With Home/Away Sensor button',
  KeychainButtonRule: 'Home/Away Button Rule',
  EditKeychainButtonRule: 'Edit Home/Away Button Rule',
  KeychainButtonSelected: 'Button is pressed',
  SwitchToggleSelected: 'Turns on or off',
  FobButtonRuleDisclaimer:
    'This rule works only while the keychain sensor is home and connected to the Dalu Link.',
  DoorWindowsMsg: 'Select the doors and windows for this rule.',
  DoorWindowNotifyRuleTitle: 'When a door/window opens or closes',
  DoorWindowNotificationRule: 'Door/Window Notify Rule',

  // The sensors, by their model number
  KX2413: 'Dalu Alarm Sensor',
  KX2412: 'Dalu Keychain Sensor',
  KX2414: 'Dalu Room Motion Sensor',
  KX2411: 'Dalu Door and Window Sensor',

  salesForceError: "Your report didn't reach us. Please try again.",

  // The phone's location service
  location_service_disabled: 'Location Services Are Off',
  location_service_description: 'Turn on location services in settings so Dalu can find your location.',
  ignore: 'Ignore',
  settings: 'Settings',
};
