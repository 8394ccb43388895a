/*
 * Exercises models and views in a running app: before each test it starts on a page with one
 * widget, whose sandbox the views share. Results are read from the page's elements, from events
 * and from the calls of mocks. Within a test the order of steps matters, because later ones build
 * on the listeners, commands and tap times that earlier ones left. Spies are put back after each
 * test.
 */
import Backbone from 'backbone';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { Sandbox } from '../imra/sandbox.ts';
import { BackButtonController } from '../libs/backButtonController.ts';
import { show, startApp } from '../test/app.ts';
import type { Bindings } from './bindings.ts';
import { Model, type RulesEngine, View } from './view.overrides.ts';

let sandbox: Sandbox;
beforeEach(async () => {
  const app = await startApp();
  const page = show('<div data-imra-widget="hello@app"></div><main></main>');
  [sandbox] = (await app.sandbox.start(page)) as [Sandbox];
});
afterEach(() => vi.restoreAllMocks());

const press = () => document.dispatchEvent(new Event('backbutton'));

describe('a model', () => {
  test('undo brings back what was preserved, as often as wanted, and says so', () => {
    const model = new Model<{ days: string[]; mode?: number }>({ days: ['mon'] });
    const saved = vi.fn();
    model.on('save', saved);
    model.undo();
    expect(saved).not.toHaveBeenCalled();

    model.preserveState();
    for (const day of ['tue', 'wed']) {
      // The push alters the array inside the attributes in place. If `undo` handed out the
      // preserved array and no deep copy, "wed" would still be there after the second round.
      // `mode` was not preserved, and `undo` removes nothing, so it stays 1.
      model.get('days')!.push(day);
      model.set('mode', 1);
      model.undo();
      expect(model.attributes).toEqual({ days: ['mon'], mode: 1 });
    }
    expect(saved).toHaveBeenLastCalledWith(model, undefined, { undo: true });
  });
});

describe('texts', () => {
  // `null` asks for the bare key and leaves room for slots. 0 counts as a value and makes
  // "translation:date.days.0", while an empty string gives no text.
  test.each([
    [['greeting'], 'Say hello'],
    [['answer', null, { taps: '<3' }], 'Hello! Taps so far: <3'],
    [['app:mode', 'on'], 'On'],
    [['translation:date.days', 0], 'Sunday'],
    [['greeting', ''], ''],
  ] as [[string, string?, object?], string][])('%j reads "%s" for views and models', (asked, text) => {
    const model = new Model();
    model.sandbox = sandbox;
    const view = new View({ sandbox });
    expect([view.i18n(...(asked as [string])), model.i18n(...(asked as [string]))]).toEqual([text, text]);
  });
});

describe('bindings', () => {
  const bindings: Bindings = {
    h1: 'name',
    p: { observe: ['level', 'unit'], show: (level, unit) => `<b>${level}</b> ${unit}`, markup: true },
    i: { observe: 'level', update: ($el, level) => $el.toggleClass('high', level > 5) },
    input: 'name',
  };

  test('draw at once and with each change, until they are ended', () => {
    const model = new Model({ name: '<Lamp>', level: 3, unit: '%' });
    const view = new View({ model, sandbox });
    view.$el.html('<h1></h1><p></p><i></i><input>');
    view.bindModel(bindings);
    expect(view.$('h1').text()).toBe('<Lamp>');
    expect(view.$('p').html()).toBe('<b>3</b> %');

    model.set('level', 7);
    // `val` alone fires no event, so `input` is triggered by hand. The field then writes "Desk" to
    // `name`, and that change redraws the heading.
    view.$('input').val('Desk').trigger('input');
    expect(view.$('p b').text()).toBe('7');
    expect(view.$('i').hasClass('high')).toBe(true);
    expect(view.$('h1').text()).toBe('Desk');

    const drawn = vi.fn();
    // Each call ends the binding that "i" had before, so one listener is left of the three.
    // `mockClear` then forgets the draws made at once while binding.
    for (let i = 0; i < 3; i++) view.bindModel({ i: { observe: 'level', update: drawn } });
    drawn.mockClear();
    model.set('level', 1);
    expect(drawn).toHaveBeenCalledOnce();

    view.unbindModel();
    model.set({ name: 'Gone', level: 2 });
    expect([view.$('h1').text(), drawn.mock.calls.length]).toEqual(['Desk', 1]);
  });
});

describe('the back button', () => {
  // Made once for the whole group, so a command that one test leaves behind would answer a press
  // in the next.
  new BackButtonController();

  test('closes three layers, the last one first', () => {
    const closed: string[] = [];
    const layers = ['drawer', 'overlay', 'popup'].map(name => {
      const view = new View({ sandbox });
      view.addBackButtonCommand({ key: 'close', callback: () => closed.push(name) });
      return view;
    });
    press();
    press();
    expect(closed).toEqual(['popup', 'overlay']);
    layers[0]!.removeBackButtonCommand('close');
    press();
    expect(closed).toHaveLength(2);
  });

  test('outlives a command that throws, and keeps one that puts itself back', () => {
    const view = new View({ sandbox });
    const run = vi.fn();
    const again = () => {
      run();
      view.addBackButtonCommand({ key: 'again', callback: again });
    };
    const report = vi.spyOn(console, 'error').mockImplementation(() => {});
    view.addBackButtonCommand({ key: 'again', callback: again });
    view.addBackButtonCommand({
      key: 'bad',
      callback: () => {
        throw new Error('oops');
      },
    });
    // The first press runs "bad", which was added last. The next two both reach "again", because
    // it adds itself anew under the same key while it runs.
    press();
    expect(report).toHaveBeenCalledOnce();
    press();
    press();
    expect(run).toHaveBeenCalledTimes(2);
    view.removeBackButtonCommand();
    press();
    expect(run).toHaveBeenCalledTimes(2);
  });

  test('a view removes all its own commands and no other view’s', () => {
    const [one, other] = [new View({ sandbox }), new View({ sandbox })];
    // "view1-" is also the beginning of "view12-" when compared carelessly.
    [one.cid, other.cid] = ['view1', 'view12'];
    const run = vi.fn();
    other.addBackButtonCommand({ key: 'a', callback: run });
    one.addBackButtonCommand({ key: 'a', callback: run });
    one.addBackButtonCommand({ key: 'b', callback: run });
    one.removeBackButtonCommand();
    // Two presses for the one command that is left: if one of the removed commands had stayed, the
    // shared `run` would be called twice.
    press();
    press();
    expect(run).toHaveBeenCalledOnce();
  });
});

describe('a child widget', () => {
  test('stands in its holder, and stops when it is removed', async () => {
    const view = new View({ sandbox, el: 'main' });
    const child = await view.loadChildWidget({ widgetName: 'recorder', $el: view.$el });
    expect(view.$('#recorder .pad')).toHaveLength(1);
    expect(view.children['recorder']!.sandbox).toBe(child);

    view.removeChildWidget('recorder');
    expect([child!.stopped, view.el.innerHTML]).toEqual([true, '']);

    // Not awaited, so the holder is removed while the widget still loads. `loadChildWidget` then
    // no longer finds it in `children`, stops the late sandbox and resolves to undefined.
    const loading = view.loadChildWidget({ widgetName: 'recorder', $el: view.$el });
    view.removeChildWidget('recorder');
    expect(await loading).toBeUndefined();
    expect(sandbox._children.every(({ stopped }) => stopped)).toBe(true);
  });
});

describe('rules', () => {
  class Rules extends View {
    override rulesTemplate = '<templates/>';
    /**
     * As fields, the mocks belong to one view each, so the calls of the tile and the drawer can be
     * told apart.
     */
    override rulesSync = vi.fn();
    override getRulesError = vi.fn();
  }

  test('one engine serves all views, and each hears a read once', async () => {
    const fetch = vi.fn(async () => {});
    const collection = Object.assign({ fetch }, Backbone.Events);
    // Set only now because it needs the finished collection. As with a real read, "sync" is told
    // before the promise resolves.
    fetch.mockImplementation(async () => void collection.trigger('sync'));
    const getTemplates = vi.fn(() => Promise.resolve());
    const Engine = vi.fn(function (this: object) {
      Object.assign(this, { collection, getTemplates });
    });
    sandbox.RulesEngine = Engine as unknown as new () => RulesEngine;

    const [tile, drawer] = [new Rules({ sandbox }), new Rules({ sandbox })];
    await tile.checkRules();
    await drawer.checkRules();
    // The tile has also heard the drawer's read, as both listen to one collection. From zero, one
    // more check must give one call, although the tile asks to listen a second time.
    tile.rulesSync.mockClear();
    await tile.checkRules();
    expect(tile.rulesSync).toHaveBeenCalledOnce();
    expect([Engine.mock.calls.length, getTemplates.mock.calls.length, fetch.mock.calls.length]).toEqual([
      1, 1, 3,
    ]);

    fetch.mockRejectedValueOnce('ERROR');
    await drawer.checkRules();
    expect(drawer.getRulesError).toHaveBeenCalledExactlyOnceWith('ERROR');

    // Without an engine the next check counts as the first again, so it makes a new one and asks
    // for the templates, which this time are refused.
    delete sandbox.rulesEngine;
    getTemplates.mockRejectedValueOnce('refused');
    await tile.checkRules();
    expect(tile.getRulesError).toHaveBeenCalledExactlyOnceWith('refused');
  });
});

test('content for a closed drawer can take its sizes, and the drawer stays closed', () => {
  let width = 0;
  class Measured extends HTMLElement {
    /**
     * Runs at the moment the content enters the page. The parent has a width only while the drawer
     * is shown, so 0 would mean that it was opened too late or closed too early.
     */
    connectedCallback() {
      width = this.parentElement!.offsetWidth;
    }
  }
  customElements.define('measured-part', Measured);
  const drawer = show('<div hidden><div></div></div>').querySelector('div')!;
  new View({ sandbox, el: drawer.querySelector('div')! }).renderHiddenDrawerContent(
    () => '<measured-part></measured-part>',
  );
  expect(width).toBeGreaterThan(0);
  expect([drawer.hidden, drawer.className]).toEqual([true, '']);
});

test('an element hears "process" before its tap is handled, and not for one that is dropped', () => {
  const steps: string[] = [];
  const view = new View({ sandbox });
  // Both taps come well within the pause of 500 ms. The pause is checked before "process" is
  // triggered, so the second tap leaves no step at all.
  view.delegateEvents({ tap: () => steps.push('tap') });
  view.$el
    .on('process', () => steps.push('process'))
    .trigger('tap')
    .trigger('tap');
  expect(steps).toEqual(['process', 'tap']);
});
