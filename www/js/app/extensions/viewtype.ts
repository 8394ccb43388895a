import type { Extension } from '../imra/extensions.ts';
import type { WidgetOptions } from '../imra/widget_elements.ts';
import { View } from '../plugins/view.overrides.ts';

/**
 * A widget that is a view on the widget's element:
 *
 *     export default class Greeting extends PlainView { … }
 */
export class PlainView extends View {
  // The loader puts them on the class before it creates the widget.
  declare readonly name: string;
  declare readonly options: WidgetOptions;
}

export const viewtype: Extension = {
  name: 'viewtype',
  initialize({ core }) {
    core.registerWidgetType('PlainView', PlainView);
  },
};
