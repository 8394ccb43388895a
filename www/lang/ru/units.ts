import { units as english } from '../en/units.ts';

export const units = {
  Power_Unit: english.Power_Unit,
};
