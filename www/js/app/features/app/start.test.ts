import { expect, test, vi } from 'vitest';
import deviceList from '../../../../device/device_list.html?raw';
import devices from '../../../../devices.html?raw';
import { show } from '../../test/app.ts';
import { prepareStartElement } from './start_element.ts';

const body = (page: string) => new DOMParser().parseFromString(page, 'text/html').body.innerHTML;

/** Both host pages, with a recorder in the place of the widget that each one names. */
vi.mock('./widgets.ts', async () => {
  const { default: Recorder } = await import('../../test/widgets/recorder/main.ts');
  const folder = { main: async () => ({ default: Recorder }), locales: {} };
  return {
    appWidgets: new Map([
      ['dalu_router', folder],
      ['devicelist', folder],
    ]),
  };
});
test.each([
  ['devices', devices, () => import('../../../devices.ts')],
  ['device/device_list', deviceList, () => import('../../../device/device_list.ts')],
])('%s starts its widget', async (_page, markup, run) => {
  show(body(markup));
  await run();
  await vi.waitFor(() => expect(document.querySelectorAll('#startWidget .pad')).toHaveLength(1));
});

test.each([
  ['devices.html', 'dalu_router'],
  ['devices.html?widget=dalu_heater/settings', 'dalu_heater/settings'],
  ['devices.html?widget=a=b#page/x', 'a'],
  ['device/device_list.html', 'devicelist'],
  ['devices.html?demodevices', 'dalu_router,dalu_firmwareupdate'],
])('the address %s starts %s', (address, names) => {
  const page = show('<div id="startWidget" data-imra-widget="dalu_router"></div>');
  prepareStartElement(page.querySelector('div')!, `https://phone/${address}`);
  const widgets = page.querySelectorAll<HTMLElement>('[data-imra-widget]');
  expect([...widgets].map(({ dataset }) => dataset['imraWidget']).join()).toBe(names);
});
