import { atHand, type Texts, widgetSource } from '../../imra/widget_source.ts';

/** Every language falls back on English, whose small tables cost less than a request for each. */
const english = import.meta.glob(['../../../../widgets/*/locales/en-US.json', '!**/hello/**'], {
  import: 'default',
  eager: true,
});

/** For the same reason each other language is one file for all widgets. */
const translations = import.meta.glob<Record<string, Texts>>('./texts/*.ts', { import: 'default' });

/** The sample is for whoever writes a widget, and stays out of the build. */
const sample = import.meta.env.DEV
  ? {
      mains: import.meta.glob('../../../../widgets/hello/main.ts'),
      locales: import.meta.glob('../../../../widgets/hello/locales/*.json', { import: 'default' }),
    }
  : undefined;

/** Every widget of the app. A page's address and elements can name these, and nothing else. */
export const appWidgets = widgetSource(
  { ...import.meta.glob(['../../../../widgets/*/main.ts', '!**/hello/**']), ...sample?.mains },
  { ...atHand(english), ...sample?.locales },
);

for (const [file, load] of Object.entries(translations)) {
  const language = file.replace(/.*\/(.+)\.ts/, '$1');
  for (const [name, { locales }] of appWidgets)
    locales[language] ??= async () =>
      (await load())[`../../../../../widgets/${name}/locales/${language}.json`] ?? {};
}
