/** What the shell shows of its own, such as its spinner, and how a tile comes to its drawers and an overlay to its end. */

import $ from 'jquery';
import { ask, exec } from '../../../common/bridge.ts';
import { actions } from '../../../common/constants/actions.ts';
import type { NetworkStatus } from '../../../common/constants/network.ts';
import { plugins } from '../../../common/constants/services.ts';
import { infoLog } from '../../../common/log.ts';
import type { Accordion, DrawerTile } from '../../extensions/ui/accordion2.ts';
import type { Peekaboo } from '../../extensions/ui/peekaboo.ts';
import { events } from '../../imra/ext/mediator.ts';
import type { View } from '../../plugins/view.overrides.ts';
import { isWeb } from '../app/platform.ts';

type TileView = DrawerTile & { accordion?: Accordion; peekaboo?: Peekaboo };

type TapListener = (event: JQuery.TriggeredEvent) => unknown;

export interface LocalDeviceInfo {
  isTablet: 'true' | 'false';
}

export interface SettingsOptions {
  /** The view of the drawer that opens. */
  view?: string;
  /** Runs first: a function, or the name of one of the view's members. */
  callback?: TapListener | string;
  /** The view opens only when the callback's promise resolves. */
  callbackIsPromise?: boolean;
}

// The widget app sends these two codes as numbers.
const SHOW_PROGRESS = Number(actions.SHOW_PROGRESS);
const HIDE_PROGRESS = Number(actions.HIDE_PROGRESS);

/** A spinner that nobody hides goes by itself. */
const SPINNER_LIMIT = 15_000;
let spinnerTimer: ReturnType<typeof setTimeout> | undefined;

export const uiInterface = {
  /** Gives a tile its drawers. A tap on `target` opens the long one. */
  setShowHideDrawer(view: TileView, target: JQuery): void {
    if (view.accordion) return;
    const { sandbox, $el } = view;
    const options = { view, el: $el, target };
    const accordion = new sandbox.dom.Accordion2(options);
    view.accordion = accordion;
    view.peekaboo = new sandbox.dom.Peekaboo(options);
    $('#mainContainer').addClass('isSmartCache');
    sandbox.on('drawer.change', () => accordion.calculate());
    sandbox.on('global.onNetworkChanged', ({ isNetworkenabled }: NetworkStatus) => {
      if (!isNetworkenabled) accordion.close().then(undefined, () => {});
    });
  },

  showTile: (): void => exec(null, null, plugins.UI, 'showTile'),

  showHideDrawer: (): void => exec(null, null, plugins.UI, 'showHideDrawer'),

  subscribeEditStateChange: (callback: (state: unknown) => void): void =>
    exec(callback, null, plugins.UI, 'subscribeEditStateChange'),

  unsubscribeEditStateChange: (): void => exec(null, null, plugins.UI, 'unsubscribeEditStateChange'),

  async getLocalDeviceInfo(callback?: (info: LocalDeviceInfo) => void): Promise<LocalDeviceInfo> {
    const info: LocalDeviceInfo = isWeb()
      ? { isTablet: 'true' }
      : await ask(plugins.DALU_SMART_UI, 'getLocalDeviceInfo');
    callback?.(info);
    return info;
  },

  /** Makes an element the button that opens a view of the drawer. */
  showSettings(view: View, element: JQuery, options: SettingsOptions = {}): void {
    const { view: name = 'settings', callback, callbackIsPromise } = options;
    element.off('tap.showSettings').on('tap.showSettings', async event => {
      event.preventDefault();
      const listener: TapListener | undefined =
        typeof callback === 'string' ? Reflect.get(view, callback) : callback;
      const before = listener?.call(view, event);
      if (callbackIsPromise) {
        try {
          await before;
        } catch {
          return;
        }
      }
      view.sandbox.emit('changeView', name);
    });
  },

  dismissSettings(view: View & { close(options: object): void }, options: { cancel?: boolean } = {}): void {
    view.close(options);
  },

  /** Shows that the app is busy, and takes no taps meanwhile unless `hideOverlay` is set. */
  showSpinner({ hideOverlay = false } = {}): void {
    if (!hideOverlay) $('<div class="spinnerOverlay">').appendTo('body');
    exec(null, null, plugins.NATIVE_UTIL, SHOW_PROGRESS);
    clearTimeout(spinnerTimer);
    spinnerTimer = setTimeout(() => this.hideSpinner(true).catch(() => {}), SPINNER_LIMIT);
  },

  isBusy: (): boolean => spinnerTimer !== undefined,

  /** Ends when taps are taken again, which is also when the shell can't hide its part. */
  async hideSpinner(isTimeout = false): Promise<unknown> {
    clearTimeout(spinnerTimer);
    spinnerTimer = undefined;
    // Only these: the next action may show the spinner again before the shell has answered.
    const $overlays = $('.spinnerOverlay');
    const answer = await ask(plugins.NATIVE_UTIL, HIDE_PROGRESS).catch(error =>
      console.warn('The shell kept its spinner.', error),
    );
    $overlays.remove();
    if (isTimeout) throw 'timeout';
    return answer;
  },

  notifyFrameworkEvent(event: unknown): void {
    events.emit('frameworkEvent', event);
  },

  /** The shell of this platform sends none: they all come from `notifyFrameworkEvent`. Nothing in the app needs it. */
  subscribeFrameworkEvents(_view: View): void {
    infoLog('uiInterface', 'No Op');
  },

  /** Nothing in the app needs it. */
  unsubscribeFrameworkEvents(): void {
    events.removeAllListeners('frameworkEvent');
  },
};

// The shell would leave its part over the next page.
addEventListener('pagehide', () => {
  if (uiInterface.isBusy()) exec(null, null, plugins.NATIVE_UTIL, HIDE_PROGRESS);
});
