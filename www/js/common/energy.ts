/** The energy switch's codes and units, which its widget and the settings pages must agree on. */
import { whole } from './numbers.ts';

/** In standby the relay is closed, and the appliance draws no more than the threshold. */
export const powerStates = { OFF: 0, ON: 1, STANDBY: 8 } as const;

/** Power is counted in milliwatts. */
export const DEFAULT_THRESHOLD = 8000;

/** Whole watts. The switch can't tell less than two from none. */
export const formatPowerValue = (milliwatts: number): string =>
  milliwatts < 2000 ? '< 2' : String(Math.round(milliwatts / 1000));

export interface Currency {
  code: number;
  sign: string;
  defaultCost: number;
}

export const currencies: readonly Currency[] = [
  { code: 1, sign: '$', defaultCost: 111 },
  { code: 3, sign: '£', defaultCost: 256 },
  { code: 4, sign: '€', defaultCost: 135 },
  { code: 7, sign: '₱', defaultCost: 21_550 },
  { code: 10, sign: '¥', defaultCost: 120_000 },
  { code: 13, sign: '₩', defaultCost: 259 },
  { code: 15, sign: '฿', defaultCost: 1983 },
];

/** A code that nobody knows counts as dollars. */
export const currencyOf = (code: unknown): Currency =>
  currencies.find(currency => currency.code === whole(code)) ?? currencies[0]!;

/** The switch keeps the price of one kWh in thousandths of its currency. */
export const encodeCost = (price: number | string): number => Math.round(Number(price) * 1000);

export const decodeCost = (cost: unknown): number => Number.parseFloat(String(cost)) / 1000;

/** The digits that it takes to set this cost, and a usual one in its currency. */
export const costDigits = (cost: number, { defaultCost }: Currency) => ({
  whole: String(Math.floor(Math.max(cost, defaultCost) / 1000)).length,
  decimals: 3,
});

export const exportTypes = { NOW: 0, DAILY: 1, WEEKLY: 2, MONTHLY: 3, OFF: 4 } as const;

export const exportIntervals: readonly number[] = [
  exportTypes.DAILY,
  exportTypes.WEEKLY,
  exportTypes.MONTHLY,
];

export const isScheduled = (exportType: unknown): boolean => exportIntervals.includes(whole(exportType));
