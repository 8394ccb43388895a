/*
 * Checks how an overlay slides in over an open drawer and out again, and what the drawer's page
 * hears before, under and after it. Each test starts with the lamp's drawer open and an empty
 * `events`, which then collects the overlay's events in order. Slides take real time, so the tests
 * mostly wait for an event through `heard` and only then look at the screen, the focus and the
 * model.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { BackButtonController } from '../../libs/backButtonController.ts';
import { showTiles, type TilesPage } from '../../test/tiles.ts';
import type { DaluDeviceModel } from '../models/devicemodel.ts';
import type { DrawerMasterView } from './drawerMaster.ts';
import { OverlayView } from './overlay.ts';
import type { TileAndDrawerView } from './tileanddrawer.ts';
import '../../../../css/dalu.css';
import '../../test/tiles.css';

let page: TilesPage;
let root: TileAndDrawerView;
let drawer: DrawerMasterView;
let events: string[];

new BackButtonController();
const pressBack = () => document.dispatchEvent(new Event('backbutton'));
const overlay = () => document.querySelector<HTMLElement>('.smart-overlay');
const list = () => document.querySelector<HTMLElement>('#mainContainer')!;
/**
 * Looks at the last event only, so it passes at once if that one has been heard before.
 */
const heard = (event: string) => vi.waitFor(() => expect(events.at(-1)).toBe(event));

beforeEach(async () => {
  page = await showTiles([{ name: 'Lamp', widget: 'lamp' }]);
  root = page.started[0]!.view as TileAndDrawerView;
  drawer = root.drawerView as DrawerMasterView;
  await root.tileView!.accordion!.open();
  events = [];
  // Registered after the drawer has opened, so the list holds nothing but what the test itself
  // causes.
  for (const event of ['finishOpen', 'finishClose', 'undo'] as const)
    root.sandbox.on(event, () => events.push(event));
});

test('an overlay covers the list, and the back button gives the list and the old values back', async () => {
  const row = drawer.$('.openSettings').trigger('focus').get(0);
  root.sandbox.emit('changeView', 'settings');
  // The second call renders the content anew, but `open` returns early for an overlay on the
  // screen, so there is one `finishOpen`.
  root.sandbox.emit('changeView', 'settings');
  await heard('finishOpen');
  expect(events).toHaveLength(1);
  expect(document.activeElement).toBe(overlay());
  expect(list().getBoundingClientRect().right).toBeLessThanOrEqual(0);

  const $name = drawer.childViews['settings']!.$('.name');
  $name.val('Desk lamp').trigger('input');
  expect(root.tileView!.$('h1').text()).toBe('Desk lamp');
  pressBack();
  // A cancelled close tells "finishClose" and then "undo", and removes the element in the same
  // run. By the time the wait ends, all of it is done.
  await heard('undo');
  expect(root.tileView!.$('h1').text()).toBe('Lamp');
  expect(overlay()).toBeNull();
  expect([list().getBoundingClientRect().left, list().inert]).toEqual([0, false]);
  // The list has to stop being inert before it can take the focus back, which is why `finishClose`
  // does it in that order.
  expect(document.activeElement).toBe(row);

  // The command went with the overlay: this press is for the screen below.
  pressBack();
  // Longer than the slide of 300 ms, so a second closing of the overlay would have shown up in
  // `events`.
  await new Promise(resolve => setTimeout(resolve, 350));
  expect(events).toEqual(['finishOpen', 'finishClose', 'undo']);
});

test.each(['summary', 'settings'])(
  'a widget that is stopped at its %s leaves nothing running',
  async view => {
    const listens = vi.fn();
    const summary = drawer.childViews['summary']!;
    // Ends with `stopView`: for the summary when the widget stops, for the settings as soon as the
    // overlay covers the page.
    summary.listenTo(root.model, 'news', listens);
    if (view === 'settings') {
      root.sandbox.emit('changeView', view);
      await heard('finishOpen');
    }
    // Nothing is awaited from here on: on "stop" the overlay skips its slide and finishes at once.
    root.sandbox.stop();
    root.model.trigger('news');
    expect(listens).not.toHaveBeenCalled();
    expect([drawer.drawerIsOpen, overlay()]).toEqual([false, null]);
    expect([list().getBoundingClientRect().left, list().inert]).toEqual([0, false]);
  },
);

test('closed on its way in, it is never open, and can be shown again at once', async () => {
  root.sandbox.emit('changeView', 'settings');
  // This overtakes the slide in, whose `turn` no longer matches when it ends, so "finishOpen" is
  // not told.
  pressBack();
  await heard('undo');
  root.sandbox.emit('changeView', 'settings');
  const settings = drawer.childViews['settings'] as OverlayView;
  settings.close();
  settings.close();
  // The second `close` returned because the first was under way. This call finishes that one,
  // without an "undo" as it was no cancel, and opens the overlay again.
  settings.initialRender();
  await heard('finishOpen');
  expect(events).toEqual(['finishClose', 'undo', 'finishClose', 'finishOpen']);
  expect(overlay()!.getBoundingClientRect().left).toBe(0);
});

test('without a network it is gone at once', async () => {
  root.sandbox.emit('changeView', 'settings');
  await heard('finishOpen');
  page.sandbox.emit('global.onNetworkChanged', { isNetworkenabled: true, networkType: 'Home' });
  page.sandbox.emit('global.onNetworkChanged', { isNetworkenabled: false, networkType: 'none' });
  // With a duration of 0 the close has two waits left, one before the slide and one for the slide
  // that returns at once. Two turns here are enough to see it finished.
  await null;
  await null;
  expect(events).toEqual(['finishOpen', 'finishClose']);
  expect(overlay()).toBeNull();
});

test('it needs something to slide over', () => {
  // With neither a `parentElement` nor a `parentView`, there is nothing to find the covered part
  // from.
  const alone = new OverlayView({ sandbox: root.sandbox });
  alone.template = () => '';
  expect(() => alone.initialRender()).toThrow('You need to set an element to transition from.');
  expect(() => new OverlayView()).toThrow('you need to pass the sandbox to any child views');
});

test('the handle for saving shares values and listeners with the model, and has its own undo', () => {
  const model = root.model as DaluDeviceModel;
  const { modelToSave } = new OverlayView({ sandbox: root.sandbox });
  const changed = vi.fn();
  model.set('note', 50);
  modelToSave.preserveState();
  modelToSave.on('change:note', changed);
  // Set on the model, yet the handle reads 60 and its listener runs, as both use the same
  // attributes and events. The undo then brings the 50 kept by the handle back to the model.
  model.set('note', 60);
  expect([modelToSave.get('note'), changed.mock.calls.length]).toEqual([60, 1]);
  modelToSave.undo();
  expect(model.get('note')).toBe(50);
});

test('a page hears each event once, however often the device reports, and is up to date when it shows', async () => {
  const summary = drawer.childViews['summary']!;
  const heardLevel = vi.fn();
  Object.assign(summary, { listen: () => summary.listenTo(root.model, 'change:level', heardLevel) });
  // The page was shown with its former `listen`; only a new showing runs the one just put in.
  await root.tileView!.accordion!.close();
  await root.tileView!.accordion!.open();
  const checkRules = vi.spyOn(summary, 'checkRules');
  // If each report called `listen` again without ending the last, the one change of level below
  // would be heard several times.
  for (let report = 0; report < 5; report += 1) root.model.trigger('save', root.model, {});
  root.model.set('level', 1);
  expect(heardLevel).toHaveBeenCalledTimes(1);

  await root.tileView!.accordion!.close();
  root.model.set('level', 2);
  expect(heardLevel).toHaveBeenCalledTimes(1);
  await root.tileView!.accordion!.open();
  // Once for the new showing, and not for the five reports before it, which the spy would have
  // counted too.
  expect(checkRules).toHaveBeenCalledTimes(1);
  expect(summary.$('.slider').val()).toBe('2');

  // Covered by an overlay, it rests.
  root.sandbox.emit('changeView', 'settings');
  expect(root.sandbox.processedView!.$el.closest('.smart-overlay')).toHaveLength(1);
  // A report makes the drawer choose its page again, but a covered page is not shown by that and
  // stays deaf to level 3.
  root.model.trigger('save', root.model, {});
  root.model.set('level', 3);
  expect(heardLevel).toHaveBeenCalledTimes(1);
  pressBack();
  await heard('undo');
  // Counting starts afresh here, so that the next change shows that exactly one listener came back
  // with the page.
  heardLevel.mockClear();
  root.model.set('level', 4);
  expect(heardLevel).toHaveBeenCalledTimes(1);
});

test('an option list folds open under its row and writes the choice', async () => {
  const summary = drawer.childViews['summary']!;
  const $row = summary.$('.value').parent();
  const options = () =>
    summary
      .$('.form-list-accordion [data-value]')
      .get()
      .filter(element => element.checkVisibility())
      .map(({ textContent }) => textContent);
  expect(options()).toEqual([]);
  $row.trigger('click');
  // The choice of 10 min is left out here, and is offered again at the end, when the device has 1.
  expect(options()).toEqual(['1 min', '30 min']);
  summary.$('[data-value=30]').trigger('click');
  expect([root.model.get('fade'), $row.text()]).toEqual(['30', expect.stringContaining('30 min')]);
  // The list takes a while to fold, so its options may still be visible right after the tap.
  await vi.waitFor(() => expect(options()).toEqual([]));

  // What the device has now is left out, whoever chose it.
  (root.model as DaluDeviceModel).takeRecord({ attributes: { fade: '1' } });
  $row.trigger('click');
  expect(options()).toEqual(['10 min', '30 min']);
});
