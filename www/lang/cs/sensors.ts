import { pick } from 'underscore';
import { sensors as english } from '../en/sensors.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'autoswitch_header', 'autoswitch_body', 'autoswitch_scanningavailable_body', 'autoswitch_both_body',
  'autoswitch_help', 'autoswitch_cancel',
]);

export const sensors = {
  ...sameInEnglish,
};
