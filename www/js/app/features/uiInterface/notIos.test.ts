/*
 * Checks `uiInterface` in what it asks of the native shell, in giving a tile its drawers and in
 * the tap that opens settings. The spinner tests run on a fake clock, with a bridge that holds the
 * shell's answer back until the test gives it through `hide`. The others return to real timers and
 * use a started app or a simulated home. The module keeps its spinner timer from one test to the
 * next, so their order matters.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { openHome } from '../../../../../test/simulated_home.ts';
import { View } from '../../plugins/view.overrides.ts';
import { startApp } from '../../test/app.ts';
import { uiInterface } from './notIos.ts';

const layers = () => document.querySelectorAll('.spinnerOverlay').length;
let hide: { succeed(): void; fail(): void } | undefined;

beforeEach(() => {
  hide = undefined;
  vi.useFakeTimers();
  window.nativeBridge = {
    exec: (success, error, _service, action) => {
      // Answering later lets a test act between the request and the shell's reply.
      if (action === 9002) hide = { succeed: () => success(''), fail: () => error('refused') };
    },
  };
});
afterEach(() => {
  vi.useRealTimers();
  delete window.nativeBridge;
});

test('the spinner of one action does not end with that of the one before', async () => {
  uiInterface.showSpinner();
  vi.advanceTimersByTime(14_000);
  const hiding = uiInterface.hideSpinner();
  // Comes while the first hide is unanswered. That hide has already picked its overlay, so only
  // the first layer goes, and the new limit runs from 14,000 to 29,000 ms. A timer left from the
  // first call would fire at 15,000.
  uiInterface.showSpinner();
  hide!.succeed();
  await hiding;
  expect(layers()).toBe(1);
  await vi.advanceTimersByTimeAsync(14_999);
  expect(layers()).toBe(1);
  await vi.advanceTimersByTimeAsync(1);
  hide!.succeed();
  // The limit's own `hideSpinner` gives the test no promise to await; advancing by nothing lets
  // its continuation remove the layer.
  await vi.advanceTimersByTimeAsync(0);
  expect(layers()).toBe(0);
});

test('a spinner that the shell can not hide leaves no layer over the app', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  uiInterface.showSpinner();
  uiInterface.showSpinner({ hideOverlay: true });
  expect(layers()).toBe(1);
  const hiding = uiInterface.hideSpinner();
  hide!.fail();
  await hiding;
  expect(layers()).toBe(0);
});

test('the shell takes its spinner away when the page is left, if it shows one', async () => {
  // Idle here only because both tests above end with a hide, which clears the timer that `isBusy`
  // looks at.
  window.dispatchEvent(new Event('pagehide'));
  expect(hide).toBeUndefined();
  uiInterface.showSpinner();
  window.dispatchEvent(new Event('pagehide'));
  expect(hide).toBeDefined();
});

test('a tile gets its drawers once, and they close when the network is lost', async () => {
  vi.useRealTimers();
  const { sandbox } = await startApp();
  // `close` rejects, so the network listener has to swallow that, or the run would report an
  // unhandled rejection.
  const accordion = { calculate: vi.fn(), close: vi.fn(() => Promise.reject()) };
  const made = vi.fn();
  class Accordion2 {
    calculate = accordion.calculate;
    close = accordion.close;
    constructor() {
      made();
    }
  }
  Object.assign(sandbox.dom, { Accordion2, Peekaboo: class {} });
  const tile = new View({ sandbox });
  uiInterface.setShowHideDrawer(tile, tile.$el);
  // Returns early because `view.accordion` is set. A second round would also add a second pair of
  // listeners, and `calculate` would run twice.
  uiInterface.setShowHideDrawer(tile, tile.$el);
  sandbox.emit('drawer.change');
  sandbox.emit('global.onNetworkChanged', { isNetworkenabled: true, networkType: 'Home' });
  expect(accordion.close).not.toHaveBeenCalled();
  sandbox.emit('global.onNetworkChanged', { isNetworkenabled: false, networkType: 'none' });
  expect([made, accordion.calculate, accordion.close].map(({ mock }) => mock.calls.length)).toEqual([
    1, 1, 1,
  ]);
});

test('a settings button runs the member that it names before the view changes', async () => {
  vi.useRealTimers();
  const { sandbox } = await startApp();
  const steps: string[] = [];
  const view = Object.assign(new View({ sandbox }), { prepare: () => steps.push('prepared') });
  sandbox.on('changeView', name => steps.push(name));
  uiInterface.showSettings(view, view.$el, { callback: 'prepare' });
  view.$el.trigger('tap');
  expect(steps).toEqual(['prepared', 'settings']);
});

test('a plain browser has fixed answers, and a shell its own', async () => {
  vi.useRealTimers();
  delete window.nativeBridge;
  expect(await uiInterface.getLocalDeviceInfo()).toEqual({ isTablet: 'true' });
  await expect(uiInterface.hideSpinner(true)).rejects.toBe('timeout');

  const home = await openHome();
  uiInterface.showTile();
  uiInterface.showHideDrawer();
  await new Promise(resolve => uiInterface.subscribeEditStateChange(resolve));
  uiInterface.unsubscribeEditStateChange();
  expect(await uiInterface.getLocalDeviceInfo()).toEqual({ isTablet: 'false' });
  // The two calls that show, the subscription and its end. The device info goes to another service
  // and doesn't count.
  expect((await home.state()).calls.filter(({ service }) => service === 'UIPlugin')).toHaveLength(4);
});
