/*
 * Raw text goes into storage past the accessors, and reading it back must give null or the sound
 * records, not an exception.
 */
import { afterEach, expect, test } from 'vitest';
import { local, setup } from './storage.ts';

afterEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

test.each([
  ['{}', local.listedWidgets],
  ['["dalu_socket"', local.listedWidgets],
  ['[]', local.deviceOrder],
  ['"text"', setup.AP_LIST],
])('a stored %s of the wrong shape counts as missing', (stored, entry) => {
  // Both areas are filled because `listedWidgets` and `deviceOrder` read local storage, but
  // `AP_LIST` reads session storage.
  for (const area of [localStorage, sessionStorage]) area.setItem(entry.key, stored);
  expect(entry.get()).toBeNull();
});

test('one broken record of a list hides no other', () => {
  const oak = { ssid: 'Oak', security: 'WPA2PSK/AES' };
  sessionStorage.setItem(setup.AP_LIST.key, JSON.stringify([{ ssid: 'Elm' }, oak, null, { security: '' }]));
  expect(setup.AP_LIST.get()).toEqual([oak]);
});
