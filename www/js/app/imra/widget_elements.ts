import $ from 'jquery';

export type Target = string | Element | JQuery;

/** What a widget is created with. The element's other data attributes are members too: `data-udn` is `udn`. */
export interface WidgetOptions {
  el: HTMLElement;
  name: string;
  /** What stands after the "/" in "dalu_heater/settings". */
  view?: string | undefined;
  /** What the start that found the element was given, such as a device's record. */
  extendedOptions: Record<string, unknown>;
  [attribute: string]: unknown;
}

export interface WidgetElement {
  source: string;
  options: WidgetOptions;
}

/** "coffeeMaker" is the folder "coffee_maker". */
const folderName = (text: string): string => text.replace(/[A-Z]/g, capital => `_${capital}`).toLowerCase();

/** Takes the widget elements below the target that no start has taken yet. */
export function takeWidgets(target: Target, extendedOptions: Record<string, unknown>): WidgetElement[] {
  const found = $(target as Element).find('[data-imra-widget]:not([data-imra-started])');
  return found.get().map(el => {
    const data: Record<string, unknown> = {};
    for (const [key, value] of Object.entries($(el).data()))
      data[key.replace(/^imra(.)/, (_, first: string) => first.toLowerCase())] = value;
    el.setAttribute('data-imra-started', 'true');

    const [reference = '', source = 'default'] = String(data['widget']).split('@');
    const [name = '', ...view] = folderName(reference).split('/');
    return { source, options: { ...data, el, name, view: view.join('/') || undefined, extendedOptions } };
  });
}
