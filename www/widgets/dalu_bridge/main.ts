/** The only sight of a bulb bridge: a banner above the list, for as long as something is the matter with it. */
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import type { WidgetOptions } from '../../js/app/imra/widget_elements.ts';
import { Movement, type Step, ways } from '../../js/app/libs/movement.ts';
import { Model } from '../../js/app/plugins/view.overrides.ts';
import { type Code, codes, hasEnded } from '../../js/common/constants/firmware.ts';
import type { DeviceRecord } from '../../js/common/device_record.ts';
import { isTrue } from '../../js/common/flags.ts';
import { whole } from '../../js/common/numbers.ts';
import styles from './css/dalu_bridge.css?inline';
import template from './templates/bridge.hbs';

/**
 * The event's name ends in the bridge's udn, so listeners can wait for one particular bridge.
 */
declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    [absence: `global.bridgeNotDiscovered${string}`]: [];
  }
  interface Sandbox {
    /** The widget stands for a bridge. What the firmware widget tells it concerns all bulbs behind it, too. */
    bridge?: boolean;
  }
}

class BridgeModel extends Model {
  declare baseObject: DeviceRecord;
}

/**
 * Two sources move the banner: device records, by way of the model's `isDiscovered`, and the
 * firmware's status, which comes straight from the sandbox. Both end in `slide`, which ignores a
 * request for the state the banner is already in.
 */
export default class Bridge extends PlainView {
  static styles = styles;

  declare model: BridgeModel;

  override get events() {
    return { 'tap .closeBtn': () => this.slide(false) };
  }

  override initialize({ extendedOptions }: WidgetOptions): void {
    const record = extendedOptions as unknown as DeviceRecord;
    const { sandbox } = this;
    this.model = new BridgeModel({ defaultFriendlyName: this.i18n('defaultFriendlyName') });
    this.model.baseObject = record;
    sandbox.model = this.model;
    sandbox.bridge = true;
    this.$el.addClass(this.name).append(this.i18n(template)).prop('hidden', true);
    this.update(record);
    // Called by hand because the listener is attached only on the next line. In the other order, a
    // bridge that is absent from the start would be announced twice.
    this.isDiscovered();
    this.listenTo(this.model, 'change:isDiscovered', this.isDiscovered);
    sandbox.on('deviceUpdated', this.update, this);
    sandbox.on('firmwareUpdateStatus', this.firmwareUpdateStatus, this);
  }

  private update({ properties = {} }: Partial<DeviceRecord>): void {
    const { isDiscovered, fwStatus, firmwareVersion } = properties;
    // All three go into one `set`, since the change event fires only after every value is in
    // place. `isDiscovered` can then judge the absence by the `fwStatus` of the same record.
    this.model.set({ isDiscovered: isTrue(isDiscovered), fwStatus, firmwareVersion });
    this.model.preserveState();
  }

  private isDiscovered(): void {
    const status = whole(this.model.get('fwStatus'));
    if (this.model.get('isDiscovered')) this.slide(false);
    // While it gets new firmware, silence is no fault.
    else if (!(status >= codes.DOWNLOADING && status <= codes.UPGRADING)) this.showAbsence();
  }

  private showAbsence(): void {
    this.show('unavailable');
    this.sandbox.emit(`global.bridgeNotDiscovered${this.model.baseObject.information.udn}`);
  }

  private firmwareUpdateStatus(status: Code | 'clear', message?: string): void {
    // This has to be tested before the next branch, which also takes 'clear' and would hide the
    // banner although the bridge is still absent.
    if (status === 'clear' && !this.model.get('isDiscovered')) this.showAbsence();
    else if (status === 'clear' || hasEnded(status)) this.slide(false);
    else if (message) this.show('fwUpdateInProgress');
  }

  private show(notice: 'unavailable' | 'fwUpdateInProgress'): void {
    this.$('.header').text(this.i18n(`${notice}.header`));
    this.$('.message').text(this.i18n(`${notice}.message`));
    this.$('.iconContainer').toggleClass('updating', notice === 'fwUpdateInProgress');
    this.slide(true);
  }

  /** The list makes room, and takes it back. */
  private slide(isShown: boolean): void {
    // `hidden` is the opposite of `isShown` once the wanted state is reached: showing a visible
    // banner compares false with true and returns.
    if (this.el.hidden !== isShown) return;
    // Only what stands below has to move: the banners of further bridges and the list itself.
    const below = this.$el.nextAll('.dalu_bridge, .device_list_content').get();
    const steps = ways(below, () => this.$el.prop('hidden', !isShown));
    // Just an arriving banner gets a step of its own, fading in from above. When it leaves, only
    // the elements below it have steps.
    const arrival: Step[] = isShown ? [[this.el, { opacity: 0, transform: 'translateY(-100%)' }]] : [];
    new Movement([...steps, ...arrival], 400);
  }
}
