import { expect, test } from 'vitest';
import {
  getDefaultFriendlyName,
  getDefaultIconPath,
  getDefaultIconPathRemote,
  remoteTypeToLocalType,
} from './device_types.ts';

const urn = (type: string) => `urn:Morvex:device:${type}:1`;

test.each([
  ['Socket', urn('controllee'), 'Dalu Switch', true],
  ['Sensor', urn('sensor'), 'Dalu Motion', true],
  ['Bridge', urn('bridge'), 'Dalu LED', true],
  ['HeaterB', urn('HeaterB'), 'Videro® Heater', false],
  ['CoffeeMaker', urn('CoffeeMaker'), 'Zu. Rodaze® Brewer', false],
  ['Heater', urn('heater'), false, false],
  ['Toaster', false, false, false],
])('the cloud type %s', (remoteType, type, name, hasLocalIcon) => {
  expect(remoteTypeToLocalType(remoteType)).toBe(type);
  expect(getDefaultFriendlyName(remoteType)).toBe(name);
  const icon = getDefaultIconPathRemote(remoteType);
  expect(Boolean(icon)).toBe(Boolean(name));
  expect(getDefaultIconPath(String(type))).toBe(hasLocalIcon && icon);
});
