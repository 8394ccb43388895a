const untilThen = 'Your rule will be disabled until the upgrade is complete.';

const locationNeeded =
  'To turn your devices on or off at sunrise and sunset, Dalu needs to know their location.';

const citySelected = "You've set '%@' as the location of your devices. You can change this in settings.";

/** When a rule starts and ends, by the clock or by the sun, and where the devices are. */
export const timing = {
  sun: 'sun',
  time: 'time',
  Start: 'Start',
  End: 'End',
  SunSet: 'Sunset',
  SunRise: 'Sunrise',
  After: 'After',
  Before: 'Before',
  TabStartTime: 'startTime',
  TabEndTime: 'endTime',
  AroundSunSet: 'Around sunset',
  AroundSunRise: 'Around sunrise',

  // Before and after sunrise and sunset
  Exactly: 'exactly',
  FifteenMinsBefore: '15 m<br>before',
  ThirtyMinsBefore: '30 m<br>before',
  FortyFiveMinsBefore: '45 m<br>before',
  FifteenMinsAfter: '15 m<br>after',
  ThirtyMinsAfter: '30 m<br>after',
  FortyFiveMinsAfter: '45 m<br>after',
  Custom: 'Custom',

  // Auto-off timer
  OneMin: '1 m',
  FiveMins: '5 m',
  TenMins: '10 m',
  FifteenMins: '15 m',
  ThirtyMins: '30 m',
  FortyFiveMins: '45 m',
  Onehour: '1 hr',

  // Where the devices are
  locationLabel: 'Location',
  LocationPrompt: 'Find and select your city.',
  ValidatingCity: 'Looking for your city...',
  NoCityFound: 'City not found. Please check the name and try again.',
  CitySelectedMessage: citySelected,
  youHaveSetTheLocation: citySelected,
  changingLocationNotSupported: "Changing the location isn't supported yet.",
  sunriseRuleInfo: locationNeeded,
  turnYourDevicesOnOrOff: locationNeeded,
  askAllowAccessLocation: locationNeeded,
  SetLocationAtHome: "Dalu uses your phone's location as your home's. Please set it while you're at home.",
  NoSunTimes: "The times of sunrise and sunset can't be found for your location. Please set a time instead.",
  dontAllow: "Don't Allow",

  // Old firmware
  FirmwareNotSupportingForSunsetAlert: `Your devices need a firmware upgrade before they can do sunset/ sunrise timing. ${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `Your Dalu Motion needs a firmware upgrade before it can work with the Dalu Light Switch. ${untilThen}`,
  FirmwareNotSupportingForVantorSensorAlert: `Your Vantor needs a firmware upgrade before it can use its sensor in rules. ${untilThen}`,
};
