/*
 * Checks what pages hear of devices, by opening pages on a simulated home and collecting the
 * records sent to them. One home serves all tests and is reset after each.
 */
import { afterEach, expect, test } from 'vitest';
import type { DeviceRecord } from '../devices/device.ts';
import { Home } from '../home.ts';

const home = new Home();
afterEach(() => home.reset());

function openPage() {
  const heard: DeviceRecord[] = [];
  const page = home.phone.open(message => {
    if ('callback' in message) heard.push(JSON.parse(String(message.args[0])));
  });
  return { page, heard };
}

test('most devices are found after the first list, each once and as it is by then', () => {
  const { page, heard } = openPage();
  const first = home.phone.news.list(page);
  expect(first).toHaveLength(1);
  // This device isn't found yet, so the change must show in its first record and not as a message
  // of its own.
  home.devices.all[1]!.pull('power', true);
  home.devices.add({ kind: 'Socket', serial: '1' });
  home.advance(1);
  expect([...first, ...heard]).toEqual(home.devices.records);
  expect(home.phone.news.list(page)).toEqual(home.devices.records);
});

test('an update has what changed or was asked for, and all for a page that never heard of the device', () => {
  const [old, fresh] = [openPage(), openPage()];
  // Without bursts the first list finds every device; updates of unfound ones would be held back.
  home.patch({ bursts: false });
  home.phone.news.list(old.page);
  const fan = home.devices.all[1]!;
  fan.pull('power', true);
  fan.report();
  home.phone.news.updated(fan, ['binaryState']);
  // The second record has no attributes, because the report brought nothing new.
  expect(old.heard.map(({ attributes }) => attributes)).toEqual([
    { binaryState: '1' },
    undefined,
    { binaryState: '1' },
  ]);
  expect(fresh.heard[0]).toEqual(fan.record);
});
