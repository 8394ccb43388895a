import { textOf } from '../../lang/lang.ts';
import { SmartAppliances } from '../common/constants/device_types.ts';
import { type ApplianceRecord, local, session } from '../common/storage.ts';
import { escapeMarkup } from '../common/text.ts';
import { isAway } from '../common/whereabouts.ts';
import { textIn } from '../common/xml.ts';
import { asName } from '../util/device_types.ts';
import { infoLog, TAG } from '../util/log.ts';

const RECORDS_PREFIX_SMART_DEVICES = 'smartDevice-';

/** Who a partner appliance is, told from its name on the network, as in "uuid:Humidifier-1_0-221409S0000070". */
export class Appliance {
  private udn?: string;
  private serial?: string;

  setUDN(udn: string): void {
    this.udn = udn;
  }

  /** The device being edited, when none was set. */
  getUDN(): string {
    return this.udn || session.DEVICE_EDIT_DALU_UDN.get() || '';
  }

  getType(): string {
    return /:([^-]*)/.exec(this.getUDN())?.[1] ?? '';
  }

  setSerial(serial: string): void {
    this.serial = serial;
  }

  getSerial(): string {
    return this.serial || (this.getUDN().split('-').at(-1) ?? '');
  }

  getRecordKey(): string {
    return RECORDS_PREFIX_SMART_DEVICES + this.getSerial();
  }

  getRecordKeys(): string[] {
    return local.RECORDS_INDEX.get() ?? [];
  }

  hasRecordKey(key: string): boolean {
    return this.getRecordKeys().includes(key);
  }

  getRecord(): ApplianceRecord | null {
    return local.applianceRecord(this.getRecordKey()).get();
  }

  setRecord(record: ApplianceRecord | string): void {
    const entry = local.applianceRecord(this.getRecordKey());
    entry.set(typeof record === 'string' ? JSON.parse(record) : record);
  }

  getBrand(): string | undefined {
    const record = this.getRecord();
    return isAway() ? record?.BrandName : record?.brandName;
  }

  getIconUrl(): string | undefined {
    return this.getRecord()?.iconUrl;
  }

  getDefaultIcon(): string | undefined {
    return SmartAppliances[this.getType().toUpperCase()]?.icon;
  }

  /** Brand and kind, as in "Videro® Heater". French puts the kind first. */
  getDefaultFriendlyName(kindKey?: string): string {
    const isFrench = /^fr_(FR|CA)$/.test(local.DEVICE_LANG.get() ?? '');
    const appliance = SmartAppliances[this.getType().toUpperCase()];
    const kind = textOf(kindKey ?? appliance?.locale ?? '') ?? '';
    if (!appliance) return asName(kind);
    const brand = this.getBrand();
    const key = appliance.brand ?? (brand ? brand + (isFrench ? '_reset' : '') : 'Videro');
    // The texts of brands bring the blank that stands between them and the kind.
    const name = textOf(key) ?? ` ${escapeMarkup(brand ?? '')} `;
    if (isFrench) return asName(kind + name);
    // Chinese kinds begin with their usual brand already.
    return asName(name + asName(kind).replace(/^.*®/, ''));
  }
}

/** Files of the shell can be read by this old way only. */
const readXmlFile = (address: string): Promise<Document> =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('GET', address);
    request.responseType = 'document';
    request.overrideMimeType('text/xml');
    request.onload = () => (request.responseXML ? resolve(request.responseXML) : reject(request.statusText));
    request.onerror = () => reject(request.statusText);
    request.send();
  });

/** Learns an appliance's brand from the file that the shell stored when the appliance was set up. */
export class ApplicanceInfoFetcher {
  readonly appliance = new Appliance();
  private brandName?: string;

  /** Takes the address of the appliance's picture, which lies beside that file. */
  async initialize(iconUrl: string): Promise<void> {
    const serial = this.getSerialFromIconUrl(iconUrl);
    const address = `file://${this.getStoragePathFromIconUrl(iconUrl)}/files/${serial} setup.xml`;
    try {
      const file = await readXmlFile(address);
      this.keepBrand(textIn(file, 'serialNumber'), textIn(file, 'brandName'));
    } catch (error) {
      infoLog(TAG, `ApplicanceInfoFetcher: on-failure:${error}`);
    }
  }

  getBrandName(): string | undefined {
    return this.brandName || this.appliance.getBrand();
  }

  getStoragePathFromIconUrl(address: string): string {
    return address.split('/logo/')[0]!;
  }

  getSerialFromIconUrl(address: string): string {
    return address.split('/logo/')[1]?.split(' ')[1] ?? '';
  }

  private keepBrand(serial: string, brand: string): void {
    this.brandName = brand;
    local.APPLIANCE_BRANDS.set({ ...local.APPLIANCE_BRANDS.get(), [serial]: brand });
    this.appliance.setSerial(serial);
    const record = this.appliance.getRecord();
    if (record && this.appliance.hasRecordKey(this.appliance.getRecordKey()) && !this.appliance.getBrand())
      this.appliance.setRecord({ ...record, BrandName: brand, brandName: brand });
  }
}
