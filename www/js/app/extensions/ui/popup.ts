/** What all message popups share: the box, its buttons, and its way on and off the screen. */
import $ from 'jquery';
import { uniqueId } from 'underscore';
import '../../../../css/smart_popup.css';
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
  /** Of its command for the phone's back button, which would else close the screen under the popup. */
  readonly key = uniqueId('alert');
  /** The whole popup, with the shade around its box. */
  readonly $template: JQuery;
  protected readonly $inner: JQuery;
  /** The browser keeps the focus in it while it is open, and gives it back afterwards. */
  private readonly $box: JQuery<HTMLDialogElement>;
  private isClearing = false;

  constructor(
    protected readonly options: Options,
    classes = '',
  ) {
    const { title = '', message = '', view, popupClass = '', id = '' } = options;
    const $title = this.write('<div class="header">', title);
    const $message = this.write('<div class="message">', view ? '' : message).append(view?.$el ?? []);
    this.$inner = $('<div class="notification_inner">').append($title, $message);
    this.$box = $<HTMLDialogElement>(
      '<dialog class="notification actionable" role="alertdialog" tabindex="-1">',
    )
      .attr('aria-label', $title.text())
      .addClass(popupClass)
      .on('cancel', event => {
        event.preventDefault();
        this.clear(true);
      })
      .append(this.$inner);
    this.$template = $('<div class="popup smartPopup">').addClass([classes, id]).append(this.$box);
  }

  /** Takes the popup away. What was tapped meanwhile, or asks for the same again, counts no more. */
  clear(isCancelled = false): void {
    if (this.isClearing) return;
    this.isClearing = true;
    this.tell('removeBackButtonCommand');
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

  protected show(): void {
    this.$template.addClass('on').appendTo(document.body);
    this.$box.addClass('on').get(0)!.showModal();
    this.$box.trigger('focus');
    this.tell('addBackButtonCommand');
    count(1);
    appEvents.emit('popup:open');
    appEvents.emit('popup:opened');
    const [shade, box] = this.layers;
    new Movement(
      [
        [shade, { opacity: 0 }],
        [box, AWAY],
      ],
      TIME,
    );
  }

  private async leave(isCancelled: boolean): Promise<void> {
    const [shade, box] = this.layers;
    this.$box.removeClass('on');
    await new Movement(
      [
        [shade, {}, { opacity: 0 }],
        [box, {}, AWAY],
      ],
      TIME,
      EASE_IN,
    ).ended;
    this.$box.get(0)!.close();
    this.options.view?.$el.detach();
    this.$template.remove();
    count(-1);
    appEvents.emit('popup:close');
    appEvents.emit('popup:closed');
    if (isCancelled) this.options.cancelCallback?.();
  }

  private tell(event: 'addBackButtonCommand' | 'removeBackButtonCommand'): void {
    const detail = { key: this.key, callback: () => this.clear() };
    document.dispatchEvent(new CustomEvent(event, { detail }));
  }

  private write(element: string, text: string): JQuery {
    const $element = $(element);
    return this.options.markup ? $element.html(text) : $element.text(text);
  }

  private get layers(): [Element, Element] {
    return [this.$template.get(0)!, this.$box.get(0)!];
  }
}
