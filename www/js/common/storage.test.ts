import { afterEach, expect, test } from 'vitest';
import { local, session, setup } from './storage.ts';

afterEach(() => {
  localStorage.clear();
  sessionStorage.clear();
});

test.each([
  ['{}', local.listedWidgets],
  ['[1]', local.listedWidgets],
  ['["dalu_socket"', local.listedWidgets],
  ['[]', local.deviceOrder],
  ['"text"', setup.AP_LIST],
  ['[null]', setup.AP_LIST],
  ['[{"id":"7"}]', session.LED_ADDED_DEVICES],
])('a stored %s of the wrong shape counts as missing', (stored, entry) => {
  for (const area of [localStorage, sessionStorage]) area.setItem(entry.key, stored);
  expect(entry.get()).toBeNull();
});
