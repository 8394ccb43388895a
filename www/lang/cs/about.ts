import { pick } from 'underscore';
import { about as english } from '../en/about.ts';
import { texts as earlier } from '../en_UK.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'SwitchinfoLabel', 'AppVersionLabel', 'AboutAndSettingsSetUpOneAlert', 'FirmwareVersions_string',
  'LegalLabel', 'WarrantyTextLink', 'RegulatoryTextLink', 'GPLTextLink', 'MoreInfoIFTTT',
]);

export const about = {
  ...sameInEnglish,

  EmailLabel: earlier.EmailLabel,
};
