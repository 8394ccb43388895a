import '../../../common/second_tap.ts';
import { Imra } from '../../imra/imra.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import { BackButtonController } from '../../libs/backButtonController.ts';
import '../../plugins/hasScrollBar.ts';
import { extensions } from '../loadExtensions/dalu.ts';
import { device } from './platform.ts';
import { isNativeDriven, prepareStartElement } from './start_element.ts';
import { appWidgets } from './widgets.ts';

declare module '../../imra/sandbox.ts' {
  interface Sandbox {
    device: typeof device;
    /** The page shows the widget app's own device list, not widgets inside the page app's. */
    isSmartCache: boolean;
  }
}

declare global {
  interface Window {
    /** Set by a harness that starts the application itself, and finds it as `app`. */
    testRunner?: boolean;
    app?: Imra;
  }
}

/** The application of a page, with the widgets that it may start. */
export function createApp(isSmartCache: boolean, widgets = appWidgets): Imra {
  new BackButtonController();
  const app = new Imra({ name: 'dalu', widgets: { sources: { default: widgets } } });
  for (const extension of extensions) app.use(extension);
  Object.assign(app.sandbox, { device, isSmartCache });
  document.documentElement.classList.add(device.os);
  document.body.classList.add('android');
  return app;
}

/** Starts the widgets of the page, and resolves with the root sandbox when they run. */
export async function start({ isSmartCache }: { isSmartCache: boolean }): Promise<Sandbox> {
  const app = createApp(isSmartCache);
  const element = document.getElementById('startWidget')!;
  if (window.testRunner) window.app = app;
  else if (isNativeDriven(location.href)) await (await import('./native_start.ts')).startNative(app, element);
  else {
    prepareStartElement(element, location.href);
    await app.start();
    await app.sandbox.start('body');
  }
  return app.sandbox;
}
