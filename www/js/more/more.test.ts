/*
 * Tests the small rules behind the More pages, from the codes in addresses to the values of form
 * fields. All but one of the tests are tables, whose rows go through one body. Where a rule
 * depends on the shell or on storage, the test sets up a fake bridge or stored values, and the
 * hook after each test takes them away again.
 */
import { afterEach, expect, test } from 'vitest';
import { items } from '../../lang/lang.ts';
import { actions } from '../common/constants/actions.ts';
import { isFirmwareWaiting } from '../common/more_menu.ts';
import { local, session } from '../common/storage.ts';
import { statusCodeOf } from '../page/browser.ts';
import * as gradient from './led/gradient.ts';
import { authorisationAddress, isTransferCode } from './nest_account.ts';
import { enable } from './remote_state.ts';
import { problemOf } from './report.ts';

afterEach(() => {
  // The session is cleared whole, but only one key of the local storage is. A test that sets
  // another local key has to remove it itself.
  delete window.nativeBridge;
  sessionStorage.clear();
  local.firmwareUpdateInProgress.remove();
});

test.each([
  ['dalu://status=0', '0'],
  ['dalu://status=a&b=c', 'a&b'],
  ['https://site.example/?done_url=dalu://status=0', undefined],
])('the status code of %s is %s', (address, code) => expect(statusCodeOf(address)).toBe(code));

test('no code can change the address that it goes into', () => {
  expect(['x7-a_b.c', '', 'a&b', 'a#b', '../a', 'a b'].filter(isTransferCode)).toEqual(['x7-a_b.c']);
  // Without its first three letters and outer spaces the code is '1:KEY>?', in base64
  // 'MTpLRVk+Pw=='. The '+' and '=' must be escaped for the query, and the slash of the home id so
  // that it can't add a step to the path.
  expect(authorisationAddress({ authCode: 'KEY 1:KEY>? ', homeId: '../7' })).toMatch(
    /-ny\/\.\.%2F7\?ah=MTpLRVk%2BPw%3D%3D$/,
  );
});

test.each([
  [[undefined, null, '', true, 'S'], 'true'],
  [['E', false], null],
])('after the answers %j to a registration, remote access is enabled: %s', async (answers, isOn) => {
  for (const answer of answers) {
    // Answers the registration with the value from the row and any other question with false. That
    // doesn't stop enable, which ignores what the second question returns.
    window.nativeBridge = {
      exec: (succeed, _fail, _service, action) => succeed(action === actions.SET_REMOTE_ACCESS && answer),
    };
    await enable().catch(() => {});
    expect(session.isRemoteEnabled.get()).toBe(isOn);
    // The hook runs only after the last answer. Without this, 'true' left by one answer would hide
    // that the next one set nothing.
    session.isRemoteEnabled.remove();
  }
});

test.each([
  ['waits', 0, 'true', true],
  ['runs', 1000, 'true', false],
  ['ran long ago', -1000, 'true', true],
  ['is for absent devices', 0, 'false', false],
] as const)('the firmware entry, for an update that %s', (_, life, show, isOffered) => {
  session.firmwareUpdateAvailable.set('true');
  session.showFirmwareUpdateAvailable.set(show);
  // A life of 0 stores no mark at all. With -1000 the mark has already expired, so it must count
  // as absent and the entry is offered again.
  if (life) local.firmwareUpdateInProgress.set({ data: 'true', expire: Date.now() + life });
  expect(isFirmwareWaiting()).toBe(isOffered);
});

// '+1 (555) 123' has exactly seven digits and passes, while '555-123' has six.
test.each([
  ['name', "Zoë O'Neil-李", undefined],
  ['name', '<b>', items.FormFieldInvalidFullName],
  ['email', 'a@b', items.FormFieldInvalidEmail],
  ['phone', '', undefined],
  ['phone', '+1 (555) 123', undefined],
  ['phone', '555-123', items.FormFieldMin7DigitReq],
  ['phone', 'call me', items.FormFieldInvalidPhone],
] as const)('a report with the %s "%s"', (field, value, problem) =>
  expect(problemOf(field, value)).toBe(problem),
);

test.each([
  [['0.001', '0.999', ' .5 ', '5e-1'], /^$/],
  [['0.0009', '1', '0', '0x0'], /between/],
  [['', ' ', '1,5', 'a', 'Infinity'], /numeric/],
])('the gradient values %j', (texts, problem) => {
  // An accepted value gives undefined, turned into '' here to match the empty pattern. A lone
  // space is 0 to Number but NaN to parseFloat, so it counts as not numeric instead of out of
  // range.
  for (const text of texts) expect(gradient.problemOf(text) ?? '').toMatch(problem);
});
