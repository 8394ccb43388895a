/*
 * Puts sample tiles into a page with the app's style sheet, drives them with clicks and sandbox
 * events, and compares what can be seen on them. `start` must be awaited first in a test: it fills
 * `page`, `sandbox` and `root`, which the tests and helpers share. Requests to the shell end in a
 * stub that notes them in `calls`. Most looks are classes on the row, so `shown` and `hasPower`
 * ask for visibility instead of looking for elements.
 */
import $ from 'jquery';
import { beforeEach, expect, test, vi } from 'vitest';
import type { Code } from '../../../common/constants/firmware.ts';
import { events, tellError } from '../../imra/ext/mediator.ts';
import type { Sandbox } from '../../imra/sandbox.ts';
import { answerSlowly, type Sample, showTiles, type TilesPage } from '../../test/tiles.ts';
import type { TileAndDrawerView } from './tileanddrawer.ts';
import { TileBaseView } from './tileBase.ts';
import '../../../../css/dalu.css';

let page: TilesPage;
let sandbox: Sandbox;
let root: TileAndDrawerView;

const calls: unknown[][] = [];

/**
 * `sample` is spread last, so it can replace the name and the widget too. `sandbox` and `root`
 * belong to the first tile; a test that adds more finds them in `page.started`.
 */
async function start(sample: Partial<Sample> = {}): Promise<void> {
  page = await showTiles([{ name: 'Lamp', widget: 'lamp', ...sample }]);
  sandbox = page.started[0]!;
  root = sandbox.view as TileAndDrawerView;
}

/** What a person can read on the tile. */
const shown = () =>
  [...page.list.querySelectorAll('.smart-tile :is(h1, span)')]
    .filter(element => element.checkVisibility() && element.textContent)
    .map(({ textContent }) => textContent);
/**
 * `firmwareUpdateStatus` pauses before it draws, so the old look would still be there right after
 * the emit.
 */
const nextTask = () => new Promise(resolve => setTimeout(resolve));
const hasPower = () => page.list.querySelector('.powerState')!.checkVisibility();

beforeEach(() => {
  calls.length = 0;
  window.nativeBridge = {
    // Answers at once with success. A test that puts its own bridge here needs no cleanup, as the
    // next test gets this one again.
    exec: (success, _error, _service, action, args) => {
      calls.push([action, ...args]);
      success({});
    },
  };
});

// Being away shows "Not Detected" unless the firmware status explains the silence: with 3
// `isDiscovered` leaves the tile as it is, with 4 it calls `syncError`.
test.each<[string, Partial<Sample>, boolean]>([
  ['there', {}, true],
  ['away', { isDiscovered: false }, false],
  ['away while it gets new firmware', { isDiscovered: false, fwStatus: '3' }, true],
  ['away after it got new firmware', { isDiscovered: false, fwStatus: '4' }, false],
])('a device that is %s', async (_name, sample, isUsable) => {
  await start({ status: 'Auto-off', ...sample });
  expect(shown()).toEqual(isUsable ? ['Lamp', 'Auto-off'] : ['Lamp', 'Not Detected']);
  expect(hasPower()).toBe(isUsable);
});

test('a device that the shell does not hide stays, without a message', async () => {
  await start({ isDiscovered: false });
  // Set after `start`, so that just the hiding is refused. `failRemoving` then reports the reason
  // and leaves the row in the list.
  window.nativeBridge = { exec: (_success, error) => error('refused') };
  page.list.querySelector<HTMLElement>('.notAvailableBtn')!.click();
  document.querySelector<HTMLElement>('.actionBtn')!.click();
  await expect.poll(() => document.querySelector('.smartPopup')).toBeNull();
  expect(shown()).toContain('Lamp');
});

test('a failure is told also while the message of the last one leaves the screen', async () => {
  await start();
  // A confirmed message stays in the document while it fades. Without `:not(.leaving)` the second
  // look could find the old button and pass for the wrong reason.
  const okay = () => document.querySelector<HTMLElement>('.requestFailed:not(.leaving) .confirm');
  tellError('refused');
  okay()!.click();
  tellError('The next request fails before the message has left the screen');
  expect(okay()).not.toBeNull();
  okay()!.click();
  await expect.poll(() => document.querySelector('.smartPopup')).toBeNull();
});

test('a device that is away can be hidden, and leaves the list', async () => {
  await start({ isDiscovered: false });
  const hidden = vi.fn();
  page.sandbox.on('global.deviceHidden', hidden);
  const button = page.list.querySelector<HTMLElement>('.notAvailableBtn')!;
  button.click();
  // The throttle on the button drops a second tap within a second, and `trailing: false` keeps it
  // from being made up for later.
  button.click();
  expect(document.querySelectorAll('.smartPopup')).toHaveLength(1);
  document.querySelector<HTMLElement>('.actionBtn')!.click();
  await vi.waitFor(() => expect(hidden).toHaveBeenCalledWith({ udn: 'uuid:Lamp' }));
  // Compares the whole list, so a second request or one for a group would fail here too.
  expect(calls).toEqual([['hideDevice', { udn: 'uuid:Lamp', hide: 1 }]]);
});

test('a device that has come back while that was asked stays', async () => {
  await start({ isDiscovered: false });
  page.list.querySelector<HTMLElement>('.notAvailableBtn')!.click();
  // The question is still open here. `hideDevice` looks at the model again after the answer, and
  // sends nothing.
  sandbox.emit('deviceUpdated', { properties: { isDiscovered: 'true' } });
  document.querySelector<HTMLElement>('.actionBtn')!.click();
  await expect.poll(() => document.querySelector('.smartPopup')).toBeNull();
  expect([calls, hasPower()]).toEqual([[], true]);
});

test('looks overlap, and each goes without the others', async () => {
  await start({ status: 'On' });
  sandbox.emit('global.editing');
  expect([hasPower(), root.$('.edit_device').is(':visible')]).toEqual([false, true]);
  sandbox.emit('deviceUpdated', { properties: { isDiscovered: 'false', friendlyName: 'Old lamp' } });
  expect(shown()).toEqual(['Old lamp', 'Not Detected']);
  expect(root.el.classList.contains('grayedOut')).toBe(true);
  expect(root.$('.notAvailableBtn').is(':visible')).toBe(true);
  sandbox.emit('deviceUpdated', { properties: { isDiscovered: true } });
  sandbox.emit('global.editing:stop');
  // Ending edit mode leaves the handles in the row, merely without the class that shows them.
  // Starting again must find them and add no second pair.
  sandbox.emit('global.editing');
  expect(root.$('.edit_device')).toHaveLength(1);
  sandbox.emit('global.editing:stop');
  expect([shown(), hasPower(), root.el.classList.contains('grayedOut')]).toEqual([
    ['Old lamp', 'On'],
    true,
    false,
  ]);

  const tell = async (status: Code | 'clear', text = '') => {
    sandbox.emit('firmwareUpdateStatus', status, text);
    await nextTask();
    return shown();
  };
  expect(await tell(3, 'upgrading...')).toEqual(['Old lamp', 'upgrading...']);
  expect(await tell(4, 'Upgraded')).toEqual(['Old lamp', 'On', 'Upgraded']);
  expect(await tell('clear')).toEqual(['Old lamp', 'On']);
});

test('the firmware line goes by the newest record, and ends also while the device is away', async () => {
  await start({ isDiscovered: false, fwStatus: '1' });
  const tell = async (status: Code, text: string) => {
    sandbox.emit('firmwareUpdateStatus', status, text);
    // The list hands a record on after the firmware widget has heard of it.
    await null;
    sandbox.emit('deviceUpdated', { properties: { fwStatus: `${status}` } });
    await nextTask();
    return shown();
  };
  expect(await tell(3, 'upgrading...')).toEqual(['Lamp', 'upgrading...']);
  // The device is away and 4 no longer excuses it: the firmware line goes, and the usual message
  // for absent devices takes its place.
  expect(await tell(4, 'Upgraded')).toEqual(['Lamp', 'Not Detected']);
  sandbox.emit('deviceUpdated', { properties: { isDiscovered: 'true' } });
  expect([shown(), hasPower()]).toEqual([['Lamp'], true]);
});

test('an update closes the drawer, which nobody could close or use meanwhile', async () => {
  await start();
  await root.tileView!.accordion!.open();
  sandbox.emit('firmwareUpdateStatus', 0, 'downloading...');
  await expect.poll(() => root.tileView!.accordion!.isOpen).toBe(false);
});

test('names and pictures get no further than they should', async () => {
  await start({ name: '<b>Lamp</b>' });
  // Were the name parsed as markup, the text would read "Lamp" without the tags.
  expect(shown()).toEqual(['<b>Lamp</b>']);
  const pictureOf = (icon: string) => {
    root.model.report({ icon });
    return root.$('.tile1 .icon').css('background-image');
  };
  // The quote becomes %22 and so can't end the `url("...")`; what follows stays part of the
  // address instead of becoming a style.
  expect(pictureOf('http://10.0.0.2/icon.jpg?a="); color: red')).toBe(
    'url("http://10.0.0.2/icon.jpg?a=%22);%20color:%20red")',
  );
  expect(pictureOf('app-files:icons/a"); color: red')).toBe('url("app-files:icons/a%22); color: red")');
  for (const code of [' java\nscript:alert(1)', 'data:text/html,<script>alert(1)</script>'])
    expect(pictureOf(code)).toBe('none');
  expect(root.$('.tile1 .icon').hasClass('defaultIcon')).toBe(true);
});

test.each(['Never says no', 'Silent'])('a device that refuses or is silent is away: %s', async name => {
  await start({ name });
  const told = vi.fn();
  events.on('error', told);
  answerSlowly(0);
  // Must come before the click, or the request's time limit would run on the real clock. Promises
  // aren't faked, and the async advance below lets them settle between timers.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  root.$('.powerState').trigger('click');
  expect(root.$('.powerState').attr('class')).toBe('powerState powerState-2');
  await vi.advanceTimersByTimeAsync(15_000);
  vi.useRealTimers();
  await vi.waitFor(() => expect(shown()).toEqual([name, 'Not Detected']));
  expect(root.$('.powerState').attr('class')).toBe('powerState powerState-0');
  expect(told).not.toHaveBeenCalled();
  // The record says nothing of `isDiscovered`; a reported state is enough to bring the tile back.
  sandbox.emit('deviceUpdated', { attributes: { binaryState: '1' } });
  expect([shown(), hasPower()]).toEqual([[name], true]);
});

test('a later record changes what everybody holds, and nothing else of it', async () => {
  await start({ isOn: true });
  const { baseObject } = root.model;
  // Members that the record lacks, such as `level` and the name, must survive, and `baseObject`
  // must stay the same object for those who hold it.
  sandbox.emit('deviceUpdated', { attributes: { binaryState: '0' }, deviceCapabilities: { dim: '1' } });
  expect(baseObject).toMatchObject({
    attributes: { binaryState: '0', level: '68' },
    deviceCapabilities: { dim: '1' },
    properties: { friendlyName: 'Lamp' },
  });
  expect([root.model.get('binaryState'), root.model.get('dim')]).toEqual(['0', '1']);
  root.model.set('binaryState', 1);
  root.model.undo();
  // The tile started as on, so "0" shows that `undo` returns to the latest record and not to the
  // first.
  expect(root.model.get('binaryState')).toBe('0');
});

test("a group's visible tile has the members in its drawer", async () => {
  await start();
  expect(root.el.dataset['groupable']).toBe('-Lighting-Bulb');
  const group = sandbox;
  await page.add([{ name: 'Group', widget: 'lamp', component: { groupSandbox: group, groupMaster: true } }]);
  const master = page.started[1]!.view as TileAndDrawerView;
  // Opening the master's drawer is passed on to the group's sandbox, which answers with the member
  // list.
  group.on('drawer.open', () => master.sandbox.emit('renderGroupList', $('<ol class="members">')));
  await master.tileView!.accordion!.open();
  expect(master.drawerView!.$('.content > .members').is(':visible')).toBe(true);
  sandbox.emit('global.editing');
  expect(master.$('.edit_group')).toHaveLength(1);
});

test('a tile with rule templates sends them when it starts', async () => {
  class Tile extends TileBaseView {
    override rulesTemplate = '<templates/>';
  }
  await start();
  new Tile({ sandbox });
  // `start` has already sent this event for the first tile; the new one checks its templates on
  // hearing it.
  sandbox.emit('rendered');
  expect(calls.flat()).toContain('SetTemplates');
});
