/*
 * Checks how values reach a page through the slots of a text: unchanged as plain text, escaped as
 * markup.
 */
import { expect, test } from 'vitest';
import { fillMarkup, fillText, plainText, setMarkup, setText } from './text.ts';

test('values fill the slots in order, as they were typed', () => {
  // The first value holds a slot and "$&". Filling takes one pass and replaces through a function,
  // so both stay and 7 goes to the second slot.
  expect(fillText('%@ at %@.', '%@ & $&', 7)).toBe('%@ & $& at 7.');
  expect(fillText('%@ and %@', 'one')).toBe('one and %@');
  expect(fillMarkup('<b>%@</b><br>', "Tom's <i>lamp</i>")).toBe(
    '<b>Tom&#39;s &lt;i&gt;lamp&lt;/i&gt;</b><br>',
  );
});

test('a value never becomes markup in the page', () => {
  const element = document.createElement('p');
  setMarkup(element, '<b>%@</b> is on', '<img src=x onerror=alert(1)>');
  expect(element.children).toHaveLength(1);
  expect(element.textContent).toBe('<img src=x onerror=alert(1)> is on');

  setText(element, 'Send to %@?', '<b>me</b>');
  expect(element.children).toHaveLength(0);
  expect(element.textContent).toBe('Send to <b>me</b>?');
});

test('a text as one plain line', () => {
  // The `<br>` becomes a space before parsing, or "nach" and "Geräten" would run together.
  expect(plainText(' Suche  nach<br>Ger&auml;ten<img src=x onerror=alert(1)> ')).toBe('Suche nach Geräten');
});
