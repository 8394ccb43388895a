/** The price of one kWh, and its currency. The edit page saves what is left here. */

import { digits, pickOnWheels } from '../../components/wheel_picker.ts';
import { items } from '../../lang/lang.ts';
import { actions } from '../common/constants/actions.ts';
import { costDigits, currencyOf } from '../common/energy.ts';
import { whole } from '../common/numbers.ts';
import { filePath } from '../common/pages.ts';
import { session } from '../common/storage.ts';
import { plainText } from '../common/text.ts';
import { isAway } from '../common/whereabouts.ts';
import { element, markup } from '../page/element.ts';
import { linkRow, setValue } from '../page/rows.ts';
import {
  CAPACITY,
  Cost,
  DEFAULT_CURRENCY_ID,
  decodeValue,
  getDefaltCost,
  idCurrency,
} from './energy/cost.ts';
import { askAtHome, readSwitch } from './energy/orlant.ts';
import { choose, LOADING, mayReset, reachSwitch, startSettingsPage } from './energy/screen.ts';

/** The cost as it shows, once it is known. */
let value: string | undefined;

/** It may be stored as a character reference. */
const symbol = () => plainText(session.DEVICE_EDIT_DALU_CURRENCY_SYMBOL.get() ?? '$');
const getCurrencyId = () => session.DEVICE_EDIT_DALU_CURRENCY.get() ?? DEFAULT_CURRENCY_ID;

const costRow = linkRow({ id: 'set_cost_per', label: markup(items.CostPerKWH) }, chooseCost);
const currencyRow = linkRow({ id: 'currency', label: markup(items.CurrencyLabel) }, chooseCurrency);

function draw(): void {
  costRow.disabled = value === undefined;
  setValue(costRow, value === undefined ? LOADING : symbol() + value);
  setValue(currencyRow, symbol());
}

function take(text: string): void {
  const cost = new Cost(text);
  session.DEVICE_EDIT_DALU_COST_PER_KWH.set(cost.encoded);
  value = cost.value;
  draw();
}

async function chooseCost(): Promise<void> {
  const units = costDigits(Number(value) * 1000, currencyOf(getCurrencyId())).whole;
  // One wheel for the units up to 99 leaves the others to small prices.
  const wheels = units > 2 ? { whole: units } : { whole: 1, top: 99 };
  const decimals = Math.max(0, CAPACITY - wheels.whole);
  const chosen = await pickOnWheels({
    title: plainText(items.EditCostPer_Title),
    scale: {
      ...digits({ ...wheels, decimals }),
      // From ten on, no digit is left for the last of them.
      allowed: cost => (cost < 10 ** CAPACITY ? cost : cost - (cost % 10)),
    },
    value: Math.round(Number(value) * 10 ** decimals),
  });
  if (chosen !== undefined) take((chosen / 10 ** decimals).toFixed(decimals));
}

async function chooseCurrency(): Promise<void> {
  const signs = [...idCurrency.keys()].map((sign): [string, string] => [sign, sign]);
  const sign = await choose({ id: 'currency_picker', title: items.CurrencyLabel }, signs, symbol());
  const id = idCurrency.get(sign ?? '');
  if (!sign || !id) return;
  session.DEVICE_EDIT_DALU_CURRENCY_SYMBOL.set(sign);
  session.DEVICE_EDIT_DALU_CURRENCY.set(id);
  draw();
}

async function readCost(): Promise<string> {
  if (isAway()) return (await readSwitch()).energyPerUnitCost;
  return (await askAtHome<{ EnergyPerUnitCost: string }>(actions.GET_ENERGY_PER_UNIT_COST)).EnergyPerUnitCost;
}

async function load(): Promise<void> {
  const encoded = session.DEVICE_EDIT_DALU_COST_PER_KWH.get() ?? (await readCost());
  if (Number.isNaN(whole(encoded))) throw new Error('The switch has told no cost.');
  // A reset may have come first.
  value ??= decodeValue(encoded);
  draw();
}

element('settings').append(costRow, currencyRow);
element('reset_to_default').onclick = async () => {
  if (await mayReset(items.CostPerResetToDefault_AlertMessage)) take(getDefaltCost(getCurrencyId()));
};
draw();

startSettingsPage({
  title: items.OrlantDataSubtitle,
  back: filePath.DEVICE_LIST_EDIT,
  onDeviceReady: () => reachSwitch(load),
});
