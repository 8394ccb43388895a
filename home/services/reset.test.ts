/*
 * Resets the same light switch in two ways, lets it join again as a new device, and checks what
 * came back with it: after the Wi-Fi reset its name and week are still there, after the full reset
 * neither is.
 */
import { expect, test } from 'vitest';
import { Home } from '../home.ts';
import { reset } from './reset.ts';

const DOOR = 'uuid:Lightswitch-1_0-221430K1300104';

test.each([
  ['wifi', 'Front door', true],
  ['all', 'Dalu Light Switch', false],
])('set up again after the reset "%s", a device is called %s', (type, name, hasWeek) => {
  const home = new Home();
  home.reset('lived_in');
  const { devices, rules } = home;
  reset(home, devices.find(DOOR), type);
  expect(devices.has(DOOR)).toBe(false);
  devices.unpacked.at(-1)!.hasJoined = true;
  devices.welcome();
  expect(devices.find(DOOR).record.properties.friendlyName).toBe(name);
  expect(DOOR in rules.snapshot().schedules).toBe(hasWeek);
  home.close();
});
