/** The items of the page app's own list. It draws none of them: each holds the device's widget. */
import { items } from '../../lang/lang.ts';
import type { Sandbox } from '../app/imra/sandbox.ts';
import { noteSeen } from '../app/libs/deviceCache.ts';
import type { ListedDevice } from '../app/libs/deviceListEvents.ts';
import { fillIn, merge, withState } from '../app/libs/deviceRecords.ts';
import { chooseWidget, isBridge } from '../app/libs/deviceWidgets.ts';
import { hearRecord } from '../app/libs/openCalls.ts';
import { standInRecord } from '../app/libs/standInRecord.ts';
import { type DeviceRecord, isHidden } from '../common/device_record.ts';
import { isTrue } from '../common/flags.ts';
import { filePath } from '../common/pages.ts';
import { local } from '../common/storage.ts';
import { element, iconButton, make } from '../page/element.ts';
import { reportError } from '../util/log.ts';
import { loadUrl } from '../util/navigation.ts';
import { beginEdits } from './energy/edits.ts';

interface Entry {
  record: DeviceRecord;
  listItem: HTMLElement;
  /** Once its widget has rendered. Until then news goes into the record that the widget will start with. */
  sandbox?: Sandbox;
}

/** Keeps what it takes to show the device when it is missing. */
function remember({
  information: { udn, productType, modelCode, bridgeUDN },
  properties,
}: DeviceRecord): void {
  if (!isTrue(properties['isDiscovered'])) return;
  const record = standInRecord(udn, String(properties['friendlyName']), false);
  Object.assign(record.information, { productType, modelCode, bridgeUDN });
  local.listedDevices.set({ ...local.listedDevices.get(), [udn]: record });
  noteSeen([udn]);
}

function editArrow(record: DeviceRecord): HTMLElement {
  return iconButton('forward', items.EditDevice_Title, () => {
    beginEdits(record);
    loadUrl(filePath.DEVICE_LIST_EDIT);
  });
}

export class ListItems {
  readonly entries = new Map<string, Entry>();
  private found = 0;
  /** Devices that have left before the shell's first answer, which may still count them as there. */
  private readonly departed = new Set<string>();

  /** What the shell has reported in the meantime stays. */
  start(records: DeviceRecord[]): void {
    for (const record of records.filter(each => each?.information)) {
      const { udn } = withState(record).information;
      const known = this.entries.get(udn)?.record;
      if (this.departed.has(udn)) merge(record).properties['isDiscovered'] = false;
      this.add(known ? fillIn(known, record) : record);
    }
  }

  /** Devices that the shell doesn't know, such as those of a demo. */
  processJSONDeviceList(devices: readonly ListedDevice[]): void {
    for (const { type = '', udn = type, friendlyName = '' } of devices) {
      const record = standInRecord(udn, friendlyName, true);
      record.information.productType = (type.split(':')[3] ?? type).replace('controllee', 'socket');
      this.add(record);
    }
  }

  add(record: DeviceRecord): void {
    const { information } = merge(record);
    if (this.entries.has(information.udn)) this.update(record);
    else if (!isBridge(information.udn) && !isHidden(record))
      try {
        this.show(record, chooseWidget(record));
      } catch (error) {
        reportError(error);
      }
  }

  /** A record also answers a call to the device that waits for its new state. */
  update(news: Partial<DeviceRecord>): void {
    const udn = news.information?.udn ?? '';
    const entry = this.entries.get(udn);
    if (!entry) {
      if (udn && news.properties) this.add(news as DeviceRecord);
      return;
    }
    remember(merge(entry.record, news));
    entry.sandbox?.emit('deviceUpdated', news);
    hearRecord(udn);
  }

  /** It was there until now, and stays on the list as not detected. */
  remove({ udn }: { udn: string }): void {
    const entry = this.entries.get(udn);
    if (!entry) {
      this.departed.add(udn);
      return;
    }
    const news = { properties: { isDiscovered: false } };
    remember(entry.record);
    merge(entry.record, news);
    entry.sandbox?.emit('deviceUpdated', news);
  }

  addUndiscoveredDevice(udn: string): void {
    const record = local.listedDevices.get()?.[udn];
    if (record && !this.entries.has(udn)) this.add(record);
  }

  /** A person doesn't want to see it until it is active again. */
  hide(udn: string): void {
    const { [udn]: _hidden, ...others } = local.listedDevices.get() ?? {};
    local.listedDevices.set(others);
    this.takeOut(udn);
  }

  /** Each bulb stands for itself here. */
  removeGroup(): void {}

  reset(): void {
    for (const udn of this.entries.keys()) this.takeOut(udn);
  }

  packageLoaded({ udn, el, sandbox }: { udn: string; el: HTMLElement; sandbox: Sandbox }): void {
    const entry = this.entries.get(udn);
    // The shell may have begun its list anew while the widget was loading.
    if (entry?.listItem !== el) {
      sandbox.stop();
      return;
    }
    entry.sandbox = sandbox;
    if (sandbox.name === 'dalu_orlant') el.querySelector('.tile3')?.append(editArrow(entry.record));
  }

  private takeOut(udn: string): void {
    const { sandbox, listItem } = this.entries.get(udn) ?? {};
    sandbox?.stop();
    listItem?.remove();
    this.entries.delete(udn);
  }

  private show(record: DeviceRecord, widget: string): void {
    const { udn, productType = '' } = record.information;
    const list = element('device_list_container');
    const listItem = list.appendChild(make('li', { className: 'isApp' }));
    listItem.setAttribute('dalu-device-udn', udn);
    // Whichever of the page's lists it goes to, it stands below those that were found before it.
    listItem.style.order = `${++this.found}`;
    this.entries.set(udn, { record, listItem });
    remember(record);

    // Sensors behind a bridge have a product type that names no widget.
    const modelCode = widget === `dalu_${productType.toLowerCase()}` ? productType : widget;
    const friendlyName = String(record.properties['friendlyName']);
    let isTaken = false;
    const { sandbox } = window.addSmartFrameworkDevice!({
      device: { type: productType, modelCode, udn, friendlyName, record },
      listItem,
      callback(_item, holdsWidget) {
        isTaken = holdsWidget;
      },
    });
    if (isTaken) return;
    listItem.dataset['imraWidget'] = widget;
    sandbox.start(list, record as never).then(([started]) => started || listItem.remove());
  }
}
