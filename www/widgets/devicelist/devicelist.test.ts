/*
 * Checks how devices become items of the list. The first test reads attributes without a page; the
 * others start the real bridge on a small page and look at where the items end up. Globals and
 * storage are cleared after each test, but not between the two starts in the last one.
 */
import { EventEmitter2 } from 'eventemitter2';
import { afterEach, expect, test, vi } from 'vitest';
import { show, startApp } from '../../js/app/test/app.ts';
import { attributesOf } from './js/attributes.ts';
import type DeviceListBridge from './main.ts';

/**
 * The ul belongs to the widget. The ol holds an item from outside it, which the bridge may take
 * over or leave alone.
 */
async function startBridge() {
  const page = show(
    '<button id="edit_device"></button><ul data-imra-widget="devicelist@app"></ul><ol><li>old</li></ol>',
  );
  const [sandbox] = await (await startApp()).sandbox.start(page);
  // Which widgets would start is told by the items.
  sandbox!.start = async () => [];
  return sandbox!._widget as DeviceListBridge;
}

// The bridge puts its function on the window, so a leftover one could answer for the next test's
// bridge.
afterEach(() => {
  delete window.devicelistEvents;
  delete window.addSmartFrameworkDevice;
  localStorage.clear();
});

// Without a modelCode the udn gives the name: "uuid:Rodododo-1_0-81" is cut to "Rodododo" and
// becomes "dalu_rodododo". With neither, the type decides, and a controllee becomes a socket. Only
// the attributes named here are compared.
test.each([
  [{ udn: 'uuid:Rodododo-1_0-81' }, { modelCode: 'dalu_rodododo', serialNumber: '81' }],
  [{ udn: 'uuid:dalu_rodododo-1_0-69' }, { modelCode: 'dalu_rodododo' }],
  [
    { modelCode: 'HeaterB', description: 'Den' },
    { modelCode: 'dalu_heatera', friendlyName: 'Den' },
  ],
  [
    { doc: { deviceType: 'urn:Morvex:device:controllee:1', state: 'ON' } },
    { modelCode: 'dalu_socket', status: 'ON' },
  ],
  [{}, { modelCode: undefined, plugId: null }],
])('%j is read as %j', (device, attributes) => expect(attributesOf(device)).toMatchObject(attributes));

// The udn is the same in both cases, so the type alone decides. A controllee is drawn by the
// page's own list and stays in the ol with its content; the purifier's item moves to the ul,
// emptied and hidden.
test.each([
  ['urn:Morvex:device:controllee:1', false, 'ol > li:not([data-sn], :empty)'],
  ['AirPurifier', true, 'ul > li.isApp.hidden[data-imra-widget=dalu_airpurifier][data-sn="7"]:empty'],
])('an item of the type %s is taken: %s', async (type, isTaken, place) => {
  Object.assign(window, { devicelistEvents: new EventEmitter2(), device_list: {} });
  await startBridge();
  const listItem = document.querySelector('li')!;
  const callback = vi.fn();
  window.addSmartFrameworkDevice!({ device: { type, udn: 'uuid:AirPurifier-1_0-7' }, listItem, callback });
  // The callback is due for a declined item too, with false.
  expect(callback).toHaveBeenCalledExactlyOnceWith(expect.anything(), isTaken);
  expect(listItem.matches(place)).toBe(true);
});

test('the whole list keeps a dragged order of its own, and puts what is new last', async () => {
  const plugins = (...serials: string[]) =>
    `<?xml version="1.0"?><response><plugins>${serials.map(serial => `<plugin><uniqueId>uuid:Socket-1_0-${serial}</uniqueId><serialNumber>${serial}</serialNumber><modelCode>Socket</modelCode></plugin>`).join('')}</plugins></response>`;
  const order = () =>
    Array.from(document.querySelectorAll('ul > li'), li => li.getAttribute('data-sn')).join('');
  const pointer = (target: Element, type: string, clientY = 0) =>
    target.dispatchEvent(new PointerEvent(type, { bubbles: true, clientY }));

  (await startBridge()).wholeList.handleDeviceList(plugins('a', 'b'));
  // The stubbed start leaves the items empty, so the test adds the handles to drag by.
  for (const li of document.querySelectorAll('ul > li')) li.innerHTML = '<i class="order_device">≡</i>';
  pointer(document.querySelector('#edit_device')!, 'pointerdown');
  const handle = document.querySelector('.order_device')!;
  // The first handle belongs to "a", which is dragged down past "b".
  pointer(handle, 'pointerdown');
  pointer(handle, 'pointermove', 100);
  pointer(handle, 'pointerup');
  expect(order()).toBe('ba');

  // A new page gets the stored order "ba". The new "c" goes last although it is listed first, and
  // the second "a" adds no item.
  (await startBridge()).wholeList.handleDeviceList(plugins('c', 'a', 'b', 'a'));
  expect(order()).toBe('bac');
  expect(localStorage.getItem('deviceOrder')).toBeNull();
});
