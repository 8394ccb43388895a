/**
 * Makes controls of marked elements in a rendered template: a widget that writes `class="form-list-accordion"` has
 * an option list, without code of its own.
 */
import type { Sandbox } from '../../imra/sandbox.ts';
import type { View } from '../../plugins/view.overrides.ts';
import { FormListAccordion } from '../ui/formlistaccordion.ts';
import { FormListSlider } from '../ui/horizontalslider/formlistslider.ts';

declare module '../../imra/sandbox.ts' {
  interface Sandbox {
    /** That of the template which was rendered last. */
    processedView?: ProcessedView;
    /** The controls of the widget, by numbers from 1 in the order in which they were made. */
    formListAccordion?: Record<number, FormListAccordion>;
    formListSlider?: Record<number, FormListSlider>;
  }
}

export interface ProcessedOptions {
  sandbox: Sandbox;
  /** What was rendered. It needn't be in the page yet. */
  $el: JQuery;
  /** The page or overlay that it was rendered for. */
  activeView?: View | undefined;
}

const withNext = <Control>(registry: Record<number, Control> | undefined, control: Control) => ({
  ...registry,
  [Object.keys(registry ?? {}).length + 1]: control,
});

export class ProcessedView {
  readonly $el: JQuery;

  constructor({ sandbox, $el, activeView }: ProcessedOptions) {
    this.$el = $el;
    const options = { sandbox, parent: this, activeView };
    // Widgets mark pickers with "form-list-select", and build those themselves.
    for (const el of $el.find('.form-list-accordion'))
      sandbox.formListAccordion = withNext(
        sandbox.formListAccordion,
        new FormListAccordion({ el, ...options }),
      );
    for (const el of $el.find('.form-list-slider'))
      sandbox.formListSlider = withNext(sandbox.formListSlider, new FormListSlider({ el, ...options }));
  }

  /** Closes what is open and clears the marks of choices, in the template or in another element. */
  _clearActiveAndOpen($within: JQuery = this.$el): void {
    $within.find('anchor, .form-list-accordion [data-value]').prop('hidden', false);
    $within.find('.selected').not('[data-visibility=alwaysOpen] *').removeClass('selected');
    $within.find('.active').removeClass('active');
    // What the style sheet folds must get no height of its own, or it would never open again.
    for (const { style } of $within.find('.open').removeClass('open')) style.height &&= '0';
  }
}
