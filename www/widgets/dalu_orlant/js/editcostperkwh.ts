/*
 * Lets the person choose the currency and the price of a kWh, or go back to the currency's default
 * price. Price and currency are saved as a pair, so a change of one sends the other along as it
 * stands. The getters read the model each time, and no copy is kept here that could go stale.
 */
import { digits, pickOnWheels } from '../../../components/wheel_picker.ts';
import type { Bindings } from '../../../js/app/plugins/bindings.ts';
import { type Currency, costDigits, currencies, currencyOf, decodeCost } from '../../../js/common/energy.ts';
import template from '../templates/costPerkWh.hbs';
import { SettingScreen } from './setting_screen.ts';

/** The price of one kWh, and its currency. */
export class CostScreen extends SettingScreen {
  override template = template;
  override bindings: Bindings = {
    '.currencyRow b': {
      observe: 'currency',
      show: () => `${this.currency.sign} ${this.nameOf(this.currency.code)}`,
    },
    '.costRow b': { observe: 'energyPerUnitCost', show: cost => decodeCost(cost) || 0 },
  };

  override get viewName(): string {
    return 'costPerKwhPage noMainHeader';
  }

  override get events() {
    return {
      ...super.events,
      'tap .currencyRow': this.showCurrencyPopup,
      'tap .costRow': this.showCostPopup,
      'tap .reset': this.resetCost,
    };
  }

  private get currency(): Currency {
    return currencyOf(this.model.get('currency'));
  }

  /**
   * A price that isn't known counts as 0, which gives the picker a start and the comparison in
   * setEnergyPerUnitCost a number.
   */
  private get cost(): number {
    return this.model.number('energyPerUnitCost') || 0;
  }

  private nameOf(code: number): string {
    return this.i18n('editContext.currencyName', code);
  }

  /**
   * The price is not converted: 0.2 stays 0.2 under the new currency. Choosing the current one
   * again saves nothing.
   */
  private showCurrencyPopup(): void {
    this.choose(
      {
        title: this.i18n('editContext.title.currency'),
        popupClass: 'currencyOrlantPopup',
        options: currencies.map(({ code }) => ({
          code,
          name: this.nameOf(code),
          className: `currency-${code}`,
        })),
        current: this.currency.code,
      },
      code => code !== this.currency.code && this.saveCost(this.cost, code),
    );
  }

  private async showCostPopup(): Promise<void> {
    const cost = await pickOnWheels({
      title: 'Cost per kWh',
      className: 'wheelCost',
      scale: digits(costDigits(this.cost, this.currency)),
      value: this.cost,
    });
    // Tested against undefined, since 0 is a price that can be picked.
    if (cost !== undefined) this.setEnergyPerUnitCost(cost);
  }

  /**
   * Nothing changes until the person confirms.
   */
  private resetCost(): void {
    const title = this.i18n('editContext.alertMessage.resetDefault');
    const message = this.i18n('editContext.alertMessage.messageResetCost');
    this.ask({ title, message }, 'app:buttons.reset', () => this.saveDefaultHomeSettings());
  }

  /**
   * Reports the default to the model, then sets it as the price. If the price equals it already,
   * only the report takes place.
   */
  private saveDefaultHomeSettings(): void {
    const { defaultCost } = this.currency;
    this.model.report({ defaultEnergyPerUnitCost: defaultCost });
    this.setEnergyPerUnitCost(defaultCost);
  }

  private setEnergyPerUnitCost(cost: number): void {
    if (cost !== this.cost) this.saveCost(cost, this.currency.code);
  }

  private saveCost(energyPerUnitCost: number, code: number): void {
    // The codes are numbers in this class, but the currency is saved as text.
    this.saveAction({ energyPerUnitCost, currency: String(code) });
  }
}
