import { pick } from 'underscore';
import { timing as english } from '../en/timing.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'sun', 'time', 'Start', 'End', 'SunSet', 'SunRise', 'locationLabel', 'LocationPrompt', 'ValidatingCity',
  'NoCityFound', 'CitySelectedMessage', 'sunriseRuleInfo', 'turnYourDevicesOnOrOff', 'dontAllow',
  'FirmwareNotSupportingForSunsetAlert',
]);

export const timing = {
  ...sameInEnglish,

  youHaveSetTheLocation:
    "You've set '%Location' as the location of your devices. You can change this in settings.",
  askAllowAccessLocation: 'Dalu would like to use your current location.',
  FirmwareNotSupportingForMotionAlert:
    'Sn&iacute;ma&#269; pohybu Dalu pot&#345;ebuje aktualizaci firmwaru, aby mohl spolupracovat s vyp&iacute;na&#269;em Dalu. Nov&eacute; pravidlo bude deaktivov&aacute;no do dokon&#269;en&iacute; aktualizace.',
};
