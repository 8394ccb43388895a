/** Says why the app can't reach the devices, and shades the content as long as that is so. */
import $ from 'jquery';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { appEvents } from '../../js/app/imra/ext/mediator.ts';
import { type NetworkStatus, networkConnect, networkType } from '../../js/common/constants/network.ts';
import { networkStatus } from '../../js/common/whereabouts.ts';
import template from './templates/reachable.hbs';

/** The texts, by what the shell says of the network. It has several words for none. */
const messages: Partial<Record<string, string>> = {
  [networkConnect.TYPE_AirPlaneMode]: 'airplaneMode',
  [networkConnect.TYPE_NONE]: 'radiosOffMode',
  [networkConnect.TYPE_NotConnected]: 'radiosOffMode',
  [networkType.NO_NETWORK]: 'radiosOffMode',
  [networkConnect.TYPE_RemoteDisabled]: 'remoteDiabaledMode',
};

export default class Reachable extends PlainView {
  /** What the last state has still to do. The next one cancels it. */
  declare private timers: ReturnType<typeof setTimeout>[];
  declare private isShaded: boolean;

  override get events() {
    return { 'tap #reachabilityMsgBox': this.toggle };
  }

  override initialize(): void {
    this.timers = [];
    this.isShaded = false;
    this.$el.addClass(this.name).append(this.i18n(template));
    const { sandbox } = this;
    sandbox.on('global.load:finish', () => this.shade(this.isShaded));
    sandbox.on('global.toggleReachabilityMsg', this.toggle, this);
    sandbox.on('global.showReachabilityMsg', () => this.showLoss(networkStatus()?.networkType ?? ''));
    sandbox.on('global.onNetworkChanged', ({ isNetworkenabled, networkType }: NetworkStatus) => {
      if (isNetworkenabled) return this.showReturn();
      appEvents.emit('closePopups');
      this.showLoss(networkType);
    });
  }

  /** A person can slide the message away, and bring it back with the header's icon. */
  private toggle(): void {
    this.$('#reachabilityMsgBox').toggleClass('slideIn');
  }

  private showLoss(loss: string): void {
    const message = messages[loss];
    if (!message) return;
    this.cancel();
    this.$('.msgContent').text(this.i18n('reachable', message));
    // Away from home without remote access, the content stays usable.
    const isUsable = loss === networkConnect.TYPE_RemoteDisabled;
    this.$('.reachabilityMsgOverlay').prop('hidden', false).toggleClass('hidebg', isUsable);
    this.shade(!isUsable);
    $('#headerComponent').addClass('moveUp');
    this.later(100, () => this.$('#reachabilityMsgBox').addClass('slideIn'));
  }

  private showReturn(): void {
    this.cancel();
    this.$('#reachabilityMsgBox').removeClass('slideIn');
    this.shade(false);
    this.later(350, () => this.$('.reachabilityMsgOverlay').prop('hidden', true));
    this.later(1000, () => $('#headerComponent').removeClass('moveUp'));
  }

  /** What a finger can't reach under the shade, a keyboard and a screen reader can't either. */
  private shade(isShaded: boolean): void {
    this.isShaded = isShaded;
    this.$el.siblings().prop('inert', isShaded);
  }

  private later(delay: number, work: () => void): void {
    this.timers.push(setTimeout(work, delay));
  }

  private cancel(): void {
    this.timers.forEach(clearTimeout);
    this.timers = [];
  }
}
