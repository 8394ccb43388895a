import $ from 'jquery';
import type { Sandbox } from '../../../js/app/imra/sandbox.ts';
import type { DeviceOptions, ListedDevice } from '../../../js/app/libs/deviceListEvents.ts';
import { standInRecord } from '../../../js/app/libs/standInRecord.ts';
import { attributesOf, isDrawnByList } from './attributes.ts';

/** Makes a list item the device's widget. It is an empty place until that has rendered. */
export function render(sandbox: Sandbox, $slot: JQuery, $item: JQuery, device: ListedDevice): void {
  const attributes = attributesOf(device);
  const { modelCode, serialNumber, udn, uniqueId, friendlyName = '', undiscovered } = attributes;
  $item.empty().appendTo($slot);
  if (!modelCode) {
    console.error('DEVICELIST:DEVICE: MODEL CODE IS UNDEFINED');
    return;
  }
  $item.addClass('isApp hidden').attr({
    'data-imra-widget': modelCode,
    'data-attributes': JSON.stringify(attributes),
    'data-sn': serialNumber ?? null,
  });
  const record = device.record ?? standInRecord(udn ?? uniqueId ?? '', friendlyName, !undiscovered);
  sandbox.start($slot, record as never).then(([started]) => started || $item.remove());
}

/** Serves one item of the page app's list, and has answered when it is made. */
export class InjectionObject {
  constructor(
    readonly deviceOptions: DeviceOptions,
    readonly sandbox: Sandbox,
    readonly $el: JQuery,
  ) {
    this.replaceSmartDevices();
  }

  private replaceSmartDevices(): void {
    const { device, listItem, callback } = this.deviceOptions;
    if (isDrawnByList(device)) callback(listItem, false);
    else {
      const $listItem = $(listItem);
      render(this.sandbox, this.$el, $listItem, device);
      callback($listItem, true);
    }
  }
}
