import { Imra } from '../../imra/imra.ts';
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

/** Starts the widgets of the page. */
export async function start({ isSmartCache }: { isSmartCache: boolean }): Promise<void> {
  new BackButtonController();
  const app = new Imra({ name: 'dalu', widgets: { sources: { default: appWidgets } } });
  for (const extension of extensions) app.use(extension);
  Object.assign(app.sandbox, { device: { os: 'android' }, isSmartCache });
  document.documentElement.classList.add('android');
  document.body.classList.add('android');
  prepareStartElement(document.getElementById('startWidget')!, location.href);
  await app.start({ widgets: 'body' });
}
