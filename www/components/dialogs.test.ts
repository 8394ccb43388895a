/*
 * Drives the question dialog and the fire alarm notice in a browser, finding buttons by their
 * accessible names as a person would. `ask` puts a fresh question on the page and gives back the
 * element with a list of the answers that bubbled up to the body. The alarm test stands in for the
 * phone with a stub bridge, which both answers the popup's question for a locale and collects the
 * numbers it is told to call.
 */
import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { textsFor } from './emergency/texts.ts';
import './emergency_message.ts';
import './popup_modal.ts';

const button = (name: string) => page.getByRole('button', { name });
const isOpen = (dialog: Element) => dialog.shadowRoot!.querySelector('dialog')!.open;

/**
 * The listeners stay on the body after a test, but each call fills a list of its own, so old ones
 * can't disturb a later test. The native dialog's own "close" event doesn't bubble and is never
 * counted.
 */
async function ask(attributes: string) {
  document.body.innerHTML = `<popup-modal cancelBtn="No" doneBtn="Yes" ${attributes}></popup-modal>`;
  const popup = document.querySelector('popup-modal')!;
  const heard: string[] = [];
  for (const event of ['close', 'confirm']) document.body.addEventListener(event, () => heard.push(event));
  popup.open();
  await popup.updateComplete;
  return { popup, heard };
}

test.each([
  ['No', 'close'],
  ['Yes', 'confirm'],
])('a question stays until it is answered, and tells "%s" once', async (label, event) => {
  const { popup, heard } = await ask('heading="Group them?"');
  // A browser may close a dialog at the second Escape whatever the page prevents, and Enter would
  // press a button that had the focus. Neither may pass for an answer.
  await userEvent.keyboard('{Escape}{Escape}{Enter}');
  expect([isOpen(popup), heard]).toEqual([true, []]);
  await button(label).click();
  expect([isOpen(popup), heard]).toEqual([false, [event]]);
});

test.each([
  ['heading="<b>Title</b>" description="One" description2="Two"', ['<b>Title</b>', 'One', 'Two']],
  ['description2="Two"', []],
])('a question shows its texts as text: %s', async (attributes, texts) => {
  const { popup } = await ask(attributes);
  // The second description is drawn only inside the block of the first, so alone it gives an empty
  // list.
  expect([...popup.shadowRoot!.querySelectorAll('h2, p')].map(part => part.textContent)).toEqual(texts);
});

test('an alarm offers its calls in the language of the phone, until it is dismissed', async () => {
  const numbers: unknown[] = [];
  // Has to stand before the element is made, because the popup's constructor already asks for the
  // locale.
  window.nativeBridge = {
    exec: (success, _error, _service, action, args) =>
      action === 'callEmeregencyContact' ? numbers.push(...args) : success('de_DE'),
  };
  document.body.innerHTML = '<emergency-message></emergency-message>';
  const { banner, contacts } = document.querySelector('emergency-message')!;
  await banner.updateComplete;
  expect(banner.checkVisibility()).toBe(false);
  banner.style.display = 'block';
  contacts.contact = { name: 'Sam', number: '555-0100' };

  await button('FIRE ALARM DETECTED 7:51PM').click();
  // The popup starts with English texts and swaps them once the promise of the locale is
  // fulfilled, hence the wait.
  await vi.waitFor(() => expect(contacts.shadowRoot!.textContent).toContain('Seit 7:51PM'));
  // One opening serves three calls, since a call leaves the popup open.
  for (const label of ['Call Fire Dept', 'Sam', 'Go To Phone', 'Dismiss']) await button(label).click();
  expect(numbers).toEqual([{ Number: '911' }, { Number: '555-0100' }, { Number: '' }]);
  expect(isOpen(contacts)).toBe(false);
  expect(textsFor('pt_BR').emergencyContact.since).toBe('Since');
});
