/**
 * Makes controls of marked elements in a rendered template: a widget that writes `class="form-list-accordion"` has
 * an option list, without code of its own.
 */
import type { Sandbox } from '../../imra/sandbox.ts';
import type { View } from '../../plugins/view.overrides.ts';
import { type ControlOptions, FormListAccordion } from '../ui/formlistaccordion.ts';
import { FormListSlider } from '../ui/horizontalslider/formlistslider.ts';

declare module '../../imra/sandbox.ts' {
  interface Sandbox {
    /** That of the template which was rendered last. */
    processedView?: ProcessedView;
  }
}

export interface ProcessedOptions {
  sandbox: Sandbox;
  /** What was rendered. It needn't be in the page yet. */
  $el: JQuery;
  /** The page or overlay that it was rendered for. */
  activeView?: View | undefined;
}

type Control = new (options: ControlOptions & { activeView: View | undefined }) => unknown;

/** The controls by their marks. Widgets mark pickers with "form-list-select", and build those themselves. */
const controls: Record<string, Control> = {
  'form-list-accordion': FormListAccordion,
  'form-list-slider': FormListSlider,
};

export class ProcessedView {
  readonly $el: JQuery;

  constructor({ sandbox, $el, activeView }: ProcessedOptions) {
    this.$el = $el;
    for (const [mark, Control] of Object.entries(controls))
      for (const el of $el.find(`.${mark}`)) new Control({ el, sandbox, parent: this, activeView });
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
