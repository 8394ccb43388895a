/** The price of one kWh: as people read it, and in the thousandths that it travels in. */
import { encodeCost } from '../../common/energy.ts';
import { defaultCountryForUnitCost, defaultEnergyCost } from '../../default_energy_cost.ts';

export const DEFAULT_CURRENCY_ID = '1';

/** The digits that a price is shown and chosen with. */
export const CAPACITY = 4;

/** The currencies' ids by their signs, in the picker's order. */
export const idCurrency = new Map([
  ['$', '1'],
  ['€', '4'],
  ['£', '3'],
  ['¥', '10'],
  ['₩', '13'],
  ['฿', '15'],
  ['₱', '7'],
]);

/** "50" is "0.050". */
export const decodeValue = (encoded: string | number): string =>
  String(encoded)
    .padStart(4, '0')
    .replace(/\d{3}$/, '.$&');

export class Cost {
  readonly value: string;
  readonly encoded: string;

  /** Takes digits with at most one point. Those behind it fill the capacity, and no more. */
  constructor(text: string) {
    const [units = '', fraction] = text.split('.');
    const room = Math.max(0, CAPACITY - units.length);
    const decimals = fraction?.padEnd(room, '0').slice(0, room);
    this.value = decimals ? `${units}.${decimals}` : units;
    this.encoded = String(encodeCost(this.value)).padStart(4, '0');
  }
}

const getDefaltCountryId = (currencyId: string) =>
  defaultCountryForUnitCost[currencyId] ?? defaultCountryForUnitCost[DEFAULT_CURRENCY_ID];

export function getDefaltCost(currencyId: string): string {
  const text = String(defaultEnergyCost[getDefaltCountryId(currencyId) ?? '']?.cost ?? 0.111);
  return text.includes('.') ? text : `${text}.00`;
}
