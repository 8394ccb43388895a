import { atHand, type Texts, widgetSource } from '../../imra/widget_source.ts';

/** Every language falls back on English, whose small tables cost less than a request for each. */
const english = import.meta.glob('../../../../widgets/*/locales/en-US.json', {
  import: 'default',
  eager: true,
});

/** For the same reason each other language is one file for all widgets. */
const translations = import.meta.glob<Record<string, Texts>>('./texts/*.ts', { import: 'default' });

/** Every widget of the app. A page's address and elements can name these, and nothing else. */
export const appWidgets = widgetSource(
  {
    ...import.meta.glob(['../../../../widgets/*/main.ts', '!**/hello/**']),
    // The sample is for whoever writes a widget, and stays out of the build.
    ...(import.meta.env.DEV ? import.meta.glob('../../../../widgets/hello/main.ts') : {}),
  },
  atHand(english),
);

for (const [file, load] of Object.entries(translations)) {
  const language = file.replace(/.*\/(.+)\.ts/, '$1');
  for (const [name, { locales }] of appWidgets)
    locales[language] = async () =>
      (await load())[`../../../../../widgets/${name}/locales/${language}.json`] ?? {};
}
