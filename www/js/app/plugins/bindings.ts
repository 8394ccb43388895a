/**
 * Keeps elements of a view in step with attributes of its model.
 *
 *     bindings = {
 *       'h1': 'friendlyName',
 *       '.status': { observe: ['mode', 'time'], show: (mode, time) => this.statusText(mode, time) },
 *       '.lamp': { observe: 'level', update: ($lamp, level) => $lamp.css('opacity', level / 100) },
 *     };
 *
 * Each binding is drawn when the view binds, and again whenever one of its attributes changes.
 * A form field that shows an attribute as it is writes it too, with every edit.
 */
import type { Model, View } from './view.overrides.ts';

// biome-ignore lint/suspicious/noExplicitAny: attributes have types of their own
type Attributes = any[];

export interface BindingOptions {
  observe: string | string[];
  /** What to show, made of the attributes' values. Without it the first value as it is. */
  show?(...values: Attributes): unknown;
  /** What is shown is markup of the app's own, with all values in it escaped. */
  markup?: boolean;
  /** Draws the values in another way than as the element's content. */
  update?($element: JQuery, ...values: Attributes): void;
}

/** What elements show, by selector. */
export type Bindings = Record<string, string | BindingOptions>;

/** Draws one binding and keeps it up to date, until the returned function is called. */
export function bind(
  view: View,
  selector: string,
  binding: string | BindingOptions,
  model: Model,
): () => void {
  const options: BindingOptions = typeof binding === 'string' ? { observe: binding } : binding;
  const { observe, show, markup, update } = options;
  const names = [observe].flat();
  const $element = view.$(selector);
  const isField = !show && !update && $element.is('input, select, textarea');

  const draw = () => {
    const values = names.map(name => model.get(name));
    if (update) return update.call(view, $element, ...values);
    const shown = String((show ? show.apply(view, values) : values[0]) ?? '');
    if (!isField) $element[markup ? 'html' : 'text'](shown);
    // Writing the same text again would move the cursor.
    else if ($element.val() !== shown) $element.val(shown);
  };
  const write = () => model.set(names[0]!, $element.val());
  const changes = names.map(name => `change:${name}`).join(' ');

  draw();
  view.listenTo(model, changes, draw);
  if (isField) $element.on('input', write);
  return () => {
    view.stopListening(model, changes, draw);
    $element.off('input', write);
  };
}
