import { pick } from 'underscore';
import { units as english } from '../en/units.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'DateTime_AM', 'DateTime_PM', 'DateTime_yesterday', 'DateTime_month0', 'DateTime_month1',
  'DateTime_month2', 'DateTime_month3', 'DateTime_month4', 'DateTime_month5', 'DateTime_month6',
  'DateTime_month7', 'DateTime_month8', 'DateTime_month9', 'DateTime_month10', 'DateTime_month11',
  'DateTime_sec', 'DateTime_min', 'DateTime_h', 'DateTime_day', 'DateTime_days', 'Currency_Sign',
  'Currency_Cent_Sign', 'Power_Unit',
]);

export const units = {
  ...sameInEnglish,
};
