/*
 * Opens popups in a real browser and answers them by the back button, by keys and by clicks. The
 * stylesheet is loaded because the last test measures where the buttons lie.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import '../../css/dalu.css';
import { followBackButton } from '../common/back_button.ts';
import { askPerson, tellPerson } from './popup.ts';

const pressBack = () => document.dispatchEvent(new Event('backbutton'));
const box = () => document.querySelector('dialog')!;

// The ways out are tried in a fixed order, so "cancel" wins over "ok" in the first row. In the
// last row `back` gives an answer that no button has.
test.each<[Record<string, string>, string, { back?: string }?]>([
  [{ cancel: 'Cancel', ok: 'OK' }, 'cancel'],
  [{ yes: 'Delete', no: 'Keep' }, 'no'],
  [{ later: 'Later', again: 'Try again' }, 'later'],
  [{ ok: 'OK' }, 'ok'],
  [{ ok: 'Replace' }, 'keep', { back: 'keep' }],
])(
  'the back button answers %j with "%s", and only the next press leaves the page',
  async (buttons, answer, more = {}) => {
    const leave = vi.fn();
    followBackButton(leave);
    const asking = tellPerson({ title: 'Sure?', buttons, ...more });
    pressBack();
    // The popup is removed before its answer arrives, so `box()` finds nothing by then.
    expect([await asking, leave.mock.calls.length, box()]).toEqual([answer, 0, null]);
    pressBack();
    expect(leave).toHaveBeenCalledOnce();
  },
);

// "again" is no way out, so Escape has nothing to answer with. The click succeeds only if the
// popup is still open.
test('a popup without a refusal stays, however often Escape is pressed', async () => {
  const asking = tellPerson({ title: 'No network', buttons: { again: 'Try again' } });
  await userEvent.keyboard('{Escape}{Escape}{Escape}{Enter}');
  await page.getByRole('dialog', { name: 'No network' }).getByRole('button').click();
  expect(await asking).toBe('again');
});

// The hidden "later" would come before "ok" if buttons out of sight counted. The first caller's
// promise stays open for good, as the second showing replaces the first.
test('a popup that is opened anew answers its last caller only, with a button that is in sight', async () => {
  followBackButton(vi.fn());
  document.body.innerHTML = `<dialog id="status">
    <form method="dialog" hidden><button value="later">Later</button></form>
    <form method="dialog"><button value="ok">OK</button></form></dialog>`;
  const first = vi.fn();
  askPerson('status').then(first);
  const second = askPerson('status');
  pressBack();
  expect([await second, first.mock.calls]).toEqual(['ok', []]);
  // `askPerson` leaves the page's own markup in place, so the test removes it.
  box().remove();
});

test('buttons that would cover most of a long text scroll with it', async () => {
  await page.viewport(320, 360);
  const buttons = { buy: 'Buy', done: 'Done', cancel: 'Cancel' };
  const asking = tellPerson({ text: 'A long text. '.repeat(80), buttons, stacked: true });
  const [cancel, text] = [page.getByRole('button', { name: 'Cancel' }), box().querySelector('p')!];
  expect(box().querySelector('.actions')!.getBoundingClientRect().top).toBeGreaterThanOrEqual(
    text.getBoundingClientRect().bottom,
  );
  await cancel.click();
  expect(await asking).toBe('cancel');
});
