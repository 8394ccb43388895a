import { currentPage } from '../js/common/pages.ts';
import { local } from '../js/common/storage.ts';
import { type EnglishKey, texts as english, type Translation } from './en.ts';
import { chooseLanguage } from './languages.ts';

export type Texts = Readonly<Record<EnglishKey, string>>;

/** Without a prototype, so that a key like "constructor" finds nothing. */
const layOver = (translation: Translation): Texts => Object.assign(Object.create(null), english, translation);

/** The texts of a page in the phone's language, and in English where that language has none. */
export async function readTexts(locale: string | null, page: string): Promise<Texts> {
  try {
    const table = await chooseLanguage(locale, page)?.load?.();
    return layOver(table?.texts ?? {});
  } catch (error) {
    console.warn('lang: no table, so the page stays English', error);
    return layOver({});
  }
}

const locale = local.DEVICE_LANG.get();

/** The texts of this page. */
export const items = await readTexts(locale, currentPage());

// Screen readers choose their voice by it, and fonts the Japanese or the Chinese shape of a character.
if (locale && chooseLanguage(locale, currentPage())) document.documentElement.lang = locale.replace('_', '-');

/** For keys that are only known at run time. */
export const textOf = (key: string): string | undefined => (items as Readonly<Record<string, string>>)[key];
