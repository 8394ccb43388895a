import { ask } from '../../../common/bridge.ts';
import { plugins } from '../../../common/constants/services.ts';
import type { DeviceRecord } from '../../../common/device_record.ts';
import { settings } from '../../../common/settings.ts';
import { parseXml, readElement, writeXml, type XmlRecord } from '../../../common/xml.ts';
import { isWeb } from '../../features/app/platform.ts';
import type { Model } from '../../plugins/view.overrides.ts';

/** Which device a link is wanted for. Only the serial number has to be filled in. */
export interface Query {
  device: { pluginId: string; macAddress: string; serialNumber: string };
}

export interface RetailerDetails {
  pluginDetails?: { pluginDetail?: { retailer?: { url?: string; partnerUrl?: string } } };
}

const IN_BROWSER = writeXml({ pluginDetails: { pluginDetail: { retailer: { url: settings.sites.maker } } } });

/** These addresses come from outside and are opened with one tap. */
const safeLink = (address?: string): string => (/^https?:\/\//i.test(address ?? '') ? address! : '');

/** Where a device's owner can buy new filters for it, as the service side knows by its serial number. */
export class Tracking {
  constructor(private options: { sandbox: { model: Model & { baseObject?: DeviceRecord } } }) {}

  /** Rejects when there is no answer or none that tells of a retailer. */
  async getUrl({ device }: Query): Promise<RetailerDetails> {
    const { model } = this.options.sandbox;
    const { pluginId, macAddress, serialNumber } = device;
    const deviceDetails = writeXml({ devices: { device: { pluginId, macAddress, serialNumber } } });
    const mac = model.get('macAddress') || model.baseObject?.information.mac;
    const sent = { data: { deviceDetails }, macAddress: mac ?? '' };
    const args = [model.get('udn'), '', 'GetRetailerDetails', sent, 'xml'];
    const answer = isWeb()
      ? IN_BROWSER
      : (await ask<string>(plugins.DALU_SMART_DEVICE, 'callActionRemote', args)) || '';
    const root = parseXml(answer)?.documentElement;
    if (!root) throw answer;
    const details: RetailerDetails & XmlRecord = { [root.nodeName]: readElement(root) };
    if (root.nodeName === 'error') throw details;
    const retailer = details.pluginDetails?.pluginDetail?.retailer;
    if (retailer)
      Object.assign(retailer, { url: safeLink(retailer.url), partnerUrl: safeLink(retailer.partnerUrl) });
    return details;
  }
}
