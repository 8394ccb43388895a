/*
 * Builds one flat object of English texts, and its values are plain strings. They are worked out
 * once, when the module loads, so the two constants before the object have to be initialised
 * before it. Some entries take a brand name from the imported table through a template, while
 * others have the name written into the text, so a change in that table reaches only the first
 * kind. Line breaks also come in two forms: several texts carry HTML break tags and one carries a
 * newline character, so a text moved to another key must suit the way that key is displayed.
 */
import { brands } from './brands.ts';

/**
 * Two keys share this sentence, AnotherDaluLink_description and connectNewDeviceToExisting, so an
 * edit here changes both. If one of them ever needs its own wording, give that key its own literal
 * instead of changing this one. The short sentence that goes with it is not shared:
 * AnotherDaluLink_heading and onlyNeedDaluLink each spell it out, the first with a break tag in
 * the middle, so new wording there has to be entered twice.
 */
const oneLinkIsEnough =
  'You can connect new devices to the Dalu Link you already have or connect all of your devices to the New Dalu Link.';

/**
 * Puts the device name behind a fixed beginning and one space, so settingUp('Heater') gives
 * 'Setting Up your Heater'. The name goes in unchanged: capitals and inner spacing are up to the
 * caller. Where a caller puts a brand directly before a word, as for the brewer and the slow
 * cooker, this function adds nothing between the two. The calls run while the object is being
 * built, so readers of the headings get finished strings and never call this themselves. Both
 * humidifier keys pass the same name and end up with the same heading.
 */
const settingUp = (device: string): string => `Setting Up your ${device}`;

/** Bulbs and the Dalu Link they hang on, and the setup chooser that shows them among the other devices. */
export const lighting = {
  // Setup
  Add: 'Add',
  Scan: 'Scan Again',
  DefaultName_daluLed: 'Dalu LED',
  findandpairNewdevice: 'Add Dalu Link Devices',
  gradientValue: 'Gradient Value',
  findBulb: 'Find Bulb',
  EditGroup_Title: 'Lighting Group',
  LedSetup_Title: 'Your Dalu Link is set up.',
  DaluBridgeSetup: 'Dalu Link Setup',
  Successful_Title: 'Success',
  LedDeviceNotFound: 'Light bulb not found',

  // Sleep timer
  sleepFader: 'Sleep Fader',
  goToSleep: 'Go to sleep',
  oneMin: '1m',
  fiveMin: '5m',
  tenMin: '10m',
  fifteenMin: '15m',
  thirtyMin: '30m',
  fourtyFiveMin: '45m',
  oneHour: '1H',
  custom: 'Custom',

  // Days from Sunday on
  DailyDetailsOrdchg: 'Sun-Mon-Tue-Wed-Thu-Fri-Sat',
  WeekendsDetailsOrdchg: 'Sun-Sat',

  // Groups
  RemoveDevice: 'Device ungrouped',
  DeletingGroup: 'Deleting group...',
  RefreshDeviceList: 'Refreshing device list...',
  breakThisGroup: 'Remove this group?',
  remove: 'Remove',
  deviceRemovedFromGroup: 'The device was removed from the group.',
  onlyTwoDevicesInGroup:
    'There are only 2 devices in this group.\nRemoving one of them removes the group and its rules.',
  bulbNotPresent: 'Light bulb not found',
  groupNotPresent: 'Group not found',
  daluLinkNotPresent: 'Dalu Link not found',
  /** What a light bulb without a name is called. */
  dimmableLight: 'Lightbulb',
  delete: 'Delete',
  iconServiceFailure: "The icon couldn't be changed. Please try again.",
  setUp: 'SETUP',
  LedSetup_Add_New_Device_Title: 'Add New Devices',
  KitKatWarningTitle: 'Android KitKat',
  KitKatWarningMessage:
    'The Dalu app has known problems on Android KitKat: finding and saving device rules may not work as expected.',

  // Appliances
  HeaterString: 'Heater',
  HumidifierString: 'Humidifier',
  HumidifierBString: 'Humidifier',
  AirPurifierString: 'Air Purifier',
  CoffeeMakerString: 'Brewer',
  RododOdoString: 'Slow Cooker',

  // Setup chooser
  heater_setup_heading: settingUp('Heater'),
  humidifier_setup_heading: settingUp('Humidifier'),
  humidifierB_setup_heading: settingUp('Humidifier'),
  air_purifier_setup_heading: settingUp('Air Purifier'),
  coffee_maker_setup_heading: settingUp(`${brands.ZuRodaze}Brewer`),
  light_switch_setup_heading: settingUp('Light Switch'),
  switch_motion_setup_heading: settingUp('Switch or Sensor'),
  vantor_setup_heading: settingUp(brands.Vantor),
  led_setup_heading: settingUp('LED Lightbulb'),
  slow_cooker_setup_heading: settingUp(`${brands.RododOdo}Slow Cooker`),
  connect_to_wifi_heading: 'Connecting your Dalu to WiFi',
  demoLedSwitch: 'Dalu <br> LED Lightbulbs',
  led_setup_step1: 'Plug in your Dalu Link',
  led_setup_step2: 'Screw in your light bulbs',
  led_setup_step3: 'Turn the light switch on',
  demoPageSwitchorMotion: 'Dalu <br> Switch/Orlant',
  demoPageLightSwitch: 'Dalu <br> Light Switch',
  demoPageRodododo: `${brands.RododOdo}<br/> Slow Cooker`,
  demoPageVantor: `${brands.Dalu}<br/> Vantor`,
  checkBulb: 'Check Bulb',
  picture: 'Picture',

  // A second Dalu Link
  Continue_Existing: 'Use Existing Dalu Link',
  Delete_Existing: 'Use New Dalu Link',
  Cancel_Setup: 'Cancel Setup',
  AnotherDaluLink_heading: 'You only need one Dalu Link <br/>on your network.',
  AnotherDaluLink_description: oneLinkIsEnough,
  Device_Not_Compatible_Title: 'Devices Not Compatible',
  Device_Not_Compatible_Desc: "These devices won't work together until you update their firmware.",
  Led_Device_Type: 'LEDBulb',
  addDaluLinkDevice: 'Add Dalu Link Devices',
  onlyNeedDaluLink: 'You only need one Dalu Link on your network.',
  connectNewDeviceToExisting: oneLinkIsEnough,

  // Looking for new devices. The third text follows the second directly.
  scaningForDevices: 'Scanning for devices...',
  scanAgain: 'Scan again',
  scanMessage0: 'Are your Dalu Link devices plugged in and switched on?',
  scanMessage1: ' Some devices must be switched off for 2 seconds and on again to pair.',
  scanMessage2: 'Then scan again.',
  deviceDetected: 'Devices Detected:',
  unableToDetect: 'No devices detected',
  Led_EditDevice_DeviceID: 'Dalu ID:',
  groupIcon: 'Group Icon',
  groupName: 'Group Name',
  addChecked: 'Add Checked',

  // The Dalu Link doesn't answer
  checkDaluLink: "The Dalu Link isn't responding",
  notResponding: 'Try unplugging it and plugging it back in',
  checkDaluLinkNew: "This Dalu isn't responding",
  notRespondingNew: 'Try unplugging it and plugging it back in',

  // Tile and drawer
  remaining: 'Remaining',
  groupedBulbs: 'Grouped light bulbs',
  unavailableBulb: 'Unavailable light bulbs',
  enter: 'Enter',
  fadeIn: 'Fade in',
  fadeOut: 'Fade out',
  brightness: 'Brightness',
  onOption: 'On',
  offOption: 'Off',
  deviceUngrouped: 'Device ungrouped',
  editDragBulb: 'While editing, drag one light bulb onto another to group them.',
  toAddMoreDaluLink: "To add a Dalu Link device, select 'Add Dalu Link Devices' in the More tab.",

  // Firmware update
  upgradeStarted: 'The update has started.',
  upgrade5minute: 'This can take up to 5 minutes.',
  notPowerOffLink: 'Please do not unplug the Dalu Link until the update is complete.',
  notPowerOffSwitch: 'Please leave the light switch on until the update is complete.',
  notPowerOffBulbs: 'Please do not unscrew the light bulbs until the update is complete.',
  upgradeFinished: 'Your Dalu Link or light bulbs may turn off for a moment to complete the update.',
  default: 'Default',
};
