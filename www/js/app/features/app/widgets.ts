import { atHand, widgetSource } from '../../imra/widget_source.ts';

/** Every widget of the app. A page's address and elements can name these, and nothing else. */
export const appWidgets = widgetSource(
  {
    ...import.meta.glob(['../../../../widgets/*/main.ts', '!**/hello/**']),
    // The sample is for whoever writes a widget, and stays out of the build.
    ...(import.meta.env.DEV ? import.meta.glob('../../../../widgets/hello/main.ts') : {}),
  },
  {
    // Every language falls back on English, whose small tables cost less than a request for each.
    ...atHand(
      import.meta.glob(['../../../../widgets/*/locales/en-US.json', '!**/hello/**'], {
        import: 'default',
        eager: true,
      }),
    ),
    ...import.meta.glob(['../../../../widgets/*/locales/*.json', '!**/hello/**', '!**/en-US.json'], {
      import: 'default',
    }),
    ...(import.meta.env.DEV
      ? import.meta.glob('../../../../widgets/hello/locales/*.json', { import: 'default' })
      : {}),
  },
);
