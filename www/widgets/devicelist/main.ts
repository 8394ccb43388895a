/** The bridge between the page app's own device list and the widgets that stand in it. */
import $ from 'jquery';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { demoDevices } from '../../js/app/features/demoDevices/noop.ts';
import type { DeviceOptions } from '../../js/app/libs/deviceListEvents.ts';
import { session } from '../../js/common/storage.ts';
import { InjectionObject } from './js/items.ts';
import { checkUndiscoveredDevices } from './js/undiscovered.ts';
import { WholeList } from './js/whole_list.ts';

export default class DeviceListBridge extends PlainView {
  /** Does nothing until it is given devices, or told to get them. */
  declare wholeList: WholeList;

  override initialize(): void {
    this.wholeList = new WholeList(this.sandbox, this.$el);
    this.connect();
    if (demoDevices.length) window.device_list?.processJSONDeviceList(demoDevices, false);
  }

  /** Only to a list that is there by now. */
  private connect(): void {
    const { devicelistEvents, device_list, hasFirmwareUpdate } = window;
    if (!devicelistEvents || !device_list) return;
    const inject = (options: DeviceOptions) => new InjectionObject(options, this.sandbox, this.$el);
    devicelistEvents.on('devicesFinished', checkUndiscoveredDevices);
    devicelistEvents.on('deviceAdded', inject);
    window.addSmartFrameworkDevice = inject;
    if (hasFirmwareUpdate) {
      const $outside = $('<div id="firmwareUpdate"><div data-imra-widget="dalu_firmwareupdate"></div></div>');
      this.sandbox.start($outside, { name: 'firmwareUpdate' });
    }
    session.smartframework.set('ready');
  }
}
