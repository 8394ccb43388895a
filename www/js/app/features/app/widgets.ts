import { widgetSource } from '../../imra/widget_source.ts';

/** Every widget of the app. A page's address and elements can name these, and nothing else. */
export const appWidgets = widgetSource(
  {
    ...import.meta.glob(['../../../../widgets/*/main.ts', '!**/hello/**']),
    // The sample is for whoever writes a widget, and stays out of the build.
    ...(import.meta.env.DEV ? import.meta.glob('../../../../widgets/hello/main.ts') : {}),
  },
  {
    ...import.meta.glob(['../../../../widgets/*/locales/*.json', '!**/hello/**'], { import: 'default' }),
    ...(import.meta.env.DEV
      ? import.meta.glob('../../../../widgets/hello/locales/*.json', { import: 'default' })
      : {}),
  },
);
