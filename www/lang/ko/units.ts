/*
 * Shows the English units on Korean pages, copied into a separate object.
 */
import { units as english } from '../en/units.ts';

export const units = { ...english };
