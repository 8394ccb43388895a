import { expect, test } from 'vitest';
import { encodeToUTF, removeDiacriticChar } from './characters.ts';

test.each([
  ['a-b', 'a\\x2db'],
  ['\u2028</é>', '\\u2028\\x3c\\x2fé\\x3e'],
])('%j is safe as %s', (text, escaped) => {
  expect(encodeToUTF(text)).toBe(escaped);
});

test.each([
  ['SÃ£o Paulo', 'Sao Paulo'],
  ['ZÃ¼rich', 'Zurich'],
  ['MontrÃ©al', 'Montreal'],
  ['Ã‰vian', 'Evian'],
  ['MÃ¼hlhausen-ThÃ¼ringen', 'Muhlhausen-Thuringen'],
  ['Zürich', 'Zurich'],
  ['Нижний Новгород', 'Нижний Новгород'],
  ['ながさき', 'ながさき'],
])('the city %s is %s', (name, plain) => {
  expect(removeDiacriticChar(name)).toBe(plain);
});
