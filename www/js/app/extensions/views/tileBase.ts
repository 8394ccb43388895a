/**
 * A device's row in the list: picture, name, status and power button.
 *
 * Each widget brings its template and what is special about its device. Here is what all tiles share: how a
 * device looks that isn't there, that is being updated or that is busy, and the handles of the list's edit mode.
 * A look is a class on the row, and the style sheet hides what has no place in it; so no look undoes another.
 */

import type { TemplateDelegate } from 'handlebars';
import $ from 'jquery';
import { throttle } from 'underscore';
import { askFirst } from '../../libs/question.ts';
import '../../../../css/tile.css';
import { inTime } from '../../../common/bridge.ts';
import { type Code, codes, hasEnded, readCode } from '../../../common/constants/firmware.ts';
import type { DeviceRecord } from '../../../common/device_record.ts';
import { isTrue } from '../../../common/flags.ts';
import { reportError } from '../../../common/log.ts';
import { whole } from '../../../common/numbers.ts';
import { pause } from '../../../common/pause.ts';
import { isAway } from '../../../common/whereabouts.ts';
import type { Listener } from '../../imra/ext/mediator.ts';
import type { EventName, SandboxEvents } from '../../imra/sandbox.ts';
import { withBrandMark } from '../../libs/brandMark.ts';
import { pictureOf } from '../../libs/picture.ts';
import { hideDevice, hideGroup } from '../../libs/smartDevicePlugin.ts';
import { View, type ViewOptions } from '../../plugins/view.overrides.ts';
import type { DaluDeviceModel } from '../models/devicemodel.ts';
import type { Accordion, DrawerTile } from '../ui/accordion2.ts';
import type { Peekaboo } from '../ui/peekaboo.ts';

declare module '../../imra/sandbox.ts' {
  interface SandboxEvents {
    /** Closes the drawer. */
    'drawer:close': [];
    changeToBrandName: [];
    showGroupableIcon: [];
    hideGroupableIcon: [];
    /** The bridge that the bulb is behind gets new firmware, or has it. */
    changeBridgeUpdating: [isUpdating: boolean];
    firmwareUpdateStatus: [status: Code | 'clear', message: string];
    'global.deviceHidden': [{ udn: string }];
  }
}

export type TileOptions = ViewOptions<DaluDeviceModel> & {
  parentView?: DrawerTile['parentView'];
  extendedOptions?: object;
};

/** How a save has ended: with the device's consent, or back where it began. */
export interface SaveEnd {
  undo?: boolean;
}

export interface TileBaseView {
  /** The first look of the controls. Runs once, right after the template is in place. */
  render(): this;
  /** Runs when tile and drawer are in the page. Here a tile asks for its drawers. */
  afterInitialize?(): void;
  /** The tile's own listeners. */
  listen?(): void;
  /** Fresh values are there. */
  sync?(): void;
  /** Gives the picture a class of the device's own. */
  setDefaultIcon?(): void;
}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: tiles fill in the hooks of the interface
export class TileBaseView extends View<DaluDeviceModel> {
  declare template: TemplateDelegate;
  declare options: TileOptions;
  declare parentView?: DrawerTile['parentView'];
  declare accordion?: Accordion;
  declare peekaboo?: Peekaboo;
  declare isDrawerOpen?: boolean;
  /** The bridge that this bulb is behind gets new firmware. */
  declare isBridgeUpdating: boolean;
  declare isEditing: boolean;

  get type(): string {
    return 'tile';
  }

  /** The app reaches its devices through the cloud. */
  get isRemote(): boolean {
    return isAway();
  }

  override initialize(options: TileOptions = {}): void {
    if (!options.sandbox) throw new Error('you need to pass the sandbox to any child views');
    this.options = options;
    this.parentView = options.parentView;
    this.model = this.sandbox.model as DaluDeviceModel;
    this.isBridgeUpdating = false;
    this.isEditing = false;
    this.$el.addClass('smart-tile');
    this.startListening();
    this.setDefaultFriendlyName();
  }

  initialRender(): void {
    this.$el.empty().append(this.i18n(this.template));
  }

  fetch(): Promise<unknown> {
    return this.model.fetch();
  }

  fetchFromCache(): Promise<void> {
    return this.model.fetchFromCache();
  }

  startListening(): void {
    const { sandbox, model } = this;
    const hear = <Name extends EventName>(name: Name, listener: Listener<SandboxEvents[Name]>) =>
      sandbox.on(name, listener, this);
    hear('rendered', () => this.afterInitialize?.());
    hear('rendered', this.bindTile);
    // Not before: `rulesTemplate` is a field, and has no value while the tile is being constructed.
    hear('rendered', () => this.checkRules());
    hear('changeToBrandName', this.changeBrandName);
    hear('global.editing', this.startEditing);
    hear('global.editing:stop', this.stopEditing);
    hear('showGroupableIcon', this.showGroupableIcon);
    hear('hideGroupableIcon', this.hideGroupableIcon);
    hear('drawer:close', () => this.accordion?.close());
    hear('close.peekaboo', this.closePeekaboo);
    hear('changeBridgeUpdating', (isUpdating: boolean) => {
      this.isBridgeUpdating = isUpdating;
    });
    if (sandbox.isSmartCache) hear('firmwareUpdateStatus', this.firmwareUpdateStatus);
    this.listenTo(model, 'change:isDiscovered', this.isDiscovered);
    this.listenToDeviceList();
    sandbox.globalsettings.checkForChanges();
    this.listenTo(model, 'syncFromCache', () => this.sync?.());
    this.listenTo(model, 'save', (_model: unknown, answer: unknown, end: SaveEnd = {}) =>
      this.afterSave(answer, end),
    );
    this.listenTo(model, 'loseConnection', this.loseConnection);
    this.listenTo(model, 'change:friendlyName', (_model: unknown, name: string) => {
      this.$('.standIn h1').text(name);
      this.$('.edit_device, .edit_group, .powerState[role=switch]').attr('aria-label', name);
    });
    const throttledHideTile = throttle(() => this.hideTile(), 1000, { trailing: false });
    this.$el.on('tap', '.notAvailableBtn', throttledHideTile);
    this.listen?.();
  }

  /** On the page app's own list, that list may tell about names and updates. Nothing in the app does. */
  private listenToDeviceList(): void {
    const { devicelistEvents } = window;
    if (!devicelistEvents) return;
    const udn = this.model.get('udn');
    devicelistEvents.on(`onFirmWareUpdate${udn}`, () => this.onFirmwareUpdate());
    devicelistEvents.on(`updateFriendlyName${udn}`, (name: string) => this.updateFriendlyName(name));
    devicelistEvents.on(`updateCache${udn}`, (values: object) => this.updateCache(values));
  }

  private bindTile(): void {
    this.addIconBinding();
    this.bindModel();
    this.isDiscovered();
    if (this.record.component?.isEditing) this.startEditing();
  }

  // Picture and name

  addIconBinding(): void {
    if (this.setDefaultIcon) this.setDefaultIcon();
    else this.$('.icon').addClass('defaultIcon');
    this.bindModel({
      '[data-bind=iconURL]': {
        observe: ['icon', 'groupIcon', 'groupID'],
        update: ($icon, icon, groupIcon, groupID) => {
          const picture = pictureOf(groupID ? groupIcon : icon);
          $icon.toggleClass('defaultIcon', !picture).css('background-image', picture);
        },
      },
    });
  }

  updateFriendlyName(friendlyName: string): void {
    this.updateCache({ friendlyName });
  }

  updateCache(values: object): void {
    this.model.report({ ...values });
    this.model.saveToCache();
  }

  setDefaultFriendlyName(): void {
    this.model.report({ defaultFriendlyName: this.i18n('defaultFriendlyName') });
  }

  changeBrandName(): void {}

  setCorrectBrandCharacter(): void {
    const name = this.model.get('friendlyName');
    if (name) this.model.set('friendlyName', withBrandMark(name, this.sandbox.i18n.lng));
  }

  // Power button and drawer

  /** The look is the number in the button's class: 0 is off, 1 on and 2 busy. */
  protected drawPower(isOn: boolean, look: number): void {
    this.$('.powerState').attr({
      class: `powerState powerState-${look}`,
      'aria-checked': `${isOn}`,
      'aria-label': this.model.get('friendlyName'),
    });
  }

  /** The tile takes the description's tap itself: the drawer's own target would be deaf for a whole second. */
  protected addDrawer(): void {
    this.sandbox.uiInterface.setShowHideDrawer(this, $());
    this.delegate('tap', '.description', () => this.accordion?.toggle());
  }

  /** Shows the drawer's first control for a while. */
  protected openPeekaboo(): void {
    if (this.accordion?.isOpen) return;
    this.peekaboo?.open();
    this.accordion?.toggle(undefined, true);
  }

  /** A full drawer stays. */
  protected closePeekaboo(): void {
    if (this.isDrawerOpen && this.accordion?.isPeek) this.accordion.close(true);
  }

  // Whether the device is there

  isDiscovered(): void {
    const { information, properties } = this.record;
    const isThere = isTrue(this.model.get('isDiscovered'));
    const status = this.firmwareStatus;
    const explainsSilence = !(Number.isNaN(status) || status === codes.UPGRADED);
    if (isThere) this.syncSuccess();
    else if (!explainsSilence && !(information.bridgeUDN && this.isBridgeUpdating)) this.syncError();
    if (properties) properties['isDiscovered'] = isThere;
  }

  syncSuccess(): void {
    this.$el.removeClass('disabled');
    this.sandbox.emit('changeToBrandName');
    const { $row } = this;
    if ($row.hasClass('notAvailableBg'))
      $row.removeClass('notAvailableBg').find('.tileNotAvailable, .notAvailableBtn').remove();
    if (this.isEditing) this.markAbsent();
    window.devicelistEvents?.emit('checkFirmwareUpdate', this);
    window.devicelistEvents?.emit('checkZiziziFriendlyName', this.model.get('udn'));
    this.sync?.();
  }

  syncError(): void {
    this.clearFirmwareUpdateElements();
    this.$el.removeClass('disabled');
    if (this.isEditing) this.markAbsent();
    if (this.$row.hasClass('notAvailableBg')) return;
    this.$row.addClass('notAvailableBg');
    this.$('.tile2')
      .first()
      .after(this.standIn('tileNotAvailable', this.i18n('app:errors.notDetected')));
    const label = this.i18n('app:hide.title');
    this.$row.append(
      $('<button type="button" class="notAvailableBtn"><i class="icon icon-close"></i></button>').attr(
        'aria-label',
        label,
      ),
    );
    if (this.isDrawerOpen) this.accordion?.close();
  }

  loseConnection(isConnected: boolean): void {
    this.showBusy(!isConnected);
  }

  /** Asks whether an absent device should leave the list. */
  hideTile(): void {
    const question = { title: this.i18n('app:hide.title'), message: this.i18n('app:hide.message') };
    askFirst(this.sandbox, question, this.i18n('app:buttons.hide'), () => this.hideDevice());
  }

  /** It may have come back while the question stood there. */
  private hideDevice(): void {
    if (isTrue(this.model.get('isDiscovered'))) return;
    const { udn } = this.record.information;
    const isGroup = String(this.model.get('groupID')) === String(udn);
    const hiding = isGroup ? hideGroup(udn) : hideDevice({ udn, hide: 1 });
    const removed = hiding.then(() => this.successRemoving());
    inTime('hide', removed).catch(reason => this.failRemoving(reason));
  }

  /** The list forgets the device, and shows it again when the shell reports it as active. */
  successRemoving(): void {
    this.$el.parent().detach();
    this.sandbox.emit('global.deviceHidden', { udn: this.record.information.udn });
  }

  failRemoving(reason: unknown): void {
    reportError(reason);
  }

  // Edit mode

  startEditing(): void {
    this.isEditing = true;
    this.$row.addClass('editMode');
    this.accordion?.stopControl();
    this.markAbsent();
    if (this.$('.order_device').length) return;
    const edit = this.record.component?.groupMaster ? 'edit_group' : 'edit_device';
    this.$('.tile3').prepend(
      // Or the browser takes a quick drag for a fling, and the next tap for the finger that stops it.
      $('<span class="order_device"><i class="icon icon-drag"></i></span>').on('touchmove', event =>
        event.preventDefault(),
      ),
      $(`<button type="button" class="${edit}"><i class="icon icon-forward"></i></button>`).attr(
        'aria-label',
        this.model.get('friendlyName'),
      ),
    );
  }

  stopEditing(): void {
    this.isEditing = false;
    this.$row.removeClass('editMode');
    this.accordion?.startControl();
    this.markAbsent();
  }

  /** An absent device can't be edited, and nothing can be grouped with it. */
  private markAbsent(): void {
    const isAbsent = this.isEditing && !isTrue(this.model.get('isDiscovered'));
    this.$el.parents('.isApp').toggleClass('grayedOut', isAbsent);
  }

  showGroupableIcon(): void {
    this.$('.tile1').prepend('<i class="groupable icon-plus">');
  }

  hideGroupableIcon(): void {
    this.$('.groupable').remove();
  }

  // Firmware

  /** Shows how far an update is. The status is a code of the firmware widget, or "clear". */
  async firmwareUpdateStatus(status: number | 'clear', message: string): Promise<void> {
    // The firmware widget hears of a record before the tile does.
    await pause(0);
    const isBulbBack = this.record.information.bridgeUDN && this.firmwareStatus === codes.UPGRADED;
    const isAwayWithBridge = this.isBridgeUpdating && !this.$row.hasClass('notAvailableBg');
    const isExcused = this.firmwareStatus === codes.UPGRADING || isBulbBack || isAwayWithBridge;
    const concerns = isTrue(this.model.get('isDiscovered')) || isExcused;
    const isOver = status === 'clear' || hasEnded(readCode(status));
    if (!concerns && !isOver) return;
    this.clearFirmwareUpdateElements();
    if (status === 'clear') {
      // Whatever its record says, no update excuses it any more.
      if (!isTrue(this.model.get('isDiscovered')) && !this.isBridgeUpdating) this.syncError();
      return;
    }
    // No later status would end the line of a device that is away when its update ends.
    if (!concerns) return this.isDiscovered();
    if (isOver) {
      this.$row.addClass('updated');
      this.$('.description').append($('<span class="firmwareUpdateComplete">').text(message));
    } else this.showUpdate(`tile2 firmwareUpdateStatus status${status}`, message);
  }

  clearFirmwareUpdateElements(): void {
    this.$row.removeClass('updating updated');
    this.$('.firmwareUpdateStatus, .firmwareUpdateComplete, .tileNotAvailableFW').remove();
  }

  onFirmwareUpdate(): void {
    this.showUpdate('tileNotAvailableFW', this.i18n('app:firmware.update'));
  }

  private showUpdate(classes: string, message: string): void {
    this.$row.addClass('updating');
    // Its controls would reach nothing, and what closes it is hidden.
    if (this.isDrawerOpen) this.accordion?.close();
    this.$('.description').after(this.standIn(classes, message));
  }

  // Saving

  /** A save has ended, or `undo` went back to what the device has confirmed. Both end the busy look. */
  afterSave(_answer?: unknown, _end: SaveEnd = {}): void {
    this.showBusy(false);
  }

  protected showBusy(isBusy: boolean): void {
    this.$('.css-spinner').toggleClass('fadeIn', isBusy);
  }

  protected get record(): DeviceRecord {
    return this.model.baseObject;
  }

  private get $row(): JQuery {
    return this.$('.row-tile');
  }

  private get firmwareStatus(): number {
    return whole(this.model.get('fwStatus'));
  }

  /** Stands in the place of the tile's name and status. */
  protected standIn(classes: string, status: string): JQuery {
    return $('<div class="standIn">')
      .addClass(classes)
      .append($('<h1>').text(this.model.get('friendlyName')), $('<span>').text(status));
  }
}
