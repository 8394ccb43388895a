/*
 * Checks what the setup remembers of a device: the name it is shown by, what outlives clearing,
 * and what is kept or dropped when details arrive again. The tests hand `rememberDetails` an
 * access-point name, type, kind, name and brand, then read the stored values back.
 */
import { beforeEach, expect, test } from 'vitest';
import { deviceUrns as urns } from '../common/constants/setup.ts';
import { clearSetup, session, setup } from '../common/storage.ts';
import { isHeater, isLink, rememberDetails } from './details.ts';

// A name left over from one case would win in the next, as a stored name isn't overwritten.
beforeEach(() => sessionStorage.clear());

// Partner types match in any letter case, own types only exactly, so the upper-case sensor isn't
// found and gets no name. A brewer counts as unnamed only with its factory name, so an empty name
// stays empty.
test.each([
  ['a switch without a name', urns.DEVICE_TYPE_SWITCH, '', 'Dalu Switch'],
  ['a switch with a name', urns.DEVICE_TYPE_SWITCH, 'Lamp', 'Lamp'],
  ['a bridge, whatever its name', urns.DEVICE_TYPE_BRIDGE, 'Hall', 'Dalu LED'],
  ['a slow cooker without a name', urns.DEVICE_TYPE_SLOWCOOKER, '', 'Rodod-Odo® Slow Cooker'],
  ['a brewer with its factory name', urns.DEVICE_TYPE_COFFEEMAKER, 'CoffeeMaker', 'Zu. Rodaze® Brewer'],
  ['a brewer without a name', urns.DEVICE_TYPE_COFFEEMAKER, '', ''],
  ['a heater in other letters', urns.DEVICE_TYPE_HEATERA.toUpperCase(), 'HeaterA', 'Videro® Heater'],
  ['a sensor in other letters', urns.DEVICE_TYPE_SENSOR.toUpperCase(), 'Hall', null],
])('%s is shown by the right name', (_device, type, name, shown) => {
  rememberDetails(['Dalu.1', type, '', name, '']);
  expect(setup.friendlyName.get()).toBe(shown);
});

// Both values are kept in `session`, which `clearSetup` leaves alone.
test('later pages still find the title, and the name that a slow cooker came with', () => {
  rememberDetails(['Cooker.1', urns.DEVICE_TYPE_SLOWCOOKER, '', 'Stew', '']);
  const title = session.SETUP_TITLE.get();
  clearSetup();
  expect(title).toBeTruthy();
  expect({ ...sessionStorage }).toEqual({ SETUP_TITLE: title, DEVICE_EDIT_DALU_FRIENDLY_NAME: 'Stew' });
});

test('nothing of one device reaches the next', () => {
  rememberDetails(['Heater.1', urns.DEVICE_TYPE_HEATERB, 'SMART_SETUP', 'Bathroom', 'Videro']);
  setup.EDIT_DETAILS_DONE.set('true');
  expect([isHeater(), isLink(), setup.kind.get()]).toEqual([true, false, 'SMART_SETUP']);

  // The same access-point name goes on with the record, so the finished mark stays.
  rememberDetails(['Heater.1', urns.DEVICE_TYPE_HEATERB, 'SMART_SETUP', 'Bathroom', 'Videro']);
  expect(setup.EDIT_DETAILS_DONE.get()).toBe('true');

  // Another access-point name clears the record first. The empty kind is not stored, nor is a
  // brand, as a bridge is no partner's device.
  rememberDetails(['Dalu.Link', urns.DEVICE_TYPE_BRIDGE, '', '', '']);
  expect([isHeater(), isLink(), setup.kind.get()]).toEqual([false, true, null]);
  expect([setup.EDIT_DETAILS_DONE.get(), setup.brand.get()]).toEqual([null, null]);
});
