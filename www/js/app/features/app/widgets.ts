import { widgetSource } from '../../imra/widget_source.ts';

/** Every widget of the app. A page's address and elements can name these, and nothing else. */
export const appWidgets = widgetSource(
  import.meta.glob(['../../../../widgets/*/main.ts', '!**/hello/**']),
  import.meta.glob(['../../../../widgets/*/locales/*.json', '!**/hello/**'], { import: 'default' }),
);
