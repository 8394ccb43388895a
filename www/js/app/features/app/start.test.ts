import { expect, test, vi } from 'vitest';
import devices from '../../../../devices.html?raw';
import { show } from '../../test/app.ts';
import { start } from './dalu.ts';
import { prepareStartElement } from './start_element.ts';

const body = (page: string) => new DOMParser().parseFromString(page, 'text/html').body.innerHTML;

/** A recorder in the place of the widget that starts at the tests' address. */
vi.mock('./widgets.ts', async () => {
  const { default: Recorder } = await import('../../test/widgets/recorder/main.ts');
  const lamp = { main: () => import('../../test/widgets/lamp/main.ts'), locales: {} };
  return {
    appWidgets: new Map<string, object>([
      ['devicelist', { main: async () => ({ default: Recorder }), locales: {} }],
      ['lamp', lamp],
    ]),
  };
});

test('the entry page starts its widget', async () => {
  show(body(devices));
  await import('../../../devices.ts');
  await vi.waitFor(() => expect(document.querySelectorAll('#startWidget .pad')).toHaveLength(1));
});

test('a harness gets the application, and nothing has started', async () => {
  show('<div id="startWidget" data-imra-widget="devicelist"></div>');
  window.testRunner = true;
  await start({ isSmartCache: true });
  delete window.testRunner;
  expect(window.app!.started).toBe(false);
  expect(document.querySelector('[data-imra-started]')).toBeNull();
});

test('the native side chooses the widget, which gets the states that came before it', async () => {
  const page = show('<div id="startWidget" data-imra-widget="devicelist"></div>');
  location.hash = 'iostest';
  await start({ isSmartCache: true });
  location.hash = '';
  expect(page.querySelector('.pad')).toBeNull();
  window.nativeDeviceStatusChanged!({ binaryState: '1' });
  await window.changeViewFromNative!('lamp');
  const tile = page.querySelector('#daluWidget .smart-tile')!;
  expect(tile.querySelector('.powerState-1')).not.toBeNull();
  await window.changeViewFromNative!('lamp');
  expect(tile.isConnected).toBe(true);
  await window.changeViewFromNative!('devicelist');
  expect([tile.isConnected, page.querySelectorAll('.pad').length]).toEqual([false, 1]);
});

test.each([
  ['devices.html', 'dalu_router'],
  ['devices.html?widget=dalu_heater/settings', 'bundlemanager dalu_heater/settings'],
  ['devices.html?widget=a=b#page/x', 'bundlemanager a'],
  ['devices.html?dalu_heater/settings?x', 'bundlemanager dalu_heater/settings'],
  ['devices.html?widget=a&indexdl', 'dalu_router'],
  ['device/device_list.html', 'devicelist'],
  ['devices.html?demodevices', 'dalu_router,bundlemanager dalu_rodododo,dalu_firmwareupdate'],
  ['device/device_list.html?demodevices', 'devicelist,bundlemanager dalu_rodododo,dalu_firmwareupdate'],
])('the address %s starts %s', (address, names) => {
  const page = show('<div id="startWidget" data-imra-widget="dalu_router"></div>');
  const demos = [{ type: 'urn:Morvex:device:rodododo:1' }];
  prepareStartElement(page.querySelector('div')!, `https://phone/${address}`, demos);
  const widgets = page.querySelectorAll<HTMLElement>('[data-imra-widget]');
  expect([...widgets].map(({ dataset }) => Object.values(dataset).join(' ')).join()).toBe(names);
});
