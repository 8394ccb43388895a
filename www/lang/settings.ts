/** What stands in the texts and belongs to the maker and its partners, not to the app. */
import { settings } from '../js/common/settings.ts';

export const company = {
  name: 'Morvex',
  legalName: 'Morvex, Inc.',
  /** Whose law the licence is under, and where its courts are. */
  state: 'Delaware',
  courts: 'Wilmington, Delaware',
  /** The most that the maker pays under the licence. */
  liabilityCap: 'fifty U.S. dollars ($50.00)',
  /** The same sum, for the licences in other languages. */
  liabilityDollars: 50,
};

/** Mailboxes that people write to. */
export const mailboxes = {
  support: 'support@morvex.example',
  supportUK: 'support-uk@morvex.example',
  supportFR: 'support-fr@morvex.example',
  supportRU: 'support-ru@morvex.example',
  supportCZ: 'support-cz@morvex.example',
  supportDE: 'support-de@morvex.example',
  supportES: 'support-es@morvex.example',
  /** Shows the form of an address. */
  example: 'name@example.com',
};

/** Web sites, without a trailing slash: those of both apps, and those that only these texts name. */
export const sites = {
  ...settings.sites,
  videos: 'https://videos.example',
  automation: 'https://ifttt.example',
  rododOdo: 'https://www.rodod-odo.example',
  quindel: 'https://www.quindel.example',
};

export const privacyPolicy = `${sites.maker}/us/privacypolicy/`;

/** A page of the maker's help site; `language` as in "en-us". */
export const helpPage = (language: string, topic: string): string =>
  `${sites.maker}/embed/${language}/dalu/android/${topic}`;

/** Where the web-automation service links an account. The app puts the PIN in the place of "@@@". */
export const activationPage = `${sites.automation}/dalu_activate?dalupin=@@@&done_url=dalu://status=0`;
