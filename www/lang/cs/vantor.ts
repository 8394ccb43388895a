import { vantor as english } from '../en/vantor.ts';

export const vantor = {
  ...english,
};
