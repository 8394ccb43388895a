/*
 * Drives real popups in the test document and watches what they leave behind: callbacks, focus,
 * events, the stored open flag and the back button's commands. Closing takes an animation, so a
 * test acts and then waits for the elements to go before it looks at what follows from that. The
 * document, the count of open popups and the back button controller are shared by all the tests,
 * which is why each one ends with an empty screen.
 */
import $ from 'jquery';
import { afterEach, expect, test, vi } from 'vitest';
import { session } from '../../../common/storage.ts';
import { Alert } from '../../features/alert/notIos.ts';
import { CustomAlert } from '../../features/customalert/notIos.ts';
import { appEvents } from '../../imra/ext/mediator.ts';
import { BackButtonController } from '../../libs/backButtonController.ts';
import { pointer } from '../../test/pointer.ts';

const popups = () => [...document.querySelectorAll<HTMLElement>('.smartPopup')];
/**
 * Takes the last match, since popups are appended to the body and the newest one therefore comes
 * last.
 */
const tap = (text: string) =>
  [...document.querySelectorAll('button')].findLast(({ textContent }) => textContent === text)?.click();
const allGone = () => vi.waitFor(() => expect(popups()).toEqual([]));

new BackButtonController();
const pressBack = () => document.dispatchEvent(new Event('backbutton'));

/** What a test leaves open. */
afterEach(() => {
  // Closes through the buttons, so that the module's count of open popups falls too; removing the
  // elements would leave it too high for the next test.
  for (const button of document.querySelectorAll<HTMLElement>('.confirm')) button.click();
  return allGone();
});

test.each(['touch', 'mouse'] as const)('hammered by %s, a question is answered once', async kind => {
  const reset = vi.fn();
  const cancel = vi.fn();
  new Alert({ title: 'Reset?', buttonLabels: 'Yes,No', confirmCallback: reset, cancelCallback: cancel });
  const yes = pointer(kind, document.querySelector('.confirm')!);
  for (let taps = 0; taps < 4; taps += 1) {
    await yes.down();
    await yes.up();
  }
  // The popup may still be on its way out here, but it takes no answer once it is clearing, so
  // `cancel` stays at 0.
  tap('No');
  await allGone();
  expect([reset.mock.calls.length, cancel.mock.calls.length]).toEqual([1, 0]);
});

test('the second label cancels, and says so when the popup is gone', async () => {
  const button = document.body.appendChild(document.createElement('button'));
  button.focus();
  // The expectation inside the callback checks the order: the popup's element is removed first,
  // then the callback runs.
  const cancel = vi.fn(() => expect(popups()).toEqual([]));
  new Alert({ buttonLabels: ' Yes ,No', cancelCallback: cancel });
  expect(document.querySelector('.buttons')!.textContent).toBe('NoYes');
  tap('No');
  expect(cancel).not.toHaveBeenCalled();
  await allGone();
  expect(cancel).toHaveBeenCalledOnce();
  // A keyboard goes on where it was.
  expect(document.activeElement).toBe(button);
});

test('names are text, and only texts of the app may be markup', async () => {
  const title = '<img src=x onerror=alert(1)>';
  new Alert({ title, message: title });
  expect(document.querySelector('.header')!.textContent).toBe(title);
  new Alert({ message: 'Two<br>lines', markup: true });
  expect(document.querySelectorAll('.message br')).toHaveLength(1);
  expect(popups().at(-1)!.querySelector('.header')!.textContent).toBe('Alert');
});

test('a popup that is cleared as soon as it shows leaves no layer, and others still count', async () => {
  const first = new Alert({ title: 'First' });
  const second = new Alert({ title: 'Second' });
  // With equal keys, the two popups' back button commands could not be told apart.
  expect(first.key).not.toBe(second.key);
  // The count goes from 2 to 1, so the flag stays `true` until the back button has closed the
  // first popup as well.
  second.clear();
  await vi.waitFor(() => expect(popups()).toHaveLength(1));
  expect(session.sfwPopupOpen.get()).toBe('true');
  pressBack();
  await allGone();
  expect(session.sfwPopupOpen.get()).toBe('false');
});

test('the back button closes a popup with buttons of its own, and only then the screen under it', async () => {
  const [leave, act] = [vi.fn(), vi.fn()];
  document.dispatchEvent(
    new CustomEvent('addBackButtonCommand', { detail: { key: 'screen', callback: leave } }),
  );
  new CustomAlert({ buttons: [{ text: 'Reset', events: [{ tap: act }] }] });
  // The popup's command lies above that of the screen. This press closes the popup without running
  // its button's `tap`, and the next one reaches `leave`.
  pressBack();
  await allGone();
  expect([leave.mock.calls, act.mock.calls]).toEqual([[], []]);
  pressBack();
  expect(leave).toHaveBeenCalledOnce();
});

test('buttons of its own act and close; a lost network closes these popups and no others', async () => {
  const hide = vi.fn();
  const heard = vi.fn();
  appEvents.on('popup:closed', heard);
  const $el = Object.assign(document.createElement('ul'), { textContent: 'Choose' });
  const view = { $el: $($el) };
  new CustomAlert({
    view,
    buttons: [
      { text: 'Cancel', width: '50%' },
      { text: 'Hide', width: '50%', events: [{ tap: hide }] },
    ],
  });
  tap('Hide');
  // Comes while the popup is leaving and is ignored, so `popup:closed` is heard once. The view's
  // element is detached, not emptied, and keeps its text.
  tap('Cancel');
  await allGone();
  expect([hide.mock.calls.length, heard.mock.calls.length, $el.textContent]).toEqual([1, 1, 'Choose']);

  new CustomAlert({ title: 'Goes' });
  new Alert({ title: 'Stays' });
  appEvents.emit('closePopups');
  // `StaysOK` is the title of the remaining popup followed by the label of its button.
  await vi.waitFor(() => expect(popups().map(({ textContent }) => textContent)).toEqual(['StaysOK']));
});
