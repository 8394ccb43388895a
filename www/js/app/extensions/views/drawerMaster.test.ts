/*
 * Checks, on a lamp widget shown in the browser, when a drawer gets its page, when that page runs
 * or rests, and what a cancel clears. Before each test the drawer is built but still closed, so a
 * test can put its own hooks on the page ahead of the first showing. The tests then open and close
 * the accordion and the settings overlay, and compare what the hooks noted.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { showTiles } from '../../test/tiles.ts';
import type { DrawerBaseView } from './drawerBase.ts';
import type { DrawerMasterView } from './drawerMaster.ts';
import type { OverlayView } from './overlay.ts';
import type { TileAndDrawerView } from './tileanddrawer.ts';
import '../../../../css/dalu.css';
import '../../test/tiles.css';

let root: TileAndDrawerView;
let drawer: DrawerMasterView;
let page: DrawerBaseView;

beforeEach(async () => {
  const { started } = await showTiles([{ name: 'Lamp', widget: 'lamp' }]);
  root = started[0]!.view as TileAndDrawerView;
  drawer = root.drawerView as DrawerMasterView;
  drawer.build();
  page = drawer.childViews['summary'] as DrawerBaseView;
});

/**
 * The overlay is still on its way in when this returns.
 */
function cover(): OverlayView {
  drawer.changeView('settings');
  return drawer.childViews['settings'] as OverlayView;
}

test('a drawer has no page until it is first opened, and keeps it from then on', async () => {
  // The lamp from `beforeEach` has its page already, so this takes one whose drawer was never
  // built.
  const { started } = await showTiles([{ name: 'Other lamp', widget: 'lamp' }]);
  const { tileView, drawerView } = started[0]!.view as TileAndDrawerView;
  expect(drawerView!.el.children).toHaveLength(0);
  await tileView!.accordion!.open();
  const content = drawerView!.$('.content').get(0)!;
  expect(content.checkVisibility()).toBe(true);
  await tileView!.accordion!.close();
  await tileView!.accordion!.open();
  expect(drawerView!.$('.content').get(0)).toBe(content);
});

test('what a page starts runs until it is covered or closed, and it never shows what was cancelled', async () => {
  const steps: string[] = [];
  Object.assign(page, {
    render: () => steps.push(`render ${root.model.get('level')}`),
    listen: () => steps.push('listen'),
    stop: () => steps.push('stop'),
  });
  await root.tileView!.accordion!.open();
  // The page is shown already, so a report only binds the model again: no second `render` or
  // `listen` may follow.
  root.model.trigger('save', root.model, {});
  expect(steps.splice(0)).toEqual(['render 68', 'listen']);

  const settings = cover();
  settings.close({ cancel: true });
  root.model.set('level', 2);
  // The close has got no further than its first `await`, so showing the overlay again finishes it
  // on the spot, undo included. When the drawer looks a moment later, the overlay is back on the
  // screen and the page stays covered: level 2 is never rendered.
  cover();
  root.model.set('level', 3);
  await settings.close({ cancel: true });
  await root.tileView!.accordion!.close();
  expect(steps).toEqual(['stop', 'render 68', 'listen', 'stop']);
});

test('a page hears of its rules whatever ends meanwhile, and a refused schedule says so over an overlay', async () => {
  const answers: ((answer: string) => void)[] = [];
  vi.stubGlobal('nativeBridge', {
    exec(
      success: (answer: string) => void,
      _error: unknown,
      _service: string,
      _action: string,
      args: unknown[],
    ) {
      // Requests for rules wait in `answers` until the test replies. A save is refused with code
      // 1, and everything else gets 0 at once.
      if (args[2] === 'GetRules') answers.push(success);
      else success?.(`<errorCode>${args[2] === 'SetRules' ? 1 : 0}</errorCode>`);
    },
  });
  onTestFinished(() => void vi.unstubAllGlobals());
  const hideSpinner = vi.spyOn(root.sandbox.uiInterface, 'hideSpinner');
  Object.assign(page, { rulesTemplate: '<templates/>', rulesSync: vi.fn() });
  await root.tileView!.accordion!.open();
  // A report while the rules are awaited must not make the page start over, or `rulesSync` would
  // miss the answer or run twice.
  root.model.trigger('save', root.model, {});
  answers[0]!('<ruleList><rules><errorCode>0</errorCode></rules></ruleList>');
  await vi.waitFor(() => expect(page.rulesSync).toHaveBeenCalledOnce());

  cover();
  await page.rulesEngine!.saveRules(() => [
    { id: 'a', name: 'a', template: 'do', enabled: 'true', parameters: {} },
  ]);
  expect(hideSpinner).toHaveBeenCalledOnce();
  expect(document.querySelectorAll('.ruleSaveError')).toHaveLength(1);
});

test('a cancel clears all marks in the drawer, but for those of a list that is always open', () => {
  page.$el.append(`<p class="selected active open" style="height: 9px"></p>
    <div data-visibility="alwaysOpen"><b class="selected"></b></div>`);
  root.sandbox.emit('undo');
  expect(page.$('.selected, .active, .open').get()).toEqual(page.$('[data-visibility] b').get());
  expect(page.$('p').get(-1)!.style.height).toBe('0px');
});
