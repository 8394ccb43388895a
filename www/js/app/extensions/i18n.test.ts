/*
 * Checks how the phone's locale picks a translation, and how `I18n` fills, escapes, pluralizes and
 * falls back on texts. The tests in between hand small tables to `addTexts` and then ask for texts
 * by "namespace:key"; the first and the last go by the app's real locale files.
 */
import { mapObject } from 'underscore';
import { expect, test, vi } from 'vitest';
import english from '../../../locales/en-US.json';
import { chooseLanguage, I18n } from './i18n.ts';

test.each([
  ['de_AT', 'de-DE'],
  ['zh_CN', 'zh-CN'],
  ['en_GB', 'en-US'],
  ['cs_CZ', 'en-US'],
  [null, 'en-US'],
])('a phone set to %s reads %s', (locale, language) => expect(chooseLanguage(locale)).toBe(language));

test('texts have slots, and what goes into markup is escaped', async () => {
  // The German table fails to load below, and `addTexts` logs that instead of rejecting, so the
  // English text is what remains.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const i18n = new I18n('de-DE');
  const texts = {
    one: '<b>__name__</b> __open__',
  };
  await i18n.addTexts('test', {
    'en-US': async () => texts,
    'de-DE': () => Promise.reject(new Error('gone')),
  });
  expect(i18n.t('test:one', { name: 'A & B' })).toBe('<b>A & B</b> __open__');
  expect(i18n.markup('test:one', { name: '<i>' })).toBe('<b>&lt;i&gt;</b> __open__');
});

test.each([
  ['en-US', ['0 lamps', '1 lamp', '3 lamps', '5 lamps']],
  ['fr-FR', ['0 lamp', '1 lamp', '3 lamps', '5 lamps']],
  ['ru-RU', ['0 lamps', '1 lamp', '3 lamps', '5 lamps']],
])('a count chooses singular or plural as %s does', async (language, expected) => {
  const i18n = new I18n(language);
  // `withPlurals` copies `lamps_plural` to the few, many and other forms, so Russian finds it for
  // 3 and for 5. French counts 0 as singular and gets "0 lamp".
  const absent = { lamps: '__count__ lamp', lamps_plural: '__count__ lamps' };
  await i18n.addTexts('test', { [language]: async () => ({ absent }) });
  expect([0, 1, 3, 5].map(count => i18n.t('test:absent.lamps', { count }))).toEqual(expected);
});

test("a text that a widget lacks is the app's", async () => {
  const i18n = new I18n('fr-FR');
  await i18n.addTexts('app', { 'fr-FR': async () => ({ on: 'Marche', off: 'Arrêt' }) });
  await i18n.addTexts('test', { 'fr-FR': async () => ({ on: 'Activé' }) });
  expect([i18n.t('test:on'), i18n.t('test:off')]).toEqual(['Activé', 'Arrêt']);
});

test('all nine languages have all texts of the app', () => {
  const locales = Object.values(
    import.meta.glob('../../../locales/*.json', { eager: true, import: 'default' }),
  );
  // An empty text gives false, so a missing translation differs just as a missing key does.
  const shape = (texts: unknown): unknown =>
    typeof texts === 'string' ? texts !== '' : mapObject(texts as object, shape);
  // With an empty list the loop below would pass without comparing anything.
  expect(locales).toHaveLength(9);
  for (const texts of locales) expect(shape(texts)).toEqual(shape(english));
});
