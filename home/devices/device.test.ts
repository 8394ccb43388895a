/*
 * Checks, on one shared home that is reset after each test, that a device's plans keep their order
 * and times when the clock is advanced, and that a lever refuses a position it can't take.
 */
import { afterEach, expect, test } from 'vitest';
import { Home } from '../home.ts';
import { socket } from './socket.ts';

const home = new Home('empty');
afterEach(() => home.reset('empty'));

test('in a week that is skipped a device does everything in order, at its time, until it is taken away', () => {
  const done: [plan: string, time: number][] = [];
  const note = (plan: string) => () => done.push([plan, home.clock.now()]);
  const device = home.devices.add({
    serial: '1',
    kind: { ...socket, start: device => device.every('minute', 60, note('minute')) },
  });
  device.after('once', 30, note('replaced'));
  // Takes the place of the plan above, so "replaced" must not show up. It falls between the
  // minutes at 60 and 120 seconds.
  device.after('once', 90, note('once'));
  home.advance(7 * 86_400);
  home.devices.remove(device.udn);
  // Plans that outlived the removal would add entries in this hour.
  home.advance(3600);

  expect(done.slice(0, 3).map(([plan]) => plan)).toEqual(['minute', 'once', 'minute']);
  expect(done).toHaveLength(7 * 1440 + 1);
  expect(done.at(-1)![1] - done[0]![1]).toBe((7 * 1440 - 1) * 60_000);
});

test.each([
  ['Socket', 'power', 'yes'],
  ['Socket', 'motion', true],
  ['Lighting', 'group', '5'],
  ['NestThermostat', 'humidity', 101],
])('a %s takes no %s of %s', (kind, lever, position) => {
  const device = home.devices.add({ kind, serial: '1' });
  // A copy, since levers alter the record in place.
  const before = structuredClone(device.record);
  expect(() => device.pull(lever, position)).toThrow(/has no/);
  expect(device.record).toEqual(before);
});
