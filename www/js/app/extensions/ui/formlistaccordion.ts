/**
 * A list of options that folds open under a row with the present choice.
 *
 *     <div class="row"><span>Heat</span><b class="value"></b></div>
 *     <div class="form-list-accordion">
 *       <input type="hidden" data-key="mode">
 *       <button type="button" class="choice" data-value="52">High</button> …
 *     </div>
 *
 * The widget binds the input to its model, and saves what the list writes there. With
 * `data-visibility="alwaysOpen"` the list doesn't fold.
 */
import $ from 'jquery';
import type { Sandbox } from '../../imra/sandbox.ts';
import type { ProcessedView } from '../views/processedview.ts';

declare module '../../imra/sandbox.ts' {
  interface SandboxEvents {
    /** The person is choosing, and has done so. */
    stopConfirm: [];
    startConfirm: [];
  }
}

export interface ControlOptions {
  el: Element;
  sandbox: Sandbox;
  /** What the control was made by. It closes all lists of a template. */
  parent: ProcessedView;
}

/** How long the choice can be seen before the list closes. */
const CHOICE_SHOWS = 400;

export class FormListAccordion {
  private readonly $list: JQuery;
  private readonly $header: JQuery;
  private closing?: ReturnType<typeof setTimeout>;

  constructor(private readonly options: ControlOptions) {
    this.$list = $(options.el) as JQuery<HTMLElement>;
    this.$header = this.$list.prev();
    this.$list.on('tap', '[data-value]', event => {
      event.preventDefault();
      this.choose($(event.currentTarget));
    });
    if (this.isAlwaysOpen) return;
    this.$header.on('tap', event => {
      event.preventDefault();
      this.handle();
    });
  }

  /** Opens or closes the list. What is chosen already shows in the row above, so the list leaves it out. */
  handle(): void {
    const { sandbox, parent } = this.options;
    const $value = this.$header.find('.value');
    const isOpen = this.$list.hasClass('open');
    clearTimeout(this.closing);
    parent._clearActiveAndOpen();
    if (!isOpen) {
      const chosen = this.$list.find('input').val();
      this.$choices.filter((_index, { dataset }) => dataset['value'] === chosen).prop('hidden', true);
      $value.addClass('selected');
      this.$list.addClass('open').get(0)!.scrollIntoView({ block: 'nearest' });
    }
    sandbox.emit(isOpen ? 'startConfirm' : 'stopConfirm');
  }

  private choose($choice: JQuery): void {
    const { sandbox, parent } = this.options;
    const $input = this.$list.find('input');
    const key = $input.attr('data-key');
    const value = $choice.attr('data-value') ?? '';
    sandbox.emit('stopConfirm');
    sandbox.emit('startConfirm');
    this.$header
      .find('.value')
      .removeClass(['selected', `${key}-${$input.val()}`])
      .addClass(`${key}-${value}`)
      .attr('data-value', value);
    this.$choices.removeClass('selected');
    $choice.addClass('selected');
    $input.val(value).trigger('input').trigger('change');
    clearTimeout(this.closing);
    if (!this.isAlwaysOpen) this.closing = setTimeout(() => parent._clearActiveAndOpen(), CHOICE_SHOWS);
  }

  private get $choices(): JQuery {
    return this.$list.find('[data-value]');
  }

  private get isAlwaysOpen(): boolean {
    return this.$list.attr('data-visibility') === 'alwaysOpen';
  }
}
