import type { EngineRule } from '../../../js/app/libs/rulesEngine/rule.ts';
import { getBlobStorageData, setBlobStorageData } from '../../../js/app/libs/smartDevicePlugin.ts';
import { openOutside, siteLink } from '../../../js/app/mixins/appliance/links.ts';
import { ApplianceModel, required } from '../../../js/app/mixins/appliance/model.ts';
import { clamp } from '../../../js/common/numbers.ts';
import defaultRules from '../rulesTemplate/defaultRules.json';

/** The minutes that a new filter lasts, by its kind. Kind 0 is the answer that no new one went in. */
export const filterLifeArray = [0, 129_600, 129_600, 129_600, 475_200, 475_200, 129_600, 129_600];

export const SHOP_WINDOW = 'Air purifier new filters';

export class Model extends ApplianceModel {
  override defaults() {
    return {
      /** Off, low, medium, high, auto. */
      mode: 0,
      ionizer: 0,
      /** Poor, moderate, good. */
      airQuality: 0,
      /** Minutes. */
      filterLife: 472_688,
      filterPresent: 1,
      expiredFilterTime: 1,
      brandName: 'Videro',
      /** The purifier keeps it for the app, and knows nothing of it itself. */
      filterType: 1,
      /** What the power button switches on to. */
      lastMode: 1,
      retailerUrl: siteLink('__maker__/embed/en-us/dalu-air/filterpurchase'),
      defaultFriendlyName: '',
    };
  }

  override validation = required(
    'mode',
    'ionizer',
    'airQuality',
    'filterLife',
    'expiredFilterTime',
    'filterPresent',
    'brandName',
  );

  override getDefaultRules: EngineRule[] = defaultRules;

  override initialize(): void {
    this.recall('lastMode');
    this.on('change:mode', () => {
      if (this.whole('mode')) this.report({ lastMode: this.whole('mode') });
    });
  }

  get hasFilters(): boolean {
    return this.whole('filterPresent') !== 0;
  }

  /** The full life of the filter that is in. */
  get filterTime(): number {
    return filterLifeArray[this.whole('filterType')] ?? 0;
  }

  /** A filter of which nobody knows how long it lasts is never said to be used up. */
  get filterPercent(): number {
    const percent = Math.round((this.whole('filterLife') * 100) / this.filterTime);
    return Number.isFinite(percent) ? clamp(percent, 0, 100) : 100;
  }

  /** The kind is stored only with the new life: one without the other would give a wrong percentage. */
  async changeFilter(filterType: number): Promise<void> {
    const filterLife = filterLifeArray[filterType];
    if (filterLife && (await this.choose({ filterLife, filterType }))) await this.setBlobStorageCall();
  }

  /** The percentage is rounded, and at 0 % a filter may have days left. */
  get isUsedUp(): boolean {
    return this.filterTime > 0 && this.whole('filterLife') <= 0;
  }

  orderFilters(): void {
    openOutside(this.brandLink('purchasefilterLink'), SHOP_WINDOW);
  }

  showFilterHelp(): void {
    openOutside(this.brandLink('changefilterLink'), 'Air purifier');
  }

  async getBlobStorageCall(): Promise<void> {
    try {
      const { data } = await getBlobStorageData(this.get('udn'), this.pick('filterType'));
      for (const [name, { value }] of Object.entries((data ?? {}) as Record<string, { value: unknown }>))
        if (/filterType/i.test(name)) this.report({ filterType: Number(value) });
    } catch (reason) {
      console.warn("The purifier didn't tell the kind of its filter.", reason);
    }
  }

  private async setBlobStorageCall(): Promise<void> {
    await setBlobStorageData(this.get('udn'), this.pick('filterType')).catch(reason =>
      console.warn("The purifier didn't keep the kind of its filter.", reason),
    );
  }
}
