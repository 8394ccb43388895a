import { pick } from 'underscore';
import { general as english } from '../en/general.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'Done', 'Back', 'Cancel', 'Yes', 'Password', 'ShowPasswordSwitchText', 'NetworkName', 'Security', 'Other',
  'On', 'Off', 'OnOff', 'Set', 'OnAt', 'OffAt',
]);

export const general = {
  ...sameInEnglish,
};
