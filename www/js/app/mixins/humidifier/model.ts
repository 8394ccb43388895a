import type { Values } from '../../../common/device_record.ts';
import type { EngineRule } from '../../libs/rulesEngine/rule.ts';
import { openOutside } from '../appliance/links.ts';
import { ApplianceModel, required } from '../appliance/model.ts';
import { forgetReminders } from './reminders.ts';
import defaultRules from './rulesTemplate/defaultRules.json';

const NEW_FILTER = 60_480;
const MAX_HUMIDITY = 4;

/** What every humidifier says of itself. */
export const reported = {
  /** 0 is off. */
  fanMode: 0,
  /** 45, 50, 55 and 60 %, and as much as it can. */
  desiredHumidity: MAX_HUMIDITY,
  currentHumidity: 0,
  waterAdvise: 0,
  noWater: 0,
  filterLife: NEW_FILTER,
  expiredFilterTime: 0,
};

export interface Variant {
  /** What rules call the speeds, from `fanMode` 1 up. */
  speeds: readonly string[];
  ruleName: string;
  /** The names under which the model holds what the power button switches on to. */
  last: { fanMode: string; desiredHumidity: string };
}

export abstract class HumidifierModel extends ApplianceModel {
  abstract get variant(): Variant;
  /** Where filters are sold, and where it is told how to change them. */
  protected abstract get shopLink(): string;
  protected abstract get helpLink(): string;

  /** A new filter's life shows, and the humidifier has yet to take it. */
  isResetting = false;

  override defaults(): Values {
    const { speeds, last } = this.variant;
    return {
      ...reported,
      [last.fanMode]: speeds.length,
      [last.desiredHumidity]: MAX_HUMIDITY,
      defaultFriendlyName: '',
    };
  }

  override validation = required(...Object.keys(reported));
  override getDefaultRules = defaultRules as EngineRule[];

  override initialize(): void {
    this.recall(this.variant.last.fanMode);
    this.on('change:fanMode change:desiredHumidity', () => this.remember());
  }

  /** From the fastest down, each with its `fanMode` and its word in rules. */
  get speedMenu(): { fanMode: number; word: string; key: string }[] {
    return this.variant.speeds
      .map((word, index) => ({ fanMode: index + 1, word, key: `fanMode.${index + 1}` }))
      .reverse();
  }

  /** What the power button switches on to. */
  get lastSetting(): { fanMode: number; desiredHumidity: number } {
    const { speeds, last } = this.variant;
    const fanMode = this.whole(last.fanMode);
    return fanMode
      ? { fanMode, desiredHumidity: this.whole(last.desiredHumidity) }
      : { fanMode: speeds.length, desiredHumidity: MAX_HUMIDITY };
  }

  get filterPercent(): number {
    return Math.trunc((this.whole('filterLife') * 100) / NEW_FILTER);
  }

  /** The old filter's reminders go only when the humidifier knows of the new one. */
  async resetFilter(delay = 0): Promise<void> {
    this.isResetting = true;
    if (await this.choose({ filterLife: NEW_FILTER }, delay)) forgetReminders(this.sandbox);
    this.isResetting = false;
  }

  orderFilters(): void {
    openOutside(this.shopLink, 'test');
  }

  showFilterHelp(): void {
    openOutside(this.helpLink, 'test');
  }

  private remember(): void {
    const { last } = this.variant;
    const fanMode = this.whole('fanMode');
    this.report({ [last.desiredHumidity]: this.whole('desiredHumidity') });
    if (fanMode > 0) this.report({ [last.fanMode]: fanMode });
  }
}
