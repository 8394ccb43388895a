import { serialNumberOf, type Values } from '../../../common/device_record.ts';
import { whole } from '../../../common/numbers.ts';
import { keep, local } from '../../../common/storage.ts';
import { DaluDeviceModel } from '../../extensions/models/devicemodel.ts';
import type { EngineRule } from '../../libs/rulesEngine/rule.ts';
import { siteLink } from './links.ts';

/** The `validation` of a model: these are the appliance's own, and none is saved without a value. */
export const required = (...names: string[]): Values =>
  Object.fromEntries(names.map(name => [name, { required: true }]));

interface Attribute {
  name: string;
  value: unknown;
}

export class ApplianceModel extends DaluDeviceModel {
  override getDefaultRules: readonly EngineRule[] = [];

  override get setCommand(): string {
    return 'SetAttributes';
  }
  override get getCommand(): string {
    return 'GetAttributes';
  }

  /** Appliances report numbers as texts. */
  whole(name: string): number {
    return whole(this.get(name));
  }

  /** The cloud service lists attributes by name and value, and its names begin with a capital. */
  override mapToLocal(values: Values): Values {
    const lists = values['attributeLists'] as { attribute?: Attribute | Attribute[] } | undefined;
    for (const { name, value } of [lists?.attribute ?? []].flat())
      values[name.replace(/^./, first => first.toLowerCase())] = value;
    return values;
  }

  /** Has these as they last were, also before this start: what a person has set doesn't grow old. */
  protected recall(...names: string[]): void {
    const setting = local.lastSetting(this.get('udn'));
    this.report({ ...setting.get() });
    this.on(names.map(name => `change:${name}`).join(' '), () => keep(setting, this.pick(names)));
  }

  /** Keeps what only the widget knows. At its next start only the coffee maker reads it again. */
  keep(values: Values): void {
    this.report(values);
    this.saveToCache();
  }

  /** The address that the widget's texts have in that group for the appliance's brand. */
  brandLink(group: string): string {
    return siteLink(this.i18n(group, this.get('brandName')));
  }

  /** Fills `retailerUrl` with the shop that sells filters for this very appliance. */
  async getRetailerUrl(fallback = this.brandLink('purchasefilterLink')): Promise<void> {
    const serialNumber = this.get('serialNumber') || serialNumberOf(this.baseObject.information.udn);
    const device = { pluginId: '', macAddress: '', serialNumber };
    try {
      const { pluginDetails } = await this.sandbox.SerializationTracking.getUrl({ device });
      const retailer = pluginDetails?.pluginDetail?.retailer;
      this.keep({ retailerUrl: retailer?.url || retailer?.partnerUrl || fallback });
    } catch {
      this.report({ retailerUrl: fallback });
    }
  }

  // The samples in the widget's folder. Nothing in the app needs the last three.

  override url = (): string => this.sample('device.json');
  statusUrl = (): string => this.sample('data.json');
  rulesUrl = (): string => this.sample('rules.json');
  remoteStatusUrl = (): string => this.sample('status.xml');

  private sample(file: string): string {
    return `widgets/${this.sandbox.name}/mocks/${file}`;
  }
}
