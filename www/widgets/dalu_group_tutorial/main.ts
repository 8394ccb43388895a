/** Invites to a few slides on grouping bulbs and adding devices, and shows them. Its last event is "close". */
import $ from 'jquery';
import '../../components/popup_modal.ts';
import '../../css/slides.css';
import type { PopupModal } from '../../components/popup_modal.ts';
import { startSlides } from '../../components/slides.ts';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { EASE_IN, Movement, type Step } from '../../js/app/libs/movement.ts';
import { local, session } from '../../js/common/storage.ts';
import styles from './css/dalu_group_tutorial.css?inline';
import template from './templates/tutorial.hbs';

declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    close: [];
  }
}

/**
 * This and the waits below are in milliseconds.
 */
const INVITE_AFTER = 3_000;
/** While a popup is open it is looked for again and again, and then given time to be forgotten. */
const LOOK_AGAIN = 15_000;
const INVITE_AFTER_POPUP = 30_000;

const TEXT_TIME = 300;
const CLOSE_TIME = 400;
const BELOW: Keyframe = { translate: '0 100%' };

export default class GroupTutorial extends PlainView {
  static styles = styles;

  override get events() {
    return {
      'tap .led-wt-cloz': this.closeSlides,
      'confirm popup-modal': this.showSlides,
      'close popup-modal': this.close,
    };
  }

  override initialize(): void {
    this.$el.addClass(this.name).append(this.i18n(template));
    for (const name of ['heading', 'description', 'description2', 'cancelBtn', 'doneBtn'])
      this.$('popup-modal').attr(name, this.i18n('popup', name));
    // The flag is stored as text, so only the exact string 'false' takes these images out. An
    // unset flag leaves them in.
    if (session.hasMultipleBulbs.get() === 'false') this.$('.img1, .img2, .img3').remove();
    this.startPopup();
  }

  /**
   * The flag is read afresh on each call. If a popup is open at 0 s and gone at 15 s, the
   * invitation comes at 45 s: one LOOK_AGAIN, then INVITE_AFTER_POPUP in place of the usual 3 s.
   */
  private startPopup(delay = INVITE_AFTER): void {
    if (session.sfwPopupOpen.get() === 'true')
      setTimeout(() => this.startPopup(INVITE_AFTER_POPUP), LOOK_AGAIN);
    else setTimeout(() => this.invite(), delay);
  }

  private invite(): void {
    // The timers are not cancelled when the widget stops, so a late one has to end here. A
    // firmware overlay also ends it for good, while the overlays tested below only postpone it.
    if (this.sandbox.stopped || $('.dalu_firmwareupdate.smart-overlay').length) return;
    // The slides would open beneath it.
    if ($('.dalu_menu1.show, .smart-overlay').length) {
      setTimeout(() => this.invite(), LOOK_AGAIN);
      return;
    }
    (this.part('popup-modal') as PopupModal).open();
    // Set as soon as the invitation opens, so turning it down counts as much as watching the
    // slides.
    local.firstTimeLaunch.set('false');
  }

  private showSlides(): void {
    this.$('#slider-container').prop('hidden', false);
    startSlides(this.part('#slider'), this.part('#dots'), this.part('.next'), () => this.closeSlides());
    this.addBackButtonCommand({ key: 'close', callback: () => this.closeSlides() });
    this.slideText(BELOW, {});
  }

  private closeSlides(): void {
    this.$('#slider-container').addClass('isClosing');
    // The text leaves in TEXT_TIME, 300 ms, which fits within the 400 ms that `close` waits before
    // it emits.
    this.slideText({ translate: '0' }, BELOW);
    this.close();
  }

  /**
   * Both ways out end here: declining the invitation, and `closeSlides`. In the first case
   * `showSlides` may never have added a back button command.
   */
  private close(): void {
    this.removeBackButtonCommand();
    setTimeout(() => this.sandbox.emit('close'), CLOSE_TIME);
  }

  private slideText(from: Keyframe, to: Keyframe): void {
    const steps = this.$('.text-container, .descContainer')
      .get()
      .map((part): Step => [part, from, to]);
    new Movement(steps, TEXT_TIME, EASE_IN);
  }

  private part(selector: string): HTMLElement {
    return this.$(selector).get(0)!;
  }
}
