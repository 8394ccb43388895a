/** What stands in the texts and belongs to the maker and its partners, not to the app. */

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

/** Web sites, without a trailing slash. */
export const sites = {
  maker: 'https://www.morvex.example',
  community: 'https://community.morvex.example',
  videos: 'https://videos.example',
  automation: 'https://ifttt.example',
  rododOdo: 'https://www.rodod-odo.example',
  zuRodaze: 'https://www.zu-rodaze.example',
  videro: 'https://www.videro.example',
  doruvovuTelvarn: 'https://www.doruvovu.example',
  quindel: 'https://www.quindel.example',
};

export const privacyPolicy = `${sites.maker}/us/privacypolicy/`;

/** A page of the maker's help site; `language` as in "en-us". */
export const helpPage = (language: string, topic: string): string =>
  `${sites.maker}/embed/${language}/dalu/android/${topic}`;

/** Where the web-automation service links an account. The app puts the PIN in the place of "@@@". */
export const activationPage = `${sites.automation}/dalu_activate?dalupin=@@@&done_url=dalu://status=0`;
