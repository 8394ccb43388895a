import { currencies, decodeCost } from './common/energy.ts';

/** By currency: the country whose price stands for it, as its number in ISO 3166-1. */
export const defaultCountryForUnitCost: Partial<Record<string, string>> = {
  1: '840',
  3: '826',
  4: '276',
  7: '608',
  10: '392',
  13: '410',
  15: '764',
};

/** By country: the price of one kWh. The switch's widget resets to the same. */
export const defaultEnergyCost: Partial<Record<string, { cost: number }>> = Object.fromEntries(
  currencies.map(({ code, defaultCost }) => [
    defaultCountryForUnitCost[code],
    { cost: decodeCost(defaultCost) },
  ]),
);
