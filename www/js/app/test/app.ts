/**
 * An application for tests. Its widgets are those of the folder beside this file, and with "@app" the app's own:
 * `<div data-imra-widget="hello@app">`.
 */
import { appWidgets } from '../features/app/widgets.ts';
import { extensions } from '../features/loadExtensions/dalu.ts';
import { Imra } from '../imra/imra.ts';
import { widgetSource } from '../imra/widget_source.ts';

const testWidgets = widgetSource(
  import.meta.glob('./widgets/*/main.ts'),
  import.meta.glob('./widgets/*/locales/*.json', { import: 'default' }),
);

export async function startApp(): Promise<Imra> {
  const app = new Imra({ widgets: { sources: { default: testWidgets, app: appWidgets } } });
  for (const extension of extensions) app.use(extension);
  await app.start();
  return app;
}

/** Replaces the page's content. */
export function show(markup: string): HTMLElement {
  document.body.innerHTML = markup;
  return document.body;
}
