import { expect, test, vi } from 'vitest';
import devices from '../../../../devices.html?raw';
import { show } from '../../test/app.ts';
import { prepareStartElement } from './start_element.ts';

const body = (page: string) => new DOMParser().parseFromString(page, 'text/html').body.innerHTML;

/** A recorder in the place of the widget that starts at the tests' address. */
vi.mock('./widgets.ts', async () => {
  const { default: Recorder } = await import('../../test/widgets/recorder/main.ts');
  return {
    appWidgets: new Map([['devicelist', { main: async () => ({ default: Recorder }), locales: {} }]]),
  };
});
test('the entry page starts its widget', async () => {
  show(body(devices));
  await import('../../../devices.ts');
  await vi.waitFor(() => expect(document.querySelectorAll('#startWidget .pad')).toHaveLength(1));
});

test.each([
  ['devices.html', 'dalu_router'],
  ['devices.html?widget=dalu_heater/settings', 'bundlemanager dalu_heater/settings'],
  ['devices.html?widget=a=b#page/x', 'bundlemanager a'],
  ['device/device_list.html', 'devicelist'],
  ['devices.html?demodevices', 'dalu_router,bundlemanager dalu_rodododo,dalu_firmwareupdate'],
])('the address %s starts %s', (address, names) => {
  const page = show('<div id="startWidget" data-imra-widget="dalu_router"></div>');
  const demos = [{ type: 'urn:Morvex:device:rodododo:1' }];
  prepareStartElement(page.querySelector('div')!, `https://phone/${address}`, demos);
  const widgets = page.querySelectorAll<HTMLElement>('[data-imra-widget]');
  expect([...widgets].map(({ dataset }) => Object.values(dataset).join(' ')).join()).toBe(names);
});
