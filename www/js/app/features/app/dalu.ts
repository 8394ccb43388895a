import { Imra } from '../../imra/imra.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import { BackButtonController } from '../../libs/backButtonController.ts';
import { extensions } from '../loadExtensions/dalu.ts';
import { prepareStartElement } from './start_element.ts';
import { appWidgets } from './widgets.ts';

declare module '../../imra/sandbox.ts' {
  interface Sandbox {
    device: { os: 'android' };
    /** The page shows the widget app's own device list, not widgets inside the page app's. */
    isSmartCache: boolean;
  }
}

/** The application of a page, with the widgets that it may start. */
export function createApp(isSmartCache: boolean, widgets = appWidgets): Imra {
  new BackButtonController();
  const app = new Imra({ name: 'dalu', widgets: { sources: { default: widgets } } });
  for (const extension of extensions) app.use(extension);
  Object.assign(app.sandbox, { device: { os: 'android' }, isSmartCache });
  document.documentElement.classList.add('android');
  document.body.classList.add('android');
  return app;
}

/** Starts the widgets of the page, and resolves with the root sandbox when they run. */
export async function start({ isSmartCache }: { isSmartCache: boolean }): Promise<Sandbox> {
  const app = createApp(isSmartCache);
  prepareStartElement(document.getElementById('startWidget')!, location.href);
  await app.start();
  await app.sandbox.start('body');
  return app.sandbox;
}
