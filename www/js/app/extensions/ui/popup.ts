/** What the widget app's message popups share: the box, its buttons, and who hears of its coming and going. */
import $ from 'jquery';
import { Modal } from '../../../../components/modal.ts';
import { session } from '../../../common/storage.ts';
import { appEvents } from '../../imra/ext/mediator.ts';
import { EASE_IN, Movement } from '../../libs/movement.ts';
import '../../plugins/gestures.ts';

export interface PopupOptions {
  title?: string;
  message?: string;
  /**
   * Title, message and labels are markup: texts of the app's own, in which everything that was filled in is
   * escaped, as `i18n.markup` does it. Without this they are plain text.
   */
  markup?: boolean;
  /** Shown in the place of the message. The view keeps its element. */
  view?: { $el: JQuery };
  /** Classes of the box. */
  popupClass?: string;
  /** A class of the whole popup. */
  id?: string;
  /** Runs when the popup is gone, and nobody has said yes. */
  cancelCallback?(): void;
}

const TIME = 400;
const AWAY: Keyframe = { opacity: 0, transform: 'scale(0.85)' };

/** Popups on the screen. The grouping tutorial waits until there are none. */
let shown = 0;

function count(change: 1 | -1): void {
  shown += change;
  session.sfwPopupOpen.set(shown ? 'true' : 'false');
}

export class Popup<Options extends PopupOptions = PopupOptions> {
  readonly $template: JQuery;
  protected readonly $inner: JQuery;
  private readonly $box: JQuery<HTMLDialogElement>;
  private modal!: Modal;
  private isClearing = false;

  constructor(
    protected readonly options: Options,
    classes = '',
  ) {
    const { title = '', message = '', view, popupClass = '', id = '' } = options;
    const $title = this.write('<div class="header">', title);
    const $message = this.write('<div class="message">', view ? '' : message).append(view?.$el ?? []);
    this.$inner = $('<div class="notification_inner">').append($title, $message);
    this.$box = $<HTMLDialogElement>('<dialog class="notification actionable" role="alertdialog">')
      .addClass(popupClass)
      .append(this.$inner);
    this.$template = $('<div class="popup smartPopup">').addClass([classes, id]).append(this.$box);
  }

  /** Of its command for the phone's back button. */
  get key(): string {
    return this.modal.key;
  }

  /** Takes the popup away. What was tapped meanwhile, or asks for the same again, counts no more. */
  clear(isCancelled = false): void {
    if (this.isClearing) return;
    this.isClearing = true;
    this.modal.freeBackButton();
    this.leave(isCancelled);
  }

  /** A button that answers the popup and so closes it. */
  protected button(
    text: string,
    classes: string,
    answer: (button: HTMLElement, event: JQuery.TriggeredEvent) => void,
  ): JQuery {
    return this.write('<button type="button" class="button">', text)
      .addClass(classes)
      .on('tap', event => {
        event.preventDefault();
        if (!this.isClearing) answer(event.currentTarget, event);
      });
  }

  protected show(buttons: JQuery[]): void {
    this.$inner.append($('<div class="buttons actions">').append(buttons));
    // As in the page app, the only button stands out too.
    const $all = this.$inner.find('.buttons > *, .optionButton > *');
    ($all.length === 1 ? $all : $all.filter('.actionBtn')).addClass('primary');
    this.$template.addClass('on').appendTo(document.body);
    this.modal = new Modal(this.$box.addClass('on').get(0)!, {
      onBack: () => this.clear(),
      onEscape: () => this.clear(true),
    });
    count(1);
    appEvents.emit('popup:open');
    appEvents.emit('popup:opened');
  }

  private async leave(isCancelled: boolean): Promise<void> {
    this.$box.removeClass('on').addClass('leaving');
    await new Movement([[this.modal.box, {}, AWAY]], TIME, EASE_IN).ended;
    this.modal.close();
    this.options.view?.$el.detach();
    this.$template.remove();
    count(-1);
    appEvents.emit('popup:close');
    appEvents.emit('popup:closed');
    if (isCancelled) this.options.cancelCallback?.();
  }

  private write(element: string, text: string): JQuery {
    const $element = $(element);
    return this.options.markup ? $element.html(text) : $element.text(text);
  }
}
