import { timing as english } from '../en/timing.ts';

const untilThen = 'Ihre Regel bleibt deaktiviert, bis das Update abgeschlossen ist.';

const locationNeeded =
  'Um Ihre Geräte bei Sonnenaufgang und Sonnenuntergang ein- oder auszuschalten, muss Dalu deren Standort kennen.';

const citySelected =
  "Sie haben '%@' als Standort Ihrer Ger&auml;te eingestellt. Sie können ihn in den Einstellungen ändern.";

export const timing = {
  sun: 'Sonne',
  time: 'Uhrzeit',
  Start: english.Start,
  End: 'Ende',
  SunSet: 'Sonnenuntergang',
  SunRise: 'Sonnenaufgang',

  Exactly: 'genau',
  FifteenMinsBefore: '15 min<br>fr&uuml;her',
  ThirtyMinsBefore: '30 min<br>fr&uuml;her',
  FortyFiveMinsBefore: '45 min<br>fr&uuml;her',
  FifteenMinsAfter: '15 min<br>sp&auml;ter',
  ThirtyMinsAfter: '30 min<br>sp&auml;ter',
  FortyFiveMinsAfter: '45 min<br>sp&auml;ter',
  Custom: 'Benutzerdefiniert',

  locationLabel: 'Standort',
  LocationPrompt: 'Suchen Sie Ihre Stadt und wählen Sie sie aus.',
  ValidatingCity: 'Suche nach Ihrer Stadt...',
  NoCityFound: 'Stadt nicht gefunden. Bitte prüfen Sie den Namen und versuchen Sie es erneut.',
  CitySelectedMessage: citySelected,
  youHaveSetTheLocation: citySelected,
  changingLocationNotSupported: 'Der Standort lässt sich derzeit noch nicht ändern.',
  sunriseRuleInfo: locationNeeded,
  turnYourDevicesOnOrOff: locationNeeded,
  askAllowAccessLocation: "'Dalu' M&ouml;chten Sie Ihren aktuellen Standort verwenden",
  dontAllow: 'Nicht erlauben',

  FirmwareNotSupportingForSunsetAlert: `Ihre Geräte brauchen ein Firmware-Update, um bei Sonnenaufgang oder Sonnenuntergang zu schalten. ${untilThen}`,
  FirmwareNotSupportingForMotionAlert: `Ihr Dalu Motion braucht ein Firmware-Update, um mit dem Dalu Light Switch zusammenzuarbeiten. ${untilThen}`,
  SetLocationAtHome:
    'Dalu übernimmt den Standort Ihres Smartphones für Ihr Zuhause. Bitte legen Sie ihn fest, wenn Sie zu Hause sind.',
  NoSunTimes:
    'Für Ihren Standort lassen sich Sonnenaufgang und Sonnenuntergang nicht ermitteln. Bitte legen Sie eine Uhrzeit fest.',
};
