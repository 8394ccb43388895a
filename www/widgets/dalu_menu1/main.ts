/** The More menu over the device list. Most of its entries lead into the page app. */
import $ from 'jquery';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { exec } from '../../js/common/bridge.ts';
import { actions } from '../../js/common/constants/actions.ts';
import type { NetworkStatus } from '../../js/common/constants/network.ts';
import { plugins } from '../../js/common/constants/services.ts';
import { infoLog } from '../../js/common/log.ts';
import {
  isFirmwareWaiting,
  menuGroups,
  offerLinkDevices,
  remoteAccessState,
  storeAddress,
} from '../../js/common/more_menu.ts';
import { filePath, openPage } from '../../js/common/pages.ts';
import { settings } from '../../js/common/settings.ts';
import { session } from '../../js/common/storage.ts';
import { isAtHome } from '../../js/common/whereabouts.ts';
import styles from './css/dalu_menu1.css?inline';
import template from './templates/menu.hbs';

export default class Menu extends PlainView {
  static styles = styles;

  /**
   * Undefined until setOpen first runs, which the guards below read as closed.
   */
  declare private isMenuOpen: boolean;

  override get events() {
    return {
      'tap .menu_item': this.visitMenuItem,
      'tap .closeMenu': this.hideMenu,
      'tap .title': this.hideMenu,
    };
  }

  override initialize(): void {
    this.render();
    this.listen();
    this.showFirmwareUpdate();
  }

  /**
   * Appends to the element, so it may run only once: a second call would put the whole menu in
   * twice.
   */
  override render(): this {
    const helpUrl = this.i18n('menu.help_url', null, { site: settings.sites.maker });
    const groups = menuGroups(helpUrl).map(({ name, entries }) => ({
      name: this.i18n(`category.${name}`),
      entries: entries.map(entry => ({ ...entry, title: this.i18n(`menu.${entry.path}`) })),
    }));
    this.$el.addClass(this.name).append(this.i18n(template, { groups }));
    // This element is filled in updateMenuItems, which finds it by its status class.
    this.$('#remoteAccess .item_content').after('<span class="status value"></span>');
    return this;
  }

  private listen(): void {
    const { sandbox } = this;
    sandbox.on('global.showMenu', this.showMenu, this);
    // This also arrives while the menu is closed, so hideMenu has to cope with that.
    sandbox.on('global.load:finish', this.hideMenu, this);
    sandbox.on('global.firmwareUpdateAvailable', this.showFirmwareUpdate, this);
    sandbox.on('global.firmwareUpdateInProgress', this.showFirmwareUpdate, this);
    sandbox.on('global.onNetworkChanged', this.redirectMenuPage, this);
  }

  /**
   * The entries are brought up to date before the menu shows, and the back button closes it for as
   * long as it is open.
   */
  private showMenu(): void {
    this.updateMenuItems();
    this.setOpen(true);
    this.addBackButtonCommand({ key: 'closeMenu', callback: () => this.hideMenu() });
  }

  private hideMenu(): void {
    // Without this, closing a closed menu would unhide the overlay and clear inert on the
    // siblings, whatever state they were in.
    if (!this.isMenuOpen) return;
    this.setOpen(false);
    this.removeBackButtonCommand('closeMenu');
  }

  private setOpen(isOpen: boolean): void {
    this.isMenuOpen = isOpen;
    this.$el.toggleClass('show', isOpen);
    $('.smart-overlay').prop('hidden', isOpen);
    // What it covers is out of reach for keyboards and screen readers too.
    this.$el.siblings().prop('inert', isOpen);
  }

  private updateMenuItems(): void {
    this.$('#addLinkDevices').prop('hidden', !offerLinkDevices());
    this.$('.status').text(this.i18n(`menu.${remoteAccessState()}`));
  }

  /**
   * Runs at the start and on both firmware events, and asks for the current state each time
   * instead of relying on what the event carries.
   */
  private showFirmwareUpdate(): void {
    this.$('#firmwareUpdate').prop('hidden', !isFirmwareWaiting());
  }

  /**
   * The entry's data attributes choose the way: 'external' opens the url outside, 'native' has to
   * wait for the store's address first, a url with a leading # stays in this page, and the rest
   * leave it.
   */
  private visitMenuItem({ currentTarget }: JQuery.TriggeredEvent): void {
    const { url = '', option } = (currentTarget as HTMLElement).dataset;
    if (option === 'external') this.loadExternalUrl(url);
    else if (option === 'native') storeAddress().then(this.loadExternalUrl, this.reportError);
    else if (url.startsWith('#')) {
      this.hideMenu();
      location.assign(url);
      // Changing only the hash updates location.href at once, so this stores the address just gone
      // to. In leaveFor the order is the reverse, and the page being left is stored.
      session.PreviousUrl.set(location.href);
    } else this.leaveFor(url);
  }

  /** Only now may the shell stop listening: a list that stays would no longer hear of its devices. */
  private leaveFor(page: string): void {
    session.PreviousUrl.set(location.href);
    if (isAtHome()) exec(null, null, plugins.DEVICE, actions.STOP_DEVICE_LISTENERS);
    openPage(page);
  }

  /**
   * Acts only when the network is lost under an open menu. A closed menu and a returning network
   * change nothing.
   */
  private redirectMenuPage({ isNetworkenabled }: NetworkStatus): void {
    if (isNetworkenabled || !this.isMenuOpen) return;
    session.PreviousUrl.set(location.href);
    openPage(filePath.MORE_MENU);
  }

  /**
   * Handed to then() without being bound, as is reportError, so neither may use this.
   */
  private loadExternalUrl(address: string): void {
    exec(null, null, plugins.APP, actions.OPEN_OUTSIDE, [address, { openExternal: true }]);
  }

  private reportError(): void {
    infoLog('dalu_menu1', 'Get play store url return error!!');
  }
}
