import { brands as english } from '../en/brands.ts';

export const brands = {
  Vantor: english.Vantor,
};
