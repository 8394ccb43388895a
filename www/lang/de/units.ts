import { units as english } from '../en/units.ts';

const { CurrencyLabel, ...sameAsEnglish } = english;

export const units = sameAsEnglish;
