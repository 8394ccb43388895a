/** The bar at the top: the logo, the menu, and a place for the buttons of other widgets. */

import $ from 'jquery';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { isRemoteAccessEnabled } from '../../js/app/libs/bridgePlugins/networkPlugin.ts';
import { hasShell } from '../../js/common/bridge.ts';
import type { NetworkStatus } from '../../js/common/constants/network.ts';
import styles from './css/dalu_header1.css?inline';
import template from './templates/header.hbs';

declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    'global.showMenu': [];
    'global.toggleReachabilityMsg': [];
  }
}

export default class Header extends PlainView {
  static styles = styles;

  override get events() {
    return {
      'tap .menu': this.triggerMenu,
      'tap .info': () => this.sandbox.emit('global.toggleReachabilityMsg'),
    };
  }

  override initialize(): void {
    this.$el.addClass(this.name).append(this.i18n(template));
    // The page had one of its own until now.
    $('#pageHeader').remove();
    this.makeWayForFirmware();
    this.listen();
  }

  /** At their addresses, firmware updates fill the screen. */
  private makeWayForFirmware(): void {
    this.$el.prop('hidden', location.href.includes('showFirmwareUpdate'));
  }

  private listen(): void {
    const { sandbox, $el } = this;
    sandbox.on('global.load:finish', this.makeWayForFirmware, this);
    // Editing has buttons of its own, in the list and below it.
    sandbox.on('global.editing', () => $el.addClass('isEditing'));
    sandbox.on('global.editing:stop', () => $el.removeClass('isEditing'));
    sandbox.on('global.onNetworkChanged', ({ isNetworkenabled }: NetworkStatus) =>
      $el.toggleClass('isOffline', !isNetworkenabled),
    );
  }

  /** The menu says whether remote access is enabled, so it opens when the shell has told. */
  private async triggerMenu(): Promise<void> {
    if (!hasShell()) return;
    try {
      await isRemoteAccessEnabled();
      this.sandbox.emit('global.showMenu');
    } catch (reason) {
      console.warn('dalu_header1: no menu without an answer', reason);
    }
  }
}
