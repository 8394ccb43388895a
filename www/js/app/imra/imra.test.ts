/*
 * Runs the framework through its public calls: widgets are started from elements in the page, talk
 * through their sandboxes and are stopped, and extensions are initialised in order. Each test
 * builds an application of its own, so sandboxes and classes aren't shared between tests. The
 * recorder widget's notes show which events reached it, and the silenced `console.error` counts
 * the failures that were reported.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { local } from '../../common/storage.ts';
import { show, startApp } from '../test/app.ts';
import type Recorder from '../test/widgets/recorder/main.ts';
import { Imra } from './imra.ts';
import type { Sandbox } from './sandbox.ts';

const notes = (sandbox: Sandbox) => (sandbox._widget as Recorder).notes;
const widget = (name: string) => `<div data-imra-widget="${name}"></div>`;

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  // Vitest runs a function returned from `beforeEach` as the cleanup after the test.
  return () => vi.restoreAllMocks();
});

describe('widgets', () => {
  test('events stay in their widget unless they are global', async () => {
    const app = await startApp();
    const [first, second] = (await app.sandbox.start(show(widget('recorder') + widget('recorder')))) as [
      Sandbox,
      Sandbox,
    ];
    first.emit('news', 1);
    // Stays inside, because only names containing "global." with its dot are left unscoped. "news"
    // is sent as "news." plus the sandbox's `ref`, while "drawer.global.open" keeps its name and
    // can come straight from the core's emitter.
    first.emit('globalNews', 2);
    second.emit('global.news', 3);
    app.core.mediator.emit('drawer.global.open', 4);

    expect(notes(first)).toEqual(['news 1', 'globalNews 2', 'global.news 3', 'drawer.global.open 4']);
    expect(notes(second)).toEqual(['global.news 3', 'drawer.global.open 4']);
  });

  test('a listener that fails leaves the others and the sender alone, and is reported', async () => {
    const app = await startApp();
    const heard = vi.fn();
    app.sandbox.on('news', () => {
      throw new Error('oops');
    });
    app.sandbox.on('news', heard);
    app.sandbox.emit('news', 1, 2);
    expect(heard).toHaveBeenCalledWith(1, 2);
    expect(console.error).toHaveBeenCalledOnce();

    // Listeners are compared by identity, so this new function matches none and `heard` stays
    // until the next line.
    app.sandbox.off('news', () => {});
    app.sandbox.off('news', heard);
    app.sandbox.emit('news');
    expect(heard).toHaveBeenCalledOnce();
  });

  test('one that fails to load is reported, and the others are announced', async () => {
    const app = await startApp();
    const [list] = (await app.sandbox.start(show(widget('recorder')))) as [Sandbox];
    const announced = vi.fn();
    list.on('widget', announced);
    // The middle three fail, each with one logged error and an empty result: "constructor" must
    // not be found as an inherited member, and "nowhere" is no source at all.
    const names = ['recorder', 'broken', 'constructor', 'recorder@nowhere', 'recorder'];
    const started = await list.start(show(names.map(widget).join('')), { udn: 'uuid:1' });

    expect(started.map(({ name, udn }: Sandbox & { udn?: string }) => [name, udn])).toEqual([
      ['recorder', 'uuid:1'],
      ['recorder', 'uuid:1'],
    ]);
    // Once, although `start` emits "widget" twice: the core's emitter sends the bare name, which a
    // listener scoped to `list` doesn't hear.
    expect(announced).toHaveBeenCalledExactlyOnceWith(started, { udn: 'uuid:1' });
    expect(console.error).toHaveBeenCalledTimes(3);
  });

  test('an element gives its widget a name, a view and options, and is started once', async () => {
    const app = await startApp();
    const page = show(`<div data-imra-widget="recorder/settings/time" data-udn="uuid:1" data-imra-toload="x"
      data-open="true" data-record='{"mode":"1"}'></div>`);
    const [started] = (await app.sandbox.start(page)) as [Sandbox];
    expect(started).toMatchObject({ name: 'recorder', view: 'settings/time', _parent: app.sandbox });
    expect((started._widget as Recorder).options).toMatchObject({
      udn: 'uuid:1',
      toload: 'x',
      open: true,
      record: { mode: '1' },
    });
    expect(await app.sandbox.start(page)).toEqual([]);
    // `_children` holds the last start only, so an empty start clears it while the first widget
    // lives on.
    expect(app.sandbox._children).toEqual([]);
  });

  test('a stop reaches the widgets of all starts, those still loading too', async () => {
    const app = await startApp();
    const [parent] = (await app.sandbox.start(show(widget('recorder')))) as [Sandbox];
    const [early] = (await parent.start(show(widget('recorder')))) as [Sandbox];
    const [late] = (await parent.start(show(widget('recorder')))) as [Sandbox];
    // Not awaited, so the stop comes while the class is loading. `load` then sees `parent.stopped`
    // and creates nothing, which also keeps `sandboxes` empty below. `early` is no longer in
    // `_children`; the stop finds it by its `_parent`.
    const loading = parent.start(show(widget('hello@app')));
    app.sandbox.stop();

    for (const sandbox of [parent, early, late]) {
      sandbox.emit('news');
      app.sandbox.emit('global.news');
      expect(notes(sandbox)).toEqual([]);
      expect(app.getSandbox(sandbox.ref)).toBeUndefined();
    }
    expect(await loading).toEqual([]);
    expect(app.sandboxes.size).toBe(0);
  });

  test('a short translation is filled up with English, and the app has its texts under two names', async () => {
    local.DEVICE_LANG.set('de_AT');
    const app = await startApp();
    const page = show(widget('hello@app'));
    const [hello] = (await app.sandbox.start(page)) as [Sandbox];
    page.querySelector('button')!.click();
    expect(page.textContent).toMatch(/Guten Tag sagen\s+Hello! Taps so far: 1/);
    expect(hello.i18n.t('app:date.today')).toBe('Heute');
    expect(hello.i18n.t('translation:buttons.cancel')).toBe('Abbrechen');
    // The language is in storage, which would carry it into the next test.
    local.DEVICE_LANG.remove();
  });

  test('fifty of a kind share one class, one load and one style element', async () => {
    const app = await startApp();
    const started = await app.sandbox.start(show(widget('hello@app').repeat(50)));
    expect(started).toHaveLength(50);
    // Each widget gets a small subclass that carries its sandbox and options, so the shared class
    // is two prototypes up. One level up there would be fifty.
    expect(
      new Set(started.map(({ _widget }) => Object.getPrototypeOf(Object.getPrototypeOf(_widget)))).size,
    ).toBe(1);
    const styles = document.querySelectorAll('#stylesheet-hello');
    expect([styles.length, styles[0]?.childNodes.length]).toEqual([1, 1]);
  });
});

describe('extensions', () => {
  test('start one after another, and none after one that fails', async () => {
    const order: string[] = [];
    // Takes 5 ms, so "next" would come first if extensions were initialised side by side.
    const slow = {
      async initialize() {
        await new Promise(resolve => setTimeout(resolve, 5));
        order.push('slow');
      },
    };
    const app = new Imra().use(slow).use({ initialize: () => order.push('next') });
    const starting = app.start();
    expect(app.start()).toBe(starting);
    expect(() => app.use(slow)).toThrow('Init extensions already called');
    await starting;
    expect(order).toEqual(['slow', 'next']);

    const never = vi.fn();
    const failing = new Imra().use(() => Promise.reject(new Error('no chunk'))).use({ initialize: never });
    await expect(failing.start()).rejects.toThrow('no chunk');
    // `start` sets `started` to true at once. Its own error handler, attached before the test's,
    // has set it back by now.
    expect([failing.started, never.mock.calls]).toEqual([false, []]);
  });
});
