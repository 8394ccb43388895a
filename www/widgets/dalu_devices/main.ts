/** The home screen: all devices, and the controls around their list. */
import $ from 'jquery';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { sampleRecords } from '../../js/app/features/demoDevices/samples.ts';
import { firstDevices } from '../../js/app/libs/bridgePlugins/firstDevices.ts';
import { isAppliance, isHeater } from '../../js/app/libs/deviceWidgets.ts';
import { type GroupID, hearDevices } from '../../js/app/libs/shellReports.ts';
import { checkNestAuth, initiateAppRecovery } from '../../js/app/libs/smartDevicePlugin.ts';
import type { Drag } from '../../js/app/plugins/gestures.ts';
import { inTime } from '../../js/common/bridge.ts';
import { infoLog } from '../../js/common/log.ts';
import { isFirmwareUpdating, keep, local, session } from '../../js/common/storage.ts';
import { isAway, lookAround, networkStatus } from '../../js/common/whereabouts.ts';
import styles from './css/dalu_devices.css?inline';
import { DeviceList } from './js/device_list.ts';
import { Dragging } from './js/dragging.ts';
import { Refresh } from './js/refresh.ts';
import template from './templates/main.hbs';

declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    'global.editing': [];
    'global.editing:stop': [];
    'global.editing:save': [];
    'global.showTabs': [];
    'global.hideTabs': [];
    'global.showReachabilityMsg': [];
    /** A tap on a group's tile. */
    editGroup: [JQuery.TriggeredEvent];
  }
  interface Sandbox {
    /** The device list's sandbox, for the widgets that it has started around its list. */
    parentSandbox?: Sandbox;
    /** The firmware widget's pending updates. */
    collection?: readonly { udn: string }[];
  }
}

/** How long a search for devices may take, in milliseconds. */
const AT_HOME = 10_000;
const AWAY = 60_000;

/** How long the page says that it is looking for devices. */
const NOTICE_TIME = 10_000;

/** How long tiles wait to learn whether the phone is at home. */
const NETWORK_PATIENCE = 2_000;

const hideNotice = () => $('#lookingForDevices').prop('hidden', true);
const fail = (reason: unknown): void => infoLog('dalu_devices', reason);

export default class Devices extends PlainView {
  static styles = styles;

  declare private list: DeviceList;
  declare private refresh: Refresh;
  declare private isEditing: boolean;
  /** The tile that is being dragged, and the press that holds it. */
  declare private grip?: { press: Event | undefined; dragging: Dragging } | undefined;
  declare private areTabsShown?: boolean;
  declare private childrenLoaded: Promise<unknown>;

  override get events() {
    return {
      'tap .edit_device': (event: JQuery.TriggeredEvent) => this.editDevice(event),
      'tap .edit_group': (event: JQuery.TriggeredEvent) => this.editDevice(event, true),
      'drag .order_device': (event: JQuery.TriggeredEvent, drag?: Drag) => this.drag(event, drag!),
    };
  }

  override initialize(): void {
    this.isEditing = false;
    this.sandbox.view = this;
    const samples = sampleRecords();
    if (samples.length) window.hasDemoDevices = true;
    this.$el.addClass(this.name).append(this.i18n(template));
    this.$('#dalu_devices').after($('#lookingForDevices'));
    setTimeout(hideNotice, NOTICE_TIME);
    this.refresh = new Refresh(this.$('.refresh_img'), AT_HOME);
    this.list = new DeviceList(this.sandbox, this.$el, {
      ready: inTime('getNetworkType', this.setNetworkInformation(), NETWORK_PATIENCE).catch(fail),
      changed: () => this.summarise(),
      isUpdating: udn => this.isUpdating(udn),
      isEditing: () => this.isEditing,
    });
    this.listen();
    if (samples.length) this.list.start(samples);
    else {
      this.loadDevices();
      checkNestAuth().catch(fail);
    }
    this.childrenLoaded = this.loadChildren();
    this.joinFrame();
    initiateAppRecovery().catch(fail);
  }

  private listen(): void {
    const { list, sandbox } = this;
    hearDevices(list, sandbox);
    sandbox.on('deviceUpdated', ({ information }) => {
      // Who is new says nothing of those that a person is looking for.
      if (list.entries.placeOf(information?.udn ?? '')) this.refresh.complete();
    });
    sandbox.on('createGroup', this.createGroup, this);
    sandbox.on('editGroup', event => this.editDevice(event));
    // The editor ends the edit mode, so there is no other Done that would keep a new group's place.
    sandbox.on('finishGroup', () => list.order.save());
    sandbox.on('ungroupSandbox', list.takeBack, list);
    sandbox.on('destroyGroupSandbox', list.removeGroup, list);
    sandbox.on('global.deviceHidden', list.hide, list);
    sandbox.on('global.resetAllClearDevice', list.removeTile, list);
    sandbox.on('global.editing:save', this.saveOrdering, this);
    sandbox.on('global.editing:stop', this.stopEditing, this);
    sandbox.on('global.onNetworkChanged', this.setNetworkInformation, this);
  }

  private async loadDevices(): Promise<void> {
    const answer = firstDevices(records => this.list.start(records));
    await inTime('getDeviceList', answer).catch(fail);
    await this.list.entries.started();
    this.sandbox.uiInterface.hideSpinner();
  }

  private loadChildren(): Promise<unknown> {
    const names = ['dalu_edit_device', 'dalu_tutorials', 'dalu_firmwareupdate'];
    return Promise.all(
      names.map(async widgetName => {
        const child = await this.loadChildWidget({ widgetName, $el: $('#mainContainer') });
        if (child) child.parentSandbox = this.sandbox;
      }),
    );
  }

  /** The list's controls stand in the app's header, and its tabs in a footer of its own. */
  private async joinFrame(): Promise<void> {
    this.$('.refresh').on('tap', () => this.refresh.start());
    this.$('.edit').on('tap', () => this.startEditing());
    const controls = this.$('.headerControls').detach();
    const footer = this.sandbox.start(this.$el, { name: 'dalu_footer', childWidget: true });
    await this.sandbox._parent?.frame;
    $('#headerComponent .controls').prepend(controls);
    if (networkStatus()?.isNetworkenabled === false) this.sandbox.emit('global.showReachabilityMsg');
    await footer;
    this.areTabsShown = false;
    this.summarise();
  }

  /** What others want to know of the list as a whole. */
  private summarise(): void {
    const { sandboxes, widgets } = this.sandbox;
    keep(local.listedWidgets, this.list.firstWidgets);
    session.HEATER_EXISTS.set(`${Object.keys(widgets).some(isHeater)}`);
    if (this.areTabsShown === undefined) return;
    // Partner appliances know nothing of the rules behind the tabs.
    const areWanted = !Object.keys(sandboxes).every(isAppliance);
    $('#footerComponent').toggleClass('hideForZizizi', !areWanted);
    if (areWanted !== this.areTabsShown) this.sandbox.emit(areWanted ? 'global.showTabs' : 'global.hideTabs');
    this.areTabsShown = areWanted;
  }

  /** Resolves when it is known whether the phone is at home, or the shell can't say. */
  private async setNetworkInformation(): Promise<void> {
    if (this.isEditing) this.sandbox.emit('global.editing:stop');
    if (window.hasDemoDevices) return;
    await lookAround();
    this.refresh.limit = isAway() ? AWAY : AT_HOME;
  }

  // Editing

  private startEditing(): void {
    this.isEditing = true;
    this.sandbox.emit('global.editing');
    this.addBackButtonCommand({
      key: 'stopEditing',
      callback: () => this.sandbox.emit('global.editing:stop'),
    });
    hideNotice();
  }

  private stopEditing(): void {
    this.isEditing = false;
    this.removeBackButtonCommand('stopEditing');
    this.grip?.dragging.end();
  }

  private drag({ currentTarget, originalEvent, clientY, button }: JQuery.TriggeredEvent, drag: Drag): void {
    if (!this.grip && !button && !drag.done && this.isEditing) {
      const tile: HTMLElement = currentTarget.closest('li[data-udn]');
      const dragging = new Dragging(this.list, tile.dataset['udn']!, tile, clientY!);
      this.grip = { press: originalEvent, dragging };
    }
    if (!this.grip || this.grip.press !== originalEvent) return;
    const { dragging } = this.grip;
    if (drag.cancelled) dragging.end();
    dragging.move(drag.y);
    if (!drag.done) return;
    this.grip = undefined;
    dragging.drop();
  }

  private saveOrdering(): void {
    this.list.order.save();
    this.sandbox.emit('global.editing:stop');
  }

  /** Opens the edit overlay for the device or the group whose tile was tapped. */
  private editDevice({ currentTarget }: JQuery.TriggeredEvent, isGroup = false): void {
    const key = $(currentTarget).closest('li[data-udn]').attr('data-udn');
    if (key) this.edit(key, { isGroup });
  }

  private createGroup(groupID: GroupID): void {
    this.edit(String(groupID), { isGroup: true, createGroup: true });
  }

  private async edit(key: string, options: { isGroup: boolean; createGroup?: boolean }): Promise<void> {
    const sandbox = this.sandbox.sandboxes[key];
    if (!sandbox?.ref) return;
    await this.childrenLoaded;
    const { edit, groupEdit } = sandbox.config ?? {};
    this.children['dalu_edit_device']?.sandbox?.emit('edit:start', {
      sandbox,
      ...options,
      edit,
      ...(options.isGroup && { groupEdit }),
    });
  }

  // The router calls these for addresses that end in their names.

  showFirmwareUpdate(): void {
    this.showFirmware('showFirmwareUpdate');
  }

  showFirmwareUpdateInProgress(): void {
    this.showFirmware('showFirmwareUpdateInProgress');
  }

  private isUpdating(udn: string): boolean {
    const updates = this.children?.['dalu_firmwareupdate']?.sandbox?.collection;
    return isFirmwareUpdating() && Boolean(updates?.some(update => update.udn === udn));
  }

  private async showFirmware(screen: 'showFirmwareUpdate' | 'showFirmwareUpdateInProgress'): Promise<void> {
    await this.childrenLoaded;
    this.children['dalu_firmwareupdate']?.sandbox?.emit(screen, true);
  }
}
