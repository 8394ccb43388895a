/*
 * Checks which language a phone gets on a page, and that English fills in wherever a translation
 * is absent or cannot be loaded.
 */
import { expect, test, vi } from 'vitest';
import { texts as german } from './de.ts';
import { texts as english } from './en.ts';
import { readTexts, textOf } from './lang.ts';
import { chooseLanguage, languages } from './languages.ts';

// The undefined rows cover a page the language is missing on, a locale outside the list, a hyphen
// instead of an underscore, and no locale at all.
test.each([
  ['de_DE', 'index', 'de_DE'],
  ['fr_CA', 'index', 'fr_FR'],
  ['es_US', 'index', 'es_ES'],
  ['it_IT', 'eula', 'it_IT'],
  ['ko_KR', 'eula', undefined],
  ['it_IT', 'device/device_list', undefined],
  ['ru_RU', 'device/device_list', 'ru_RU'],
  ['ru_RU', 'rules/notify_rule', undefined],
  ['en_GB', 'index', undefined],
  ['de_AT', 'index', undefined],
  ['de-DE', 'index', undefined],
  [null, 'index', undefined],
])('a phone in %s sees the page %s in %s', (locale, page, language) => {
  // The first locale identifies the entry, which is why fr_CA expects fr_FR.
  expect(chooseLanguage(locale, page)?.locales[0]).toBe(language);
});

test('a language covers the texts it has, and English shows for the others', async () => {
  const texts = await readTexts('de_DE', 'index');
  expect(texts.OpenningConnection).toBe(german.OpenningConnection);
  // Holds only while the German table has no AwayModeConflict.
  expect(texts.AwayModeConflict).toBe(english.AwayModeConflict);
});

test('a table that fails to load leaves the page in English', async () => {
  // The first entry must stay German, or the rejected load would not be the one that de_DE
  // triggers.
  const load = vi.spyOn(languages[0]!, 'load').mockRejectedValue(new Error('gone'));
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect((await readTexts('de_DE', 'index')).OpenningConnection).toBe(english.OpenningConnection);
  expect(warn).toHaveBeenCalledOnce();
  load.mockRestore();
});

test('only keys of the table find a text', () => {
  expect(textOf('On')).toBe('On');
  expect(textOf('on')).toBe('on');
  // Would find the inherited constructor if the table had a prototype.
  expect(textOf('constructor')).toBeUndefined();
  expect(textOf('')).toBeUndefined();
});
