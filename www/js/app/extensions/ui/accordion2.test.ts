/*
 * Works the drawers of a list of twenty lamp tiles in a browser, and checks their place on the
 * screen, their classes and their events. Before each test a new page is shown, and listeners on
 * the tiles' sandboxes write into one shared array, so the order of its entries is the order in
 * which things happened. Tests reach a tile by its name and then call its accordion and peekaboo
 * directly, or act as a person does with clicks, keys and scrolling.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import type { Sandbox } from '../../imra/sandbox.ts';
import { showTiles, type TilesPage } from '../../test/tiles.ts';
import type { TileAndDrawerView } from '../views/tileanddrawer.ts';
import '../../../../css/dalu.css';
import '../../test/tiles.css';

const names = Array.from({ length: 20 }, (_, index) => `Lamp ${index}`);
const samples = names.map(name => ({ name, widget: 'lamp' as const }));
let page: TilesPage;
let events: string[];

const tileOf = (name: string) => {
  // The name is looked for anywhere in the text, and the first hit wins. "Lamp 1" is also part of
  // "Lamp 10", so this finds the right tile only while Lamp 1 itself is still in the list, ahead
  // of the others.
  const item = [...page.list.children].find(({ textContent }) => textContent?.includes(name))!;
  const sandbox = page.started.find(({ view }) => (view as TileAndDrawerView).el === item) as Sandbox;
  const { tileView } = sandbox.view as TileAndDrawerView;
  return { item, sandbox, tile: tileView!, drawer: item.querySelector<HTMLElement>('.smart-drawer-parent')! };
};
/**
 * A drawer on its way out still takes part in the page, but has the class closing and so doesn't
 * count as open here.
 */
const openDrawers = () =>
  [...page.list.children].filter(item => item.querySelector('.smart-drawer-parent:not([hidden], .closing)'));
const topOf = (element: Element) => Math.round(element.getBoundingClientRect().top);

beforeEach(async () => {
  page = await showTiles(samples);
  events = [];
  // The listeners look up the variable when they fire, so a test can put an empty array there
  // halfway and count from then on.
  for (const name of names)
    for (const event of ['drawer.open', 'drawer.finishOpen', 'drawer.close'] as const)
      tileOf(name).sandbox.on(event, () => events.push(`${name} ${event}`));
});
afterEach(() => vi.useRealTimers());

test('a drawer has the room below its tile, and closing brings the list back to where it was', async () => {
  const { item, tile, drawer } = tileOf('Lamp 9');
  const scroller = document.querySelector('#controller > .widget')!;
  scroller.scrollTop = 300;
  const before = topOf(item);
  await tile.accordion!.open();
  expect(topOf(item)).toBe(topOf(scroller) + 12);
  expect(drawer.getBoundingClientRect().bottom).toBeLessThan(innerHeight - 57);
  expect(drawer.classList.contains('open')).toBe(true);
  await tile.accordion!.close();
  expect([topOf(item), scroller.scrollTop, drawer.hidden]).toEqual([before, 300, true]);
  // A second close rejects before it reaches endOpen(), so it adds no further drawer.close to the
  // events below.
  await expect(tile.accordion!.close()).rejects.toThrow();
  expect(events).toEqual(['Lamp 9 drawer.open', 'Lamp 9 drawer.finishOpen', 'Lamp 9 drawer.close']);
});

test('devices come and go while a drawer is open, and opening another one closes it', async () => {
  await tileOf('Lamp 5').tile.accordion!.open();
  const { accordion } = tileOf('Lamp 7').tile;
  // open() refuses while a connected tile has its drawer open. toggle() has no such check: it
  // makes the other drawer give way, which is why it is used further down.
  await expect(accordion!.open()).rejects.toThrow();
  tileOf('Lamp 2').item.remove();
  tileOf('Lamp 6').item.remove();
  await page.add([{ name: 'New lamp', widget: 'lamp' }]);
  accordion!.toggle();
  // This needs no waiting: before toggle() returns, the drawer of Lamp 5 is marked as closing and
  // that of Lamp 7 is shown.
  expect(openDrawers()).toEqual([tileOf('Lamp 7').item]);
  await expect.poll(() => events.at(-1)).toBe('Lamp 7 drawer.finishOpen');
  await accordion!.close();
  expect([...page.list.children].map(item => item.querySelector('h1')!.textContent)).toEqual([
    ...names.filter(name => !['Lamp 2', 'Lamp 6'].includes(name)),
    'New lamp',
  ]);
});

test('a device that goes with its drawer open keeps no other from opening', async () => {
  const { item, tile } = tileOf('Lamp 3');
  await tile.accordion!.open();
  item.remove();
  // open() asks whether the element of the current drawer is still connected, so a tile that has
  // left the document doesn't block this one.
  await tileOf('Lamp 4').tile.accordion!.open();
  expect(openDrawers()).toEqual([tileOf('Lamp 4').item]);
});

test('whatever closes a drawer on its way leaves nothing behind', async () => {
  const { tile, sandbox } = tileOf('Lamp 3');
  const opening = tile.accordion!.open();
  sandbox.emit('global.editing');
  // Closing takes over the movement of the opening, so show() learns that its own never arrived,
  // and throws.
  await expect(opening).rejects.toThrow();
  await vi.waitFor(() => expect(openDrawers()).toEqual([]));
  tile.accordion!.toggle();
  expect(openDrawers()).toEqual([]);

  sandbox.emit('global.editing:stop');
  await tile.accordion!.open();
  const closing = tile.accordion!.close();
  // This cancels the closing halfway and puts the drawer away at once. hide() then returns without
  // an error, so the promise from close() still resolves.
  tile.accordion!.finishCloseAnimation();
  await closing;
  expect(page.list.getAnimations({ subtree: true })).toEqual([]);
  await tile.accordion!.open();
  expect(tile.isDrawerOpen).toBe(true);
  // One comes from the editing and one from finishCloseAnimation(). The closing that was cut off
  // adds none, because hide() stops before endOpen().
  expect(events.filter(event => event === 'Lamp 3 drawer.close')).toHaveLength(2);
});

test('a keyboard opens drawers, and gets past them', async () => {
  const { tile } = tileOf('Lamp 0');
  tile.$('.description').trigger('focus');
  await userEvent.keyboard('{Tab}');
  expect(document.activeElement).toBe(tile.$('.powerState').get(0));
  // The space at the end of the string matters: back on the description, the keydown handler turns
  // it into a click.
  await userEvent.keyboard('{Shift>}{Tab}{/Shift} ');
  expect(tile.isDrawerOpen).toBe(true);
});

test('a peek shows the first control, stays while it is used, and closes by itself', async () => {
  // Date and animation frames go on in real time. Only what waits by setTimeout stands still until
  // the test moves it on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { tile, drawer, sandbox } = tileOf('Lamp 3');
  tile.$('.powerState').trigger('click');
  await vi.waitFor(() => expect(drawer.classList.contains('open')).toBe(true));
  expect(drawer.offsetHeight).toBeLessThan(100);
  vi.advanceTimersByTime(3000);
  sandbox.model.set('level', 20);
  // The change of the level starts the wait again: 3000 + 3999 ms after the peek came it is still
  // open, and it goes 4000 ms after the change.
  vi.advanceTimersByTime(3999);
  expect(tile.isDrawerOpen).toBe(true);
  vi.advanceTimersByTime(1);
  await vi.waitFor(() => expect(drawer.hidden).toBe(true));

  // Again before the marks of the first peek would have gone.
  tile.peekaboo!.toggle();
  await tile.accordion!.open(true);
  vi.advanceTimersByTime(600);
  expect(drawer.className).toBe('smart-drawer-parent isPeekaboo open');

  // Without the peek flag, toggle() lets an open peek grow instead of closing it.
  tile.accordion!.toggle();
  await vi.waitFor(() => expect(tile.accordion!.isAnimating).toBe(false));
  expect(drawer.offsetHeight).toBeGreaterThan(200);
  // This is longer than the 4000 ms of a peek, which no longer apply to a drawer that has grown to
  // its full length.
  vi.advanceTimersByTime(5000);
  expect(drawer.className).toBe('smart-drawer-parent open');

  // Switched on while the drawer is on its way out.
  tile.accordion!.toggle();
  tile.peekaboo!.open();
  // An animation is running, but toggle() lets a closing drawer through. isOpen is false by then,
  // so it shows the drawer again, this time as a peek.
  tile.accordion!.toggle(undefined, true);
  await vi.waitFor(() =>
    expect([...drawer.classList].sort().join(' ')).toBe('isPeekaboo open smart-drawer-parent'),
  );
  expect(drawer.offsetHeight).toBeLessThan(100);
});

test('the drawer that another one closes leaves no hole, and is away in the end', async () => {
  const [upper, lower] = [tileOf('Lamp 1'), tileOf('Lamp 3')];
  await upper.tile.accordion!.open();
  events = [];
  lower.tile.accordion!.toggle();
  const bottom = (element: Element) => element.getBoundingClientRect().bottom;
  // The rectangles include the transforms, so this compares what can be seen: the closing drawer
  // still reaches down to the next tile, give or take 10 pixels.
  expect(bottom(upper.drawer)).toBeGreaterThan(topOf(tileOf('Lamp 2').item) - 10);
  await vi.waitFor(() => expect(upper.drawer.className).toBe('smart-drawer-parent'));
  expect([upper.drawer.hidden, lower.tile.isDrawerOpen]).toEqual([true, true]);
  // giveWay() ends the opening at once and only puts the drawer away after its slide, so the event
  // comes once.
  expect(events.filter(event => event.endsWith('close'))).toEqual(['Lamp 1 drawer.close']);
});

test('a peek that closes leaves the list where a person has scrolled it', async () => {
  const { tile } = tileOf('Lamp 1');
  const scroller = document.querySelector('#controller > .widget')!;
  // A scrolled list is respected only with the class isPeekaboo, which the accordion removes but
  // never adds. So peekaboo has to go first.
  tile.peekaboo!.open();
  await tile.accordion!.open(true);
  scroller.scrollTop = 500;
  const { item } = tileOf('Lamp 9');
  // Lamp 9 stands below the drawer, whose room vanishes above it. If Lamp 1 has left the top of
  // the list, hide() keeps the lower edge of its item in place, and with it all that follows.
  const before = topOf(item);
  await tile.accordion!.close(true);
  expect(topOf(item)).toBe(before);
});
